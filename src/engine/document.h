#pragma once

#include <string>
#include <string_view>

#include "stage/clip.h"

class Engine;

// The program around the game: settings of this build, and the way from the first frame of the root to the
// frame on which the game runs.
class Document {
public:
    explicit Document(Engine& game) : engine(game) {}

    void setUp();  // before the first frame: gives the root the scripts of its frames

    // --- for drawn clips and the shell
    void GotoLanguage(Clip clip);  // to the picture of the language, else the English one
    std::string TimeStamp() const;

    Engine& engine;

    // --- settings of this build
    std::string VersionRelease = "1.0.23";
    std::string GameServer = "quobran", BrandName = "Quobran";  // the maker: label of its logos, and its name
    std::string GameId = "wendral_guy_corvask";                 // folder of the player's files
    // Pages on the web that the title leads to; one without a value has no button.
    std::string StorePackage = "quobran.wendral", StoreSearchName = BrandName, TikTokUser,
                MakerSite = "https://quobran.example";
    std::string TitleMusic = "ravida_music_new", WinMusic = "gana_sc";
    std::string ExtraLanguages = "Portugues;Frances;Aleman;Italiano;Ruso";  // besides Spanish and English
    bool DefaultMusicOn = true;
    bool WidePopUps = true;          // balloons are 2.5 times as wide as high, not twice
    bool AdjustDialogPanel = false;  // keep balloons of conversations on the screen
    bool DirectStart = false;        // past the title, straight into a new game
    bool AdsEnabled = true;

    // --- for those who make the game
    bool TestVersion = false, ShowTaskLog = false;
    bool SaveLogFile = false;  // keep the log when the program ends, or the game stops by a mistake
    bool FastTesting = false, FastTestingSkipAnimations = false;
    bool TestMode = false;  // floor, footprints and guides can be seen
    bool testBuild() const { return TestVersion || ShowTaskLog; }

    // --- language
    std::string Language = "Spanish";  // of the game; also the label of pictures with words
    std::string DeviceLanguage;

    // --- state of the start
    double InitialFrameRate = 25;  // of play
    bool SetupDone = false;
    int LoadPercent = 0;
    bool ConsentValidated = false;  // the question about adverts is settled
    bool InternetAvailable = false;
    bool TitleMusicStarted = false;
    bool BugReportAllowed = false;
    Clip LoadingMovie;  // the picture that covers the stage while the world is built
    void setLoadingMovie(Clip clip) { LoadingMovie = clip, LoadingMovie.show(); }

private:
    void ShowLoadProgress(Clip text);
    void PreloaderTick();
    void StartServices();
    void enterGame();
};
