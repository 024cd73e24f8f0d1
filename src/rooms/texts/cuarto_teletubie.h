/*
 * Gathers the remarks and item captions for a garden with a sun, a large tree, a magnifying glass,
 * two size-changing potions and Mumu with her remote. Most remarks do double duty: they refuse an
 * action or describe an object, and they hint at what has to change first. Some presuppose
 * opposite states, such as a tree that is still huge and one that used to be, so the caller must
 * pick the line that fits the garden as it stands. The constants hold no conditions themselves.
 * Captions are shorter and end without a full stop.
 */
#pragma once

#include "rooms/script.h"

// --- Wendral

constexpr Text TheGlassIsSmallEnough = {
    .es = "La lupa ya es bastante pequeña. Si la encojo más, necesitaré otra lupa para verla.",
    .en = "The glass is small enough already. If it shrinks, I'll need another one to find it.",
    .pt = "A lupa já é bem pequena. Se encolher mais, vou precisar de outra lupa para achá-la.",
    .fr = "La loupe est déjà bien assez petite. Plus petite, il m'en faudrait une autre pour la retrouver.",
    .de = "Die Lupe ist schon klein genug. Sonst brauche ich eine zweite, um sie zu finden.",
    .it = "La lente è già abbastanza piccola. Se la rimpicciolisco, me ne serve un'altra per trovarla.",
    .ru = "Лупа и так маленькая. Ещё меньше — и понадобится вторая, чтобы её найти.",
};

// Turns down making the tree larger and says what is wrong with it now: it shades the whole
// garden. The player can infer that the opposite change is wanted. It pairs with
// TheGlassIsSmallEnough, where the glass should not get smaller.
constexpr Text TheTreeIsBigEnough = {
    .es = "El árbol ya es bastante grande. Le tapa el sol a todo el jardín.",
    .en = "The tree is big enough already. It keeps the sun off the whole garden.",
    .pt = "A árvore já é grande demais. Tapa o sol do jardim inteiro.",
    .fr = "L'arbre est déjà bien assez grand. Il cache le soleil à tout le jardin.",
    .de = "Der Baum ist schon groß genug. Er nimmt dem ganzen Garten die Sonne.",
    .it = "L'albero è già abbastanza grande. Toglie il sole a tutto il giardino.",
    .ru = "Дерево и так большое. Загораживает солнце всему саду.",
};

// Names the two missing pieces: Rake isn't within Mumu's reach, and he would have to bend down to
// be. The Russian field writes both names in Cyrillic, Italian puts an accent on "Mumù" to mark
// the stress, and Portuguese gives the names articles, so a new line should follow those habits.
constexpr Text MumuWouldSwallowAir = {
    .es = "Ahora Mumu solo tragaría aire. Rake tendría que agacharse ante ella. Yo solo me agacho por oro.",
    .en = "Right now Mumu would only swallow air. Rake would have to bend down first. I only do that for gold.",
    .pt = "Agora a Mumu só engoliria ar. O Rake teria que se abaixar na frente dela. Eu só me abaixo por ouro.",
    .fr = "Là, Mumu n'avalerait que de l'air. Il faudrait que Rake se penche vers elle. Moi, je ne me penche que pour de l'or.",
    .de = "Jetzt würde Mumu nur Luft schlucken. Rake müsste sich vor ihr bücken. Ich bücke mich nur für Gold.",
    .it = "Adesso Mumù ingoierebbe solo aria. Rake dovrebbe chinarsi davanti a lei. Io mi chino solo per l'oro.",
    .ru = "Сейчас Муму глотнёт только воздух. Вот бы Рейк перед ней нагнулся. Я нагибаюсь только за золотом.",
};

// The cause given here is the missing battery, not the place or the target. It must not be used
// once a battery is in, when SheWouldSwallowOnlyMe or MumuWouldSwallowAir would describe the
// obstacle better.
constexpr Text MumuHasNoBattery = {
    .es = "Mumu no reacciona: no tiene batería. Yo tampoco funciono sin desayunar.",
    .en = "Mumu isn't stirring: there's no battery in her. I don't work without breakfast either.",
    .pt = "A Mumu não reage: está sem bateria. Eu também não funciono sem café da manhã.",
    .fr = "Mumu ne réagit pas : elle n'a pas de batterie. Moi non plus, je ne marche pas sans petit-déjeuner.",
    .de = "Mumu rührt sich nicht: Sie hat keine Batterie. Ohne Frühstück laufe ich auch nicht.",
    .it = "Mumù non reagisce: è senza batteria. Neanch'io funziono senza colazione.",
    .ru = "Муму не шевелится: в ней нет батареи. Я без завтрака тоже не работаю.",
};

