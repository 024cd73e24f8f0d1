/*
 * Supplies the script of an operatic riddle scene as constant text in seven languages. Zalgo
 * announces his speeches with stage terms, offers a bargain and asks for his middle name; his
 * lines then split into one set for a wrong answer and another for the right one, which ends in a
 * cell shared with Ivy. Her sung lines and Wendral's replies answer his, though they are grouped
 * by speaker, so the order in the file is not the order of the conversation. Nothing here selects
 * a branch or remembers progress: whoever shows these texts must do both.
 */
#pragma once

#include "rooms/script.h"

// --- Zalgo: his life is an opera, and he announces it

constexpr Text OvertureGoodEvening = {
    .es = "¡Obertura! ¡Buenas noches, Wendral Guy!",
    .en = "Overture! Good evening, Wendral Guy!",
    .pt = "Abertura! Boa noite, Wendral Guy!",
    .fr = "Ouverture ! Bonsoir, Wendral Guy !",
    .de = "Ouvertüre! Guten Abend, Wendral Guy!",
    .it = "Ouverture! Buonasera, Wendral Guy!",
    .ru = "Увертюра! Добрый вечер, Уэндрал Гай!",
};

// "The very same" confirms an identity, so it needs somebody to have just said his name, as
// Wendral's one-word "Zalgo!" does. Shown straight after the overture it would answer nothing. The
// order to keep the hero for ever is also what the second act calls too easy.
constexpr Text ActOneTheOrder = {
    .es = "¡Primer acto! El mismo. Corvask me ordenó atraparte y tenerte aquí para siempre.",
    .en = "Act one! The very same. Corvask has ordered me to catch you and keep you here for ever.",
    .pt = "Primeiro ato! Ele mesmo. Corvask me mandou pegar você e prendê-lo aqui para sempre.",
    .fr = "Acte premier ! En personne. Corvask m'a ordonné de t'attraper et de te garder ici pour toujours.",
    .de = "Erster Akt! Höchstpersönlich. Corvask hat mir befohlen, dich zu fangen und für immer hierzubehalten.",
    .it = "Atto primo! In persona. Corvask mi ha ordinato di catturarti e tenerti qui per sempre.",
    .ru = "Акт первый! Он самый. Корваск велел поймать тебя и держать здесь вечно.",
};

// "That" points back to the order in act one, so this line cannot be shown without it. It promises
// a chance but gives no terms; those come in act three.
constexpr Text ActTwoASmallChance = {
    .es = "¡Segundo acto! Eso sería demasiado fácil. Te daré una pequeña oportunidad.",
    .en = "Act two! That would be too easy. So I'll give you a small chance.",
    .pt = "Segundo ato! Isso seria fácil demais. Vou lhe dar uma pequena chance.",
    .fr = "Acte deux ! Ce serait trop facile. Je te donne une petite chance.",
    .de = "Zweiter Akt! Das wäre zu leicht. Darum gebe ich dir eine kleine Chance.",
    .it = "Atto secondo! Sarebbe troppo facile. Ti darò una piccola possibilità.",
    .ru = "Акт второй! Но это слишком просто. Дам тебе маленький шанс.",
};

// The wording of this promise is the trap. Zalgo rules out one particular cell, the ugly one he
// has prepared, and says nothing of setting the hero free. The curtain line later keeps the
// promise to the letter by picking another cell, so both texts must describe the same ugly cell in
// each language. It ends in a question that Wendral's acceptance answers.
constexpr Text ActThreeTheBargain = {
    .es = "¡Tercer acto! Si respondes bien a mi pregunta, no te encerraré en la fea celda que te preparé. ¿Aceptas?",
    .en = "Act three! Answer my question correctly, and I won't lock you in the ugly cell that I've prepared. Do you accept?",
    .pt = "Terceiro ato! Se responder certo à minha pergunta, não tranco você na cela feia que preparei. Aceita?",
    .fr = "Acte trois ! Réponds bien à ma question, et je ne t'enfermerai pas dans la vilaine cellule que j'ai préparée. Tu acceptes ?",
    .de = "Dritter Akt! Beantworte meine Frage richtig, und ich sperre dich nicht in die hässliche Zelle, die ich vorbereitet habe. Einverstanden?",
    .it = "Atto terzo! Rispondi bene alla mia domanda, e non ti chiuderò nella brutta cella che ho preparato. Accetti?",
    .ru = "Акт третий! Ответишь на вопрос верно, и я не запру тебя в уродливой камере, которую приготовил. Согласен?",
};

