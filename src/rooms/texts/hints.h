/*
 * Holds the hints as constant data, one Text for each step, with the same advice in seven
 * languages. The constants roughly follow the walkthrough, from the matches and the bean to Zalgo
 * and the last notes, and what one step yields (a full pitcher, a caught monster, a spare ring) is
 * taken for granted by a later text. Nothing here chooses between them, so the wording of a text
 * is also the condition for showing it. The initialisers must keep the member order of Text; a
 * language left out still compiles and is left at its default.
 */
#pragma once

#include "rooms/script.h"

// What the last guest tells players who are still stuck after his nudge. He has been through the whole game, and sounds
// like it. Each text names the next step, but doesn't give away the joke of the room. It has to be true wherever the
// player has been and whatever he carries, so an item is named after its place: "the pitcher from the circus", never
// "the circus had a pitcher". At most 170 letters.

constexpr Text BlowOutTheMatches = {
    .es = "El ratón del polvorín no suelta los fósforos. Apágaselos uno por uno con el fuelle de la celda. Sin pensarlo mucho.",
    .en = "The mouse in the powder store won't leave his matches alone. Blow out each one with the bellows from the cell. Don't think too long.",
    .pt = "O rato do paiol não larga os fósforos. Apague cada um com o fole da cela. Sem pensar muito.",
    .fr = "La souris de la poudrière ne lâche pas ses allumettes. Éteins-les une à une avec le soufflet de la cellule. Sans trop réfléchir.",
    .de = "Die Maus im Pulverlager kann das Zündeln nicht lassen. Puste mit dem Blasebalg aus der Zelle jedes Streichholz aus. Nicht lange überlegen.",
    .it = "Il topo della polveriera non molla i fiammiferi. Spegnili uno a uno con il soffietto della cella. Senza pensarci troppo.",
    .ru = "Мышонок на пороховом складе не расстаётся со спичками. Задувай каждую мехами из камеры. Долго не думай.",
};

// Belongs to the time before the bean is in the ground. "From the parcel office" names it by
// origin, so the sentence holds whether the bean still lies there or is already in the player's
// hands. What grows from it is the tree that VisitZonic starts from.
constexpr Text PlantTheBean = {
    .es = "En la carretera mojada hay un pedacito de buena tierra. Planta ahí el frijol mágico de la oficina de paquetes. No le pide más a la vida.",
    .en = "There's one patch of good earth in the wet road. Plant the magic bean from the parcel office there. It asks no more of life.",
    .pt = "Na estrada molhada há um pedacinho de terra boa. Plante ali o feijão mágico da agência de encomendas. Ele não pede mais nada da vida.",
    .fr = "Il y a un carré de bonne terre sur la route mouillée. Plantes-y le haricot magique du bureau des colis. Il n'en demande pas plus.",
    .de = "In der nassen Straße ist ein Fleck gute Erde. Pflanz dort die Zauberbohne aus dem Paketamt ein. Mehr verlangt sie nicht vom Leben.",
    .it = "Sulla strada bagnata c'è un pezzetto di terra buona. Pianta lì il fagiolo magico dell'ufficio pacchi. Non chiede altro alla vita.",
    .ru = "На мокрой дороге есть клочок хорошей земли. Посади там волшебный боб из отделения посылок. Больше ему от жизни ничего не нужно.",
};

// Suits an empty pitcher and a bean that still lacks water. It doesn't say that the bean is
// planted, so it stays true on either side of PlantTheBean. For a later refill there is
// FillThePitcherAgain, which assumes that the way is known.
constexpr Text FillThePitcher = {
    .es = "Toda planta empieza con agua. Preséntale la jarra del circo al pozo de la encrucijada.",
    .en = "Plants begin with water. Introduce the pitcher from the circus to the well at the crossroads.",
    .pt = "Toda planta começa com água. Apresente a jarra do circo ao poço da encruzilhada.",
    .fr = "Une plante, ça commence par de l'eau. Présente le pichet du cirque au puits du carrefour.",
    .de = "Pflanzen fangen mit Wasser an. Mach den Krug aus dem Zirkus mit dem Brunnen an der Kreuzung bekannt.",
    .it = "Ogni pianta comincia con l'acqua. Presenta la brocca del circo al pozzo del crocevia.",
    .ru = "Любое растение начинается с воды. Познакомь кувшин из цирка с колодцем на перекрёстке.",
};

// Both sentences describe the present moment, so both must hold at once: a bean waiting for water
// and a full pitcher. Neither gets a place, because the text speaks of them as the player's own.
// The English string has 61 characters with spaces, far below the limit of 170.
constexpr Text WaterTheBean = {
    .es = "Tu frijol tiene sed. Tu jarra está llena. No digo más.",
    .en = "Your bean is thirsty. Your pitcher is full. I'll say no more.",
    .pt = "Seu feijão está com sede. Sua jarra está cheia. Não digo mais nada.",
    .fr = "Ton haricot a soif. Ton pichet est plein. Je n'en dis pas plus.",
    .de = "Deine Bohne hat Durst. Dein Krug ist voll. Mehr sage ich nicht.",
    .it = "Il tuo fagiolo ha sete. La tua brocca è piena. Non dico altro.",
    .ru = "Твой боб хочет пить. Твой кувшин полон. Больше ничего не скажу.",
};

// "With that tree in the road" makes the grown tree a precondition. It has to stand before the
// visit, because the owner gives chase without looking where he's going. "On the right" is tied to
// the layout of the scene and must change if the shell moves.
constexpr Text VisitZonic = {
    .es = "Con ese árbol en la carretera, ya puedes visitar a Zonic.exe, en el caparazón de la derecha. Entra y sal corriendo enseguida.",
    .en = "With that tree in the road you can pay Zonic.exe a visit, in the shell on the right. Go in, and run straight out again.",
    .pt = "Com essa árvore na estrada, já dá para visitar o Zonic.exe, na concha à direita. Entre e saia correndo na mesma hora.",
    .fr = "Avec cet arbre sur la route, tu peux rendre visite à Zonic.exe, dans la coquille de droite. Entre, et ressors aussitôt en courant.",
    .de = "Jetzt, wo ein Baum auf der Straße steht, kannst du Zonic.exe rechts im Schneckenhaus besuchen. Geh hinein und renn sofort wieder hinaus.",
    .it = "Con quell'albero sulla strada puoi far visita a Zonic.exe, nel guscio a destra. Entra e scappa subito fuori.",
    .ru = "Раз посреди дороги стоит дерево, можно навестить Zonic.exe в ракушке справа. Зайди и сразу беги обратно.",
};

// Gives the reason for the haste that VisitZonic merely orders: he follows blindly. The tree isn't
// mentioned, so this text alone doesn't tell the player that it matters. It belongs to a state in
// which the tree already stands.
constexpr Text LeaveZonicAtOnce = {
    .es = "Lo mejor de la casa de Zonic.exe es la salida. Tómala apenas entres: él te sigue sin mirar por dónde va.",
    .en = "The best thing about Zonic.exe's home is the way out. Take it at once. He'll follow without looking where he's going.",
    .pt = "O melhor da casa do Zonic.exe é a saída. Use-a assim que entrar: ele vem atrás sem olhar por onde anda.",
    .fr = "Le meilleur endroit chez Zonic.exe, c'est la sortie. Prends-la tout de suite : il te suivra sans regarder où il va.",
    .de = "Das Beste am Haus von Zonic.exe ist der Ausgang. Nimm ihn sofort. Der Hausherr rennt dir nach und schaut nicht, wohin.",
    .it = "Il meglio della casa di Zonic.exe è l'uscita. Prendila subito: ti seguirà senza guardare dove va.",
    .ru = "Лучшее в доме Zonic.exe — выход. Беги туда сразу: хозяин помчится следом, не разбирая дороги.",
};

// Sends the player to hear the man's trouble, without saying which monster would do.
// GiveHimAMonster takes over once there is one in the ball. "Without a monster" turns false with
// that gift, so this text belongs before it.
constexpr Text TalkToTheMonsterMaster = {
    .es = "En la galería hay un maestro de monstruos sin monstruo. Habla con él. Le hace falta.",
    .en = "There's a monster master moping in the gallery, without a monster. Have a word with him. He needs it.",
    .pt = "Na galeria há um mestre de monstros sem monstro. Converse com ele. Ele precisa.",
    .fr = "Dans la galerie, il y a un maître des monstres sans monstre. Va lui parler. Il en a besoin.",
    .de = "In der Galerie steht ein Monstermeister ohne Monster. Sprich mit ihm. Er kann es brauchen.",
    .it = "Nella galleria c'è un maestro di mostri senza mostro. Parlaci. Ne ha bisogno.",
    .ru = "В галерее стоит мастер монстров без монстра. Поговори с ним. Ему это нужно.",
};

// "Again" and "You know the way" assume an earlier filling. These hints know two uses for water:
// WaterTheBean empties the pitcher once, and this refill is for PourTheWaterThroughTheHole. At the
// first filling the text would be false.
constexpr Text FillThePitcherAgain = {
    .es = "El pozo de la encrucijada sigue ahí, y tu jarra está vacía otra vez. Ya conoces el camino.",
    .en = "The well at the crossroads is still there, and your pitcher is empty again. You know the way.",
    .pt = "O poço da encruzilhada continua lá, e sua jarra está vazia de novo. Você já sabe o caminho.",
    .fr = "Le puits du carrefour est toujours là, et ton pichet est de nouveau vide. Tu connais le chemin.",
    .de = "Der Brunnen an der Kreuzung ist noch da, und dein Krug ist wieder leer. Du kennst den Weg.",
    .it = "Il pozzo del crocevia è sempre lì, e la tua brocca è di nuovo vuota. La strada la conosci.",
    .ru = "Колодец на перекрёстке никуда не делся, а твой кувшин снова пуст. Дорогу ты знаешь.",
};

// Needs a full pitcher. The neighbour stays unnamed; SetUpTheLightningRod is where Pikachoo.exe is
// placed next door. The water leaves the wet feet that HookTheCableToTheRod counts on, so this
// step has to come before rod and cable.
constexpr Text PourTheWaterThroughTheHole = {
    .es = "En la pared de la oficina de paquetes hay un hueco. Vacía ahí tu jarra. El vecino no se lleva bien con el agua.",
    .en = "There's a hole in the wall of the parcel office. Empty your pitcher into it. The neighbour doesn't get on with water.",
    .pt = "Na parede da agência de encomendas há um buraco. Esvazie a jarra ali. O vizinho não se dá bem com água.",
    .fr = "Il y a un trou dans le mur du bureau des colis. Vides-y ton pichet. Le voisin ne s'entend pas avec l'eau.",
    .de = "In der Wand des Paketamts ist ein Loch. Leere deinen Krug hinein. Der Nachbar verträgt sich nicht mit Wasser.",
    .it = "Nel muro dell'ufficio pacchi c'è un buco. Svuotaci la brocca. Il vicino non va d'accordo con l'acqua.",
    .ru = "В стене отделения посылок есть дыра. Вылей туда кувшин. Сосед не ладит с водой.",
};

