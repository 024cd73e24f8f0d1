/*
 * Holds Wendral's remarks about an electric monster behind a wall, and two item names, as
 * constexpr Text values with one string per language. The .es to .ru initializers are designated,
 * so C++ requires them in the order in which Text declares its fields; swapping two of them stops
 * the build. Read together, the remarks form a chain of hints: a cable that can stand lightning,
 * water through the hole in the wall, the monster switched off, then a suitable pocket. Changing
 * one hint can make another contradict it.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text ThisCableWontDo = {
    .es = "Este cable no sirve. Necesito uno que aguante un rayo.",
    .en = "This cable won't do. I need one that can stand a lightning bolt.",
    .pt = "Este cabo não serve. Preciso de um que aguente um raio.",
    .fr = "Ce câble ne va pas. Il m'en faut un qui supporte la foudre.",
    .de = "Das Kabel taugt nichts. Ich brauche eins, das einen Blitz aushält.",
    .it = "Questo cavo non va. Me ne serve uno che regga un fulmine.",
    .ru = "Этот кабель не годится. Нужен такой, чтобы выдержал молнию.",
};

// Approves an idea but puts it off, which only makes sense while the monster is still on.
// NowHeCouldBePocketed is its counterpart for the state after that. The refused action is not
// named, so the line fits more than one attempt.
constexpr Text FirstHeMustBeSwitchedOff = {
    .es = "Buena idea, pero primero hay que apagarlo. Les tengo cariño a mis cejas.",
    .en = "Good idea, but first he has to be switched off. I'm fond of my eyebrows.",
    .pt = "Boa ideia, mas primeiro é preciso desligá-lo. Tenho carinho pelas minhas sobrancelhas.",
    .fr = "Bonne idée, mais il faut d'abord l'éteindre. Je tiens à mes sourcils.",
    .de = "Gute Idee, aber erst muss ihn jemand ausschalten. Ich hänge an meinen Augenbrauen.",
    .it = "Buona idea, ma prima bisogna spegnerlo. Alle mie sopracciglia ci tengo.",
    .ru = "Мысль хорошая, но сначала его надо выключить. Мне дороги мои брови.",
};

// Shares its opening with FirstHeMustBeSwitchedOff but gives another reason for refusing: the
// pitcher is empty. The joke needs a verb that takes both water and contempt, such as German
// "ausgießen" or Russian "облить", so translate the two sentences together.
constexpr Text ICouldOnlyPourContempt = {
    .es = "Buena idea, pero la jarra está vacía. Solo podría bañarlo en desprecio.",
    .en = "Good idea, but the pitcher is empty. All I could pour on him is scorn.",
    .pt = "Boa ideia, mas a jarra está vazia. Eu só poderia despejar meu desprezo nele.",
    .fr = "Bonne idée, mais le pichet est vide. Je ne pourrais déverser sur lui que mon mépris.",
    .de = "Gute Idee, aber der Krug ist leer. Ich könnte höchstens Spott über ihn ausgießen.",
    .it = "Buona idea, ma la brocca è vuota. Potrei versargli addosso solo il mio disprezzo.",
    .ru = "Мысль хорошая, но кувшин пуст. Облить его я могу разве что презрением.",
};

// Turns down more water, so it presumes that some has been poured already. With an empty pitcher
// and a dry floor, ICouldOnlyPourContempt is the line that fits.
constexpr Text ThatsWetEnough = {
    .es = "Ya está bastante mojado. Yo no reservé habitación con piscina.",
    .en = "That's wet enough. I never booked a room with a pool.",
    .pt = "Já está molhado o bastante. Eu não reservei quarto com piscina.",
    .fr = "C'est assez mouillé. Je n'ai jamais réservé de chambre avec piscine.",
    .de = "Nass genug. Ein Zimmer mit Pool habe ich nie gebucht.",
    .it = "È già abbastanza bagnato. Non ho mai prenotato una camera con piscina.",
    .ru = "Воды уже достаточно. Номер с бассейном я не бронировал.",
};

// The words "from here" and the wall between them tie this to a view from the other side. Spoken
// beside the monster, it would be untrue in all seven languages.
constexpr Text TheWallSuitsHim = {
    .es = "Desde aquí se ve casi tierno. Le queda muy bien una pared de por medio.",
    .en = "He's almost sweet from here. The wall between us suits him.",
    .pt = "Daqui, ele é quase fofo. Uma parede entre nós lhe cai muito bem.",
    .fr = "Vu d'ici, il est presque mignon. Un mur entre nous lui va très bien.",
    .de = "Von hier aus ist er fast niedlich. Die Wand zwischen uns steht ihm gut.",
    .it = "Da qui è quasi carino. Un muro tra noi gli dona molto.",
    .ru = "Отсюда он почти милый. Стена между нами ему к лицу.",
};

// The brush is seen but out of reach, by five metres in every language. The Russian pun rests on
// "кисть", which means both paintbrush and hand, so it has to keep the same word as the item name
// APaintbrush.
constexpr Text MyArmsAreTooShort = {
    .es = "Un pincel. A mis brazos solo les faltan cinco metros.",
    .en = "A paintbrush. My arms are only five metres too short.",
    .pt = "Um pincel. Aos meus braços só faltam cinco metros.",
    .fr = "Un pinceau. Il ne manque à mes bras que cinq petits mètres.",
    .de = "Ein Pinsel. Meinen Armen fehlen nur fünf kleine Meter.",
    .it = "Un pennello. Alle mie braccia mancano solo cinque metri.",
    .ru = "Вижу кисть. Моим собственным кистям до неё каких-то пять метров.",
};

// Accepts water as the means but rejects the place: Wendral wants the wall between himself and the
// wet side. IHaveFeetToo gives the same condition more exactly, by naming the hole as the way to
// pour.
constexpr Text WaterWithMeOnTheDrySide = {
    .es = "Agua, sí. Pero conmigo del lado seco de la pared.",
    .en = "Water, yes. But with me on the dry side of the wall.",
    .pt = "Água, sim. Mas comigo do lado seco da parede.",
    .fr = "De l'eau, oui. Mais avec moi du côté sec du mur.",
    .de = "Wasser, ja. Aber mit mir auf der trockenen Seite der Wand.",
    .it = "Acqua, sì. Ma con me dal lato asciutto del muro.",
    .ru = "Вода — да. Но чтобы я был по сухую сторону стены.",
};

// Looks back on a shock that Wendral has just had, hence the past tense. It also carries a hint,
// since the thick cable he wants next time matches the one in ThisCableWontDo that must stand a
// lightning bolt.
constexpr Text IWasACable = {
    .es = "Por un momento fui un cable. La próxima vez conecto uno grueso. Soy demasiado delgado para el puesto.",
    .en = "For a moment I was a cable. Next time I'll connect a thick one. I'm too slim for the job.",
    .pt = "Por um momento, fui um cabo. Da próxima vez, conecto um grosso. Sou magro demais para o cargo.",
    .fr = "Un instant, j'ai été un câble. La prochaine fois, j'en branche un gros. Je suis trop mince pour le poste.",
    .de = "Einen Moment lang war ich ein Kabel. Nächstes Mal schließe ich ein dickes an. Ich bin zu schmal für die Stelle.",
    .it = "Per un attimo sono stato un cavo. La prossima volta ne collego uno grosso. Io sono troppo magro per quel posto.",
    .ru = "На миг я побывал кабелем. В следующий раз подключу потолще. Для этой должности я слишком худой.",
};

// Begins with a conclusion ("so", "entonces", "donc"), so it needs something before it that shows
// water is required. The feet explain why he won't pour it where he stands.
constexpr Text IHaveFeetToo = {
    .es = "Hace falta agua, entonces. Pero la echaré por el hueco de su pared. Yo también tengo pies.",
    .en = "So it takes water. But I'll pour it through the hole in his wall. I have feet, too.",
    .pt = "Falta água, então. Mas vou jogá-la pelo buraco na parede dele. Eu também tenho pés.",
    .fr = "Il faut donc de l'eau. Mais je la verserai par le trou de son mur. Moi aussi, j'ai des pieds.",
    .de = "Da muss also Wasser hin. Aber das gieße ich durch das Loch in seiner Wand. Ich habe auch Füße.",
    .it = "Ci vuole acqua, dunque. Ma la verserò dal buco nel suo muro. Anch'io ho i piedi.",
    .ru = "Значит, нужна вода. Но лить её я буду через дыру в его стене. У меня тоже есть ноги.",
};

// True only once the monster is off. The French, German and Russian strings say that Wendral lacks
// such pockets, while the others merely ask for the right kind, so the hint is a little stronger
// in those three.
constexpr Text NowHeCouldBePocketed = {
    .es = "Está apagado. Ahora cabría en un bolsillo. En el bolsillo adecuado, claro.",
    .en = "He's switched off. One could pocket him now, with the right kind of pocket.",
    .pt = "Está desligado. Agora caberia num bolso. No bolso certo, claro.",
    .fr = "Il est débranché. On pourrait l'empocher, si j'avais ce genre de poches.",
    .de = "Er ist ausgeschaltet. Jetzt könnte ich ihn einstecken, hätte ich nur die passende Tasche.",
    .it = "È spento. Adesso si potrebbe intascare. Con la tasca giusta, s'intende.",
    .ru = "Он выключен. Теперь его хоть в карман клади, будь у меня такие карманы.",
};

// Each translation needs an idiom for speed that also suggests a flash or lightning, such as
// "blitzschnell" or "молниеносно". A plain word for "quickly" would lose the reason why only
// shadows are left.
constexpr Text TheyLeftInAFlash = {
    .es = "Las sombras de huéspedes anteriores. Se fueron como un rayo.",
    .en = "The shadows of earlier guests. They left in a flash.",
    .pt = "As sombras de hóspedes anteriores. Foram embora num raio.",
    .fr = "Les ombres d'anciens clients. Ils sont partis en un éclair.",
    .de = "Die Schatten früherer Gäste. Sie waren blitzschnell weg.",
    .it = "Le ombre di ospiti precedenti. Sono andati via in un lampo.",
    .ru = "Тени прежних постояльцев. Съехали молниеносно.",
};

// The monster is called "чудовище" in Russian here, whereas the monster master's lines use
// "монстр". French and German name a heating blanket, so the electric hint is weaker there than in
// "manta eléctrica".
constexpr Text HeSleepsBetterThanI = {
    .es = "Una canasta con manta eléctrica. El monstruo duerme mejor que yo.",
    .en = "A basket with an electric blanket. The monster sleeps better than I do.",
    .pt = "Uma cesta com cobertor elétrico. O monstro dorme melhor do que eu.",
    .fr = "Un panier avec couverture chauffante. Le monstre dort mieux que moi.",
    .de = "Ein Körbchen mit Heizdecke. Das Monster schläft besser als ich.",
    .it = "Una cuccia con la coperta elettrica. Il mostro dorme meglio di me.",
    .ru = "Лежанка с электроодеялом. Чудовище спит лучше меня.",
};

// Tells the player two things at once: what lies behind the hole, and that Wendral can't follow
// through it. The parcel office has to be reached by another way, which the comparison with
// ordinary post spells out.
constexpr Text ExpressDelivery = {
    .es = "Por el hueco se ve la oficina de paquetes. Solo caben envíos exprés. Yo tengo que dar la vuelta, como el correo normal.",
    .en = "That's the parcel office through there. Only express parcels fit. I have to go the long way round, like ordinary post.",
    .pt = "Pelo buraco se vê a agência de encomendas. Só passa entrega expressa. Eu tenho que dar a volta, como carta comum.",
    .fr = "Par le trou, on voit le bureau des colis. Seuls les colis express y passent. Moi, je dois faire le tour, comme le courrier ordinaire.",
    .de = "Durch das Loch sieht man ins Paketamt. Hindurch passen nur Eilpakete. Ich muss außen herum, wie normale Post.",
    .it = "Dal buco si vede l'ufficio pacchi. Ci passano solo i pacchi espressi. Io devo fare il giro, come la posta ordinaria.",
    .ru = "Через дыру видно отделение посылок. Пролезет туда только экспресс-доставка. А мне в обход, как обычной почте.",
};

// --- things

constexpr Text APaintbrush = {
    .es = "Un pincel",
    .en = "A paintbrush",
    .pt = "Um pincel",
    .fr = "Un pinceau",
    .de = "Ein Pinsel",
    .it = "Un pennello",
    .ru = "Кисть",
};

// The noun for the ball (bola, boule, Ball, sfera, шар) is the one the monster master uses when he
// says whether it is empty or holds a monster. Rename it in both places, or the item and the talk
// about it drift apart.
constexpr Text AFullCaptureBall = {
    .es = "Una bola de captura llena",
    .en = "A full capture ball",
    .pt = "Uma bola de captura cheia",
    .fr = "Une boule de capture pleine",
    .de = "Ein voller Fangball",
    .it = "Una sfera di cattura piena",
    .ru = "Полный шар-ловушка",
};
