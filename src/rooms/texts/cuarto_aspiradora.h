/*
 * Holds seven-language texts: first-person remarks, then short names for things. Each constant is
 * one Text filled by language code, and C++ requires designated initialisers to follow the order
 * in which the struct declares its members, so keep es, en, pt, fr, de, it, ru when adding an
 * entry. A namespace-scope constexpr has internal linkage, so several source files can include
 * this header without clashing definitions. The accented and Cyrillic letters are written directly
 * in the strings, so the file's encoding has to survive editing.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text ICannotReachIt = {
    .es = "No alcanzo. Antes tenía brazos para esto.",
    .en = "I can't reach it. I used to have the arms for that.",
    .pt = "Não alcanço. Antes eu tinha braços para isso.",
    .fr = "C'est hors de portée. Avant, j'avais les bras qu'il fallait.",
    .de = "Ich komme nicht dran. Früher hatte ich dafür die Arme.",
    .it = "Non ci arrivo. Una volta avevo le braccia adatte.",
    .ru = "Не дотянуться. Раньше у меня для этого были руки.",
};

// The joke treats boots as food left to mature, so every version ends on a curing or ripening
// word; a neutral "old" would lose it.
constexpr Text HungUpLikeHams = {
    .es = "Botas colgadas como jamones. Por el olor, bien curadas.",
    .en = "Boots, hung up like hams. Well matured, by the smell.",
    .pt = "Botas penduradas como presuntos. Pelo cheiro, bem curadas.",
    .fr = "Des bottes suspendues comme des jambons. Bien affinées, à l'odeur.",
    .de = "Stiefel, aufgehängt wie Schinken. Dem Geruch nach gut gereift.",
    .it = "Stivali appesi come prosciutti. Ben stagionati, a giudicare dall'odore.",
    .ru = "Сапоги висят, как окорока. Судя по запаху, дозрели.",
};

// Straw and nest make the appliances farm animals. The closing verb must stay a livestock word,
// such as German "züchtet" or Russian "разводят".
constexpr Text HouseholdMachinesBreed = {
    .es = "Planchas en la paja, una tostadora empollando. No sabía que se criaban.",
    .en = "Irons in the straw, a toaster on its nest. I didn't know they bred.",
    .pt = "Ferros de passar na palha, uma torradeira chocando. Não sabia que eles se criavam assim.",
    .fr = "Des fers à repasser dans la paille, un grille-pain qui couve. J'ignorais que ça s'élevait.",
    .de = "Bügeleisen im Stroh, ein Toaster, der brütet. Ich wusste nicht, dass man die züchtet.",
    .it = "Ferri da stiro nella paglia, un tostapane che cova. Non sapevo che si allevassero.",
    .ru = "Утюги в соломе, тостер на яйцах. Не знал, что их разводят.",
};

// The speaker once did the frightening himself, so the socket's scared face has to stay in the
// first sentence for the second to work.
constexpr Text ASocketWithAShockedFace = {
    .es = "Un enchufe con cara de susto. Antes eso era obra mía.",
    .en = "A socket with a shocked face. That used to be my work.",
    .pt = "Uma tomada com cara de susto. Antes isso era obra minha.",
    .fr = "Une prise à la mine effarée. Avant, c'était mon œuvre.",
    .de = "Eine Steckdose mit entsetztem Gesicht. Früher war so etwas mein Werk.",
    .it = "Una presa con la faccia spaventata. Una volta era opera mia.",
    .ru = "Розетка с испуганным лицом. Раньше это была бы моя работа.",
};

// The lamp is set against the skeleton. The resident is not named, only marked as feminine
// ("ella", "elle", "lei").
constexpr Text AStallWithItsOwnLamp = {
    .es = "Un establo para ella sola, con lámpara. A mí me dieron una celda con esqueleto.",
    .en = "A stall all to herself, with a lamp. I got a cell with a skeleton.",
    .pt = "Uma baia só para ela, com lâmpada. A mim deram uma cela com esqueleto.",
    .fr = "Une stalle pour elle toute seule, avec lampe. Moi, j'ai eu une cellule avec squelette.",
    .de = "Ein Stall für sie allein, mit Lampe. Ich bekam eine Zelle mit Skelett.",
    .it = "Un box tutto per lei, con lampada. A me hanno dato una cella con scheletro.",
    .ru = "Отдельное стойло, да ещё с лампой. А мне дали камеру со скелетом.",
};

// This says the rescue has just happened, so it is only true after it. The Russian verb is
// masculine, for a male speaker.
constexpr Text IHaveOnlyJustGotHerOut = {
    .es = "Acabo de sacarla de aquí. Ojalá alguien hiciera lo mismo por mí.",
    .en = "I've only just got her out of here. I wish somebody would do the same for me.",
    .pt = "Acabei de tirá-la daqui. Quem dera alguém fizesse o mesmo por mim.",
    .fr = "Je viens à peine de la sortir d'ici. Si seulement quelqu'un en faisait autant pour moi.",
    .de = "Ich habe sie gerade erst hier herausgeholt. Das könnte auch mal jemand für mich tun.",
    .it = "L'ho appena tirata fuori di qui. Magari qualcuno lo facesse anche per me.",
    .ru = "Я только что вызволил её отсюда. Вот бы и меня кто-нибудь вызволил.",
};

// --- things

constexpr Text Mumu = {
    .es = "Mumu",
    .en = "Mumu",
    .pt = "Mumu",
    .fr = "Mumu",
    .de = "Mumu",
    .it = "Mumù",
    .ru = "Муму",
};

// Like the other names here, it has no full stop. It opens with an indefinite article except in
// Russian, which has none.
constexpr Text ABoardGameHouse = {
    .es = "Una casita de juego de mesa",
    .en = "A board-game house",
    .pt = "Uma casinha de jogo de tabuleiro",
    .fr = "Une maison de jeu de société",
    .de = "Ein Brettspielhäuschen",
    .it = "Una casetta da gioco da tavolo",
    .ru = "Домик из настольной игры",
};

// LostToLavender2 and LostToRake3 use the same noun in all seven languages, so rename it in those
// hints too.
constexpr Text ABattery = {
    .es = "Una batería",
    .en = "A battery",
    .pt = "Uma bateria",
    .fr = "Une batterie",
    .de = "Eine Batterie",
    .it = "Una batteria",
    .ru = "Батарея",
};