// Here the action would succeed in waking Mumu, and that is the trouble: the speaker is the only
// one near enough to swallow. The hint is to move her first to a worthwhile spot, which connects
// with the cross in SomethingBelongsOnTheCross.
constexpr Text SheWouldSwallowOnlyMe = {
    .es = "Eso despertaría a Mumu. Y solo podría tragarme a mí. Primero tiene que estar donde valga la pena.",
    .en = "That would wake Mumu up. And she'd have nobody to swallow but me. First she should stand where it's worth her while.",
    .pt = "Isso acordaria a Mumu. E ela só teria a mim para engolir. Primeiro ela tem que estar onde valha a pena.",
    .fr = "Ça réveillerait Mumu. Et elle n'aurait que moi à avaler. Il faut d'abord la mettre là où ça en vaut la peine.",
    .de = "Davon würde Mumu aufwachen. Und schlucken könnte sie nur mich. Erst muss sie dort stehen, wo es sich lohnt.",
    .it = "Così Mumù si sveglierebbe. E da ingoiare ci sarei solo io. Prima deve stare dove ne valga la pena.",
    .ru = "Муму от этого проснётся. А глотать ей, кроме меня, некого. Сперва надо поставить её там, где есть ради кого стараться.",
};

// States two conditions for the device to be of use: the battery is in, and there is someone to
// swallow besides the speaker. The device isn't named, but German "sie" and Russian "он" agree
// with "Fernsteuerung" and "пульт", the nouns in TheRemoteControlToMumu. Changing the noun there
// means changing the pronoun here.
constexpr Text ItWorksOnMumuOnceSheHasEaten = {
    .es = "Con Mumu funciona, en cuanto lleve la batería. Y en cuanto haya algo que tragar, aparte de mí.",
    .en = "It does work on Mumu, once her battery is in. And once there's more for her to swallow than me.",
    .pt = "Funciona com a Mumu, assim que ela estiver com a bateria. E assim que houver mais para engolir do que eu.",
    .fr = "Ça marche avec Mumu, dès qu'elle a sa batterie. Et dès qu'il y a autre chose à avaler que moi.",
    .de = "Bei Mumu wirkt sie, sobald die Batterie drin ist. Und sobald es mehr zu schlucken gibt als mich.",
    .it = "Con Mumù funziona, appena ha la batteria. E appena c'è da ingoiare qualcuno che non sia io.",
    .ru = "На Муму он подействует, если вставить батарею. И если глотать ей будет кого, кроме меня.",
};

// The obstacle is distance, so the line belongs to places away from Mumu. The French and Italian
// openings are the same as in NothingOnAnyway, but the joke differs: there it concerns television,
// here the speaker switching himself off.
constexpr Text MumuIsOutOfRange = {
    .es = "Este no es lugar para usar el control. Desde aquí solo podría apagarme a mí mismo.",
    .en = "This isn't the place for the remote control. From here I could only switch myself off.",
    .pt = "Aqui não é lugar para usar o controle. Daqui eu só conseguiria desligar a mim mesmo.",
    .fr = "Ce n'est pas l'endroit pour la télécommande. D'ici, je ne pourrais éteindre que moi-même.",
    .de = "Hier ist nicht der Ort für die Fernsteuerung. Von hier aus könnte ich nur mich selbst abschalten.",
    .it = "Questo non è posto per il telecomando. Da qui potrei spegnere solo me stesso.",
    .ru = "Здесь пульт ни к чему. Отсюда я мог бы выключить только себя.",
};

// The person isn't named, so the line needs a figure in view who waves and holds his stomach. The
// closing hope suggests that the speaker fears being the meal, which works only if the stomach is
// kept in translation.
constexpr Text IHopeHeHasEaten = {
    .es = "Me saluda y se agarra la panza. Espero que ya haya comido.",
    .en = "He's waving at me and holding his stomach. I do hope he has eaten.",
    .pt = "Ele acena para mim e segura a barriga. Espero que já tenha comido.",
    .fr = "Il me fait coucou et se tient le ventre. J'espère qu'il a déjà mangé.",
    .de = "Er winkt mir und hält sich den Bauch. Hoffentlich hat er schon gegessen.",
    .it = "Mi saluda e si tiene la pancia. Spero che abbia già mangiato.",
    .ru = "Машет мне и держится за живот. Надеюсь, он уже поел.",
};

