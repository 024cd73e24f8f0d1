/*
 * Holds both halves of a talk between Sally and Wendral, his remarks on nearby parcels and on
 * someone waiting, and three names. Read in sequence, the talk goes from greeting to complaint,
 * then to the gift of a bunny, thanks, a postscript about tweezers and a farewell. Side branches
 * cover a wrong gift, an offer made before her trouble is known, and tweezers he already has.
 * Sally speaks in letters, with a salutation, a body and a signature. The constants don't enforce
 * this order, so the caller has to pick the line that fits what has already happened.
 */
#pragma once

#include "rooms/script.h"

// --- Sally: she talks like the letters she is waiting for

constexpr Text DearWendralHello = {
    .es = "Querido Wendral Guy: hola. Saludos, Sally.",
    .en = "Dear Wendral Guy, hello. Kind regards, Sally.",
    .pt = "Querido Wendral Guy: oi. Um abraço, Sally.",
    .fr = "Cher Wendral Guy, bonjour. Bien à toi, Sally.",
    .de = "Lieber Wendral Guy, hallo. Viele Grüße, Sally.",
    .it = "Caro Wendral Guy: ciao. Cordiali saluti, Sally.",
    .ru = "Дорогой Уэндрал Гай! Привет. С уважением, Салли.",
};

// Lays out the whole problem: who promised, how long she has waited, and that nothing came. Other
// lines rely on it, such as SheToldMeHerTrouble. The sign-off changes with her mood, from kind
// regards in the greeting to sadly yours here.
constexpr Text DearWendralNoPresentCame = {
    .es = "Querido Wendral Guy: Corvask me prometió un regalo si entraba en su juego. Llevo horas aquí de pie y no ha llegado nada. Tristemente, Sally.",
    .en = "Dear Wendral Guy, Corvask promised me a present if I joined his game. I've been standing here for hours, and nothing has come. Sadly yours, Sally.",
    .pt = "Querido Wendral Guy: Corvask me prometeu um presente se eu entrasse no jogo dele. Estou aqui em pé há horas, e nada chegou. Tristemente, Sally.",
    .fr = "Cher Wendral Guy, Corvask m'a promis un cadeau si je jouais à son jeu. J'attends debout depuis des heures, et rien n'est arrivé. Tristement, Sally.",
    .de = "Lieber Wendral Guy, Corvask hat mir ein Geschenk versprochen, wenn ich mitspiele. Ich stehe hier seit Stunden, und nichts ist gekommen. Traurige Grüße, Sally.",
    .it = "Caro Wendral Guy: Corvask mi ha promesso un regalo se partecipavo al suo gioco. Sono qui in piedi da ore e non è arrivato niente. Tristemente, Sally.",
    .ru = "Дорогой Уэндрал Гай! Корваск обещал мне подарок, если я вступлю в игру. Стою тут уже несколько часов, а подарка всё нет. С грустью, Салли.",
};

// Capitals mark the shout and cover just the bunny itself. The sign-off hops because a bunny does.
// German departs from the usual close: a full sentence, then a colon and her name.
constexpr Text DearWendralABunny = {
    .es = "Querido Wendral Guy: ¡UN CONEJITO! ¡Me encantan los conejitos! Dando saltos de alegría, Sally.",
    .en = "Dear Wendral Guy, A BUNNY! I love bunnies! Hopping with joy, Sally.",
    .pt = "Querido Wendral Guy: UM COELHINHO! Eu adoro coelhinhos! Pulando de alegria, Sally.",
    .fr = "Cher Wendral Guy, UN LAPIN ! J'adore les lapins ! Avec des bonds de joie, Sally.",
    .de = "Lieber Wendral Guy, EIN HÄSCHEN! Ich liebe Häschen! Es hüpft vor Freude: Sally.",
    .it = "Caro Wendral Guy: UN CONIGLIETTO! Adoro i coniglietti! Saltando di gioia, Sally.",
    .ru = "Дорогой Уэндрал Гай! ЗАЙЧИК! Обожаю зайчиков! Прыгаю от радости, Салли.",
};

