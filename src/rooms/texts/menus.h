#pragma once

#include "rooms/script.h"

// --- what can be done with carried things

constexpr Text UseIt = {
    .es = "Usar",
    .en = "Use",
    .pt = "Usar",
    .fr = "Utiliser",
    .de = "Benutzen",
    .it = "Usa",
    .ru = "Использовать",
};

constexpr Text LookAtIt = {
    .es = "Mirar",
    .en = "Look at it",
    .pt = "Olhar",
    .fr = "Regarder",
    .de = "Ansehen",
    .it = "Guarda",
    .ru = "Рассмотреть",
};

constexpr Text GrabIt = {
    .es = "Agarrar",
    .en = "Grab",
    .pt = "Agarrar",
    .fr = "Saisir",
    .de = "Nehmen",
    .it = "Afferra",
    .ru = "Взять",
};
