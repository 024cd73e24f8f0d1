/*
 * Holds both sides of a talk between Wendral and a sad mouse with a bomb, then refusals, remarks
 * on the scenery, and names for the mouse and the bomb. Questions and answers stand in separate
 * sections and nothing in the data links them, so the code that shows them has to pair them up.
 * The mouse opens each of its lines with a tick-tock, which TickThatIsMyHeart finally turns from
 * the bomb's sound into a heartbeat. French treats the mouse as feminine, after "souris", while
 * the other languages that mark it use masculine forms.
 */
#pragma once

#include "rooms/script.h"

// --- the mouse: a bomb that talks, it ticks

constexpr Text TickNoMatchesNoBoom = {
    .es = "Tic, tac... ¿tic? Se acabaron los fósforos. Sin fósforo no hay bum. Y yo que no tenía otro plan para hoy.",
    .en = "Tick, tock... tick? I'm out of matches. No match, no boom. And I had no other plans for tonight.",
    .pt = "Tique, taque... tique? Acabaram os fósforos. Sem fósforo, nada de bum. E eu não tinha outro plano para hoje.",
    .fr = "Tic, tac... tic ? Plus d'allumettes. Sans allumette, pas de boum. Et moi qui n'avais rien d'autre de prévu ce soir.",
    .de = "Tick, tack ... tick? Die Streichhölzer sind alle. Ohne Streichholz kein Bumm. Und sonst hatte ich heute Abend nichts vor.",
    .it = "Tic, tac... tic? Sono finiti i fiammiferi. Niente fiammifero, niente bum. E dire che stasera non avevo altri programmi.",
    .ru = "Тик-так... тик? Спички кончились. Нет спички — нет и бабаха. А других планов на вечер у меня не было.",
};

// Replies to ImTheOneYouTriedToBlowUp and takes up the verb of that greeting in all seven
// languages, such as "blow up" or "in die Luft jagen". Reword one and the other has to follow.
constexpr Text TickHello = {
    .es = "Tic, tac. Hola. No fue nada personal: habría volado a cualquiera.",
    .en = "Tick, tock. Hello. It was nothing personal. I'd have blown up anybody.",
    .pt = "Tique, taque. Oi. Não foi nada pessoal: eu teria explodido qualquer um.",
    .fr = "Tic, tac. Salut. Rien de personnel : j'aurais fait sauter n'importe qui.",
    .de = "Tick, tack. Hallo. War nicht persönlich gemeint: Ich hätte jeden in die Luft gejagt.",
    .it = "Tic, tac. Ciao. Niente di personale: avrei fatto saltare in aria chiunque.",
    .ru = "Тик-так. Привет. Ничего личного: я бы взорвал кого угодно.",
};

// Replies to WhyExplosions and moves the talk from bombs to sadness. The boom that
// TickNoMatchesNoBoom used for the bomb now belongs to the mouse's chest, which prepares the
// heartbeat in TickThatIsMyHeart. The dots in the ticking slow it down to match the mood, where
// calmer lines use a comma.
constexpr Text TickNothingGoesBoom = {
    .es = "Tic... tac. Estoy deprimido. Me levanto, prendo un fósforo, me acuesto. Y aquí dentro, en el pecho, ya nada hace bum.",
    .en = "Tick... tock. I'm depressed. I get up, I light a match, I go to bed. And in here, in my chest, nothing goes boom any more.",
    .pt = "Tique... taque. Estou deprimido. Levanto, acendo um fósforo, vou dormir. E aqui dentro, no peito, nada mais faz bum.",
    .fr = "Tic... tac. Je déprime. Je me lève, je craque une allumette, je me couche. Et là-dedans, dans ma poitrine, plus rien ne fait boum.",
    .de = "Tick ... tack. Ich bin deprimiert. Ich stehe auf, zünde ein Streichholz an, gehe schlafen. Und hier drin, in der Brust, macht nichts mehr bumm.",
    .it = "Tic... tac. Sono depresso. Mi alzo, accendo un fiammifero, vado a letto. E qui dentro, nel petto, niente fa più bum.",
    .ru = "Тик... так. У меня депрессия. Встаю, зажигаю спичку, ложусь спать. А тут, в груди, больше ничего не бабахает.",
};

