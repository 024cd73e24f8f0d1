#include "rooms/texts/cuarto_previo_pikachu.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The crossroads, in a thunderstorm. The pitcher from the circus can be filled at the well. The lightning rod is for
// Pikachoo.exe, who lives on the right.

void CuartoPrevioPikachu(RoomScript& room) {
    // A game that begins here has everything that the next rooms need.
    room.newGame()
        .start(
            take("CABLE"),
            take("PARARRAYOS"),
            take("POKEBOLA"),
            take("JARRA_CHOCOLATE"),
            setFlag("TIRO_AGUA"),
            take("GANA_POKEBOLA_2", "POKEBOLA"),
            setFlag("POKEBOLA_PIKACHU"));

    room.floor();
    room.hero();
    room.thing("AUX_JERINGA", "mcAuxJeringa").remark(ADoctorWhoLovesHisWork);
    room.thing("AUX_NUBE", "mcAuxNube").remark(EvenTheCloudsWearHisHat);
    room.thing("AUX_AVISO_PREVIO_PIKACHU", "mcAuxAviso").remark(AHouseThatWarnsItsGuests);
    room.thing("PIKACHU_MURO", "mcPikachuMuro").with(&Item::AlwaysBackward, true).remark(ALikenessBurntIntoTheWall);

    Thing well = room.thing("POZO", "mcPozo");
    well.onTap().start(say("MSJ_PANEL", SomebodyFishesForBoots));
    well.onUse("JARRA_CHOCOLATE")
        .start(decide("DECIDE_LLENO_JARRA").when("HAVE@LLENO_JARRA", "MSJ_PANEL").otherwise("CAMINAR"))
        .named(
            say("MSJ_PANEL", ItIsFullAlready).facing("FRONT").wider(30),
            walk("CAMINAR").facing("BACK"))
        .after("EN_MANO_JARRA_VACIA",
            sound("START_AGUA_SPLASH", "agua_splash"),
            pose("CHAR_GSTOP_ESTIRA_MANO_ESPALDA", "CURRENT_CHARACTER", "EstiraManoEspalda").wait(10))
        .after("EN_MANO_JARRA_CHOCOLATE", face("ORIENTA_BACK", "BACK"))
        .after("CHAR_GSTOP_ESTIRA_MANO_ESPALDA",
            changeLook("JARRA_CHOCOLATE_LLENO_JARRA", "JARRA_CHOCOLATE", "LlenoJarra"),
            setFlag("LLENO_JARRA"),
            describe("CAMBIA_INFO_JARRA_CHOCOLATE", "JARRA_CHOCOLATE", APitcherOfWater),
            decide("DECIDE_HINT_LLENA_JARRA")
                .when("DONTHAVE@HINT_LLENA_JARRA", "ADD_HINT_LLENA_JARRA")
                .when("HAVE@HINT_LLENA_JARRA;DONTHAVE@HINT_LLENA_JARRA2", "ADD_HINT_LLENA_JARRA2")
                .otherwise("NADA"))
        .after("ORIENTA_BACK", face("ORIENTA_FRONT", "FRONT"))
        .named(
            setFlag("HINT_LLENA_JARRA"),
            setFlag("HINT_LLENA_JARRA2"))
        // The hero holds the pitcher up before and after, so that the player sees it is full.
        .after("CHAR_GSTOP_ESTIRA_MANO_ESPALDA",
            pose("TOMA_JARRA_CHOCOLATE", "CURRENT_CHARACTER", "TomaEspalda"),
            holdUp("EN_MANO_JARRA_CHOCOLATE", "JARRA_CHOCOLATE").wait(12))
        .after("CAMINAR",
            pose("MUESTRA_JARRA_CHOCOLATE", "CURRENT_CHARACTER", "TomaEspalda"),
            holdUp("EN_MANO_JARRA_VACIA", "JARRA_CHOCOLATE").wait(8));

    room.thing("PARARRAYOS", "mcPararrayos").pickUp("ESTIRA_ESPALDA", "EstiraManoEspalda", "BACK", ALightningRod);

    room.exit("ARRIBA",
        showOnMap("CUARTO_DOCTOR"),
        enter("CUARTO_DOCTOR", "mcFlechaAbajo.mcTarget").facing("BACK"));
    room.exit("IZQUIERDA",
        enter("CUARTO_INICIO", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    // Pikachoo.exe waits there, so the room itself lets the hero in.
    room.exit("DERECHA",
        showOnMap("CUARTO_PIKACHU"),
        queue("DELAY_INTRO", "DELAY_CUARTO_PIKACHU", "DELAY_CUARTO_PIKACHU_INTRO"));
    // In the rooms down there the map shows its other half.
    room.exit("ABAJO",
        showOnMap("CUARTO_CIRCO"),
        setFlag("ACTIVA_ZOOM1"),
        enter("CUARTO_CIRCO", "mcFlechaIzquierda.mcTarget").facing("RIGHT"));

    room.frontToBack("RULE_FLECHA_ABAJO_CUARTO_PREVIO_PIKACHU",
        {"FLECHA_ABAJO_CUARTO_PREVIO_PIKACHU", "POZO", "FLECHA_IZQUIERDA_CUARTO_PREVIO_PIKACHU", "FLECHA_DERECHA_CUARTO_PREVIO_PIKACHU", "FLECHA_ARRIBA_CUARTO_PREVIO_PIKACHU"});
    room.hideAtFirst({"mcGuiaStart", "mcPikachuMuro"});
}
