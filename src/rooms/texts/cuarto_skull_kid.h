/*
 * Holds the captions, menu words and dialogue for a party room where Wendral offers masks to a
 * trickster. The entries follow two voices: the trickster's lines share a childish greeting, while
 * Wendral's are dry remarks about the guests, the table and the magic mask. Several describe a
 * situation that another entry contradicts, so whichever code shows them has to choose by the
 * state of the scene. Pronouns need the most care: "mask" is masculine in French and feminine in
 * the other gendered languages here. The names sit in the global namespace, so no other header
 * included alongside may reuse them.
 */
#pragma once

#include "rooms/script.h"

// --- things

constexpr Text ASmallTable = {
    .es = "Una mesita",
    .en = "A small table",
    .pt = "Uma mesinha",
    .fr = "Une petite table",
    .de = "Ein Tischchen",
    .it = "Un tavolino",
    .ru = "Столик",
};

// This caption and ASadMask differ by a single adjective, so that word is all that tells the two
// items apart on screen. The adjective agrees with the noun: French has masculine "joyeux", while
// Spanish "alegre" serves either gender.
constexpr Text ACheerfulMask = {
    .es = "Una máscara alegre",
    .en = "A cheerful mask",
    .pt = "Uma máscara alegre",
    .fr = "Un masque joyeux",
    .de = "Eine fröhliche Maske",
    .it = "Una maschera allegra",
    .ru = "Весёлая маска",
};

// The same sentence pattern as ACheerfulMask with the opposite mood. Keeping article and noun
// identical in both lets the player see at once that they are two of a kind.
constexpr Text ASadMask = {
    .es = "Una máscara triste",
    .en = "A sad mask",
    .pt = "Uma máscara triste",
    .fr = "Un masque triste",
    .de = "Eine traurige Maske",
    .it = "Una maschera triste",
    .ru = "Грустная маска",
};

// --- what can be done with a mask

constexpr Text WearIt = {
    .es = "Ponérmela",
    .en = "Put it on",
    .pt = "Colocar",
    .fr = "Mettre",
    .de = "Aufsetzen",
    .it = "Indossa",
    .ru = "Надеть",
};

// The counterpart of WearIt. Only Spanish carries an object pronoun: the "-la" in "Quitármela"
// stands for the feminine "máscara", so reusing the word for a masculine item would be
// ungrammatical. Italian uses the imperative "Togli" where Spanish, Portuguese, French, German and
// Russian have infinitives, and WearIt makes the same split.
constexpr Text TakeItOff = {
    .es = "Quitármela",
    .en = "Remove",
    .pt = "Remover",
    .fr = "Enlever",
    .de = "Absetzen",
    .it = "Togli",
    .ru = "Снять",
};

// --- the trickster: everything begins with "Peekaboo"

constexpr Text PeekabooCorvaskSentMe = {
    .es = "¡Cucú! ¡Wendral Guy! ¡Corvask me ordenó atacarte!",
    .en = "Peekaboo! Wendral Guy! Corvask ordered me to attack you!",
    .pt = "Achou! Wendral Guy! Corvask me mandou atacar você!",
    .fr = "Coucou ! Wendral Guy ! Corvask m'a ordonné de t'attaquer !",
    .de = "Kuckuck! Wendral Guy! Corvask hat mir befohlen, dich anzugreifen!",
    .it = "Cucù! Wendral Guy! Corvask mi ha ordinato di attaccarti!",
    .ru = "Ку-ку! Уэндрал Гай! Корваск велел мне напасть на тебя!",
};

// Spoken with a mask on, since it praises how comfortable it feels. German turns the exclamation
// into verb-first order, "Ist die Maske bequem!", which is an idiomatic exclamation and not a
// question lacking its mark.
constexpr Text PeekabooSoComfortable = {
    .es = "¡Cucú! ¡Qué máscara tan cómoda!",
    .en = "Peekaboo! What a comfortable mask!",
    .pt = "Achou! Que máscara confortável!",
    .fr = "Coucou ! Quel masque confortable !",
    .de = "Kuckuck! Ist die Maske bequem!",
    .it = "Cucù! Che maschera comoda!",
    .ru = "Ку-ку! Какая удобная маска!",
};

