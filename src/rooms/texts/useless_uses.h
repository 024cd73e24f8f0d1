/*
 * Holds the hero's remarks for item uses that achieve nothing, as compile-time constants with one
 * string per language. UselessUses puts the first set into the phrase group USO_INUTIL and the
 * second into USO_REPETIDO, which the first group names as its RepeatGroup. AlmostUsefulUses ties
 * the remaining lines to pairs of carried items, so those may name things while the first two sets
 * must stay general. A new general line is heard only once it is added to one of the lists in
 * UselessUses. Designated initializers must follow the order in which Text declares its fields, so
 * keep the languages in this sequence.
 */
#pragma once

#include "rooms/script.h"

// The player may use any carried item on any thing, any monster or the hero himself: each line must fit all of these
// cases.

// --- when something is of no use there

constexpr Text NoReaction = {
    .es = "Ninguna reacción. Y eso que yo suelo impresionar.",
    .en = "No reaction. And I usually make such an impression.",
    .pt = "Nenhuma reação. E olha que eu costumo impressionar.",
    .fr = "Aucune réaction. D'habitude, je fais pourtant forte impression.",
    .de = "Keine Reaktion. Dabei mache ich sonst immer Eindruck.",
    .it = "Nessuna reazione. Eppure di solito faccio colpo.",
    .ru = "Никакой реакции. А обычно я произвожу впечатление.",
};

// The subject is a bare "that" in each language, neuter where the language has a neuter, so no
// item's gender can clash with it. A translation that says "he" or "she" here would fit only some
// items.
constexpr Text DoesntBelongHere = {
    .es = "Esto no va aquí. Yo tampoco.",
    .en = "That doesn't belong here. Neither do I.",
    .pt = "Isto não é daqui. Nem eu.",
    .fr = "Ça n'a rien à faire ici. Moi non plus.",
    .de = "Das gehört hier nicht hin. Ich auch nicht.",
    .it = "Questo qui non c'entra. Io nemmeno.",
    .ru = "Этому здесь не место. Мне тоже.",
};

// Neither item nor target is mentioned, only that nothing happens, so the line holds for a thing,
// a monster and the hero alike.
constexpr Text ServiceCostsExtra = {
    .es = "No pasa nada. El servicio se paga aparte, supongo.",
    .en = "Nothing happens. I suppose service is extra.",
    .pt = "Não acontece nada. O serviço deve ser cobrado à parte.",
    .fr = "Il ne se passe rien. Le service doit être en supplément.",
    .de = "Nichts passiert. Service kostet hier wohl extra.",
    .it = "Non succede niente. Il servizio sarà un extra.",
    .ru = "Ничего не происходит. Обслуживание тут, видимо, за отдельную плату.",
};

// The joke needs a verb that suits both an item that doesn't work there and clothes that sit
// badly, like "fit" or "passt". A translation that only says "it doesn't work" would lose the link
// to the suit.
constexpr Text UnlikeMySuit = {
    .es = "No queda bien. Mi traje, en cambio, me queda perfecto.",
    .en = "It doesn't fit. Unlike my suit.",
    .pt = "Não cai bem. Já o meu terno cai como uma luva.",
    .fr = "Ça ne va pas. Mon costume, lui, me va à ravir.",
    .de = "Das passt nicht. Im Gegensatz zu meinem Anzug.",
    .it = "Non ci sta. Il mio abito, invece, mi sta benissimo.",
    .ru = "Не подходит. Зато мой костюм сидит безупречно.",
};

// Most languages play on "nowhere" as a place he has already reached. The Russian uses another
// pun: "попал" means both "got there" and "got into trouble", so it shouldn't be brought closer to
// the others word for word.
constexpr Text GetsMeNowhere = {
    .es = "Así no llego a ninguna parte. Y ahí ya estoy.",
    .en = "That gets me nowhere. And I'm there already.",
    .pt = "Isso não leva a lugar nenhum. E lá eu já estou.",
    .fr = "Ça ne mène nulle part. Et j'y suis déjà.",
    .de = "Das führt nirgendwohin. Und da bin ich schon.",
    .it = "Così non arrivo da nessuna parte. E lì ci sono già.",
    .ru = "Так я никуда не попаду. Хотя, кажется, я уже попал.",
};

