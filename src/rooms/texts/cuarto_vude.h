/*
 * Holds what Vude and Wendral say to each other as compile-time constants, one string per language
 * in every entry. Vude's half counts up a score, ends in a boast and adds three taunts that work
 * as fighting hints; Wendral's half runs from recognising him to the farewell. There is no logic
 * or state here, so the running order lives in the wording, where later lines lean on earlier
 * ones. C++ wants designated initialisers in declaration order, so a new entry must keep es, en,
 * pt, fr, de, it, ru. Namespace-scope constexpr gives internal linkage, so several sources can
 * include this.
 */
#pragma once

#include "rooms/script.h"

// --- Vude: somebody has to keep the score

constexpr Text OneNilGoodEvening = {
    .es = "¡Uno a cero! Buenas noches, Wendral Guy. Presiento que no te alegra verme.",
    .en = "One-nil! Good evening, Wendral Guy. I sense you're not pleased to see me.",
    .pt = "Um a zero! Boa noite, Wendral Guy. Sinto que não está feliz em me ver.",
    .fr = "Un à zéro ! Bonsoir, Wendral Guy. Je sens que tu n'es pas ravi de me voir.",
    .de = "Eins zu null! Guten Abend, Wendral Guy. Ich spüre, du freust dich nicht.",
    .it = "Uno a zero! Buonasera, Wendral Guy. Sento che non sei felice di vedermi.",
    .ru = "Один-ноль! Добрый вечер, Уэндрал Гай. Чую, ты мне не рад.",
};

// Carries the count on from one-nil, so it makes sense only as the second of the three scores. It
// also tells the player that Vude now holds the teleport power, which is what Wendral's later line
// about getting it back depends on. Drop that sentence and the later line announces the return of
// something nobody said was gone.
constexpr Text TwoNilTheBestComesLast = {
    .es = "¡Dos a cero! Lo mejor siempre llega al final. Corvask me dio tu poder de teletransporte.",
    .en = "Two-nil! The best always comes last. Corvask has given me your power to teleport.",
    .pt = "Dois a zero! O melhor sempre fica para o fim. Corvask me deu o seu poder de teletransporte.",
    .fr = "Deux à zéro ! Le meilleur arrive toujours en dernier. Corvask m'a donné ton pouvoir de téléportation.",
    .de = "Zwei zu null! Das Beste kommt immer zum Schluss. Corvask hat mir deine Kraft zum Teleportieren gegeben.",
    .it = "Due a zero! Il meglio arriva sempre per ultimo. Corvask mi ha dato il tuo potere di teletrasporto.",
    .ru = "Два-ноль! Лучшее всегда напоследок. Корваск отдал мне твой дар телепортации.",
};

// Last of the counted lines. The ban on hitting first is a hint turned upside down: striking
// before Vude is what the hero has to do, and the taunt about letting him hit first plays on the
// same rule. A translation that softens the ban into general rudeness loses the clue.
constexpr Text ThreeNilNoHittingBeforeMe = {
    .es = "¡Tres a cero! ¡Prepárate para perder! Y nada de pegar antes que yo. Sería de mala educación.",
    .en = "Three-nil! Prepare to be beaten! And no hitting before I do. That would be rude.",
    .pt = "Três a zero! Prepare-se para perder! E nada de bater antes de mim. Seria falta de educação.",
    .fr = "Trois à zéro ! Prépare-toi à perdre ! Et interdit de frapper avant moi. Ce serait grossier.",
    .de = "Drei zu null! Mach dich auf eine Niederlage gefasst! Und nicht als Erster zuschlagen. Das wäre unhöflich.",
    .it = "Tre a zero! Preparati a perdere! E non si colpisce prima di me. Sarebbe maleducato.",
    .ru = "Три-ноль! Готовься проиграть! И не смей бить раньше меня. Это невежливо.",
};

// Has no score in it, so it fits after any count without breaking the sequence. The capitals are
// typed into each string, Cyrillic included, so the shout does not depend on the display code
// changing case.
constexpr Text YouWillNeverBeatMe = {
    .es = "¡WENDRAL GUY NO ME VENCERÁ JAMÁS!",
    .en = "WENDRAL GUY WILL NEVER BEAT ME!",
    .pt = "WENDRAL GUY NUNCA VAI ME VENCER!",
    .fr = "WENDRAL GUY NE ME BATTRA JAMAIS !",
    .de = "WENDRAL GUY WIRD MICH NIE BESIEGEN!",
    .it = "WENDRAL GUY NON MI BATTERÀ MAI!",
    .ru = "УЭНДРАЛ ГАЙ НИКОГДА МЕНЯ НЕ ПОБЕДИТ!",
};