constexpr Text SomebodyWhoDoesNotStare = {
    .es = "Un girasol con lentes oscuros. Por fin alguien que no me mira fijo. O eso creo.",
    .en = "A sunflower in dark glasses. At last somebody who doesn't stare at me. I think.",
    .pt = "Um girassol de óculos escuros. Enfim alguém que não fica me encarando. Acho.",
    .fr = "Un tournesol à lunettes noires. Enfin quelqu'un qui ne me dévisage pas. Je crois.",
    .de = "Eine Sonnenblume mit dunkler Brille. Endlich jemand, der mich nicht anstarrt. Glaube ich.",
    .it = "Un girasole con gli occhiali scuri. Finalmente qualcuno che non mi fissa. Credo.",
    .ru = "Подсолнух в тёмных очках. Наконец-то на меня не пялятся. Кажется.",
};

// Says outright that the sunflower is unplugged, a practical detail hidden in a self-mocking
// comparison. It would be wrong if the flower were connected to the mains, so the first sentence
// limits when it can be shown.
constexpr Text FresherThanMeEvenUnplugged = {
    .es = "El girasol está desenchufado. Y aun así se ve más fresco que yo.",
    .en = "The sunflower isn't plugged in. It still looks fresher than I do.",
    .pt = "O girassol está fora da tomada. E mesmo assim parece mais viçoso do que eu.",
    .fr = "Le tournesol est débranché. Il a quand même meilleure mine que moi.",
    .de = "Die Sonnenblume ist nicht eingesteckt. Frischer als ich sieht sie trotzdem aus.",
    .it = "Il girasole ha la spina staccata. E ha comunque una cera migliore della mia.",
    .ru = "Подсолнух не включён в розетку. А выглядит всё равно свежее меня.",
};

// "Power" is meant both as electricity and as vigour. French uses the idiom "le courant ne passe
// pas", said of people who don't get along, and Russian rhymes with "Ни тока, ни толку". These are
// free renderings on purpose, and a literal correction would break the pun.
constexpr Text NeitherOfThemHasAnyPower = {
    .es = "Ninguno de los dos tiene energía. He estado en reuniones así.",
    .en = "Neither of them has any power. I've been to meetings like that.",
    .pt = "Nenhum dos dois tem energia. Já estive em reuniões assim.",
    .fr = "Entre ces deux-là, le courant ne passe pas. J'ai connu des réunions comme ça.",
    .de = "Von den beiden hat keiner Energie. Solche Sitzungen kenne ich.",
    .it = "Nessuno dei due ha energia. Conosco riunioni così.",
    .ru = "Ни тока, ни толку. Бывал я на таких совещаниях.",
};

// Praises the front alone, which implies that there is little behind it. The comparison with
// hotels makes that explicit, so "front" or "façade" has to remain the subject in each language.
constexpr Text OnlyTheFrontIsLovely = {
    .es = "La fachada es preciosa. Conozco hoteles así.",
    .en = "The front is lovely. I know hotels like that.",
    .pt = "A fachada é linda. Conheço hotéis assim.",
    .fr = "La façade est ravissante. Je connais des hôtels comme ça.",
    .de = "Die Fassade ist reizend. Solche Hotels kenne ich.",
    .it = "La facciata è deliziosa. Conosco alberghi così.",
    .ru = "Фасад прелестный. Знаю я такие гостиницы.",
};

// Two numbers work against each other: four gnomes now, three a moment ago, so one is new. The
// difference of one is the whole hint that something has joined them. If the picture ever shows
// another number, both words must change in all seven fields, keeping the second one lower.
constexpr Text AMomentAgoThereWereThree = {
    .es = "Cuatro enanitos. Hace un momento eran tres.",
    .en = "Four gnomes. A moment ago there were three.",
    .pt = "Quatro anõezinhos. Agora há pouco eram três.",
    .fr = "Quatre nains de jardin. Il y a un instant, ils étaient trois.",
    .de = "Vier Gartenzwerge. Eben waren es noch drei.",
    .it = "Quattro nanetti. Un attimo fa erano tre.",
    .ru = "Четыре гнома. Только что было три.",
};

