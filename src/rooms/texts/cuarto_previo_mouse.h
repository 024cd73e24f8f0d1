/*
 * Contains a conversation in which Wendral tries to get a painting from a sad monster master, and
 * his remarks on the gallery around it. The lines answer one another: the master wants a monster,
 * refuses the painting, sees through an empty ball, rejoices at a full one and finally gives the
 * painting away. Many replies pick up a word, a gender or an idiom from the line before, so a
 * translation should be changed in pairs. The master speaks of himself in the third person
 * throughout, and the two use familiar forms such as "du" and "ты".
 */
#pragma once

#include "rooms/script.h"

// --- Ash: a master never says "I"

constexpr Text AMasterGreetsYou = {
    .es = "Un maestro te saluda.",
    .en = "A master greets you.",
    .pt = "Um mestre te saúda.",
    .fr = "Un maître te salue.",
    .de = "Ein Meister grüßt dich.",
    .it = "Un maestro ti saluta.",
    .ru = "Мастер тебя приветствует.",
};

// Takes WhyTheLongFace literally. The Russian reply differs most: the question there says that he
// has no face on him, so he answers that he has, and that he checked this morning. Changing either
// Russian string alone breaks the exchange.
constexpr Text AMasterHasOnlyThisFace = {
    .es = "Un maestro solo tiene una cara. Es esta.",
    .en = "A master has only the one face. It's this one.",
    .pt = "Um mestre só tem uma cara. É esta.",
    .fr = "Un maître n'a qu'une tête. C'est celle-ci.",
    .de = "Ein Meister macht keine Gesichter. Er hat nur dieses eine.",
    .it = "Un maestro ha una faccia sola. È questa.",
    .ru = "Есть. Мастер проверил утром: вот оно.",
};

// Answers IMeanWhyAreYouSad and names what he lacks. The three short denials get smaller step by
// step, from none to not even a little one, so keep their order.
constexpr Text AMasterHasNoMonster = {
    .es = "Un maestro no tiene monstruo. Ni uno solo. Ni pequeñito.",
    .en = "A master has no monster. Not a single one. Not even a small one.",
    .pt = "Um mestre não tem monstro. Nem unzinho. Nem pequenininho.",
    .fr = "Un maître n'a pas de monstre. Pas un seul. Même pas un petit.",
    .de = "Ein Meister hat kein Monster. Nicht eins. Nicht mal ein kleines.",
    .it = "Un maestro non ha un mostro. Nemmeno uno. Nemmeno piccolo piccolo.",
    .ru = "У мастера нет монстра. Ни одного. Даже маленького.",
};

// Replies to the question of what he wants a monster for. The title matches the label
// AMonsterMaster in each language, and the reasoning works only if the word for monster is heard
// in both title and demand.
constexpr Text AMasterMustHaveAMonster = {
    .es = "Un maestro de monstruos debe tener un monstruo. Si no, solo es un señor con sombrero.",
    .en = "A monster master must have a monster. Otherwise he's just a man in a hat.",
    .pt = "Um mestre de monstros tem que ter um monstro. Senão, é só um homem de chapéu.",
    .fr = "Un maître des monstres doit avoir un monstre. Sinon, ce n'est qu'un monsieur avec un chapeau.",
    .de = "Ein Monstermeister muss ein Monster haben. Sonst ist er nur ein Mann mit Hut.",
    .it = "Un maestro di mostri deve avere un mostro. Altrimenti è solo un signore col cappello.",
    .ru = "У мастера монстров должен быть монстр. Иначе он просто человек в шляпе.",
};

// Catches Wendral going for the painting. The possessive stays in the third person ("sein Bild",
// "son tableau") because the master means himself; "my" would break his way of speaking.
constexpr Text AMasterSeesYouWantHisPicture = {
    .es = "Un maestro tiene ojos. ¡Quieres llevarte su cuadro!",
    .en = "A master has eyes. You're after his painting!",
    .pt = "Um mestre tem olhos. Você quer levar o quadro dele!",
    .fr = "Un maître a des yeux. Tu veux emporter son tableau !",
    .de = "Ein Meister hat Augen. Du willst sein Bild mitnehmen!",
    .it = "Un maestro ha occhi. Vuoi portargli via il quadro!",
    .ru = "У мастера есть глаза. Ты хочешь унести его картину!",
};

