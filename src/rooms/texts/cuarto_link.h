/*
 * Covers the scene around a statue under a spell: what it says once freed, what Wendral says
 * before that, and the names of two objects. Wendral's refusals narrow the answer step by step:
 * the mirror has no magic, the ocarina doesn't suit a face, and an ordinary mask suits one but has
 * no magic either. What remains is a magic mask, the one the statue then credits. The constants
 * hold no order of their own, so the code that shows them has to keep the statue's two speeches
 * until the spell is broken.
 */
#pragma once

#include "rooms/script.h"

// --- Link: he has had three hundred years to choose his words

constexpr Text ThreeHundredYears = {
    .es = "Trescientos años callado, y mi primera palabra es: gracias, Wendral Guy.",
    .en = "Three hundred years of silence, and my first words are: thank you, Wendral Guy.",
    .pt = "Trezentos anos calado, e a minha primeira palavra é: obrigado, Wendral Guy.",
    .fr = "Trois cents ans de silence, et mon premier mot est : merci, Wendral Guy.",
    .de = "Dreihundert Jahre Schweigen, und mein erstes Wort ist: danke, Wendral Guy.",
    .it = "Trecento anni di silenzio, e la mia prima parola è: grazie, Wendral Guy.",
    .ru = "Триста лет молчания, и первое моё слово: спасибо, Уэндрал Гай.",
};
// Gives away the solution by naming the mask, so it only makes sense once the mask has been used.
// The name has to match TheMaskOfMayora in each language, or the player can't connect the speech
// with the object.
constexpr Text TheSpellIsBroken = {
    .es = "La máscara de Mayora rompió el hechizo de esta estatua. Ya puedo descansar en paz.",
    .en = "The mask of Mayora has broken the spell on this statue. Now I can rest in peace.",
    .pt = "A máscara de Mayora quebrou o feitiço desta estátua. Já posso descansar em paz.",
    .fr = "Le masque de Mayora a brisé le sort de cette statue. Je peux enfin reposer en paix.",
    .de = "Die Maske von Mayora hat den Zauber der Statue gebrochen. Nun ruhe ich in Frieden.",
    .it = "La maschera di Mayora ha spezzato l'incantesimo della statua. Ora posso riposare in pace.",
    .ru = "Маска Майоры сняла чары с этой статуи. Теперь я упокоюсь с миром.",
};

// --- Wendral

constexpr Text TheSwordIsStuck = {
    .es = "La espada está atascada, o me falta fuerza. O las dos cosas. Temo que las dos.",
    .en = "Either the sword is stuck, or I'm not strong enough. Or both. I fear it's both.",
    .pt = "A espada está presa, ou me falta força. Ou as duas coisas. Temo que as duas.",
    .fr = "L'épée est coincée, ou je manque de force. Ou les deux. Les deux, je le crains.",
    .de = "Das Schwert klemmt, oder mir fehlt die Kraft. Oder beides. Ich fürchte, beides.",
    .it = "La spada è bloccata, o mi manca la forza. O tutte e due le cose. Temo proprio di sì.",
    .ru = "Или меч застрял, или мне не хватает сил. Или и то и другое. Боюсь, что так.",
};

// Reports the locked door and offers no hint about a key. The joke swaps the roles: Wendral is
// usually the thing lurking on the far side. Portuguese, German and Russian say plainly that it is
// locked, while the Spanish, French and Italian words can also mean just closed.
constexpr Text IStandBehindSuchDoors = {
    .es = "Está cerrada. Normalmente soy yo quien espera detrás de puertas así.",
    .en = "It's locked. Normally I'm what's waiting behind doors like that.",
    .pt = "Está trancada. Normalmente sou eu quem espera atrás de portas assim.",
    .fr = "C'est fermé. D'ordinaire, c'est moi qui attends derrière ce genre de porte.",
    .de = "Verschlossen. Hinter solchen Türen stehe normalerweise ich.",
    .it = "È chiusa. Di solito dietro porte così ci sono io.",
    .ru = "Заперто. Обычно за такими дверями стою я.",
};

// Plural in all seven languages, so it fits a group and not the single statue, which the other
// lines call "he". The humour lies in how much longer than one picture they have stayed.
constexpr Text TheyStayedForOnePicture = {
    .es = "Turistas. Solo querían quedarse para una foto.",
    .en = "Tourists. They only meant to stay for one picture.",
    .pt = "Turistas. Só queriam ficar para uma foto.",
    .fr = "Des touristes. Ils ne voulaient rester que le temps d'une photo.",
    .de = "Touristen. Sie wollten nur für ein Foto bleiben.",
    .it = "Turisti. Volevano fermarsi solo per una foto.",
    .ru = "Туристы. Хотели задержаться на один снимок.",
};

// Needs a word that means both a place to stand and a job: position, puesto, poste, Stelle, posto
// and место all do. Portuguese "cargos" leans on the job alone, so there the pedestal has to
// supply the other half.
constexpr Text IAmNotApplyingForThePedestal = {
    .es = "Un pedestal. Me han ofrecido puestos peores, pero ninguno tan largo.",
    .en = "A pedestal. I've been offered worse positions, but none for so long.",
    .pt = "Um pedestal. Já me ofereceram cargos piores, mas nenhum tão longo.",
    .fr = "Un piédestal. On m'a proposé de pires postes, mais jamais pour si longtemps.",
    .de = "Ein Sockel. Man hat mir schon schlechtere Stellen angeboten, aber keine für so lange.",
    .it = "Un piedistallo. Mi hanno offerto posti peggiori, ma nessuno così a lungo.",
    .ru = "Постамент. Мне предлагали места и похуже, но не на такой срок.",
};

