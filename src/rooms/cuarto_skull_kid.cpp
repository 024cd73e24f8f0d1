#include "rooms/texts/cuarto_skull_kid.h"
#include "rooms/script.h"

// The cloakroom of the trickster. Still to come: all but the small table, which the crazy mouse has.

void CuartoSkullKid(RoomScript& room) {
    room.floor();
    room.hero();
    room.thing("MESA", "mcMesa").description(ASmallTable).onTap();
}
