#pragma once

#include "rooms/script.h"

// --- things and people

constexpr Text AScientist = {
    .es = "Un científico",
    .en = "A scientist",
    .pt = "Um cientista",
    .fr = "Un scientifique",
    .de = "Ein Wissenschaftler",
    .it = "Uno scienziato",
    .ru = "Учёный",
};

constexpr Text AMatchstick = {
    .es = "Un palito de fósforo",
    .en = "A matchstick",
    .pt = "Um palito de fósforo",
    .fr = "Une allumette",
    .de = "Ein Streichholz",
    .it = "Un fiammifero",
    .ru = "Спичка",
};

constexpr Text AComputerCable = {
    .es = "Un cable para computadora",
    .en = "A computer cable",
    .pt = "Um cabo de computador",
    .fr = "Un câble d'ordinateur",
    .de = "Ein Computerkabel",
    .it = "Un cavo per computer",
    .ru = "Компьютерный кабель",
};

// --- the doctor: everything is calculated, and nearly right

constexpr Text HisSubjectIsMice = {
    .es = "Lo suyo son los ratones. Un hámster le arruinaría todos los cálculos.",
    .en = "His field is mice. A hamster would upset all his calculations.",
    .pt = "O negócio dele são ratinhos. Um hamster estragaria todos os cálculos.",
    .fr = "Sa spécialité, ce sont les souris. Un hamster fausserait tous ses calculs.",
    .de = "Sein Fach sind Mäuse. Ein Hamster brächte alle seine Berechnungen durcheinander.",
    .it = "Lui si occupa di topi. Un criceto gli manderebbe all'aria tutti i calcoli.",
    .ru = "Он занимается мышами. Хомяк спутает ему все расчёты.",
};

constexpr Text ByMyCalculationsYouAreWendral = {
    .es = "Según mis cálculos, eres Wendral Guy. Margen de error: una cabeza.",
    .en = "By my calculations you are Wendral Guy. Margin of error: one head.",
    .pt = "Pelos meus cálculos, você é Wendral Guy. Margem de erro: uma cabeça.",
    .fr = "D'après mes calculs, tu es Wendral Guy. Marge d'erreur : une tête.",
    .de = "Nach meinen Berechnungen bist du Wendral Guy. Fehlertoleranz: ein Kopf.",
    .it = "Secondo i miei calcoli sei Wendral Guy. Margine d'errore: una testa.",
    .ru = "По моим расчётам, ты Уэндрал Гай. Погрешность — одна голова.",
};

constexpr Text IMadeYouWhatYouAre = {
    .es = "Es fácil: fui yo quien te convirtió en lo que eres. Con dos decimales.",
    .en = "That's easy: it was I who made you what you are. To two decimal places.",
    .pt = "É fácil: fui eu que transformei você no que é. Com duas casas decimais.",
    .fr = "C'est simple : c'est moi qui ai fait de toi ce que tu es. À deux décimales près.",
    .de = "Ganz einfach: Ich habe dich zu dem gemacht, was du bist. Auf zwei Stellen genau.",
    .it = "È facile: sono stato io a farti diventare quello che sei. Con due decimali.",
    .ru = "Всё просто: это я сделал тебя таким, какой ты есть. С точностью до сотых.",
};

constexpr Text ByMyCalculationsANewLife = {
    .es = "Pasabas por un mal momento. Según mis cálculos, un experimento te daría una vida nueva.",
    .en = "You were going through a bad patch. By my calculations an experiment would give you a new lease of life.",
    .pt = "Você passava por um momento difícil. Pelos meus cálculos, um experimento lhe daria uma vida nova.",
    .fr = "Tu traversais une mauvaise passe. D'après mes calculs, une expérience te donnerait une nouvelle vie.",
    .de = "Du hattest eine schwere Zeit. Nach meinen Berechnungen sollte ein Experiment dir ein neues Leben schenken.",
    .it = "Passavi un brutto momento. Secondo i miei calcoli un esperimento ti avrebbe dato una vita nuova.",
    .ru = "Ты переживал трудные времена. По моим расчётам, эксперимент должен был дать тебе новую жизнь.",
};

