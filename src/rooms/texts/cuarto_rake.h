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

constexpr Text RakeHadItInHisHands = {
    .es = "Lo tuvo Rake en las manos. Yo tengo mis principios.",
    .en = "Rake had it in his hands. I have my principles.",
    .pt = "Esteve nas mãos do Rake. Eu tenho meus princípios.",
    .fr = "Rake l'a eu entre les mains. J'ai mes principes.",
    .de = "Das hatte Rake in den Händen. Ich habe meine Grundsätze.",
    .it = "È stato in mano a Rake. Io ho i miei principi.",
    .ru = "Оно побывало в руках у Рейка. А у меня принципы.",
};

// --- things

constexpr Text ADiskette = {
    .es = "Un disquete",
    .en = "A floppy disk",
    .pt = "Um disquete",
    .fr = "Une disquette",
    .de = "Eine Diskette",
    .it = "Un dischetto",
    .ru = "Дискета",
};

constexpr Text ASpotlight = {
    .es = "Un reflector",
    .en = "A spotlight",
    .pt = "Um refletor",
    .fr = "Un projecteur",
    .de = "Ein Scheinwerfer",
    .it = "Un riflettore",
    .ru = "Прожектор",
};
