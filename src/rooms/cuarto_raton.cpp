/*
 * Builds the room and its one puzzle: the toy house has to stand at the trap before the spoon can
 * lift it. The flag DEJO_CASITA joins the two halves. Setting down CASITA_MONOPOLIO sets it, and
 * the spoon, used on the trap or on the house, then queues DELAY_CUARTO_RATON_CUCHARA. That scene
 * spends the spoon, frees the mouse, sends it and then the hero out, and ends by queueing the
 * doctor's room. Steps find each other by task name, and a helper given no name makes one, as
 * hide("RATON_ATRAPADO") makes OCULTA_RATON_ATRAPADO, so renaming a step means changing its
 * followers too.
 */
#include "rooms/texts/cuarto_raton.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// Inside the wall, where the doctor's mouse sits in a trap. The hero lifts it with a spoon, supported by a toy house.

void CuartoRaton(RoomScript& room) {
    // The puzzle uses up both items, the house when it is set down and the spoon in the rescue,
    // and no other step in this room hands them out.
    room.newGame()
        .start(
            take("CASITA_MONOPOLIO"),
            take("CUCHARA"));

    // The freed mouse's drawing shows the hero at work as well.
    room.queued("DELAY_CUARTO_RATON_CUCHARA")
        .start(nothing("DUMMY"))
        .after("DUMMY", walkTo("CAMINAR", "mcGuiaWalk").facing("RIGHT"))
        .after("CAMINAR",
            lose("CUCHARA"),
            hide("CURRENT_CHARACTER"),
            hide("CASITA_RATON"),
            hide("TRAMPA_RATON"),
            pose("RATON02_GSTOP_COLOCA_CUCHARA", "RATON02", "ColocaCuchara").wait(10))
        .after("RATON02_GSTOP_COLOCA_CUCHARA", play("RATON02_GPLAY_ABRE_TRAMPA", "RATON02", "AbreTrampa"))
        .after("RATON02_GPLAY_ABRE_TRAMPA",
            show("TRAMPA_RATON"),
            pose("TRAMPA_RATON_GSTOP_TRAMPA", "TRAMPA_RATON", "Trampa"),
            show("CURRENT_CHARACTER"),
            face("ORIENTA_RIGHT", "RIGHT"),
            pose("RATON02_GSTOP_PARADO", "RATON02", "Parado"),
            show("CASITA_RATON"),
            ignoreTaps("DESTROY_EVENTS", "TRAMPA_RATON"),
            hide("RATON_ATRAPADO"))
        .after("OCULTA_RATON_ATRAPADO",
            hide("FLECHA_ARRIBA_CUARTO_RATON"),
            keepBehind("ALWAYS_BACKWARD_RATON02", "RATON02"),
            pose("RATON02_GSTOP_CAMINA", "RATON02", "Camina"),
            slide("MUEVE_RATON02_WALK_RATON", "RATON02", "mcGuiaWalkRaton", 40))
        .after("MUEVE_RATON02_WALK_RATON",
            nothing("DUMMY_2").wait(5),
            slide("MUEVE_RATON02_WALK_RATON2", "RATON02", "mcGuiaWalkRaton2", 40))
        .after("DUMMY_2", show("PARED_RATON"))
        .after("MUEVE_RATON02_WALK_RATON2",
            pose("RATON02_GSTOP_PARADO_2", "RATON02", "Parado"),
            hide("RATON02"),
            nothing("DUMMY_3").wait(6))
        .after("DUMMY_3",
            hideClip("OCULTA_BLOCK_WALK", "mcBlockWalk"),
            walkTo("CAMINAR_WALK_WENDRALMAN2", "mcGuiaWalkWendralman2").facing("LEFT"))
        .after("CAMINAR_WALK_WENDRALMAN2",
            hide("OCULTA_CURRENT_CHARACTER_2", "CURRENT_CHARACTER"),
            nothing("DUMMY_4").wait(10))
        .after("DUMMY_4", queue("DELAY_RESCATO", "DELAY_CUARTO_DOCTOR", "DELAY_CUARTO_DOCTOR_RESCATO"))
        // The hero watches the mouse walk away.
        .after("OCULTA_RATON_ATRAPADO", nothing("DUMMY_5").wait(22))
        .after("DUMMY_5", face("ORIENTA_LEFT", "LEFT"));

    room.floor();
    room.hero();
    room.thing("AUX_SELLOS", "mcAuxSellos").remark(TheCatHangsUpsideDown);
    room.thing("AUX_ROPERO", "mcAuxRopero").remark(TheWardrobeIsACard);
    room.thing("AUX_REGALOS", "mcAuxRegalos").remark(WhoSentTheThirdPresent);
    room.thing("AUX_HILO_RATON", "mcAuxHilo").remark(CorvaskListens);
    room.thing("AUX_PASILLO_RATON", "mcAuxPasillo").remark(TheHostIsInATrap);
    Thing thimble = room.thing("AUX_DEDAL", "mcAuxDedal").remark(TheThimbleWobbles);
    thimble.onUse("CUCHARA").start(say("MSJ_PANEL", TheThimbleWobbles));

    Thing house = room.thing("CASITA_RATON", "mcCasitaRaton").ignoresTaps();
    // Without DEJO_CASITA the choice falls on NADA, a name that no task in this script bears, so
    // nothing follows. The same test on the trap ends in a spoken line instead.
    house.onUse("CUCHARA")
        .start(decide("DECIDE_DEJO_CASITA").when("HAVE@DEJO_CASITA", "DELAY_CUCHARA").otherwise("NADA"))
        .named(queue("DELAY_CUCHARA", "DELAY_CUARTO_RATON", "DELAY_CUARTO_RATON_CUCHARA"));

    room.thing("RATON_ATRAPADO", "mcRatonAtrapado")
        .description(AMouseInTrouble)
        .with(&Item::FrontOwnerName, "TRAMPA_RATON")  // it stays under the wire, wherever the hero stands
        .onTap()
        .start(task("MENU", "MENUSCENE")
                   .with(&OfferingVerbs::VerbUse, "AGARRAR")
                   .with(&OfferingVerbs::VerbLook, "MIRAR")
                   .with(&OfferingVerbs::VerbTalk, "HABLAR"))
        .named(
            say("MIRAR", ItIsTheDoctorsMouse).wider(40),
            say("HABLAR", IDoubtThatWeCanTalk),
            say("AGARRAR", PullingWontHelp).wider(30));

    room.thing("RATON02", "mcRaton02").ignoresTaps();

    Thing trap = room.thing("TRAMPA_RATON", "mcTrampaRaton");
    // Pulling by hand changes nothing for good. RATON02 plays Estira twice in place of the hidden
    // hero and trap, and both come back only after the second pull. The second play has its own
    // name because the restoring step hangs on it.
    trap.onTap()
        .start(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR",
            hide("CURRENT_CHARACTER"),
            hide("TRAMPA_RATON"),
            play("RATON02_GPLAY_ESTIRA", "RATON02", "Estira").wait(5))
        .after("RATON02_GPLAY_ESTIRA", play("RATON02_GPLAY_ESTIRA_2", "RATON02", "Estira").wait(5))
        .after("RATON02_GPLAY_ESTIRA_2",
            show("TRAMPA_RATON"),
            pose("RATON02_GSTOP_NORMAL", "RATON02", "Normal"),
            show("CURRENT_CHARACTER"));
    trap.onUse("CUCHARA")
        .start(decide("DECIDE_DEJO_CASITA").when("HAVE@DEJO_CASITA", "DELAY_CUCHARA").otherwise("MSJ_PANEL"))
        .named(
            queue("DELAY_CUCHARA", "DELAY_CUARTO_RATON", "DELAY_CUARTO_RATON_CUCHARA"),
            say("MSJ_PANEL", TheSpoonAloneWontDo));

    // The toy house belongs in front of the trap. Using it, or another support, on the trap itself has the same effect.
    Thing place = room.thing("AUX_CASA_RATON", "mcAuxCasaRaton").ignoresTaps();
    // Each target gets eight handlers: one for the house and seven refusals, for the table and six
    // blocks. In the house script two groups hang on CAMINAR, one that takes the item away and
    // bends the hero down, and one that holds it up in his hand. DEJO_CASITA is set only after the
    // bend.
    for (Thing* target : {&place, &trap}) {
        target->onUse("CASITA_MONOPOLIO")
            .start(walkToThing("CAMINAR", "CASITA_RATON").facing("RIGHT"))
            .after("CAMINAR",
                lose("CASITA_MONOPOLIO"),
                pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "DejaPerfil").wait(12))
            .after("CHAR_GSTOP_AGACHA_PERFIL",
                setFlag("DEJO_CASITA"),
                show("CASITA_RATON"),
                face("ORIENTA_RIGHT", "RIGHT"),
                setFlag("HINT_PONE_CASITA"))
            .after("CAMINAR", holdUp("EN_MANO_CASITA_MONOPOLIO", "CASITA_MONOPOLIO"));
        // Once the house stands, other supports are passed over in silence through NADA. Before
        // that, CUBO_INV3 used on the trap, for instance, reaches MSJ_PANEL and speaks the text
        // given as why.
        const auto refuse = [&](const char* support, const Text& why) {
            target->onUse(support)
                .start(decide("DECIDE_DEJO_CASITA").when("HAVE@DEJO_CASITA", "NADA").otherwise("MSJ_PANEL"))
                .named(say("MSJ_PANEL", why));
        };
        refuse("MESA", ATableIsTooHigh);
        for (const char* block : {"CUBO_INV1", "CUBO_INV2", "CUBO_INV3", "CUBO_INV4", "CUBO_INV5", "CUBO_INV6"})
            refuse(block, HerobrineCountsHisBlocks);
    }

    // The wall piece appears during the mouse's second slide, after a pause of 5. It stands before
    // RATON02 in the order below, so the mouse passes behind it.
    room.thing("PARED_RATON", "mcParedRaton").ignoresTaps();

    // This is the way out without the rescue. The rescue scene queues the RESCATO scene itself,
    // after hiding FLECHA_ARRIBA_CUARTO_RATON.
    room.exit("ARRIBA", queue("DELAY_NO_RESCATO", "DELAY_CUARTO_DOCTOR", "DELAY_CUARTO_DOCTOR_NO_RESCATO"));

    // The house and the wall piece are shown later by the scripts. The four guides only mark where
    // figures walk or slide to, and stay hidden.
    room.hideAtFirst({"mcCasitaRaton", "mcParedRaton", "mcGuiaWalk", "mcGuiaWalkRaton", "mcGuiaWalkRaton2", "mcGuiaWalkWendralman2"});
    room.frontToBack("RULE_TRAMPA_RATON",
        {"TRAMPA_RATON", "CASITA_RATON", "RATON_ATRAPADO", "FLECHA_ARRIBA_CUARTO_RATON", "PARED_RATON", "RATON02"});
}
