#pragma once

#include "rooms/script.h"

// --- Zalgo's second name: the winner tells it, and Zalgo asks for it

constexpr Text ZalgosSecondName = {
    .es = "Gumersindo.",
    .en = "Nigel.",
    .pt = "Valdemar.",
    .fr = "Gontran.",
    .de = "Detlef.",
    .it = "Ermenegildo.",
    .ru = "Иннокентий.",
};
