#pragma once

#include "rooms/script.h"

// --- the winner: everything he says gets a medal

constexpr Text BronzeGoodEvening = {
    .es = "¡Bronce! Buenas noches.",
    .en = "Bronze! Good evening.",
    .pt = "Bronze! Boa noite.",
    .fr = "Médaille de bronze ! Bonsoir.",
    .de = "Bronze! Guten Abend.",
    .it = "Bronzo! Buonasera.",
    .ru = "Бронза! Добрый вечер.",
};

constexpr Text GoldIAmAnExpert = {
    .es = "¡Oro! Claro que sí. Soy un experto en creepypastas.",
    .en = "Gold! Of course I do. I'm an expert on creepypastas.",
    .pt = "Ouro! Claro que sei. Sou especialista em creepypastas.",
    .fr = "Médaille d'or ! Bien sûr. Je suis un expert en creepypastas.",
    .de = "Gold! Na klar. Ich bin Experte für Creepypastas.",
    .it = "Oro! Certo. Sono un esperto di creepypasta.",
    .ru = "Золото! Конечно. Я знаток крипипаст.",
};

constexpr Text GoldMyFullName = {
    .es = "¡Oro! Mi nombre completo: Aurel Tesmo Marcan.",
    .en = "Gold! My full name: Aurel Tesmo Marcan.",
    .pt = "Ouro! Meu nome completo: Aurel Tesmo Marcan.",
    .fr = "Médaille d'or ! Mon nom complet : Aurel Tesmo Marcan.",
    .de = "Gold! Mein voller Name: Aurel Tesmo Marcan.",
    .it = "Oro! Il mio nome completo: Aurel Tesmo Marcan.",
    .ru = "Золото! Моё полное имя: Аурель Тесмо Маркан.",
};

constexpr Text SilverAClayContest = {
    .es = "¡Plata! Fui uno de los ganadores de un concurso de plastilina. Este fue el premio.",
    .en = "Silver! I was one of the winners of a modelling clay contest. This was the prize.",
    .pt = "Prata! Fui um dos vencedores de um concurso de massinha. Este foi o prêmio.",
    .fr = "Médaille d'argent ! J'ai été l'un des gagnants d'un concours de pâte à modeler. Voilà le prix.",
    .de = "Silber! Ich war einer der Gewinner eines Knetwettbewerbs. Das hier war der Preis.",
    .it = "Argento! Sono stato uno dei vincitori di un concorso di plastilina. Questo era il premio.",
    .ru = "Серебро! Я один из победителей конкурса лепки из пластилина. Это и был приз.",
};

constexpr Text BronzeThanks = {
    .es = "¡Bronce! Gracias.",
    .en = "Bronze! Thank you.",
    .pt = "Bronze! Obrigado.",
    .fr = "Médaille de bronze ! Merci.",
    .de = "Bronze! Danke.",
    .it = "Bronzo! Grazie.",
    .ru = "Бронза! Спасибо.",
};

constexpr Text BronzeNoNotesHere = {
    .es = "Bronce. Por aquí no he visto ninguna nota.",
    .en = "Bronze. I haven't seen a single note around here.",
    .pt = "Bronze. Não vi nenhuma nota por aqui.",
    .fr = "Médaille de bronze. Je n'ai vu aucune note par ici.",
    .de = "Bronze. Hier habe ich keine einzige Notiz gesehen.",
    .it = "Bronzo. Qui non ho visto nemmeno una pagina.",
    .ru = "Бронза. Записок я тут не видел.",
};

constexpr Text SilverGoodLuck = {
    .es = "¡Plata! Mucha suerte.",
    .en = "Silver! Good luck.",
    .pt = "Prata! Boa sorte.",
    .fr = "Médaille d'argent ! Bonne chance.",
    .de = "Silber! Viel Glück.",
    .it = "Argento! Buona fortuna.",
    .ru = "Серебро! Удачи.",
};

