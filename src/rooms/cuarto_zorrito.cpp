/*
 * Builds the fox's scene as records of named tasks on items, rather than acting at once. The intro
 * limits the input to a few things and shows or hides the fox by the flag DEJO_COLITAS, which is
 * set when the toy is put down here. Both the water and the arrow lift that limit on the way out,
 * so a new way out must do so too.
 */
#include "rooms/texts/cuarto_zorrito.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The fox's room, seen through a hole: the hero is too large for it. The toy fox fetches the holy water. It is
// steered by its remote control, which is in cuarto_sonic.cpp.

void CuartoZorrito(RoomScript& room) {
    // The two fox tasks stand apart under named(), since the decision alone is to start one of
    // them. Their names come from show and hide: show("ZORRO_CUARTO_ZORRITO") is called
    // MUESTRA_ZORRO_CUARTO_ZORRITO, which is the target given to when.
    room.queued("DELAY_CUARTO_ZORRITO_INTRO")
        .start(
            enter("CUARTO_ZORRITO"),
            show("FLECHA_IZQUIERDA_CUARTO_ZORRITO"),
            allowOnly("MOUSE_DISABLED", "FLECHA_IZQUIERDA_CUARTO_ZORRITO;AGUA_BENDITA;AUX_BANCAS;AUX_HILO_ZORRITO", "COLITAS;CONTROL_COLITAS"),
            hide("WENDRALMAN_CUARTO_ZORRITO"),
            poseClip("GSTOP_AGUJERO_ZORRO02_CARA", "mcAgujeroZorro02", "Cara"),
            decide("DECIDE_DEJO_COLITAS")
                .when("HAVE@DEJO_COLITAS", "MUESTRA_ZORRO_CUARTO_ZORRITO")
                .otherwise("OCULTA_ZORRO_CUARTO_ZORRITO"))
        .named(
            show("ZORRO_CUARTO_ZORRITO"),
            hide("ZORRO_CUARTO_ZORRITO"));

    room.floor();
    // The remote control used on the fox, or on what he is to fetch, does the same as "Steer the fox" in its menu.
    const auto steersFox = [](Thing thing) {
        thing.onUse("CONTROL_COLITAS")
            .start(jump("CONTROLA", "CONTROL_COLITAS", "InventoryCuartoSonic", "DECIDE_CUARTO_ZORRITO"));
    };
    steersFox(room.thing("ZORRO_CUARTO_ZORRITO", "mcZorro"));
    room.hero();
    room.thing("AUX_HILO_ZORRITO", "mcAuxHilo").onTap().start(say("MSJ_PANEL", MoreThreadsThanBefore).over("mcGuiaPanel").byHero());
    room.thing("AUX_BANCAS", "mcAuxBancas").onTap().start(say("MSJ_PANEL", TheyAllTurnedRound).over("mcGuiaPanel").byHero());

    Thing water = room.thing("AGUA_BENDITA", "mcAguaBendita");
    steersFox(water);
    // With mcZorro as the current character the decision goes to CAMINAR, else to the refusal.
    // From CAMINAR on, every stage hangs on the name of an earlier task: CAMBIA_INFO_AGUA_BENDITA,
    // DUMMY, CAMINAR_WALK, A_CUARTO_PREVIO_RAKE. Renaming one of these cuts off what follows, and
    // with it the return to the hero and to full input.
    water.onTap()
        .start(decide("DECIDE_ZORRO").when("CURCHAR_IS@mcZorro", "CAMINAR").otherwise("MSJ_PANEL"))
        .named(
            say("MSJ_PANEL", TooFarForTheHolyWater).over("mcGuiaPanel").byHero().wider(30),
            walk("CAMINAR").facing("RIGHT").wait(5))
        .after("CAMINAR",
            setFlag("GANO_BENDITA"),
            setFlag("HINT_AGUA_BENDITA"),
            take("AGUA_BENDITA").heard(),
            describe("CAMBIA_INFO_AGUA_BENDITA", "AGUA_BENDITA", HolyWater))
        .after("CAMBIA_INFO_AGUA_BENDITA", nothing("DUMMY").wait(8))
        .after("DUMMY", walkTo("CAMINAR_WALK", "mcGuiaWalk").facing("LEFT"))
        .after("CAMINAR_WALK",
            task("DISPLAY_OWNER", "INVENTORY", "DISPLAY_OWNER", false),
            lose("CONTROL_COLITAS"),
            hide("AUX_VETANA_ZORRO"),
            becomeHero("ACTIVA_WENDRALMAN", "mcWendralman"),
            enter("CUARTO_PREVIO_RAKE").facing("RIGHT"))
        .after("A_CUARTO_PREVIO_RAKE", allowAll("MOUSE_ENABLED"));

    // The show at the end serves the present visit; on later ones the intro does it from
    // DEJO_COLITAS.
    room.thing("AUX_ZORRITO", "mcAuxZorrito")
        .ignoresTaps()
        .onUse("COLITAS")
        .start(
            lose("COLITAS"),
            setFlag("DEJO_COLITAS"),
            setFlag("HINT_PUSO_TAILS"),
            show("ZORRO_CUARTO_ZORRITO"));

    room.thing("FLECHA_IZQUIERDA_CUARTO_ZORRITO", "mcFlechaIzquierda")
        .onTap()
        .start(hide("FLECHA_IZQUIERDA_CUARTO_ZORRITO"))
        .after("OCULTA_FLECHA_IZQUIERDA_CUARTO_ZORRITO",
            poseClip("GSTOP_AGUJERO_ZORRO02_NORMAL", "mcAgujeroZorro02", "Normal"),
            goBack("A_ESCENA_PREVIA"),
            face("ORIENTA_RIGHT", "RIGHT"),
            allowAll("MOUSE_ENABLED"),
            clearFlag("HINT_MIRA_TAILS"));

    room.hideAtFirst({"mcGuiaPanel", "mcGuiaWalk"});
}