// Portuguese obrigada is feminine because Sally is speaking; Wendral's thanks in ThanksSally use
// obrigado. The letter is closed here without mentioning the tweezers, which is why they follow as
// a postscript.
constexpr Text DearWendralThankYou = {
    .es = "Querido Wendral Guy: gracias. Mil besos, Sally.",
    .en = "Dear Wendral Guy, thank you. A thousand kisses, Sally.",
    .pt = "Querido Wendral Guy: obrigada. Mil beijos, Sally.",
    .fr = "Cher Wendral Guy, merci. Mille bisous, Sally.",
    .de = "Lieber Wendral Guy, danke. Tausend Küsse, Sally.",
    .it = "Caro Wendral Guy: grazie. Mille baci, Sally.",
    .ru = "Дорогой Уэндрал Гай! Спасибо. Целую тысячу раз, Салли.",
};

// Hands the tweezers over in the present tense, so it suits a player who doesn't have them yet.
// French says pince à épiler in full, as pince alone could be another kind of tool.
constexpr Text PostscriptTheTweezers = {
    .es = "¡Posdata! Se me olvidaba: en agradecimiento te regalo estas pinzas. Seguro que te sirven.",
    .en = "P.S.! I nearly forgot. Please find enclosed one pair of tweezers, with thanks. They're sure to come in handy.",
    .pt = "P.S.! Eu ia esquecendo: em agradecimento, dou a você esta pinça. Com certeza vai ser útil.",
    .fr = "P.-S. ! J'oubliais : ci-joint une pince à épiler, en remerciement. Elle te servira sûrement.",
    .de = "PS! Fast vergessen: Zum Dank schenke ich dir diese Pinzette. Die kannst du bestimmt gebrauchen.",
    .it = "P.S.! Dimenticavo: per ringraziarti ti regalo queste pinzette. Ti saranno di sicuro utili.",
    .ru = "P. S.! Чуть не забыла: в благодарность дарю тебе этот пинцет. Он точно пригодится.",
};

// The alternative to PostscriptTheTweezers for a player who took the tweezers beforehand. It
// thanks him but gives nothing new; showing the other one here would promise a second pair.
// Russian самовывоз is the delivery trade's word for collecting a parcel oneself.
constexpr Text PostscriptYouHaveTheTweezers = {
    .es = "¡P. D.! Las pinzas ya las recogiste tú mismo. Ruego considerarlas adjuntas. Con mi agradecimiento.",
    .en = "P.S.! I see you have already collected my tweezers. Kindly consider them enclosed, with thanks.",
    .pt = "P.S.! Vejo que a pinça você mesmo já retirou. Queira considerá-la anexa. Com meu agradecimento.",
    .fr = "P.-S. ! Je constate que tu as déjà retiré ma pince toi-même. Merci de la considérer comme jointe.",
    .de = "PS! Meine Pinzette hast du ja schon selbst abgeholt. Bitte betrachte sie als beigelegt. Mit Dank.",
    .it = "P.S.! Vedo che le pinzette le hai già ritirate di persona. Considerale allegate, con i miei ringraziamenti.",
    .ru = "P. S.! Пинцет, как вижу, уже получен самовывозом. Прошу считать его приложенным. С благодарностью.",
};

// Leaves out "Dear" but keeps the signature, so it still reads as a letter. It mentions no
// tweezers, and so can follow either postscript.
constexpr Text GoodLuckWriteSoon = {
    .es = "Mucha suerte, Wendral Guy. Escribe pronto. Sally.",
    .en = "Good luck, Wendral Guy. Write soon. Sally.",
    .pt = "Boa sorte, Wendral Guy. Escreva logo. Sally.",
    .fr = "Bonne chance, Wendral Guy. Écris-moi vite. Sally.",
    .de = "Viel Glück, Wendral Guy. Schreib bald. Sally.",
    .it = "Buona fortuna, Wendral Guy. Scrivi presto. Sally.",
    .ru = "Удачи, Уэндрал Гай. Пиши скорее. Салли.",
};

