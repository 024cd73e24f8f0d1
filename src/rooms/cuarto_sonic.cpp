/*
 * Stages a timed flight and, after the victory, opens the room for collecting. The intro tests
 * DERROTO_SONIC: unless it is set, the hero is hidden, input is limited to the left arrow and
 * ACTIVA_TIMER_SONIC is set. Tapping the arrow sets DESACTIVA_TIMER_SONIC, brings the hero back
 * and runs him to mcGuiaCamina02, then queues the intro of the room before. If he is too slow,
 * DELAY_ATRAPA_SONIC plays the defeat. The items found here carry their own menus, which also work
 * in other rooms through flags and scene tests.
 */
#include "rooms/texts/cuarto_sonic.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"
#include "rooms/texts/menus.h"

// Inside the shell of Zonic.exe. The hero has three seconds to flee, and is chased out onto the road. Once Zonic.exe
// is beaten, the hero can take what he has collected: a toy fox that can be steered, rings, a page.

void CuartoSonic(RoomScript& room) {
    room.newGame()
        .start(nothing("DUMMY"))
        .after("DUMMY", queue("DELAY_INTRO", "DELAY_CUARTO_SONIC", "DELAY_CUARTO_SONIC_INTRO"));

    // The arrow and mcBlockWalk are shown anew on each entry, because the flight hides both. The
    // timer flag is set last, after a pause of 6, so the hero is in place and the arrow is already
    // usable when time starts to run.
    room.queued("DELAY_CUARTO_SONIC_INTRO")
        .start(
            enter("CUARTO_SONIC", "mcFlechaIzquierda.mcTarget").facing("RIGHT"),
            show("FLECHA_IZQUIERDA_CUARTO_SONIC"),
            showClip("MUESTRA_BLOCK_WALK", "mcBlockWalk"),
            decide("DECIDE_DERROTO_SONIC").when("HAVE@DERROTO_SONIC", "NADA").otherwise("DUMMY_2"))
        .named(nothing("DUMMY_2"))
        .after("DUMMY_2",
            put("MUEVE_CURRENT_CHARACTER_START_2", "CURRENT_CHARACTER", "mcGuiaStart"),
            allowOnly("MOUSE_DISABLED", "FLECHA_IZQUIERDA_CUARTO_SONIC"),
            hide("CURRENT_CHARACTER"),
            nothing("DUMMY_3").wait(6))
        .after("DUMMY_3",
            sound("START_CARTOON_SORPRENDE", "cartoon_sorprende"),
            setFlag("ACTIVA_TIMER_SONIC"));

    // The word given here recurs in ACTIVA_TIMER_SONIC, DESACTIVA_TIMER_SONIC and
    // DELAY_ATRAPA_SONIC, so these names have to change together.
    room.chase("SONIC", 3);
    // The flags pick the defeat: Sonic2 with CRECIO_PLANTA, Sonic3 with DEJO_FREJOLES, and Sonic
    // with neither. Afterwards the attack clip returns to Normal for the next try, and allowAll
    // lifts the limit that the intro put on input.
    room.queued("DELAY_ATRAPA_SONIC")
        .start(nothing("DUMMY"))
        .after("DUMMY", playClip("GPLAY_SONIC_ATACA_ATACA", "mcSonicAtaca", "Ataca").wait(30))
        .defeat("GPLAY_SONIC_ATACA_ATACA", {{"HAVE@CRECIO_PLANTA", "Sonic2"}, {"HAVE@DEJO_FREJOLES", "Sonic3"}, {"ELSE", "Sonic"}},
            poseClip("GSTOP_SONIC_ATACA_NORMAL", "mcSonicAtaca", "Normal"),
            enter("CUARTO_PREVIO_SONIC", "mcGuiaStart").facing("FRONT"),
            allowAll("MOUSE_ENABLED"));

    room.floor();
    room.hero();
    room.thing("AUX_COPAS", "mcAuxCopas").remark(FirstPrizeForRunningAlone);
    room.thing("AUX_PUERTAS_SONIC", "mcAuxPuertasSonic").remark(EachDoorIsSmaller);
    room.thing("AUX_HILO_SONIC", "mcAuxHilo").remark(CorvaskListens);

    // The remote control comes with the fox. No other step here gives it.
    room.thing("COLITAS", "mcColitas")
        .pickUp("AGACHA_PERFIL", "AgachaPerfil", "RIGHT",
            describe("CAMBIA_INFO_COLITAS", "COLITAS", AToyFox),
            take("CONTROL_COLITAS"),
            take("COLITAS"),
            face("CHAR_RIGHT", "FRONT"));

    Thing rings = room.thing("ANILLO_INV", "mcAnilloInv").description(GoldenRings);
    // One ring can be taken off, and only once. SACO_ANILLO records it, and later taps go to
    // DELIVER instead of the menu. The item stays in the bar with a new look and description for
    // four rings, and ANILLO_ORO joins it.
    rings.onTapInBar()
        .startInBar(decide("DECIDE_MENU").when("HAVE@SACO_ANILLO", "DELIVER").otherwise("MENU1"))
        .named(
            menu("MENU1").option(TakeOneOff, "DUMMY").option(UseIt, "DRAG_ACTION"),
            nothing("DUMMY"))
        .after("DUMMY",
            changeLook("ANILLO_INV_CUATRO", "ANILLO_INV", "Cuatro"),
            describe("CAMBIA_INFO_ANILLO_INV", "ANILLO_INV", FourGoldenRings),
            setFlag("SACO_ANILLO"),
            take("ANILLO_ORO"))
        .named(takeInHand("DELIVER"));

    // The remote control works only in the fox's room: there the player steers the fox instead of the hero.
    Thing remote = room.thing("CONTROL_COLITAS", "mcControlColitas").description(TheFoxRemoteControl);
    // Steering needs both the room CUARTO_ZORRITO and the flag DEJO_COLITAS. In that room without
    // the flag the answer is MSJ_PANEL, and anywhere else it is MSJ_PANEL_2. While the fox is
    // steered the arrow is hidden, so he cannot leave by it, and the remote passes to mcZorro,
    // because its MENU2 is the way back. DUMMY_2 shows the arrow again, clears both flags and
    // makes mcWendralman the hero. With GANO_BENDITA set, the remote can only be taken in hand.
    remote.onTapInBar()
        .startInBar(decide("DECIDE_MENU")
                        .when("HAVE@GANO_BENDITA", "DELIVER")
                        .when("HAVE@CONTROLA_COLITAS", "MENU2")
                        .otherwise("MENU1"))
        .named(
            menu("MENU1").option(SteerTheFox, "DECIDE_CUARTO_ZORRITO").option(UseIt, "DRAG_ACTION"),
            decide("DECIDE_CUARTO_ZORRITO")
                .when("HAVE@DEJO_COLITAS;IN_SCENE@CUARTO_ZORRITO", "DUMMY")
                .when("DONTHAVE@DEJO_COLITAS;IN_SCENE@CUARTO_ZORRITO", "MSJ_PANEL")
                .otherwise("MSJ_PANEL_2"),
            nothing("DUMMY"))
        .after("DUMMY",
            hide("FLECHA_IZQUIERDA_CUARTO_ZORRITO"),
            setFlag("CONTROLA_COLITAS"),
            setFlag("HINT_CONTROLA_TAILS"),
            becomeHero("ACTIVA_ZORRITO", "mcZorro"),
            allowOnly("MOUSE_DISABLED", "AGUA_BENDITA", "CONTROL_COLITAS").with(&AllowingInput::WalkBlocked, false),
            task("DISPLAY_OWNER_2", "INVENTORY", "DISPLAY_OWNER", true),
            task("CONTROL_COLITAS_CHANGE_OWNER", "ITEM", "CHANGE_OWNER", "mcZorro").with(&Task::ItemName, "CONTROL_COLITAS"))
        .named(
            say("MSJ_PANEL", NoFoxToSteerYet).over("mcGuiaPanel").byHero().wider(40),
            say("MSJ_PANEL_2", NothingOnAnyway),
            menu("MENU2").option(LetTheFoxBe, "DUMMY_2"),
            nothing("DUMMY_2"))
        .after("DUMMY_2",
            show("FLECHA_IZQUIERDA_CUARTO_ZORRITO"),
            clearFlag("CONTROLA_COLITAS"),
            clearFlag("HINT_CONTROLA_TAILS"),
            becomeHero("ACTIVA_WENDRALMAN", "mcWendralman"),
            allowOnly("MOUSE_DISABLED_2", "AGUA_BENDITA;FLECHA_IZQUIERDA_CUARTO_ZORRITO;AUX_BANCAS;AUX_HILO_ZORRITO", "CONTROL_COLITAS"),
            task("DISPLAY_OWNER", "INVENTORY", "DISPLAY_OWNER", false))
        .named(takeInHand("DELIVER"));

    room.thing("ANILLOS_MOVE", "mcAnillosMove")
        .with(&Item::AlwaysBackward, true)  // high on the wall
        .pickUp("ESTIRA_ESPALDA", "EstiraManoEspalda", "BACK",
            take("ANILLO_INV"),
            hide("ANILLOS_MOVE"),
            face("CHAR_BACK", "FRONT"));
    room.thing("ANILLO_ORO", "mcAnilloOro").description(AGoldenRing);

    // The hero walks up and bends down before the note counts as found, so the last step hangs on
    // that pose.
    room.thing("PAPEL_NOTAS_SONIC", "mcPapelNotasSonic")
        .onTap()
        .start(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
        .noteFound("CHAR_GSTOP_AGACHA_PERFIL", "PAPEL_NOTAS_SONIC", face("ORIENTA_RIGHT", "RIGHT"));

    // Until Zonic.exe is beaten, the hero flees by this arrow.
    room.thing("FLECHA_IZQUIERDA_CUARTO_SONIC", "mcFlechaIzquierda")
        .onTap()
        .start(decide("DECIDE_DERROTO_SONIC").when("HAVE@DERROTO_SONIC", "CAMINAR").otherwise("ADD_DESACTIVA_TIMER_SONIC"))
        .named(walk("CAMINAR").facing("LEFT"))
        .after("CAMINAR", enter("CUARTO_PREVIO_SONIC", "mcFlechaDerecha.mcTarget").facing("LEFT"))
        .named(setFlag("DESACTIVA_TIMER_SONIC"))
        .after("ADD_DESACTIVA_TIMER_SONIC",
            hide("FLECHA_IZQUIERDA_CUARTO_SONIC"),
            poseClip("GSTOP_SONIC_ATACA_SONIC_SOLO", "mcSonicAtaca", "SonicSolo"))
        .after("GSTOP_SONIC_ATACA_SONIC_SOLO", show("CURRENT_CHARACTER"))
        .after("ADD_DESACTIVA_TIMER_SONIC",
            hideClip("OCULTA_BLOCK_WALK", "mcBlockWalk"),
            walkTo("CAMINAR_CAMINA02", "mcGuiaCamina02").facing("LEFT").with(&Walking::PathMode, "FAST").wait(5))
        .after("CAMINAR_CAMINA02", playClip("GPLAY_SONIC_ATACA_ATACA2", "mcSonicAtaca", "Ataca2").wait(6))
        .after("GPLAY_SONIC_ATACA_ATACA2", queue("DELAY_INTRO", "DELAY_CUARTO_PREVIO_SONIC", "DELAY_CUARTO_PREVIO_SONIC_INTRO"))
        // The hero looks frightened until he is out.
        .after("ADD_DESACTIVA_TIMER_SONIC",
            task("ASUSTA_CURRENT_CHARACTER", "EXPRESION", "LOCK").with(&Task::Expresion, "Asusta"));

    // Both are only marks: the intro puts the hero at the first, and he flees to the second.
    room.hideAtFirst({"mcGuiaStart", "mcGuiaCamina02"});
    room.frontToBack("RULE_FLECHA_IZQUIERDA_CUARTO_SONIC", {"FLECHA_IZQUIERDA_CUARTO_SONIC", "COLITAS", "ANILLOS_MOVE"});
}