constexpr Text SilverITookACourse = {
    .es = "¡Plata! Hice un curso de seguridad informática.",
    .en = "Silver! I took a course in computer security.",
    .pt = "Prata! Fiz um curso de segurança da informação.",
    .fr = "Médaille d'argent ! J'ai suivi un cours de sécurité informatique.",
    .de = "Silber! Ich habe einen Kurs in Computersicherheit gemacht.",
    .it = "Argento! Ho fatto un corso di sicurezza informatica.",
    .ru = "Серебро! Я прошёл курс компьютерной безопасности.",
};

constexpr Text GoldButFirstMyHamster = {
    .es = "¡Oro! Tengo algo para eso. Pero antes búscame a mi hámster. Salió hace rato y no ha vuelto.",
    .en = "Gold! I have just the thing. But first find my hamster. He went out a while ago and hasn't come back.",
    .pt = "Ouro! Tenho algo para isso. Mas antes ache o meu hamster. Ele saiu faz um tempo e não voltou.",
    .fr = "Médaille d'or ! J'ai ce qu'il te faut. Mais retrouve d'abord mon hamster. Il est sorti il y a un moment et n'est pas rentré.",
    .de = "Gold! Dafür habe ich etwas. Aber erst musst du meinen Hamster finden. Er ist vor einer Weile raus und nicht zurückgekommen.",
    .it = "Oro! Ho quello che ti serve. Prima però trova il mio criceto. È uscito da un po' e non è più tornato.",
    .ru = "Золото! У меня кое-что есть. Но сначала найди моего хомяка. Он давно ушёл и не вернулся.",
};

constexpr Text BronzeHeLooksFunny = {
    .es = "Bronce. Tiene una pinta graciosa.",
    .en = "Bronze. He looks funny.",
    .pt = "Bronze. Ele tem uma cara engraçada.",
    .fr = "Médaille de bronze. Il a une drôle d'allure.",
    .de = "Bronze. Er sieht komisch aus.",
    .it = "Bronzo. Ha un'aria buffa.",
    .ru = "Бронза. Вид у него забавный.",
};

constexpr Text GoldYouFoundHim = {
    .es = "¡ORO! ¡Plastín! ¡Lo encontraste! ¡Gracias, gracias!",
    .en = "GOLD! Plasty! You've found him! Thank you, thank you!",
    .pt = "OURO! Plastim! Você o encontrou! Obrigado, obrigado!",
    .fr = "MÉDAILLE D'OR ! Plasty ! Tu l'as retrouvé ! Merci, merci !",
    .de = "GOLD! Knetti! Du hast ihn gefunden! Danke, danke!",
    .it = "ORO! Plastino! L'hai trovato! Grazie, grazie!",
    .ru = "ЗОЛОТО! Пластюша! Ты его нашёл! Спасибо, спасибо!",
};

constexpr Text GoldGoldGold = {
    .es = "¡Oro, oro, oro! ¡Qué feliz soy!",
    .en = "Gold, gold, gold! I'm so happy!",
    .pt = "Ouro, ouro, ouro! Como estou feliz!",
    .fr = "De l'or, de l'or, de l'or ! Que je suis heureux !",
    .de = "Gold, Gold, Gold! Ich bin so glücklich!",
    .it = "Oro, oro, oro! Come sono felice!",
    .ru = "Золото, золото, золото! Как я счастлив!",
};

constexpr Text BronzeOhYesTheDisk = {
    .es = "Bronce... ¡Ah, sí! Querías algo para tu disquete infectado.",
    .en = "Bronze... Oh, yes! You wanted something for your infected floppy disk.",
    .pt = "Bronze... Ah, sim! Você queria algo para o disquete infectado.",
    .fr = "Médaille de bronze... Ah, oui ! Tu voulais quelque chose pour ta disquette infectée.",
    .de = "Bronze ... Ach ja! Du wolltest etwas für deine verseuchte Diskette.",
    .it = "Bronzo... Ah, sì! Volevi qualcosa per il tuo dischetto infetto.",
    .ru = "Бронза... Ах да! Тебе нужно было что-то для заражённой дискеты.",
};

