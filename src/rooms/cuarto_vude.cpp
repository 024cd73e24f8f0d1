/*
 * Runs the story around the final fight as four queued scripts. The intro ends by showing the
 * start button, and the button calls the fight clip's Start. A lost fight leads to some advice, a
 * Reset and the button again, so the player can go round as often as needed. A won fight leads to
 * the fall of Vude, then to the farewell, which finishes the game. The fight hands over its result
 * in variables that must be set before these scripts are queued.
 */
#include "rooms/texts/cuarto_vude.h"

#include "engine/document.h"
#include "rooms/script.h"

// The forest of the notes, where Vude has waited. He greets the hero, vanishes, and hides behind one of six trees.
// The fight itself is in clips/cuarto_vude.cpp; once decided, it starts one of two friends here. If the hero wins it,
// the player has won the game.

static Step fadeOutClip(Name name, const char* movie) {
    // Fades a movie clip given by its path, where fadeOut takes a named thing. It goes from alpha
    // 100 to 0 in 10 frames and only makes the clip transparent, so the farewell still hides the
    // buttons and the hero's clip afterwards.
    return task(std::move(name), "MOVIE", "ALPHA_TWEEN")
        .with(&Task::MovieName, movie)
        .with(&ChangingClip::AlphaFrom, 100)
        .with(&ChangingClip::AlphaTo, 0)
        .with(&ChangingClip::TweenFrames, 10);
}

