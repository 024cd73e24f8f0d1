#include "shell/startup.h"

#include "dialogs/adverts.h"
#include "dialogs/hints.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/languages.h"
#include "engine/settings.h"
#include "engine/storage.h"
#include "engine/words.h"
#include "save/saved_games.h"
#include "shell/loader.h"
#include "shell/pause.h"
#include "shell/title.h"

// The frames of the root are the program's phases: loading, title, game, end. These are their scripts.
void Startup::setUp() {
    Stage& stage = engine.stage;
    engine.document.InitialFrameRate = stage.startFrameRate();
    stage.setFrameRate(1000);  // so that the player needn't wait for the frames before the title

    stage.setClass("root", [this](Clip root) {
        ClipClass scripts;
        scripts.frames["2"] = [this] { LoadStartupFiles(); };
        scripts.frames["4"] = [this, root]() mutable {
            engine.stage.setFrameRate(engine.document.InitialFrameRate);
            root.goTo(engine.document.DirectStart ? "BeginGame" : "BeginGame2", Then::stop);
        };
        scripts.frames["5"] = [this] { engine.title.SetupRootFrame(); };
        scripts.frames["7"] = [this] { enterGame(); };
        scripts.frames["Ganaste"] = [this] { engine.title.ShowEndScreen(); };
        return scripts;
    });
    stage.setClass("mcPresentation", [this](Clip title) {
        ClipClass scripts;
        scripts.frames["Intro"] = [this, title] { engine.title.setupTitleScreen(title); };
        scripts.frames["Language"] = [this] { engine.title.setupLanguagePage(); };
        scripts.frames["Instructions"] = [this] { engine.title.setupHowToPlayPage(); };
        scripts.frames["Storage"] = [this] { engine.title.setupStoragePage(); };
        scripts.frames["Incompatible"] = [this] { engine.title.setupRefusal(); };
        scripts.step = [this, title] {
            if (title.label() == "Instructions") readRoomAhead();
        };
        return scripts;
    });
    // The loading picture repeats two frames until its script lets the root go on.
    stage.setClass("mcPreloader", [this](Clip preloader) {
        ClipClass scripts;
        scripts.frames["1"] = [this, preloader] {
            ShowLoadProgress(preloader.child("mcLoader").child("txtPorcentaje"));
        };
        scripts.frames["2"] = [this] { PreloaderTick(); };
        return scripts;
    });
}

void Startup::ShowLoadProgress(Clip text) {
    if (!SetupDone) return;
    LoadPercent = 100;  // everything is on this machine
    text.hide();
}

void Startup::PreloaderTick() {
    if (!SetupDone) {
        SetupDone = true;
        StartServices();
    } else if (LoadPercent == 100 && engine.adverts.ConsentValidated) {
        engine.stage.root().goTo(2, Then::play);
    }
}

void Startup::StartServices() {
    engine.stage.setKeepAwake(true);
    engine.pause.InstallDeviceListeners();
    engine.storage.BuildStorageFolders();
    engine.document.DeviceLanguage = engine.languages.nearest(engine.stage.language());
    engine.adverts.InitAds([this] { engine.pause.ContinueAfterAd(); });
}

// Is there a saved game, and what did the player choose?
void Startup::LoadStartupFiles() {
    engine.storage.DetectSavedGame();
    engine.saves.ReadVersionFile();
    engine.settings.ReadSettings();
}

// Reads one room per frame while the player reads how to play, so that loading takes less time later.
void Startup::readRoomAhead() {
    if (RoomsRead < engine.setup.rooms.size())
        engine.stage.readAhead(SceneMovieName(engine.setup.rooms[RoomsRead++].scene));
}

void Startup::enterGame() {
    Clip root = engine.stage.root();
    engine.title.SetupRootFrame();
    setLoadingMovie(root.child("mcStageLoader"));
    if (engine.hints.all.empty()) engine.setup.AddHints(engine);
    engine.loader.InitGame();
}