// The Russian misses a porter, not a reception desk, and its "его" refers to that man. Changing
// the noun there means changing the pronoun too.
constexpr Text NoReception = {
    .es = "Así no funciona. Preguntaría en recepción, si la hubiera.",
    .en = "That's not how it works. I'd ask at reception, if there were one.",
    .pt = "Assim não funciona. Eu perguntaria na recepção, se houvesse uma.",
    .fr = "Ça ne marche pas. Je demanderais bien à la réception, s'il y en avait une.",
    .de = "So geht das nicht. Ich würde an der Rezeption fragen, wenn es eine gäbe.",
    .it = "Così non funziona. Chiederei alla reception, se ce ne fosse una.",
    .ru = "Так не получится. Спросил бы у портье, да его тут нет.",
};

// The one-word opening is the whole answer to the attempt, and the rest is about the hero. That
// keeps it valid even when he used the item on himself.
constexpr Text WarmerWelcome = {
    .es = "Nada. En los cementerios me reciben con más cariño.",
    .en = "Nothing. I've had warmer welcomes in graveyards.",
    .pt = "Nada. Nos cemitérios me recebem com mais carinho.",
    .fr = "Rien. Même au cimetière, on m'accueille plus chaleureusement.",
    .de = "Nichts. Auf Friedhöfen empfängt man mich herzlicher.",
    .it = "Niente. Nei cimiteri mi accolgono con più calore.",
    .ru = "Ничего. На кладбищах меня встречают теплее.",
};

// "Those two" are the item and whatever it was used on, so the line needs no names. When the
// target is the hero, he is one of the two himself, and the remark still works.
constexpr Text DinnersLikeThat = {
    .es = "Estos dos no se entienden. He tenido cenas así.",
    .en = "Those two don't get on. I've had dinners like that.",
    .pt = "Esses dois não combinam. Já tive jantares assim.",
    .fr = "Ces deux-là ne s'entendent pas. J'ai connu des dîners comme ça.",
    .de = "Die zwei verstehen sich nicht. Solche Abendessen kenne ich.",
    .it = "Questi due non vanno d'accordo. Ho avuto cene così.",
    .ru = "Эти двое не ладят. Бывали у меня такие ужины.",
};

// What he praises is his own movement, which took place whatever the item and the target were. The
// line therefore depends on neither of them.
constexpr Text ElegantGesture = {
    .es = "Inútil. Lástima, el gesto era tan elegante.",
    .en = "No use. A pity, it was such an elegant gesture.",
    .pt = "Inútil. Uma pena, o gesto foi tão elegante.",
    .fr = "Sans effet. Dommage, le geste était si élégant.",
    .de = "Zwecklos. Schade, die Geste war so elegant.",
    .it = "Inutile. Peccato, il gesto era così elegante.",
    .ru = "Бесполезно. А жаль, жест был такой изящный.",
};

// This belongs with the usual answers because FailLimit is 0 and a first attempt already gets a
// reply: "One" is then literally true. It also hints that trying again won't help, which the lines
// of USO_REPETIDO take up. The Russian builds on a proverb, so its first sentence is not a literal
// translation.
constexpr Text WorthOneTry = {
    .es = "Valía la pena intentarlo. Una vez.",
    .en = "It was worth a try. One.",
    .pt = "Valia a pena tentar. Uma vez.",
    .fr = "Ça valait la peine d'essayer. Une fois.",
    .de = "Einen Versuch war es wert. Einen.",
    .it = "Valeva la pena provare. Una volta.",
    .ru = "Попытка не пытка. Но одной хватит.",
};

// --- when the same thing is tried there again and again

