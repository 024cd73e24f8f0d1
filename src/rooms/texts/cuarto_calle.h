/*
 * Collects the wording for the game's premise, for the advice given after each defeat and for
 * labels on things. Most of the advice comes in families named after an opponent, where a plain
 * name gives the first clue and numbered ones answer a player who has got part of the solution
 * right. The numbers are not a reliable order of progress, so read the text before choosing or
 * moving one. Hints refer back to each other and to the labels at the end, which means a changed
 * noun or a changed puzzle step can touch several constants. As C++ demands, the languages follow
 * the order of the members in Text.
 */
#pragma once

#include "rooms/script.h"

// Nobody says these texts: they are part of drawings, and are listed here for translators. If you change one here,
// change the drawing too.

// --- what the game is about; only WholePremise is drawn

constexpr Text Premise = {
    .es = "Wendral Guy tendrá que enfrentarse a peligrosas creepypastas.",
    .en = "Wendral Guy will have to face dangerous creepypastas.",
    .pt = "Wendral Guy vai ter que enfrentar creepypastas perigosas.",
    .fr = "Wendral Guy va devoir affronter de dangereuses creepypastas.",
    .de = "Wendral Guy muss es mit gefährlichen Creepypastas aufnehmen.",
    .it = "Wendral Guy dovrà affrontare pericolose creepypasta.",
    .ru = "Уэндралу Гаю предстоит встреча с опасными крипипастами.",
};

// The first sentence is Premise word for word in all seven languages, with a plea for help added.
// Edit the two constants together, or the same statement will read differently in each.
constexpr Text PremiseAndPlea = {
    .es = "Wendral Guy tendrá que enfrentarse a peligrosas creepypastas. ¡Ayúdalo a escapar sano y salvo!",
    .en = "Wendral Guy will have to face dangerous creepypastas. Help him get away safe and sound!",
    .pt = "Wendral Guy vai ter que enfrentar creepypastas perigosas. Ajude-o a escapar são e salvo!",
    .fr = "Wendral Guy va devoir affronter de dangereuses creepypastas. Aide-le à s'échapper sain et sauf !",
    .de = "Wendral Guy muss es mit gefährlichen Creepypastas aufnehmen. Hilf ihm, heil davonzukommen!",
    .it = "Wendral Guy dovrà affrontare pericolose creepypasta. Aiutalo a fuggire sano e salvo!",
    .ru = "Уэндралу Гаю предстоит встреча с опасными крипипастами. Помоги ему выбраться целым и невредимым!",
};

// The longest of the four joins the kidnapping, the wicked game, the creepypastas and the plea. By
// the note above, it is the one whose changes must also reach a drawing. Russian declines the
// hero's name, "Уэндрала Гая" here but "Уэндралу Гаю" in Premise, so the name can't be replaced by
// a fixed string.
constexpr Text WholePremise = {
    .es = "El malvado Corvask ha secuestrado a Wendral Guy para obligarlo a jugar su juego perverso, rodeado de peligrosas creepypastas. ¡Ayúdalo a escapar!",
    .en = "The evil Corvask has kidnapped Wendral Guy to make him play a wicked game full of dangerous creepypastas. Help him escape!",
    .pt = "O malvado Corvask sequestrou Wendral Guy para obrigá-lo a jogar seu jogo perverso, cercado de creepypastas perigosas. Ajude-o a escapar!",
    .fr = "L'infâme Corvask a enlevé Wendral Guy pour le forcer à jouer à son jeu cruel, au milieu de dangereuses creepypastas. Aide-le à s'échapper !",
    .de = "Der finstere Corvask hat Wendral Guy entführt und zwingt ihn zu seinem bösen Spiel, mitten unter gefährlichen Creepypastas. Hilf ihm zu entkommen!",
    .it = "Il perfido Corvask ha rapito Wendral Guy per costringerlo al suo gioco malvagio, circondato da pericolose creepypasta. Aiutalo a fuggire!",
    .ru = "Злодей Корваск похитил Уэндрала Гая, чтобы втянуть его в свою коварную игру среди опасных крипипаст. Помоги ему сбежать!",
};

// Only the Corvask half of the story, told as something still to come, where WholePremise has the
// kidnapping already done. The epithets match that text in each language ("infâme", "finstere",
// "perfido"), so the villain should be reworded in both places.
constexpr Text PremiseOfTheGame = {
    .es = "El malvado Corvask obligará a Wendral Guy a jugar su juego perverso.",
    .en = "The evil Corvask will force Wendral Guy to play his wicked game.",
    .pt = "O malvado Corvask vai obrigar Wendral Guy a jogar seu jogo perverso.",
    .fr = "L'infâme Corvask va forcer Wendral Guy à jouer à son jeu cruel.",
    .de = "Der finstere Corvask zwingt Wendral Guy zu seinem bösen Spiel.",
    .it = "Il perfido Corvask costringerà Wendral Guy al suo gioco malvagio.",
    .ru = "Злодей Корваск заставит Уэндрала Гая играть в свою коварную игру.",
};

// --- advice after a defeat

constexpr Text LostToMouse = {
    .es = "El ratón loco se muere por encender su bomba. ¡Apágale la fiesta!",
    .en = "The crazy mouse is dying to light his bomb. A little fresh air would cool him off!",
    .pt = "O rato maluco está doido para acender a bomba. Apague essa ideia!",
    .fr = "La souris folle meurt d'envie d'allumer sa bombe. Un peu d'air frais la calmerait !",
    .de = "Die verrückte Maus will unbedingt ihre Bombe zünden. Da hilft nur frischer Wind!",
    .it = "Il topo pazzo muore dalla voglia di accendere la sua bomba. Spegni il suo entusiasmo!",
    .ru = "Чокнутый мышонок мечтает взорвать свою бомбу. Ему не хватает свежего воздуха!",
};

