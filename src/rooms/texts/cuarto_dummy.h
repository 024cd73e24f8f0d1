#pragma once

#include "rooms/script.h"

constexpr Text TheArrowsPointAtThePost = {
    .es = "Todas las flechas señalan al propio poste. Respeto tanta vanidad.",
    .en = "All the arrows point at the post itself. I respect that much vanity.",
    .pt = "Todas as setas apontam para o próprio poste. Respeito tanta vaidade.",
    .fr = "Toutes les flèches montrent le poteau lui-même. Je respecte tant de vanité.",
    .de = "Alle Pfeile zeigen auf den Pfahl selbst. So viel Eitelkeit verdient Respekt.",
    .it = "Tutte le frecce indicano il palo stesso. Rispetto tanta vanità.",
    .ru = "Все стрелки показывают на сам столб. Такое тщеславие я уважаю.",
};

constexpr Text HeWaitsForALift = {
    .es = "Lleva un buen rato esperando que alguien lo lleve. Yo voy a pie.",
    .en = "He's been waiting for a lift for some time. I'll walk.",
    .pt = "Faz tempo que ele espera uma carona. Eu vou a pé.",
    .fr = "Il fait du stop depuis un bon moment. J'irai à pied.",
    .de = "Er wartet schon länger darauf, dass ihn jemand mitnimmt. Ich gehe zu Fuß.",
    .it = "Aspetta un passaggio da un bel po'. Io vado a piedi.",
    .ru = "Он давненько ловит попутку. Я лучше пешком.",
};
