/*
 * Supplies short lines in seven languages that point the player towards the next thing to do.
 * There is no logic here: the code that includes them picks the line and the language, so the
 * conditions under which a line is true live only in its wording, in words such as "now", "still"
 * or "yet". Several lines follow one another as a situation changes, and showing one too early or
 * too late makes it false. Designated initialisers must keep the order in which Text declares its
 * fields, and a language left out need not stop the build. The player is addressed informally and
 * never given a gender.
 */
#pragma once

#include "rooms/script.h"

// The first page of each hint, beside a map with a ring. It only nudges: half a sentence about who or what is waiting
// there, true wherever the player is. It names neither the item needed nor what to do with it; that follows on the next
// page, in hints.h. At most 100 letters.

// Said before the nudge, if the player has been trying in the right room, or if a monster has won in another one.
constexpr Text YouHaveFoundThePlace = {
    .es = "Ya encontraste el lugar.",
    .en = "You've found the right place.",
    .pt = "Você já achou o lugar certo.",
    .fr = "Tu as trouvé le bon endroit.",
    .de = "Den richtigen Ort kennst du schon.",
    .it = "Hai già trovato il posto giusto.",
    .ru = "Нужное место ты уже знаешь.",
};

// Revenge presupposes a lost fight, so this is wrong for a player who hasn't lost one. Neither the
// opponent nor the thing that comes first is named.
constexpr Text RevengeCanWait = {
    .es = "La revancha puede esperar. Antes falta otra cosa.",
    .en = "Your revenge can wait. Something else comes first.",
    .pt = "A revanche pode esperar. Antes falta outra coisa.",
    .fr = "La revanche peut attendre. Il y a autre chose à faire avant.",
    .de = "Die Revanche kann warten. Erst kommt etwas anderes.",
    .it = "La rivincita può aspettare. Prima c'è altro da fare.",
    .ru = "Реванш подождёт. Сначала другое дело.",
};

// The phrase is a common idiom for taking risks in all seven languages, and it can be taken
// literally too. A new wording should keep both readings.
constexpr Text SomebodyPlaysWithFire = {
    .es = "Alguien está jugando con fuego.",
    .en = "Somebody is playing with fire.",
    .pt = "Alguém está brincando com fogo.",
    .fr = "Quelqu'un joue avec le feu.",
    .de = "Da spielt jemand mit dem Feuer.",
    .it = "Qualcuno sta giocando col fuoco.",
    .ru = "Кто-то играет с огнём.",
};

// The earth gets a wish instead of the player getting an instruction. Diminutives such as
// pedacito, pedacinho, Fleckchen and pezzetto keep the patch small, so the player looks for a spot
// and not a field.
constexpr Text EarthWouldLikeToBeUseful = {
    .es = "Un pedacito de tierra quisiera servir para algo.",
    .en = "A little patch of earth would like to be useful.",
    .pt = "Um pedacinho de terra gostaria de ser útil.",
    .fr = "Un petit carré de terre aimerait servir à quelque chose.",
    .de = "Ein Fleckchen Erde wäre gern zu etwas nütze.",
    .it = "Un pezzetto di terra vorrebbe rendersi utile.",
    .ru = "Клочок земли хотел бы на что-нибудь сгодиться.",
};

// What plants want is left for the player to work out; naming it would give the answer away. Each
// language also says that it lies low down or at the far end.
constexpr Text WhatEveryPlantWants = {
    .es = "Ahí abajo está lo que toda planta quiere.",
    .en = "Down there is what every plant wants.",
    .pt = "Lá no fundo está o que toda planta quer.",
    .fr = "Tout au fond, il y a de quoi faire rêver n'importe quelle plante.",
    .de = "Da unten ist, was jede Pflanze will.",
    .it = "Laggiù in fondo c'è quello che ogni pianta vuole.",
    .ru = "Там, внизу, есть то, чего хочет каждое растение.",
};

// Size and thirst are the only clues. German uses the neuter "jemand Kleines", which says nothing
// about whether it is a he or a she.
constexpr Text SomebodySmallIsThirsty = {
    .es = "Alguien muy pequeño tiene sed.",
    .en = "Somebody very small is thirsty.",
    .pt = "Alguém bem pequeno está com sede.",
    .fr = "Quelqu'un de tout petit a soif.",
    .de = "Jemand ganz Kleines hat Durst.",
    .it = "Qualcuno di molto piccolo ha sete.",
    .ru = "Кто-то совсем маленький хочет пить.",
};

// "Now" makes this true only once something stands in the road. Mind the limit when rewording: the
// Italian line already has 94 characters, counting spaces and punctuation, which leaves six.
constexpr Text SomebodyFastShouldMeetIt = {
    .es = "Ahora hay algo en medio de la carretera. Alguien muy rápido debería conocerlo de cerca.",
    .en = "There's something in the road now. Somebody very fast should meet it.",
    .pt = "Agora há uma coisa no meio da estrada. Alguém muito rápido devia dar de cara com ela.",
    .fr = "Il y a quelque chose au milieu de la route. Quelqu'un de très rapide devrait tomber dessus.",
    .de = "Auf der Straße steht jetzt etwas. Jemand sehr Schnelles sollte es kennenlernen.",
    .it = "Ora in mezzo alla strada c'è qualcosa. Qualcuno di molto veloce dovrebbe conoscerlo da vicino.",
    .ru = "Посреди дороги теперь кое-что стоит. Кому-то очень быстрому пора с этим познакомиться.",
};

// A general remark about fast runners. It has no "now" and mentions nothing in the road, so unlike
// SomebodyFastShouldMeetIt it doesn't depend on what stands there.
constexpr Text FastIsNotCareful = {
    .es = "El que corre tanto casi nunca mira por dónde va.",
    .en = "Anyone who runs that fast rarely looks ahead.",
    .pt = "Quem corre tanto quase nunca olha para a frente.",
    .fr = "Quand on court si vite, on regarde rarement devant soi.",
    .de = "Wer so rennt, schaut selten nach vorn.",
    .it = "Chi corre tanto non guarda mai dove mette i piedi.",
    .ru = "Кто так носится, редко смотрит вперёд.",
};

