#include "dialogs/hints.h"

#include "engine/engine.h"
#include "rooms/texts/hints.h"

// What to do next, from the first step of the game to the last. Each is also the flag that its room sets when
// it is done; some are passed over once another one is.
namespace {
struct Hint {
    const char* name;
    Text says;
    const char* unless = "";
};
constexpr const char* tweezers = "IN_INVENTORY@PINZAS;HINT_DESCONECTA_ASPIRADORA";  // all that Sally's present is for
constexpr Hint hints[] = {
    {"HINT_APAGA_FOSFORO", BlowOutTheMatches},
    {"HINT_PONE_SEMILLA", PlantTheBean},
    {"HINT_LLENA_JARRA", FillThePitcher},
    {"HINT_RIEGA_SEMILLA", WaterTheBean},
    {"HINT_ENTRA_SONIC", VisitZonic},
    {"HINT_DERROTA_SONIC", LeaveZonicAtOnce},
    {"HINT_HABLA_ASH", TalkToTheMonsterMaster},
    {"HINT_LLENA_JARRA2", FillThePitcherAgain},
    {"HINT_ECHA_AGUA", PourTheWaterThroughTheHole},
    {"HINT_PONE_PARARRAYOS", SetUpTheLightningRod},
    {"HINT_DERROTA_PIKACHU", HookTheCableToTheRod},
    {"HINT_ATRAPA_PIKACHU", CatchPikachoo},
    {"HINT_ENTREGA_PIKACHU", GiveHimAMonster},
    {"HINT_HABLA_MOUSE", AskTheMouse},
    {"HINT_ENTREGA_CUADRO", GiveHimThePortrait},
    {"HINT_JUNTA_PINCEL", PutBrushAndPaletteTogether},
    {"HINT_PINTA_BOMBA", PaintTheBomb, "HINT_PRENDE_BOMBA"},
    {"HINT_PINTA_BOMBA2", PaintTheBomb, "HINT_PINTA_BOMBA"},
    {"HINT_PRENDE_FOSFORO", StrikeTheMatch},
    {"HINT_PRENDE_BOMBA", LightTheBomb},
    {"HINT_DERROTA_JACK", OfferJackTheBall},
    {"HINT_MUEVE_PALANCA", PullTheLever, tweezers},
    {"HINT_JALA_MUNECO", TurnTheWheel, tweezers},
    {"HINT_AGARRA_TIJERAS", TakeTheScissors, tweezers},
    {"HINT_CORTA_MUNECO", CutThePlushToyLoose, tweezers},
    {"HINT_HABLA_SALLY", AskSally, tweezers},
    {"HINT_ENTREGA_MUNECO", GiveSallyTheBunny, tweezers},
    {"HINT_TOCA_OCARINA", PlayTheOcarina},
    {"HINT_DERROTA_EYELESS", GreetEyelessWithTheHammer},
    {"HINT_MIRA_VENTANA", LookThroughTheWindowFirst},
    {"HINT_DESCONECTA_ASPIRADORA", PullMumusPlug},
    {"HINT_HABLA_DOCTOR", OfferTheScientistHelp},
    {"HINT_PONE_CASITA", SetDownTheLittleHouse},
    {"HINT_LIBERA_RATON", UseTheSpoonAsALever},
    {"HINT_DERROTA_HEROBRINE", LayTheBlocks},
    {"HINT_PONE_LUPA", LayTheMagnifyingGlassOnTheLawn},
    {"HINT_AGRANDA_LUPA", MakeTheMagnifyingGlassGrow},
    {"HINT_ENCOGE_ARBOL", ShrinkTheTree},
    {"HINT_HABLA_NEGOCIOS", AskTheBusinessmanForThePrice},
    {"HINT_ENTREGA_ANILLOS", PayWithFourRings},
    {"HINT_PONE_ASPIRADORA", PutMumuBesideTheHole},
    {"HINT_ACOMODA_TROMPA", PushTheTrunkThroughTheHole, "HINT_CONECTA_ASPIRADORA"},
    {"HINT_ACOMODA_TROMPA2", PushTheTrunkThroughTheHole, "HINT_ACOMODA_TROMPA"},
    {"HINT_CONECTA_ASPIRADORA", GiveMumuTheBattery},
    {"HINT_LANZA_ANILLO", ThrowTheRing},
    {"HINT_DERROTA_RAKE", SwitchMumuOn},
    {"HINT_PONE_REFLECTOR", SetUpTheSpotlight},
    {"HINT_BATERIA_REFLECTOR", GiveTheSpotlightTheBattery},
    {"HINT_CONECTA_REFLECTOR", ConnectTheSpotlight},
    {"HINT_MUEVE_REFLECTOR", TiltTheSpotlightDown},
    {"HINT_AGARRA_NOTA_LAVENDER", TakeTheNoteInTheLight},
    {"HINT_MUEVE_REFLECTOR_2", TiltTheSpotlightUp},
    {"HINT_CONECTA_COMPUTADORA", PlugTheComputerIn},
    {"HINT_PONE_VIRUS", TryTheOrangeDiskette},
    {"HINT_PIDE_HAMSTER", AskTheChampionAboutViruses},
    {"HINT_CONSIGUE_ANTIVIRUS", BringHimHisHamster},
    {"HINT_PONE_ANTIVIRUS", FirstTheGreenDiskette},
    {"HINT_PONE_DISKETTE", ThenTheOrangeDiskette},
    {"HINT_MIRA_CLAVE", OpenThePasswords},
    {"HINT_INGRESA_CLAVE", EnterTheCode},
    {"HINT_PONE_MASCARA", PutOnAMask, "HINT_PONE_MASCARA_2"},
    {"HINT_PONE_MESA", SetDownTheTable},
    {"HINT_PONE_ESPEJO", SetUpTheMirror},
    {"HINT_ENTREGA_MASCARA", GiveSkullGuyTheOtherMask, "HINT_PONE_MASCARA_2"},
    {"HINT_ENTREGA_MASCARA_2", GiveSkullGuyTheOtherMask, "HINT_PONE_MASCARA"},
    {"HINT_QUITA_MAJORA", TakeTheMagicMask, "HINT_PONE_MASCARA_2"},
    {"HINT_QUITA_MAJORA_2", TakeTheMagicMask, "HINT_PONE_MASCARA"},
    {"HINT_PONE_MAJORA", GiveLinnkTheMask},
    {"HINT_COME_ESPINACA", EatTheSpinach},
    {"HINT_SACA_ESPADA", PullTheSword},
    {"HINT_PUSO_TAILS", SendTheFoxIn},
    {"HINT_MIRA_TAILS", WatchTheFox},
    {"HINT_CONTROLA_TAILS", SteerTheFoxYourself},
    {"HINT_AGUA_BENDITA", FetchTheHolyWater},
    {"HINT_PIERDE_ZALGO", GuessAWrongName},
    {"HINT_CONSIGUE_NOMBRE", FindOutZalgosName},
    {"HINT_DA_NOMBRE", TellZalgoHisName},
    {"HINT_DERROTA_ZALGO", ThrowTheHolyWater},
    {"HINT_GANO_8_NOTAS", LookForTheLastNotes},
};

}  // namespace

void AddHints(Engine& engine) {
    for (const Hint& hint : hints) engine.hints.AddHint(hint.name, hint.unless, {hint.says.all()});
}
