#pragma once

#include "rooms/script.h"

// --- the businessman: every word has its price

constexpr Text ForYouGoodEvening = {
    .es = "Para ti, buenas noches. A mitad de precio.",
    .en = "For you: good evening. Half price.",
    .pt = "Para você, boa noite. Pela metade do preço.",
    .fr = "Pour toi : bonsoir. À moitié prix.",
    .de = "Für dich: guten Abend. Zum halben Preis.",
    .it = "Per te: buonasera. A metà prezzo.",
    .ru = "Для тебя — добрый вечер. За полцены.",
};

constexpr Text ForYouTwoObjects = {
    .es = "Para ti, sí: un par de objetos valiosísimos.",
    .en = "For you, yes: a couple of very valuable objects.",
    .pt = "Para você, sim: um par de objetos valiosíssimos.",
    .fr = "Pour toi, oui : deux objets de très grande valeur.",
    .de = "Für dich, ja: zwei äußerst wertvolle Stücke.",
    .it = "Per te, sì: un paio di oggetti preziosissimi.",
    .ru = "Для тебя — да: пара очень ценных вещиц.",
};

constexpr Text ForYouTwoMasks = {
    .es = "Para ti, dos máscaras muy antiguas. Casi nuevas.",
    .en = "For you, two very old masks. As good as new.",
    .pt = "Para você, duas máscaras muito antigas. Quase novas.",
    .fr = "Pour toi, deux masques très anciens. Presque neufs.",
    .de = "Für dich zwei sehr alte Masken. So gut wie neu.",
    .it = "Per te, due maschere antichissime. Quasi nuove.",
    .ru = "Для тебя — две старинные маски. Почти новые.",
};

constexpr Text ForYouATrade = {
    .es = "Para ti, y solo hoy: no regalo nada, pero podría hacer un trueque.",
    .en = "For you, and today only: I give nothing away, but I might trade.",
    .pt = "Para você, e só hoje: não dou nada, mas poderia fazer uma troca.",
    .fr = "Pour toi, et aujourd'hui seulement : je ne donne rien, mais un échange, pourquoi pas ?",
    .de = "Für dich, und nur heute: Ich verschenke nichts, aber ich könnte tauschen.",
    .it = "Per te, e solo oggi: non regalo niente, ma potrei fare uno scambio.",
    .ru = "Для тебя и только сегодня: я ничего не дарю, но могу обменять.",
};

constexpr Text ForYouFourRings = {
    .es = "Para ti, precio de amigo: cuatro anillos de oro, como los del videojuego de Zonic. Los quiero desde hace años.",
    .en = "For you, only four golden rings, like those in the Zonic video game. I've wanted them for years.",
    .pt = "Para você, preço de amigo: quatro anéis de ouro, como os do videogame do Zonic. Quero há anos.",
    .fr = "Pour toi, ce sera quatre anneaux d'or, comme ceux du jeu vidéo de Zonic. J'en rêve depuis des années.",
    .de = "Für dich zum Freundschaftspreis: vier goldene Ringe, wie die aus dem Zonic-Videospiel. Die will ich seit Jahren.",
    .it = "Per te, prezzo da amico: quattro anelli d'oro, come quelli del videogioco di Zonic. Li voglio da anni.",
    .ru = "Для тебя — цена как для друга: четыре золотых кольца, как в видеоигре про Зоника. Мечтаю о них уже много лет.",
};

constexpr Text ForYouIAmDelighted = {
    .es = "¡Para ti, mi mejor sonrisa! ¡Justo lo que buscaba!",
    .en = "For you, my best smile! Just what I was looking for!",
    .pt = "Para você, o meu melhor sorriso! Era o que eu procurava!",
    .fr = "Pour toi, mon plus beau sourire ! Exactement ce que je cherchais !",
    .de = "Für dich mein schönstes Lächeln! Genau das habe ich gesucht!",
    .it = "Per te, il mio sorriso migliore! Proprio quello che cercavo!",
    .ru = "Для тебя — моя лучшая улыбка! Как раз то, что я искал!",
};

constexpr Text TheMasksAreYours = {
    .es = "Las máscaras son tuyas. Sin devoluciones.",
    .en = "The masks are yours. No refunds.",
    .pt = "As máscaras são suas. Sem devolução.",
    .fr = "Les masques sont à toi. Ni repris ni échangés.",
    .de = "Die Masken gehören dir. Umtausch ausgeschlossen.",
    .it = "Le maschere sono tue. Non si accettano resi.",
    .ru = "Маски твои. Возврату не подлежат.",
};

// --- Wendral

