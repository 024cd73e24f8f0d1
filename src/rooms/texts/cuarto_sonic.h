/*
 * Provides the text for a room with a plush fox, its remote control and some golden rings. The
 * remarks explain why the remote is useless for now or in this place, the short verbs label what
 * can be done, and the captions name the items. The ring captions vary with quantity, so they must
 * be matched to how many rings are held. Remarks end in a full stop; labels and captions have
 * none, which keeps the two kinds apart on screen.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text NoFoxToSteerYet = {
    .es = "Buena idea, pero primero hace falta un zorro que manejar.",
    .en = "Good idea, but first there has to be a fox to steer.",
    .pt = "Boa ideia, mas antes é preciso ter uma raposa para pilotar.",
    .fr = "Bonne idée, mais il faut d'abord un renard à piloter.",
    .de = "Gute Idee, aber erst muss da ein Fuchs sein, den man lenken kann.",
    .it = "Buona idea, ma prima serve una volpe da guidare.",
    .ru = "Мысль хорошая, но сначала нужна лиса, которой можно управлять.",
};

// Unlike NoFoxToSteerYet, which says the fox is still missing, this blames the place. The joke
// treats the fox's remote as one for a television. French adds "ce soir", so that field alone sets
// the scene in the evening.
constexpr Text NothingOnAnyway = {
    .es = "Este no es lugar para el control remoto. Además, a esta hora no dan nada bueno.",
    .en = "This isn't the place for the remote control. Besides, there's nothing good on.",
    .pt = "Aqui não é lugar para o controle remoto. E a esta hora não passa nada que preste.",
    .fr = "Ce n'est pas l'endroit pour la télécommande. Et puis il n'y a rien de bien ce soir.",
    .de = "Hier ist nicht der Ort für die Fernbedienung. Außerdem läuft nichts Gutes.",
    .it = "Questo non è posto per il telecomando. E poi a quest'ora non danno niente di bello.",
    .ru = "Пульт здесь ни к чему. Да и по всем каналам одна ерунда.",
};

// The praise turns sour in the second sentence: winning each time is put down to having no rivals.
// English, German, French and Italian speak of prizes, Spanish and Portuguese of cups, and Russian
// of first places, so only two fields name the objects themselves.
constexpr Text FirstPrizeForRunningAlone = {
    .es = "Copas de primer lugar, todas. Me temo que siempre corrió solo.",
    .en = "First prizes, every one of them. I fear he always raced alone.",
    .pt = "Só taças de primeiro lugar. Receio que ele sempre tenha corrido sozinho.",
    .fr = "Rien que des premiers prix. Je crains qu'il n'ait toujours couru seul.",
    .de = "Lauter erste Preise. Ich fürchte, er ist immer allein gelaufen.",
    .it = "Solo primi premi. Temo che abbia sempre corso da solo.",
    .ru = "Сплошь первые места. Боюсь, он всегда бегал один.",
};

// Describes a row of shrinking doors, which hints that someone of the speaker's size won't get
// through. Spanish alone mentions the hotel; the other six just say "wing".
constexpr Text EachDoorIsSmaller = {
    .es = "Una puerta tras otra, cada vez más chica. Esa parte del hotel es para optimistas.",
    .en = "Door after door, each smaller than the last. That wing is for optimists.",
    .pt = "Uma porta atrás da outra, cada vez menor. Essa ala é para otimistas.",
    .fr = "Porte après porte, toujours plus petites. Cette aile est réservée aux optimistes.",
    .de = "Tür um Tür, jede kleiner als die vorige. Dieser Flügel ist für Optimisten.",
    .it = "Una porta dopo l'altra, sempre più piccole. Quell'ala è per ottimisti.",
    .ru = "Дверь за дверью, и каждая меньше прежней. Это крыло для оптимистов.",
};

// --- what to do with the rings and the remote control

constexpr Text TakeOneOff = {
    .es = "Sacar uno",
    .en = "Take one off",
    .pt = "Tirar um",
    .fr = "En retirer un",
    .de = "Einen abnehmen",
    .it = "Togline uno",
    .ru = "Снять одно",
};

// A menu label for taking control of the fox. Italian has the imperative "Guida", while Spanish,
// Portuguese, French, German and Russian use infinitives, the same split as in TakeOneOff.
constexpr Text SteerTheFox = {
    .es = "Manejar el zorro",
    .en = "Steer the fox",
    .pt = "Pilotar a raposa",
    .fr = "Piloter le renard",
    .de = "Den Fuchs lenken",
    .it = "Guida la volpe",
    .ru = "Управлять лисой",
};

// Ends what SteerTheFox begins. No translation names the fox: Spanish, Portuguese and Italian
// speak of letting go of the controls, the others simply of letting go, so the label makes sense
// only while steering.
constexpr Text LetTheFoxBe = {
    .es = "Soltar el control",
    .en = "Let go",
    .pt = "Largar o controle",
    .fr = "Lâcher prise",
    .de = "Loslassen",
    .it = "Lascia i comandi",
    .ru = "Отпустить",
};

// --- things

constexpr Text AToyFox = {
    .es = "Un zorro de peluche",
    .en = "A plush fox",
    .pt = "Uma raposa de pelúcia",
    .fr = "Un renard en peluche",
    .de = "Ein Plüschfuchs",
    .it = "Una volpe di peluche",
    .ru = "Плюшевая лиса",
};

// The owner is part of the name because another remote, Mumu's, has a caption of its own.
// Shortened to "remote control", the two could no longer be told apart.
constexpr Text TheFoxRemoteControl = {
    .es = "El control remoto del zorro",
    .en = "The fox's remote control",
    .pt = "O controle remoto da raposa",
    .fr = "La télécommande du renard",
    .de = "Die Fernbedienung für den Fuchs",
    .it = "Il telecomando della volpe",
    .ru = "Пульт от лисы",
};

// A plural without a number, so it stays true for any quantity above one. FourGoldenRings is the
// choice when the exact count matters.
constexpr Text GoldenRings = {
    .es = "Unos anillos de oro",
    .en = "Golden rings",
    .pt = "Anéis de ouro",
    .fr = "Des anneaux d'or",
    .de = "Goldene Ringe",
    .it = "Anelli d'oro",
    .ru = "Золотые кольца",
};

// The count is written out as a word inside the text and isn't computed. It is right for exactly
// four rings: with five or three, this caption would mislead, and GoldenRings would fit instead.
constexpr Text FourGoldenRings = {
    .es = "Cuatro anillos de oro",
    .en = "Four golden rings",
    .pt = "Quatro anéis de ouro",
    .fr = "Quatre anneaux d'or",
    .de = "Vier goldene Ringe",
    .it = "Quattro anelli d'oro",
    .ru = "Четыре золотых кольца",
};

// The singular form, for one ring by itself, such as one removed through TakeOneOff. A separate
// entry is needed because article, noun and adjective all change between singular and plural in
// most of these languages, as in "Un anello d'oro" against "Anelli d'oro".
constexpr Text AGoldenRing = {
    .es = "Un anillo de oro",
    .en = "A golden ring",
    .pt = "Um anel de ouro",
    .fr = "Un anneau d'or",
    .de = "Ein goldener Ring",
    .it = "Un anello d'oro",
    .ru = "Золотое кольцо",
};