// Gives a title and a feeling but no name. What the master lacks can only be guessed from the
// title here; AMasterStillWaits says it outright.
constexpr Text AMasterWithoutAMonster = {
    .es = "Un maestro de monstruos se siente solo.",
    .en = "A monster master is feeling lonely.",
    .pt = "Um mestre de monstros está se sentindo sozinho.",
    .fr = "Un maître des monstres se sent seul.",
    .de = "Ein Monstermeister fühlt sich einsam.",
    .it = "Un maestro di mostri si sente solo.",
    .ru = "Одному мастеру монстров одиноко.",
};

// Presupposes that the pitcher has been used at this place once already. The well appears only in
// the constant's name, not in any of the seven texts, and should stay out of them.
constexpr Text YouKnowTheWell = {
    .es = "Tu jarra ya estuvo ahí una vez.",
    .en = "Your pitcher has been there before.",
    .pt = "Sua jarra já esteve lá uma vez.",
    .fr = "Ton pichet est déjà passé par là.",
    .de = "Dein Krug war schon einmal da.",
    .it = "La tua brocca c'è già stata una volta.",
    .ru = "Твой кувшин там уже бывал.",
};

// Hints at a second use by denying that looking is the only one. Portuguese and Russian speak of
// peeping, the others of plain looking.
constexpr Text AHoleInTheWall = {
    .es = "Un hueco en la pared no sirve solo para mirar.",
    .en = "A hole in the wall isn't only for looking through.",
    .pt = "Um buraco na parede não serve só para espiar.",
    .fr = "Un trou dans le mur, ça ne sert pas qu'à regarder.",
    .de = "Ein Loch in der Wand ist nicht nur zum Durchschauen da.",
    .it = "Un buco nel muro non serve solo per guardare.",
    .ru = "Дыра в стене годится не только для подглядывания.",
};

// Speaks of precautions without saying which. It belongs before TheRodIsOnlyHalf, which names the
// lightning rod and would spoil this one.
constexpr Text SoMuchLightning = {
    .es = "Con tantos rayos conviene tomar precauciones.",
    .en = "With that much lightning about, one takes precautions.",
    .pt = "Com tanto raio por aí, é melhor prevenir.",
    .fr = "Avec tous ces éclairs, mieux vaut prendre ses précautions.",
    .de = "Bei so vielen Blitzen sorgt man besser vor.",
    .it = "Con tutti quei fulmini conviene prendere precauzioni.",
    .ru = "Когда вокруг столько молний, лучше принять меры.",
};

// Names the rod, so it suits only a player who already knows about it. The other half stays open.
// Portuguese, German and Russian use set phrases for a job half done, not literal translations.
constexpr Text TheRodIsOnlyHalf = {
    .es = "El pararrayos es solo la mitad del truco.",
    .en = "The lightning rod is only half the trick.",
    .pt = "O para-raios é só meio caminho andado.",
    .fr = "Le paratonnerre ne fait que la moitié du travail.",
    .de = "Der Blitzableiter ist nur die halbe Miete.",
    .it = "Il parafulmine è solo metà del trucco.",
    .ru = "Громоотвод — это только полдела.",
};

// "Now" and "quiet" describe a change, so this is false while he is still making trouble. He is
// masculine in every language; giving the line to a female character means touching all seven.
constexpr Text SomebodyShouldCollectHim = {
    .es = "Ahora está tranquilo. Alguien debería recogerlo.",
    .en = "He's quiet now. Somebody ought to pick him up.",
    .pt = "Agora ele está quietinho. Alguém devia recolhê-lo.",
    .fr = "Il est calme, maintenant. Quelqu'un devrait le ramasser.",
    .de = "Jetzt ist er ruhig. Jemand sollte ihn einsammeln.",
    .it = "Adesso è tranquillo. Qualcuno dovrebbe passare a prenderlo.",
    .ru = "Теперь он притих. Пора бы его подобрать.",
};

// "Still" looks back to AMasterWithoutAMonster, so the player should have heard of the master
// before. This time the missing thing, a monster, is named.
constexpr Text AMasterStillWaits = {
    .es = "Cierto maestro sigue esperando un monstruo.",
    .en = "A certain master is still waiting for a monster.",
    .pt = "Um certo mestre ainda espera um monstro.",
    .fr = "Un certain maître attend toujours un monstre.",
    .de = "Ein gewisser Meister wartet noch auf ein Monster.",
    .it = "Un certo maestro aspetta ancora un mostro.",
    .ru = "Один мастер всё ещё ждёт монстра.",
};

// The constant's name goes further than the words: the text sets bomb and broken heart side by
// side and leaves it to the player which matters more. German says lovesickness and Russian puts
// longing in the heart, as those sound natural there.
constexpr Text TheBombIsNotHisWorry = {
    .es = "Alguien tiene una bomba y el corazón roto.",
    .en = "Somebody has a bomb and a broken heart.",
    .pt = "Alguém tem uma bomba e o coração partido.",
    .fr = "Quelqu'un a une bombe et le cœur brisé.",
    .de = "Jemand hat eine Bombe und Liebeskummer.",
    .it = "Qualcuno ha una bomba e il cuore spezzato.",
    .ru = "У кого-то в руках бомба, а в сердце тоска.",
};

// All seven speak of seeing her, not of meeting her, and a translation has to keep that
// difference. German names the mouse, because Maus is feminine and two feminine pronouns would
// leave open who misses whom.
constexpr Text HeMissesHer = {
    .es = "Él la extraña. Le haría bien verla.",
    .en = "He misses her. The sight of her would do him good.",
    .pt = "Ele está morrendo de saudade dela. Só de vê-la, já melhora.",
    .fr = "Sa belle lui manque. La voir lui ferait du bien.",
    .de = "Die Maus vermisst ihre Liebste. Schon ihr Anblick würde helfen.",
    .it = "Lei gli manca. Vederla gli farebbe bene.",
    .ru = "Он скучает по ней. Хоть бы взглянуть на неё.",
};

// Says that something is missing from a set, but not which part, and so it no longer fits once the
// set is complete. The Portuguese "pinta o sete" is an idiom about getting up to mischief; its
// seven is not a clue.
constexpr Text HalfThePaintersTools = {
    .es = "Nadie pinta con la mitad de las herramientas.",
    .en = "Nobody paints with half the tools.",
    .pt = "Com metade do material, ninguém pinta o sete.",
    .fr = "Avec la moitié du matériel, personne ne peint.",
    .de = "Mit dem halben Werkzeug malt keiner.",
    .it = "Con metà degli attrezzi non dipinge nessuno.",
    .ru = "С половиной инструментов никто не рисует.",
};