constexpr Text NotMyIdea = {
    .es = "¿Otra vez? Que conste que no fue idea mía.",
    .en = "Again? For the record, this wasn't my idea.",
    .pt = "De novo? Que fique registrado: a ideia não foi minha.",
    .fr = "Encore ? Je tiens à préciser que l'idée n'était pas de moi.",
    .de = "Noch mal? Fürs Protokoll: Meine Idee war das nicht.",
    .it = "Di nuovo? Sia messo a verbale: l'idea non è stata mia.",
    .ru = "Опять? Прошу занести в протокол: идея была не моя.",
};

// "Hasn't changed" presupposes that an answer was already given, so this line suits USO_REPETIDO
// and would sound wrong in USO_INUTIL, where it could be the first reply. The second sentence has
// to echo the wording of the first, as the contrast between answer and patience rests on it.
constexpr Text MyPatienceHas = {
    .es = "La respuesta no ha cambiado. Mi paciencia, sí.",
    .en = "The answer hasn't changed. My patience has.",
    .pt = "A resposta não mudou. Minha paciência, sim.",
    .fr = "La réponse n'a pas changé. Ma patience, si.",
    .de = "Die Antwort ist noch dieselbe. Meine Geduld nicht.",
    .it = "La risposta non è cambiata. La mia pazienza sì.",
    .ru = "Ответ всё тот же. А вот терпение уже не то.",
};

// "Still" refers back to an earlier failure, which ties the line to the repeat group. It speaks of
// insisting in general and leaves open what was tried, since the group serves all items.
constexpr Text OnlyWhenHaunting = {
    .es = "Sigue sin funcionar. Yo solo insisto cuando asusto.",
    .en = "Still no. I only repeat myself when I'm haunting.",
    .pt = "Continua sem funcionar. Eu só insisto quando assombro.",
    .fr = "Toujours rien. D'habitude, je n'insiste que pour hanter.",
    .de = "Immer noch nicht. Ich wiederhole mich nur beim Spuken.",
    .it = "Ancora niente. Io insisto solo quando spavento.",
    .ru = "Всё ещё нет. Я повторяюсь, только когда пугаю.",
};

// The one line among the repeats that openly sends the player elsewhere. It can't say where,
// because the group doesn't know which item and target were involved.
constexpr Text MyDignityIsWatching = {
    .es = "Probemos otra cosa. Mi dignidad nos está mirando.",
    .en = "Let's try something else. My dignity is watching.",
    .pt = "Vamos tentar outra coisa. Minha dignidade está olhando.",
    .fr = "Essayons autre chose. Ma dignité nous regarde.",
    .de = "Versuchen wir etwas anderes. Meine Würde schaut zu.",
    .it = "Proviamo qualcos'altro. La mia dignità ci guarda.",
    .ru = "Попробуем что-нибудь другое. Моё достоинство всё видит.",
};

// --- when two carried things belong together, but something is still missing

constexpr Text TheyLackOnlyTheLightning = {
    .es = "Esos dos van juntos. Solo falta alguien que lance los rayos.",
    .en = "Those two belong together. All they lack is somebody to throw the lightning.",
    .pt = "Esses dois combinam. Só falta alguém que solte os raios.",
    .fr = "Ces deux-là vont ensemble. Il ne manque que quelqu'un pour lancer la foudre.",
    .de = "Die zwei gehören zusammen. Fehlt nur noch jemand, der die Blitze wirft.",
    .it = "Quei due vanno insieme. Manca solo qualcuno che scagli i fulmini.",
    .ru = "Эти двое созданы друг для друга. Не хватает только того, кто мечет молнии.",
};

// Shared by two pairs, CABLE with ENCHUFE and CABLE2 with ENCHUFE, and each pair is registered in
// both directions, which makes four uses in all. The text must therefore not say which cable is
// meant. The German ends on a joke of its own, since "Anschluss" is both a connection and company
// at a party.
constexpr Text TwoCablesMakeAKnot = {
    .es = "Dos cables juntos solo hacen un nudo. Cada uno busca su propia pareja. Yo no hago de Cupido.",
    .en = "Two cables together only make a knot. Each is looking for a match of its own. I'm no matchmaker.",
    .pt = "Dois cabos juntos só dão um nó. Cada um procura o seu par. Não sou casamenteiro.",
    .fr = "Deux câbles ensemble, ça ne fait qu'un nœud. Chacun cherche sa prise. Je ne tiens pas d'agence matrimoniale.",
    .de = "Zwei Kabel zusammen ergeben nur einen Knoten. Jedes sucht woanders Anschluss. Wie ich auf Feiern.",
    .it = "Due cavi insieme fanno solo un nodo. Ognuno cerca la sua presa. Io non combino matrimoni.",
    .ru = "Два кабеля вместе — это просто узел. Каждый ищет своё гнёздышко. Я не сваха.",
};