// The opening "yes" answers IsItYours, and Portuguese does so with "É", echoing the verb of the
// question. The last sentence accounts for the bare gallery: the rest has been borrowed.
constexpr Text AMasterGivesItToNobody = {
    .es = "Sí. Y un maestro no se lo da a nadie. Todo lo demás ya se lo pidieron prestado.",
    .en = "Yes. And a master gives it to nobody. Everything else has been borrowed already.",
    .pt = "É. E um mestre não o entrega a ninguém. O resto já pediram emprestado.",
    .fr = "Oui. Et un maître ne le donne à personne. Tout le reste, on le lui a déjà emprunté.",
    .de = "Ja. Und ein Meister gibt es niemandem. Alles andere hat man sich schon geliehen.",
    .it = "Sì. E un maestro non lo dà a nessuno. Tutto il resto gliel'hanno già chiesto in prestito.",
    .ru = "Да. И мастер её никому не отдаст. Всё остальное уже взяли на время.",
};

// The reply to being offered a ball with nothing in it. It makes clear that the ball itself is not
// the trouble, only its being empty, which points the player to a filled one.
constexpr Text AMasterSeesItIsEmpty = {
    .es = "Buen intento. Un maestro lo ve enseguida: la bola está vacía.",
    .en = "Nice try. A master sees it at once: the ball is empty.",
    .pt = "Boa tentativa. Um mestre vê na hora: a bola está vazia.",
    .fr = "Bien essayé. Un maître le voit tout de suite : la boule est vide.",
    .de = "Netter Versuch. Ein Meister sieht es sofort: Der Ball ist leer.",
    .it = "Bel tentativo. Un maestro lo vede subito: la sfera è vuota.",
    .ru = "Хорошая попытка. Мастер сразу видит: шар пуст.",
};

// The turning point, for a ball that really holds a monster. The short exclamations build up to
// the hopping, which he still reports in the third person, like everything else about himself.
constexpr Text AMasterIsHappy = {
    .es = "¡Una bola con un monstruo dentro! ¡Un maestro está contento! ¡Un maestro da saltitos!",
    .en = "A ball with a monster in it! A master is happy! A master is hopping!",
    .pt = "Uma bola com um monstro dentro! Um mestre está contente! Um mestre dá pulinhos!",
    .fr = "Une boule avec un monstre dedans ! Un maître est content ! Un maître sautille !",
    .de = "Ein Ball mit einem Monster drin! Ein Meister freut sich! Ein Meister hüpft!",
    .it = "Una sfera con dentro un mostro! Un maestro è felice! Un maestro saltella!",
    .ru = "Шар, а в нём монстр! Мастер счастлив! Мастер подпрыгивает!",
};

// Makes thanks something he owns a limited stock of. IdRatherHaveThePicture depends on this, as it
// offers to trade that stock for the painting.
constexpr Text AMasterThanksYou = {
    .es = "Un maestro te da las gracias. Muchas. Todas las que tiene.",
    .en = "A master thanks you. A lot. With all the thanks he has.",
    .pt = "Um mestre agradece. Muito. Com toda a gratidão que tem.",
    .fr = "Un maître te remercie. Beaucoup. De tous les mercis qu'il a.",
    .de = "Ein Meister dankt dir. Sehr. Mit allem Dank, den er hat.",
    .it = "Un maestro ti ringrazia. Tanto. Con tutti i grazie che ha.",
    .ru = "Мастер благодарит. Очень. Всеми «спасибо», какие у него есть.",
};

// Reverses AMasterGivesItToNobody. The painting is only a pronoun here, and its gender follows
// each language's noun: "lo" for "cuadro", "es" for "Bild", "её" for "картина".
constexpr Text AMasterMakesYouAPresent = {
    .es = "Tómalo. Un maestro te lo regala.",
    .en = "Take it. A master makes you a present of it.",
    .pt = "Pegue. É presente de um mestre.",
    .fr = "Prends-le. Un maître te l'offre.",
    .de = "Nimm es. Ein Meister schenkt es dir.",
    .it = "Prendilo. Un maestro te lo regala.",
    .ru = "Бери. Мастер тебе её дарит.",
};