void CuartoVude(RoomScript& room) {
    // The intro hides the inventory again by itself, so it works without this start.
    room.newGame()
        .start(
            hideInventory("OCULTA_INVENTARIO"),
            queue("DELAY_CUARTO_VUDE_INTRO", "DELAY_CUARTO_VUDE", "DELAY_CUARTO_VUDE_INTRO"));

    // While Vude speaks his clip is in Habla, and he is put back to Normal for the hero's answer.
    // He is a clip and not a thing, so his lines are placed over the mark mcGuiaVude. In the last
    // step the clip mcWendral takes the place of the hero, who is hidden in the same step so that
    // he isn't seen twice. From then on only the start button accepts taps.
    room.queued("DELAY_CUARTO_VUDE_INTRO")
        .start(
            hideInventory("OCULTA_INVENTARIO"),
            enter("CUARTO_VUDE").facing("RIGHT"),
            walkTo("CAMINAR_WALK", "mcGuiaWalk").facing("RIGHT"))
        .after("CAMINAR_WALK",
            sound("START_CARTOON_SORPRENDE", "cartoon_sorprende"),
            say("MSJ_PANEL", VudeVanVude).looks("Asusta"))
        .after("MSJ_PANEL",
            poseClip("VUDE_HABLA", "mcVude", "Habla"),
            say("MSJ_VUDE", OneNilGoodEvening).over("mcGuiaVude"))
        .after("MSJ_VUDE",
            poseClip("VUDE_CALLA", "mcVude", "Normal"),
            say("MSJ_PANEL_2", IWonderedWhereYouWere))
        .after("MSJ_PANEL_2",
            poseClip("VUDE_HABLA_2", "mcVude", "Habla"),
            say("MSJ_VUDE_2", TwoNilTheBestComesLast).over("mcGuiaVude"))
        .after("MSJ_VUDE_2", say("MSJ_VUDE_3", ThreeNilNoHittingBeforeMe).over("mcGuiaVude").aside(8, 0))
        .after("MSJ_VUDE_3", playClip("GPLAY_VUDE_DESAPARECE", "mcVude", "Desaparece"))
        .after("GPLAY_VUDE_DESAPARECE", hideClip("OCULTA_VUDE", "mcVude").wait(10))
        .after("OCULTA_VUDE",
            allowOnly("MOUSE_DISABLED", "BOTON_EMPEZAR"),
            hide("CURRENT_CHARACTER"),
            showClip("MUESTRA_WENDRAL", "mcWendral"),
            showClip("MUESTRA_ENERGIAS", "mcEnergias"),
            show("BOTON_EMPEZAR"),
            bringForward("BRING_FORWARD_BOTON_EMPEZAR", "BOTON_EMPEZAR"),
            showClip("MUESTRA_RIGHT_BUTTON", "mcRightButton"),
            showClip("MUESTRA_LEFT_BUTTON", "mcLeftButton"),
            showClip("MUESTRA_ATTACK_BUTTON", "mcAttackButton"));

    // The empty step only gives a pause before Vude speaks. VUDE_CONSEJO then picks one remark:
    // CERCA gives COMENTA_CERCA, ESPALDA gives COMENTA_ESPALDA, and any other value gives
    // COMENTA_ESPERA. Only one of the three ever runs, so the next step must use afterAny;
    // afterAll would wait forever. Reset prepares the clip for another Start, and the button has
    // to be shown again because its own tap hid it.
    room.queued("DELAY_CUARTO_VUDE_PIERDE")
        .start(nothing("DUMMY").wait(20))
        .after("DUMMY", say("COMENTA_JAMAS", YouWillNeverBeatMe).over("mcGuiaPanelVude").with(&Speaking::PanelClickClose, false).wait(20))
        // He can't help giving away how to beat him. The fight has set this variable to what the hero lacked most.
        .after("COMENTA_JAMAS",
            decide("DECIDE_CONSEJO")
                .when("DYNVAR@VUDE_CONSEJO=CERCA", "COMENTA_CERCA")
                .when("DYNVAR@VUDE_CONSEJO=ESPALDA", "COMENTA_ESPALDA")
                .otherwise("COMENTA_ESPERA"))
        .named(
            say("COMENTA_CERCA", YourScarfIsScratchy).over("mcGuiaPanelVude"),
            say("COMENTA_ESPERA", KeepLettingMeHitFirst).over("mcGuiaPanelVude"),
            say("COMENTA_ESPALDA", IComeOutBehindYourBack).over("mcGuiaPanelVude"))
        .afterAny({"COMENTA_CERCA", "COMENTA_ESPERA", "COMENTA_ESPALDA"},
            call("CALL_RESET", "Main.Root.mcCuartoVude.Reset"),
            show("BOTON_EMPEZAR"),
            bringForward("BRING_FORWARD_BOTON_EMPEZAR", "BOTON_EMPEZAR"));

    // The fight has set these variables: behind which tree Vude was last hit, on which side of it, and how he falls.
    constexpr const char* beaten = "Main.Root.mcCuartoVude.<VUDE_ARBOL>.<VUDE_MOVIE>";
    // The names in angle brackets are filled in from the variables, so the fall and the fade reach
    // the same clip only if VUDE_ARBOL and VUDE_MOVIE stay unchanged in between. The five fades
    // start together and last equally long, so waiting for the attack button's fade covers them
    // all. The farewell is queued only after the sound has also ended and a pause has passed.
    room.queued("DELAY_CUARTO_VUDE_GANA_WENDRAL")
        .start(nothing("LUNCHER"))
        .after("LUNCHER", playClip("GPLAY_VUDE_MUERE", beaten, "<VUDE_CAIDA>").wait(10))
        .after("GPLAY_VUDE_MUERE", nothing("DUMMY"))
        .after("DUMMY",
            poseClip("GSTOP_WENDRAL_PARADO", "mcWendral", "Parado"),
            fadeOutClip("APAGA_VUDE", beaten),
            fadeOutClip("APAGA_ENERGIAS", "mcEnergias"),
            fadeOutClip("APAGA_RIGHT_BUTTON", "mcRightButton"),
            fadeOutClip("APAGA_LEFT_BUTTON", "mcLeftButton"),
            fadeOutClip("APAGA_ATTACK_BUTTON", "mcAttackButton"),
            sound("START_LASER_DESVANECE_FADE_DISSIPATE_2", "laser_desvanece_fade_dissipate_2"))
        .afterAll({"START_LASER_DESVANECE_FADE_DISSIPATE_2", "APAGA_ATTACK_BUTTON"}, nothing("DUMMY_2").wait(20))
        .after("DUMMY_2",
            music("CHANGE_MUSIC_FONDO_CELDA", "fondo_celda"),
            queue("DELAY_DESPEDIDA", "DELAY_CUARTO_VUDE", "DELAY_CUARTO_VUDE_DESPEDIDA"));

    // Undoes the swap made in the intro. The hero is put on a mark inside mcWendral, so he appears
    // where the fight left that clip. For the teleport he is moved between the fade out and the
    // fade in, or the jump would be seen. DECIDE_OTRAS has no condition of its own: its target is
    // fixed when the room is set up, so the document must be loaded by then. MSJ_PANEL_3 runs once
    // either way, directly or after MSJ_PANEL_2B. The game finishes only after the last fade and a
    // short pause.
    room.queued("DELAY_CUARTO_VUDE_DESPEDIDA")
        .start(
            hideClip("OCULTA_RIGHT_BUTTON", "mcRightButton"),
            hideClip("OCULTA_LEFT_BUTTON", "mcLeftButton"),
            hideClip("OCULTA_ATTACK_BUTTON", "mcAttackButton"),
            hideClip("OCULTA_WENDRAL", "mcWendral"),
            show("CURRENT_CHARACTER"),
            put("MUEVE_CURRENT_CHARACTER_WENDRAL", "CURRENT_CHARACTER", "mcWendral.mcGuiaCaracter"),
            bringForward("BRING_FORWARD_CURRENT_CHARACTER", "CURRENT_CHARACTER"),
            keepInFront("START_ALWAYS_FORWARD", "CURRENT_CHARACTER"),
            face("ORIENTA_FRONT", "FRONT"),
            say("MSJ_PANEL", BeatingVudeWasHard).with(&Speaking::PanelClickClose, false))
        .after("MSJ_PANEL", play("CHAR_GPLAY_APARECE_TENTACULOS", "CURRENT_CHARACTER", "ApareceTentaculos"))
        .after("CHAR_GPLAY_APARECE_TENTACULOS", say("MSJ_PANEL_4", MyTentaclesAreBack).with(&Speaking::PanelClickClose, false))
        .after("MSJ_PANEL_4",
            sound("START_LASER_DISSOLVE2", "laser_dissolve2"),
            fadeOut("APAGA_CURRENT_CHARACTER", "CURRENT_CHARACTER", 20))
        .after("APAGA_CURRENT_CHARACTER", nothing("DUMMY_2").wait(15))
        .after("DUMMY_2",
            put("MUEVE_CURRENT_CHARACTER_TELE", "CURRENT_CHARACTER", "mcGuiaTele"),
            sound("START_LASER_DISSOLVE2_2", "laser_dissolve2"),
            fadeIn("ENCIENDE_CURRENT_CHARACTER", "CURRENT_CHARACTER", 20))
        .after("ENCIENDE_CURRENT_CHARACTER", say("MSJ_PANEL_5", MyTeleportPowerIsBackToo))
        .after("MSJ_PANEL_5", say("MSJ_PANEL_2", ThankYouForGettingMeOut).wait(5))
        // The hero mentions other adventures only if the game has a button that leads to them.
        .after("MSJ_PANEL_2", decide("DECIDE_OTRAS").otherwise(room.engine.document.StoreSearchName.empty() ? "MSJ_PANEL_3" : "MSJ_PANEL_2B"))
        .named(say("MSJ_PANEL_2B", LookForMoreAdventures))
        .after("MSJ_PANEL_2B", say("MSJ_PANEL_3", SeeYouNextTime).wider(30).with(&Speaking::PanelClickClose, false))
        .after("MSJ_PANEL_3",
            sound("START_LASER_DISSOLVE2_3", "laser_dissolve2"),
            fadeOut("APAGA_CURRENT_CHARACTER_2", "CURRENT_CHARACTER", 10))
        .after("APAGA_CURRENT_CHARACTER_2", nothing("DUMMY_3").wait(12))
        .after("DUMMY_3", task("FIN_JUEGO", "FINISH_GAME", "", "Ganaste"));

    room.floor();
    room.hero();
    // The empty first step gives the chain one starting point, after which hiding the button,
    // starting the fight and changing the music happen together. The button is hidden so that
    // Start can't be called twice in one fight.
    room.thing("BOTON_EMPEZAR", "mcBotonEmpezar")
        .with(&Item::AlwaysForward, true)
        .onTap()
        .start(nothing("LUNCHER"))
        .after("LUNCHER",
            hide("OCULTA_TARGET", "BOTON_EMPEZAR"),  // also if a key has started this
            call("CALL_START", "Main.Root.mcCuartoVude.Start"),
            music("CHANGE_MUSIC_LOOP_ACTION_FIGHT", "loop_action_fight"));
    room.thing("HIERBA", "mcHierba").ignoresTaps();

    // The intro's last step shows the hero's clip, the energies and the buttons. The guides stay
    // hidden and only give positions.
    room.hideAtFirst({"mcWendral", "mcEnergias", "mcGuiaVude", "mcGuiaWalk2", "mcGuiaWalk", "mcGuiaPanelVude", "mcGuiaTele",
        "mcBotonEmpezar", "mcLeftButton", "mcRightButton", "mcAttackButton"});
}