// Replies to MaybeICanHelp with doubt and not with a refusal, so a later gift still makes sense.
// The firecracker is the mouse's own example of joy that doesn't last.
constexpr Text TickIDoubtIt = {
    .es = "Tic, tac. Lo dudo. Lo último que me alegró fue un petardo, y duró poco.",
    .en = "Tick, tock. I doubt it. The last thing that cheered me up was a firecracker, and it didn't stay long.",
    .pt = "Tique, taque. Duvido. A última coisa que me animou foi uma bombinha, e durou pouco.",
    .fr = "Tic, tac. J'en doute. La dernière chose qui m'a réjoui, c'était un pétard. Il n'est pas resté longtemps.",
    .de = "Tick, tack. Das bezweifle ich. Das Letzte, was mich aufgeheitert hat, war ein Knallfrosch, und der blieb nicht lange.",
    .it = "Tic, tac. Ne dubito. L'ultima cosa che mi ha tirato su è stato un petardo, ed è durato poco.",
    .ru = "Тик-так. Сомневаюсь. В последний раз меня порадовала петарда, и то ненадолго.",
};

// Refuses the request in WouldYouLendMeTheBomb and gives the reason: a sad mouse needs something
// to hug. That is the hint, since something better to hold could take the bomb's place. Russian
// turns it round: one must hug somebody, even if it is only a bomb.
constexpr Text TickIGiveNothingAway = {
    .es = "Tic, tac. No regalo nada. Cuando uno anda tan triste, necesita una bomba a la que abrazarse.",
    .en = "Tick, tock. I give nothing away. When you're as sad as I am, you need a bomb to hug.",
    .pt = "Tique, taque. Não dou nada. Quem anda triste assim precisa de uma bomba para abraçar.",
    .fr = "Tic, tac. Je ne donne rien. Quand on est aussi triste, il faut bien une bombe à serrer dans ses bras.",
    .de = "Tick, tack. Ich gebe nichts her. Wer so traurig ist wie ich, braucht eine Bombe zum Kuscheln.",
    .it = "Tic, tac. Non regalo niente. Quando si è tristi come me, serve una bomba da abbracciare.",
    .ru = "Тик-так. Ничего не отдам. Когда так грустно, надо кого-то обнимать. Хотя бы бомбу.",
};

// Rejects a soft gift on two counts: it doesn't tick, and it isn't "her". Who she is stays open
// until TickThatIsMyHeart gives the name, so no translation should put the name here.
constexpr Text TickItIsSoftButNotHer = {
    .es = "Tic... tac. Muy suave. Pero no hace tic, y no es ella.",
    .en = "Tick... tock. Very soft. But it doesn't tick, and it isn't her.",
    .pt = "Tique... taque. Muito fofo. Mas não faz tique, e não é ela.",
    .fr = "Tic... tac. C'est tout doux. Mais ça ne fait pas tic, et ce n'est pas elle.",
    .de = "Tick ... tack. Schön weich. Aber es tickt nicht, und es ist nicht sie.",
    .it = "Tic... tac. Morbido, sì. Ma non fa tic, e non è lei.",
    .ru = "Тик... так. Мягко. Но не тикает. И это не она.",
};

// The turning point, and the first line to name Minye. The ticking runs three times without a
// pause, twice in Portuguese, and then proves to be the heart and not the bomb. This fulfils what
// Wendral offers in MaybeICanHelp.
constexpr Text TickThatIsMyHeart = {
    .es = "¡Tic, tac, tic, tac, tic, tac! ¡Minye! ¡El retrato de mi Minye! ¿Oyes eso? No es la bomba. ¡Es mi corazón!",
    .en = "Tick, tock, tick, tock, tick, tock! Minye! A portrait of my Minye! Do you hear that? That's not the bomb. That's my heart!",
    .pt = "Tique, taque, tique, taque! Minye! O retrato da minha Minye! Está ouvindo? Não é a bomba. É o meu coração!",
    .fr = "Tic, tac, tic, tac, tic, tac ! Minye ! Le portrait de ma Minye ! Tu entends ? Ce n'est pas la bombe. C'est mon cœur !",
    .de = "Tick, tack, tick, tack, tick, tack! Minye! Ein Bild von meiner Minye! Hörst du das? Das ist nicht die Bombe. Das ist mein Herz!",
    .it = "Tic, tac, tic, tac, tic, tac! Minye! Il ritratto della mia Minye! Lo senti? Non è la bomba. È il mio cuore!",
    .ru = "Тик-так, тик-так, тик-так! Минье! Портрет моей Минье! Слышишь? Это не бомба. Это моё сердце!",
};

// --- Wendral

constexpr Text ImTheOneYouTriedToBlowUp = {
    .es = "Buenas noches. Soy el que querías volar por los aires.",
    .en = "Good evening. I'm the one you were trying to blow up.",
    .pt = "Boa noite. Eu sou aquele que você queria explodir.",
    .fr = "Bonsoir. C'est moi que tu voulais faire sauter.",
    .de = "Guten Abend. Ich bin der, den du in die Luft jagen wolltest.",
    .it = "Buonasera. Sono quello che volevi far saltare in aria.",
    .ru = "Добрый вечер. Это меня ты хотел взорвать.",
};

