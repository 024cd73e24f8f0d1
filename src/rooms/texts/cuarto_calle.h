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

constexpr Text PremiseAndPlea = {
    .es = "Wendral Guy tendrá que enfrentarse a peligrosas creepypastas. ¡Ayúdalo a escapar sano y salvo!",
    .en = "Wendral Guy will have to face dangerous creepypastas. Help him get away safe and sound!",
    .pt = "Wendral Guy vai ter que enfrentar creepypastas perigosas. Ajude-o a escapar são e salvo!",
    .fr = "Wendral Guy va devoir affronter de dangereuses creepypastas. Aide-le à s'échapper sain et sauf !",
    .de = "Wendral Guy muss es mit gefährlichen Creepypastas aufnehmen. Hilf ihm, heil davonzukommen!",
    .it = "Wendral Guy dovrà affrontare pericolose creepypasta. Aiutalo a fuggire sano e salvo!",
    .ru = "Уэндралу Гаю предстоит встреча с опасными крипипастами. Помоги ему выбраться целым и невредимым!",
};

constexpr Text WholePremise = {
    .es = "El malvado Corvask ha secuestrado a Wendral Guy para obligarlo a jugar su juego perverso, rodeado de peligrosas creepypastas. ¡Ayúdalo a escapar!",
    .en = "The evil Corvask has kidnapped Wendral Guy to make him play a wicked game full of dangerous creepypastas. Help him escape!",
    .pt = "O malvado Corvask sequestrou Wendral Guy para obrigá-lo a jogar seu jogo perverso, cercado de creepypastas perigosas. Ajude-o a escapar!",
    .fr = "L'infâme Corvask a enlevé Wendral Guy pour le forcer à jouer à son jeu cruel, au milieu de dangereuses creepypastas. Aide-le à s'échapper !",
    .de = "Der finstere Corvask hat Wendral Guy entführt und zwingt ihn zu seinem bösen Spiel, mitten unter gefährlichen Creepypastas. Hilf ihm zu entkommen!",
    .it = "Il perfido Corvask ha rapito Wendral Guy per costringerlo al suo gioco malvagio, circondato da pericolose creepypasta. Aiutalo a fuggire!",
    .ru = "Злодей Корваск похитил Уэндрала Гая, чтобы втянуть его в свою коварную игру среди опасных крипипаст. Помоги ему сбежать!",
};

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

constexpr Text LostToHerobrine = {
    .es = "Quien abre bien los ojos descubre cómo librarse de Herobrine. Abrirlos de miedo no cuenta.",
    .en = "Keep your eyes open and you'll find out how to get rid of Herobrine. Wide with terror doesn't count.",
    .pt = "Quem abre bem os olhos descobre como se livrar do Herobrine. Arregalar de medo não vale.",
    .fr = "Ouvre bien les yeux et tu sauras comment te débarrasser d'Herobrine. Les écarquiller de peur ne compte pas.",
    .de = "Wer die Augen aufmacht, findet heraus, wie man Herobrine loswird. Vor Schreck aufreißen zählt nicht.",
    .it = "Chi tiene gli occhi aperti scopre come liberarsi di Herobrine. Spalancarli dal terrore non vale.",
    .ru = "Смотри в оба — и поймёшь, как избавиться от Херобрина. Вытаращить глаза от ужаса не считается.",
};

constexpr Text LostToJack = {
    .es = "A Laughing Jack solo se le gana con engaños. ¡Quien ríe último, ríe mejor!",
    .en = "Only trickery beats Laughing Jack. He who laughs last, laughs best!",
    .pt = "Só com malandragem se vence o Laughing Jack. Quem ri por último, ri melhor!",
    .fr = "Seule la ruse vient à bout de Laughing Jack. Rira bien qui rira le dernier !",
    .de = "Laughing Jack besiegt nur, wer zu täuschen versteht. Wer zuletzt lacht, lacht am besten!",
    .it = "Laughing Jack si batte solo con l'inganno. Ride bene chi ride ultimo!",
    .ru = "Смеющегося Джека можно взять только хитростью. Хорошо смеётся тот, кто смеётся последним!",
};