// --- Wendral

constexpr Text GoodEveningNiceGallery = {
    .es = "Buenas noches. Bonita galería. Muy... despejada.",
    .en = "Good evening. Nice gallery. Very... uncluttered.",
    .pt = "Boa noite. Bela galeria. Muito... arejada.",
    .fr = "Bonsoir. Jolie galerie. Très... dégagée.",
    .de = "Guten Abend. Schöne Galerie. Sehr ... aufgeräumt.",
    .it = "Buonasera. Bella galleria. Molto... spaziosa.",
    .ru = "Добрый вечер. Милая галерея. Очень... просторная.",
};

// Uses an idiom about the face in each language, because the master will answer it word for word.
// A plain question about his mood would leave AMasterHasOnlyThisFace without a point.
constexpr Text WhyTheLongFace = {
    .es = "¿Y por qué esa cara?",
    .en = "Why the long face?",
    .pt = "E por que essa cara?",
    .fr = "Pourquoi tu fais cette tête ?",
    .de = "Warum machst du so ein Gesicht?",
    .it = "E perché quella faccia?",
    .ru = "Что случилось? На тебе лица нет.",
};

// Asks the same again without the idiom, after the first question was taken literally. Here the
// wording should be as direct as possible, so that AMasterHasNoMonster can be a real answer.
constexpr Text IMeanWhyAreYouSad = {
    .es = "Quiero decir: ¿por qué estás triste?",
    .en = "I mean: why are you sad?",
    .pt = "Quero dizer: por que você está triste?",
    .fr = "Je veux dire : pourquoi es-tu triste ?",
    .de = "Ich meine: Warum bist du traurig?",
    .it = "Voglio dire: perché sei triste?",
    .ru = "Я имею в виду: почему ты грустишь?",
};

// The monster is only "one" or "uno" here, so the line has to follow the master's complaint that
// he has none. The unwiped feet treat monsters as ill-mannered guests.
constexpr Text WhatDoYouWantAMonsterFor = {
    .es = "¿Y para qué quieres uno? Conozco a muchos. Ninguno se limpia los pies.",
    .en = "What do you want one for? I know plenty. None of them wipes his feet.",
    .pt = "E para que você quer um? Conheço muitos. Nenhum limpa os pés.",
    .fr = "Et pour quoi faire ? J'en connais plein. Aucun ne s'essuie les pieds.",
    .de = "Wozu willst du eins? Ich kenne viele. Keins davon tritt sich die Füße ab.",
    .it = "E a che ti serve? Ne conosco tanti. Nessuno si pulisce i piedi.",
    .ru = "А зачем он тебе? Я знаю многих. Никто из них не вытирает ноги.",
};

// Accepts the master's argument about needing a monster. The worry comes from the place: a
// sensible answer is what seems out of order here.
constexpr Text ThatSoundsLogical = {
    .es = "Suena lógico. Aquí eso me preocupa.",
    .en = "That sounds logical. In this place, that worries me.",
    .pt = "Faz sentido. Aqui, isso me preocupa.",
    .fr = "Ça se tient. Ici, ça m'inquiète.",
    .de = "Das klingt logisch. Hier macht mir das Sorgen.",
    .it = "Sembra logico. Qui dentro la cosa mi preoccupa.",
    .ru = "Звучит логично. Здесь меня это пугает.",
};

// Asks about the painting without naming it. The gender shows what is meant, as in Russian "она"
// for "картина" and German "es" for "Bild", so a new noun in AMasterSeesYouWantHisPicture has to
// be carried over to this line.
constexpr Text IsItYours = {
    .es = "¿Es tuyo?",
    .en = "Is it yours?",
    .pt = "É seu?",
    .fr = "Il est à toi ?",
    .de = "Gehört es dir?",
    .it = "È tuo?",
    .ru = "Она твоя?",
};