constexpr Text ExperimentEightyFourB = {
    .es = "El 84-B. Tenía que salirte un bigote. Salieron poderes, y unos brazos más bien largos. ¡Pero estás vivo!",
    .en = "Number 84-B. You were meant to grow a moustache. Instead you grew powers, and rather long arms. But you're alive!",
    .pt = "O 84-B. Era para crescer um bigode. Cresceram poderes, e uns braços um tanto longos. Mas você está vivo!",
    .fr = "La 84-B. Il devait te pousser une moustache. Il t'est poussé des pouvoirs, et des bras plutôt longs. Mais tu es vivant !",
    .de = "Nummer 84-B. Dir sollte ein Schnurrbart wachsen. Es wurden Kräfte und recht lange Arme. Aber du lebst!",
    .it = "L'84-B. Dovevano crescerti i baffi. Sono cresciuti dei poteri, e delle braccia piuttosto lunghe. Ma sei vivo!",
    .ru = "Номер 84-Б. У тебя должны были вырасти усы. А выросли способности и довольно длинные руки. Зато ты жив!",
};

constexpr Text WhereDidYouGetThatSuit = {
    .es = "Según mis cálculos, ya va siendo hora de hablar de tu traje. ¡Qué elegante! ¿Dónde lo compraste?",
    .en = "By my calculations it's high time to talk about your suit. So elegant! Where did you get it?",
    .pt = "Pelos meus cálculos, já é hora de falar do seu terno. Que elegante! Onde comprou?",
    .fr = "D'après mes calculs, il est grand temps de parler de ton costume. Quelle élégance ! Où l'as-tu trouvé ?",
    .de = "Nach meinen Berechnungen sollten wir jetzt über deinen Anzug reden. So elegant! Wo hast du ihn her?",
    .it = "Secondo i miei calcoli è ora di parlare del tuo vestito. Che eleganza! Dove l'hai preso?",
    .ru = "По моим расчётам, самое время поговорить о твоём костюме. Какой элегантный! Где купил?",
};

constexpr Text MyMouseWentIntoThatHole = {
    .es = "Mi ratón entró por ese agujero hace mucho. Debía volver a las cuatro, con un margen de un queso. Temo que le haya pasado algo.",
    .en = "My mouse went into that hole a long time ago. He was due back at four, give or take a cheese. I fear something has happened to him.",
    .pt = "Meu ratinho entrou naquele buraco faz tempo. Voltaria às quatro, com margem de um queijo. Temo que algo tenha acontecido com ele.",
    .fr = "Ma souris est entrée dans ce trou il y a longtemps. Elle devait rentrer à quatre heures, à un fromage près. Je crains le pire.",
    .de = "Meine Maus ist vor langer Zeit in diesem Loch verschwunden. Sie wollte um vier zurück sein, plus minus einen Käse. Ich fürchte, ihr ist etwas passiert.",
    .it = "Il mio topo è entrato in quel buco tanto tempo fa. Doveva tornare alle quattro, formaggio più, formaggio meno. Temo che gli sia successo qualcosa.",
    .ru = "Мой мышонок давно ушёл в ту нору. Обещал вернуться к четырём, плюс-минус кусочек сыра. Боюсь, с ним что-то случилось.",
};

constexpr Text HeIsInTrouble = {
    .es = "Nunca había tardado tanto. Según mis cálculos, está en apuros. Y esta vez revisé las cuentas.",
    .en = "He's never been away this long. By my calculations he's in trouble. And this time I've checked them.",
    .pt = "Ele nunca demorou tanto. Pelos meus cálculos, está em apuros. E desta vez eu conferi.",
    .fr = "Elle n'est jamais partie aussi longtemps. D'après mes calculs, elle a des ennuis. Et cette fois, j'ai vérifié.",
    .de = "So lange war sie noch nie weg. Nach meinen Berechnungen steckt sie in der Klemme. Und diesmal habe ich nachgerechnet.",
    .it = "Non è mai stato via così a lungo. Secondo i miei calcoli è nei guai. E stavolta i conti li ho ricontrollati.",
    .ru = "Так надолго он ещё не пропадал. По моим расчётам, он в беде. И на этот раз я всё перепроверил.",
};

