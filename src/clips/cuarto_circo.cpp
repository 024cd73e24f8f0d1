#include <charconv>
#include <cmath>
#include <memory>
#include <string>
#include <utility>

#include "clips/clips.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "save/saved_games.h"
#include "task_kinds/scheduler.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/input_blocks.h"
#include "world/item.h"
#include "world/music.h"
#include "world/world.h"

// The big wheel. Each pull on the bunny turns it by 60 degrees; meanwhile the player waits. The tubs hang
// from it but stay upright, so they aren't inside the turning clip and follow marks in it instead. Tub 3 is a
// cannon, tub 5 carries the scissors.

namespace {

constexpr int tubs = 6, oneTurn = 60;

// In degrees. Such a heavy wheel speeds up and slows down gradually.
int stepAfter(int turned) { return turned < 6 || turned >= 54 ? 1 : turned < 12 || turned >= 48 ? 2 : 3; }

// In degrees, as the wheel counts them: -180 and 180 are two different places.
int normal(int degrees) { return degrees > 180 ? degrees - 360 : degrees < -180 ? degrees + 360 : degrees; }

struct Wheel {
    Wheel(Engine& game, Clip clip) : engine(game), room(clip) {}

    // The tubs are drawn in their first places, and the marks in the wheel are moved there.
    void SetUpWheel() {
        graph = room.child("mcRueda").child("mcGraph");
        wheel = graph.child("mcRueda");
        firstAngle = wheel.rotation();
        for (int i = 1; i <= tubs; ++i) {
            Clip tub = numbered(graph, "mcVagon", i);
            firstPlaces[i - 1] = {tub.x(), tub.y()};
            numbered(wheel, "mcGuia", i).setPlace(graph.convert(firstPlaces[i - 1], wheel));
            tub.goTo(1, Then::stop);
        }
        PlaceTubs();
    }

    void PlaceTubs() {
        for (int i = 1; i <= tubs; ++i) {
            const Clip mark = numbered(wheel, "mcGuia", i);
            Clip tub = numbered(graph, "mcVagon", i);
            tub.setPlace(wheel.convert({mark.x(), mark.y()}, graph));
            tub.setRotation(lean);
        }
        const Clip fifth = numbered(graph, "mcVagon", 5), hook = fifth.child("mcGuia");
        room.child("mcVagon").setPlace(fifth.convert({hook.x(), hook.y()}, room));
    }

    void StartGame() {
        direction = engine.flags.HasFlag("RUEDA_ANTIHORARIA") ? -1 : 1;
        turned = 0;
        turning = true;
        PlaceTubs();
        engine.music.PlaySound("wheel", 1, 0, true);
    }

    void ResetGame() {
        wheel.setRotation(firstAngle);
        turned = 0;
        for (int i = 1; i <= tubs; ++i) numbered(graph, "mcVagon", i).goTo(1, Then::stop);
        PlaceTubs();
    }

    void TurnStep() {
        if (engine.progress.GameState != Progress::GameStatePlaying) return;
        const int step = turning ? stepAfter(std::abs(turned)) : 0;
        Sway(step * direction);
        if (!turning) return;
        turned += step * direction;
        const int angle = normal(int(std::lround(wheel.rotation())) + step * direction);
        wheel.setRotation(angle);
        PlaceTubs();
        if (std::abs(turned) >= oneTurn) {
            turning = false;
            engine.blocks.UnblockAllInput();
        }
        if (angle == 60) fireCannon();
        setFlag("PUEDE_GANAR_OBJETO", angle == -120);
        if (angle == -120) engine.flags.SetFlag("HINT_JALA_MUNECO");
        setFlag("PUEDE_GANAR_OBJETO2", angle == -180);
    }

    // Nothing else knows that the player is waiting for the wheel.
    std::string save() const {
        return std::to_string(std::lround(wheel.rotation())) + ";" + std::to_string(turned) + ";" +
               std::to_string(direction) + ";" + std::to_string(turning);
    }

    void load(const std::string& record) {
        int numbers[4];
        if (!read(record, numbers)) {
            if (!record.empty()) engine.log.Trace("the circus wheel can't be read: " + record);
            return standStill();
        }
        wheel.setRotation(numbers[0]);
        turned = numbers[1];
        direction = numbers[2];
        turning = numbers[3];
        lean = leanSpeed = lastSpeed = 0;
        PlaceTubs();
    }

private:
    // The tubs lag behind the wheel, and swing on when it stops.
    void Sway(int speed) {
        const int push = speed - std::exchange(lastSpeed, speed);
        if (!push && !lean && !leanSpeed) return;
        leanSpeed = leanSpeed * .93 - lean * .06 + push * 1.2;
        lean += leanSpeed;
        if (!speed && std::abs(lean) < .3 && std::abs(leanSpeed) < .3) lean = leanSpeed = 0;
        PlaceTubs();
    }

    static Clip numbered(Clip in, const char* name, int number) {
        return in.child(name + std::to_string(number));
    }

    static bool read(const std::string& record, int (&numbers)[4]) {
        const char *at = record.data(), *end = at + record.size();
        for (int i = 0; i < 4; ++i) {
            const auto [next, error] = std::from_chars(at, end, numbers[i]);
            if (error != std::errc() || (i < 3 ? next == end || *next != ';' : next != end)) return false;
            at = next + 1;
        }
        const auto [angle, soFar, way, state] = numbers;
        return std::abs(angle) <= 180 && std::abs(soFar) <= oneTurn && std::abs(way) == 1 &&
               (state == 0 || state == 1);
    }

    // Resets the wheel, as after the cannon: the player must not wait for a wheel that doesn't turn.
    void standStill() {
        turning = false;
        ResetGame();
        setFlag("PUEDE_GANAR_OBJETO", false);
        setFlag("PUEDE_GANAR_OBJETO2", false);
        if (engine.world.curScene->Name == "CUARTO_CIRCO" && !engine.tasks.curFlowFriend)
            engine.blocks.UnblockAllInput();
    }

    void fireCannon() {
        engine.scheduler.AbortAll();
        engine.scheduler.Start(
            engine.world.GetItem("DELAY_CUARTO_CIRCO")->FindFriend("DELAY_CUARTO_CIRCO_LANZA_CANON"));
    }

    void setFlag(const char* flag, bool on) {
        on ? engine.flags.SetFlag(flag) : engine.flags.ClearFlag(flag);
    }

    Engine& engine;
    Clip room, graph, wheel;
    double firstAngle = 0;
    Point firstPlaces[tubs];
    int turned = 0, direction = 1;
    bool turning = false;
    int lastSpeed = 0;
    double lean = 0, leanSpeed = 0;  // of the tubs; never saved
};

}  // namespace

ClipClass CuartoCircoClip(Engine& engine, Clip room) {
    const auto wheel = std::make_shared<Wheel>(engine, room);
    if (SaveHook* hook = engine.saves.AddSaveHook("CuartoCirco")) {
        hook->Save = [wheel] { return wheel->save(); };
        hook->Load = [wheel](const std::string& record) { wheel->load(record); };
    }
    ClipClass rules;
    rules.frames["1"] = [wheel] { wheel->SetUpWheel(); };
    rules.step = [wheel] { wheel->TurnStep(); };
    rules.functions["StartGame"] = [wheel] { wheel->StartGame(); };
    rules.functions["ResetGame"] = [wheel] { wheel->ResetGame(); };
    return rules;
}
