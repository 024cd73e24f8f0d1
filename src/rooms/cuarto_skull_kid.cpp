#include "rooms/texts/cuarto_skull_kid.h"
#include "rooms/script.h"

// The cloakroom of the trickster. Still to come: all but the small table, which the crazy mouse
// has, and the masks of the businessman.

void CuartoSkullKid(RoomScript& room) {
    room.floor();
    room.hero();
    room.thing("MESA", "mcMesa").description(ASmallTable).onTap();
    room.thing("MASCARA1", "mcMascara1").description(AMask).onTap();
    room.thing("MASCARA2", "mcMascara2").description(AMask).onTap();
}
