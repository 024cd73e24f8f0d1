/*
 * Gives the comments spoken while looking at a mirror, a stand, clothes and a mask. Their shared
 * joke is that things to wear and the people who wear them get mixed up: a coat hugs, an outfit
 * has grown thin, a hat comes with somebody beneath it. None of the lines presumes that another
 * has been heard, so the wording puts them in no fixed order.
 */
#pragma once

#include "rooms/script.h"

/* Claims that the speaker's own face needs no mask, which WithThisFaceIWouldBeLetIn later takes
   back. The contradiction is part of the humour, so don't bring the two into line. */
constexpr Text ThePlaceToPutOnAMask = {
    .es = "Buena luz y un espejo: aquí se pone uno la máscara. No es que esta cara la necesite.",
    .en = "Good light and a mirror: the place to put on a mask. Not that this face needs one.",
    .pt = "Boa luz e um espelho: é aqui que se coloca a máscara. Não que este rosto precise.",
    .fr = "Une bonne lumière et un miroir : c'est ici qu'on met son masque. Non que ce visage en ait besoin.",
    .de = "Gutes Licht und ein Spiegel: Hier setzt man Masken auf. Nicht, dass dieses Gesicht eine bräuchte.",
    .it = "Buona luce e uno specchio: è qui che si indossa la maschera. Non che questo viso ne abbia bisogno.",
    .ru = "Хороший свет и зеркало: здесь надевают маски. Хотя такому лицу маска ни к чему.",
};

/* Most translations say that both sides of the stand are taken, while Spanish and Portuguese only
   say there is no room. If the number of places on the stand changes, those two can stay as they
   are. */
constexpr Text ThatOnlyLeavesMyFace = {
    .es = "En el perchero no queda lugar. Solo queda mi cara.",
    .en = "The stand is taken on both sides. That only leaves my face.",
    .pt = "No suporte não há mais lugar. Só sobra o meu rosto.",
    .fr = "Le support est déjà pris des deux côtés. Il ne reste que mon visage.",
    .de = "Der Ständer ist auf beiden Seiten belegt. Da bleibt nur mein Gesicht.",
    .it = "Il supporto è occupato da tutti e due i lati. Resta solo la mia faccia.",
    .ru = "Стойка занята с обеих сторон. Остаётся только моё лицо.",
};

/* The coat has to be the one doing the hugging in each language, because the second sentence
   compares it with the speaker's lonely nights. */
constexpr Text ACoatThatHugsItself = {
    .es = "Un abrigo que se abraza solo. Yo también he tenido noches así.",
    .en = "A coat that hugs itself. I've had nights like that.",
    .pt = "Um casaco que se abraça sozinho. Eu também já tive noites assim.",
    .fr = "Un manteau qui se prend dans ses bras. J'ai connu des nuits comme ça.",
    .de = "Ein Mantel, der sich selbst umarmt. Solche Nächte hatte ich auch schon.",
    .it = "Un cappotto che si abbraccia da solo. Ho avuto anch'io notti così.",
    .ru = "Пальто, которое обнимает само себя. У меня тоже бывали такие ночи.",
};

/* The clothes are treated as the guest himself: with nobody in them, he has "lost weight". The
   word for "whole" matters, since a single garment would not suggest a missing body. */
constexpr Text TheLastGuestHasLostWeight = {
    .es = "El traje entero del último huésped. Ha adelgazado.",
    .en = "The last guest's whole outfit. He has lost weight.",
    .pt = "O traje completo do último hóspede. Ele emagreceu.",
    .fr = "La tenue complète du dernier client. Il a maigri.",
    .de = "Die ganze Garderobe des letzten Gastes. Er hat abgenommen.",
    .it = "Il completo dell'ultimo ospite. È dimagrito.",
    .ru = "Полный гардероб последнего постояльца. Он похудел.",
};

/* Counts the hat as the thing handed in and the person as an extra. The ticket is the cloakroom
   kind, hence "Marke" in German and "номерок" in Russian rather than a word for an entrance
   ticket. */
constexpr Text HandedInWithItsHat = {
    .es = "Entregado hoy: un sombrero, con alguien debajo. Yo no perdería el boleto.",
    .en = "Handed in today: one hat, with somebody under it. I'd keep the ticket.",
    .pt = "Entregue hoje: um chapéu, com alguém embaixo. Eu guardaria o recibo.",
    .fr = "Déposé aujourd'hui : un chapeau, avec quelqu'un dessous. Je garderais le ticket.",
    .de = "Heute abgegeben: ein Hut, mit jemandem darunter. Ich würde die Marke aufheben.",
    .it = "Consegnato oggi: un cappello, con qualcuno sotto. Io terrei lo scontrino.",
    .ru = "Сдано сегодня: шляпа, под ней кто-то. Номерок я бы не терял.",
};

/* "This face" is the one being looked at and "mine" is the speaker's, so the line needs a mask or
   another face in view. The contrast carries the joke, and both halves must keep the same noun. */
constexpr Text WithThisFaceIWouldBeLetIn = {
    .es = "Con esta cara me dejarían entrar a cualquier fiesta. Con la mía, nunca.",
    .en = "With this face they would let me into any party. With mine they never do.",
    .pt = "Com esta cara me deixariam entrar em qualquer festa. Com a minha, nunca.",
    .fr = "Avec cette tête-là, on me laisserait entrer à n'importe quelle fête. Avec la mienne, jamais.",
    .de = "Mit diesem Gesicht käme ich auf jedes Fest. Mit meinem nie.",
    .it = "Con questa faccia mi farebbero entrare a qualsiasi festa. Con la mia, mai.",
    .ru = "С таким лицом меня пустили бы на любой праздник. С моим не пускают.",
};
