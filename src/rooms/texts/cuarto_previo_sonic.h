/*
 * Voices Wendral's view of a chase that ends against a tree, with no names of things. The remarks
 * fall on both sides of that crash: the reserved soil and the empty pitcher speak of a bean bed
 * still waiting, while the tree, the brakes and the easy catch look back on a Zonic.exe already
 * stopped. Mixing the two sides would give the ending away or contradict the scene. The name
 * Zonic.exe stays in Latin letters in every language, Russian included, so it reads the same
 * everywhere.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text HeNeverSawTheTreeComing = {
    .es = "El malvado Zonic.exe no vio venir el árbol. En su defensa: esta mañana no estaba.",
    .en = "The evil Zonic.exe never saw the tree coming. In his defence, it wasn't there this morning.",
    .pt = "O malvado Zonic.exe não viu a árvore chegar. Em defesa dele: hoje de manhã ela não estava aqui.",
    .fr = "Le méchant Zonic.exe n'a pas vu venir l'arbre. À sa décharge, ce matin, il n'y en avait pas.",
    .de = "Der böse Zonic.exe hat den Baum nicht kommen sehen. Zu seiner Verteidigung: Heute früh stand er noch nicht da.",
    .it = "Il malvagio Zonic.exe non ha visto arrivare l'albero. A sua discolpa: stamattina non c'era.",
    .ru = "Злой Zonic.exe не заметил дерева. В его оправдание: утром оно тут ещё не росло.",
};

// Agrees that pouring is right and blames only the empty pitcher, so the player learns to fill it
// and not to drop the plan. The nouns are those used for the pitcher in APitcherOfWater, which
// keeps it recognisable as the same object.
constexpr Text RainEverywhereButInThere = {
    .es = "Buena idea, pero la jarra está vacía. Aquí llueve en todas partes menos ahí dentro.",
    .en = "Good idea, but the pitcher is empty. It rains everywhere here, except in there.",
    .pt = "Boa ideia, mas a jarra está vazia. Aqui chove em todo lugar, menos lá dentro.",
    .fr = "Bonne idée, mais le pichet est vide. Il pleut partout ici, sauf là-dedans.",
    .de = "Gute Idee, aber der Krug ist leer. Es regnet hier überall, nur nicht da rein.",
    .it = "Buona idea, ma la brocca è vuota. Qui piove dappertutto, tranne lì dentro.",
    .ru = "Мысль хорошая, но кувшин пуст. Дождь тут повсюду, только не в нём.",
};

// Says the soil is meant for a bean, not that one has been planted, so it tells the player what to
// bring. Once something grows there, the remark no longer fits.
constexpr Text ReservedForABean = {
    .es = "Tierra reservada para un frijol. Aquí hasta las legumbres tienen reserva.",
    .en = "A bed reserved for a bean. In this place even vegetables have a booking.",
    .pt = "Terra reservada para um feijão. Aqui até os legumes têm reserva.",
    .fr = "Un carré de terre réservé à un haricot. Ici, même les légumes ont une réservation.",
    .de = "Ein Beet, reserviert für eine Bohne. Hier hat sogar das Gemüse gebucht.",
    .it = "Terra riservata a un fagiolo. Qui perfino i legumi hanno prenotato.",
    .ru = "Грядка, забронированная для боба. Тут даже у овощей есть бронь.",
};

// Number and colour are written into the words. With two lights green and one red the line would
// be false, so it holds only while all three are green; green meaning "go" is what makes it a
// send-off.
constexpr Text AllThreeAreGreen = {
    .es = "Tres luces, y las tres en verde. Aquí nadie quiere que me quede.",
    .en = "Three lights, and all three are green. Nobody here wants me to stay.",
    .pt = "Três luzes, e as três verdes. Aqui ninguém quer que eu fique.",
    .fr = "Trois feux, et tous les trois au vert. Personne ici ne tient à ce que je reste.",
    .de = "Drei Lichter, und alle drei sind grün. Hier will mich keiner behalten.",
    .it = "Tre luci, e tutte e tre verdi. Qui nessuno vuole che io resti.",
    .ru = "Три огня, и все зелёные. Задерживать меня здесь никто не хочет.",
};

// Lists three possessions and then the one lacking. The past tense places it after the crash, and
// brakes must come last in every language.
constexpr Text HeHadEverythingButBrakes = {
    .es = "Lo tenía todo: cohete, patineta, dientes. Menos frenos.",
    .en = "He had it all: a rocket, a skateboard, teeth. Everything but brakes.",
    .pt = "Ele tinha tudo: foguete, skate, dentes. Só não tinha freio.",
    .fr = "Il avait tout : la fusée, la planche, les dents. Tout, sauf des freins.",
    .de = "Er hatte alles: Rakete, Rollbrett, Zähne. Nur keine Bremse.",
    .it = "Aveva tutto: razzo, skateboard, denti. Tranne i freni.",
    .ru = "У него было всё: ракета, доска, зубы. Не было только тормозов.",
};

// Declines an easy catch out of pride, not because it is impossible. Portuguese says "even I"
// where the others say "anybody", but the point stays the same: no merit in it.
constexpr Text AnybodyCouldCatchHimNow = {
    .es = "Ahora lo atrapa cualquiera. ¿Dónde está el mérito?",
    .en = "Now anybody could catch him. Where's the sport in that?",
    .pt = "Agora até eu consigo pegá-lo. Cadê a graça?",
    .fr = "Maintenant, n'importe qui peut l'attraper. Où est le mérite ?",
    .de = "Jetzt könnte ihn jeder fangen. Das wäre unsportlich.",
    .it = "Adesso lo prenderebbe chiunque. Dov'è il merito?",
    .ru = "Теперь его поймает кто угодно. Это неспортивно.",
};

// Agrees with HeNeverSawTheTreeComing: the tree was absent this morning and grew from a bean in
// one evening. Change the time span in one and the other needs checking.
constexpr Text FromBeanToRoadblock = {
    .es = "De frijol a bloqueo de carretera en una noche. Eso es hacer carrera.",
    .en = "From bean to roadblock in one evening. That's what I call a career.",
    .pt = "De feijão a bloqueio de estrada em uma noite. Isso é que é carreira.",
    .fr = "De haricot à barrage routier en une soirée. Voilà une belle carrière.",
    .de = "Von der Bohne zur Straßensperre an einem Abend. Das nenne ich Karriere.",
    .it = "Da fagiolo a posto di blocco in una sera. Questa sì che è carriera.",
    .ru = "От боба до дорожного заграждения за один вечер. Вот это карьера.",
};

// Leaves the biter unnamed, though the teeth listed in HeHadEverythingButBrakes point to him. The
// barrier here and the roadblock in FromBeanToRoadblock use different nouns, because one is bitten
// through and the other is the grown bean.
constexpr Text SomebodyBitThroughTheBarrier = {
    .es = "Alguien mordió la barrera. Supongo que llevaba prisa.",
    .en = "Somebody has bitten through the barrier. In a hurry, I suppose.",
    .pt = "Alguém mordeu a cancela. Devia estar com pressa.",
    .fr = "Quelqu'un a croqué la barrière. Il devait être pressé.",
    .de = "Die Schranke hat jemand durchgebissen. Der hatte es wohl eilig.",
    .it = "Qualcuno ha addentato la sbarra. Doveva avere fretta.",
    .ru = "Кто-то перекусил шлагбаум. Видно, очень спешил.",
};