// Tells what should change, the look, and not how to change it. "Something" also keeps the
// dangerous thing itself unnamed.
constexpr Text ItLooksDangerous = {
    .es = "Algo tan peligroso debería verse más simpático.",
    .en = "Something that dangerous ought to look friendlier.",
    .pt = "Uma coisa tão perigosa devia parecer mais simpática.",
    .fr = "Une chose aussi dangereuse devrait avoir l'air plus sympathique.",
    .de = "So etwas Gefährliches sollte freundlicher aussehen.",
    .it = "Una cosa così pericolosa dovrebbe avere un'aria più simpatica.",
    .ru = "Такой опасной вещи стоит выглядеть подружелюбнее.",
};

// States an everyday fact by denying its opposite, and stops short of saying what would light the
// match. Spanish has the Latin American "fósforo", in line with "computadora" further down.
constexpr Text ItDoesNotLightItself = {
    .es = "Un fósforo no se prende solo.",
    .en = "A match doesn't light itself.",
    .pt = "Um fósforo não se acende sozinho.",
    .fr = "Une allumette ne s'allume pas toute seule.",
    .de = "Ein Streichholz zündet sich nicht von selbst an.",
    .it = "Un fiammifero non si accende da solo.",
    .ru = "Спичка сама не загорится.",
};

// Portuguese and French use the singular and the others the plural, so the number of fuses means
// nothing. The line says only that they have a use.
constexpr Text AFuseHasAPurpose = {
    .es = "Las mechas están ahí por algo.",
    .en = "Fuses are there for a reason.",
    .pt = "Pavio não é enfeite.",
    .fr = "Une mèche, ce n'est pas fait pour décorer.",
    .de = "Lunten sind nicht nur Verzierung.",
    .it = "Le micce non sono lì per bellezza.",
    .ru = "Фитили приделывают не для красоты.",
};

// Identifies him by where he is, not by name. The clue is what he loves; no particular toy is
// mentioned.
constexpr Text HeLovesToys = {
    .es = "Al de la caja le encantan los juguetes.",
    .en = "The one in the box loves toys.",
    .pt = "O da caixa adora brinquedos.",
    .fr = "Celui de la boîte adore les jouets.",
    .de = "Der in der Kiste liebt Spielzeug.",
    .it = "Quello nella scatola adora i giocattoli.",
    .ru = "Тот, что в коробке, обожает игрушки.",
};

// The past tense matters: this is true only when he no longer sits there. His name stays in
// English except in Russian, which translates it.
constexpr Text HeSatOnSomething = {
    .es = "Laughing Jack estaba sentado sobre algo.",
    .en = "Laughing Jack was sitting on something.",
    .pt = "O Laughing Jack estava sentado em cima de uma coisa.",
    .fr = "Laughing Jack était assis sur quelque chose.",
    .de = "Laughing Jack hat auf etwas gesessen.",
    .it = "Laughing Jack stava seduto su qualcosa.",
    .ru = "Смеющийся Джек на чём-то сидел.",
};

// The clue is the movement: whatever is on the wheel keeps changing its place. "What's on it"
// covers things as well as people, and OnePassengerIsSharp narrows it down to one.
constexpr Text TheWheelGoesRound = {
    .es = "La rueda gira, y lo que va en ella también.",
    .en = "The wheel goes round, and so does what's on it.",
    .pt = "A roda gira, e o que vai nela também.",
    .fr = "La roue tourne, et ce qu'elle porte aussi.",
    .de = "Das Rad dreht sich, und was darauf ist, auch.",
    .it = "La ruota gira, e gira anche quello che c'è sopra.",
    .ru = "Колесо крутится, и всё, что на нём, тоже.",
};

// "Passenger" disguises a thing as a person. The German is a pun, since "gut abschneiden" means
// both to cut well and to do well; a literal version would lose it. It also says outright that
// this is a Ferris wheel.
constexpr Text OnePassengerIsSharp = {
    .es = "Uno de los pasajeros de la rueda tiene filo.",
    .en = "One of the passengers on the wheel is rather sharp.",
    .pt = "Um dos passageiros da roda é afiado.",
    .fr = "L'un des passagers de la roue est plutôt tranchant.",
    .de = "Ein Fahrgast auf dem Riesenrad schneidet besonders gut ab.",
    .it = "Uno dei passeggeri della ruota è piuttosto tagliente.",
    .ru = "Один из пассажиров колеса на редкость остёр.",
};

// English, German and Russian use a verb that can also mean loitering; the second half, "not by
// choice", points to the literal meaning. Keep both halves together.
constexpr Text SomebodyHangsAround = {
    .es = "Alguien está colgado ahí, y no por gusto.",
    .en = "Somebody is hanging about, and not by choice.",
    .pt = "Alguém está pendurado ali, e não é por gosto.",
    .fr = "Quelqu'un est suspendu là, et pas pour le plaisir.",
    .de = "Da hängt jemand herum, und nicht freiwillig.",
    .it = "Qualcuno sta appeso lì, e non per scelta.",
    .ru = "Кто-то там болтается, и не по своей воле.",
};

// The present tense means she is still waiting, so the line is out of date once her wait is over.
// What she is waiting for is left open.
constexpr Text SheHasWaitedForLong = {
    .es = "Una niña lleva mucho tiempo esperando.",
    .en = "A girl has been waiting for a very long time.",
    .pt = "Uma menina está esperando há muito tempo.",
    .fr = "Une petite fille attend depuis très longtemps.",
    .de = "Ein Mädchen wartet schon sehr lange.",
    .it = "Una bambina aspetta da moltissimo tempo.",
    .ru = "Одна девочка ждёт уже очень давно.",
};

// Blames the post but doesn't say who was let down or what failed to arrive. Italian has the
// plural "le poste", so its verb is plural too.
constexpr Text ThePostHasFailed = {
    .es = "El correo le falló a alguien.",
    .en = "The post has let somebody down.",
    .pt = "O correio deixou alguém na mão.",
    .fr = "La poste a laissé tomber quelqu'un.",
    .de = "Die Post hat jemanden im Stich gelassen.",
    .it = "Le poste hanno deluso qualcuno.",
    .ru = "Почта кое-кого подвела.",
};

