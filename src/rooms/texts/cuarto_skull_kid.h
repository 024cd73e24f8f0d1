#pragma once

#include "rooms/script.h"

// --- things

constexpr Text ASmallTable = {
    .es = "Una mesita",
    .en = "A small table",
    .pt = "Uma mesinha",
    .fr = "Une petite table",
    .de = "Ein Tischchen",
    .it = "Un tavolino",
    .ru = "Столик",
};

constexpr Text AMask = {
    .es = "Una máscara",
    .en = "A mask",
    .pt = "Uma máscara",
    .fr = "Un masque",
    .de = "Eine Maske",
    .it = "Una maschera",
    .ru = "Маска",
};