constexpr Text LostToJack2 = {
    .es = "¡El plan no está mal! Solo le falta una pizca de engaño: una bomba con cara de bomba no engaña a nadie.",
    .en = "Not a bad plan! It only lacks a pinch of deception: a bomb that looks like a bomb fools nobody.",
    .pt = "O plano não é ruim! Só falta uma pitada de malandragem: bomba com cara de bomba não engana ninguém.",
    .fr = "Pas mal, ton plan ! Il manque juste une pincée de ruse : une bombe qui a l'air d'une bombe ne trompe personne.",
    .de = "Kein schlechter Plan! Nur eine Prise Täuschung fehlt: Auf eine Bombe, die wie eine Bombe aussieht, fällt keiner rein.",
    .it = "Il piano non è male! Manca solo un pizzico d'inganno: in una bomba che sembra una bomba non ci casca nessuno.",
    .ru = "План неплох! Не хватает щепотки обмана: бомба, похожая на бомбу, никого не проведёт.",
};

constexpr Text LostToPikachu = {
    .es = "Dale a Pikachoo.exe un poco de su propia medicina. Dicen que pone los pelos de punta.",
    .en = "Give Pikachoo.exe a taste of his own medicine. They say it's shockingly good.",
    .pt = "Dê ao Pikachoo.exe uma dose do próprio remédio. Dizem que é de arrepiar.",
    .fr = "Rends à Pikachoo.exe la monnaie de sa pièce. Le courant passera entre vous.",
    .de = "Schlag Pikachoo.exe mit seinen eigenen Waffen. Das wird spannend!",
    .it = "Ripaga Pikachoo.exe con la sua stessa moneta. Dicono che dia la scossa.",
    .ru = "Бей Pikachoo.exe его же оружием. Говорят, бодрит с первого разряда.",
};

constexpr Text LostToTeletubie = {
    .es = "¿Dejarse atrapar con este sol tan lindo? Mala idea. ¡Ten una más brillante, y rápido!",
    .en = "Getting caught on such a sunny day? Bad idea. Have a brighter one, and fast!",
    .pt = "Deixar-se pegar num dia de sol tão lindo? Péssima ideia. Tenha uma mais brilhante, e rápido!",
    .fr = "Te faire attraper par un si beau soleil ? Mauvaise idée. Trouves-en une plus brillante, et vite !",
    .de = "An so einem sonnigen Tag gefangen werden? Schlechte Idee. Lass dir was Helleres einfallen, und zwar schnell!",
    .it = "Farsi prendere con questo bel sole? Pessima idea. Fattene venire una più brillante, e in fretta!",
    .ru = "Попасться в такой солнечный день? Плохая идея. Придумай что-нибудь поярче, и побыстрее!",
};

constexpr Text LostToAspiradora = {
    .es = "Mumu se traga todo lo que entra por la puerta. La ventana es más segura, y queda cerca de su enchufe.",
    .en = "Mumu vacuums up whatever comes in by the door. The window is safer, and near her plug.",
    .pt = "Mumu engole tudo o que entra pela porta. A janela é mais segura, e fica perto da tomada.",
    .fr = "Mumu avale tout ce qui passe la porte. La fenêtre est plus sûre, et plus près de sa prise.",
    .de = "Mumu schluckt alles, was durch die Tür kommt. Am Fenster ist es sicherer. Und näher an ihrem Stecker.",
    .it = "Mumù ingoia tutto quello che entra dalla porta. La finestra è più sicura, e più vicina alla spina.",
    .ru = "Муму глотает всех, кто входит в дверь. У окна безопаснее. И до розетки ближе.",
};

constexpr Text LostToSonic = {
    .es = "Nadie corre más que Zonic.exe. Pero una trampa no necesita correr: ¡haz que caiga en ella!",
    .en = "Nobody outruns Zonic.exe. But a trap doesn't need to run. Lure him into one!",
    .pt = "Ninguém corre mais que o Zonic.exe. Mas uma armadilha não precisa correr: atraia-o para uma!",
    .fr = "Personne ne court plus vite que Zonic.exe. Mais un piège n'a pas besoin de courir : attire-le dedans !",
    .de = "Keiner ist schneller als Zonic.exe. Aber eine Falle muss nicht rennen: Lock ihn hinein!",
    .it = "Nessuno corre più di Zonic.exe. Ma una trappola non ha bisogno di correre: attiralo lì!",
    .ru = "Обогнать Zonic.exe не может никто. Но ловушке бегать не нужно: замани его туда!",
};