// Worded as a general truth, although the constant's name speaks of one person. Spanish and
// Italian say that he hears twice as much, which is a manner of speaking and not a figure to rely
// on.
constexpr Text HeHearsAllTheBetter = {
    .es = "El que no ve, oye el doble.",
    .en = "Those who can't see hear all the better.",
    .pt = "Quem não enxerga ouve melhor ainda.",
    .fr = "Quand on ne voit pas, on entend d'autant mieux.",
    .de = "Wer nichts sieht, hört umso besser.",
    .it = "Chi non ci vede, ci sente il doppio.",
    .ru = "Кто не видит, тот лучше слышит.",
};

// The first sentence says what brings him out, the second warns. The warning helps only before the
// music plays, and it doesn't say what to hold.
constexpr Text DoNotGreetHimEmptyHanded = {
    .es = "La música lo hace salir. No lo recibas con las manos vacías.",
    .en = "Music brings him out. Don't greet him empty-handed.",
    .pt = "A música o faz sair. Não o receba de mãos vazias.",
    .fr = "La musique le fait sortir. Ne l'accueille pas les mains vides.",
    .de = "Musik lockt ihn heraus. Empfange ihn nicht mit leeren Händen.",
    .it = "La musica lo fa uscire. Non accoglierlo a mani vuote.",
    .ru = "Музыка его выманит. Не встречай его с пустыми руками.",
};

// "Not always" is deliberate in all seven: going in stays possible, it just isn't the only way to
// see. What to use instead is not said.
constexpr Text NoNeedToGoIn = {
    .es = "Para ver algo no siempre hay que entrar.",
    .en = "One needn't always go in to see something.",
    .pt = "Nem sempre é preciso entrar para ver alguma coisa.",
    .fr = "Pour voir, il n'est pas toujours nécessaire d'entrer.",
    .de = "Um etwas zu sehen, muss man nicht immer hineingehen.",
    .it = "Per dare un'occhiata non serve sempre entrare.",
    .ru = "Чтобы увидеть, не всегда нужно входить.",
};

// Plays on hanging by a thread. In Portuguese, French and Italian the word for thread also means
// wire, so the usual idiom works unchanged; Spanish, English, German and Russian put a wire or
// cable in its place. Without the wire the clue is gone.
constexpr Text SheHangsOnAWire = {
    .es = "Mumu es fuerte, pero todo pende de un cable.",
    .en = "Mumu is strong, but it all hangs by a wire.",
    .pt = "Mumu é forte, mas tudo está por um fio.",
    .fr = "Mumu est forte, mais tout tient à un fil.",
    .de = "Mumu ist stark, aber alles hängt an einem Kabel.",
    .it = "Mumù è forte, ma è tutto appeso a un filo.",
    .ru = "Муму сильна, но всё держится на проводе.",
};

// Gives a profession and a loss, but not whom he lost. German says that he misses somebody, which
// leaves the reason for the absence just as open.
constexpr Text SomebodyNeedsToTalk = {
    .es = "Un científico perdió a alguien y necesita hablar.",
    .en = "A scientist has lost somebody and needs to talk.",
    .pt = "Um cientista perdeu alguém e precisa conversar.",
    .fr = "Un scientifique a perdu quelqu'un et a besoin de parler.",
    .de = "Ein Wissenschaftler vermisst jemanden und muss reden.",
    .it = "Uno scienziato ha perso qualcuno e ha bisogno di parlare.",
    .ru = "Учёный кое-кого потерял, и ему нужно выговориться.",
};

// Says that hands alone aren't enough and leaves the tool unnamed. Portuguese has "ratoeira", a
// mousetrap, where the others use the general word for a trap.
constexpr Text TheTrapIsTooHeavy = {
    .es = "Esa trampa no se abre solo con las manos.",
    .en = "That trap won't open with bare hands.",
    .pt = "Essa ratoeira não se abre só com as mãos.",
    .fr = "Ce piège ne s'ouvre pas à mains nues.",
    .de = "Die Falle geht nicht mit bloßen Händen auf.",
    .it = "Quella trappola non si apre a mani nude.",
    .ru = "Эту ловушку голыми руками не открыть.",
};

// A general truth that tells the player a part is missing, much as HalfThePaintersTools does. It
// turns misleading once the lever is whole.
constexpr Text HalfALever = {
    .es = "Con media palanca no se levanta nada.",
    .en = "Half a lever lifts nothing.",
    .pt = "Com meia alavanca não se levanta nada.",
    .fr = "Avec un demi-levier, on ne soulève rien.",
    .de = "Mit einem halben Hebel hebt man nichts.",
    .it = "Con mezza leva non si solleva niente.",
    .ru = "Половиной рычага ничего не поднимешь.",
};

// Rules out one use and leaves the right one open. Each language has its own name for hopscotch;
// German goes without the game and just says that the squares aren't for hopping.
constexpr Text TheSquaresWantSomething = {
    .es = "Esos cuadros del suelo no son para la rayuela.",
    .en = "Those squares on the ground aren't for hopscotch.",
    .pt = "Aqueles quadrados no chão não são para amarelinha.",
    .fr = "Ces cases par terre ne sont pas une marelle.",
    .de = "Die Felder am Boden sind nicht zum Hüpfen da.",
    .it = "Quei riquadri a terra non sono per giocare a campana.",
    .ru = "Эти квадраты на земле не для игры в классики.",
};

// Only points out that the sunshine can be used. The conditional keeps it a suggestion, and no
// purpose is given.
constexpr Text SoMuchSunshine = {
    .es = "Con tanto sol se podría hacer algo.",
    .en = "One could do something with all that sunshine.",
    .pt = "Dava para fazer alguma coisa com tanto sol.",
    .fr = "Avec tout ce soleil, il y aurait quelque chose à faire.",
    .de = "Mit so viel Sonne ließe sich etwas anfangen.",
    .it = "Con tutto quel sole si potrebbe combinare qualcosa.",
    .ru = "Столько солнца — грех не воспользоваться.",
};

// Presupposes that the player has tried something, so it makes no sense before that. Whether the
// thing was too big or too small is left open.
constexpr Text RightIdeaWrongSize = {
    .es = "La idea es buena. El tamaño, no.",
    .en = "Right idea, wrong size.",
    .pt = "Ideia certa, tamanho errado.",
    .fr = "Bonne idée, mauvaise taille.",
    .de = "Gute Idee, falsche Größe.",
    .it = "Idea giusta, misura sbagliata.",
    .ru = "Идея верная, размер не тот.",
};

