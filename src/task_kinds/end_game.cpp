/*
 * Closes the game: works out the score, stops the engine and sends the root clip to the ending.
 * RunFinishGame ends its task, stores where the ending is in Progress, aborts the running tasks
 * and calls EndGame, which reads those fields back. The labels must therefore be set before that
 * call.
 */
#include <algorithm>
#include <cmath>

#include "dialogs/screens.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "engine/storage.h"
#include "inventory/inventario.h"
#include "task_kinds/handlers.h"
#include "task_kinds/scheduler.h"
#include "world/music.h"

// The sooner the player finishes, the more points.
void EndGame(Engine& engine, bool stopSounds) {
    Progress& progress = engine.progress;
    Clip root = engine.stage.root();
    engine.screens.HideSkipIntro();
    engine.storage.EraseSlotFile();

    if (progress.NewVersion2 <= 1) progress.NewVersion2 = progress.NewVersion;
    const double minute = 25 * 60;
    // NewVersion2 is kept at 1 or more, so the division cannot fail. With 1500 the quotient is
    // 2000, the product 100 * 3000, and the score 320000.
    progress.Puntaje =
        std::floor(100 * (2000 * minute / std::max(progress.NewVersion2, 1) + 1000) + 0.5) + 20000;
    progress.pais = 0;
    // Adds up the digits of the score: 320000 gives 5.
    for (char digit : numberText(progress.Puntaje)) progress.pais += digit - '0';

    engine.log.Trace("The game is over");
    engine.stop();
    engine.inventory.ShowInventory(false);
    if (stopSounds) engine.music.StopAllSounds();
    root.goTo(progress.EndFrameLabel, Then::stop, progress.EndSceneName);
    root.child("btnAudio").goTo(engine.stage.sounds().masterVolume() == 1 ? 1 : 2, Then::stop);
}

void RunFinishGame(EndingGame& task) {
    Engine& engine = task.engine;
    task.Finish();
    engine.progress.EndFrameLabel = task.val.text().empty() ? "Ganaste" : task.val.text();
    engine.progress.EndSceneName = task.EndSceneName.empty() ? "Scene 2" : task.EndSceneName;
    if (task.PlayEndMusic) engine.progress.PlayEndMusic = *task.PlayEndMusic;
    engine.scheduler.AbortAll();
    EndGame(engine, task.StopAllSounds.value_or(true));
}
