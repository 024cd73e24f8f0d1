/*
 * Plays the opening scene of the game and sets up the cell around it. A new game queues the intro,
 * a long chain in which each step waits for the one it names; halfway it hands over to the
 * conversation SALUDO_RAVIDA_1 and goes on when that has ended. Only the last part of the chain
 * gives the hero the map and the sheet for the notes and shows the arrow to the right, so he can't
 * leave before. Spoon, bellows and fire work independently of that chain.
 */
#include "rooms/texts/cuarto_inicio.h"
#include "rooms/script.h"

// The cell. The hero wakes up, Corvask's puppet tells him the rules, and the way out appears. The spoon and the
// bellows that lie here are needed later.

// What the puppet says, its gesture, and the face that the hero makes.
static Spoken corvask(Name name, const char* gesture, const Text& text, const char* hero) {
    // Gives the hero the same face twice. A line where his face should change calls heroLooks
    // again with two different ones, as the first and the last line of the conversation do.
    // "Ravida" is also the frame in which the intro leaves the puppet before the talk begins.
    return line(std::move(name), "RAVIDA", text).poses(gesture, "Ravida").heroLooks(hero, hero);
}

// The hero says what was just chosen, and then he listens.
static Spoken answer(Name name, const char* gesture, const char* face) {
    // Needs no text of its own, since repeatChoice speaks the chosen option. That is why each
    // option of the choice leads to a block made here.
    return repeatChoice(std::move(name)).poses(gesture, "LEFT").looks(face, face);
}

