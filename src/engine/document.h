#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

class Engine;

// Settings of this build, and its language.
class Document {
public:
    explicit Document(Engine& game) : engine(game) {}

    void GotoLanguage(Clip clip);  // shows the frame for the language, else the English one
    std::string TimeStamp() const;

    Engine& engine;

    // --- settings of this build
    std::string VersionRelease = "1.0.23";
    std::string GameServer = "quobran";          // the maker's name, and the frame label of its logos
    std::string GameId = "wendral_guy_corvask";  // folder of the player's files
    // Web pages that the title links to. None exists yet: a page without a value has no button.
    std::string StorePackage, StoreSearchName, TikTokUser, FacebookPage, InstagramUser, MakerSite;
    std::string TitleMusic = "ravida_music_new", WinMusic = "gana_sc";
    std::string ExtraLanguages = "Portugues;Frances;Aleman;Italiano;Ruso";  // besides Spanish and English
    bool DefaultMusicOn = true;
    bool WidePopUps = true;          // balloons are 2.5 times as wide as high, instead of twice
    bool AdjustDialogPanel = false;  // keep balloons of conversations on the screen
    bool PreciseBounds = false;      // balloons are placed by what is painted, not by the box around it
    bool DirectStart = false;        // skip the title and start a new game
    bool AdsEnabled = false;         // adverts between rooms, and for new hints; see dialogs/ad_network.h
    // The edition of the publisher Morvelte: the same game with other frames and balloons, and with an
    // inventory bar where an item stays in hand until it is put back.
    bool Morvelte = false;

    // --- for developers
    bool TestVersion = false, ShowTaskLog = false;
    bool SaveLogFile = false;                // write the log to a file, too
    bool WithStackTrace = false;             // each log line tells which line of code wrote it
    bool ScrambleLogLines = false;           // makes logs and reports unreadable for players
    bool FastTesting = false;                // walks, slides and fades end at once
    bool FastTestingSkipAnimations = false;  // with FastTesting, animations do, too
    bool FastPanels = false;                 // a tap skips whatever is being said
    bool TestMode = false;                   // floor, footprints and guides are visible
    bool NoWalkGrid = false;                 // characters walk anywhere, even through items
    bool testBuild() const { return TestVersion || ShowTaskLog; }

    // --- language
    std::string Language = "Spanish";  // of the game; also the frame label of pictures with words
    std::string DeviceLanguage;
    std::string ProgrammerLanguage = "Spanish";  // in which the test tools describe tasks; or "English"

    double InitialFrameRate = 25;  // frames per second during play
    std::string StartedVersion;    // of the program that began this game
    bool TitleMusicStarted = false;
};
