/*
 * Fades from one room to another and works out which room a friend will lead to. BeginTransition
 * sets the starting look, ProcessTransition moves it on by one step per call, and
 * CompleteTransition sets the final look from any stage. The two rooms either fade into each other
 * or change places behind a black clip. No step counter is kept: alpha and visibility tell how far
 * it has got, so code that changes them also changes the progress.
 */
#include "task_kinds/transitions.h"

#include <algorithm>
#include <cmath>
#include <string_view>

#include "engine/engine.h"
#include "tasks/kinds.h"
#include "world/world.h"

// The progress of a transition can be told from the clips, so saved games need nothing more.

namespace {

Clip blackOf(const Engine& engine) { return engine.stage.root().child("mcBlackFade"); }

// Percent of alpha per step. SLOW takes 20 steps; FAST takes 7, since 6 × 15 is 90 and the last
// step is cut to 100. An unlisted speed gets 10.
int percentAFrame(std::string_view speed) {
    constexpr struct {
        std::string_view name;
        int percent;
    } speeds[] = {{"ULTRA_SLOW", 1}, {"SUPER_SLOW", 2}, {"SLOW", 5}, {"FAST", 15}, {"SUPER_FAST", 25}};
    for (const auto& [name, percent] : speeds)
        if (name == speed) return percent;
    return 10;
}

// True once the clip is fully visible, or fully faded out.
bool fade(Clip clip, int percent) {
    // Rounding to whole percents keeps small errors in the stored alpha from adding up, so the
    // comparison with 0 or 100 below can be exact.
    const double now = std::clamp(std::round(clip.alpha() * 100) + percent, 0.0, 100.0);
    clip.setAlpha(now / 100);
    // A missing clip counts as done, or the transition would wait for it forever.
    return !clip || now == (percent > 0 ? 100 : 0);
}

}  // namespace

void BeginTransition(ChangingScene& task, Scene& from, Scene& to) {
    task.State = Task::Processed;
    from.Movie.setAlpha(1);
    if (!task.TransitionFade) return to.Movie.setAlpha(0);
    // The new room stays hidden until the black clip covers everything.
    to.Movie.hide();
    Clip black = blackOf(task.engine);
    // Some rooms are brought to the top.
    black.moveTo(std::max({black.index(), from.Movie.index(), to.Movie.index()}));
    black.setAlpha(0);
    black.show();
}

void ProcessTransition(ChangingScene& task) {
    const World& world = task.engine.world;
    if (!world.PrevScene) return task.Finish();  // saved by a version that still had the room
    Clip from = world.PrevScene->Movie, to = world.curScene->Movie;
    const int percent = percentAFrame(task.TransitionSpeed);
    bool over = false;
    if (!task.TransitionFade) {
        // This result can be ignored: the rooms start at 0 and 1 and move by the same percent, so
        // both arrive in the same step.
        fade(to, percent);
        over = fade(from, -percent);
    } else if (!from.visible()) {
        // The old room being hidden marks the second half, in which the black fades out again.
        over = fade(blackOf(task.engine), -percent);
    } else if (fade(blackOf(task.engine), percent)) {
        // Hiding the old room sends the next call to the branch above. If it stayed visible, the
        // black would never fade out.
        from.hide();
        to.setAlpha(1);
        to.show();
        if (task.HidePublisherFrames)
            for (const char* frame : {"mcMarcoMorvelte1", "mcMarcoMorvelte2"})
                task.engine.stage.root().child(frame).hide();
    }
    if (over) task.Finish();
}

// Sets the end values for both kinds of transition, so it needn't know which one was running.
// There may be no old room.
void CompleteTransition(Scene* from, Scene& to) {
    if (from) {
        from->SaveView();
        from->Movie.child(from->AnimatedMovieName).goTo(1, Then::stop);
        from->Movie.hide();
        from->Movie.setAlpha(0);
    }
    to.Movie.show();
    to.Movie.setAlpha(1);
    blackOf(to.engine).hide();
}

// The room where the friend ends, or where the friend that it queues ends.
static const Scene* roomBehind(const Friend& record, bool queued = false) {
    World& world = record.engine.world;
    for (const Task* task : record.Tasks) {
        const Scene* room = nullptr;
        if (const auto* change = task->as<ChangingScene>()) {
            if (change->Action == "CHANGE_PREVIOUS") room = world.PrevScene;
            if (change->Action == "CHANGE") room = world.GetScene(change->SceneName.text());
        }
        // A delay is followed only one friend deep; `queued` stops friends that queue each other
        // from recursing without end.
        if (const auto* delay = task->as<Launching>(); delay && delay->Tipo == "DELAY" && !queued)
            if (Item* item = world.GetItem(delay->ItemName))
                if (const Friend* next = item->FindFriend(delay->FriendToLunch))
                    room = roomBehind(*next, true);
        // A task that leads nowhere, or to the current room, is passed over and the next one is
        // tried.
        if (room && room != world.curScene) return room;
    }
    return nullptr;
}

void ExpectRoom(const Friend& record) {
    if (const Scene* room = roomBehind(record)) record.engine.stage.expect(room->Movie);
}