constexpr Text LostToCirco = {
    .es = "Cuidado con los cañones del circo de Laughing Jack. ¡Esa rueda necesita un giro de 180 grados!",
    .en = "Beware of the cannons in Laughing Jack's circus. One good turn deserves another direction!",
    .pt = "Cuidado com os canhões do circo do Laughing Jack. Que a roda da sorte gire para o outro lado!",
    .fr = "Gare aux canons du cirque de Laughing Jack ! La roue finit toujours par tourner, même dans l'autre sens.",
    .de = "Vorsicht vor den Kanonen in Laughing Jacks Zirkus! Wer am Rad dreht, achte auf die Richtung.",
    .it = "Occhio ai cannoni del circo di Laughing Jack! La ruota gira per tutti. Magari anche al contrario.",
    .ru = "Берегись пушек в цирке Смеющегося Джека! Пора колесу фортуны крутиться в другую сторону.",
};

constexpr Text LostToPerro = {
    .es = "Mirar a Smiley Dog vuelve loco a cualquiera. Un antivirus protege computadoras, no nervios.",
    .en = "One look at Smiley Dog drives anyone mad. An antivirus protects computers, not nerves.",
    .pt = "Olhar para o Smiley Dog enlouquece qualquer um. Um antivírus protege computadores, não nervos.",
    .fr = "Regarder Smiley Dog rend fou n'importe qui. Un antivirus protège les ordinateurs, pas les nerfs.",
    .de = "Wer Smiley Dog ansieht, verliert den Verstand. Ein Virenschutz rettet Computer, keine Nerven.",
    .it = "Guardare Smiley Dog fa impazzire chiunque. Un antivirus protegge i computer, non i nervi.",
    .ru = "Один взгляд на Улыбчивого Пса сведёт с ума любого. Антивирус бережёт компьютеры, а не нервы.",
};

constexpr Text LostToLink = {
    .es = "Contra Linnk.exe no sirven ni los puños ni las excusas. Solo un poderoso objeto mágico puede con él.",
    .en = "Neither fists nor excuses will stop Linnk.exe. Only a powerful magic object can.",
    .pt = "Nem socos nem desculpas detêm o Linnk.exe. Só um poderoso objeto mágico.",
    .fr = "Ni les poings ni les excuses n'arrêtent Linnk.exe. Seul un puissant objet magique en est capable.",
    .de = "Gegen Linnk.exe helfen weder Fäuste noch Ausreden. Nur ein mächtiger magischer Gegenstand.",
    .it = "Né i pugni né le scuse fermano Linnk.exe. Ci riesce solo un potente oggetto magico.",
    .ru = "Ни кулаки, ни отговорки не остановят Linnk.exe. Только могущественный волшебный предмет.",
};

constexpr Text LostToSkull = {
    .es = "Skull Guy ataca apenas te ve la cara. Engáñalo, y no sabrá a quién atacar.",
    .en = "Skull Guy attacks the moment he sees your face. Fool him, and he won't know who to attack.",
    .pt = "Skull Guy ataca assim que vê a sua cara. Engane-o, e ele não saberá quem atacar.",
    .fr = "Skull Guy attaque dès qu'il voit ta tête. Trompe-le, et il ne saura plus qui attaquer.",
    .de = "Skull Guy greift an, sobald er dein Gesicht sieht. Täusch ihn, und er greift ins Leere.",
    .it = "Skull Guy attacca appena vede la tua faccia. Ingannalo, e non saprà più chi attaccare.",
    .ru = "Скалл Гай нападает, едва увидит твоё лицо. Обмани его — и нападать будет не на кого.",
};

