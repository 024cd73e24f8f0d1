/*
 * Covers a room watched over by Rake: what Wendral says about its hole, its goods, its note and
 * its leaves, and the names of two things to be had there. Rake's presence is the hinge, since two
 * remarks explain why something cannot simply be taken while he sits by it, and a third refuses an
 * object because he has held it. Those two stop being true once he moves away, so they must be
 * chosen by where he is. The leaf remarks depend on scenery alone.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text MumuDoesntFitThroughTheHole = {
    .es = "La idea está bien, pero la aspiradora no cabe por el agujero. Ni en ayunas.",
    .en = "A fine idea, but the vacuum won't fit through the hole. Not even on an empty stomach.",
    .pt = "A ideia é boa, mas o aspirador não passa pelo buraco. Nem em jejum.",
    .fr = "L'idée est bonne, mais l'aspirateur ne passe pas par le trou. Même à jeun.",
    .de = "Die Idee ist gut, aber der Staubsauger passt nicht durch das Loch. Nicht mal auf nüchternen Magen.",
    .it = "L'idea va bene, ma l'aspirapolvere non passa dal buco. Nemmeno a digiuno.",
    .ru = "Мысль верная, но пылесос в дыру не пролезет. Даже натощак.",
};

// Names both objects as still in place, so it fits only until one of them is taken. The obstacle
// is Rake and not the objects, which tells the player to deal with him first.
constexpr Text RakeIsAtReception = {
    .es = "Un disquete y un reflector. Los pediría prestados, pero en recepción está Rake.",
    .en = "A floppy disk and a spotlight. I'd ask to borrow them, but Rake is on reception.",
    .pt = "Um disquete e um refletor. Eu pediria emprestado, mas na recepção está o Rake.",
    .fr = "Une disquette et un projecteur. Je les emprunterais bien, mais c'est Rake qui tient la réception.",
    .de = "Eine Diskette und ein Scheinwerfer. Ich würde sie ausleihen, aber an der Rezeption sitzt Rake.",
    .it = "Un dischetto e un riflettore. Li chiederei in prestito, ma alla reception c'è Rake.",
    .ru = "Дискета и прожектор. Я бы взял их напрокат, но на выдаче сидит Рейк.",
};

// Hints at a trade: Rake sits by the note, and something he likes better might draw him off. With
// Rake gone, the paperweight comparison and the hint both lose their sense.
constexpr Text RakeSitsBesideTheNote = {
    .es = "¡Una nota! Y Rake al lado, como un pisapapeles. Tendría que ofrecerle algo mejor.",
    .en = "A note! And Rake beside it, like a paperweight. I'd have to offer him something better.",
    .pt = "Uma nota! E o Rake ao lado, feito um peso de papel. Eu teria que oferecer a ele algo melhor.",
    .fr = "Une note ! Et Rake à côté, comme un presse-papiers. Il faudrait lui offrir quelque chose de mieux.",
    .de = "Eine Notiz! Und Rake daneben, wie ein Briefbeschwerer. Ich müsste ihm etwas Besseres bieten.",
    .it = "Una pagina! E Rake accanto, come un fermacarte. Dovrei offrirgli qualcosa di meglio.",
    .ru = "Записка! А рядом Рейк, вместо пресс-папье. Надо бы предложить ему что-нибудь получше.",
};

// Does not name the object, so the text does not tie itself to one thing. The refusal is a matter
// of principle, not of ability.
constexpr Text RakeHadItInHisHands = {
    .es = "Lo tuvo Rake en las manos. Yo tengo mis principios.",
    .en = "Rake had it in his hands. I have my principles.",
    .pt = "Esteve nas mãos do Rake. Eu tenho meus princípios.",
    .fr = "Rake l'a eu entre les mains. J'ai mes principes.",
    .de = "Das hatte Rake in den Händen. Ich habe meine Grundsätze.",
    .it = "È stato in mano a Rake. Io ho i miei principi.",
    .ru = "Оно побывало в руках у Рейка. А у меня принципы.",
};

// Treats falling leaves as a service included in the price, which suits a place with a reception
// desk.
constexpr Text ItIsAlwaysAutumnHere = {
    .es = "La lámpara pierde las hojas. El otoño está incluido, entonces.",
    .en = "The chandelier is shedding its leaves. Autumn is included, then.",
    .pt = "O lustre está perdendo as folhas. O outono está incluso, então.",
    .fr = "Le lustre perd ses feuilles. L'automne est donc compris.",
    .de = "Der Kronleuchter verliert sein Laub. Der Herbst ist also inbegriffen.",
    .it = "Il lampadario perde le foglie. L'autunno è compreso, dunque.",
    .ru = "Люстра сбрасывает листья. Осень, значит, включена в стоимость.",
};

// One leaf only: the joke has it locked up for leaving the line, a phrase that means both a queue
// and good behaviour. More than one leaf behind the bars would spoil it.
constexpr Text ALeafBehindBars = {
    .es = "Una sola hoja, y tras las rejas. Se habrá salido de la fila.",
    .en = "A single leaf, behind bars. It must have stepped out of line.",
    .pt = "Uma folha só, atrás das grades. Deve ter saído da fila.",
    .fr = "Une seule feuille, derrière les barreaux. Elle a dû sortir du rang.",
    .de = "Ein einzelnes Blatt hinter Gittern. Es ist wohl aus der Reihe getanzt.",
    .it = "Una foglia sola, dietro le sbarre. Sarà uscita dalla fila.",
    .ru = "Один-единственный лист, и тот за решёткой. Видно, выбился из ряда.",
};

// --- things

constexpr Text AnOrangeDiskette = {
    .es = "Un disquete naranja",
    .en = "An orange floppy disk",
    .pt = "Um disquete laranja",
    .fr = "Une disquette orange",
    .de = "Eine orange Diskette",
    .it = "Un dischetto arancione",
    .ru = "Оранжевая дискета",
};

// Uses the same noun as RakeIsAtReception in each language, so the player can match the remark to
// the object. Keep the two in step. The diskette's name adds a colour which that remark leaves
// out; this one adds nothing.
constexpr Text ASpotlight = {
    .es = "Un reflector",
    .en = "A spotlight",
    .pt = "Um refletor",
    .fr = "Un projecteur",
    .de = "Ein Scheinwerfer",
    .it = "Un riflettore",
    .ru = "Прожектор",
};