// After a defeat Vude gives away one of these: the hero has to go near him, ...
constexpr Text YourScarfIsScratchy = {
    .es = "Gracias por mantener la bufanda lejos de mi árbol. De cerca pica muchísimo.",
    .en = "Thank you for keeping your scarf away from my tree. Up close it's terribly scratchy.",
    .pt = "Obrigado por manter o cachecol longe da minha árvore. De perto ele pinica demais.",
    .fr = "Merci de garder ton écharpe loin de mon arbre. De près, elle pique horriblement.",
    .de = "Danke, dass du deinen Schal von meinem Baum fernhältst. Aus der Nähe kratzt er fürchterlich.",
    .it = "Grazie di tenere la sciarpa lontana dal mio albero. Da vicino punge da morire.",
    .ru = "Спасибо, что держишь шарф подальше от моего дерева. Вблизи он ужасно кусается.",
};

// ... has to strike before he does, ...
constexpr Text KeepLettingMeHitFirst = {
    .es = "Tú sigue dejándome pegar primero. Me encanta.",
    .en = "Do keep letting me hit first. I love that.",
    .pt = "Continue me deixando bater primeiro. Adoro isso.",
    .fr = "Continue de me laisser frapper le premier. J'adore.",
    .de = "Lass mich nur weiter zuerst zuschlagen. Das liebe ich.",
    .it = "Tu continua a lasciarmi il primo colpo. Lo adoro.",
    .ru = "Ты и дальше давай мне бить первым. Обожаю.",
};

// ... and has to turn round after each hit.
constexpr Text IComeOutBehindYourBack = {
    .es = "Cada vez que me pegas, salgo a tus espaldas. Tú sigue mirando el paisaje.",
    .en = "Each time you hit me, I come out behind your back. Do go on admiring the view.",
    .pt = "Cada vez que você me acerta, apareço atrás de você. Continue admirando a paisagem.",
    .fr = "Chaque fois que tu me touches, je ressors dans ton dos. Continue d'admirer le paysage.",
    .de = "Nach jedem Treffer tauche ich hinter deinem Rücken auf. Genieß du nur weiter die Aussicht.",
    .it = "Ogni volta che mi colpisci, rispunto alle tue spalle. Tu continua a goderti il panorama.",
    .ru = "Стоит тебе попасть по мне, и я вылезаю у тебя за спиной. А ты любуйся пейзажем дальше.",
};

// --- Wendral

constexpr Text VudeVanVude = {
    .es = "¡Vude van Vude!",
    .en = "Vude van Vude!",
    .pt = "Vude van Vude!",
    .fr = "Vude van Vude !",
    .de = "Vude van Vude!",
    .it = "Vude van Vude!",
    .ru = "Вуде ван Вуде!",
};

// The first sentence alone would sound like a friendly welcome; the short second one turns it
// round, because the relief was at Vude's absence. Keep the two apart, in that order, or the joke
// is given away early.
constexpr Text IWonderedWhereYouWere = {
    .es = "Ya me preguntaba dónde estabas. Con bastante alivio.",
    .en = "I'd been wondering where you were. With some relief.",
    .pt = "Eu já me perguntava onde você estava. Com certo alívio.",
    .fr = "Je me demandais où tu étais. Avec un certain soulagement.",
    .de = "Ich hatte mich schon gefragt, wo du bleibst. Mit Erleichterung.",
    .it = "Mi chiedevo dove fossi. Con un certo sollievo.",
    .ru = "Я уже гадал, куда ты делся. С облегчением.",
};

// Looks back on a finished fight, so it belongs after the win. The joke about keeping score rests
// on Vude's one-nil, two-nil and three-nil openings, and would mean little if those lost their
// numbers.
constexpr Text BeatingVudeWasHard = {
    .es = "Vencer a Vude fue difícil. Llevar la cuenta, más.",
    .en = "Beating Vude was hard. Keeping score was harder.",
    .pt = "Vencer Vude foi difícil. Contar os pontos, mais ainda.",
    .fr = "Battre Vude était difficile. Compter les points, encore plus.",
    .de = "Vude zu besiegen war schwer. Das Mitzählen war schwerer.",
    .it = "Battere Vude è stato difficile. Tenere il conto, di più.",
    .ru = "Победить Вуде было трудно. Считать очки ещё труднее.",
};

