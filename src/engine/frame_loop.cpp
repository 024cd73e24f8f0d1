#include "engine/frame_loop.h"

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/loader.h"

void FrameLoop::install() {
    Clip beat = engine.stage.root().child("mcMain");
    beat.listen(On::enterFrame, "main loop", [this](const Event&) { CanProcessExitFrame = true; });
    beat.listen(On::exitFrame, "main loop", [this](const Event&) { OnExitFrame(); });
}

void FrameLoop::remove() {
    Clip beat = engine.stage.root().child("mcMain");
    beat.unlisten(On::enterFrame, "main loop");
    beat.unlisten(On::exitFrame, "main loop");
}

// The menu over the title screen is still to come.
void FrameLoop::installTitleLoop() {}
void FrameLoop::removeTitleLoop() {}

// So far the frames only build the world; nobody moves in it yet.
void FrameLoop::OnExitFrame() {
    if (!CanProcessExitFrame) return;
    CanProcessExitFrame = false;
    if (engine.loader.LoaderStage <= Loader::LastLoaderStage) engine.loader.RunLoaderStages();
}

void FrameLoop::SetFrameRate(double framesASecond) {
    if (engine.document.testBuild() && framesASecond == engine.document.InitialFrameRate)
        framesASecond = TestFrameRate;
    if (engine.stage.frameRate() == framesASecond) return;
    GameFrameRate = framesASecond;
    engine.stage.setFrameRate(framesASecond);
}