// Here the trickster returns the mask because he can't see himself in it. That reason is the clue:
// he lacks a way to look at his own face. In PeekabooHowDoILook he goes off to look instead, so
// the two lines suit opposite situations. The pronouns follow the mask's gender, with "il" and
// "le" in French against "sie" in German.
constexpr Text PeekabooHaveItBack = {
    .es = "¡Cucú! Pero no puedo ver cómo me queda. Toma, te la devuelvo.",
    .en = "Peekaboo! But I can't see how it looks on me. Here, have it back.",
    .pt = "Achou! Mas não consigo ver como fica em mim. Toma de volta.",
    .fr = "Coucou ! Mais je ne peux pas voir comment il me va. Tiens, je te le rends.",
    .de = "Kuckuck! Aber ich sehe ja nicht, wie sie mir steht. Da, du kriegst sie zurück.",
    .it = "Cucù! Ma non posso vedere come mi sta. Tieni, te la rendo.",
    .ru = "Ку-ку! Только я не вижу, идёт ли она мне. Держи, отдаю.",
};

// Announces that he is leaving to look at himself, which presumes there is somewhere to do so. The
// phrase for how the mask suits him matches PeekabooHaveItBack, for example "cómo me queda" and
// "come mi sta", and that repetition ties the two reactions together.
constexpr Text PeekabooHowDoILook = {
    .es = "¡Cucú! Voy a ver cómo me queda.",
    .en = "Peekaboo! I'll go and see how it looks on me.",
    .pt = "Achou! Vou ver como fica em mim.",
    .fr = "Coucou ! Je vais voir comment il me va.",
    .de = "Kuckuck! Mal sehen, wie sie mir steht.",
    .it = "Cucù! Vado a vedere come mi sta.",
    .ru = "Ку-ку! Пойду посмотрю, идёт ли она мне.",
};

// Gives the mask back without a reason, unlike PeekabooHaveItBack, which explains the return. The
// possessive agrees with the mask, so French reads "ton masque" and Italian "la tua maschera".
constexpr Text PeekabooHereIsYourMask = {
    .es = "¡Cucú! Aquí tienes tu máscara.",
    .en = "Peekaboo! Here's your mask.",
    .pt = "Achou! Aqui está a sua máscara.",
    .fr = "Coucou ! Voilà ton masque.",
    .de = "Kuckuck! Hier ist deine Maske.",
    .it = "Cucù! Ecco la tua maschera.",
    .ru = "Ку-ку! Вот твоя маска.",
};

// The deflated version of the greeting. Dots replace the exclamation mark, and Spanish therefore
// drops the inverted opening mark as well, because the two come as a pair. German sets a space
// before the dots, as its spelling rules ask after a complete word, so that space should stay.
constexpr Text PeekabooIHaveBeenSwindled = {
    .es = "Cucú... Creo que me estafaron.",
    .en = "Peekaboo... I think I've been had.",
    .pt = "Achou... Acho que fui enganado.",
    .fr = "Coucou... Je crois que je me suis fait avoir.",
    .de = "Kuckuck ... Ich glaube, man hat mich reingelegt.",
    .it = "Cucù... Credo che mi abbiano imbrogliato.",
    .ru = "Ку-ку... Кажется, меня надули.",
};

// --- Wendral

constexpr Text FirstTheOtherMask = {
    .es = "Primero debo quitarme la que llevo. Tener dos caras es de mala educación.",
    .en = "First I have to take off the one I'm wearing. I won't be called two-faced.",
    .pt = "Primeiro preciso tirar a que estou usando. Ter duas caras é falta de educação.",
    .fr = "Je dois d'abord enlever celui que je porte. Deux visages, c'est impoli.",
    .de = "Erst muss die andere runter. Zwei Gesichter gehören sich nicht.",
    .it = "Prima devo togliermi quella che porto. Avere due facce è da maleducati.",
    .ru = "Сначала надо снять ту, что на мне. Два лица сразу — это неприлично.",
};

