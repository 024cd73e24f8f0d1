/*
 * Ends a finished game: erases its slot file, works out the score, stops the engine and shows the
 * end frame.
 */
#include <algorithm>
#include <cmath>

#include "dialogs/screens.h"
#include "engine/engine.h"
#include "engine/frame_loop.h"
#include "engine/input_blocks.h"
#include "inventory/inventario.h"
#include "inventory/pointer.h"
#include "save/saved_games.h"
#include "shell/log.h"
#include "shell/music.h"

// The sooner one is through, the more points.
void FrameLoop::EndGame(bool stopSounds) {
    Clip root = engine.stage.root();
    // During the intro the picture only turns transparent; the saved game and the score stay
    // untouched.
    if (engine.screens.SkipIntroText.visible()) return root.setAlpha(0);
    engine.saves.EraseSlotFile();

    if (NewVersion2 <= 1) NewVersion2 = NewVersion;
    const double minute = 25 * 60;
    // With NewVersion2 at 3000 this is 100 * (1000 + 1000) + 20000 = 220000, and its digit sum
    // pais is 4. Rounding to a whole number matters, since a decimal point would spoil that sum.
    Puntaje = std::floor(100 * (2000 * minute / std::max(NewVersion2, 1) + 1000) + 0.5) + 20000;
    pais = 0;
    for (char digit : numberText(Puntaje)) pais += digit - '0';

    engine.log.Trace("The game is over");
    engine.stop();
    engine.inventory.ShowInventory(false);
    if (stopSounds) engine.music.StopAllSounds();
    root.goTo(EndFrameLabel, Then::stop, EndSceneName);
    root.child("btnAudio").goTo(engine.stage.sounds().masterVolume() == 1 ? 1 : 2, Then::stop);
}
