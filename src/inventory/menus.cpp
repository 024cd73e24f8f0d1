#include "inventory/menus.h"

// No menu opens yet.
void Menus::FinishInventoryMenu() {}
