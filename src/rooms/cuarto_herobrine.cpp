/*
 * Sets up the yard's block puzzle as scripts of named steps that refer to each other by strings. A
 * tap on a place runs the script that takes a block into the bar, and an item dropped on a place
 * asks the clip to put it down. Both first store which place is meant in a variable, which the
 * queued scripts read back through placeholders such as <BLOQUE>. A placed block leads to the
 * validation call. The flag DERROTO_HEROBRINE, set as Herobrine vanishes, decides whether reaching
 * for the page wins it or ends in a blow. Names passed to queue and after must match exactly,
 * since the compiler can't check them.
 */
#include "rooms/texts/cuarto_herobrine.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The school yard. Six numbered blocks belong on six places; then Herobrine vanishes, and his page can be taken. What
// happens to a block is decided in src/clips/cuarto_herobrine.cpp

void CuartoHerobrine(RoomScript& room) {
    room.with(&Scene::RuleSorting, true);

    Script begin = room.newGame();
    begin.start(nothing("DUMMY"));
    for (const std::string k : {"1", "2", "3", "4", "5", "6"})
        begin.after("DUMMY", freeFloor("FREE_BASE_CUBO" + k, ("CUBO" + k).c_str()));
    // The frame comes from number, the step's name from block. For "5" the step is called
    // CUBO_INV5_NORMAL instead of CUBO_INV5_NUM5, but the frame is still Num5, as for the others.
    for (const std::string k : {"1", "2", "3", "4", "5", "6"}) {
        const std::string block = "CUBO_INV" + k, number = "Num" + k;
        begin.after("DUMMY",
            take("GANA_" + block, block.c_str()),
            changeLook(block + (k == "5" ? "_NORMAL" : "_NUM" + k), block.c_str(), number.c_str()));
    }
    begin.after("DUMMY",
        hide("BLOQUES"),
        take("BOMBA_INV"),
        queue("DELAY_INTRO", "DELAY_CUARTO_HEROBRINE", "DELAY_CUARTO_HEROBRINE_INTRO"));

    // The places are set up on the first visit only. Without CONFIGURO_BLOQUES_HEROBRINE the
    // decision goes to DUMMY_2, which sets that flag and clears the places; with it the decision
    // goes to NADA, which names no step here, so blocks laid earlier stay as they are.
    Script arrival = room.queued("DELAY_CUARTO_HEROBRINE_INTRO");
    arrival.start(
            enter("CUARTO_HEROBRINE", "mcFlechaAbajo.mcTarget").facing("BACK"),
            showClip("MUESTRA_HEROBRINE_MURO", "Main.Root.mcCuartoMouse.mcHerobrineMuro"),
            decide("DECIDE_CONFIGURO_BLOQUES_HEROBRINE").when("HAVE@CONFIGURO_BLOQUES_HEROBRINE", "NADA").otherwise("DUMMY_2"))
        .named(nothing("DUMMY_2"))
        .after("DUMMY_2", setFlag("CONFIGURO_BLOQUES_HEROBRINE"));
    // Num7 shows a place without a block.
    for (const std::string k : {"1", "2", "3", "4", "5", "6"})
        arrival.after("DUMMY_2", pose("CUBO" + k + "_GSTOP_NUM7", ("CUBO" + k).c_str(), "Num7"));
    // Both numbers are the same, from BLOQUE1_CUBO_1 to BLOQUE6_CUBO_6. These hang on DUMMY_2 too,
    // so a later visit doesn't write them again.
    for (const std::string k : {"1", "2", "3", "4", "5", "6"})
        arrival.after("DUMMY_2", setFlag("ADD_BLOQUE" + k + "_CUBO_" + k, ("BLOQUE" + k + "_CUBO_" + k).c_str()));

    // Two variables are at work: BLOQUE is the place that was tapped, GANA_BLOQUE the block that
    // is won. With BLOQUE 3 and GANA_BLOQUE 5, CUBO_INV5 goes into the bar and the floor under
    // CUBO3 becomes free. The reset to 0 has to follow the take, because the take still reads
    // GANA_BLOQUE.
    room.queued("DELAY_CUARTO_HEROBRINE_GANAR_BLOQUES")
        .start(call("CALL_GANAR_CRANEO", "Main.Root.mcCuartoHerobrine.GanarBloque"))
        .after("CALL_GANAR_CRANEO", take("GANA_CUBO_INV", "CUBO_INV<GANA_BLOQUE>"))
        .after("GANA_CUBO_INV", setVariable("SET_GANA_BLOQUE", "GANA_BLOQUE", "0"))
        .after("SET_GANA_BLOQUE", freeFloor("FREE_BASE_CUBO", "CUBO<BLOQUE>"));

    // The flags BLOQUE_ACTUAL1 to 6 tell on which side the hero must stand: 1 to 3 lead to CAMINAR
    // and LEFT, 4 to 6 to CAMINAR_2 and RIGHT. For place 5 he walks to mcGuiaCaminar5, faces
    // right, and both branches meet again where the place gets its new frame. Then the floor is
    // blocked, the item leaves the bar and BLOQUE_ACTUAL5 is cleared. If it stayed set, a block
    // for place 2 would match two cases next time. The validation waits for that clearing.
    room.queued("DELAY_CUARTO_HEROBRINE_COLOCA_BLOQUE")
        .start(nothing("DUMMY"))
        .after("DUMMY",
            decide("DECIDE_CALAVERA_ACTUAL1")
                .when("HAVE@BLOQUE_ACTUAL6", "CAMINAR_2")
                .when("HAVE@BLOQUE_ACTUAL5", "CAMINAR_2")
                .when("HAVE@BLOQUE_ACTUAL4", "CAMINAR_2")
                .when("HAVE@BLOQUE_ACTUAL3", "CAMINAR")
                .when("HAVE@BLOQUE_ACTUAL2", "CAMINAR")
                .when("HAVE@BLOQUE_ACTUAL1", "CAMINAR")
                .otherwise("NADA"))
        .named(walkTo("CAMINAR", "mcGuiaCaminar<TARGET_ACTUAL>").facing("LEFT"))
        .after("CAMINAR", pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "DejaPerfil").wait(10))
        .after("CHAR_GSTOP_AGACHA_PERFIL", face("ORIENTA_LEFT", "LEFT"))
        .named(walkTo("CAMINAR_2", "mcGuiaCaminar<TARGET_ACTUAL>").facing("RIGHT"))
        .after("CAMINAR_2", pose("CHAR_GSTOP_AGACHA_PERFIL_2", "CURRENT_CHARACTER", "DejaPerfil").wait(10))
        .after("CHAR_GSTOP_AGACHA_PERFIL_2", face("ORIENTA_RIGHT", "RIGHT"))
        .afterAny({"CHAR_GSTOP_AGACHA_PERFIL", "CHAR_GSTOP_AGACHA_PERFIL_2"}, pose("CUBO_GSTOP_NUM", "<BLOQUE_RECIBE>", "Num<FRAME_ACTUAL>"))
        .after("CUBO_GSTOP_NUM",
            blockFloor("BLOCK_BASE_CUBO", "CUBO<TARGET_ACTUAL>"),
            lose("PIERDE_CUBO", "<DRAGGED_ITEM>"),
            clearFlag("DROP_BLOQUE_ACTUAL", "BLOQUE_ACTUAL<TARGET_ACTUAL>"))
        .after("DROP_BLOQUE_ACTUAL", queue("DELAY_VALIDACION", "DELAY_CUARTO_HEROBRINE", "DELAY_CUARTO_HEROBRINE_VALIDACION"))
        .afterAny({"CAMINAR", "CAMINAR_2"}, holdUp("EN_MANO_CUBO", "<DRAGGED_ITEM>"));

    // COMENTA_LLENO and DUMMY appear again in the next script. A step's name has to be unique only
    // within its own script.
    room.queued("DELAY_CUARTO_HEROBRINE_OCUPADO")
        .start(nothing("DUMMY"))
        .after("DUMMY", say("COMENTA_LLENO", ThereIsABlockAlready).facing("FRONT").aside(0, -15));
    room.queued("DELAY_CUARTO_HEROBRINE_NOBLOQUE")
        .start(nothing("DUMMY"))
        .after("DUMMY", say("COMENTA_LLENO", ThatDoesNotBelongThere).facing("FRONT").aside(0, -15));

    room.queued("DELAY_CUARTO_HEROBRINE_VALIDACION")
        .start(nothing("DUMMY"))
        .after("DUMMY", call("CALL_VALIDACION", "Main.Root.mcCuartoHerobrine.Validacion"));

    // The blocks cover the dots that would show what is wrong, so the hero says it.
    room.queued("DELAY_CUARTO_HEROBRINE_CUENTA_MAL")
        .start(nothing("DUMMY"))
        .after("DUMMY", say("COMENTA_CUENTA", TheSumIsWrong).facing("FRONT"));

    // The six places stop answering taps as soon as the short wait is over, so a solved yard can't
    // be taken apart during the animation. DERROTO_HEROBRINE is set at that moment as well, while
    // the floor under Herobrine is freed only when he has finished fading.
    Script solved = room.queued("DELAY_CUARTO_HEROBRINE_DESAPARECE");
    solved.start(nothing("DUMMY").wait(6));
    for (const std::string k : {"1", "2", "3", "4", "5", "6"})
        solved.after("DUMMY", ignoreTaps("DESTROY_EVENTS" + k, ("CUBO" + k).c_str()));
    solved
        .after("DUMMY",
            setFlag("DERROTO_HEROBRINE"),
            crossOut("SHOW_X_CUARTO_HEROBRINE", "CUARTO_HEROBRINE"),
            setFlag("HINT_DERROTA_HEROBRINE"),
            play("HEROBRINE_GPLAY_DESVANECER", "HEROBRINE", "Desvanecer"))
        .after("HEROBRINE_GPLAY_DESVANECER",
            hideClip("OCULTA_TIZA", "mcTiza"),
            playClip("GPLAY_TIZA_CAE", "mcTizaCae", "Cae"),
            say("MSJ_PANEL", EveryBlockInItsPlace).facing("FRONT"),
            freeFloor("FREE_BASE_HEROBRINE", "HEROBRINE"));

    // If the hero reaches for the page before that, Herobrine hits him.
    room.queued("DELAY_CUARTO_HEROBRINE_GANAR_OBJETOS")
        .start(walkToThing("CAMINAR", "PAPEL_NOTAS").facing("RIGHT"))
        .after("CAMINAR", decide("DECIDE_DERROTO_HEROBRINE").when("HAVE@DERROTO_HEROBRINE", "AGACHA_PERFIL").otherwise("DUMMY"))
        .named(pose("AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
        .noteFound("AGACHA_PERFIL", "PAPEL_NOTAS", face("CHAR_RIGHT", "RIGHT"))
        .named(nothing("DUMMY"))
        .after("DUMMY",
            hide("OCULTA_PAPEL_NOTAS_2", "PAPEL_NOTAS"),
            hide("CURRENT_CHARACTER"),
            pose("HEROBRINE_GSTOP_SENTADO", "HEROBRINE", "Sentado").wait(6))
        .after("HEROBRINE_GSTOP_SENTADO", play("HEROBRINE_GPLAY_GOLPEA", "HEROBRINE", "Golpea").wait(25))
        .defeat("HEROBRINE_GPLAY_GOLPEA", {{"MOVIE_IS_VISIBLE@Main.Root.mcCuartoEyeless.mcBloques", "Herobrine"}, {"ELSE", "Herobrine2"}},
            pose("HEROBRINE_GSTOP_NORMAL", "HEROBRINE", "Normal"),
            show("PAPEL_NOTAS"),
            show("CURRENT_CHARACTER"),
            enter("CUARTO_HEROBRINE", "mcGuiaStart").facing("FRONT"))
        // The arrow would cover the place where Herobrine's head comes down.
        .after("DUMMY", hide("OCULTA_FLECHA", "FLECHA_ABAJO_CUARTO_HEROBRINE"))
        .after("REINICIA_JUEGO", show("MUESTRA_FLECHA", "FLECHA_ABAJO_CUARTO_HEROBRINE"));

    room.floor();
    room.hero();
    room.thing("AUX_CUENTAS_HEROBRINE", "mcAuxCuentasHerobrine").remark(AfterThatHeMakesItUp);
    room.thing("AUX_CASTIGO", "mcAuxCastigo").remark(AHundredSkullsAsAPunishment);
    room.thing("AUX_CAMPANA", "mcAuxCampana").remark(TheSchoolBell);
    room.thing("AUX_HILO_HEROBRINE", "mcAuxHilo").remark(CorvaskListens);

    // Captures room by reference, which is fine because it is called only while this function
    // runs.
    const auto carriedBlock = [&](const std::string& k) {
        room.thing("CUBO_INV" + k, "mcCuboInv" + k).description(ABlock);
    };
    // Blocks 6 and 5 follow after the tree, so between the two loops each number from 1 to 6 is
    // registered once.
    for (const char* k : {"1", "2", "4", "3"}) carriedBlock(k);

    // The number is kept as text because it is only ever glued into names, such as CUBO4 and
    // mcGuiaCaminar4.
    struct Place {
        std::string number;
        Side side;
        bool behindHisGuide;  // the first two places are too far back for an mcTarget of their own
    };
    // The sides must agree with the decision in DELAY_CUARTO_HEROBRINE_COLOCA_BLOQUE: 1 to 3 left,
    // 4 to 6 right. Only the first element spells out Place, which is enough for the compiler to
    // deduce the type of the list.
    for (const Place& place : {Place{"1", "LEFT", true}, {"2", "LEFT", true}, {"3", "LEFT", false}, {"4", "RIGHT", false}, {"5", "RIGHT", false}, {"6", "RIGHT", false}}) {
        const std::string id = "CUBO" + place.number, guide = "mcGuiaCaminar" + place.number;
        Thing floorPlace = room.thing(id, "mcCubo" + place.number);
        // BLOQUE has to be set before the script is queued, because that script frees the floor of
        // CUBO<BLOQUE>. For places 1 and 2 the hero walks to the guide, for the others to the
        // place itself.
        floorPlace.onTap()
            .start((place.behindHisGuide ? walkTo("CAMINAR", guide.c_str()) : walk("CAMINAR")).facing(place.side))
            .after("CAMINAR", setVariable("SET_BLOQUE", "BLOQUE", place.number))
            .after("SET_BLOQUE", pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "AgachaPerfil").wait(10))
            .after("CHAR_GSTOP_AGACHA_PERFIL",
                face(std::string("ORIENTA_") + place.side.text, place.side),
                queue("DELAY_GANAR_BLOQUES", "DELAY_CUARTO_HEROBRINE", "DELAY_CUARTO_HEROBRINE_GANAR_BLOQUES"));
        // Takes whatever item is dropped. BLOQUE_RECIBE gets the full name, such as CUBO3, and not
        // just the number, because the placing script uses it directly as the target of a pose.
        floorPlace.onUse("ANY")
            .start(setVariable("SET_BLOQUE_RECIBE", "BLOQUE_RECIBE", id))
            .after("SET_BLOQUE_RECIBE", call("CALL_COLOCAR_BLOQUE", "Main.Root.mcCuartoHerobrine.ColocarBloque"));
    }

    Thing herobrine = room.thing("HEROBRINE", "mcHerobrine");
    herobrine.onTap().start(say("MIRAR", HeInspiresNoTrust));
    // Once Herobrine is defeated the bomb gets no answer.
    herobrine.onUse("BOMBA_INV")
        .start(decide("DECIDE_DERROTO_HEROBRINE").when("HAVE@DERROTO_HEROBRINE", "NADA").otherwise("MSJ_WENDRALMAN"))
        .named(say("MSJ_WENDRALMAN", ABombMakesMoreBlocks));
    room.thing("ARBOL_HEROBRINE", "mcArbolHerobrine").remark(ATreeOfExerciseBooks);
    for (const char* k : {"6", "5"}) carriedBlock(k);

    // The tap only queues the script. There, an undefeated Herobrine hides the page, the hero and
    // the arrow before he strikes, so the steps after the defeat have to show all three again and
    // put the hero back on mcGuiaStart.
    room.thing("PAPEL_NOTAS", "mcPapelNotas")
        .onTap()
        .start(queue("DELAY_GANAR_OBJETOS", "DELAY_CUARTO_HEROBRINE", "DELAY_CUARTO_HEROBRINE_GANAR_OBJETOS"));
    // Dropping the match on the box while both are in the bar starts a script of Jack's room,
    // which uses up the box and lights the match.
    room.thing("CAJA_FOSFORO", "mcCajaFosforo")
        .pickUp("AGACHA_PERFIL", "AgachaPerfil", "RIGHT", AnEmptyMatchbox)
        .onUse("FOSFORO")
        .startInBar(queue("DELAY_FOSFORO", "DELAY_CUARTO_JACK", "DELAY_CUARTO_JACK_FOSFORO"));

    room.exit("ABAJO",
        enter("CUARTO_MOUSE", "mcFlechaArriba.mcTarget").facing("FRONT"));

    // The guides only mark where the hero has to stand. The scripts use their positions, so the
    // clips must exist although they are hidden.
    room.hideAtFirst({"mcGuiaCaminar1", "mcGuiaCaminar2", "mcGuiaCaminar3", "mcGuiaCaminar4", "mcGuiaCaminar5", "mcGuiaCaminar6", "mcGuiaStart"});
    room.frontToBack("RULE_FLECHA_ABAJO_CUARTO_HEROBRINE",
        {"FLECHA_ABAJO_CUARTO_HEROBRINE", "CUBO4", "CUBO1", "CAJA_FOSFORO", "PAPEL_NOTAS", "CUBO2", "CUBO5", "CUBO3", "CUBO6", "ARBOL_HEROBRINE", "HEROBRINE"});
}
