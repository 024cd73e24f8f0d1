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

constexpr Text IUsedToKnockFirst = {
    .es = "Alguien mira por una rendija del cielo. Yo, al menos, tocaba antes la ventana.",
    .en = "Somebody is peeping through the sky. I always knocked on the window first.",
    .pt = "Alguém espia por uma fresta do céu. Eu, pelo menos, batia antes na janela.",
    .fr = "Quelqu'un m'épie par une fente du ciel. Moi, je frappais d'abord au carreau.",
    .de = "Jemand späht durch den Himmel herein. Ich habe immer erst ans Fenster geklopft.",
    .it = "Qualcuno spia da uno strappo nel cielo. Io, almeno, prima bussavo alla finestra.",
    .ru = "Кто-то подглядывает сквозь небо. Я хотя бы сперва стучал в окно.",
};
