#include "engine/document.h"

#include "dialogs/hints.h"
#include "engine/engine.h"
#include "engine/frame_loop.h"
#include "engine/loader.h"
#include "engine/pause.h"
#include "save/storage.h"
#include "shell/languages.h"
#include "shell/title.h"

// The root is a film of the program's phases: loading, title, game, end. These are the scripts of its frames.
void Document::setUp() {
    Stage& stage = engine.stage;
    InitialFrameRate = stage.startFrameRate();

    stage.setClass("root", [this](Clip root) {
        ClipClass scripts;
        scripts.frames["2"] = [this] { engine.storage.LoadStartupFiles(); };
        scripts.frames["4"] = [this, root]() mutable {
            root.goTo(DirectStart ? "BeginGame" : "BeginGame2", Then::stop);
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
        return scripts;
    });
    // The loading picture plays two frames over and over; only it leads on.
    stage.setClass("mcPreloader", [this](Clip preloader) {
        ClipClass scripts;
        scripts.frames["1"] = [this, preloader] {
            ShowLoadProgress(preloader.child("mcLoader").child("txtPorcentaje"));
        };
        scripts.frames["2"] = [this] { PreloaderTick(); };
        return scripts;
    });
}

void Document::ShowLoadProgress(Clip text) {
    if (!SetupDone) return;
    LoadPercent = 100;  // everything is on this machine
    text.hide();
}

void Document::PreloaderTick() {
    if (!SetupDone) {
        SetupDone = true;
        StartServices();
    } else if (LoadPercent == 100 && (ConsentValidated || !AdsEnabled)) {
        engine.stage.root().goTo(2, Then::play);
    }
}

void Document::StartServices() {
    engine.stage.setKeepAwake(true);
    engine.stage.askNetwork([this](bool available) { InternetAvailable = available; });
    engine.loop.installTitleLoop();
    engine.pause.InstallDeviceListeners();
    engine.storage.BuildStorageFolders();
    DeviceLanguage = engine.languages.nearest(engine.stage.language());
    ConsentValidated = true;  // adverts are simulated: there is nothing to consent to
}

void Document::enterGame() {
    Clip root = engine.stage.root();
    engine.title.SetupRootFrame();
    setLoadingMovie(root.child("mcStageLoader"));
    if (engine.hints.all.empty()) engine.setup.AddHints(engine);
    engine.loader.InitGame();
}

void Document::GotoLanguage(Clip clip) {
    clip.set("MovieLanguage", true);
    if (!clip.goTo(Language, Then::stop)) clip.goTo("English", Then::stop);
}

std::string Document::TimeStamp() const {
    const Stage::Date now = engine.stage.date();
    return "..<" + std::to_string(now.hours) + ":" + std::to_string(now.minutes) + ":" +
           std::to_string(now.seconds) + ":" + std::to_string(now.milliseconds) + ">";
}
