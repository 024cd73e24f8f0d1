/*
 * Plays the ending as one long chain in which each step waits for an earlier one by name, so a
 * broken name stops everything behind it. A new game here only queues DELAY_CUARTO_FINAL_INTRO,
 * and so plays the same scene as any other arrival through that name. The chain pauses for two
 * talks, whose lines come from the helper corvask, and opens PUERTA_FINAL between them. It ends by
 * walking the hero off and queueing the intro of CUARTO_VUDE.
 */
#include "rooms/texts/cuarto_final.h"
#include "rooms/script.h"

// Behind the scenes. With all eight notes the hero has won: Corvask's puppet keeps its word, and opens the door. It
// has forgotten Vude, who waits outside.

static Spoken corvask(Name name, const char* gesture, const Text& text, const char* hero) {
    // Fixes what these lines have in common: RAVIDA_FIN speaks, Ravida is the second pose beside
    // the gesture, and the hero gets one look for both arguments of heroLooks. The name is taken
    // by value and moved on, which saves a copy. The result is still a Spoken, so a caller can add
    // wider, then or ends.
    return line(std::move(name), "RAVIDA_FIN", text).poses(gesture, "Ravida").heroLooks(hero, hero);
}

void CuartoFinal(RoomScript& room) {
    room.newGame()
        .start(nothing("DUMMY"))
        .after("DUMMY", queue("DELAY_INTRO", "DELAY_CUARTO_FINAL", "DELAY_CUARTO_FINAL_INTRO"));

    // Hero and puppet are hidden before enter, so neither is seen until its own cue. PUERTA_FINAL
    // is hidden only after its Abrir animation, which would otherwise be cut off. RAVIDA_FIN is
    // hidden twice, so the second step is named OCULTA_RAVIDA_FIN_2 to let after tell it from the
    // first. The sound fondo_celda stops before the puppet's music and returns as music once the
    // puppet has gone up.
    room.queued("DELAY_CUARTO_FINAL_INTRO")
        .start(
            task("HINT_BUTTON_HIDE", "HINT_BUTTON", "HIDE"),
            hide("CURRENT_CHARACTER"),
            hide("RAVIDA_FIN"),
            enter("CUARTO_FINAL").facing("LEFT").wait(12))
        .after("A_CUARTO_FINAL",
            sound("START_LASER_TRANSFORMA", "laser_transforma"),
            show("CURRENT_CHARACTER"),
            fadeIn("ENCIENDE_CURRENT_CHARACTER", "CURRENT_CHARACTER", 20))
        .after("ENCIENDE_CURRENT_CHARACTER", nothing("DUMMY_2").wait(7))
        // The puppet hangs limp on its threads until somebody pulls them.
        .after("DUMMY_2",
            face("ORIENTA_BACK", "BACK"),
            show("RAVIDA_FIN"),
            play("RAVIDA_FIN_GPLAY_BAJA", "RAVIDA_FIN", "Baja").wait(5))
        .after("RAVIDA_FIN_GPLAY_BAJA",
            stopSound("STOP_FONDO_CELDA", "fondo_celda"),
            play("RAVIDA_FIN_GPLAY_APARECE", "RAVIDA_FIN", "Aparece"))
        .after("RAVIDA_FIN_GPLAY_APARECE", pose("RAVIDA_FIN_GSTOP_RAVIDA", "RAVIDA_FIN", "Ravida"))
        .after("RAVIDA_FIN_GSTOP_RAVIDA",
            music("START_RAVIDA_FINAL_MUSIC", "ravida_music_new").wait(8),
            converse("CONVERSA_RAVIDA_FINAL_1", "CONVERSA_RAVIDA_FINAL_1").wait(5))
        .after("CONVERSA_RAVIDA_FINAL_1", play("PUERTA_FINAL_GPLAY_ABRIR", "PUERTA_FINAL", "Abrir").wait(8))
        .after("PUERTA_FINAL_GPLAY_ABRIR", hide("PUERTA_FINAL"))
        .after("OCULTA_PUERTA_FINAL", converse("CONVERSA_RAVIDA_FINAL_2", "CONVERSA_RAVIDA_FINAL_2").wait(5))
        .after("CONVERSA_RAVIDA_FINAL_2", play("RAVIDA_FIN_GPLAY_DESAPARECE", "RAVIDA_FIN", "Desaparece"))
        .after("RAVIDA_FIN_GPLAY_DESAPARECE", pose("RAVIDA_FIN_GSTOP_NORMAL", "RAVIDA_FIN", "Normal"))
        .after("RAVIDA_FIN_GSTOP_NORMAL", play("RAVIDA_FIN_GPLAY_SUBE", "RAVIDA_FIN", "Sube"))
        .after("RAVIDA_FIN_GPLAY_SUBE", hide("OCULTA_RAVIDA_FIN_2", "RAVIDA_FIN"))
        .after("OCULTA_RAVIDA_FIN_2", music("START_RAVIDA_FONDO_CELDA", "fondo_celda"))
        .after("START_RAVIDA_FONDO_CELDA", face("ORIENTA_FRONT", "FRONT"))
        .after("ORIENTA_FRONT", say("MSJ_PANEL", HeForgotMyPowers))
        .after("MSJ_PANEL", say("MSJ_PANEL_2", ThankYouForHelpingMeWin).wider(60))
        .after("MSJ_PANEL_2",
            hideClip("OCULTA_BLOCK_WALK", "mcBlockWalk"),
            walkTo("CAMINAR_WALK", "mcGuiaWalk").facing("RIGHT"))
        .after("CAMINAR_WALK", queue("DELAY_INTRO", "DELAY_CUARTO_VUDE", "DELAY_CUARTO_VUDE_INTRO"));

    room.floor();
    room.hero();
    room.thing("RAVIDA_FINAL_CUARTO_FINAL", "mcRavidaFinal");
    room.thing("PUERTA_FINAL", "mcPuertaFinal").ignoresTaps();
    room.thing("PARED_WEDRALMAN", "mcParedWedralman").ignoresTaps();
    // The scene and both talks drive this thing. RAVIDA_FINAL_CUARTO_FINAL is a separate one with
    // its own clip.
    room.thing("RAVIDA_FIN", "mcRavidaFin").ignoresTaps();
    room.thing("FLECHA_DERECHA_CUARTO_FINAL", "mcFlechaDerecha");
    // The hero leaves through the queue step at the end of the chain, so the scene never needs to
    // show the arrow. mcGuiaWalk only marks where his last walk ends.
    room.hideAtFirst({"mcFlechaDerecha", "mcGuiaWalk", "mcRavidaFin"});

    // The first talk ends after one line so that the door can open before the second begins. Each
    // converse step bears the name of its first line, and the chain waits on that name until the
    // talk is over.
    room.conversation(
        corvask("CONVERSA_RAVIDA_FINAL_1", "Saluda", YouHaveWonMyGame, "Alegre")
            .with(&Block::MainPositionStart, "RIGHT")
            .wider(160)
            .ends(),
        corvask("CONVERSA_RAVIDA_FINAL_2", "Muestra", BehindTheDoorLiesYourForest, "Alegre").wider(100).then("CONVERSA_RAVIDA_FINAL_2_2"),
        corvask("CONVERSA_RAVIDA_FINAL_2_2", "Senala", SeeYouSoonWendralGuy, "Normal").ends());
}
