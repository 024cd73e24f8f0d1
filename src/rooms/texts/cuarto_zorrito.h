/*
 * Supplies what Wendral says in the room with the holy water, and the label of that item, each
 * text in seven languages. The constants are constexpr at namespace scope, so each source file
 * that includes the header gets its own copy and nothing clashes at link time.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text TooFarForTheHolyWater = {
    .es = "Desde aquí no alcanzo el agua bendita. Hace falta alguien más pequeño.",
    .en = "I'm too far away to reach the holy water. This needs somebody smaller.",
    .pt = "Estou longe demais para pegar a água benta. É preciso alguém menor.",
    .fr = "Je suis trop loin pour prendre l'eau bénite. Il faudrait quelqu'un de plus petit.",
    .de = "Ich bin zu weit weg für das Weihwasser. Das muss jemand Kleineres machen.",
    .it = "Sono troppo lontano per prendere l'acqua santa. Ci vuole qualcuno di più piccolo.",
    .ru = "Я слишком далеко, святую воду не достать. Тут нужен кто-то поменьше.",
};

// The joke needs an audience that has already turned round; earlier, the line would be untrue.
// Spanish names the chapel, English a full house.
constexpr Text TheyAllTurnedRound = {
    .es = "Capilla llena. Y todos mirándome a mí. Yo ni siquiera canto.",
    .en = "A full house, and all of them looking at me. I don't even sing.",
    .pt = "Casa cheia, e todos olhando para mim. E eu nem canto.",
    .fr = "Salle comble, et tous me regardent. Je ne chante même pas.",
    .de = "Volles Haus, und alle schauen mich an. Dabei singe ich nicht einmal.",
    .it = "Tutto esaurito, e guardano tutti me. E non canto nemmeno.",
    .ru = "Полный зал, и все смотрят на меня. А я даже не пою.",
};

// --- things

constexpr Text HolyWater = {
    .es = "Agua bendita",
    .en = "Holy water",
    .pt = "Água benta",
    .fr = "De l'eau bénite",
    .de = "Weihwasser",
    .it = "Acqua santa",
    .ru = "Святая вода",
};
