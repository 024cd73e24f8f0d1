#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text NoNeedForItAnyMore = {
    .es = "Ya no hace falta. Mumu se ganó un descanso.",
    .en = "There's no need for it any more. Mumu has earned a rest.",
    .pt = "Não é mais preciso. Mumu merece um descanso.",
    .fr = "Ce n'est plus la peine. Mumu a bien mérité son repos.",
    .de = "Das ist nicht mehr nötig. Mumu hat sich eine Pause verdient.",
    .it = "Non serve più. Mumù si è meritato un riposo.",
    .ru = "Больше не нужно. Муму заслужила отдых.",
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
