#pragma once

#include "rooms/script.h"

// --- Corvask, through his puppet

constexpr Text YouHaveWonMyGame = {
    .es = "Mis felicitaciones, mi querido Wendral Guy: encontraste las ocho notas y ganaste mi juego. Soy una marioneta de palabra y te devuelvo la libertad. No estoy llorando.",
    .en = "My congratulations, my dear Wendral Guy: you have found all eight notes and won my game. I am a puppet of my word, and give you back your freedom. I'm not crying.",
    .pt = "Meus parabéns, meu caro Wendral Guy: você achou as oito notas e venceu o meu jogo. Sou uma marionete de palavra e lhe devolvo a liberdade. Não estou chorando.",
    .fr = "Toutes mes félicitations, mon cher Wendral Guy : tu as trouvé les huit notes et gagné mon jeu. Marionnette de parole, je te rends ta liberté. Je ne pleure pas.",
    .de = "Meinen Glückwunsch, mein lieber Wendral Guy: Du hast alle acht Notizen gefunden und mein Spiel gewonnen. Ich bin eine Puppe von Wort: Du bist frei. Ich weine nicht.",
    .it = "Le mie congratulazioni, mio caro Wendral Guy: hai trovato le otto pagine e vinto il mio gioco. Sono una marionetta di parola e ti rendo la libertà. Non sto piangendo.",
    .ru = "Поздравляю, мой дорогой Уэндрал Гай: ты нашёл все восемь записок и выиграл мою игру. Хоть я и марионетка, но человек слова: возвращаю тебе свободу. Я не плачу.",
};

constexpr Text BehindTheDoorLiesYourForest = {
    .es = "El juego terminó y eres libre. Tras esa puerta está tu amado bosque. A mí nadie me regaló un bosque.",
    .en = "The game is over, and you are free. Beyond that door lies your beloved forest. Nobody ever gave me a forest.",
    .pt = "O jogo acabou, e você está livre. Atrás daquela porta está a sua amada floresta. A mim ninguém deu uma floresta.",
    .fr = "Le jeu est fini, et tu es libre. Derrière cette porte s'étend ta chère forêt. À moi, personne n'a offert de forêt.",
    .de = "Das Spiel ist aus, und du bist frei. Hinter der Tür liegt dein geliebter Wald. Mir hat nie jemand einen Wald geschenkt.",
    .it = "Il gioco è finito, e tu sei libero. Oltre quella porta c'è la tua amata foresta. A me nessuno ha mai regalato una foresta.",
    .ru = "Игра окончена, ты свободен. За дверью твой любимый лес. Мне вот лесов никто не дарил.",
};

constexpr Text SeeYouSoonWendralGuy = {
    .es = "Hasta pronto, Wendral Guy. Muy pronto.",
    .en = "See you soon, Wendral Guy. Very soon.",
    .pt = "Até breve, Wendral Guy. Muito breve.",
    .fr = "À bientôt, Wendral Guy. À très bientôt.",
    .de = "Bis bald, Wendral Guy. Bis sehr bald.",
    .it = "A presto, Wendral Guy. A prestissimo.",
    .ru = "До скорого, Уэндрал Гай. До самого скорого.",
};

// --- Wendral

constexpr Text HeForgotMyPowers = {
    .es = "Corvask olvidó devolverme mis poderes. Qué mala suerte. Y no me dio recibo.",
    .en = "Corvask has forgotten to give me back my powers. Just my luck. And I never got a receipt.",
    .pt = "Corvask esqueceu de devolver os meus poderes. Que azar. E não me deu recibo.",
    .fr = "Corvask a oublié de me rendre mes pouvoirs. Pas de chance. Et je n'ai pas de reçu.",
    .de = "Corvask hat vergessen, mir meine Kräfte zurückzugeben. So ein Pech. Und eine Quittung habe ich auch nicht.",
    .it = "Corvask ha dimenticato di ridarmi i poteri. Che sfortuna. E non ho nemmeno la ricevuta.",
    .ru = "Корваск забыл вернуть мои силы. Не повезло. И квитанции он не дал.",
};

constexpr Text ThankYouForHelpingMeWin = {
    .es = "Gracias por ayudarme a ganar el juego. ¡Hasta la próxima! Eso sí: reservo yo.",
    .en = "Thank you for helping me win the game. Until next time! I'll do the booking.",
    .pt = "Obrigado por me ajudar a vencer o jogo. Até a próxima! Aí quem reserva sou eu.",
    .fr = "Merci de m'avoir aidé à gagner le jeu. À la prochaine ! C'est moi qui réserverai.",
    .de = "Danke, dass du mir zum Sieg verholfen hast. Bis zum nächsten Mal! Dann buche ich selbst.",
    .it = "Grazie per avermi aiutato a vincere. Alla prossima! Prenoterò io.",
    .ru = "Спасибо за помощь в игре. До новых встреч! В следующий раз бронировать буду я.",
};
