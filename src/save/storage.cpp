#include "save/storage.h"

// Nothing is stored yet.
void Storage::BuildStorageFolders() {}
void Storage::EraseSlotFile() {}