// The five seconds cover both actions, planting the rod and hooking on the cable, and all seven
// strings say so: a new time limit means changing each of them. Naming where both things come from
// lets the player collect them before the clock starts. The Spanish text has 161 characters with
// spaces, so little room is left below 170.
constexpr Text SetUpTheLightningRod = {
    .es = "Planta el pararrayos de la encrucijada en la casa de al lado, la de Pikachoo.exe, y engánchale el cable eléctrico de la galería. Tienes cinco segundos para todo.",
    .en = "The lightning rod from the crossroads belongs next door, at Pikachoo.exe's. Hook the power cable from the gallery to it. You have five seconds for both.",
    .pt = "Instale o para-raios da encruzilhada na casa ao lado, a do Pikachoo.exe, e prenda nele o cabo elétrico da galeria. Você tem cinco segundos para tudo.",
    .fr = "Plante le paratonnerre du carrefour à côté, chez Pikachoo.exe, et accroche-lui le câble électrique de la galerie. Tu as cinq secondes pour le tout.",
    .de = "Der Blitzableiter von der Kreuzung gehört nach nebenan, zu Pikachoo.exe. Häng das Stromkabel aus der Galerie dran. Für beides hast du fünf Sekunden.",
    .it = "Pianta il parafulmine del crocevia nella casa accanto, da Pikachoo.exe, e aggancia il cavo elettrico della galleria. Hai cinque secondi per tutto.",
    .ru = "Поставь громоотвод с перекрёстка в соседнем доме, у Pikachoo.exe, и прицепи к нему электрический кабель из галереи. На всё у тебя пять секунд.",
};

// Covers the half-finished state: the rod stands, the cable is missing. It gives no number of
// seconds, just "right away", and so stays true however much of the time has gone. The last words
// say whose feet are wet; without them the line could pass for a warning to the player.
constexpr Text HookTheCableToTheRod = {
    .es = "El pararrayos solo no basta. Engánchale enseguida el cable eléctrico de la galería. Los pies mojados harán el resto. Los suyos.",
    .en = "The lightning rod alone won't do. Hook the power cable from the gallery to it, right away. Wet feet will do the rest. His, not yours.",
    .pt = "Só o para-raios não basta. Prenda logo nele o cabo elétrico da galeria. Os pés molhados fazem o resto. Os dele.",
    .fr = "Le paratonnerre ne suffit pas. Accroches-y vite le câble électrique de la galerie. Les pieds mouillés feront le reste. Les siens.",
    .de = "Der Blitzableiter allein genügt nicht. Häng gleich das Stromkabel aus der Galerie dran. Den Rest erledigen nasse Füße. Seine.",
    .it = "Il parafulmine da solo non basta. Aggancia subito il cavo elettrico della galleria. Al resto pensano i piedi bagnati. I suoi.",
    .ru = "Одного громоотвода мало. Сразу прицепи к нему электрический кабель из галереи. Остальное сделают мокрые ноги. Его ноги.",
};

// "In no state to argue" dates this to after the shock from rod and cable. The tent is described
// by its tenant, which keeps it apart from the booth in TurnTheWheel. "Lives" also supposes that
// Laughing Jack is still there, so the text belongs before PullTheLever.
constexpr Text CatchPikachoo = {
    .es = "Pikachoo.exe no está para discutir. Mételo en la bola de captura de la carpa del circo, donde vive Laughing Jack.",
    .en = "Pikachoo.exe is in no state to argue. Put him into the capture ball from the circus tent, where Laughing Jack lives.",
    .pt = "O Pikachoo.exe não está em condições de discutir. Ponha-o na bola de captura da tenda do circo, onde mora o Laughing Jack.",
    .fr = "Pikachoo.exe n'est plus en état de discuter. Mets-le dans la boule de capture du chapiteau du cirque, où habite Laughing Jack.",
    .de = "Pikachoo.exe widerspricht gerade nicht. Steck ihn in den Fangball aus dem Zirkuszelt, in dem Laughing Jack wohnt.",
    .it = "Pikachoo.exe non è in condizioni di discutere. Mettilo nella sfera di cattura del tendone del circo, dove abita Laughing Jack.",
    .ru = "Pikachoo.exe сейчас не до споров. Посади его в шар-ловушку из циркового шатра, где живёт Смеющийся Джек.",
};

// States as a fact that the player carries the occupied ball, so CatchPikachoo has to be done and
// the ball not yet given away. The monster master is introduced with his place once more, which
// helps a player who walked past him and skipped the talk.
constexpr Text GiveHimAMonster = {
    .es = "Un maestro de monstruos espera en la galería. Tú llevas un monstruo en una bola. Hay regalos más difíciles.",
    .en = "A monster master is waiting in the gallery. You have a monster in a ball. Some presents are harder to choose.",
    .pt = "Um mestre de monstros espera na galeria. Você tem um monstro numa bola. Há presentes mais difíceis de escolher.",
    .fr = "Un maître des monstres attend dans la galerie. Tu as un monstre dans une boule. Il y a des cadeaux plus difficiles à trouver.",
    .de = "In der Galerie wartet ein Monstermeister. Du hast ein Monster im Ball. Es gibt schwierigere Geschenke.",
    .it = "Un maestro di mostri aspetta in galleria. Tu hai un mostro in una sfera. Ci sono regali più difficili.",
    .ru = "В галерее ждёт мастер монстров. У тебя монстр в шаре. Бывают подарки и посложнее.",
};

// The bomb serves to identify the mouse and is then ruled out as the problem. What he really wants
// stays unsaid here; Minye first comes up in GiveHimThePortrait. So this text suits a player who
// hasn't yet asked.
constexpr Text AskTheMouse = {
    .es = "El ratón de la bomba tiene un problema, y no es la bomba. Pregúntale.",
    .en = "The mouse with the bomb has a problem, and it isn't the bomb. Ask him.",
    .pt = "O rato da bomba tem um problema, e não é a bomba. Pergunte a ele.",
    .fr = "La souris à la bombe a un problème, et ce n'est pas la bombe. Demande-lui lequel.",
    .de = "Die Maus mit der Bombe hat ein Problem, und es ist nicht die Bombe. Frag nach.",
    .it = "Il topo con la bomba ha un problema, e non è la bomba. Chiedigli qual è.",
    .ru = "У мышонка с бомбой беда, и дело не в бомбе. Расспроси его.",
};

// "Something round" points to the bomb without naming it; PaintTheBomb is the text that says it
// openly. The portrait comes without a place, so the player has to know it already. French has the
// feminine noun "souris", hence "Elle" where other languages have a male mouse.
constexpr Text GiveHimThePortrait = {
    .es = "El retrato de Minye le alegrará el día al ratón del polvorín. A lo mejor hasta suelta algo redondo.",
    .en = "The portrait of Minye will delight the mouse in the powder store. He may even part with something round.",
    .pt = "O retrato de Minye vai alegrar o dia do rato do paiol. Talvez ele até largue uma coisa redonda.",
    .fr = "Le portrait de Minye fera le bonheur de la souris de la poudrière. Elle te laissera peut-être quelque chose de rond.",
    .de = "Das Bild von Minye macht der Maus im Pulverlager große Freude. Vielleicht trennt sie sich dann von etwas Rundem.",
    .it = "Il ritratto di Minye farà felice il topo della polveriera. Magari ti lascerà qualcosa di rotondo.",
    .ru = "Портрет Минье осчастливит мышонка на пороховом складе. Глядишь, он и расстанется с чем-то круглым.",
};

// PaintTheBomb speaks of the palette alone and so counts on the brush having been joined to it
// here. Both parts are named by origin, which stays correct after the player has picked up one of
// them or both.
constexpr Text PutBrushAndPaletteTogether = {
    .es = "Una paleta sin pincel es una bandeja. Junta la paleta de la galería con el pincel de la casa de Pikachoo.exe.",
    .en = "A palette without a brush is a tray. Put the palette from the gallery together with the paintbrush from Pikachoo.exe's.",
    .pt = "Paleta sem pincel é bandeja. Junte a paleta da galeria com o pincel da casa do Pikachoo.exe.",
    .fr = "Une palette sans pinceau, c'est un plateau. Réunis la palette de la galerie et le pinceau de chez Pikachoo.exe.",
    .de = "Eine Palette ohne Pinsel ist ein Tablett. Bring die Palette aus der Galerie und den Pinsel von Pikachoo.exe zusammen.",
    .it = "Una tavolozza senza pennello è un vassoio. Unisci la tavolozza della galleria e il pennello di Pikachoo.exe.",
    .ru = "Палитра без кисти — это поднос. Соедини палитру из галереи с кистью из дома Pikachoo.exe.",
};

// The paint has to be on before the bomb is offered, because OfferJackTheBall passes it off as a
// colourful ball. The Russian string goes further than the others and says that the player has the
// palette, so it must be in his possession by the time this is shown.
constexpr Text PaintTheBomb = {
    .es = "Una bomba con cara de bomba no engaña a nadie. Dale color con la paleta a la del polvorín.",
    .en = "A bomb that looks like a bomb fools nobody. Give the one from the powder store some colour with the palette.",
    .pt = "Bomba com cara de bomba não engana ninguém. Com a paleta, dê cor à bomba do paiol.",
    .fr = "Une bombe qui a l'air d'une bombe ne trompe personne. Avec la palette, mets des couleurs sur celle de la poudrière.",
    .de = "Auf eine Bombe, die wie eine Bombe aussieht, fällt keiner rein. Bring mit der Palette Farbe auf die aus dem Pulverlager.",
    .it = "In una bomba che sembra una bomba non ci casca nessuno. Con la tavolozza, da' un po' di colore a quella della polveriera.",
    .ru = "Бомба, похожая на бомбу, никого не проведёт. Раскрась ту, что с порохового склада: палитра у тебя есть.",
};

// Match and box come from two different rooms, and neither is of use alone. "From the laboratory"
// keeps this match apart from those of the mouse in BlowOutTheMatches. The result is the burning
// match that LightTheBomb begins with.
constexpr Text StrikeTheMatch = {
    .es = "Un fósforo sin caja es un palito. Raspa el palito del laboratorio en la caja del patio de la escuela.",
    .en = "A match without a box is just a stick. Strike the stick from the laboratory on the box from the school playground.",
    .pt = "Fósforo sem caixa é só um palito. Risque o palito do laboratório na caixa do pátio da escola.",
    .fr = "Une allumette sans boîte n'est qu'un bout de bois. Gratte celle du laboratoire sur la boîte de la cour d'école.",
    .de = "Ein Streichholz ohne Schachtel ist ein Stöckchen. Reiß das aus dem Labor an der Schachtel vom Schulhof an.",
    .it = "Un fiammifero senza scatola è uno stecchino. Sfrega quello del laboratorio sulla scatola del cortile della scuola.",
    .ru = "Спичка без коробка — просто палочка. Чиркни той, что из лаборатории, о коробок со школьного двора.",
};

