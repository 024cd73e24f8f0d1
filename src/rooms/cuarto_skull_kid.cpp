/*
 * Runs a trade of masks that the player can win, lose or repeat, with its state held in flags.
 * PUSO_MASCARA1 and 2 say which mask the hero wears, ENTREGA_MASCARA1 and 2 which one the
 * trickster holds, DEJO_ESPEJO and DEJO_MESA what has been set up, and DERROTO_SKULL that the
 * magic mask is taken. Entering without a mask, or offering the worn one, leads to the defeat
 * scene. Offering the spare one runs the handover, which starts the walk if the mirror is in
 * place. A tap on AUX_MASCARA_MAJORA during that walk decides how it ends.
 */
#include "rooms/texts/cuarto_skull_kid.h"
#include "rooms/texts/menus.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The party of Skull Guy, the trickster, who attacks the hero if he wears no mask. The hero wears one mask and gives
// him the other; the trickster lays his magic mask on the table and walks to the mirror, and the hero can take it.

// The trickster's walk to the mirror has three endings. Each begins when its first task is named.

// The trickster wants his mask back from the table, but the hero has taken it.
static void findsMaskGone(Script& walks) {
    // The hero shows his face here, so both PUSO flags are cleared without asking which mask he
    // wore. The lent mask is not given back: unlike the other two endings, this one leaves its
    // ENTREGA flag set. The closing allowAll lifts the limit on input that the handover set before
    // the walk, so each ending needs one.
    walks.named(pose("MESA_SKULL_GSTOP_MASCARA2_2", "MESA_SKULL", "Mascara2").wait(5))
        .after("MESA_SKULL_GSTOP_MASCARA2_2", pose("SKULL_KID_GSTOP_TRISTE", "SKULL_KID", "Triste"))
        .after("SKULL_KID_GSTOP_TRISTE", say("MSJ_SKULL", PeekabooIHaveBeenSwindled).by("SKULL_KID").aside(0, 40))
        .after("MSJ_SKULL", play("SKULL_KID_GPLAY_TRISTE2", "SKULL_KID", "Triste2"))
        .after("SKULL_KID_GPLAY_TRISTE2", pose("CHAR_GSTOP_SACA_MASCARA", "CURRENT_CHARACTER", "SacaMascara").wait(6))
        .after("CHAR_GSTOP_SACA_MASCARA", pose("CHAR_GSTOP_SACA_MASCARA2", "CURRENT_CHARACTER", "SacaMascara2").wait(14))
        .after("CHAR_GSTOP_SACA_MASCARA2",
            clearFlag("PUSO_MASCARA1"),
            clearFlag("PUSO_MASCARA2"),
            face("ORIENTA_RIGHT_2", "RIGHT"))
        .after("ORIENTA_RIGHT_2", say("MSJ_WENDRALMAN", NoMoreMasks))
        .after("MSJ_WENDRALMAN", say("MSJ_PANEL", WithoutHisMagicMask))
        .after("MSJ_PANEL", allowAll("MOUSE_ENABLED"));
}

// The trickster takes his mask back from the table, and the hero takes his own.
static void swapsMasksBack(Script& walks) {
    // The table goes back through its poses as the masks leave it, from Mascara32 to Mascara2 to
    // Normal. The choice at the end reads ENTREGA_MASCARA2 to learn which mask was lent, so that
    // flag must not be cleared before it.
    walks.named(pose("MESA_SKULL_GSTOP_MASCARA32", "MESA_SKULL", "Mascara32").wait(8))
        .after("MESA_SKULL_GSTOP_MASCARA32", pose("MESA_SKULL_GSTOP_MASCARA2", "MESA_SKULL", "Mascara2"))
        .after("MESA_SKULL_GSTOP_MASCARA2", play("SKULL_KID_GPLAY_PONE_MASCARA", "SKULL_KID", "PoneMascara"))
        .after("SKULL_KID_GPLAY_PONE_MASCARA", pose("SKULL_KID_GSTOP_NORMAL", "SKULL_KID", "Normal").wait(4))
        .after("SKULL_KID_GSTOP_NORMAL", pose("CHAR_GSTOP_DEJA_MASCARA2", "CURRENT_CHARACTER", "DejaMascara2").wait(8))
        .after("CHAR_GSTOP_DEJA_MASCARA2",
            pose("MESA_SKULL_GSTOP_NORMAL", "MESA_SKULL", "Normal"),
            face("ORIENTA_RIGHT", "RIGHT"),
            decide("DECIDE_ENTREGA_MASCARA2_2").when("HAVE@ENTREGA_MASCARA2", "GANA_MASCARA2_2").otherwise("GANA_MASCARA1"));
    // Builds both branches of the choice above, of which one runs. Being a std::string, mask is
    // compared with "2" by content and can be joined to the names below.
    for (const std::string mask : {"2", "1"}) {
        // The two names are not formed alike, GANA_MASCARA2_2 but GANA_MASCARA1, so they are
        // spelled out to match the choice above.
        const std::string takes = mask == "2" ? "GANA_MASCARA2_2" : "GANA_MASCARA1", drops = "DROP_ENTREGA_MASCARA" + mask;
        // The handover sets both hints whichever mask is given, so both branches clear both. The
        // number at the end of a task name tells the branches apart: for mask 2 the tasks are
        // DROP_HINT_ENTREGA_MASCARA_2_2 and DROP_HINT_ENTREGA_MASCARA_2, for mask 1 they end in
        // _2_1 and _1.
        walks.named(take(takes, ("MASCARA" + mask).c_str()))
            .after(takes,
                clearFlag(drops, ("ENTREGA_MASCARA" + mask).c_str()),
                clearFlag("DROP_HINT_ENTREGA_MASCARA_2_" + mask, "HINT_ENTREGA_MASCARA_2"),
                clearFlag("DROP_HINT_ENTREGA_MASCARA_" + mask, "HINT_ENTREGA_MASCARA"));
    }
    // The branches meet here. Input is freed only once the ENTREGA flag of the returned mask has
    // been dropped.
    walks.afterAny({"DROP_ENTREGA_MASCARA2", "DROP_ENTREGA_MASCARA1"}, nothing("DUMMY_2"))
        .after("DUMMY_2", allowAll("MOUSE_ENABLED_2"))
        .after("MOUSE_ENABLED_2", say("MSJ_PERCHERO", IStoodThereLikeACoatStand).facing("FRONT"));
}