constexpr Text SilverAnAntivirus = {
    .es = "¡Plata! Un antivirus diseñado por mí. Ponlo en la computadora y se instala solo.",
    .en = "Silver! An antivirus of my own design. Put it into the computer, and it installs itself.",
    .pt = "Prata! Um antivírus feito por mim. Coloque no computador e ele se instala sozinho.",
    .fr = "Médaille d'argent ! Un antivirus de ma conception. Mets-le dans l'ordinateur, il s'installe tout seul.",
    .de = "Silber! Ein Virenschutz, selbst entwickelt. Schieb ihn in den Computer, dann installiert er sich von allein.",
    .it = "Argento! Un antivirus progettato da me. Mettilo nel computer e si installa da solo.",
    .ru = "Серебро! Антивирус моей разработки. Вставь его в компьютер, он установится сам.",
};

constexpr Text GoldItCleansEveryDisk = {
    .es = "¡Oro! Con él la computadora queda protegida, y de paso limpia cualquier disquete que le pongas.",
    .en = "Gold! With it the computer stays protected and cleans any floppy disk you put in.",
    .pt = "Ouro! Com ele, o computador fica protegido e limpa qualquer disquete que você colocar.",
    .fr = "Médaille d'or ! Avec lui, l'ordinateur reste protégé et nettoie toutes les disquettes qu'on y met.",
    .de = "Gold! Damit bleibt der Computer geschützt und säubert jede Diskette, die du einlegst.",
    .it = "Oro! Così il computer resta protetto e pulisce tutti i dischetti che ci metti.",
    .ru = "Золото! С ним компьютер под защитой и вычистит любую дискету, какую вставишь.",
};

constexpr Text BronzeYouAreWelcome = {
    .es = "¡Bronce! De nada.",
    .en = "Bronze! You're welcome.",
    .pt = "Bronze! De nada.",
    .fr = "Médaille de bronze ! De rien.",
    .de = "Bronze! Gern geschehen.",
    .it = "Bronzo! Prego.",
    .ru = "Бронза! Не за что.",
};

// --- Wendral

constexpr Text DontGetDownFromThePodium = {
    .es = "Buenas noches. No te bajes del podio por mí.",
    .en = "Good evening. Don't come down from your podium on my account.",
    .pt = "Boa noite. Não precisa descer do pódio por minha causa.",
    .fr = "Bonsoir. Ne descends pas du podium pour moi.",
    .de = "Guten Abend. Bleib meinetwegen ruhig auf dem Podest.",
    .it = "Buonasera. Non scendere dal podio per me.",
    .ru = "Добрый вечер. Ради меня можешь не слезать с пьедестала.",
};

constexpr Text MayIAskWhoYouAre = {
    .es = "¿Y tú quién eres?",
    .en = "And who are you?",
    .pt = "E você, quem é?",
    .fr = "Et toi, qui es-tu ?",
    .de = "Und wer bist du?",
    .it = "E tu chi sei?",
    .ru = "А ты кто?",
};

constexpr Text HaveYouSeenMyNotes = {
    .es = "¿Has visto alguna de mis notas?",
    .en = "Have you seen any of my notes?",
    .pt = "Você viu alguma das minhas notas?",
    .fr = "As-tu vu une de mes notes ?",
    .de = "Hast du eine meiner Notizen gesehen?",
    .it = "Hai visto qualcuna delle mie pagine?",
    .ru = "Ты не видел моих записок?",
};

constexpr Text DoYouKnowAboutViruses = {
    .es = "¿Sabes algo de virus informáticos?",
    .en = "Do you know anything about computer viruses?",
    .pt = "Você entende de vírus de computador?",
    .fr = "Tu t'y connais en virus informatiques ?",
    .de = "Kennst du dich mit Computerviren aus?",
    .it = "Te ne intendi di virus informatici?",
    .ru = "Ты разбираешься в компьютерных вирусах?",
};

constexpr Text DoYouKnowZalgosName = {
    .es = "¿Sabes el segundo nombre de Zalgo?",
    .en = "Do you know Zalgo's middle name?",
    .pt = "Você sabe o segundo nome de Zalgo?",
    .fr = "Connais-tu le deuxième prénom de Zalgo ?",
    .de = "Kennst du Zalgos zweiten Vornamen?",
    .it = "Sai qual è il secondo nome di Zalgo?",
    .ru = "Ты знаешь второе имя Залго?",
};

