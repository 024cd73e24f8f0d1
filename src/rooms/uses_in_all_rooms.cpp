#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// Items that do the same in every room: used on the hero himself, or on one of Corvask's threads.

// The same as the first line of the item's menu: he puts it on, eats it or plays it.
static void useOnHero(Thing hero) {
    for (const std::string mask : {"MASCARA1", "MASCARA2"})
        hero.onUse(mask.c_str())
            .start(decide("DECIDE_PONE")
                       .when("HAVE@DERROTO_SKULL", "NADA")
                       .when(("HAVE@PUSO_" + mask).c_str(), "NADA")
                       .otherwise("PONE"))
            .named(jump("PONE", mask.c_str(), "InventoryCuartoSkullKid", "DECIDE_CUARTO_PREVIO_MASCARA"));
    hero.onUse("ESPINACA").start(jump("COME", "ESPINACA", "InventoryCuartoComputadora", "DUMMY"));
    hero.onUse("OCARINA").start(jump("TOCA", "OCARINA", "InventoryCuartoPrevioMouse", "DECIDE_DERROTO_EYELESS"));
}

void UsesInAllRooms(RoomScript& room) {
    for (Item* item : room.engine.world.Items) {
        if (item->ID.starts_with("WENDRALMAN_")) useOnHero(Thing(item));
        if (item->ID.starts_with("AUX_HILO_"))
            Thing(item).onUse("TIJERAS").start(say("MSJ_PANEL", HeWouldOnlyLetDownAnother));
    }
}
