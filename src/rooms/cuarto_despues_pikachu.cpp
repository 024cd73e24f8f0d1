/*
 * Ties two errands together in one room. Sally's side is a chain of flags: the talk sets
 * CONTO_REGALO, which lets her accept the bunny, and the bunny sets FELIZ_SALLY and gets the hero
 * the tweezers if he still needs them. The hole's side works across two rooms: a tap queues a
 * script of CUARTO_PIKACHU, while the full pitcher moves the hero there, lets pourWater add the
 * steps in the middle and then brings him back. The reactions start conversations by the name of
 * their first line, and the table at the end links the lines.
 */
#include "rooms/texts/cuarto_despues_pikachu.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The parcel office. Sally waits for a present that never comes; a stuffed bunny will do. Through the hole in the wall
// the hero can look into Pikachoo.exe's house, and pour water on its floor.

void pourWater(Script& script, const Name& after);  // cuarto_pikachu.cpp

void CuartoDespuesPikachu(RoomScript& room) {
    // LLENO_JARRA comes with the pitcher because pouring asks for the flag as well as the item.
    room.newGame()
        .start(
            take("JARRA_CHOCOLATE"),
            setFlag("LLENO_JARRA"),
            take("COLITAS"),
            take("CONEJO_INV"));

    room.floor();
    room.hero();
    room.thing("AUX_ESQUELETO_TURNO", "mcAuxEsqueletoTurno").remark(TheyHaveCalledHisNumber);
    room.thing("AUX_CAJA_OJOS", "mcAuxCajaOjos").remark(IHopeItIsNotForMe);
    room.thing("AUX_REGALO", "mcAuxRegalo").remark(APresentThatDoesNotTick);
    room.thing("AUX_MANO_ENVUELTA", "mcAuxManoEnvuelta").remark(SomebodyAskedForHerHand);
    room.thing("AUX_HILO_DESPUES_PIKACHU", "mcAuxHilo").remark(CorvaskListens);

    Thing hole = room.thing("AUX_HUECO02", "mcAuxHueco02");
    // The view through the hole belongs to CUARTO_PIKACHU, so this script only bends the hero down
    // and queues the one over there.
    hole.onTap()
        .start(walkTo("CAMINAR_HUECO", "mcGuiaHueco").facing("LEFT"))
        .after("CAMINAR_HUECO", pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(6))
        .after("CHAR_GSTOP_AGACHA_PERFIL", queue("DELAY_VENTANA", "DELAY_CUARTO_PIKACHU", "DELAY_CUARTO_PIKACHU_VENTANA"));
    Script pours = hole.onUse("JARRA_CHOCOLATE");
    // TIRO_AGUA is asked first, so the water is poured only once: with LLENO_JARRA alone he walks
    // to the hole, and the next time both flags are held and NADA is taken. The step that sets
    // TIRO_AGUA goes by the name ADD_TIRO_AGUA, and the move next door waits for it.
    pours.start(decide("DECIDE_LLENO_JARRA")
                    .when("HAVE@TIRO_AGUA", "NADA")
                    .when("HAVE@LLENO_JARRA", "CAMINAR_HUECO")
                    .otherwise("MSJ_WENDRALMAN"))
        .named(walkTo("CAMINAR_HUECO", "mcGuiaHueco").facing("LEFT"))
        .after("CAMINAR_HUECO", pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(8))
        .after("CHAR_GSTOP_AGACHA_PERFIL",
            setFlag("TIRO_AGUA"),
            setFlag("HINT_ECHA_AGUA"),
            decide("DECIDE_HINT_LLENA_JARRA2").when("DONTHAVE@HINT_LLENA_JARRA2", "DUMMY_3").otherwise("NADA"))
        .named(nothing("DUMMY_3"))
        .after("DUMMY_3",
            setFlag("HINT_LLENA_JARRA2"),
            clearFlag("HINT_LLENA_JARRA"))
        // From here on everything happens on the other side of the wall.
        .after("ADD_TIRO_AGUA",
            enter("CUARTO_PIKACHU").wait(7),
            hide("CURRENT_CHARACTER"));
    // A_CUARTO_PIKACHU is the name of the enter step above, so the water follows once the hero has
    // arrived.
    pourWater(pours, "A_CUARTO_PIKACHU");
    // DUMMY_2 is not a step of this function. pourWater has to add it, or the hero would not come
    // back to this room.
    pours.after("DUMMY_2", enter("CUARTO_DESPUES_PIKACHU").facing("LEFT"))
        .named(say("MSJ_WENDRALMAN", LikeMyMinibar));

    Thing sally = room.thing("SALLY", "mcSally").description(Sally);
    // FELIZ_SALLY is asked first because CONTO_REGALO is still held when she is happy; in the
    // other order he would go on about her trouble after the present had come.
    sally.onTap()
        .start(decide("DECIDE_CONTO_REGALO")
                   .when("HAVE@FELIZ_SALLY", "MSJ_FELIZ")
                   .when("HAVE@CONTO_REGALO", "MSJ_WENDRALMAN")
                   .otherwise("CAMINAR"))
        .named(
            say("MSJ_FELIZ", DeliveredAtLast),
            say("MSJ_WENDRALMAN", SheToldMeHerTrouble),
            walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", converse("CONVERSA_SALLY_1", "CONVERSA_SALLY_1"));
    // There is no check for FELIZ_SALLY, because the bunny is lost the first time. The talk
    // PANEL_SALLY_3 runs on to PANEL_SALLY_5, the line with ends(), before the flags are set. The
    // two closing talks meet in the line PANEL_SALLY_9, but only the step PANEL_SALLY_6 leads on
    // to the tweezers, so a hero who carries them, or holds DESACONECTO_ASPIRADORA, does not bend
    // down for them again.
    sally.onUse("CONEJO_INV")
        .start(decide("DECIDE_CONTO_REGALO").when("HAVE@CONTO_REGALO", "CAMINAR").otherwise("PANEL_SALLY_1"))
        .named(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", converse("PANEL_SALLY_2", "PANEL_SALLY_2"))
        .after("PANEL_SALLY_2",
            lose("CONEJO_INV"),
            pose("CHAR_GSTOP_ESTIRA_MANO_PERFIL", "CURRENT_CHARACTER", "DaPerfil").wait(14))
        .after("CHAR_GSTOP_ESTIRA_MANO_PERFIL",
            face("ORIENTA_LEFT", "RIGHT"),
            pose("SALLY_GSTOP_CONTENTA", "SALLY", "Contenta").wait(5))
        .after("SALLY_GSTOP_CONTENTA", converse("PANEL_SALLY_3", "PANEL_SALLY_3"))
        // The tweezers lie beside Sally: the hero may already have taken them, and even used them up.
        .after("PANEL_SALLY_3",
            setFlag("FELIZ_SALLY"),
            setFlag("HINT_ENTREGA_MUNECO"),
            decide("DECIDE_PINZAS")
                .when("ITEM_IN_INVENTORY@PINZAS", "PANEL_SALLY_10")
                .when("HAVE@DESACONECTO_ASPIRADORA", "PANEL_SALLY_10")
                .otherwise("PANEL_SALLY_6"))
        .named(
            converse("PANEL_SALLY_10", "PANEL_SALLY_10"),
            converse("PANEL_SALLY_6", "PANEL_SALLY_6"))
        .after("AGACHA_PINZAS",
            take("PINZAS").heard(),
            describe("CAMBIA_INFO_PINZAS", "PINZAS", APairOfTweezers))
        .after("PANEL_SALLY_2", holdUp("EN_MANO_CONEJO_INV", "CONEJO_INV"))
        .named(converse("PANEL_SALLY_1", "PANEL_SALLY_1"))
        .after("AGACHA_PINZAS",
            pose("TOMA_PINZAS", "CURRENT_CHARACTER", "TomaEspalda"),
            holdUp("EN_MANO_PINZAS", "PINZAS").wait(12))
        .after("EN_MANO_PINZAS", face("ORIENTA_RIGHT", "FRONT"))
        .after("PANEL_SALLY_6", walkToThing("CAMINAR_PINZAS", "PINZAS").facing("BACK"))
        .after("CAMINAR_PINZAS", pose("AGACHA_PINZAS", "CURRENT_CHARACTER", "AgachaEspalda").wait(10));
    sally.onUse("BOMBA_INV").start(say("MSJ_PANEL", ABombIsNoPresent));
    // The fox is shown but not lost, so this reaction does need the check for FELIZ_SALLY.
    // MUESTRA_COLITAS is started by the line PANEL_SALLY_TAYLS_1 through meanwhile(), and holding
    // up the fox hangs on it.
    sally.onUse("COLITAS")
        .start(decide("DECIDE_CONTO_REGALO")
                   .when("HAVE@FELIZ_SALLY", "NADA")
                   .when("HAVE@CONTO_REGALO", "CAMINAR")
                   .otherwise("PANEL_SALLY_1"))
        .named(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", converse("PANEL_SALLY_TAYLS_1", "PANEL_SALLY_TAYLS_1"))
        .named(
            converse("PANEL_SALLY_1", "PANEL_SALLY_1"),
            pose("MUESTRA_COLITAS", "CURRENT_CHARACTER", "DaPerfil"))
        .after("MUESTRA_COLITAS", holdUp("EN_MANO_COLITAS", "COLITAS"));

    room.thing("FREJOLES", "mcFrejoles").pickUp("AGACHA_PERFIL", "AgachaPerfil", "LEFT", AMagicBean);
    room.thing("PINZAS", "mcPinzas").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", APairOfTweezers);

    room.exit("ARRIBA",
        enter("CUARTO_PREVIO_MOUSE", "mcFlechaAbajo.mcTarget").facing("BACK"));
    room.exit("DERECHA",
        showOnMap("CUARTO_PREVIO_SONIC"),
        enter("CUARTO_PREVIO_SONIC", "mcFlechaIzquierda.mcTarget").facing("RIGHT"));

    room.hideAtFirst({"mcGuiaHueco"});
    room.frontToBack("RULE_FREJOLES",
        {"FREJOLES", "SALLY", "FLECHA_DERECHA_CUARTO_DESPUES_PIKACHU", "FLECHA_ARRIBA_CUARTO_DESPUES_PIKACHU"});

    // CONTO_REGALO is set by the last line of the first talk, so Sally takes the bunny only after
    // she has been heard to the end: of the lines before it, only the fourth sets a flag, and that
    // is the hint. A chain needs a line with ends(), because the steps that follow a converse wait
    // for the talk to be over. One line can serve several chains, as PANEL_SALLY_9 does.
    room.conversation(
        line("CONVERSA_SALLY_1", "MAIN", IsThisTheQueue).then("CONVERSA_SALLY_2"),
        line("CONVERSA_SALLY_2", "SALLY", DearWendralHello).then("CONVERSA_SALLY_3"),
        line("CONVERSA_SALLY_3", "MAIN", WhyAreYouSadSally).then("CONVERSA_SALLY_4"),
        line("CONVERSA_SALLY_4", "SALLY", DearWendralNoPresentCame).then("CONVERSA_SALLY_5").aside(50, 0).sets("HINT_HABLA_SALLY"),
        line("CONVERSA_SALLY_5", "MAIN", NeverTrustAPuppet).sets("CONTO_REGALO").ends(),
        line("PANEL_SALLY_1", "MAIN", WhyWouldIGiveHerThat).wider(30).ends(),
        // The bunny.
        line("PANEL_SALLY_2", "MAIN", ALittleBirdToldMe).ends(),
        line("PANEL_SALLY_3", "SALLY", DearWendralABunny).heroLooks("Alegre").then("PANEL_SALLY_4"),
        line("PANEL_SALLY_4", "MAIN", GladYouLikeIt).looks("Alegre").then("PANEL_SALLY_5"),
        line("PANEL_SALLY_5", "SALLY", DearWendralThankYou).ends(),
        line("PANEL_SALLY_6", "MAIN", DidYouReadTheScript).then("PANEL_SALLY_7"),
        line("PANEL_SALLY_7", "SALLY", PostscriptTheTweezers).then("PANEL_SALLY_8"),
        line("PANEL_SALLY_8", "MAIN", ThanksSally).then("PANEL_SALLY_9"),
        line("PANEL_SALLY_9", "SALLY", GoodLuckWriteSoon).ends(),
        line("PANEL_SALLY_10", "SALLY", PostscriptYouHaveTheTweezers).then("PANEL_SALLY_11"),
        line("PANEL_SALLY_11", "MAIN", ThePostWasTooSlow).then("PANEL_SALLY_9"),
        // The fox.
        line("PANEL_SALLY_TAYLS_1", "MAIN", DoYouLikeThisPlush).poses("DaPerfil", "RIGHT").meanwhile("MUESTRA_COLITAS").then("PANEL_SALLY_TAYLS_2"),
        line("PANEL_SALLY_TAYLS_2", "SALLY", ReturnToSender).then("PANEL_SALLY_TAYLS_3"),
        line("PANEL_SALLY_TAYLS_3", "MAIN", WrongEars).ends());
}