// Turns the mirror down and says in the same breath what is needed: magic, for his face. Those two
// words come back in MagicThatSuitsHisFace and together point to a mask, so keep both when
// rewording. Russian joins the posing and the good looks into one sentence without losing either.
constexpr Text HeKnowsHowGoodHeLooks = {
    .es = "Lleva siglos posando. Ya sabe lo bien que se ve. A su cara le falta magia, no un espejo.",
    .en = "He's been posing for ages. He knows how good he looks. His face needs magic, not a mirror.",
    .pt = "Ele posa há séculos. Já sabe que está bonito. O rosto dele precisa de magia, não de espelho.",
    .fr = "Il pose depuis des siècles. Il sait qu'il est beau. Il faut de la magie à son visage, pas un miroir.",
    .de = "Er posiert seit einer Ewigkeit. Er weiß, wie gut er aussieht. Sein Gesicht braucht Magie, keinen Spiegel.",
    .it = "Posa da secoli. Lo sa già, di essere bello. Al suo viso serve una magia, non uno specchio.",
    .ru = "Он позирует целую вечность и знает, как хорош. Его лицу нужна магия, а не зеркало.",
};

// Refuses the ocarina twice over: stone can't enjoy music, and the instrument doesn't suit a face.
// The Russian opening, with a bear treading on an ear, is the usual idiom for having no ear for
// music and not a slip. German "zu Gesicht steht" and Russian "к лицу" mean "suits" and contain
// the word face, so the hint sits inside the idiom. This is the longest text of the room, and the
// first to try when checking that lines fit the screen.
constexpr Text MagicThatSuitsHisFace = {
    .es = "La piedra no tiene oído para la música. Hace falta una magia que le quede bien a su cara. Una ocarina no le queda bien ni a la mía.",
    .en = "Stone has no ear for music. It takes magic that suits his face. An ocarina doesn't even suit mine.",
    .pt = "Pedra não tem ouvido para música. É preciso uma magia que combine com o rosto dele. Uma ocarina não combina nem com o meu.",
    .fr = "La pierre n'a pas l'oreille musicale. Il faut une magie qui aille à son visage. Un ocarina ne va même pas au mien.",
    .de = "Stein ist unmusikalisch. Es braucht Magie, die ihm zu Gesicht steht. Eine Okarina steht nicht mal mir.",
    .it = "La pietra non ha orecchio per la musica. Ci vuole una magia che doni al suo viso. Un'ocarina non dona neanche al mio.",
    .ru = "Камню медведь на ухо наступил. Нужна магия, которая ему к лицу. Окарина не к лицу даже мне.",
};

// --- things

constexpr Text AStatueOrAColleague = {
    .es = "No se mueve. En mi oficio, eso es una estatua o un colega.",
    .en = "He doesn't move. In my trade that's either a statue or a colleague.",
    .pt = "Ele não se mexe. No meu ramo, isso é uma estátua ou um colega.",
    .fr = "Il ne bouge pas. Dans mon métier, c'est soit une statue, soit un collègue.",
    .de = "Er rührt sich nicht. In meinem Beruf ist so was eine Statue oder ein Kollege.",
    .it = "Non si muove. Nel mio mestiere è una statua o un collega.",
    .ru = "Он не шевелится. В моём деле это либо статуя, либо коллега.",
};

// The nearest miss of the refusals: a mask is the right kind of thing, and only the magic is
// lacking. Though it stands among the things, it is a spoken remark in the first person and can't
// serve as an object's name.
constexpr Text AnOrdinaryMaskWontMoveHim = {
    .es = "Una máscara común no mueve a una estatua. Hace falta magia. A mí me basta un café.",
    .en = "An ordinary mask won't move a statue. That takes magic. With me, coffee will do.",
    .pt = "Uma máscara comum não move uma estátua. É preciso magia. Para mim, basta um café.",
    .fr = "Un masque ordinaire ne fait pas bouger une statue. Il faut de la magie. Moi, un café me suffit.",
    .de = "Eine gewöhnliche Maske bewegt keine Statue. Dazu braucht es Magie. Bei mir reicht Kaffee.",
    .it = "Una maschera qualunque non smuove una statua. Ci vuole la magia. A me basta un caffè.",
    .ru = "Обычной маской статую не расшевелить. Тут нужна магия. Мне хватает кофе.",
};

// A bare name without a full stop, made to stand alone. Russian "Майоры" is the genitive, the same
// form as in TheSpellIsBroken, so a search for the nominative finds neither.
constexpr Text TheMaskOfMayora = {
    .es = "La máscara de Mayora",
    .en = "The mask of Mayora",
    .pt = "A máscara de Mayora",
    .fr = "Le masque de Mayora",
    .de = "Die Maske von Mayora",
    .it = "La maschera di Mayora",
    .ru = "Маска Майоры",
};

// The name has an indefinite article where TheSwordIsStuck says "the sword", so the two can't be
// built from one shared string. Russian has no articles and shows only the noun.
constexpr Text ASword = {
    .es = "Una espada",
    .en = "A sword",
    .pt = "Uma espada",
    .fr = "Une épée",
    .de = "Ein Schwert",
    .it = "Una spada",
    .ru = "Меч",
};
