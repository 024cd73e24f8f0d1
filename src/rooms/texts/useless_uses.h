#pragma once

#include "rooms/script.h"

// What is used may be anything the hero carries, and lie in front of a thing, a monster or himself: each line fits
// all of them.

// --- when something is of no use there

constexpr Text NoReaction = {
    .es = "Ninguna reacción. Y eso que yo suelo impresionar.",
    .en = "No reaction. And I usually make such an impression.",
    .pt = "Nenhuma reação. E olha que eu costumo impressionar.",
    .fr = "Aucune réaction. D'habitude, je fais pourtant forte impression.",
    .de = "Keine Reaktion. Dabei mache ich sonst immer Eindruck.",
    .it = "Nessuna reazione. Eppure di solito faccio colpo.",
    .ru = "Никакой реакции. А обычно я произвожу впечатление.",
};

constexpr Text DoesntBelongHere = {
    .es = "Esto no va aquí. Yo tampoco.",
    .en = "That doesn't belong here. Neither do I.",
    .pt = "Isto não é daqui. Nem eu.",
    .fr = "Ça n'a rien à faire ici. Moi non plus.",
    .de = "Das gehört hier nicht hin. Ich auch nicht.",
    .it = "Questo qui non c'entra. Io nemmeno.",
    .ru = "Этому здесь не место. Мне тоже.",
};

constexpr Text ServiceCostsExtra = {
    .es = "No pasa nada. El servicio se paga aparte, supongo.",
    .en = "Nothing happens. I suppose service is extra.",
    .pt = "Não acontece nada. O serviço deve ser cobrado à parte.",
    .fr = "Il ne se passe rien. Le service doit être en supplément.",
    .de = "Nichts passiert. Service kostet hier wohl extra.",
    .it = "Non succede niente. Il servizio sarà un extra.",
    .ru = "Ничего не происходит. Обслуживание тут, видимо, за отдельную плату.",
};

constexpr Text UnlikeMySuit = {
    .es = "No queda bien. Mi traje, en cambio, me queda perfecto.",
    .en = "It doesn't fit. Unlike my suit.",
    .pt = "Não cai bem. Já o meu terno cai como uma luva.",
    .fr = "Ça ne va pas. Mon costume, lui, me va à ravir.",
    .de = "Das passt nicht. Im Gegensatz zu meinem Anzug.",
    .it = "Non ci sta. Il mio abito, invece, mi sta benissimo.",
    .ru = "Не подходит. Зато мой костюм сидит безупречно.",
};

constexpr Text GetsMeNowhere = {
    .es = "Así no llego a ninguna parte. Y ahí ya estoy.",
    .en = "That gets me nowhere. And I'm there already.",
    .pt = "Isso não leva a lugar nenhum. E lá eu já estou.",
    .fr = "Ça ne mène nulle part. Et j'y suis déjà.",
    .de = "Das führt nirgendwohin. Und da bin ich schon.",
    .it = "Così non arrivo da nessuna parte. E lì ci sono già.",
    .ru = "Так я никуда не попаду. Хотя, кажется, я уже попал.",
};

constexpr Text NoReception = {
    .es = "Así no funciona. Preguntaría en recepción, si la hubiera.",
    .en = "That's not how it works. I'd ask at reception, if there were one.",
    .pt = "Assim não funciona. Eu perguntaria na recepção, se houvesse uma.",
    .fr = "Ça ne marche pas. Je demanderais bien à la réception, s'il y en avait une.",
    .de = "So geht das nicht. Ich würde an der Rezeption fragen, wenn es eine gäbe.",
    .it = "Così non funziona. Chiederei alla reception, se ce ne fosse una.",
    .ru = "Так не получится. Спросил бы у портье, да его тут нет.",
};

constexpr Text WarmerWelcome = {
    .es = "Nada. En los cementerios me reciben con más cariño.",
    .en = "Nothing. I've had warmer welcomes in graveyards.",
    .pt = "Nada. Nos cemitérios me recebem com mais carinho.",
    .fr = "Rien. Même au cimetière, on m'accueille plus chaleureusement.",
    .de = "Nichts. Auf Friedhöfen empfängt man mich herzlicher.",
    .it = "Niente. Nei cimiteri mi accolgono con più calore.",
    .ru = "Ничего. На кладбищах меня встречают теплее.",
};