// First of two lines about what the hero regains. It uses no word such as "also", so it can stand
// alone, while the teleport line that follows needs it.
constexpr Text MyTentaclesAreBack = {
    .es = "¡Volvieron mis tentáculos! Por fin puedo rascarme la espalda.",
    .en = "My tentacles are back! At last I can get at that itch.",
    .pt = "Meus tentáculos voltaram! Enfim posso coçar as costas.",
    .fr = "Mes tentacules sont revenus ! Je peux enfin me gratter le dos.",
    .de = "Meine Tentakel sind wieder da! Endlich kann ich mich am Rücken kratzen.",
    .it = "I miei tentacoli sono tornati! Finalmente posso grattarmi la schiena.",
    .ru = "Мои щупальца вернулись! Наконец-то почешу спину.",
};

// The "too" in this text, present in some form in most of the languages, presumes that the
// tentacles have just been mentioned, so show it second. If the two rewards were ever swapped,
// both lines would need rewording in the languages that carry that link.
constexpr Text MyTeleportPowerIsBackToo = {
    .es = "Y también volvió mi poder de teletransporte. Adiós, escaleras.",
    .en = "And my power to teleport is back too. Goodbye, stairs.",
    .pt = "E o meu poder de teletransporte também voltou. Adeus, escadas.",
    .fr = "Et mon pouvoir de téléportation aussi. Adieu, les escaliers.",
    .de = "Und teleportieren kann ich auch wieder. Lebt wohl, ihr Treppen.",
    .it = "Ed è tornato anche il mio teletrasporto. Addio, scale.",
    .ru = "И телепортация вернулась. Прощайте, лестницы.",
};

// Plays on the two halves of "safe and sound" and is rebuilt per language, not translated word for
// word. Spanish doubts the "salvo" and Russian the "невредим", while German has no such pair and
// says he got away in one piece but had reckoned with several. Change the first sentence and the
// second must be checked against it.
constexpr Text ThankYouForGettingMeOut = {
    .es = "Gracias por ayudarme a escapar sano y salvo. Lo de salvo no me lo esperaba.",
    .en = "Thank you for helping me escape safe and sound. I hadn't counted on the sound.",
    .pt = "Obrigado por me ajudar a escapar são e salvo. Com o salvo eu não contava.",
    .fr = "Merci de m'avoir aidé à fuir sain et sauf. Je n'en demandais pas tant.",
    .de = "Danke für die Hilfe. Ich bin in einem Stück entkommen. Gerechnet hatte ich mit mehreren.",
    .it = "Grazie per avermi aiutato a scappare sano e salvo. Sul salvo non ci contavo.",
    .ru = "Спасибо за помощь: я выбрался цел и невредим. На «невредим» я не рассчитывал.",
};

// Steps out of the story to address the player. The capitalised title stays in Latin letters even
// in the Russian string, unlike the characters' names, which are transliterated there, so that a
// player can search for it as written.
constexpr Text LookForMoreAdventures = {
    .es = "Si te gustó esta aventura, busca QUOBRAN: hay muchas más.",
    .en = "If you liked this adventure, look for QUOBRAN: there are many more.",
    .pt = "Se gostou desta aventura, procure QUOBRAN: há muitas outras.",
    .fr = "Si cette aventure t'a plu, cherche QUOBRAN : il y en a bien d'autres.",
    .de = "Hat dir das Abenteuer gefallen? Such nach QUOBRAN: Da gibt es noch viele mehr.",
    .it = "Se ti è piaciuta quest'avventura, cerca QUOBRAN: ce ne sono molte altre.",
    .ru = "Понравилось приключение? Ищи QUOBRAN: там их много.",
};

// A goodbye that presumes nothing further will be said, so it reads best as the closing line. The
// speaker is the one who brings the candles in all seven languages; the Russian says so through an
// idiom, "за мной", meaning "leave that to me".
constexpr Text SeeYouNextTime = {
    .es = "¡Hasta la próxima! Yo llevo las velas.",
    .en = "See you next time! I'll bring the candles.",
    .pt = "Até a próxima! Eu levo as velas.",
    .fr = "À la prochaine ! J'apporterai les bougies.",
    .de = "Bis zum nächsten Mal! Ich bringe die Kerzen mit.",
    .it = "Alla prossima! Porto io le candele.",
    .ru = "До новой встречи! Свечи за мной.",
};
