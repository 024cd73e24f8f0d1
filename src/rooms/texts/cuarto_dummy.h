#pragma once

#include "rooms/script.h"

constexpr Text TheArrowsPointAtThePost = {
    .es = "Todas las flechas señalan al propio poste. Respeto tanta vanidad.",
    .en = "All the arrows point back at the post. I can respect vanity on that scale.",
    .pt = "Todas as setas apontam para o próprio poste. Respeito tanta vaidade.",
    .fr = "Toutes les flèches pointent vers le poteau lui-même. Tant de vanité force le respect.",
    .de = "Dieser Wegweiser zeigt nur auf sich selbst. So viel Eitelkeit verdient Respekt.",
    .it = "Tutte le frecce indicano il palo stesso. Tanta vanità merita rispetto.",
    .ru = "Все стрелки показывают на сам столб. Такое тщеславие я уважаю.",
};

constexpr Text HeWaitsForALift = {
    .es = "Hace un buen rato que espera que alguien lo lleve. Yo voy a pie.",
    .en = "He's been waiting for a lift for some time. I'll walk.",
    .pt = "Faz tempo que ele espera uma carona. Eu vou a pé.",
    .fr = "Il fait du stop depuis un bon moment. J'irai à pied.",
    .de = "Er wartet schon länger darauf, dass ihn jemand mitnimmt. Ich gehe zu Fuß.",
    .it = "Aspetta un passaggio da un bel po'. Io vado a piedi.",
    .ru = "Он давненько ловит попутку. Я лучше пешком.",
};

constexpr Text IUsedToKnockFirst = {
    .es = "Alguien mira por una rendija del cielo. Yo, al menos, primero tocaba la ventana.",
    .en = "Somebody is peeping through a rip in the sky. I always knocked on the window first.",
    .pt = "Alguém espia por uma fresta do céu. Eu, pelo menos, primeiro batia na janela.",
    .fr = "Quelqu'un m'épie par une fente du ciel. Moi, je frappais d'abord au carreau.",
    .de = "Jemand späht durch einen Riss im Himmel. Ich habe immer erst ans Fenster geklopft.",
    .it = "Qualcuno spia da uno strappo nel cielo. Io, almeno, prima bussavo alla finestra.",
    .ru = "Кто-то подглядывает сквозь щель в небе. Я хотя бы сперва стучал в окно.",
};

constexpr Text TheSkyWontFallForAMask = {
    .es = "El cielo no se deja engañar por una máscara. Los porteros, sí.",
    .en = "The sky won't fall for a mask. Doormen will.",
    .pt = "O céu não cai em truque de máscara. Porteiro cai.",
    .fr = "Le ciel ne se laisse pas avoir par un masque. Les portiers, si.",
    .de = "Der Himmel fällt auf keine Maske herein. Türsteher schon.",
    .it = "Il cielo non si lascia ingannare da una maschera. I buttafuori sì.",
    .ru = "Небо маской не обманешь. Швейцара — запросто.",
};

constexpr Text SomebodyPutTheBrushAway = {
    .es = "Aquí el pintor guardó el pincel. Los presupuestos siempre se acaban en el cielo.",
    .en = "Here the painter put his brush away. The budget always ends at the sky.",
    .pt = "Aqui o pintor guardou o pincel. O orçamento sempre acaba no céu.",
    .fr = "Ici, le peintre a rangé son pinceau. Le budget s'arrête toujours au ciel.",
    .de = "Hier hat der Maler den Pinsel weggelegt. Beim Himmel ist immer das Geld alle.",
    .it = "Qui il pittore ha messo via il pennello. I soldi finiscono sempre al cielo.",
    .ru = "Тут художник убрал кисть. На небе деньги всегда и кончаются.",
};