// There was no table, so the trickster has kept his own mask. He hands back the hero's.
static void returnsMask(Script& walks) {
    // As in swapsMasksBack, the flag ENTREGA_MASCARA2 tells which mask goes back to the hero. The
    // table plays no part, so its poses are left alone.
    walks.named(play("SKULL_KID_GPLAY_DEVUELVE_MASCARA", "SKULL_KID", "DevuelveMascara").wait(6))
        .after("SKULL_KID_GPLAY_DEVUELVE_MASCARA",
            pose("SKULL_KID_GSTOP_NORMAL_2", "SKULL_KID", "Normal"),
            pose("CHAR_GSTOP_ENTREGA_MASCARA4", "CURRENT_CHARACTER", "EntregaMascara4").wait(7))
        .after("CHAR_GSTOP_ENTREGA_MASCARA4",
            face("ORIENTA_RIGHT_3", "RIGHT"),
            decide("DECIDE_ENTREGA_MASCARA2_3").when("HAVE@ENTREGA_MASCARA2", "DUMMY_4").otherwise("DUMMY_5"));
    for (const std::string mask : {"2", "1"}) {
        const std::string begins = mask == "2" ? "DUMMY_4" : "DUMMY_5";
        // This script also holds the tasks of swapsMasksBack, so the names here end in _3 to stay
        // distinct. For mask 2, DUMMY_4 leads to GANA_MASCARA2_3 and DROP_ENTREGA_MASCARA2_3.
        walks.named(nothing(begins))
            .after(begins,
                take("GANA_MASCARA" + mask + "_3", ("MASCARA" + mask).c_str()),
                clearFlag("DROP_ENTREGA_MASCARA" + mask + "_3", ("ENTREGA_MASCARA" + mask).c_str()),
                clearFlag("DROP_HINT_ENTREGA_MASCARA_2_" + mask + "_3", "HINT_ENTREGA_MASCARA_2"),
                clearFlag("DROP_HINT_ENTREGA_MASCARA_" + mask + "_3", "HINT_ENTREGA_MASCARA"));
    }
    walks.afterAny({"DUMMY_4", "DUMMY_5"}, allowAll("MOUSE_ENABLED_3"))
        .after("MOUSE_ENABLED_3", say("MSJ_SIN_MESA", AHostWithoutATable).facing("FRONT"));
}