// For a player who has already followed LostToMouse and blown once. The praise confirms the
// method, and the second half says why it failed: there are more matches, so breath must be left
// for blowing again. Keep both halves, since either alone would mislead.
constexpr Text LostToMouse2 = {
    .es = "¡Buen soplido! Pero ese ratón tiene más de un fósforo. ¡No te quedes sin aire!",
    .en = "Well blown! But that mouse has more than one match. Don't run out of puff!",
    .pt = "Belo sopro! Mas esse rato tem mais de um fósforo. Não perca o fôlego!",
    .fr = "Bien soufflé ! Mais cette souris a plus d'une allumette. Garde du souffle !",
    .de = "Gut gepustet! Aber die Maus hat mehr als ein Streichholz. Da braucht man einen langen Atem.",
    .it = "Bella soffiata! Ma quel topo ha più di un fiammifero. Non restare senza fiato!",
    .ru = "Отлично задуто! Но у мышонка не одна спичка. Тут нужно второе дыхание.",
};

// Each language builds on its own idiom for being crazy: a missing screw in Spanish, a missing
// "case" in French, "не все дома" in Russian. What has to survive in all of them is the fact
// inside the joke: six empty squares that lack their blocks. If that number changes, all seven
// strings change.
constexpr Text LostToHerobrine = {
    .es = "A Herobrine no le falta un tornillo: le faltan seis bloques. Mira las casillas vacías de su patio.",
    .en = "Herobrine isn't quite all there. Six squares in his playground are missing their blocks.",
    .pt = "O Herobrine não bate bem, mas bate forte. Faltam blocos nos seis quadrados do pátio dele.",
    .fr = "On dit qu'il manque une case à Herobrine. Faux : il en a six dans sa cour. Ce sont les blocs qui manquent.",
    .de = "Herobrine hat nicht alle Blöcke auf dem Hof. Sechs Felder sind leer, und das lässt er an dir aus.",
    .it = "A Herobrine non manca una rotella: gli mancano sei blocchi. Guarda le caselle vuote nel suo cortile.",
    .ru = "У Херобрина не все дома: шесть клеток во дворе остались без блоков. А срывается он на тебе.",
};

// Gives an order of steps: blocks first, note second. The dots are the clue for matching a block
// to its square. The word for the note agrees with FoundNotes, which is why Italian says "pagina"
// here and "PAGINE" there.
constexpr Text LostToHerobrine2 = {
    .es = "¡Primero se ordena y después se toma la nota! Cada bloque tiene su casilla. Ante la duda, cuenta los puntos.",
    .en = "Tidy up first, then take the note! Every block has a square of its own. If in doubt, count the dots.",
    .pt = "Primeiro se arruma, depois se pega a nota! Cada bloco tem o seu quadrado. Na dúvida, conte os pontos.",
    .fr = "On range d'abord, on prend la note après ! Chaque bloc a sa case. Dans le doute, compte les points.",
    .de = "Erst aufräumen, dann die Notiz holen! Jeder Block hat sein eigenes Feld. Im Zweifel zählen die Punkte.",
    .it = "Prima si riordina, poi si prende la pagina! Ogni blocco ha la sua casella. Nel dubbio, contano i punti.",
    .ru = "Сначала уборка, потом записка! У каждого блока своя клетка. Сомневаешься — считай точки.",
};

// The clue is that a ball is the one thing he does not hit. Portuguese hides it in "dar bola", an
// idiom for paying someone attention, so a literal translation would lose the joke but must not
// lose the ball.
constexpr Text LostToJack = {
    .es = "Laughing Jack le pega a todo lo que se le acerca. Menos a una linda pelota: ¡por ella se vuelve loco!",
    .en = "Laughing Jack hits whatever comes near him. Only a ball is safe: he's a fool for a pretty one.",
    .pt = "Laughing Jack bate em tudo o que chega perto. No fundo, só quer que alguém lhe dê bola!",
    .fr = "Laughing Jack frappe tout ce qui s'approche. Sauf les ballons : il en est fou !",
    .de = "Laughing Jack haut alles, was ihm zu nahe kommt. Nur Bälle nicht: In die ist er vernarrt.",
    .it = "Laughing Jack colpisce tutto ciò che gli si avvicina. Tranne i palloni: per quelli va matto!",
    .ru = "Смеющийся Джек бьёт всё, что подходит близко. Кроме мячей: от мячей он без ума.",
};

// Assumes a bomb was tried undisguised. The way out comes from combining this with LostToJack: he
// spares balls, so the bomb must not look like a bomb. The text holds back that last step and only
// asks for deception.
constexpr Text LostToJack2 = {
    .es = "¡El plan no está mal! Solo le falta una pizca de engaño: una bomba con cara de bomba no engaña a nadie.",
    .en = "Not a bad plan! It only lacks a pinch of deception: a bomb that looks like a bomb fools nobody.",
    .pt = "O plano não é ruim! Só falta uma pitada de malandragem: bomba com cara de bomba não engana ninguém.",
    .fr = "Pas mal, ton plan ! Il manque juste une pincée de ruse : une bombe qui a l'air d'une bombe ne trompe personne.",
    .de = "Kein schlechter Plan! Nur eine Prise Täuschung fehlt: Auf eine Bombe, die wie eine Bombe aussieht, fällt keiner rein.",
    .it = "Il piano non è male! Manca solo un pizzico d'inganno: in una bomba che sembra una bomba non ci casca nessuno.",
    .ru = "План неплох! Не хватает щепотки обмана: бомба, похожая на бомбу, никого не проведёт.",
};