constexpr Text ItCannotBeUndone = {
    .es = "Según mis cálculos, no. Pero si sigo investigando, algo encontraré. O perderé otra cosa.",
    .en = "By my calculations, no. But if I go on researching, I may find something. Or lose something else.",
    .pt = "Pelos meus cálculos, não. Mas, se eu continuar pesquisando, talvez encontre algo. Ou perca outra coisa.",
    .fr = "D'après mes calculs, non. Mais si je continue à chercher, je trouverai peut-être quelque chose. Ou je perdrai autre chose.",
    .de = "Nach meinen Berechnungen nicht. Aber wenn ich weiterforsche, finde ich vielleicht etwas. Oder verliere etwas anderes.",
    .it = "Secondo i miei calcoli, no. Ma se continuo a studiare, forse troverò qualcosa. O perderò qualcos'altro.",
    .ru = "По моим расчётам, нет. Но если продолжу исследования, что-нибудь найду. Или что-нибудь потеряю.",
};

constexpr Text AVolunteerWasDue = {
    .es = "¡Gracias! Estadísticamente, hoy tocaba un voluntario.",
    .en = "Thank you! Statistically, a volunteer was due today.",
    .pt = "Obrigado! Estatisticamente, hoje era dia de aparecer um voluntário.",
    .fr = "Merci ! Statistiquement, un volontaire était prévu aujourd'hui.",
    .de = "Danke! Statistisch gesehen war heute ein Freiwilliger fällig.",
    .it = "Grazie! Statisticamente, oggi toccava a un volontario.",
    .ru = "Спасибо! По статистике, сегодня как раз полагался доброволец.",
};

constexpr Text IWillSprayYou = {
    .es = "Te rociaré con mi fórmula para encoger, así cabrás por el agujero. Al volver recuperarás tu tamaño. Según mis cálculos, el mismo.",
    .en = "I'll spray you with my shrinking formula, so that you fit into the hole. When you return, you'll get your size back. By my calculations, the same one.",
    .pt = "Vou borrifar em você a fórmula de encolher, assim você passa pelo buraco. Na volta, recupera o seu tamanho. Pelos meus cálculos, o mesmo.",
    .fr = "Je vais t'asperger de ma formule rétrécissante, pour que tu passes par le trou. Au retour, tu retrouveras ta taille. D'après mes calculs, la même.",
    .de = "Ich besprühe dich mit meiner Schrumpfformel, damit du ins Loch passt. Danach bekommst du deine Größe wieder. Nach meinen Berechnungen dieselbe.",
    .it = "Ti spruzzerò la formula per rimpicciolire, così passi dal buco. Al ritorno riavrai la tua statura. Secondo i miei calcoli, la stessa.",
    .ru = "Я обрызгаю тебя уменьшающей формулой, чтобы ты пролез в нору. Вернёшься — получишь свой рост обратно. По моим расчётам, тот же самый.",
};

constexpr Text YouBroughtHimBack = {
    .es = "¡Mi querido ratón! ¡Lo trajiste de vuelta! Quieto ahora: viene la fórmula para agrandar.",
    .en = "My dear mouse! You've brought him back! Now hold still: here comes the enlarging formula.",
    .pt = "Meu querido ratinho! Você o trouxe de volta! Agora fique parado: lá vai a fórmula de aumentar.",
    .fr = "Ma chère souris ! Tu l'as ramenée ! Ne bouge plus : voici la formule agrandissante.",
    .de = "Meine liebe Maus! Du hast sie zurückgebracht! Halt still, jetzt kommt die Vergrößerungsformel.",
    .it = "Il mio caro topo! L'hai riportato! Ora sta' fermo: ecco la formula per ingrandire.",
    .ru = "Мой дорогой мышонок! Ты его вернул! А теперь замри: будет увеличивающая формула.",
};

constexpr Text HowCanIThankYou = {
    .es = "¿Cómo podré agradecértelo? Según mis cálculos, de ninguna manera.",
    .en = "How can I ever thank you? By my calculations, I can't.",
    .pt = "Como posso lhe agradecer? Pelos meus cálculos, não dá.",
    .fr = "Comment te remercier ? D'après mes calculs, c'est impossible.",
    .de = "Wie kann ich dir danken? Nach meinen Berechnungen gar nicht.",
    .it = "Come posso ringraziarti? Secondo i miei calcoli, in nessun modo.",
    .ru = "Как мне тебя отблагодарить? По моим расчётам, никак.",
};

