/*
 * Supplies what Wendral says and what two things are called, each as one compile-time constant
 * carrying the same text in seven languages. C++ requires the designators to follow the order in
 * which Text declares its fields, so keep es, en, pt, fr, de, it, ru in sequence. A language left
 * out is no language error: its field just falls back to its default. Namespace-scope constexpr
 * gives each including source file its own constant, so sharing the header causes no duplicate
 * definitions. No constant holds a condition; the caller picks the one that fits the moment.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text SomebodyFishesForBoots = {
    .es = "Agua de sobra, y alguien que pesca botas. Una jarra menos no se va a notar.",
    .en = "Plenty of water, and somebody fishing for boots. One pitcherful won't be missed.",
    .pt = "Água de sobra, e alguém pescando botas. Uma jarra a menos ninguém vai notar.",
    .fr = "De l'eau à volonté, et quelqu'un qui pêche des bottes. Un pichet de moins ne se verra pas.",
    .de = "Reichlich Wasser, und jemand, der nach Stiefeln angelt. Ein Krug weniger fällt nicht auf.",
    .it = "Acqua in abbondanza, e qualcuno che pesca stivali. Una brocca in meno non si noterà.",
    .ru = "Воды вдоволь, и кто-то удит сапоги. Одного кувшина никто не хватится.",
};

// Pronouns and adjectives agree with the pitcher's noun in each language, as in "llena" for
// "jarra" and "Er" for "Krug". Rename the pitcher to a noun of another gender and this line must
// change too.
constexpr Text ItIsFullAlready = {
    .es = "Ya está llena. Una gota más y el que se moja soy yo.",
    .en = "It's full already. One more drop, and I'm the one who gets wet.",
    .pt = "Já está cheia. Mais uma gota e quem se molha sou eu.",
    .fr = "Il est déjà plein. Une goutte de plus, et c'est moi qui suis trempé.",
    .de = "Er ist schon voll. Noch ein Tropfen, und wer nass wird, bin ich.",
    .it = "È già piena. Ancora una goccia e mi bagno io.",
    .ru = "Он уже полный. Ещё капля — и мокрым буду я.",
};

// Feeling well is a dodge from the needle, so the syringe has to come first.
constexpr Text ADoctorWhoLovesHisWork = {
    .es = "Una casa en forma de jeringa. A ese doctor le encanta su trabajo. De pronto me siento sanísimo.",
    .en = "A house shaped like a syringe. That doctor loves his work. Suddenly I feel perfectly well.",
    .pt = "Uma casa em forma de seringa. Esse doutor ama o trabalho. De repente, estou ótimo de saúde.",
    .fr = "Une maison en forme de seringue. Ce docteur adore son métier. Tout à coup, je me sens très bien.",
    .de = "Ein Haus wie eine Spritze. Der Doktor liebt seinen Beruf. Auf einmal fühle ich mich kerngesund.",
    .it = "Una casa a forma di siringa. Quel dottore adora il suo lavoro. All'improvviso sto benissimo.",
    .ru = "Дом в виде шприца. Доктор любит свою работу. А я вдруг совершенно здоров.",
};

// The hat's owner goes unnamed; only the constant's name says "his".
constexpr Text EvenTheCloudsWearHisHat = {
    .es = "Esa nube lleva sombrero de copa. Aquí hasta el clima es vanidoso.",
    .en = "That cloud is wearing a top hat. Even the weather is vain here.",
    .pt = "Aquela nuvem está de cartola. Aqui até o tempo é vaidoso.",
    .fr = "Ce nuage porte un haut-de-forme. Ici, même la météo est vaniteuse.",
    .de = "Die Wolke da trägt Zylinder. Hier ist sogar das Wetter eitel.",
    .it = "Quella nuvola porta il cilindro. Qui è vanitoso perfino il tempo.",
    .ru = "На той туче цилиндр. Здесь даже погода тщеславная.",
};

// A bolt in a triangle is the usual sign for electrical danger, which is what makes it a warning
// to guests.
constexpr Text AHouseThatWarnsItsGuests = {
    .es = "Un rayo en un triángulo. Por fin una casa que avisa a sus huéspedes.",
    .en = "A lightning bolt in a triangle. At last, a house that warns its guests.",
    .pt = "Um raio num triângulo. Enfim uma casa que avisa os hóspedes.",
    .fr = "Un éclair dans un triangle. Enfin une maison qui prévient ses clients.",
    .de = "Ein Blitz im Dreieck. Endlich ein Haus, das seine Gäste warnt.",
    .it = "Un fulmine in un triangolo. Finalmente una casa che avvisa gli ospiti.",
    .ru = "Молния в треугольнике. Наконец-то дом, где гостей предупреждают.",
};

// --- things

constexpr Text APitcherOfWater = {
    .es = "Una jarra con agua",
    .en = "A pitcher of water",
    .pt = "Uma jarra com água",
    .fr = "Un pichet d'eau",
    .de = "Ein Krug Wasser",
    .it = "Una brocca d'acqua",
    .ru = "Кувшин с водой",
};

// Names of things are bare noun phrases without a full stop, with an article where the language
// has one; spoken lines are whole remarks.
constexpr Text ALightningRod = {
    .es = "Un pararrayos",
    .en = "A lightning rod",
    .pt = "Um para-raios",
    .fr = "Un paratonnerre",
    .de = "Ein Blitzableiter",
    .it = "Un parafulmine",
    .ru = "Громоотвод",
};
