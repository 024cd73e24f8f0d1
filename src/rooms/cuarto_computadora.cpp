/*
 * Scripts a room whose state lies in a few flags: PRENDIO_COMPUTADORA for the power,
 * DEJO_DISKETTE_VERDE for the protection, DEJO_DISKETTE_NARANJA for a disk to give back and
 * PERDIO_PERRO for having met the dog unprotected. The plug comes first, since the disks only draw
 * a remark while the power is off. The orange disk then either runs straight into the dog or, with
 * protection, stops at two choices whose own scripts bring back the hero, the inventory and the
 * normal view. The code read there goes into the keypad, which opens the door and shows the exit
 * on the right.
 */
#include "rooms/texts/cuarto_computadora.h"
#include "rooms/texts/menus.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The computer holds the code of the door, and a virus: a dog that drives the hero mad. Once the green disk protects
// it, the orange one lets the player choose. The code is new in each game: src/clips/cuarto_computadora.cpp

void CuartoComputadora(RoomScript& room) {
    room.newGame()
        .start(
            take("DISKETTERA_NARANJA"),
            take("HAMSTER"),
            take("ENCHUFE"),
            take("DISKETTERA_VERDE"));

    room.floor();
    room.hero();
    room.thing("AUX_SILLA", "mcAuxSilla").remark(IWouldRatherStand);
    room.thing("AUX_PERCHERO", "mcAuxPerchero").remark(AMouseThatHasHadEnough);
    room.thing("AUX_RELOJ", "mcAuxReloj").remark(TheClockHasBeenBitten);
    room.thing("AUX_HILO_COMPUTADORA", "mcAuxHilo").remark(MoreThreadsThanBefore);

    // The protected case stands first because the green disk goes in only with the power on, so
    // both flags are held by then. With neither flag the hero says that the computer is off, with
    // PRENDIO_COMPUTADORA alone he speaks of the paw print, with both of the shield.
    room.thing("COMPUTADORA", "mcComputadora")
        .description(AComputer)
        .onTap()
        .start(decide("DECIDE_GENERO_CLAVE_PC")
                   .when("HAVE@DEJO_DISKETTE_VERDE", "MSJ_WENDRALMAN_3")
                   .when("HAVE@PRENDIO_COMPUTADORA", "MSJ_WENDRALMAN")
                   .otherwise("MSJ_WENDRALMAN_2"))
        .named(
            say("MSJ_WENDRALMAN", NothingButAPawPrint),
            say("MSJ_WENDRALMAN_2", TheComputerIsOff),
            say("MSJ_WENDRALMAN_3", AShieldOnTheScreen));
    room.thing("DISKETTERA_VERDE", "mcDisketteraVerde").description(AGreenDiskette);

    // The dog drives the hero mad; afterwards he gets his disk back.
    const auto goesMad = [](Script& script, const char* after, const char* thenItShows) {
        // Three poses with a wait of 50 each make 150 in all, and the second AnimaLoco needs the
        // ending _2 because steps are found by name. Taps are blocked from the first pose and
        // allowed again in the defeat's list. The disk is given back only if DEJO_DISKETTE_NARANJA
        // is held, and the flag is cleared after that, so one disk put in gives one back. The last
        // pose takes its name from thenItShows: with Prendida it becomes
        // COMPUTADORA_GSTOP_Prendida.
        script.after(after, allowOnly("MOUSE_DISABLED"), pose("CHAR_GSTOP_ANIMA_LOCO", "CURRENT_CHARACTER", "AnimaLoco").wait(50))
            .after("CHAR_GSTOP_ANIMA_LOCO", pose("CHAR_GSTOP_CHANGO", "CURRENT_CHARACTER", "Chango").wait(50))
            .after("CHAR_GSTOP_CHANGO", pose("CHAR_GSTOP_ANIMA_LOCO_2", "CURRENT_CHARACTER", "AnimaLoco").wait(50))
            .defeat("CHAR_GSTOP_ANIMA_LOCO_2", {{"HAVE@DEJO_DISKETTE_VERDE", "Perro2"}, {"ELSE", "Perro"}},
                allowAll("MOUSE_ENABLED"),
                decide("DECIDE_DEJO_DISKETTE_NARANJA").when("HAVE@DEJO_DISKETTE_NARANJA", "GANA_DISKETTERA_NARANJA").otherwise("NADA"),
                enter("CUARTO_COMPUTADORA", "mcGuiaStart").facing("FRONT"),
                pose(std::string("COMPUTADORA_GSTOP_") + thenItShows, "COMPUTADORA", thenItShows))
            .named(take("DISKETTERA_NARANJA"))
            .after("GANA_DISKETTERA_NARANJA", clearFlag("DEJO_DISKETTE_NARANJA"));
    };

    Thing drive = room.thing("AUX_DISQUETERA", "mcAuxDisquetera").ignoresTaps();
    // PERDIO_PERRO is set only at the end of the unprotected meeting with the dog, so before that
    // the mirror does nothing here.
    drive.onUse("ESPEJO")
        .start(decide("DECIDE_PERDIO_PERRO").when("HAVE@PERDIO_PERRO", "MSJ_PANEL").otherwise("NADA"))
        .named(say("MSJ_PANEL", ThenThereWouldBeTwoDogs));
    // DEJO_DISKETTE_VERDE stays set although the hero takes the disk out again at the end: it
    // stands for the protection, not for a disk in the drive, and a second try gets only the
    // remark. The steps run by the names they wait for, not from top to bottom: MUESTRA_INVENTARIO
    // stands above ZOOM_TWEEN_RESET, yet waits for it. DUMMY holds the enlarged screen for 20
    // before the hero and the normal view come back.
    drive.onUse("DISKETTERA_VERDE")
        .start(decide("DECIDE_PRENDIO_COMPUTADORA")
                   .when("HAVE@DEJO_DISKETTE_VERDE", "MSJ_WENDRALMAN")
                   .when("HAVE@PRENDIO_COMPUTADORA", "CAMINAR")
                   .otherwise("MSJ_PANEL_2"))
        .named(
            say("MSJ_WENDRALMAN", TheComputerIsProtected),
            say("MSJ_PANEL_2", TheComputerIsOff),
            walkToThing("CAMINAR", "COMPUTADORA").facing("BACK"))
        .after("CAMINAR",
            setFlag("DEJO_DISKETTE_VERDE"),
            setFlag("HINT_PONE_ANTIVIRUS"),
            lose("DISKETTERA_VERDE"),
            play("CHAR_GPLAY_DEJA_DISQUET", "CURRENT_CHARACTER", "DejaDisquet").wait(10))
        .after("CHAR_GPLAY_DEJA_DISQUET", pose("COMPUTADORA_GSTOP_ANTIVIRUS", "COMPUTADORA", "Antivirus").wait(6))
        .after("COMPUTADORA_GSTOP_ANTIVIRUS", zoomTo("ZOOM_TWEEN", "mcZoom", 30))
        .after("ZOOM_TWEEN",
            task("DISABLE_EVENTS_COMPUTADORA", "DISABLE_EVENTS").with(&Task::ItemName, "COMPUTADORA"),
            hide("CURRENT_CHARACTER"))
        // The bar and the hero would cover the text on the screen.
        .after("COMPUTADORA_GSTOP_ANTIVIRUS",
            hideInventory("OCULTA_INVENTARIO"),
            walkTo("CAMINAR_APARTE", "mcGuiaAparte").facing("LEFT"))
        .after("ZOOM_TWEEN", nothing("DUMMY").wait(20))
        .after("DUMMY",
            hide("AUX_OPC1"),
            hide("AUX_OPC2"),
            show("CURRENT_CHARACTER"))
        .after("ZOOM_TWEEN_RESET", showInventory("MUESTRA_INVENTARIO"))
        .after("DUMMY",
            zoomBack("ZOOM_TWEEN_RESET", 25).wait(6),
            answerTaps("ENABLE_EVENTS_COMPUTADORA", "COMPUTADORA"))
        .after("ZOOM_TWEEN_RESET", walkToThing("CAMINAR_VUELVE", "COMPUTADORA").facing("BACK"))
        .after("CAMINAR_VUELVE", play("CHAR_GPLAY_SACA_DISQUET", "CURRENT_CHARACTER", "SacaDisquet"))
        .after("CHAR_GPLAY_SACA_DISQUET",
            face("ORIENTA_BACK", "BACK"),
            take("DISKETTERA_VERDE"),
            nothing("DUMMY_ANUNCIO"))
        .advert();

    // If the computer is protected, its enlarged screen waits for a choice. Otherwise the dog comes at once.
    Script orange = drive.onUse("DISKETTERA_NARANJA");
    // Both branches share one script, so the dog's branch gives its steps the ending _002 where
    // the other already uses the name. The branch for a protected computer ends with the two
    // choices shown, the hero and the inventory hidden and the computer's taps off; the scripts of
    // AUX_OPC1 and AUX_OPC2 have to undo all that. ZOOM_TWEEN_RESET is started by the dog's branch
    // alone, so PERDIO_PERRO is not set when the choice appears.
    orange.start(decide("DECIDE_PRENDIO_COMPUTADORA").when("HAVE@PRENDIO_COMPUTADORA", "CAMINAR").otherwise("MSJ_PANEL"))
        .named(
            say("MSJ_PANEL", TheComputerIsOff),
            walkToThing("CAMINAR", "COMPUTADORA").facing("BACK"))
        .after("CAMINAR",
            setFlag("DEJO_DISKETTE_NARANJA"),
            lose("DISKETTERA_NARANJA"),
            play("CHAR_GPLAY_DEJA_DISQUET_NARANJA", "CURRENT_CHARACTER", "DejaDisquetNaranja").wait(10))
        .after("CHAR_GPLAY_DEJA_DISQUET_NARANJA",
            decide("DECIDE_DEJO_DISKETTE_VERDE")
                .when("HAVE@DEJO_DISKETTE_VERDE", "COMPUTADORA_GSTOP_PANTALLA")
                .otherwise("COMPUTADORA_GSTOP_PERRO"))
        .named(pose("COMPUTADORA_GSTOP_PANTALLA", "COMPUTADORA", "Pantalla").wait(7))
        .after("COMPUTADORA_GSTOP_PANTALLA",
            setFlag("HINT_PONE_DISKETTE"),
            zoomTo("ZOOM_TWEEN", "mcZoom", 30))
        .after("ZOOM_TWEEN",
            task("DISABLE_EVENTS_COMPUTADORA", "DISABLE_EVENTS").with(&Task::ItemName, "COMPUTADORA"),
            hide("CURRENT_CHARACTER"))
        .after("COMPUTADORA_GSTOP_PANTALLA",
            hideInventory("OCULTA_INVENTARIO"),
            walkTo("CAMINAR_APARTE", "mcGuiaAparte").facing("LEFT"))
        .after("ZOOM_TWEEN",
            show("AUX_OPC1"),
            show("AUX_OPC2"))
        .named(pose("COMPUTADORA_GSTOP_PERRO", "COMPUTADORA", "Perro").wait(5))
        .after("COMPUTADORA_GSTOP_PERRO", zoomTo("ZOOM_TWEEN_002", "mcZoom", 30))
        .after("ZOOM_TWEEN_002", hide("OCULTA_CURRENT_CHARACTER_002", "CURRENT_CHARACTER"))
        .after("COMPUTADORA_GSTOP_PERRO",
            hideInventory("OCULTA_INVENTARIO_002"),
            walkTo("CAMINAR_APARTE_002", "mcGuiaAparte").facing("LEFT"))
        .after("ZOOM_TWEEN_002", play("COMPUTADORA_GPLAY_PERRO2", "COMPUTADORA", "Perro2"))
        .after("COMPUTADORA_GPLAY_PERRO2", nothing("DUMMY").wait(7))
        .after("ZOOM_TWEEN_RESET", showInventory("MUESTRA_INVENTARIO"))
        .after("DUMMY",
            show("CURRENT_CHARACTER"),
            zoomBack("ZOOM_TWEEN_RESET", 30).wait(7))
        .after("ZOOM_TWEEN_RESET",
            setFlag("PERDIO_PERRO"),
            setFlag("HINT_PONE_VIRUS"));
    // The fit hangs on ZOOM_TWEEN_RESET, so a protected computer does not reach it from this
    // script. Prendida puts the screen back to what it shows right after the plug.
    goesMad(orange, "ZOOM_TWEEN_RESET", "Prendida");

    // The two choices on the screen: the code, and the dog.
    room.thing("AUX_OPC2", "mcAuxOpc2")
        .onTap()
        .start(nothing("DUMMY_2"))
        .after("DUMMY_2",
            setFlag("HINT_MIRA_CLAVE"),
            pose("COMPUTADORA_GSTOP_CLAVE", "COMPUTADORA", "Clave").wait(10))
        .after("MSJ_PANEL", nothing("DUMMY"))
        .after("DUMMY",
            hide("AUX_OPC1"),
            hide("AUX_OPC2"),
            show("CURRENT_CHARACTER"))
        .after("ZOOM_TWEEN_RESET", showInventory("MUESTRA_INVENTARIO"))
        .after("DUMMY",
            answerTaps("ENABLE_EVENTS_COMPUTADORA", "COMPUTADORA"),
            zoomBack("ZOOM_TWEEN_RESET", 25).wait(6))
        .after("ZOOM_TWEEN_RESET",
            pose("COMPUTADORA_GSTOP_ANTIVIRUS", "COMPUTADORA", "Antivirus"),
            walkToThing("CAMINAR_VUELVE", "COMPUTADORA").facing("BACK"))
        .after("CAMINAR_VUELVE", play("CHAR_GPLAY_SACA_DISQUET_NARANJA", "CURRENT_CHARACTER", "SacaDisquetNaranja"))
        .after("CHAR_GPLAY_SACA_DISQUET_NARANJA",
            face("ORIENTA_BACK", "BACK"),
            take("DISKETTERA_NARANJA"))
        // The code stays until a tap, or long enough to write it down.
        .after("COMPUTADORA_GSTOP_CLAVE",
            task("MSJ_PANEL", "PANEL", "400").says(SoIHaveARoomAfterAll).over("mcGuiaPanel").byHero().wider(200));
    Script dog = room.thing("AUX_OPC1", "mcAuxOpc1").onTap();
    dog.start(nothing("DUMMY"))
        .after("DUMMY", play("COMPUTADORA_GPLAY_PERRO2", "COMPUTADORA", "Perro2").wait(10))
        .after("COMPUTADORA_GPLAY_PERRO2", show("CURRENT_CHARACTER"))
        .after("ZOOM_TWEEN_RESET", showInventory("MUESTRA_INVENTARIO"))
        .after("COMPUTADORA_GPLAY_PERRO2", zoomBack("ZOOM_TWEEN_RESET", 25).wait(6));
    // Traced for a protected computer: DEJO_DISKETTE_VERDE picks the defeat picture Perro2,
    // DEJO_DISKETTE_NARANJA returns the orange disk and is cleared, and the screen goes back to
    // Antivirus because the protection lasts.
    goesMad(dog, "ZOOM_TWEEN_RESET", "Antivirus");
    // The choices are put away only after the defeat. The computer gets its taps back here, since
    // the orange disk's script took them away before the choice.
    dog.after("REINICIA_JUEGO",
        answerTaps("ENABLE_EVENTS_COMPUTADORA", "COMPUTADORA"),
        hide("AUX_OPC1"),
        hide("AUX_OPC2"));

    // The socket is beside the kennel. Using the plug on the disk drive works as well.
    Thing socket = room.thing("AUX_SWITCH", "mcAuxSwitch").ignoresTaps();
    // Both places get the same reaction, and the hero walks to mcGuiaEnchufe even when the plug
    // was used on the drive. The step that loses the plug goes by the name PIERDE_ENCHUFE, and two
    // steps wait for it: the pose, and the plug held up in his hand. The power flag is set only
    // after the pose, and from then on the check at the start leads to NADA.
    for (Thing* place : {&socket, &drive})
        place->onUse("ENCHUFE")
            .start(decide("DECIDE_PRENDIO_COMPUTADORA").when("HAVE@PRENDIO_COMPUTADORA", "NADA").otherwise("CAMINAR_ENCHUFE"))
            .named(walkTo("CAMINAR_ENCHUFE", "mcGuiaEnchufe").facing("LEFT"))
            .after("CAMINAR_ENCHUFE", lose("ENCHUFE"))
            .after("PIERDE_ENCHUFE", pose("CHAR_GSTOP_AGACHA_ESPALDA", "CURRENT_CHARACTER", "DaPerfil").wait(12))
            .after("CHAR_GSTOP_AGACHA_ESPALDA",
                face("ORIENTA_BACK", "LEFT"),
                pose("COMPUTADORA_GSTOP_PRENDIDA", "COMPUTADORA", "Prendida"),
                setFlag("PRENDIO_COMPUTADORA"),
                setFlag("HINT_CONECTA_COMPUTADORA"))
            .after("PIERDE_ENCHUFE", holdUp("EN_MANO_ENCHUFE", "ENCHUFE"));

    room.thing("PUERTA_PERRO", "mcPuertaPerro")
        .onTap()
        .start(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", pose("CHAR_GSTOP_ESTIRA_MANO_PERFIL", "CURRENT_CHARACTER", "EstiraManoPerfil").wait(10))
        .after("CHAR_GSTOP_ESTIRA_MANO_PERFIL",
            face("ORIENTA_RIGHT", "RIGHT"),
            say("MSJ_PANEL", TheDoorIsLocked));
    // The entered code is compared with a value held by the movie mcSolucionComputadora, so no
    // code stands in this script. The right one opens the door, stops the taps on door and keypad
    // so that the opening cannot be started again from here, and shows the arrow. A wrong one
    // draws a remark and leaves the keypad as it was.
    room.thing("TECLADO_COMPUTADORA", "mcTecladoComputadora")
        .description(AKeypad)
        .onTap()
        .start(walk("CAMINAR").facing("BACK"))
        .after("CAMINAR", pose("CHAR_GSTOP_ESTIRA_MANO_ESPALDA", "CURRENT_CHARACTER", "EstiraManoEspalda").wait(10))
        .after("CHAR_GSTOP_ESTIRA_MANO_ESPALDA",
            task("SCREEN_TECLADO", "SCREEN").with(&Task::MovieName, "mcIngresoCodigo").with(&Task::FrameLabel, "Teclado"))
        .after("SCREEN_TECLADO",
            face("ORIENTA_BACK", "BACK"),
            decide("DECIDE_CLAVE_INGRESADA_BRUJA")
                .when("DYNVAR@CLAVE_INGRESADA=Main.Root.mcCuartoComputadora.mcSolucionComputadora", "PUERTA_PERRO_GPLAY_ABRIR")
                .otherwise("MSJ_CODIGO_ERRONEO"))
        .named(play("PUERTA_PERRO_GPLAY_ABRIR", "PUERTA_PERRO", "Abrir"))
        .after("PUERTA_PERRO_GPLAY_ABRIR",
            ignoreTaps("DESTROY_EVENTS", "PUERTA_PERRO"),
            ignoreTaps("DESTROY_EVENTS_2", "TECLADO_COMPUTADORA"),
            show("FLECHA_DERECHA_CUARTO_COMPUTADORA"),
            setFlag("HINT_INGRESA_CLAVE"))
        .named(say("MSJ_CODIGO_ERRONEO", ThatWasNotTheCode));

    Thing spinach = room.thing("ESPINACA", "mcEspinaca");
    spinach.pickUp("AGACHA_PERFIL", "AgachaPerfil", "RIGHT",
        describe("CAMBIA_INFO_ESPINACA", "ESPINACA", Spinach),
        take("ESPINACA"),
        face("CHAR_LEFT", "FRONT"));
    // EatIt leads to the step DUMMY, which starts the eating, while UseIt names DRAG_ACTION, which
    // is no step of this script. The spinach is lost once he eats it, so COME_ESPINACA is what
    // remains to tell that he did.
    spinach.onTapInBar()
        .startInBar(menu("MENU1").option(EatIt, "DUMMY").option(UseIt, "DRAG_ACTION"))
        .named(nothing("DUMMY"))
        .after("DUMMY",
            setFlag("COME_ESPINACA"),
            setFlag("HINT_COME_ESPINACA"),
            lose("ESPINACA"),
            face("ORIENTA_RIGHT", "RIGHT"),
            play("CHAR_GPLAY_COME_ESPINACA", "CURRENT_CHARACTER", "ComeEspinaca"))
        .after("CHAR_GPLAY_COME_ESPINACA",
            face("ORIENTA_RIGHT_2", "RIGHT"),
            say("MSJ_WENDRALMAN", FullOfEnergy));

    room.exit("IZQUIERDA",
        enter("CUARTO_LAVENDER", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    // The arrow for this exit is among the things hidden at first, so the way to CUARTO_LINK opens
    // only after the right code.
    room.exit("DERECHA",
        showOnMap("CUARTO_LINK"),
        enter("CUARTO_LINK", "mcFlechaIzquierda.mcTarget").facing("RIGHT"));

    room.hideAtFirst({"mcGuiaStart", "mcZoom", "mcAuxOpc1", "mcAuxOpc2", "mcGuiaEnchufe", "mcGuiaAparte", "mcGuiaPanel", "mcFlechaDerecha"});
    room.frontToBack("RULE_FLECHA_ABAJO_CUARTO_COMPUTADORA",
        {"ESPINACA", "FLECHA_IZQUIERDA_CUARTO_COMPUTADORA", "FLECHA_DERECHA_CUARTO_COMPUTADORA", "AUX_DISQUETERA", "COMPUTADORA", "TECLADO_COMPUTADORA"});
}