// To a hero who has heard the first three acts.
constexpr Text DaCapoMySecondName = {
    .es = "¡Da capo! ¿Cuál es mi segundo nombre?",
    .en = "Da capo! What is my middle name?",
    .pt = "Da capo! Qual é o meu segundo nome?",
    .fr = "Da capo ! Quel est mon deuxième prénom ?",
    .de = "Da capo! Wie lautet mein zweiter Vorname?",
    .it = "Da capo! Qual è il mio secondo nome?",
    .ru = "Да капо! Каково моё второе имя?",
};

// Asks the same question as the da capo line, word for word in each language after the opening
// musical term, so that a returning hero gets the same riddle. Edit one and edit the other. What
// English calls a middle name is literally a second name in the Romance languages and Russian, and
// a second forename in German.
constexpr Text AriaMySecondName = {
    .es = "¡Aria! ¿Cuál es mi segundo nombre?",
    .en = "Aria! What is my middle name?",
    .pt = "Ária! Qual é o meu segundo nome?",
    .fr = "Aria ! Quel est mon deuxième prénom ?",
    .de = "Arie! Wie lautet mein zweiter Vorname?",
    .it = "Aria! Qual è il mio secondo nome?",
    .ru = "Ария! Каково моё второе имя?",
};

// Says the verdict twice: first as a musical slip, then in plain words, so the player learns the
// result even if the pun is missed. "Gallo" and "Stecca" are the Spanish and Italian terms for a
// cracked or missed note, not literal translations of the English.
constexpr Text WrongNote = {
    .es = "¡Gallo! ¡Respuesta equivocada!",
    .en = "Wrong note! Wrong answer!",
    .pt = "Desafinou! Resposta errada!",
    .fr = "Fausse note ! Mauvaise réponse !",
    .de = "Falscher Ton! Falsche Antwort!",
    .it = "Stecca! Risposta sbagliata!",
    .ru = "Фальшивая нота! Ответ неверный!",
};

// Belongs to the losing branch, where the hero ends up locked in. All seven languages say "cage"
// here rather than the "cell" of the bargain. The laugh is spelt as each language writes it, for
// example "Ja, ja, ja" in Spanish and "Ah, ah, ah" in Italian.
constexpr Text EncoreYouWillGetUsedToIt = {
    .es = "¡Bis! Si la jaula te resulta algo incómoda, ya te acostumbrarás. ¡Ja, ja, ja!",
    .en = "Encore! If you find the cage a little uncomfortable, you'll get used to it. Ha, ha, ha!",
    .pt = "Bis! Se a jaula for um pouco desconfortável, você se acostuma. Ha, ha, ha!",
    .fr = "Bis ! Si la cage est un peu inconfortable, tu t'y feras. Ha, ha, ha !",
    .de = "Zugabe! Ist der Käfig etwas unbequem? Du gewöhnst dich dran. Ha, ha, ha!",
    .it = "Bis! Se la gabbia è un po' scomoda, ti ci abituerai. Ah, ah, ah!",
    .ru = "Бис! Клетка тесновата? Привыкнешь. Ха-ха-ха!",
};

// Gives Zalgo his reason to leave, so it should be his last line before he goes. The hundred years
// are part of the joke and exist only as words in the string; no timer or value is tied to them.
constexpr Text IntermissionAHundredYears = {
    .es = "¡Entreacto! Debo atender unos asuntos. Vuelvo en cien años. ¡Diviértete!",
    .en = "Intermission! I have some business to see to. Back in a hundred years. Have fun!",
    .pt = "Intervalo! Tenho uns assuntos a resolver. Volto em cem anos. Divirta-se!",
    .fr = "Entracte ! J'ai des affaires à régler. Je reviens dans cent ans. Amuse-toi bien !",
    .de = "Pause! Ich habe noch zu tun. In hundert Jahren bin ich zurück. Viel Spaß!",
    .it = "Intervallo! Ho degli affari da sbrigare. Torno tra cent'anni. Divertiti!",
    .ru = "Антракт! У меня дела. Вернусь через сто лет. Не скучай!",
};

