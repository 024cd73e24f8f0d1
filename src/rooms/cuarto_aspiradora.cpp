/*
 * Builds the room as chains of named steps, where each "after" starts its steps once the step it
 * names has ended. Two queues lead in: one for the door, one for the window. They share the flag
 * DESACONECTO_ASPIRADORA, which the tweezers set at the window and the door queue reads to choose
 * between defeat and a way on. Some steps get their name from what they act on: hide gives
 * OCULTA_, show gives MUESTRA_, lose gives PIERDE_ and enter gives A_, so renaming a thing also
 * means changing the steps that wait for it.
 */
#include "rooms/texts/cuarto_aspiradora.h"
#include "rooms/script.h"
#include "rooms/texts/cuarto_teletubie.h"
#include "rooms/texts/everywhere.h"

// The cowshed of the vacuum cleaner. While it is plugged in, it swallows the hero if he comes in by the door. From
// the window he can unplug it with the tweezers; then he can take it, and the things around it.

void CuartoAspiradora(RoomScript& room) {
    // With the flag set, the decision picks the show step by its derived name,
    // MUESTRA_FLECHA_ARRIBA_CUARTO_ASPIRADORA, and the chain ends there with the arrow visible.
    // Without it, DUMMY_2 starts the run of poses that ends in defeat. Both steps stand under
    // "named" so that they wait to be chosen instead of starting with the rest.
    room.queued("DELAY_CUARTO_ASPIRADORA_INTRO")
        .start(
            enter("CUARTO_ASPIRADORA", "mcFlechaArriba.mcTarget").facing("FRONT"),
            decide("DECIDE_DESACONECTO_ASPIRADORA")
                .when("HAVE@DESACONECTO_ASPIRADORA", "MUESTRA_FLECHA_ARRIBA_CUARTO_ASPIRADORA")
                .otherwise("DUMMY_2"))
        .named(
            show("FLECHA_ARRIBA_CUARTO_ASPIRADORA"),
            nothing("DUMMY_2"))
        .after("DUMMY_2",
            hide("CURRENT_CHARACTER"),
            pose("ASPIRADORA_ESC_GSTOP_WENDRALMAN", "ASPIRADORA_ESC", "Wendralman").wait(12))
        .after("ASPIRADORA_ESC_GSTOP_WENDRALMAN",
            sound("START_CARTOON_SORPRENDE", "cartoon_sorprende"),
            nothing("DUMMY_3").wait(10))
        .after("DUMMY_3", play("ASPIRADORA_ESC_GPLAY_ASPIRA", "ASPIRADORA_ESC", "Aspira").wait(25))
        .defeat("ASPIRADORA_ESC_GPLAY_ASPIRA", "Aspiradora",
            pose("ASPIRADORA_ESC_GSTOP_NORMAL", "ASPIRADORA_ESC", "Normal"),
            enter("CUARTO_TELETUBIE", "mcGuiaReinicia").facing("FRONT"));

    // The hero looks in through the window.
    room.queued("DELAY_CUARTO_ASPIRADORA_VENTANA")
        .start(
            enter("CUARTO_ASPIRADORA"),
            hide("FLECHA_ARRIBA_CUARTO_ASPIRADORA"),
            show("FLECHA_IZQUIERDA_CUARTO_ASPIRADORA"),
            hide("CURRENT_CHARACTER"),
            allowOnly("MOUSE_DISABLED", "FLECHA_IZQUIERDA_CUARTO_ASPIRADORA;AUX_CABLE_ASPIRADORA;AUX_ASOMADO_ASPIRADORA", "PINZAS"),
            poseClip("GSTOP_VENTANA_ASPIRADORA_WENDRALMAN", "mcVentanaAspiradora", "Wendralman"),
            show("AUX_ASOMADO_ASPIRADORA"));

    room.floor();
    room.hero();
    room.thing("AUX_BOTAS", "mcAuxBotas").remark(HungUpLikeHams);
    room.thing("AUX_PLANCHAS", "mcAuxPlanchas").remark(HouseholdMachinesBreed);
    Thing socket = room.thing("AUX_ENCHUFE_ASPIRADORA", "mcAuxEnchufe").remark(ASocketWithAShockedFace);
    Thing stall = room.thing("AUX_ESTABLO", "mcAuxEstablo").remark(AStallWithItsOwnLamp);
    // Pointers are used because a braced list would hold constant copies, and the answer has to be
    // added to the two things themselves.
    for (Thing* place : {&socket, &stall}) place->onUse("ASPIRADORA").start(say("MSJ_PANEL", IHaveOnlyJustGotHerOut));
    room.thing("AUX_HILO_ASPIRADORA", "mcAuxHilo").remark(MoreThreadsThanBefore);

    room.thing("ASPIRADORA", "mcAspiradora").description(Mumu);
    Thing asleep = room.thing("ASPIRADORA_ESC", "mcAspiradoraEsc");
    // Nothing here tests whether she is unplugged. That rests on the two queues: the door one
    // defeats the hero while the flag is missing, and the window one leaves ASPIRADORA_ESC out of
    // the names it allows. Two blocks wait for the crouch, so the item is taken while the figure
    // and its cable vanish and the hero holds her up; he turns right only after that.
    asleep.onTap()
        .start(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
        .after("CHAR_GSTOP_AGACHA_PERFIL", take("ASPIRADORA").heard())
        .after("EN_MANO_ASPIRADORA", face("ORIENTA_RIGHT", "RIGHT"))
        .after("CHAR_GSTOP_AGACHA_PERFIL",
            hide("ASPIRADORA_ESC"),
            hideClip("OCULTA_CABLE_ASPIRADORA", "mcCableAspiradora"),
            pose("TOMA_ASPIRADORA", "CURRENT_CHARACTER", "TomaPerfil"),
            holdUp("EN_MANO_ASPIRADORA", "ASPIRADORA").wait(12));
    asleep.onUse("CONTROL").start(say("MSJ_PANEL", ItWorksOnMumuOnceSheHasEaten));
    asleep.onUse("BATERIA").start(say("MSJ_PANEL", SheWouldSwallowOnlyMe));

    Thing cable = room.thing("AUX_CABLE_ASPIRADORA", "mcAuxCableAspiradora");
    cable.onTap()
        .start(playClip("GPLAY_VENTANA_ASPIRADORA_INTENTA_DESCONECTAR", "mcVentanaAspiradora", "IntentaDesconectar"))
        .after("GPLAY_VENTANA_ASPIRADORA_INTENTA_DESCONECTAR",
            poseClip("GSTOP_VENTANA_ASPIRADORA_WENDRALMAN", "mcVentanaAspiradora", "Wendralman"))
        .after("GSTOP_VENTANA_ASPIRADORA_WENDRALMAN", say("MSJ_WENDRALMAN", ICannotReachIt).over("mcGuiaPanel").byHero());
    // The tweezers go first, so this cannot be started twice with them. The flag is set only when
    // the fainting has ended, and from then on the door queue shows the arrow. The hint flag set
    // beside it makes the arrow out of the window leave HINT_MIRA_VENTANA alone. Hiding the
    // cable's tap area also ends the failed attempt above.
    cable.onUse("PINZAS")
        .start(lose("PINZAS"))
        .after("PIERDE_PINZAS", playClip("GPLAY_VENTANA_ASPIRADORA_DESCONECTA", "mcVentanaAspiradora", "Desconecta").wait(7))
        .after("GPLAY_VENTANA_ASPIRADORA_DESCONECTA",
            playClip("GPLAY_CABLE_ASPIRADORA_CAE", "mcCableAspiradora", "Cae"),
            playClip("GPLAY_VENTANA_ASPIRADORA_DESCONECTA2", "mcVentanaAspiradora", "Desconecta2").wait(6))
        .after("GPLAY_VENTANA_ASPIRADORA_DESCONECTA2", play("ASPIRADORA_ESC_GPLAY_DESMAYA", "ASPIRADORA_ESC", "Desmaya"))
        .after("ASPIRADORA_ESC_GPLAY_DESMAYA",
            setFlag("DESACONECTO_ASPIRADORA"),
            setFlag("HINT_DESCONECTA_ASPIRADORA"),
            hide("AUX_CABLE_ASPIRADORA"),
            poseClip("GSTOP_VENTANA_ASPIRADORA_WENDRALMAN", "mcVentanaAspiradora", "Wendralman"),
            hide("AUX_VENTANA_TELE"));

    room.thing("CASITA_MONOPOLIO", "mcCasitaMonopolio").pickUp("AGACHA_PERFIL", "AgachaPerfil", "RIGHT", ABoardGameHouse);
    room.thing("BATERIA", "mcBateria").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", ABattery);

    room.exit("ARRIBA",
        enter("CUARTO_TELETUBIE", "mcFlechaArriba.mcTarget").facing("FRONT"));
    // Leaving the window undoes what its queue set up. If the cable is still in, DONTHAVE holds
    // and HINT_MIRA_VENTANA is cleared; once it is out, that flag stays as it is. The limit on
    // taps is lifted only after the hero has arrived in the other room, so nothing else can be
    // tapped during the change.
    room.thing("FLECHA_IZQUIERDA_CUARTO_ASPIRADORA", "mcFlechaIzquierda")
        .onTap()
        .start(hide("FLECHA_IZQUIERDA_CUARTO_ASPIRADORA"))
        .after("OCULTA_FLECHA_IZQUIERDA_CUARTO_ASPIRADORA",
            poseClip("GSTOP_VENTANA_ASPIRADORA_NORMAL", "mcVentanaAspiradora", "Normal"),
            decide("DECIDE_HINT_DESCONECTA_ASPIRADORA")
                .when("DONTHAVE@HINT_DESCONECTA_ASPIRADORA", "DROP_HINT_MIRA_VENTANA")
                .otherwise("NADA"))
        .named(clearFlag("HINT_MIRA_VENTANA"))
        .after("GSTOP_VENTANA_ASPIRADORA_NORMAL", enter("CUARTO_TELETUBIE").facing("BACK"))
        .after("A_CUARTO_TELETUBIE",
            allowAll("MOUSE_ENABLED"),
            hide("AUX_ASOMADO_ASPIRADORA"));
    // Shown only for the view from the window, where it answers taps that miss the cable. Tweezers
    // used here are kept; only the cable accepts them.
    Thing view = room.thing("AUX_ASOMADO_ASPIRADORA", "mcAuxAsomado");
    view.onTap().start(say("MSJ_PANEL", OnlyMyHeadFits).over("mcGuiaPanel").byHero());
    view.onUse("PINZAS").start(say("MSJ_PANEL", ICannotReachIt).over("mcGuiaPanel").byHero());

    // The two arrows and the view are shown later by the queues above. mcGuiaPanel is never shown
    // here: it only marks where messages appear.
    room.hideAtFirst({"mcFlechaArriba", "mcFlechaIzquierda", "mcGuiaPanel", "mcAuxAsomado"});
}