// Refuses to shrink the monster, with the reason that a smaller one could slip under the door. The
// pronoun for the monster follows its gender, masculine "lo" in Spanish and Italian and neuter
// "es" in German.
constexpr Text IdRatherSeeItComing = {
    .es = "Un monstruo más chico cabría por debajo de la puerta. Prefiero verlo venir.",
    .en = "A smaller monster would fit under the door. I'd rather see it coming.",
    .pt = "Um monstro menor passaria por baixo da porta. Prefiro vê-lo chegar.",
    .fr = "Un monstre plus petit passerait sous la porte. Je préfère le voir venir.",
    .de = "Ein kleineres Monster käme unter der Tür durch. Ich sehe es lieber kommen.",
    .it = "Un mostro più piccolo passerebbe sotto la porta. Preferisco vederlo arrivare.",
    .ru = "Монстр поменьше пролез бы под дверью. Я предпочитаю видеть, кто идёт.",
};

// Explains why holding the glass up to him has no effect and where it would have one: in sunlight.
// "A place in the sun" is also a set phrase, and both senses are wanted. The target appears only
// as a pronoun, so he must be clear from the scene.
constexpr Text TheGlassNeedsAPlaceInTheSun = {
    .es = "Mirarlo no le hace nada. La lupa necesita un lugar al sol.",
    .en = "A closer look won't hurt him. The glass needs a place in the sun.",
    .pt = "Olhar para ele não resolve. A lupa precisa de um lugar ao sol.",
    .fr = "Le regarder de près ne lui fait rien. La loupe mérite une place au soleil.",
    .de = "Genauer hinsehen tut ihm nicht weh. Die Lupe braucht einen Platz an der Sonne.",
    .it = "Guardarlo da vicino non gli fa niente. Alla lente serve un posto al sole.",
    .ru = "От пристального взгляда ему не больно. Лупе нужно место под солнцем.",
};

// Speaks of the tree's size in the past, so it is right only after the tree has been shrunk.
// Before that, ATreeBeforeTheSun and TheTreeIsBigEnough describe it as huge. German refers to it
// with "Der", agreeing with the masculine "Baum".
constexpr Text TheTreeWasAGiant = {
    .es = "Antes era un gigante. Conozco la sensación.",
    .en = "It used to be a giant. I know the feeling.",
    .pt = "Antes era gigante. Conheço a sensação.",
    .fr = "Avant, c'était un géant. Je sais ce que c'est.",
    .de = "Der war mal ein Riese. Ich kenne das Gefühl.",
    .it = "Una volta era un gigante. So come ci si sente.",
    .ru = "Раньше это был великан. Знакомое чувство.",
};

// Describes the tree while it still blocks the sun, and suggests that the owner planted it there
// to spare his skin. The joke is a clue as well: sunlight is what he avoids, and the tree is what
// stands in its way.
constexpr Text ATreeBeforeTheSun = {
    .es = "Un árbol enorme, justo delante del sol. El dueño del jardín cuida mucho su piel.",
    .en = "A huge tree, right in front of the sun. The owner takes good care of his skin.",
    .pt = "Uma árvore enorme, bem na frente do sol. O dono do jardim cuida muito da pele.",
    .fr = "Un arbre énorme, pile devant le soleil. Le maître du jardin prend soin de sa peau.",
    .de = "Ein riesiger Baum, genau vor der Sonne. Der Hausherr achtet sehr auf seine Haut.",
    .it = "Un albero enorme, proprio davanti al sole. Il padrone di casa ci tiene alla pelle.",
    .ru = "Огромное дерево, и прямо перед солнцем. Хозяин сада очень бережёт кожу.",
};

// Treats the sun as a hanging lamp whose running costs somebody pays. German says "Strom",
// electricity, where the others mention light; the meaning is the same, since both refer to the
// bill.
constexpr Text TheSunHangsOnAChain = {
    .es = "El sol cuelga de una cadena. Al menos aquí alguien paga la luz.",
    .en = "The sun hangs on a chain. At least somebody pays for the light.",
    .pt = "O sol está pendurado numa corrente. Pelo menos alguém paga a luz.",
    .fr = "Le soleil pend au bout d'une chaîne. Au moins, quelqu'un paie la lumière.",
    .de = "Die Sonne hängt an einer Kette. Wenigstens zahlt hier jemand den Strom.",
    .it = "Il sole è appeso a una catena. Almeno qualcuno paga la luce.",
    .ru = "Солнце висит на цепи. Хоть за свет кто-то платит.",
};