// The mirror and the table can be set up in either order, since they are tested when a mask is
// handed over. Without a mirror the trickster tries the mask on and returns it at once. With a
// mirror but no table he walks to it, keeps his own mask and returns the hero's afterwards. With
// both, his magic mask lies within reach while he is away, and the player can win.
void CuartoSkullKid(RoomScript& room) {
    // A worn mask or an earlier victory leads to NADA, which names no task, and the room stays
    // open to the player. Otherwise the hero is put at mcGuiaHablar and, after a pause of 15, the
    // defeat scene is queued.
    room.queued("DELAY_CUARTO_SKULL_KID_INTRO")
        .start(
            enter("CUARTO_SKULL_KID", "mcFlechaIzquierda.mcTarget").facing("RIGHT"),
            showClip("MUESTRA_SKULL_MURO", "Main.Root.mcCuartoPrevioMascara.mcSkullMuro"),
            decide("DECIDE_DERROTO_SKULL")
                .when("HAVE@DERROTO_SKULL", "NADA")
                .when("HAVE@PUSO_MASCARA1", "NADA")
                .when("HAVE@PUSO_MASCARA2", "NADA")
                .otherwise("MUEVE_CURRENT_CHARACTER_HABLAR"))
        .named(put("MUEVE_CURRENT_CHARACTER_HABLAR", "CURRENT_CHARACTER", "mcGuiaHablar"))
        .after("MUEVE_CURRENT_CHARACTER_HABLAR", nothing("DUMMY_2").wait(15))
        .after("DUMMY_2", queue("DELAY_PIERDE", "DELAY_CUARTO_SKULL_KID", "DELAY_CUARTO_SKULL_KID_PIERDE"));

    // The trickster walks to the mirror, whatever the player does. Meanwhile his mask lies on the table, if there is
    // one. Then he comes back and returns the hero's mask.
    Script walks = room.queued("DELAY_CUARTO_SKULL_KID_CAMINA");
    // With a table the walk goes through DUMMY_6, without one through DUMMY_8, and DUMMY_7 joins
    // them again. The magic mask is shown as he sets off and hidden when his pause of 25 at the
    // mirror ends, which is all the time the player has. DEJO_MESA is asked again after the walk
    // and gives the same answer, because input is limited to AUX_MASCARA_MAJORA meanwhile.
    // DERROTO_SKULL is read last, so that a tap made during the walk counts.
    walks.start(nothing("DUMMY"))
        .after("DUMMY", decide("DECIDE_DEJO_MESA_2").when("HAVE@DEJO_MESA", "DUMMY_6").otherwise("DUMMY_8"))
        .named(nothing("DUMMY_6"))
        .after("DUMMY_6",
            show("AUX_MASCARA_MAJORA"),
            pose("SKULL_KID_GSTOP_CAMINA2", "SKULL_KID", "Camina2"),
            slide("MUEVE_SKULL_KID_ESPEJO", "SKULL_KID", "mcGuiaEspejo", 60))
        .after("MUEVE_SKULL_KID_ESPEJO",
            pose("ESPEJO_KID_GSTOP_MASCARA2", "ESPEJO_KID", "Mascara2"),
            pose("SKULL_KID_GSTOP_VOLTEADO2", "SKULL_KID", "Volteado2").wait(25))
        .after("SKULL_KID_GSTOP_VOLTEADO2",
            hide("AUX_MASCARA_MAJORA"),
            pose("ESPEJO_KID_GSTOP_NORMAL2", "ESPEJO_KID", "Normal2"),
            task("ORIENTA_NEGATIVE", "ITEM", "ORIENTATION", "NEGATIVE").with(&Task::ItemName, "SKULL_KID"),
            pose("SKULL_KID_GSTOP_CAMINA2_2", "SKULL_KID", "Camina2"),
            slide("MUEVE_SKULL_KID_SKULL", "SKULL_KID", "mcGuiaSkull", 60))
        .after("MUEVE_SKULL_KID_SKULL", pose("SKULL_KID_GSTOP_NORMAL2_2", "SKULL_KID", "Normal2"))
        .named(nothing("DUMMY_8"))
        .after("DUMMY_8",
            pose("SKULL_KID_GSTOP_CAMINA_MASCARA", "SKULL_KID", "CaminaMascara"),
            slide("MUEVE_SKULL_KID_ESPEJO_2", "SKULL_KID", "mcGuiaEspejo", 60))
        .after("MUEVE_SKULL_KID_ESPEJO_2",
            pose("ESPEJO_KID_GSTOP_MASCARA2_2", "ESPEJO_KID", "Mascara2"),
            pose("SKULL_KID_GSTOP_VOLTEADO", "SKULL_KID", "Volteado").wait(25))
        .after("SKULL_KID_GSTOP_VOLTEADO",
            pose("ESPEJO_KID_GSTOP_NORMAL2_2", "ESPEJO_KID", "Normal2"),
            task("ORIENTA_NEGATIVE_2", "ITEM", "ORIENTATION", "NEGATIVE").with(&Task::ItemName, "SKULL_KID"),
            pose("SKULL_KID_GSTOP_CAMINA_MASCARA_2", "SKULL_KID", "CaminaMascara"),
            slide("MUEVE_SKULL_KID_SKULL_2", "SKULL_KID", "mcGuiaSkull", 60))
        .after("MUEVE_SKULL_KID_SKULL_2", pose("SKULL_KID_GSTOP_NORMAL2_3", "SKULL_KID", "ConMascara"))
        .afterAny({"SKULL_KID_GSTOP_NORMAL2_2", "SKULL_KID_GSTOP_NORMAL2_3"}, nothing("DUMMY_7"))
        .after("DUMMY_7", task("ORIENTA_POSITIVE", "ITEM", "ORIENTATION", "POSITIVE").with(&Task::ItemName, "SKULL_KID"))
        .after("ORIENTA_POSITIVE", nothing("DUMMY_3").wait(5))
        .after("DUMMY_3", say("MSJ_SKULL_2", PeekabooHereIsYourMask).by("SKULL_KID"))
        .after("MSJ_SKULL_2",
            decide("DECIDE_DEJO_MESA").when("HAVE@DEJO_MESA", "SKULL_KID_GPLAY_SACA_MASCARA").otherwise("SKULL_KID_GPLAY_DEVUELVE_MASCARA"))
        .named(play("SKULL_KID_GPLAY_SACA_MASCARA", "SKULL_KID", "SacaMascara").wait(3))
        .after("SKULL_KID_GPLAY_SACA_MASCARA", pose("SKULL_KID_GSTOP_SACA_MASCARA2", "SKULL_KID", "SacaMascara2"))
        .after("SKULL_KID_GSTOP_SACA_MASCARA2",
            decide("DECIDE_DERROTO_SKULL").when("HAVE@DERROTO_SKULL", "MESA_SKULL_GSTOP_MASCARA2_2").otherwise("MESA_SKULL_GSTOP_MASCARA32"));
    // The three helpers add to this same script. Each one's first task bears a name that the
    // choices above give: MESA_SKULL_GSTOP_MASCARA2_2, MESA_SKULL_GSTOP_MASCARA32 or
    // SKULL_KID_GPLAY_DEVUELVE_MASCARA.
    findsMaskGone(walks);
    swapsMasksBack(walks);
    returnsMask(walks);

    // Two paths lead here, and the flags tell them apart. After an entry with a bare face neither
    // PUSO flag is set, which picks Skull. After the hero has offered the mask he wears, its flag
    // is still set, because that scene changes only his pose, and this picks Skull2. The last two
    // tasks put him back in the room before and the trickster back in his Normal pose.
    room.queued("DELAY_CUARTO_SKULL_KID_PIERDE")
        .start(nothing("DUMMY"))
        .after("DUMMY", say("MSJ_SKULL", PeekabooCorvaskSentMe).by("SKULL_KID"))
        .after("MSJ_SKULL",
            hide("CURRENT_CHARACTER"),
            play("SKULL_KID_GPLAY_LANZA", "SKULL_KID", "Lanza").wait(25))
        .defeat("SKULL_KID_GPLAY_LANZA", {{"DONTHAVE@PUSO_MASCARA1;DONTHAVE@PUSO_MASCARA2", "Skull"}, {"ELSE", "Skull2"}},
            enter("CUARTO_PREVIO_MASCARA", "mcGuiaStart").facing("RIGHT"),
            pose("SKULL_KID_GSTOP_NORMAL", "SKULL_KID", "Normal"));

    // The mirror's drawing shows the hero as he sets it down.
    room.queued("DELAY_CUARTO_SKULL_KID_DEJA_ESPEJO")
        .start(nothing("DUMMY"))
        .after("DUMMY", walkTo("CAMINAR_ESPEJO", "mcGuiaEspejo").facing("RIGHT"))
        .after("CAMINAR_ESPEJO",
            lose("ESPEJO"),
            hide("CURRENT_CHARACTER"),
            show("ESPEJO_KID").wait(8))
        .after("MUESTRA_ESPEJO_KID", pose("ESPEJO_KID_GSTOP_DEJA2", "ESPEJO_KID", "Deja2").wait(8))
        .after("ESPEJO_KID_GSTOP_DEJA2",
            pose("ESPEJO_KID_GSTOP_NORMAL2", "ESPEJO_KID", "Normal2"),
            show("CURRENT_CHARACTER"),
            setFlag("DEJO_ESPEJO"),
            setFlag("HINT_PONE_ESPEJO"));

    // The variable MASCARA, set when the mask is used on the trickster, fills each <MASCARA>. With
    // 2, the test reads PUSO_MASCARA2, the item lost is MASCARA2 and the flag set is
    // ENTREGA_MASCARA2. Task names are fixed, so DECIDE_PUSO_MASCARA2 serves mask 1 as well. In
    // the branch with a mirror, input is limited to the magic mask before the walk starts beside
    // this script. DUMMY_MESA is declared last, though the steps that follow it stand further up.
    room.queued("DELAY_CUARTO_SKULL_KID_ENTREGA_MASCARA")
        .start(decide("DECIDE_DERROTO_SKULL").when("HAVE@DERROTO_SKULL", "MSJ_PANEL").otherwise("CAMINAR_HABLAR"))
        .named(
            say("MSJ_PANEL", NoLongerNecessary),
            walkTo("CAMINAR_HABLAR", "mcGuiaHablar").facing("RIGHT"))
        .after("CAMINAR_HABLAR",
            decide("DECIDE_PUSO_MASCARA2").when("HAVE@PUSO_MASCARA<MASCARA>", "MSJ_WENDRALMAN").otherwise("OFRECE_MASCARA"))

        // The hero offers the mask that he wears, and so shows his face.
        .named(say("MSJ_WENDRALMAN", WouldYouTryThisMask).aside(-30, 0))
        .after("MSJ_WENDRALMAN", pose("CHAR_GSTOP_SACA_MASCARA", "CURRENT_CHARACTER", "SacaMascara").wait(6))
        .after("CHAR_GSTOP_SACA_MASCARA", pose("CHAR_GSTOP_SACA_MASCARA2", "CURRENT_CHARACTER", "SacaMascara2").wait(6))
        .after("CHAR_GSTOP_SACA_MASCARA2", pose("CHAR_GSTOP_DEJA_MASCARA", "CURRENT_CHARACTER", "DejaMascara"))
        .after("CHAR_GSTOP_DEJA_MASCARA", sound("START_CARTOON_SORPRENDE", "cartoon_sorprende").wait(5))
        .after("START_CARTOON_SORPRENDE", say("MSJ_WENDRALMAN_2", Oops).aside(-30, 0))
        .after("MSJ_WENDRALMAN_2", pose("CHAR_GSTOP_SACA_MASCARA2_2", "CURRENT_CHARACTER", "SacaMascara2").wait(6))
        .after("CHAR_GSTOP_SACA_MASCARA2_2", pose("CHAR_GSTOP_SACA_MASCARA_2", "CURRENT_CHARACTER", "SacaMascara").wait(6))
        .after("CHAR_GSTOP_SACA_MASCARA_2", face("ORIENTA_RIGHT", "RIGHT").wait(5))
        .after("ORIENTA_RIGHT", queue("DELAY_PIERDE", "DELAY_CUARTO_SKULL_KID", "DELAY_CUARTO_SKULL_KID_PIERDE"))

        .named(pose("OFRECE_MASCARA", "CURRENT_CHARACTER", "DaPerfil"))
        .after("OFRECE_MASCARA",
            holdUp("EN_MANO_MASCARA", "MASCARA<MASCARA>"),
            say("MSJ_WENDRALMAN_3", DoTryThisMask).aside(-30, 0))
        .after("MSJ_WENDRALMAN_3", decide("DECIDE_DEJO_ESPEJO").when("HAVE@DEJO_ESPEJO", "DUMMY").otherwise("DUMMY_4"))

        // Without a mirror the trickster only tries the mask on.
        .named(nothing("DUMMY_4"))
        .after("DUMMY_4",
            lose("PIERDE_MASCARA2_2", "MASCARA<MASCARA>"),
            setFlag("ADD_ENTREGA_MASCARA2_2", "ENTREGA_MASCARA<MASCARA>"),
            pose("CHAR_GSTOP_ENTREGA_MASCARA3_2", "CURRENT_CHARACTER", "EntregaMascara3").wait(6))
        .after("CHAR_GSTOP_ENTREGA_MASCARA3_2",
            face("ORIENTA_RIGHT_2", "RIGHT"),
            pose("SKULL_KID_GSTOP_ACEPTA_MASCARA", "SKULL_KID", "AceptaMascara").wait(6))
        .after("SKULL_KID_GSTOP_ACEPTA_MASCARA", play("SKULL_KID_GPLAY_COGE_MASCARA1", "SKULL_KID", "CogeMascara1"))
        .after("SKULL_KID_GPLAY_COGE_MASCARA1", pose("SKULL_KID_GSTOP_CON_MASCARA", "SKULL_KID", "ConMascara").wait(5))
        .after("SKULL_KID_GSTOP_CON_MASCARA", say("MSJ_SKULL", PeekabooSoComfortable).by("SKULL_KID"))
        .after("MSJ_SKULL", nothing("DUMMY_2").wait(12))
        .after("DUMMY_2", play("SKULL_KID_GPLAY_DEVUELVE_MASCARA", "SKULL_KID", "DevuelveMascara").wait(5))
        .after("SKULL_KID_GPLAY_DEVUELVE_MASCARA", say("MSJ_SKULL_3", PeekabooHaveItBack).by("SKULL_KID"))
        .after("MSJ_SKULL_3",
            pose("SKULL_KID_GSTOP_NORMAL", "SKULL_KID", "Normal"),
            pose("CHAR_GSTOP_ENTREGA_MASCARA4", "CURRENT_CHARACTER", "EntregaMascara4").wait(7))
        .after("CHAR_GSTOP_ENTREGA_MASCARA4",
            face("ORIENTA_RIGHT_3", "RIGHT"),
            take("GANA_MASCARA2", "MASCARA<MASCARA>"),
            clearFlag("DROP_ENTREGA_MASCARA2", "ENTREGA_MASCARA<MASCARA>"))

        .named(nothing("DUMMY").wait(3))
        .after("DUMMY",
            setFlag("ADD_ENTREGA_MASCARA2", "ENTREGA_MASCARA<MASCARA>"),
            setFlag("HINT_ENTREGA_MASCARA_2"),
            setFlag("HINT_ENTREGA_MASCARA"),
            lose("PIERDE_MASCARA2", "MASCARA<MASCARA>"),
            pose("CHAR_GSTOP_ENTREGA_MASCARA3", "CURRENT_CHARACTER", "EntregaMascara3").wait(7))
        .after("CHAR_GSTOP_ENTREGA_MASCARA3",
            decide("DECIDE_DEJO_MESA").when("HAVE@DEJO_MESA", "DUMMY_MESA").otherwise("ORIENTA_RIGHT_5"))
        // The hero lays his mask on the table, and the trickster lays his own beside it.
        .after("DUMMY_MESA",
            face("ORIENTA_RIGHT_4", "RIGHT"),
            pose("MESA_SKULL_GSTOP_MASCARA2", "MESA_SKULL", "Mascara2").wait(6))
        .after("MESA_SKULL_GSTOP_MASCARA2", play("SKULL_KID_GPLAY_DEJA_MASCARA", "SKULL_KID", "DejaMascara").wait(4))
        .after("SKULL_KID_GPLAY_DEJA_MASCARA",
            pose("MESA_SKULL_GSTOP_MASCARA32", "MESA_SKULL", "Mascara32"),
            pose("SKULL_KID_GSTOP_COGE_MASCARA2", "SKULL_KID", "CogeMascara2").wait(5))
        .after("SKULL_KID_GSTOP_COGE_MASCARA2",
            pose("MESA_SKULL_GSTOP_MASCARA3", "MESA_SKULL", "Mascara3"),
            play("SKULL_KID_GPLAY_COGE_MASCARA3", "SKULL_KID", "CogeMascara3").wait(4))
        .after("SKULL_KID_GPLAY_COGE_MASCARA3", pose("SKULL_KID_GSTOP_NORMAL2", "SKULL_KID", "Normal2").wait(5))
        .named(face("ORIENTA_RIGHT_5", "RIGHT"))
        .after("ORIENTA_RIGHT_5", pose("SKULL_KID_GSTOP_ACEPTA_MASCARA_2", "SKULL_KID", "AceptaMascara").wait(6))
        .after("SKULL_KID_GSTOP_ACEPTA_MASCARA_2", play("SKULL_KID_GPLAY_COGE_MASCARA1_2", "SKULL_KID", "CogeMascara1"))
        .after("SKULL_KID_GPLAY_COGE_MASCARA1_2", pose("SKULL_KID_GSTOP_CON_MASCARA_2", "SKULL_KID", "ConMascara").wait(5))
        .afterAny({"SKULL_KID_GSTOP_NORMAL2", "SKULL_KID_GSTOP_CON_MASCARA_2"}, nothing("DUMMY_3"))
        .after("DUMMY_3", say("MSJ_SKULL4", PeekabooSoComfortable).by("SKULL_KID"))
        .after("MSJ_SKULL4", say("MSJ_SKULL_2", PeekabooHowDoILook).by("SKULL_KID"))
        .after("MSJ_SKULL_2",
            allowOnly("MOUSE_DISABLED", "AUX_MASCARA_MAJORA"),
            startBeside("FREE_FLOW_START_CAMINA", "DELAY_CUARTO_SKULL_KID", "DELAY_CUARTO_SKULL_KID_CAMINA"))
        .named(nothing("DUMMY_MESA"));

    room.floor();
    room.hero();
    room.thing("AUX_INVITADOS", "mcAuxInvitados").remark(OneWayToMakeGuestsStay);
    room.thing("AUX_SILLAS", "mcAuxSillas").remark(OneOfTheGuestsIsMe);
    room.thing("AUX_GLOBO", "mcAuxGlobo").remark(EvenTheBalloonIsTired);
    room.thing("AUX_MATASUEGRAS", "mcAuxMatasuegras").remark(SomebodyElseHadItInHisMouth);
    room.thing("AUX_HILO_SKULL_KID", "mcAuxHilo").remark(MoreThreadsThanBefore);

    // The hero can wear only one mask. The hint for one has the number of the other.
    const auto mask = [&](const std::string& number, const std::string& other, const std::string& hint, const std::string& otherHint, const std::string& suffix, const Text& name) {
        // For mask 1 the suffix is empty, so the task ADD_PUSO_MASCARA sets the flag
        // PUSO_MASCARA1. Task names follow the suffix, flag names the number.
        const std::string worn = "PUSO_MASCARA" + number;
        Thing thing = room.thing("MASCARA" + number, "mcMascara" + number).description(name);
        // A mask can be put on only in CUARTO_PREVIO_MASCARA and while the other is off, and it
        // cannot be taken off in CUARTO_SKULL_KID. The hero therefore has to choose before he goes
        // in, and the one he isn't wearing is the one he can give away. After the victory a tap no
        // longer opens a menu but goes straight to DELIVER. Putting a mask on sets its own hint
        // and clears the other's.
        thing.onTapInBar()
            .startInBar(decide("DECIDE_MENU")
                            .when("HAVE@DERROTO_SKULL", "DELIVER")
                            .when(("HAVE@" + worn).c_str(), "MENU2")
                            .otherwise("MENU1"))
            .named(
                takeInHand("DELIVER"),
                menu("MENU1").option(WearIt, "DECIDE_CUARTO_PREVIO_MASCARA").option(UseIt, "DRAG_ACTION"),
                decide("DECIDE_CUARTO_PREVIO_MASCARA")
                    .when(("HAVE@PUSO_MASCARA" + other).c_str(), "MSJ_PANEL")
                    .when("IN_SCENE@CUARTO_PREVIO_MASCARA", ("ADD_PUSO_MASCARA" + suffix).c_str())
                    .otherwise("MSJ_WENDRALMAN"),
                say("MSJ_PANEL", FirstTheOtherMask),
                say("MSJ_WENDRALMAN", NoUseForAMaskHere),
                setFlag("ADD_PUSO_MASCARA" + suffix, worn.c_str()))
            .after("ADD_PUSO_MASCARA" + suffix,
                setFlag("ADD_" + hint, hint.c_str()),
                clearFlag("DROP_" + otherHint, otherHint.c_str()))
            .named(
                menu("MENU2").option(TakeItOff, "DECIDE_CUARTO_SKULL_KID").option(UseIt, "DRAG_ACTION"),
                decide("DECIDE_CUARTO_SKULL_KID")
                    .when("IN_SCENE@CUARTO_SKULL_KID", "MSJ_PNAEL")
                    .otherwise(("DROP_PUSO_MASCARA" + suffix).c_str()),
                say("MSJ_PNAEL", NotTheMomentToTakeItOff),
                clearFlag("DROP_PUSO_MASCARA" + suffix, worn.c_str()))
            .after("DROP_PUSO_MASCARA" + suffix, clearFlag("DROP_" + hint, hint.c_str()))
            // The poses for taking the mask off, in reverse order.
            .after("ADD_PUSO_MASCARA" + suffix, pose("CHAR_GSTOP_SACA_MASCARA2", "CURRENT_CHARACTER", "SacaMascara2").wait(5))
            .after("CHAR_GSTOP_SACA_MASCARA2", pose("CHAR_GSTOP_SACA_MASCARA", "CURRENT_CHARACTER", "SacaMascara").wait(7))
            .after("CHAR_GSTOP_SACA_MASCARA", face("ORIENTA_FRONT", "FRONT"));
    };
    mask("1", "2", "HINT_PONE_MASCARA_2", "HINT_PONE_MASCARA", "", ACheerfulMask);
    // Here number and suffix are both 2, so ADD_PUSO_MASCARA2 sets the flag PUSO_MASCARA2, and the
    // two hints change places.
    mask("2", "1", "HINT_PONE_MASCARA", "HINT_PONE_MASCARA_2", "2", ASadMask);

    room.thing("MESA", "mcMesa").description(ASmallTable);
    // This is the table once set up, while MESA is the one the hero carries. The flags choose
    // which mask is drawn on it, so the scenes can use the same poses for either mask.
    room.thing("MESA_SKULL", "mcMesaSkull")
        .ignoresTaps()
        .showsPart("mcGraph.mcMascara", "ENTREGA_MASCARA1")
        .showsPart("mcGraph.mcMascara2", "ENTREGA_MASCARA2");

    Thing kid = room.thing("SKULL_KID", "mcSkullKid");
    // The parts on mcCabeza follow the mask the hero wears, not the one he gave away.
    kid.showsPart("mcGraph.mcCabeza.mcMascara", "PUSO_MASCARA1").showsPart("mcGraph.mcCabeza.mcMascara2", "PUSO_MASCARA2");
    // Each prefix ends in a dot, so the first gives mcGraph.mcBrazo.mcMascara. Three places and
    // two masks make six parts, all following the ENTREGA flags.
    for (const std::string where : {"mcGraph.mcBrazo.", "mcGraph.", "mcGraph.mcCaminaMascara."})
        kid.showsPart(where + "mcMascara", "ENTREGA_MASCARA1").showsPart(where + "mcMascara2", "ENTREGA_MASCARA2");
    // The trickster and the hero take turns to speak.
    kid.onTap()
        .start(lookAt("MIRA", "SKULL_KID").wait(10))
        .after("MIRA",
            decide("DECIDE_SALUDO")
                .when("HAVE@DERROTO_SKULL", "MSJ_WENDRALMAN")
                .when("HAVE@SALUDO_SKULL_KID", "DROP_SALUDO_SKULL_KID")
                .otherwise("ADD_SALUDO_SKULL_KID"))
        .named(setFlag("SALUDO_SKULL_KID"))
        .after("ADD_SALUDO_SKULL_KID", say("MSJ_SKULL", PeekabooWhatAMask).by("SKULL_KID"))
        .named(clearFlag("SALUDO_SKULL_KID"))
        .after("DROP_SALUDO_SKULL_KID", say("MSJ_WENDRALMAN", NobodyElseCameToHisParty).facing("FRONT"));
    // Unlike the table, the mirror is not set up by using it on the trickster.
    kid.onUse("ESPEJO").start(say("MSJ_PANEL", BetterNotHandHimTheMirror));
    // The variable has to be set before the scene is queued, since the scene reads it to know
    // which mask is meant. Using MASCARA2 stores "2".
    for (const char* number : {"1", "2"})
        kid.onUse((std::string("MASCARA") + number).c_str())
            .start(setVariable("SET_MASCARA", "MASCARA", number))
            .after("SET_MASCARA", queue("DELAY_ENTREGA_MASCARA", "DELAY_CUARTO_SKULL_KID", "DELAY_CUARTO_SKULL_KID_ENTREGA_MASCARA"));

    // The head follows the mask the hero wears, because this drawing stands in for him while he
    // sets the mirror down. The parts inside mcEspejo follow the mask the trickster holds.
    room.thing("ESPEJO_KID", "mcEspejoKid")
        .remark(IWouldNotLetThatFaceIn)
        .showsPart("mcGraph.mcCabeza.mcMascara", "PUSO_MASCARA1")
        .showsPart("mcGraph.mcCabeza.mcMascara2", "PUSO_MASCARA2")
        .showsPart("mcGraph.mcEspejo.mcMascara", "ENTREGA_MASCARA1")
        .showsPart("mcGraph.mcEspejo.mcMascara2", "ENTREGA_MASCARA2");

    // The mirror and the table have fixed places, wherever on the floor the player uses them. He can also use the
    // table on the trickster.
    const auto setsUpMirror = [](Thing& place) {
        place.onUse("ESPEJO").start(queue("DELAY_DEJA_ESPEJO", "DELAY_CUARTO_SKULL_KID", "DELAY_CUARTO_SKULL_KID_DEJA_ESPEJO"));
    };
    const auto setsUpTable = [](Thing& place) {
        // The hero walks to mcGuiaHablar whichever target was used. DEJO_MESA is set only after he
        // has put the table down, in the same step that shows MESA_SKULL.
        place.onUse("MESA")
            .start(walkTo("CAMINAR_HABLAR", "mcGuiaHablar").facing("RIGHT"))
            .after("CAMINAR_HABLAR",
                lose("MESA"),
                pose("CHAR_GSTOP_ESTIRA_MANO_PERFIL", "CURRENT_CHARACTER", "DejaPerfil").wait(12))
            .after("CHAR_GSTOP_ESTIRA_MANO_PERFIL",
                setFlag("DEJO_MESA"),
                setFlag("HINT_PONE_MESA"),
                show("MESA_SKULL"),
                face("ORIENTA_RIGHT", "RIGHT"))
            .after("CAMINAR_HABLAR", holdUp("EN_MANO_MESA", "MESA"));
    };
    // The explicit std::pair in the first entry gives the list its type, and the plain braces
    // after it are converted to that.
    for (const auto &[name, movie] : {std::pair("AUX_ESPEJO2", "mcAuxEspejo2"), {"AUX_ESPEJO1", "mcAuxEspejo1"}, {"AUX_MESA", "mcAuxMesa"}}) {
        Thing place = room.thing(name, movie).ignoresTaps();
        setsUpMirror(place);
        setsUpTable(place);
    }
    setsUpTable(kid);
    // This runs beside the walk. The mask is hidden first, and DERROTO_SKULL is set after the
    // reaching pose with its pause of 8. The flag turns the walk's ending into findsMaskGone. From
    // then on it also spares the hero the defeat on entering and makes him decline to hand over
    // another mask.
    room.thing("AUX_MASCARA_MAJORA", "mcAuxMascaraMajora")
        .onTap()
        .start(hide("AUX_MASCARA_MAJORA"))
        .after("OCULTA_AUX_MASCARA_MAJORA", pose("CHAR_GSTOP_DEJA_MASCARA2", "CURRENT_CHARACTER", "DejaMascara2").wait(8))
        .after("CHAR_GSTOP_DEJA_MASCARA2",
            take("GANA_MASCARA", "MAJORA").heard(),
            pose("MESA_SKULL_GSTOP_NORMAL", "MESA_SKULL", "Normal"),
            setFlag("DERROTO_SKULL"),
            setFlag("HINT_QUITA_MAJORA"),
            setFlag("HINT_QUITA_MAJORA_2"),
            face("ORIENTA_RIGHT", "RIGHT"),
            crossOut("SHOW_X_CUARTO_SKULL_KID", "CUARTO_SKULL_KID"));

    room.exit("IZQUIERDA",
        enter("CUARTO_PREVIO_MASCARA", "mcFlechaDerecha.mcTarget").facing("LEFT"));

    // The mirror, the table and the magic mask are shown by the scripts when their time comes. The
    // three guides are only marks to walk to.
    room.hideAtFirst({"mcGuiaHablar", "mcEspejoKid", "mcGuiaEspejo", "mcMesaSkull", "mcGuiaSkull", "mcAuxMascaraMajora"});
    // The trickster comes before the mirror and the table, so he is drawn in front of both.
    room.frontToBack("RULE_SKULL_KID", {"SKULL_KID", "MESA_SKULL", "FLECHA_IZQUIERDA_CUARTO_SKULL_KID", "ESPEJO_KID"});
}
