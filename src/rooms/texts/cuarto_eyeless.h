#pragma once

#include "rooms/script.h"

// --- Eyeless

constexpr Text ShhIWasWaitingForYou = {
    .es = "Shh... Wendral Guy. Te oigo desde hace tres habitaciones. Te estaba esperando.",
    .en = "Shh... Wendral Guy. I heard you three rooms ago. I've been waiting for you.",
    .pt = "Psiu... Wendral Guy. Estou ouvindo você há três salas. Estava te esperando.",
    .fr = "Chut... Wendral Guy. Je t'entends depuis trois pièces. Je t'attendais.",
    .de = "Pst ... Wendral Guy. Ich höre dich seit drei Zimmern. Ich habe auf dich gewartet.",
    .it = "Sst... Wendral Guy. Ti sento da tre stanze. Ti stavo aspettando.",
    .ru = "Тсс... Уэндрал Гай. Я слышу тебя уже три комнаты. Я тебя ждал.",
};

constexpr Text ShhWhatIsThatMusic = {
    .es = "Shh... ¿Qué es esa música? Voy a ver. Es un decir.",
    .en = "Shh... What's that music? I'll go and see. In a manner of speaking.",
    .pt = "Psiu... Que música é essa? Vou ver. É modo de dizer.",
    .fr = "Chut... C'est quoi, cette musique ? Je vais voir. Façon de parler.",
    .de = "Pst ... Was ist das für Musik? Ich sehe mal nach. Sozusagen.",
    .it = "Sst... Che cos'è questa musica? Vado a vedere. Si fa per dire.",
    .ru = "Тсс... Что это за музыка? Пойду посмотрю. Так сказать.",
};

// --- Wendral

constexpr Text NotAllTheRingsAtOnce = {
    .es = "Buena idea, pero no debo lanzarlos todos. Para pedir la mano basta uno.",
    .en = "A good idea, but I mustn't throw them all. For a proposal, one is enough.",
    .pt = "Boa ideia, mas não devo jogar todos. Para um pedido de casamento, basta um.",
    .fr = "Bonne idée, mais je ne dois pas tous les lancer. Pour une demande en mariage, un seul suffit.",
    .de = "Gute Idee, aber ich darf nicht alle werfen. Für einen Heiratsantrag reicht einer.",
    .it = "Buona idea, ma non devo lanciarli tutti. Per una proposta ne basta uno.",
    .ru = "Мысль хорошая, но бросать все кольца нельзя. Чтобы сделать предложение, хватит и одного.",
};

constexpr Text EvenMyThoughtsShouldWhisper = {
    .es = "La pared está llena de trompetillas para oír mejor. Aquí hasta mis pensamientos deberían susurrar.",
    .en = "Ear trumpets all over the wall. In here, even my thoughts should whisper.",
    .pt = "Cornetas acústicas pela parede toda. Aqui até meus pensamentos deveriam sussurrar.",
    .fr = "Des cornets acoustiques partout au mur. Ici, même mes pensées devraient chuchoter.",
    .de = "Hörrohre an der ganzen Wand. Hier sollten sogar meine Gedanken flüstern.",
    .it = "Cornetti acustici su tutta la parete. Qui perfino i miei pensieri dovrebbero sussurrare.",
    .ru = "Слуховые рожки по всей стене. Здесь даже думать лучше шёпотом.",
};

constexpr Text HisPortraitHangsUpsideDown = {
    .es = "Su retrato está de cabeza. No se ha dado cuenta.",
    .en = "His portrait hangs upside down. He hasn't noticed.",
    .pt = "O retrato dele está de cabeça para baixo. Ele não notou.",
    .fr = "Son portrait est accroché à l'envers. Il n'a rien remarqué.",
    .de = "Sein Porträt hängt verkehrt herum. Ihm ist es nicht aufgefallen.",
    .it = "Il suo ritratto è appeso al contrario. Non se n'è accorto.",
    .ru = "Его портрет висит вверх ногами. Хозяин не заметил.",
};

constexpr Text TheyHaveGaggedTheBell = {
    .es = "Amordazaron la campana. Debía de saber algo.",
    .en = "They've gagged the bell. It must have known something.",
    .pt = "Amordaçaram o sino. Ele devia saber de alguma coisa.",
    .fr = "On a bâillonné la cloche. Elle devait savoir quelque chose.",
    .de = "Sie haben die Glocke geknebelt. Die wusste wohl zu viel.",
    .it = "Hanno imbavagliato la campana. Doveva sapere qualcosa.",
    .ru = "Колоколу заткнули рот. Видимо, он что-то знал.",
};

constexpr Text AMetronomeWithEarmuffs = {
    .es = "Un metrónomo con orejeras. No soporta su propio ritmo.",
    .en = "A metronome with earmuffs. It can't stand its own beat.",
    .pt = "Um metrônomo com protetor de ouvido. Não aguenta o próprio ritmo.",
    .fr = "Un métronome avec un casque. Il ne supporte pas son propre rythme.",
    .de = "Ein Metronom mit Ohrenschützern. Es kann seinen eigenen Takt nicht hören.",
    .it = "Un metronomo con il paraorecchie. Non sopporta il proprio ritmo.",
    .ru = "Метроном в наушниках. Сам себя слышать не может.",
};

// --- things

constexpr Text AHamster = {
    .es = "Un hámster",
    .en = "A hamster",
    .pt = "Um hamster",
    .fr = "Un hamster",
    .de = "Ein Hamster",
    .it = "Un criceto",
    .ru = "Хомяк",
};