// "For once there's no hurry" is a promise: neither match nor fuse may run against a clock while
// this can be shown. If a time limit is ever added here, that sentence has to go from all seven
// strings.
constexpr Text LightTheBomb = {
    .es = "El fósforo arde y la mecha espera. Prende la bomba. Esta vez no hay apuro.",
    .en = "The match is burning, the fuse is waiting. Light the bomb. For once there's no hurry.",
    .pt = "O fósforo está aceso e o pavio espera. Acenda a bomba. Desta vez não há pressa.",
    .fr = "L'allumette brûle, la mèche attend. Allume la bombe. Pour une fois, rien ne presse.",
    .de = "Das Streichholz brennt, die Lunte wartet. Zünde die Bombe an. Ausnahmsweise eilt es nicht.",
    .it = "Il fiammifero brucia, la miccia aspetta. Accendi la bomba. Per una volta non c'è fretta.",
    .ru = "Спичка горит, фитиль ждёт. Зажги бомбу. В кои-то веки можно не спешить.",
};

// The "very colourful one" is the painted bomb, called a ball just as Jack is meant to see it;
// "don't go too near" is the one warning. Spanish, French, Italian and Russian use another word
// here than for the capture ball, for instance "pelota" against "bola". English says "ball" for
// both, so there the colour tells them apart.
constexpr Text OfferJackTheBall = {
    .es = "A Laughing Jack le encantan las pelotas. Tú tienes una muy colorida. Ofrécesela, pero no te acerques demasiado.",
    .en = "Laughing Jack never says no to a ball. You have a very colourful one. Offer it to him, but don't go too near.",
    .pt = "Laughing Jack não resiste a uma bola. Você tem uma bem colorida. Ofereça a ele, mas não chegue perto demais.",
    .fr = "Laughing Jack adore les ballons. Tu en as un très coloré. Offre-le-lui, mais ne t'approche pas trop.",
    .de = "Laughing Jack liebt Bälle, und du hast einen sehr bunten. Biete ihm den ruhig an, aber geh nicht zu nah ran.",
    .it = "Laughing Jack adora i palloni. Tu ne hai uno molto colorato. Offriglielo, ma non avvicinarti troppo.",
    .ru = "Смеющийся Джек обожает мячи. У тебя есть очень яркий. Предложи ему, только близко не подходи.",
};

// "Where Laughing Jack sat" is true after he has gone, and the lever appears in his place. The
// effect is announced beforehand: the wheel changes direction. If the lever ever did something
// else, the second half would be wrong in each language.
constexpr Text PullTheLever = {
    .es = "Donde estaba Laughing Jack quedó una palanca. Muévela: la rueda del circo girará al revés.",
    .en = "Where Laughing Jack sat there's a lever now. Pull it, and the big wheel in the circus turns the other way.",
    .pt = "No lugar do Laughing Jack ficou uma alavanca. Puxe-a: a roda do circo vai girar ao contrário.",
    .fr = "À la place de Laughing Jack, il reste un levier. Tire-le : la grande roue du cirque tournera dans l'autre sens.",
    .de = "Wo Laughing Jack saß, steht jetzt ein Hebel. Zieh daran, dann dreht sich das Riesenrad im Zirkus andersherum.",
    .it = "Dove stava Laughing Jack ora c'è una leva. Tirala: la ruota del circo girerà al contrario.",
    .ru = "Там, где сидел Смеющийся Джек, остался рычаг. Потяни — и колесо в цирке закрутится в другую сторону.",
};

// Pulling the toy is what moves the wheel, so the player should pull, look and pull again.
// "Something useful" leaves the scissors unnamed until TakeTheScissors. The toy must still hang in
// the booth, which puts this text before CutThePlushToyLoose.
constexpr Text TurnTheWheel = {
    .es = "En la caseta del circo cuelga un peluche. Jálalo y mira la rueda, hasta que algo útil quede a tu alcance.",
    .en = "A plush toy hangs in the circus booth. Pull it and watch the wheel, until something useful comes within reach.",
    .pt = "Na barraca do circo há uma pelúcia pendurada. Puxe-a e olhe a roda, até que algo útil fique ao seu alcance.",
    .fr = "Une peluche pend dans la baraque du cirque. Tire dessus et regarde la roue, jusqu'à ce qu'un objet utile soit à ta portée.",
    .de = "In der Zirkusbude hängt ein Plüschtier. Zieh daran und schau aufs Riesenrad, bis etwas Nützliches in Reichweite kommt.",
    .it = "Nel baraccone del circo è appeso un peluche. Tiralo e guarda la ruota, finché qualcosa di utile non arriva a portata di mano.",
    .ru = "В цирковой палатке висит плюшевая игрушка. Дёргай за неё и следи за колесом, пока рядом не окажется что-нибудь полезное.",
};

// True for one position of the wheel: "within reach now" turns false as soon as it moves on. Shown
// after one pull too many, it would send the player to scissors he can't get at; TurnTheWheel
// covers those positions.
constexpr Text TakeTheScissors = {
    .es = "En la rueda viajan unas tijeras. Ahora están a tu alcance. Tómalas antes de que den otra vuelta.",
    .en = "A pair of scissors is riding on the wheel. They're within reach now. Take them before they go round again.",
    .pt = "Há uma tesoura passeando na roda. Agora está ao seu alcance. Pegue antes que dê outra volta.",
    .fr = "Des ciseaux font un tour de grande roue. Ils sont à ta portée. Prends-les avant qu'ils ne repartent.",
    .de = "Auf dem Riesenrad fährt eine Schere mit. Jetzt ist sie in Reichweite. Nimm sie, bevor sie noch eine Runde dreht.",
    .it = "Sulla ruota viaggiano delle forbici. Adesso sono a portata di mano. Prendile prima che facciano un altro giro.",
    .ru = "На колесе катаются ножницы. Сейчас до них можно дотянуться. Бери, пока не уехали на новый круг.",
};

// The toy that moved the wheel in TurnTheWheel is now taken down itself, and the scissors must
// already be in the player's hands. The kind of animal is left open; GiveSallyTheBunny then speaks
// of the stuffed bunny.
constexpr Text CutThePlushToyLoose = {
    .es = "El peluche de la caseta cuelga de una cuerda. Tú tienes tijeras. Así empiezan las grandes amistades.",
    .en = "The plush toy in the booth hangs by a string. You have scissors. Great friendships have started with less.",
    .pt = "A pelúcia da barraca está presa por um cordão. Você tem uma tesoura. Grandes amizades começam assim.",
    .fr = "La peluche de la baraque ne tient qu'à un fil. Tu as des ciseaux. De belles amitiés ont commencé ainsi.",
    .de = "Das Plüschtier in der Bude hängt an einer Schnur. Du hast eine Schere. So beginnen große Freundschaften.",
    .it = "Il peluche del baraccone è appeso a un filo. Tu hai le forbici. Le grandi amicizie cominciano così.",
    .ru = "Игрушка в палатке висит на верёвочке. У тебя есть ножницы. Так и начинается крепкая дружба.",
};

// The girl has no name here, since the player is being sent to find out about her; "Sally" and the
// present come up in GiveSallyTheBunny. The text stays true as long as she is waiting, and so ends
// with the gift.
constexpr Text AskSally = {
    .es = "En la oficina de paquetes espera una niña, y no por gusto. Pregúntale qué le pasa.",
    .en = "A girl is waiting in the parcel office, and not for fun. Ask her what's wrong.",
    .pt = "Na agência de encomendas uma menina espera, e não é por gosto. Pergunte o que houve.",
    .fr = "Une petite fille attend au bureau des colis, et pas pour le plaisir. Demande-lui ce qui ne va pas.",
    .de = "Im Paketamt wartet ein Mädchen, und nicht zum Spaß. Frag, was los ist.",
    .it = "All'ufficio pacchi c'è una bambina che aspetta, e non per divertimento. Chiedile che cos'ha.",
    .ru = "В отделении посылок ждёт девочка, и вовсе не ради удовольствия. Спроси, что случилось.",
};

// Supposes two things: that the player knows Sally by name, and that he carries the bunny. Her
// room isn't repeated, which is no loss after AskSally. Her tweezers are needed later, in
// PullMumusPlug, so this errand isn't a side matter.
constexpr Text GiveSallyTheBunny = {
    .es = "Sally espera un regalo que nunca llegó. Tú llevas un conejo de peluche. Haz de cartero.",
    .en = "Sally is waiting for a present that never came. You're carrying a stuffed bunny. Play postman.",
    .pt = "Sally espera um presente que nunca chegou. Você tem um coelho de pelúcia. Dê uma de carteiro.",
    .fr = "Sally attend un cadeau qui n'est jamais arrivé. Tu as un lapin en peluche. Joue les facteurs.",
    .de = "Sally wartet auf ein Geschenk, das nie kam. Du hast einen Plüschhasen. Spiel Postbote.",
    .it = "Sally aspetta un regalo mai arrivato. Tu hai un coniglio di peluche. Fai da postino.",
    .ru = "Салли ждёт подарок, который так и не пришёл. У тебя есть плюшевый зайчик. Поработай почтальоном.",
};

// The hammer has to be at hand before the first note, because GreetEyelessWithTheHammer leaves
// five seconds after it. Played without the hammer, the ocarina brings Eyeless and nothing to
// greet him with. The English string has 155 characters with spaces and the French 161, so a
// further remark would soon pass 170.
constexpr Text PlayTheOcarina = {
    .es = "Eyeless no ve, pero oye muy bien. Toca la ocarina de la galería en el cementerio, frente a su puerta. Y ten a mano el martillo de Laughing Jack.",
    .en = "Eyeless can't see, but he hears very well. Play him the ocarina from the gallery, in the graveyard outside his door. And keep Laughing Jack's hammer handy.",
    .pt = "Eyeless não vê, mas ouve muito bem. No cemitério, em frente à porta dele, toque a ocarina da galeria. E deixe à mão o martelo do Laughing Jack.",
    .fr = "Eyeless ne voit pas, mais il entend très bien. Au cimetière, devant sa porte, joue de l'ocarina de la galerie. Et garde sous la main le marteau de Laughing Jack.",
    .de = "Eyeless sieht nichts, aber er hört sehr gut. Spiel auf dem Friedhof vor seiner Tür die Okarina aus der Galerie. Und halte Laughing Jacks Hammer bereit.",
    .it = "Eyeless non vede, ma ci sente benissimo. Nel cimitero, davanti alla sua porta, suona l'ocarina della galleria. E tieni pronto il martello di Laughing Jack.",
    .ru = "Айлесс не видит, зато прекрасно слышит. Сыграй на кладбище, у его двери, на окарине из галереи. И держи наготове молоток Смеющегося Джека.",
};

