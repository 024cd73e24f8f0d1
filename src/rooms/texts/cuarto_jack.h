/*
 * Gives the texts for the encounter with Laughing Jack: his one line, Wendral's comments, and the
 * names of Jack and the objects. Several of them follow the making of a false ball: at first
 * something is missing, then the paint is right and only a spark is lacking, and at last Jack
 * admires a ball that fizzes. Each of these fits a single stage, so showing one too early or too
 * late would mislead the player about what is left to do. The rest are remarks on the room and on
 * Jack, and the shadow line belongs after he has gone.
 */
#pragma once

#include "rooms/script.h"

// --- Laughing Jack

constexpr Text HaWhatAPrettyBall = {
    .es = "¡Ja, ja! ¡Qué pelota tan bonita! ¡Me encantan las pelotas! ¡Ja, ja! ¡Y esta hasta silba!",
    .en = "Ha ha! What a pretty ball! I do love a ball! Ha ha! And this one even fizzes!",
    .pt = "Ha, ha! Que bola bonita! Eu adoro bola! Ha, ha! E esta até assobia!",
    .fr = "Ha, ha ! Quel joli ballon ! J'adore les ballons ! Ha, ha ! Et celui-ci siffle, en plus !",
    .de = "Ha ha! So ein hübscher Ball! Ich liebe Bälle! Ha ha! Und der hier pfeift sogar!",
    .it = "Ah ah! Che bel pallone! Adoro i palloni! Ah ah! E questo fischia pure!",
    .ru = "Ха-ха! Какой красивый мяч! Обожаю мячи! Ха-ха! А этот ещё и свистит!",
};

// --- Wendral

constexpr Text HeWouldOnlySitOnIt = {
    .es = "La idea es buena, pero todavía falta algo. Así, solo se sentaría encima.",
    .en = "The right idea, but something is still missing. As it is, he'd only sit on it.",
    .pt = "A ideia é boa, mas ainda falta alguma coisa. Assim, ele só se sentaria em cima.",
    .fr = "L'idée est bonne, mais il manque encore quelque chose. Comme ça, il s'assiérait dessus, c'est tout.",
    .de = "Die Richtung stimmt, aber etwas fehlt noch. So würde er sich nur draufsetzen.",
    .it = "L'idea è giusta, ma manca ancora qualcosa. Così lui ci si siederebbe sopra e basta.",
    .ru = "Мысль верная, но чего-то ещё не хватает. Так он на неё просто сядет.",
};

// Fits the stage when the paint is on but nothing has been lit. HeWouldOnlySitOnIt covers the
// stage before, when it would not yet pass for a ball. "Spark" is both the joke and the hint
// towards ALitMatch, so a translation should keep a word for fire, as the German "zündende Funke"
// does.
constexpr Text TheBallLacksASpark = {
    .es = "Así pintada, la tomará por una pelota. Solo le falta chispa.",
    .en = "With that paint it passes for a ball. All it lacks is the spark.",
    .pt = "Pintada assim, para ele é uma bola. Só falta a faísca.",
    .fr = "Peinte comme ça, il la prendra pour un ballon. Il ne manque que l'étincelle.",
    .de = "So bunt geht sie als Ball durch. Fehlt nur noch der zündende Funke.",
    .it = "Così colorata, sembra proprio un pallone. Manca solo la scintilla.",
    .ru = "Такую пёструю он примет за мяч. Не хватает только огонька.",
};

// Needs Jack to be present and laughing. The politeness joke depends on who speaks: Wendral is
// used to screams, so laughter is the insult.
constexpr Text HeLaughsAtMe = {
    .es = "Se ríe de mí. La gente suele gritar. Es más educado.",
    .en = "He's laughing at me. People usually scream. It's more polite.",
    .pt = "Ele está rindo de mim. As pessoas costumam gritar. É mais educado.",
    .fr = "Il rit de moi. D'habitude, on crie. C'est plus poli.",
    .de = "Er lacht über mich. Sonst schreien die Leute. Das ist höflicher.",
    .it = "Ride di me. Di solito la gente urla. È più educato.",
    .ru = "Он надо мной смеётся. Обычно люди кричат. Так вежливее.",
};

// The ending differs by language: English and French joke that what pops out is never room
// service, while the other five stop at knowing what jumps out of such boxes. Translate from the
// version you mean to match. The room service phrase is the one used in TheLastGuest.
constexpr Text ThisIsAJackInTheBox = {
    .es = "La manivela gira sola. Conozco estas cajas, y lo que salta de ellas.",
    .en = "The crank turns by itself. I know boxes like this. What pops out is never room service.",
    .pt = "A manivela gira sozinha. Conheço caixas assim, e o que pula de dentro delas.",
    .fr = "La manivelle tourne toute seule. Je connais ces boîtes. Ce qui en jaillit n'est jamais le service d'étage.",
    .de = "Die Kurbel dreht sich von selbst. Ich kenne solche Kisten, und was aus ihnen springt.",
    .it = "La manovella gira da sola. Conosco le scatole così, e quello che ne salta fuori.",
    .ru = "Ручка крутится сама. Знаю я такие коробки и тех, кто из них выскакивает.",
};

// Three steps in a fixed order, push, laugh, run, which Wendral takes for house rules. If the
// scene shows them in another order, the seven versions have to follow it.
constexpr Text PushLaughRun = {
    .es = "Empujar, reír, correr. Por fin alguien me explica las reglas de la casa.",
    .en = "Push, laugh, run. At last somebody explains the house rules.",
    .pt = "Empurrar, rir, correr. Enfim alguém explica as regras da casa.",
    .fr = "Pousser, rire, courir. Enfin quelqu'un qui explique le règlement.",
    .de = "Schubsen, lachen, rennen. Endlich erklärt mir jemand die Hausordnung.",
    .it = "Spingere, ridere, correre. Finalmente qualcuno spiega le regole della casa.",
    .ru = "Толкнуть, засмеяться, бежать. Наконец-то правила проживания.",
};

