/*
 * Handles the trade with Ash and the things lying in his gallery. The trade moves along three
 * flags: the greeting sets CONTO_POKEMON, the caught monster is known by POKEBOLA_PIKACHU, and
 * HINT_ENTREGA_PIKACHU marks the trade as done. Scripts start a talk with converse, and some lines
 * start steps in turn, so ids and step names at both ends must match. The ocarina's script is also
 * entered from Eyeless's door in the cave, straight at DECIDE_DERROTO_EYELESS.
 */
#include "rooms/texts/cuarto_previo_mouse.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"
#include "rooms/texts/menus.h"

// A gallery with one picture. Ash, a monster master without a monster, gives it away for a monster. The things that
// lie here are for other rooms: the cable for Pikachoo.exe, the palette for the bomb, the ocarina for Eyeless.

void CuartoPrevioMouse(RoomScript& room) {
    // The ball alone wouldn't do: without POKEBOLA_PIKACHU, Ash would find it empty, and the trade
    // couldn't be tried from here.
    room.newGame()
        .start(
            take("POKEBOLA"),
            setFlag("POKEBOLA_PIKACHU"));

    room.floor();
    room.hero();
    room.thing("AUX_PARED_VACIA", "mcAuxParedVacia").remark(TheBestPortraitOfMe);
    room.thing("AUX_CORREA", "mcAuxCorrea").remark(TheLeadIsGladToSeeMe);
    room.thing("AUX_PANUELO", "mcAuxPanuelo").remark(HerEyesAreWipedOften);
    room.thing("AUX_HILO_PREVIO_MOUSE", "mcAuxHilo").remark(CorvaskListens);

    room.thing("CABLE", "mcCable").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", APowerCable);
    // Brush and palette can be joined either way round; the brush has the same queue for the
    // palette in its own room.
    room.thing("PALETA", "mcPaleta")
        .pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", APalette)
        .onUse("PINCEL")
        .startInBar(queue("DELAY_PALETA", "DELAY_CUARTO_JACK", "DELAY_CUARTO_JACK_PALETA"));

    // The ocarina lures Eyeless out if the hero plays it outside his door.
    room.thing("OCARINA", "mcOcarina")
        .pickUp("AGACHA_PERFIL", "AgachaPerfil", "RIGHT", AnOcarina)
        .onTapInBar()
        .startInBar(decide("DECIDE_DERROTO_EYELESS_2").when("HAVE@DERROTO_EYELESS", "DELIVER").otherwise("MENU1"))
        .named(
            takeInHand("DELIVER"),
            menu("MENU1").option(PlayIt, "DECIDE_DERROTO_EYELESS").option(UseIt, "DRAG_ACTION"),
            decide("DECIDE_DERROTO_EYELESS")
                .when("HAVE@DERROTO_EYELESS", "MSJ_PANEL")
                .when("IN_SCENE@CUARTO_PREVIO_EYELESS", "CAMINAR_WALK")
                .when("IN_SCENE@CUARTO_MOUSE", "MSJ_PANEL03")
                .otherwise("MSJ_PANEL02"),
            say("MSJ_PANEL02", NotThePlaceForAConcert),
            say("MSJ_PANEL03", TheMouseOnlyWantsABoom),
            say("MSJ_PANEL", NoEncore),
            walkTo("CAMINAR_WALK", "mcGuiaWalk").facing("LEFT"))
        .after("CAMINAR_WALK",
            pose("CHAR_GSTOP_TOCA_OCARINA", "CURRENT_CHARACTER", "TocaOcarina").wait(70),
            sound("START_OCARINA4", "ocarina4"),
            showOnMap("CUARTO_EYELESS"),
            setFlag("HINT_TOCA_OCARINA"))
        .after("CHAR_GSTOP_TOCA_OCARINA", queue("DELAY_CAMINA", "DELAY_CUARTO_EYELESS", "DELAY_CUARTO_EYELESS_CAMINA"));

    Thing ash = room.thing("ASH", "mcAsh").description(AMonsterMaster);
    // The finished trade is asked first, because CONTO_POKEMON stays set after it. The other way
    // round, the hero would go on saying that Ash wants a monster he already has.
    ash.onTap()
        .start(decide("DECIDE_CONTO_POKEMON")
                   .when("HAVE@HINT_ENTREGA_PIKACHU", "MSJ_FELIZ")
                   .when("HAVE@CONTO_POKEMON", "MSJ_PANEL")
                   .otherwise("CAMINAR"))
        .named(
            say("MSJ_FELIZ", TwoWhoAreHappy),
            say("MSJ_PANEL", HeToldMeHeWantsAMonster),
            walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", converse("SALUDO_1", "SALUDO_1"));
    // There are three outcomes. If Ash hasn't told his wish, CONVERSA_2 follows and the hero
    // doesn't walk over. If he has but the ball is empty, CONVERSA_3_4 follows and the hero keeps
    // it. With POKEBOLA_PIKACHU set, the decision goes to PIERDE_POKEBOLA, the step made by
    // lose("POKEBOLA"): the ball leaves the bar, CONVERSA_3_7 begins, and beside it the hero holds
    // the ball out. Only at the end is the picture taken and HINT_ENTREGA_PIKACHU set.
    // RECIBE_POKEBOLA and MUESTRA_POKEBOLA have no caller among these steps: the lines
    // CONVERSA_3_7 and CONVERSA_3_4 start them.
    ash.onUse("POKEBOLA")
        .start(decide("DECIDE_CONTO_POKEMON").when("HAVE@CONTO_POKEMON", "CAMINAR").otherwise("CONVERSA_2"))
        .named(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", decide("DECIDE_ATRAPO_POKEMON").when("HAVE@POKEBOLA_PIKACHU", "PIERDE_POKEBOLA").otherwise("CONVERSA_3_4"))
        .named(lose("POKEBOLA"))
        .after("PIERDE_POKEBOLA", converse("CONVERSA_3_7", "CONVERSA_3_7").wait(10))
        // The hero fetches the picture from the wall, as Ash doesn't have it on him.
        .after("CONVERSA_3_7", walkToThing("CAMINAR_MARCO", "MARCO").facing("BACK"))
        .after("CAMINAR_MARCO", pose("CHAR_GSTOP_AGACHA_ESPALDA", "CURRENT_CHARACTER", "EstiraManoEspalda").wait(10))
        .after("CHAR_GSTOP_AGACHA_ESPALDA",
            take("MARCO").heard(),
            describe("CAMBIA_INFO_MARCO", "MARCO", APortraitOfMinye),
            face("ORIENTA_BACK", "BACK"),
            setFlag("HINT_ENTREGA_PIKACHU"))
        .named(
            nothing("RECIBE_POKEBOLA"),
            converse("CONVERSA_3_4", "CONVERSA_3_4"),
            converse("CONVERSA_2", "CONVERSA_2"))
        // The hero holds the ball out while he says what is in it.
        .after("PIERDE_POKEBOLA",
            pose("DA_POKEBOLA", "CURRENT_CHARACTER", "DaPerfil"),
            holdUp("EN_MANO_POKEBOLA", "POKEBOLA"))
        .named(pose("MUESTRA_POKEBOLA", "CURRENT_CHARACTER", "DaPerfil"))
        .after("MUESTRA_POKEBOLA", holdUp("EN_MANO_POKEBOLA_VACIA", "POKEBOLA"))
        .after("RECIBE_POKEBOLA",
            pose("ASH_GSTOP_ALEGRE", "ASH", "Alegre"),
            face("ORIENTA_RIGHT", "RIGHT"));

    Thing portrait = room.thing("MARCO", "mcMarco");
    // A tap never wins the picture. The hero reaches for it, turns right, the way he also faces
    // when he walks up to Ash, and CONVERSA_1 refuses it. No flag is needed, because after the
    // trade the picture is in the bar, where onTapInBar answers.
    portrait.onTap()
        .start(walk("CAMINAR_TARGET").facing("BACK"))
        .after("CAMINAR_TARGET", pose("CHAR_GSTOP_AGACHA_ESPALDA", "CURRENT_CHARACTER", "EstiraManoEspalda").wait(7))
        .after("CHAR_GSTOP_AGACHA_ESPALDA",
            face("ORIENTA_BACK", "RIGHT"),
            converse("CONVERSA_1", "CONVERSA_1"));
    // Looking at the picture opens mcScreen at the frame Minnie, so that label has to exist in the
    // clip.
    portrait.onTapInBar()
        .startInBar(menu("MENU").option(LookAtIt, "SCREEN_VER").option(UseIt, "DRAG_ACTION"))
        .named(task("SCREEN_VER", "SCREEN").with(&Task::MovieName, "mcScreen").with(&Task::FrameLabel, "Minnie"));

    room.exit("IZQUIERDA",
        enter("CUARTO_MOUSE", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    // Marks the room below on the map before the hero goes in; the way left to the mouse's room
    // marks nothing.
    room.exit("ABAJO",
        showOnMap("CUARTO_DESPUES_PIKACHU"),
        enter("CUARTO_DESPUES_PIKACHU", "mcFlechaArriba.mcTarget").facing("FRONT"));

    room.frontToBack("RULE_FLECHA_ABAJO_CUARTO_PREVIO_MOUSE",
        {"FLECHA_ABAJO_CUARTO_PREVIO_MOUSE", "OCARINA", "FLECHA_IZQUIERDA_CUARTO_PREVIO_MOUSE", "CABLE", "PALETA"});

    // Each line names the next one with then, and ends closes the talk, so a new line must be
    // linked in from the one before it. CONTO_POKEMON is set on the last line of the greeting,
    // which means that the ball is accepted only after the whole talk; HINT_HABLA_ASH comes one
    // line earlier, when Ash has said what he wants. The full ball enters at CONVERSA_3_7 and so
    // skips the three lines about the empty one, CONVERSA_3_4 to CONVERSA_3_6, which end by
    // themselves.
    room.conversation(
        line("SALUDO_1", "MAIN", GoodEveningNiceGallery).then("SALUDO_1_2"),
        line("SALUDO_1_2", "ASH", AMasterGreetsYou).then("SALUDO_1_3"),
        line("SALUDO_1_3", "MAIN", WhyTheLongFace).then("SALUDO_1_4"),
        line("SALUDO_1_4", "ASH", AMasterHasOnlyThisFace).then("SALUDO_1_5"),
        line("SALUDO_1_5", "MAIN", IMeanWhyAreYouSad).then("SALUDO_1_6"),
        line("SALUDO_1_6", "ASH", AMasterHasNoMonster).then("SALUDO_1_7"),
        line("SALUDO_1_7", "MAIN", WhatDoYouWantAMonsterFor).then("SALUDO_1_8"),
        line("SALUDO_1_8", "ASH", AMasterMustHaveAMonster).then("SALUDO_1_9").sets("HINT_HABLA_ASH"),
        line("SALUDO_1_9", "MAIN", ThatSoundsLogical).sets("CONTO_POKEMON").ends(),
        // The hero reaches for the picture.
        line("CONVERSA_1", "ASH", AMasterSeesYouWantHisPicture).heroLooks("Asusta").then("CONVERSA_1_2"),
        line("CONVERSA_1_2", "MAIN", IsItYours).aside(125, 0).then("CONVERSA_1_3"),
        line("CONVERSA_1_3", "ASH", AMasterGivesItToNobody).then("CONVERSA_1_4"),
        line("CONVERSA_1_4", "MAIN", ForgiveMeItWasMyHandsIdea).aside(125, 0).ends(),
        // The hero offers the ball: before he knows why Ash wants it, then empty, then full.
        line("CONVERSA_2", "MAIN", WeHaveNotBeenIntroduced).ends(),
        line("CONVERSA_3_4", "MAIN", MaybeThisBallHelps).poses("DaPerfil", "RIGHT").meanwhile("MUESTRA_POKEBOLA").then("CONVERSA_3_5"),
        line("CONVERSA_3_5", "ASH", AMasterSeesItIsEmpty).then("CONVERSA_3_6"),
        line("CONVERSA_3_6", "MAIN", ICouldHaveSwornItWasFull).wider(80).ends(),
        line("CONVERSA_3_7", "MAIN", CarefulHeBites).poses("DaPerfil", "DaPerfil").then("CONVERSA_3_8").afterwards("RECIBE_POKEBOLA"),
        line("CONVERSA_3_8", "ASH", AMasterIsHappy).heroLooks("Alegre").aside(0, -34).then("CONVERSA_3_9"),
        line("CONVERSA_3_9", "MAIN", SoYouHaveASecondFace).looks("Alegre").then("CONVERSA_3_10"),
        line("CONVERSA_3_10", "ASH", AMasterThanksYou).aside(0, -34).then("CONVERSA_3_11"),
        line("CONVERSA_3_11", "MAIN", IdRatherHaveThePicture).then("CONVERSA_3_12"),
        line("CONVERSA_3_12", "ASH", AMasterMakesYouAPresent).heroLooks("Alegre").aside(0, -34).then("CONVERSA_3_13"),
        line("CONVERSA_3_13", "MAIN", ThankYouVeryMuch).looks("Alegre").ends());
}