// The lightning rod is only described, as something houses have on the roof, because naming it
// would give away the answer; LostToPikachu2 names it once the player has it. French plays on
// "coup de foudre", both a lightning strike and love at first sight. The strings spell the name
// "Pikachoo.exe", unlike the constants.
constexpr Text LostToPikachu = {
    .es = "Pikachoo.exe recibe a todos con un rayo. Las casas llevan algo en el techo para eso. Tú, ahí arriba, solo pelo.",
    .en = "Pikachoo.exe greets his guests with lightning. Houses have something on the roof for that. All you have up there is hair.",
    .pt = "Pikachoo.exe recebe todos com um raio. As casas têm algo no telhado para isso. Você, aí em cima, só cabelo.",
    .fr = "Avec Pikachoo.exe, c'est le coup de foudre. Les maisons ont ce qu'il faut sur le toit. Toi, là-haut, tu n'as que des cheveux.",
    .de = "Bei Pikachoo.exe schlägt ständig der Blitz ein. Häuser haben dagegen etwas auf dem Dach. Du hast da oben nur Haare.",
    .it = "Pikachoo.exe accoglie tutti con un fulmine. Le case hanno il rimedio sul tetto. Tu, in testa, hai solo i capelli.",
    .ru = "Pikachoo.exe встречает гостей молнией. У домов от этого есть кое-что на крыше. А у тебя на голове — только причёска.",
};

// Second stage: the rod is accepted, but nothing leads the current away from it. Saying that the
// player was the only cable connected explains the defeat and names the missing part at once.
constexpr Text LostToPikachu2 = {
    .es = "¡Bien pensado, el pararrayos! Pero el rayo tiene que seguir camino, y el único cable conectado eras tú.",
    .en = "A lightning rod, very good! But then the lightning has to go somewhere, and the only cable connected was you.",
    .pt = "Boa ideia, o para-raios! Mas o raio precisa seguir caminho, e o único cabo conectado era você.",
    .fr = "Bonne idée, le paratonnerre ! Mais la foudre doit bien repartir, et le seul câble branché, c'était toi.",
    .de = "Ein Blitzableiter, sehr gut! Nur muss der Blitz dann auch irgendwohin, und das einzige Kabel daran warst du.",
    .it = "Ottima idea, il parafulmine! Ma poi il fulmine deve andare da qualche parte, e l'unico cavo collegato eri tu.",
    .ru = "Громоотвод — отличная мысль! Но молнии нужен кабель. Без него она уходит через тебя.",
};

// Third stage: rod and cable are both praised, so what remains is the dry floor, and "wet feet"
// points to water. The comparison for dryness is free in each language, a biscuit in French, a
// breadstick in Italian, a rusk in Russian, as long as the floor stays dry.
constexpr Text LostToPikachu3 = {
    .es = "¡Pararrayos y cable, excelente! Pero a la corriente le gustan los pies mojados, y ese piso es tan seco como su dueño.",
    .en = "Rod and cable: splendid! But current loves wet feet, and his floor is as dry as his humour.",
    .pt = "Para-raios e cabo: excelente! Mas a corrente gosta de pé molhado, e aquele chão está sequinho.",
    .fr = "Paratonnerre et câble : parfait ! Mais le courant aime les pieds mouillés, et ce sol est sec comme un biscuit.",
    .de = "Blitzableiter und Kabel: perfekt! Aber Strom liebt nasse Füße, und der Boden dort ist staubtrocken.",
    .it = "Parafulmine e cavo: perfetto! Ma la corrente ama i piedi bagnati, e lì il pavimento è secco come un grissino.",
    .ru = "Громоотвод и кабель — блеск! Но ток любит мокрые ноги, а пол там сухой, как сухарь.",
};

// Describes what a burning glass does, gathering sunlight on a single spot, without naming the
// tool. "One spot" is the essential part; a text that asked merely for more sun would send the
// player the wrong way.
constexpr Text LostToTeletubie = {
    .es = "La piel de bebé se quema fácil, también la de un monstruo. Más sol en un solo punto, ¡y adiós apetito!",
    .en = "Baby skin burns easily, even a monster's. A little more sun, all on one spot, and he'd lose his appetite.",
    .pt = "Pele de bebê queima fácil, até a de monstro. Mais sol num ponto só, e adeus apetite!",
    .fr = "Une peau de bébé, ça brûle vite, même chez un monstre. Un peu plus de soleil, tout au même endroit, et adieu l'appétit !",
    .de = "Babyhaut verbrennt schnell, auch die von Monstern. Mehr Sonne auf einen Punkt, und der Appetit ist weg!",
    .it = "La pelle dei bebè si scotta subito, anche quella dei mostri. Più sole in un solo punto, e addio appetito!",
    .ru = "Кожа у малышей нежная, даже у монстров. Побольше солнца в одну точку — и аппетит пропадёт!",
};

// Separates what is right from what is wrong: the place is correct and only the size is not. An
// ant-sized glass is too small for a monster, so the player should exchange it and leave the
// position alone.
constexpr Text LostToTeletubie2 = {
    .es = "¡La lupa está justo donde va! Pero es talla hormiga. Para un monstruo, hace falta la extragrande.",
    .en = "The magnifying glass is in the right place! But that's ant size. For a monster you need extra large.",
    .pt = "A lupa está no lugar certo! Mas é tamanho formiga. Para monstro, só o extragrande.",
    .fr = "La loupe est au bon endroit ! Mais c'est la taille fourmi. Pour un monstre, il faut du XXL.",
    .de = "Die Lupe liegt genau richtig! Aber das ist Größe Ameise. Für Monster braucht es XXL.",
    .it = "La lente è al posto giusto! Ma è taglia formica. Per un mostro ci vuole la XXL.",
    .ru = "Лупа лежит где надо! Но это размер на муравья. Для монстра нужен побольше.",
};

