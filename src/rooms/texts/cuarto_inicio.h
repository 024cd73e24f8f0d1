/*
 * Supplies the words of the opening scene: Wendral's remarks on the room he wakes in, Corvask's
 * speech to him, and the names of two objects. Read in order, Corvask's constants form one speech
 * that runs from greeting through motive and rules to a final challenge, and several of them make
 * sense only after the one before. Some of Wendral's lines are cues for it: his question about who
 * is speaking is met by the introduction, and his warning by the claim to know everything. The
 * number of notes, the list of powers and the last guest each recur in more than one entry, so a
 * change to one has to be carried through the others.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text WhereAmI = {
    .es = "¿Dónde estoy? ¿Y por qué? Yo no reservé esta habitación.",
    .en = "Where am I? And why? I never booked this room.",
    .pt = "Onde estou? E por quê? Eu não reservei este quarto.",
    .fr = "Où suis-je ? Et pourquoi ? Je n'ai jamais réservé cette chambre.",
    .de = "Wo bin ich? Und warum? Dieses Zimmer habe ich nicht gebucht.",
    .it = "Dove sono? E perché? Io questa camera non l'ho prenotata.",
    .ru = "Где я? И почему? Этот номер я не бронировал.",
};

// The count must agree with FindEightNotes and WithAllEight. It is written as a word, and changing
// it can change the grammar too: Russian has "восемь записок", but three would need "три записки".
// Italian calls the notes "pagine" here and in FindEightNotes, so both should keep the same noun.
constexpr Text EightNotesAndOut = {
    .es = "Ocho notas y me largo de aquí. ¿Cuántos rincones puede tener un laberinto?",
    .en = "Eight notes, and I'm out of here. How many corners can a maze have?",
    .pt = "Oito notas e eu caio fora daqui. Quantos cantos pode ter um labirinto?",
    .fr = "Huit notes, et je file d'ici. Combien de recoins peut bien avoir un labyrinthe ?",
    .de = "Acht Notizen, und ich bin hier weg. Wie viele Ecken kann ein Labyrinth schon haben?",
    .it = "Otto pagine e me ne vado da qui. Quanti angoli potrà mai avere un labirinto?",
    .ru = "Восемь записок — и меня здесь нет. Сколько закоулков может быть в лабиринте?",
};

// A threat that IKnowEverything turns round: Corvask replies that he knows Wendral well, and that
// it is Wendral who doesn't know himself. If this line is reworded so that it no longer speaks of
// knowing someone, that reply loses its target.
constexpr Text YouDontKnowMe = {
    .es = "No sabes con quién te estás metiendo.",
    .en = "You don't know who you're dealing with.",
    .pt = "Você não sabe com quem está se metendo.",
    .fr = "Tu ne sais pas à qui tu as affaire.",
    .de = "Du weißt nicht, mit wem du dich anlegst.",
    .it = "Non sai con chi hai a che fare.",
    .ru = "Ты не знаешь, с кем связался.",
};

// Opens by breaking off ("Wait a moment"), so it needs something just before it that tried to
// frighten him. NotThisTime works as the answer, denying the "always" in this line.
constexpr Text ScaringIsMyJob = {
    .es = "Un momento. ¡Aquí el que asusta siempre soy yo!",
    .en = "Wait a moment. I'm the one who always does the scaring!",
    .pt = "Um momento. Quem assusta aqui sempre fui eu!",
    .fr = "Une minute. C'est toujours moi qui fais peur !",
    .de = "Moment mal. Fürs Erschrecken bin hier immer noch ich zuständig!",
    .it = "Un momento. Qui a spaventare sono sempre io!",
    .ru = "Минуточку. Пугать — это по моей части!",
};

// The question has to come before MyNameIsCorvask. HelloWendral greets him without giving a name,
// so it still makes sense after the greeting, but not once the introduction has been made.
constexpr Text WhoAreYou = {
    .es = "¿Quién eres?",
    .en = "Who are you?",
    .pt = "Quem é você?",
    .fr = "Qui es-tu ?",
    .de = "Wer bist du?",
    .it = "Chi sei?",
    .ru = "Кто ты?",
};

// Hints at the guest's condition without stating it; the long wait for room service carries the
// joke. TheLastGuestWouldCatchHisDeath speaks of the same guest in the same words, so a new term
// here has to be changed there as well, language by language.
constexpr Text TheLastGuest = {
    .es = "El último huésped. Sigue esperando el servicio a la habitación. Yo mejor no pido nada.",
    .en = "The last guest. Still waiting for room service. I'd rather not order.",
    .pt = "O último hóspede. Ainda espera o serviço de quarto. Acho melhor eu não pedir nada.",
    .fr = "Le dernier client. Il attend toujours le service d'étage. Je ne commanderai rien.",
    .de = "Der letzte Gast. Er wartet immer noch auf den Zimmerservice. Ich bestelle lieber nichts.",
    .it = "L'ultimo ospite. Aspetta ancora il servizio in camera. Io non ordino niente.",
    .ru = "Последний постоялец. Всё ещё ждёт обслуживания в номер. Я, пожалуй, ничего не закажу.",
};

// Says "somebody" and no more, so it gives away neither who lives there nor what it looks like.
// The complaint about "my room" is the joke, and it goes with WhereAmI, where he insists that he
// never booked one.
constexpr Text SomebodyLivesInThere = {
    .es = "Ahí dentro vive alguien. Y yo que iba a quejarme de mi habitación.",
    .en = "Somebody lives in there. And I was about to complain about my room.",
    .pt = "Tem alguém morando aí. E eu que ia reclamar do meu quarto.",
    .fr = "Quelqu'un habite là-dedans. Et moi qui allais me plaindre de ma chambre.",
    .de = "Da drin wohnt jemand. Und ich wollte mich gerade über mein Zimmer beschweren.",
    .it = "Là dentro ci vive qualcuno. E io che volevo lamentarmi della mia camera.",
    .ru = "Там кто-то живёт. А я уже собирался пожаловаться на свой номер.",
};

// Describes two details of the view, the bars and the skull in place of the moon. Both have to be
// visible for the line to hold, so a change to either in the picture means new wording in seven
// languages.
constexpr Text TheViewIsToMyTaste = {
    .es = "Barrotes, y una calavera por luna. Al menos la vista es de mi gusto.",
    .en = "Bars, and a skull for a moon. At least the view is to my taste.",
    .pt = "Grades, e uma caveira no lugar da lua. Pelo menos a vista é do meu gosto.",
    .fr = "Des barreaux, et un crâne en guise de lune. Au moins, la vue est à mon goût.",
    .de = "Gitter, und ein Totenkopf als Mond. Wenigstens die Aussicht ist nach meinem Geschmack.",
    .it = "Sbarre, e un teschio al posto della luna. Almeno la vista è di mio gusto.",
    .ru = "Решётка, а вместо луны череп. Хотя бы вид в моём вкусе.",
};

// Tells the player that the marks are a count of nights, while the joke treats them as a hotel
// bill. No number is given, so the line stays true however many marks are drawn.
constexpr Text SomebodyCountedTheNights = {
    .es = "Alguien contó las noches. Espero que no se las hayan cobrado todas.",
    .en = "Somebody counted the nights. I hope he wasn't charged for all of them.",
    .pt = "Alguém contou as noites. Tomara que não tenham cobrado todas.",
    .fr = "Quelqu'un a compté les nuits. J'espère qu'on ne les lui a pas toutes facturées.",
    .de = "Jemand hat die Nächte gezählt. Hoffentlich musste er nicht alle bezahlen.",
    .it = "Qualcuno ha contato le notti. Spero che non gliele abbiano fatte pagare tutte.",
    .ru = "Кто-то считал ночи. Надеюсь, платить пришлось не за все.",
};

// Takes the chains as a guard against theft and leaves the grimmer reading to the player. English,
// French, German and Russian speak of guests in the plural; Spanish, Portuguese and Italian of one
// guest.
constexpr Text WhoStealsBeds = {
    .es = "Una cama con cadenas. ¿Qué clase de huésped se roba una cama?",
    .en = "A bed on chains. What sort of guests steal a bed?",
    .pt = "Uma cama acorrentada. Que tipo de hóspede rouba uma cama?",
    .fr = "Un lit enchaîné. Quel genre de clients vole un lit ?",
    .de = "Ein Bett an Ketten. Was sind das für Gäste, die Betten stehlen?",
    .it = "Un letto incatenato. Che razza di ospite ruba un letto?",
    .ru = "Кровать на цепи. Что за постояльцы крадут кровати?",
};

// "Warmth" is meant twice, for the fire and for the host's manner, so a translation needs a word
// or turn of phrase that suits both. The host is not named, which lets the line stand even before
// MyNameIsCorvask has been heard.
constexpr Text AFireWithoutWarmth = {
    .es = "Un fuego sin nada de calidez. Igual que el anfitrión.",
    .en = "A fire without any warmth. Like our host.",
    .pt = "Um fogo que não aquece ninguém. Igual ao anfitrião.",
    .fr = "Un feu sans la moindre chaleur. Comme notre hôte.",
    .de = "Ein Feuer ohne jede Wärme. Ganz wie der Gastgeber.",
    .it = "Un fuoco senza alcun calore. Come il padrone di casa.",
    .ru = "Огонь есть, а тепла нет. Весь в хозяина.",
};

// Refuses the idea of putting the fire out at all, and repeats it as a question so the player sees
// what was understood. It leans on TheLastGuest: without that guest in the room, the reason given
// would make no sense. OnlySmallFlamesGoOut refuses something narrower, the blowing.
constexpr Text TheLastGuestWouldCatchHisDeath = {
    .es = "¿Apagarlo? El último huésped se moriría de frío.",
    .en = "Put it out? The last guest would catch his death of cold.",
    .pt = "Apagar? O último hóspede ia morrer de frio.",
    .fr = "L'éteindre ? Le dernier client attraperait la mort.",
    .de = "Löschen? Der letzte Gast würde sich den Tod holen.",
    .it = "Spegnerlo? L'ultimo ospite morirebbe di freddo.",
    .ru = "Потушить? Последний постоялец замёрзнет насмерть.",
};

// Explains why blowing fails here and gives the rule that helps elsewhere: a small flame can be
// blown out, a big fire only grows. The second sentence is the hint, so it must stay general and
// not speak of this fire again.
constexpr Text OnlySmallFlamesGoOut = {
    .es = "Un fuego así solo crecería. Soplando se apagan las llamas chiquitas.",
    .en = "It would only make this one bigger. Blowing puts out small flames.",
    .pt = "Este fogo só iria crescer. Soprando se apagam as chamas pequenas.",
    .fr = "Ce feu-là ne ferait que grandir. On ne souffle que les petites flammes.",
    .de = "Das hier würde davon nur größer. Auspusten kann man kleine Flammen.",
    .it = "Questo crescerebbe soltanto. Soffiando si spengono le fiammelle.",
    .ru = "Этот огонь только разгорится. Задуть можно огонёк поменьше.",
};

// --- Corvask

constexpr Text HelloWendral = {
    .es = "¡Wendral Guy! Por fin despiertas. Bienvenido a mi casa de muñecas.",
    .en = "Wendral Guy! Awake at last. Welcome to my doll's house.",
    .pt = "Wendral Guy! Acordou, finalmente. Bem-vindo à minha casa de bonecas.",
    .fr = "Wendral Guy ! Enfin réveillé. Bienvenue dans ma maison de poupées.",
    .de = "Wendral Guy! Endlich wach. Willkommen in meinem Puppenhaus.",
    .it = "Wendral Guy! Finalmente sveglio. Benvenuto nella mia casa di bambole.",
    .ru = "Уэндрал Гай! Наконец-то проснулся. Добро пожаловать в мой кукольный дом.",
};

// Picks up YouDontKnowMe and reverses it, so it reads best straight after that line. The name is
// part of the string, in Cyrillic for Russian, and is spelled the same way as in HelloWendral.
constexpr Text IKnowEverything = {
    .es = "Lo sé todo de ti, mi querido Wendral Guy. Eres tú el que no sabe quién es.",
    .en = "I know everything about you, my dear Wendral Guy. You're the one who doesn't know who you are.",
    .pt = "Sei tudo sobre você, meu caro Wendral Guy. É você que não sabe quem é.",
    .fr = "Je sais tout de toi, mon cher Wendral Guy. C'est toi qui ne sais pas qui tu es.",
    .de = "Ich weiß alles über dich, mein lieber Wendral Guy. Der Einzige, der nicht weiß, wer du bist, bist du.",
    .it = "So tutto di te, mio caro Wendral Guy. Sei tu che non sai chi sei.",
    .ru = "Я знаю о тебе всё, мой дорогой Уэндрал Гай. Это ты не знаешь, кто ты такой.",
};

// Has no subject or verb of its own and takes its meaning from whatever was said just before.
// After ScaringIsMyJob it means that this time somebody else does the scaring; on its own it says
// nothing.
constexpr Text NotThisTime = {
    .es = "Esta vez no.",
    .en = "Not this time.",
    .pt = "Desta vez, não.",
    .fr = "Pas cette fois.",
    .de = "Diesmal nicht.",
    .it = "Stavolta no.",
    .ru = "Не в этот раз.",
};

// The one line in this header where Corvask's name is spoken, so a player who misses it won't
// learn it from the rest of the speech. Russian writes it in Cyrillic. The praise at the end
// prepares the denial in IAmNotJealous.
constexpr Text MyNameIsCorvask = {
    .es = "Me llamo Corvask. He visto lo famoso que eres en internet: toda una leyenda.",
    .en = "My name is Corvask. I've seen how popular you are on the internet. A legend!",
    .pt = "Meu nome é Corvask. Vi como você é famoso na internet: uma lenda!",
    .fr = "Je m'appelle Corvask. J'ai vu comme tu es célèbre sur internet : une légende !",
    .de = "Ich heiße Corvask. Ich habe gesehen, wie beliebt du im Internet bist: eine Legende!",
    .it = "Mi chiamo Corvask. Ho visto quanto sei famoso su internet: una leggenda!",
    .ru = "Меня зовут Корваск. Я видел, как ты популярен в интернете. Легенда!",
};

// Denies something nobody has accused him of, which works only right after he has admired
// Wendral's fame. Spanish, English and French speak of jealousy; Portuguese, German, Italian and
// Russian use their words for envy.
constexpr Text IAmNotJealous = {
    .es = "No estoy celoso. Para nada.",
    .en = "I'm not jealous. Not at all.",
    .pt = "Não é inveja. Nem um pouco.",
    .fr = "Je ne suis pas jaloux. Pas du tout.",
    .de = "Ich bin nicht neidisch. Kein bisschen.",
    .it = "Non sono invidioso. Per niente.",
    .ru = "Я не завидую. Ни капельки.",
};

constexpr Text IStudiedYou = {
    .es = "¿Mereces tanta fama y tanto miedo? Te estudié.",
    .en = "Do you deserve that fame and all that fear? I studied you.",
    .pt = "Você merece tanta fama e tanto medo? Estudei você.",
    .fr = "Mérites-tu cette gloire et toute cette peur ? Je t'ai étudié.",
    .de = "Hast du so viel Ruhm und so viel Furcht verdient? Ich habe dich studiert.",
    .it = "Meriti tanta fama e tanta paura? Ti ho studiato.",
    .ru = "Заслуженно ли тебя славят и боятся? Я изучил тебя.",
};

constexpr Text TooManyAdvantages = {
    .es = "Conté demasiadas ventajas: teletransporte, tentáculos, brazos largos, traje elegante, rostro misterioso...",
    .en = "I counted too many advantages: teleporting, tentacles, long arms, an elegant suit, a mysterious face...",
    .pt = "Contei vantagens demais: teletransporte, tentáculos, braços longos, terno elegante, rosto misterioso...",
    .fr = "Trop d'avantages : téléportation, tentacules, longs bras, costume élégant, visage mystérieux...",
    .de = "Zu viele Vorteile: Teleportieren, Tentakel, lange Arme, eleganter Anzug, geheimnisvolles Gesicht ...",
    .it = "Troppi vantaggi: teletrasporto, tentacoli, braccia lunghe, abito elegante, volto misterioso...",
    .ru = "Слишком много преимуществ: телепортация, щупальца, длинные руки, элегантный костюм, загадочное лицо...",
};

// Begins with "so" because it is the result of the list in TooManyAdvantages, and it should follow
// that line. It also tells the player why Wendral can't teleport or reach far in the game.
// ThenYouAreFree promises the powers back, so the two must agree on what was lost.
constexpr Text ITookThemAway = {
    .es = "Así que te quité los tentáculos, los brazos largos y el teletransporte.",
    .en = "So I took away your tentacles, your long arms and your power to teleport.",
    .pt = "Então tirei seus tentáculos, seus braços longos e seu teletransporte.",
    .fr = "Alors je t'ai pris tes tentacules, tes longs bras et ta téléportation.",
    .de = "Also habe ich dir die Tentakel, die langen Arme und das Teleportieren weggenommen.",
    .it = "Così ti ho tolto i tentacoli, le braccia lunghe e il teletrasporto.",
    .ru = "Поэтому я забрал твои щупальца, длинные руки и телепортацию.",
};

// Draws the consequence of the lost powers and is the first of Corvask's lines to call this a
// game. FindEightNotes relies on that when it speaks of the goal of the game. "Victims" also
// prepares the reversal in NowYouAreTheKidnapped.
constexpr Text HelplessAsAVictim = {
    .es = "En mi juego estarás tan indefenso como cualquiera de tus víctimas.",
    .en = "In my game you'll be as helpless as any of your victims.",
    .pt = "No meu jogo, você vai estar tão indefeso quanto qualquer uma das suas vítimas.",
    .fr = "Dans mon jeu, tu seras aussi démuni que n'importe laquelle de tes victimes.",
    .de = "In meinem Spiel bist du so hilflos wie jedes deiner Opfer.",
    .it = "Nel mio gioco sarai indifeso come una qualsiasi delle tue vittime.",
    .ru = "В моей игре ты беспомощен, как любая из твоих жертв.",
};

// Sets Wendral's old habits against his present state, so both halves are needed. German ends with
// "now it's your turn" and doesn't repeat the kidnapping, so the point rests on its first
// sentence.
constexpr Text NowYouAreTheKidnapped = {
    .es = "Toda la vida asustando y secuestrando. Ahora el secuestrado eres tú.",
    .en = "All your life you've scared and kidnapped people. Now you're the one who got kidnapped.",
    .pt = "A vida toda assustando e sequestrando. Agora o sequestrado é você.",
    .fr = "Toute ta vie, tu as effrayé et enlevé des gens. Cette fois, c'est toi qu'on enlève.",
    .de = "Dein Leben lang hast du Leute erschreckt und entführt. Jetzt bist du dran.",
    .it = "Per tutta la vita hai spaventato e rapito. Ora il rapito sei tu.",
    .ru = "Всю жизнь ты пугал и похищал. Теперь похитили тебя.",
};

// The command to master his fear comes last in English and German, but first in the other five.
// Anything timed to the closing words would therefore fall on the command in two languages and on
// the maze or its villains in the rest.
constexpr Text MasterYourFear = {
    .es = "Domina tu propio miedo: en este laberinto mortal te esperan los peores villanos del terror.",
    .en = "The worst villains of horror await you in this deadly maze. Master your fear!",
    .pt = "Domine o seu próprio medo: neste labirinto mortal, os piores vilões do terror esperam por você.",
    .fr = "Dompte ta peur : les pires méchants de l'horreur t'attendent dans ce labyrinthe mortel.",
    .de = "In diesem tödlichen Labyrinth warten die schlimmsten Schurken des Grauens. Bezwing deine Angst!",
    .it = "Domina la tua paura: in questo labirinto mortale ti aspettano i peggiori cattivi dell'orrore.",
    .ru = "Победи собственный страх: в этом смертельном лабиринте тебя ждут самые жуткие злодеи.",
};

// States the goal that the player needs to know: eight notes, all in the maze. They are called
// Wendral's own notes, and EightNotesAndOut takes up the same number. Where they are hidden is
// left open on purpose of the sentence, so moving a note needs no change here.
constexpr Text FindEightNotes = {
    .es = "El objetivo del juego: encontrar tus ocho notas, escondidas en algún lugar del laberinto.",
    .en = "The goal of the game: find your eight notes, hidden somewhere in the maze.",
    .pt = "O objetivo do jogo: encontrar suas oito notas, escondidas em algum lugar do labirinto.",
    .fr = "Le but du jeu : retrouver tes huit notes, cachées quelque part dans le labyrinthe.",
    .de = "Das Ziel des Spiels: Finde deine acht Notizen, die irgendwo im Labyrinth versteckt sind.",
    .it = "Lo scopo del gioco: trovare le tue otto pagine, nascoste da qualche parte nel labirinto.",
    .ru = "Цель игры: найти свои восемь записок. Все они спрятаны в лабиринте.",
};

// The condition is the full set; seven notes don't end the game by these rules. Only Spanish
// repeats the word for notes. The other versions say just "all eight" or "the eight", so they need
// FindEightNotes shortly before them to be understood.
constexpr Text WithAllEight = {
    .es = "Con las ocho notas termina el juego: admitiré que tu fama es merecida.",
    .en = "With all eight the game is over: I'll admit that you deserve your fame.",
    .pt = "Com as oito, o jogo acaba: vou admitir que sua fama é merecida.",
    .fr = "Avec les huit, le jeu est fini : j'avouerai que ta gloire est méritée.",
    .de = "Hast du alle acht, ist das Spiel aus: Ich gebe zu, dass du deinen Ruhm verdienst.",
    .it = "Con tutte e otto il gioco finisce: ammetterò che la tua fama è meritata.",
    .ru = "Соберёшь все восемь — игра окончена: я признаю, что слава твоя заслужена.",
};

// Continues the promise of WithAllEight and starts with "and" in each language, so it can't stand
// alone. Russian goes further: its verb has no subject, and the "I" has to be carried over from
// the line before.
constexpr Text ThenYouAreFree = {
    .es = "Y recuperarás tu libertad y tus poderes.",
    .en = "And you'll get back your freedom and your powers.",
    .pt = "E você terá de volta a liberdade e os poderes.",
    .fr = "Et tu retrouveras ta liberté et tes pouvoirs.",
    .de = "Und du bekommst deine Freiheit und deine Kräfte zurück.",
    .it = "E riavrai la libertà e i tuoi poteri.",
    .ru = "И верну тебе свободу и силы.",
};

// What he doubts is not spelled out, so this must come after the goal and the reward. Placed
// earlier, "make it" would refer to nothing.
constexpr Text IDoubtIt = {
    .es = "Para serte sincero, dudo que lo logres.",
    .en = "To be honest, I doubt you'll make it.",
    .pt = "Para ser sincero, duvido que você consiga.",
    .fr = "Pour être honnête, je doute que tu y arrives.",
    .de = "Ehrlich gesagt bezweifle ich, dass du es schaffst.",
    .it = "A essere sincero, dubito che ce la farai.",
    .ru = "Честно говоря, сомневаюсь, что у тебя выйдет.",
};

// The capitals are typed into the strings, Cyrillic included, so the shouting doesn't depend on
// any conversion when the text is shown. A new language has to be entered in capitals too, with
// its own punctuation, such as the Spanish opening mark or the French space before the colon.
constexpr Text MakeYourChoice = {
    .es = "¡GANAR O PERDER: ELIGE!",
    .en = "WIN OR LOSE: MAKE YOUR CHOICE!",
    .pt = "GANHAR OU PERDER: ESCOLHA!",
    .fr = "GAGNER OU PERDRE : CHOISIS !",
    .de = "GEWINNEN ODER VERLIEREN: DU HAST DIE WAHL!",
    .it = "VINCERE O PERDERE: SCEGLI!",
    .ru = "ПОБЕДА ИЛИ ПОРАЖЕНИЕ: ВЫБИРАЙ!",
};

// --- things

constexpr Text ASpoon = {
    .es = "Una cuchara",
    .en = "A spoon",
    .pt = "Uma colher",
    .fr = "Une cuillère",
    .de = "Ein Löffel",
    .it = "Un cucchiaio",
    .ru = "Ложка",
};

// A label, so it has no final stop and doesn't say what the thing is good for. The Russian word is
// plural in form, so a sentence built around this name would need plural agreement there. The
// advice about blowing on fires is in OnlySmallFlamesGoOut.
constexpr Text ABellows = {
    .es = "Un fuelle",
    .en = "A bellows",
    .pt = "Um fole",
    .fr = "Un soufflet",
    .de = "Ein Blasebalg",
    .it = "Un soffietto",
    .ru = "Мехи",
};
