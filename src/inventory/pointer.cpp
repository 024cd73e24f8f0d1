#include "inventory/pointer.h"

#include "engine/engine.h"

// Taps reach nothing yet.
void Pointer::InstallPointerDown() {}
void Pointer::RemovePointerDown() { engine.stage.root().unlisten(On::pointerDown, "press"); }