// Refuses to put the mask on because the speaker is already known where he stands. It depends on
// the place, whereas FirstTheOtherMask depends on what he is wearing and NoLongerNecessary on the
// need having passed. Mixing up the three would give the player a false reason.
constexpr Text NoUseForAMaskHere = {
    .es = "Aquí la máscara no me sirve de nada. Aquí ya me conocen.",
    .en = "The mask is no use in this place. They know me here.",
    .pt = "Aqui a máscara não serve para nada. Aqui já me conhecem.",
    .fr = "Ici, le masque ne me sert à rien. On me connaît.",
    .de = "Hier nützt mir die Maske nichts. Hier kennt man mich.",
    .it = "Qui la maschera non mi serve. Qui mi conoscono già.",
    .ru = "Здесь маска ни к чему. Здесь меня и так знают.",
};

// Refuses to take the mask off. No field names the mask, so the sentence leans on a pronoun such
// as "sie" or "её", or leaves the object out as Portuguese does. It therefore needs a context in
// which the mask is already the subject, and the pronouns fit feminine nouns in German, Italian
// and Russian.
constexpr Text NotTheMomentToTakeItOff = {
    .es = "No es momento de quitármela. Mi cara tiene aquí mala fama.",
    .en = "This isn't the moment to take it off. My face has a bad name here.",
    .pt = "Não é hora de tirar. O meu rosto tem má fama por aqui.",
    .fr = "Ce n'est pas le moment de l'enlever. Mon visage a mauvaise réputation ici.",
    .de = "Jetzt nehme ich sie nicht ab. Mein Gesicht hat hier einen schlechten Ruf.",
    .it = "Non è il momento di toglierla. La mia faccia qui ha una brutta fama.",
    .ru = "Сейчас не время её снимать. У моего лица здесь дурная слава.",
};

// Steers the player away from giving the mirror to the other character and hints at the
// alternative: it should stand by itself. The comparison with the speaker's own feet carries the
// clue, so a translation that drops "stand" would lose it.
constexpr Text BetterNotHandHimTheMirror = {
    .es = "Mejor no dárselo a él. Un espejo tiene que estar de pie, como yo.",
    .en = "Better not hand it to him. A mirror ought to stand on its own feet, like me.",
    .pt = "Melhor não entregar a ele. Um espelho tem que ficar de pé, como eu.",
    .fr = "Mieux vaut ne pas le lui donner. Un miroir doit tenir debout, comme moi.",
    .de = "Den gebe ich ihm besser nicht. Ein Spiegel soll auf eigenen Füßen stehen, wie ich.",
    .it = "Meglio non darlo a lui. Uno specchio deve stare in piedi, come me.",
    .ru = "Ему лучше не давать. Зеркало должно твёрдо стоять на ногах, как я.",
};

// Nothing here names the object, and phrases such as "Ya no hace falta" or "Nicht mehr nötig" need
// no gender agreement. The line could thus follow an attempt with any prop, unlike
// NotTheMomentToTakeItOff, whose pronouns are tied to the mask.
constexpr Text NoLongerNecessary = {
    .es = "Ya no hace falta. Por hoy hubo bastante teatro.",
    .en = "It's no longer necessary. That's enough theatre for today.",
    .pt = "Já não é necessário. Chega de teatro por hoje.",
    .fr = "Ce n'est plus nécessaire. Assez de théâtre pour aujourd'hui.",
    .de = "Nicht mehr nötig. Genug Theater für heute.",
    .it = "Non è più necessario. Per oggi basta teatro.",
    .ru = "Уже не нужно. Хватит на сегодня театра.",
};

// An offer phrased as a question, with a sales pitch about looking younger. Its greeting is word
// for word that of DoTryThisMask in all seven languages, so the two read as variants of one
// approach. Neither says whether the mask is the cheerful or the sad one, so the wording fits
// both.
constexpr Text WouldYouTryThisMask = {
    .es = "Hola, pequeño. ¿Quieres probarte esta máscara? Quita años.",
    .en = "Hello there. Would you like to try this mask? It takes years off you.",
    .pt = "Olá, pequeno. Quer experimentar esta máscara? Ela rejuvenesce.",
    .fr = "Bonjour, petit. Tu veux essayer ce masque ? Il rajeunit.",
    .de = "Hallo, Kleiner. Magst du diese Maske anprobieren? Sie macht jünger.",
    .it = "Ciao, piccolo. Vuoi provare questa maschera? Ringiovanisce.",
    .ru = "Привет, малыш. Примеришь эту маску? Она молодит.",
};

