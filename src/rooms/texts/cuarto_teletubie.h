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

constexpr Text TheTreeIsBigEnough = {
    .es = "El árbol ya es bastante grande. Le tapa el sol a todo el jardín.",
    .en = "The tree is big enough already. It keeps the sun off the whole garden.",
    .pt = "A árvore já é grande demais. Tapa o sol do jardim inteiro.",
    .fr = "L'arbre est déjà bien assez grand. Il cache le soleil à tout le jardin.",
    .de = "Der Baum ist schon groß genug. Er nimmt dem ganzen Garten die Sonne.",
    .it = "L'albero è già abbastanza grande. Toglie il sole a tutto il giardino.",
    .ru = "Дерево и так большое. Загораживает солнце всему саду.",
};

constexpr Text MumuWouldSwallowAir = {
    .es = "Ahora Mumu solo tragaría aire. Rake tendría que agacharse ante ella. Yo solo me agacho por oro.",
    .en = "Right now Mumu would only swallow air. Rake would have to bend down first. I only do that for gold.",
    .pt = "Agora a Mumu só engoliria ar. O Rake teria que se abaixar na frente dela. Eu só me abaixo por ouro.",
    .fr = "Là, Mumu n'avalerait que de l'air. Il faudrait que Rake se penche vers elle. Moi, je ne me penche que pour de l'or.",
    .de = "Jetzt würde Mumu nur Luft schlucken. Rake müsste sich vor ihr bücken. Ich bücke mich nur für Gold.",
    .it = "Adesso Mumù ingoierebbe solo aria. Rake dovrebbe chinarsi davanti a lei. Io mi chino solo per l'oro.",
    .ru = "Сейчас Муму глотнёт только воздух. Вот бы Рейк перед ней нагнулся. Я нагибаюсь только за золотом.",
};

constexpr Text MumuIsOutOfRange = {
    .es = "Este no es lugar para usar el control. Desde aquí solo podría apagarme a mí mismo.",
    .en = "This isn't the place for the remote control. From here I could only switch myself off.",
    .pt = "Aqui não é lugar para usar o controle. Daqui eu só conseguiria desligar a mim mesmo.",
    .fr = "Ce n'est pas l'endroit pour la télécommande. D'ici, je ne pourrais éteindre que moi-même.",
    .de = "Hier ist nicht der Ort für die Fernsteuerung. Von hier aus könnte ich nur mich selbst abschalten.",
    .it = "Questo non è posto per il telecomando. Da qui potrei spegnere solo me stesso.",
    .ru = "Здесь пульт ни к чему. Отсюда я мог бы выключить только себя.",
};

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
    .es = "Un girasol con gafas oscuras. Por fin alguien que no me mira fijo. O eso creo.",
    .en = "A sunflower in dark glasses. At last somebody who doesn't stare at me. I think.",
    .pt = "Um girassol de óculos escuros. Enfim alguém que não fica me encarando. Acho.",
    .fr = "Un tournesol à lunettes noires. Enfin quelqu'un qui ne me dévisage pas. Je crois.",
    .de = "Eine Sonnenblume mit dunkler Brille. Endlich jemand, der mich nicht anstarrt. Glaube ich.",
    .it = "Un girasole con gli occhiali scuri. Finalmente qualcuno che non mi fissa. Credo.",
    .ru = "Подсолнух в тёмных очках. Наконец-то на меня не пялятся. Кажется.",
};

// --- things

constexpr Text AShrinkingPotion = {
    .es = "Una pócima para reducir",
    .en = "A shrinking potion",
    .pt = "Uma poção de encolhimento",
    .fr = "Une potion rétrécissante",
    .de = "Ein Schrumpftrank",
    .it = "Una pozione restringente",
    .ru = "Уменьшающее зелье",
};

constexpr Text AnEnlargerPotion = {
    .es = "Una pócima para agrandar",
    .en = "An enlarger potion",
    .pt = "Uma poção ampliadora",
    .fr = "Une potion agrandissante",
    .de = "Ein Vergrößerungstrank",
    .it = "Una pozione per ingrandire",
    .ru = "Увеличивающее зелье",
};

constexpr Text TheRemoteControlToMumu = {
    .es = "El control remoto de Mumu",
    .en = "Mumu's remote control",
    .pt = "O controle remoto da Mumu",
    .fr = "La télécommande de Mumu",
    .de = "Die Fernsteuerung für Mumu",
    .it = "Il telecomando di Mumù",
    .ru = "Пульт от Муму",
};