// Leads to TickNothingGoesBoom. Wendral uses the familiar form of address here, tu, du or ты, as
// in his other lines to the mouse; a single polite form would sound like a different speaker.
constexpr Text WhyExplosions = {
    .es = "¿Por qué te gustan tanto las explosiones?",
    .en = "Why are you so keen on explosions?",
    .pt = "Por que você gosta tanto de explosões?",
    .fr = "Pourquoi aimes-tu tant les explosions ?",
    .de = "Warum magst du Explosionen so gern?",
    .it = "Perché ti piacciono tanto le esplosioni?",
    .ru = "Почему ты так любишь взрывы?",
};

// A plain request without a joke, answered by TickIGiveNothingAway. Russian has the accusative
// "бомбу" here, so the name in ABomb could not be pasted into the sentence.
constexpr Text WouldYouLendMeTheBomb = {
    .es = "¿Me prestas la bomba?",
    .en = "Would you lend me the bomb?",
    .pt = "Você me empresta a bomba?",
    .fr = "Tu me prêtes la bombe ?",
    .de = "Leihst du mir die Bombe?",
    .it = "Mi presti la bomba?",
    .ru = "Одолжишь мне бомбу?",
};

// Works in two senses: Wendral makes hearts race through fright, while the mouse needs its heart
// to beat for joy. TickIDoubtIt answers it, and GladItWorked returns to the same joke at the end.
constexpr Text MaybeICanHelp = {
    .es = "Tal vez yo pueda ayudar. Hacer latir corazones siempre fue lo mío.",
    .en = "Maybe I can help. Making hearts beat faster has always been my line of work.",
    .pt = "Talvez eu possa ajudar. Fazer corações dispararem sempre foi o meu ofício.",
    .fr = "Je peux peut-être t'aider. Faire battre les cœurs, ça a toujours été mon métier.",
    .de = "Vielleicht kann ich helfen. Herzen schneller schlagen zu lassen, ist mein Beruf.",
    .it = "Forse posso aiutarti. Far battere forte i cuori è sempre stato il mio mestiere.",
    .ru = "Может, я помогу. Заставлять сердца биться чаще — моя профессия.",
};

// Holds back a gift offered too early and tells the player to talk to the mouse first. French says
// "elle" for the mouse. Portuguese and Russian split the long sentence: a bad review is all there
// is for now, and the talk comes next.
constexpr Text FirstWeNeedToTalk = {
    .es = "¿Regalarle algo? Quiso volarme por los aires. Antes de darle algo más que una mala reseña, tenemos que hablar.",
    .en = "Give him something? He tried to blow me up. Before he gets more than a bad review, we need to talk.",
    .pt = "Dar algo a ele? Ele quis me explodir. Por enquanto, só uma avaliação ruim. Primeiro, precisamos conversar.",
    .fr = "Lui offrir quelque chose ? Elle a voulu me faire sauter. Avant qu'elle ait mieux qu'un mauvais avis, il faut qu'on parle.",
    .de = "Ihm etwas schenken? Er wollte mich in die Luft jagen. Bevor er mehr bekommt als eine schlechte Bewertung, müssen wir reden.",
    .it = "Regalargli qualcosa? Voleva farmi saltare in aria. Prima di dargli più di una brutta recensione, dobbiamo parlare.",
    .ru = "Подарить ему что-то? Он хотел меня взорвать. Пока с меня только плохой отзыв. Сначала поговорим.",
};

// Presumes that Wendral has already blown out three matches, so it would be untrue if shown before
// that. TickNoMatchesNoBoom supplies the unspoken reason for refusing: without a match, the bomb
// can't go off.
constexpr Text NotMyBirthday = {
    .es = "¿Darle un fósforo? Ya le apagué tres. Y ni siquiera era mi cumpleaños.",
    .en = "Give him a match? I've blown out three already. And it wasn't even my birthday.",
    .pt = "Dar um fósforo a ele? Já apaguei três. E nem era meu aniversário.",
    .fr = "Lui donner une allumette ? J'en ai déjà soufflé trois. Et ce n'était même pas mon anniversaire.",
    .de = "Ihm ein Streichholz geben? Drei habe ich schon ausgepustet. Dabei hatte ich nicht mal Geburtstag.",
    .it = "Dargli un fiammifero? Ne ho già spenti tre. E non era nemmeno il mio compleanno.",
    .ru = "Дать ему спичку? Я уже три задул. А у меня даже не день рождения.",
};

