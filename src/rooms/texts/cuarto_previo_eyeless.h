/*
 * Supplies the words for an encounter with Eyeless, who recognises Wendral by the sound of his
 * shoes, along with some remarks on other sights and two item names. The remarks give the solution
 * in steps: music brings him out, and a hammer follows within a short time. Which line is true
 * depends on whether the hammer is still missing, at hand or already used. German and Russian name
 * Eyeless in the line after the blow, where the other languages make do with a pronoun.
 */
#pragma once

#include "rooms/script.h"

// --- Eyeless: he has no eyes, so he listens first

constexpr Text ShhThoseShoes = {
    .es = "Shh... ¿Wendral Guy? ¡Esos zapatos los reconocería en cualquier parte!",
    .en = "Shh... Wendral Guy? I'd know those shoes anywhere!",
    .pt = "Psiu... Wendral Guy? Eu reconheceria esses sapatos em qualquer lugar!",
    .fr = "Chut... Wendral Guy ? Ces chaussures, je les reconnaîtrais entre mille !",
    .de = "Pst ... Wendral Guy? Diese Schuhe erkenne ich überall!",
    .it = "Sst... Wendral Guy? Quelle scarpe le riconoscerei ovunque!",
    .ru = "Тсс... Уэндрал Гай? Эти ботинки я узнаю где угодно!",
};

// --- Wendral

constexpr Text TheHammerWorkedVeryWell = {
    .es = "El martillo funcionó de maravilla. No lo vio venir. Aunque él nunca ve venir nada.",
    .en = "The hammer worked very well. He never saw it coming. Then again, he never sees anything.",
    .pt = "O martelo funcionou muito bem. Ele nem viu de onde veio. Se bem que ele nunca vê nada.",
    .fr = "Le marteau a très bien marché. Il ne l'a pas vu venir. Il faut dire qu'il ne voit jamais rien.",
    .de = "Der Hammer war ein voller Erfolg. Eyeless hat ihn nicht kommen sehen. Aber der sieht ja nie etwas.",
    .it = "Il martello ha funzionato benissimo. Non l'ha visto arrivare. Del resto, lui non vede mai niente.",
    .ru = "Молоток сработал отлично. Айлесс и не увидел, что его ждёт. Впрочем, он никогда ничего не видит.",
};

// Gives the order of the solution: music first, then the hammer. It says the hammer is still
// needed, so it suits the time before Wendral has one; AHardHittingArgument takes over once he
// carries it. Laughing Jack keeps his English name in the six Latin-script strings, but Russian
// translates it as "Смеющийся Джек" and declines it, so a search for the English name misses that
// string.
constexpr Text LowBlowsAreJacksDepartment = {
    .es = "La música lo hace salir. Después hace falta un martillo. Los golpes bajos son cosa de Laughing Jack.",
    .en = "The music brings him out. After that, I need a hammer. Low blows are Laughing Jack's department.",
    .pt = "A música o faz sair. Depois, preciso de um martelo. Golpe baixo é com o Laughing Jack.",
    .fr = "La musique le fait sortir. Ensuite, il me faut un marteau. Les coups bas, c'est le rayon de Laughing Jack.",
    .de = "Die Musik lockt ihn heraus. Danach brauche ich einen Hammer. Für Tiefschläge ist Laughing Jack zuständig.",
    .it = "La musica lo fa uscire. Poi mi serve un martello. I colpi bassi sono il mestiere di Laughing Jack.",
    .ru = "Музыка его выманивает. А дальше нужен молоток. Удары исподтишка — это к Смеющемуся Джеку.",
};

// The five seconds are written out as a word in all seven strings, so a different time means
// editing each of them. The pun needs an adjective that fits both an argument and a blow:
// "contundente", "frappant", "schlagend". Russian uses "увесистый", weighty, for the same effect.
// The hammer is said to be on him, which makes the line wrong before he has it.
constexpr Text AHardHittingArgument = {
    .es = "Cinco segundos no alcanzan para conversar. Pero traigo un argumento contundente: el martillo.",
    .en = "Five seconds is too short for a chat. But I do have a hard-hitting argument with me: the hammer.",
    .pt = "Cinco segundos não dão para conversar. Mas trago um argumento contundente: o martelo.",
    .fr = "Cinq secondes, c'est trop court pour discuter. Mais j'ai sur moi un argument frappant : le marteau.",
    .de = "Fünf Sekunden sind zu kurz für ein Gespräch. Aber ich habe ein schlagendes Argument dabei: den Hammer.",
    .it = "Cinque secondi sono pochi per discutere. Ma ho con me un argomento contundente: il martello.",
    .ru = "За пять секунд не поговоришь. Зато у меня с собой увесистый довод: молоток.",
};