// "When Eyeless hears the ocarina" is worded as a habit, not as an event, so it's true after a
// failed try as well as before the next one. The five seconds belong to this scene alone.
// SetUpTheLightningRod has the same number for another scene, and a change to one leaves the other
// as it is.
constexpr Text GreetEyelessWithTheHammer = {
    .es = "Cuando oye la ocarina, Eyeless viene a felicitar a la orquesta. Recíbelo con el martillo de Laughing Jack. Tienes cinco segundos.",
    .en = "When Eyeless hears the ocarina, he comes to congratulate the orchestra. Greet him with Laughing Jack's hammer. You have five seconds.",
    .pt = "Quando ouve a ocarina, Eyeless vem cumprimentar a orquestra. Receba-o com o martelo do Laughing Jack. Você tem cinco segundos.",
    .fr = "Quand il entend l'ocarina, Eyeless vient féliciter l'orchestre. Accueille-le avec le marteau de Laughing Jack. Tu as cinq secondes.",
    .de = "Wenn Eyeless die Okarina hört, kommt er, um dem Orchester zu gratulieren. Empfange ihn mit Laughing Jacks Hammer. Du hast fünf Sekunden.",
    .it = "Quando sente l'ocarina, Eyeless viene a complimentarsi con l'orchestra. Accoglilo con il martello di Laughing Jack. Hai cinque secondi.",
    .ru = "Услышав окарину, Айлесс идёт поздравить оркестр. Встречай его молотком Смеющегося Джека. У тебя пять секунд.",
};

// Advises an order: window before door. Through the window the player can see the plug of
// PullMumusPlug and deal with it before going in. What waits behind the door is left at
// "healthier", so the surprise isn't spoilt.
constexpr Text LookThroughTheWindowFirst = {
    .es = "La casa del jardín tiene una puerta y una ventana. Empieza por la ventana. Es más sano.",
    .en = "The house in the garden has a door and a window. Start with the window. It's healthier.",
    .pt = "A casa do jardim tem uma porta e uma janela. Comece pela janela. É mais saudável.",
    .fr = "La maison du jardin a une porte et une fenêtre. Commence par la fenêtre. C'est plus sain.",
    .de = "Das Haus im Garten hat eine Tür und ein Fenster. Fang mit dem Fenster an. Das ist gesünder.",
    .it = "La casa in giardino ha una porta e una finestra. Comincia dalla finestra. È più salutare.",
    .ru = "У дома в саду есть дверь и окно. Начни с окна. Здоровее будешь.",
};

// The tweezers are Sally's, so this supposes that the player has them from her. The Russian string
// is the plainest: Mumu lives as long as the plug is in the socket. Losing that power is also why
// GiveMumuTheBattery has to supply another source later.
constexpr Text PullMumusPlug = {
    .es = "Mumu depende de un enchufe que se ve desde la ventana del jardín. Desconéctalo con las pinzas de Sally.",
    .en = "Mumu depends on a plug that you can see from the garden window. Pull it out with Sally's tweezers.",
    .pt = "Mumu depende de um plugue que se vê da janela do jardim. Puxe-o com a pinça da Sally.",
    .fr = "Mumu dépend d'une prise que l'on voit par la fenêtre du jardin. Débranche-la avec la pince à épiler de Sally.",
    .de = "Mumu hängt an einem Stecker, den man durchs Gartenfenster sieht. Zieh ihn mit Sallys Pinzette heraus.",
    .it = "Mumù dipende da una spina che si vede dalla finestra del giardino. Staccala con le pinzette di Sally.",
    .ru = "Муму живёт, пока вилка в розетке. Вилку видно в окно из сада. Вытащи её пинцетом Салли.",
};

// The order inside the text matters: hear the whole story, then offer help. It therefore also fits
// a player who broke off the talk halfway. "Somebody small" is the mouse that
// SetDownTheLittleHouse mentions openly.
constexpr Text OfferTheScientistHelp = {
    .es = "El científico del laboratorio perdió a alguien pequeño. Deja que lo cuente todo y después ofrécele ayuda.",
    .en = "The scientist in the laboratory has lost somebody small. Let him tell you everything, then offer to help.",
    .pt = "O cientista do laboratório perdeu alguém pequeno. Deixe que ele conte tudo e depois ofereça ajuda.",
    .fr = "Le scientifique du laboratoire a perdu quelqu'un de petit. Laisse-le tout raconter, puis propose ton aide.",
    .de = "Der Wissenschaftler im Labor vermisst jemand Kleines. Lass ihn alles erzählen und biete dann Hilfe an.",
    .it = "Lo scienziato del laboratorio ha perso qualcuno di piccolo. Lascialo raccontare tutto, poi offrigli aiuto.",
    .ru = "Учёный в лаборатории потерял кое-кого маленького. Пусть он всё расскажет, а потом предложи помощь.",
};

// First half of a lever: the little house is the support, and UseTheSpoonAsALever adds the arm.
// "Board-game" tells it from the houses one can walk into. "The scientist's mouse" must stay as it
// is, for the mouse in the powder store is another one.
constexpr Text SetDownTheLittleHouse = {
    .es = "Para soltar al ratón del científico hace falta un punto de apoyo. Pon junto a la trampa la casita de juego de mesa del establo de Mumu.",
    .en = "To free the scientist's mouse you need something to lean on. Put the board-game house from Mumu's cowshed beside the trap.",
    .pt = "Para soltar o rato do cientista é preciso um ponto de apoio. Ponha ao lado da ratoeira a casinha de jogo de tabuleiro do estábulo da Mumu.",
    .fr = "Pour libérer la souris du scientifique, il faut un point d'appui. Pose à côté du piège la maison de jeu de société, celle de l'étable de Mumu.",
    .de = "Um die Maus des Wissenschaftlers zu befreien, braucht man eine Stütze. Stell das Brettspielhäuschen aus Mumus Kuhstall neben die Falle.",
    .it = "Per liberare il topo dello scienziato serve un punto d'appoggio. Metti accanto alla trappola la casetta da gioco da tavolo della stalla di Mumù.",
    .ru = "Чтобы спасти мышонка учёного, нужна опора. Поставь у мышеловки домик из настольной игры. Такие водятся в коровнике у Муму.",
};

// "The support is there" requires the little house beside the trap; without it the spoon has
// nothing to rest on. The spoon is named after the cell, where the bellows of BlowOutTheMatches
// come from too, so a player who took just one of them knows where to return.
constexpr Text UseTheSpoonAsALever = {
    .es = "El apoyo ya está. Falta la palanca. La cuchara de la celda no era para la sopa.",
    .en = "The support is there. Now for the lever. The spoon from the cell was never meant for soup.",
    .pt = "O apoio já está lá. Falta a alavanca. A colher da cela não era para a sopa.",
    .fr = "L'appui est là, il manque le levier. La cuillère de la cellule n'était pas pour la soupe.",
    .de = "Die Stütze steht. Fehlt noch der Hebel. Der Löffel aus der Zelle war nie für Suppe gedacht.",
    .it = "L'appoggio c'è, manca la leva. Il cucchiaio della cella non era per la minestra.",
    .ru = "Опора есть, не хватает рычага. Ложка из камеры нужна была не для супа.",
};

// The chalk dots are the key to which block goes where, and the counting is left to the player.
// "Six" is written out in all seven strings and has to match the number of blocks at Eyeless's
// place. If a block is added, the texts must follow.
constexpr Text LayTheBlocks = {
    .es = "En el patio de la escuela cada casilla quiere su bloque. Coloca los seis de la casa de Eyeless. Cuenta los puntos de tiza.",
    .en = "In the school playground every square wants its own block. Lay down the six from Eyeless's place. Count the chalk dots.",
    .pt = "No pátio da escola, cada quadrado quer o seu bloco. Coloque os seis da casa do Eyeless. Conte os pontos de giz.",
    .fr = "Dans la cour d'école, chaque case veut son bloc. Pose les six de chez Eyeless. Compte les points de craie.",
    .de = "Auf dem Schulhof will jedes Feld seinen eigenen Block. Leg die sechs von Eyeless hin. Zähl die Kreidepunkte.",
    .it = "Nel cortile della scuola ogni casella vuole il suo blocco. Posa i sei di casa di Eyeless. Conta i punti di gesso.",
    .ru = "На школьном дворе каждой клетке нужен свой блок. Разложи все шесть из дома Айлесса. Считай точки, нарисованные мелом.",
};

// The glass goes down first; MakeTheMagnifyingGlassGrow and ShrinkTheTree then remove what still
// spoils the effect. The cross gives the exact spot. "Always sunny" is a fact about the garden
// that has to hold, and the monster must still be there to love it.
constexpr Text LayTheMagnifyingGlassOnTheLawn = {
    .es = "En el jardín siempre hace sol, y a su monstruo le encanta. Deja la lupa del cementerio en la cruz del césped.",
    .en = "It's always sunny in the garden, and the monster there loves it. Lay the magnifying glass from the graveyard on the cross on the lawn.",
    .pt = "No jardim sempre faz sol, e o monstro de lá adora. Deixe a lupa do cemitério na cruz do gramado.",
    .fr = "Il fait toujours beau au jardin, et son monstre adore ça. Pose la loupe du cimetière sur la croix de la pelouse.",
    .de = "Im Garten scheint immer die Sonne, und das Monster dort liebt sie. Leg die Lupe vom Friedhof auf das Kreuz im Rasen.",
    .it = "In giardino c'è sempre il sole, e il suo mostro lo adora. Posa la lente d'ingrandimento del cimitero sulla croce nel prato.",
    .ru = "В саду всегда солнечно, и тамошнему монстру это нравится. Положи лупу с кладбища на крестик на лужайке.",
};

// "On the lawn" fixes the moment: the glass has been laid down but is still small. There are two
// potions in these hints, and this step takes the enlarging one. Swapped in a translation, the
// adjective would send the player off with the wrong bottle.
constexpr Text MakeTheMagnifyingGlassGrow = {
    .es = "La lupa del jardín es demasiado chica. La pócima para agrandar del científico cura justo ese complejo.",
    .en = "The magnifying glass on the lawn is too small. The scientist's enlarging potion will do wonders for its confidence.",
    .pt = "A lupa do jardim é pequena demais. A poção ampliadora do cientista cura bem esse complexo.",
    .fr = "La loupe du jardin est trop petite. La potion agrandissante du scientifique soigne exactement ce complexe.",
    .de = "Die Lupe auf dem Rasen ist zu klein. Gegen solche Komplexe hilft der Vergrößerungstrank des Wissenschaftlers.",
    .it = "La lente sul prato è troppo piccola. La pozione per ingrandire dello scienziato cura proprio questo complesso.",
    .ru = "Лупа на лужайке маловата. От таких комплексов помогает увеличивающее зелье учёного.",
};

// Neither the tree nor the potion is given a place, so this fits a player who already knows both.
// It doesn't depend on the size of the magnifying glass. The pun differs by language: English cuts
// the tree down to size, while Spanish and Italian mock it for acting big. A new translation has
// to carry the joke, not the words.
constexpr Text ShrinkTheTree = {
    .es = "Hay un árbol que tapa el sol. Con la pócima para encoger dejará de hacerse el grande.",
    .en = "There's a tree in the sun's way. The shrinking potion will cut it down to size.",
    .pt = "Há uma árvore tapando o sol. Com a poção de encolhimento, ela para de bancar a grandona.",
    .fr = "Un arbre cache le soleil. Avec la potion rétrécissante, il cessera de prendre de grands airs.",
    .de = "Ein Baum steht der Sonne im Weg. Mit dem Schrumpftrank macht er sich nicht mehr so breit.",
    .it = "C'è un albero che copre il sole. Con la pozione restringente smetterà di fare il grande.",
    .ru = "Дерево заслоняет солнце. От уменьшающего зелья оно перестанет важничать.",
};