// The surprise is kept for the last words, "from the inside", in each language. Moving them
// forward would give it away. The line speaks of pushing only and doesn't say that the lid was
// ever opened.
constexpr Text ManyHavePushedFromInside = {
    .es = "Muchas manos han empujado esa tapa. Todas desde adentro.",
    .en = "A great many hands have pushed at that lid. All of them from the inside.",
    .pt = "Muitas mãos já empurraram essa tampa. Todas por dentro.",
    .fr = "Beaucoup de mains ont poussé ce couvercle. Toutes de l'intérieur.",
    .de = "An diesem Deckel haben schon viele Hände gedrückt. Alle von innen.",
    .it = "Tante mani hanno spinto quel coperchio. Tutte da dentro.",
    .ru = "Эту крышку толкало много рук. И все изнутри.",
};

// Reports a sound that has just been heard, so it belongs right after the creak and not before. It
// says neither what the big thing is nor what it meant to do, which keeps the player guessing.
constexpr Text SomethingBigChangedItsMind = {
    .es = "Algo rechinó afuera. Algo grande acaba de cambiar de opinión.",
    .en = "Something creaked outside. Something big has just changed its mind.",
    .pt = "Algo rangeu lá fora. Algo grande acaba de mudar de ideia.",
    .fr = "Ça a grincé dehors. Quelque chose de très grand vient de changer d'avis.",
    .de = "Draußen hat es geknarrt. Etwas Großes hat es sich gerade anders überlegt.",
    .it = "Fuori ha cigolato qualcosa. Qualcosa di grosso ha appena cambiato idea.",
    .ru = "Снаружи что-то скрипнуло. Что-то очень большое только что передумало.",
};

// True only once Jack has gone and while his shadow can still be seen. Checking out is the hotel
// joke for his leaving. The short name must match LaughingJack in each language, and that is why
// Russian has "Джек".
constexpr Text HisShadowStaysAnotherNight = {
    .es = "Jack ya dejó la habitación. Su sombra se queda otra noche.",
    .en = "Jack has checked out. His shadow is staying another night.",
    .pt = "O Jack já fez o check-out. A sombra dele fica mais uma noite.",
    .fr = "Jack a rendu sa chambre. Son ombre reste une nuit de plus.",
    .de = "Jack ist abgereist. Sein Schatten bleibt noch eine Nacht.",
    .it = "Jack ha lasciato la stanza. La sua ombra resta un'altra notte.",
    .ru = "Джек съехал. Его тень осталась ещё на одну ночь.",
};

// --- things and people

constexpr Text HeWouldNeverFit = {
    .es = "No cabe en esa bola. Solo con la sonrisa ya no cierra.",
    .en = "He'd never fit into that ball. His grin alone is too wide.",
    .pt = "Ele não cabe nessa bola. Só com o sorriso ela já não fecha.",
    .fr = "Il ne tiendra jamais dans cette boule. Rien que son sourire est trop large.",
    .de = "In den Ball passt er nie. Allein sein Grinsen ist zu breit.",
    .it = "In quella sfera non ci sta. Già il sorriso è troppo largo.",
    .ru = "В этот шар он не влезет. У него одна улыбка шире.",
};

// Six languages keep the English name and Russian translates it. The repeated strings are still
// written out, because a member left out of the initializer would not take over the English text
// by itself.
constexpr Text LaughingJack = {
    .es = "Laughing Jack",
    .en = "Laughing Jack",
    .pt = "Laughing Jack",
    .fr = "Laughing Jack",
    .de = "Laughing Jack",
    .it = "Laughing Jack",
    .ru = "Смеющийся Джек",
};

// Spanish, French, Italian and Russian use a different word for this ball than for the toy one
// Jack admires, for example "sfera" against "pallone". English, Portuguese and German have one
// word for both. HeWouldNeverFit uses the capture ball's word, so keep the two apart when editing.
constexpr Text AnEmptyCaptureBall = {
    .es = "Una bola de captura vacía",
    .en = "An empty capture ball",
    .pt = "Uma bola de captura vazia",
    .fr = "Une boule de capture vide",
    .de = "Ein leerer Fangball",
    .it = "Una sfera di cattura vuota",
    .ru = "Пустой шар-ловушка",
};

constexpr Text AHammer = {
    .es = "Un martillo",
    .en = "A hammer",
    .pt = "Um martelo",
    .fr = "Un marteau",
    .de = "Ein Hammer",
    .it = "Un martello",
    .ru = "Молоток",
};

// One label for palette and brush together, so they count as a single object. Paint is what
// separates HeWouldOnlySitOnIt from TheBallLacksASpark.
constexpr Text APaletteWithABrush = {
    .es = "Una paleta con pincel",
    .en = "A palette with a brush",
    .pt = "Uma paleta com pincel",
    .fr = "Une palette avec un pinceau",
    .de = "Eine Palette mit Pinsel",
    .it = "Una tavolozza con pennello",
    .ru = "Палитра с кистью",
};

// "Lit" is part of the name, so a match that has gone out would need another text. The noun is the
// same as in AnEmptyMatchbox, for example "fósforo" and "fósforos" in Spanish, which lets the
// player connect the two.
constexpr Text ALitMatch = {
    .es = "Un fósforo encendido",
    .en = "A lit match",
    .pt = "Um fósforo aceso",
    .fr = "Une allumette enflammée",
    .de = "Ein brennendes Streichholz",
    .it = "Un fiammifero acceso",
    .ru = "Горящая спичка",
};
