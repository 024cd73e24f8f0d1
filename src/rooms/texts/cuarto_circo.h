#pragma once

#include "rooms/script.h"

constexpr Text AnEmptyPitcher = {
    .es = "Una jarra vacía",
    .en = "An empty pitcher",
    .pt = "Uma jarra vazia",
    .fr = "Un pichet vide",
    .de = "Ein leerer Krug",
    .it = "Una brocca vuota",
    .ru = "Пустой кувшин",
};