// Opens the winning branch by admitting that the answer was right. It does not repeat the name, so
// the text stays valid whichever answer counts as correct. Wendral's remark that it was easy picks
// up the claim that nobody knew.
constexpr Text SilenceInTheHouse = {
    .es = "¡Silencio en la sala! Creía que nadie sabía mi segundo nombre. Me equivoqué.",
    .en = "Silence in the house! I thought nobody knew my middle name. I was wrong.",
    .pt = "Silêncio na sala! Achei que ninguém soubesse o meu segundo nome. Eu me enganei.",
    .fr = "Silence dans la salle ! Je croyais que personne ne connaissait mon deuxième prénom. J'avais tort.",
    .de = "Ruhe im Saal! Ich dachte, niemand kennt meinen zweiten Vornamen. Ich habe mich geirrt.",
    .it = "Silenzio in sala! Credevo che nessuno sapesse il mio secondo nome. Mi sbagliavo.",
    .ru = "Тишина в зале! Я думал, моё второе имя никому не известно. Я ошибался.",
};

// Stops in the middle of a sentence, and the curtain line finishes the thought, so nothing should
// come between them. The twist on "a man of his word" works with "monster" in six languages;
// Russian uses its own idiom about being master of one's word and leaves the monster out.
constexpr Text GrandFinaleAMonsterOfMyWord = {
    .es = "¡Gran final! Soy un monstruo de palabra, así que...",
    .en = "Grand finale! I'm a monster of my word, and so...",
    .pt = "Grande final! Sou um monstro de palavra, então...",
    .fr = "Grand final ! Je suis un monstre de parole, alors...",
    .de = "Großes Finale! Ich bin ein Monster von Wort, also ...",
    .it = "Gran finale! Sono un mostro di parola, perciò...",
    .ru = "Большой финал! Я хозяин своего слова, а потому...",
};

// Springs the trap set in act three. There he swore off the ugly cell he had prepared; here he
// avoids exactly that one and chooses Ivy's, so he has kept his word and the hero is still a
// prisoner. It also introduces Ivy by name before she speaks. This is among the longest texts in
// the file, which makes it a good one to try when checking that speech fits on screen.
constexpr Text CurtainIvysComfortableCell = {
    .es = "¡Telón! Y cumplo: no te encierro en la fea celda que te preparé, sino en la de Ivy Lanthorne, mucho más cómoda. ¡Tendrás buena compañía!",
    .en = "Curtain! And I keep my word: not the ugly cell that I prepared for you, but Ivy Lanthorne's, which is far more comfortable. You'll have good company!",
    .pt = "Cai o pano! E cumpro: não tranco você na cela feia que preparei, e sim na de Ivy Lanthorne, bem mais confortável. Terá boa companhia!",
    .fr = "Rideau ! Et je tiens parole : pas la vilaine cellule que j'avais préparée, mais celle d'Ivy Lanthorne, bien plus confortable. Tu seras en bonne compagnie !",
    .de = "Vorhang! Und ich halte Wort: Du kommst nicht in die hässliche Zelle, sondern in die von Ivy Lanthorne, die ist viel bequemer. Da hast du gute Gesellschaft!",
    .it = "Sipario! E mantengo la parola: non la brutta cella che ti avevo preparato, ma quella di Ivy Lanthorne, molto più comoda. Avrai buona compagnia!",
    .ru = "Занавес! И слово я держу: тебя ждёт не та уродливая камера, а камера Айви Лантхорн. Она куда уютнее. Будет с кем поговорить!",
};

// One drawn-out word, despite the three in the identifier. The vowel is what gets stretched:
// French and German keep their closing N, and Russian its closing Т, so the cry still reads as
// that language's "no".
constexpr Text NoNoNo = {
    .es = "¡NOOOOOOOO!",
    .en = "NOOOOOOOO!",
    .pt = "NÃOOOOOOO!",
    .fr = "NOOOOOOON !",
    .de = "NEEEEEEIN!",
    .it = "NOOOOOOOO!",
    .ru = "НЕЕЕЕЕЕЕТ!",
};

// --- the names that he offers

constexpr Text ACommonName = {
    .es = "Juan.",
    .en = "John.",
    .pt = "João.",
    .fr = "Jean.",
    .de = "Hans.",
    .it = "Giovanni.",
    .ru = "Иван.",
};

// The names are localised like any other text: Eustace is "Eustaquio" in Spanish and "Евстахий" in
// Russian. An answer therefore has to be recognised by which option was chosen, never by comparing
// its spelling, which changes with the language.
constexpr Text AnOldName = {
    .es = "Eustaquio.",
    .en = "Eustace.",
    .pt = "Eustáquio.",
    .fr = "Eustache.",
    .de = "Eustachius.",
    .it = "Eustachio.",
    .ru = "Евстахий.",
};

