#include "dialogs/phrases.h"
#include "rooms/script.h"
#include "rooms/texts/useless_uses.h"

// Wherever the player uses a thing that is of no use there, the hero says so. He does it beside all else, so nobody
// has to wait for him to finish, and each time with other words.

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
    room.engine.phrases.attempts.FailLimit = 0;  // the first one is answered already

    // Not while a toy fox is played. And he doesn't talk into what others are doing.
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
