/*
 * Holds the hints as a constant table and hands them to the engine in one pass. Each row joins a
 * flag name with two pages of text and, where it matters, a room, the things needed and what makes
 * the hint superfluous. The fox's room, for one, ties in by setting flags such as
 * HINT_AGUA_BENDITA, so a name must be spelled alike in the table and in the room.
 */
#include "dialogs/hints.h"

#include "engine/engine.h"
#include "rooms/texts/hints.h"
#include "rooms/texts/nudges.h"

// What to do next, from the first step of the game to the last. The name of a hint is also the flag that its room
// sets when the step is done; some hints are skipped once another one is done.
namespace {
// Filled by position, so the order of the fields is the order within a row. The last three have
// defaults and may be left off from the right, but a row that needs a later one must write out
// those before it: HINT_MUEVE_PALANCA gives "" for thing in order to reach unless.
struct Hint {
    const char* name;
    // Both pages are passed together, this one first, so that the vague push comes before the
    // plain instruction in says.
    Text nudge;  // the first page
    Text says;   // the next one
    // Independent of thing: HINT_JUNTA_PINCEL has no room and still asks for PALETA;PINCEL, while
    // the last row of the table has neither.
    const char* room = "";   // where to do it; none: in the bar, in any room
    // Item names separated by semicolons, and their order counts. With PARARRAYOS;CABLE and
    // neither of them at hand the rod is shown; once the rod is there, the cable is.
    const char* thing = "";  // what it takes; of several, the first one that is missing is shown
    // A flag or a condition, or several separated by semicolons, as in tweezers. It comes on top
    // of the hint's own flag and does not replace it.
    const char* unless = "";
};
// Joins a condition on the inventory, PINZAS being carried, with the flag of the later step that
// uses PINZAS, so the list still says something once the item is gone. The six rows from
// HINT_MUEVE_PALANCA to HINT_ENTREGA_MUNECO share it and so drop out together.
constexpr const char* tweezers = "IN_INVENTORY@PINZAS;HINT_DESCONECTA_ASPIRADORA";  // what Sally's present leads to
// A step that comes twice needs two rows with names of their own, such as HINT_LLENA_JARRA and
// HINT_LLENA_JARRA2, because the flag of the first stays set when the second falls due. Where the
// player can choose, unless cuts off the branch not taken: with HINT_PONE_MASCARA set,
// HINT_ENTREGA_MASCARA_2 is skipped, and HINT_ENTREGA_MASCARA, which asks for MASCARA1, remains.
constexpr Hint hints[] = {
    {"HINT_APAGA_FOSFORO", SomebodyPlaysWithFire, BlowOutTheMatches, "CUARTO_MOUSE", "FUELLE"},
    {"HINT_PONE_SEMILLA", EarthWouldLikeToBeUseful, PlantTheBean, "CUARTO_PREVIO_SONIC", "FREJOLES"},
    {"HINT_LLENA_JARRA", WhatEveryPlantWants, FillThePitcher, "CUARTO_PREVIO_PIKACHU", "JARRA_CHOCOLATE"},
    {"HINT_RIEGA_SEMILLA", SomebodySmallIsThirsty, WaterTheBean, "CUARTO_PREVIO_SONIC", "JARRA_CHOCOLATE"},
    {"HINT_ENTRA_SONIC", SomebodyFastShouldMeetIt, VisitZonic, "CUARTO_SONIC"},
    {"HINT_DERROTA_SONIC", FastIsNotCareful, LeaveZonicAtOnce, "CUARTO_SONIC"},
    {"HINT_HABLA_ASH", AMasterWithoutAMonster, TalkToTheMonsterMaster, "CUARTO_PREVIO_MOUSE"},
    {"HINT_LLENA_JARRA2", YouKnowTheWell, FillThePitcherAgain, "CUARTO_PREVIO_PIKACHU", "JARRA_CHOCOLATE"},
    {"HINT_ECHA_AGUA", AHoleInTheWall, PourTheWaterThroughTheHole, "CUARTO_DESPUES_PIKACHU", "JARRA_CHOCOLATE"},
    {"HINT_PONE_PARARRAYOS", SoMuchLightning, SetUpTheLightningRod, "CUARTO_PIKACHU", "PARARRAYOS;CABLE"},
    {"HINT_DERROTA_PIKACHU", TheRodIsOnlyHalf, HookTheCableToTheRod, "CUARTO_PIKACHU", "CABLE"},
    {"HINT_ATRAPA_PIKACHU", SomebodyShouldCollectHim, CatchPikachoo, "CUARTO_PIKACHU", "POKEBOLA"},
    {"HINT_ENTREGA_PIKACHU", AMasterStillWaits, GiveHimAMonster, "CUARTO_PREVIO_MOUSE", "POKEBOLA"},
    {"HINT_HABLA_MOUSE", TheBombIsNotHisWorry, AskTheMouse, "CUARTO_MOUSE"},
    {"HINT_ENTREGA_CUADRO", HeMissesHer, GiveHimThePortrait, "CUARTO_MOUSE", "MARCO"},
    {"HINT_JUNTA_PINCEL", HalfThePaintersTools, PutBrushAndPaletteTogether, "", "PALETA;PINCEL"},
    {"HINT_PINTA_BOMBA", ItLooksDangerous, PaintTheBomb, "", "BOMBA_INV;PALETA", "HINT_PRENDE_BOMBA"},
    {"HINT_PINTA_BOMBA2", ItLooksDangerous, PaintTheBomb, "", "BOMBA_INV;PALETA", "HINT_PINTA_BOMBA"},
    {"HINT_PRENDE_FOSFORO", ItDoesNotLightItself, StrikeTheMatch, "", "FOSFORO;CAJA_FOSFORO"},
    {"HINT_PRENDE_BOMBA", AFuseHasAPurpose, LightTheBomb, "", "BOMBA_INV;FOSFORO"},
    {"HINT_DERROTA_JACK", HeLovesToys, OfferJackTheBall, "CUARTO_JACK", "BOMBA_INV"},
    {"HINT_MUEVE_PALANCA", HeSatOnSomething, PullTheLever, "CUARTO_JACK", "", tweezers},
    {"HINT_JALA_MUNECO", TheWheelGoesRound, TurnTheWheel, "CUARTO_CIRCO", "", tweezers},
    {"HINT_AGARRA_TIJERAS", OnePassengerIsSharp, TakeTheScissors, "CUARTO_CIRCO", "", tweezers},
    {"HINT_CORTA_MUNECO", SomebodyHangsAround, CutThePlushToyLoose, "CUARTO_CIRCO", "TIJERAS", tweezers},
    {"HINT_HABLA_SALLY", SheHasWaitedForLong, AskSally, "CUARTO_DESPUES_PIKACHU", "", tweezers},
    {"HINT_ENTREGA_MUNECO", ThePostHasFailed, GiveSallyTheBunny, "CUARTO_DESPUES_PIKACHU", "CONEJO_INV", tweezers},
    {"HINT_TOCA_OCARINA", HeHearsAllTheBetter, PlayTheOcarina, "CUARTO_PREVIO_EYELESS", "MARTILLO;OCARINA"},
    {"HINT_DERROTA_EYELESS", DoNotGreetHimEmptyHanded, GreetEyelessWithTheHammer, "CUARTO_PREVIO_EYELESS", "MARTILLO"},
    {"HINT_MIRA_VENTANA", NoNeedToGoIn, LookThroughTheWindowFirst, "CUARTO_TELETUBIE"},
    {"HINT_DESCONECTA_ASPIRADORA", SheHangsOnAWire, PullMumusPlug, "CUARTO_ASPIRADORA", "PINZAS"},
    {"HINT_HABLA_DOCTOR", SomebodyNeedsToTalk, OfferTheScientistHelp, "CUARTO_DOCTOR"},
    {"HINT_PONE_CASITA", TheTrapIsTooHeavy, SetDownTheLittleHouse, "CUARTO_RATON", "CASITA_MONOPOLIO"},
    {"HINT_LIBERA_RATON", HalfALever, UseTheSpoonAsALever, "CUARTO_RATON", "CUCHARA"},
    {"HINT_DERROTA_HEROBRINE", TheSquaresWantSomething, LayTheBlocks, "CUARTO_HEROBRINE", "CUBO_INV1"},
    {"HINT_PONE_LUPA", SoMuchSunshine, LayTheMagnifyingGlassOnTheLawn, "CUARTO_TELETUBIE", "LUPA"},
    {"HINT_AGRANDA_LUPA", RightIdeaWrongSize, MakeTheMagnifyingGlassGrow, "CUARTO_TELETUBIE", "POCIMA_AGRANDAR"},
    {"HINT_ENCOGE_ARBOL", TheSunCannotGetThrough, ShrinkTheTree, "CUARTO_TELETUBIE", "POCIMA"},
    {"HINT_HABLA_NEGOCIOS", EverythingHasItsPrice, AskTheBusinessmanForThePrice, "CUARTO_DUMMY2"},
    {"HINT_ENTREGA_ANILLOS", HePrefersGold, PayWithFourRings, "CUARTO_DUMMY2", "ANILLO_INV"},
    {"HINT_PONE_ASPIRADORA", SomebodyShouldCleanUp, PutMumuBesideTheHole, "CUARTO_PREVIO_RAKE", "ASPIRADORA"},
    {"HINT_ACOMODA_TROMPA", NotCloseEnough, PushTheTrunkThroughTheHole, "CUARTO_PREVIO_RAKE", "", "HINT_CONECTA_ASPIRADORA"},
    {"HINT_ACOMODA_TROMPA2", NotCloseEnough, PushTheTrunkThroughTheHole, "CUARTO_PREVIO_RAKE", "", "HINT_ACOMODA_TROMPA"},
    {"HINT_CONECTA_ASPIRADORA", MumuLooksTired, GiveMumuTheBattery, "CUARTO_PREVIO_RAKE", "BATERIA"},
    {"HINT_LANZA_ANILLO", RakeLovesWhatGlitters, ThrowTheRing, "CUARTO_EYELESS", "CONTROL;ANILLO_ORO"},
    {"HINT_DERROTA_RAKE", TheRightMoment, SwitchMumuOn, "CUARTO_EYELESS", "CONTROL"},
    {"HINT_PONE_REFLECTOR", SheLikesItDark, SetUpTheSpotlight, "CUARTO_LAVENDER", "ILUMINADOR"},
    {"HINT_BATERIA_REFLECTOR", AllButEnergy, GiveTheSpotlightTheBattery, "CUARTO_LAVENDER", "BATERIA"},
    {"HINT_CONECTA_REFLECTOR", TheyShouldBeInTouch, ConnectTheSpotlight, "CUARTO_LAVENDER", "CABLE2"},
    {"HINT_MUEVE_REFLECTOR", TheLightMissesIt, TiltTheSpotlightDown, "CUARTO_LAVENDER"},
    {"HINT_AGARRA_NOTA_LAVENDER", ItLiesInTheLight, TakeTheNoteInTheLight, "CUARTO_LAVENDER"},
    {"HINT_MUEVE_REFLECTOR_2", ItIsDarkOnTheWayOut, TiltTheSpotlightUp, "CUARTO_LAVENDER"},
    {"HINT_CONECTA_COMPUTADORA", ItIsNotLazy, PlugTheComputerIn, "CUARTO_COMPUTADORA", "ENCHUFE"},
    {"HINT_PONE_VIRUS", ItWouldLikeToRead, TryTheOrangeDiskette, "CUARTO_COMPUTADORA", "DISKETTERA_NARANJA"},
    {"HINT_PIDE_HAMSTER", HeKnowsAboutViruses, AskTheChampionAboutViruses, "CUARTO_GANADOR"},
    {"HINT_CONSIGUE_ANTIVIRUS", TheChampionMissesSomebody, BringHimHisHamster, "CUARTO_GANADOR", "HAMSTER"},
    {"HINT_PONE_ANTIVIRUS", VaccinationComesFirst, FirstTheGreenDiskette, "CUARTO_COMPUTADORA", "DISKETTERA_VERDE"},
    {"HINT_PONE_DISKETTE", NowItIsSafe, ThenTheOrangeDiskette, "CUARTO_COMPUTADORA", "DISKETTERA_NARANJA"},
    {"HINT_MIRA_CLAVE", OneOfTheTwoHelps, OpenThePasswords, "CUARTO_COMPUTADORA"},
    {"HINT_INGRESA_CLAVE", ADoorWantsTheDigits, EnterTheCode, "CUARTO_COMPUTADORA"},
    {"HINT_PONE_MASCARA", NoBareFaces, PutOnAMask, "CUARTO_PREVIO_MASCARA", "MASCARA2", "HINT_PONE_MASCARA_2"},
    {"HINT_PONE_MESA", HisHandsAreFull, SetDownTheTable, "CUARTO_SKULL_KID", "MESA"},
    {"HINT_PONE_ESPEJO", VainPeopleLookAtThemselves, SetUpTheMirror, "CUARTO_SKULL_KID", "ESPEJO"},
    {"HINT_ENTREGA_MASCARA", ANewFace, GiveSkullGuyTheOtherMask, "CUARTO_SKULL_KID", "MASCARA1", "HINT_PONE_MASCARA_2"},
    {"HINT_ENTREGA_MASCARA_2", ANewFace, GiveSkullGuyTheOtherMask, "CUARTO_SKULL_KID", "MASCARA2", "HINT_PONE_MASCARA"},
    {"HINT_QUITA_MAJORA", HeIsNotLooking, TakeTheMagicMask, "CUARTO_SKULL_KID", "", "HINT_PONE_MASCARA_2"},
    {"HINT_QUITA_MAJORA_2", HeIsNotLooking, TakeTheMagicMask, "CUARTO_SKULL_KID", "", "HINT_PONE_MASCARA"},
    {"HINT_PONE_MAJORA", SomebodyFreezesInAPose, GiveLinnkTheMask, "CUARTO_LINK", "MAJORA"},
    {"HINT_COME_ESPINACA", NotWithThoseArms, EatTheSpinach, "", "ESPINACA"},
    {"HINT_SACA_ESPADA", NowTheArmsAreRight, PullTheSword, "CUARTO_LINK"},
    {"HINT_PUSO_TAILS", SomebodySmallerFits, SendTheFoxIn, "CUARTO_PREVIO_RAKE", "COLITAS"},
    {"HINT_MIRA_TAILS", HowIsTheFoxDoing, WatchTheFox, "CUARTO_PREVIO_RAKE"},
    {"HINT_CONTROLA_TAILS", TheFoxWaitsForOrders, SteerTheFoxYourself, "CUARTO_ZORRITO", "CONTROL_COLITAS"},
    {"HINT_AGUA_BENDITA", ItIsAtTheFarEnd, FetchTheHolyWater, "CUARTO_ZORRITO"},
    {"HINT_PIERDE_ZALGO", SomebodyAsksForHisName, GuessAWrongName, "CUARTO_ZALGO"},
    {"HINT_CONSIGUE_NOMBRE", SomebodyKnowsTheName, FindOutZalgosName, "CUARTO_GANADOR"},
    {"HINT_DA_NOMBRE", YouKnowHisSecret, TellZalgoHisName, "CUARTO_ZALGO"},
    {"HINT_DERROTA_ZALGO", HeTalksTooMuch, ThrowTheHolyWater, "CUARTO_ZALGO", "AGUA_BENDITA"},
    {"HINT_GANO_8_NOTAS", EightWereCounted, LookForTheLastNotes},
};

}  // namespace

// Reaches the engine as a function pointer in the setup that wendral returns. It checks no name
// against the rooms or items, so a misspelled one passes here without a message.
void AddHints(Engine& engine) {
    // These two texts belong to no single row; they are set once and serve the whole game.
    engine.hints.RightPlace = YouHaveFoundThePlace.all();
    engine.hints.NotThereYet = RevengeCanWait.all();
    // Runs from top to bottom, so the order of the table is the order in which the engine gets the
    // hints. The arguments don't follow the order of the fields: unless comes second, before the
    // pages, and room and thing come last.
    for (const Hint& hint : hints)
        engine.hints.AddHint(hint.name, hint.unless, {hint.nudge.all(), hint.says.all()}, "", hint.room, hint.thing);
}
