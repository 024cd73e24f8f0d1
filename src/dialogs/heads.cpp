#include "dialogs/heads.h"

// Faces keep the look that tasks give them.
void Heads::UpdateTalkingHeads() {}
