/*
 * Picks one key for each frame from the places of the hero and Vude, sends it, runs the frame and
 * lets the key go, until the minigame stops or something fails. A stopped fight counts as a
 * success, whoever has won.
 */
#include "player/fight.h"

#include <cmath>

#include "engine/engine.h"
#include "player/find.h"
#include "shell/minigames.h"
#include "world/world.h"

namespace {

constexpr int leftKey = 37, rightKey = 39, strikeKey = ' ';
constexpr double reach = 110;

// The key to press now; 0 if Vude isn't visible.
int keyNow(Clip room) {
    const Clip vude =
        findShown(room, [](Clip clip) { return clip.name() == "mcVude_I" || clip.name() == "mcVude_D"; });
    if (!vude) return 0;
    const Clip hero = room.child("mcWendral");
    const double way = vude.bounds(room).centre().x - hero.x();
    const bool facesHim = (way > 0) == (hero.scaleX() > 0);
    // With way = 80 and a positive scaleX he strikes; with a negative one, or at way = 200, he
    // gets the right key.
    return facesHim && std::abs(way) < reach ? strikeKey : way > 0 ? rightKey : leftKey;
}

}  // namespace

std::string fightVude(Engine& engine, const std::function<std::string(int frames)>& run) {
    const Minigame* fight = engine.minigames.FindMinigame("VUDE");
    if (fight->State != Minigame::Running) return "the fight hasn't started";
    const auto isOver = [&] { return fight->State == Minigame::Stopped; };
    std::string failure;
    constexpr int longEnough = 20000;
    for (int frame = 0; frame < longEnough && failure.empty() && !isOver(); ++frame) {
        const int key = keyNow(engine.world.curScene->Movie);
        if (key) engine.stage.send(On::keyDown, {.key = key});
        failure = run(1);
        // Let go even after a failed frame, so that no key stays down.
        if (key) engine.stage.send(On::keyUp, {.key = key});
    }
    return !failure.empty() || isOver() ? failure : "the fight doesn't end";
}
