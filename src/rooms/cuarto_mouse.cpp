/*
 * Runs a fight against a repeating timer and then a trade. The intro starts the match script
 * beside the room's own flow; bellows used on AUX_FOSFORO stop it, count a success in the
 * APAGO_FOSOFORO flags and start it again, until the third sets DERROTO_MOUSE. After that, talk
 * leads to SABE_PROBLEMA, which the mouse must have before he accepts MARCO, and the trade shows
 * the bomb. Lighting and painting the bomb are independent steps that meet in
 * PRENDIO_BOMBA_PINTADA.
 */
#include "rooms/texts/cuarto_mouse.h"
#include "rooms/texts/menus.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The powder store. A crazy mouse lights matches at his bomb, and the hero has nothing but the bellows. Once the
// mouse has run out of matches, he can be talked to; for a portrait of his girlfriend he gives the hero the bomb.

void CuartoMouse(RoomScript& room) {
    // MARCO is what the mouse will want. The up arrow is in the hidden list at the end, so this
    // state has to show it.
    room.newGame()
        .start(
            take("MARCO"),
            show("FLECHA_ARRIBA_CUARTO_MOUSE"));

    // A beaten mouse ends the intro at NADA, so no match is lit on later visits. Otherwise
    // allowOnly must come with the start of the match script, and both ways out of the fight,
    // defeat and the third match, call allowAll to lift it. A defeat also clears the first two
    // APAGO_FOSOFORO flags, so the next attempt counts from zero. The third needs no clearing,
    // because the script is not started again after it.
    room.queued("DELAY_CUARTO_MOUSE_INTRO")
        .start(
            enter("CUARTO_MOUSE", "mcFlechaIzquierda.mcTarget").facing("RIGHT"),
            showClip("MUESTRA_MOUSE_MURO", "Main.Root.mcCuartoDoctor.mcMouseMuro"),
            decide("DECIDE_DERROTO_MOUSE").when("HAVE@DERROTO_MOUSE", "NADA").otherwise("DUMMY_2"))
        .named(nothing("DUMMY_2"))
        .after("DUMMY_2",
            allowOnly("MOUSE_DISABLED", "", "FUELLE"),
            startBeside("FREE_FLOW_START_FREE_BOMBA", "DELAY_CUARTO_MOUSE", "DELAY_CUARTO_MOUSE_FREE_BOMBA"));

    // The mouse lights match after match. The bellows work on one for 25 frames; 5 frames later the bomb goes off.
    room.queued("DELAY_CUARTO_MOUSE_FREE_BOMBA")
        .start(nothing("DUMMY").wait(6))
        .after("DUMMY", play("MOUSE_GPLAY_PRENDE_FOSFORO", "MOUSE", "PrendeFosforo"))
        .after("MOUSE_GPLAY_PRENDE_FOSFORO",
            show("AUX_FOSFORO"),
            nothing("DUMMY_3").wait(25),
            nothing("DUMMY_2").wait(30))
        .after("DUMMY_3", hide("AUX_FOSFORO"))
        .after("DUMMY_2",
            keepBehind("START_ALWAYS_BACKWARD", "CURRENT_CHARACTER"),
            play("MOUSE_GPLAY_EXPLOTA_BOMBA", "MOUSE", "ExplotaBomba").wait(6))
        .after("MOUSE_GPLAY_EXPLOTA_BOMBA",
            pose("CHAR_GSTOP_QUEMADO", "CURRENT_CHARACTER", "Quemado"),
            play("MOUSE_GPLAY_EXPLOTA_BOMBA2", "MOUSE", "ExplotaBomba2").wait(35))
        .defeat("MOUSE_GPLAY_EXPLOTA_BOMBA2", {{"HAVE@APAGO_FOSOFORO1", "Mouse2"}, {"ELSE", "Mouse"}},
            keepBehind("END_ALWAYS_BACKWARD", "CURRENT_CHARACTER", false),
            enter("CUARTO_DOCTOR", "mcGuiaStart2").facing("RIGHT"),
            pose("MOUSE_GSTOP_NORMAL", "MOUSE", "Normal"),
            clearFlag("APAGO_FOSOFORO1"),
            clearFlag("APAGO_FOSOFORO2"),
            allowAll("MOUSE_ENABLED"))
        // While the match burns, the hero is frightened and the rockets are awake.
        .after("MOUSE_GPLAY_PRENDE_FOSFORO",
            heroLooks("SE_ASUSTA", "Asusta"),
            showClip("SE_DESPIERTAN", "mcDespiertos"))
        .after("REINICIA_JUEGO",
            heroLooks("SE_CALMA", "Normal"),
            hideClip("SE_DUERMEN", "Main.Root.mcCuartoMouse.mcDespiertos"));

    room.floor();
    room.hero();
    Thing gunpowder = room.thing("AUX_POLVORA", "mcAuxPolvora").remark(ANonSmokingRoom);
    // Either kind of fire gets the same remark, and neither is used up.
    for (const char* fire : {"FOSFORO", "CAJA_FOSFORO"}) gunpowder.onUse(fire).start(say("MSJ_PANEL", TheRocketsAreAsleep));
    room.thing("AUX_CUBETA", "mcAuxCubeta").remark(AFireBucketFullOfMatches);
    room.thing("AUX_HILO_MOUSE", "mcAuxHilo").remark(CorvaskListens);
    room.thing("HEROBRINE_MURO", "mcHerobrineMuro").with(&Item::AlwaysBackward, true).remark(ALikenessBurntIntoTheWall);

    // Hidden until the mouse has been given his portrait, so it cannot be picked up before the
    // trade.
    Thing bomb = room.thing("BOMBA_INV", "mcBombaInv").pickUp("CHAR_GSTOP_AGACHA_ESPALDA", "AgachaEspalda", "BACK", ABomb);
    // The match must be burning, which PRENDIO_FOSFORO tells. A painted bomb satisfies the second
    // case as well, so the case with both flags has to stand first; otherwise the paint would
    // vanish from the bomb's look. Each successful branch uses up the match, while a cold one is
    // kept.
    bomb.onUse("FOSFORO")
        .startInBar(decide("DECIDE_PINTO_BOMBA")
                        .when("HAVE@PRENDIO_FOSFORO;HAVE@PINTO_BOMBA", "DUMMY")
                        .when("HAVE@PRENDIO_FOSFORO", "DUMMY_2")
                        .otherwise("MSJ_WENDRALMAN"))
        .named(nothing("DUMMY"))
        .after("DUMMY",
            lose("FOSFORO"),
            changeLook("BOMBA_INV_PRENDIO_PINTADA", "BOMBA_INV", "PrendioPintada"),
            describe("CAMBIA_INFO_BOMBA_INV", "BOMBA_INV", ALitBomb),
            setFlag("PRENDIO_BOMBA_PINTADA"),
            setFlag("HINT_PRENDE_BOMBA"))
        .named(nothing("DUMMY_2"))
        .after("DUMMY_2",
            lose("PIERDE_FOSFORO_2", "FOSFORO"),
            changeLook("BOMBA_INV_PRENDIO", "BOMBA_INV", "Prendio"),
            describe("CAMBIA_INFO_BOMBA_INV_2", "BOMBA_INV", ALitBomb),
            setFlag("PRENDIO_BOMBA"),
            setFlag("ADD_HINT_PRENDE_BOMBA2", "HINT_PRENDE_BOMBA"))
        .named(say("MSJ_WENDRALMAN", AColdMatchWontDo));
    // Painting needs PINCEL_PALETA and works once, as PINTO_BOMBA then leads to NADA. Lit first
    // and painted second, the bomb has PRENDIO_BOMBA, PINTO_BOMBA and PRENDIO_BOMBA_PINTADA.
    // Painted first and lit second, it has PINTO_BOMBA and PRENDIO_BOMBA_PINTADA but not
    // PRENDIO_BOMBA. To ask whether both steps are done, read PRENDIO_BOMBA_PINTADA, which both
    // orders set.
    bomb.onUse("PALETA")
        .startInBar(decide("DECIDE_PINCEL_PALETA")
                        .when("HAVE@PINTO_BOMBA", "NADA")
                        .when("HAVE@PRENDIO_BOMBA;HAVE@PINCEL_PALETA", "DUMMY")
                        .when("HAVE@PINCEL_PALETA", "DUMMY_2")
                        .otherwise("MSJ_WENDRALMAN"))
        .named(nothing("DUMMY"))
        .after("DUMMY",
            lose("PALETA"),
            changeLook("BOMBA_INV_PRENDIO_PINTADA", "BOMBA_INV", "PrendioPintada"),
            describe("CAMBIA_INFO_BOMBA_INV", "BOMBA_INV", ALitBomb),
            setFlag("ADD_PINTO_BOMBA_2", "PINTO_BOMBA"),
            setFlag("PRENDIO_BOMBA_PINTADA"),
            setFlag("HINT_PINTA_BOMBA2"))
        .named(nothing("DUMMY_2"))
        .after("DUMMY_2",
            lose("PIERDE_PALETA_2", "PALETA"),
            changeLook("BOMBA_INV_COLORES", "BOMBA_INV", "Colores"),
            describe("CAMBIA_INFO_BOMBA_INV_2", "BOMBA_INV", APaintedBomb),
            setFlag("PINTO_BOMBA"),
            setFlag("HINT_PINTA_BOMBA"))
        .named(say("MSJ_WENDRALMAN", IDontFingerPaintBombs));

    Thing mouse = room.thing("MOUSE", "mcMouse").description(ACrazyMouse);
    // The question about the bomb is answered here and not inside the conversation: OPC_MOUSE_3
    // only sets PREGUNTA_BOMBA and ends the talk, and this chain picks the flag up. It has to be
    // cleared after the answer, or the mouse would repeat it after every later talk.
    mouse.onTap()
        .start(decide("DECIDE_DIO_RETRATO").when("HAVE@DIO_RETRATO", "MSJ_FELIZ").otherwise("CAMINAR"))
        .named(
            say("MSJ_FELIZ", HeSeesNobodyButHer),
            walk("CAMINAR").facing("LEFT"))
        .after("CAMINAR", converse("SALUDO_MOUSE_1", "SALUDO_MOUSE_1"))
        .after("SALUDO_MOUSE_1", decide("DECIDE_PREGUNTA_BOMBA").when("HAVE@PREGUNTA_BOMBA", "MSJ_MOUSE").otherwise("NADA"))
        .named(say("MSJ_MOUSE", TickIGiveNothingAway).by("MOUSE"))
        .after("MSJ_MOUSE",
            clearFlag("DROP_PREGUNTA_BOMBA_2", "PREGUNTA_BOMBA"),
            setFlag("SABE_PROBLEMA"),
            setFlag("HINT_HABLA_MOUSE"));
    for (const char* fire : {"FOSFORO", "CAJA_FOSFORO"}) mouse.onUse(fire).start(say("MSJ_PANEL", NotMyBirthday));
    // The plush items stay with the hero, and after the portrait the mouse ignores them as he
    // ignores a tap.
    for (const char* plush : {"COLITAS", "CONEJO_INV"})
        mouse.onUse(plush)
            .start(decide("DECIDE_DIO_RETRATO").when("HAVE@DIO_RETRATO", "MSJ_FELIZ").otherwise("MSJ_MOUSE"))
            .named(
                say("MSJ_FELIZ", HeSeesNobodyButHer),
                say("MSJ_MOUSE", TickItIsSoftButNotHer).by("MOUSE"));
    // Without SABE_PROBLEMA the frame is refused and kept. Otherwise it leaves the inventory
    // before the hero speaks, so it cannot be given twice. The bomb appears 16 frames into the
    // handover, and DIO_RETRATO is set only after the last line. The holdUp hangs on the same line
    // as the handing pose, so the frame is seen in his hand.
    mouse.onUse("MARCO")
        .start(decide("DECIDE_SABE_PROBLEMA").when("HAVE@SABE_PROBLEMA", "CAMINAR").otherwise("MSJ_WENDRALMAN"))
        .named(walk("CAMINAR").facing("LEFT"))
        .after("CAMINAR",
            lose("DROP_MARCO", "MARCO"),
            say("MSJ_WENDRALMAN_2", ThisMightCheerYouUp))
        .after("MSJ_WENDRALMAN_2", pose("CHAR_GSTOP_EMPINA_PERFIL", "CURRENT_CHARACTER", "DaPerfil").wait(16))
        .after("CHAR_GSTOP_EMPINA_PERFIL",
            show("BOMBA_INV"),
            face("ORIENTA_LEFT", "LEFT"),
            pose("MOUSE_GSTOP_CUADRO", "MOUSE", "Cuadro").wait(20))
        .after("MOUSE_GSTOP_CUADRO", pose("MOUSE_GSTOP_MINNIE1", "MOUSE", "Minnie1"))
        .after("MOUSE_GSTOP_MINNIE1", say("MSJ_MOUSE", TickThatIsMyHeart).heroLooks("Alegre").by("MOUSE").aside(0, -15))
        .after("MSJ_MOUSE", say("MSJ_WENDRALMAN_3", GladItWorked).looks("Alegre").aside(56, 0))
        .after("MSJ_WENDRALMAN_3",
            setFlag("DIO_RETRATO"),
            setFlag("HINT_ENTREGA_CUADRO"))
        .after("MSJ_WENDRALMAN_2", holdUp("EN_MANO_MARCO", "MARCO"))
        .named(say("MSJ_WENDRALMAN", FirstWeNeedToTalk).wider(30));

    // The hero has from the lighting of the match until frame 25, when the item is hidden.
    // Stopping the script comes first, or the explosion due at frame 30 would still follow. The
    // count is tested from the top: with no flag the first is set, with the first the second, with
    // the second the third. Tested the other way round, the first flag would match each time and
    // the third would never be reached. All three cases meet in DUMMY_2; 11 frames later the next
    // match starts or the mouse gives up.
    room.thing("AUX_FOSFORO", "mcAuxFosforo")
        .ignoresTaps()
        .onUse("FUELLE")
        .start(endBeside("FREE_FLOW_END_FREE_BOMBA", "DELAY_CUARTO_MOUSE", "DELAY_CUARTO_MOUSE_FREE_BOMBA"))
        .after("FREE_FLOW_END_FREE_BOMBA",
            decide("DECIDE_APAGO_FOSOFORO2")
                .when("HAVE@APAGO_FOSOFORO2", "ADD_APAGO_FOSOFORO3")
                .when("HAVE@APAGO_FOSOFORO1", "ADD_APAGO_FOSOFORO2")
                .otherwise("ADD_APAGO_FOSOFORO1"))
        .named(
            setFlag("APAGO_FOSOFORO3"),
            setFlag("APAGO_FOSOFORO2"),
            setFlag("APAGO_FOSOFORO1"))
        .afterAny({"ADD_APAGO_FOSOFORO3", "ADD_APAGO_FOSOFORO2", "ADD_APAGO_FOSOFORO1"}, nothing("DUMMY_2"))
        .after("DUMMY_2",
            hide("AUX_FOSFORO"),
            nothing("DUMMY").wait(6),
            play("CHAR_GPLAY_APAGA_FUEGO", "CURRENT_CHARACTER", "ApagaFuego"))
        .after("CHAR_GPLAY_APAGA_FUEGO", face("ORIENTA_RIGHT", "RIGHT"))
        .after("DUMMY", play("MOUSE_GPLAY_APAGA", "MOUSE", "Apaga").wait(5))
        .after("MOUSE_GPLAY_APAGA",
            decide("DECIDE_APAGO_FOSOFORO3").when("HAVE@APAGO_FOSOFORO3", "MOUSE_GPLAY_SIN_FOSFOROS").otherwise("FREE_FLOW_START_FREE_BOMBA"))
        .named(play("MOUSE_GPLAY_SIN_FOSFOROS", "MOUSE", "SinFosforos").wait(7))
        .after("MOUSE_GPLAY_SIN_FOSFOROS", say("MSJ_RATON", TickNoMatchesNoBoom).by("MOUSE"))
        .after("MSJ_RATON", lose("FUELLE"))
        .after("PIERDE_FUELLE", crossOut("SHOW_X_CUARTO_MOUSE", "CUARTO_MOUSE"))
        .after("MSJ_RATON",
            show("FLECHA_ARRIBA_CUARTO_MOUSE"),
            show("FLECHA_DERECHA_CUARTO_MOUSE"),
            show("FLECHA_IZQUIERDA_CUARTO_MOUSE"),
            setFlag("DERROTO_MOUSE"),
            setFlag("HINT_APAGA_FOSFORO"),
            allowAll("MOUSE_ENABLED"))
        .named(startBeside("FREE_FLOW_START_FREE_BOMBA", "DELAY_CUARTO_MOUSE", "DELAY_CUARTO_MOUSE_FREE_BOMBA"))
        // For the next match a single tap is enough.
        .after("FREE_FLOW_START_FREE_BOMBA", task("SIGUE_EN_MANO", "INVENTORY", "SELECT_LAST_DRAGGED"))
        .after("CHAR_GPLAY_APAGA_FUEGO",
            heroLooks("SE_CALMA", "Normal"),
            hideClip("SE_DUERMEN", "mcDespiertos"));

    // Used too early, the bellows stay in hand until the match burns. Then AUX_FOSFORO, being first, takes them.
    room.thing("AUX_SIN_FOSFORO", "mcAuxSinFosforo")
        .ignoresTaps()
        .onUse("FUELLE")
        .start(task("SIGUE_EN_MANO", "INVENTORY", "SELECT_LAST_DRAGGED"));

    // The table in the room and the one carried are different items, so one is hidden and the
    // other taken.
    room.thing("MESA_MOUSE", "mcMesaMouse")
        .pickUp("CHAR_GSTOP_ESTIRA_MANO_ESPALDA", "EstiraManoEspalda", "BACK",
            hide("MESA_MOUSE"),
            take("MESA"),
            face("ORIENTA_BACK", "FRONT"));

    room.exit("IZQUIERDA",
        enter("CUARTO_DOCTOR", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    room.exit("DERECHA",
        showOnMap("CUARTO_PREVIO_MOUSE"),
        enter("CUARTO_PREVIO_MOUSE", "mcFlechaIzquierda.mcTarget").facing("RIGHT"));
    // This room is entered through its queued intro, unlike the two exits above, which enter their
    // rooms directly.
    room.exit("ARRIBA",
        showOnMap("CUARTO_HEROBRINE"),
        queue("DELAY_INTRO", "DELAY_CUARTO_HEROBRINE", "DELAY_CUARTO_HEROBRINE_INTRO"));

    // The arrows stay hidden during the fight and are shown together when the mouse gives up.
    // AUX_FOSFORO is shown afresh for each match, so it must start hidden, or the bellows would
    // work before one burns.
    room.hideAtFirst({"mcFlechaDerecha", "mcFlechaIzquierda", "mcFlechaArriba", "mcBombaInv", "mcHerobrineMuro", "mcAuxFosforo"});
    // The side arrows come before the mouse, and the bomb lies between him and the table.
    room.frontToBack("RULE_FLECHA_DERECHA_CUARTO_MOUSE",
        {"FLECHA_DERECHA_CUARTO_MOUSE", "FLECHA_IZQUIERDA_CUARTO_MOUSE", "MOUSE", "BOMBA_INV", "MESA_MOUSE", "FLECHA_ARRIBA_CUARTO_MOUSE"});

    // The first talk passes through SALUDO_MOUSE_2, which sets SALUDO_MOUSE; later ones go to the
    // choice instead. OPC_MOUSE_1 reaches SABE_PROBLEMA within the conversation, OPC_MOUSE_3 by
    // way of the mouse's tap chain, so either question is enough to make him take the portrait.
    // Leaving sets nothing.
    room.conversation(
        line("SALUDO_MOUSE_1", "MAIN", ImTheOneYouTriedToBlowUp).then("SALUDO_MOUSE_2").unless("SALUDO_MOUSE", "DECISION_MOUSE_1"),
        line("SALUDO_MOUSE_2", "MOUSE", TickHello).heroLooks("Enojado").then("DECISION_MOUSE_1").sets("SALUDO_MOUSE"),
        choice("DECISION_MOUSE_1")
            .option(WhyExplosions, "OPC_MOUSE_1")
            .option(WouldYouLendMeTheBomb, "OPC_MOUSE_3")
            .leave(OtherRoomsToComplainAbout),
        repeatChoice("OPC_MOUSE_1").then("OPC_MOUSE_1_2"),
        line("OPC_MOUSE_1_2", "MOUSE", TickNothingGoesBoom).then("OPC_MOUSE_1_3"),
        line("OPC_MOUSE_1_3", "MAIN", MaybeICanHelp).then("OPC_MOUSE_1_4").sets("HINT_HABLA_MOUSE"),
        line("OPC_MOUSE_1_4", "MOUSE", TickIDoubtIt).sets("SABE_PROBLEMA").ends(),
        repeatChoice("OPC_MOUSE_3").sets("PREGUNTA_BOMBA").ends());
}