// Answers FREJOLES with JARRA_CHOCOLATE, whichever of them is in hand. The hint lies in the order,
// earth before drink, so a translation must not turn it round. The German and Russian "under the
// earth" also suggests a burial, which is what the hero agrees with.
constexpr Text FirstEarthThenADrink = {
    .es = "Primero la tierra, después el trago. En eso el frijol y yo estamos de acuerdo.",
    .en = "First some earth, then a drink. The bean and I agree on that.",
    .pt = "Primeiro a terra, depois a bebida. Nisso o feijão e eu concordamos.",
    .fr = "D'abord la terre, ensuite à boire. Le haricot et moi sommes d'accord là-dessus.",
    .de = "Erst unter die Erde, dann etwas trinken. Da sind die Bohne und ich uns einig.",
    .it = "Prima la terra, poi da bere. Su questo il fagiolo e io siamo d'accordo.",
    .ru = "Сначала в землю, потом пить. В этом мы с бобом сходимся.",
};

// Answers FUELLE with FOSFORO. The first half confirms that the two belong together, the second
// says why it fails now: the match no longer burns. Keep both halves, or the player may drop the
// right idea.
constexpr Text ThatMatchIsOutAlready = {
    .es = "La idea es buena, pero este fósforo ya está apagado. Me gusta llegar temprano, no tanto.",
    .en = "The right idea, but this match is out already. I like to be early, though not that early.",
    .pt = "A ideia é boa, mas este fósforo já está apagado. Gosto de chegar cedo, mas não tanto.",
    .fr = "L'idée est bonne, mais cette allumette est déjà éteinte. J'aime arriver en avance, pas à ce point.",
    .de = "Die Richtung stimmt, aber dieses Streichholz ist schon aus. Ich komme gern früh, nur nicht so früh.",
    .it = "L'idea è giusta, ma questo fiammifero è già spento. Mi piace arrivare in anticipo, ma non così tanto.",
    .ru = "Мысль верная, но эта спичка и так не горит. Я люблю приходить заранее, но не настолько.",
};

// Answers BOMBA_INV with CAJA_FOSFORO but speaks only of the box, because the missing step
// concerns the box: it needs a match before it is of use. The bomb can stay unmentioned since the
// player has just chosen it.
constexpr Text TheBoxWantsAMatchFirst = {
    .es = "La caja está vacía. Todavía saca chispas, pero solo con un fósforo.",
    .en = "The box is empty. It still strikes sparks, but only with a match.",
    .pt = "A caixa está vazia. Ainda solta faíscas, mas só com um fósforo.",
    .fr = "La boîte est vide. Elle fait encore des étincelles, mais seulement avec une allumette.",
    .de = "Die Schachtel ist leer. Funken schlägt sie noch, aber nur mit einem Streichholz.",
    .it = "La scatola è vuota. Fa ancora scintille, ma solo con un fiammifero.",
    .ru = "Коробок пуст. Искру он ещё даст, но только спичке.",
};

// Answers BOMBA_INV with PINCEL. The useful part is that the brush is dry, which tells the player
// what to change about it; the tickling is only the joke. BOMBA_INV also has a separate answer for
// CAJA_FOSFORO, as each pair gets its own line.
constexpr Text OneDoesNotTickleABomb = {
    .es = "La idea es buena, pero el pincel está seco. Y a una bomba no se le hacen cosquillas.",
    .en = "The right idea, but the brush is dry. And one doesn't tickle a bomb.",
    .pt = "A ideia é boa, mas o pincel está seco. E não se fazem cócegas numa bomba.",
    .fr = "L'idée est bonne, mais le pinceau est sec. Et on ne chatouille pas une bombe.",
    .de = "Die Richtung stimmt, aber der Pinsel ist trocken. Und Bomben kitzelt man nicht.",
    .it = "L'idea è giusta, ma il pennello è asciutto. E a una bomba non si fa il solletico.",
    .ru = "Мысль верная, но кисть сухая. А щекотать бомбу — дурной тон.",
};