// The man is identified only by what he is doing, and Russian even drops the pronoun. Keep the
// subject masculine in the languages that show it, since nothing else in the line says who is
// meant.
constexpr Text HeReadsThePaper = {
    .es = "Lee el periódico. Me pregunto si salgo yo.",
    .en = "He's reading the paper. I wonder whether I'm in it.",
    .pt = "Ele está lendo o jornal. Será que falam de mim?",
    .fr = "Il lit le journal. Je me demande si on y parle de moi.",
    .de = "Er liest Zeitung. Ob ich wohl darin stehe?",
    .it = "Legge il giornale. Chissà se parla di me.",
    .ru = "Читает газету. Интересно, пишут ли там обо мне.",
};

// "This one" sets the sleeper apart from others, so the line works best where there is someone to
// compare him with. The guess about the good room explains the smile and is no fact to build on.
constexpr Text ThisOneSmilesInHisSleep = {
    .es = "Este sonríe en sueños. Le habrá tocado el cuarto bueno.",
    .en = "This one is smiling in his sleep. He must have got the good room.",
    .pt = "Este sorri dormindo. Deve ter ficado com o quarto bom.",
    .fr = "Celui-ci sourit en dormant. Il a dû avoir la bonne chambre.",
    .de = "Der hier lächelt im Schlaf. Er hat wohl das gute Zimmer bekommen.",
    .it = "Questo sorride nel sonno. Gli sarà toccata la stanza buona.",
    .ru = "Этот улыбается во сне. Видимо, ему достался хороший номер.",
};

// --- things

constexpr Text AMagnifyingGlass = {
    .es = "Una lupa",
    .en = "A magnifying glass",
    .pt = "Uma lupa",
    .fr = "Une loupe",
    .de = "Eine Lupe",
    .it = "Una lente d'ingrandimento",
    .ru = "Лупа",
};

// Spanish and German use their word for cable here as well as in APowerCable, so only the second
// half of the name separates the two items. English, Portuguese, French, Italian and Russian also
// switch the noun, as in "wire" against "cable".
constexpr Text AWireForASpotlight = {
    .es = "Un cable para reflector",
    .en = "A wire for a spotlight",
    .pt = "Um fio para refletor",
    .fr = "Un fil pour projecteur",
    .de = "Ein Scheinwerferkabel",
    .it = "Un filo per riflettore",
    .ru = "Провод для прожектора",
};

// A spoken hint rather than an item name, although it stands among the things. It rejects using
// the ocarina on the door and says to play it, because someone inside hears well. Spanish builds
// this on "tocar", which covers both knocking and playing; the others need two verbs, such as
// "bussa" and "suona". Keep the contrast, or the hint is gone.
constexpr Text OneDoesNotKnockWithAnOcarina = {
    .es = "Con una ocarina no se toca la puerta. Se toca la ocarina. Ahí dentro alguien tiene muy buen oído.",
    .en = "One doesn't knock with an ocarina. One plays it. Somebody in there has very good ears.",
    .pt = "Ocarina não é para bater na porta. É para tocar. Ali dentro alguém tem ótimo ouvido.",
    .fr = "On ne frappe pas à la porte avec un ocarina. On en joue. Là-dedans, quelqu'un a l'oreille fine.",
    .de = "Mit einer Okarina klopft man nicht an. Man spielt sie. Da drin hat jemand sehr gute Ohren.",
    .it = "Con un'ocarina non si bussa. Si suona. Lì dentro qualcuno ha un ottimo orecchio.",
    .ru = "Окариной в дверь не стучат. На ней играют. Там внутри у кого-то очень тонкий слух.",
};