// Here the large glass is in place and the light is missing. The question at the end says that
// somebody, not something, blocks the sun, so keep a word for a person ("quién", "wer", "кто") in
// the translations.
constexpr Text LostToTeletubie3 = {
    .es = "¡Qué lupa! Pero a la sombra no es más que una ventana. ¿Quién se puso delante del sol?",
    .en = "What a magnifying glass! But in the shade it's only a window. Who's that standing in front of the sun?",
    .pt = "Que lupa! Mas, na sombra, é só uma janela. Quem está na frente do sol?",
    .fr = "Quelle loupe ! Mais à l'ombre, ce n'est qu'une fenêtre. Qui donc cache le soleil ?",
    .de = "Was für eine Lupe! Aber im Schatten ist sie nur ein Fenster. Wer steht denn da der Sonne im Weg?",
    .it = "Che lente! Ma all'ombra è solo una finestra. Chi è che copre il sole?",
    .ru = "Вот это лупа! Но в тени она просто окно. Кто там загораживает солнце?",
};

// Replaces one way in by another: the door leads to defeat, the window is nearer the plug that
// matters. Mumu is feminine, and Italian writes "Mumù" with an accent, as in the name constant in
// cuarto_aspiradora.h and in the Rake hints.
constexpr Text LostToAspiradora = {
    .es = "Mumu se traga todo lo que entra por la puerta. La ventana es más segura, y queda cerca de su enchufe.",
    .en = "Mumu vacuums up whatever comes in by the door. The window is safer, and near her plug.",
    .pt = "Mumu engole tudo o que entra pela porta. A janela é mais segura, e fica perto da tomada.",
    .fr = "Mumu avale tout ce qui passe la porte. La fenêtre est plus sûre, et plus près de sa prise.",
    .de = "Mumu schluckt alles, was durch die Tür kommt. Am Fenster bist du sicherer. Und näher an ihrem Stecker.",
    .it = "Mumù ingoia tutto quello che entra dalla porta. La finestra è più sicura, e più vicina alla spina.",
    .ru = "Муму глотает всех, кто входит в дверь. У окна безопаснее. И до розетки ближе.",
};

// States the principle only: speed can't be beaten, so he has to be lured. What the trap might be
// is left to LostToSonic2, which speaks of a tree, and LostToSonic3, which speaks of a bean.
constexpr Text LostToSonic = {
    .es = "Nadie corre más que Zonic.exe. Pero una trampa no necesita correr: ¡haz que caiga en ella!",
    .en = "Nobody outruns Zonic.exe. But a trap doesn't need to run. Lure him into one!",
    .pt = "Ninguém corre mais que o Zonic.exe. Mas uma armadilha não precisa correr: atraia-o para uma!",
    .fr = "Personne ne court plus vite que Zonic.exe. Mais un piège n'a pas besoin de courir : attire-le dedans !",
    .de = "Keiner ist schneller als Zonic.exe. Aber eine Falle muss nicht rennen: Lock ihn hinein!",
    .it = "Nessuno corre più di Zonic.exe. Ma una trappola non ha bisogno di correre: attiralo lì!",
    .ru = "Обогнать Zonic.exe не может никто. Но ловушке бегать не нужно: замани его туда!",
};

// The trap is ready but he was not drawn into it. The joke about not unpacking carries the timing:
// turn round and run out at once after coming in, so that he gives chase. Portuguese says outright
// that he hits the tree only while pursuing.
constexpr Text LostToSonic2 = {
    .es = "¡El árbol está listo! Pero Zonic.exe tiene que correr detrás de ti. No desempaques: ¡sal enseguida!",
    .en = "The tree is ready! But Zonic.exe has to come after you. So don't unpack: run straight out again!",
    .pt = "A árvore está pronta! Mas o Zonic.exe só bate nela se perseguir você. Nem desfaça as malas: saia correndo!",
    .fr = "L'arbre est prêt ! Mais Zonic.exe doit te courir après. Ne défais pas tes valises : ressors aussitôt !",
    .de = "Der Baum steht bereit! Aber Zonic.exe muss dir nachrennen. Also nicht erst auspacken: gleich wieder raus!",
    .it = "L'albero è pronto! Ma Zonic.exe deve correrti dietro. Non disfare le valigie: scappa subito fuori!",
    .ru = "Дерево готово! Но Zonic.exe должен погнаться за тобой. Вещи не распаковывай: сразу беги назад!",
};

// Despite its higher number, this describes a less advanced state than LostToSonic2: the bean
// still has to grow, while there a tree is already ready. "To grow, one has to drink" is the hint
// to water it; Portuguese says only that growing makes one thirsty.
constexpr Text LostToSonic3 = {
    .es = "¡Un frijol contra Zonic.exe, qué valentía! Pero primero tiene que crecer. Y para crecer hay que beber.",
    .en = "A bean against Zonic.exe: how brave! But first it has to grow up. And to grow, one has to drink.",
    .pt = "Um feijão contra o Zonic.exe, que coragem! Mas primeiro ele tem que crescer. E crescer dá sede.",
    .fr = "Un haricot contre Zonic.exe, quel courage ! Mais il doit d'abord grandir. Et pour grandir, il faut boire.",
    .de = "Eine Bohne gegen Zonic.exe, wie mutig! Aber erst muss sie groß und stark werden. Und dafür viel trinken.",
    .it = "Un fagiolo contro Zonic.exe, che coraggio! Ma prima deve crescere. E per crescere bisogna bere.",
    .ru = "Боб против Zonic.exe — смело! Но сначала ему надо вырасти. А чтобы вырасти, надо пить.",
};

