/*
 * Holds two texts for a maze map, a remark by its owner and the object's plain name.
 */
#pragma once

#include "rooms/script.h"

/* Promises directions only: the player still has to do the walking. */
constexpr Text TheMapKnowsTheWay = {
    .es = "El mapa conoce el camino. Caminar, por desgracia, me toca a mí.",
    .en = "The map knows the way. The walking, I'm afraid, is up to me.",
    .pt = "O mapa conhece o caminho. Andar, infelizmente, fica por minha conta.",
    .fr = "Le plan connaît le chemin. Marcher, hélas, c'est pour moi.",
    .de = "Der Plan kennt den Weg. Das Laufen bleibt leider an mir hängen.",
    .it = "La mappa conosce la strada. Camminare, purtroppo, tocca a me.",
    .ru = "Карта знает дорогу. А вот идти, увы, придётся мне.",
};

/* French and German say plan here and in TheMapKnowsTheWay, so change both together. */
constexpr Text AMapOfTheMaze = {
    .es = "Un mapa del laberinto",
    .en = "A map of the maze",
    .pt = "Um mapa do labirinto",
    .fr = "Un plan du labyrinthe",
    .de = "Ein Plan des Labyrinths",
    .it = "Una mappa del labirinto",
    .ru = "Карта лабиринта",
};
