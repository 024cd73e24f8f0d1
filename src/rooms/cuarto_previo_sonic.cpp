/*
 * Runs a chase with two endings and the gardening that decides between them. Planting sets
 * DEJO_FREJOLES, and watering then needs LLENO_JARRA and sets CRECIO_PLANTA. The queued chase
 * reads that flag: with it the snail loses and DERROTO_SONIC is set, without it the hero is
 * defeated and put back at mcGuiaStart. Planting, watering and the chase all play in the clip
 * mcSonicAtaca2 while the hero is hidden, so each has to hide the clip and show him again at its
 * end.
 */
#include "rooms/texts/cuarto_previo_sonic.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"
#include "rooms/texts/cuarto_circo.h"

// The road of snails. Zonic.exe chases the hero out of the shell and onto this road. If the hero has planted and
// watered the bean by then, he stands behind a tree.

void CuartoPrevioSonic(RoomScript& room) {
    // The pitcher counts as full only through LLENO_JARRA, so the flag goes with the item. Nothing
    // is planted yet: a chase from this state goes by DUMMY_2 and ends in the defeat "Sonic". With
    // the beans planted but not watered it would be "Sonic3".
    room.newGame()
        .start(
            take("FREJOLES"),
            take("JARRA_CHOCOLATE"),
            setFlag("LLENO_JARRA"),
            take("NOTAS_HOJA"));

    // The chase.
    room.queued("DELAY_CUARTO_PREVIO_SONIC_INTRO")
        .start(
            enter("CUARTO_PREVIO_SONIC").facing("FRONT"),
            hide("CURRENT_CHARACTER"),
            hide("PLANTA"),
            showClip("MUESTRA_SONIC_ATACA2", "mcSonicAtaca2"),
            decide("DECIDE_CRECIO_PLANTA").when("HAVE@CRECIO_PLANTA", "GSTOP_SONIC_ATACA2_ARBOL_WENDRALMAN").otherwise("DUMMY_2"))
        .named(poseClip("GSTOP_SONIC_ATACA2_ARBOL_WENDRALMAN", "mcSonicAtaca2", "ArbolWendralman").wait(7))
        .after("GSTOP_SONIC_ATACA2_ARBOL_WENDRALMAN", playClip("GPLAY_SONIC_ATACA_ATACA2", "mcSonicAtaca2", "Ataca2").wait(4))
        .after("GPLAY_SONIC_ATACA_ATACA2", playClip("GPLAY_SONIC_ATACA_PIERDE", "mcSonicAtaca2", "Pierde").wait(30))
        .after("GPLAY_SONIC_ATACA_PIERDE",
            allowAll("MOUSE_ENABLED_2"),
            face("ORIENTA_RIGHT", "RIGHT"),
            hideClip("OCULTA_SONIC_ATACA", "mcSonicAtaca2"),
            hideClip("OCULTA_FAROS", "mcFaros"),
            show("MUESTRA_CURRENT_CHARACTER_2", "CURRENT_CHARACTER"),
            put("MUEVE_CURRENT_CHARACTER_SEMILLA", "CURRENT_CHARACTER", "mcGuiaSemilla"),
            show("PLANTA"),
            show("SONIC_MUERTO"),
            setFlag("DERROTO_SONIC"),
            setFlag("HINT_DERROTA_SONIC"),
            crossOut("SHOW_X_CUARTO_SONIC", "CUARTO_SONIC"))
        .after("ADD_DERROTO_SONIC", say("MSJ_PANEL", HeNeverSawTheTreeComing))
        .named(nothing("DUMMY_2").wait(7))
        .after("DUMMY_2", playClip("GPLAY_SONIC_ATACA2_ATACA", "mcSonicAtaca2", "Ataca").wait(30))
        .defeat("GPLAY_SONIC_ATACA2_ATACA", {{"HAVE@DEJO_FREJOLES", "Sonic3"}, {"ELSE", "Sonic"}},
            poseClip("GSTOP_SONIC_ATACA_NORMAL", "Main.Root.mcCuartoSonic.mcSonicAtaca", "Normal"),
            poseClip("GSTOP_SONIC_ATACA2_NORMAL", "mcSonicAtaca2", "Normal"),
            hideClip("OCULTA_SONIC_ATACA2", "mcSonicAtaca2"),
            show("CURRENT_CHARACTER"),
            goTo("A_CUARTO_PREVIO_SONIC_2", "CUARTO_PREVIO_SONIC", "mcGuiaStart").facing("FRONT"),
            allowAll("MOUSE_ENABLED"))
        .after("DUMMY", task("CALMA_CURRENT_CHARACTER", "EXPRESION", "UNLOCK"))
        // The arrows would cover the snail.
        .after("DUMMY",
            hide("OCULTA_FLECHA_DERECHA", "FLECHA_DERECHA_CUARTO_PREVIO_SONIC"),
            hide("OCULTA_FLECHA_IZQUIERDA", "FLECHA_IZQUIERDA_CUARTO_PREVIO_SONIC"))
        .afterAny({"GPLAY_SONIC_ATACA_PIERDE", "REINICIA_JUEGO"},
            show("MUESTRA_FLECHA_DERECHA", "FLECHA_DERECHA_CUARTO_PREVIO_SONIC"),
            show("MUESTRA_FLECHA_IZQUIERDA", "FLECHA_IZQUIERDA_CUARTO_PREVIO_SONIC"));

    room.floor();
    room.hero();
    room.thing("AUX_SEMAFORO", "mcAuxSemaforo").remark(AllThreeAreGreen);
    room.thing("AUX_BARRERA", "mcAuxBarrera").remark(SomebodyBitThroughTheBarrier);
    room.thing("AUX_HILO_PREVIO_SONIC", "mcAuxHilo").remark(CorvaskListens);
    // Watering shows the plant. The chase hides it while the clip plays and shows it again only in
    // the ending where the snail loses, since in the other one it hasn't grown.
    room.thing("PLANTA", "mcPlanta").remark(FromBeanToRoadblock);

    Thing earth = room.thing("AUX_FREJOLES_SONIC", "mcAuxFrejolesSonic").remark(ReservedForABean);
    // The beans are lost and the flags set before the animation, which begins in the same list.
    // Posing the clip as Normal afterwards readies it for its next use. At the end the spot stops
    // answering taps, as its remark about being reserved no longer holds.
    earth.onUse("FREJOLES")
        .start(nothing("DUMMY"))
        .after("DUMMY", walkTo("CAMINAR_SEMILLA", "mcGuiaSemilla").facing("RIGHT"))
        .after("CAMINAR_SEMILLA",
            hide("CURRENT_CHARACTER"),
            hideClip("OCULTA_MARCA_SONIC", "mcMarcaSonic"),
            lose("FREJOLES"),
            setFlag("DEJO_FREJOLES"),
            setFlag("HINT_PONE_SEMILLA"),
            showClip("MUESTRA_SONIC_ATACA2", "mcSonicAtaca2"),
            playClip("GPLAY_SONIC_ATACA_DEJA_FREJOLES", "mcSonicAtaca2", "DejaFrejoles"))
        .after("GPLAY_SONIC_ATACA_DEJA_FREJOLES",
            hideClip("OCULTA_SONIC_ATACA", "mcSonicAtaca2"),
            show("CURRENT_CHARACTER"),
            poseClip("GSTOP_SONIC_ATACA_NORMAL", "mcSonicAtaca2", "Normal"),
            showClip("MUESTRA_FREJOLES_SONIC", "mcFrejolesSonic"),
            ignoreTaps("DESTROY_EVENTS", "AUX_FREJOLES_SONIC"));
    // The order of the tests matters. DEJO_FREJOLES stays set after the plant has grown, so
    // without the first line an empty pitcher would still bring the remark about rain. A full
    // pitcher on bare earth matches none of the tests, and the water is kept. Watering empties the
    // pitcher but doesn't take it: its look, its flag and its description change together, just as
    // they do when it is filled at the well.
    earth.onUse("JARRA_CHOCOLATE")
        .start(decide("DECIDE_DEJO_FREJOLES")
                   .when("HAVE@CRECIO_PLANTA", "NADA")
                   .when("HAVE@DEJO_FREJOLES;HAVE@LLENO_JARRA", "DUMMY")
                   .when("HAVE@DEJO_FREJOLES;DONTHAVE@LLENO_JARRA", "MSJ_PANEL")
                   .otherwise("NADA"))
        .named(say("MSJ_PANEL", RainEverywhereButInThere), nothing("DUMMY"))
        .after("DUMMY", walkTo("CAMINAR_SEMILLA", "mcGuiaSemilla").facing("RIGHT"))
        .after("CAMINAR_SEMILLA",
            changeLook("JARRA_CHOCOLATE_NORMAL", "JARRA_CHOCOLATE", "Normal"),
            clearFlag("LLENO_JARRA"),
            describe("CAMBIA_INFO_JARRA_CHOCOLATE", "JARRA_CHOCOLATE", AnEmptyPitcher),
            showClip("MUESTRA_SONIC_ATACA2", "mcSonicAtaca2"),
            hide("CURRENT_CHARACTER"),
            hideClip("OCULTA_FREJOLES_SONIC", "mcFrejolesSonic"),
            playClip("GPLAY_SONIC_ATACA_SIEMBRA", "mcSonicAtaca2", "Siembra"))
        .after("GPLAY_SONIC_ATACA_SIEMBRA",
            poseClip("GSTOP_SONIC_ATACA2_NORMAL", "mcSonicAtaca2", "Normal"),
            hideClip("OCULTA_SONIC_ATACA2", "mcSonicAtaca2"),
            show("MUESTRA_PLANTA_2", "PLANTA"),
            show("MUESTRA_CURRENT_CHARACTER_2", "CURRENT_CHARACTER"),
            setFlag("CRECIO_PLANTA"),
            setFlag("HINT_RIEGA_SEMILLA"));

    // Appears only when the chase is won. The ball brings a remark and isn't used up.
    room.thing("SONIC_MUERTO", "mcSonicMuerto")
        .remark(HeHadEverythingButBrakes)
        .onUse("POKEBOLA")
        .start(say("MSJ_PANEL", AnybodyCouldCatchHimNow));

    // The hint is added on leaving only if the plant has been watered, so going in unprepared
    // doesn't count as the step. The next room is queued after the walk, because its intro task
    // lets the hero in.
    room.exit("DERECHA",
            decide("DECIDE_HINT_ENTRA_SONIC").when("DONTHAVE@HINT_ENTRA_SONIC;HAVE@HINT_RIEGA_SEMILLA", "ADD_HINT_ENTRA_SONIC").otherwise("NADA"))
        .named(setFlag("HINT_ENTRA_SONIC"))
        .after("CAMINAR",
            showOnMap("CUARTO_SONIC"),
            queue("DELAY_INTRO", "DELAY_CUARTO_SONIC", "DELAY_CUARTO_SONIC_INTRO"));
    room.exit("IZQUIERDA",
        enter("CUARTO_DESPUES_PIKACHU", "mcFlechaDerecha.mcTarget").facing("LEFT"));

    // The two mcGuia clips are only places: one for a hero who lost the chase, the other for
    // planting and watering. The rest waits for the scripts above to show it.
    room.hideAtFirst({"mcGuiaStart", "mcFrejolesSonic", "mcPlanta", "mcSonicAtaca2", "mcSonicMuerto", "mcGuiaSemilla"});
}