// Asking is what brings out the price, and PayWithFourRings then states it. Both masks are needed
// later: one to wear in PutOnAMask, the other to hand over in GiveSkullGuyTheOtherMask. With a
// single mask in the shop that chain would break.
constexpr Text AskTheBusinessmanForThePrice = {
    .es = "En la tienda de caras hay un hombre de negocios con dos máscaras muy viejas. Pregúntale el precio. Preguntar es gratis.",
    .en = "The businessman in the face shop has two very old masks. Ask the price. Asking is free.",
    .pt = "Na loja de rostos há um homem de negócios com duas máscaras muito antigas. Pergunte o preço. Perguntar é de graça.",
    .fr = "L'homme d'affaires de la boutique aux visages a deux masques très anciens. Demande le prix. Demander, c'est gratuit.",
    .de = "Der Geschäftsmann im Gesichterladen hat zwei sehr alte Masken. Frag nach dem Preis. Fragen kostet nichts.",
    .it = "L'uomo d'affari della bottega dei volti ha due maschere molto antiche. Chiedi il prezzo. Chiedere è gratis.",
    .ru = "У дельца в лавке лиц есть две очень старые маски. Узнай цену. За спрос денег не берут.",
};

// Five rings less one make the four he accepts; the full collection is refused, since he wants
// "not one more". The ring taken off must be kept, as ThrowTheRing uses it for Rake. Should one
// number change, the sum 4 + 1 = 5 has to come out right again in each string.
constexpr Text PayWithFourRings = {
    .es = "El hombre de negocios quiere cuatro anillos de oro, ni uno más. Los de Zonic.exe son cinco. Saca uno y paga.",
    .en = "The businessman wants four golden rings, not one more. Zonic.exe's collection has five. Take one off and pay.",
    .pt = "O homem de negócios quer quatro anéis de ouro, nem um a mais. Os do Zonic.exe são cinco. Tire um e pague.",
    .fr = "L'homme d'affaires veut quatre anneaux d'or, pas un de plus. La collection de Zonic.exe en compte cinq. Retires-en un et paie.",
    .de = "Der Geschäftsmann will vier goldene Ringe, keinen mehr. Die Sammlung von Zonic.exe hat fünf. Nimm einen ab und bezahl.",
    .it = "L'uomo d'affari vuole quattro anelli d'oro, non uno di più. Quelli di Zonic.exe sono cinque. Togline uno e paga.",
    .ru = "Дельцу нужны четыре золотых кольца, ни одним больше. В коллекции Zonic.exe их пять. Сними одно и плати.",
};

// Moves Mumu from the cowshed to the hall of mirrors, and later texts look for her there. The hole
// is the one that leads to Rake's. The same hall also has the tiny window of SendTheFoxIn, so
// "beside the hole" can't be shortened to "in the hall".
constexpr Text PutMumuBesideTheHole = {
    .es = "En la sala de los espejos hay un agujero que da a la casa de Rake. Pon al lado a Mumu, la del establo. Esos dos son tal para cual.",
    .en = "In the hall of mirrors a hole leads to Rake's place. Put Mumu from the cowshed beside it. Those two deserve each other.",
    .pt = "Na sala dos espelhos há um buraco que dá para a casa do Rake. Ponha ao lado a Mumu do estábulo. Os dois se merecem.",
    .fr = "Dans la salle des miroirs, un trou donne chez Rake. Pose à côté Mumu, celle de l'étable. Ces deux-là se méritent.",
    .de = "Im Spiegelsaal führt ein Loch zu Rake. Stell Mumu aus dem Kuhstall daneben. Die beiden haben einander verdient.",
    .it = "Nella sala degli specchi c'è un buco che dà in casa di Rake. Metti lì accanto Mumù, quella della stalla. Quei due si meritano.",
    .ru = "В зеркальном зале есть дыра, за ней живёт Рейк. Поставь рядом Муму из коровника. Эти двое друг друга стоят.",
};

// Mumu must already stand by the hole. With the trunk pushed through, part of her reaches into
// Rake's place, which is what SwitchMumuOn later relies on. The nose in other people's business is
// a saying in all seven languages, so the pun on the trunk works in each.
constexpr Text PushTheTrunkThroughTheHole = {
    .es = "Mumu ya está junto al agujero. Mete la trompa por ahí. Por una vez, está permitido meter la nariz en asuntos ajenos.",
    .en = "Mumu stands by the hole. Push the trunk through it. For once you may poke a nose into other people's business.",
    .pt = "Mumu já está junto ao buraco. Enfie a tromba ali. Desta vez, vale meter o nariz onde não é chamado.",
    .fr = "Mumu est près du trou. Passes-y la trompe. Pour une fois, on a le droit de fourrer son nez chez les autres.",
    .de = "Mumu steht am Loch. Steck den Rüssel hindurch. Ausnahmsweise darf man die Nase in fremde Angelegenheiten stecken.",
    .it = "Mumù è accanto al buco. Infilaci la proboscide. Per una volta si può ficcare il naso negli affari altrui.",
    .ru = "Муму стоит у дыры. Просунь туда хобот. В кои-то веки можно совать нос в чужие дела.",
};

// Her plug has been pulled, so Mumu needs a power source of her own before the remote control can
// do anything. The battery is named after the cowshed here. Once it is inside her, that name no
// longer helps, and GiveTheSpotlightTheBattery looks for it in the hall of mirrors.
constexpr Text GiveMumuTheBattery = {
    .es = "A Mumu le falta energía. Ponle la batería del establo. Digamos que es el desayuno.",
    .en = "Mumu has no energy. Put in the battery from the cowshed. Call it breakfast.",
    .pt = "A Mumu está sem energia. Coloque nela a bateria do estábulo. Digamos que é o café da manhã.",
    .fr = "Mumu manque d'énergie. Mets-lui la batterie de l'étable. Disons que c'est le petit-déjeuner.",
    .de = "Mumu fehlt die Energie. Setz ihr die Batterie aus dem Kuhstall ein. Nennen wir es Frühstück.",
    .it = "A Mumù manca l'energia. Mettile la batteria della stalla. Diciamo che è la colazione.",
    .ru = "У Муму нет сил. Вставь ей батарею из коровника. Считай, это завтрак.",
};

// The remote control has to be ready before the ring flies, because Rake bends down at once or not
// for long. The ring is the one left from PayWithFourRings: five in the collection, four spent.
// "Right-hand" is a fact about Eyeless's room and must follow any change of its doors.
constexpr Text ThrowTheRing = {
    .es = "Rake no resiste lo que brilla. Lánzale el anillo que te sobró por la puerta derecha de Eyeless. Y ten listo el control remoto de Mumu, el del jardín.",
    .en = "Rake can't resist what glitters. Throw him the ring you have left, through Eyeless's right-hand door. And keep Mumu's remote control from the garden ready.",
    .pt = "Rake não resiste ao que brilha. Jogue para ele o anel que sobrou, pela porta direita do Eyeless. E deixe pronto o controle remoto da Mumu, o do jardim.",
    .fr = "Rake ne résiste pas à ce qui brille. Lance-lui l'anneau qui te reste par la porte de droite, chez Eyeless. Et prépare la télécommande de Mumu, celle du jardin.",
    .de = "Rake kann nichts widerstehen, was glänzt. Wirf ihm bei Eyeless den übrigen Ring durch die rechte Tür. Und halte Mumus Fernsteuerung aus dem Garten bereit.",
    .it = "Rake non resiste a ciò che luccica. Lanciagli l'anello avanzato dalla porta destra di Eyeless. E tieni pronto il telecomando di Mumù, quello del giardino.",
    .ru = "Рейк падок на всё блестящее. Брось ему лишнее кольцо в правую дверь у Айлесса. И держи наготове пульт от Муму, тот, что из сада.",
};

// The right moment is while Rake bends down, and "Not before, not after" rules out both ways to
// miss it. "The one from the garden" is needed because the fox has a remote control too, in
// SteerTheFoxYourself. German even has two words, "Fernsteuerung" here and "Fernbedienung" there.
constexpr Text SwitchMumuOn = {
    .es = "Cuando Rake se agache por el anillo, usa el control remoto de Mumu, el del jardín. Ni antes ni después.",
    .en = "When Rake bends down for the ring, press Mumu's remote control, the one from the garden. Not before, not after.",
    .pt = "Quando Rake se abaixar para pegar o anel, use o controle remoto da Mumu, o do jardim. Nem antes, nem depois.",
    .fr = "Quand Rake se baissera pour l'anneau, utilise la télécommande de Mumu, celle du jardin. Ni avant, ni après.",
    .de = "Wenn Rake sich nach dem Ring bückt, drück auf Mumus Fernsteuerung, die aus dem Garten. Nicht vorher, nicht nachher.",
    .it = "Quando Rake si china per l'anello, usa il telecomando di Mumù, quello del giardino. Né prima né dopo.",
    .ru = "Когда Рейк нагнётся за кольцом, жми на пульт от Муму, тот, что из сада. Не раньше и не позже.",
};

// First of the steps in the attic: the spotlight is placed, then gets its battery and wire, and is
// tilted last. The three little holes mark the exact spot, so their number has to agree with the
// floor of the attic.
constexpr Text SetUpTheSpotlight = {
    .es = "Lavender odia la luz. Pon en su desván el reflector de Rake, sobre los tres agujeritos del piso.",
    .en = "Lavender hates the light. In her attic, set up the spotlight from Rake's on the three little holes in the floor.",
    .pt = "Lavender odeia luz. No sótão dela, monte o refletor do Rake sobre os três furinhos do chão.",
    .fr = "Lavender déteste la lumière. Dans son grenier, installe le projecteur de chez Rake sur les trois petits trous du plancher.",
    .de = "Lavender hasst Licht. Stell auf ihrem Dachboden den Scheinwerfer von Rake auf die drei kleinen Löcher.",
    .it = "Lavender odia la luce. Nella sua soffitta, monta il riflettore di Rake sui tre forellini del pavimento.",
    .ru = "Лавендер ненавидит свет. Поставь у неё на чердаке прожектор Рейка, прямо на три дырочки в полу.",
};

// The battery is now looked for in Mumu, in the hall of mirrors, and no longer in the cowshed.
// "She doesn't need it any more" holds after her turn with Rake. Taken sooner, the battery would
// be missing in SwitchMumuOn.
constexpr Text GiveTheSpotlightTheBattery = {
    .es = "Un reflector sin batería es un adorno. Ponle la de Mumu, que descansa en la sala de los espejos. Ella ya no la necesita.",
    .en = "A spotlight without a battery is an ornament. Give it the one from Mumu in the hall of mirrors. She doesn't need it any more.",
    .pt = "Refletor sem bateria é enfeite. Ponha nele a da Mumu, que descansa na sala dos espelhos. Ela não precisa mais.",
    .fr = "Un projecteur sans batterie, c'est un bibelot. Mets-lui celle de Mumu, qui se repose dans la salle des miroirs. Elle n'en a plus besoin.",
    .de = "Ein Scheinwerfer ohne Batterie ist Dekoration. Gib ihm die von Mumu, die sich im Spiegelsaal ausruht. Sie braucht keine mehr.",
    .it = "Un riflettore senza batteria è un soprammobile. Dagli quella di Mumù, che riposa nella sala degli specchi. A lei non serve più.",
    .ru = "Прожектор без батареи — просто украшение. Дай ему батарею Муму: та отдыхает в зеркальном зале и обойдётся без неё.",
};

