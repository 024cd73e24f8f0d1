#pragma once

#include "stage/stage.h"

class Engine;

// Drawings with rules of their own, each in a file of its own, named like the drawing. Frames, places and all
// that they hang on clips (Clip::set) is saved by itself; what they keep for themselves needs a SaveHook.
ClipClass CuartoCircoClip(Engine& engine, Clip room);
ClipClass CuartoComputadoraClip(Engine& engine, Clip room);
ClipClass CuartoHerobrineClip(Engine& engine, Clip room);
ClipClass CuartoMapaClip(Engine& engine, Clip map);
ClipClass CuartoNotasClip(Engine& engine, Clip notes);
ClipClass CuartoVudeClip(Engine& engine, Clip room);

// Tells the stage of all of them.
void SetClipClasses(Engine& engine);
