/*
 * Scripts a talk that sends the hero off to another room and two queued scenes that bring him
 * back. A tap on DOCTOR_SILUETA opens the conversation, whose choices appear and vanish with the
 * flags its lines set. Only the offer to help sets HECHA_FORMULA, and the tap's script reads that
 * flag when the talk is over, to shrink him and move him to CUARTO_RATON. The rescue scene sets
 * HINT_LIBERA_RATON, which closes the talk from then on; the other scene sets nothing, so he can
 * offer again.
 */
#include "rooms/texts/cuarto_doctor.h"
#include "rooms/texts/menus.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The laboratory of a doctor whose mouse went into the wall and never came back. If the hero offers to look for it,
// the doctor shrinks him, and later restores his size; for the mouse he gives him both potions.

void CuartoDoctor(RoomScript& room) {
    // Neither item is used on anything in this room. The plug and the match are not given, since
    // they lie here to be picked up.
    room.newGame()
        .start(
            take("CONEJO_INV"),
            take("CASITA_MONOPOLIO"));

    // The hero comes back from the wall, with or without the mouse. The table's drawing shows him while he is small.
    room.queued("DELAY_CUARTO_DOCTOR_RESCATO")
        .start(
            enter("CUARTO_DOCTOR").wait(8),
            show("RATON"),
            hide("AUX_FRASCO"),
            hide("CURRENT_CHARACTER"),
            pose("DOCTOR_MESA_GSTOP_CONTENTO", "DOCTOR_MESA", "Contento"))
        .after("A_CUARTO_DOCTOR", say("MSJ_DOCTOR", YouBroughtHimBack).by("DOCTOR_MESA").aside(0, -10))
        .after("MSJ_DOCTOR", play("DOCTOR_MESA_GPLAY_CRECE2", "DOCTOR_MESA", "Crece2"))
        .after("DOCTOR_MESA_GPLAY_CRECE2",
            show("CURRENT_CHARACTER"),
            face("ORIENTA_RIGHT", "RIGHT"),
            put("MUEVE_CURRENT_CHARACTER_CONVERSAR", "CURRENT_CHARACTER", "mcGuiaConversar"),
            pose("DOCTOR_MESA_GSTOP_NORMAL2", "DOCTOR_MESA", "Normal2"),
            nothing("DUMMY_2").wait(6))
        .after("DUMMY_2", say("MSJ_DOCTOR_3", HowCanIThankYou).by("DOCTOR_MESA").aside(50, 0))
        .after("MSJ_DOCTOR_3", say("MSJ_WENDRALMAN", ThoseFormulasLookInteresting).aside(-22, 0))
        .after("MSJ_WENDRALMAN", say("MSJ_DOCTOR_2", TheFormulasAreYours).heroLooks("Alegre").by("DOCTOR_MESA").aside(50, 0))
        .after("MSJ_DOCTOR_2", say("MSJ_WENDRALMAN_2", IllReadTheLabelFirst).aside(-22, 0))
        .after("MSJ_WENDRALMAN_2",
            take("POCIMA"),
            take("POCIMA_AGRANDAR"),
            pose("DOCTOR_MESA_GSTOP_CONTENTO_FINAL", "DOCTOR_MESA", "ContentoFinal"),
            setFlag("HINT_LIBERA_RATON"))
        // He holds up the potion and reads its label.
        .after("MSJ_WENDRALMAN_2", face("ORIENTA_LEFT", "RIGHT"))
        .after("ORIENTA_LEFT",
            pose("TOMA_POCIMA", "CURRENT_CHARACTER", "TomaPerfil"),
            holdUp("EN_MANO_POCIMA", "POCIMA").wait(20))
        .after("EN_MANO_POCIMA", face("ORIENTA_RIGHT_2", "RIGHT"));
    // The same return without a reward: no item, no flag, and the mouse is not shown. As
    // HINT_LIBERA_RATON is still missing, a tap on the doctor starts the talk again, and
    // CONTO_RATON keeps the offer to help among the choices. The hero is put on mcGuiaConversar in
    // the step that shows him, so he appears where the talks take place.
    room.queued("DELAY_CUARTO_DOCTOR_NO_RESCATO")
        .start(
            enter("CUARTO_DOCTOR").wait(8),
            hide("CURRENT_CHARACTER"),
            pose("DOCTOR_MESA_GSTOP_CHICO", "DOCTOR_MESA", "Chico"))
        .after("A_CUARTO_DOCTOR", say("MSJ_DOCTOR", AtLeastYouTried).by("DOCTOR_MESA").aside(0, -10))
        .after("MSJ_DOCTOR", play("DOCTOR_MESA_GPLAY_CRECE", "DOCTOR_MESA", "Crece"))
        .after("DOCTOR_MESA_GPLAY_CRECE",
            pose("DOCTOR_MESA_GSTOP_NORMAL", "DOCTOR_MESA", "Normal"),
            show("CURRENT_CHARACTER"),
            face("ORIENTA_RIGHT", "RIGHT"),
            put("MUEVE_CURRENT_CHARACTER_CONVERSAR", "CURRENT_CHARACTER", "mcGuiaConversar"));

    room.floor();
    room.hero();
    Thing hole = room.thing("AUX_HUECO_RATON", "mcAuxHuecoRaton");
    for (const char* fox : {"COLITAS", "CONTROL_COLITAS"}) hole.onUse(fox).start(say("MSJ_PANEL", HeLikesHisMouseInOnePiece));
    // The first case needs both halves: the hero has offered his help and the mouse is not back.
    // After the rescue HINT_LIBERA_RATON is held, the case fails and he gives the general remark
    // again.
    hole.onTap()
        .start(decide("DECIDE_ESTUVO").when("HAVE@HINT_HABLA_DOCTOR;DONTHAVE@HINT_LIBERA_RATON", "MSJ_ESTUVO").otherwise("MSJ_WENDRALMAN"))
        .named(
            say("MSJ_ESTUVO", RoomyOnceTheDoctorMakesMeSmall).facing("FRONT"),
            say("MSJ_WENDRALMAN", SmallerThanMyRoom).facing("FRONT"));
    room.thing("AUX_BATAS", "mcAuxBatas").remark(ThePatientNeverGetsOne);
    room.thing("AUX_MEDIDAS", "mcAuxMedidas").remark(IAmStandingInTheMedicine);
    room.thing("AUX_SOMBRERO", "mcAuxSombrero").remark(SomebodysHatIsStillThere);
    room.thing("AUX_HILO_DOCTOR", "mcAuxHilo").remark(CorvaskListens);
    room.thing("MOUSE_MURO", "mcMouseMuro").with(&Item::AlwaysBackward, true).remark(ALikenessBurntIntoTheWall);
    room.thing("RATON", "mcRaton").remark(NowIMustLookTouched);
    // The doctor is split in two: DOCTOR_SILUETA takes the taps that start a talk, while
    // DOCTOR_MESA plays the pictures and speaks the lines.
    Thing doctor = room.thing("DOCTOR_SILUETA", "mcDoctorSilueta").description(AScientist);
    doctor.onUse("HAMSTER").start(say("MSJ_PANEL", HisSubjectIsMice).aside(-30, 0));
    // A talk can end in several ways, so HECHA_FORMULA has to tell the script whether the hero
    // offered to go. The step that clears it goes by the name DROP_HECHA_FORMULA, and the
    // shrinking waits for it, so a later talk about something else does not shrink him. In the
    // first talk only OPC_1 and OPC_2 are open besides leaving; once OPC_2 has set CONTO_RATON, it
    // gives way to OPC_4. From the second talk on, SALUDO_DOCTOR skips the greeting.
    doctor.onTap()
        .start(decide("DECIDE_HINT_LIBERA_RATON").when("HAVE@HINT_LIBERA_RATON", "MSJ_CONTENTO").otherwise("CAMINAR_CONVERSAR"))
        .named(
            say("MSJ_CONTENTO", TheyHaveALotToCalculate).aside(-30, 0),
            walkTo("CAMINAR_CONVERSAR", "mcGuiaConversar").facing("RIGHT"))
        .after("CAMINAR_CONVERSAR", converse("SALUDO_DOCTOR_1", "SALUDO_DOCTOR_1"))
        .after("SALUDO_DOCTOR_1", decide("DECIDE_HECHA_FORMULA").when("HAVE@HECHA_FORMULA", "DROP_HECHA_FORMULA").otherwise("NADA"))
        .named(clearFlag("HECHA_FORMULA"))
        .after("DROP_HECHA_FORMULA",
            hide("CURRENT_CHARACTER"),
            play("DOCTOR_MESA_GPLAY_REDUCE", "DOCTOR_MESA", "Reduce").wait(12))
        .after("DOCTOR_MESA_GPLAY_REDUCE", play("DOCTOR_MESA_GPLAY_CAMINA", "DOCTOR_MESA", "Camina").wait(5))
        .after("DOCTOR_MESA_GPLAY_CAMINA", pose("DOCTOR_MESA_GSTOP_PARADO_ENANO", "DOCTOR_MESA", "ParadoEnano").wait(7))
        .after("DOCTOR_MESA_GSTOP_PARADO_ENANO",
            showOnMap("CUARTO_RATON"),
            enter("CUARTO_RATON", "mcFlechaArriba.mcTarget").facing("FRONT"));
    room.thing("DOCTOR_MESA", "mcDoctorMesa").remark(EvenMiceGetABetterRoom);
    room.thing("AUX_FRASCO", "mcAuxFrasco").remark(ElsewhereItWouldBeTheMinibar);

    Thing match = room.thing("FOSFORO", "mcFosforo").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", AMatchstick);
    // This runs in the inventory bar, with the box used on the match, and a queued script of
    // CUARTO_JACK does the rest.
    match.onUse("CAJA_FOSFORO").startInBar(queue("DELAY_FOSFORO", "DELAY_CUARTO_JACK", "DELAY_CUARTO_JACK_FOSFORO"));
    // The plug is what cuarto_computadora.cpp needs to switch its computer on.
    room.thing("ENCHUFE", "mcEnchufe").pickUp("AGACHA_PERFIL", "AgachaPerfil", "LEFT", AComputerCable);

    // The hero arrives at the opposite arrow: going down here, he comes in by the upper arrow
    // there and faces the front.
    room.exit("ABAJO",
        enter("CUARTO_PREVIO_PIKACHU", "mcFlechaArriba.mcTarget").facing("FRONT"));
    // Unlike the way down, this exit has no enter; the queued intro has to bring him into
    // CUARTO_MOUSE.
    room.exit("DERECHA",
        showOnMap("CUARTO_MOUSE"),
        queue("DELAY_INTRO", "DELAY_CUARTO_MOUSE", "DELAY_CUARTO_MOUSE_INTRO"));

    // The mouse comes before DOCTOR_SILUETA and DOCTOR_MESA, so that it is seen in front of them
    // when the rescue shows it.
    room.frontToBack("RULE_RATON",
        {"FLECHA_ABAJO_CUARTO_DOCTOR", "ENCHUFE", "RATON", "DOCTOR_SILUETA", "AUX_FRASCO", "DOCTOR_MESA", "FLECHA_DERECHA_CUARTO_DOCTOR", "FOSFORO"});
    room.hideAtFirst({"mcGuiaConversar", "mcRaton", "mcGuiaStart2", "mcMouseMuro"});

    // One subject per talk. The doctor's offer stands until the mouse is back; after that he has no time.
    room.conversation(
        line("SALUDO_DOCTOR_1", "MAIN", GoodEveningHonourableSir).aside(-44, 0).then("SALUDO_DOCTOR_2").unless("SALUDO_DOCTOR", "DECISION_DOCTOR_1"),
        line("SALUDO_DOCTOR_2", "DOCTOR_MESA", ByMyCalculationsYouAreWendral).heroLooks("Enojado").then("DECISION_DOCTOR_1").sets("SALUDO_DOCTOR").aside(50, 0),
        choice("DECISION_DOCTOR_1")
            .option(HowDoYouKnowMe, "OPC_1", "DONTHAVE@CONTO_EXPERIMENTO")
            .option(WhatMakesYouSad, "OPC_2", "DONTHAVE@CONTO_RATON")
            .option(CanItBeUndone, "OPC_3", "HAVE@CONTO_EXPERIMENTO")
            .option(IWouldLikeToHelp, "OPC_4", "HAVE@CONTO_RATON")
            .leave(OtherRoomsToComplainAbout),

        repeatChoice("OPC_1").aside(-44, 0).then("OPC_1_1"),
        line("OPC_1_1", "DOCTOR_MESA", IMadeYouWhatYouAre).heroLooks("Asusta").then("OPC_1_2").aside(40, -2),
        line("OPC_1_2", "MAIN", SomethingHappenedToMe).aside(-44, 0).then("OPC_1_3"),
        line("OPC_1_3", "DOCTOR_MESA", ByMyCalculationsANewLife).then("OPC_1_4").aside(0, -20),
        line("OPC_1_4", "MAIN", WhatExperiment).aside(-44, 0).then("OPC_1_5"),
        line("OPC_1_5", "DOCTOR_MESA", ExperimentEightyFourB).heroLooks("Enojado").then("OPC_1_6").wider(60),
        line("OPC_1_6", "DOCTOR_MESA", WhereDidYouGetThatSuit).heroLooks("Alegre").then("OPC_1_7"),
        line("OPC_1_7", "MAIN", YouHaveChangedTheSubject).looks("Enojado").aside(-44, 0).sets("CONTO_EXPERIMENTO").ends(),

        repeatChoice("OPC_2").aside(-44, 0).then("OPC_2_1"),
        line("OPC_2_1", "DOCTOR_MESA", MyMouseWentIntoThatHole).wider(60).then("OPC_2_2"),
        line("OPC_2_2", "MAIN", MiceLikeToExplore).aside(-44, 0).then("OPC_2_3"),
        line("OPC_2_3", "DOCTOR_MESA", HeIsInTrouble).then("OPC_2_4"),
        line("OPC_2_4", "MAIN", MaybeHeIsPlayingOrNeedsMe).aside(-44, 0).sets("CONTO_RATON").ends(),

        repeatChoice("OPC_3").aside(-44, 0).then("OPC_3_1"),
        line("OPC_3_1", "DOCTOR_MESA", ItCannotBeUndone).wider(80).heroLooks("Enojado").then("OPC_3_2"),
        line("OPC_3_2", "MAIN", IllKeepWhatIsLeftOfMe).aside(-44, 0).ends(),

        repeatChoice("OPC_4").aside(-44, 0).then("OPC_4_1"),
        line("OPC_4_1", "DOCTOR_MESA", AVolunteerWasDue).heroLooks("Asusta").then("OPC_4_2"),
        line("OPC_4_2", "MAIN", ItSeemsToBeInTheScript).aside(-44, 0).then("OPC_4_3").sets("HINT_HABLA_DOCTOR"),
        line("OPC_4_3", "DOCTOR_MESA", IWillSprayYou).heroLooks("Asusta").sets("HECHA_FORMULA").ends().wider(110));
}