// Goes a step beyond SoMuchSunshine: the sun is already part of the plan, but blocked. It stops
// being true as soon as nothing is in the way, and doesn't say what is.
constexpr Text TheSunCannotGetThrough = {
    .es = "El sol quiere ayudar, pero algo le cierra el paso.",
    .en = "The sun would like to help, but something's in its way.",
    .pt = "O sol quer ajudar, mas há uma coisa na frente dele.",
    .fr = "Le soleil voudrait t'aider, mais quelque chose le gêne.",
    .de = "Die Sonne würde gern helfen, aber ihr steht etwas im Weg.",
    .it = "Il sole vorrebbe aiutare, ma ha qualcosa davanti.",
    .ru = "Солнце и радо бы помочь, да что-то ему мешает.",
};

// "Yet" assumes that the player doesn't know the price. Once it has been learned, this line
// contradicts what the player knows.
constexpr Text EverythingHasItsPrice = {
    .es = "Ahí todo tiene su precio. Solo falta saber cuál.",
    .en = "Everything has its price there. You just don't know it yet.",
    .pt = "Ali tudo tem seu preço. Você só não sabe qual.",
    .fr = "Là-bas, tout a un prix. Tu ne le connais pas encore, c'est tout.",
    .de = "Dort hat alles seinen Preis. Du kennst ihn nur noch nicht.",
    .it = "Lì tutto ha il suo prezzo. Resta da scoprire quale.",
    .ru = "Там у всего своя цена. Просто ты её пока не знаешь.",
};

// Means one person, as the constant's name shows, but all seven texts speak of some people in
// general, so nobody is singled out.
constexpr Text HePrefersGold = {
    .es = "Hay quien prefiere el oro a una sonrisa.",
    .en = "Some people prefer gold to a smile.",
    .pt = "Há quem prefira ouro a um sorriso.",
    .fr = "Certains préfèrent l'or à un sourire.",
    .de = "Manchen ist Gold lieber als ein Lächeln.",
    .it = "C'è chi preferisce l'oro a un sorriso.",
    .ru = "Кое-кому золото милее улыбки.",
};

// "That hole" takes for granted that the player knows it, whereas AHoleInTheWall says "a hole" and
// can stand on its own. What lies behind is not described.
constexpr Text SomebodyShouldCleanUp = {
    .es = "Detrás de ese agujero alguien debería hacer limpieza.",
    .en = "Behind that hole, somebody should do some cleaning.",
    .pt = "Atrás daquele buraco alguém devia fazer uma limpeza.",
    .fr = "Derrière ce trou, quelqu'un devrait faire le ménage.",
    .de = "Hinter dem Loch sollte mal jemand sauber machen.",
    .it = "Dietro quel buco qualcuno dovrebbe fare pulizia.",
    .ru = "За той дырой кому-то не мешало бы прибраться.",
};

// Holds only while Mumu is short of the right spot. It praises how near she is, so the player
// knows to move her further and not to start over.
constexpr Text NotCloseEnough = {
    .es = "Mumu está cerca, pero no lo suficiente.",
    .en = "Mumu is close, but not close enough.",
    .pt = "Mumu está perto, mas não o bastante.",
    .fr = "Mumu est tout près, mais pas encore assez.",
    .de = "Mumu ist nah dran, aber nicht nah genug.",
    .it = "Mumù è vicina, ma non abbastanza.",
    .ru = "Муму близко, но недостаточно.",
};

// Mumu is grammatically female: Spanish, Portuguese and French mark it in the adjective here, and
// Russian does in SheHangsOnAWire. Italian writes the name with an accent, Mumù, each time.
constexpr Text MumuLooksTired = {
    .es = "Mumu se ve cansada.",
    .en = "Mumu looks tired.",
    .pt = "Mumu parece cansada.",
    .fr = "Mumu a l'air fatiguée.",
    .de = "Mumu sieht müde aus.",
    .it = "Mumù ha l'aria stanca.",
    .ru = "У Муму усталый вид.",
};

// Names a kind of thing, not one particular piece. The Russian form here is a genitive; the plain
// name would be "Рейк", so don't copy it from this line.
constexpr Text RakeLovesWhatGlitters = {
    .es = "Rake tiene debilidad por las joyas.",
    .en = "Rake has a weakness for jewellery.",
    .pt = "Rake tem um fraco por joias.",
    .fr = "Rake a un faible pour les bijoux.",
    .de = "Rake hat eine Schwäche für Schmuck.",
    .it = "Rake ha un debole per i gioielli.",
    .ru = "У Рейка слабость к украшениям.",
};

// Names neither person nor place, so without the ring on the map it tells the player nothing about
// where to go.
constexpr Text TheRightMoment = {
    .es = "Todo depende del momento justo.",
    .en = "It all comes down to the right moment.",
    .pt = "Tudo depende do momento certo.",
    .fr = "Tout est une question de moment.",
    .de = "Es kommt auf den richtigen Moment an.",
    .it = "Tutto sta nel momento giusto.",
    .ru = "Главное — выбрать момент.",
};

// Suggests light without mentioning it. In Russian, "она" means the darkness and not Lavender;
// both are feminine, so reordering the two sentences could change who is meant.
constexpr Text SheLikesItDark = {
    .es = "A Lavender le gusta la oscuridad. A ti no tiene por qué gustarte.",
    .en = "Lavender likes it dark. You don't have to.",
    .pt = "Lavender gosta do escuro. Você não precisa gostar.",
    .fr = "Lavender aime le noir. Rien ne t'oblige à faire pareil.",
    .de = "Lavender mag es dunkel. Du musst das nicht mögen.",
    .it = "A Lavender piace il buio. A te non deve piacere per forza.",
    .ru = "Лавендер любит темноту. Тебе она ни к чему.",
};

// Claims that exactly one thing is missing. It is therefore wrong both before the spotlight is
// otherwise complete and after it has energy.
constexpr Text AllButEnergy = {
    .es = "El reflector lo tiene todo, menos energía.",
    .en = "The spotlight has everything except energy.",
    .pt = "O refletor tem tudo, menos energia.",
    .fr = "Le projecteur a tout, sauf de l'énergie.",
    .de = "Der Scheinwerfer hat alles, nur keine Energie.",
    .it = "Il riflettore ha tutto, tranne l'energia.",
    .ru = "У прожектора есть всё, кроме энергии.",
};

