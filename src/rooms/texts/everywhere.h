/*
 * Holds remarks that fit more than one room: three about Corvask's threads, one about a burnt
 * likeness and one about openings too small for the body. Since any of several rooms may use them,
 * the wording names no room. A change made to suit one place therefore has to stay true in the
 * others.
 */
#pragma once

#include "rooms/script.h"

// What Wendral says about things that are in many rooms.

constexpr Text CorvaskListens = {
    .es = "Un hilo con un ganchito. Corvask está escuchando. Buenas noches, Corvask.",
    .en = "A thread with a little hook. Corvask is listening in. Good evening, Corvask.",
    .pt = "Um fio com um ganchinho. O Corvask está escutando. Boa noite, Corvask.",
    .fr = "Un fil avec un petit crochet. Corvask écoute. Bonsoir, Corvask.",
    .de = "Ein Faden mit einem Häkchen. Corvask hört mit. Guten Abend, Corvask.",
    .it = "Un filo con un gancetto. Corvask sta ascoltando. Buonasera, Corvask.",
    .ru = "Нитка с крючком. Корваск подслушивает. Добрый вечер, Корваск.",
};

// The comparison supposes threads seen earlier. Said at the first one, "more and more" would be
// untrue; CorvaskListens suits that moment, since it explains what the thread is.
constexpr Text MoreThreadsThanBefore = {
    .es = "Cada vez hay más hilos. Debo de estar diciendo cosas interesantes.",
    .en = "There are more and more threads. I must be saying interesting things.",
    .pt = "Há cada vez mais fios. Devo estar dizendo coisas interessantes.",
    .fr = "Il y a de plus en plus de fils. Je dois dire des choses intéressantes.",
    .de = "Es werden immer mehr Fäden. Ich scheine interessante Dinge zu sagen.",
    .it = "I fili sono sempre di più. Devo dire cose interessanti.",
    .ru = "Ниток всё больше. Видно, я говорю интересные вещи.",
};

// Works as a refusal to remove a thread, yet never says "thread": "another one", German "einen
// neuen" and Russian "новую" lean on the object at hand. Used for something else, the sentence
// loses its sense.
constexpr Text HeWouldOnlyLetDownAnother = {
    .es = "Corvask solo bajaría otro. Y aquí nadie más me escucha.",
    .en = "Corvask would only let down another one. And nobody else here ever listens to me.",
    .pt = "O Corvask só baixaria outro. E ninguém mais aqui me escuta.",
    .fr = "Corvask en ferait descendre un autre. Et ici, personne d'autre ne m'écoute.",
    .de = "Dann lässt Corvask nur einen neuen herunter. Und sonst hört mir hier ja keiner zu.",
    .it = "Corvask ne calerebbe subito un altro. E qui nessun altro mi ascolta.",
    .ru = "Корваск тут же спустит новую. А кроме него, меня здесь никто не слушает.",
};

constexpr Text ALikenessBurntIntoTheWall = {
    .es = "Un retrato quemado en la pared. Ahora ya sé quién vive al lado.",
    .en = "A likeness, burnt into the wall. Now I know who lives next door.",
    .pt = "Um retrato gravado a fogo na parede. Agora já sei quem mora ao lado.",
    .fr = "Un portrait gravé au feu dans le mur. Maintenant, je sais qui habite à côté.",
    .de = "Ein Bildnis, in die Wand gebrannt. Jetzt weiß ich, wer nebenan wohnt.",
    .it = "Un ritratto impresso a fuoco sul muro. Ora so chi abita qui accanto.",
    .ru = "Портрет, выжженный на стене. Теперь ясно, кто живёт по соседству.",
};

// Through holes and windows.
constexpr Text OnlyMyHeadFits = {
    .es = "Por aquí solo me cabe la cabeza. El resto de mí tendrá que usar la puerta.",
    .en = "Only my head fits through here. The rest of me has to use the door.",
    .pt = "Por aqui só passa a minha cabeça. O resto de mim vai ter que usar a porta.",
    .fr = "Il n'y a que ma tête qui passe par ici. Le reste devra prendre la porte.",
    .de = "Hier passt nur mein Kopf hindurch. Der Rest von mir muss die Tür nehmen.",
    .it = "Di qui passa solo la mia testa. Il resto di me dovrà usare la porta.",
    .ru = "Сюда пролезает только голова. Всему остальному придётся идти через дверь.",
};
