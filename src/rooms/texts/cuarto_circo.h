/*
 * Supplies spoken remarks about a wheel, a departed lake, a ticket office and a counter, plus
 * short names for three objects, each as a compile-time constant in seven languages. Nothing here
 * runs or holds state; the entries are tied together through shared nouns, so the scissors and the
 * bunny turn up both in a remark and as an object name. The fields follow one order, es to ru,
 * because C++ designated initializers must keep the order in which Text declares its members.
 * Constexpr at namespace scope has internal linkage, so several source files can include the
 * header without clashing definitions.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text LetTheWheelComeDown = {
    .es = "Unas tijeras, ahí arriba. Prefiero que la rueda baje hasta mí.",
    .en = "A pair of scissors, up there. I'd rather the wheel came down to me.",
    .pt = "Uma tesoura, lá em cima. Prefiro que a roda desça até mim.",
    .fr = "Des ciseaux, là-haut. Je préfère que la roue descende jusqu'à moi.",
    .de = "Eine Schere, da oben. Mir ist lieber, das Rad kommt zu mir herunter.",
    .it = "Un paio di forbici, lassù. Preferisco che sia la ruota a scendere.",
    .ru = "Ножницы, там, наверху. Пусть лучше колесо само ко мне спустится.",
};

// The guest is a hotel guest, hence huésped, hóspede and постоялец rather than a word for a
// fairground visitor. The second sentence refuses to board, so the first has to stay its reason.
constexpr Text TheLastGuestWantsToGetOff = {
    .es = "El último huésped sigue esperando para bajarse. Mejor no me subo.",
    .en = "The last guest is still waiting to get off. I'd rather not get on.",
    .pt = "O último hóspede ainda espera para descer. Melhor eu nem subir.",
    .fr = "Le dernier client attend toujours de descendre. Je préfère ne pas monter.",
    .de = "Der letzte Gast wartet immer noch aufs Aussteigen. Ich steige lieber gar nicht ein.",
    .it = "L'ultimo ospite aspetta ancora di scendere. Meglio che non salga.",
    .ru = "Последний постоялец всё ждёт, когда его высадят. Я, пожалуй, не сяду.",
};

// Keeps two facts apart for the player: he can start the wheel, but its direction is set in
// another place. A translation that drops the second half loses the hint.
constexpr Text TheDirectionIsDecidedElsewhere = {
    .es = "Yo solo pongo la rueda en marcha. Hacia qué lado gira se decide en otra parte. Como siempre, sin preguntarme.",
    .en = "I only set the wheel going. Which way it turns is decided somewhere else. As usual, without asking me.",
    .pt = "Eu só ponho a roda para girar. Para que lado, decide-se em outro lugar. Como sempre, sem me perguntar.",
    .fr = "Moi, je ne fais que lancer la roue. Dans quel sens, ça se décide ailleurs. Comme toujours, sans me consulter.",
    .de = "Ich bringe das Rad nur in Gang. Wie herum es sich dreht, wird woanders entschieden. Mich fragt ja keiner.",
    .it = "Io la ruota la metto solo in moto. Da che parte gira si decide altrove. Come sempre, senza chiedermelo.",
    .ru = "Я только запускаю колесо. В какую сторону ему крутиться, решают в другом месте. Меня, как всегда, не спросили.",
};

// The lake is treated as a guest who left. English, German and Russian use hotel words (checked
// out, abgereist, съехало); the boats come first so that the lake lands as the surprise.
constexpr Text TheLakeHasCheckedOut = {
    .es = "Los botes siguen aquí. El lago se fue sin avisar.",
    .en = "The boats are still here. It's the lake that has checked out.",
    .pt = "Os barcos continuam aqui. O lago é que foi embora sem avisar.",
    .fr = "Les barques sont toujours là. C'est le lac qui est parti sans prévenir.",
    .de = "Die Boote sind noch da. Abgereist ist der See.",
    .it = "Le barche sono ancora qui. È il lago che se n'è andato senza avvisare.",
    .ru = "Лодки на месте. Это озеро съехало, не предупредив.",
};

// Free entry is stated in all seven, but the price of leaving varies: English flatly denies that
// it is free, while Spanish leaves it at "we'll see".
constexpr Text TheTicketOfficeIsLyingDown = {
    .es = "La taquilla está acostada. Entrar es gratis. Salir, ya veremos.",
    .en = "The ticket office is lying down. Getting in is free. Getting out isn't.",
    .pt = "A bilheteria está deitada. Entrar é de graça. Sair é que são elas.",
    .fr = "La billetterie s'est couchée. L'entrée est gratuite. La sortie, c'est autre chose.",
    .de = "Die Kasse hat sich hingelegt. Rein kommt man umsonst. Raus ist eine andere Frage.",
    .it = "La biglietteria si è sdraiata. Entrare è gratis. Uscire è un'altra storia.",
    .ru = "Касса прилегла. Вход бесплатный. Про выход такого не говорили.",
};

// The laugher stays unnamed (alguien, jemand, кто-то) and alone, since an audience of one is the
// joke.
constexpr Text SomebodyLaughsInThere = {
    .es = "Ahí dentro alguien se ríe. Solo. Es la peor clase de público.",
    .en = "Somebody is laughing in there. All alone. That's the worst kind of audience.",
    .pt = "Alguém está rindo lá dentro. Sozinho. É o pior tipo de plateia.",
    .fr = "Quelqu'un rit là-dedans. Tout seul. C'est le pire des publics.",
    .de = "Da drin lacht jemand. Ganz allein. Das ist das schlimmste Publikum.",
    .it = "Là dentro qualcuno ride. Da solo. È il peggior tipo di pubblico.",
    .ru = "Там кто-то смеётся. Один. Хуже публики не бывает.",
};

// The counter shows that the boat now serves as a stall. Its noun is the same one used in
// AStringCannotBeBribed, in each language, so change both together.
constexpr Text ABoatOnEnd = {
    .es = "Un bote parado de punta, con mostrador. En el mar a eso le dicen hundirse.",
    .en = "A boat on end, with a counter. At sea they call that sinking.",
    .pt = "Um barco em pé, com balcão. No mar, isso se chama naufragar.",
    .fr = "Une barque dressée, avec un comptoir. En mer, on appelle ça couler.",
    .de = "Ein Boot auf dem Kopf, mit Theke. Auf See nennt man das Untergang.",
    .it = "Una barca in piedi, con il bancone. In mare si dice affondare.",
    .ru = "Лодка стоймя, с прилавком. В море это называется «тонуть».",
};

// Two refusals in one line: nobody to trade with, and a string that no offer can move. Naming the
// string tells the player what holds the bunny.
constexpr Text AStringCannotBeBribed = {
    .es = "No hay nadie en el mostrador con quien hacer un trato. Y la cuerda del conejo es insobornable.",
    .en = "There's nobody at the counter to trade with. And the bunny's string can't be bribed.",
    .pt = "Não há ninguém no balcão para negociar. E o cordão do coelho não aceita suborno.",
    .fr = "Personne au comptoir pour faire affaire. Et le fil du lapin ne se laisse pas acheter.",
    .de = "An der Theke ist niemand, der mit mir tauscht. Und die Schnur am Hasen ist unbestechlich.",
    .it = "Al bancone non c'è nessuno con cui trattare. E il filo del coniglio è incorruttibile.",
    .ru = "За прилавком никого, меняться не с кем. А верёвочка у зайчика неподкупная.",
};

// --- things

constexpr Text AnEmptyPitcher = {
    .es = "Una jarra vacía",
    .en = "An empty pitcher",
    .pt = "Uma jarra vazia",
    .fr = "Un pichet vide",
    .de = "Ein leerer Krug",
    .it = "Una brocca vuota",
    .ru = "Пустой кувшин",
};

// The article is part of the text, except in Russian, which has none, so a sentence built around
// this name must not add another. Number varies too: plural in Spanish, singular in German.
constexpr Text APairOfScissors = {
    .es = "Unas tijeras",
    .en = "A pair of scissors",
    .pt = "Uma tesoura",
    .fr = "Une paire de ciseaux",
    .de = "Eine Schere",
    .it = "Un paio di forbici",
    .ru = "Ножницы",
};

// Spanish, Portuguese, German and Italian use the plain noun here, while Sally's own lines prefer
// the diminutive, as in conejo against conejito.
constexpr Text AStuffedBunny = {
    .es = "Un conejo de peluche",
    .en = "A stuffed bunny",
    .pt = "Um coelho de pelúcia",
    .fr = "Un lapin en peluche",
    .de = "Ein Plüschhase",
    .it = "Un coniglio di peluche",
    .ru = "Плюшевый зайчик",
};