// Another rare saint's name in its local form, so that it sits beside Eustace as an equally odd
// choice. Neither the strings nor the identifiers mark an answer as right, and no order of the
// options should be read as a clue.
constexpr Text AnotherOldName = {
    .es = "Pancracio.",
    .en = "Pancras.",
    .pt = "Pancrácio.",
    .fr = "Pancrace.",
    .de = "Pankratius.",
    .it = "Pancrazio.",
    .ru = "Панкратий.",
};

// --- Ivy: she sings whatever she says

constexpr Text LaLaWelcomeToTheClub = {
    .es = "La, la, la... Bienvenido al club.",
    .en = "La, la, la... Welcome to the club.",
    .pt = "Lá, lá, lá... Bem-vindo ao clube.",
    .fr = "La, la, la... Bienvenue au club.",
    .de = "La, la, la ... Willkommen im Club.",
    .it = "La, la, la... Benvenuto nel club.",
    .ru = "Ля-ля-ля... Добро пожаловать в клуб.",
};

// Explains how she came to be locked up and thanks the hero for a freedom already won, so it must
// come after whatever releases her. She speaks of herself in the feminine where grammar shows it:
// "attirée et enfermée" in French, "attirata e rinchiusa" in Italian, "свободна" in Russian. The
// sung opening is part of the string and has to be typed into any new line of hers.
constexpr Text LaLaZalgoLuredMeHere = {
    .es = "La, la... Yo no debería estar aquí. El malvado Zalgo me atrajo y me encerró. Gracias a ti soy libre y puedo volver al paraíso.",
    .en = "La, la... I shouldn't be here. Wicked Zalgo lured me in and locked me up. Thanks to you I'm free and can go back to paradise.",
    .pt = "Lá, lá... Eu não deveria estar aqui. O malvado Zalgo me atraiu e me trancou. Graças a você estou livre e posso voltar ao paraíso.",
    .fr = "La, la... Je ne devrais pas être ici. Le méchant Zalgo m'a attirée et enfermée. Grâce à toi, je suis libre et je retourne au paradis.",
    .de = "La, la ... Ich gehöre nicht hierher. Der böse Zalgo hat mich hergelockt und eingesperrt. Dank dir bin ich frei und darf zurück ins Paradies.",
    .it = "La, la... Non dovrei essere qui. Il malvagio Zalgo mi ha attirata e rinchiusa. Grazie a te sono libera e posso tornare in paradiso.",
    .ru = "Ля-ля... Мне здесь не место. Злой Залго заманил меня и запер. Благодаря тебе я свободна и вернусь в рай.",
};

// Her farewell, to be shown before she leaves. The wish of luck "in the game" knows that this is a
// game, and Wendral's remark about somebody getting out of it carries on the same joke.
constexpr Text LaLaGoodbye = {
    .es = "La, la... Adiós, Wendral Guy. ¡Suerte en el juego!",
    .en = "La, la... Goodbye, Wendral Guy. Good luck in the game!",
    .pt = "Lá, lá... Adeus, Wendral Guy. Boa sorte no jogo!",
    .fr = "La, la... Adieu, Wendral Guy. Bonne chance pour le jeu !",
    .de = "La, la ... Leb wohl, Wendral Guy. Viel Glück im Spiel!",
    .it = "La, la... Addio, Wendral Guy. Buona fortuna nel gioco!",
    .ru = "Ля-ля... Прощай, Уэндрал Гай. Удачи в игре!",
};

// --- Wendral

constexpr Text Zalgo = {
    .es = "¡Zalgo!",
    .en = "Zalgo!",
    .pt = "Zalgo!",
    .fr = "Zalgo !",
    .de = "Zalgo!",
    .it = "Zalgo!",
    .ru = "Залго!",
};

// Asks for an explanation without saying of what, so it can prompt any of Zalgo's announcing lines
// that goes on to give one. The request about singing is ignored by design of the script: his next
// speeches keep their stage terms.
constexpr Text ExplainWithoutSinging = {
    .es = "Explícate. Sin cantar, si es posible.",
    .en = "Do explain. Without singing, if possible.",
    .pt = "Explique-se. Sem cantar, se possível.",
    .fr = "Explique-toi. Sans chanter, si possible.",
    .de = "Erklär das. Wenn möglich, ohne Gesang.",
    .it = "Spiegati. Senza cantare, se possibile.",
    .ru = "Объяснись. По возможности без пения.",
};

