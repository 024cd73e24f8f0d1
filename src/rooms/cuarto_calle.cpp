/*
 * Sets up the start of a new game and the scene that opens it, as chains of named steps that hand
 * over to one another through queued names. The new game chain first puts things of other rooms in
 * their starting state, then queues DELAY_CUARTO_CALLE_INTRO, which ends by queueing the intro of
 * CUARTO_LEYENDA. SKIP_INTRO is the other way on: it enters CUARTO_INICIO directly and has to set
 * by itself the hero, items, music, arrow and door that the player needs there. A change to how
 * that room opens may therefore need the same change here.
 */
#include "rooms/texts/cuarto_calle.h"
#include "rooms/script.h"
#include "rooms/texts/cuarto_inicio.h"

// The street, where every new game begins. An old lady comes along, and the hero comes out and frightens her. The
// player only watches.

void CuartoCalle(RoomScript& room) {
    // The lever and the cubes are in other rooms; they are set up here, before the hero gets there.
    room.newGame()
        .start(task("DUMMY", "LUNCHER"))
        .after("DUMMY",
            pose("PALANCA_RUEDA_GSTOP_BAJA", "PALANCA_RUEDA", "Baja"),
            freeFloor("FREE_BASE_CUBO1", "CUBO1"),
            freeFloor("FREE_BASE_CUBO2", "CUBO2"),
            freeFloor("FREE_BASE_CUBO3", "CUBO3"),
            freeFloor("FREE_BASE_CUBO4", "CUBO4"),
            freeFloor("FREE_BASE_CUBO5", "CUBO5"),
            freeFloor("FREE_BASE_CUBO6", "CUBO6"),
            hideInventory("OCULTA_INVENTARIO"),
            queue("DELAY_INTRO", "DELAY_CUARTO_CALLE", "DELAY_CUARTO_CALLE_INTRO"));

    // This never runs. It lists texts of drawings for translators, and a test compares them with the drawings.
    room.queued("DELAY_TRANSLATE")
        .named(
            say("TEXTO", Premise),
            say("TEXTO", PremiseAndPlea),
            say("TEXTO", WholePremise),
            say("TEXTO", PremiseOfTheGame),
            say("GAME_OVER_MOUSE", LostToMouse),
            say("GAME_OVER_MOUSE2", LostToMouse2),
            say("GAME_OVER_HEROBRINE", LostToHerobrine),
            say("GAME_OVER_HEROBRINE2", LostToHerobrine2),
            say("GAME_OVER_JACK", LostToJack),
            say("GAME_OVER_JACK2", LostToJack2),
            say("GAME_OVER_PIKACHU", LostToPikachu),
            say("GAME_OVER_PIKACHU2", LostToPikachu2),
            say("GAME_OVER_PIKACHU3", LostToPikachu3),
            say("GAME_OVER_TELETUBIE", LostToTeletubie),
            say("GAME_OVER_TELETUBIE2", LostToTeletubie2),
            say("GAME_OVER_TELETUBIE3", LostToTeletubie3),
            say("GAME_OVER_ASPIRADORA", LostToAspiradora),
            say("GAME_OVER_SONIC", LostToSonic),
            say("GAME_OVER_SONIC2", LostToSonic2),
            say("GAME_OVER_SONIC3", LostToSonic3),
            say("GAME_OVER_CIRCO", LostToCirco),
            say("GAME_OVER_CIRCO2", LostToCirco2),
            say("GAME_OVER_PERRO", LostToPerro),
            say("GAME_OVER_PERRO2", LostToPerro2),
            say("GAME_OVER_LINK", LostToLink),
            say("GAME_OVER_SKULL", LostToSkull),
            say("GAME_OVER_SKULL2", LostToSkull2),
            say("GAME_OVER_LAVENDER", LostToLavender),
            say("GAME_OVER_LAVENDER2", LostToLavender2),
            say("GAME_OVER_LAVENDER3", LostToLavender3),
            say("GAME_OVER_LAVENDER4", LostToLavender4),
            say("GAME_OVER_ZALGO2", LostToZalgo2),
            say("GAME_OVER_ZALGO3", LostToZalgo3),
            say("GAME_OVER_ZALGO", LostToZalgo),
            say("GAME_OVER_EYELESS", LostToEyeless),
            say("GAME_OVER_RAKE", LostToRake),
            say("GAME_OVER_RAKE2", LostToRake2),
            say("GAME_OVER_RAKE3", LostToRake3),
            say("GAME_OVER_RAKE4", LostToRake4),
            say("TEXTO", PasswordFile),
            say("TEXTO", DogPicture),
            say("TEXTO", ComputerIsSafe),
            say("TEXTO", FoundNotes));

    // The walking pose and the slide start together, and the slide's end sets everything after it
    // going, so she stands still only on reaching the marker. Two blocks then wait for
    // GPLAY_WENDRALMAN_CALLE_SALE and run side by side: one hides her and plays the fright, the
    // other plays the sounds, with the handbag 50 after the first. Only the fright leads on to
    // CUARTO_LEYENDA, so changing the wait of 50 moves the sound but does not delay the story.
    // DUMMY is also a step of the new game chain; each chain waits for its own.
    room.queued("DELAY_CUARTO_CALLE_INTRO")
        .start(nothing("DUMMY").wait(8))
        .after("DUMMY",
            pose("VIEJITA_GSTOP_CAMINA", "VIEJITA", "Camina"),
            slide("MUEVE_VIEJITA_VIEJITA_END", "VIEJITA", "mcGuiaViejitaEnd", 100))
        .after("MUEVE_VIEJITA_VIEJITA_END", pose("VIEJITA_GSTOP_NORMAL", "VIEJITA", "Normal"))
        .after("VIEJITA_GSTOP_NORMAL", playClip("GPLAY_WENDRALMAN_CALLE_SALE", "mcWendralmanCalle", "Sale"))
        .after("GPLAY_WENDRALMAN_CALLE_SALE",
            hide("VIEJITA"),
            playClip("GPLAY_WENDRALMAN_CALLE_ASUSTA", "mcWendralmanCalle", "Asusta").wait(25))
        .after("GPLAY_WENDRALMAN_CALLE_ASUSTA",
            queue("DELAY_INTRO", "DELAY_CUARTO_LEYENDA", "DELAY_CUARTO_LEYENDA_INTRO"))
        // The sound of the fright, and a little later that of the old lady's handbag.
        .after("GPLAY_WENDRALMAN_CALLE_SALE",
            sound("START_CARTOON_SORPRENDE", "cartoon_sorprende"),
            nothing("DUMMY_BOLSO").wait(50))
        .after("DUMMY_BOLSO", sound("START_PIERDE", "Pierde"));

    // If the player skips the intro, the cell is as its opening would have left it. The hero still says what he is after.
    room.queued("SKIP_INTRO")
        .with(&Friend::SkipIntro, true)
        .start(
            stopClip("STOP_WENDRAL", "mcWendralmanCalle"),
            task("HIDE_SKIPBUTTON", "FUNCTION", "HIDESKIP"),
            show("WENDRALMAN_CUARTO_INICIO"),
            enter("CUARTO_INICIO").facing("FRONT"),
            becomeHero("ACTIVA_WENDRALMAN", "mcWendralman"),
            take("MAPA"),
            take("NOTAS_HOJA"),
            showInventory("MUESTRA_INVENTARIO"),
            zoomBack("ZOOM_RESET"),
            face("ORIENTA_FRONT", "FRONT"),
            task("STOPALLSOUNDS", "FUNCTION", "STOPALLSOUNDS"),
            musicAgain("REACTIVA_SONIDO"),
            music("CHANGE_MUSIC_FONDO_CELDA", "fondo_celda"),
            pose("RAVIDA_GSTOP_NORMAL", "RAVIDA", "Normal"),
            show("FLECHA_DERECHA_CUARTO_INICIO"),
            showHintButton("HINT_BUTTON_SHOW"),
            poseClip("REJA_ABIERTA", "Main.Root.mcCuartoInicio.mcReja", "Normal"))
        .after("ORIENTA_FRONT", say("MSJ_WENDRALMAN", EightNotesAndOut).wider(60));

    room.floor();
    room.thing("CORAJE_WALK_CUARTO_CALLE", "mcCorajeWalk");
    // She is part of the scene, not something to talk to or use. The intro moves her by this name
    // and hides her when the fright begins, so the name must match in both places.
    room.thing("VIEJITA", "mcViejita").ignoresTaps();
    // The marker is where the old lady's slide ends. It gives a position and is not meant to be
    // seen, so moving it in the drawing changes how far she walks before the hero comes out.
    room.hideAtFirst({"mcGuiaViejitaEnd"});
}