// Backs down after the refusal and blames the hand that reached for the painting. It leaves the
// matter open, with no promise to stop trying.
constexpr Text ForgiveMeItWasMyHandsIdea = {
    .es = "Entiendo. Perdón. Fue idea de mi mano.",
    .en = "I understand. Forgive me, it was my hand's idea.",
    .pt = "Entendo. Desculpe, a ideia foi da minha mão.",
    .fr = "Je comprends. Pardon, c'était une idée de ma main.",
    .de = "Verstehe. Verzeih, das war die Idee meiner Hand.",
    .it = "Capisco. Scusa, è stata un'idea della mia mano.",
    .ru = "Понимаю. Прости, это рука сама придумала.",
};

// Declines an action that it calls only "that", so it needs the attempt right before it. Not
// having been introduced suggests a moment before the two have talked.
constexpr Text WeHaveNotBeenIntroduced = {
    .es = "¿Y por qué haría eso? Ni siquiera nos han presentado.",
    .en = "Why would I do that? We haven't even been introduced.",
    .pt = "E por que eu faria isso? Nem fomos apresentados.",
    .fr = "Et pourquoi je ferais ça ? On ne nous a même pas présentés.",
    .de = "Warum sollte ich das tun? Wir sind uns nicht einmal vorgestellt worden.",
    .it = "E perché dovrei? Non ci hanno nemmeno presentati.",
    .ru = "С какой стати? Нас даже не представили друг другу.",
};

// Replaces the whole conversation once the wish is known. It speaks about the master as "he"
// instead of to him, and its last sentence keeps Wendral himself from counting as the monster.
constexpr Text HeToldMeHeWantsAMonster = {
    .es = "Ya me lo dijo: quiere un monstruo. Y que no me mire así, yo no estoy disponible.",
    .en = "He's told me already: he wants a monster. And he needn't look at me. I'm not available.",
    .pt = "Ele já me disse: quer um monstro. E não adianta me olhar assim, eu não estou disponível.",
    .fr = "Il me l'a déjà dit : il veut un monstre. Inutile de me regarder comme ça, je ne suis pas libre.",
    .de = "Das hat er mir schon gesagt: Er will ein Monster. Mich braucht er nicht so anzusehen, ich bin vergeben.",
    .it = "Me l'ha già detto: vuole un mostro. E che non mi guardi così: io non sono disponibile.",
    .ru = "Он уже сказал: ему нужен монстр. И нечего так на меня смотреть, я занят.",
};

// Doesn't say what is being handed over, so the disappointment is left to AMasterSeesItIsEmpty.
// The opening is shared with CarefulHeBites, which is the version for a ball with someone inside.
constexpr Text MaybeThisBallHelps = {
    .es = "Tal vez esto te anime.",
    .en = "Maybe this will cheer you up.",
    .pt = "Talvez isto anime você.",
    .fr = "Ça te remontera peut-être le moral.",
    .de = "Vielleicht muntert dich das auf.",
    .it = "Forse questo ti tira su.",
    .ru = "Может, это тебя развеселит.",
};

// Repeats "empty" from the master's reply, and its gender agrees with the ball there: "vacía" with
// "bola", "vuota" with "sfera", "пуст" with "шар". The remark about hotels turns the excuse into a
// joke.
constexpr Text ICouldHaveSwornItWasFull = {
    .es = "¿Vacía? Habría jurado que había algo dentro. Perdón. Suele pasarme con los hoteles.",
    .en = "Empty? I could have sworn there was something in it. Sorry. I have the same trouble with hotels.",
    .pt = "Vazia? Eu juraria que tinha alguma coisa dentro. Desculpe. Com hotéis me acontece o mesmo.",
    .fr = "Vide ? J'aurais juré qu'il y avait quelque chose dedans. Pardon. Ça m'arrive aussi avec les hôtels.",
    .de = "Leer? Ich hätte schwören können, da war etwas drin. Entschuldige. Mit Hotels geht es mir genauso.",
    .it = "Vuota? Avrei giurato che dentro ci fosse qualcosa. Scusa. Mi succede anche con gli alberghi.",
    .ru = "Пуст? Я готов был поклясться, что в нём кто-то есть. Прости. С отелями у меня так же.",
};

