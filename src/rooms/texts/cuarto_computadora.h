/*
 * Provides the lines spoken around a computer, a locked door with a code and some bitten
 * furniture, together with one menu verb and four object names, all as seven-language constants.
 * Several remarks describe states that exclude one another: the computer is off, shows a paw
 * print, or is already protected; the door is locked, or a code has just failed. The texts carry
 * no condition of their own, so whoever picks one must first know which state holds. Object names
 * reuse the nouns of the remarks, which lets a player connect the two.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text NothingButAPawPrint = {
    .es = "En la pantalla no hay más que la huella de una pata. Así se registra uno aquí, entonces.",
    .en = "There's nothing on the screen but a paw print. So that's how one checks in here.",
    .pt = "Na tela não há nada além da marca de uma pata. Então é assim que se faz o registro aqui.",
    .fr = "Sur l'écran, il n'y a qu'une empreinte de patte. C'est donc ainsi qu'on s'inscrit ici.",
    .de = "Auf dem Bildschirm ist nur ein Pfotenabdruck zu sehen. So trägt man sich hier also ein.",
    .it = "Sullo schermo c'è solo l'impronta di una zampa. Ecco come ci si registra qui.",
    .ru = "На экране только отпечаток лапы. Вот, значит, как здесь регистрируются.",
};

// "Back" is the body part in all seven (espalda, dos, спину), as he wants cover from behind; it
// must not turn into "for the return".
constexpr Text AShieldOnTheScreen = {
    .es = "Un escudo. Quiero uno igual, pero para la espalda.",
    .en = "A shield. I'd like one too. For my back.",
    .pt = "Um escudo. Quero um igual, mas para as costas.",
    .fr = "Un bouclier. J'en veux un aussi, mais pour le dos.",
    .de = "Ein Schild. So einen will ich auch, aber für den Rücken.",
    .it = "Uno scudo. Ne voglio uno anch'io, ma per la schiena.",
    .ru = "Щит. Мне бы такой же, только на спину.",
};

// Opens with "then", so it needs an attempted action before it. The sum assumes one dog is already
// there and the action would add another: 1 + 1 = 2.
constexpr Text ThenThereWouldBeTwoDogs = {
    .es = "Entonces habría dos perros. Y los virus ya se multiplican muy bien solos.",
    .en = "Then there'd be two dogs. And viruses multiply quite enough as it is.",
    .pt = "Aí seriam dois cachorros. E vírus já se multiplica bem sozinho.",
    .fr = "Ça ferait deux chiens. Et les virus se multiplient déjà très bien tout seuls.",
    .de = "Dann gäbe es zwei Hunde. Und Viren vermehren sich auch so schon genug.",
    .it = "Così i cani sarebbero due. E i virus si moltiplicano già benissimo da soli.",
    .ru = "Тогда собак станет две. А вирусы и так отлично размножаются.",
};

// The pronoun follows the gender of the noun: Spanish la for computadora, Italian lo for computer,
// German ihn. Swapping the noun for one of another gender means changing the pronoun as well.
constexpr Text TheComputerIsOff = {
    .es = "La computadora está apagada. La envidio.",
    .en = "The computer is switched off. I envy it.",
    .pt = "O computador está desligado. Que inveja.",
    .fr = "L'ordinateur est éteint. Je l'envie.",
    .de = "Der Computer ist aus. Ich beneide ihn.",
    .it = "Il computer è spento. Lo invidio.",
    .ru = "Компьютер выключен. Завидую ему.",
};

// "Any more" presupposes an earlier need, so the line is true once protection is in place and
// wrong before that.
constexpr Text TheComputerIsProtected = {
    .es = "Ya no hace falta: la computadora está protegida. Mejor que yo.",
    .en = "No need for it any more: the computer is protected. Better than I am.",
    .pt = "Não precisa mais: o computador está protegido. Melhor do que eu.",
    .fr = "Plus besoin : l'ordinateur est protégé. Mieux que moi.",
    .de = "Nicht mehr nötig: Der Computer ist geschützt. Besser als ich.",
    .it = "Non serve più: il computer è protetto. Meglio di me.",
    .ru = "Уже не нужно: компьютер защищён. Лучше, чем я.",
};

// Spanish cerrada can mean merely shut, whereas the other six say outright that the door is
// locked. Translate from one of those.
constexpr Text TheDoorIsLocked = {
    .es = "La puerta está cerrada. No me lo tomo como algo personal.",
    .en = "The door is locked. I'm trying not to take it personally.",
    .pt = "A porta está trancada. Não levo para o lado pessoal.",
    .fr = "La porte est verrouillée. J'essaie de ne pas le prendre pour moi.",
    .de = "Die Tür ist verschlossen. Ich nehme es nicht persönlich.",
    .it = "La porta è chiusa a chiave. Non la prendo sul personale.",
    .ru = "Дверь заперта. Я не принимаю это на свой счёт.",
};

// Rejects the attempt without saying which digit was wrong, so nothing about the right code leaks
// out. The hedge (parece, wohl, похоже) is kept in all seven.
constexpr Text ThatWasNotTheCode = {
    .es = "Parece que esa no era la clave. Antes las puertas se me abrían solas, del susto.",
    .en = "It seems that wasn't the code. Doors used to open for me out of sheer fright.",
    .pt = "Parece que esse não era o código. Antes as portas se abriam sozinhas para mim, de susto.",
    .fr = "On dirait que ce n'était pas le code. Avant, les portes s'ouvraient toutes seules, de peur.",
    .de = "Das war wohl nicht der Code. Früher gingen mir Türen vor lauter Schreck von selbst auf.",
    .it = "A quanto pare non era il codice. Una volta le porte mi si aprivano da sole, per lo spavento.",
    .ru = "Похоже, это был не код. Раньше двери открывались передо мной сами, с перепугу.",
};

// Spells out the length of the number, so a five-digit one would make all seven texts false. The
// digits themselves are not given. Russian номер means both number and hotel room, which suits the
// joke.
constexpr Text SoIHaveARoomAfterAll = {
    .es = "Cuatro cifras. Así que sí tengo habitación.",
    .en = "Four digits. So I do have a room after all.",
    .pt = "Quatro dígitos. Então eu tenho um quarto, sim.",
    .fr = "Quatre chiffres. J'ai donc bien une chambre.",
    .de = "Vier Ziffern. Also habe ich doch ein Zimmer.",
    .it = "Quattro cifre. Allora una camera ce l'ho.",
    .ru = "Четыре цифры. Значит, номер у меня всё-таки есть.",
};

// Spoken after eating: the green bits are food. The adjectives are masculine (lleno, plein, полон)
// because they agree with the speaker.
constexpr Text FullOfEnergy = {
    .es = "Me siento lleno de energía. Y con algo verde entre los dientes.",
    .en = "I feel full of energy. And I've something green between my teeth.",
    .pt = "Estou cheio de energia. E com algo verde entre os dentes.",
    .fr = "Je me sens plein d'énergie. Et j'ai du vert entre les dents.",
    .de = "Ich fühle mich voller Kraft. Und habe etwas Grünes zwischen den Zähnen.",
    .it = "Mi sento pieno di energia. E ho del verde tra i denti.",
    .ru = "Я полон сил. И что-то зелёное застряло в зубах.",
};

// Uses the same verb for biting as TheClockHasBeenBitten, so the two remarks suggest one culprit.
// Neither names it; keep "somebody" in both.
constexpr Text IWouldRatherStand = {
    .es = "Alguien mordió la silla. Gracias, me quedo de pie.",
    .en = "Somebody has bitten the chair. I'd rather stand, thank you.",
    .pt = "Alguém mordeu a cadeira. Obrigado, fico de pé.",
    .fr = "Quelqu'un a mordu la chaise. Merci, je reste debout.",
    .de = "Jemand hat in den Stuhl gebissen. Danke, ich stehe lieber.",
    .it = "Qualcuno ha morso la sedia. Grazie, resto in piedi.",
    .ru = "Кто-то откусил от кресла кусок. Спасибо, я постою.",
};

// Animal and device share one word in Spanish, English, French, German and Russian. Portuguese and
// Italian say mouse, which covers just the device, so there the joke rests on its being worn out.
constexpr Text AMouseThatHasHadEnough = {
    .es = "Una correa, un bozal y un ratón. El ratón ya tuvo suficiente.",
    .en = "A lead, a muzzle and a mouse. The mouse has had enough.",
    .pt = "Uma guia, uma focinheira e um mouse. O mouse não aguenta mais.",
    .fr = "Une laisse, une muselière et une souris. La souris en a assez.",
    .de = "Eine Leine, ein Maulkorb und eine Maus. Die Maus hat genug.",
    .it = "Un guinzaglio, una museruola e un mouse. Il mouse non ne può più.",
    .ru = "Поводок, намордник и мышь. С мыши уже хватит.",
};

// A bite out of the clock removes time, which brings the midday meal closer. German Mittag, noon,
// carries the same idea.
constexpr Text TheClockHasBeenBitten = {
    .es = "Alguien mordió el reloj. Así llega antes la hora de comer.",
    .en = "Somebody has bitten the clock. That's one way to make it lunchtime.",
    .pt = "Alguém mordeu o relógio. Assim a hora do almoço chega mais cedo.",
    .fr = "Quelqu'un a mordu l'horloge. C'est une façon d'avancer le déjeuner.",
    .de = "Jemand hat in die Uhr gebissen. So wird es auch Mittag.",
    .it = "Qualcuno ha morso l'orologio. È un modo per arrivare a pranzo.",
    .ru = "Кто-то откусил от часов. Тоже способ дождаться обеда.",
};

// --- menus

constexpr Text EatIt = {
    .es = "Comer",
    .en = "Eat",
    .pt = "Comer",
    .fr = "Manger",
    .de = "Essen",
    .it = "Mangia",
    .ru = "Съесть",
};

// --- things

constexpr Text AGreenDiskette = {
    .es = "Un disquete verde",
    .en = "A green floppy disk",
    .pt = "Um disquete verde",
    .fr = "Une disquette verte",
    .de = "Eine grüne Diskette",
    .it = "Un dischetto verde",
    .ru = "Зелёная дискета",
};

// Matches the noun in TheComputerIsOff and TheComputerIsProtected, including Spanish computadora
// rather than ordenador.
constexpr Text AComputer = {
    .es = "Una computadora",
    .en = "A computer",
    .pt = "Um computador",
    .fr = "Un ordinateur",
    .de = "Ein Computer",
    .it = "Un computer",
    .ru = "Компьютер",
};

// French, German and Russian name a code lock or number pad. Spanish, Portuguese and Italian use a
// word that also means a computer keyboard, so there the setting has to settle which is meant.
constexpr Text AKeypad = {
    .es = "Un teclado",
    .en = "A keypad",
    .pt = "Um teclado",
    .fr = "Un digicode",
    .de = "Ein Tastenfeld",
    .it = "Una tastiera",
    .ru = "Кодовый замок",
};

// French needs its article (des épinards); the other six go without. EatIt names no object and has
// no pronoun, so it fits this plural in Spanish as well as the singular in German.
constexpr Text Spinach = {
    .es = "Espinacas",
    .en = "Spinach",
    .pt = "Espinafre",
    .fr = "Des épinards",
    .de = "Spinat",
    .it = "Spinaci",
    .ru = "Шпинат",
};
