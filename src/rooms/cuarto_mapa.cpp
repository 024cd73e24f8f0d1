#include "rooms/texts/cuarto_mapa.h"
#include "rooms/script.h"

// The map of the maze. It lies over the room in which the hero looks at it; the other rooms keep it up to date.

void CuartoMapa(RoomScript& room) {
    // The half with the hero fills the stage; an arrow leads to the other one. Each half has its own way back.
    room.queued("DELAY_CUARTO_MAPA_INTRO")
        .start(
            hideInventory("OCULTA_INVENTARIO"),
            enter("CUARTO_MAPA").facing("BACK"),
            task("UPDATE_MAPA", "MAP", "UPDATE"),
            call("CALL_COUNTSCORE", "Main.Root.mcCuartoMapa.CountScore"),
            decide("DECIDE_ACTIVA_ZOOM1").when("HAVE@ACTIVA_ZOOM1", "DUMMY_ZOOM_DIRECT2").otherwise("DUMMY_ZOOM_DIRECT"))
        .named(nothing("DUMMY_ZOOM_DIRECT"))
        .after("DUMMY_ZOOM_DIRECT",
            showClip("MUESTRA_CLOSE_SCREEN1", "mcCloseScreen1"),
            hideClip("OCULTA_CLOSE_SCREEN2", "mcCloseScreen2"),
            zoomTo("ZOOM_DIRECT", "mcZoom"))
        .named(nothing("DUMMY_ZOOM_DIRECT2"))
        .after("DUMMY_ZOOM_DIRECT2",
            showClip("MUESTRA_CLOSE_SCREEN2", "mcCloseScreen2"),
            hideClip("OCULTA_CLOSE_SCREEN1", "mcCloseScreen1"),
            zoomTo("ZOOM_DIRECT_2", "mcZoom2"));

    room.floor();
    room.hero();

    Thing map = room.thing("MAPA", "mcMapa").description(AMapOfTheMaze).with(&Item::AlwaysFirstInInventory, true);
    // During a chase the map stays closed.
    map.onTapInBar()
        .startInBar(decide("DECIDE_CUARTO_LAB1").when("TIMER_RUNNING", "NADA").otherwise("DELAY_CUARTO_MAPA_INTRO"))
        .named(queue("DELAY_CUARTO_MAPA_INTRO", "DELAY_CUARTO_MAPA", "DELAY_CUARTO_MAPA_INTRO"));

    for (const std::string number : {"1", "2"}) {
        const std::string other = number == "1" ? "2" : "1";
        room.thing("OTRA_MITAD" + number, "mcOtraMitad" + number)
            .onTap()
            .start(
                showClip("MUESTRA_CLOSE_SCREEN", ("mcCloseScreen" + other).c_str()),
                hideClip("OCULTA_CLOSE_SCREEN", ("mcCloseScreen" + number).c_str()),
                zoomTo("ZOOM_OTRA_MITAD", other == "1" ? "mcZoom" : "mcZoom2", 10));
        room.thing("CLOSE_SCREEN" + number, "mcCloseScreen" + number)
            .onTap()
            .start(goBack("A_ESCENA_PREVIA"), showInventory("MUESTRA_INVENTARIO"));
        const std::string places = "AUX_CUARTOS" + number;
        room.thing(places, "mcAuxCuartos" + number)
            .onTap()
            .start(say("MSJ_PANEL", TheMapKnowsTheWay).by(places.c_str()).byHero());
    }

    // Each place is behind a curtain until the hero gets there, except the cell. Beaten monsters get a cross.
    const Clip drawing = room.engine.world.curScene->Movie;
    for (const Clip drawn : drawing.children()) {
        constexpr std::string_view curtain = "mcSigno";
        const std::string& name = drawn.name();
        if (name.starts_with("mcEquis")) room.hideAtFirst({name});
        if (!name.starts_with(curtain)) continue;
        const std::string place = "mc" + name.substr(curtain.size()) + "Mapa";
        if (drawing.child(place)) room.hideAtFirst({place});
    }
    room.hideAtFirst({"mcZoom", "mcZoom2"});
}