// The useful clue is the direction of the wheel, wrapped in a saying about luck or turning in each
// language. English bends "one good turn deserves another", so the word "direction" must stay at
// the end for the hint to be there at all.
constexpr Text LostToCirco = {
    .es = "Cuidado con los cañones del circo de Laughing Jack. ¡Que la rueda de la fortuna gire para el otro lado!",
    .en = "Beware of the cannons in Laughing Jack's circus. One good turn deserves another direction!",
    .pt = "Cuidado com os canhões do circo do Laughing Jack. Que a roda da sorte gire para o outro lado!",
    .fr = "Gare aux canons du cirque de Laughing Jack ! La roue finit toujours par tourner, même dans l'autre sens.",
    .de = "Vorsicht vor den Kanonen in Laughing Jacks Zirkus! Wer am Rad dreht, achte auf die Richtung.",
    .it = "Occhio ai cannoni del circo di Laughing Jack! La ruota gira per tutti. Magari anche al contrario.",
    .ru = "Берегись пушек в цирке Смеющегося Джека! Пора колесу фортуны крутиться в другую сторону.",
};

// Confirms the change of direction asked for in LostToCirco, then corrects the count. The cannon
// comes after something sharper, so pulling less often stops at the sharp thing. The text gives no
// number of pulls, which keeps it true if the sequence grows longer.
constexpr Text LostToCirco2 = {
    .es = "¡La dirección era la correcta! Pero quien jala de más viaja en cañón. Antes pasó algo más filoso.",
    .en = "That was the right direction! But pull too often, and you get the cannon. Something sharper came first.",
    .pt = "A direção estava certa! Mas quem puxa demais ganha o canhão. Antes dele passou algo mais afiado.",
    .fr = "C'était le bon sens ! Mais à trop tirer, on a droit au canon. Avant lui est passé quelque chose de plus tranchant.",
    .de = "Die Richtung stimmte! Aber wer zu oft zieht, kriegt die Kanone. Vorher kam etwas Schärferes vorbei.",
    .it = "La direzione era giusta! Ma chi tira troppo finisce nel cannone. Prima è passato qualcosa di più tagliente.",
    .ru = "Направление верное! Но кто дёрнет лишний раз, дождётся пушки. Перед ней проехало кое-что поострее.",
};

// Two plain facts side by side let the player draw the conclusion: the dog is a virus, computers
// can be vaccinated, so protect the computer first. Russian translates the name as "Улыбчивый
// Пёс", and DogPicture uses the same two words for its file name.
constexpr Text LostToPerro = {
    .es = "Smiley Dog es un virus con muy buenos dientes. A los perros se los vacuna. A las computadoras, también.",
    .en = "Smiley Dog is a virus with excellent teeth. Dogs can be vaccinated. So can computers.",
    .pt = "Smiley Dog é um vírus com ótimos dentes. Cachorro a gente vacina. Computador também.",
    .fr = "Smiley Dog est un virus aux dents longues. Un chien, ça se vaccine. Un ordinateur aussi.",
    .de = "Smiley Dog ist ein Virus mit sehr guten Zähnen. Hunde kann man impfen. Computer auch.",
    .it = "Smiley Dog è un virus con ottimi denti. I cani si vaccinano. I computer anche.",
    .ru = "Улыбчивый Пёс — вирус с отличными зубами. Собакам делают прививки. Компьютерам тоже.",
};

// The computer's protection, announced by ComputerIsSafe, does not extend to the player, who
// opened the dog all the same. "The other file" only makes sense while there are two to choose
// from; of the labels below, PasswordFile is the one that isn't the dog.
constexpr Text LostToPerro2 = {
    .es = "La computadora estaba protegida. Tú, no. Deja dormir al perro: el otro archivo no muerde.",
    .en = "The computer was protected. You weren't. Let sleeping dogs lie! The other file doesn't bite.",
    .pt = "O computador estava protegido. Você, não. Deixe o cachorro dormir: o outro arquivo não morde.",
    .fr = "L'ordinateur était protégé. Toi, non. Ne réveille pas le chien qui dort : l'autre fichier ne mord pas.",
    .de = "Der Computer war geschützt, du nicht. Schlafende Hunde weckt man nicht. Die andere Datei beißt nicht!",
    .it = "Il computer era protetto, tu no. Non svegliare il can che dorme: l'altro file non morde.",
    .ru = "Компьютер под защитой, а ты нет. Не буди спящего пса! Другой файл не кусается.",
};

// Rules out fighting and talking and leaves a magic object, without saying which. No numbered hint
// follows in this family, so this sentence has to carry the whole clue. The strings write
// "Linnk.exe" with a double n.
constexpr Text LostToLink = {
    .es = "Contra Linnk.exe no sirven ni los puños ni las excusas. Solo un poderoso objeto mágico puede con él.",
    .en = "Neither fists nor excuses will stop Linnk.exe. Only a powerful magic object can.",
    .pt = "Nem socos nem desculpas detêm o Linnk.exe. Só um poderoso objeto mágico.",
    .fr = "Ni les poings ni les excuses n'arrêtent Linnk.exe. Seul un puissant objet magique en est capable.",
    .de = "Gegen Linnk.exe helfen weder Fäuste noch Ausreden. Nur ein mächtiger magischer Gegenstand.",
    .it = "Né i pugni né le scuse fermano Linnk.exe. Ci riesce solo un potente oggetto magico.",
    .ru = "Ни кулаки, ни отговорки не остановят Linnk.exe. Только могущественный волшебный предмет.",
};

