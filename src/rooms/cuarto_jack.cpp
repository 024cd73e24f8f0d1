/*
 * Runs Jack's room around one watcher and one flag. While he is undefeated the watcher guards the
 * stripes and starts his attack when the hero touches them; the page has a second attack of its
 * own. Both attacks end in a defeat whose steps put the room back as it was and arm the watcher
 * again. DERROTO_JACK, set by the painted and lit bomb, makes the page free to take, keeps the
 * watcher off on later visits, and comes with the lever and the hammer.
 */
#include "rooms/texts/cuarto_jack.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The toy box of Laughing Jack. He strikes the hero if he steps on his stripes, or reaches for his page. He loves
// balls: a lit bomb that is painted like one defeats him.

void CuartoJack(RoomScript& room) {
    room.with(&Scene::RuleSorting, true);

    // The lever starts in the frame Baja, which stands for a missing RUEDA_ANTIHORARIA. A tap then
    // sets the flag and shows Normal; the next tap clears it and shows Baja again. Frame and flag
    // must change together, because the tap decides by the flag alone.
    room.newGame()
        .start(
            pose("PALANCA_RUEDA_GSTOP_BAJA", "PALANCA_RUEDA", "Baja"),
            take("PALETA"),
            take("PINCEL"),
            take("BOMBA_INV"),
            take("FOSFORO"),
            take("CAJA_FOSFORO"),
            setFlag("ACTIVA_CHECKZONE_JACK"));

    // setFlag names its step ADD_ plus the flag, which is how the decision can point to the two
    // steps below it. Each visit therefore arms the watcher again while Jack is undefeated, even
    // if a tap on the page had switched it off, and switches it off once he is beaten.
    room.queued("DELAY_CUARTO_JACK_INTRO")
        .start(
            enter("CUARTO_JACK", "mcFlechaAbajo.mcTarget").facing("BACK"),
            hide("JACK_C_CUARTO_JACK"),
            decide("DECIDE_DERROTO_JACK").when("HAVE@DERROTO_JACK", "ADD_DESACTIVA_CHECKZONE_JACK").otherwise("ADD_ACTIVA_CHECKZONE_JACK"))
        .named(
            setFlag("DESACTIVA_CHECKZONE_JACK"),
            setFlag("ACTIVA_CHECKZONE_JACK"));

    // Items that belong together can be joined in the bar, in whatever room the hero is.
    room.queued("DELAY_CUARTO_JACK_PALETA")
        .start(
            lose("PINCEL"),
            changeLook("PALETA_PINCEL", "PALETA", "Pincel"),
            setFlag("PINCEL_PALETA"),
            describe("CAMBIA_INFO_PALETA", "PALETA", APaletteWithABrush),
            setFlag("HINT_JUNTA_PINCEL"));
    // Started when the match is dropped on its box. The box is used up, but the match stays the
    // same item with a new look and a new text; PRENDIO_FOSFORO is what records that it burns.
    room.queued("DELAY_CUARTO_JACK_FOSFORO")
        .start(
            lose("CAJA_FOSFORO"),
            changeLook("FOSFORO_PRENDIDA", "FOSFORO", "Prendida"),
            setFlag("PRENDIO_FOSFORO"),
            describe("CAMBIA_INFO_FOSFORO", "FOSFORO", ALitMatch),
            setFlag("HINT_PRENDE_FOSFORO"));

    // Jack comes when the hero's feet touch the stripes.
    room.queued("CHECKZONE_JACK")
        .named(task("CHECK_TASK", "CHECK_EVENT", "HIT_CHAR")
                   .with(&Watching::EventSceneOnly, true)
                   .with(&Watching::HitMovieName, "mcDangerZone")
                   .with(&Watching::EventFlag, "ACTIVA_CHECKZONE_JACK")
                   .with(&Watching::DisableEventFlag, "DESACTIVA_CHECKZONE_JACK")
                   .with(&Launching::FriendToLunch, "DELAY_ATRAPA_JACK"));
    // Two figures play Jack here. JACK jumps out and leaves only his ball, then JACK_C appears at
    // his start mark and walks up to the hero. The floor under JACK and PAPEL is freed before the
    // walk, since both would stand in his way, and blocked again after the defeat. The last steps
    // undo the rest: JACK gets his normal pose, JACK_C turns left and is hidden. The watcher is
    // armed only after the defeat screen, so it can't strike twice in one attack.
    room.queued("DELAY_ATRAPA_JACK")
        .start(nothing("DUMMY"))
        .after("DUMMY", play("JACK_GPLAY_PARA", "JACK", "Para"))
        .after("JACK_GPLAY_PARA",
            pose("JACK_GSTOP_PELOTA_SOLA", "JACK", "PelotaSola"),
            show("JACK_C_CUARTO_JACK"),
            put("MUEVE_JACK_C_CUARTO_JACK_START_JACK_C", "JACK_C_CUARTO_JACK", "mcGuiaStartJackC"),
            freeFloor("FREE_BASE_JACK", "JACK"),
            freeFloor("FREE_BASE_PAPEL", "PAPEL"),
            walkUpTo("CAMINAR", "mcWendralman", "mcGuiaJack").by("mcJackC"))
        .after("CAMINAR",
            hide("CURRENT_CHARACTER"),
            play("JACK_C_CUARTO_JACK_GPLAY_GOLPEA", "JACK_C_CUARTO_JACK", "Golpea").wait(30))
        .defeat("JACK_C_CUARTO_JACK_GPLAY_GOLPEA", "Jack",
            blockFloor("BLOCK_BASE_JACK", "JACK"),
            blockFloor("BLOCK_BASE_PAPEL", "PAPEL"),
            pose("JACK_GSTOP_NORMAL", "JACK", "Normal"),
            enter("CUARTO_JACK", "mcGuiaStart").facing("FRONT"),
            show("CURRENT_CHARACTER"),
            face("ORIENTA_LEFT", "LEFT").by("JACK_C_CUARTO_JACK"),
            hide("JACK_C_CUARTO_JACK"))
        .after("SCREEN_PERDISTE", setFlag("ACTIVA_CHECKZONE_JACK"));

    room.floor();
    room.hero();
    room.thing("AUX_MANIVELA", "mcAuxManivela").remark(ThisIsAJackInTheBox);
    room.thing("AUX_AVISO_JACK", "mcAuxAvisoJack").remark(PushLaughRun);
    room.thing("AUX_MANOS", "mcAuxManos").remark(ManyHavePushedFromInside);
    room.thing("AUX_SOMBRA_JACK", "mcAuxSombraJack").remark(HisShadowStaysAnotherNight);
    room.thing("AUX_HILO_JACK", "mcAuxHilo").remark(CorvaskListens);
    // The walking Jack. He is hidden except during the attack on the stripes.
    room.thing("JACK_C_CUARTO_JACK", "mcJackC");
    room.thing("HALO", "mcHalo").ignoresTaps();

    // The watcher is switched off before the hero sets out, or the walk to the page could set off
    // the other attack on the way. If Jack then strikes from his box, SCREEN_PERDISTE arms it
    // again; if he is already beaten, the hero simply bends down and finds the note.
    room.thing("PAPEL", "mcPapel")
        .with(&Item::AlwaysBackward, true)  // flat on the floor
        .onTap()
        .start(setFlag("DESACTIVA_CHECKZONE_JACK"))
        .after("ADD_DESACTIVA_CHECKZONE_JACK", walk("CAMINAR_2").facing("RIGHT"))
        .after("CAMINAR_2", decide("DECIDE_DERROTO_JACK").when("HAVE@DERROTO_JACK", "AGACHA_PERFIL").otherwise("DUMMY"))
        .named(nothing("DUMMY"))
        .after("DUMMY",
            hide("CURRENT_CHARACTER"),
            hide("OCULTA_PAPEL_2", "PAPEL"),
            pose("JACK_GSTOP_AGACHADO", "JACK", "Agachado").wait(7))
        .after("JACK_GSTOP_AGACHADO", play("JACK_GPLAY_GOLPEA", "JACK", "Golpea").wait(25))
        .defeat("JACK_GPLAY_GOLPEA", "Jack",
            pose("JACK_GSTOP_NORMAL", "JACK", "Normal"),
            show("PAPEL"),
            enter("CUARTO_JACK", "mcGuiaStart").facing("FRONT"),
            show("CURRENT_CHARACTER"))
        .after("SCREEN_PERDISTE", setFlag("ACTIVA_CHECKZONE_JACK"))
        .named(pose("AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
        .noteFound("AGACHA_PERFIL", "PAPEL", face("CHAR_RIGHT", "RIGHT"));

    Thing jack = room.thing("JACK", "mcJack").description(LaughingJack);
    jack.remark(HeLaughsAtMe);
    jack.onUse("POKEBOLA").start(say("MSJ_PANEL", HeWouldNeverFit));
    // Painted and lit wins, lit alone ends in a defeat, painted alone or neither gets only a
    // remark. Both long branches hide and show the hero within the same script, so one of them
    // needs names of its own, such as OCULTA_CURRENT_CHARACTER_2; a plain hide or show would give
    // both steps the same name. When Jack has lost, he fades out while the lever fades in, and is
    // hidden only after that. The watcher is switched off last.
    jack.onUse("BOMBA_INV")
        .start(decide("DECIDE_PRENDIO_BOMBA")
                   .when("HAVE@PRENDIO_BOMBA_PINTADA", "CAMINAR_BOMBA_2")
                   .when("HAVE@PRENDIO_BOMBA", "CAMINAR_BOMBA")
                   .when("HAVE@PINTO_BOMBA", "MSJ_PINTADA")
                   .otherwise("MSJ_WENDRALMAN"))
        .named(walkTo("CAMINAR_BOMBA_2", "mcGuiaBomba").facing("LEFT"))
        .after("CAMINAR_BOMBA_2",
            lose("BOMBA_INV"),
            hide("OCULTA_CURRENT_CHARACTER_2", "CURRENT_CHARACTER"),
            play("JACK_GPLAY_LANZA_BOMBA_PINTADA", "JACK", "LanzaBombaPintada").wait(18))
        .after("JACK_GPLAY_LANZA_BOMBA_PINTADA",
            ignoreTaps("DESTROY_EVENTS", "JACK"),
            play("JACK_GPLAY_PIERDE", "JACK", "Pierde"))
        .after("JACK_GPLAY_PIERDE", say("MSJ_JACK", HaWhatAPrettyBall).by("JACK").aside(150, 20))
        .after("MSJ_JACK",
            play("JACK_GPLAY_PIERDE2", "JACK", "Pierde2"),
            nothing("DUMMY_MARTILLO").wait(12))
        .after("DUMMY_MARTILLO", show("MARTILLO"))
        .after("JACK_GPLAY_PIERDE2",
            setFlag("DERROTO_JACK"),
            setFlag("HINT_DERROTA_JACK"),
            crossOut("SHOW_X_CUARTO_JACK", "CUARTO_JACK"),
            show("MUESTRA_CURRENT_CHARACTER_2", "CURRENT_CHARACTER"),
            pose("JACK_GSTOP_GANO", "JACK", "Gano"))
        .after("JACK_GSTOP_GANO",
            fadeOut("APAGA_JACK", "JACK", 50),
            show("PALANCA_RUEDA"),
            sound("START_LASER_TRANSFORMA", "laser_transforma"),
            fadeIn("ENCIENDE_PALANCA_RUEDA", "PALANCA_RUEDA", 50))
        .after("ENCIENDE_PALANCA_RUEDA", hide("JACK"))
        .after("OCULTA_JACK",
            setFlag("DESACTIVA_CHECKZONE_JACK"),
            nothing("DUMMY_ANUNCIO"))
        .advert()
        // The bomb is lit but not painted: Jack recognises it, and throws it.
        .named(walkTo("CAMINAR_BOMBA", "mcGuiaBomba").facing("LEFT"))
        .after("CAMINAR_BOMBA",
            hide("CURRENT_CHARACTER"),
            play("JACK_GPLAY_LANZA_BOMBA", "JACK", "LanzaBomba").wait(25))
        .defeat("JACK_GPLAY_LANZA_BOMBA", "Jack2",
            pose("JACK_GSTOP_NORMAL", "JACK", "Normal"),
            enter("CUARTO_JACK", "mcGuiaStart").facing("FRONT"),
            show("CURRENT_CHARACTER"),
            take("BOMBA_INV"))
        .named(
            say("MSJ_WENDRALMAN", HeWouldOnlySitOnIt),
            say("MSJ_PINTADA", TheBallLacksASpark));

    // The lever reverses the circus wheel.
    room.thing("PALANCA_RUEDA", "mcPalancaRueda")
        .onTap()
        .start(decide("DECIDE_MOVIO_PALANCA").when("DONTHAVE@RUEDA_ANTIHORARIA", "CAMINAR_PALANCA").otherwise("CAMINAR"))
        .named(walkTo("CAMINAR_PALANCA", "mcGuiaPalanca").facing("LEFT"))
        .after("CAMINAR_PALANCA",
            setFlag("RUEDA_ANTIHORARIA"),
            pose("CHAR_GSTOP_ESTIRA_MANO_PERFIL_2", "CURRENT_CHARACTER", "EstiraManoPerfil").wait(10))
        .after("CHAR_GSTOP_ESTIRA_MANO_PERFIL_2",
            face("ORIENTA_LEFT", "LEFT"),
            pose("PALANCA_RUEDA_GSTOP_NORMAL", "PALANCA_RUEDA", "Normal"),
            sound("START_CARTOON_SUBE_GO_UP", "cartoon_sube_go_up"),
            setFlag("HINT_MUEVE_PALANCA"))
        .named(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR",
            clearFlag("RUEDA_ANTIHORARIA"),
            pose("CHAR_GSTOP_ESTIRA_MANO_PERFIL", "CURRENT_CHARACTER", "EstiraManoPerfil").wait(10))
        .after("CHAR_GSTOP_ESTIRA_MANO_PERFIL",
            face("ORIENTA_RIGHT", "RIGHT"),
            pose("PALANCA_RUEDA_GSTOP_BAJA", "PALANCA_RUEDA", "Baja"),
            sound("START_CARTOON_SUBE_GO_UP_2", "cartoon_sube_go_up"),
            decide("DECIDE_HINT_JALA_MUNECO").when("DONTHAVE@HINT_JALA_MUNECO", "DROP_HINT_MUEVE_PALANCA").otherwise("NADA"))
        .named(clearFlag("HINT_MUEVE_PALANCA"))
        .afterAny({"PALANCA_RUEDA_GSTOP_NORMAL", "PALANCA_RUEDA_GSTOP_BAJA"}, say("MSJ_PANEL", SomethingBigChangedItsMind));

    // Passes steps instead of a text, because picking up the ball also changes its description.
    room.thing("POKEBOLA", "mcPokebola")
        .pickUp("CHAR_GSTOP_AGACHA_PERFIL", "AgachaPerfil", "RIGHT",
            describe("CAMBIA_INFO_POKEBOLA", "POKEBOLA", AnEmptyCaptureBall),
            take("POKEBOLA"),
            face("ORIENTA_RIGHT", "FRONT"));
    // Can't be picked up until Jack's defeat shows it, shortly after his second losing animation
    // has started.
    room.thing("MARTILLO", "mcMartillo").pickUp("AGACHA_ESPALDA", "AgachaEspalda", "BACK", AHammer);

    room.exit("ABAJO",
        enter("CUARTO_CIRCO", "mcFlechaArriba.mcTarget").facing("FRONT"));

    // Some of these return: the lever and the hammer when Jack is beaten, mcJackC during his
    // attack. mcDangerZone never does; it is only the area that the watcher tests against the
    // hero.
    room.hideAtFirst({"mcGuiaBomba", "mcGuiaStart", "mcGuiaPalanca", "mcPalancaRueda", "mcDangerZone", "mcJackC", "mcGuiaStartJackC", "mcMartillo"});
    room.frontToBack("RULE_FLECHA_ABAJO_CUARTO_JACK",
        {"FLECHA_ABAJO_CUARTO_JACK", "MARTILLO", "POKEBOLA", "HALO", "JACK", "PALANCA_RUEDA", "PAPEL"});
}