constexpr Text LostToLavender = {
    .es = "Lavender es casi invencible. Pero con una idea luminosa, ni siquiera te atacará.",
    .en = "Lavender can hardly be beaten. But with one bright idea, she won't even attack.",
    .pt = "Lavender é quase invencível. Mas, com uma ideia luminosa, ela nem vai atacar.",
    .fr = "Lavender est presque invincible. Mais avec une idée lumineuse, elle n'attaquera même pas.",
    .de = "Lavender ist kaum zu besiegen. Der Lichtblick: Man kann dafür sorgen, dass sie gar nicht erst angreift.",
    .it = "Lavender è quasi invincibile. Ma con un'idea luminosa non ti attaccherà nemmeno.",
    .ru = "Лавендер почти непобедима. Но одна светлая мысль — и она даже не нападёт.",
};

constexpr Text LostToZalgo2 = {
    .es = "Zalgo nunca juega limpio, y menos cuando pierde. Pero hay una manera: ¡piensa rápido!",
    .en = "Zalgo never plays fair, least of all when he's losing. But there is a way: think fast!",
    .pt = "Zalgo nunca joga limpo, muito menos quando perde. Mas há um jeito: pense rápido!",
    .fr = "Zalgo ne joue jamais franc jeu, surtout quand il perd. Mais il y a un moyen : réfléchis vite !",
    .de = "Zalgo spielt nie fair, schon gar nicht, wenn er verliert. Aber es gibt einen Weg: Denk schnell!",
    .it = "Zalgo non gioca mai pulito, men che meno quando perde. Ma un modo c'è: pensa in fretta!",
    .ru = "Залго никогда не играет честно, особенно когда проигрывает. Но выход есть: соображай быстрее!",
};

constexpr Text LostToZalgo = {
    .es = "¿No sabes la respuesta? Alguien que sepa mucho de creepypastas podría darte una mano.",
    .en = "Don't know the answer? Someone who knows his creepypastas might lend you a hand.",
    .pt = "Não sabe a resposta? Alguém que entenda de creepypastas pode dar uma mãozinha.",
    .fr = "Tu ne connais pas la réponse ? Un expert en creepypastas pourrait te donner un coup de main.",
    .de = "Du weißt die Antwort nicht? Wer sich mit Creepypastas auskennt, hilft dir vielleicht auf die Sprünge.",
    .it = "Non sai la risposta? Qualcuno che conosce bene le creepypasta potrebbe darti una mano.",
    .ru = "Не знаешь ответа? Тот, кто разбирается в крипипастах, может подсказать.",
};

constexpr Text LostToEyeless = {
    .es = "Eyeless no tiene ojos, pero es todo oídos. Averigua qué le gusta escuchar.",
    .en = "Eyeless has no eyes, but he's all ears. Find out what he likes to hear.",
    .pt = "Eyeless não tem olhos, mas é todo ouvidos. Descubra o que ele gosta de ouvir.",
    .fr = "Eyeless n'a pas d'yeux, mais il est tout ouïe. Trouve ce qu'il aime entendre.",
    .de = "Eyeless hat keine Augen, aber er ist ganz Ohr. Finde heraus, was er gern hört.",
    .it = "Eyeless non ha occhi, ma è tutto orecchi. Scopri che cosa gli piace ascoltare.",
    .ru = "У Айлесса нет глаз, зато отличный слух. Узнай, что он любит слушать.",
};

constexpr Text LostToRake = {
    .es = "Rake no ve la hora de rastrillarte. Pero por algo que brille se olvida hasta de ti.",
    .en = "Rake can't wait to rake you in. But he'd much rather rake in something that glitters.",
    .pt = "Rake não vê a hora de passar o rastelo em você. Mas, por algo que brilhe, ele esquece até você.",
    .fr = "Rake meurt d'envie de te ratisser. Mais pour quelque chose qui brille, il t'oublierait aussitôt.",
    .de = "Rake kann es kaum erwarten, dich zusammenzuharken. Aber was glänzt, harkt er noch viel lieber.",
    .it = "Rake non vede l'ora di rastrellarti. Ma per qualcosa che luccica si scorda perfino di te.",
    .ru = "Рейку не терпится сгрести тебя в кучку. Но всё блестящее он сгребает ещё охотнее.",
};