// The same approach as WouldYouTryThisMask, but as a request, with the pitch that the mask is
// hardly used. French "Il a très peu servi" refers to a masculine noun, while Portuguese "quase
// nova" and Italian "quasi nuova" agree with a feminine one.
constexpr Text DoTryThisMask = {
    .es = "Hola, pequeño. Pruébate esta máscara. Está casi sin usar.",
    .en = "Hello there. Do try this mask. It's hardly been worn.",
    .pt = "Olá, pequeno. Experimente esta máscara. Está quase nova.",
    .fr = "Bonjour, petit. Essaie donc ce masque. Il a très peu servi.",
    .de = "Hallo, Kleiner. Probier mal diese Maske. Kaum getragen.",
    .it = "Ciao, piccolo. Prova questa maschera. È quasi nuova.",
    .ru = "Привет, малыш. Примерь эту маску. Почти не ношена.",
};

// Tells the player why the attempt failed: the trickster had nowhere to put his own mask, so he
// never let go of it. That points at a missing table, the thing ASmallTable names. The line would
// be false if a table were there, a case that IStoodThereLikeACoatStand covers.
constexpr Text AHostWithoutATable = {
    .es = "No soltó su propia máscara ni un momento. Un anfitrión sin dónde apoyar las cosas. Qué vergüenza.",
    .en = "He held on to his own mask the whole time. A host with nowhere to put things down. Shocking.",
    .pt = "Ele não largou a própria máscara nem um momento. Um anfitrião sem onde apoiar as coisas. Que vergonha.",
    .fr = "Il n'a pas lâché son propre masque un instant. Un hôte qui n'a nulle part où poser ses affaires. Quelle honte.",
    .de = "Seine eigene Maske hat er keinen Moment losgelassen. Ein Gastgeber, der nirgends etwas ablegen kann. Peinlich.",
    .it = "Non ha mollato la sua maschera nemmeno un attimo. Un padrone di casa che non sa dove appoggiare le cose. Che vergogna.",
    .ru = "Свою маску он так и не выпустил из рук. Хозяин, которому некуда положить вещи. Позор.",
};

// The outcome opposite to AHostWithoutATable: the magic mask did lie unattended on the table, but
// Wendral did nothing. The closing words promise to act another time, so the player learns that
// the plan was right and only the moment was missed. Masculine forms such as "parado" and "fermo"
// agree with the speaker.
constexpr Text IStoodThereLikeACoatStand = {
    .es = "Dejó su máscara mágica sola en la mesa, y yo ahí parado como un perchero. No me vuelve a pasar.",
    .en = "He left his magic mask alone on the table, and I stood there like a coat stand. Not next time.",
    .pt = "Ele deixou a máscara mágica sozinha na mesa, e eu ali parado como um cabideiro. Da próxima vez, não.",
    .fr = "Il a laissé son masque magique tout seul sur la table, et moi, je suis resté planté là comme un portemanteau. On ne m'y reprendra plus.",
    .de = "Er hat seine Zaubermaske allein auf dem Tisch gelassen, und ich stand da wie ein Garderobenständer. Nicht noch einmal.",
    .it = "Ha lasciato la sua maschera magica sola sul tavolo, e io lì fermo come un attaccapanni. La prossima volta no.",
    .ru = "Он оставил волшебную маску на столе без присмотра, а я стоял как вешалка. Больше такого не будет.",
};

// An interjection that names neither speaker nor cause, so it can be reused freely. Spanish has
// both exclamation marks, and French puts a space before its mark, as it does in the other
// entries; neither is a typing slip.
constexpr Text Oops = {
    .es = "¡Ups!",
    .en = "Oops!",
    .pt = "Opa!",
    .fr = "Oups !",
    .de = "Hoppla!",
    .it = "Ops!",
    .ru = "Ой!",
};