constexpr Text AndWhatIsIt = {
    .es = "¿Y cuál es?",
    .en = "And what is it?",
    .pt = "E qual é?",
    .fr = "Et quel est-il ?",
    .de = "Und wie lautet er?",
    .it = "E qual è?",
    .ru = "И какое же?",
};

constexpr Text IExpectedMoreConsonants = {
    .es = "Gracias por el dato. Esperaba más consonantes.",
    .en = "Thanks for the information. I'd expected more consonants.",
    .pt = "Obrigado pela informação. Eu esperava mais consoantes.",
    .fr = "Merci du renseignement. Je m'attendais à plus de consonnes.",
    .de = "Danke für die Auskunft. Ich hatte mehr Konsonanten erwartet.",
    .it = "Grazie dell'informazione. Mi aspettavo più consonanti.",
    .ru = "Спасибо за сведения. Я ожидал больше согласных.",
};

constexpr Text APleasureHowDidYouGetHere = {
    .es = "Mucho gusto. ¿Y cómo llegaste aquí?",
    .en = "A pleasure. And how did you get here?",
    .pt = "Muito prazer. E como você veio parar aqui?",
    .fr = "Enchanté. Et comment es-tu arrivé ici ?",
    .de = "Sehr erfreut. Und wie bist du hierhergekommen?",
    .it = "Piacere. E come sei finito qui?",
    .ru = "Очень приятно. А как ты сюда попал?",
};

constexpr Text YouMustBeVeryCreative = {
    .es = "Debes de ser muy creativo. Felicidades. Y mi más sentido pésame.",
    .en = "You must be very creative. Congratulations. And my condolences.",
    .pt = "Você deve ser muito criativo. Parabéns. E meus pêsames.",
    .fr = "Tu dois être très créatif. Félicitations. Et mes condoléances.",
    .de = "Du musst sehr kreativ sein. Glückwunsch. Und mein Beileid.",
    .it = "Devi essere molto creativo. Complimenti. E condoglianze.",
    .ru = "Ты, видно, человек творческий. Поздравляю. И соболезную.",
};

constexpr Text INeedAllEight = {
    .es = "Qué pena. Necesito las ocho para ganar el juego.",
    .en = "A pity. I need all eight to win the game.",
    .pt = "Que pena. Preciso das oito para ganhar o jogo.",
    .fr = "Dommage. Il me les faut toutes les huit pour gagner.",
    .de = "Schade. Ich brauche alle acht, um zu gewinnen.",
    .it = "Peccato. Mi servono tutte e otto per vincere il gioco.",
    .ru = "Жаль. Чтобы выиграть, нужны все восемь.",
};

constexpr Text ThanksIllNeedIt = {
    .es = "Gracias. La voy a necesitar.",
    .en = "Thank you. I'll need it.",
    .pt = "Obrigado. Vou precisar.",
    .fr = "Merci. J'en aurai besoin.",
    .de = "Danke. Das kann ich brauchen.",
    .it = "Grazie. Mi servirà.",
    .ru = "Спасибо. Она мне пригодится.",
};

constexpr Text MyDiskIsInfected = {
    .es = "Tengo un disquete que parece infectado. Quisiera quitarle el virus.",
    .en = "I have a floppy disk that seems to be infected. I'd like to get the virus off it.",
    .pt = "Tenho um disquete que parece infectado. Queria tirar o vírus dele.",
    .fr = "J'ai une disquette qui a l'air infectée. J'aimerais en enlever le virus.",
    .de = "Ich habe eine Diskette, die wohl verseucht ist. Der Virus muss runter.",
    .it = "Ho un dischetto che sembra infetto. Vorrei togliergli il virus.",
    .ru = "Моя дискета, похоже, заражена. Хочу убрать с неё вирус.",
};

constexpr Text WhatDoesHeLookLike = {
    .es = "¿Y cómo es tu hámster?",
    .en = "What does your hamster look like?",
    .pt = "E como é o seu hamster?",
    .fr = "À quoi ressemble ton hamster ?",
    .de = "Wie sieht dein Hamster aus?",
    .it = "E com'è fatto il tuo criceto?",
    .ru = "А как выглядит твой хомяк?",
};