// A warning that also shows what the glass can do: in sunshine, whoever is on its far side gets
// burned. The condition "in sunshine" is essential, because TheGlassNeedsAPlaceInTheSun says that
// the glass achieves nothing without it.
constexpr Text IWouldNotStandBehindTheLens = {
    .es = "Con sol, yo no me pararía del otro lado de ese vidrio.",
    .en = "In sunshine, I wouldn't stand on the other side of that glass.",
    .pt = "Com sol, eu não ficaria do outro lado desse vidro.",
    .fr = "En plein soleil, je ne resterais pas de l'autre côté de ce verre.",
    .de = "Bei Sonnenschein würde ich nicht auf der anderen Seite dieses Glases stehen.",
    .it = "Con il sole, non starei dall'altra parte di quel vetro.",
    .ru = "В солнечный день я бы не стоял по ту сторону этого стекла.",
};

// Hints that the glass should be larger and that a scientist is the one to ask. It complements
// TheGlassIsSmallEnough, which rejects the opposite change. Both imply the glass at its ordinary
// size, so neither suits one that has already been enlarged.
constexpr Text AScientistMakesThingsGrow = {
    .es = "Un científico sabría cómo agrandar una lupa. Y de paso, mis habitaciones.",
    .en = "A scientist would know how to make a magnifying glass grow. And, while he's at it, my rooms.",
    .pt = "Um cientista saberia como aumentar uma lupa. E, de quebra, os meus quartos.",
    .fr = "Un scientifique saurait agrandir une loupe. Et mes chambres, par la même occasion.",
    .de = "Ein Wissenschaftler wüsste, wie man eine Lupe vergrößert. Und meine Zimmer gleich mit.",
    .it = "Uno scienziato saprebbe come ingrandire una lente. E già che c'è, le mie camere.",
    .ru = "Учёный придумал бы, как увеличить лупу. А заодно и мой номер.",
};

// An understated comment on someone burned by the sun, told in the past tense, so it belongs after
// the event. He isn't named, and the masculine pronoun is all there is to identify him in English
// and German.
constexpr Text HeOverdidTheTan = {
    .es = "Se le pasó la mano con el bronceado.",
    .en = "He rather overdid the tan.",
    .pt = "Ele exagerou no bronzeado.",
    .fr = "Il a un peu forcé sur le bronzage.",
    .de = "Mit der Bräune hat er es übertrieben.",
    .it = "Ha esagerato con l'abbronzatura.",
    .ru = "С загаром он перестарался.",
};

// Marks the cross as a spot where an object should be placed, while ruling out the speaker
// himself. It doesn't say which object, so the player still has to work that out; a translation
// should stay equally vague.
constexpr Text SomethingBelongsOnTheCross = {
    .es = "Una cruz en el césped. Aquí va algo, y no soy yo.",
    .en = "A cross on the lawn. Something belongs here, and it isn't me.",
    .pt = "Uma cruz no gramado. Aqui vai alguma coisa, e não sou eu.",
    .fr = "Une croix sur la pelouse. Quelque chose va là, et ce n'est pas moi.",
    .de = "Ein Kreuz auf dem Rasen. Hier gehört etwas hin, und zwar nicht ich.",
    .it = "Una croce sul prato. Qui ci va qualcosa, e non sono io.",
    .ru = "Крестик на лужайке. Здесь что-то должно стоять, и это не я.",
};

// --- things

constexpr Text AShrinkingPotion = {
    .es = "Una pócima para encoger",
    .en = "A shrinking potion",
    .pt = "Uma poção de encolhimento",
    .fr = "Une potion rétrécissante",
    .de = "Ein Schrumpftrank",
    .it = "Una pozione restringente",
    .ru = "Уменьшающее зелье",
};

// Has to stay clearly distinct from AShrinkingPotion, since the effect named in the caption is
// what separates the two. The sentence patterns match in most languages, such as "Una pócima para
// encoger" and "Una pócima para agrandar".
constexpr Text AnEnlargerPotion = {
    .es = "Una pócima para agrandar",
    .en = "An enlarging potion",
    .pt = "Uma poção ampliadora",
    .fr = "Une potion agrandissante",
    .de = "Ein Vergrößerungstrank",
    .it = "Una pozione per ingrandire",
    .ru = "Увеличивающее зелье",
};

// Names Mumu as the owner, which keeps it distinct from the fox's remote. German says
// "Fernsteuerung" here and in MumuIsOutOfRange, but "Fernbedienung" for the fox's device, so the
// German noun alone already tells the two apart.
constexpr Text TheRemoteControlToMumu = {
    .es = "El control remoto de Mumu",
    .en = "Mumu's remote control",
    .pt = "O controle remoto da Mumu",
    .fr = "La télécommande de Mumu",
    .de = "Die Fernsteuerung für Mumu",
    .it = "Il telecomando di Mumù",
    .ru = "Пульт от Муму",
};
