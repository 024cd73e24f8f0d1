#include "dialogs/hints.h"

#include "engine/engine.h"
#include "rooms/texts/hints.h"

// What to do next, from the first step of the game to the last. The name of a hint is also the flag that its room
// sets when the step is done; some hints are skipped once another one is done.
namespace {
struct Hint {
    const char* name;
    Text says;
    const char* room = "";   // where to do it; none: in the bar, in any room
    const char* thing = "";  // what it takes; of several, the first one that is missing is shown
    const char* unless = "";
};
constexpr const char* tweezers = "IN_INVENTORY@PINZAS;HINT_DESCONECTA_ASPIRADORA";  // what Sally's present leads to
constexpr Hint hints[] = {
    {"HINT_APAGA_FOSFORO", BlowOutTheMatches, "CUARTO_MOUSE", "FUELLE"},
    {"HINT_PONE_SEMILLA", PlantTheBean, "CUARTO_PREVIO_SONIC", "FREJOLES"},
    {"HINT_LLENA_JARRA", FillThePitcher, "CUARTO_PREVIO_PIKACHU", "JARRA_CHOCOLATE"},
    {"HINT_RIEGA_SEMILLA", WaterTheBean, "CUARTO_PREVIO_SONIC", "JARRA_CHOCOLATE"},
    {"HINT_ENTRA_SONIC", VisitZonic, "CUARTO_SONIC"},
    {"HINT_DERROTA_SONIC", LeaveZonicAtOnce, "CUARTO_SONIC"},
    {"HINT_HABLA_ASH", TalkToTheMonsterMaster, "CUARTO_PREVIO_MOUSE"},
    {"HINT_LLENA_JARRA2", FillThePitcherAgain, "CUARTO_PREVIO_PIKACHU", "JARRA_CHOCOLATE"},
    {"HINT_ECHA_AGUA", PourTheWaterThroughTheHole, "CUARTO_DESPUES_PIKACHU", "JARRA_CHOCOLATE"},
    {"HINT_PONE_PARARRAYOS", SetUpTheLightningRod, "CUARTO_PIKACHU", "PARARRAYOS;CABLE"},
    {"HINT_DERROTA_PIKACHU", HookTheCableToTheRod, "CUARTO_PIKACHU", "CABLE"},
    {"HINT_ATRAPA_PIKACHU", CatchPikachoo, "CUARTO_PIKACHU", "POKEBOLA"},
    {"HINT_ENTREGA_PIKACHU", GiveHimAMonster, "CUARTO_PREVIO_MOUSE", "POKEBOLA"},
    {"HINT_HABLA_MOUSE", AskTheMouse, "CUARTO_MOUSE"},
    {"HINT_ENTREGA_CUADRO", GiveHimThePortrait, "CUARTO_MOUSE", "MARCO"},
    {"HINT_JUNTA_PINCEL", PutBrushAndPaletteTogether, "", "PALETA;PINCEL"},
    {"HINT_PINTA_BOMBA", PaintTheBomb, "", "BOMBA_INV;PALETA", "HINT_PRENDE_BOMBA"},
    {"HINT_PINTA_BOMBA2", PaintTheBomb, "", "BOMBA_INV;PALETA", "HINT_PINTA_BOMBA"},
    {"HINT_PRENDE_FOSFORO", StrikeTheMatch, "", "FOSFORO;CAJA_FOSFORO"},
    {"HINT_PRENDE_BOMBA", LightTheBomb, "", "BOMBA_INV;FOSFORO"},
    {"HINT_DERROTA_JACK", OfferJackTheBall, "CUARTO_JACK", "BOMBA_INV"},
    {"HINT_MUEVE_PALANCA", PullTheLever, "CUARTO_JACK", "", tweezers},
    {"HINT_JALA_MUNECO", TurnTheWheel, "CUARTO_CIRCO", "", tweezers},
    {"HINT_AGARRA_TIJERAS", TakeTheScissors, "CUARTO_CIRCO", "", tweezers},
    {"HINT_CORTA_MUNECO", CutThePlushToyLoose, "CUARTO_CIRCO", "TIJERAS", tweezers},
    {"HINT_HABLA_SALLY", AskSally, "CUARTO_DESPUES_PIKACHU", "", tweezers},
    {"HINT_ENTREGA_MUNECO", GiveSallyTheBunny, "CUARTO_DESPUES_PIKACHU", "CONEJO_INV", tweezers},
    {"HINT_TOCA_OCARINA", PlayTheOcarina, "CUARTO_PREVIO_EYELESS", "MARTILLO;OCARINA"},
    {"HINT_DERROTA_EYELESS", GreetEyelessWithTheHammer, "CUARTO_PREVIO_EYELESS", "MARTILLO"},
    {"HINT_MIRA_VENTANA", LookThroughTheWindowFirst, "CUARTO_TELETUBIE"},
    {"HINT_DESCONECTA_ASPIRADORA", PullMumusPlug, "CUARTO_ASPIRADORA", "PINZAS"},
    {"HINT_HABLA_DOCTOR", OfferTheScientistHelp, "CUARTO_DOCTOR"},
    {"HINT_PONE_CASITA", SetDownTheLittleHouse, "CUARTO_RATON", "CASITA_MONOPOLIO"},
    {"HINT_LIBERA_RATON", UseTheSpoonAsALever, "CUARTO_RATON", "CUCHARA"},
    {"HINT_DERROTA_HEROBRINE", LayTheBlocks, "CUARTO_HEROBRINE", "CUBO_INV1"},
    {"HINT_PONE_LUPA", LayTheMagnifyingGlassOnTheLawn, "CUARTO_TELETUBIE", "LUPA"},
    {"HINT_AGRANDA_LUPA", MakeTheMagnifyingGlassGrow, "CUARTO_TELETUBIE", "POCIMA_AGRANDAR"},
    {"HINT_ENCOGE_ARBOL", ShrinkTheTree, "CUARTO_TELETUBIE", "POCIMA"},
    {"HINT_HABLA_NEGOCIOS", AskTheBusinessmanForThePrice, "CUARTO_DUMMY2"},
    {"HINT_ENTREGA_ANILLOS", PayWithFourRings, "CUARTO_DUMMY2", "ANILLO_INV"},
    {"HINT_PONE_ASPIRADORA", PutMumuBesideTheHole, "CUARTO_PREVIO_RAKE", "ASPIRADORA"},
    {"HINT_ACOMODA_TROMPA", PushTheTrunkThroughTheHole, "CUARTO_PREVIO_RAKE", "", "HINT_CONECTA_ASPIRADORA"},
    {"HINT_ACOMODA_TROMPA2", PushTheTrunkThroughTheHole, "CUARTO_PREVIO_RAKE", "", "HINT_ACOMODA_TROMPA"},
    {"HINT_CONECTA_ASPIRADORA", GiveMumuTheBattery, "CUARTO_PREVIO_RAKE", "BATERIA"},
    {"HINT_LANZA_ANILLO", ThrowTheRing, "CUARTO_EYELESS", "CONTROL;ANILLO_ORO"},
    {"HINT_DERROTA_RAKE", SwitchMumuOn, "CUARTO_EYELESS", "CONTROL"},
    {"HINT_PONE_REFLECTOR", SetUpTheSpotlight, "CUARTO_LAVENDER", "ILUMINADOR"},
    {"HINT_BATERIA_REFLECTOR", GiveTheSpotlightTheBattery, "CUARTO_LAVENDER", "BATERIA"},
    {"HINT_CONECTA_REFLECTOR", ConnectTheSpotlight, "CUARTO_LAVENDER", "CABLE2"},
    {"HINT_MUEVE_REFLECTOR", TiltTheSpotlightDown, "CUARTO_LAVENDER"},
    {"HINT_AGARRA_NOTA_LAVENDER", TakeTheNoteInTheLight, "CUARTO_LAVENDER"},
    {"HINT_MUEVE_REFLECTOR_2", TiltTheSpotlightUp, "CUARTO_LAVENDER"},
    {"HINT_CONECTA_COMPUTADORA", PlugTheComputerIn, "CUARTO_COMPUTADORA", "ENCHUFE"},
    {"HINT_PONE_VIRUS", TryTheOrangeDiskette, "CUARTO_COMPUTADORA", "DISKETTERA_NARANJA"},
    {"HINT_PIDE_HAMSTER", AskTheChampionAboutViruses, "CUARTO_GANADOR"},
    {"HINT_CONSIGUE_ANTIVIRUS", BringHimHisHamster, "CUARTO_GANADOR", "HAMSTER"},
    {"HINT_PONE_ANTIVIRUS", FirstTheGreenDiskette, "CUARTO_COMPUTADORA", "DISKETTERA_VERDE"},
    {"HINT_PONE_DISKETTE", ThenTheOrangeDiskette, "CUARTO_COMPUTADORA", "DISKETTERA_NARANJA"},
    {"HINT_MIRA_CLAVE", OpenThePasswords, "CUARTO_COMPUTADORA"},
    {"HINT_INGRESA_CLAVE", EnterTheCode, "CUARTO_COMPUTADORA"},
    {"HINT_PONE_MASCARA", PutOnAMask, "CUARTO_PREVIO_MASCARA", "MASCARA2", "HINT_PONE_MASCARA_2"},
    {"HINT_PONE_MESA", SetDownTheTable, "CUARTO_SKULL_KID", "MESA"},
    {"HINT_PONE_ESPEJO", SetUpTheMirror, "CUARTO_SKULL_KID", "ESPEJO"},
    {"HINT_ENTREGA_MASCARA", GiveSkullGuyTheOtherMask, "CUARTO_SKULL_KID", "MASCARA1", "HINT_PONE_MASCARA_2"},
    {"HINT_ENTREGA_MASCARA_2", GiveSkullGuyTheOtherMask, "CUARTO_SKULL_KID", "MASCARA2", "HINT_PONE_MASCARA"},
    {"HINT_QUITA_MAJORA", TakeTheMagicMask, "CUARTO_SKULL_KID", "", "HINT_PONE_MASCARA_2"},
    {"HINT_QUITA_MAJORA_2", TakeTheMagicMask, "CUARTO_SKULL_KID", "", "HINT_PONE_MASCARA"},
    {"HINT_PONE_MAJORA", GiveLinnkTheMask, "CUARTO_LINK", "MAJORA"},
    {"HINT_COME_ESPINACA", EatTheSpinach, "", "ESPINACA"},
    {"HINT_SACA_ESPADA", PullTheSword, "CUARTO_LINK"},
    {"HINT_PUSO_TAILS", SendTheFoxIn, "CUARTO_PREVIO_RAKE", "COLITAS"},
    {"HINT_MIRA_TAILS", WatchTheFox, "CUARTO_PREVIO_RAKE"},
    {"HINT_CONTROLA_TAILS", SteerTheFoxYourself, "CUARTO_ZORRITO", "CONTROL_COLITAS"},
    {"HINT_AGUA_BENDITA", FetchTheHolyWater, "CUARTO_ZORRITO"},
    {"HINT_PIERDE_ZALGO", GuessAWrongName, "CUARTO_ZALGO"},
    {"HINT_CONSIGUE_NOMBRE", FindOutZalgosName, "CUARTO_GANADOR"},
    {"HINT_DA_NOMBRE", TellZalgoHisName, "CUARTO_ZALGO"},
    {"HINT_DERROTA_ZALGO", ThrowTheHolyWater, "CUARTO_ZALGO", "AGUA_BENDITA"},
    {"HINT_GANO_8_NOTAS", LookForTheLastNotes},
};

}  // namespace

void AddHints(Engine& engine) {
    for (const Hint& hint : hints) engine.hints.AddHint(hint.name, hint.unless, {hint.says.all()}, "", hint.room, hint.thing);
}