constexpr Text WithThatDescription = {
    .es = "Con esa descripción no me puedo equivocar. Intentaré encontrarlo.",
    .en = "With that description I can't go wrong. I'll try to find him.",
    .pt = "Com essa descrição não tem erro. Vou tentar achá-lo.",
    .fr = "Avec une telle description, impossible de se tromper. Je vais essayer de le retrouver.",
    .de = "Bei der Beschreibung kann nichts schiefgehen. Ich versuche, ihn zu finden.",
    .it = "Con una descrizione così non si sbaglia. Proverò a trovarlo.",
    .ru = "С таким описанием не ошибёшься. Постараюсь его найти.",
};

constexpr Text IgnoreTheSqueaking = {
    .es = "Ni idea de quién podrá ser. No hagas caso del chillido de mi bolsillo.",
    .en = "No idea who that could be. Please ignore the squeaking in my pocket.",
    .pt = "Não faço ideia de quem seja. Não ligue para o chiado no meu bolso.",
    .fr = "Aucune idée de qui ça peut être. Ne fais pas attention à ma poche qui couine.",
    .de = "Keine Ahnung, wer das sein könnte. Achte nicht auf das Quieken in meiner Tasche.",
    .it = "Non ho idea di chi possa essere. Non badare agli squittii nella mia tasca.",
    .ru = "Понятия не имею, кто бы это мог быть. Не обращай внимания на писк из моего кармана.",
};

constexpr Text WhyGiveHimMyHamster = {
    .es = "¿Y por qué le daría mi hámster? Apenas empezamos a ser amigos. Tendría que ofrecerme algo que me haga falta.",
    .en = "Why would I give him my hamster? We've only just become friends. Unless he has something I need.",
    .pt = "E por que eu daria meu hamster? Mal ficamos amigos. Só se ele tivesse algo de que eu preciso.",
    .fr = "Pourquoi lui donner mon hamster ? On vient à peine de devenir amis. Il faudrait qu'il ait quelque chose dont j'ai besoin.",
    .de = "Warum sollte ich ihm meinen Hamster geben? Wir sind gerade erst Freunde geworden. Da müsste er schon etwas haben, das ich brauche.",
    .it = "E perché dovrei dargli il mio criceto? Siamo appena diventati amici. Dovrebbe avere qualcosa che mi serve.",
    .ru = "С чего мне отдавать ему хомяка? Мы только-только подружились. Вот если бы у него нашлось что-то нужное мне...",
};

constexpr Text NoRoomForAFriendYet = {
    .es = "La rueda es justo de su tamaño. Pero no alojo aquí a un amigo mientras no necesite nada del dueño.",
    .en = "It's just his size. But I won't check a friend in here until I need something from the owner.",
    .pt = "A roda é do tamanho dele. Mas não hospedo um amigo aqui enquanto não precisar de nada do dono.",
    .fr = "Elle est juste à sa taille. Mais je n'installe pas un ami ici tant que je n'attends rien du propriétaire.",
    .de = "Das Rad hat genau seine Größe. Aber ich quartiere hier keinen Freund ein, solange ich vom Besitzer nichts brauche.",
    .it = "È proprio della sua misura. Ma non alloggio qui un amico finché non mi serve niente dal proprietario.",
    .ru = "Как раз его размер. Но друга я сюда не заселю, пока мне ничего не нужно от хозяина.",
};

constexpr Text IsThisYourHamster = {
    .es = "¿Es este tu hámster?",
    .en = "Is this your hamster?",
    .pt = "Este é o seu hamster?",
    .fr = "C'est ton hamster ?",
    .de = "Ist das dein Hamster?",
    .it = "È questo il tuo criceto?",
    .ru = "Это твой хомяк?",
};

constexpr Text HeOnlyBitMeOnce = {
    .es = "De nada. Solo me mordió una vez.",
    .en = "You're welcome. He only bit me once.",
    .pt = "De nada. Ele só me mordeu uma vez.",
    .fr = "De rien. Il ne m'a mordu qu'une fois.",
    .de = "Gern geschehen. Er hat mich nur einmal gebissen.",
    .it = "Prego. Mi ha morso solo una volta.",
    .ru = "Не за что. Он укусил меня всего раз.",
};