constexpr Text TheFormulasAreYours = {
    .es = "Llévatelas. Es lo menos que puedo hacer. Lo comprobé: exactamente lo menos.",
    .en = "Take them. It's the least I can do. I've checked: exactly the least.",
    .pt = "Leve-as. É o mínimo que posso fazer. Eu conferi: exatamente o mínimo.",
    .fr = "Prends-les. C'est la moindre des choses. J'ai vérifié : exactement la moindre.",
    .de = "Nimm sie mit. Das ist das Mindeste. Ich habe nachgerechnet: genau das Mindeste.",
    .it = "Prendile. È il minimo che posso fare. Ho controllato: esattamente il minimo.",
    .ru = "Бери. Это самое малое, что я могу сделать. Я проверил: именно самое малое.",
};

constexpr Text AtLeastYouTried = {
    .es = "Mi ratón no vino contigo... Al menos lo intentaste. Quieto: te devuelvo tu tamaño.",
    .en = "My mouse isn't with you... At least you tried. Hold still: I'll make you big again.",
    .pt = "Meu ratinho não veio com você... Pelo menos você tentou. Fique parado: vou devolver o seu tamanho.",
    .fr = "Ma souris n'est pas avec toi... Au moins, tu as essayé. Ne bouge pas : je te rends ta taille.",
    .de = "Meine Maus ist nicht bei dir ... Wenigstens hast du es versucht. Halt still, ich mache dich wieder groß.",
    .it = "Il mio topo non è con te... Almeno ci hai provato. Sta' fermo: ti restituisco la statura.",
    .ru = "Мышонка с тобой нет... По крайней мере, ты попытался. Замри: верну тебе рост.",
};

// --- Wendral

constexpr Text GoodEveningHonourableSir = {
    .es = "Buenas noches, venerable anciano. ¿Ese émbolo siempre cuelga tan bajo?",
    .en = "Good evening, venerable sir. Does that plunger always hang so low?",
    .pt = "Boa noite, venerável senhor. Esse êmbolo fica sempre tão baixo?",
    .fr = "Bonsoir, vénérable monsieur. Ce piston pend toujours aussi bas ?",
    .de = "Guten Abend, ehrwürdiger Herr. Hängt der Kolben immer so tief?",
    .it = "Buonasera, venerabile signore. Quello stantuffo pende sempre così basso?",
    .ru = "Добрый вечер, почтенный старец. Этот поршень всегда так низко висит?",
};

constexpr Text HowDoYouKnowMe = {
    .es = "¿De dónde me conoces?",
    .en = "How do you know me?",
    .pt = "De onde você me conhece?",
    .fr = "D'où me connais-tu ?",
    .de = "Woher kennst du mich?",
    .it = "Come fai a conoscermi?",
    .ru = "Откуда ты меня знаешь?",
};

constexpr Text WhatMakesYouSad = {
    .es = "¿Por qué estás triste?",
    .en = "What makes you so sad?",
    .pt = "Por que você está triste?",
    .fr = "Qu'est-ce qui te rend triste ?",
    .de = "Was macht dich so traurig?",
    .it = "Che cosa ti rattrista?",
    .ru = "О чём ты грустишь?",
};

constexpr Text CanItBeUndone = {
    .es = "¿Se puede revertir el experimento 84-B?",
    .en = "Can experiment 84-B be undone?",
    .pt = "Dá para reverter o experimento 84-B?",
    .fr = "Peut-on annuler l'expérience 84-B ?",
    .de = "Lässt sich Experiment 84-B rückgängig machen?",
    .it = "L'esperimento 84-B si può annullare?",
    .ru = "Эксперимент 84-Б обратим?",
};

constexpr Text IWouldLikeToHelp = {
    .es = "Me gustaría ayudarte a buscar al ratón.",
    .en = "I'd like to help you find the mouse.",
    .pt = "Eu gostaria de ajudar a achar o ratinho.",
    .fr = "J'aimerais t'aider à retrouver la souris.",
    .de = "Ich möchte dir helfen, die Maus zu finden.",
    .it = "Vorrei aiutarti a trovare il topo.",
    .ru = "Я хотел бы помочь найти мышонка.",
};