// Explains why masks are finished with, speaking as someone whose face is bare again. The Russian
// past tense "скучал" shows a male speaker, which would need changing if the line were given to a
// woman.
constexpr Text NoMoreMasks = {
    .es = "Ya no hace falta llevar máscara. Extrañaba mi nariz.",
    .en = "There's no need to wear a mask any more. I'd missed my nose.",
    .pt = "Não é mais preciso usar máscara. Eu sentia falta do meu nariz.",
    .fr = "Plus besoin de porter un masque. Mon nez me manquait.",
    .de = "Masken sind nicht mehr nötig. Meine Nase hat mir gefehlt.",
    .it = "Non serve più portare la maschera. Mi mancava il mio naso.",
    .ru = "Маска больше не нужна. Я скучал по своему носу.",
};

// True only once the trickster has lost his magic mask, since it declares him powerless. The joke
// compares him with the speaker, who claims to have no powers either and to be the taller of the
// two. Both halves are needed for the comparison to work.
constexpr Text WithoutHisMagicMask = {
    .es = "Sin su máscara mágica, este malvado no tiene poderes. Como yo, pero más bajito.",
    .en = "Without his magic mask the wicked kid has no powers. Just like me, only shorter.",
    .pt = "Sem a máscara mágica, o malvado não tem poderes. Como eu, só que mais baixinho.",
    .fr = "Sans son masque magique, ce petit méchant n'a plus de pouvoirs. Comme moi, en plus petit.",
    .de = "Ohne seine Zaubermaske hat der Bösewicht keine Kräfte. Wie ich, nur kleiner.",
    .it = "Senza la maschera magica, il piccolo malvagio non ha poteri. Come me, ma più basso.",
    .ru = "Без волшебной маски этот злодей бессилен. Прямо как я, только ростом пониже.",
};

// Says the party has no other visitors, which fits OneWayToMakeGuestsStay, where the guests turn
// out to be pillows. The last sentence undercuts the boast: people do come to the speaker's
// parties, but they run away.
constexpr Text NobodyElseCameToHisParty = {
    .es = "Nadie más vino a su fiesta. A las mías vienen, y salen corriendo.",
    .en = "Nobody else came to his party. People do come to mine. Then they run.",
    .pt = "Ninguém mais veio à festa dele. Às minhas as pessoas vêm, e saem correndo.",
    .fr = "Personne d'autre n'est venu à sa fête. Aux miennes, on vient, puis on s'enfuit.",
    .de = "Sonst ist niemand zu seinem Fest gekommen. Zu meinen kommen die Leute, und dann rennen sie.",
    .it = "Alla sua festa non è venuto nessun altro. Alle mie vengono, e poi scappano.",
    .ru = "Больше никто на его праздник не пришёл. На мои приходят, а потом убегают.",
};

// Reveals that the guests are pillows tied to chairs and treats the ropes as a host's trick. The
// verb choice keeps the double sense of staying seated and not leaving; German makes it explicit
// with "sitzen".
constexpr Text OneWayToMakeGuestsStay = {
    .es = "Almohadas atadas a las sillas. También es una manera de que los invitados se queden.",
    .en = "Pillows, tied to their chairs. That's one way to make guests stay.",
    .pt = "Almofadas amarradas às cadeiras. É um jeito de fazer os convidados ficarem.",
    .fr = "Des oreillers attachés aux chaises. C'est une façon de retenir ses invités.",
    .de = "Kissen, an die Stühle gebunden. So bleiben die Gäste wenigstens sitzen.",
    .it = "Cuscini legati alle sedie. È un modo per trattenere gli invitati.",
    .ru = "Подушки, привязанные к стульям. Тоже способ удержать гостей.",
};

// Builds on the pillow guests: one wears the speaker's scarf, so it is meant to be him. The text
// leaves that conclusion to the player and only complains that he never accepted the invitation,
// so a translation shouldn't spell it out.
constexpr Text OneOfTheGuestsIsMe = {
    .es = "Uno de los invitados lleva mi bufanda. Yo nunca confirmé.",
    .en = "One of the guests is wearing my scarf. I never accepted.",
    .pt = "Um dos convidados está com o meu cachecol. Eu nunca confirmei presença.",
    .fr = "L'un des invités porte mon écharpe. Je n'avais pas répondu à l'invitation.",
    .de = "Einer der Gäste trägt meinen Schal. Ich hatte nicht zugesagt.",
    .it = "Uno degli invitati ha la mia sciarpa. Io non avevo confermato.",
    .ru = "На одном из гостей мой шарф. А я не давал согласия.",
};

