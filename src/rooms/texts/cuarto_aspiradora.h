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

constexpr Text HungUpLikeHams = {
    .es = "Botas colgadas como jamones. Por el olor, bien curadas.",
    .en = "Boots, hung up like hams. Well matured, by the smell.",
    .pt = "Botas penduradas como presuntos. Pelo cheiro, bem curadas.",
    .fr = "Des bottes suspendues comme des jambons. Bien affinées, à l'odeur.",
    .de = "Stiefel, aufgehängt wie Schinken. Dem Geruch nach gut gereift.",
    .it = "Stivali appesi come prosciutti. Ben stagionati, a giudicare dall'odore.",
    .ru = "Сапоги висят, как окорока. Судя по запаху, дозрели.",
};

constexpr Text HouseholdMachinesBreed = {
    .es = "Planchas en la paja, una tostadora empollando. No sabía que se criaban.",
    .en = "Irons in the straw, a toaster on its nest. I didn't know they bred.",
    .pt = "Ferros na palha, uma torradeira chocando. Não sabia que eles se criavam assim.",
    .fr = "Des fers dans la paille, un grille-pain qui couve. J'ignorais que ça s'élevait.",
    .de = "Bügeleisen im Stroh, ein Toaster, der brütet. Ich wusste nicht, dass man die züchtet.",
    .it = "Ferri da stiro nella paglia, un tostapane che cova. Non sapevo che si allevassero.",
    .ru = "Утюги в соломе, тостер на яйцах. Не знал, что их разводят.",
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

constexpr Text ABoardGameHouse = {
    .es = "Una casita de juego de mesa",
    .en = "A board-game house",
    .pt = "Uma casinha de jogo de tabuleiro",
    .fr = "Une maison de jeu de société",
    .de = "Ein Brettspielhäuschen",
    .it = "Una casetta da gioco da tavolo",
    .ru = "Домик из настольной игры",
};

constexpr Text ABattery = {
    .es = "Una batería",
    .en = "A battery",
    .pt = "Uma bateria",
    .fr = "Une batterie",
    .de = "Eine Batterie",
    .it = "Una batteria",
    .ru = "Батарея",
};
