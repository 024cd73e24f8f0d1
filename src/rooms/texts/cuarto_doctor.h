#pragma once

#include "rooms/script.h"

// --- things and people

constexpr Text AScientist = {
    .es = "Un científico",
    .en = "A scientist",
    .pt = "Um cientista",
    .fr = "Un scientifique",
    .de = "Ein Wissenschaftler",
    .it = "Uno scienziato",
    .ru = "Ученый",
};

constexpr Text AMatchstick = {
    .es = "Un palito de fósforo",
    .en = "A matchstick",
    .pt = "Um palito de fósforo",
    .fr = "Une allumette",
    .de = "Ein Streichholz",
    .it = "Un fiammifero",
    .ru = "Спичка",
};

constexpr Text AComputerCable = {
    .es = "Cable para computadora",
    .en = "A computer cable",
    .pt = "Um cabo de computador",
    .fr = "Câble d'ordinateur",
    .de = "Ein Computerkabel",
    .it = "Un cavo per computer",
    .ru = "Компьютерный кабель",
};