// Answers LUPA with POCIMA_AGRANDAR; LUPA with POCIMA has a different line. The pronouns are
// feminine in the languages that mark it, agreeing with the word for the magnifying glass, so "it"
// is the glass and not the potion. The last sentence gives the hint: put it down in the sun first.
constexpr Text ItWouldGrowInMyPocket = {
    .es = "Crecería. En mi bolsillo. Primero la dejo en algún sitio con sol.",
    .en = "It would grow. In my pocket. First I'll lay it down somewhere sunny.",
    .pt = "Ela cresceria. No meu bolso. Primeiro vou deixá-la em algum lugar com sol.",
    .fr = "Elle grandirait. Dans ma poche. D'abord, je la pose quelque part au soleil.",
    .de = "Sie würde wachsen. In meiner Tasche. Erst lege ich sie irgendwo in die Sonne.",
    .it = "Crescerebbe. Nella mia tasca. Prima la poso da qualche parte al sole.",
    .ru = "Она вырастет. Прямо у меня в кармане. Сперва положу её где-нибудь на солнышке.",
};

// Answers POCIMA with POCIMA_AGRANDAR. Unlike its neighbours it names no missing step: the two
// would cancel out, so there is nothing to gain. The participles in the Romance languages are
// feminine plural to agree with the potions.
constexpr Text MixedTheyWouldLeaveMeAsIAm = {
    .es = "Mezcladas me dejarían exactamente como estoy. Y eso no se puede mejorar.",
    .en = "Mixed, they'd leave me exactly as I am. One can't improve on that.",
    .pt = "Misturadas, me deixariam exatamente como estou. E isso não dá para melhorar.",
    .fr = "Mélangées, elles me laisseraient exactement comme je suis. On ne peut pas faire mieux.",
    .de = "Gemischt würden sie mich lassen, wie ich bin. Besser geht es ja auch nicht.",
    .it = "Mescolate, mi lascerebbero esattamente come sono. Meglio di così non si può.",
    .ru = "Если их смешать, я останусь таким, как есть. Лучше ведь и не бывает.",
};

// Answers PINZAS with ANILLO_INV. It turns the pair down and at the same time points to the tool's
// real use, on something that bites, so the second sentence is the hint and should survive any
// rewording.
constexpr Text RingsComeOffByHand = {
    .es = "Los anillos los saco con la mano. Las pinzas son para lo que muerde.",
    .en = "Rings I take off by hand. The tweezers are for things that bite.",
    .pt = "Os anéis eu tiro com a mão. A pinça é para o que morde.",
    .fr = "Les anneaux, je les enlève à la main. La pince, c'est pour ce qui mord.",
    .de = "Ringe nehme ich mit der Hand ab. Die Pinzette ist für Dinge, die beißen.",
    .it = "Gli anelli li tolgo con le mani. Le pinzette sono per ciò che morde.",
    .ru = "Кольца я снимаю рукой. Пинцет — для того, что кусается.",
};

// Shared by BATERIA with CONTROL, COLITAS and CONTROL_COLITAS. "In there" has to be true of all
// three, so none of them is named. The "one" is a battery, hence the feminine forms, and the
// bigger somebody is the hint where this battery should go.
constexpr Text SomebodyBiggerIsWaitingForIt = {
    .es = "Ahí dentro ya hay una. A esta la espera alguien más grande. A mí nunca me espera nadie.",
    .en = "There's one in there already. Somebody bigger is waiting for this one. Nobody ever waits for me.",
    .pt = "Ali dentro já tem uma. Alguém maior está esperando por esta. Por mim, ninguém nunca espera.",
    .fr = "Il y en a déjà une là-dedans. Celle-ci, quelqu'un de plus gros l'attend. Moi, personne ne m'attend jamais.",
    .de = "Da ist schon eine drin. Auf diese wartet jemand Größeres. Auf mich wartet nie jemand.",
    .it = "Lì dentro ce n'è già una. Questa la aspetta qualcuno di più grosso. Nessuno aspetta mai me.",
    .ru = "Там уже есть одна. Эту ждёт кто-то покрупнее. Меня никто никогда не ждёт.",
};