// Plays on two kinds of contact, between people and between wires. Russian uses its word for a
// connection, which works both ways as well. "Yet" makes the line true only until the two are
// joined.
constexpr Text TheyShouldBeInTouch = {
    .es = "Ahí hay dos cosas que aún no están en contacto.",
    .en = "Two things there aren't in touch yet.",
    .pt = "Duas coisas ainda não entraram em contato.",
    .fr = "Deux choses n'ont pas encore pris contact.",
    .de = "Zwei Dingen fehlt noch der Kontakt.",
    .it = "Lì ci sono due cose che non sono ancora in contatto.",
    .ru = "Двум вещам не хватает связи.",
};

// Assumes that the light is already shining, so for the same lamp it can't be true together with
// AllButEnergy. Only the direction is wrong.
constexpr Text TheLightMissesIt = {
    .es = "La luz es preciosa, pero apunta a otro lado.",
    .en = "The light is lovely, but it's pointing the wrong way.",
    .pt = "A luz é linda, mas aponta para o lado errado.",
    .fr = "La lumière est superbe, mais elle vise à côté.",
    .de = "Schönes Licht. Es scheint nur in die falsche Richtung.",
    .it = "La luce è bellissima, ma punta altrove.",
    .ru = "Свет прекрасный, только светит не туда.",
};

// The counterpart of TheLightMissesIt: here the light falls on the right spot. "What you're after"
// avoids naming the thing.
constexpr Text ItLiesInTheLight = {
    .es = "Lo que buscas está a plena luz.",
    .en = "What you're after lies in full light.",
    .pt = "O que você procura está em plena luz.",
    .fr = "Ce que tu cherches est en pleine lumière.",
    .de = "Was du suchst, liegt im hellen Licht.",
    .it = "Quello che cerchi è in piena luce.",
    .ru = "То, что тебе нужно, лежит на свету.",
};

// "Still" means that the errand inside is done and only the way back is left. Darkness is named as
// the obstacle, but not what helps against it.
constexpr Text ItIsDarkOnTheWayOut = {
    .es = "Todavía hay que salir, y por ahí está oscuro.",
    .en = "You still have to get out, and it's dark that way.",
    .pt = "Ainda é preciso sair, e por ali está escuro.",
    .fr = "Il faut encore sortir, et par là il fait noir.",
    .de = "Hinaus musst du auch noch, und dort ist es dunkel.",
    .it = "Bisogna ancora uscire, e da quella parte è buio.",
    .ru = "Надо ещё выбраться, а там темно.",
};

// Gives the reason quite openly, so it is false from the moment the computer is plugged in.
// ItWouldLikeToRead describes the state after that.
constexpr Text ItIsNotLazy = {
    .es = "Esa computadora no es perezosa. Solo está desenchufada.",
    .en = "That computer isn't lazy. It just isn't plugged in.",
    .pt = "Esse computador não é preguiçoso. Só está fora da tomada.",
    .fr = "Cet ordinateur n'est pas paresseux. Il n'est pas branché, voilà tout.",
    .de = "Der Computer ist nicht faul. Er ist nur nicht angeschlossen.",
    .it = "Quel computer non è pigro. È solo staccato dalla presa.",
    .ru = "Этот компьютер не ленится. Он просто не подключён.",
};

// Awake means running, bored means that it has nothing to do. Reading is mentioned only in the
// constant's name; putting it in the text would tell the player what to do.
constexpr Text ItWouldLikeToRead = {
    .es = "La computadora está despierta y se aburre.",
    .en = "The computer is awake, and bored.",
    .pt = "O computador está acordado e entediado.",
    .fr = "L'ordinateur est réveillé, et il s'ennuie.",
    .de = "Der Computer ist wach und langweilt sich.",
    .it = "Il computer è sveglio e si annoia.",
    .ru = "Компьютер проснулся и скучает.",
};

// Describes the person by his winning. TheChampionMissesSomebody calls him a champion, so the idea
// of winning has to survive in each translation for the two to be connected.
constexpr Text HeKnowsAboutViruses = {
    .es = "Alguien que siempre gana sabe mucho de virus.",
    .en = "Somebody who always wins knows a lot about viruses.",
    .pt = "Alguém que sempre ganha entende muito de vírus.",
    .fr = "Quelqu'un qui gagne toujours s'y connaît en virus.",
    .de = "Jemand, der immer gewinnt, kennt sich mit Viren aus.",
    .it = "Uno che vince sempre se ne intende di virus.",
    .ru = "Тот, кто всегда побеждает, знает толк в вирусах.",
};

// Size and fur take the place of the species. In French, "il" is impersonal and doesn't refer to
// the champion, who is the one missing somebody.
constexpr Text TheChampionMissesSomebody = {
    .es = "El campeón extraña a alguien pequeño y peludo.",
    .en = "The champion misses somebody small and furry.",
    .pt = "O campeão sente falta de alguém pequeno e peludo.",
    .fr = "Il manque au champion quelqu'un de petit et de poilu.",
    .de = "Dem Sieger fehlt jemand Kleines mit viel Fell.",
    .it = "Al campione manca qualcuno di piccolo e peloso.",
    .ru = "Чемпион скучает по кому-то маленькому и пушистому.",
};

// The order is the message: protection first, then the virus. Vaccination is a figure of speech,
// since the lines around it are about a computer.
constexpr Text VaccinationComesFirst = {
    .es = "Antes de conocer un virus conviene vacunarse.",
    .en = "Before meeting a virus, one gets vaccinated.",
    .pt = "Antes de conhecer um vírus, é bom se vacinar.",
    .fr = "Avant de rencontrer un virus, on se fait vacciner.",
    .de = "Bevor man einen Virus trifft, lässt man sich impfen.",
    .it = "Prima di incontrare un virus conviene vaccinarsi.",
    .ru = "Перед встречей с вирусом делают прививку.",
};

// "Now" withdraws the warning in VaccinationComesFirst. Shown before the vaccination, it would
// tell the player the opposite of that line.
constexpr Text NowItIsSafe = {
    .es = "Ahora la computadora puede leer cualquier cosa.",
    .en = "Now the computer can read whatever you like.",
    .pt = "Agora o computador pode ler qualquer coisa.",
    .fr = "Maintenant, l'ordinateur peut tout lire.",
    .de = "Jetzt darf der Computer alles lesen.",
    .it = "Adesso il computer può leggere di tutto.",
    .ru = "Теперь компьютеру можно читать что угодно.",
};