// Refuses a wrong gift and names the right one, a bunny, in the same breath. "Return to sender"
// tells the player that she isn't keeping the object, so the line doesn't suit an item that is
// used up.
constexpr Text ReturnToSender = {
    .es = "Querido Wendral Guy: no. Yo quería un conejito. Devuélvase al remitente. Sally.",
    .en = "Dear Wendral Guy, no. I wanted a bunny. Return to sender. Sally.",
    .pt = "Querido Wendral Guy: não. Eu queria um coelhinho. Devolver ao remetente. Sally.",
    .fr = "Cher Wendral Guy, non. Je voulais un lapin. Retour à l'expéditeur. Sally.",
    .de = "Lieber Wendral Guy, nein. Ich wollte ein Häschen. Zurück an den Absender. Sally.",
    .it = "Caro Wendral Guy: no. Volevo un coniglietto. Rispedire al mittente. Sally.",
    .ru = "Дорогой Уэндрал Гай! Нет. Я хотела зайчика. Вернуть отправителю. Салли.",
};

// --- Wendral

constexpr Text IsThisTheQueue = {
    .es = "Hola, Sally. ¿Tú eres la última de la fila?",
    .en = "Hello, Sally. Are you the end of the queue?",
    .pt = "Oi, Sally. Você é a última da fila?",
    .fr = "Bonjour, Sally. C'est ici qu'on fait la queue ?",
    .de = "Hallo, Sally. Ist hier das Ende der Schlange?",
    .it = "Ciao, Sally. Sei tu l'ultima della fila?",
    .ru = "Привет, Салли. Ты последняя в очереди?",
};

// Addresses her in the familiar singular, as the rest of his lines to her do. Russian грустная has
// to be feminine, while triste in the Romance languages fits either gender.
constexpr Text WhyAreYouSadSally = {
    .es = "¿Y por qué tan triste?",
    .en = "Why are you so sad?",
    .pt = "E por que tão triste?",
    .fr = "Pourquoi es-tu si triste ?",
    .de = "Warum bist du so traurig?",
    .it = "Perché sei così triste?",
    .ru = "Почему ты такая грустная?",
};

// Most versions say "that puppet", which needs somebody mentioned just before; Corvask's broken
// promise in DearWendralNoPresentCame supplies him. English turns it into a general maxim instead.
constexpr Text NeverTrustAPuppet = {
    .es = "No te fíes de ese títere. Detrás siempre está la mano de otro.",
    .en = "Never trust a puppet. There's always somebody else's hand in it.",
    .pt = "Não confie nesse fantoche. Por trás dele sempre tem a mão de outro.",
    .fr = "Ne te fie pas à cette marionnette. Il y a toujours la main d'un autre là-dessous.",
    .de = "Trau dieser Puppe nicht. Da steckt immer jemand anders dahinter.",
    .it = "Non fidarti di quel burattino. Dietro c'è sempre la mano di un altro.",
    .ru = "Не верь этой кукле. За ней всегда чужая рука.",
};

// Speaks about Sally rather than to her, and sums up her complaint for a player who has forgotten
// it. "Already" makes it true once she has explained herself, not earlier.
constexpr Text SheToldMeHerTrouble = {
    .es = "Ya me contó su problema: su regalo no llega. Con Corvask, todo se pierde en el correo.",
    .en = "She's told me already: her present hasn't come. With Corvask, everything gets lost in the post.",
    .pt = "Ela já me contou o problema: o presente não chega. Com Corvask, tudo se perde no correio.",
    .fr = "Elle m'a déjà raconté son souci : son cadeau n'arrive pas. Avec Corvask, tout se perd à la poste.",
    .de = "Ihren Kummer kenne ich schon: Das Geschenk kommt nicht. Bei Corvask geht alles in der Post verloren.",
    .it = "Mi ha già raccontato il suo guaio: il regalo non arriva. Con Corvask la posta va sempre smarrita.",
    .ru = "Она уже рассказала о своей беде: подарка всё нет. У Корваска всё теряется на почте.",
};

// The counterpart of SheToldMeHerTrouble: this one holds while her trouble is still unknown, and
// the two contradict each other. "That" leaves the object unnamed, so one text can serve for
// different things offered.
constexpr Text WhyWouldIGiveHerThat = {
    .es = "¿Y por qué le daría esto? Todavía no sé qué le pasa.",
    .en = "Why would I give her that? I don't even know what's the matter with her.",
    .pt = "E por que eu daria isto a ela? Nem sei o que ela tem.",
    .fr = "Pourquoi lui donner ça ? Je ne sais même pas ce qu'elle a.",
    .de = "Warum sollte ich ihr das geben? Ich weiß nicht einmal, was sie hat.",
    .it = "E perché dovrei darglielo? Non so nemmeno che cos'ha.",
    .ru = "С чего бы мне ей это дарить? Я даже не знаю, что у неё стряслось.",
};