constexpr Text SomethingHappenedToMe = {
    .es = "No entiendo. Sé que algo me pasó, pero recuerdo poco. Como de una buena fiesta.",
    .en = "I don't understand. I know something happened to me, but I hardly remember a thing. Like after a good party.",
    .pt = "Não entendo. Sei que algo me aconteceu, mas lembro pouco. Como de uma boa festa.",
    .fr = "Je ne comprends pas. Je sais qu'il m'est arrivé quelque chose, mais je m'en souviens à peine. Comme d'une bonne fête.",
    .de = "Das verstehe ich nicht. Etwas ist mit mir passiert, aber ich weiß kaum noch was. Wie nach einer guten Feier.",
    .it = "Non capisco. So che mi è successo qualcosa, ma ricordo poco. Come dopo una bella festa.",
    .ru = "Не понимаю. Знаю, что со мной что-то случилось, но помню мало. Как после хорошей вечеринки.",
};

constexpr Text WhatExperiment = {
    .es = "¿Experimento? ¿Qué experimento?",
    .en = "Experiment? What experiment?",
    .pt = "Experimento? Que experimento?",
    .fr = "Une expérience ? Quelle expérience ?",
    .de = "Experiment? Welches Experiment?",
    .it = "Esperimento? Quale esperimento?",
    .ru = "Эксперимент? Какой эксперимент?",
};

constexpr Text YouHaveChangedTheSubject = {
    .es = "Acabas de cambiar de tema. Gracias por una explicación tan breve.",
    .en = "You've just changed the subject. Thank you for keeping the explanation so short.",
    .pt = "Você acaba de mudar de assunto. Obrigado pela explicação tão breve.",
    .fr = "Tu viens de changer de sujet. Merci pour cette explication si brève.",
    .de = "Du hast gerade das Thema gewechselt. Danke für die kurze Erklärung.",
    .it = "Hai appena cambiato argomento. Grazie per la spiegazione così breve.",
    .ru = "Ты только что сменил тему. Спасибо за столь краткое объяснение.",
};

constexpr Text MiceLikeToExplore = {
    .es = "A los ratones les gusta explorar.",
    .en = "Mice like to explore.",
    .pt = "Ratos gostam de explorar.",
    .fr = "Les souris aiment explorer.",
    .de = "Mäuse gehen gern auf Entdeckungsreise.",
    .it = "Ai topi piace esplorare.",
    .ru = "Мыши любят приключения.",
};

constexpr Text MaybeHeIsPlayingOrNeedsMe = {
    .es = "Tranquilo. Tal vez solo juega a las escondidas, y eso puede durar años. Aunque también podría ofrecerte mi ayuda.",
    .en = "Calm down. Maybe he's only playing hide-and-seek. That can take years. Then again, I could offer my help.",
    .pt = "Calma. Talvez ele só esteja brincando de esconde-esconde, e isso pode durar anos. Se bem que eu podia oferecer ajuda.",
    .fr = "Du calme. Elle joue peut-être à cache-cache, et ça peut durer des années. Cela dit, je pourrais proposer mon aide.",
    .de = "Beruhige dich. Vielleicht spielt sie nur Verstecken, das kann Jahre dauern. Andererseits könnte ich meine Hilfe anbieten.",
    .it = "Tranquillo. Forse gioca solo a nascondino, e può durare anni. Però potrei anche offrirti il mio aiuto.",
    .ru = "Успокойся. Может, он просто играет в прятки, а это на годы. Хотя я мог бы и помощь предложить.",
};

constexpr Text IllKeepWhatIsLeftOfMe = {
    .es = "Entiendo. Prefiero conservar lo que queda de mí.",
    .en = "I understand. I'd rather keep what's left of me.",
    .pt = "Entendo. Prefiro ficar com o que sobrou de mim.",
    .fr = "Je comprends. Je préfère garder ce qui reste de moi.",
    .de = "Verstehe. Was von mir übrig ist, behalte ich lieber.",
    .it = "Capisco. Preferisco tenermi quello che resta di me.",
    .ru = "Понимаю. То, что от меня осталось, я лучше поберегу.",
};

constexpr Text ItSeemsToBeInTheScript = {
    .es = "No suelo hacer favores. Pero parece que está en el guion.",
    .en = "I don't usually do favours. But it seems to be in the script.",
    .pt = "Não costumo fazer favores. Mas parece que está no roteiro.",
    .fr = "D'habitude, je ne rends pas service. Mais c'est dans le scénario, on dirait.",
    .de = "Ich tue sonst niemandem einen Gefallen. Aber es steht wohl im Drehbuch.",
    .it = "Di solito non faccio favori. Ma pare che sia nel copione.",
    .ru = "Обычно я никому не помогаю. Но, кажется, так написано в сценарии.",
};

