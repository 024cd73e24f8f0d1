/*
 * Gives Wendral remarks on mirrors, on Mumu, on Rake's hole and on holy water, plus the name of
 * one thing. Several remarks claim a state that the constants cannot check: the battery is out,
 * Mumu is awake, her trunk is in the hole, or her work is over and she rests. Showing one at the
 * wrong moment would make Wendral say something untrue, so the choice must follow the state of the
 * room. Mumu is grammatically feminine throughout, as in "dormida", "meritata" and "заслужила",
 * and new lines about her should agree.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text NoNeedForItAnyMore = {
    .es = "Ya no hace falta. Mumu se ganó un descanso.",
    .en = "There's no need for it any more. Mumu has earned a rest.",
    .pt = "Não é mais preciso. Mumu merece um descanso.",
    .fr = "Ce n'est plus la peine. Mumu a bien mérité son repos.",
    .de = "Das ist nicht mehr nötig. Mumu hat sich eine Pause verdient.",
    .it = "Non serve più. Mumù si è meritata un riposo.",
    .ru = "Больше не нужно. Муму заслужила отдых.",
};

// Plays on the superstition that a broken mirror brings seven years' bad luck. Only the rate is
// given, never a total: three mirrors would make 21 years, but the text stays true however many
// are on show.
constexpr Text SevenYearsEach = {
    .es = "Tantos espejos rotos, a siete años cada uno. Alguien lleva la cuenta.",
    .en = "So many broken mirrors, at seven years each. Somebody is keeping count.",
    .pt = "Tantos espelhos quebrados, a sete anos cada um. Alguém está contando.",
    .fr = "Tant de miroirs brisés, à sept ans de malheur pièce. Quelqu'un tient les comptes.",
    .de = "So viele zerbrochene Spiegel, und jeder zählt sieben Jahre. Jemand führt Buch.",
    .it = "Tanti specchi rotti, a sette anni l'uno. Qualcuno tiene il conto.",
    .ru = "Столько разбитых зеркал, по семь лет за каждое. Кто-то ведёт счёт.",
};

// The joke is the contrast between two short sentences: somebody in the glass, nobody behind the
// speaker. Keep them apart, with the empty space last. The text mentions a person, not a room,
// despite the constant's name.
constexpr Text TheMirrorShowsAnotherRoom = {
    .es = "En el espejo hay alguien. Detrás de mí, no.",
    .en = "There's somebody in the mirror. There's nobody behind me.",
    .pt = "No espelho há alguém. Atrás de mim, não.",
    .fr = "Il y a quelqu'un dans le miroir. Derrière moi, personne.",
    .de = "Im Spiegel steht jemand. Hinter mir steht keiner.",
    .it = "Nello specchio c'è qualcuno. Dietro di me, no.",
    .ru = "В зеркале кто-то есть. А за спиной у меня — никого.",
};

// Each language ends by declining to know more. Russian asks whose cud it is, where the others
// wonder what is in it, so the versions match in tone and not word for word.
constexpr Text MumuChewsTheCud = {
    .es = "Mumu rumia. Prefiero no saber qué.",
    .en = "Mumu is chewing the cud. I'd rather not know what's in it.",
    .pt = "A Mumu está ruminando. Prefiro não saber o quê.",
    .fr = "Mumu rumine. Je préfère ne pas savoir quoi.",
    .de = "Mumu käut wieder. Was, will ich lieber nicht wissen.",
    .it = "Mumu rumina. Preferisco non sapere che cosa.",
    .ru = "Муму жуёт жвачку. Чью — лучше не знать.",
};

// Fits only once the battery has been removed, since it reports Mumu as already out. Portuguese
// and Russian put the removal in the first person ("Tirei", "вынул"), so those two also claim that
// the speaker did it. The Russian verb is masculine, like the speaker elsewhere.
constexpr Text BatteryOutCowOut = {
    .es = "Sin batería, Mumu se quedó dormida. Así no se traga a nadie.",
    .en = "Battery out, cow out cold. Without it she won't swallow anybody.",
    .pt = "Tirei a bateria, e a Mumu apagou. Assim ela não engole ninguém.",
    .fr = "Plus de batterie, plus d'appétit. Comme ça, Mumu n'avalera personne.",
    .de = "Batterie raus, Kuh aus. Ohne Strom verschluckt Mumu niemanden.",
    .it = "Via la batteria, e Mumù dorme in piedi. Così non ingoia nessuno.",
    .ru = "Батарею вынул — Муму отключилась. Так она никого не проглотит.",
};

// Turns on a double meaning, clever and giving light, which every language keeps: "con más luces",
// "hellere Leuchte", "поярче". A plain word for clever would lose the hint that the battery
// belongs with something that shines.
constexpr Text ForSomebodyBrighter = {
    .es = "Para digerir, Mumu no necesita batería. Se la guardo a alguien con más luces.",
    .en = "Mumu needs no battery to digest. I'll keep it for somebody brighter.",
    .pt = "Para digerir, a Mumu não precisa de bateria. Vou guardá-la para alguém mais brilhante.",
    .fr = "Mumu digère très bien sans batterie. Je la garde pour quelqu'un de plus brillant.",
    .de = "Zum Verdauen braucht Mumu keine Batterie. Die hebe ich für eine hellere Leuchte auf.",
    .it = "Per digerire, a Mumù la batteria non serve. La tengo per qualcuno di più brillante.",
    .ru = "Переваривать Муму может и без батареи. Приберегу её для кого-нибудь поярче.",
};

// The opposite state to BatteryOutCowOut: here Mumu is awake, with her trunk still on the floor.
// The better place is left open, and TheTrunkFillsTheHole then describes the trunk plugging a
// hole.
constexpr Text ABetterPlaceForHerTrunk = {
    .es = "Está despierta y olfatea el piso. Conozco un lugar mejor para esa trompa.",
    .en = "She's awake, and sniffing at the floor. I know a better place for that trunk.",
    .pt = "Acordou, e está farejando o chão. Conheço um lugar melhor para essa tromba.",
    .fr = "Elle est réveillée, et elle renifle le sol. Je connais une meilleure place pour cette trompe.",
    .de = "Sie ist wach und schnuppert am Boden. Ich weiß einen besseren Platz für diesen Rüssel.",
    .it = "È sveglia, e annusa il pavimento. Conosco un posto migliore per quella proboscide.",
    .ru = "Проснулась и нюхает пол. Этому хоботу найдётся место получше.",
};

// True only while the trunk is in the hole. It then turns attention to the front door, and the
// remark about how quickly Rake answers works as both a hint and a warning.
constexpr Text TheTrunkFillsTheHole = {
    .es = "La trompa de Mumu tapa el agujero. Pero Rake tiene puerta principal. Atiende bastante rápido.",
    .en = "Mumu's trunk fills the hole. But Rake has a front door. He answers it rather quickly.",
    .pt = "A tromba da Mumu tapa o buraco. Mas o Rake tem porta da frente. E atende bem depressa.",
    .fr = "La trompe de Mumu bouche le trou. Mais Rake a une porte d'entrée. Il ouvre assez vite.",
    .de = "Mumus Rüssel füllt das Loch. Aber Rake hat eine Vordertür. Er macht recht schnell auf.",
    .it = "La proboscide di Mumù tappa il buco. Ma Rake ha una porta d'ingresso. Apre piuttosto in fretta.",
    .ru = "Дыру заткнул хобот Муму. Но у Рейка есть парадная дверь. Открывает он довольно быстро.",
};

// Compares two starting points for the same roll: from here gold moves away from the hole, from
// Rake's door it ends right beside it. The answer is therefore a change of place and not a
// different object, and both halves are needed to say so.
constexpr Text FromHereItWouldRollAway = {
    .es = "Desde aquí, el oro rodaría lejos del agujero. Desde la puerta de Rake llegaría justo hasta él.",
    .en = "From here, gold would only roll away from the hole. From Rake's own door it would roll right up to it.",
    .pt = "Daqui, o ouro só rolaria para longe do buraco. Da porta do Rake, chegaria bem pertinho dele.",
    .fr = "D'ici, l'or roulerait loin du trou. Depuis la porte de Rake, il roulerait jusqu'à lui.",
    .de = "Von hier aus rollt Gold nur vom Loch weg. Von Rakes Tür aus rollt es genau davor.",
    .it = "Da qui l'oro rotolerebbe lontano dal buco. Dalla porta di Rake ci arriverebbe proprio davanti.",
    .ru = "Отсюда золото только укатится от дыры. А от двери Рейка прикатится прямо к ней.",
};

// "Full" means fed until the last words reveal stuffing. That is why the sentences are cut so
// short: joining them, or moving the stuffing forward, gives the joke away. The line also says
// what is wanted, somebody hungry.
constexpr Text TheFoxIsFullAlready = {
    .es = "Aquí hace falta alguien con hambre. El zorro ya está lleno. De algodón.",
    .en = "This calls for somebody hungry. The fox is full already. Of stuffing.",
    .pt = "Isto é trabalho para alguém com fome. A raposa já está cheia. De algodão.",
    .fr = "Ici, il faut quelqu'un qui ait faim. Le renard a déjà le ventre plein. De coton.",
    .de = "Das ist etwas für jemanden mit Hunger. Der Fuchs ist schon voll. Mit Watte.",
    .it = "Qui ci vuole qualcuno che abbia fame. La volpe è già piena. Di ovatta.",
    .ru = "Тут нужен кто-нибудь голодный. А лиса уже набила живот. Ватой.",
};

// Speaks of the water as already taken and of its owners as somewhere else ("there"), so it suits
// a moment after the theft and away from the place where it happened. "They" are not named in the
// text.
constexpr Text ITookTheirHolyWater = {
    .es = "Me llevé su agua bendita. Mejor no estar ahí cuando se den cuenta.",
    .en = "I've taken their holy water. I'd rather not be there when they notice.",
    .pt = "Peguei a água benta deles. Melhor não estar lá quando perceberem.",
    .fr = "Je leur ai pris leur eau bénite. Mieux vaut ne pas être là quand ils s'en apercevront.",
    .de = "Ich habe ihr Weihwasser mitgenommen. Wenn sie es merken, bin ich lieber woanders.",
    .it = "Ho preso la loro acqua santa. Meglio non esserci quando se ne accorgono.",
    .ru = "Я унёс их святую воду. Когда они это заметят, мне лучше быть подальше.",
};

// --- things

constexpr Text AMirror = {
    .es = "Un espejo",
    .en = "A mirror",
    .pt = "Um espelho",
    .fr = "Un miroir",
    .de = "Ein Spiegel",
    .it = "Uno specchio",
    .ru = "Зеркало",
};