// Each language uses its own saying for a rumour: French has a little finger, Russian a magpie's
// tail. Translate the saying, not the bird. It starts with a greeting, so it opens a talk instead
// of continuing one.
constexpr Text ALittleBirdToldMe = {
    .es = "Hola, Sally. Un pajarito me contó que alguien esperaba un regalo.",
    .en = "Hello, Sally. A little bird told me that somebody is waiting for a present.",
    .pt = "Oi, Sally. Um passarinho me contou que alguém queria um presente.",
    .fr = "Bonjour, Sally. Mon petit doigt m'a dit que quelqu'un attendait un cadeau.",
    .de = "Hallo, Sally. Ein Vögelchen hat mir gezwitschert, dass hier jemand auf ein Geschenk wartet.",
    .it = "Ciao, Sally. Un uccellino mi ha detto che qualcuno aspetta un regalo.",
    .ru = "Привет, Салли. Сорока на хвосте принесла, что кто-то ждёт подарка.",
};

// Pulling strings is the figure of speech, while the one that was cut is real: the bunny's string
// from AStringCannotBeBribed. Portuguese recasts it as a bunny hanging by a thread. It assumes the
// string has been cut.
constexpr Text GladYouLikeIt = {
    .es = "Me alegra que te guste. Hubo que mover algunos hilos. Y cortar otro.",
    .en = "I'm glad you like it. I had to pull a few strings. And cut one.",
    .pt = "Que bom que você gostou. O coelhinho estava por um fio. Aí cortei o fio.",
    .fr = "Content qu'il te plaise. Il a fallu tirer quelques ficelles. Et en couper une.",
    .de = "Schön, dass es dir gefällt. Ich musste ein paar Fäden ziehen. Und einen durchschneiden.",
    .it = "Sono contento che ti piaccia. Ho dovuto tirare qualche filo. E tagliarne uno.",
    .ru = "Рад, что нравится. Пришлось подёргать за ниточки. А одну — перерезать.",
};

constexpr Text DidYouReadTheScript = {
    .es = "Ejem. ¿No se te olvida algo? ¿Leíste el guion?",
    .en = "Ahem. Aren't you forgetting something? Have you read the script?",
    .pt = "Hum, hum. Você não está esquecendo nada? Leu o roteiro?",
    .fr = "Hum, hum. Tu n'oublies rien ? Tu as lu le scénario ?",
    .de = "Ähem. Hast du nicht etwas vergessen? Hast du das Drehbuch gelesen?",
    .it = "Ehm, ehm. Non dimentichi qualcosa? Hai letto il copione?",
    .ru = "Кхм-кхм. Ты ничего не забыла? Сценарий читала?",
};

// Carries on the string joke from GladYouLikeIt, so the thread or string should survive
// translation where the language allows it. Masculine forms, obrigado and понял, mark Wendral as
// the speaker.
constexpr Text ThanksSally = {
    .es = "Entendido. Gracias, Sally. Un regalo, y nadie que mueva los hilos: aquí eso no se ve nunca.",
    .en = "Understood. Thank you, Sally. A present with no strings attached: one never sees that here.",
    .pt = "Entendido. Obrigado, Sally. Um presente sem ninguém mexendo os pauzinhos: aqui isso é raro.",
    .fr = "Compris. Merci, Sally. Un cadeau sans ficelle : ici, c'est rare.",
    .de = "Verstanden. Danke, Sally. Ein Geschenk ohne Haken. Und ohne Faden.",
    .it = "Capito. Grazie, Sally. Un regalo, e nessuno che tiri i fili: qui non si vede mai.",
    .ru = "Понял. Спасибо, Салли. Подарок без ниточек — здесь это редкость.",
};

