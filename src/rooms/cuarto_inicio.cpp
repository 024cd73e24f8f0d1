#include "rooms/texts/cuarto_inicio.h"
#include "rooms/script.h"

// The cell. The hero wakes up, Corvask's puppet tells him the rules, and the way out appears. A spoon and a
// bellows lie about; they serve later.

void CuartoInicio(RoomScript& room) {
    room.newGame()
        .start(nothing("DUMMY"))
        .after("DUMMY", queue("DELAY_INTRO", "DELAY_CUARTO_INICIO", "DELAY_CUARTO_INICIO_INTRO"));

    room.queued("DELAY_CUARTO_INICIO_INTRO")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            goTo("A_CUARTO_INICIO", "CUARTO_INICIO"),
            show("MUESTRA_WENDRALMAN_CUARTO_INICIO", "WENDRALMAN_CUARTO_INICIO"),
            becomeHero("ACTIVA_WENDRALMAN", "mcWendralman"),
            face("ORIENTA_LEFT", "LEFT"),
            showInventory("MUESTRA_INVENTARIO"))
        .after("A_CUARTO_INICIO", nothing("DUMMY_2").wait(8))
        .after("DUMMY_2", say("MSJ_WENDRALMAN", WhereAmI))
        .after("MSJ_WENDRALMAN",
            stopSound("STOP_FONDO_CELDA", "fondo_celda"),
            play("RAVIDA_GPLAY_APARECE", "RAVIDA", "Aparece"))
        .after("RAVIDA_GPLAY_APARECE",
            pose("RAVIDA_GSTOP_RAVIDA", "RAVIDA", "Ravida"),
            music("START_RAVIDA_MUSIC", "ravida_music_new").wait(8))
        .after("START_RAVIDA_MUSIC", converse("SALUDO_RAVIDA_1", "SALUDO_RAVIDA_1").wait(5))
        .after("SALUDO_RAVIDA_1",
            task("HIDESKIP", "FUNCTION", "HIDESKIP"),
            play("RAVIDA_GPLAY_APARECE_2", "RAVIDA", "Aparece"))
        .after("RAVIDA_GPLAY_APARECE_2", pose("RAVIDA_GSTOP_NORMAL", "RAVIDA", "Normal").wait(7))
        .after("RAVIDA_GSTOP_NORMAL",
            face("ORIENTA_FRONT", "FRONT"),
            say("MSJ_WENDRALMAN_2", EightNotesAndOut).with(&Task::PopUpExtraWidth, 60).with(&Task::PanelClickClose, false))
        .after("MSJ_WENDRALMAN_2",
            take("GANA_MAPA", "MAPA").with(&Task::ForceAddSound, true),
            take("GANA_NOTAS_HOJA", "NOTAS_HOJA"),
            show("MUESTRA_FLECHA_DERECHA_CUARTO_INICIO", "FLECHA_DERECHA_CUARTO_INICIO"),
            music("CHANGE_MUSIC_FONDO_CELDA", "fondo_celda"),
            task("HINT_BUTTON_SHOW", "HINT_BUTTON", "SHOW"));

    room.floor();
    room.thing("CORAJE_WALK_CUARTO_INICIO", "mcCorajeWalk").onTap();
    room.hero();
    room.thing("RAVIDA", "mcRavida").with(&Item::PopUpPosition, "MID;LEFT").deaf();
    room.thing("CUCHARA", "mcCuchara").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", ASpoon);
    room.thing("FUELLE", "mcFuelle").pickUp("AGACHA_PERFIL", "AgachaPerfil", "LEFT", ABellows);

    room.exit("DERECHA",
        showOnMap("SHOW_MAP_CUARTO_PREVIO_PIKACHU", "CUARTO_PREVIO_PIKACHU"),
        goTo("A_CUARTO_PREVIO_PIKACHU", "CUARTO_PREVIO_PIKACHU", "mcFlechaIzquierda.mcTarget").facing("RIGHT"));

    room.frontToBack("RULE_FLECHA_DERECHA_CUARTO_INICIO", {"FUELLE", "FLECHA_DERECHA_CUARTO_INICIO", "CUCHARA", "RAVIDA"});
    room.hideAtFirst({"mcFlechaDerecha", "mcGuiaStart"});

    room.conversation(
        line("SALUDO_RAVIDA_1", "RAVIDA", HelloWendral).then("DECISION_RAVIDA_1"),
        choice("DECISION_RAVIDA_1")
            .option(YouDontKnowMe, "OPC_RAVIDA_1")
            .option(ScaringIsMyJob, "OPC_RAVIDA_2")
            .option(WhoAreYou, "OPC_RAVIDA_3"),
        repeatChoice("OPC_RAVIDA_1").then("OPC_RAVIDA_1_2"),
        line("OPC_RAVIDA_1_2", "RAVIDA", IKnowEverything).then("DECISION_RAVIDA_1"),
        repeatChoice("OPC_RAVIDA_2").then("OPC_RAVIDA_2_1"),
        line("OPC_RAVIDA_2_1", "RAVIDA", NotThisTime).then("DECISION_RAVIDA_1"),
        repeatChoice("OPC_RAVIDA_3").then("OPC_RAVIDA_3_1"),
        line("OPC_RAVIDA_3_1", "RAVIDA", MyNameIsCorvask).then("OPC_RAVIDA_3_2"),
        line("OPC_RAVIDA_3_2", "RAVIDA", TooManyAdvantages).then("OPC_RAVIDA_3_3"),
        line("OPC_RAVIDA_3_3", "RAVIDA", ITookThemAway).then("OPC_RAVIDA_3_4"),
        line("OPC_RAVIDA_3_4", "RAVIDA", NowYouAreTheKidnapped).then("OPC_RAVIDA_3_5"),
        line("OPC_RAVIDA_3_5", "RAVIDA", FindEightNotes).then("OPC_RAVIDA_3_5_2"),
        line("OPC_RAVIDA_3_5_2", "RAVIDA", ThenYouAreFree).then("OPC_RAVIDA_3_6"),
        line("OPC_RAVIDA_3_6", "RAVIDA", IDoubtIt).then("OPC_RAVIDA_3_7"),
        line("OPC_RAVIDA_3_7", "RAVIDA", MakeYourChoice).with(&Block::FontSize, 18).ends());
}
