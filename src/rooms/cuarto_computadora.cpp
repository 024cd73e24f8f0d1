#include "rooms/texts/cuarto_rake.h"
#include "rooms/script.h"

// The computer. Still to come: all but the disk that the winner gives.

void CuartoComputadora(RoomScript& room) {
    room.floor();
    room.hero();
    room.thing("DISKETTERA_VERDE", "mcDisketteraVerde").description(ADiskette).deaf().onTap();
}