constexpr Text LostToRake2 = {
    .es = "Mumu es vaca, no adivina. Aprieta su control remoto mientras Rake se agacha.",
    .en = "Mumu is a cow, not a mind reader. Press her remote control while Rake is bending down.",
    .pt = "Mumu é vaca, não adivinha. Aperte o controle remoto dela enquanto Rake se abaixa.",
    .fr = "Mumu est une vache, pas une voyante. Appuie sur sa télécommande pendant que Rake se penche.",
    .de = "Mumu ist eine Kuh, keine Hellseherin. Drück auf ihre Fernsteuerung, während Rake sich bückt.",
    .it = "Mumù è una mucca, non un'indovina. Premi il suo telecomando mentre Rake si china.",
    .ru = "Муму — корова, а не ясновидящая. Жми на её пульт, пока Рейк нагибается.",
};

constexpr Text LostToRake3 = {
    .es = "¡Buen tiro! Rake se agacha junto al agujero de la pared. Si alguien respirara hondo por ahí...",
    .en = "A fine throw! Rake bends down beside the hole in the wall. If only somebody took a deep breath through it.",
    .pt = "Belo arremesso! Rake se abaixa ao lado do buraco na parede. Se alguém respirasse fundo por ali...",
    .fr = "Joli lancer ! Rake se penche à côté du trou dans le mur. Si seulement quelqu'un inspirait à fond par là...",
    .de = "Schöner Wurf! Rake bückt sich neben dem Loch in der Wand. Da hindurch müsste nur jemand tief Luft holen.",
    .it = "Bel lancio! Rake si china accanto al buco nel muro. Se solo qualcuno, da lì, facesse un respiro profondo...",
    .ru = "Отличный бросок! Рейк нагнулся у дыры в стене. Вот бы кто-то вдохнул через неё поглубже.",
};

constexpr Text LostToRake4 = {
    .es = "¡La trampa es perfecta! Pero Mumu se la pasó durmiendo. Sin batería no tiene apetito.",
    .en = "A perfect trap! But Mumu slept right through it. Without a battery she has no appetite.",
    .pt = "A armadilha é perfeita! Mas Mumu dormiu o tempo todo. Sem bateria, ela não tem apetite.",
    .fr = "Le piège est parfait ! Mais Mumu a dormi tout du long. Sans batterie, elle n'a pas d'appétit.",
    .de = "Die Falle ist perfekt! Nur hat Mumu alles verschlafen. Ohne Batterie hat sie keinen Appetit.",
    .it = "La trappola è perfetta! Ma Mumù ha dormito tutto il tempo. Senza batteria non ha appetito.",
    .ru = "Ловушка отличная! Но Муму всё проспала. Без батареи у неё нет аппетита.",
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

constexpr Text DogPicture = {
    .es = "perro_sonriente.jpg",
    .en = "smiley_dog.jpg",
    .pt = "cachorro_sorridente.jpg",
    .fr = "chien_souriant.jpg",
    .de = "grinsehund.jpg",
    .it = "cane_sorridente.jpg",
    .ru = "улыбчивый_пес.jpg",
};

constexpr Text ComputerIsSafe = {
    .es = "TU COMPUTADORA ESTÁ PROTEGIDA",
    .en = "YOUR COMPUTER IS NOW PROTECTED",
    .pt = "SEU COMPUTADOR ESTÁ PROTEGIDO",
    .fr = "VOTRE ORDINATEUR EST PROTÉGÉ",
    .de = "IHR COMPUTER IST JETZT GESCHÜTZT",
    .it = "IL TUO COMPUTER È ORA PROTETTO",
    .ru = "ВАШ КОМПЬЮТЕР ПОД ЗАЩИТОЙ",
};

constexpr Text FoundNotes = {
    .es = "NOTAS ENCONTRADAS",
    .en = "FOUND NOTES",
    .pt = "NOTAS ENCONTRADAS",
    .fr = "NOTES TROUVÉES",
    .de = "GEFUNDENE NOTIZEN",
    .it = "PAGINE TROVATE",
    .ru = "НАЙДЕННЫЕ ЗАПИСКИ",
};