// Goes with the gift but doesn't say what it is, leaving the discovery to TickThatIsMyHeart. It
// opens with the same "Good evening" as ImTheOneYouTriedToBlowUp, so playing both in one talk
// makes Wendral greet the mouse twice.
constexpr Text ThisMightCheerYouUp = {
    .es = "Buenas noches. Te traje algo para levantarte el ánimo. Y no necesita mecha.",
    .en = "Good evening. I've brought you something to lift your spirits. It doesn't even need a fuse.",
    .pt = "Boa noite. Trouxe algo para levantar o seu astral. E nem precisa de pavio.",
    .fr = "Bonsoir. Je t'apporte de quoi te remonter le moral. Et ça marche sans mèche.",
    .de = "Guten Abend. Ich habe dir etwas mitgebracht, das die Stimmung hebt. Ganz ohne Zündschnur.",
    .it = "Buonasera. Ti ho portato qualcosa per tirarti su. E non ha nemmeno bisogno di miccia.",
    .ru = "Добрый вечер. Я принёс кое-что для настроения. И фитиль не нужен.",
};

// Only fits after TickThatIsMyHeart, since it looks back on a success. French "Content", Italian
// "contento" and Russian "Рад" are masculine, in agreement with Wendral.
constexpr Text GladItWorked = {
    .es = "Me alegra que haya funcionado. Normalmente nadie me agradece las taquicardias.",
    .en = "I'm glad it worked. Usually nobody thanks me for a racing heart.",
    .pt = "Que bom que funcionou. Normalmente ninguém me agradece por um coração disparado.",
    .fr = "Content que ça ait marché. D'habitude, personne ne me remercie pour ses palpitations.",
    .de = "Freut mich, dass es gewirkt hat. Sonst bedankt sich niemand bei mir für Herzrasen.",
    .it = "Sono contento che abbia funzionato. Di solito nessuno mi ringrazia per il batticuore.",
    .ru = "Рад, что помогло. Обычно за бешеный пульс мне никто спасибо не говорит.",
};

// A near miss: bringing a match to a bomb is right, but the match has to be burning. It opens with
// the same words of approval as IDontFingerPaintBombs, which sets these two apart from flat
// refusals such as NotMyBirthday.
constexpr Text AColdMatchWontDo = {
    .es = "La idea es buena, pero un fósforo apagado deja fría a cualquier bomba.",
    .en = "The right idea, but a match that isn't lit leaves a bomb cold.",
    .pt = "A ideia é boa, mas um fósforo apagado não esquenta bomba nenhuma.",
    .fr = "L'idée est bonne, mais une allumette éteinte laisse toute bombe de glace.",
    .de = "Die Richtung stimmt, aber ein Streichholz, das nicht brennt, lässt jede Bombe kalt.",
    .it = "L'idea è giusta, ma un fiammifero spento lascia fredda qualsiasi bomba.",
    .ru = "Мысль верная, но незажжённая спичка никакую бомбу не согреет.",
};

// The second near miss: painting the bomb is right, and what is lacking is something to paint with
// other than fingers. Without the approving start, the player would drop an idea that is nearly
// complete.
constexpr Text IDontFingerPaintBombs = {
    .es = "La idea es buena, pero no pinto con los dedos. Y bombas, menos.",
    .en = "The right idea, but I don't paint with my fingers. Least of all bombs.",
    .pt = "A ideia é boa, mas não pinto com os dedos. Muito menos bombas.",
    .fr = "L'idée est bonne, mais je ne peins pas avec les doigts. Surtout pas une bombe.",
    .de = "Die Richtung stimmt, aber mit den Fingern male ich nicht. Schon gar nicht auf Bomben.",
    .it = "L'idea è giusta, ma non dipingo con le dita. Men che meno le bombe.",
    .ru = "Мысль верная, но пальцами я не рисую. Тем более на бомбах.",
};

// A remark on the scenery with no task attached. The hotel joke rests on the request for a
// non-smoking room, so "room" has to stay a hotel room in translation.
constexpr Text ANonSmokingRoom = {
    .es = "Pólvora por barriles. Y yo que pedí habitación para no fumadores.",
    .en = "Gunpowder by the barrel. And I asked for a non-smoking room.",
    .pt = "Pólvora aos barris. E eu que pedi um quarto para não fumantes.",
    .fr = "De la poudre, par tonneaux entiers. Moi qui avais demandé une chambre non-fumeur.",
    .de = "Schießpulver, fässerweise. Dabei wollte ich ein Nichtraucherzimmer.",
    .it = "Polvere da sparo a barili. E io che avevo chiesto una camera per non fumatori.",
    .ru = "Порох бочками. А ведь я просил номер для некурящих.",
};

