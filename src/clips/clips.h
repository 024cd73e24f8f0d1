#pragma once

#include "stage/stage.h"

class Engine;

// Drawings with code of their own, each in a file named like the drawing. Frames, places and properties of
// clips (Clip::set) are saved automatically; the code's own variables need a SaveHook.
ClipClass CuartoCircoClip(Engine& engine, Clip room);
ClipClass CuartoComputadoraClip(Engine& engine, Clip room);
ClipClass CuartoHerobrineClip(Engine& engine, Clip room);
ClipClass CuartoMapaClip(Engine& engine, Clip map);
ClipClass CuartoNotasClip(Engine& engine, Clip notes);
ClipClass CuartoVudeClip(Engine& engine, Clip room);

// Registers all of them with the stage.
void SetClipClasses(Engine& engine);
