/*
 * Tells the stage which function supplies the code for each of six room drawings.
 */
#include "clips/clips.h"

#include "engine/engine.h"

void SetClipClasses(Engine& engine) {
    const auto set = [&](const char* symbol, ClipClass (*make)(Engine&, Clip)) {
        // The wrapper keeps a reference to the engine, which must therefore outlive it, but a copy
        // of the local make.
        engine.stage.setClass(symbol, [&engine, make](Clip clip) { return make(engine, clip); });
    };
    set("mcCuartoCirco", CuartoCircoClip);
    set("mcCuartoComputadora", CuartoComputadoraClip);
    set("mcCuartoHerobrine", CuartoHerobrineClip);
    set("mcCuartoMapa", CuartoMapaClip);
    set("mcCuartoNotas", CuartoNotasClip);
    set("mcCuartoVude", CuartoVudeClip);
}