// Answers COLITAS with CONTROL_COLITAS. The pair is right and only the place is wrong, so the line
// blames the pocket and not the items. It may name the fox because no other pair uses it.
constexpr Text NothingToFetchInMyPocket = {
    .es = "La idea es buena, pero en mi bolsillo el zorro no tiene nada que buscar. Solo pelusa.",
    .en = "The right idea, but there's nothing for the fox to fetch in my pocket. Only fluff.",
    .pt = "A ideia é boa, mas no meu bolso a raposa não tem nada para buscar. Só fiapos.",
    .fr = "L'idée est bonne, mais dans ma poche, le renard n'a rien à rapporter. Que des peluches.",
    .de = "Die Richtung stimmt, aber in meiner Tasche hat der Fuchs nichts zu holen. Nur Fusseln.",
    .it = "L'idea è giusta, ma nella mia tasca la volpe non ha niente da riportare. Solo lanugine.",
    .ru = "Мысль верная, но в моём кармане лисе нечего добыть. Одни катышки.",
};

// Shared by the three pairs that can be made from BATERIA, ILUMINADOR and CABLE2. Whichever two
// the player joins, he hears the same answer, so it can't name a part. The hint is in what the
// pocket lacks: somebody who fears light.
constexpr Text NobodyInMyPocketFearsTheLight = {
    .es = "Eso va junto. Pero no en mi bolsillo: ahí nadie le teme a la luz.",
    .en = "Those do belong together. But not in my pocket: nobody in there is afraid of light.",
    .pt = "Isso combina. Mas não no meu bolso: ali ninguém tem medo da luz.",
    .fr = "Ça va ensemble. Mais pas dans ma poche : personne n'y a peur de la lumière.",
    .de = "Das gehört zusammen. Aber nicht in meine Tasche: Da hat niemand Angst vor Licht.",
    .it = "Vanno insieme. Ma non nella mia tasca: lì nessuno ha paura della luce.",
    .ru = "Эти двое — пара. Но не у меня в кармане: там никто не боится света.",
};

// Shared by DISKETTERA_NARANJA with ENCHUFE and with DISKETTERA_VERDE. "They" covers either
// partner, and the computer is what is still missing. The French uses an impersonal phrase and so
// avoids choosing a gender for the two.
constexpr Text TheyOnlyTalkThroughAComputer = {
    .es = "Tienen mucho que decirse. Pero solo a través de una computadora. Como casi todo el mundo.",
    .en = "They have a lot to tell each other. But only through a computer. Like most people.",
    .pt = "Têm muito a dizer um ao outro. Mas só pelo computador. Como quase todo mundo.",
    .fr = "Il y a beaucoup à se dire, là. Mais seulement par ordinateur. Comme chez la plupart des gens.",
    .de = "Die haben sich viel zu sagen. Aber nur über einen Computer. Wie die meisten Leute.",
    .it = "Hanno molto da dirsi. Ma solo attraverso un computer. Come quasi tutti.",
    .ru = "Им есть что сказать друг другу. Но только через компьютер. Как и почти всем.",
};

// Shared by ESPEJO with MASCARA1 and with MASCARA2, which is why it says "a mask" and not "the
// mask" or what face it shows. What is missing is somebody vain to try it on.
constexpr Text NobodyVainCouldResist = {
    .es = "Una máscara y un espejo: a eso no se resiste ningún vanidoso. Yo, apenas.",
    .en = "A mask and a mirror: nobody vain could resist that. I'm only just managing.",
    .pt = "Uma máscara e um espelho: nenhum vaidoso resiste a isso. Eu, por pouco.",
    .fr = "Un masque et un miroir : aucun vaniteux n'y résisterait. Moi, de justesse.",
    .de = "Maske und Spiegel: Da kann kein eitler Mensch widerstehen. Ich gerade noch.",
    .it = "Una maschera e uno specchio: nessun vanitoso resisterebbe. Io, per un pelo.",
    .ru = "Маска и зеркало: ни один щёголь не устоит. Я и сам еле держусь.",
};

