/*
 * Registers everything that can happen in one room as scripts whose steps wait for each other by
 * name, while flags carry results from one script to the next. DELAY_CUARTO_PIKACHU_INTRO brings
 * the hero in and starts the clock; DELAY_CUARTO_PIKACHU_VENTANA shows the same room through the
 * hole. Pouring water sets TIRO_AGUA, the rod sets PUSO_PARARRAYO and the cable sets DEJO_CABLE,
 * and DELAY_ATRAPA_PIKACHU reads all three to choose between winning and losing. A loss takes back
 * the rod and the cable but leaves TIRO_AGUA set. Winning sets DERROTO_PIKACHU, which the ball,
 * the arrows and both ways in depend on.
 */
#include "rooms/texts/cuarto_pikachu.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"
#include "rooms/texts/cuarto_circo.h"

// Pikachoo.exe's house. When the hero comes in, he has five seconds to set up the lightning rod and connect it. Only if
// there is water on the floor does the current flow back to Pikachoo.exe; then he can be caught in the ball. The hero
// can also look in through a hole from the parcel office.

// Pours water through the hole onto the floor. From DUMMY_2 on, the pitcher is empty.
void pourWater(Script& script, const Name& after) {
    const char* hole = "Main.Root.mcCuartoPikachu.mcHuecoPikachu";
    // Two lines of steps start together: the clip, and a wait of 38 that ends with the puddle. The
    // steps are named DUMMY and DUMMY_2, so the calling script must not use these names for steps
    // of its own, but it can go on from DUMMY_2. TIRO_AGUA is left to the caller.
    script
        .after(after,
            playClip("GPLAY_HUECO_PIKACHU_DEJA_AGUA", hole, "DejaAgua").wait(7),
            nothing("DUMMY").wait(38))
        .after("DUMMY", showClip("MUESTRA_CHARCO_AGUA", "Main.Root.mcCuartoPikachu.mcCharcoAgua"))
        .after("GPLAY_HUECO_PIKACHU_DEJA_AGUA",
            poseClip("GSTOP_HUECO_PIKACHU_NORMAL", hole, "Normal"),
            nothing("DUMMY_2"))
        .after("DUMMY_2",
            changeLook("JARRA_CHOCOLATE_NORMAL", "JARRA_CHOCOLATE", "Normal"),
            describe("CAMBIA_INFO_JARRA_CHOCOLATE", "JARRA_CHOCOLATE", AnEmptyPitcher),
            clearFlag("LLENO_JARRA"));
}