// Answers the "Do you accept?" of act three and ends by asking for the riddle, which the aria then
// poses; it belongs between those two. His fussiness about cells prepares the ending, where he is
// indeed given a better one.
constexpr Text IAcceptWhatIsTheRiddle = {
    .es = "Acepto. Con las celdas soy muy exigente. ¿Cuál es el acertijo?",
    .en = "I accept. I'm very particular about cells. What's the riddle?",
    .pt = "Aceito. Sou muito exigente com celas. Qual é o enigma?",
    .fr = "J'accepte. Je suis difficile en matière de cellules. Quelle est l'énigme ?",
    .de = "Einverstanden. Bei Zellen bin ich wählerisch. Wie lautet das Rätsel?",
    .it = "Accetto. In fatto di celle sono esigente. Qual è l'indovinello?",
    .ru = "Согласен. В камерах я разборчив. Что за загадка?",
};

// A reply to Zalgo's belief that nobody knew the name, so it needs the silence line before it.
// Languages use their own saying: the Spanish one is about a small world, the English one about
// news that travels.
constexpr Text ItWasEasy = {
    .es = "Fue fácil. El mundo es un pañuelo, incluso aquí abajo.",
    .en = "It was easy. Word gets around, even down here.",
    .pt = "Foi fácil. As notícias correm, até aqui embaixo.",
    .fr = "C'était facile. Tout se sait, même ici-bas.",
    .de = "Das war leicht. So etwas spricht sich herum, sogar hier unten.",
    .it = "È stato facile. Le voci girano, perfino quaggiù.",
    .ru = "Это было легко. Слухи ходят даже здесь, внизу.",
};

// Protests about the bargain from act three, so it suits a hero who has heard it and feels
// cheated. The joke is that, by its exact terms, the deal has been kept.
constexpr Text WeHadADeal = {
    .es = "¡Oye! ¡Teníamos un trato!",
    .en = "I say! We had a deal!",
    .pt = "Ei! Nós tínhamos um trato!",
    .fr = "Hé ! On avait un accord !",
    .de = "He! Wir hatten eine Abmachung!",
    .it = "Ehi! Avevamo un patto!",
    .ru = "Эй! У нас был уговор!",
};

// Credits the holy water with the result but presents it as an accident. It speaks of an effect
// already seen, so showing it before the water has been spilt would make it false.
constexpr Text TheHolyWaterWorked = {
    .es = "El agua bendita funcionó. Y yo solo la derramé.",
    .en = "The holy water worked. And all I did was spill it.",
    .pt = "A água benta funcionou. E eu só a derramei.",
    .fr = "L'eau bénite a marché. Et je n'ai fait que la renverser.",
    .de = "Das Weihwasser hat gewirkt. Dabei habe ich es nur verschüttet.",
    .it = "L'acqua santa ha funzionato. E io l'ho solo rovesciata.",
    .ru = "Святая вода помогла. А я её всего лишь пролил.",
};

// "On foot" is the point of the joke: it implies that she is leaving in some other way, so the
// line should be shown while that can be seen. German has to spell out the contrast, saying that
// people go when he sings as well, but on foot.
constexpr Text WhatIsHappeningToHer = {
    .es = "¿Qué le pasa? Cuando canto yo, la gente se va caminando.",
    .en = "What's happening to her? When I sing, people leave on foot.",
    .pt = "O que está acontecendo com ela? Quando eu canto, as pessoas saem andando.",
    .fr = "Qu'est-ce qui lui arrive ? Quand je chante, moi, les gens partent à pied.",
    .de = "Was passiert mit ihr? Wenn ich singe, gehen die Leute auch. Aber zu Fuß.",
    .it = "Che cosa le succede? Quando canto io, la gente se ne va a piedi.",
    .ru = "Что с ней? Когда пою я, люди уходят пешком.",
};