// Answers MASCARA1 with MASCARA2. It leaves open which one laughs, so it reads the same whichever
// is in hand. The French is masculine where the other Romance languages are feminine, because
// "masque" is masculine there.
constexpr Text OneLaughsTheOtherCries = {
    .es = "Una ríe, la otra llora. Yo hago las dos cosas a la vez cuando llega la cuenta.",
    .en = "One laughs, the other cries. When the bill comes, I do both at once.",
    .pt = "Uma ri, a outra chora. Eu faço as duas coisas ao mesmo tempo quando chega a conta.",
    .fr = "L'un rit, l'autre pleure. Moi, je fais les deux à la fois quand arrive la note.",
    .de = "Eine lacht, die andere weint. Wenn die Rechnung kommt, kann ich beides gleichzeitig.",
    .it = "Una ride, l'altra piange. Quando arriva il conto, io faccio le due cose insieme.",
    .ru = "Одна смеётся, другая плачет. Когда приносят счёт, я делаю и то и другое сразу.",
};

// Shared by PALETA and PINCEL, each with MARCO. "Least of all with a brush" suits both: with
// PINCEL it is the very tool in hand, with PALETA it rules out the next thing the player might
// try.
constexpr Text OneDoesNotCorrectALady = {
    .es = "A una dama no se la retoca. Y menos con pincel.",
    .en = "One doesn't correct a lady. Least of all with a brush.",
    .pt = "Não se retoca uma dama. Muito menos com pincel.",
    .fr = "On ne retouche pas une dame. Encore moins au pinceau.",
    .de = "Eine Dame verbessert man nicht. Schon gar nicht mit dem Pinsel.",
    .it = "Una signora non si ritocca. Men che meno con il pennello.",
    .ru = "Даму не подправляют. Тем более кистью.",
};

// Answers AGUA_BENDITA with MASCARA1, the smiling one, so it can't be exchanged with the line for
// MASCARA2. Each language plays on water in its own idiom, such as the Spanish "aguar la fiesta"
// or the German "kalte Dusche"; a literal translation would lose that.
constexpr Text IWontPourColdWaterOnThatSmile = {
    .es = "Está sonriendo. No le voy a aguar la fiesta.",
    .en = "Look at that smile. I'm not pouring cold water on it.",
    .pt = "Que sorriso! Não vou jogar água fria nele.",
    .fr = "Il sourit. Pourquoi lui infliger une douche froide ?",
    .de = "Die strahlt gerade so. Eine kalte Dusche hat sie nicht verdient.",
    .it = "Sta sorridendo. Perché farle una doccia fredda?",
    .ru = "Она так улыбается. Зачем окатывать её холодной водой?",
};

// The counterpart for AGUA_BENDITA with MASCARA2, the crying one: here water is refused because
// there are tears enough. The French says "il" and "mouillé" for the masculine "masque", while
// Spanish, Italian, Portuguese, German and Russian use feminine forms.
constexpr Text ItIsWetEnoughFromCrying = {
    .es = "Ya está bastante mojada de tanto llorar. Le hace falta un pañuelo.",
    .en = "It's wet enough from crying. What it needs is a handkerchief.",
    .pt = "Ela já está bem molhada de tanto chorar. Precisa é de um lenço.",
    .fr = "À force de pleurer, il est déjà bien mouillé. Il lui faut plutôt un mouchoir.",
    .de = "Die ist vom Weinen schon nass genug. Sie braucht eher ein Taschentuch.",
    .it = "È già abbastanza bagnata di lacrime. Le serve piuttosto un fazzoletto.",
    .ru = "Она и так вся в слезах. Ей бы платок.",
};