// The steps are tied together by strings, which the compiler can't check. Helpers with a single
// name build the step's name from it: setFlag("X") is awaited as ADD_X, show("X") as MUESTRA_X,
// and enter("X") as A_X. Whoever renames a flag or a thing must also rename the steps that wait
// for it.
void CuartoPikachu(RoomScript& room) {
    // Once DERROTO_PIKACHU is set the decision ends in NADA, so a later visit starts no clock and
    // blocks nothing. Until then the hero is put beside the rod's place and the player is left
    // with the things in the bar. The frightened look stays until a SE_CALMA step, after a loss or
    // once the cable is in.
    room.queued("DELAY_CUARTO_PIKACHU_INTRO")
        .start(
            enter("CUARTO_PIKACHU", "mcFlechaIzquierda.mcTarget").facing("RIGHT"),
            showClip("MUESTRA_PIKACHU_MURO", "Main.Root.mcCuartoPrevioPikachu.mcPikachuMuro"),
            hide("AUX_TIRAR_AGUA"),  // in older saved games it may still show
            decide("DECIDE_DERROTO_PIKACHU").when("HAVE@DERROTO_PIKACHU", "NADA").otherwise("DUMMY_2"))
        .named(nothing("DUMMY_2"))
        .after("DUMMY_2",
            put("MUEVE_CURRENT_CHARACTER_HUECO", "CURRENT_CHARACTER", "mcPararrayosEsc.mcTarget"),
            setFlag("ACTIVA_TIMER_PIKACHU"),
            allowOnly("MOUSE_DISABLED", "", "ANY"),
            heroLooks("SE_ASUSTA", "Asusta"));

    // The same room, but without the hero and his exits. The pitcher is allowed at first;
    // MOUSE_DISABLED_2 then repeats the list without it if Pikachoo.exe is beaten, or if the water
    // is poured and the pitcher empty. If it has been filled again after pouring, it stays
    // allowed, and the hero answers that the floor is wet enough.
    room.queued("DELAY_CUARTO_PIKACHU_VENTANA")
        .start(
            enter("CUARTO_PIKACHU"),
            showClip("MUESTRA_PIKACHU_MURO", "Main.Root.mcCuartoPrevioPikachu.mcPikachuMuro"),
            showOnMap("CUARTO_PIKACHU"),
            poseClip("GSTOP_AGUJERO_CARA", "mcHuecoPikachu", "Cara"),
            show("AUX_TIRAR_AGUA"),
            hide("CURRENT_CHARACTER"),
            hide("FLECHA_ABAJO_CUARTO_PIKACHU"),
            hide("FLECHA_IZQUIERDA_CUARTO_PIKACHU"),
            show("FLECHA_VOLVER_CUARTO_PIKACHU"),
            allowOnly("MOUSE_DISABLED", "FLECHA_VOLVER_CUARTO_PIKACHU;AUX_TIRAR_AGUA;PIKACHU;PINCEL", "JARRA_CHOCOLATE"),
            decide("DECIDE_DERROTO_PIKACHU")
                .when("HAVE@DERROTO_PIKACHU", "MOUSE_DISABLED_2")
                .when("HAVE@TIRO_AGUA;DONTHAVE@LLENO_JARRA", "MOUSE_DISABLED_2")
                .otherwise("NADA"))
        .named(allowOnly("MOUSE_DISABLED_2", "FLECHA_VOLVER_CUARTO_PIKACHU;AUX_TIRAR_AGUA;PIKACHU;PINCEL"))
        // With Pikachoo.exe gone, the player wants to climb through.
        .after("MUESTRA_AUX_TIRAR_AGUA", decide("DECIDE_PASO").when("HAVE@DERROTO_PIKACHU", "MSJ_PANEL").otherwise("NADA"))
        .named(say("MSJ_PANEL", OnlyMyHeadFits).by("AUX_TIRAR_AGUA").byHero());

    // With cable and water, DUMMY_6 leads to victory. With the rod but no water, or no cable,
    // DUMMY_4 plays the discharge and runs on into DUMMY_2, the defeat; without the rod it starts
    // at DUMMY_2. The cable also needs the rod, so both flags can be set, and the cable's case
    // must stand first: rod and cable on a dry floor give Pikachu3, not Pikachu2.
    // DECIDE_FALTA_CABLE reads the flags that DUMMY_5 and DUMMY_7 clear, so keep it before the
    // other two decisions. The closing remarks wait for both their branch and the defeat screen.
    room.chase("PIKACHU", 5);
    // The hero's time is up, or the cable is in place.
    room.queued("DELAY_ATRAPA_PIKACHU")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            decide("DECIDE_TIRO_AGUA")
                .when("HAVE@DEJO_CABLE;HAVE@TIRO_AGUA", "DUMMY_6")
                .when("HAVE@DEJO_CABLE;DONTHAVE@TIRO_AGUA", "DUMMY_4")
                .when("HAVE@PUSO_PARARRAYO", "DUMMY_4")
                .otherwise("DUMMY_2"))
        .named(nothing("DUMMY_6"))
        .after("DUMMY_6", play("PIKACHU_GPLAY_PIERDE", "PIKACHU", "Pierde"))
        .after("PIKACHU_GPLAY_PIERDE", play("PIKACHU_GPLAY_PIERDE2", "PIKACHU", "Pierde2").wait(6))
        .after("PIKACHU_GPLAY_PIERDE2",
            setFlag("DERROTO_PIKACHU"),
            setFlag("HINT_DERROTA_PIKACHU"),
            crossOut("SHOW_X_CUARTO_PIKACHU", "CUARTO_PIKACHU"),
            hideClip("OCULTA_CORRIENTE", "Main.Root.mcCuartoDespuesPikachu.mcCorriente"),
            show("FLECHA_IZQUIERDA_CUARTO_PIKACHU"),
            show("FLECHA_ABAJO_CUARTO_PIKACHU"),
            allowAll("MOUSE_ENABLED_2"),
            nothing("DUMMY_ANUNCIO"))
        .advert()
        // If the lightning rod stands, there is a discharge first.
        .named(nothing("DUMMY_4"))
        .after("DUMMY_4", play("PIKACHU_GPLAY_ELEKTROCUTA2", "PIKACHU", "Elektrocuta2"))
        .after("PIKACHU_GPLAY_ELEKTROCUTA2", pose("PIKACHU_GSTOP_NORMAL_2", "PIKACHU", "Normal").wait(10))
        .after("PIKACHU_GSTOP_NORMAL_2", nothing("DUMMY_2"))
        .after("DUMMY_2",
            hide("CURRENT_CHARACTER"),
            play("PIKACHU_GPLAY_ELEKTROCUTA1", "PIKACHU", "Elektrocuta1").wait(25))
        .after("PIKACHU_GPLAY_ELEKTROCUTA1", nothing("DUMMY_3"))
        .defeat("DUMMY_3", {{"HAVE@DEJO_CABLE", "Pikachu3"}, {"HAVE@PUSO_PARARRAYO", "Pikachu2"}, {"ELSE", "Pikachu"}},
            pose("PIKACHU_GSTOP_NORMAL", "PIKACHU", "Normal"),
            hide("PARARRAYOS_ESC"),
            enter("CUARTO_PREVIO_PIKACHU", "mcGuiaStart").facing("FRONT"),
            allowAll("MOUSE_ENABLED"),
            decide("DECIDE_FALTA_CABLE").when("HAVE@PUSO_PARARRAYO;DONTHAVE@DEJO_CABLE", "DUMMY_8").otherwise("NADA"),
            decide("DECIDE_PUSO_PARARRAYO").when("HAVE@PUSO_PARARRAYO", "DUMMY_5").otherwise("NADA"),
            decide("DECIDE_DEJO_CABLE").when("HAVE@DEJO_CABLE", "DUMMY_7").otherwise("NADA"),
            heroLooks("SE_CALMA", "Normal"))
        .named(nothing("DUMMY_5"))
        .after("DUMMY_5",
            clearFlag("PUSO_PARARRAYO"),
            take("PARARRAYOS"))
        .named(nothing("DUMMY_7"))
        .after("DUMMY_7",
            take("CABLE"),
            clearFlag("DEJO_CABLE"))
        .named(nothing("DUMMY_8"))
        .afterAll({"DUMMY_8", "SCREEN_PERDISTE"}, say("MSJ_WENDRALMAN", IWasACable).facing("FRONT"))
        .afterAll({"DUMMY_7", "SCREEN_PERDISTE"}, say("MSJ_PISO_SECO", IHaveFeetToo).facing("FRONT"));

    // The hero says this beside everything else: the clock is running, and the player must be able to act.
    room.queued("DELAY_CUARTO_PIKACHU_CHARCO")
        .start(decide("DECIDE_TIRO_AGUA").when("HAVE@TIRO_AGUA", "MSJ_MOJADO").otherwise("MSJ_WENDRALMAN"))
        .named(
            say("MSJ_MOJADO", ThatsWetEnough),
            say("MSJ_WENDRALMAN", WaterWithMeOnTheDrySide));

    room.floor();
    room.hero();
    room.thing("AUX_SOMBRAS", "mcAuxSombras").remark(TheyLeftInAFlash);
    room.thing("AUX_CANASTA_PIKACHU", "mcAuxCanasta").remark(HeSleepsBetterThanI);
    room.thing("AUX_HUECO_PIKACHU", "mcAuxHuecoPikachu").remark(ExpressDelivery);
    room.thing("AUX_HILO_PIKACHU", "mcAuxHilo").remark(CorvaskListens);

    // Connecting the cable stops the clock, whatever happens then.
    const auto connectCable = [](Script& script) {
        // The script passed in must contain the step ADD_DESACTIVA_TIMER_PIKACHU, or nothing here
        // ever starts. DEJO_CABLE is set before DELAY_ATRAPA_PIKACHU is queued, because that
        // script, which also runs when the time is up, decides by this flag. The hero is hidden
        // while the DejaCable clip plays and comes back when it ends.
        script
            .after("ADD_DESACTIVA_TIMER_PIKACHU",
                setFlag("DEJO_CABLE"),
                lose("CABLE"),
                nothing("DUMMY"))
            .after("DUMMY",
                hide("CURRENT_CHARACTER"),
                play("PIKACHU_GPLAY_DEJA_CABLE", "PIKACHU", "DejaCable"))
            .after("PIKACHU_GPLAY_DEJA_CABLE",
                show("CURRENT_CHARACTER"),
                face("ORIENTA_RIGHT", "RIGHT"),
                pose("PIKACHU_GSTOP_NORMAL", "PIKACHU", "Normal"),
                pose("PARARRAYOS_ESC_GSTOP_CABLE", "PARARRAYOS_ESC", "Cable").wait(5))
            .after("PARARRAYOS_ESC_GSTOP_CABLE", queue("DELAY_ATRAPA_PIKACHU", "DELAY_CUARTO_PIKACHU", "DELAY_ATRAPA_PIKACHU"))
            .after("DUMMY", heroLooks("SE_CALMA", "Normal"));
    };

    // The rod is hidden until it has been put up and is hidden again after a defeat, so using the
    // cable on it needs no test of PUSO_PARARRAYO.
    Thing rod = room.thing("PARARRAYOS_ESC", "mcPararrayosEsc").ignoresTaps();
    Script toTheRod = rod.onUse("CABLE");
    toTheRod.start(setFlag("DESACTIVA_TIMER_PIKACHU"));
    connectCable(toTheRod);
    // A wrong cable costs only time: the hero keeps it, and the clock runs on.
    for (const char* wrong : {"CABLE2", "ENCHUFE"}) rod.onUse(wrong).start(say("MSJ_WENDRALMAN", ThisCableWontDo));

    // The clip of AUX_TIRAR_AGUA doubles as the sign that the player is looking through the hole.
    // Each way out of that view must therefore hide it, and the intro does so too; otherwise taps
    // inside the room would get the answers meant for the hole.
    const char* looksIn = "MOVIE_IS_VISIBLE@Main.Root.mcCuartoPikachu.mcAuxTirarAgua";  // through the hole
    Thing pikachoo = room.thing("PIKACHU", "mcPikachu");
    pikachoo.onTap()
        .start(decide("DECIDE_HUECO").when(looksIn, "MSJ_PANEL").otherwise("MIRA"))
        .named(
            say("MSJ_PANEL", TheWallSuitsHim).by("AUX_TIRAR_AGUA").byHero(),
            lookAt("MIRA", "PIKACHU").wait(10))
        .after("MIRA", say("MSJ_WENDRALMAN", NowHeCouldBePocketed).facing("FRONT"));
    // POKEBOLA_PIKACHU is what Ash's script tests later to tell a full ball from an empty one. The
    // new look and description only show the player the same thing.
    pikachoo.onUse("POKEBOLA")
        .start(decide("DECIDE_DERROTO_PIKACHU").when("HAVE@DERROTO_PIKACHU", "CAMINAR").otherwise("MSJ_WENDRALMAN"))
        .named(
            say("MSJ_WENDRALMAN", FirstHeMustBeSwitchedOff),
            walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR",
            hide("CURRENT_CHARACTER"),
            play("PIKACHU_GPLAY_ATRAPA", "PIKACHU", "Atrapa").wait(6))
        .after("PIKACHU_GPLAY_ATRAPA",
            setFlag("POKEBOLA_PIKACHU"),
            setFlag("HINT_ATRAPA_PIKACHU"),
            changeLook("POKEBOLA_ATRAPO", "POKEBOLA", "Atrapo"),
            describe("CAMBIA_INFO_POKEBOLA", "POKEBOLA", AFullCaptureBall),
            show("CURRENT_CHARACTER"),
            hide("PIKACHU"));

    Thing spot = room.thing("AUX_PARARRAYO", "mcAuxPararrayo").ignoresTaps();
    // At the hole, both targets pass the pitcher on to the script of AUX_TIRAR_AGUA, so the
    // pouring is written once. Inside, with a full pitcher and Pikachoo.exe unbeaten, CALLA first
    // ends the remark that may still be running and CONTESTA then starts it afresh, so trying
    // again and again doesn't pile up remarks.
    for (Thing* wet : {&pikachoo, &spot})
        wet->onUse("JARRA_CHOCOLATE")
            .start(decide("DECIDE_LLENO_JARRA")
                       .when(looksIn, "VIERTE")
                       .when("HAVE@LLENO_JARRA;DONTHAVE@DERROTO_PIKACHU", "CALLA")
                       .otherwise("NADA"))
            .named(
                queue("VIERTE", "AUX_TIRAR_AGUA", "JARRA_CHOCOLATE"),
                endBeside("CALLA", "DELAY_CUARTO_PIKACHU", "DELAY_CUARTO_PIKACHU_CHARCO"))
            .after("CALLA", startBeside("CONTESTA", "DELAY_CUARTO_PIKACHU", "DELAY_CUARTO_PIKACHU_CHARCO"));
    // Putting up the rod doesn't stop the clock; the cable must still follow. PUSO_PARARRAYO is
    // also what makes a defeat give the rod back.
    spot.onUse("PARARRAYOS")
        .start(
            lose("PARARRAYOS"),
            setFlag("PUSO_PARARRAYO"),
            setFlag("HINT_PONE_PARARRAYOS"),
            pose("CHAR_GSTOP_ESTIRA_MANO_PERFIL", "CURRENT_CHARACTER", "DaPerfil").wait(8))
        .after("CHAR_GSTOP_ESTIRA_MANO_PERFIL",
            face("ORIENTA_RIGHT", "RIGHT"),
            show("PARARRAYOS_ESC"),
            pose("PARARRAYOS_ESC_GSTOP_NORMAL", "PARARRAYOS_ESC", "Normal"))
        .after("DUMMY", holdUp("EN_MANO_PARARRAYOS", "PARARRAYOS"));
    Script toTheSpot = spot.onUse("CABLE");
    // Without the rod nothing happens: the cable stays in the bar and the clock goes on. With it,
    // the decision jumps to the step that setFlag names ADD_DESACTIVA_TIMER_PIKACHU, where
    // connectCable joins on.
    toTheSpot.start(decide("DECIDE_PUSO_PARARRAYO").when("HAVE@PUSO_PARARRAYO", "ADD_DESACTIVA_TIMER_PIKACHU").otherwise("NADA"))
        .named(setFlag("DESACTIVA_TIMER_PIKACHU"));
    connectCable(toTheSpot);

    Thing brush = room.thing("PINCEL", "mcPincel");
    brush.onTap()
        .start(decide("DECIDE_HUECO").when(looksIn, "MSJ_PANEL").otherwise("CAMINAR"))
        .named(
            say("MSJ_PANEL", MyArmsAreTooShort).by("AUX_TIRAR_AGUA").byHero(),
            walk("CAMINAR").facing("BACK"))
        .after("CAMINAR", pose("AGACHA_ESPALDA", "CURRENT_CHARACTER", "AgachaEspalda").wait(10))
        .after("AGACHA_ESPALDA",
            pose("TOMA_PINCEL", "CURRENT_CHARACTER", "TomaEspalda"),
            holdUp("EN_MANO_PINCEL", "PINCEL").wait(12))
        .after("EN_MANO_PINCEL",
            describe("CAMBIA_INFO_PINCEL", "PINCEL", APaintbrush),
            take("GANA_PINCEL", "PINCEL").heard(),
            face("CHAR_BACK", "FRONT"));
    // The palette answers the brush with the same queue, so it doesn't matter which of the two the
    // player uses on the other.
    brush.onUse("PALETA")
        .startInBar(queue("DELAY_PALETA", "DELAY_CUARTO_JACK", "DELAY_CUARTO_JACK_PALETA"));

    // The hero looks in through the hole.
    Thing view = room.thing("AUX_TIRAR_AGUA", "mcAuxTirarAgua");
    view.onTap().start(say("MSJ_PANEL", OnlyMyHeadFits).by("AUX_TIRAR_AGUA").byHero());
    Script pours = view.onUse("JARRA_CHOCOLATE");
    // TIRO_AGUA has to be asked first: the pitcher can be full again after the water was poured,
    // and would otherwise be emptied a second time.
    pours.start(decide("DECIDE_TIRO_AGUA")
                    .when("HAVE@TIRO_AGUA", "MSJ_PANEL_2")
                    .when("HAVE@LLENO_JARRA", "DUMMY_3")
                    .otherwise("MSJ_PANEL"))
        .named(
            say("MSJ_PANEL", ICouldOnlyPourContempt).by("AUX_TIRAR_AGUA").byHero(),
            nothing("DUMMY_3"),
            say("MSJ_PANEL_2", ThatsWetEnough).by("AUX_TIRAR_AGUA").byHero());
    pourWater(pours, "DUMMY_3");
    // These steps hang on DUMMY_2 from pourWater, so the water counts only when the pitcher is
    // empty. HINT_LLENA_JARRA2 makes sure that HINT_LLENA_JARRA is dropped just once. The hero
    // then leaves the hole by himself, and the limits on the mouse are lifted only when he has
    // arrived in the other room.
    pours
        .after("DUMMY_2",
            setFlag("TIRO_AGUA"),
            setFlag("HINT_ECHA_AGUA"),
            decide("DECIDE_HINT_LLENA_JARRA2").when("DONTHAVE@HINT_LLENA_JARRA2", "DUMMY_4").otherwise("NADA"))
        .named(nothing("DUMMY_4"))
        .after("DUMMY_4",
            clearFlag("HINT_LLENA_JARRA"),
            setFlag("HINT_LLENA_JARRA2"))
        .after("DUMMY_2",
            poseClip("GSTOP_HUECO_PIKACHU_NORMAL_2", "mcHuecoPikachu", "Normal"),
            hide("AUX_TIRAR_AGUA"),
            hide("FLECHA_VOLVER_CUARTO_PIKACHU"),
            enter("CUARTO_DESPUES_PIKACHU").facing("LEFT"))
        .after("A_CUARTO_DESPUES_PIKACHU", allowAll("MOUSE_ENABLED"));

    room.exit("IZQUIERDA",
        enter("CUARTO_PREVIO_PIKACHU", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    // ACTIVA_ZOOM1 is set on the way down and cleared by the cave's exit up, so the two exits must
    // be changed together.
    room.exit("ABAJO",
        setFlag("ACTIVA_ZOOM1"),
        showOnMap("CUARTO_PREVIO_EYELESS"),
        goTo("A_CUARTO_PREVIO_EYELESS_2", "CUARTO_PREVIO_EYELESS", "mcFlechaArriba.mcTarget").facing("FRONT"));

    // Undoes what the view through the hole set up. The two exits come back only if Pikachoo.exe
    // is beaten; before that they have to stay hidden, as they are at the start.
    room.thing("FLECHA_VOLVER_CUARTO_PIKACHU", "mcFlechaVolver")
        .onTap()
        .start(
            hide("AUX_TIRAR_AGUA"),
            hide("FLECHA_VOLVER_CUARTO_PIKACHU"),
            poseClip("GSTOP_HUECO_PIKACHU_NORMAL", "mcHuecoPikachu", "Normal"),
            decide("DECIDE_DERROTO_PIKACHU").when("HAVE@DERROTO_PIKACHU", "DUMMY_2").otherwise("NADA"))
        .named(nothing("DUMMY_2"))
        .after("DUMMY_2",
            show("FLECHA_IZQUIERDA_CUARTO_PIKACHU"),
            show("FLECHA_ABAJO_CUARTO_PIKACHU"))
        .after("DUMMY",
            goBack("A_ESCENA_PREVIA"),
            face("ORIENTA_LEFT", "LEFT"),
            allowAll("MOUSE_ENABLED"));

    // Each of these is shown by a script when its time comes: the exits by the victory, the puddle
    // by pourWater, the rod when it is put up, and the back arrow and the view by the window
    // script.
    room.hideAtFirst({"mcFlechaIzquierda", "mcCharcoAgua", "mcPararrayosEsc", "mcFlechaAbajo", "mcFlechaVolver", "mcAuxTirarAgua"});
    room.frontToBack("RULE_FLECHA_IZQUIERDA_CUARTO_PIKACHU",
        {"FLECHA_ABAJO_CUARTO_PIKACHU", "PIKACHU", "PARARRAYOS_ESC", "FLECHA_IZQUIERDA_CUARTO_PIKACHU", "FLECHA_VOLVER_CUARTO_PIKACHU", "PINCEL"});
}
