#include "characters/depth.h"

#include "characters/sort_rule.h"

// Figures keep the size and the place in the drawing order that they were drawn with, until they walk.
void Depth::ProcessProximity(Clip, bool) {}
void Depth::sortDepths() {}
void SortRule::Process() {}
