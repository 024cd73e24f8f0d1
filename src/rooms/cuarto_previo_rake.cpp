/*
 * Builds a trap in stages and keeps its progress in flags that several scripts share. Laying down
 * the vacuum comes first, because that shows the areas for the battery and the trunk.
 * PRENDIO_BATERIA stands for the battery being in and COLOCO_TROMPA for the trunk being in the
 * hole; the drawing is chosen from these, so both orders end in the pose Prendido2. DERROTO_RAKE
 * is set by the Rake's room and changes what the vacuum, the hole and the battery area answer.
 */
#include "rooms/texts/cuarto_previo_rake.h"
#include "rooms/script.h"
#include "rooms/texts/cuarto_teletubie.h"
#include "rooms/texts/everywhere.h"

// The room behind the Rake's wall, where the hero sets a trap for him: the vacuum cleaner, then its trunk through the
// hole and its battery, in any order. The window on the right leads into the toy fox's room.

void CuartoPrevioRake(RoomScript& room) {
    // None of the trap's flags is set here, so a game begun in this room has the whole trap still
    // to build. The two arrows belong to CUARTO_EYELESS, where the hero lands after the Rake's
    // defeat.
    room.newGame()
        .start(
            take("ASPIRADORA"),
            take("BATERIA"),
            take("ANILLO_INV"),
            take("CONTROL_COLITAS"),
            take("COLITAS"),
            show("FLECHA_DERECHA_CUARTO_EYELESS"),
            show("FLECHA_IZQUIERDA_CUARTO_EYELESS"));

    room.floor();
    room.hero();
    room.thing("AUX_CUENTAS", "mcAuxCuentas").remark(SevenYearsEach);
    room.thing("AUX_ESPEJO_ROTO", "mcAuxEspejoRoto").remark(TheMirrorShowsAnotherRoom);
    room.thing("AUX_HILO_PREVIO_RAKE", "mcAuxHilo").remark(MoreThreadsThanBefore);
    room.thing("EYELESS_CUARTO_PREVIO_RAKE", "mcEyeless");

    Thing vacuum = room.thing("ASPIRADORA_RAKE", "mcAspiradoraRake");
    // DERROTO_RAKE is tested before PRENDIO_BATERIA because the battery stays in after the defeat
    // until it is tapped, so both flags can be set at once. A tap only picks a remark and changes
    // no state.
    vacuum.onTap()
        .start(lookAt("MIRA", "ASPIRADORA_RAKE").wait(10))
        .after("MIRA",
            decide("DECIDE_DERROTO_RAKE")
                .when("HAVE@DERROTO_RAKE", "MSJ_WENDRALMAN")
                .when("HAVE@PRENDIO_BATERIA", "MSJ_MUMU")
                .otherwise("MSJ_SIN_BATERIA"))
        .named(
            say("MSJ_WENDRALMAN", MumuChewsTheCud).facing("FRONT"),
            say("MSJ_MUMU", MumuWouldSwallowAir).facing("FRONT"),
            say("MSJ_SIN_BATERIA", MumuHasNoBattery).facing("FRONT"));
    // The step that lose() makes is called PIERDE_BATERIA, and two lists wait for it: one bends
    // the hero down, the other holds the battery up meanwhile. Only then does the area for taking
    // the battery back appear. With the trunk already placed the vacuum goes to Prendido2 and
    // nothing is said; without it, it goes to Prendido, and that step alone leads to the hint
    // about the trunk. After the Rake's defeat the battery is refused and stays with the hero.
    vacuum.onUse("BATERIA")
        .start(decide("DECIDE_COLOCO_TROMPA").when("HAVE@DERROTO_RAKE", "MSJ_PANEL").otherwise("CAMINAR"))
        .named(
            say("MSJ_PANEL", NoNeedForItAnyMore),
            walk("CAMINAR").facing("LEFT"))
        .after("CAMINAR", lose("BATERIA"))
        .after("PIERDE_BATERIA", pose("CHAR_GSTOP_AGACHA_ESPALDA", "CURRENT_CHARACTER", "DaPerfil").wait(12))
        .after("CHAR_GSTOP_AGACHA_ESPALDA",
            show("AUX_GANAR_BATERIA02"),
            setFlag("PRENDIO_BATERIA"),
            setFlag("HINT_CONECTA_ASPIRADORA"),
            face("ORIENTA_BACK", "LEFT"),
            decide("DECIDE_COLOCO_TROMPA_2")
                .when("HAVE@COLOCO_TROMPA", "ASPIRADORA_RAKE_GSTOP_PRENDIDO_2")
                .otherwise("ASPIRADORA_RAKE_GSTOP_PRENDIDO"))
        .named(
            pose("ASPIRADORA_RAKE_GSTOP_PRENDIDO_2", "ASPIRADORA_RAKE", "Prendido2"),
            pose("ASPIRADORA_RAKE_GSTOP_PRENDIDO", "ASPIRADORA_RAKE", "Prendido"))
        .after("ASPIRADORA_RAKE_GSTOP_PRENDIDO", say("MSJ_TROMPA", ABetterPlaceForHerTrunk).facing("FRONT"))
        .after("PIERDE_BATERIA", holdUp("EN_MANO_BATERIA", "BATERIA"));
    // Using the remote control at the vacuum itself only brings a remark, whatever the state of
    // the trap. The Rake is caught from his own room.
    vacuum.onUse("CONTROL")
        .start(decide("DECIDE_DERROTO_RAKE")
                   .when("HAVE@DERROTO_RAKE", "MSJ_PANEL")
                   .when("HAVE@PRENDIO_BATERIA", "MSJ_MUMU")
                   .otherwise("MSJ_SIN_BATERIA"))
        .named(
            say("MSJ_PANEL", NoNeedForItAnyMore),
            say("MSJ_MUMU", MumuWouldSwallowAir),
            say("MSJ_SIN_BATERIA", MumuHasNoBattery));

    // A touch area under the others of the hole. It refuses gold and foxes; once the trunk has replaced the others, it
    // also answers taps.
    Thing filled = room.thing("AUX_HUECO_TAPADO", "mcAuxHuecoTapado");
    // The second argument names the step to take while the hole is open, so it has to be NADA or
    // one of the steps listed below. For example, COLITAS passes MSJ_ZORRO: before the trunk is in
    // place the fox remark comes, afterwards MSJ_PANEL_2, and once the Rake is beaten MSJ_PANEL.
    // No item is lost on any of these ways.
    const auto refuse = [](Script script, const char* whileOpen) {
        script
            .start(decide("DECIDE_COLOCO_TROMPA")
                       .when("HAVE@DERROTO_RAKE", "MSJ_PANEL")
                       .when("HAVE@COLOCO_TROMPA", "MSJ_PANEL_2")
                       .otherwise(whileOpen))
            .named(
                say("MSJ_PANEL", NoNeedForItAnyMore),
                say("MSJ_PANEL_2", TheTrunkFillsTheHole),
                say("MSJ_ANILLO", FromHereItWouldRollAway),
                say("MSJ_ZORRO", TheFoxIsFullAlready));
    };
    refuse(filled.onTap(), "NADA");
    for (const char* gold : {"ANILLO_ORO", "ANILLO_INV"}) refuse(filled.onUse(gold), "MSJ_ANILLO");
    for (const char* fox : {"COLITAS", "CONTROL_COLITAS"}) refuse(filled.onUse(fox), "MSJ_ZORRO");

    // Peeking is done by the Rake's room: its task DELAY_CUARTO_RAKE_VENTANA sets up the view and
    // its right arrow ends it. This area goes away once the vacuum is laid down.
    room.thing("AUX_HUECO_PRAKE", "mcAuxHuecoPRake")
        .onTap()
        .start(walkTo("CAMINAR_HUECO", "mcGuiaHueco").facing("LEFT"))
        .after("CAMINAR_HUECO", pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(7))
        .after("CHAR_GSTOP_AGACHA_PERFIL", queue("DELAY_VENTANA", "DELAY_CUARTO_RAKE", "DELAY_CUARTO_RAKE_VENTANA"));

    // Two lists wait for the walk; the second only holds the vacuum up while the hero bends down.
    // The vacuum's drawing appears after that pose, so that it isn't seen in his hands and on the
    // floor at once.
    room.thing("AUX_DEJAR_ASPIRADORA_RAJE", "mcAuxDejarAspiradoraRaje")
        .ignoresTaps()
        .onUse("ASPIRADORA")
        .start(walkTo("CAMINAR_DEJAR_ASPIRADORA", "mcGuiaDejarAspiradora").facing("LEFT"))
        .after("CAMINAR_DEJAR_ASPIRADORA",
            lose("ASPIRADORA"),
            pose("CHAR_GSTOP_AGACHA_ESPALDA", "CURRENT_CHARACTER", "DejaPerfil").wait(12),
            show("AUX_TROMPA"))
        .after("CHAR_GSTOP_AGACHA_ESPALDA",
            hide("AUX_HUECO_PRAKE"),
            show("ASPIRADORA_RAKE"),
            face("ORIENTA_BACK", "LEFT"),
            setFlag("HINT_PONE_ASPIRADORA"))
        .after("CAMINAR_DEJAR_ASPIRADORA", holdUp("EN_MANO_ASPIRADORA", "ASPIRADORA"));

    // The vacuum's drawing shows the hero at work.
    room.thing("AUX_TROMPA", "mcAuxTrompa")
        .onTap()
        .start(walkTo("CAMINAR_TROMPA", "mcGuiaTrompa").facing("BACK"))
        .after("CAMINAR_TROMPA",
            hide("CURRENT_CHARACTER"),
            poseClip("GSTOP_AGUJERO_ASPIRADORA", "Main.Root.mcCuartoRake.mcAgujero", "Aspiradora"),
            decide("DECIDE_PRENDIO_BATERIA")
                .when("HAVE@PRENDIO_BATERIA", "ASPIRADORA_RAKE_GPLAY_COLOCA2")
                .otherwise("ASPIRADORA_RAKE_GPLAY_COLOCA"))
        .named(play("ASPIRADORA_RAKE_GPLAY_COLOCA2", "ASPIRADORA_RAKE", "Coloca2"))
        .after("ASPIRADORA_RAKE_GPLAY_COLOCA2",
            face("ORIENTA_LEFT", "LEFT"),
            show("MUESTRA_CURRENT_CHARACTER_2", "CURRENT_CHARACTER"),
            pose("ASPIRADORA_RAKE_GSTOP_PRENDIDO2", "ASPIRADORA_RAKE", "Prendido2"))
        .named(play("ASPIRADORA_RAKE_GPLAY_COLOCA", "ASPIRADORA_RAKE", "Coloca"))
        .after("ASPIRADORA_RAKE_GPLAY_COLOCA",
            face("ORIENTA_LEFT_2", "LEFT"),
            show("CURRENT_CHARACTER"),
            pose("ASPIRADORA_RAKE_GSTOP_TROMPA", "ASPIRADORA_RAKE", "Trompa"))
        .afterAny({"ASPIRADORA_RAKE_GSTOP_TROMPA", "ASPIRADORA_RAKE_GSTOP_PRENDIDO2"}, nothing("DUMMY"))
        .after("DUMMY",
            hide("AUX_TROMPA"),
            walkTo("CAMINAR_APARTE", "mcGuiaDejarAspiradora").facing("LEFT"))
        .after("CAMINAR_APARTE",
            setFlag("COLOCO_TROMPA"),
            decide("DECIDE_HINT_CONECTA_ASPIRADORA")
                .when("HAVE@HINT_CONECTA_ASPIRADORA", "ADD_HINT_ACOMODA_TROMPA2")
                .otherwise("ADD_HINT_ACOMODA_TROMPA"))
        .named(
            setFlag("HINT_ACOMODA_TROMPA2"),
            setFlag("HINT_ACOMODA_TROMPA"))
        // This keeps the step done if the battery comes out again.
        .after("ADD_HINT_ACOMODA_TROMPA2", setFlag("ADD_HINT_ACOMODA_TROMPA_2", "HINT_ACOMODA_TROMPA"));

    // A touch area under the window's: it answers once that is gone, after the hero has fetched the holy water.
    room.thing("AUX_VENTANA_PELUCHES", "mcAuxVentanaPeluches").remark(ITookTheirHolyWater);
    Thing window = room.thing("AUX_VETANA_ZORRO", "mcAuxVetanaZorro");
    // The fox's room is queued instead of entered, so that its own intro task decides how the view
    // begins.
    window.onTap()
        .start(walkTo("CAMINAR_VENTANA_ZORRO", "mcGuiaVentanaZorro").facing("RIGHT"))
        .after("CAMINAR_VENTANA_ZORRO",
            showOnMap("CUARTO_ZORRITO"),
            pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(8),
            setFlag("HINT_MIRA_TAILS"))
        .after("CHAR_GSTOP_AGACHA_PERFIL", queue("DELAY_INTRO", "DELAY_CUARTO_ZORRITO", "DELAY_CUARTO_ZORRITO_INTRO"));
    // The pose DEJA_COLITAS is declared below the list that waits for it; steps are tied by name,
    // not by their place in the chain. HINT_MIRA_TAILS is set here too, so a player who gives the
    // fox away without having looked through the window first doesn't keep that step open.
    window.onUse("COLITAS")
        .start(walkTo("CAMINAR_VENTANA_ZORRO", "mcGuiaVentanaZorro").facing("RIGHT"))
        .after("CAMINAR_VENTANA_ZORRO",
            lose("COLITAS"),
            setFlag("DEJO_COLITAS"),
            setFlag("HINT_PUSO_TAILS"),
            setFlag("HINT_MIRA_TAILS"),
            showOnMap("CUARTO_ZORRITO"))
        .after("DEJA_COLITAS", queue("DELAY_INTRO", "DELAY_CUARTO_ZORRITO", "DELAY_CUARTO_ZORRITO_INTRO"))
        .after("CAMINAR_VENTANA_ZORRO",
            pose("DEJA_COLITAS", "CURRENT_CHARACTER", "DejaPerfil").wait(12),
            holdUp("EN_MANO_COLITAS", "COLITAS"));

    room.thing("ESPEJO", "mcEspejo")
        .pickUp("CHAR_GSTOP_ESTIRA_MANO_ESPALDA", "EstiraManoEspalda", "BACK",
            describe("CAMBIA_INFO_ESPEJO", "ESPEJO", AMirror),
            take("ESPEJO"),
            face("ORIENTA_BACK", "BACK"));

    // Undoes the battery script: the item comes back, PRENDIO_BATERIA is cleared and this area
    // hides again. The hint for connecting the battery is dropped only while HINT_DERROTA_RAKE is
    // missing, so a finished puzzle stays finished. The pose follows what is left: with the trunk
    // in and the Rake not beaten, Prendido2 goes back to Trompa; without the trunk it is Normal;
    // after the defeat it is Duerme2.
    room.thing("AUX_GANAR_BATERIA02", "mcAuxGanarBateria02")
        .onTap()
        .start(walkToThing("CAMINAR", "ASPIRADORA_RAKE").facing("LEFT"))
        .after("CAMINAR", pose("CHAR_GSTOP_AGACHA_ESPALDA", "CURRENT_CHARACTER", "EstiraManoPerfil").wait(10))
        .after("CHAR_GSTOP_AGACHA_ESPALDA",
            take("BATERIA").heard(),
            clearFlag("PRENDIO_BATERIA"),
            decide("DECIDE_HINT_DERROTA_RAKE").when("DONTHAVE@HINT_DERROTA_RAKE", "DROP_HINT_CONECTA_ASPIRADORA").otherwise("NADA"),
            face("ORIENTA_BACK", "LEFT"),
            hide("AUX_GANAR_BATERIA02"),
            decide("DECIDE_COLOCO_TROMPA")
                .when("HAVE@DERROTO_RAKE", "ASPIRADORA_RAKE_GSTOP_DUERME2")
                .when("HAVE@COLOCO_TROMPA", "ASPIRADORA_RAKE_GSTOP_TROMPA")
                .otherwise("ASPIRADORA_RAKE_GSTOP_NORMAL"))
        .named(
            clearFlag("HINT_CONECTA_ASPIRADORA"),
            pose("ASPIRADORA_RAKE_GSTOP_DUERME2", "ASPIRADORA_RAKE", "Duerme2"),
            pose("ASPIRADORA_RAKE_GSTOP_TROMPA", "ASPIRADORA_RAKE", "Trompa"),
            pose("ASPIRADORA_RAKE_GSTOP_NORMAL", "ASPIRADORA_RAKE", "Normal"))
        .after("ORIENTA_BACK", decide("DECIDE_DERROTO_RAKE").when("HAVE@DERROTO_RAKE", "MSJ_LIBRE").otherwise("MSJ_APAGADA"))
        .named(
            say("MSJ_LIBRE", ForSomebodyBrighter).facing("FRONT"),
            say("MSJ_APAGADA", BatteryOutCowOut).facing("FRONT"));

    room.exit("ABAJO",
        enter("CUARTO_DUMMY2", "mcFlechaArriba.mcTarget").facing("FRONT"));

    // The mcGuia clips only mark places for the hero to walk to, so they are never shown by the
    // scripts here. The others appear as the trap grows.
    room.hideAtFirst({"mcAspiradoraRake", "mcGuiaHueco", "mcAuxTrompa", "mcGuiaTrompa", "mcGuiaDejarAspiradora", "mcGuiaVentanaZorro", "mcAuxGanarBateria02"});
    room.frontToBack("RULE_FLECHA_ABAJO_CUARTO_PREVIO_RAKE", {"FLECHA_ABAJO_CUARTO_PREVIO_RAKE", "ASPIRADORA_RAKE", "ESPEJO"});
}