// The voltage differs on purpose of the text itself: 220 in Spanish, Portuguese and Russian, 230
// in English, French, German and Italian. German and Russian also turn the neutral "this" of
// MaybeThisBallHelps into a masculine form, because something living is now inside.
constexpr Text CarefulHeBites = {
    .es = "Tal vez esto te anime. Cuidado, muerde. A 220 voltios.",
    .en = "Maybe this will cheer you up. Careful, he bites. At 230 volts.",
    .pt = "Talvez isto anime você. Cuidado, ele morde. A 220 volts.",
    .fr = "Ça te remontera peut-être le moral. Attention, il mord. En 230 volts.",
    .de = "Vielleicht muntert dich der hier auf. Vorsicht, er beißt. Mit 230 Volt.",
    .it = "Forse questo ti tira su. Attento, morde. A 230 volt.",
    .ru = "Может, этот тебя развеселит. Осторожно, кусается. На 220 вольт.",
};

// Closes the joke about the face, so it has to come after WhyTheLongFace and a change of mood.
// French returns to "tête", and Russian says that the face has turned up, which answers its
// earlier claim that there was none.
constexpr Text SoYouHaveASecondFace = {
    .es = "Me alegro. Ya ves: sí tenías otra cara.",
    .en = "I'm glad. So you had a second face after all.",
    .pt = "Fico feliz. Viu só? Você tinha outra cara, sim.",
    .fr = "Tant mieux. Tu vois : tu en avais une autre, de tête.",
    .de = "Das freut mich. Siehst du: Du hast doch ein zweites Gesicht.",
    .it = "Mi fa piacere. Vedi? Un'altra faccia ce l'avevi.",
    .ru = "Рад за тебя. Вот видишь, и лицо нашлось.",
};

// Brings the talk back to the painting by setting it against the thanks just given.
// AMasterMakesYouAPresent grants the wish, so this line belongs between the two speeches of the
// master.
constexpr Text IdRatherHaveThePicture = {
    .es = "En lugar de tantas gracias, preferiría el cuadro.",
    .en = "I'd swap all those thanks for the painting.",
    .pt = "Em vez de tanto obrigado, prefiro o quadro.",
    .fr = "Tous ces mercis, je les échangerais bien contre le tableau.",
    .de = "Statt so viel Dank hätte ich lieber das Bild.",
    .it = "Invece di tanti grazie, preferirei il quadro.",
    .ru = "Вместо стольких «спасибо» я бы лучше взял картину.",
};

// Thanks him and also describes the painting: the lady's pendant is a bomb. That detail points to
// somebody who misses her, but the name is left for the player to work out.
constexpr Text ThankYouVeryMuch = {
    .es = "Muchísimas gracias. La dama lleva una bomba de colgante. Ya imagino quién la extraña.",
    .en = "Thank you very much. The lady wears a bomb for a pendant. I can guess who misses her.",
    .pt = "Muitíssimo obrigado. A dama usa uma bomba de pingente. Já imagino quem sente falta dela.",
    .fr = "Merci infiniment. La dame porte une bombe en pendentif. Je devine à qui elle manque.",
    .de = "Vielen, vielen Dank. Die Dame trägt eine Bombe als Anhänger. Ich ahne, wem sie fehlt.",
    .it = "Grazie infinite. La signora porta una bomba come ciondolo. Immagino a chi manca.",
    .ru = "Огромное спасибо. У дамы кулон в виде бомбы. Догадываюсь, кто по ней скучает.",
};

constexpr Text NotThePlaceForAConcert = {
    .es = "Este no es lugar para un concierto. Necesito un público que sea todo oídos.",
    .en = "This isn't the place for a concert. I need an audience that's all ears.",
    .pt = "Aqui não é lugar para um concerto. Preciso de um público que seja todo ouvidos.",
    .fr = "Ce n'est pas l'endroit pour un concert. Il me faut un public tout ouïe.",
    .de = "Hier ist nicht der Ort für ein Konzert. Ich brauche ein Publikum, das ganz Ohr ist.",
    .it = "Questo non è posto per un concerto. Mi serve un pubblico tutto orecchi.",
    .ru = "Здесь не место для концерта. Мне нужна публика, которая вся превратится в слух.",
};