// The numbers are part of the text: with a third file, all seven languages would need changing.
// Which of the two helps is not said.
constexpr Text OneOfTheTwoHelps = {
    .es = "Hay dos archivos. Solo uno te ayuda.",
    .en = "There are two files. Only one of them helps.",
    .pt = "Há dois arquivos. Só um deles ajuda.",
    .fr = "Il y a deux fichiers. Un seul peut t'aider.",
    .de = "Es gibt zwei Dateien. Nur eine hilft dir.",
    .it = "Ci sono due file. Solo uno ti aiuta.",
    .ru = "Там два файла. Поможет только один.",
};

// The digits themselves must not be written here, as that would give away the answer. The door is
// said to want to see them, which hints at showing and not telling.
constexpr Text ADoorWantsTheDigits = {
    .es = "Hay una puerta que quiere ver ciertas cifras.",
    .en = "There's a door that would like to see certain digits.",
    .pt = "Há uma porta que quer ver certos números.",
    .fr = "Il y a une porte qui aimerait voir certains chiffres.",
    .de = "Da ist eine Tür, die gern gewisse Ziffern sähe.",
    .it = "C'è una porta che vorrebbe vedere certe cifre.",
    .ru = "Одна дверь хотела бы увидеть кое-какие цифры.",
};

// "Next door" is counted from the ringed place on the map, not from where the player stands. The
// Portuguese "cara lavada" is an idiom for a face without make-up.
constexpr Text NoBareFaces = {
    .es = "Ahí al lado no les gustan las caras descubiertas.",
    .en = "Next door they don't care for bare faces.",
    .pt = "Ali ao lado não gostam de cara lavada.",
    .fr = "À côté, on n'aime pas les visages découverts.",
    .de = "Nebenan mag man keine unbedeckten Gesichter.",
    .it = "Lì accanto non amano le facce scoperte.",
    .ru = "По соседству не любят открытых лиц.",
};

// In English and German, having one's hands full can mean being busy or really holding something.
// Russian declines both parts of the name, so the plain form is "Скалл Гай".
constexpr Text HisHandsAreFull = {
    .es = "Skull Guy tiene las manos ocupadas.",
    .en = "Skull Guy has his hands full.",
    .pt = "Skull Guy está com as mãos ocupadas.",
    .fr = "Skull Guy a les mains prises.",
    .de = "Skull Guy hat die Hände voll.",
    .it = "Skull Guy ha le mani occupate.",
    .ru = "У Скалла Гая заняты руки.",
};

// A mirror comes to mind at once, yet none of the seven texts uses the word. Keep it that way, or
// the nudge becomes the answer.
constexpr Text VainPeopleLookAtThemselves = {
    .es = "Los vanidosos siempre necesitan algo donde mirarse.",
    .en = "Vain people always need something to look into.",
    .pt = "Gente vaidosa vive procurando onde se olhar.",
    .fr = "Les vaniteux cherchent toujours où s'admirer.",
    .de = "Eitle Leute brauchen immer etwas zum Hineinschauen.",
    .it = "Ai vanitosi serve sempre qualcosa in cui guardarsi.",
    .ru = "Тщеславным всегда нужно во что-нибудь смотреться.",
};

// "Too" is there in all seven languages and needs something to refer to: a change of face must
// have come up before, as it does around NoBareFaces.
constexpr Text ANewFace = {
    .es = "A él también le gustaría cambiar de cara.",
    .en = "He'd like a change of face, too.",
    .pt = "Ele também gostaria de trocar de cara.",
    .fr = "Il aimerait bien changer de tête, lui aussi.",
    .de = "Er hätte auch gern mal ein anderes Gesicht.",
    .it = "Anche a lui piacerebbe cambiare faccia.",
    .ru = "Он бы тоже не прочь сменить лицо.",
};

// Promises that the distraction is short. If it ever became permanent, the second sentence would
// be untrue and would hurry the player for nothing.
constexpr Text HeIsNotLooking = {
    .es = "Skull Guy está distraído. No va a durar.",
    .en = "Skull Guy is distracted. It won't last.",
    .pt = "Skull Guy está distraído. Não vai durar.",
    .fr = "Skull Guy est distrait. Ça ne durera pas.",
    .de = "Skull Guy ist abgelenkt. Das bleibt nicht so.",
    .it = "Skull Guy è distratto. Non durerà.",
    .ru = "Скалл Гай отвлёкся. Это ненадолго.",
};

// Who is posing and what his face lacks both stay open; snow and pose are enough to recognise him
// by. English, Portuguese, French, German and Italian need two sentences where Spanish makes do
// with one.
constexpr Text SomebodyFreezesInAPose = {
    .es = "Alguien posa en la nieve y le falta algo en la cara.",
    .en = "Somebody is posing in the snow. His face lacks something.",
    .pt = "Alguém está posando na neve. Falta alguma coisa no rosto dele.",
    .fr = "Quelqu'un pose dans la neige. Il manque quelque chose à son visage.",
    .de = "Da posiert jemand im Schnee. Seinem Gesicht fehlt etwas.",
    .it = "Qualcuno è in posa nella neve. Al suo viso manca qualcosa.",
    .ru = "Кто-то позирует на снегу. Его лицу чего-то не хватает.",
};

// Two questions in place of a statement: the doubt falls on the arms, not on the sword. French has
// a space before its question marks and Spanish an opening mark, and neither is a typing error.
constexpr Text NotWithThoseArms = {
    .es = "¿Sacar una espada? ¿Con esos brazos?",
    .en = "Pull a sword? With those arms?",
    .pt = "Tirar uma espada? Com esses braços?",
    .fr = "Arracher une épée ? Avec ces bras-là ?",
    .de = "Ein Schwert herausziehen? Mit den Armen?",
    .it = "Estrarre una spada? Con quelle braccia?",
    .ru = "Вытащить меч? Этими руками?",
};

// Answers NotWithThoseArms, which no longer holds from here on. The sword isn't mentioned again,
// so the player has to remember what the arms were for.
constexpr Text NowTheArmsAreRight = {
    .es = "Los brazos ya están. Ahora a usarlos.",
    .en = "The arms are ready. Now use them.",
    .pt = "Os braços já estão prontos. Agora é usar.",
    .fr = "Les bras sont prêts. Il faut s'en servir, maintenant.",
    .de = "Die Arme hast du. Jetzt brauchst du sie.",
    .it = "Le braccia ci sono. Adesso usale.",
    .ru = "Руки уже есть. Теперь пусти их в дело.",
};

