/*
 * Scripts the ways into this room as queued scenes, then its things, item uses and exits.
 * DELAY_CUARTO_EYELESS_INTRO turns on DERROTO_EYELESS: with the flag it shows the three arrows,
 * without it Eyeless walks over, seizes the hero and the defeat follows. The steps hung on DUMMY_2
 * there, allowOnly among them, belong to the second case alone, and REINICIA_JUEGO lifts that
 * limit again. The arrows start hidden, so a scene that leaves the hero free in here has to show
 * them. A ring thrown at AUX_RAKE carries on in CUARTO_RAKE through queue, with LANZA_ANILLO set
 * beforehand.
 */
#include "rooms/texts/cuarto_eyeless.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The ear room of Eyeless, who hears everything and catches the hero if he walks in. Once Eyeless is gone, there are
// six blocks and a hamster to take. Through the door at the right the hero can throw a ring to the Rake, who comes over
// and attacks him if the trap fails.

void CuartoEyeless(RoomScript& room) {
    room.with(&Scene::RuleSorting, true);

    // A new game that begins here has reached the Rake: Eyeless is gone, and the vacuum cleaner is ready.
    room.newGame()
        .start(
            take("ANILLO_INV"),
            show("FLECHA_DERECHA_CUARTO_EYELESS"),
            setFlag("PRENDIO_BATERIA"),
            setFlag("COLOCO_TROMPA"),
            take("CONTROL"),
            show("FLECHA_ABAJO_CUARTO_EYELESS"),
            setFlag("DERROTO_EYELESS"),
            hide("EYELESS_CUARTO_EYELESS"));

    // The hero comes in from the graves.
    room.queued("DELAY_CUARTO_EYELESS_INTRO")
        .start(
            enter("CUARTO_EYELESS", "mcFlechaIzquierda.mcTarget").facing("RIGHT").with(&Task::Expresion, "Normal"),
            show("EYELESS_CABEZA"),
            decide("DECIDE_DERROTO_EYELESS").when("HAVE@DERROTO_EYELESS", "DUMMY_4").otherwise("DUMMY_2"))
        .named(nothing("DUMMY_4"))
        .after("DUMMY_4",
            show("FLECHA_ABAJO_CUARTO_EYELESS"),
            show("FLECHA_DERECHA_CUARTO_EYELESS"),
            show("FLECHA_IZQUIERDA_CUARTO_EYELESS"))
        .named(nothing("DUMMY_2"))
        .after("DUMMY_2",
            put("MUEVE_CURRENT_CHARACTER_START_SE", "CURRENT_CHARACTER", "mcGuiaStartSE"),
            moveCharacter("REUBICA_EYELESS", "mcEyeless", "CUARTO_EYELESS"),
            nothing("DUMMY_3").wait(12))
        .after("DUMMY_3", say("MSJ_EYELESS", ShhIWasWaitingForYou).by("EYELESS_CUARTO_EYELESS").poses("Escucha", "LEFT").heroLooks("Asusta", "Asusta"))
        .after("MSJ_EYELESS", walkTo("CAMINAR", "mcGuiaAtrapaEyeless").by("mcEyeless").facing("LEFT"))
        .after("CAMINAR",
            hide("CURRENT_CHARACTER"),
            play("EYELESS_CUARTO_EYELESS_GPLAY_AGARRA", "EYELESS_CUARTO_EYELESS", "Agarra").wait(25))
        .defeat("EYELESS_CUARTO_EYELESS_GPLAY_AGARRA", "Eyeless",
            show("MUESTRA_EYELESS_CABEZA_2", "EYELESS_CABEZA"),
            face("ORIENTA_LEFT", "LEFT").by("EYELESS_CUARTO_EYELESS"),
            goTo("A_CUARTO_PREVIO_EYELESS_2", "CUARTO_PREVIO_EYELESS", "mcGuiaStart").facing("RIGHT"),
            put("MUEVE_EYELESS_CUARTO_EYELESS_EYELESS", "EYELESS_CUARTO_EYELESS", "mcGuiaEyeless"))
        // No item helps against Eyeless in here.
        .after("DUMMY_2", allowOnly("MOUSE_DISABLED"))
        .after("REINICIA_JUEGO", allowAll("MOUSE_ENABLED"));

    // The hero has played the ocarina outside Eyeless's door.
    room.queued("DELAY_CUARTO_EYELESS_CAMINA")
        .start(
            enter("CUARTO_EYELESS").wait(7),
            moveCharacter("REUBICA_EYELESS", "mcEyeless", "CUARTO_EYELESS"),
            hide("CURRENT_CHARACTER"))
        .after("A_CUARTO_EYELESS",
            face("ORIENTA_LEFT", "LEFT").by("WENDRALMAN_CUARTO_PREVIO_EYELESS"),
            say("MSJ_EYELESS", ShhWhatIsThatMusic).by("EYELESS_CUARTO_EYELESS").poses("Escucha", "LEFT"))
        .after("MSJ_EYELESS",
            hideClip("OCULTA_BLOCK_WALK", "mcBlockWalk"),
            walkTo("CAMINAR_WALK_EYELESS", "mcGuiaWalkEyeless").by("mcEyeless").facing("LEFT"))
        .after("CAMINAR_WALK_EYELESS", showClip("MUESTRA_BLOCK_WALK", "mcBlockWalk"))
        .after("MUESTRA_BLOCK_WALK",
            queue("DELAY_ENTRA_EYELESS", "DELAY_CUARTO_PREVIO_EYELESS", "DELAY_CUARTO_PREVIO_EYELESS_ENTRA_EYELESS"));

    // The Rake has chased the hero out of his hall, and catches him here.
    const auto rakeAttacks = [](Script script, std::initializer_list<BranchCase> cards) {
        // Both Rake attacks share these steps and differ in the cards, the list of conditions from
        // which defeat takes its ending. The hero and the three arrows are hidden while
        // mcRakeAtaca is on show, and DUMMY_2 waits 35 before the defeat. The steps handed to
        // defeat put the room back: arrows and hero shown, clip hidden, RAKE back to Normal.
        // Whatever start hides must be shown again there, or it stays hidden after the defeat. The
        // script is returned so that a caller can hang more steps on it.
        return script.start(
                enter("CUARTO_EYELESS"),
                hide("CURRENT_CHARACTER"),
                hide("FLECHA_ABAJO_CUARTO_EYELESS"),
                hide("FLECHA_DERECHA_CUARTO_EYELESS"),
                hide("FLECHA_IZQUIERDA_CUARTO_EYELESS"),
                showClip("MUESTRA_RAKE_ATACA", "mcRakeAtaca"))
            .after("A_CUARTO_EYELESS", nothing("DUMMY_2").wait(35))
            .defeat("DUMMY_2", cards,
                goTo("A_CUARTO_EYELESS_2", "CUARTO_EYELESS", "mcGuiaStart").facing("RIGHT"),
                pose("RAKE_GSTOP_NORMAL", "RAKE", "Normal"),
                show("FLECHA_ABAJO_CUARTO_EYELESS"),
                show("FLECHA_DERECHA_CUARTO_EYELESS"),
                show("FLECHA_IZQUIERDA_CUARTO_EYELESS"),
                hideClip("OCULTA_RAKE_ATACA", "mcRakeAtaca"),
                allowAll("MOUSE_ENABLED"),
                show("CURRENT_CHARACTER"));
    };
    // With ELSE as its single case, this attack has one ending, Rake. The second attack tests the
    // furthest progress first: COLOCO_TROMPA and PRENDIO_BATERIA together give Rake4,
    // HINT_PONE_ASPIRADORA without that pair gives Rake3, and neither gives Rake2. Its extra steps
    // wait for REINICIA_JUEGO, a step that comes from defeat, and undo the throw: LANZA_ANILLO is
    // cleared and ANILLO_ORO returned, so the hero can throw it again.
    rakeAttacks(room.queued("DELAY_CUARTO_EYELESS_ATACA_RAKE"), {{"ELSE", "Rake"}});
    // The Rake already had the ring, and gives it back.
    rakeAttacks(room.queued("DELAY_CUARTO_EYELESS_ATACA2_RAKE"),
        {{"HAVE@COLOCO_TROMPA;HAVE@PRENDIO_BATERIA", "Rake4"}, {"HAVE@HINT_PONE_ASPIRADORA", "Rake3"}, {"ELSE", "Rake2"}})
        .after("REINICIA_JUEGO",
            show("EYELESS_CABEZA"),
            clearFlag("LANZA_ANILLO"),
            take("ANILLO_ORO"));

    room.floor();
    // The scenes above use both names. Speech, poses and hiding go by the id
    // EYELESS_CUARTO_EYELESS, while walkTo and moveCharacter go by the clip mcEyeless, so the two
    // must stay paired.
    room.thing("EYELESS_CUARTO_EYELESS", "mcEyeless");
    room.hero();
    room.thing("AUX_TROMPETILLAS", "mcAuxTrompetillas").remark(EvenMyThoughtsShouldWhisper);
    room.thing("AUX_RETRATO_EYELESS", "mcAuxRetratoEyeless").remark(HisPortraitHangsUpsideDown);
    room.thing("AUX_CAMPANA_EYELESS", "mcAuxCampanaEyeless").remark(TheyHaveGaggedTheBell);
    room.thing("AUX_METRONOMO", "mcAuxMetronomo").remark(AMetronomeWithEarmuffs);
    room.thing("AUX_HILO_EYELESS", "mcAuxHilo").remark(CorvaskListens);
    // The clip is in the hideAtFirst list below, so the remark is out of reach until mcRakeMuro is
    // shown.
    room.thing("RAKE_MURO", "mcRakeMuro").with(&Item::AlwaysBackward, true).remark(ALikenessBurntIntoTheWall);
    // The wall comes first in the front-to-back list, ahead of the arrows, the hamster and the
    // blocks. It has to ignore taps, or it could catch those meant for what lies behind it.
    room.thing("PARED_EYELESS", "mcParedEyeless").ignoresTaps();

    // The door at the right, to the Rake's room.
    Thing door = room.thing("AUX_RAKE", "mcAuxRake").ignoresTaps();
    // The hero keeps ANILLO_INV in both cases. Until DERROTO_RAKE is set he says why he won't
    // throw them, and afterwards the choice is NADA.
    door.onUse("ANILLO_INV")
        .start(decide("DECIDE_DERROTO_RAKE").when("HAVE@DERROTO_RAKE", "NADA").otherwise("MSJ_WEDRALMAN"))
        .named(say("MSJ_WEDRALMAN", NotAllTheRingsAtOnce));
    // Losing the ring and setting the flags hang on the hero's arrival, while the change of room
    // waits for the pose DA_ANILLO_ORO. The throw is therefore on record before
    // DELAY_CUARTO_RAKE_LANZA_ANILLO is queued. The pose is declared below the block that waits
    // for it, since after finds steps by name and not by their place in the chain.
    door.onUse("ANILLO_ORO")
        .start(walkTo("CAMINAR_TIRAR_ANILLO", "mcGuiaTirarAnillo").facing("RIGHT"))
        .after("CAMINAR_TIRAR_ANILLO",
            lose("ANILLO_ORO"),
            setFlag("LANZA_ANILLO"),
            setFlag("HINT_LANZA_ANILLO"))
        .after("DA_ANILLO_ORO", queue("DELAY_LANZA_ANILLO", "DELAY_CUARTO_RAKE", "DELAY_CUARTO_RAKE_LANZA_ANILLO"))
        .after("CAMINAR_TIRAR_ANILLO",
            pose("DA_ANILLO_ORO", "CURRENT_CHARACTER", "DaPerfil").wait(12),
            holdUp("EN_MANO_ANILLO_ORO", "ANILLO_ORO"));

    // The six blocks are for Herobrine's room.
    room.thing("BLOQUES", "mcBloques")
        .pickUp("CHAR_GSTOP_ESTIRA_MANO_ESPALDA", "EstiraManoEspalda", "BACK",
            face("ORIENTA_BACK", "BACK"),
            hide("BLOQUES"),
            take("CUBO_INV1"),
            take("CUBO_INV2"),
            take("CUBO_INV3"),
            take("CUBO_INV4"),
            take("CUBO_INV5"),
            take("CUBO_INV6"),
            changeLook("CUBO_INV1_NUM1", "CUBO_INV1", "Num1"),
            changeLook("CUBO_INV2_NUM2", "CUBO_INV2", "Num2"),
            changeLook("CUBO_INV3_NUM3", "CUBO_INV3", "Num3"),
            changeLook("CUBO_INV4_NUM4", "CUBO_INV4", "Num4"),
            changeLook("CUBO_INV5_NORMAL", "CUBO_INV5", "Num5"),
            changeLook("CUBO_INV6_NUM6", "CUBO_INV6", "Num6"));
    // The hamster goes into the inventory under its own name, so the short form of pickUp with a
    // text will do. BLOQUES needs its steps written out because one thing in the room turns into
    // six items, each with its own look.
    room.thing("HAMSTER", "mcHamster").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", AHamster);

    room.exit("IZQUIERDA",
        enter("CUARTO_PREVIO_EYELESS", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    // The other two exits enter the next room directly. This one queues the intro scene of
    // CUARTO_RAKE instead, and so leaves the arrival to that scene.
    room.exit("DERECHA",
        showOnMap("CUARTO_RAKE"),
        queue("DELAY_INTRO", "DELAY_CUARTO_RAKE", "DELAY_CUARTO_RAKE_INTRO"));
    room.exit("ABAJO",
        showOnMap("CUARTO_DUMMY"),
        enter("CUARTO_DUMMY", "mcFlechaArriba.mcTarget").facing("FRONT"));

    // The mcGuia clips are only places for walkTo, put and goTo to aim at, so they stay unseen.
    // The arrows wait for a scene to show them, and mcRakeAtaca appears only during an attack.
    // This list takes clip names, whereas show and hide take ids such as
    // FLECHA_ABAJO_CUARTO_EYELESS.
    room.hideAtFirst({"mcFlechaDerecha", "mcFlechaIzquierda", "mcGuiaEyeless", "mcGuiaWalkEyeless", "mcGuiaStart", "mcGuiaTirarAnillo",
        "mcGuiaAtrapaEyeless", "mcGuiaStartSE", "mcFlechaAbajo", "mcRakeAtaca", "mcRakeMuro"});
    room.frontToBack("RULE_FLECHA_DERECHA_CUARTO_EYELESS",
        {"PARED_EYELESS", "FLECHA_ABAJO_CUARTO_EYELESS", "FLECHA_DERECHA_CUARTO_EYELESS", "FLECHA_IZQUIERDA_CUARTO_EYELESS", "HAMSTER", "BLOQUES"});
}
