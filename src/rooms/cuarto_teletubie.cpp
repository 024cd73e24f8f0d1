/*
 * Sets up the garden as a set of step chains, in which a step runs once the step named in after()
 * is done. The chains share their state through flags. DEJO_LUPA, CRECIO_LUPA and BAJO_ARBOL
 * record the progress of the puzzle, and DERROTO_TELETUBIE records its end. The chain that
 * enlarges the lens and the one that shrinks the tree each check what the other has done, and
 * whichever comes second queues the burning. Taps on the monster and on the page then read
 * DERROTO_TELETUBIE to choose their outcome.
 */
#include "rooms/texts/cuarto_teletubie.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The garden, where a monster guards a page. The sun burns him once a lens lies on the cross, the lens is enlarged,
// and the tree is shrunk. The last of these three steps lights the fire.

void CuartoTeletubie(RoomScript& room) {
    room.with(&Scene::PerspectivePercent, 52);

    // The lens and both potions are used up in this room. Each is lost only in the chain where it
    // works, and a wrong target just gets a remark, so the player can't waste one here.
    room.newGame()
        .start(
            take("LUPA"),
            take("POCIMA"),
            take("PINZAS"),
            take("POCIMA_AGRANDAR"),
            take("NOTAS_HOJA"));

    // Queued from two places below, so it must not depend on which step came last.
    // DERROTO_TELETUBIE is set as Quema2 starts, not when it ends, and from then on the monster
    // counts as beaten. The arrow up appears only when Quema2 is done.
    room.queued("DELAY_CUARTO_TELETUBIE_QUEMA")
        .start(
            hide("LUPA_TELE"),
            face("ORIENTA_LEFT", "LEFT"),
            play("TELETUBIE_GPLAY_QUEMA", "TELETUBIE", "Quema"))
        .after("TELETUBIE_GPLAY_QUEMA",
            show("LUPA_TELE"),
            play("TELETUBIE_GPLAY_QUEMA2", "TELETUBIE", "Quema2"),
            setFlag("DERROTO_TELETUBIE"),
            crossOut("SHOW_X_CUARTO_TELETUBIE", "CUARTO_TELETUBIE"))
        // The arrow would cover the fire.
        .after("DUMMY", hide("OCULTA_FLECHA", "FLECHA_ARRIBA_CUARTO_TELETUBIE"))
        .after("TELETUBIE_GPLAY_QUEMA2", show("MUESTRA_FLECHA", "FLECHA_ARRIBA_CUARTO_TELETUBIE"));

    room.floor();
    room.hero();
    room.thing("AUX_GIRASOL", "mcAuxGirasol").remark(SomebodyWhoDoesNotStare);
    Thing plug = room.thing("AUX_CLAVIJA", "mcAuxClavija").remark(FresherThanMeEvenUnplugged);
    for (const char* cable : {"CABLE", "CABLE2", "ENCHUFE"}) plug.onUse(cable).start(say("MSJ_PANEL", NeitherOfThemHasAnyPower));
    room.thing("AUX_ENANOS", "mcAuxEnanos").remark(AMomentAgoThereWereThree);
    room.thing("AUX_SOL", "mcAuxSol").remark(TheSunHangsOnAChain);
    room.thing("AUX_HILO_TELETUBIE", "mcAuxHilo").remark(MoreThreadsThanBefore);

    // The things that ignore taps still need names, because the front-to-back order at the end
    // refers to them.
    room.thing("ARBUSTOS_TELE", "mcArbustosTele").ignoresTaps();
    room.thing("ARBUSTO_TELE02", "mcArbustoTele02").ignoresTaps();
    room.thing("CASA_TELE", "mcCasaTele").remark(OnlyTheFrontIsLovely);
    room.thing("ARBOL02_TELE", "mcArbol02Tele").ignoresTaps();

    // Hidden until the lens is laid on the cross, so the enlarging potion can't be used on it any
    // earlier. CRECIO_LUPA therefore implies DEJO_LUPA.
    Thing lens = room.thing("LUPA_TELE", "mcLupaTele").remark(IWouldNotStandBehindTheLens);
    lens.onUse("POCIMA").start(say("MSJ_PANEL", TheGlassIsSmallEnough));
    // Facing left and Sube start together. The flags hang on the turn and the decision hangs on
    // Sube, so that CRECIO_LUPA is set by the time the decision reads it. All conditions joined by
    // semicolons must hold: if the tree is already small, BAJO_ARBOL and CRECIO_LUPA lead to
    // DELAY_QUEMA. If it is still tall, the result is NADA, which starts nothing, and the tree's
    // chain lights the fire later.
    lens.onUse("POCIMA_AGRANDAR")
        .start(walk("CAMINAR").facing("LEFT"))
        .after("CAMINAR",
            lose("POCIMA_AGRANDAR"),
            pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "DejaPerfil").wait(12))
        .after("CHAR_GSTOP_AGACHA_PERFIL",
            face("ORIENTA_LEFT", "LEFT"),
            play("LUPA_TELE_GPLAY_SUBE", "LUPA_TELE", "Sube").wait(7))
        .after("ORIENTA_LEFT",
            setFlag("CRECIO_LUPA"),
            setFlag("HINT_AGRANDA_LUPA"),
            hide("AUX_LUPA"))
        .after("LUPA_TELE_GPLAY_SUBE",
            decide("DECIDE_BAJO_ARBOL").when("HAVE@BAJO_ARBOL;HAVE@CRECIO_LUPA", "DELAY_QUEMA").otherwise("NADA"))
        .named(queue("DELAY_QUEMA", "DELAY_CUARTO_TELETUBIE", "DELAY_CUARTO_TELETUBIE_QUEMA"))
        .after("CAMINAR", holdUp("EN_MANO_POCIMA_AGRANDAR", "POCIMA_AGRANDAR"));

    Thing monster = room.thing("TELETUBIE", "mcTeletubie");
    monster.onUse("POCIMA").start(say("MSJ_PANEL", IdRatherSeeItComing));
    monster.onUse("LUPA").start(say("MSJ_PANEL", TheGlassNeedsAPlaceInTheSun));
    // The page further down makes the same test on the same flag, so the remark and the danger
    // change at the same moment. Keep the two in step if the condition changes.
    monster.onTap()
        .start(decide("DECIDE_DERROTO_TELETUBIE").when("HAVE@DERROTO_TELETUBIE", "MSJ_QUEMADO").otherwise("MSJ_WENDRALMAN"))
        .named(
            say("MSJ_QUEMADO", HeOverdidTheTan).facing("FRONT"),
            say("MSJ_WENDRALMAN", IHopeHeHasEaten).facing("FRONT"));
    room.thing("PLANTA_ARBOLES", "mcPlantaArboles").ignoresTaps();

    // If the hero reaches for the page before that, the monster eats him.
    room.thing("HOJA_TELE", "mcHojaTele")
        .onTap()
        .start(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR",
            decide("DECIDE_DERROTO_TELETUBIE").when("HAVE@DERROTO_TELETUBIE", "CHAR_GSTOP_AGACHA_PERFIL").otherwise("DUMMY"))
        .named(pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
        .noteFound("CHAR_GSTOP_AGACHA_PERFIL", "HOJA_TELE", face("ORIENTA_RIGHT", "RIGHT"))
        .named(nothing("DUMMY"))
        .after("DUMMY",
            showOnMap("CUARTO_TELETUBIE"),
            hide("CURRENT_CHARACTER"),
            pose("TELETUBIE_GSTOP_AGACHADO", "TELETUBIE", "Agachado").wait(7))
        .after("TELETUBIE_GSTOP_AGACHADO", play("TELETUBIE_GPLAY_ATACA", "TELETUBIE", "Ataca").wait(15))
        .after("TELETUBIE_GPLAY_ATACA", play("TELETUBIE_GPLAY_ATACA2", "TELETUBIE", "Ataca2").wait(30))
        .defeat("TELETUBIE_GPLAY_ATACA2", {{"HAVE@CRECIO_LUPA", "Teletubie3"}, {"HAVE@DEJO_LUPA", "Teletubie2"}, {"ELSE", "Teletubie"}},
            pose("TELETUBIE_GSTOP_NORMAL", "TELETUBIE", "Normal"),
            enter("CUARTO_TELETUBIE", "mcGuiaStart").facing("FRONT"),
            show("CURRENT_CHARACTER"),
            decide("DECIDE_FALTA_AGRANDAR").when("HAVE@DEJO_LUPA;DONTHAVE@CRECIO_LUPA", "DUMMY_2").otherwise("NADA"))
        .named(nothing("DUMMY_2"))
        .afterAll({"DUMMY_2", "SCREEN_PERDISTE"}, say("MSJ_WENDRALMAN", AScientistMakesThingsGrow).facing("FRONT"));

    // The hero walks to LUPA_TELE while it is still hidden, since its place is known. The cross is
    // hidden last, so that later taps and potions go to the lens. No decision about the fire is
    // needed here, because the lens can be enlarged only after this chain and so this is never the
    // last step. DEJO_LUPA also picks the defeat card on the page: with the lens laid but still
    // small it is Teletubie2, and the restart adds a hint about making things grow.
    room.thing("AUX_LUPA", "mcAuxLupa")
        .remark(SomethingBelongsOnTheCross)
        .onUse("LUPA")
        .start(walkToThing("CAMINAR", "LUPA_TELE").facing("LEFT"))
        .after("CAMINAR",
            lose("LUPA"),
            pose("CHAR_GSTOP_ESTIRA_MANO_PERFIL", "CURRENT_CHARACTER", "DejaPerfil").wait(12))
        .after("CHAR_GSTOP_ESTIRA_MANO_PERFIL",
            hideClip("OCULTA_MARCA", "mcMarca"),
            setFlag("DEJO_LUPA"),
            setFlag("HINT_PONE_LUPA"),
            show("LUPA_TELE"),
            face("ORIENTA_LEFT", "LEFT"))
        .after("CAMINAR", holdUp("EN_MANO_LUPA", "LUPA"))
        .after("ORIENTA_LEFT", hide("AUX_LUPA"));

    // Answers once the chain below has hidden the large tree's area.
    room.thing("AUX_ARBOLITO_TELE", "mcAuxArbolitoTele").remark(TheTreeWasAGiant);  // under the large tree

    // The monster's drawing also shows the hero as he throws the potion.
    Thing tree = room.thing("AUX_ARBOL_TELE", "mcAuxArbolTele").remark(ATreeBeforeTheSun);
    // The hero is hidden while TiraFormula plays and shown again in the same step that puts the
    // monster back to Normal, or he would be seen twice or not at all. setFlag names its step ADD_
    // plus the flag, so ADD_BAJO_ARBOL lets the decision wait until the flag is stored. This
    // mirrors the lens: with DEJO_LUPA and CRECIO_LUPA set the fire is queued, and with only
    // DEJO_LUPA nothing happens until the lens grows. TARGET is the large tree's area, hidden so
    // that it can't be used again.
    tree.onUse("POCIMA")
        .start(walkTo("CAMINAR_ARBOL", "mcGuiaArbol").facing("RIGHT"))
        .after("CAMINAR_ARBOL",
            hide("CURRENT_CHARACTER"),
            lose("POCIMA"),
            play("TELETUBIE_GPLAY_TIRA_FORMULA", "TELETUBIE", "TiraFormula").wait(5))
        .after("TELETUBIE_GPLAY_TIRA_FORMULA",
            pose("TELETUBIE_GSTOP_NORMAL", "TELETUBIE", "Normal"),
            show("CURRENT_CHARACTER"),
            face("ORIENTA_RIGHT", "RIGHT"),
            playClip("GPLAY_ARBOL_TELE_BAJA", "mcArbolTele", "Baja").wait(6))
        .after("GPLAY_ARBOL_TELE_BAJA",
            setFlag("BAJO_ARBOL"),
            setFlag("HINT_ENCOGE_ARBOL"),
            hide("TARGET"))
        .after("ADD_BAJO_ARBOL",
            decide("DECIDE_DEJO_LUPA").when("HAVE@DEJO_LUPA;HAVE@CRECIO_LUPA", "DELAY_QUEMA").otherwise("NADA"))
        .named(queue("DELAY_QUEMA", "DELAY_CUARTO_TELETUBIE", "DELAY_CUARTO_TELETUBIE_QUEMA"));
    tree.onUse("POCIMA_AGRANDAR").start(say("MSJ_PANEL", TheTreeIsBigEnough));

    // The view itself belongs to another room's queued script, which starts only when the hero has
    // taken his pose at the window.
    room.thing("AUX_VENTANA_TELE", "mcAuxVentanaTele")
        .onTap()
        .start(walkTo("CAMINAR_VENTANA", "mcGuiaVentana").facing("BACK"))
        .after("CAMINAR_VENTANA",
            pose("CHAR_GSTOP_MIRA_VENTANA", "CURRENT_CHARACTER", "MiraVentana").wait(8),
            setFlag("HINT_MIRA_VENTANA"))
        .after("CHAR_GSTOP_MIRA_VENTANA", queue("DELAY_VENTANA", "DELAY_CUARTO_ASPIRADORA", "DELAY_CUARTO_ASPIRADORA_VENTANA"));

    room.thing("POCIMA", "mcPocima").description(AShrinkingPotion);
    room.thing("POCIMA_AGRANDAR", "mcPocimaAgrandar").description(AnEnlargerPotion);

    // The remote control starts the vacuum cleaner, which is of use only in the Rake's room.
    Thing remote = room.thing("CONTROL", "mcControl").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", TheRemoteControlToMumu);
    // The cases are tried in order and the first match wins, so the narrower one must stand first.
    // In CUARTO_PREVIO_RAKE with HINT_PONE_ASPIRADORA but no PRENDIO_BATERIA the answer is
    // MSJ_SIN_BATERIA; the next case lacks that test and is reached only when the battery is on.
    // In CUARTO_RAKE a second decision sets APRETO_CONTROL only if all three flags are there. Once
    // DERROTO_RAKE is set, none of this is asked and the remote is simply taken in hand.
    remote.onTapInBar()
        .startInBar(decide("DECIDE_MENU").when("HAVE@DERROTO_RAKE", "DELIVER").otherwise("DECIDE_CUARTO_RAKE"))
        .named(
            takeInHand("DELIVER"),
            decide("DECIDE_CUARTO_RAKE")
                .when("IN_SCENE@CUARTO_RAKE", "DECIDE_PRENDIO_BATERIA")
                .when("IN_SCENE@CUARTO_PREVIO_RAKE;HAVE@HINT_PONE_ASPIRADORA;DONTHAVE@PRENDIO_BATERIA", "MSJ_SIN_BATERIA")
                .when("IN_SCENE@CUARTO_PREVIO_RAKE;HAVE@HINT_PONE_ASPIRADORA", "MSJ_MUMU")
                .when("IN_SCENE@CUARTO_ASPIRADORA;MOVIE_IS_VISIBLE@Main.Root.mcCuartoAspiradora.mcAspiradoraEsc", "MSJ_ESTABLO")
                .otherwise("MSJ_PANEL"),
            decide("DECIDE_PRENDIO_BATERIA")
                .when("HAVE@AGARRA_ANILLO;HAVE@COLOCO_TROMPA;HAVE@PRENDIO_BATERIA", "ADD_APRETO_CONTROL")
                .when("HAVE@HINT_PONE_ASPIRADORA;DONTHAVE@PRENDIO_BATERIA", "FREE_FLOW_START_SIN_BATERIA")
                .otherwise("NADA"),
            setFlag("APRETO_CONTROL"),
            say("MSJ_PANEL", MumuIsOutOfRange),
            say("MSJ_MUMU", MumuWouldSwallowAir),
            say("MSJ_SIN_BATERIA", MumuHasNoBattery),
            say("MSJ_ESTABLO", ItWorksOnMumuOnceSheHasEaten),
            startBeside("FREE_FLOW_START_SIN_BATERIA", "DELAY_CUARTO_RAKE", "DELAY_CUARTO_RAKE_SIN_BATERIA"));

    // The exit makes a thing called FLECHA_ARRIBA_CUARTO_TELETUBIE, the name used by the burning
    // and by the order below. The next room's intro is queued instead of entering that room
    // directly here.
    room.exit("ARRIBA",
        showOnMap("CUARTO_ASPIRADORA"),
        queue("DELAY_INTRO", "DELAY_CUARTO_ASPIRADORA", "DELAY_CUARTO_ASPIRADORA_INTRO"));
    room.exit("IZQUIERDA",
        enter("CUARTO_DUMMY", "mcFlechaAbajo.mcTarget").facing("BACK"));

    // The guide clips only mark positions to walk to or stand on. The lens is hidden too, until it
    // is laid on the cross.
    room.hideAtFirst({"mcGuiaStart", "mcLupaTele", "mcGuiaArbol", "mcGuiaVentana", "mcGuiaReinicia"});
    // The window must come before the house, or the house would cover it. The lens and the page
    // are both in front of the monster.
    room.frontToBack("RULE_ARBUSTOS_TELE",
        {"ARBUSTOS_TELE", "PLANTA_ARBOLES", "HOJA_TELE", "LUPA_TELE", "TELETUBIE", "ARBUSTO_TELE02", "ARBOL02_TELE", "FLECHA_ARRIBA_CUARTO_TELETUBIE", "AUX_VENTANA_TELE", "CASA_TELE"});
}
