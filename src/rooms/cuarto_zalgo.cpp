/*
 * Plays the meeting with Zalgo, from the greeting to the singer's rescue. The arrival script runs
 * the conversation, whose flag CONTESTO_ZALGO decides what follows. A wrong name leads straight to
 * defeat, while the right one starts the gloating script beside the arrival and opens the time for
 * the holy water. Using the water ends the gloating and leads to victory; otherwise GANO_ZALGO
 * closes that chance and defeat follows. Both defeats share one restart, and ZALGO_PREGUNTO
 * shortens the next greeting.
 */
#include "rooms/texts/cuarto_zalgo.h"
#include "rooms/texts/zalgo.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The burning opera. Zalgo asks for his second name, which the winner knows. Even if the hero says it, Zalgo locks
// him in with the singer; but while Zalgo gloats, the hero can throw holy water at him.

void CuartoZalgo(RoomScript& room) {
    // With DIJO_NOMBRE set, the conversation offers the right name, so a game begun here can be
    // won.
    room.newGame()
        .start(
            setFlag("DIJO_NOMBRE"),
            queue("DELAY_INTRO", "DELAY_CUARTO_ZALGO", "DELAY_CUARTO_ZALGO_INTRO"));

    // Everything is as before, and the hero is in front of the opera.
    const auto startsAgain = [](Script& script, std::initializer_list<BranchCase> cards) -> Script& {
        // Defeat hangs on MSJ_IVY, so a script passed in here must have a step of that name.
        // Zalgo's alpha goes back to 100 because both scripts fade him out before it, and the hero
        // is shown because the attack hid him. ZALGO_PREGUNTO sends the next arrival to the short
        // greeting. The script is returned so that each caller can add its own steps after
        // REINICIA_JUEGO.
        return script.defeat("MSJ_IVY", cards,
            setFlag("ZALGO_PREGUNTO"),
            pose("JAULA_ZALGO_GSTOP_NORMAL", "JAULA_ZALGO", "Normal"),
            poseClip("GSTOP_JAULA_IVVY_NORMAL", "mcJaulaIvvy", "Normal"),
            pose("ZALGO_GSTOP_NORMAL", "ZALGO", "Normal"),
            task("ENCIENDE_ZALGO", "ITEM", "ALPHA", 100).with(&Task::ItemName, "ZALGO"),
            show("CURRENT_CHARACTER"),
            enter("CUARTO_LINK", "mcGuiaStart").facing("RIGHT"));
    };

    Script arrival = room.queued("DELAY_CUARTO_ZALGO_INTRO");
    // A beaten Zalgo is tested first, so a later visit leads to NADA and the hero just stands at
    // the arrow. The two moves to mcGuiaStart differ only in name, and the name is what selects
    // the greeting. Each greeting step is done when the conversation reaches a line that ends it.
    // CONTESTO_ZALGO then selects the singer's cage and the gloating, or else Zalgo's own cage. In
    // the latter case he speaks again from OPC_ZALGO_1_3, fades, and the singer's welcome brings
    // the defeat.
    arrival.start(
            enter("CUARTO_ZALGO", "mcFlechaIzquierda.mcTarget").facing("RIGHT"),
            decide("DECIDE_DERROTO_ZALGO")
                .when("HAVE@DERROTO_ZALGO", "NADA")
                .when("HAVE@ZALGO_PREGUNTO", "MUEVE_DA_CAPO")
                .otherwise("MUEVE_CURRENT_CHARACTER_START"))
        .named(
            put("MUEVE_CURRENT_CHARACTER_START", "CURRENT_CHARACTER", "mcGuiaStart"),
            put("MUEVE_DA_CAPO", "CURRENT_CHARACTER", "mcGuiaStart"))
        .after("MUEVE_CURRENT_CHARACTER_START", nothing("DUMMY_2").wait(12))
        .after("DUMMY_2", converse("SALUDO_ZALGO_1", "SALUDO_ZALGO_1").wait(5))
        // For a hero who has heard the first acts. It branches off this early for the sake of old games that were saved
        // during the greeting.
        .after("MUEVE_DA_CAPO", nothing("ESPERA_DA_CAPO").wait(12))
        .after("ESPERA_DA_CAPO", converse("DA_CAPO_ZALGO", "DA_CAPO_ZALGO").wait(5))
        .afterAny({"SALUDO_ZALGO_1", "DA_CAPO_ZALGO"}, nothing("DUMMY_3"))
        .after("DUMMY_3",
            hide("CURRENT_CHARACTER"),
            play("ZALGO_GPLAY_ATACA", "ZALGO", "Ataca").wait(5))
        .after("ZALGO_GPLAY_ATACA",
            decide("DECIDE_GANA_ZALGO").when("HAVE@CONTESTO_ZALGO", "GPLAY_JAULA_IVVY_APARECE").otherwise("JAULA_ZALGO_GPLAY_APARECE"))
        .named(playClip("GPLAY_JAULA_IVVY_APARECE", "mcJaulaIvvy", "Aparece").wait(5))
        .after("GPLAY_JAULA_IVVY_APARECE", say("MSJ_WENDRALMAN", WeHadADeal).over("mcGuiaPanel").aside(50, 0).byHero())
        .after("MSJ_WENDRALMAN",
            allowOnly("MOUSE_DISABLED", "", "AGUA_BENDITA"),
            startBeside("FREE_FLOW_START_FREE_PANELES", "DELAY_CUARTO_ZALGO", "DELAY_CUARTO_ZALGO_FREE_PANELES"))
        .named(play("JAULA_ZALGO_GPLAY_APARECE", "JAULA_ZALGO", "Aparece").wait(5))
        .after("JAULA_ZALGO_GPLAY_APARECE", converse("OPC_ZALGO_1_3", "OPC_ZALGO_1_3").wait(5))
        .after("OPC_ZALGO_1_3",
            sound("START_LASER_DISSOLVE2", "laser_dissolve2"),
            fadeOut("APAGA_ZALGO", "ZALGO", 30).wait(5))
        .after("APAGA_ZALGO", poseClip("GSTOP_JAULA_IVVY_MIRA_ARRIBA", "mcJaulaIvvy", "MiraArriba").wait(5))
        .after("GSTOP_JAULA_IVVY_MIRA_ARRIBA",
            say("MSJ_IVY", LaLaWelcomeToTheClub).over("mcGuiaIvvy").aside(0, -40).with(&Speaking::PanelClickClose, false).wait(5));
    // There is one card for every case, since the holy water plays no part after a wrong name. The
    // ban is lifted after the restart, or the player would be stuck in front of the opera.
    // CONTESTO_ZALGO needs no clearing, because this path runs only when it isn't set.
    startsAgain(arrival, {{"ELSE", "Zalgo"}})
        .after("REINICIA_JUEGO", setFlag("HINT_PIERDE_ZALGO"))
        // Until Zalgo gloats, the hero can't use any item.
        .afterAny({"MUEVE_CURRENT_CHARACTER_START", "MUEVE_DA_CAPO"}, allowOnly("MOUSE_DISABLED_2"))
        .after("REINICIA_JUEGO", allowAll("MOUSE_ENABLED"));

    // Zalgo gloats. Until this ends, the holy water helps.
    Script gloats = room.queued("DELAY_CUARTO_ZALGO_FREE_PANELES");
    // The two lines are the time the player has. PanelClickClose is off for both, so a click does
    // not cut that time short. GANO_ZALGO is set before Zalgo fades, so water used during the fade
    // is already too late.
    gloats.start(nothing("DUMMY"))
        .after("DUMMY", say("MSJ_ZALGO", CurtainIvysComfortableCell).by("ZALGO").wider(240).with(&Speaking::PanelClickClose, false))
        .after("MSJ_ZALGO", say("MSJ_ZALGO_2", IntermissionAHundredYears).by("ZALGO").wider(140).with(&Speaking::PanelClickClose, false))
        .after("MSJ_ZALGO_2", setFlag("GANO_ZALGO"))
        .after("ADD_GANO_ZALGO",
            sound("START_LASER_DISSOLVE2", "laser_dissolve2"),
            fadeOut("APAGA_ZALGO", "ZALGO", 30).wait(7))
        .after("APAGA_ZALGO",
            say("MSJ_IVY", LaLaWelcomeToTheClub).over("mcGuiaIvvy").aside(0, -40).with(&Speaking::PanelClickClose, false).wait(5));
    // The card depends on whether the hero still has the holy water: Zalgo2 if he does, Zalgo3 if
    // not. Both flags must be cleared for the next try. With GANO_ZALGO left set the water would
    // do nothing, and with CONTESTO_ZALGO left set a wrong name would count as right.
    startsAgain(gloats, {{"ITEM_IN_INVENTORY@AGUA_BENDITA", "Zalgo2"}, {"ELSE", "Zalgo3"}})
        .after("REINICIA_JUEGO",
            clearFlag("GANO_ZALGO"),
            clearFlag("CONTESTO_ZALGO"),
            allowAll("MOUSE_ENABLED"));

    room.floor();
    room.hero();
    room.thing("AUX_PALCOS", "mcAuxPalcos").remark(TheBoxesAreFullOfCritics);
    room.thing("AUX_ARCO", "mcAuxArco").remark(TheFirstViolinPlayedWithFire);
    room.thing("AUX_HILO_ZALGO", "mcAuxHilo").remark(MoreThreadsThanBefore);
    room.thing("FUEGO_ZALGO", "mcFuegoZalgo").remark(TheFireKeepsTime);
    room.thing("JAULA_ZALGO", "mcJaulaZalgo").ignoresTaps();

    // After GANO_ZALGO the decision gives NADA, and the water is not lost. Before it, the gloating
    // is ended first, or it would go on to set GANO_ZALGO and bring the defeat in the middle of
    // the rescue. The hero has been hidden since Zalgo's attack, so he is shown and placed again
    // only when the singer's clip is gone. The arrow and the other taps come back last. Steps are
    // matched by their exact names, so MSJ_PANEl_FIN must be spelled alike in both places.
    room.thing("ZALGO", "mcZalgo")
        .ignoresTaps()
        .onUse("AGUA_BENDITA")
        .start(decide("DECIDE_GANO_ZALGO").when("HAVE@GANO_ZALGO", "NADA").otherwise("FREE_FLOW_END_FREE_PANELES"))
        .named(endBeside("FREE_FLOW_END_FREE_PANELES", "DELAY_CUARTO_ZALGO", "DELAY_CUARTO_ZALGO_FREE_PANELES"))
        .after("FREE_FLOW_END_FREE_PANELES",
            crossOut("SHOW_X_CUARTO_ZALGO", "CUARTO_ZALGO"),
            lose("AGUA_BENDITA"),
            playClip("GPLAY_JAULA_IVVY_HECHA_AGUA", "mcJaulaIvvy", "HechaAgua"))
        .after("GPLAY_JAULA_IVVY_HECHA_AGUA",
            say("MSJ_ZALGO", NoNoNo).by("ZALGO").wider(30).aside(-132, 0),  // his crown jumps
            pose("ZALGO_GSTOP_SOPRENDE", "ZALGO", "Soprende").wait(15))
        .after("ZALGO_GSTOP_SOPRENDE", play("ZALGO_GPLAY_DERRITE", "ZALGO", "Derrite").wait(7))
        .after("ZALGO_GPLAY_DERRITE", playClip("GPLAY_JAULA_IVVY_DESAPARECE_JAULA", "mcJaulaIvvy", "DesapareceJaula").wait(3))
        .after("GPLAY_JAULA_IVVY_DESAPARECE_JAULA", say("MSJ_WENDRALMAN", TheHolyWaterWorked).over("mcGuiaPanel").byHero())
        .after("MSJ_WENDRALMAN", playClip("GPLAY_JAULA_IVVY_VUELA", "mcJaulaIvvy", "Vuela").wait(5))
        .after("GPLAY_JAULA_IVVY_VUELA",
            setFlag("DERROTO_ZALGO"),
            setFlag("HINT_DERROTA_ZALGO"))
        .after("ADD_DERROTO_ZALGO", say("MSJ_PANEL1", WhatIsHappeningToHer).over("mcGuiaPanel").byHero())
        .after("MSJ_PANEL1", say("MSJ_PANEL", LaLaZalgoLuredMeHere).over("mcGuiaIvvy").wider(180).aside(0, -40))
        .after("MSJ_PANEL", say("MSJ_PANEL_2", AtLeastSomebodyGetsOut).over("mcGuiaPanel").byHero())
        .after("MSJ_PANEL_2", say("MSJ_PANEL_6", LaLaGoodbye).over("mcGuiaIvvy").wider(80).aside(0, -40))
        .after("MSJ_PANEL_6", playClip("GPLAY_JAULA_IVVY_VUELA2", "mcJaulaIvvy", "Vuela2").wait(5))
        .after("GPLAY_JAULA_IVVY_VUELA2",
            hideClip("OCULTA_JAULA_IVVY", "mcJaulaIvvy"),
            show("CURRENT_CHARACTER"),
            put("MUEVE_CURRENT_CHARACTER_START_FIN", "CURRENT_CHARACTER", "mcGuiaStartFin"),
            face("ORIENTA_LEFT", "LEFT"))
        .after("ORIENTA_LEFT", say("MSJ_PANEl_FIN", OnWithTheNotes))
        .after("MSJ_PANEl_FIN",
            show("FLECHA_IZQUIERDA_CUARTO_ZALGO"),
            allowAll("MOUSE_ENABLED"));

    // Nothing here asks whether Zalgo is beaten. The page relies on the arrival to keep taps away
    // until the rescue ends with allowAll.
    room.thing("NOTA_ZALGO", "mcNotaZalgo")
        .onTap()
        .start(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", pose("AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
        .noteFound("AGACHA_PERFIL", "NOTA_ZALGO", face("CHAR_RIGHT", "RIGHT"));

    // Leads to the same room as a defeat, but the hero stands at that room's arrow and not at its
    // start mark.
    room.exit("IZQUIERDA",
        enter("CUARTO_LINK", "mcFlechaDerecha.mcTarget").facing("LEFT"));

    // The arrow is hidden until Zalgo is beaten, so there is no way out during the meeting. Its
    // target still serves as the place where the hero arrives.
    room.hideAtFirst({"mcFlechaIzquierda", "mcGuiaStart", "mcGuiaIvvy", "mcGuiaPanel", "mcGuiaStartFin"});
    room.frontToBack("RULE_FUEGO_ZALGO", {"FLECHA_IZQUIERDA_CUARTO_ZALGO", "NOTA_ZALGO", "JAULA_ZALGO", "ZALGO", "FUEGO_ZALGO"});

    // The conversation is entered at three lines: SALUDO_ZALGO_1, DA_CAPO_ZALGO and, after the
    // cage has appeared, OPC_ZALGO_1_3. That is why OPC_ZALGO_1_2 ends it and doesn't lead on.
    // Three options show at a time: without DIJO_NOMBRE all three are wrong, and with it the third
    // gives way to the right name. That name runs through OPC_ZALGO_4 to OPC_ZALGO_4_4, which sets
    // CONTESTO_ZALGO on the closing line, in time for the arrival's decision.
    room.conversation(
        line("SALUDO_ZALGO_1", "ZALGO", OvertureGoodEvening).then("SALUDO_ZALGO_2"),
        line("SALUDO_ZALGO_2", "MAIN", Zalgo).then("SALUDO_ZALGO_3").heroLooks("Asusta"),
        line("SALUDO_ZALGO_3", "ZALGO", ActOneTheOrder).then("SALUDO_ZALGO_4").wider(200),
        line("SALUDO_ZALGO_4", "ZALGO", ActTwoASmallChance).then("SALUDO_ZALGO_5").wider(80),
        line("SALUDO_ZALGO_5", "MAIN", ExplainWithoutSinging).then("SALUDO_ZALGO_6"),
        line("SALUDO_ZALGO_6", "ZALGO", ActThreeTheBargain).then("SALUDO_ZALGO_7").wider(240),
        line("SALUDO_ZALGO_7", "MAIN", IAcceptWhatIsTheRiddle).then("SALUDO_ZALGO_8"),
        line("SALUDO_ZALGO_8", "ZALGO", AriaMySecondName).then("DECISION_ZALGO_1").sets("PREGUNTO_NOMBRE"),
        line("DA_CAPO_ZALGO", "ZALGO", DaCapoMySecondName).then("DECISION_ZALGO_1"),
        choice("DECISION_ZALGO_1")
            .option(ACommonName, "OPC_ZALGO_1")
            .option(AnOldName, "OPC_ZALGO_1")
            .option(AnotherOldName, "OPC_ZALGO_1", "DONTHAVE@DIJO_NOMBRE")
            .option(ZalgosSecondName, "OPC_ZALGO_4", "HAVE@DIJO_NOMBRE"),

        repeatChoice("OPC_ZALGO_1").then("OPC_ZALGO_1_2"),
        line("OPC_ZALGO_1_2", "ZALGO", WrongNote).ends(),
        line("OPC_ZALGO_1_3", "ZALGO", EncoreYouWillGetUsedToIt).then("OPC_ZALGO_1_4").wider(180),
        line("OPC_ZALGO_1_4", "ZALGO", IntermissionAHundredYears).wider(140).ends(),

        repeatChoice("OPC_ZALGO_4").then("OPC_ZALGO_4_2"),
        line("OPC_ZALGO_4_2", "ZALGO", SilenceInTheHouse).then("OPC_ZALGO_4_3").wider(140),
        line("OPC_ZALGO_4_3", "MAIN", ItWasEasy).then("OPC_ZALGO_4_4").sets("HINT_DA_NOMBRE"),
        line("OPC_ZALGO_4_4", "ZALGO", GrandFinaleAMonsterOfMyWord).wider(60).sets("CONTESTO_ZALGO").ends());
}