void CuartoInicio(RoomScript& room) {
    room.newGame()
        .start(nothing("DUMMY"))
        .after("DUMMY", queue("DELAY_INTRO", "DELAY_CUARTO_INICIO", "DELAY_CUARTO_INICIO_INTRO"));

    // enter names its own step, A_CUARTO_INICIO, and the chain hangs on that. DUERME holds the
    // hero at the label Despierta, and DESPIERTA later plays from the same label, so he lies still
    // until then. CAE, SUBE and SE_VA do nothing but wait: they start beside an animation or a
    // spoken line and delay a sound or the gate until the right moment. If an animation changes
    // its length, these waits have to change too. The step SALUDO_RAVIDA_1 bears the name of the
    // first block of the conversation below.
    room.queued("DELAY_CUARTO_INICIO_INTRO")
        .start(
            enter("CUARTO_INICIO"),
            show("WENDRALMAN_CUARTO_INICIO"),
            becomeHero("ACTIVA_WENDRALMAN", "mcWendralman"),
            face("ORIENTA_LEFT", "LEFT"),
            pose("DUERME", "CURRENT_CHARACTER", "Despierta"),
            showInventory("MUESTRA_INVENTARIO"))
        .after("A_CUARTO_INICIO", nothing("DUMMY_2").wait(8))
        .after("DUMMY_2", play("DESPIERTA", "CURRENT_CHARACTER", "Despierta"))
        .after("DESPIERTA", say("MSJ_WENDRALMAN", WhereAmI).poses("Explica").looks("Enojado", "Enojado"))
        // A feather falls, a shadow appears, and then the puppet drops from the ceiling.
        .after("MSJ_WENDRALMAN",
            stopSound("STOP_FONDO_CELDA", "fondo_celda"),
            play("RAVIDA_GPLAY_APARECE", "RAVIDA", "Aparece"),
            play("SOBRESALTO", "CURRENT_CHARACTER", "Sobresalto"),
            nothing("CAE").wait(14))
        .after("CAE", sound("START_CARTOON_SORPRENDE", "cartoon_sorprende"))
        .after("RAVIDA_GPLAY_APARECE",
            pose("RAVIDA_GSTOP_RAVIDA", "RAVIDA", "Ravida"),
            music("START_RAVIDA_MUSIC", "ravida_music_new").wait(8))
        .after("START_RAVIDA_MUSIC", converse("SALUDO_RAVIDA_1", "SALUDO_RAVIDA_1").wait(5))
        .after("SALUDO_RAVIDA_1",
            task("HIDESKIP", "FUNCTION", "HIDESKIP"),
            play("RAVIDA_GPLAY_APARECE_2", "RAVIDA", "Desaparece"),
            nothing("SUBE").wait(30))
        .after("SUBE", sound("START_CARTOON_SUBE", "cartoon_sube_go_up"))
        // The hero picks up what the puppet has lost.
        .after("RAVIDA_GPLAY_APARECE_2", walkTo("CAMINAR_COSAS", "mcGuiaCosas").facing("LEFT"))
        .after("CAMINAR_COSAS", pose("AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
        .after("AGACHA_PERFIL",
            pose("MUESTRA_HOJA", "CURRENT_CHARACTER", "MuestraHoja"),
            pose("RAVIDA_GSTOP_NORMAL", "RAVIDA", "Normal").wait(7))
        .after("RAVIDA_GSTOP_NORMAL",
            say("MSJ_WENDRALMAN_2", EightNotesAndOut).wider(60).with(&Speaking::PanelClickClose, false))
        .after("MSJ_WENDRALMAN_2",
            face("ORIENTA_FRONT", "FRONT"),
            take("MAPA").heard(),
            take("NOTAS_HOJA"),
            show("FLECHA_DERECHA_CUARTO_INICIO"),
            music("CHANGE_MUSIC_FONDO_CELDA", "fondo_celda"),
            showHintButton("HINT_BUTTON_SHOW"))
        // The gate stays shut until the hero says that he is leaving.
        .after("DUMMY", poseClip("REJA_CERRADA", "Main.Root.mcCuartoInicio.mcReja", "Cerrada"))
        .after("RAVIDA_GSTOP_NORMAL", nothing("SE_VA").wait(26))
        .after("SE_VA",
            playClip("REJA_ABRE", "mcReja", "Abre"),
            sound("START_REJA", "cartoon_sube_go_up"));

    room.floor();
    room.thing("CORAJE_WALK_CUARTO_INICIO", "mcCorajeWalk");  // never seen; saved games contain it
    room.hero();
    room.thing("AUX_HUESPED", "mcAuxHuesped").remark(TheLastGuest);
    room.thing("AUX_BARRIL", "mcAuxBarril").remark(SomebodyLivesInThere);
    room.thing("AUX_VENTANA", "mcAuxVentana").remark(TheViewIsToMyTaste);
    room.thing("AUX_RAYAS", "mcAuxRayas").remark(SomebodyCountedTheNights);
    room.thing("AUX_CAMA", "mcAuxCama").remark(WhoStealsBeds);
    // Three items get an answer at the fire, and each onUse is a script of its own, which is why
    // all of them can call their step MSJ_PANEL.
    Thing fire = room.thing("AUX_BRASERO", "mcAuxBrasero").remark(AFireWithoutWarmth);
    fire.onUse("FUELLE").start(say("MSJ_PANEL", OnlySmallFlamesGoOut));
    // Only a full jug gets the remark. Without LLENO_JARRA the decision goes to NADA and nothing
    // is said.
    fire.onUse("JARRA_CHOCOLATE")
        .start(decide("DECIDE_LLENO_JARRA").when("HAVE@LLENO_JARRA", "MSJ_PANEL").otherwise("NADA"))
        .named(say("MSJ_PANEL", TheLastGuestWouldCatchHisDeath));
    fire.onUse("AGUA_BENDITA").start(say("MSJ_PANEL", TheLastGuestWouldCatchHisDeath));
    // The puppet is moved by the intro alone, so taps on it are ignored.
    room.thing("RAVIDA", "mcRavida").with(&Item::PopUpPosition, "MID;LEFT").ignoresTaps();
    // The middle arguments are the hero's pose and the side he faces: he bends with his back to
    // the player for the spoon, and sideways to the left for the bellows.
    room.thing("CUCHARA", "mcCuchara").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", ASpoon);
    room.thing("FUELLE", "mcFuelle").pickUp("AGACHA_PERFIL", "AgachaPerfil", "LEFT", ABellows);

    // The next room is put on the map before the hero enters it.
    room.exit("DERECHA",
        showOnMap("CUARTO_PREVIO_PIKACHU"),
        enter("CUARTO_PREVIO_PIKACHU", "mcFlechaIzquierda.mcTarget").facing("RIGHT"));

    room.frontToBack("RULE_FLECHA_DERECHA_CUARTO_INICIO", {"FUELLE", "FLECHA_DERECHA_CUARTO_INICIO", "CUCHARA", "RAVIDA"});
    // The arrow is hidden here by the name of its clip, and shown at the end of the intro by the
    // name of its item, FLECHA_DERECHA_CUARTO_INICIO.
    room.hideAtFirst({"mcFlechaDerecha", "mcGuiaStart", "mcGuiaCosas"});

    // DECISION_RAVIDA_1 is the hub. The first two options lead through an answer and one line of
    // the puppet back to it: OPC_RAVIDA_1, OPC_RAVIDA_1_2, DECISION_RAVIDA_1. Only the third
    // leaves the circle; it runs through thirteen lines, from OPC_RAVIDA_3_1 to OPC_RAVIDA_3_7,
    // and that last one is the only block that ends the talk. So the player always hears the rules
    // before the intro goes on. A new line has to be linked in with then on both sides, or the
    // chain breaks.
    room.conversation(
        corvask("SALUDO_RAVIDA_1", "Saluda", HelloWendral, "Asusta")
            .with(&Block::MainPositionStart, "LEFT")
            .heroLooks("Asusta", "Enojado")
            .then("DECISION_RAVIDA_1"),
        choice("DECISION_RAVIDA_1")
            .option(YouDontKnowMe, "OPC_RAVIDA_1")
            .option(ScaringIsMyJob, "OPC_RAVIDA_2")
            .option(WhoAreYou, "OPC_RAVIDA_3"),
        answer("OPC_RAVIDA_1", "Senala", "Enojado").then("OPC_RAVIDA_1_2"),
        corvask("OPC_RAVIDA_1_2", "Presume", IKnowEverything, "Asusta").then("DECISION_RAVIDA_1"),
        answer("OPC_RAVIDA_2", "Explica", "Enojado").then("OPC_RAVIDA_2_1"),
        corvask("OPC_RAVIDA_2_1", "Niega", NotThisTime, "Asusta").then("DECISION_RAVIDA_1"),
        answer("OPC_RAVIDA_3", "Explica", "Enojado").then("OPC_RAVIDA_3_1"),
        corvask("OPC_RAVIDA_3_1", "Presume", MyNameIsCorvask, "Alegre").then("OPC_RAVIDA_3_1_2"),
        corvask("OPC_RAVIDA_3_1_2", "Niega", IAmNotJealous, "Normal").then("OPC_RAVIDA_3_2"),
        corvask("OPC_RAVIDA_3_2", "Senala", IStudiedYou, "Normal").then("OPC_RAVIDA_3_2_2"),
        corvask("OPC_RAVIDA_3_2_2", "Cuenta", TooManyAdvantages, "Alegre").then("OPC_RAVIDA_3_3"),
        corvask("OPC_RAVIDA_3_3", "Quita", ITookThemAway, "Asusta").then("OPC_RAVIDA_3_3_2"),
        corvask("OPC_RAVIDA_3_3_2", "Encoge", HelplessAsAVictim, "Enojado").then("OPC_RAVIDA_3_4"),
        corvask("OPC_RAVIDA_3_4", "Senala", NowYouAreTheKidnapped, "Enojado").then("OPC_RAVIDA_3_4_2"),
        corvask("OPC_RAVIDA_3_4_2", "Amenaza", MasterYourFear, "Asusta").then("OPC_RAVIDA_3_5"),
        corvask("OPC_RAVIDA_3_5", "Lee", FindEightNotes, "Normal").then("OPC_RAVIDA_3_5_2"),
        corvask("OPC_RAVIDA_3_5_2", "Presume", WithAllEight, "Alegre").then("OPC_RAVIDA_3_5_3"),
        corvask("OPC_RAVIDA_3_5_3", "Saluda", ThenYouAreFree, "Alegre").then("OPC_RAVIDA_3_6"),
        corvask("OPC_RAVIDA_3_6", "Encoge", IDoubtIt, "Enojado").then("OPC_RAVIDA_3_7"),
        corvask("OPC_RAVIDA_3_7", "Grita", MakeYourChoice, "Asusta")
            .heroLooks("Asusta", "Normal")
            .with(&Block::FontSize, 18)
            .ends());
}
