/*
 * Holds one label in seven languages as a compile-time constant, including accented and Cyrillic
 * text.
 */
#pragma once

#include "rooms/script.h"

constexpr Text FoundNotes = {
    .es = "Notas encontradas",
    .en = "Found notes",
    .pt = "Notas encontradas",
    .fr = "Notes trouvées",
    .de = "Gefundene Notizen",
    .it = "Pagine trovate",
    .ru = "Найденные записки",
};
