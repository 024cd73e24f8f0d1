/*
 * Keeps the state of the spotlight in a few flags and lets them decide what Lavender does.
 * DEJO_LUCES means that it stands, DEJO_BATERIA and DEJO_CABLE_LAVENDE that a part lies there,
 * PRENDIO_LUZ that it shines, and BAJO_LUZ that it is turned down. Battery and cable each have a
 * script that checks for the other part, so whichever comes second turns on the light. The page
 * needs PRENDIO_LUZ with BAJO_LUZ, the way to the right PRENDIO_LUZ without it, so the hero has to
 * tilt the lamp in between. Small lambdas add the same steps to several scripts.
 */
#include "rooms/texts/cuarto_lavender.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The haunted attic. Lavender can't stand light. Once the spotlight is set up, it needs a battery and a cable, in any
// order. Turned down, its light protects the page; turned up, the way to the right.

void CuartoLavender(RoomScript& room) {
    // A game that starts here has the spotlight, both parts and two wrong cables in the bar. The
    // hints before HINT_PONE_REFLECTOR are skipped, since they belong to earlier rooms' work.
    room.newGame()
        .start(
            take("ILUMINADOR"),
            take("CABLE2"),
            take("BATERIA"),
            take("CABLE"),
            take("ENCHUFE"),
            showHintButton("HINT_BUTTON_SHOW"),
            skipHintsBefore("ADD_PREVIOUS_HINT_ACTIONS", "HINT_PONE_REFLECTOR"));

    // The spotlight has both the battery and the cable. It lights up, turned up or down as before.
    const auto lightUp = [](Script& script, const char* after) {
        // Luz2 is the lit lamp turned down, Luz the lit lamp turned up. The step passed as after
        // must be one that is reached only when both parts are in place, because nothing is
        // checked here.
        script
            .after(after, decide("DECIDE_BAJO_LUZ").when("HAVE@BAJO_LUZ", "LUCES_LAVENDER_GSTOP_LUZ2").otherwise("LUCES_LAVENDER_GSTOP_LUZ"))
            .named(
                pose("LUCES_LAVENDER_GSTOP_LUZ2", "LUCES_LAVENDER", "Luz2"),
                pose("LUCES_LAVENDER_GSTOP_LUZ", "LUCES_LAVENDER", "Luz"));
    };

    // Queued only when DEJO_BATERIA is set, so the cable completes the circuit and PRENDIO_LUZ can
    // be set without another question. CABLE2 has already left the bar by then; holdUp still shows
    // it in the hero's hand.
    Script cable = room.queued("DELAY_CUARTO_LAVENDER_CABLE");
    cable.start(nothing("DUMMY"))
        .after("DUMMY", pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "DejaPerfil").wait(12))
        .after("CHAR_GSTOP_AGACHA_PERFIL",
            face("ORIENTA_LEFT", "LEFT"),
            setFlag("PRENDIO_LUZ"),
            setFlag("HINT_CONECTA_REFLECTOR"),
            pose("BATERIA_LAVENDER_GSTOP_CABLE", "BATERIA_LAVENDER", "Cable"))
        .after("DUMMY", holdUp("EN_MANO_CABLE2", "CABLE2"));
    lightUp(cable, "CHAR_GSTOP_AGACHA_PERFIL");

    // DEJO_BATERIA is set in any case, but the light goes on only if the cable is already lying
    // there. Then DUMMY_2 changes the battery to the frame Cable and hides the loose cable, which
    // would otherwise be seen twice. Without the cable the script stops at NADA and the light
    // waits for DELAY_CUARTO_LAVENDER_CABLE.
    Script battery = room.queued("DELAY_CUARTO_LAVENDER_BATERIA");
    battery.start(nothing("DUMMY"))
        .after("DUMMY", walkToThing("CAMINAR", "BATERIA_LAVENDER").facing("LEFT"))
        .after("CAMINAR",
            lose("BATERIA"),
            pose("CHAR_GSTOP_AGACHA_ESPALDA", "CURRENT_CHARACTER", "DejaPerfil").wait(12))
        .after("CHAR_GSTOP_AGACHA_ESPALDA",
            face("ORIENTA_BACK", "LEFT"),
            setFlag("DEJO_BATERIA"),
            setFlag("HINT_BATERIA_REFLECTOR"),
            show("BATERIA_LAVENDER"),
            decide("DECIDE_DEJO_CABLE_LAVENDE").when("HAVE@DEJO_CABLE_LAVENDE", "DUMMY_2").otherwise("NADA"))
        .named(nothing("DUMMY_2"))
        .after("DUMMY_2",
            setFlag("PRENDIO_LUZ"),
            pose("BATERIA_LAVENDER_GSTOP_CABLE", "BATERIA_LAVENDER", "Cable"),
            setFlag("HINT_CONECTA_REFLECTOR"),
            hide("CABLE_LAVENTE02"))
        .after("CAMINAR", holdUp("EN_MANO_BATERIA", "BATERIA"));
    // Hangs on DUMMY_2 and not on the hero's bending down, because only DUMMY_2 proves that the
    // cable is there.
    lightUp(battery, "DUMMY_2");

    // Ordered from the furthest progress to the least, since earlier flags stay set. With the lamp
    // and the battery in place but no cable, DEJO_BATERIA and DEJO_LUCES both hold, and Lavender3
    // is the card meant. Both attacks share this list.
    const std::initializer_list<BranchCase> cards = {
        {"HAVE@PRENDIO_LUZ", "Lavender4"}, {"HAVE@DEJO_BATERIA", "Lavender3"}, {"HAVE@DEJO_LUCES", "Lavender2"}, {"ELSE", "Lavender"}};

    // She has attacked although the spotlight is on: it was tilted the wrong way.
    const auto lightMissed = [](Script& script) {
        // Hangs on SCREEN_PERDISTE, so it belongs on a script that has a defeat. If the light was
        // off, the decision goes to NADA and the hero says nothing.
        script.after("SCREEN_PERDISTE", decide("DECIDE_PRENDIO_LUZ_2").when("HAVE@PRENDIO_LUZ", "MSJ_WENDRALMAN").otherwise("NADA"))
            .named(say("MSJ_WENDRALMAN", StarsHavePeopleForThat).facing("FRONT"));
    };

    // The semicolon in the condition joins two demands. Lit and turned down leads to DUMMY: the
    // page is taken and the room of the notes follows. Anything else leads to DUMMY_2 and her
    // attack. With the lamp lit but turned up, that means the card Lavender4 and afterwards the
    // hero's remark on his aim. The steps after the defeat show the arrow and the hero again and
    // hide Lavender, so that the next attempt starts from the same scene.
    Script takePage = room.queued("DELAY_CUARTO_LAVENDER_GANAR_OBJETOS");
    takePage
        .start(walkToThing("CAMINAR", "PAPEL_LAVENDER").facing("LEFT"))
        .after("CAMINAR", pose("AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil"))
        .after("AGACHA_PERFIL", decide("DECIDE_DERROTO_LAVENDER").when("HAVE@BAJO_LUZ;HAVE@PRENDIO_LUZ", "DUMMY").otherwise("DUMMY_2"))
        .named(nothing("DUMMY").wait(10))
        .after("DUMMY",
            describe("CAMBIA_INFO_PAPEL_LAVENDER", "PAPEL_LAVENDER", ASheetOfPaper),
            hide("PAPEL_LAVENDER"),
            setFlag("HINT_AGARRA_NOTA_LAVENDER"),
            face("CHAR_LEFT", "LEFT").wait(8))
        .after("CHAR_LEFT",
            showOnMap("CUARTO_LAVENDER"),
            queue("DELAY_INTRO", "DELAY_CUARTO_NOTAS", "DELAY_CUARTO_NOTAS_INTRO"))
        .named(nothing("DUMMY_2"))
        .after("DUMMY_2",
            show("LAVENDER"),
            hide("CURRENT_CHARACTER"),
            hide("FLECHA_ARRIBA_CUARTO_LAVENDER"),
            nothing("DUMMY_3").wait(6))
        .after("DUMMY_3", play("LAVENDER_GPLAY_APARECE", "LAVENDER", "Aparece").wait(8))
        .after("LAVENDER_GPLAY_APARECE", play("LAVENDER_GPLAY_ATACA1", "LAVENDER", "Ataca1").wait(25))
        .defeat("LAVENDER_GPLAY_ATACA1", cards,
            showOnMap("SHOW_MAP_CUARTO_LAVENDER_2", "CUARTO_LAVENDER"),
            showClip("MUESTRA_LAVENDER_MURO", "mcLavenderMuro"),
            show("FLECHA_ARRIBA_CUARTO_LAVENDER"),
            pose("LAVENDER_GSTOP_NORMAL", "LAVENDER", "Normal"),
            hide("LAVENDER"),
            show("CURRENT_CHARACTER"),
            enter("CUARTO_LAVENDER", "mcFlechaArriba.mcTarget").facing("FRONT"));
    lightMissed(takePage);

    room.floor();
    room.hero();
    room.thing("AUX_COLGADO", "mcAuxColgado").remark(WashedTooHot);
    room.thing("AUX_SABANAS", "mcAuxSabanas")
        .remark(TheSheetsAreBreathing)
        .onUse("AGUA_BENDITA")
        .start(say("MSJ_PANEL", TheWashingIsCleanAlready));
    room.thing("AUX_HILO_LAVENDER", "mcAuxHilo").remark(MoreThreadsThanBefore);
    // Hidden until she has struck once; the steps after either defeat show it.
    room.thing("LAVENDER_MURO", "mcLavenderMuro").with(&Item::AlwaysBackward, true).remark(SheHasAReservation);

    // Its four frames mirror two flags: Normal is off and up, Abajo off and down, Luz lit and up,
    // Luz2 lit and down. A tap on AUX_MOVE_LUZ picks the frame with the opposite tilt, and
    // BAJO_LUZ is set or cleared after that pose. Taps on the lamp itself are ignored, but items
    // can be used on it.
    Thing spotlight = room.thing("LUCES_LAVENDER", "mcLucesLavender").ignoresTaps();
    // Does nothing until the spotlight stands. It serves three things, so the battery can be
    // dropped on the lamp or on either place beside it.
    const auto putBattery = [](Thing& place) {
        place.onUse("BATERIA")
            .start(decide("DECIDE_DEJO_LUCES").when("HAVE@DEJO_LUCES", "DELAY_BATERIA").otherwise("NADA"))
            .named(queue("DELAY_BATERIA", "DELAY_CUARTO_LAVENDER", "DELAY_CUARTO_LAVENDER_BATERIA"));
    };
    // Without a battery to connect it to, the hero walks there and lays the cable on the floor.
    const auto putCable = [](Thing& place, const Step& there) {
        // The step passed as there must be called CAMINAR, because the decision and the steps that
        // follow refer to it by that name. If the cable comes first, it is laid down,
        // CABLE_LAVENTE02 appears and DEJO_CABLE_LAVENDE is set; the battery script later finds
        // that flag and turns on the light. If the battery is there already, the hero walks to it
        // and the queued script does the rest. The second lose has a name of its own, since both
        // branches are in one script.
        place.onUse("CABLE2")
            .start(decide("DECIDE_DEJO_BATERIA").when("HAVE@DEJO_BATERIA", "CAMINAR_CABLE").otherwise("CAMINAR"))
            .named(walkToThing("CAMINAR_CABLE", "BATERIA_LAVENDER").facing("LEFT"))
            .after("CAMINAR_CABLE",
                lose("CABLE2"),
                queue("DELAY_CABLE", "DELAY_CUARTO_LAVENDER", "DELAY_CUARTO_LAVENDER_CABLE"))
            .named(there)
            .after("CAMINAR",
                lose("PIERDE_CABLE2_2", "CABLE2"),
                pose("CHAR_GSTOP_AGACHA_ESPALDA", "CURRENT_CHARACTER", "DejaPerfil").wait(12))
            .after("CHAR_GSTOP_AGACHA_ESPALDA",
                setFlag("DEJO_CABLE_LAVENDE"),
                setFlag("HINT_CONECTA_REFLECTOR"),
                show("CABLE_LAVENTE02"),
                face("ORIENTA_BACK", "LEFT"))
            .after("CAMINAR", holdUp("EN_MANO_CABLE2", "CABLE2"));
    };
    putBattery(spotlight);
    putCable(spotlight, walk("CAMINAR").facing("LEFT"));
    // The refusal is spoken only while the right cable is still wanted. Once it lies there or the
    // light is on, a wrong one gets no answer.
    const auto refuse = [&](const char* wrong, const Text& why) {
        spotlight.onUse(wrong)
            .start(decide("DECIDE_PRENDIO_LUZ")
                       .when("HAVE@DEJO_CABLE_LAVENDE", "NADA")
                       .when("HAVE@PRENDIO_LUZ", "NADA")
                       .otherwise("PANEL"))
            .named(say("PANEL", why));
    };
    refuse("CABLE", ThisCableHasNoPlug);
    refuse("ENCHUFE", ThisCableIsForComputers);
    spotlight.onUse("MASCARA1").start(say("MSJ_PANEL", ItSmilesButGivesNoLight));

    // Needs no branch for laying the cable down, unlike putCable, because this thing is shown only
    // when the battery has been placed.
    Thing placed = room.thing("BATERIA_LAVENDER", "mcBateriaLavender").ignoresTaps();
    placed.onUse("CABLE2")
        .start(decide("DECIDE_DEJO_BATERIA").when("HAVE@DEJO_BATERIA", "CAMINAR").otherwise("NADA"))
        .named(walkToThing("CAMINAR", "BATERIA_LAVENDER").facing("LEFT"))
        .after("CAMINAR",
            lose("CABLE2"),
            queue("DELAY_CABLE", "DELAY_CUARTO_LAVENDER", "DELAY_CUARTO_LAVENDER_CABLE"));

    // The tap only queues the script, which decides between the page and the attack.
    room.thing("PAPEL_LAVENDER", "mcPapelLavender")
        .onTap()
        .start(queue("DELAY_GANAR_OBJETOS", "DELAY_CUARTO_LAVENDER", "DELAY_CUARTO_LAVENDER_GANAR_OBJETOS"));
    room.thing("LAVENDER", "mcLavender").ignoresTaps();

    Thing batteryPlace = room.thing("AUX_LAVENDER", "mcAuxLavender").ignoresTaps();
    putBattery(batteryPlace);
    Thing cablePlace = room.thing("AUX_LAVENDER2", "mcAuxLavender2").ignoresTaps();
    putBattery(cablePlace);
    // The same steps as at the lamp, but the hero walks to a guide of its own instead of to the
    // thing.
    putCable(cablePlace, walkTo("CAMINAR", "mcGuiaWalk03").facing("LEFT"));
    // The joke fits only one moment: the cable lies there and the light is still off.
    cablePlace.onUse("HAMSTER")
        .start(decide("DECIDE_PRENDIO_LUZ").when("HAVE@DEJO_CABLE_LAVENDE;DONTHAVE@PRENDIO_LUZ", "MSJ_PANEL").otherwise("NADA"))
        .named(say("MSJ_PANEL", TheHamsterHasNoSocket));

    // Turns the spotlight up or down, lit or not.
    room.thing("AUX_MOVE_LUZ", "mcAuxMoveLuz")
        .onTap()
        .start(walkTo("CAMINAR_MOVE", "mcGuiaMove").facing("BACK"))
        .after("CAMINAR_MOVE", pose("CHAR_GSTOP_EMPINA_ESPALDA", "CURRENT_CHARACTER", "EstiraManoEspalda").wait(10))
        .after("CHAR_GSTOP_EMPINA_ESPALDA",
            face("ORIENTA_BACK", "BACK"),
            decide("DECIDE_BAJO_LUZ")
                .when("HAVE@PRENDIO_LUZ;HAVE@BAJO_LUZ", "LUCES_LAVENDER_GSTOP_LUZ")
                .when("HAVE@PRENDIO_LUZ;DONTHAVE@BAJO_LUZ", "LUCES_LAVENDER_GSTOP_LUZ2")
                .when("HAVE@BAJO_LUZ", "LUCES_LAVENDER_GSTOP_NORMAL")
                .otherwise("LUCES_LAVENDER_GSTOP_ABAJO"))
        .named(
            pose("LUCES_LAVENDER_GSTOP_LUZ", "LUCES_LAVENDER", "Luz"),
            pose("LUCES_LAVENDER_GSTOP_LUZ2", "LUCES_LAVENDER", "Luz2"),
            pose("LUCES_LAVENDER_GSTOP_NORMAL", "LUCES_LAVENDER", "Normal"),
            pose("LUCES_LAVENDER_GSTOP_ABAJO", "LUCES_LAVENDER", "Abajo"))
        .after("ORIENTA_BACK", sound("START_CARTOON_SUBE_GO_UP", "cartoon_sube_go_up"))
        .afterAny({"LUCES_LAVENDER_GSTOP_ABAJO", "LUCES_LAVENDER_GSTOP_LUZ2"}, setFlag("BAJO_LUZ"))
        .after("ADD_BAJO_LUZ",
            decide("DECIDE_HINT_DERROTA_LAVENDER")
                .when("DONTHAVE@HINT_AGARRA_NOTA_LAVENDER", "ADD_HINT_MUEVE_REFLECTOR")
                .otherwise("DROP_HINT_MUEVE_REFLECTOR_2"))
        .named(
            setFlag("HINT_MUEVE_REFLECTOR"),
            clearFlag("HINT_MUEVE_REFLECTOR_2"))
        .afterAny({"LUCES_LAVENDER_GSTOP_NORMAL", "LUCES_LAVENDER_GSTOP_LUZ"}, clearFlag("BAJO_LUZ"))
        .after("DROP_BAJO_LUZ",
            decide("DECIDE_HINT_AGARRA_NOTA_LAVENDER")
                .when("HAVE@HINT_AGARRA_NOTA_LAVENDER", "ADD_HINT_MUEVE_REFLECTOR_2")
                .otherwise("DROP_HINT_MUEVE_REFLECTOR"))
        .named(
            setFlag("HINT_MUEVE_REFLECTOR_2"),
            clearFlag("HINT_MUEVE_REFLECTOR"))
        .after("ORIENTA_BACK", decide("DECIDE_PRENDIO_LUZ").when("HAVE@PRENDIO_LUZ", "NADA").otherwise("MSJ_PANEL"))
        .named(say("MSJ_PANEL", TheSpotlightNeedsPower));

    // Stands for the empty spot until the spotlight fills it. Its remarks disappear with it, as
    // placing the lamp hides this thing.
    Thing holes = room.thing("AUX_LAVENDER002", "mcAuxLavender002");
    holes.remark(ThreeHolesInTheFloor);
    holes.onUse("MESA").start(say("MSJ_PANEL", ThreeHolesFourLegs));
    for (const char* part : {"CABLE2", "BATERIA"}) holes.onUse(part).start(say("MSJ_PANEL", FirstTheThingOnThreeLegs));
    // Swaps the holes for the lamp and for AUX_MOVE_LUZ, which tilts it. DEJO_LUCES is what lets
    // putBattery accept the battery from now on. The item is lost before the hero stretches out
    // his hand, and holdUp shows it during the gesture.
    holes.onUse("ILUMINADOR")
        .start(walkToThing("CAMINAR", "LUCES_LAVENDER").facing("LEFT"))
        .after("CAMINAR", lose("ILUMINADOR"))
        .after("PIERDE_ILUMINADOR", pose("CHAR_GSTOP_ESTIRA_MANO_PERFIL", "CURRENT_CHARACTER", "DaPerfil").wait(12))
        .after("CHAR_GSTOP_ESTIRA_MANO_PERFIL",
            hide("AUX_LAVENDER002"),
            show("AUX_MOVE_LUZ"),
            setFlag("DEJO_LUCES"),
            setFlag("HINT_PONE_REFLECTOR"),
            face("ORIENTA_LEFT", "LEFT"),
            show("LUCES_LAVENDER"))
        .after("PIERDE_ILUMINADOR", holdUp("EN_MANO_ILUMINADOR", "ILUMINADOR"));
    // Seen only while the cable waits for the battery; the battery script hides it.
    room.thing("CABLE_LAVENTE02", "mcCableLavente02").remark(TheCableWantsABattery);

    room.exit("ARRIBA",
        enter("CUARTO_GANADOR", "mcFlechaAbajo.mcTarget").facing("BACK"));
    // Here the lamp must be lit and not turned down, the opposite tilt to the one for the page.
    // Otherwise she is moved to mcGuiaMoveLavender and strikes there. After the defeat she has to
    // go back to mcGuiaStartLavender, because the attack at the page plays wherever she stands and
    // doesn't move her first.
    Script toTheRight = room.thing("FLECHA_DERECHA_CUARTO_LAVENDER", "mcFlechaDerecha").onTap();
    toTheRight
        .start(decide("DECIDE_PRENDIO_LUZ").when("HAVE@PRENDIO_LUZ;DONTHAVE@BAJO_LUZ", "CAMINAR").otherwise("DUMMY"))
        .named(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR",
            showOnMap("CUARTO_COMPUTADORA"),
            enter("CUARTO_COMPUTADORA", "mcFlechaIzquierda.mcTarget").facing("RIGHT"))
        .named(nothing("DUMMY"))
        .after("DUMMY",
            hide("FLECHA_DERECHA_CUARTO_LAVENDER"),
            walkTo("CAMINAR_MOVE_LAVENDER", "mcGuiaMoveLavender").facing("RIGHT"))
        .after("CAMINAR_MOVE_LAVENDER",
            hide("CURRENT_CHARACTER"),
            show("LAVENDER"),
            put("MUEVE_LAVENDER_MOVE_LAVENDER", "LAVENDER", "mcGuiaMoveLavender"),
            play("LAVENDER_GPLAY_APARECE2", "LAVENDER", "Aparece2").wait(10))
        .after("LAVENDER_GPLAY_APARECE2", play("LAVENDER_GPLAY_ATACA2", "LAVENDER", "Ataca2").wait(25))
        .defeat("LAVENDER_GPLAY_ATACA2", cards,
            showOnMap("CUARTO_LAVENDER"),
            showClip("MUESTRA_LAVENDER_MURO", "mcLavenderMuro"),
            show("FLECHA_DERECHA_CUARTO_LAVENDER"),
            pose("LAVENDER_GSTOP_NORMAL", "LAVENDER", "Normal"),
            hide("LAVENDER"),
            put("MUEVE_LAVENDER_START_LAVENDER", "LAVENDER", "mcGuiaStartLavender"),
            show("CURRENT_CHARACTER"),
            enter("CUARTO_LAVENDER", "mcFlechaArriba.mcTarget").facing("FRONT"));
    // On this side the miss means that the lamp was lit but turned down.
    lightMissed(toTheRight);

    // The guides stay hidden. The lamp, the battery, the loose cable, the tilting area and
    // Lavender herself are each shown by the script that needs them.
    room.hideAtFirst({"mcLavender", "mcLucesLavender", "mcBateriaLavender", "mcGuiaMove", "mcAuxMoveLuz", "mcGuiaStartLavender", "mcGuiaMoveLavender", "mcCableLavente02", "mcGuiaWalk03", "mcLavenderMuro"});
    room.frontToBack("RULE_LAVENDER",
        {"FLECHA_DERECHA_CUARTO_LAVENDER", "LAVENDER", "PAPEL_LAVENDER", "BATERIA_LAVENDER", "LUCES_LAVENDER", "CABLE_LAVENTE02", "FLECHA_ARRIBA_CUARTO_LAVENDER"});
}
