/*
 * Declares the room as chains of named actions: an after hangs its actions on the name of an
 * earlier one, and actions under named wait until a decide picks them. The taps and most item uses
 * on LINK read one flag, ESPADA_LINK, which the mask's chain sets and which turns the item from a
 * statue into a sword to pull. COME_ESPINACA then decides whether the pull succeeds, and success
 * opens the way to the right. Where a handler needs the same action twice, the second gets its own
 * name, so that an after can tell them apart.
 */
#include "rooms/texts/cuarto_link.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// A knight in a cursed statue. The page beside him is a trap; the mask of Mayora sets him free. He leaves a real
// page, and his sword, which the hero can pull out once he has eaten spinach.

void CuartoLink(RoomScript& room) {
    // The opening state holds MAJORA, so the knight can be freed at once. It holds ESPINACA but
    // does not set COME_ESPINACA, so the sword still sticks at first.
    room.newGame()
        .start(
            take("ESPINACA"),
            take("MAJORA"),
            take("NOTAS_HOJA"),
            take("AGUA_BENDITA"),
            showHintButton("HINT_BUTTON_SHOW"),
            skipHintsBefore("ADD_PREVIOUS_HINT_ACTIONS", "HINT_PONE_MAJORA"),
            setFlag("HINT_PUSO_TAILS"),
            setFlag("HINT_MIRA_TAILS"),
            setFlag("HINT_CONTROLA_TAILS"),
            setFlag("HINT_AGUA_BENDITA"),
            setFlag("PRENDIO_LUZ"),
            show("FLECHA_DERECHA_CUARTO_COMPUTADORA"));

    room.floor();
    room.hero();

    // The hero is hidden while the knight's two animations run, 10 and then 25 frames, before the
    // defeat. The defeat's own actions must therefore put back what the chain changed: the
    // knight's Normal pose, the hero's place and his visibility. No flag is set, so the trap can
    // be sprung again until the mask's chain hides this item.
    room.thing("AUX_HOJA_LINK", "mcAuxHojaLink")
        .onTap()
        .start(walkTo("CAMINAR_LINK", "mcGuiaLink").facing("RIGHT"))
        .after("CAMINAR_LINK",
            hide("CURRENT_CHARACTER"),
            play("LINK_GPLAY_TRANSFORMA", "LINK", "Transforma").wait(10))
        .after("LINK_GPLAY_TRANSFORMA", play("LINK_GPLAY_ATACA_ESPADA", "LINK", "AtacaEspada").wait(25))
        .defeat("LINK_GPLAY_ATACA_ESPADA", "Link",
            pose("LINK_GSTOP_NORMAL", "LINK", "Normal"),
            enter("CUARTO_LINK", "mcGuiaStart").facing("FRONT"),
            show("CURRENT_CHARACTER"));

    // Once the knight has gone, this item is his sword.
    Thing knight = room.thing("LINK", "mcLink");
    // Both pulls hide the hero first, and each branch has to show him again. With COME_ESPINACA
    // the item disappears as ESPADA is taken, and 5 frames after the hero turns, the door and the
    // right arrow appear. Without it LINK goes to the Espada pose and no flag changes, so the hero
    // can come back and try again.
    knight.onTap()
        .start(decide("DECIDE_ESPADA_LINK").when("HAVE@ESPADA_LINK", "CAMINAR_ESPADA").otherwise("MSJ_PANEL"))
        .named(
            say("MSJ_PANEL", AStatueOrAColleague),
            walkTo("CAMINAR_ESPADA", "mcGuiaEspada").facing("RIGHT"))
        .after("CAMINAR_ESPADA",
            hide("CURRENT_CHARACTER"),
            decide("DECIDE_COME_ESPINACA").when("HAVE@COME_ESPINACA", "LINK_GPLAY_SACA_ESPADA2").otherwise("LINK_GPLAY_SACA_ESPADA1"))
        .named(play("LINK_GPLAY_SACA_ESPADA2", "LINK", "SacaEspada2").wait(12))
        .after("LINK_GPLAY_SACA_ESPADA2",
            show("MUESTRA_CURRENT_CHARACTER_2", "CURRENT_CHARACTER"),
            hide("LINK"),
            take("ESPADA").heard(),
            face("ORIENTA_RIGHT_2", "RIGHT").wait(5))
        .after("ORIENTA_RIGHT_2",
            show("PUERTA_ZALGO_ABIERTA"),
            showClip("MUESTRA_BLOCK_WALK", "mcBlockWalk"),
            poseClip("GSTOP_PUERTA_ZALGO_ABIERTA", "mcPuertaZalgo", "Abierta"),
            show("FLECHA_DERECHA_CUARTO_LINK"),
            setFlag("HINT_SACA_ESPADA"))
        .named(play("LINK_GPLAY_SACA_ESPADA1", "LINK", "SacaEspada1"))
        .after("LINK_GPLAY_SACA_ESPADA1",
            show("CURRENT_CHARACTER"),
            face("ORIENTA_RIGHT", "RIGHT"),
            pose("LINK_GSTOP_ESPADA", "LINK", "Espada"),
            say("MSJ_WENDRALMAN", TheSwordIsStuck).wider(30))
        .after("ORIENTA_RIGHT_2", hide("AUX_PUERTA_ZALGO"));
    // Gives an item a refusal that lasts only while the knight is there. After ESPADA_LINK is set
    // the use leads to NADA, since a remark about his face would make no sense to a sword.
    const auto leavesHimCold = [&](const char* item, const Text& why) {
        knight.onUse(item)
            .start(decide("DECIDE_ESPADA_LINK").when("HAVE@ESPADA_LINK", "NADA").otherwise("MSJ_PANEL"))
            .named(say("MSJ_PANEL", why));
    };
    for (const char* ordinary : {"MASCARA1", "MASCARA2"}) leavesHimCold(ordinary, AnOrdinaryMaskWontMoveHim);
    leavesHimCold("OCARINA", MagicThatSuitsHisFace);
    leavesHimCold("ESPEJO", HeKnowsHowGoodHeLooks);
    // Two chains start from CAMINAR, one for the knight and one for the hero's arm, and two more
    // from MSJ_LINK_2. There the flags are set 8 frames into the ascent, while the page is shown
    // after 34, about 26 frames later. DECIDE_CAE has no condition and simply leads to the named
    // show. ESPADA_LINK must be set here, or a tap on LINK would go on giving the statue's remark.
    knight.onUse("MAJORA")
        .start(walk("CAMINAR").facing("BACK"))
        .after("CAMINAR", play("LINK_GPLAY_ENTREGA_MASCARA_2", "LINK", "EntregaMascara").wait(5))
        .after("LINK_GPLAY_ENTREGA_MASCARA_2",
            lose("PIERDE_MASCARA", "MAJORA"),
            pose("LINK_GSTOP_NORMAL2", "LINK", "Normal2"),
            say("MSJ_LINK", ThreeHundredYears).by("LINK").wider(140))
        .after("MSJ_LINK", say("MSJ_LINK_2", TheSpellIsBroken).by("LINK").wider(140))
        .named(show("PAPEL_NOTAS_LINK"))
        .after("MSJ_LINK_2", play("LINK_GPLAY_SUBE_CIELO", "LINK", "SubeCielo").wait(8))
        .after("LINK_GPLAY_SUBE_CIELO",
            hide("AUX_HOJA_LINK"),
            setFlag("ESPADA_LINK"),
            setFlag("HINT_PONE_MAJORA"),
            crossOut("SHOW_X_CUARTO_LINK", "CUARTO_LINK"),
            nothing("DUMMY_ANUNCIO"))
        .advert()
        // The hero holds the mask up until the knight has it.
        .after("CAMINAR", pose("CHAR_GSTOP_ESTIRA_MANO_ESPALDA", "CURRENT_CHARACTER", "EstiraManoEspalda").wait(11))
        .after("CHAR_GSTOP_ESTIRA_MANO_ESPALDA", face("ORIENTA_BACK", "BACK"))
        // By then the page has floated down.
        .after("MSJ_LINK_2", nothing("DUMMY_CAE").wait(34))
        .after("DUMMY_CAE", decide("DECIDE_CAE").otherwise("MUESTRA_PAPEL_NOTAS_LINK"));
    room.thing("BASE_LINK", "mcBaseLink").remark(IAmNotApplyingForThePedestal);
    room.thing("AUX_PUERTA_ZALGO", "mcAuxPuertaZalgo").remark(IStandBehindSuchDoors);
    room.thing("AUX_TURISTAS", "mcAuxTuristas").remark(TheyStayedForOnePicture);
    room.thing("AUX_HILO_LINK", "mcAuxHilo").remark(MoreThreadsThanBefore);

    room.thing("MAJORA", "mcMascara").description(TheMaskOfMayora);
    room.thing("ESPADA", "mcEspada").description(ASword);

    // The page starts hidden and can be picked up only after DECIDE_CAE has shown it. It is a
    // separate item from AUX_HOJA_LINK, the trap.
    room.thing("PAPEL_NOTAS_LINK", "mcPapelNotasLink")
        .onTap()
        .start(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR", pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
        .noteFound("CHAR_GSTOP_AGACHA_PERFIL", "PAPEL_NOTAS_LINK", face("ORIENTA_RIGHT", "RIGHT"));
    room.thing("PUERTA_ZALGO_ABIERTA", "mcPuertaZalgoAbierta").ignoresTaps();

    room.exit("IZQUIERDA",
        enter("CUARTO_COMPUTADORA", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    // The arrow for this exit stays hidden until the sword is out.
    room.exit("DERECHA",
        showOnMap("CUARTO_ZALGO"),
        queue("DELAY_INTRO", "DELAY_CUARTO_ZALGO", "DELAY_CUARTO_ZALGO_INTRO"));
    room.exit("ABAJO",
        showOnMap("CUARTO_PREVIO_MASCARA"),
        enter("CUARTO_PREVIO_MASCARA", "mcFlechaArriba.mcTarget").facing("FRONT"));

    // The mcGuia clips only mark places for walkTo and enter, so they stay hidden. The others are
    // shown by the chains above as the hero gets on.
    room.hideAtFirst({"mcGuiaLink", "mcGuiaStart", "mcGuiaEspada", "mcFlechaDerecha", "mcPapelNotasLink", "mcBlockWalk", "mcPuertaZalgoAbierta"});
    // The trap comes before the knight and the knight before his base, so keep this order when
    // adding an item that overlaps them.
    room.frontToBack("RULE_LINK", {"AUX_HOJA_LINK", "LINK", "BASE_LINK"});
}
