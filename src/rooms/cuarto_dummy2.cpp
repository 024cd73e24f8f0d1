/*
 * Scripts a trade that depends on a few flags and on steps tied together by name. A tap on
 * NEGOCIOS starts the talk whose last line sets PIDIO_ANILLOS; after that, using ANILLO_INV goes
 * through if SACO_ANILLO is held as well. The trade gives both masks and sets
 * HINT_ENTREGA_ANILLOS, which changes the answer to later taps. An after names the step it waits
 * for, and a converse names the line in room.conversation where the talk begins, so a renamed step
 * must be renamed wherever it is used.
 */
#include "rooms/texts/cuarto_dummy2.h"
#include "rooms/script.h"

// The shop of the businessman. He gives two masks for four golden rings, and he counts the rings.

void CuartoDummy2(RoomScript& room) {
    // DUMMY does nothing itself and only gives take a step to follow. This start sets no flag, so
    // the talk about the price still has to take place before the rings are accepted.
    room.newGame().start(nothing("DUMMY")).after("DUMMY", take("ANILLO_INV"));

    room.floor();
    room.hero();
    room.thing("AUX_PROBADOR", "mcAuxProbador").remark(FourFeetAndAHoof);
    room.thing("AUX_CARAS", "mcAuxCaras").remark(AFaceForEveryOccasion);
    room.thing("AUX_PATRON", "mcAuxPatron").remark(ThatPatternIsMySize);

    Thing businessman = room.thing("NEGOCIOS", "mcNegocios").description(ABusinessman);
    // The finished trade is tested first because nothing here clears PIDIO_ANILLOS. After the
    // trade both flags are held and the tap gives MSJ_FELIZ; with the two cases swapped it would
    // go on giving MSJ_PANEL.
    businessman.onTap()
        .start(decide("DECIDE_PIDIO_ANILLOS")
                   .when("HAVE@HINT_ENTREGA_ANILLOS", "MSJ_FELIZ")
                   .when("HAVE@PIDIO_ANILLOS", "MSJ_PANEL")
                   .otherwise("CAMINAR"))
        .named(
            say("MSJ_FELIZ", HeIsCountingTheRings).aside(-50, 0),
            say("MSJ_PANEL", HeToldMeHisPrice).aside(-50, 0),
            walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", converse("CONVERSA_NEGOCIANTE_1", "CONVERSA_NEGOCIANTE_1"));
    businessman.onUse("ANILLO_INV")
        .start(decide("DECIDE_PIDIO_ANILLOS")
                   .when("HAVE@PIDIO_ANILLOS;HAVE@SACO_ANILLO", "CAMINAR")
                   .when("HAVE@PIDIO_ANILLOS;DONTHAVE@SACO_ANILLO", "MSJ_PANEL")
                   .otherwise("CONVERSA_NEGOCIANTE_12"))
        .named(
            say("MSJ_PANEL", HeAskedForOnlyFour).wider(40).aside(-50, 0),
            converse("CONVERSA_NEGOCIANTE_12", "CONVERSA_NEGOCIANTE_12"),
            walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", lose("ANILLO_INV"))
        .after("PIERDE_ANILLO_INV", converse("CONVERSA_NEGOCIANTE_13", "CONVERSA_NEGOCIANTE_13"))
        .after("CONVERSA_NEGOCIANTE_13",
            pose("NEGOCIOS_GSTOP_ANILLOS", "NEGOCIOS", "Anillos"),
            take("MASCARA1"),
            take("MASCARA2"),
            setFlag("HINT_ENTREGA_ANILLOS"))
        .after("PIERDE_ANILLO_INV",
            pose("DA_ANILLO_INV", "CURRENT_CHARACTER", "DaPerfil"),
            holdUp("EN_MANO_ANILLO_INV", "ANILLO_INV"))
        // The hero takes fright only when the mask is held out to him.
        .named(nothing("DUMMY_SUSTO").wait(9))
        .after("DUMMY_SUSTO", heroLooks("SE_ASUSTA", "Asusta"))
        .after("CONVERSA_NEGOCIANTE_13",
            heroLooks("SE_CALMA", "Normal"),
            pose("TOMA_MASCARA2", "CURRENT_CHARACTER", "TomaPerfil"),
            holdUp("EN_MANO_MASCARA2", "MASCARA2").wait(12))
        .after("EN_MANO_MASCARA2", face("ORIENTA_RIGHT", "RIGHT"));

    // One golden ring is refused in each case and stays with the hero. Once the trade is done the
    // choice is NADA, so he says nothing at all.
    businessman.onUse("ANILLO_ORO")
        .start(decide("DECIDE_PIDIO_ANILLOS")
                   .when("HAVE@HINT_ENTREGA_ANILLOS", "NADA")
                   .when("HAVE@PIDIO_ANILLOS", "MSJ_PANEL")
                   .otherwise("CONVERSA_NEGOCIANTE_12"))
        .named(
            say("MSJ_PANEL", HalfANose).aside(-50, 0),
            converse("CONVERSA_NEGOCIANTE_12", "CONVERSA_NEGOCIANTE_12"));

    room.exit("ARRIBA",
        showOnMap("CUARTO_PREVIO_RAKE"),
        enter("CUARTO_PREVIO_RAKE", "mcFlechaAbajo.mcTarget").facing("BACK"));
    room.exit("IZQUIERDA",
        enter("CUARTO_GANADOR", "mcFlechaDerecha.mcTarget").facing("LEFT"));

    room.frontToBack("RULE_NEGOCIOS", {"NEGOCIOS", "FLECHA_IZQUIERDA_CUARTO_DUMMY2", "FLECHA_ARRIBA_CUARTO_DUMMY2"});

    room.conversation(
        line("CONVERSA_NEGOCIANTE_1", "MAIN", GoodEveningAllTheseFaces).aside(-50, 0).then("CONVERSA_NEGOCIANTE_2"),
        line("CONVERSA_NEGOCIANTE_2", "NEGOCIOS", ForYouGoodEvening).then("CONVERSA_NEGOCIANTE_3"),
        line("CONVERSA_NEGOCIANTE_3", "MAIN", AnythingUsefulToGiveAway).aside(-50, 0).then("CONVERSA_NEGOCIANTE_4"),
        line("CONVERSA_NEGOCIANTE_4", "NEGOCIOS", ForYouTwoObjects).poses("Abrigo").then("CONVERSA_NEGOCIANTE_5"),
        line("CONVERSA_NEGOCIANTE_5", "MAIN", WhichOnes).aside(-50, 0).then("CONVERSA_NEGOCIANTE_6"),
        line("CONVERSA_NEGOCIANTE_6", "NEGOCIOS", ForYouTwoMasks).poses("Abrigo").then("CONVERSA_NEGOCIANTE_7"),
        line("CONVERSA_NEGOCIANTE_7", "MAIN", ICouldUseANewFace).aside(-50, 0).then("CONVERSA_NEGOCIANTE_8"),
        line("CONVERSA_NEGOCIANTE_8", "NEGOCIOS", ForYouATrade).wider(100).then("CONVERSA_NEGOCIANTE_9"),
        line("CONVERSA_NEGOCIANTE_9", "MAIN", WhatDoYouWantInExchange).aside(-50, 0).then("CONVERSA_NEGOCIANTE_10"),
        line("CONVERSA_NEGOCIANTE_10", "NEGOCIOS", ForYouFourRings).wider(200).poses("Cuatro").then("CONVERSA_NEGOCIANTE_11").sets("HINT_HABLA_NEGOCIOS"),
        line("CONVERSA_NEGOCIANTE_11", "MAIN", FourRingsUnderstood).aside(-50, 0).sets("PIDIO_ANILLOS").ends(),
        line("CONVERSA_NEGOCIANTE_12", "MAIN", WhyWouldIGiveRings).ends(),
        line("CONVERSA_NEGOCIANTE_13", "MAIN", FourRingsForTwoMasks).aside(-50, 0).poses("DaPerfil", "DaPerfil").then("CONVERSA_NEGOCIANTE_14"),
        line("CONVERSA_NEGOCIANTE_14", "NEGOCIOS", ForYouIAmDelighted).wider(60).poses("Sonrisa").heroLooks("Normal").with(&Block::MainPositionStart, "RIGHT").meanwhile("DUMMY_SUSTO").then("CONVERSA_NEGOCIANTE_15"),
        line("CONVERSA_NEGOCIANTE_15", "NEGOCIOS", TheMasksAreYours).poses("Abrigo").then("CONVERSA_NEGOCIANTE_16"),
        line("CONVERSA_NEGOCIANTE_16", "MAIN", APleasureDoingBusiness).aside(-50, 0).ends());
}