constexpr Text GoodEveningAllTheseFaces = {
    .es = "Buenas noches. Cuántas caras. Y ninguna conocida.",
    .en = "Good evening. So many faces. And nobody I know.",
    .pt = "Boa noite. Quantas caras. E nenhuma conhecida.",
    .fr = "Bonsoir. Que de visages. Et aucun que je connaisse.",
    .de = "Guten Abend. So viele Gesichter. Und keins, das ich kenne.",
    .it = "Buonasera. Quante facce. E nessuna che conosca.",
    .ru = "Добрый вечер. Сколько лиц. И ни одного знакомого.",
};

constexpr Text AnythingUsefulToGiveAway = {
    .es = "¿No tendrás algún objeto útil que regalar?",
    .en = "Would you happen to have something useful to give away?",
    .pt = "Você não teria algum objeto útil para dar?",
    .fr = "Tu n'aurais pas un objet utile à donner ?",
    .de = "Hast du zufällig etwas Nützliches zu verschenken?",
    .it = "Non avresti per caso un oggetto utile da regalare?",
    .ru = "У тебя не найдётся чего-нибудь полезного в подарок?",
};

constexpr Text WhichOnes = {
    .es = "¿Cuáles?",
    .en = "Such as?",
    .pt = "Quais?",
    .fr = "Lesquels ?",
    .de = "Welche denn?",
    .it = "Quali?",
    .ru = "Какие?",
};

constexpr Text ICouldUseANewFace = {
    .es = "¡Estupendo! Una cara nueva me vendría bien.",
    .en = "Wonderful! I could do with a new face.",
    .pt = "Que maravilha! Uma cara nova me cairia bem.",
    .fr = "Formidable ! Un nouveau visage, ça me changerait.",
    .de = "Wunderbar! Ein neues Gesicht könnte ich brauchen.",
    .it = "Magnifico! Una faccia nuova mi farebbe comodo.",
    .ru = "Чудесно! Новое лицо мне не помешает.",
};

constexpr Text WhatDoYouWantInExchange = {
    .es = "¿Y qué quieres a cambio?",
    .en = "And what do you want in exchange?",
    .pt = "E o que você quer em troca?",
    .fr = "Et que veux-tu en échange ?",
    .de = "Und was willst du dafür?",
    .it = "E che cosa vuoi in cambio?",
    .ru = "А что ты хочешь взамен?",
};

constexpr Text FourRingsUnderstood = {
    .es = "Cuatro anillos de oro... Entendido. Hay bodas que salen más baratas.",
    .en = "Four golden rings... Understood. I've been to cheaper weddings.",
    .pt = "Quatro anéis de ouro... Entendido. Há casamentos mais baratos.",
    .fr = "Quatre anneaux d'or... Compris. Il y a des mariages moins chers.",
    .de = "Vier goldene Ringe ... Verstanden. Manche Hochzeit kommt billiger.",
    .it = "Quattro anelli d'oro... Capito. Ci sono matrimoni più economici.",
    .ru = "Четыре золотых кольца... Ясно. Бывают свадьбы и подешевле.",
};

constexpr Text WhyWouldIGiveRings = {
    .es = "¿Y por qué le daría anillos? Apenas lo conozco.",
    .en = "Why would I give him rings? I hardly know him.",
    .pt = "E por que eu daria anéis a ele? Mal o conheço.",
    .fr = "Pourquoi lui offrir des anneaux ? Je le connais à peine.",
    .de = "Warum sollte ich ihm Ringe schenken? Ich kenne ihn kaum.",
    .it = "E perché dovrei dargli degli anelli? Lo conosco appena.",
    .ru = "С чего мне дарить ему кольца? Мы едва знакомы.",
};

constexpr Text FourRingsForTwoMasks = {
    .es = "Cuatro anillos de oro por las dos máscaras. ¿Trato hecho?",
    .en = "Four golden rings for the two masks. Deal?",
    .pt = "Quatro anéis de ouro pelas duas máscaras. Fechado?",
    .fr = "Quatre anneaux d'or contre les deux masques. Marché conclu ?",
    .de = "Vier goldene Ringe für die zwei Masken. Abgemacht?",
    .it = "Quattro anelli d'oro per le due maschere. Affare fatto?",
    .ru = "Четыре золотых кольца за две маски. По рукам?",
};

constexpr Text APleasureDoingBusiness = {
    .es = "Un placer hacer negocios contigo.",
    .en = "A pleasure doing business with you.",
    .pt = "Um prazer fazer negócio com você.",
    .fr = "Ravi d'avoir fait affaire avec toi.",
    .de = "Es war mir ein Vergnügen, mit dir Geschäfte zu machen.",
    .it = "Un piacere fare affari con te.",
    .ru = "Приятно иметь с тобой дело.",
};

