/*
 * Scripts a talk whose options depend on flags, and a trade of HAMSTER for DISKETTERA_VERDE. A tap
 * on GANADOR leads through the greeting to DECISION_GANADOR_1, where the third option ends by
 * setting PIDIO_HAMSTER. Without that flag neither the winner nor his wheel accepts the hamster.
 * The trade sets ENTREGO_HAMSTER, which closes the third option and changes what the hero says
 * about the wheel.
 */
#include "rooms/texts/cuarto_ganador.h"
#include "rooms/texts/menus.h"
#include "rooms/texts/zalgo.h"
#include "rooms/script.h"
#include "rooms/texts/everywhere.h"

// The winner of a modelling clay contest, on his podium. He knows Zalgo's second name, and gives a disk against
// viruses in return for his hamster.

void CuartoGanador(RoomScript& room) {
    // A start here carries the hamster but leaves PIDIO_HAMSTER unset, so the hero still has to
    // ask about viruses before he can hand it over. The two flags open the options that lead to
    // the disk and to the name.
    room.newGame()
        .start(
            setFlag("PERDIO_PERRO"),
            setFlag("ZALGO_PREGUNTO"),
            take("HAMSTER"));

    room.floor();
    room.hero();
    room.thing("AUX_FIGURAS", "mcAuxFiguras").remark(TheSmileIsMadeUp);
    room.thing("AUX_PODIO", "mcAuxPodio").remark(AllThreePrizesAreHis);
    room.thing("AUX_HILO_GANADOR", "mcAuxHilo").remark(MoreThreadsThanBefore);

    Thing winner = room.thing("GANADOR", "mcGanador").description(AurelTesmoMarcan);
    // The part mcPlastin follows the flag ENTREGO_HAMSTER, so the trade below sets the flag and
    // needs no step for the part itself.
    winner.showsPart("mcGraph.mcPlastin", "ENTREGO_HAMSTER");
    // The inventory is checked alongside the start of the talk, so TRAE_HAMSTER is ready long
    // before OPC_GANADOR_3_7 reads it. ADD_TRAE_HAMSTER is the name of the setFlag step, made from
    // the flag. Nothing here clears the flag, so it says that the hero has once come with the
    // hamster, not that he still has it.
    winner.onTap()
        .start(walk("CAMINAR").facing("RIGHT"))
        .after("CAMINAR",
            converse("SALUDO_GANADOR_1", "SALUDO_GANADOR_1"),
            decide("DECIDE_TRAE_HAMSTER").when("ITEM_IN_INVENTORY@HAMSTER", "ADD_TRAE_HAMSTER").otherwise("NADA"))
        .named(setFlag("TRAE_HAMSTER"));
    // A hamster offered too early is refused by CONVERSAN_1_1 and kept. Otherwise it leaves the
    // inventory when the hero arrives, and line CONVERSAN_2_1 starts RECIBE_HAMSTER through
    // afterwards, which puts it in the winner's hands and sets ENTREGO_HAMSTER while they are
    // still talking. The disk waits for the whole talk: first the winner holds it out, then the
    // hero reaches, then take runs. The winner is posed with the hamster twice, so the second step
    // needs the suffix 2 to keep its name distinct.
    winner.onUse("HAMSTER")
        .start(decide("DECIDE_PIDIO_HAMSTER").when("HAVE@PIDIO_HAMSTER", "CAMINAR").otherwise("CONVERSAN_1_1"))
        .named(walkToThing("CAMINAR", "GANADOR").facing("RIGHT"))
        .after("CAMINAR",
            lose("HAMSTER"),
            pose("CHAR_GSTOP_AGACHA_PERFIL", "CURRENT_CHARACTER", "DaPerfil").wait(4),
            holdUp("EN_MANO_HAMSTER", "HAMSTER"))
        .after("CHAR_GSTOP_AGACHA_PERFIL", converse("CONVERSAN_2_1", "CONVERSAN_2_1").wait(5))
        // The winner takes the hamster once he has asked whose it is.
        .named(nothing("RECIBE_HAMSTER"))
        .after("RECIBE_HAMSTER",
            pose("GANADOR_GSTOP_HAMSTER", "GANADOR", "Hamster"),
            setFlag("ENTREGO_HAMSTER"),
            face("ORIENTA_RIGHT_2", "RIGHT"))
        .after("CONVERSAN_2_1", pose("GANADOR_GSTOP_ENTREGA_DISQUET", "GANADOR", "EntregaDisquet").wait(8))
        .after("GANADOR_GSTOP_ENTREGA_DISQUET",
            pose("CHAR_GSTOP_ESTIRA_MANO_PERFIL", "CURRENT_CHARACTER", "EstiraManoPerfil").wait(8))
        .after("CHAR_GSTOP_ESTIRA_MANO_PERFIL",
            take("DISKETTERA_VERDE"),
            face("ORIENTA_RIGHT", "RIGHT"),
            pose("GANADOR_GSTOP_HAMSTER_2", "GANADOR", "Hamster"))
        .named(converse("CONVERSAN_1_1", "CONVERSAN_1_1"));

    // The wheel names GANADOR as its front owner, and the list in RULE_GANADOR also puts it
    // directly ahead of him. Keep the two in step when the order changes.
    Thing wheel = room.thing("AUX_RUEDA_GANADOR", "mcAuxRueda").with(&Item::FrontOwnerName, "GANADOR");
    // The flag is read after the look and not at the tap. Before the trade the hero gives
    // MSJ_VACIA, and once ENTREGO_HAMSTER is set he gives MSJ_CORRE.
    wheel.onTap()
        .start(lookAt("MIRA", "AUX_RUEDA_GANADOR").wait(10))
        .after("MIRA", decide("DECIDE_ENTREGO_HAMSTER").when("HAVE@ENTREGO_HAMSTER", "MSJ_CORRE").otherwise("MSJ_VACIA"))
        .named(
            say("MSJ_CORRE", INeedAWholeMazeForThat).facing("FRONT"),
            say("MSJ_VACIA", TheHamsterGotFurther).facing("FRONT"));
    // ENTREGA does not repeat the trade but queues the script for HAMSTER used on GANADOR, so the
    // trade is written in one place. That script tests PIDIO_HAMSTER again and, as the flag is
    // already known to be set here, goes on to its CAMINAR branch.
    wheel.onUse("HAMSTER")
        .start(decide("DECIDE_PIDIO_HAMSTER").when("HAVE@PIDIO_HAMSTER", "ENTREGA").otherwise("MSJ_WENDRALMAN"))
        .named(
            queue("ENTREGA", "GANADOR", "HAMSTER"),
            say("MSJ_WENDRALMAN", NoRoomForAFriendYet));

    room.exit("IZQUIERDA",
        enter("CUARTO_DUMMY", "mcFlechaDerecha.mcTarget").facing("LEFT"));
    room.exit("DERECHA",
        showOnMap("CUARTO_DUMMY2"),
        enter("CUARTO_DUMMY2", "mcFlechaIzquierda.mcTarget").facing("RIGHT"));
    room.exit("ABAJO",
        showOnMap("CUARTO_LAVENDER"),
        enter("CUARTO_LAVENDER", "mcFlechaArriba.mcTarget").facing("FRONT"));

    room.frontToBack("RULE_GANADOR",
        {"FLECHA_ABAJO_CUARTO_GANADOR", "AUX_RUEDA_GANADOR", "GANADOR", "FLECHA_DERECHA_CUARTO_GANADOR", "FLECHA_IZQUIERDA_CUARTO_GANADOR"});

    // Once SALUDO_GANADOR is set the talk goes to the choice without SALUDO_GANADOR_2, so the
    // winner greets the hero only once. Options 2 and 3 can't appear together, as one wants
    // PERDIO_PERRO unset and the other set. After a new game in this room the hero is offered 1,
    // 3, 4 and the leave option; after the trade 3 is gone. OPC_GANADOR_3_7 and OPC_GANADOR_3_8
    // are two endings of the same talk, and both must set PIDIO_HAMSTER, or a hero who already
    // carries the hamster could never hand it over.
    room.conversation(
        line("SALUDO_GANADOR_1", "MAIN", DontGetDownFromThePodium).then("SALUDO_GANADOR_2").unless("SALUDO_GANADOR", "DECISION_GANADOR_1"),
        line("SALUDO_GANADOR_2", "GANADOR", BronzeGoodEvening).poses("Bronce").then("DECISION_GANADOR_1").sets("SALUDO_GANADOR"),
        choice("DECISION_GANADOR_1")
            .option(MayIAskWhoYouAre, "OPC_GANADOR_1")
            .option(HaveYouSeenMyNotes, "OPC_GANADOR_2", "DONTHAVE@PERDIO_PERRO")
            .option(DoYouKnowAboutViruses, "OPC_GANADOR_3", "HAVE@PERDIO_PERRO;DONTHAVE@ENTREGO_HAMSTER")
            .option(DoYouKnowZalgosName, "OPC_GANADOR_4", "HAVE@ZALGO_PREGUNTO")
            .leave(OtherRoomsToComplainAbout),

        repeatChoice("OPC_GANADOR_4").then("OPC_GANADOR_4_2"),
        line("OPC_GANADOR_4_2", "GANADOR", GoldIAmAnExpert).poses("Oro").aside(0, -24).then("OPC_GANADOR_4_3"),
        line("OPC_GANADOR_4_3", "MAIN", AndWhatIsIt).then("OPC_GANADOR_4_4"),
        line("OPC_GANADOR_4_4", "GANADOR", ZalgosSecondName).then("OPC_GANADOR_4_5").sets("HINT_CONSIGUE_NOMBRE"),
        line("OPC_GANADOR_4_5", "MAIN", IExpectedMoreConsonants).sets("DIJO_NOMBRE").ends(),

        repeatChoice("OPC_GANADOR_1").then("OPC_GANADOR_1_2"),
        line("OPC_GANADOR_1_2", "GANADOR", GoldMyFullName).poses("Oro").aside(0, -24).then("OPC_GANADOR_1_3"),
        line("OPC_GANADOR_1_3", "MAIN", APleasureHowDidYouGetHere).then("OPC_GANADOR_1_4"),
        line("OPC_GANADOR_1_4", "GANADOR", SilverAClayContest).poses("Plata").then("OPC_GANADOR_1_5"),
        line("OPC_GANADOR_1_5", "MAIN", YouMustBeVeryCreative).then("OPC_GANADOR_1_6"),
        line("OPC_GANADOR_1_6", "GANADOR", BronzeThanks).poses("Bronce").ends(),

        repeatChoice("OPC_GANADOR_2").then("OPC_GANADOR_2_2"),
        line("OPC_GANADOR_2_2", "GANADOR", BronzeNoNotesHere).poses("Bronce").then("OPC_GANADOR_2_3"),
        line("OPC_GANADOR_2_3", "MAIN", INeedAllEight).then("OPC_GANADOR_2_4"),
        line("OPC_GANADOR_2_4", "GANADOR", SilverGoodLuck).poses("Plata").then("OPC_GANADOR_2_5"),
        line("OPC_GANADOR_2_5", "MAIN", ThanksIllNeedIt).ends(),

        repeatChoice("OPC_GANADOR_3").then("OPC_GANADOR_3_2"),
        line("OPC_GANADOR_3_2", "GANADOR", SilverITookACourse).poses("Plata").then("OPC_GANADOR_3_3"),
        line("OPC_GANADOR_3_3", "MAIN", MyDiskIsInfected).then("OPC_GANADOR_3_4"),
        line("OPC_GANADOR_3_4", "GANADOR", GoldButFirstMyHamster).poses("Oro").aside(0, -24).then("OPC_GANADOR_3_5").wider(60),
        line("OPC_GANADOR_3_5", "MAIN", WhatDoesHeLookLike).then("OPC_GANADOR_3_6"),
        line("OPC_GANADOR_3_6", "GANADOR", BronzeHeLooksFunny).poses("Bronce").then("OPC_GANADOR_3_7").sets("HINT_PIDE_HAMSTER"),
        line("OPC_GANADOR_3_7", "MAIN", WithThatDescription).unless("HAVE@TRAE_HAMSTER", "OPC_GANADOR_3_8").sets("PIDIO_HAMSTER").ends(),
        line("OPC_GANADOR_3_8", "MAIN", IgnoreTheSqueaking).sets("PIDIO_HAMSTER").ends(),

        line("CONVERSAN_1_1", "MAIN", WhyGiveHimMyHamster).ends(),
        line("CONVERSAN_2_1", "MAIN", IsThisYourHamster).poses("DaPerfil", "DaPerfil").afterwards("RECIBE_HAMSTER").then("CONVERSAN_2_2"),
        line("CONVERSAN_2_2", "GANADOR", GoldYouFoundHim).poses("Oro", "Hamster").aside(0, -24).then("CONVERSAN_2_3"),
        line("CONVERSAN_2_3", "MAIN", HeOnlyBitMeOnce).then("CONVERSAN_2_4"),
        line("CONVERSAN_2_4", "GANADOR", GoldGoldGold).then("CONVERSAN_2_5"),
        line("CONVERSAN_2_5", "MAIN", AhemAhem).then("CONVERSAN_2_6"),
        line("CONVERSAN_2_6", "GANADOR", BronzeOhYesTheDisk).poses("Bronce", "Hamster").then("CONVERSAN_2_7"),
        line("CONVERSAN_2_7", "GANADOR", SilverAnAntivirus).poses("Plata", "Hamster").then("CONVERSAN_2_8"),
        line("CONVERSAN_2_8", "GANADOR", GoldItCleansEveryDisk).poses("Oro", "Hamster").aside(0, -24).then("CONVERSAN_2_8_2"),
        line("CONVERSAN_2_8_2", "MAIN", ThatSoundsGreat).then("CONVERSAN_2_9"),
        line("CONVERSAN_2_9", "GANADOR", BronzeYouAreWelcome).poses("Bronce", "Hamster").sets("HINT_CONSIGUE_ANTIVIRUS").ends());
}