// The trigger for the attack is seeing the player's face, so the remedy is to hide it. The word
// mask is held back until LostToSkull2. In Russian the name is spelled out by sound, and its
// second half matches "Гай" in Wendral's name.
constexpr Text LostToSkull = {
    .es = "Skull Guy ataca apenas te ve la cara. Engáñalo, y no sabrá a quién atacar.",
    .en = "Skull Guy attacks the moment he sees your face. Fool him, and he won't know who to attack.",
    .pt = "Skull Guy ataca assim que vê a sua cara. Engane-o, e ele não saberá quem atacar.",
    .fr = "Skull Guy attaque dès qu'il voit ta tête. Trompe-le, et il ne saura plus qui attaquer.",
    .de = "Skull Guy greift an, sobald er dein Gesicht sieht. Täusch ihn, und er greift ins Leere.",
    .it = "Skull Guy attacca appena vede la tua faccia. Ingannalo, e non saprà più chi attaccare.",
    .ru = "Скалл Гай нападает, едва увидит твоё лицо. Обмани его — и нападать будет не на кого.",
};

// Reacts to a player who gave away the mask that was covering their own face. Both ideas are
// right, wearing one and giving one, but they need two different masks; the text has to make that
// distinction in every language.
constexpr Text LostToSkull2 = {
    .es = "¡Regalarle una máscara, qué buena idea! Pero no justo la que te tapa la cara.",
    .en = "A mask as a present: splendid! Just not the one that you're hiding behind.",
    .pt = "Dar uma máscara de presente, que boa ideia! Só não aquela que esconde o seu rosto.",
    .fr = "Lui offrir un masque : excellente idée ! Mais pas celui qui cache ton visage.",
    .de = "Eine Maske als Geschenk: sehr gut! Nur nicht gerade die, hinter der du dich versteckst.",
    .it = "Regalargli una maschera: ottima idea! Basta che non sia quella che ti copre la faccia.",
    .ru = "Маска в подарок — прекрасная мысль! Только не та, за которой ты прячешь лицо.",
};

// Promises prevention rather than victory: with light, she doesn't attack in the first place. The
// light is hidden in a figure of speech, "luminosa", "lumineuse", "Lichtblick", "светлая мысль",
// so a translation needs an expression for a good idea that also shines.
constexpr Text LostToLavender = {
    .es = "Lavender es casi invencible. Pero con una idea luminosa, ni siquiera te atacará.",
    .en = "Lavender can hardly be beaten. But with one bright idea, she won't even attack.",
    .pt = "Lavender é quase invencível. Mas, com uma ideia luminosa, ela nem vai atacar.",
    .fr = "Lavender est presque invincible. Mais avec une idée lumineuse, elle n'attaquera même pas.",
    .de = "Lavender ist kaum zu besiegen. Der Lichtblick: Man kann dafür sorgen, dass sie gar nicht erst angreift.",
    .it = "Lavender è quasi invincibile. Ma con un'idea luminosa non ti attaccherà nemmeno.",
    .ru = "Лавендер почти непобедима. Но одна светлая мысль — и она даже не нападёт.",
};

// First missing part: the spotlight stands where it should but has no power. The battery is named
// outright, with the same noun as ABattery in the other header, so the player can recognise the
// thing by its name.
constexpr Text LostToLavender2 = {
    .es = "El reflector está en su sitio, pero a oscuras. No funciona con buena voluntad, sino con batería.",
    .en = "The spotlight is up, but it's dark. It doesn't run on good will. It runs on a battery.",
    .pt = "O refletor está no lugar, mas apagado. Ele não funciona com boa vontade, e sim com bateria.",
    .fr = "Le projecteur est en place, mais éteint. Il ne marche pas à la bonne volonté : il lui faut une batterie.",
    .de = "Der Scheinwerfer steht, aber er scheint nicht. Guter Wille genügt ihm nicht. Er läuft mit Batterie.",
    .it = "Il riflettore è al suo posto, ma è spento. Non va a buona volontà: va a batteria.",
    .ru = "Прожектор стоит, но не светит. На честном слове он не работает. Ему нужна батарея.",
};

// Second missing part: spotlight and battery are both there but not joined. The spark is meant
// electrically and romantically at once. The text must still name the wire or cable plainly, since
// that is the new information after LostToLavender2.
constexpr Text LostToLavender3 = {
    .es = "El reflector y la batería están juntos, pero no hay chispa. A esos dos les falta un cable.",
    .en = "Spotlight and battery are so close, but there's no spark. What those two need is a wire.",
    .pt = "O refletor e a bateria estão juntinhos, mas não rola faísca. Falta um fio entre os dois.",
    .fr = "Entre le projecteur et la batterie, le courant ne passe pas. Il manque un fil entre ces deux-là.",
    .de = "Zwischen Scheinwerfer und Batterie funkt es nicht. Den beiden fehlt die richtige Verbindung: ein Kabel.",
    .it = "Tra il riflettore e la batteria non scocca la scintilla. A quei due manca un filo.",
    .ru = "Прожектор и батарея рядом, а искры между ними нет. Этим двоим не хватает провода.",
};

// The circuit works here and only the aim is wrong, so the clue is to tilt the spotlight. The last
// sentence puns on inclining: "abgeneigt" in German, "непреклонна" in Russian. The first verb must
// still be one that really describes tilting a lamp.
constexpr Text LostToLavender4 = {
    .es = "¡Qué linda luz! Lástima que alumbrara otra cosa. Un reflector se inclina. Lavender, jamás.",
    .en = "Lovely light! A pity that it shone elsewhere. A spotlight can be tilted. Lavender isn't so inclined.",
    .pt = "Que luz linda! Pena que iluminava outra coisa. Um refletor se inclina. Lavender, jamais.",
    .fr = "Belle lumière ! Dommage, elle éclairait ailleurs. Un projecteur s'incline. Lavender, jamais.",
    .de = "Schönes Licht! Schade, dass es woandershin schien. Ein Scheinwerfer lässt sich neigen. Lavender bleibt abgeneigt.",
    .it = "Bella luce! Peccato che illuminasse altro. Un riflettore si inclina. Lavender mai.",
    .ru = "Прекрасный свет! Жаль, что мимо. Прожектор можно наклонить. А Лавендер непреклонна.",
};