// Plays the limp balloon against the set phrase for whoever enlivens a party. Spanish, Portuguese,
// Italian and Russian speak of the soul of the party or company, English of its life, and French
// and German of the one who makes the mood.
constexpr Text EvenTheBalloonIsTired = {
    .es = "Hasta el globo está desinflado. Y es el alma de la fiesta.",
    .en = "Even the balloon is worn out. And it's the life of the party.",
    .pt = "Até o balão está murcho. E olha que ele é a alma da festa.",
    .fr = "Même le ballon est à plat. C'est pourtant lui qui met l'ambiance.",
    .de = "Sogar dem Ballon geht die Luft aus. Und er ist hier der Stimmungsmacher.",
    .it = "Perfino il palloncino è sgonfio. Ed è l'anima della festa.",
    .ru = "Даже шарик сдулся. А ведь он — душа компании.",
};

// No field says whose face is meant, so the line relies on the player already looking at it. The
// logic is inverted on purpose: a face one would refuse at the door is taken as a sign that all is
// well.
constexpr Text IWouldNotLetThatFaceIn = {
    .es = "A esa cara yo no le abriría la puerta. Todo en orden, entonces.",
    .en = "I wouldn't open the door to that face. So everything is in order.",
    .pt = "Para essa cara eu não abriria a porta. Então está tudo em ordem.",
    .fr = "À cette tête-là, je n'ouvrirais pas la porte. Tout est donc normal.",
    .de = "Diesem Gesicht würde ich die Tür nicht öffnen. Dann ist ja alles in Ordnung.",
    .it = "A quella faccia non aprirei la porta. Allora è tutto a posto.",
    .ru = "Такому лицу я бы дверь не открыл. Значит, всё в порядке.",
};

// Spoken by the trickster, although it stands among Wendral's remarks; it keeps the greeting that
// his other lines open with. It presumes that the visitor arrives wearing a mask, because the
// trickster admires it and wants one like it. That wish is the hint that he will be open to an
// offer.
constexpr Text PeekabooWhatAMask = {
    .es = "¡Cucú! ¡Alguien vino a mi fiesta! ¡Y con qué máscara! Yo quiero una así...",
    .en = "Peekaboo! Somebody came to my party! And what a mask! I want one like that...",
    .pt = "Achou! Alguém veio à minha festa! E com que máscara! Eu quero uma assim...",
    .fr = "Coucou ! Quelqu'un est venu à ma fête ! Et avec quel masque ! J'en veux un comme ça...",
    .de = "Kuckuck! Zu meinem Fest ist jemand gekommen! Und mit was für einer Maske! So eine will ich auch ...",
    .it = "Cucù! Qualcuno è venuto alla mia festa! E con che maschera! Ne voglio una così...",
    .ru = "Ку-ку! Ко мне на праздник кто-то пришёл! И в какой маске! Я тоже такую хочу...",
};

// A refusal to pick up the party blower, with hygiene as the excuse. Spanish, Portuguese and
// French use their everyday names for the toy, all of them jokes about a mother-in-law, so those
// words are correct and not stray translations.
constexpr Text SomebodyElseHadItInHisMouth = {
    .es = "Un espantasuegras en el suelo. No recojo nada que otro haya tenido en la boca.",
    .en = "A party blower on the floor. I don't pick up what others have had in their mouths.",
    .pt = "Uma língua de sogra no chão. Não pego nada que outro já teve na boca.",
    .fr = "Une langue de belle-mère par terre. Je ne ramasse pas ce que d'autres ont eu dans la bouche.",
    .de = "Eine Tröte auf dem Boden. Was andere im Mund hatten, hebe ich nicht auf.",
    .it = "Una trombetta da festa per terra. Non raccolgo ciò che altri hanno avuto in bocca.",
    .ru = "Праздничная дудка на полу. Я не подбираю то, что уже побывало у кого-то во рту.",
};
