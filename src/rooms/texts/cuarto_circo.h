#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text LetTheWheelComeDown = {
    .es = "Unas tijeras, ahí arriba. Prefiero que la rueda baje hasta mí.",
    .en = "A pair of scissors, up there. I'd rather the wheel came down to me.",
    .pt = "Uma tesoura, lá em cima. Prefiro que a roda desça até mim.",
    .fr = "Des ciseaux, là-haut. Je préfère que la roue descende jusqu'à moi.",
    .de = "Eine Schere, da oben. Mir ist lieber, das Rad kommt zu mir herunter.",
    .it = "Un paio di forbici, lassù. Preferisco che sia la ruota a scendere.",
    .ru = "Ножницы, там, наверху. Пусть лучше колесо само ко мне спустится.",
};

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
