#include "dialogs/phrases.h"
#include "rooms/script.h"
#include "rooms/texts/cuarto_teletubie.h"
#include "rooms/texts/useless_uses.h"

// When the player uses an item where it has no effect, the hero says so, each time in other words. He speaks beside
// everything else, so the player needn't wait for him to finish.

static PhraseGroup& phrases(Engine& engine, const char* name, std::initializer_list<Text> texts) {
    PhraseGroup& group = engine.phrases.AddPhraseGroup(name);
    group.Phrases.clear();
    for (const Text& text : texts) group.Phrases.push_back({text.all(), "Normal", "FRONT"});
    return group;
}

void UselessUses(RoomScript& room) {
    PhraseGroup& usual = phrases(room.engine, "USO_INUTIL",
        {NoReaction, DoesntBelongHere, ServiceCostsExtra, UnlikeMySuit, GetsMeNowhere, NoReception, WarmerWelcome,
            DinnersLikeThat, ElegantGesture, WorthOneTry});
    phrases(room.engine, "USO_REPETIDO", {NotMyIdea, MyPatienceHas, OnlyWhenHaunting, MyDignityIsWatching});
    usual.Counted = true;
    usual.RepeatGroup = "USO_REPETIDO";
    room.engine.phrases.TrackAttempts = room.engine.phrases.AttemptPhrases = true;
    room.engine.phrases.attempts.FailLimit = 0;  // even the first one gets an answer

    // The hero is silent while the player steers the toy fox, while he is hidden, and while others act or speak.
    room.queued("NOFRIEND_HANDLE")
        .start(endBeside("CALLA", "DELAY_CUARTO_INICIO", "USO_INUTIL"))
        .after("CALLA",
            decide("DECIDE_CONTESTA")
                .when("CURCHAR_ISNOT@mcWendralman", "NADA")
                .when("CURCHAR_IS_NOT_VISIBLE", "NADA")
                .when("FREE_FLOW_RUNNING", "NADA")
                .otherwise("CONTESTA"))
        .named(startBeside("CONTESTA", "DELAY_CUARTO_INICIO", "USO_INUTIL"));
    room.queued("USO_INUTIL").start(task("MSJ_WENDRALMAN", "PANEL", "0").with(&Speaking::PanelTemplate, "USO_INUTIL"));
}

// With an item in hand, a tap on another one in the bar takes that one in hand. Only if the two belong together does
// the hero say what is still missing; but not during a countdown.
void AlmostUsefulUses(RoomScript& room) {
    const auto pair = [&](const Name& one, const Name& other, const Text& answer) {
        for (const auto& [used, on] : {std::pair(one, other), {other, one}}) {
            Item* item = room.engine.world.FindItemByName(on.text);
            if (!item) room.engine.world.looseEnds.push_back({on.at, "there is no item " + on.text});
            Thing(item)
                .onUse(used.text.c_str())
                .startInBar(endBeside("CALLA", "DELAY_CUARTO_INICIO", "USO_INUTIL"))
                .after("CALLA",
                    decide("DECIDE_CONTESTA")
                        .when("TIMER_RUNNING", "TOMA")
                        .when("FREE_FLOW_RUNNING", "TOMA")
                        .when("CURCHAR_IS_NOT_VISIBLE", "TOMA")
                        .otherwise("MSJ_WENDRALMAN"))
                .named(
                    task("TOMA", "INV_DRAG", "ITEM").with(&Task::ItemName, on.text),
                    say("MSJ_WENDRALMAN", answer));
        }
    };
    pair("CABLE", "PARARRAYOS", TheyLackOnlyTheLightning);
    pair("CABLE", "ENCHUFE", TwoCablesMakeAKnot);
    pair("CABLE2", "ENCHUFE", TwoCablesMakeAKnot);
    pair("FREJOLES", "JARRA_CHOCOLATE", FirstEarthThenADrink);
    pair("FUELLE", "FOSFORO", ThatMatchIsOutAlready);
    pair("BOMBA_INV", "CAJA_FOSFORO", TheBoxWantsAMatchFirst);
    pair("BOMBA_INV", "PINCEL", OneDoesNotTickleABomb);
    pair("LUPA", "POCIMA_AGRANDAR", ItWouldGrowInMyPocket);
    pair("LUPA", "POCIMA", TheGlassIsSmallEnough);
    pair("POCIMA", "POCIMA_AGRANDAR", MixedTheyWouldLeaveMeAsIAm);
    pair("PINZAS", "ANILLO_INV", RingsComeOffByHand);
    pair("ASPIRADORA", "BATERIA", SheWouldSwallowOnlyMe);
    pair("ASPIRADORA", "CONTROL", ItWorksOnMumuOnceSheHasEaten);
    for (const char* runs : {"CONTROL", "COLITAS", "CONTROL_COLITAS"}) pair("BATERIA", runs, SomebodyBiggerIsWaitingForIt);
    pair("COLITAS", "CONTROL_COLITAS", NothingToFetchInMyPocket);
    for (const char* part : {"ILUMINADOR", "CABLE2"}) pair("BATERIA", part, NobodyInMyPocketFearsTheLight);
    pair("ILUMINADOR", "CABLE2", NobodyInMyPocketFearsTheLight);
    for (const char* part : {"ENCHUFE", "DISKETTERA_VERDE"}) pair("DISKETTERA_NARANJA", part, TheyOnlyTalkThroughAComputer);
    for (const char* mask : {"MASCARA1", "MASCARA2"}) pair("ESPEJO", mask, NobodyVainCouldResist);
    pair("MASCARA1", "MASCARA2", OneLaughsTheOtherCries);
    for (const char* tool : {"PALETA", "PINCEL"}) pair(tool, "MARCO", OneDoesNotCorrectALady);
    pair("AGUA_BENDITA", "MASCARA2", ItIsWetEnoughFromCrying);
    pair("AGUA_BENDITA", "MASCARA1", IWontPourColdWaterOnThatSmile);
}