// Three leads occur in these hints: the power cable from the gallery, the computer cable from the
// laboratory and this one from the graveyard. The text picks the last and rules out the
// computer's. Spanish calls all three "cable", so there the place is what tells them apart.
constexpr Text ConnectTheSpotlight = {
    .es = "Falta unir el reflector con la batería. Usa el cable del cementerio. El de la computadora no colabora.",
    .en = "Now join spotlight and battery with the wire from the graveyard. The computer cable refuses to cooperate.",
    .pt = "Falta ligar o refletor à bateria com o fio do cemitério. O cabo de computador não colabora.",
    .fr = "Il reste à relier le projecteur à la batterie avec le fil du cimetière. Le câble d'ordinateur refuse de coopérer.",
    .de = "Jetzt verbinde Scheinwerfer und Batterie mit dem Kabel vom Friedhof. Das Computerkabel weigert sich.",
    .it = "Ora collega il riflettore alla batteria con il filo del cimitero. Il cavo per computer non collabora.",
    .ru = "Осталось соединить прожектор с батареей проводом с кладбища. Компьютерный кабель работать отказывается.",
};

// Supposes that the spotlight works and points away from the floor. Tilting it down creates the
// state that TakeTheNoteInTheLight describes. Italian calls the note "pagina" here and in the
// other hints about notes, so a change of that word has to be made in all of them.
constexpr Text TiltTheSpotlightDown = {
    .es = "La nota está en el suelo. La luz, no. Inclina el reflector hacia abajo.",
    .en = "The note is on the floor. The light isn't. Tilt the spotlight down.",
    .pt = "A nota está no chão. A luz, não. Incline o refletor para baixo.",
    .fr = "La note est par terre. La lumière, non. Incline le projecteur vers le bas.",
    .de = "Die Notiz liegt am Boden. Das Licht nicht. Neig den Scheinwerfer nach unten.",
    .it = "La pagina è a terra. La luce no. Inclina il riflettore verso il basso.",
    .ru = "Записка на полу. Свет — нет. Наклони прожектор вниз.",
};

// Lavender behaves just as long as the note is lit, so this text turns false when the beam goes up
// again. It also fixes the order: take the note first, and light the way out afterwards.
constexpr Text TakeTheNoteInTheLight = {
    .es = "Mientras haya luz sobre la nota, Lavender se porta bien. Tómala ahora.",
    .en = "As long as there's light on the note, Lavender behaves. Take it now.",
    .pt = "Enquanto houver luz na nota, Lavender se comporta. Pegue agora.",
    .fr = "Tant que la note est éclairée, Lavender se tient bien. Prends-la maintenant.",
    .de = "Solange Licht auf die Notiz fällt, benimmt sich Lavender. Nimm sie jetzt.",
    .it = "Finché la pagina è illuminata, Lavender si comporta bene. Prendila adesso.",
    .ru = "Пока записка освещена, Лавендер ведёт себя прилично. Бери.",
};

// Undoes TiltTheSpotlightDown and belongs after the note has been taken, because the beam can't
// light the floor and the way out together. "On the right" has to agree with the side on which the
// attic has its exit.
constexpr Text TiltTheSpotlightUp = {
    .es = "La salida también necesita luz. Inclina el reflector hacia arriba y vete por la derecha.",
    .en = "The way out needs light too. Tilt the spotlight up, then leave on the right.",
    .pt = "A saída também precisa de luz. Incline o refletor para cima e saia pela direita.",
    .fr = "La sortie a besoin de lumière, elle aussi. Incline le projecteur vers le haut, puis sors à droite.",
    .de = "Auch der Ausgang braucht Licht. Neig den Scheinwerfer nach oben und geh rechts hinaus.",
    .it = "Anche l'uscita ha bisogno di luce. Inclina il riflettore verso l'alto ed esci a destra.",
    .ru = "Выходу тоже нужен свет. Наклони прожектор вверх и уходи направо.",
};

// The computer has no name, so living like a dog serves as one; EatTheSpinach finds its bowl by
// the same words. Power comes first, since the floppy disk hints need a machine that runs. The
// socket is described as well, because the cable alone doesn't show where to use it.
constexpr Text PlugTheComputerIn = {
    .es = "La computadora que vive como un perro está apagada. Quiere su cable, el del laboratorio. El enchufe está cerca del suelo.",
    .en = "The computer that lives like a dog is off. It wants its cable, the one from the laboratory. The socket is near the floor.",
    .pt = "O computador que vive como cachorro está desligado. Ele quer o cabo dele, o do laboratório. A tomada fica perto do chão.",
    .fr = "L'ordinateur qui vit comme un chien est éteint. Il veut son câble, celui du laboratoire. La prise est près du sol.",
    .de = "Der Computer, der wie ein Hund lebt, ist aus. Er will sein Kabel, das aus dem Labor. Die Steckdose ist unten an der Wand.",
    .it = "Il computer che vive come un cane è spento. Vuole il suo cavo, quello del laboratorio. La presa è vicino al pavimento.",
    .ru = "Компьютер, который живёт как собака, выключен. Ему нужен его кабель, из лаборатории. Розетка у самого пола.",
};

// Sends the player into a failure on purpose: the mishap raises the question that
// AskTheChampionAboutViruses answers. Advising the green disk at this point would name a thing the
// player has no reason to look for yet. FirstTheGreenDiskette is for later, when he has it.
constexpr Text TryTheOrangeDiskette = {
    .es = "Mete en la computadora el disquete naranja de la casa de Rake. Va a salir mal, pero sabrás qué preguntar.",
    .en = "Put the orange floppy disk from Rake's into the computer. It will go wrong, but then you'll know what to ask.",
    .pt = "Ponha no computador o disquete laranja da sala do Rake. Vai dar errado, mas você saberá o que perguntar.",
    .fr = "Mets la disquette orange de chez Rake dans l'ordinateur. Ça va mal finir, mais tu sauras quoi demander.",
    .de = "Schieb die orange Diskette von Rake in den Computer. Das geht schief, aber danach weißt du, was du fragen musst.",
    .it = "Infila nel computer il dischetto arancione di Rake. Andrà male, ma poi saprai che cosa chiedere.",
    .ru = "Вставь в компьютер оранжевую дискету Рейка. Добром это не кончится, зато станет ясно, о чём спрашивать.",
};

// Makes sense after the orange disk has gone wrong; before that the player has no virus to ask
// about. The champion's own trouble is the hamster of BringHimHisHamster. German calls him
// "Sieger" in each hint about him, so the word has to change everywhere or not at all.
constexpr Text AskTheChampionAboutViruses = {
    .es = "¿Problemas con virus? Pregúntale al campeón de la sala de plastilina. Él también tiene un problema.",
    .en = "Trouble with viruses? Ask the champion in the clay room. He has troubles of his own.",
    .pt = "Problemas com vírus? Pergunte ao campeão da sala de massinha. Ele também tem um problema.",
    .fr = "Des soucis de virus ? Demande au champion de la salle en pâte à modeler. Lui aussi a un souci.",
    .de = "Ärger mit Viren? Frag den Sieger im Knetzimmer. Er hat aber auch selbst Kummer.",
    .it = "Problemi di virus? Chiedi al campione della stanza di plastilina. Anche lui ha un problema.",
    .ru = "Проблемы с вирусами? Спроси чемпиона из пластилиновой комнаты. У него и своя беда есть.",
};

// A trade: hamster in, green floppy disk out. The hamster is named after Eyeless's place, and "was
// doing there" is in the past, so the line holds whether he is still there or already travels with
// the player.
constexpr Text BringHimHisHamster = {
    .es = "El campeón te dará un disquete verde si le llevas su hámster, el de la casa de Eyeless. Nadie sabe qué hacía ahí.",
    .en = "The champion will swap his green floppy disk for his hamster, the one from Eyeless's place. Nobody knows what he was doing there.",
    .pt = "O campeão troca o disquete verde pelo hamster dele, o da casa do Eyeless. Ninguém sabe o que ele fazia lá.",
    .fr = "Le champion échange sa disquette verte contre son hamster, celui de chez Eyeless. Personne ne sait ce qu'il faisait là-bas.",
    .de = "Der Sieger tauscht seine grüne Diskette gegen seinen Hamster, den von Eyeless. Keiner weiß, was der dort wollte.",
    .it = "Il campione dà il suo dischetto verde a chi gli riporta il criceto, quello di casa di Eyeless. Nessuno sa che cosa ci facesse lì.",
    .ru = "Чемпион отдаст зелёную дискету за своего хомяка, того, что из дома Айлесса. Никто не знает, что он там забыл.",
};

constexpr Text FirstTheGreenDiskette = {
    .es = "Primero el disquete verde, después el naranja. En ese orden. Lo digo por experiencia.",
    .en = "First the green floppy disk, then the orange one. In that order. I speak from experience.",
    .pt = "Primeiro o disquete verde, depois o laranja. Nessa ordem. Falo por experiência.",
    .fr = "D'abord la disquette verte, ensuite l'orange. Dans cet ordre. Je parle d'expérience.",
    .de = "Erst die grüne Diskette, dann die orange. In dieser Reihenfolge. Ich spreche aus Erfahrung.",
    .it = "Prima il dischetto verde, poi quello arancione. In quest'ordine. Parlo per esperienza.",
    .ru = "Сначала зелёная дискета, потом оранжевая. Именно в таком порядке. Говорю по опыту.",
};

// "Has had its jab" says that the green disk has already been in. That makes the very disk that
// failed before the right one now. Shown earlier, this text would recommend the losing order that
// FirstTheGreenDiskette warns about.
constexpr Text ThenTheOrangeDiskette = {
    .es = "La computadora ya está vacunada. Ahora sí, el disquete naranja.",
    .en = "The computer has had its jab. Now for the orange floppy disk.",
    .pt = "O computador já está vacinado. Agora sim, o disquete laranja.",
    .fr = "L'ordinateur est vacciné. Maintenant, la disquette orange.",
    .de = "Der Computer ist geimpft. Jetzt darf die orange Diskette hinein.",
    .it = "Il computer è vaccinato. Adesso sì, il dischetto arancione.",
    .ru = "Компьютеру сделали прививку. Теперь можно и оранжевую дискету.",
};

// One of the two files is right, the passwords; the other is hinted at as a dog better left alone.
// The code should be written down at once, because EnterTheCode asks for it in another place, at
// the steel door.
constexpr Text OpenThePasswords = {
    .es = "En el disquete naranja hay dos archivos. Abre las claves y deja al perro en paz. Anota la clave antes de tocar otra cosa.",
    .en = "There are two files on the orange floppy disk. Open the passwords and let the sleeping dog lie. Note the code before you touch anything else.",
    .pt = "No disquete laranja há dois arquivos. Abra as senhas e deixe o cachorro em paz. Anote a senha antes de tocar em outra coisa.",
    .fr = "Il y a deux fichiers sur la disquette orange. Ouvre les mots de passe et laisse le chien tranquille. Note le code avant de toucher à autre chose.",
    .de = "Auf der orangen Diskette sind zwei Dateien. Öffne die Passwörter und weck keine schlafenden Hunde. Schreib den Code sofort auf.",
    .it = "Sul dischetto arancione ci sono due file. Apri le password e non svegliare il can che dorme. Annota il codice prima di toccare altro.",
    .ru = "На оранжевой дискете два файла. Открой пароли, а пса не трогай: не буди лихо. Запиши код, прежде чем нажимать дальше.",
};