constexpr Text ThoseFormulasLookInteresting = {
    .es = "Esas fórmulas se ven interesantes.",
    .en = "Those formulas look interesting.",
    .pt = "Essas fórmulas parecem interessantes.",
    .fr = "Ces formules ont l'air intéressantes.",
    .de = "Diese Formeln sehen interessant aus.",
    .it = "Quelle formule sembrano interessanti.",
    .ru = "Интересные у тебя формулы.",
};

constexpr Text IllReadTheLabelFirst = {
    .es = "Gracias, doctor. Antes leeré la etiqueta.",
    .en = "Thank you, doctor. I'll read the label first.",
    .pt = "Obrigado, doutor. Antes vou ler o rótulo.",
    .fr = "Merci, docteur. Je lirai d'abord l'étiquette.",
    .de = "Danke, Doktor. Ich lese vorher das Etikett.",
    .it = "Grazie, dottore. Prima leggerò l'etichetta.",
    .ru = "Спасибо, доктор. Но сначала прочту этикетку.",
};

constexpr Text SmallerThanMyRoom = {
    .es = "Un agujero de ratón. He tenido habitaciones pequeñas, pero ahí no me cabe ni el zapato.",
    .en = "A mouse hole. I've had small rooms before, but never one I couldn't get a shoe into.",
    .pt = "Um buraco de rato. Já tive quartos pequenos, mas nesse não entra nem o meu sapato.",
    .fr = "Un trou de souris. J'ai eu de petites chambres, mais là, même ma chaussure n'entre pas.",
    .de = "Ein Mauseloch. Ich hatte schon kleine Zimmer, aber hier passt nicht einmal mein Schuh hinein.",
    .it = "Un buco da topo. Ho avuto camere piccole, ma qui non entra nemmeno la mia scarpa.",
    .ru = "Мышиная нора. Бывали у меня тесные номера, но сюда не влезет и ботинок.",
};

constexpr Text RoomyOnceTheDoctorMakesMeSmall = {
    .es = "Ahí dentro hay lugar de sobra. Pero antes el doctor tiene que hacerme chiquito.",
    .en = "Surprisingly roomy in there. But first the doctor has to make me small.",
    .pt = "Lá dentro é bem espaçoso. Mas antes o doutor precisa me deixar pequeno.",
    .fr = "C'est étonnamment spacieux, là-dedans. Mais d'abord, le docteur doit me rétrécir.",
    .de = "Da drin ist es erstaunlich geräumig. Aber erst muss mich der Doktor klein machen.",
    .it = "Là dentro è sorprendentemente spazioso. Ma prima il dottore deve rimpicciolirmi.",
    .ru = "Внутри на удивление просторно. Но сначала доктор должен меня уменьшить.",
};

constexpr Text HeLikesHisMouseInOnePiece = {
    .es = "¿Un zorro en el agujero del ratón? El doctor prefiere a su ratón entero.",
    .en = "A fox in the mouse hole? The doctor likes his mouse in one piece.",
    .pt = "Uma raposa no buraco do rato? O doutor prefere o ratinho dele inteiro.",
    .fr = "Un renard dans le trou de souris ? Le docteur préfère sa souris entière.",
    .de = "Ein Fuchs im Mauseloch? Der Doktor hat seine Maus lieber am Stück.",
    .it = "Una volpe nel buco del topo? Il dottore preferisce il suo topo intero.",
    .ru = "Лису в мышиную нору? Доктору его мышонок нужен целым.",
};

constexpr Text NowIMustLookTouched = {
    .es = "Juntos otra vez. Ahora tengo que parecer conmovido.",
    .en = "Together again. Now I have to look touched.",
    .pt = "Juntos de novo. Agora tenho que parecer comovido.",
    .fr = "Enfin réunis. Maintenant, il faut que j'aie l'air ému.",
    .de = "Wieder vereint. Jetzt muss ich gerührt aussehen.",
    .it = "Di nuovo insieme. Adesso mi tocca sembrare commosso.",
    .ru = "Снова вместе. Теперь надо выглядеть растроганным.",
};

