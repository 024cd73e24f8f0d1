#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text NoNeedForItAnyMore = {
    .es = "Ya no hace falta. Mumu se ganó un descanso.",
    .en = "There's no need for it any more. Mumu has earned a rest.",
    .pt = "Não é mais preciso. Mumu merece um descanso.",
    .fr = "Ce n'est plus la peine. Mumu a bien mérité son repos.",
    .de = "Das ist nicht mehr nötig. Mumu hat sich eine Pause verdient.",
    .it = "Non serve più. Mumù si è meritata un riposo.",
    .ru = "Больше не нужно. Муму заслужила отдых.",
};

constexpr Text SevenYearsEach = {
    .es = "Tantos espejos rotos, a siete años cada uno. Alguien lleva la cuenta.",
    .en = "So many broken mirrors, at seven years each. Somebody is keeping count.",
    .pt = "Tantos espelhos quebrados, a sete anos cada um. Alguém está contando.",
    .fr = "Tant de miroirs brisés, à sept ans de malheur pièce. Quelqu'un tient les comptes.",
    .de = "So viele zerbrochene Spiegel, und jeder zählt sieben Jahre. Jemand führt Buch.",
    .it = "Tanti specchi rotti, a sette anni l'uno. Qualcuno tiene il conto.",
    .ru = "Столько разбитых зеркал, по семь лет за каждое. Кто-то ведёт счёт.",
};

// --- things

constexpr Text AMirror = {
    .es = "Un espejo",
    .en = "A mirror",
    .pt = "Um espelho",
    .fr = "Un miroir",
    .de = "Ein Spiegel",
    .it = "Uno specchio",
    .ru = "Зеркало",
};
