/*
 * Builds the room's script: it names the things and links taps and used items to chains of steps,
 * which run later, when something starts them. A tap on the bunny plays the booth and hands over
 * to the wheel through StartGame. The outcome comes back in two ways: as the queued script that
 * ends in a defeat, or as a flag that lets the tub give up the scissors. The scissors then turn
 * the hanging bunny into the item CONEJO_INV. RUEDA_ANTIHORARIA picks the picture of the defeat
 * and whether the hero speaks after it.
 */
#include "rooms/texts/cuarto_circo.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The circus on the lake bed. Pulling the bunny in the booth turns the big wheel by one tub: src/clips/cuarto_circo.cpp.
// Turned the right way, the wheel brings down the scissors that cut the bunny loose. Turned the wrong way, it brings
// down the cannon.

void CuartoCirco(RoomScript& room) {
    // Near the wheel people are half as large as in front.
    room.with(&Scene::PerspectivePercent, 50).with(&Scene::RuleSorting, true);

    // The scissors are not in this list, so they must be won from the tub. RUEDA_ANTIHORARIA is
    // held from the start: a defeat before anything clears it shows Circo2 and then takes NADA,
    // while without the flag it shows Circo and the hero speaks.
    room.newGame()
        .start(
            setFlag("RUEDA_ANTIHORARIA"),
            take("PALETA"),
            take("PINCEL"),
            take("BOMBA_INV"),
            take("FOSFORO"),
            take("CAJA_FOSFORO"),
            take("NOTAS_HOJA"));

    // The wheel starts this when the cannon comes down.
    room.queued("DELAY_CUARTO_CIRCO_LANZA_CANON")
        .start(
            hide("CURRENT_CHARACTER"),
            playClip("GPLAY_RUEDA_LANZA", "mcRueda.mcGraph.mcVagon3", "Lanza"))
        .after("GPLAY_RUEDA_LANZA", nothing("DUMMY_2").wait(30))
        .defeat("DUMMY_2", {{"HAVE@RUEDA_ANTIHORARIA", "Circo2"}, {"ELSE", "Circo"}},
            show("CURRENT_CHARACTER"),
            enter("CUARTO_CIRCO", "mcGuiaStart").facing("FRONT"),
            call("CALL_RESETGAME", "Main.Root.mcCuartoCirco.ResetGame"))
        .after("SCREEN_PERDISTE", decide("DECIDE_RUEDA_ANTIHORARIA").when("HAVE@RUEDA_ANTIHORARIA", "NADA").otherwise("MSJ_WENDRALMAN"))
        .named(say("MSJ_WENDRALMAN", TheDirectionIsDecidedElsewhere).facing("FRONT"));

    room.floor();
    room.hero();
    room.thing("AUX_CASETA", "mcAuxCaseta").remark(ABoatOnEnd);
    room.thing("AUX_BOTES", "mcAuxBotes").remark(TheLakeHasCheckedOut);
    room.thing("AUX_TAQUILLA", "mcAuxTaquilla").remark(TheTicketOfficeIsLyingDown);
    room.thing("AUX_HILO_CIRCO", "mcAuxHilo").remark(CorvaskListens);
    room.thing("RUEDA", "mcRueda").remark(TheLastGuestWantsToGetOff);
    room.thing("TIJERAS", "mcTijeras").description(APairOfScissors);
    room.thing("CONEJO_INV", "mcConejoInv").description(AStuffedBunny);
    room.thing("CASETA", "mcCaseta").ignoresTaps();

    // The tub with the scissors hangs low after two turns, and a little higher after three.
    room.thing("VAGON", "mcVagon")
        .with(&Item::FrontOwnerName, "RUEDA")
        .onTap()
        .start(decide("DECIDE_PUEDE_GANAR_OBJETO")
                   .when("HAVE@PUEDE_GANAR_OBJETO", "CAMINAR_TIJERA")
                   .when("HAVE@PUEDE_GANAR_OBJETO2", "CAMINAR_TIJERA2")
                   .otherwise("MSJ_WENDRALMAN"))
        .named(walkTo("CAMINAR_TIJERA", "mcGuiaTijera").facing("BACK"))
        .after("CAMINAR_TIJERA", pose("CHAR_GSTOP_EMPINA_ESPALDA", "CURRENT_CHARACTER", "EmpinaEspalda").wait(10))
        .after("CHAR_GSTOP_EMPINA_ESPALDA",
            hide("VAGON"),
            take("TIJERAS").heard(),
            face("ORIENTA_BACK", "BACK"),
            setFlag("HINT_AGARRA_TIJERAS"))
        .named(walkTo("CAMINAR_TIJERA2", "mcGuiaTijera2").facing("BACK"))
        .after("CAMINAR_TIJERA2", pose("CHAR_GSTOP_AGACHA_ESPALDA", "CURRENT_CHARACTER", "EstiraManoEspalda").wait(10))
        .after("CHAR_GSTOP_AGACHA_ESPALDA",
            hide("OCULTA_VAGON_2", "VAGON"),
            face("ORIENTA_BACK_2", "BACK"),
            take("GANA_TIJERAS_2", "TIJERAS").heard(),
            setFlag("ADD_HINT_AGARRA_TIJERAS_2", "HINT_AGARRA_TIJERAS"))
        .named(say("MSJ_WENDRALMAN", LetTheWheelComeDown));

    room.thing("CIRCO", "mcCirco").remark(SomebodyLaughsInThere);

    Thing bunny = room.thing("AUX_PELUCHE", "mcAuxPeluche");
    // StartGame and the hero's return both hang on CASETA_GPLAY_BAJA. If that step were renamed in
    // one place only, the hero would stay hidden and the taps blocked, with the wheel not started.
    bunny.onTap()
        .start(walkTo("CAMINAR_PELUCHE", "mcGuiaPeluche").facing("RIGHT"))
        // The player can do nothing until the wheel has stopped; its own code ends the block.
        .after("CAMINAR_PELUCHE",
            allowOnly("MOUSE_DISABLED"),
            hide("CURRENT_CHARACTER"),
            play("CASETA_GPLAY_BAJA", "CASETA", "Baja"))
        .after("CASETA_GPLAY_BAJA",
            pose("CASETA_GSTOP_NORMAL", "CASETA", "Normal"),
            face("ORIENTA_RIGHT", "RIGHT"),
            show("CURRENT_CHARACTER"),
            call("CALL_STARTGAME", "Main.Root.mcCuartoCirco.StartGame"));
    // No flag guards this, because the cut cannot be repeated: the scissors are lost on arrival
    // and the bunny is hidden afterwards.
    bunny.onUse("TIJERAS")
        .start(walkTo("CAMINAR_CORTAR", "mcGuiaCortar").facing("BACK"))
        .after("CAMINAR_CORTAR",
            lose("TIJERAS"),
            hide("CURRENT_CHARACTER"),
            play("CASETA_GPLAY_CORTA", "CASETA", "Corta").wait(6))
        .after("CASETA_GPLAY_CORTA",
            take("CONEJO_INV").heard(),
            hide("AUX_PELUCHE"),
            pose("CASETA_GSTOP_VACIO", "CASETA", "Vacio"),
            show("CURRENT_CHARACTER"),
            setFlag("HINT_CORTA_MUNECO"));
    for (const char* offer : {"COLITAS", "ANILLO_INV", "ANILLO_ORO"})
        bunny.onUse(offer).start(say("MSJ_WENDRALMAN", AStringCannotBeBribed));

    // The item keeps its name when it is filled; LLENO_JARRA tells full from empty when it is used
    // in cuarto_despues_pikachu.cpp.
    room.thing("JARRA_CHOCOLATE", "mcJarraChocolate").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", AnEmptyPitcher);

    // There is no enter here: the queued intro script of CUARTO_JACK has to bring the hero in.
    room.exit("ARRIBA",
        showOnMap("CUARTO_JACK"),
        queue("DELAY_INTRO", "DELAY_CUARTO_JACK", "DELAY_CUARTO_JACK_INTRO"));
    room.exit("IZQUIERDA",
        clearFlag("ACTIVA_ZOOM1"),
        enter("CUARTO_PREVIO_PIKACHU", "mcFlechaAbajo.mcTarget").facing("BACK"));

    // These five are only places to walk to or to arrive at. A new guide belongs in this list too,
    // or it would be seen in the room.
    room.hideAtFirst({"mcGuiaPeluche", "mcGuiaCortar", "mcGuiaStart", "mcGuiaTijera", "mcGuiaTijera2"});
    // An exit appears here under a longer name: exit IZQUIERDA is FLECHA_IZQUIERDA_CUARTO_CIRCO.
    // CASETA comes before VAGON and VAGON before RUEDA, so the tub passes behind the booth but in
    // front of the wheel.
    room.frontToBack("RULE_RUEDA",
        {"JARRA_CHOCOLATE", "CASETA", "VAGON", "RUEDA", "FLECHA_IZQUIERDA_CUARTO_CIRCO", "FLECHA_ARRIBA_CUARTO_CIRCO", "CIRCO"});
}
