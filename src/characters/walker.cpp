#include "characters/walker.h"

// Nobody walks yet.
void Walker::StopWalking(MovieCharacter*) {}
void Walker::ProcessWalkingCharacters() {}