// An embarrassed excuse for having helped himself, so it answers PostscriptYouHaveTheTweezers.
// After the other postscript, where she hands the tweezers over, it would have nothing to excuse.
constexpr Text ThePostWasTooSlow = {
    .es = "Ejem. Es que el correo tarda tanto...",
    .en = "Ahem. The post is so slow these days.",
    .pt = "Ahã. É que o correio anda tão lento...",
    .fr = "Hum. C'est que la poste est si lente...",
    .de = "Ähem. Die Post ist ja so langsam.",
    .it = "Ehm. È che la posta è così lenta...",
    .ru = "Кхм. Просто почта нынче такая медленная.",
};

// Describes a finished delivery, with a hug in place of the signed receipt. French les and Italian
// li are plural because they take in both Sally and the bunny.
constexpr Text DeliveredAtLast = {
    .es = "Entregado y con acuse de abrazo. No voy a interrumpir eso.",
    .en = "Delivered, and signed for with a hug. I won't interrupt.",
    .pt = "Entregue, com aviso de abraço. Não vou interromper.",
    .fr = "Livré, avec accusé de câlin. Je ne vais pas les déranger.",
    .de = "Zugestellt, Empfang durch Umarmung bestätigt. Da störe ich nicht.",
    .it = "Consegnato, con ricevuta di abbraccio. Non li disturbo.",
    .ru = "Доставлено, вручено в объятия. Не буду мешать.",
};

// "This" points at the toy being offered without saying which animal it is, so the question
// doesn't give away whether the gift is right.
constexpr Text DoYouLikeThisPlush = {
    .es = "¿Te gusta este peluche?",
    .en = "Do you like this plush toy?",
    .pt = "Você gosta desta pelúcia?",
    .fr = "Tu aimes cette peluche ?",
    .de = "Gefällt dir dieses Plüschtier?",
    .it = "Ti piace questo peluche?",
    .ru = "Тебе нравится эта игрушка?",
};

// Wendral's reply to a refusal such as ReturnToSender: Sally wanted a bunny, and this toy's ears
// belong to something else. Naming no animal keeps the line usable for another toy with ears.
constexpr Text WrongEars = {
    .es = "Entiendo. Las orejas equivocadas.",
    .en = "I see. The wrong ears.",
    .pt = "Entendi. As orelhas erradas.",
    .fr = "Je vois. Mauvaises oreilles.",
    .de = "Verstehe. Die falschen Ohren.",
    .it = "Capisco. Le orecchie sbagliate.",
    .ru = "Понимаю. Уши не те.",
};

// Gives emptiness as the reason the idea fails, so the line is false for a full pitcher. The noun
// matches AnEmptyPitcher in the circus texts, for example jarra, Krug and кувшин.
constexpr Text LikeMyMinibar = {
    .es = "La idea es buena, pero la jarra está vacía. Como el minibar.",
    .en = "A good idea, but the pitcher is empty. Like the minibar.",
    .pt = "A ideia é boa, mas a jarra está vazia. Como o frigobar.",
    .fr = "L'idée est bonne, mais le pichet est vide. Comme le minibar.",
    .de = "Die Idee ist gut, aber der Krug ist leer. Wie die Minibar.",
    .it = "L'idea è buona, ma la brocca è vuota. Come il frigobar.",
    .ru = "Мысль хорошая, но кувшин пуст. Как мини-бар.",
};

constexpr Text TheyHaveCalledHisNumber = {
    .es = "Sacó un número y espera su turno. Creo que ya lo llamaron.",
    .en = "He took a number and waited his turn. I think they've called it.",
    .pt = "Ele pegou uma senha e esperou a vez. Acho que já chamaram.",
    .fr = "Il a pris un numéro et attendu son tour. Je crois qu'on l'a appelé.",
    .de = "Er hat eine Nummer gezogen und gewartet. Ich glaube, sie wurde schon aufgerufen.",
    .it = "Ha preso un numero e aspettato il suo turno. Credo che l'abbiano già chiamato.",
    .ru = "Взял талон и ждёт очереди. По-моему, его уже вызывали.",
};