// Rules out a listener who might seem right because of his large ears. He waits for a bang, not
// for music, so the hint about good hearing must point to someone else.
constexpr Text TheMouseOnlyWantsABoom = {
    .es = "Semejantes orejas, y solo quieren oír un bum. Necesito un público más musical.",
    .en = "Ears like that, and they only want to hear a boom. I need a more musical audience.",
    .pt = "Orelhas desse tamanho, e só querem ouvir um bum. Preciso de um público mais musical.",
    .fr = "Des oreilles pareilles, et elles ne veulent entendre qu'un boum. Il me faut un public plus mélomane.",
    .de = "Solche Ohren, und sie wollen nur ein Bumm hören. Ich brauche ein musikalischeres Publikum.",
    .it = "Orecchie così, e vogliono sentire solo un bum. Mi serve un pubblico più musicale.",
    .ru = "Такие уши, а ждут только бабаха. Мне нужна публика помузыкальнее.",
};

// For a player who tries to perform again after it has served its purpose. The first sentence
// gives the plain answer, so the image of the encore can be freely translated.
constexpr Text NoEncore = {
    .es = "Ya no hace falta. Un artista sabe cuándo no dar otro bis.",
    .en = "It's no longer needed. An artist knows when not to give an encore.",
    .pt = "Não é mais necessário. Um artista sabe quando não dar bis.",
    .fr = "Ce n'est plus nécessaire. Un artiste sait quand refuser un rappel.",
    .de = "Das ist nicht mehr nötig. Ein Künstler weiß, wann er keine Zugabe gibt.",
    .it = "Non serve più. Un artista sa quando non concedere il bis.",
    .ru = "Больше не нужно. Артист знает, когда не выходить на бис.",
};

// Praises pale patches as a portrait, which works only where no picture is to be seen. It agrees
// with the master's complaint that everything else has been borrowed.
constexpr Text TheBestPortraitOfMe = {
    .es = "Nada más que manchas pálidas. El mejor retrato que me han hecho.",
    .en = "Nothing but pale patches. It's the best portrait of me so far.",
    .pt = "Nada além de manchas pálidas. É o melhor retrato que já fizeram de mim.",
    .fr = "Rien que des taches pâles. C'est mon meilleur portrait jusqu'ici.",
    .de = "Nichts als blasse Flecken. Das beste Porträt, das es bisher von mir gibt.",
    .it = "Solo macchie pallide. È il miglior ritratto che mi abbiano mai fatto.",
    .ru = "Одни бледные пятна. Лучший из моих портретов.",
};

// The lead acts like the animal it has lost. The word for "first" agrees with the lead in Spanish,
// Portuguese and Italian, as in "la primera" for "correa" but "il primo" for "guinzaglio".
constexpr Text TheLeadIsGladToSeeMe = {
    .es = "Una correa sin nadie. Y aun así se alegra de verme. Es la primera aquí.",
    .en = "A lead with nobody on it. It's still glad to see me. That's a first here.",
    .pt = "Uma coleira sem ninguém. Mesmo assim, está feliz em me ver. É a primeira por aqui.",
    .fr = "Une laisse sans personne au bout. Elle est quand même contente de me voir. Une première, ici.",
    .de = "Eine Leine ohne jemanden dran. Sie freut sich trotzdem, mich zu sehen. Das ist neu hier.",
    .it = "Un guinzaglio senza nessuno. Eppure è contento di vedermi. È il primo, qui.",
    .ru = "Поводок, а на нём никого. И всё равно он мне рад. Первый за весь вечер.",
};