constexpr Text AhemAhem = {
    .es = "Ejem, ejem.",
    .en = "Ahem, ahem.",
    .pt = "Hum, hum.",
    .fr = "Hum, hum.",
    .de = "Ähem, ähem.",
    .it = "Ehm, ehm.",
    .ru = "Кхм, кхм.",
};

constexpr Text ThatSoundsGreat = {
    .es = "Suena estupendo. Gracias.",
    .en = "That sounds splendid. Thank you.",
    .pt = "Parece ótimo. Obrigado.",
    .fr = "Ça m'a l'air parfait. Merci.",
    .de = "Das klingt großartig. Danke.",
    .it = "Sembra fantastico. Grazie.",
    .ru = "Звучит отлично. Спасибо.",
};

constexpr Text TheSmileIsMadeUp = {
    .es = "Ahí estoy yo, en la repisa. El traje está bien. La sonrisa es inventada.",
    .en = "There I am, on the shelf. The suit is right. The smile is made up.",
    .pt = "Olha eu ali, na prateleira. O terno está certo. O sorriso é inventado.",
    .fr = "Me voilà, sur l'étagère. Le costume est ressemblant. Le sourire est inventé.",
    .de = "Da stehe ich, im Regal. Der Anzug stimmt. Das Lächeln ist erfunden.",
    .it = "Eccomi lì, sulla mensola. Il vestito è giusto. Il sorriso è inventato.",
    .ru = "Вон я, на полке. Костюм похож. Улыбку присочинили.",
};

constexpr Text AllThreePrizesAreHis = {
    .es = "Primer, segundo y tercer premio: todos suyos. La competencia era blanda.",
    .en = "First, second and third prize, all his. The competition must have been soft.",
    .pt = "Primeiro, segundo e terceiro lugar: tudo dele. A concorrência era mole.",
    .fr = "Premier, deuxième et troisième prix : tout pour lui. La concurrence était molle.",
    .de = "Erster, zweiter und dritter Preis: alle für ihn. Die Konkurrenz war wohl weich.",
    .it = "Primo, secondo e terzo premio: tutti suoi. La concorrenza era molle.",
    .ru = "Первый, второй и третий приз — всё ему. Соперники, видно, были мягкие.",
};

constexpr Text TheHamsterGotFurther = {
    .es = "Una rueda de hámster, vacía. El hámster llegó más lejos que yo.",
    .en = "An empty hamster wheel. The hamster has got further than I have.",
    .pt = "Uma roda de hamster, vazia. O hamster foi mais longe do que eu.",
    .fr = "Une roue de hamster, vide. Le hamster est allé plus loin que moi.",
    .de = "Ein leeres Hamsterrad. Der Hamster ist weiter gekommen als ich.",
    .it = "Una ruota per criceti, vuota. Il criceto è andato più lontano di me.",
    .ru = "Пустое колесо для хомяка. Хомяк ушёл дальше, чем я.",
};

constexpr Text INeedAWholeMazeForThat = {
    .es = "Corre y corre y no llega a ninguna parte. Yo para eso necesito un laberinto entero.",
    .en = "He runs and runs and gets nowhere. I need a whole maze for that.",
    .pt = "Corre, corre e não chega a lugar nenhum. Eu, para isso, preciso de um labirinto inteiro.",
    .fr = "Il court, il court, et n'arrive nulle part. Moi, pour ça, il me faut tout un labyrinthe.",
    .de = "Er rennt und rennt und kommt nirgends an. Ich brauche dafür ein ganzes Labyrinth.",
    .it = "Corre, corre e non arriva da nessuna parte. A me, per questo, serve un labirinto intero.",
    .ru = "Бежит, бежит, а всё на месте. Мне для этого нужен целый лабиринт.",
};

// --- people

constexpr Text AurelTesmoMarcan = {
    .es = "Aurel Tesmo Marcan",
    .en = "Aurel Tesmo Marcan",
    .pt = "Aurel Tesmo Marcan",
    .fr = "Aurel Tesmo Marcan",
    .de = "Aurel Tesmo Marcan",
    .it = "Aurel Tesmo Marcan",
    .ru = "Аурель Тесмо Маркан",
};