// Rules the rockets out as a way to leave and names the door instead, so the player doesn't keep
// trying them.
constexpr Text TheRocketsAreAsleep = {
    .es = "Los cohetes duermen. Y yo prefiero salir de aquí por la puerta.",
    .en = "The rockets are asleep. And I'd rather leave by the door.",
    .pt = "Os foguetes estão dormindo. E eu prefiro sair pela porta.",
    .fr = "Les fusées dorment. Et moi, je préfère sortir par la porte.",
    .de = "Die Raketen schlafen. Und ich gehe lieber durch die Tür hinaus.",
    .it = "I razzi dormono. E io preferisco uscire dalla porta.",
    .ru = "Ракеты спят. А я предпочитаю выходить через дверь.",
};

// Tells the player where matches are to be found. Each language uses the same word for match as in
// AColdMatchWontDo, which lets the player link the two. The joke is that a bucket meant for
// putting out fires holds the means to start them.
constexpr Text AFireBucketFullOfMatches = {
    .es = "Un balde contra incendios, lleno de fósforos. Pensaron en todo.",
    .en = "A fire bucket, full of matches. They've thought of everything.",
    .pt = "Um balde contra incêndio, cheio de fósforos. Pensaram em tudo.",
    .fr = "Un seau à incendie, plein d'allumettes. On a pensé à tout.",
    .de = "Ein Löscheimer voller Streichhölzer. Hier hat man an alles gedacht.",
    .it = "Un secchio antincendio pieno di fiammiferi. Hanno pensato a tutto.",
    .ru = "Пожарное ведро, полное спичек. Всё предусмотрели.",
};

// Describes the mouse once it has the portrait: its hands are on the frame and so no longer on the
// bomb, the one thing it wouldn't give up in TickIGiveNothingAway. Spanish, English and Portuguese
// speak of hands, the other four of paws.
constexpr Text HeSeesNobodyButHer = {
    .es = "Ya no tiene ojos más que para ella. Y manos más que para el marco. Así me gusta.",
    .en = "He has eyes only for her now. And hands only for the frame. I prefer it that way.",
    .pt = "Agora ele só tem olhos para ela. E mãos só para a moldura. Assim é melhor.",
    .fr = "Elle n'a plus d'yeux que pour sa belle. Et de pattes que pour le cadre. J'aime mieux ça.",
    .de = "Jetzt hat er nur noch Augen für sie. Und Pfoten nur für den Rahmen. So ist es mir lieber.",
    .it = "Ormai ha occhi solo per lei. E zampe solo per la cornice. Meglio così.",
    .ru = "Теперь он глаз с неё не сводит. И лапы заняты. Так мне спокойнее.",
};

// --- things and people

constexpr Text ACrazyMouse = {
    .es = "Un ratón loco",
    .en = "A crazy mouse",
    .pt = "Um rato maluco",
    .fr = "Une souris folle",
    .de = "Eine verrückte Maus",
    .it = "Un topo pazzo",
    .ru = "Чокнутый мышонок",
};

// The base name of the bomb; ALitBomb and APaintedBomb name its changed states. All three are
// complete strings, since the added word comes before the noun in English, German and Russian but
// after it in the others.
constexpr Text ABomb = {
    .es = "Una bomba",
    .en = "A bomb",
    .pt = "Uma bomba",
    .fr = "Une bombe",
    .de = "Eine Bombe",
    .it = "Una bomba",
    .ru = "Бомба",
};

// What AColdMatchWontDo hints at. The adjective takes a feminine ending in the six languages that
// need one, because the word for bomb is feminine in all of them.
constexpr Text ALitBomb = {
    .es = "Una bomba encendida",
    .en = "A lit bomb",
    .pt = "Uma bomba acesa",
    .fr = "Une bombe allumée",
    .de = "Eine brennende Bombe",
    .it = "Una bomba accesa",
    .ru = "Зажжённая бомба",
};

// What IDontFingerPaintBombs hints at. It says painted and not lit, so it doesn't suit a burning
// bomb.
constexpr Text APaintedBomb = {
    .es = "Una bomba pintada",
    .en = "A painted bomb",
    .pt = "Uma bomba pintada",
    .fr = "Une bombe peinte",
    .de = "Eine bemalte Bombe",
    .it = "Una bomba dipinta",
    .ru = "Раскрашенная бомба",
};
