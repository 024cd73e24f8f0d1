/*
 * Gives Wendral his remarks about a dark spotlight, its wiring and the things around it, and ends
 * with one plain object name. Nothing runs here: these are compile-time constants, and the code
 * that names them decides when a line is shown. Many remarks turn an object down while hinting at
 * what is needed, so facts such as the three legs or the missing power have to agree between lines
 * and between languages. Each constant lists seven strings in one order, Spanish first and Russian
 * last, because C++ accepts designated initialisers only in the order the struct declares its
 * members.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text ThisCableHasNoPlug = {
    .es = "Este cable no sirve: no tiene enchufe. A mí me pasa lo mismo los lunes.",
    .en = "This cable won't do: it has no plug. I feel the same on Mondays.",
    .pt = "Este cabo não serve: não tem plugue. Eu também fico assim às segundas.",
    .fr = "Ce câble ne va pas : il n'a pas de prise. Le lundi, moi non plus.",
    .de = "Das Kabel taugt nichts: kein Stecker. Montags geht es mir genauso.",
    .it = "Questo cavo non va: non ha la spina. Il lunedì neanch'io.",
    .ru = "Этот кабель не годится: у него нет вилки. У меня так по понедельникам.",
};

// A second refusal for a cable, on other grounds than ThisCableHasNoPlug: here the cable is the
// wrong kind. The spotlights in the joke tell the player what a cable is wanted for, so a
// translation has to keep them.
constexpr Text ThisCableIsForComputers = {
    .es = "Es un cable de computadora. Con los reflectores no se habla.",
    .en = "That's a computer cable. It isn't on speaking terms with spotlights.",
    .pt = "É um cabo de computador. Com refletores ele não conversa.",
    .fr = "C'est un câble d'ordinateur. Il ne parle pas aux projecteurs.",
    .de = "Das ist ein Computerkabel. Mit Scheinwerfern redet es nicht.",
    .it = "È un cavo da computer. Con i riflettori non si parla.",
    .ru = "Это кабель от компьютера. С прожекторами он не разговаривает.",
};

// Turns the thing down because it gives no light, which is also the hint. German calls it Sie and
// French Il, so the pronoun has to follow the noun each language uses for the object.
constexpr Text ItSmilesButGivesNoLight = {
    .es = "Sonríe como el sol, pero no alumbra. Como el personal de recepción.",
    .en = "It smiles like the sun, but it gives no light. Like the staff at reception.",
    .pt = "Sorri como o sol, mas não ilumina. Igual ao pessoal da recepção.",
    .fr = "Il sourit comme le soleil, mais n'éclaire rien. Comme le personnel de la réception.",
    .de = "Sie lächelt wie die Sonne, gibt aber kein Licht. Wie das Personal am Empfang.",
    .it = "Sorride come il sole, ma non fa luce. Come il personale della reception.",
    .ru = "Улыбка солнечная, а света никакого. Как у портье.",
};

// The first half carries the facts: it turns, and it still lacks power. The second half is free,
// because the pun doesn't travel: French plays on "au courant", German on "Erleuchtung", and
// English jokes about villains instead.
constexpr Text TheSpotlightNeedsPower = {
    .es = "Gira, pero sigue a oscuras: necesita corriente. A mí tampoco se me prende el foco.",
    .en = "It turns, but it stays dark: it needs power. So does every villain I know.",
    .pt = "Gira, mas continua apagado: precisa de energia. Eu só preciso de uma ideia luminosa.",
    .fr = "Il tourne, mais il reste éteint : il lui faut du courant. Moi, on ne me met jamais au courant.",
    .de = "Er dreht sich, bleibt aber dunkel: Er braucht Strom. Mir fehlt auch noch die Erleuchtung.",
    .it = "Gira, ma resta spento: gli serve la corrente. A me basterebbe un'illuminazione.",
    .ru = "Вертится, но не светит: ему нужно питание. Мне бы тоже не помешало.",
};

// Plays on finding one's light, with a local idiom where there is one, such as German "ins rechte
// Licht rücken". The closing sentence, that real stars have people for this, is the same in all
// seven.
constexpr Text StarsHavePeopleForThat = {
    .es = "Nunca supe encontrar mi luz. Las estrellas de verdad tienen gente para eso.",
    .en = "I never could find my light. Real stars have people for that.",
    .pt = "Nunca soube achar a minha luz. Estrelas de verdade têm gente para isso.",
    .fr = "Je n'ai jamais su prendre la lumière. Les vraies stars ont des gens pour ça.",
    .de = "Ich konnte mich noch nie ins rechte Licht rücken. Echte Stars haben Leute dafür.",
    .it = "Non ho mai saputo mettermi in buona luce. Le vere star hanno gente apposta.",
    .ru = "Никогда не умел показать себя в лучшем свете. У настоящих звёзд для этого есть люди.",
};

// Names the missing battery outright, so the hint doesn't depend on the joke about the bed. Five
// languages use another word here than in ThisCableHasNoPlug, such as wire for cable or fil for
// câble, while Spanish and German repeat theirs.
constexpr Text TheCableWantsABattery = {
    .es = "La punta suelta del cable. Le falta una batería. A mí, una cama.",
    .en = "The loose end of the wire. It's missing a battery. I'm missing a bed.",
    .pt = "A ponta solta do fio. Falta uma bateria. Para mim, falta uma cama.",
    .fr = "Le bout libre du fil. Il lui manque une batterie. À moi, un lit.",
    .de = "Das lose Ende des Kabels. Ihm fehlt eine Batterie. Mir fehlt ein Bett.",
    .it = "Il capo libero del filo. Gli manca una batteria. A me manca un letto.",
    .ru = "Свободный конец провода. Ему не хватает батареи. Мне не хватает кровати.",
};

// Rules the hamster out as a source of power: energy yes, connection no. Only the constant's name
// mentions a hamster. German "Anschluss" can also mean company, which adds a second joke.
constexpr Text TheHamsterHasNoSocket = {
    .es = "Energía le sobra. Lo que no tiene es dónde enchufar nada.",
    .en = "He has energy to spare. What he hasn't got is a socket.",
    .pt = "Energia ele tem de sobra. O que não tem é tomada.",
    .fr = "De l'énergie, il en a à revendre. Une prise, non.",
    .de = "Energie hat er genug. Ihm fehlt nur der Anschluss.",
    .it = "Energia ne ha da vendere. Gli manca solo la presa.",
    .ru = "Энергии у него хоть отбавляй. Не хватает только розетки.",
};

// Tells what happened to the thing without naming it. Spanish, French and Italian use masculine
// forms, so the line only suits an object that is masculine in those languages.
constexpr Text WashedTooHot = {
    .es = "Lo lavaron con agua demasiado caliente. Mi traje es solo para tintorería.",
    .en = "Washed too hot. My suit is dry clean only.",
    .pt = "Lavaram com água quente demais. Meu terno só aceita lavagem a seco.",
    .fr = "Lavé trop chaud. Mon costume, lui, ne va qu'au pressing.",
    .de = "Zu heiß gewaschen. Mein Anzug kommt nur in die Reinigung.",
    .it = "L'hanno lavato a troppi gradi. Il mio abito si lava solo a secco.",
    .ru = "Постирали в слишком горячей воде. Мой костюм признаёт только химчистку.",
};

// Plants two clues, three legs and something that shone, and ThreeHolesFourLegs tests a table
// against both. The last sentence may vary: Spanish, English and French joke that two legs are
// enough, while the other four have Wendral recognise himself.
constexpr Text ThreeHolesInTheFloor = {
    .es = "Tres agujeritos. Aquí hubo algo de tres patas que brillaba. A mí, para brillar, me bastan dos.",
    .en = "Three little holes. Something stood here on three legs and shone. I only ever needed two.",
    .pt = "Três furinhos. Aqui ficava algo de três pernas que brilhava. Eu me identifico.",
    .fr = "Trois petits trous. Quelque chose se tenait là, sur trois pieds, et brillait. Moi, deux m'ont toujours suffi.",
    .de = "Drei kleine Löcher. Hier stand etwas auf drei Beinen und strahlte. Das kenne ich von mir.",
    .it = "Tre forellini. Qui c'era qualcosa con tre gambe, e brillava. So cosa si prova.",
    .ru = "Три дырочки. Здесь стояло что-то на трёх ногах и сияло. Как я его понимаю.",
};

// Puts off something tried too early and tells the player what comes first. It keeps to the vague
// wording of ThreeHolesInTheFloor, so the object is still not named.
constexpr Text FirstTheThingOnThreeLegs = {
    .es = "Eso viene después. Primero, lo de las tres patas.",
    .en = "That comes later. First the thing on three legs.",
    .pt = "Isso vem depois. Primeiro, a coisa de três pernas.",
    .fr = "Ça, c'est pour après. D'abord, la chose à trois pieds.",
    .de = "Das kommt später. Erst das Ding mit den drei Beinen.",
    .it = "Questo viene dopo. Prima la cosa con tre gambe.",
    .ru = "Это потом. Сначала та штука на трёх ножках.",
};

// Fails the table on both clues from ThreeHolesInTheFloor: four legs don't fit three holes, and a
// table gives no light. Dropping either half would leave the player with half the hint.
constexpr Text ThreeHolesFourLegs = {
    .es = "Tres agujeros, cuatro patas. Y una mesa tampoco da luz.",
    .en = "Three holes, four legs. And a table doesn't shine, either.",
    .pt = "Três furos, quatro pernas. E mesa também não ilumina.",
    .fr = "Trois trous, quatre pieds. Et une table, ça n'éclaire personne.",
    .de = "Drei Löcher, vier Beine. Und leuchten kann ein Tisch auch nicht.",
    .it = "Tre fori, quattro gambe. E un tavolo non fa nemmeno luce.",
    .ru = "Дырок три, а ножек четыре. Да и светить столик не умеет.",
};

// Portuguese, French and Italian use masculine forms for "the only one", which fit Wendral as the
// speaker. Spanish and German avoid the question by saying that somebody else sleeps badly too.
constexpr Text TheSheetsAreBreathing = {
    .es = "Las sábanas respiran. Alguien más duerme mal aquí.",
    .en = "The sheets are breathing. I'm not the only one who sleeps badly here.",
    .pt = "Os lençóis estão respirando. Não sou o único que dorme mal aqui.",
    .fr = "Les draps respirent. Je ne suis pas le seul à mal dormir ici.",
    .de = "Die Laken atmen. Hier schläft noch jemand schlecht.",
    .it = "Le lenzuola respirano. Non sono l'unico che dorme male qui.",
    .ru = "Простыни дышат. Не мне одному здесь плохо спится.",
};

// Refuses the holy water here and sends it to a person instead, without saying who. Refusal and
// hint both hang on the contrast of clean and dirty, so neither word can be swapped alone.
constexpr Text TheWashingIsCleanAlready = {
    .es = "La ropa ya está limpia. El agua bendita es para alguien que juega sucio.",
    .en = "The washing is clean already. The holy water is for somebody who plays dirty.",
    .pt = "A roupa já está limpa. A água benta é para alguém que joga sujo.",
    .fr = "Le linge est déjà propre. L'eau bénite, c'est pour quelqu'un qui joue de sales tours.",
    .de = "Die Wäsche ist schon sauber. Das Weihwasser ist für jemanden mit schmutzigen Tricks.",
    .it = "Il bucato è già pulito. L'acqua santa è per qualcuno che gioca sporco.",
    .ru = "Бельё уже чистое. Святая вода — для того, кто играет грязно.",
};

// The joke treats the mark on the wall as a booked place. Spanish, English, German and Russian say
// the shadow was burnt in, while Portuguese, French and Italian speak of an engraved or imprinted
// one.
constexpr Text SheHasAReservation = {
    .es = "Su sombra quedó quemada en la pared. Habrá reservado el lugar.",
    .en = "Her shadow is burnt into the wall. She must have a reservation.",
    .pt = "A sombra dela ficou gravada na parede. Deve ter reservado o lugar.",
    .fr = "Son ombre est restée gravée dans le mur. Elle a dû réserver sa place.",
    .de = "Ihr Schatten ist in die Wand gebrannt. Sie hat wohl reserviert.",
    .it = "La sua ombra è rimasta impressa sul muro. Avrà prenotato il posto.",
    .ru = "Её тень выжжена на стене. Видно, она бронировала заранее.",
};

// --- things

constexpr Text ASheetOfPaper = {
    .es = "Una hoja de papel",
    .en = "A sheet of paper",
    .pt = "Uma folha de papel",
    .fr = "Une feuille de papier",
    .de = "Ein Blatt Papier",
    .it = "Un foglio di carta",
    .ru = "Лист бумаги",
};