constexpr Text DinnersLikeThat = {
    .es = "Estos dos no se entienden. He tenido cenas así.",
    .en = "Those two don't get on. I've had dinners like that.",
    .pt = "Esses dois não combinam. Já tive jantares assim.",
    .fr = "Ces deux-là ne s'entendent pas. J'ai connu des dîners comme ça.",
    .de = "Die zwei verstehen sich nicht. Solche Abendessen kenne ich.",
    .it = "Questi due non vanno d'accordo. Ho avuto cene così.",
    .ru = "Эти двое не ладят. Бывали у меня такие ужины.",
};

constexpr Text ElegantGesture = {
    .es = "Inútil. Lástima, el gesto era tan elegante.",
    .en = "No use. A pity, it was such an elegant gesture.",
    .pt = "Inútil. Uma pena, o gesto foi tão elegante.",
    .fr = "Sans effet. Dommage, le geste était si élégant.",
    .de = "Zwecklos. Schade, die Geste war so elegant.",
    .it = "Inutile. Peccato, il gesto era così elegante.",
    .ru = "Бесполезно. А жаль, жест был такой изящный.",
};

constexpr Text WorthOneTry = {
    .es = "Valía la pena intentarlo. Una vez.",
    .en = "It was worth a try. One.",
    .pt = "Valia a pena tentar. Uma vez.",
    .fr = "Ça valait la peine d'essayer. Une fois.",
    .de = "Einen Versuch war es wert. Einen.",
    .it = "Valeva la pena provare. Una volta.",
    .ru = "Попытка не пытка. Но одной хватит.",
};

// --- when the same thing is tried there again and again

constexpr Text NotMyIdea = {
    .es = "¿Otra vez? Que conste que no fue idea mía.",
    .en = "Again? For the record, this wasn't my idea.",
    .pt = "De novo? Que fique registrado: a ideia não foi minha.",
    .fr = "Encore ? Je tiens à préciser que l'idée n'était pas de moi.",
    .de = "Noch mal? Fürs Protokoll: Meine Idee war das nicht.",
    .it = "Di nuovo? Sia messo a verbale: l'idea non è stata mia.",
    .ru = "Опять? Прошу занести в протокол: идея была не моя.",
};

constexpr Text MyPatienceHas = {
    .es = "La respuesta no ha cambiado. Mi paciencia, sí.",
    .en = "The answer hasn't changed. My patience has.",
    .pt = "A resposta não mudou. Minha paciência, sim.",
    .fr = "La réponse n'a pas changé. Ma patience, si.",
    .de = "Die Antwort ist noch dieselbe. Meine Geduld nicht.",
    .it = "La risposta non è cambiata. La mia pazienza sì.",
    .ru = "Ответ всё тот же. А вот терпение уже не то.",
};

constexpr Text OnlyWhenHaunting = {
    .es = "Sigue sin funcionar. Yo solo insisto cuando asusto.",
    .en = "Still no. I only repeat myself when I'm haunting.",
    .pt = "Continua sem funcionar. Eu só insisto quando assombro.",
    .fr = "Toujours rien. D'habitude, je n'insiste que pour hanter.",
    .de = "Immer noch nicht. Ich wiederhole mich nur beim Spuken.",
    .it = "Ancora niente. Io insisto solo quando spavento.",
    .ru = "Всё ещё нет. Я повторяюсь, только когда пугаю.",
};

constexpr Text MyDignityIsWatching = {
    .es = "Probemos otra cosa. Mi dignidad nos está mirando.",
    .en = "Let's try something else. My dignity is watching.",
    .pt = "Vamos tentar outra coisa. Minha dignidade está olhando.",
    .fr = "Essayons autre chose. Ma dignité nous regarde.",
    .de = "Versuchen wir etwas anderes. Meine Würde schaut zu.",
    .it = "Proviamo qualcos'altro. La mia dignità ci guarda.",
    .ru = "Попробуем что-нибудь другое. Моё достоинство всё видит.",
};
