#pragma once

#include "rooms/script.h"

constexpr Text AMapOfTheMaze = {
    .es = "Un mapa del laberinto",
    .en = "A map of the maze",
    .pt = "Um mapa do labirinto",
    .fr = "Un plan du labyrinthe",
    .de = "Ein Plan des Labyrinths",
    .it = "Una mappa del labirinto",
    .ru = "Карта лабиринта",
};