// Says parcel (paquete, Paket, посылка), whereas APresentThatDoesNotTick says present (regalo,
// Geschenk, подарок). The two nouns help a player tell the objects apart, so don't merge them.
constexpr Text IHopeItIsNotForMe = {
    .es = "Un paquete que me mira. Espero que no sea para mí.",
    .en = "A parcel is looking at me. I hope it isn't mine.",
    .pt = "Um pacote está me olhando. Tomara que não seja para mim.",
    .fr = "Un colis me regarde. J'espère qu'il n'est pas pour moi.",
    .de = "Ein Paket schaut mich an. Hoffentlich ist es nicht für mich.",
    .it = "Un pacco che mi guarda. Spero che non sia per me.",
    .ru = "На меня смотрит посылка. Надеюсь, она не мне.",
};

// Not ticking means it is no bomb, a worry that ABombIsNoPresent names openly. The relief stays
// small in all seven: "that's something", immerhin.
constexpr Text APresentThatDoesNotTick = {
    .es = "Un regalo que nadie vino a buscar. No hace tictac. Algo es algo.",
    .en = "A present nobody came to fetch. It isn't ticking. That's something.",
    .pt = "Um presente que ninguém veio buscar. Não faz tique-taque. Já é alguma coisa.",
    .fr = "Un cadeau que personne n'est venu chercher. Il ne fait pas tic-tac. C'est déjà ça.",
    .de = "Ein Geschenk, das niemand abgeholt hat. Es tickt nicht. Immerhin.",
    .it = "Un regalo che nessuno è venuto a ritirare. Non fa tic tac. È già qualcosa.",
    .ru = "Подарок, за которым никто не пришёл. Не тикает. И на том спасибо.",
};

// Asking for someone's hand means proposing marriage in all seven, and the second sentence then
// takes it literally. English, Portuguese, German and Russian show that the owner is a woman;
// Spanish su doesn't.
constexpr Text SomebodyAskedForHerHand = {
    .es = "Alguien pidió su mano. Se la mandaron por correo.",
    .en = "Somebody asked for her hand. They sent it by post.",
    .pt = "Alguém pediu a mão dela. Mandaram pelo correio.",
    .fr = "Quelqu'un a demandé sa main. On la lui a envoyée par la poste.",
    .de = "Da hat jemand um ihre Hand angehalten. Sie kam per Post.",
    .it = "Qualcuno ha chiesto la sua mano. Gliel'hanno spedita.",
    .ru = "Кто-то просил её руки. Прислали почтой.",
};

// --- things and people

constexpr Text ABombIsNoPresent = {
    .es = "Una bomba no es un regalo. Ni siquiera con moño.",
    .en = "A bomb is no present. Not even with a ribbon on it.",
    .pt = "Uma bomba não é presente. Nem com laço.",
    .fr = "Une bombe n'est pas un cadeau. Même avec un ruban.",
    .de = "Eine Bombe ist kein Geschenk. Auch nicht mit Schleife.",
    .it = "Una bomba non è un regalo. Nemmeno con il fiocco.",
    .ru = "Бомба — это не подарок. Даже с бантиком.",
};

// The Latin spelling is shared by six languages, while Russian has Салли, the same form she signs
// with. Russian doesn't decline this name, so it can stand unchanged anywhere in a sentence.
constexpr Text Sally = {
    .es = "Sally",
    .en = "Sally",
    .pt = "Sally",
    .fr = "Sally",
    .de = "Sally",
    .it = "Sally",
    .ru = "Салли",
};

// Follows the form of the other object names: article included where the language has one, capital
// first letter, no full stop. German joins both words into one noun, Zauberbohne.
constexpr Text AMagicBean = {
    .es = "Un frijol mágico",
    .en = "A magic bean",
    .pt = "Um feijão mágico",
    .fr = "Un haricot magique",
    .de = "Eine Zauberbohne",
    .it = "Un fagiolo magico",
    .ru = "Волшебный боб",
};

// Plural in Spanish and Italian, singular in Portuguese, French, German and Russian. The pronouns
// in PostscriptYouHaveTheTweezers agree with it, las in Spanish and la in Portuguese, so replacing
// the noun means correcting them too.
constexpr Text APairOfTweezers = {
    .es = "Unas pinzas",
    .en = "A pair of tweezers",
    .pt = "Uma pinça",
    .fr = "Une pince à épiler",
    .de = "Eine Pinzette",
    .it = "Un paio di pinzette",
    .ru = "Пинцет",
};