// Follows her departure and picks up the paradise she spoke of, treating it as a place that might
// have a vacancy. French turns that into a spare room and Russian into free places. The pronoun
// has no name beside it, so Ivy must still be the subject.
constexpr Text AtLeastSomebodyGetsOut = {
    .es = "Al menos alguien sale libre de este juego. Que avise si hay lugar.",
    .en = "At least somebody gets out of this game. She might let me know if there's a vacancy.",
    .pt = "Pelo menos alguém sai livre deste jogo. Que avise se houver vaga.",
    .fr = "Au moins quelqu'un sort libre de ce jeu. Qu'elle demande s'il leur reste une chambre.",
    .de = "Wenigstens kommt in diesem Spiel jemand frei. Sie könnte fragen, ob noch Platz ist.",
    .it = "Almeno qualcuno esce libero da questo gioco. Che mi avvisi, se c'è posto.",
    .ru = "Хоть кто-то в этой игре выходит на волю. Пусть узнает, нет ли там свободных мест.",
};

// Sends the player back to the search, so it closes the scene with her. The pun is on musical and
// written notes, and languages solve it differently: Spanish has one word for both, German sets
// "Notizen" against "Noten", Russian "записки" against "ноты", and Italian says pages without
// music. The last sentence exists to settle which kind is meant.
constexpr Text OnWithTheNotes = {
    .es = "Una dama encantadora, y canta muy bien. En fin, sigamos: debo encontrar todas las notas. Las de papel.",
    .en = "A charming lady, and she sings very well. Anyway, on with the game: I must find all my notes. The paper sort.",
    .pt = "Uma senhora encantadora, e canta muito bem. Enfim, adiante: preciso achar todas as notas. As de papel.",
    .fr = "Une dame charmante, et elle chante très bien. Bon, continuons : je dois trouver toutes les notes. Celles en papier.",
    .de = "Eine reizende Dame, und sie singt sehr schön. Aber weiter im Text: Ich muss alle Notizen finden. Keine Noten.",
    .it = "Una signora deliziosa, e canta benissimo. Comunque, avanti: devo trovare tutte le pagine. Quelle senza musica.",
    .ru = "Очаровательная дама, и поёт прекрасно. Но пора дальше: надо найти все записки. Не ноты.",
};

// These are theatre boxes, as "palcos" and "Logen" show, not crates. The remark describes what
// fills them by its mouths and answers nobody, so unlike the dialogue above it depends on no
// earlier line.
constexpr Text TheBoxesAreFullOfCritics = {
    .es = "Los palcos están llenos. De críticos, a juzgar por las bocas.",
    .en = "The boxes are full. Of critics, to judge by the mouths.",
    .pt = "Os camarotes estão cheios. De críticos, pelo que se vê das bocas.",
    .fr = "Les loges sont pleines. De critiques, à en juger par les bouches.",
    .de = "Die Logen sind voll. Lauter Kritiker, den Mündern nach.",
    .it = "I palchi sono pieni. Di critici, a giudicare dalle bocche.",
    .ru = "Ложи полны. Судя по ртам, там одни критики.",
};

// Mixes the idiom of playing with fire with a violin that really burned, so both senses must
// survive translation. The pronoun follows the noun: German "Geige" is feminine and takes "sie",
// while the Italian and French violins are masculine.
constexpr Text TheFirstViolinPlayedWithFire = {
    .es = "El primer violín jugó con fuego. Lo apagaron como es debido.",
    .en = "The first violin played with fire. It has been put out properly.",
    .pt = "O primeiro violino brincou com fogo. Foi apagado como se deve.",
    .fr = "Le premier violon a joué avec le feu. On l'a éteint comme il faut.",
    .de = "Die erste Geige hat mit dem Feuer gespielt. Sie wurde ordentlich ausgedrückt.",
    .it = "Il primo violino ha giocato col fuoco. L'hanno spento come si deve.",
    .ru = "Первая скрипка играла с огнём. Потушили по всем правилам.",
};

// Makes the fire the last member of the orchestra, so "musician" has to stay in the sentence for
// the joke to hold. It describes a fire that is still burning, which sets it apart from the violin
// line, where the flames are already out.
constexpr Text TheFireKeepsTime = {
    .es = "El fuego lleva el compás. Es el único músico que se quedó.",
    .en = "The fire is keeping time. It's the only musician who stayed.",
    .pt = "O fogo marca o compasso. É o único músico que ficou.",
    .fr = "Le feu bat la mesure. C'est le seul musicien qui soit resté.",
    .de = "Das Feuer hält den Takt. Als einziger Musiker ist es geblieben.",
    .it = "Il fuoco tiene il tempo. È l'unico musicista rimasto.",
    .ru = "Огонь держит ритм. Из всего оркестра остался он один.",
};