// Guesses at why the portrait's eyes need a cloth. Most languages suggest a devoted viewer or
// tears; German offers dust or tears instead, so it says nothing about somebody looking at her.
constexpr Text HerEyesAreWipedOften = {
    .es = "El trapo con que le limpian los ojos al retrato. Alguien la mira mucho. O llora ella.",
    .en = "The cloth for the portrait's eyes. Somebody looks at her a lot. Or she cries.",
    .pt = "O paninho dos olhos do retrato. Alguém olha muito para ela. Ou ela chora.",
    .fr = "Le chiffon pour les yeux du portrait. Quelqu'un la regarde beaucoup. Ou alors elle pleure.",
    .de = "Das Tuch für die Dame auf dem Porträt. Entweder staubt sie ein, oder sie weint.",
    .it = "Lo straccio per gli occhi del ritratto. Qualcuno la guarda molto. Oppure piange.",
    .ru = "Тряпочка для глаз портрета. Кто-то очень любит смотреть на эту даму. Или она плачет.",
};

// Presumes that the master has received the full ball, since one of the happy two is inside it.
// Before that, both the number and the mood would be wrong.
constexpr Text TwoWhoAreHappy = {
    .es = "Dos que son felices. Uno de ellos en una bola. No hay que preguntar más.",
    .en = "Two who are happy, and one of them is in a ball. I won't ask any further.",
    .pt = "Dois que estão felizes, e um deles dentro de uma bola. Não pergunto mais nada.",
    .fr = "Deux heureux, dont un dans une boule. Je n'en demande pas plus.",
    .de = "Zwei Glückliche, einer davon im Ball. Mehr will ich gar nicht wissen.",
    .it = "Due felici, e uno dei due sta in una sfera. Non chiedo altro.",
    .ru = "Двое счастливы, причём один сидит в шаре. Больше вопросов не имею.",
};

// --- what to do with the ocarina

constexpr Text PlayIt = {
    .es = "Tocar",
    .en = "Play it",
    .pt = "Tocar",
    .fr = "Jouer",
    .de = "Spielen",
    .it = "Suona",
    .ru = "Сыграть",
};

// --- things and people

constexpr Text AMonsterMaster = {
    .es = "Un maestro de monstruos",
    .en = "A monster master",
    .pt = "Um mestre de monstros",
    .fr = "Un maître des monstres",
    .de = "Ein Monstermeister",
    .it = "Un maestro di mostri",
    .ru = "Мастер монстров",
};

// Names a cable without saying whether it can carry enough. Wendral's complaint in ThisCableWontDo
// uses the same noun in most languages, so the two read as belonging together.
constexpr Text APowerCable = {
    .es = "Un cable eléctrico",
    .en = "A power cable",
    .pt = "Um cabo elétrico",
    .fr = "Un câble électrique",
    .de = "Ein Stromkabel",
    .it = "Un cavo elettrico",
    .ru = "Электрический кабель",
};

// Italian and Russian have one word that is enough by itself, so they leave out the painter.
// Spanish, French and the others add him to make clear which kind of palette is meant.
constexpr Text APalette = {
    .es = "Una paleta de pintor",
    .en = "A painter's palette",
    .pt = "Uma paleta de pintor",
    .fr = "Une palette de peintre",
    .de = "Eine Malerpalette",
    .it = "Una tavolozza",
    .ru = "Палитра",
};

// The gender follows each language: feminine in Spanish, Portuguese, German and Italian, but
// masculine in French. The spoken line about knocking with it uses the same forms.
constexpr Text AnOcarina = {
    .es = "Una ocarina",
    .en = "An ocarina",
    .pt = "Uma ocarina",
    .fr = "Un ocarina",
    .de = "Eine Okarina",
    .it = "Un'ocarina",
    .ru = "Окарина",
};

// German says "Bild", the same word the master uses for his painting, while Russian calls the item
// "портрет" and speaks of "картина" in the dialogue. Pronouns in the dialogue follow the
// dialogue's noun, not this label.
constexpr Text APortraitOfMinye = {
    .es = "Un retrato de Minye",
    .en = "A portrait of Minye",
    .pt = "Um retrato de Minye",
    .fr = "Un portrait de Minye",
    .de = "Ein Bild von Minye",
    .it = "Un ritratto di Minye",
    .ru = "Портрет Минье",
};