// Points to a short moment: while he boasts, the player can reach into their pockets. The urgency
// at the end is part of the clue, because the chance lasts only as long as the gloating.
constexpr Text LostToZalgo2 = {
    .es = "Zalgo nunca juega limpio. Pero mientras presume, no vigila tus bolsillos. ¡Mano al bolsillo, rápido!",
    .en = "Zalgo never plays fair. But while he gloats, he isn't watching your pockets. Reach into them, fast!",
    .pt = "Zalgo nunca joga limpo. Mas, enquanto se gaba, não vigia os seus bolsos. Mão no bolso, rápido!",
    .fr = "Zalgo ne joue jamais franc jeu. Mais pendant qu'il se vante, il oublie tes poches. Vite, fouille-les !",
    .de = "Zalgo spielt nie fair. Aber solange er prahlt, achtet er nicht auf deine Taschen. Greif schnell hinein!",
    .it = "Zalgo non gioca mai pulito. Ma mentre si vanta non bada alle tue tasche. Mano in tasca, in fretta!",
    .ru = "Залго вечно играет нечестно. Но пока он хвастается, он не следит за твоими карманами. Скорее сунь туда руку!",
};

// Suggests holy water by way of a shower, never saying water directly. Spanish, Portuguese and
// Italian open with the same sentence as LostToZalgo2, while English goes from "never plays fair"
// to "plays dirty", because the shower needs something to wash off.
constexpr Text LostToZalgo3 = {
    .es = "Zalgo nunca juega limpio. Le haría bien una ducha. Bendita, si es posible.",
    .en = "Zalgo always plays dirty. A shower would do him good. Preferably a holy one.",
    .pt = "Zalgo nunca joga limpo. Um banho lhe faria bem. Bento, de preferência.",
    .fr = "Zalgo joue toujours de sales tours. Une douche lui ferait du bien. Bénite, de préférence.",
    .de = "Zalgo spielt nie sauber. Eine Dusche täte ihm gut. Am besten eine geweihte.",
    .it = "Zalgo non gioca mai pulito. Una doccia gli farebbe bene. Benedetta, se possibile.",
    .ru = "Залго вечно играет грязно. Ему не помешал бы душ. Желательно освящённый.",
};

// Stands last of its three although it has no number. It answers a wrong name and does not reveal
// the right one; it sends the player to somebody who knows creepypastas. Keep the answer out of
// every translation.
constexpr Text LostToZalgo = {
    .es = "¡Nombre equivocado! Alguien que sabe mucho de creepypastas sabe también el correcto.",
    .en = "Wrong name! Someone who knows his creepypastas knows the right one, too.",
    .pt = "Nome errado! Alguém que entende de creepypastas também sabe o certo.",
    .fr = "Mauvais nom ! Un expert en creepypastas connaît aussi le bon.",
    .de = "Falscher Name! Wer sich mit Creepypastas auskennt, kennt auch den richtigen.",
    .it = "Nome sbagliato! Chi conosce bene le creepypasta sa anche quello giusto.",
    .ru = "Имя не то! Кто разбирается в крипипастах, знает и верное.",
};

// Turns from sight to hearing: what counts is what he likes to listen to, and finding that out is
// left as a task. "All ears" exists as an idiom in most of these languages; Russian has a plain
// remark about good hearing instead.
constexpr Text LostToEyeless = {
    .es = "Eyeless no tiene ojos, pero es todo oídos. Averigua qué le gusta escuchar.",
    .en = "Eyeless has no eyes, but he's all ears. Find out what he likes to hear.",
    .pt = "Eyeless não tem olhos, mas é todo ouvidos. Descubra o que ele gosta de ouvir.",
    .fr = "Eyeless n'a pas d'yeux, mais il est tout ouïe. Trouve ce qu'il aime entendre.",
    .de = "Eyeless hat keine Augen, aber er ist ganz Ohr. Finde heraus, was er gern hört.",
    .it = "Eyeless non ha occhi, ma è tutto orecchi. Scopri che cosa gli piace ascoltare.",
    .ru = "У Айлесса нет глаз, зато отличный слух. Узнай, что он любит слушать.",
};

// The name stays "Rake" in the Latin-script languages, so the verb has to bring out the pun:
// "rastrilla", "ratisse", "harkt", "rastrella". The clue is the last part, his liking for shiny
// things, which LostToRake2 narrows down to gold.
constexpr Text LostToRake = {
    .es = "Rake rastrilla todo lo que encuentra, y hoy te encontró a ti. Habría preferido algo que brillara.",
    .en = "Rake rakes in whatever he finds, and today that was you. He'd rather have had something that glitters.",
    .pt = "Rake passa o rastelo em tudo, e hoje foi em você. Ele teria preferido algo que brilhasse.",
    .fr = "Rake ratisse tout ce qui traîne, et aujourd'hui, c'était toi. Il aurait préféré quelque chose qui brille.",
    .de = "Rake harkt zusammen, was er findet, und heute warst du das. Etwas, das glitzert, wäre ihm lieber gewesen.",
    .it = "Rake rastrella tutto ciò che trova, e oggi ha trovato te. Avrebbe preferito qualcosa che luccicasse.",
    .ru = "Рейк сгребает всё подряд. Сегодня — тебя. Хотя он предпочёл бы что-нибудь блестящее.",
};

