#include "rooms/texts/cuarto_link.h"
#include "rooms/script.h"

// A knight in a cursed statue. The page that shows beside him is a trap; the mask of Mayora sets him free. He leaves
// a real one, and his sword, which takes spinach.

void CuartoLink(RoomScript& room) {
    room.newGame()
        .start(nothing("DUMMY"))
        .after("DUMMY",
            take("GANA_ESPINACA", "ESPINACA"),
            take("GANA_MAJORA", "MAJORA"),
            take("GANA_NOTAS_HOJA", "NOTAS_HOJA"),
            take("GANA_AGUA_BENDITA", "AGUA_BENDITA"),
            showHintButton("HINT_BUTTON_SHOW"),
            task("ADD_PREVIOUS_HINT_ACTIONS", "ADD_PREVIOUS_HINT_ACTIONS", "", "HINT_PONE_MAJORA"),
            setFlag("ADD_HINT_PUSO_TAILS", "HINT_PUSO_TAILS"),
            setFlag("ADD_HINT_MIRA_TAILS", "HINT_MIRA_TAILS"),
            setFlag("ADD_HINT_CONTROLA_TAILS", "HINT_CONTROLA_TAILS"),
            setFlag("ADD_HINT_AGUA_BENDITA", "HINT_AGUA_BENDITA"),
            setFlag("ADD_PRENDIO_LUZ", "PRENDIO_LUZ"),
            show("MUESTRA_FLECHA_DERECHA_CUARTO_COMPUTADORA", "FLECHA_DERECHA_CUARTO_COMPUTADORA"));
    room.queued("DELAY_CUARTO_LINK_INTRO").start(nothing("DUMMY"));

    room.floor();
    room.hero();

    room.thing("AUX_HOJA_LINK", "mcAuxHojaLink")
        .onTap()
        .start(walkTo("CAMINAR_LINK", "mcGuiaLink").facing("RIGHT"))
        .after("CAMINAR_LINK",
            hide("OCULTA_CURRENT_CHARACTER", "CURRENT_CHARACTER"),
            play("LINK_GPLAY_TRANSFORMA", "LINK", "Transforma").wait(10))
        .after("LINK_GPLAY_TRANSFORMA", play("LINK_GPLAY_ATACA_ESPADA", "LINK", "AtacaEspada").wait(25))
        .after("LINK_GPLAY_ATACA_ESPADA", nothing("REINICIA_JUEGO"))
        .after("REINICIA_JUEGO",
            defeat("SCREEN_PERDISTE", "Link"),
            pose("LINK_GSTOP_NORMAL", "LINK", "Normal"),
            goTo("A_CUARTO_LINK", "CUARTO_LINK", "mcGuiaStart").facing("FRONT"),
            show("MUESTRA_CURRENT_CHARACTER", "CURRENT_CHARACTER"))
        .after("SCREEN_PERDISTE", musicAgain("REACTIVA_SONIDO"));

    // Once he has gone, this is his sword.
    Thing knight = room.thing("LINK", "mcLink");
    knight.onTap()
        .start(decide("DECIDE_ESPADA_LINK").when("HAVE@ESPADA_LINK", "CAMINAR_ESPADA").otherwise("MSJ_PANEL"))
        .named(
            say("MSJ_PANEL", AStatueOrAColleague),
            walkTo("CAMINAR_ESPADA", "mcGuiaEspada").facing("RIGHT"))
        .after("CAMINAR_ESPADA",
            hide("OCULTA_CURRENT_CHARACTER", "CURRENT_CHARACTER"),
            decide("DECIDE_COME_ESPINACA").when("HAVE@COME_ESPINACA", "LINK_GPLAY_SACA_ESPADA2").otherwise("LINK_GPLAY_SACA_ESPADA1"))
        .named(play("LINK_GPLAY_SACA_ESPADA2", "LINK", "SacaEspada2").wait(12))
        .after("LINK_GPLAY_SACA_ESPADA2",
            show("MUESTRA_CURRENT_CHARACTER_2", "CURRENT_CHARACTER"),
            hide("OCULTA_LINK", "LINK"),
            take("GANA_ESPADA", "ESPADA").heard(),
            face("ORIENTA_RIGHT_2", "RIGHT").wait(5))
        .after("ORIENTA_RIGHT_2",
            show("MUESTRA_PUERTA_ZALGO_ABIERTA", "PUERTA_ZALGO_ABIERTA"),
            showClip("MUESTRA_BLOCK_WALK", "mcBlockWalk"),
            poseClip("GSTOP_PUERTA_ZALGO_ABIERTA", "mcPuertaZalgo", "Abierta"),
            show("MUESTRA_FLECHA_DERECHA_CUARTO_LINK", "FLECHA_DERECHA_CUARTO_LINK"),
            setFlag("ADD_HINT_SACA_ESPADA", "HINT_SACA_ESPADA"))
        .named(play("LINK_GPLAY_SACA_ESPADA1", "LINK", "SacaEspada1"))
        .after("LINK_GPLAY_SACA_ESPADA1",
            show("MUESTRA_CURRENT_CHARACTER", "CURRENT_CHARACTER"),
            face("ORIENTA_RIGHT", "RIGHT"),
            pose("LINK_GSTOP_ESPADA", "LINK", "Espada"),
            say("MSJ_WENDRALMAN", TheSwordIsStuck).wider(30))
        .after("ORIENTA_RIGHT_2", hide("OCULTA_AUX_PUERTA_ZALGO", "AUX_PUERTA_ZALGO"));
    for (const char* ordinary : {"MASCARA1", "MASCARA2"})
        knight.onUse(ordinary)
            .start(decide("DECIDE_ESPADA_LINK").when("HAVE@ESPADA_LINK", "NADA").otherwise("MSJ_PANEL"))
            .named(say("MSJ_PANEL", AnOrdinaryMaskWontMoveHim));
    knight.onUse("MAJORA")
        .start(walk("CAMINAR").facing("BACK"))
        .after("CAMINAR", play("LINK_GPLAY_ENTREGA_MASCARA_2", "LINK", "EntregaMascara").wait(5))
        .after("LINK_GPLAY_ENTREGA_MASCARA_2",
            lose("PIERDE_MASCARA", "MAJORA"),
            pose("LINK_GSTOP_NORMAL2", "LINK", "Normal2"),
            say("MSJ_LINK", ThreeHundredYears).by("LINK").wider(100))
        .named(show("MUESTRA_PAPEL_NOTAS_LINK", "PAPEL_NOTAS_LINK"))
        .after("MSJ_LINK", play("LINK_GPLAY_SUBE_CIELO", "LINK", "SubeCielo").wait(8))
        .after("LINK_GPLAY_SUBE_CIELO",
            hide("OCULTA_AUX_HOJA_LINK", "AUX_HOJA_LINK"),
            setFlag("ADD_ESPADA_LINK", "ESPADA_LINK"),
            setFlag("ADD_HINT_PONE_MAJORA", "HINT_PONE_MAJORA"),
            crossOut("SHOW_X_CUARTO_LINK", "CUARTO_LINK"),
            nothing("DUMMY_ANUNCIO"))
        .advert()
        // The hero holds the mask up until the knight has it.
        .after("CAMINAR", pose("CHAR_GSTOP_ESTIRA_MANO_ESPALDA", "CURRENT_CHARACTER", "EstiraManoEspalda").wait(11))
        .after("CHAR_GSTOP_ESTIRA_MANO_ESPALDA", face("ORIENTA_BACK", "BACK"))
        // The page has sailed down by then.
        .after("MSJ_LINK", nothing("DUMMY_CAE").wait(34))
        .after("DUMMY_CAE", decide("DECIDE_CAE").otherwise("MUESTRA_PAPEL_NOTAS_LINK"));
    room.thing("BASE_LINK", "mcBaseLink").deaf();
    room.thing("AUX_PUERTA_ZALGO", "mcAuxPuertaZalgo").remark(IStandBehindSuchDoors);
    room.thing("AUX_TURISTAS", "mcAuxTuristas").remark(TheyStayedForOnePicture);

    room.thing("MAJORA", "mcMascara").description(TheMaskOfMayora).onTap();
    room.thing("ESPADA", "mcEspada").description(ASword).onTap();

    room.thing("PAPEL_NOTAS_LINK", "mcPapelNotasLink")
        .onTap()
        .start(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
        .noteFound("CHAR_GSTOP_AGACHA_PERFIL", "PAPEL_NOTAS_LINK", face("ORIENTA_RIGHT", "RIGHT"));
    room.thing("PUERTA_ZALGO_ABIERTA", "mcPuertaZalgoAbierta").deaf();

    room.exit("IZQUIERDA",
        goTo("A_CUARTO_COMPUTADORA", "CUARTO_COMPUTADORA", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    room.exit("DERECHA",
        showOnMap("SHOW_MAP_CUARTO_ZALGO", "CUARTO_ZALGO"),
        queue("DELAY_INTRO", "DELAY_CUARTO_ZALGO", "DELAY_CUARTO_ZALGO_INTRO"));
    room.exit("ABAJO",
        showOnMap("SHOW_MAP_CUARTO_PREVIO_MASCARA", "CUARTO_PREVIO_MASCARA"),
        goTo("A_CUARTO_PREVIO_MASCARA", "CUARTO_PREVIO_MASCARA", "mcFlechaArriba.mcTarget").facing("FRONT"));

    room.hideAtFirst({"mcGuiaLink", "mcGuiaStart", "mcGuiaEspada", "mcFlechaDerecha", "mcPapelNotasLink", "mcBlockWalk", "mcPuertaZalgoAbierta"});
    room.frontToBack("RULE_LINK", {"AUX_HOJA_LINK", "LINK", "BASE_LINK"});
}
