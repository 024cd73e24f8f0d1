/*
 * Holds the spoken lines and object names for a block puzzle as compile-time constants, each
 * carrying seven language versions of one text. The entries keep no state and call nothing; a
 * script picks one by name and shows the version for the language in use. Being constexpr at
 * namespace scope, they have internal linkage, so several sources can include the header without
 * duplicate definitions. The designators must follow the order in which Text declares its members,
 * which C++ enforces. Spoken lines are full sentences with a final stop, while the object names
 * are bare noun phrases.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text ThereIsABlockAlready = {
    .es = "Ahí ya hay un bloque. En esta casa hasta el suelo está sobrevendido.",
    .en = "There's a block there already. In this place even the floor is overbooked.",
    .pt = "Aí já tem um bloco. Nesta casa, até o chão está com overbooking.",
    .fr = "Il y a déjà un bloc. Ici, même le sol affiche complet.",
    .de = "Da liegt schon ein Block. Hier ist sogar der Fußboden überbucht.",
    .it = "Lì c'è già un blocco. Qui è in overbooking perfino il pavimento.",
    .ru = "Там уже есть блок. Здесь даже пол забронирован дважды.",
};

// Names no object, only "that", in all seven versions. It therefore fits whatever is put in the
// wrong place, with no gender or case to agree with an item's name. ThereIsABlockAlready is for
// the other refusal, where the place itself is taken.
constexpr Text ThatDoesNotBelongThere = {
    .es = "Eso no va ahí. Conozco la sensación.",
    .en = "That doesn't belong there. I know the feeling.",
    .pt = "Isso não é daí. Conheço a sensação.",
    .fr = "Ça n'a rien à faire là. Je connais ce sentiment.",
    .de = "Das gehört da nicht hin. Ich kenne das Gefühl.",
    .it = "Quello lì non c'entra niente. Conosco la sensazione.",
    .ru = "Этому там не место. Знакомое чувство.",
};

// Claims two things at once: the blocks are in order and Herobrine has vanished. Shown while he is
// still visible, or before the last block is right, it would be untrue. Russian spells his name in
// Cyrillic; the other six keep the Latin form.
constexpr Text EveryBlockInItsPlace = {
    .es = "Cada bloque en su lugar, y Herobrine desapareció. Ojalá todos los huéspedes se fueran con tan poco ruido.",
    .en = "Every block is in its place, and Herobrine is gone. If only all guests left so quietly.",
    .pt = "Cada bloco no seu lugar, e Herobrine sumiu. Quem dera todos os hóspedes saíssem assim, sem barulho.",
    .fr = "Chaque bloc est à sa place, et Herobrine a disparu. Si seulement tous les clients partaient aussi discrètement.",
    .de = "Jeder Block liegt richtig, und Herobrine ist weg. Würden doch alle Gäste so leise abreisen.",
    .it = "Ogni blocco è al suo posto, e Herobrine è sparito. Magari tutti gli ospiti se ne andassero così in silenzio.",
    .ru = "Все блоки на местах, и Херобрин исчез. Вот бы все постояльцы съезжали так тихо.",
};

constexpr Text HeInspiresNoTrust = {
    .es = "No me inspira confianza. Y que lo diga yo ya es mucho decir.",
    .en = "He doesn't inspire trust. Coming from me, that's saying something.",
    .pt = "Ele não me inspira confiança. E olha que sou eu dizendo isso.",
    .fr = "Il ne m'inspire pas confiance. Venant de moi, ce n'est pas rien.",
    .de = "Vertrauenerweckend sieht er nicht aus. Und das sage ausgerechnet ich.",
    .it = "Non mi ispira fiducia. E se lo dico io...",
    .ru = "Доверия он не внушает. А уж я-то в этом разбираюсь.",
};

// Turns down a bomb and gives the reason, which doubles as a hint that the blocks need sorting.
// The conditional ("would only leave me") matters in each language, because it tells the player
// that nothing has exploded.
constexpr Text ABombMakesMoreBlocks = {
    .es = "Está hecho de bloques. Con una bomba solo tendría más bloques que ordenar.",
    .en = "He's made of blocks. A bomb would only leave me more of them to sort.",
    .pt = "Ele é feito de blocos. Com uma bomba, eu só teria mais blocos para arrumar.",
    .fr = "Il est fait de blocs. Avec une bombe, j'aurais juste plus de blocs à ranger.",
    .de = "Er besteht aus Blöcken. Mit einer Bombe hätte ich nur noch mehr davon zu sortieren.",
    .it = "È fatto di blocchi. Con una bomba ne avrei solo di più da mettere in ordine.",
    .ru = "Он сложен из блоков. После взрыва раскладывать пришлось бы ещё больше.",
};

// The first sum, 1 + 1 = 2, has to stay correct, since the joke is that only what follows it is
// invented. "He" is not named, so the line needs something in view that shows whose sums these
// are.
constexpr Text AfterThatHeMakesItUp = {
    .es = "Uno más uno son dos. Después ya improvisa.",
    .en = "One and one is two. After that he makes it up.",
    .pt = "Um mais um são dois. Daí em diante ele improvisa.",
    .fr = "Un et un font deux. Ensuite, il improvise.",
    .de = "Eins und eins ist zwei. Danach rät er.",
    .it = "Uno più uno fa due. Da lì in poi improvvisa.",
    .ru = "Один плюс один — два. Дальше он импровизирует.",
};

// German and Russian make the joke with failing school marks ("ungenügend", "на двойку") where the
// others just say wrong. Each version leaves a little of the crop correct, so none claims that
// every book is wrong.
constexpr Text ATreeOfExerciseBooks = {
    .es = "Un árbol que da cuadernos. Casi toda la cosecha salió mal.",
    .en = "A tree that bears exercise books. Most of this year's crop is wrong.",
    .pt = "Uma árvore que dá cadernos. Quase toda a safra veio errada.",
    .fr = "Un arbre à cahiers. Presque toute la récolte est fausse.",
    .de = "Ein Baum, an dem Schulhefte wachsen. Die Ernte ist fast ganz ungenügend.",
    .it = "Un albero che fa quaderni. Quasi tutto il raccolto è sbagliato.",
    .ru = "На этом дереве растут тетради. Урожай почти весь на двойку.",
};

// Turns on one idea used twice: the last skull is not finished, but the pupil is. Portuguese goes
// the other way and leaves both half done, so its second half can't be matched word for word with
// the rest. The count of one hundred is written out in each version.
constexpr Text AHundredSkullsAsAPunishment = {
    .es = "Cien calaveras de castigo. La última no está acabada. El alumno, me temo, sí.",
    .en = "A hundred skulls, as a punishment. The last one isn't finished. Unlike the pupil, I fear.",
    .pt = "Cem caveiras de castigo. A última ficou pela metade. O aluno também, receio.",
    .fr = "Cent crânes à copier. Le dernier n'est pas fini. L'élève, lui, je le crains, si.",
    .de = "Hundert Totenköpfe als Strafarbeit. Der letzte ist nicht fertig. Der Schüler schon, fürchte ich.",
    .it = "Cento teschi per castigo. L'ultimo non è finito. Lo scolaro sì, temo.",
    .ru = "Сто черепов в наказание. Последний не закончен. А вот с учеником, боюсь, покончено.",
};

constexpr Text TheSchoolBell = {
    .es = "La campana de la escuela. Nunca ha tocado la salida.",
    .en = "The school bell. It has never rung for home time.",
    .pt = "O sino da escola. Nunca tocou a hora da saída.",
    .fr = "La cloche de l'école. Elle n'a jamais sonné la sortie.",
    .de = "Die Schulglocke. Zum Schulschluss hat sie noch nie geläutet.",
    .it = "La campanella. Non ha mai suonato l'uscita.",
    .ru = "Школьный звонок. С урока он ещё ни разу не звонил.",
};

// --- things

constexpr Text ABlock = {
    .es = "Un bloque",
    .en = "A block",
    .pt = "Um bloco",
    .fr = "Un bloc",
    .de = "Ein Block",
    .it = "Un blocco",
    .ru = "Блок",
};

// "Empty" is part of the name, so a box with matches in it would need a text of its own. Like
// ABlock, it has an indefinite article where the language has one, and no final stop.
constexpr Text AnEmptyMatchbox = {
    .es = "Una caja de fósforos vacía",
    .en = "An empty matchbox",
    .pt = "Uma caixa de fósforos vazia",
    .fr = "Une boîte d'allumettes vide",
    .de = "Eine leere Streichholzschachtel",
    .it = "Una scatola di fiammiferi vuota",
    .ru = "Пустой спичечный коробок",
};

// Spoken in the first person, unlike the labels above it. It fits just one state: all six squares
// are filled but the arrangement is wrong. With five blocks laid, "six blocks, six squares" would
// be false. The dots underneath are the clue to the right order, so the hint must survive in each
// translation. Both sixes are spelled out as words in the seven versions, so a puzzle of another
// size means editing them all.
constexpr Text TheSumIsWrong = {
    .es = "Seis bloques, seis casillas, y la cuenta no cuadra. Debí contar los puntos de abajo. En la escuela yo solo asustaba.",
    .en = "Six blocks, six squares, and the sum is wrong. I should have counted the dots underneath. At school I only did the haunting.",
    .pt = "Seis blocos, seis quadrados, e a conta não fecha. Eu devia ter contado os pontos embaixo. Na escola eu só assombrava.",
    .fr = "Six blocs, six cases, et le compte n'y est pas. J'aurais dû regarder les points en dessous. À l'école, je ne faisais que hanter.",
    .de = "Sechs Blöcke, sechs Felder, und die Rechnung geht nicht auf. Ich hätte die Punkte darunter zählen sollen. In der Schule habe ich nur gespukt.",
    .it = "Sei blocchi, sei caselle, e il conto non torna. Dovevo guardare i punti lì sotto. A scuola facevo solo paura.",
    .ru = "Шесть блоков, шесть клеток, а ответ не сходится. Надо было посчитать точки под ними. В школе я только пугал.",
};
