#include "clips/clips.h"
#include "engine/engine.h"
#include "save/saved_games.h"
#include "world/variables.h"

// The found notes. A new game begins without any, which is frame 9 of their counter.

ClipClass CuartoNotasClip(Engine& engine, Clip) {
    ClipClass rules;
    rules.frames["1"] = [&engine] {
        if (engine.saves.NewGame) engine.variables.SetVar("NUMERO_NOTAS", 9);
    };
    return rules;
}