constexpr Text HalfANose = {
    .es = "Quiere cuatro anillos, no uno. Por uno me daría media nariz, como mucho.",
    .en = "He wants four rings, not one. For one I'd get half a nose at most.",
    .pt = "Ele quer quatro anéis, não um. Por um eu ganharia, no máximo, meio nariz.",
    .fr = "Il veut quatre anneaux, pas un. Pour un seul, j'aurais tout au plus un demi-nez.",
    .de = "Er will vier Ringe, nicht einen. Für einen bekäme ich höchstens eine halbe Nase.",
    .it = "Vuole quattro anelli, non uno. Per uno mi darebbe al massimo mezzo naso.",
    .ru = "Ему нужны четыре кольца, а не одно. За одно я получу разве что половину носа.",
};

constexpr Text HeToldMeHisPrice = {
    .es = "Ya me dijo lo que quiere: cuatro anillos de oro.",
    .en = "He's told me his price already: four golden rings.",
    .pt = "Ele já me disse o que quer: quatro anéis de ouro.",
    .fr = "Il m'a déjà dit son prix : quatre anneaux d'or.",
    .de = "Seinen Preis kenne ich schon: vier goldene Ringe.",
    .it = "Mi ha già detto il suo prezzo: quattro anelli d'oro.",
    .ru = "Свою цену он уже назвал: четыре золотых кольца.",
};

constexpr Text HeAskedForOnlyFour = {
    .es = "Pidió solo cuatro. No pienso dejarle propina.",
    .en = "He asked for only four. I'm not leaving a tip.",
    .pt = "Ele pediu só quatro. Não vou deixar gorjeta.",
    .fr = "Il n'en a demandé que quatre. Pas question de laisser un pourboire.",
    .de = "Er wollte nur vier. Trinkgeld gibt es nicht.",
    .it = "Ne ha chiesti solo quattro. La mancia non gliela lascio.",
    .ru = "Он просил только четыре. Чаевых не будет.",
};

constexpr Text FourFeetAndAHoof = {
    .es = "Cuatro pies y una pezuña en el probador. Yo espero afuera.",
    .en = "Four feet and a hoof in the fitting room. I'll wait out here.",
    .pt = "Quatro pés e um casco no provador. Eu espero aqui fora.",
    .fr = "Quatre pieds et un sabot dans la cabine. J'attendrai dehors.",
    .de = "Vier Füße und ein Huf in der Umkleide. Ich warte draußen.",
    .it = "Quattro piedi e uno zoccolo nel camerino. Aspetto qui fuori.",
    .ru = "Четыре ноги и копыто в примерочной. Я подожду снаружи.",
};

constexpr Text AFaceForEveryOccasion = {
    .es = "Una cara para cada ocasión. La mía es de pocos amigos.",
    .en = "A face for every occasion. Mine is the one for bad bookings.",
    .pt = "Uma cara para cada ocasião. A minha é a de reserva errada.",
    .fr = "Un visage pour chaque occasion. Le mien, c'est celui des mauvaises réservations.",
    .de = "Für jeden Anlass ein Gesicht. Meins ist das für Fehlbuchungen.",
    .it = "Una faccia per ogni occasione. La mia è quella da prenotazione sbagliata.",
    .ru = "Лицо на каждый случай. Моё — для неудачного бронирования.",
};

constexpr Text ThatPatternIsMySize = {
    .es = "Un molde para la próxima cara. Parece de mi talla. No me gusta.",
    .en = "A pattern for the next face. It looks like my size. I don't care for that.",
    .pt = "Um molde para a próxima cara. Parece do meu tamanho. Não gostei.",
    .fr = "Un patron pour le prochain visage. On dirait ma taille. Ça ne me plaît pas.",
    .de = "Ein Schnittmuster fürs nächste Gesicht. Es sieht nach meiner Größe aus. Das gefällt mir nicht.",
    .it = "Un cartamodello per la prossima faccia. Sembra la mia taglia. Non mi piace.",
    .ru = "Выкройка для следующего лица. Похоже, мой размер. Мне это не нравится.",
};

constexpr Text HeIsCountingTheRings = {
    .es = "Sigue contando los anillos. Cada vez le dan cuatro, y cada vez se alegra.",
    .en = "He's still counting the rings. Each time there are four, and each time he's delighted.",
    .pt = "Ele ainda está contando os anéis. Sempre dá quatro, e ele sempre se alegra.",
    .fr = "Il compte encore les anneaux. À chaque fois il y en a quatre, à chaque fois il est ravi.",
    .de = "Er zählt immer noch die Ringe. Jedes Mal sind es vier, und jedes Mal freut er sich.",
    .it = "Sta ancora contando gli anelli. Ogni volta sono quattro, e ogni volta è felice.",
    .ru = "Он всё считает кольца. Каждый раз четыре, и каждый раз он рад.",
};

// --- people

constexpr Text ABusinessman = {
    .es = "Un hombre de negocios",
    .en = "A businessman",
    .pt = "Um homem de negócios",
    .fr = "Un homme d'affaires",
    .de = "Ein Geschäftsmann",
    .it = "Un uomo d'affari",
    .ru = "Делец",
};