// The code itself isn't quoted, so the text stays right whatever it is. A forgetful player is sent
// back to the orange floppy disk, which must therefore remain readable until the door is open.
// Past-tense verbs show gender in Russian, and that string avoids one for the player: it says "the
// code from the screen".
constexpr Text EnterTheCode = {
    .es = "Junto a la puerta de acero hay un teclado. Escribe la clave que viste. ¿La olvidaste? El disquete naranja, no.",
    .en = "There's a keypad beside the steel door. Enter the code you saw. Forgotten it? The orange floppy disk hasn't.",
    .pt = "Ao lado da porta de aço há um teclado. Digite a senha que você viu. Esqueceu? O disquete laranja, não.",
    .fr = "Il y a un digicode à côté de la porte d'acier. Tape le code que tu as vu. Oublié ? La disquette orange, elle, s'en souvient.",
    .de = "Neben der Stahltür ist ein Tastenfeld. Gib den Code ein, den du gesehen hast. Vergessen? Die orange Diskette weiß ihn noch.",
    .it = "Accanto alla porta d'acciaio c'è una tastiera. Inserisci il codice che hai visto. Dimenticato? Il dischetto arancione se lo ricorda.",
    .ru = "Рядом со стальной дверью кодовый замок. Набери код с экрана. Вылетел из головы? Оранжевая дискета его помнит.",
};

// The mask has to be on before the player goes in, hence the cloakroom. "A mask" leaves open which
// of the businessman's two he wears. The one he doesn't choose is then "the other mask" of
// GiveSkullGuyTheOtherMask.
constexpr Text PutOnAMask = {
    .es = "Skull Guy no soporta tu cara. Nada personal. Ponte una máscara en el guardarropa, antes de entrar.",
    .en = "Skull Guy can't stand your face. Nothing personal. Put on a mask in the cloakroom before you go in.",
    .pt = "Skull Guy não suporta a sua cara. Nada pessoal. Ponha uma máscara na chapelaria antes de entrar.",
    .fr = "Skull Guy ne supporte pas ta tête. Rien de personnel. Mets un masque au vestiaire avant d'entrer.",
    .de = "Skull Guy kann dein Gesicht nicht leiden. Nicht persönlich gemeint. Setz in der Garderobe eine Maske auf, bevor du hineingehst.",
    .it = "Skull Guy non sopporta la tua faccia. Niente di personale. Mettiti una maschera nel guardaroba, prima di entrare.",
    .ru = "Скалл Гай не выносит твоего лица. Ничего личного. Надень в гардеробе маску, прежде чем входить.",
};

// Gives Skull Guy a place to put things down, and TakeTheMagicMask later finds his magic mask
// lying there. Without the table it has nowhere to lie. "Beside him" matters: in another corner it
// would be of no use to him.
constexpr Text SetDownTheTable = {
    .es = "Skull Guy no tiene dónde dejar sus cosas. La mesita del polvorín quedaría muy bien a su lado.",
    .en = "Skull Guy has nowhere to put things down. The small table from the powder store would look good beside him.",
    .pt = "Skull Guy não tem onde deixar as coisas. A mesinha do paiol ficaria ótima ao lado dele.",
    .fr = "Skull Guy n'a nulle part où poser ses affaires. La petite table de la poudrière serait parfaite à côté de lui.",
    .de = "Skull Guy hat nichts zum Abstellen. Das Tischchen aus dem Pulverlager würde gut neben ihn passen.",
    .it = "Skull Guy non ha dove posare le sue cose. Il tavolino della polveriera starebbe benissimo accanto a lui.",
    .ru = "Скаллу Гаю некуда положить вещи. Столик с порохового склада отлично встанет рядом с ним.",
};

// The mirror has to stand near him, because TakeTheMagicMask needs him busy with his own
// reflection. All seven strings warn against handing it to him, which is the obvious thing to try
// with an item. "The one whole mirror" tells it from the others in the hall.
constexpr Text SetUpTheMirror = {
    .es = "A quien le gustan las máscaras le gusta mirarse. Pon el único espejo entero de la sala de los espejos cerca de Skull Guy, no en sus manos.",
    .en = "People who love masks love to look at themselves. Set up the one whole mirror from the hall of mirrors near Skull Guy, not in his hands.",
    .pt = "Quem gosta de máscaras gosta de se olhar. Ponha o único espelho inteiro da sala dos espelhos perto do Skull Guy, não nas mãos dele.",
    .fr = "Qui aime les masques aime se regarder. Pose le seul miroir intact de la salle des miroirs près de Skull Guy, pas dans ses mains.",
    .de = "Wer Masken mag, schaut sich gern an. Stell den einzigen heilen Spiegel aus dem Spiegelsaal neben Skull Guy. In die Hand braucht er ihn nicht.",
    .it = "Chi ama le maschere ama guardarsi. Metti l'unico specchio intero della sala degli specchi vicino a Skull Guy, non nelle sue mani.",
    .ru = "Кто любит маски, тот не прочь полюбоваться собой. Поставь рядом со Скаллом Гаем целое зеркало из зеркального зала, в руки не давай.",
};

// Of the two masks one is on the player's face and one is spare. Handing over the worn one would
// bare the face that PutOnAMask says Skull Guy can't stand, so the text says twice which is meant.
// It needs both masks to be in the player's possession.
constexpr Text GiveSkullGuyTheOtherMask = {
    .es = "Regálale a Skull Guy la otra máscara. La otra, no la que llevas puesta.",
    .en = "Give Skull Guy the other mask. The other one, not the one you're wearing.",
    .pt = "Dê ao Skull Guy a outra máscara. A outra, não a que está no seu rosto.",
    .fr = "Offre l'autre masque à Skull Guy. L'autre, pas celui que tu portes.",
    .de = "Schenk Skull Guy die andere Maske. Die andere, nicht die auf deinem Gesicht.",
    .it = "Regala a Skull Guy l'altra maschera. L'altra, non quella che hai sul viso.",
    .ru = "Подари Скаллу Гаю другую маску. Другую, а не ту, что на тебе.",
};

// Draws on three earlier steps at once: the mirror holds his attention, the table carries the
// magic mask, and the gift has made him take it off. With one of them missing, the first sentence
// is untrue. "You are" in a hurry urges the player to act while he is still looking.
constexpr Text TakeTheMagicMask = {
    .es = "Mientras Skull Guy se admira en el espejo, su máscara mágica queda en la mesa. Tómala. Él no tiene prisa. Tú sí.",
    .en = "While Skull Guy admires himself in the mirror, his magic mask lies on the table. Take it. He's in no hurry. You are.",
    .pt = "Enquanto Skull Guy se admira no espelho, a máscara mágica fica na mesa. Pegue-a. Ele não tem pressa. Você tem.",
    .fr = "Pendant que Skull Guy s'admire dans le miroir, son masque magique reste sur la table. Prends-le. Il n'est pas pressé. Toi, si.",
    .de = "Während Skull Guy sich im Spiegel bewundert, liegt seine Zaubermaske auf dem Tisch. Nimm sie. Er hat Zeit. Du nicht.",
    .it = "Mentre Skull Guy si ammira allo specchio, la sua maschera magica resta sul tavolo. Prendila. Lui non ha fretta. Tu sì.",
    .ru = "Пока Скалл Гай любуется собой в зеркале, его волшебная маска лежит на столе. Хватай. Он не спешит. А вот тебе пора.",
};

// One object with two names, Skull Guy's magic mask and the mask of Mayora. Both are given, so it
// can't be mixed up with the two old masks from the face shop. "Nothing else moves him" also tells
// the player not to try other items.
constexpr Text GiveLinnkTheMask = {
    .es = "Linnk.exe lleva siglos posando en la plaza nevada. Dale la máscara mágica de Skull Guy, la de Mayora. Es lo único que lo conmueve.",
    .en = "Linnk.exe has been posing in the snowy square for ages. Give him Skull Guy's magic mask, the mask of Mayora. Nothing else moves him.",
    .pt = "Linnk.exe posa há séculos na praça nevada. Dê a ele a máscara mágica do Skull Guy, a de Mayora. É a única coisa que o comove.",
    .fr = "Linnk.exe pose depuis des siècles sur la place enneigée. Donne-lui le masque magique de Skull Guy, celui de Mayora. Rien d'autre ne le remue.",
    .de = "Linnk.exe steht seit Ewigkeiten auf dem verschneiten Platz. Gib ihm die Zaubermaske von Skull Guy, die Maske von Mayora. Nichts anderes bewegt ihn.",
    .it = "Linnk.exe posa da secoli nella piazza innevata. Dagli la maschera magica di Skull Guy, quella di Mayora. Nient'altro lo smuove.",
    .ru = "Linnk.exe веками позирует на заснеженной площади. Дай ему волшебную маску Скалла Гая, маску Майоры. Больше его ничем не проймёшь.",
};

// Answers a failed try at the sword: strength is missing, not a tool. The bowl belongs to the
// computer from PlugTheComputerIn, recognised by the same comparison with a dog. The snowy square
// isn't mentioned, so the player should have seen the sword already.
constexpr Text EatTheSpinach = {
    .es = "Con esos brazos, la espada no sale. Cómete las espinacas del plato de la computadora, la que vive como un perro. Sin protestar.",
    .en = "Those arms will never pull that sword. Eat the spinach from the bowl of the computer that lives like a dog. No complaints.",
    .pt = "Com esses braços, a espada não sai. Coma o espinafre da tigela do computador, aquele que vive como cachorro. Sem reclamar.",
    .fr = "Avec ces bras-là, l'épée ne sortira jamais. Mange les épinards de la gamelle de l'ordinateur, celui qui vit comme un chien. Et sans râler.",
    .de = "Mit diesen Armen bekommt man das Schwert nie heraus. Iss den Spinat aus dem Napf des Computers, der wie ein Hund lebt. Ohne Murren.",
    .it = "Con quelle braccia la spada non uscirà mai. Mangia gli spinaci della ciotola del computer, quello che vive come un cane. Senza protestare.",
    .ru = "С такими руками меч не вытащить. Съешь шпинат из миски компьютера, того, что живёт как собака. И не жалуйся.",
};

