/*
 * Plays the Rake's scenes as queued tasks that hand over to one another and to the neighbouring
 * rooms. A thrown ring starts DELAY_CUARTO_RAKE_LANZA_ANILLO, which leaves only the remote control
 * usable and runs the Rake's walk to the ring beside itself. That walk ends by reading
 * APRETO_CONTROL: if set, the ABSORBBER task beats him, otherwise he jumps and CUARTO_EYELESS goes
 * on with the attack. The same room also serves as a view through the hole, which
 * DELAY_CUARTO_RAKE_VENTANA sets up and the right arrow takes down.
 */
#include "rooms/texts/cuarto_rake.h"
#include "rooms/texts/cuarto_teletubie.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The Rake's room. The Rake jumps at the hero if he walks in. A golden ring makes the Rake come out; if the player
// presses the remote control while he picks it up, the vacuum cleaner behind the wall sucks him in.

void CuartoRake(RoomScript& room) {
    // With the Rake beaten, this only brings back the left arrow, which is hidden at first.
    // Otherwise the mouse is blocked and the hero hidden before the Rake moves, and poses with
    // waits of 12, 10 and 20 lead up to the attack in CUARTO_EYELESS. The Rake is kept in front so
    // that nothing covers his jump.
    room.queued("DELAY_CUARTO_RAKE_INTRO")
        .start(
            enter("CUARTO_RAKE", "mcFlechaIzquierda.mcTarget").facing("RIGHT"),
            showClip("MUESTRA_RAKE_MURO", "Main.Root.mcCuartoEyeless.mcRakeMuro"),
            decide("DECIDE_DERROTO_RAKE").when("HAVE@DERROTO_RAKE", "MUESTRA_FLECHA_IZQUIERDA_CUARTO_RAKE").otherwise("DUMMY_2"))
        .named(
            show("FLECHA_IZQUIERDA_CUARTO_RAKE"),
            nothing("DUMMY_2"))
        .after("DUMMY_2",
            allowOnly("MOUSE_DISABLED"),
            hide("OCULTA_CURRENT_CHARACTER_2", "CURRENT_CHARACTER"),
            pose("RAKE_GSTOP_ENTRA", "RAKE", "Entra"),
            nothing("DUMMY_3").wait(12))
        .after("DUMMY_3", pose("RAKE_GSTOP_SORPRENDE_2", "RAKE", "Sorprende").wait(10))
        .after("RAKE_GSTOP_SORPRENDE_2",
            keepInFront("START_ALWAYS_FORWARD", "RAKE"),
            play("RAKE_GPLAY_SALTA", "RAKE", "Salta").wait(20))
        .after("RAKE_GPLAY_SALTA", queue("DELAY_ATACA_RAKE", "DELAY_CUARTO_EYELESS", "DELAY_CUARTO_EYELESS_ATACA_RAKE"));

    // The Rake fetches the ring beside the main tasks, so that the player can press the remote control meanwhile.
    room.queued("DELAY_CUARTO_RAKE_LANZA_ANILLO")
        .start(
            enter("CUARTO_RAKE"),
            allowOnly("MOUSE_DISABLED", "", "CONTROL"),
            startBeside("FREE_FLOW_START_FREE_AGARRA_ANILLO", "DELAY_CUARTO_RAKE", "DELAY_CUARTO_RAKE_FREE_AGARRA_ANILLO"),
            hide("CURRENT_CHARACTER"));
    // AGARRA_ANILLO is set while he goes for the ring and cleared when the chance has passed.
    // APRETO_CONTROL is read just once, after Recoge and its wait of 10, so a press after that
    // can't change the ending. On the losing way the mouse is blocked again, this time without an
    // exception for the remote control, and the remark about the battery is ended before the jump.
    room.queued("DELAY_CUARTO_RAKE_FREE_AGARRA_ANILLO")
        .start(
            hide("CURRENT_CHARACTER"),
            hide("FLECHA_IZQUIERDA_CUARTO_RAKE"),
            setFlag("AGARRA_ANILLO"),
            play("RAKE_GPLAY_TIRA_ANILLO", "RAKE", "TiraAnillo").wait(5))
        .after("RAKE_GPLAY_TIRA_ANILLO", play("RAKE_GPLAY_RECOGE", "RAKE", "Recoge").wait(10))
        .after("RAKE_GPLAY_RECOGE", decide("DECIDE_APRETO_CONTROL").when("HAVE@APRETO_CONTROL", "DELAY_ABSORBBER").otherwise("DUMMY_2"))
        .named(
            queue("DELAY_ABSORBBER", "DELAY_CUARTO_RAKE", "DELAY_CUARTO_RAKE_ABSORBBER"),
            nothing("DUMMY_2"))
        .after("DUMMY_2",
            clearFlag("AGARRA_ANILLO"),
            pose("RAKE_GSTOP_CON_ANILLO", "RAKE", "ConAnillo").wait(8))
        .after("RAKE_GSTOP_CON_ANILLO", pose("RAKE_GSTOP_VOLTEA", "RAKE", "Voltea").wait(10))
        .after("RAKE_GSTOP_VOLTEA",
            allowOnly("MOUSE_DISABLED_2"),
            endBeside("FREE_FLOW_END_SIN_BATERIA", "DELAY_CUARTO_RAKE", "DELAY_CUARTO_RAKE_SIN_BATERIA"),
            keepInFront("START_ALWAYS_FORWARD", "RAKE"),
            play("RAKE_GPLAY_SALTA2", "RAKE", "Salta2").wait(20))
        .after("RAKE_GPLAY_SALTA2",
            queue("DELAY_ATACA2_RAKE", "DELAY_CUARTO_EYELESS", "DELAY_CUARTO_EYELESS_ATACA2_RAKE"));
    // The Rake is hidden only after his animation, and the ring stays behind with an area of its
    // own. The view then shows the vacuum in the room behind the wall for a wait of 50 before it
    // moves to CUARTO_EYELESS. Only there does the mouse work freely again, as a tap in between
    // could break into the scene.
    room.queued("DELAY_CUARTO_RAKE_ABSORBBER")
        .start(
            setFlag("DERROTO_RAKE"),
            setFlag("HINT_DERROTA_RAKE"),
            crossOut("SHOW_X_CUARTO_RAKE", "CUARTO_RAKE"),
            poseClip("GSTOP_AGUJERO_NORMAL", "mcAgujero", "Normal"),
            play("RAKE_GPLAY_ADSORBE", "RAKE", "Adsorbe").wait(8))
        .after("RAKE_GPLAY_ADSORBE",
            hide("RAKE"),
            showClip("MUESTRA_AGUJERO", "mcAgujero"),
            showClip("MUESTRA_ANILLO", "mcAnillo").wait(8),
            show("AUX_ANILLO"))
        .after("MUESTRA_ANILLO",
            enter("CUARTO_PREVIO_RAKE"),
            hide("WENDRALMAN_CUARTO_PREVIO_RAKE"),
            pose("ASPIRADORA_RAKE_GSTOP_DUERME", "ASPIRADORA_RAKE", "Duerme"),
            nothing("DUMMY_2").wait(50))
        .after("DUMMY_2", enter("CUARTO_EYELESS").facing("RIGHT"))
        .after("A_CUARTO_EYELESS",
            allowAll("MOUSE_ENABLED"),
            nothing("DUMMY_ANUNCIO"))
        .advert();

    // The remote control has no effect. The Rake doesn't wait until the hero has said so: his jump ends the remark.
    room.queued("DELAY_CUARTO_RAKE_SIN_BATERIA")
        .start(say("MSJ_PANEL", MumuHasNoBattery).over("mcFlechaIzquierda").aside(130, 0).byHero());

    // The hero looks through the hole from the room behind.
    room.queued("DELAY_CUARTO_RAKE_VENTANA")
        .start(
            enter("CUARTO_RAKE"),
            showClip("MUESTRA_RAKE_MURO", "Main.Root.mcCuartoEyeless.mcRakeMuro"),
            poseClip("GSTOP_AGUJERO_CARA", "mcAgujero", "Cara"),
            hide("CURRENT_CHARACTER"),
            show("FLECHA_DERECHA_CUARTO_RAKE"),
            hide("FLECHA_IZQUIERDA_CUARTO_RAKE"),
            allowOnly("MOUSE_DISABLED", "FLECHA_DERECHA_CUARTO_RAKE;AUX_ASOMADO_RAKE;AUX_COSAS_RAKE"),
            show("AUX_ASOMADO_RAKE"),
            show("AUX_COSAS_RAKE"));

    room.floor();
    room.hero();
    room.thing("EYELESS_CUARTO_RAKE", "mcEyeless");

    // The vacuum only brings a remark here and stays with the hero; it has to be laid down in the
    // room behind the wall.
    room.thing("RAKE", "mcRake").ignoresTaps().onUse("ASPIRADORA").start(say("PANEL", MumuDoesntFitThroughTheHole));
    // Just a drawing, whose pose is set by the scripts: Cara while the hero looks in, Normal
    // otherwise, and Aspiradora from the room behind once the trunk is in.
    room.thing("AGUJERO", "mcAgujero").ignoresTaps();

    room.thing("NOTA_RAKE", "mcNotaRake")
        .onTap()
        .start(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", pose("AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
        .noteFound("AGACHA_PERFIL", "NOTA_RAKE", face("CHAR_RIGHT", "RIGHT"));
    room.thing("AUX_ANILLO", "mcAuxAnillo").remark(RakeHadItInHisHands);
    room.thing("AUX_LAMPARA_RAKE", "mcAuxLamparaRake").remark(ItIsAlwaysAutumnHere);
    room.thing("AUX_HOJA_RAKE", "mcAuxHojaRake").remark(ALeafBehindBars);
    room.thing("AUX_HILO_RAKE", "mcAuxHilo").remark(MoreThreadsThanBefore);
    room.thing("DISKETTERA_NARANJA", "mcDisketteraNaranja").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", AnOrangeDiskette);
    room.thing("ILUMINADOR", "mcIluminador").pickUp("ESTIRA_ESPALDA", "EstiraManoEspalda", "BACK", ASpotlight);

    room.exit("IZQUIERDA",
        enter("CUARTO_EYELESS", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    // A plain thing instead of an exit, because the hero doesn't walk out here but stops looking
    // through the hole. It puts back the hole's pose, frees the mouse and hides itself and both
    // areas of the view. The left arrow returns only if the Rake is beaten, as in the intro.
    room.thing("FLECHA_DERECHA_CUARTO_RAKE", "mcFlechaDerecha")
        .onTap()
        .start(
            poseClip("GSTOP_AGUJERO_NORMAL", "mcAgujero", "Normal"),
            hide("FLECHA_DERECHA_CUARTO_RAKE"),
            decide("DECIDE_DERROTO_RAKE").when("HAVE@DERROTO_RAKE", "MUESTRA_FLECHA_IZQUIERDA_CUARTO_RAKE").otherwise("NADA"),
            goBack("A_ESCENA_PREVIA"),
            face("ORIENTA_LEFT", "LEFT"),
            allowAll("MOUSE_ENABLED"),
            hide("AUX_ASOMADO_RAKE"),
            hide("AUX_COSAS_RAKE"))
        .named(show("FLECHA_IZQUIERDA_CUARTO_RAKE"));
    // The hero himself is hidden in this view, so his words are placed over the marker
    // mcGuiaPanel.
    room.thing("AUX_ASOMADO_RAKE", "mcAuxAsomado")
        .onTap()
        .start(decide("DECIDE_DERROTO_RAKE").when("HAVE@DERROTO_RAKE", "MSJ_PANEL").otherwise("MSJ_PANEL_2"))
        .named(
            say("MSJ_PANEL", OnlyMyHeadFits).over("mcGuiaPanel").byHero(),
            say("MSJ_PANEL_2", RakeSitsBesideTheNote).over("mcGuiaPanel").byHero());
    room.thing("AUX_COSAS_RAKE", "mcAuxCosas").onTap().start(say("MSJ_PANEL", RakeIsAtReception).over("mcGuiaPanel").byHero());

    // Both arrows start hidden because each belongs to one way of being here: the left one to a
    // visit after the Rake's defeat, the right one to the view through the hole.
    room.hideAtFirst({"mcFlechaIzquierda", "mcFlechaDerecha", "mcAnillo", "mcAuxAnillo", "mcAuxAsomado", "mcAuxCosas", "mcGuiaPanel"});
    room.frontToBack("RULE_NOTA_RAKE",
        {"FLECHA_IZQUIERDA_CUARTO_RAKE", "RAKE", "NOTA_RAKE", "FLECHA_DERECHA_CUARTO_RAKE", "DISKETTERA_NARANJA"});
}
