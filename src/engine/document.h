#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

class Engine;

// Settings of this build, and its language.
class Document {
public:
    explicit Document(Engine& game) : engine(game) {}

    void GotoLanguage(Clip clip);  // to the picture of the language, else the English one
    std::string TimeStamp() const;

    Engine& engine;

    // --- settings of this build
    std::string VersionRelease = "1.0.23";
    std::string GameServer = "quobran";          // the maker: label of its logos
    std::string GameId = "wendral_guy_corvask";  // folder of the player's files
    // Pages on the web that the title leads to. None is there yet: one without a value has no button.
    std::string StorePackage, StoreSearchName, TikTokUser, FacebookPage, InstagramUser, MakerSite;
    std::string TitleMusic = "ravida_music_new", WinMusic = "gana_sc";
    std::string ExtraLanguages = "Portugues;Frances;Aleman;Italiano;Ruso";  // besides Spanish and English
    bool DefaultMusicOn = true;
    bool WidePopUps = true;          // balloons are 2.5 times as wide as high, not twice
    bool AdjustDialogPanel = false;  // keep balloons of conversations on the screen
    bool PreciseBounds = false;      // balloons stand by what is painted, not by the box around it
    bool DirectStart = false;        // past the title, straight into a new game
    bool AdsEnabled = false;         // adverts between rooms, and for new hints; see dialogs/ad_network.h
    // The edition of the publisher Morvelte: the same game with other frames and balloons, and with a bar
    // that leaves a thing in hand until it is put back.
    bool Morvelte = false;

    // --- for those who make the game
    bool TestVersion = false, ShowTaskLog = false;
    bool SaveLogFile = false;                // write the log to a file, too
    bool WithStackTrace = false;             // each of its lines tells where in the program it comes from
    bool ScrambleLogLines = false;           // players who look into a log or a report can't read them
    bool FastTesting = false;                // walks, slides and fades are over at once,
    bool FastTestingSkipAnimations = false;  // and then animations too
    bool FastPanels = false;                 // a tap puts away whatever is said
    bool TestMode = false;                   // floor, footprints and guides can be seen
    bool NoWalkGrid = false;                 // figures walk anywhere, also through things
    bool testBuild() const { return TestVersion || ShowTaskLog; }

    // --- language
    std::string Language = "Spanish";  // of the game; also the label of pictures with words
    std::string DeviceLanguage;
    std::string ProgrammerLanguage = "Spanish";  // in which the test tools tell what runs; or "English"

    double InitialFrameRate = 25;  // of play
    std::string StartedVersion;    // of the program that began this game
    bool TitleMusicStarted = false;
};