// The spinach must have been eaten, and its effect must last until the player is back; if it wore
// off on the way, the first sentence would be false. Pulling the sword opens the gate that
// GuessAWrongName begins with.
constexpr Text PullTheSword = {
    .es = "Las espinacas hicieron lo suyo. Vuelve a la plaza nevada y saca la espada.",
    .en = "The spinach has done its work. Back to the snowy square, and pull the sword.",
    .pt = "O espinafre fez a parte dele. Volte à praça nevada e puxe a espada.",
    .fr = "Les épinards ont fait leur effet. Retourne sur la place enneigée et tire l'épée.",
    .de = "Der Spinat hat gewirkt. Geh zurück auf den verschneiten Platz und zieh das Schwert heraus.",
    .it = "Gli spinaci hanno fatto effetto. Torna nella piazza innevata ed estrai la spada.",
    .ru = "Шпинат подействовал. Возвращайся на заснеженную площадь и вытащи меч.",
};

// The player stays outside the chapel, so the fox goes in his place. No other hint may tell him to
// enter it himself. The French string has 164 characters with spaces, six below the limit: shorten
// it before adding a word.
constexpr Text SendTheFoxIn = {
    .es = "La sala de los espejos tiene una ventanita, y detrás hay una capilla para juguetes. Manda al zorro de peluche de Zonic.exe. A ti no te dejan entrar.",
    .en = "The hall of mirrors has a tiny window, and behind it a chapel for toys. Send in Zonic.exe's plush fox. They won't have you.",
    .pt = "A sala dos espelhos tem uma janelinha e, atrás dela, uma capela para brinquedos. Mande a raposa de pelúcia do Zonic.exe. Você fica de fora.",
    .fr = "La salle des miroirs a une toute petite fenêtre et, derrière, une chapelle pour jouets. Envoie le renard en peluche de Zonic.exe. Toi, on ne te laissera pas entrer.",
    .de = "Der Spiegelsaal hat ein winziges Fenster, dahinter ist eine Kapelle für Spielzeug. Schick den Plüschfuchs von Zonic.exe hinein. Dich lassen sie nicht.",
    .it = "La sala degli specchi ha una finestrella, e dietro c'è una cappella per giocattoli. Manda la volpe di peluche di Zonic.exe. Tu resti fuori.",
    .ru = "В зеркальном зале есть крошечное окошко, за ним — часовня для игрушек. Отправь туда плюшевую лису из дома Zonic.exe. Тебя не пустят.",
};

// Fox inside, player outside: what remains is to look through the window, and from there
// SteerTheFoxYourself can follow. The fox is masculine in Spanish, French and German, but feminine
// in Portuguese, Italian and Russian, so the pronouns can't be copied from one string to another.
constexpr Text WatchTheFox = {
    .es = "El zorro ya está en la capilla. Asómate por la ventanita. Alguien tiene que vigilarlo.",
    .en = "The fox is in the chapel already. Look through the tiny window. Somebody has to keep an eye on it.",
    .pt = "A raposa já está na capela. Espie pela janelinha. Alguém tem que ficar de olho nela.",
    .fr = "Le renard est déjà dans la chapelle. Regarde par la petite fenêtre. Il faut bien que quelqu'un le surveille.",
    .de = "Der Fuchs ist schon in der Kapelle. Schau durch das kleine Fenster. Einer muss ja auf ihn aufpassen.",
    .it = "La volpe è già nella cappella. Guarda dalla finestrella. Qualcuno deve pur tenerla d'occhio.",
    .ru = "Лиса уже в часовне. Загляни в окошко. Должен же кто-то за ней присматривать.",
};

// Having the fox's remote control is stated as a fact, so it must be in the player's possession.
// "Its" is what separates it from Mumu's in SwitchMumuOn. The text tells how to make the fox walk;
// where to is said in FetchTheHolyWater.
constexpr Text SteerTheFoxYourself = {
    .es = "Ese zorro no camina solo. Tú tienes su control remoto. Apúntale con él.",
    .en = "That fox doesn't walk by itself. You have its remote control. Point it at the fox.",
    .pt = "Essa raposa não anda sozinha. O controle remoto está com você. Aponte para ela.",
    .fr = "Ce renard ne marche pas tout seul. Tu as sa télécommande. Pointe-la sur lui.",
    .de = "Der Fuchs läuft nicht von allein. Du hast seine Fernbedienung. Richte sie auf ihn.",
    .it = "Quella volpe non cammina da sola. Hai il suo telecomando. Puntalo su di lei.",
    .ru = "Сама лиса не пойдёт. Пульт от неё у тебя. Направь его на лису.",
};

// The player's part ends when the fox reaches the water; taking it is left to the fox, so no
// further command should be needed. What it fetches here is the holy water that TellZalgoHisName
// and ThrowTheHolyWater ask for.
constexpr Text FetchTheHolyWater = {
    .es = "Lleva al zorro hasta el agua bendita, al fondo de la capilla. Del resto se encarga él.",
    .en = "Steer the fox to the holy water at the far end of the chapel. It knows what to do there.",
    .pt = "Leve a raposa até a água benta, no fundo da capela. Do resto ela cuida.",
    .fr = "Amène le renard jusqu'à l'eau bénite, au fond de la chapelle. Il se charge du reste.",
    .de = "Lenk den Fuchs zum Weihwasser am Ende der Kapelle. Den Rest erledigt er.",
    .it = "Guida la volpe fino all'acqua santa, in fondo alla cappella. Al resto pensa lei.",
    .ru = "Доведи лису до святой воды в глубине часовни. Остальное она сделает сама.",
};

// As with the orange floppy disk, the failure is part of the way: it sends the player off to find
// out the real name. "It will be wrong" is a promise, so no answer he can give on this visit may
// be the right one. The gate must already be open.
constexpr Text GuessAWrongName = {
    .es = "La espada abrió el portón de la plaza nevada. Visita a Zalgo y dile un nombre cualquiera. Vas a fallar. Así también se aprende.",
    .en = "The sword has opened the gate in the snowy square. Visit Zalgo and tell him any name. It will be wrong. One learns that way, too.",
    .pt = "A espada abriu o portão da praça nevada. Visite Zalgo e diga um nome qualquer. Você vai errar. Assim também se aprende.",
    .fr = "L'épée a ouvert la porte de la place enneigée. Va voir Zalgo et donne-lui n'importe quel nom. Ce sera faux. On apprend aussi comme ça.",
    .de = "Das Schwert hat das Tor am verschneiten Platz geöffnet. Besuch Zalgo und nenn ihm irgendeinen Namen. Er wird falsch sein. Aber aus Fehlern lernt man.",
    .it = "La spada ha aperto il portone della piazza innevata. Va' da Zalgo e digli un nome qualsiasi. Sbaglierai. Si impara anche così.",
    .ru = "Меч открыл ворота на заснеженной площади. Загляни к Залго и назови любое имя. Не угадаешь. Но на ошибках учатся.",
};

// Tells what is missing, a middle name, and who knows it, but not the name itself. It follows the
// wrong guess. The champion is the same one as in AskTheChampionAboutViruses, so if the clay room
// gets another name, both texts have to change.
constexpr Text FindOutZalgosName = {
    .es = "Zalgo tiene un segundo nombre y no presume de él. El campeón de la sala de plastilina lo sabe. Pregúntale.",
    .en = "Zalgo has a middle name and doesn't boast about it. The champion in the clay room knows it. Ask him.",
    .pt = "Zalgo tem um segundo nome e não se gaba dele. O campeão da sala de massinha sabe qual é. Pergunte.",
    .fr = "Zalgo a un deuxième prénom et ne s'en vante pas. Le champion de la salle en pâte à modeler le connaît. Demande-le-lui.",
    .de = "Zalgo hat einen zweiten Vornamen und gibt nicht damit an. Der Sieger im Knetzimmer kennt ihn. Frag ihn.",
    .it = "Zalgo ha un secondo nome e non se ne vanta. Il campione della stanza di plastilina lo sa. Chiediglielo.",
    .ru = "У Залго есть второе имя, и он им не хвастается. Чемпион из пластилиновой комнаты его знает. Спроси.",
};

// The name must be known by now, and it isn't repeated here. The holy water has to be fetched
// before the visit, since ThrowTheHolyWater calls for it in the middle of Zalgo's speech and
// leaves no time to go and get it.
constexpr Text TellZalgoHisName = {
    .es = "Ya sabes cómo se llama. Vuelve con Zalgo y díselo en la cara. Y ten el agua bendita a mano.",
    .en = "You know his name now. Go back to Zalgo and say it to his face. And keep the holy water handy.",
    .pt = "Agora você sabe o nome. Volte a Zalgo e diga na cara dele. E deixe a água benta à mão.",
    .fr = "Tu connais son nom, maintenant. Retourne voir Zalgo et dis-le-lui en face. Et garde l'eau bénite sous la main.",
    .de = "Jetzt weißt du, wie er heißt. Geh zurück zu Zalgo und sag es ihm ins Gesicht. Und halte das Weihwasser bereit.",
    .it = "Ora sai come si chiama. Torna da Zalgo e diglielo in faccia. E tieni pronta l'acqua santa.",
    .ru = "Теперь ты знаешь его имя. Вернись к Залго и скажи прямо в лицо. И держи наготове святую воду.",
};

// Ties the throw to a moment: Zalgo thinks he has won and is still gloating. "When he thinks" is
// worded as a habit, so the text is already true before the speech begins and helps after a missed
// chance as well.
constexpr Text ThrowTheHolyWater = {
    .es = "Zalgo habla demasiado cuando cree que ganó. Mientras presume, échale el agua bendita.",
    .en = "Zalgo talks too much when he thinks he has won. While he gloats, throw the holy water over him.",
    .pt = "Zalgo fala demais quando acha que venceu. Enquanto ele se gaba, jogue a água benta nele.",
    .fr = "Zalgo parle trop quand il croit avoir gagné. Pendant qu'il se vante, asperge-le d'eau bénite.",
    .de = "Zalgo redet zu viel, wenn er sich für den Sieger hält. Während er prahlt, bespritz ihn mit dem Weihwasser.",
    .it = "Zalgo parla troppo quando crede di aver vinto. Mentre si vanta, gettagli addosso l'acqua santa.",
    .ru = "Когда Залго думает, что победил, он слишком много болтает. Пока он хвастается, плесни в него святой водой.",
};

// Names no room, because the missing note may be in any of several. The crossed-out monsters on
// the map narrow the search, and "may still" keeps the text true where such a room has nothing
// left. At least one note has to be missing, or the first sentence is false.
constexpr Text LookForTheLastNotes = {
    .es = "Todavía falta alguna nota. Mira el mapa: donde el monstruo está tachado, a veces queda un papel en el suelo.",
    .en = "A note is still missing. Look at the map. Where a monster is crossed out, a sheet of paper may still be lying about.",
    .pt = "Ainda falta alguma nota. Olhe o mapa: onde o monstro está riscado, às vezes sobra um papel no chão.",
    .fr = "Il manque encore une note. Regarde le plan : là où le monstre est barré, il traîne parfois une feuille.",
    .de = "Es fehlt noch eine Notiz. Schau auf den Plan: Wo ein Monster durchgestrichen ist, liegt manchmal noch ein Blatt.",
    .it = "Manca ancora una pagina. Guarda la mappa: dove il mostro è barrato, a volte resta un foglio per terra.",
    .ru = "Найдены ещё не все записки. Посмотри на карту: там, где монстр зачёркнут, порой ещё лежит листок.",
};
