/*
 * Gives the words for two actions on an item and for ending a conversation, each in seven
 * languages fixed at compile time; nothing here acts on a choice, so whoever shows a label must
 * also carry it out.
 */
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

// Only English adds an object; the other six are bare verbs, like all of UseIt.
constexpr Text LookAtIt = {
    .es = "Mirar",
    .en = "Look at it",
    .pt = "Olhar",
    .fr = "Regarder",
    .de = "Ansehen",
    .it = "Guarda",
    .ru = "Рассмотреть",
};

// --- ends a conversation when the player has heard every answer

constexpr Text OtherRoomsToComplainAbout = {
    .es = "Eso es todo. Todavía tengo que quejarme de otras habitaciones.",
    .en = "That will be all. I have other rooms to complain about.",
    .pt = "É só isso. Ainda tenho de reclamar de outros quartos.",
    .fr = "Ce sera tout. J'ai d'autres chambres dont me plaindre.",
    .de = "Das wäre alles. Ich muss mich noch über andere Zimmer beschweren.",
    .it = "È tutto. Devo ancora lamentarmi di altre camere.",
    .ru = "Это всё. Мне ещё жаловаться на другие номера.",
};