// Says why the player can't get in, then what sort of helper could. The comparison with the
// player's size is the whole clue; the helper is not named.
constexpr Text SomebodySmallerFits = {
    .es = "Por esa ventanita no cabes. Alguien más pequeño, sí.",
    .en = "You won't fit through that tiny window. Somebody smaller would.",
    .pt = "Por essa janelinha você não passa. Alguém menor passa.",
    .fr = "Par cette petite fenêtre, tu ne passes pas. Quelqu'un de plus petit, si.",
    .de = "Durch das Fensterchen passt du nicht. Jemand Kleineres schon.",
    .it = "Da quella finestrella non passi. Qualcuno di più piccolo sì.",
    .ru = "В это окошко тебе не пролезть. А кому-то поменьше — запросто.",
};

// True only after somebody has been sent in. Russian says that somebody is inside at your request,
// since "you sent" in the past tense would have to give the player a gender.
constexpr Text HowIsTheFoxDoing = {
    .es = "Mandaste a alguien adentro. ¿Cómo le irá?",
    .en = "You've sent somebody in. How is he getting on?",
    .pt = "Você mandou alguém lá para dentro. Como será que ele está?",
    .fr = "Tu as envoyé quelqu'un là-dedans. Comment s'en sort-il ?",
    .de = "Du hast jemanden hineingeschickt. Wie es ihm wohl geht?",
    .it = "Hai mandato dentro qualcuno. Chissà come se la cava.",
    .ru = "Внутри сейчас кое-кто по твоей просьбе. Как он там?",
};

// The word for fox is feminine in Portuguese, Italian and Russian and masculine in Spanish, French
// and German. The "he" in HowIsTheFoxDoing belongs to "somebody" there, so don't carry pronouns
// from one line to the other.
constexpr Text TheFoxWaitsForOrders = {
    .es = "El zorro espera órdenes.",
    .en = "The fox is waiting for orders.",
    .pt = "A raposa está esperando ordens.",
    .fr = "Le renard attend tes ordres.",
    .de = "Der Fuchs wartet auf Befehle.",
    .it = "La volpe aspetta ordini.",
    .ru = "Лиса ждёт приказов.",
};

// The ring shows the building and the text adds the spot inside it. "What you need" stands in for
// the thing itself.
constexpr Text ItIsAtTheFarEnd = {
    .es = "Lo que necesitas está al fondo de la capilla.",
    .en = "What you need is at the far end of the chapel.",
    .pt = "O que você precisa está no fundo da capela.",
    .fr = "Ce qu'il te faut est tout au fond de la chapelle.",
    .de = "Was du brauchst, steht ganz hinten in der Kapelle.",
    .it = "Quello che ti serve è in fondo alla cappella.",
    .ru = "То, что тебе нужно, в дальнем конце часовни.",
};

// Says that a name is wanted, but not which. YouKnowHisSecret and HeTalksTooMuch mention Zalgo by
// name; this line must not.
constexpr Text SomebodyAsksForHisName = {
    .es = "Detrás del portón alguien quiere que lo llamen por su nombre.",
    .en = "Behind the gate, somebody wants to be called by his name.",
    .pt = "Atrás do portão alguém quer ser chamado pelo nome.",
    .fr = "Derrière la porte, quelqu'un veut qu'on l'appelle par son nom.",
    .de = "Hinter dem Tor will jemand beim Namen genannt werden.",
    .it = "Dietro il portone qualcuno vuole essere chiamato per nome.",
    .ru = "За воротами кто-то хочет, чтобы его назвали по имени.",
};

// Uses the same word for the champion as TheChampionMissesSomebody in each language, so that the
// player thinks of the same person. Change both together.
constexpr Text SomebodyKnowsTheName = {
    .es = "Hay un campeón que sabe mucho, también de nombres.",
    .en = "There's a champion who knows a lot, including names.",
    .pt = "Há um campeão que sabe muita coisa, até nomes.",
    .fr = "Un certain champion sait beaucoup de choses, même des noms.",
    .de = "Ein gewisser Sieger weiß viel, auch Namen.",
    .it = "C'è un campione che la sa lunga, anche sui nomi.",
    .ru = "Один чемпион знает многое, и имена тоже.",
};

// Makes sense only after the player has learned the secret, and doesn't repeat it. The present
// tense also spares Russian a past form that would show the player's gender.
constexpr Text YouKnowHisSecret = {
    .es = "Ahora sabes algo que Zalgo prefiere callar.",
    .en = "Now you know something that Zalgo prefers to hide.",
    .pt = "Agora você sabe uma coisa que Zalgo prefere esconder.",
    .fr = "Tu sais maintenant une chose que Zalgo préfère taire.",
    .de = "Du weißt jetzt etwas, das Zalgo lieber verschweigt.",
    .it = "Adesso sai una cosa che Zalgo preferisce tacere.",
    .ru = "Теперь ты знаешь то, что Залго предпочёл бы скрыть.",
};

// Encourages the player to listen and act on it, without saying how. The "s" in the French
// "Profites-en" is correct before "en", although the plain imperative has none.
constexpr Text HeTalksTooMuch = {
    .es = "Zalgo habla mucho. Aprovecha.",
    .en = "Zalgo talks a lot. Make use of it.",
    .pt = "Zalgo fala muito. Aproveite.",
    .fr = "Zalgo parle beaucoup. Profites-en.",
    .de = "Zalgo redet gern. Nutze das aus.",
    .it = "Zalgo parla molto. Approfittane.",
    .ru = "Залго много болтает. Воспользуйся этим.",
};

// The total is written out as a word in all seven languages, so a different number of notes means
// seven changes. "Again" suits a player who believes the set is complete. Italian calls them
// pages.
constexpr Text EightWereCounted = {
    .es = "Son ocho notas. Cuéntalas otra vez.",
    .en = "There are eight notes. Count yours again.",
    .pt = "São oito notas. Conte as suas de novo.",
    .fr = "Il y a huit notes. Recompte les tiennes.",
    .de = "Es sind acht Notizen. Zähl deine noch einmal.",
    .it = "Le pagine sono otto. Conta di nuovo le tue.",
    .ru = "Записок восемь. Пересчитай свои.",
};