// The bait worked: he bends down right by the hole in the wall. What was missing is a helper on
// the other side. The text says "nobody" and gives no name, which LostToRake3 supplies.
constexpr Text LostToRake2 = {
    .es = "Por oro, Rake se agacha justo frente al agujero de su pared. Lástima que detrás no esperara nadie.",
    .en = "For gold, Rake bends down, right by the hole in his wall. A pity that nobody was waiting behind it.",
    .pt = "Por ouro, Rake se abaixa bem em frente ao buraco da parede. Pena que ninguém esperava do outro lado.",
    .fr = "Pour de l'or, Rake se baisse juste devant le trou de son mur. Dommage, personne n'attendait derrière.",
    .de = "Für Gold bückt sich Rake, direkt vor dem Loch in seiner Wand. Schade, dass dahinter niemand wartete.",
    .it = "Per l'oro Rake si china, proprio davanti al buco nel muro. Peccato che dietro non aspettasse nessuno.",
    .ru = "Ради золота Рейк нагибается, прямо у дыры в стене. Жаль, что за ней никто не ждал.",
};

// The helper is in position but not ready. Two conditions are named together, battery in the belly
// and trunk in the hole, since a player may have met only one of them. "Trunk" and "belly" treat
// her as an animal, so her parts keep animal names.
constexpr Text LostToRake3 = {
    .es = "Mumu estaba ahí, y con hambre. Pero necesita la batería en la panza y la trompa en el agujero.",
    .en = "Mumu was there, and hungry. But she needs a battery in her belly and her trunk in the hole.",
    .pt = "A Mumu estava lá, e com fome. Mas ela precisa da bateria na barriga e da tromba no buraco.",
    .fr = "Mumu était là, et affamée. Mais il lui faut la batterie dans le ventre et la trompe dans le trou.",
    .de = "Mumu war da, und hungrig. Aber sie braucht die Batterie im Bauch und den Rüssel im Loch.",
    .it = "Mumù era lì, e affamata. Ma le servono la batteria nella pancia e la proboscide nel buco.",
    .ru = "Муму была на месте, да ещё и голодная. Но ей нужны батарея в животе и хобот в дыре.",
};

// Everything from the earlier Rake hints is in place, bait, victim and helper, and the button was
// not pressed. The last sentence adds a time limit: he straightens up again, so the press has to
// come while he is bent over.
constexpr Text LostToRake4 = {
    .es = "Anillo, Rake, Mumu: todo listo. Solo faltó apretar un botón. Y él no se queda agachado todo el día.",
    .en = "Ring, Rake, Mumu: all ready. But nobody pressed the button. And he won't stay down there all day.",
    .pt = "Anel, Rake, Mumu: tudo pronto. Só faltou apertar um botão. E o Rake não fica abaixado o dia todo.",
    .fr = "L'anneau, Rake, Mumu : tout était prêt. Il ne manquait qu'un doigt sur le bouton. Et Rake se relève vite !",
    .de = "Ring, Rake, Mumu: alles bereit. Nur auf den Knopf hat niemand gedrückt. Und ewig bückt er sich nicht.",
    .it = "L'anello, Rake, Mumù: tutto pronto. Mancava solo un dito sul pulsante. E lui non resta chino per sempre.",
    .ru = "Кольцо, Рейк, Муму — всё готово. Только кнопку никто не нажал. А нагибается он ненадолго.",
};

// --- labels on things

constexpr Text PasswordFile = {
    .es = "claves.txt",
    .en = "passwords.txt",
    .pt = "senhas.txt",
    .fr = "mots_de_passe.txt",
    .de = "passwoerter.txt",
    .it = "password.txt",
    .ru = "пароли.txt",
};

// Written like a real file name: lower case, no spaces, the same ending in every language. Russian
// has "пес" here but "Пёс" with the dots in LostToPerro, so a search for one spelling won't find
// the other.
constexpr Text DogPicture = {
    .es = "perro_sonriente.jpg",
    .en = "smiley_dog.jpg",
    .pt = "cachorro_sorridente.jpg",
    .fr = "chien_souriant.jpg",
    .de = "grinsehund.jpg",
    .it = "cane_sorridente.jpg",
    .ru = "улыбчивый_пес.jpg",
};

// The capitals are typed into the strings, accents and umlauts included, so new wording must be
// entered in capitals too. German, French and Russian address the user formally here, as a
// computer would, whereas the defeat hints use the familiar form.
constexpr Text ComputerIsSafe = {
    .es = "TU COMPUTADORA ESTÁ PROTEGIDA",
    .en = "YOUR COMPUTER IS NOW PROTECTED",
    .pt = "SEU COMPUTADOR ESTÁ PROTEGIDO",
    .fr = "VOTRE ORDINATEUR EST PROTÉGÉ",
    .de = "IHR COMPUTER IST JETZT GESCHÜTZT",
    .it = "IL TUO COMPUTER È ORA PROTETTO",
    .ru = "ВАШ КОМПЬЮТЕР ПОД ЗАЩИТОЙ",
};

// Uses the same noun for a note as LostToHerobrine2, in the plural and in capitals: "NOTIZEN" for
// "Notiz", "PAGINE" for "pagina". If one language picks another word, change it in both, so that
// players see that the same things are meant.
constexpr Text FoundNotes = {
    .es = "NOTAS ENCONTRADAS",
    .en = "FOUND NOTES",
    .pt = "NOTAS ENCONTRADAS",
    .fr = "NOTES TROUVÉES",
    .de = "GEFUNDENE NOTIZEN",
    .it = "PAGINE TROVATE",
    .ru = "НАЙДЕННЫЕ ЗАПИСКИ",
};
