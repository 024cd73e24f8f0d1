/*
 * Supplies the words for a room where a mouse is stuck in a trap, as compile-time constants
 * holding seven translations apiece. There is no control flow: other code picks a constant by name
 * and a language by field. Wendral's remarks come first and carry the hints about what the spoon
 * needs; the last entry is a short caption, not speech, so it has no full stop. Being constexpr at
 * namespace scope, the constants have internal linkage, so several source files can include the
 * header without clashing at link time. Designators must follow the declaration order of Text's
 * fields, so a new entry keeps the sequence from es to ru.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text TheSpoonAloneWontDo = {
    .es = "Buena idea, pero la cuchara sola no basta. Necesita algo en que apoyarse. Como todos.",
    .en = "A good idea, but the spoon alone won't do. It needs something to lean on. Don't we all.",
    .pt = "Boa ideia, mas só a colher não basta. Ela precisa de um apoio. Como todo mundo.",
    .fr = "Bonne idée, mais la cuillère seule ne suffira pas. Il lui faut un appui. Comme à tout le monde.",
    .de = "Gute Idee, aber der Löffel allein schafft das nicht. Er braucht etwas, worauf er sich stützen kann. Wie wir alle.",
    .it = "Buona idea, ma il cucchiaio da solo non basta. Gli serve un appoggio. Come a tutti.",
    .ru = "Мысль хорошая, но одной ложкой не обойтись. Ей нужна опора. Как и всем нам.",
};

// This refusal doubles as a hint about size: a table is too high because the spoon would point at
// the ceiling, and a little house would be right. Together with TheSpoonAloneWontDo it tells the
// player that a support is needed and roughly how tall, so both facts must survive in each
// translation.
constexpr Text ATableIsTooHigh = {
    .es = "Con una mesa así de alta, la cuchara apuntaría al techo. Necesito algo del tamaño de una casita.",
    .en = "On a table as high as that, the spoon would point at the ceiling. I need something the size of a little house.",
    .pt = "Numa mesa dessa altura, a colher apontaria para o teto. Preciso de algo do tamanho de uma casinha.",
    .fr = "Sur une table si haute, la cuillère viserait le plafond. Il me faut quelque chose de la taille d'une maisonnette.",
    .de = "Auf so einem hohen Tisch zeigt der Löffel an die Decke. Ich brauche etwas von der Größe eines Häuschens.",
    .it = "Su un tavolo così alto il cucchiaio punterebbe al soffitto. Mi serve qualcosa di grande come una casetta.",
    .ru = "На таком высоком столе ложка упрётся в потолок. Нужно что-нибудь размером с домик.",
};

// Turns an action down without saying which one, so it can answer whatever attempt involves
// Herobrine's blocks. The joke is in the last sentence: he counts wrongly, yet he counts. The
// Russian field spells the name in Cyrillic, while the other six keep the Latin form.
constexpr Text HerobrineCountsHisBlocks = {
    .es = "Mejor no. Herobrine cuenta sus bloques. Mal, pero los cuenta.",
    .en = "Better not. Herobrine counts his blocks. Badly, but he does.",
    .pt = "Melhor não. O Herobrine conta os blocos dele. Conta mal, mas conta.",
    .fr = "Mieux vaut pas. Herobrine compte ses blocs. Mal, mais il les compte.",
    .de = "Lieber nicht. Herobrine zählt seine Blöcke. Falsch, aber er zählt.",
    .it = "Meglio di no. Herobrine conta i suoi blocchi. Male, ma li conta.",
    .ru = "Лучше не надо. Херобрин считает свои блоки. Плохо, но считает.",
};

// The mouse's grammatical gender differs by language and has to agree across entries. Spanish,
// Portuguese, Italian and Russian treat it as masculine and English says "he", but French and
// German use feminine forms, as in "Elle est coincée" and "sie steckt fest". Swap the noun in one
// language and its pronouns and participles must be changed too.
constexpr Text ItIsTheDoctorsMouse = {
    .es = "Es el ratón del doctor. Y está atascado.",
    .en = "It's the doctor's mouse. And he's stuck.",
    .pt = "É o ratinho do doutor. E está preso.",
    .fr = "C'est la souris du docteur. Et elle est coincée.",
    .de = "Das ist die Maus des Doktors. Und sie steckt fest.",
    .it = "È il topo del dottore. Ed è incastrato.",
    .ru = "Это мышонок доктора. И он застрял.",
};

// Rests on a made-up name for the mouse's language, formed the way each tongue builds such names:
// "ratonés", "Mäusisch", "topesco". French goes round it with "je parle souris". A literal
// rendering of the English would lose the joke.
constexpr Text IDoubtThatWeCanTalk = {
    .es = "Dudo que podamos conversar. Mi ratonés es de turista.",
    .en = "I doubt that we can talk. My Mouse is only tourist level.",
    .pt = "Duvido que a gente consiga conversar. Meu ratonês é de turista.",
    .fr = "Je doute qu'on puisse discuter. Je parle souris comme un touriste.",
    .de = "Ich bezweifle, dass wir reden können. Mein Mäusisch reicht nur für den Urlaub.",
    .it = "Dubito che possiamo parlare. Il mio topesco è da turista.",
    .ru = "Вряд ли мы сможем поговорить. Мой мышиный — на уровне туриста.",
};

// Rules out pulling as the way to free the mouse. It closes with the same statement as
// ItIsTheDoctorsMouse, down to the wording, for instance "Está atascado" and "Sie steckt fest". If
// the verb for being stuck is changed in one entry, the other should follow so that the player
// hears one consistent fact.
constexpr Text PullingWontHelp = {
    .es = "Jalando no sale. Está atascado.",
    .en = "Pulling won't get him out. He's stuck.",
    .pt = "Puxando não sai. Está preso.",
    .fr = "Tirer ne sert à rien. Elle est coincée.",
    .de = "Ziehen hilft nicht. Sie steckt fest.",
    .it = "A tirarlo non esce. È incastrato.",
    .ru = "Тянуть бесполезно. Он застрял.",
};

// The picture is described from the mouse family's side, which is why the cat hanging head down is
// called right. Each translation keeps that approving remark; without it the line would be a bare
// description.
constexpr Text TheCatHangsUpsideDown = {
    .es = "Retratos de familia. El gato cuelga de cabeza, y con razón.",
    .en = "Family portraits. The cat hangs upside down, and quite right too.",
    .pt = "Retratos de família. O gato está de cabeça para baixo, e com razão.",
    .fr = "Des portraits de famille. Le chat est accroché à l'envers, et c'est bien fait.",
    .de = "Familienporträts. Die Katze hängt kopfüber, und das mit Recht.",
    .it = "Ritratti di famiglia. Il gatto è appeso a testa in giù, e giustamente.",
    .ru = "Семейные портреты. Кошка висит вниз головой, и поделом.",
};

// The wardrobe door is one playing card, and the second half says that one is too few to build
// with. The building is a castle in Spanish, Portuguese, French and Italian but a house in
// English, German and Russian, because that is the set phrase in those languages.
constexpr Text TheWardrobeIsACard = {
    .es = "El ropero tiene una sola carta por puerta. Ni siquiera alcanza para un castillo de naipes.",
    .en = "The wardrobe door is a single playing card. Not even enough for a house of them.",
    .pt = "A porta do armário é uma carta só. Nem dá para um castelo.",
    .fr = "La porte de l'armoire est une seule carte. Pas même de quoi faire un château.",
    .de = "Die Schranktür ist eine einzige Spielkarte. Für ein Kartenhaus reicht es nicht.",
    .it = "L'anta dell'armadio è una sola carta. Non basta neanche per un castello.",
    .ru = "Дверца шкафа — одна игральная карта. На карточный домик не хватило.",
};

// Dismisses the thimble as a support because it wobbles, which answers the need raised in
// TheSpoonAloneWontDo. The verb for leaning or supporting is the link between the two lines, so
// keep it when rewording either. In Spanish, Portuguese and Italian the reflexive at the end is
// masculine, matching the speaker.
constexpr Text TheThimbleWobbles = {
    .es = "Un dedal como banquito. Cojea. Yo no apoyaría nada ahí, y menos a mí mismo.",
    .en = "A thimble for a stool. It wobbles. I wouldn't lean anything on that, least of all myself.",
    .pt = "Um dedal como banquinho. Ele balança. Eu não apoiaria nada aí, muito menos a mim mesmo.",
    .fr = "Un dé à coudre en guise de tabouret. Il est bancal. Je n'y appuierais rien, et surtout pas moi.",
    .de = "Ein Fingerhut als Hocker. Er wackelt. Darauf würde ich nichts stützen, am wenigsten mich.",
    .it = "Un ditale come sgabello. Traballa. Non ci appoggerei niente, men che meno me stesso.",
    .ru = "Напёрсток вместо табуретки. Шатается. Я бы на него ничего не опирал, тем более себя.",
};

// Explains why the mouse's home can't be visited now: the host is in a trap. The wording holds
// just while the mouse is still caught, so it would be untrue once he is free. German calls the
// host "Gastgeberin", feminine like its word for the mouse, while French avoids the noun with
// "quelqu'un".
constexpr Text TheHostIsInATrap = {
    .es = "Ahí vive el ratón. No se va de visita cuando el anfitrión está en una trampa.",
    .en = "That's where the mouse lives. One doesn't call while the host is in a trap.",
    .pt = "É ali que o ratinho mora. Não se faz visita com o anfitrião preso numa ratoeira.",
    .fr = "C'est là qu'habite la souris. On ne rend pas visite à quelqu'un qui est pris au piège.",
    .de = "Da wohnt die Maus. Man geht nicht zu Besuch, solange die Gastgeberin in der Falle sitzt.",
    .it = "È lì che abita il topo. Non si va in visita quando il padrone di casa è in trappola.",
    .ru = "Там живёт мышонок. Неприлично ходить в гости, пока хозяин сидит в мышеловке.",
};

// The count carries the hint. Two presents are in view, and the sender also sent a third, the one
// with a spring, which makes three in all and points at the mousetrap. A change to the number of
// presents has to alter both "two" and "third" in all seven fields.
constexpr Text WhoSentTheThirdPresent = {
    .es = "Dos regalos. Quien los mandó mandó también el tercero, el del resorte.",
    .en = "Two presents. Whoever sent them also sent the third, the one with the spring.",
    .pt = "Dois presentes. Quem mandou esses mandou também o terceiro, o da mola.",
    .fr = "Deux cadeaux. L'expéditeur a aussi envoyé le troisième, celui à ressort.",
    .de = "Zwei Geschenke. Vom selben Absender wie das dritte, das mit der Feder.",
    .it = "Due regali. Chi li ha mandati ha mandato anche il terzo, quello con la molla.",
    .ru = "Два подарка. Кто их прислал, прислал и третий — тот, что с пружиной.",
};

// --- people

constexpr Text AMouseInTrouble = {
    .es = "Un ratón en apuros",
    .en = "A mouse in trouble",
    .pt = "Um rato em apuros",
    .fr = "Une souris dans le pétrin",
    .de = "Eine Maus in Not",
    .it = "Un topo nei guai",
    .ru = "Мышонок в беде",
};
