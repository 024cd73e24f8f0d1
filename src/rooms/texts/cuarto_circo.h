#pragma once

#include "rooms/script.h"

// --- things

constexpr Text AnEmptyPitcher = {
    .es = "Una jarra vacía",
    .en = "An empty pitcher",
    .pt = "Uma jarra vazia",
    .fr = "Un pichet vide",
    .de = "Ein leerer Krug",
    .it = "Una brocca vuota",
    .ru = "Пустой кувшин",
};

constexpr Text APairOfScissors = {
    .es = "Unas tijeras",
    .en = "A pair of scissors",
    .pt = "Uma tesoura",
    .fr = "Une paire de ciseaux",
    .de = "Eine Schere",
    .it = "Un paio di forbici",
    .ru = "Ножницы",
};

constexpr Text AStuffedBunny = {
    .es = "Un conejo de peluche",
    .en = "A stuffed bunny",
    .pt = "Um coelho de pelúcia",
    .fr = "Un lapin en peluche",
    .de = "Ein Plüschhase",
    .it = "Un coniglio di peluche",
    .ru = "Плюшевый зайчик",
};