constexpr Text ThePatientNeverGetsOne = {
    .es = "Dos batas: una de doctor y una de ratón. Para el paciente nunca hay.",
    .en = "Two coats: one for the doctor, one for a mouse. The patient never gets one.",
    .pt = "Dois jalecos: um de doutor e um de rato. Para o paciente nunca tem.",
    .fr = "Deux blouses : une de docteur, une de souris. Pour le patient, jamais rien.",
    .de = "Zwei Kittel: einer für den Doktor, einer für eine Maus. Der Patient geht immer leer aus.",
    .it = "Due camici: uno da dottore, uno da topo. Per il paziente non ce n'è mai.",
    .ru = "Два халата: докторский и мышиный. А пациенту, как всегда, ничего.",
};

constexpr Text IAmStandingInTheMedicine = {
    .es = "Rayas de medir por toda la pared. O sea que la dosis soy yo.",
    .en = "Measuring marks all the way up the wall. So the dose is me.",
    .pt = "Marcas de medida pela parede toda. Então a dose sou eu.",
    .fr = "Des graduations tout le long du mur. La dose, c'est donc moi.",
    .de = "Messstriche die ganze Wand hinauf. Dann bin ich wohl die Dosis.",
    .it = "Tacche di misura su tutta la parete. Dunque la dose sono io.",
    .ru = "Мерные деления до самого верха. Выходит, доза — это я.",
};

constexpr Text SomebodysHatIsStillThere = {
    .es = "El sombrero de alguien, bajo el émbolo. Espero que se lo haya quitado antes.",
    .en = "Somebody's hat, under the plunger. I do hope he took it off first.",
    .pt = "O chapéu de alguém, debaixo do êmbolo. Espero que ele tenha tirado antes.",
    .fr = "Le chapeau de quelqu'un, sous le piston. J'espère qu'il l'avait enlevé.",
    .de = "Da klemmt ein Hut unter dem Kolben. Hoffentlich hatte er ihn vorher abgenommen.",
    .it = "Un cappello, sotto lo stantuffo. Spero che se lo fosse tolto prima.",
    .ru = "Чья-то шляпа под поршнем. Надеюсь, её успели снять.",
};

constexpr Text ElsewhereItWouldBeTheMinibar = {
    .es = "Un frasco con algo turquesa. En otro sitio sería el minibar.",
    .en = "A flask of something turquoise. Elsewhere it would be the minibar.",
    .pt = "Um frasco com algo turquesa. Em outro lugar seria o frigobar.",
    .fr = "Une fiole de liquide turquoise. Ailleurs, ce serait le minibar.",
    .de = "Ein Glaskolben mit etwas Türkisem. Anderswo wäre das die Minibar.",
    .it = "Un'ampolla con qualcosa di turchese. Altrove sarebbe il minibar.",
    .ru = "Колба с чем-то бирюзовым. В другом месте это был бы мини-бар.",
};

constexpr Text EvenMiceGetABetterRoom = {
    .es = "Una caja de fósforos con almohada y queso. Aquí hasta los ratones duermen mejor que yo.",
    .en = "A matchbox with a pillow and cheese. Here even the mice get a better room than I do.",
    .pt = "Uma caixa de fósforos com travesseiro e queijo. Aqui até os ratos dormem melhor que eu.",
    .fr = "Une boîte d'allumettes avec oreiller et fromage. Ici, même les souris sont mieux logées que moi.",
    .de = "Eine Streichholzschachtel mit Kissen und Käse. Hier wohnen sogar die Mäuse besser als ich.",
    .it = "Una scatola di fiammiferi con cuscino e formaggio. Qui perfino i topi hanno una stanza migliore.",
    .ru = "Спичечный коробок с подушкой и сыром. Тут даже мышам дают номер получше.",
};

constexpr Text TheyHaveALotToCalculate = {
    .es = "Esos dos tienen mucho que calcular. No voy a restarles tiempo.",
    .en = "Those two have a lot to calculate. I'd only be the remainder.",
    .pt = "Esses dois têm muito o que calcular. Não vou subtrair o tempo deles.",
    .fr = "Ces deux-là ont beaucoup à calculer. Je ne vais pas leur soustraire de temps.",
    .de = "Die beiden haben viel zu berechnen. Ich will nicht dazwischenrechnen.",
    .it = "Quei due hanno molto da calcolare. Non voglio sottrarre loro tempo.",
    .ru = "Этим двоим есть что посчитать. Не буду отнимать у них время.",
};
