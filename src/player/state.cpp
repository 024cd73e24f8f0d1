/*
 * Builds a plain-text report of a running engine, one titled line per subject. The small helpers
 * each turn one part of the state into text, and an empty text means there is nothing to say: its
 * line is then left out together with its title. Friends are reported through their active tasks,
 * each with its work, the reason it hasn't ended and the tasks that come after it. As long as
 * there is no room, or the intro still runs, only the stage label and the open windows are
 * reported.
 */
#include "player/state.h"

#include <algorithm>
#include <sstream>
#include <vector>

#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/phrases.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/words.h"
#include "inventory/inventario.h"
#include "player/find.h"
#include "task_kinds/scheduler.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/input_blocks.h"
#include "world/variables.h"
#include "world/world.h"

namespace {

// Empty parts are skipped, so separators never double: "ITEM", "" and "DOOR" give "ITEM DOOR". The
// separator goes in front of a part only once something has been written.
std::string joined(const std::vector<std::string>& parts, const char* between = " ") {
    std::string all;
    for (const std::string& part : parts)
        if (!part.empty()) all += (all.empty() ? "" : between) + part;
    return all;
}

std::string frames(int number) { return std::to_string(number) + (number == 1 ? " frame" : " frames"); }
std::string quoted(const std::string& text) { return "\"" + text + "\""; }

// --- tasks

// What a task does, in the order of a script's line: kind, item, pose ...
std::string workOf(const Task& task) {
    // Fields that the task leaves empty vanish in joined(). The value of a PANEL is left out of
    // the line.
    return joined({task.Tipo, task.Action, task.ItemName, task.MovieName, task.FrameLabel,
                   task.Tipo == "PANEL" ? "" : task.val.text()});
}

std::string progressOf(Clip clip) {
    // A clip that is off the stage is told by its name alone, before path, label and frame are
    // asked for.
    if (!clip.onDisplay()) return clip.name() + ", which is not on the stage";
    return clip.path() + " at " + quoted(clip.label()) + ", frame " + std::to_string(clip.frame()) + " of " +
           std::to_string(clip.frames()) + (clip.playing() ? "" : ", STANDS STILL");
}

// Held at zero, because the counter may have run past its limit: 30 of 100 gives 70 frames, 120 of
// 100 gives 0 and not -20.
std::string timeLeft(int passed, int all) {
    return "is shown for " + frames(std::max(all - passed, 0)) + " more";
}

// Why a task hasn't ended.
std::string waitsFor(const Task& task) {
    // The first reason that fits wins, so the order matters. States that follow the end of the
    // work come first, then the tasks that hold a slot of the engine, and Processed comes late
    // because it says the least. An empty result means that no reason is known, and
    // describeFriend() then prints no line for it.
    const Engine& engine = task.engine;
    const Balloons& balloons = engine.balloons;
    // The counter runs up to WaitFramesAtEnd: with 10 to wait and 4 passed, 6 frames are left.
    if (task.State == Task::Delayed)
        return "has ended; the next task may start in " +
               frames(task.WaitFramesAtEnd - task.curWaitFramesAtEnd);
    if (task.State == Task::RefreshPending || task.State == Task::Arrived)
        return "has ended; updates the floor first";
    // The time is counted in the balloons and not in the task, so it can be told only for the task
    // that holds the slot. A free flow has its own slot and its own pair of counters.
    if (&task == engine.tasks.PanelTask) return timeLeft(balloons.curDelayTexto, balloons.curDelay);
    if (&task == engine.tasks.PanelTaskFreeFlow)
        return timeLeft(balloons.curDelayTextoFreeFlow, balloons.curDelayFreeFlow);
    if (&task == engine.tasks.DialogTask)
        return "is in the conversation at " + engine.DialogManager.BlockName;
    if (&task == engine.tasks.ScreenTask) return "waits until the player closes it";
    // Having a clip isn't enough: only a task with SYNC is said to wait for the clip's end.
    if (task.AniMovieTarget && task.SyncMode == "SYNC")
        return "waits for the end of " + progressOf(task.AniMovieTarget);
    if (task.State == Task::Processed) return "does something on every frame";
    return "";
}

// The tasks that wait for this one to end.
std::vector<std::string> successorsOf(const Task& task) {
    // Only tasks of the same friend are looked at. A task that names this one in both Prev and
    // AltPrev is still listed once.
    std::vector<std::string> names;
    const auto isThis = [&](const Predecessor& before) { return before.Task == &task; };
    for (const Task* next : task.Friend->Tasks)
        if (std::ranges::any_of(next->Prev, isThis) || std::ranges::any_of(next->AltPrev, isThis))
            names.push_back(next->ID);
    return names;
}

// Tasks that are done with their work but still delayed, or about to refresh the floor, count as
// active too.
bool isActive(const Task* task) { return task->State != Task::Idle && task->State != Task::Done; }

// The title in `how` is padded to 12 characters, and the lines below are indented by as many, so
// that they stand under the friend's name. A friend without any active task gets a line that says
// so.
void describeFriend(std::ostream& out, const char* how, const Friend& record) {
    out << how << record.Name << " of " << record.Item->ID << ", for " << frames(record.PassedFrames) << "\n";
    if (std::ranges::none_of(record.Tasks, isActive)) out << "            no task is active\n";
    for (const Task* task : record.Tasks) {
        if (!isActive(task)) continue;
        out << "            " << task->ID << "  (" << workOf(*task) << ")  " << PlaceOf(task->at) << "\n";
        if (const std::string reason = waitsFor(*task); !reason.empty())
            out << "              " << reason << "\n";
        if (const auto next = successorsOf(*task); !next.empty())
            out << "              then " << joined(next, ", ") << "\n";
    }
}

// --- the player

std::string blocksOf(const Engine& engine) {
    // Goes from the strongest block to the weakest and stops at the first that fits. Single blocks
    // are listed only if some tap would still be answered.
    const InputBlocks& blocks = engine.blocks;
    if (engine.GameOver) return "the game is over";
    if (blocks.MouseBlocked || engine.tasks.curFlowFriend) return "waits";
    if (!answersAnyTap(engine)) return "can do nothing";
    // A flag that is off gives an empty text, which joined() drops. With walking and tapping items
    // blocked, and DOOR enabled, the line reads: is free, without walking, tapping items (except
    // DOOR).
    const auto blocked = [](bool flag, const char* what, const std::string& except) {
        return flag ? what + (except.empty() ? "" : " (except " + except + ")") : std::string();
    };
    const std::string all =
        joined({blocked(blocks.WalkBlocked, "walking", ""),
                blocked(blocks.MenuSceneBlocked, "tapping items", blocks.EnabledMenuItems),
                blocked(blocks.InventoryBlocked, "the bar", blocks.EnabledInventoryItems)},
               ", ");
    return all.empty() ? "is free" : "is free, without " + all;
}

std::string heroOf(const Scene& scene) {
    // A room may have no hero; the empty text then drops the whole line. Orientation and face are
    // likewise told only if they are set.
    const Clip clip = scene.Personaje;
    if (!clip) return "";
    std::ostringstream out;
    out << clip.name() << " at " << std::round(clip.x()) << " " << std::round(clip.y()) << ", "
        << clip.label();
    if (const std::string side = clip.get("LastOrientation").text(); !side.empty()) out << ", looks " << side;
    if (const std::string face = clip.get("Expresion").text(); !face.empty()) out << ", face " << face;
    if (!isSeen(clip)) out << ", NOT SEEN";
    return out.str();
}

// --- what is on the stage

// Windows, buttons and balloons over the room; not the bar.
std::vector<std::string> windowsOf(Engine& engine) {
    std::vector<std::string> names;
    for (const Clip window : engine.stage.root().children()) {
        const std::string& name = window.name();
        // The game's own layers are known by the beginning of their names. Clips without a name,
        // clips that can't be seen and clips that carry a Scene are passed over as well.
        const bool ofTheGame = name.starts_with("mcMain") || name.starts_with("mcBox") ||
                               name.starts_with("mcFondo") || name == "mcCortina" || name == "mcGlobalDrag";
        if (name.empty() || ofTheGame || !isSeen(window) || window.get("Scene").isSet()) continue;
        std::string texts;
        // The search is used as a walk: the function never accepts a clip, so all shown clips are
        // visited and their texts gathered on the way.
        findShown(window, [&](Clip clip) {
            if (clip.kind() == Clip::Kind::text && !clip.text().empty()) texts += " " + quoted(clip.text());
            return false;  // there may be more
        });
        names.push_back(name + texts);
    }
    return names;
}

std::vector<std::string> variablesOf(const Variables& variables) {
    std::vector<std::string> all;
    // Names and values are two lists that belong together by index, and both count from 1.
    for (int i = 1; i <= variables.DynamicVars.count(); ++i)
        all.push_back(variables.DynamicVars[i] + " = " + quoted(variables.DynamicVarsValue[i]));
    return all;
}

std::vector<std::string> carried(const Inventario& inventory) {
    std::vector<std::string> names;
    // Items that are used up are left out. The number is added only above one, as in COIN x 3.
    for (const Item* item : inventory.Items)
        if (!item->Used)
            names.push_back(item->ID + (item->InvMultipleCount > 1
                                            ? " x " + std::to_string(item->InvMultipleCount)
                                            : ""));
    return names;
}

// What the player has used last, if nothing has accepted it.
std::string lastRefusal(const Engine& engine) {
    // A friend is found by the ID of the item that was used, so a target without such a friend,
    // and without AnyFriend, has refused it. Null on either side means that there is no attempt to
    // tell of.
    const Item* used = engine.phrases.attempts.LastDragItem;
    Item* on = engine.phrases.attempts.LastTargetItem;
    if (!used || !on || on->AnyFriend || on->FindFriend(used->ID)) return "";
    return used->ID + " on " + on->ID + ", which has no onUse(" + quoted(used->ID) + ")";
}

}  // namespace

std::string describeState(Engine& engine) {
    std::ostringstream out;
    const World& world = engine.world;
    const Scheduler& scheduler = engine.scheduler;
    // Prints title and text only if there is a text, so the callers below needn't test for empty
    // lists.
    const auto line = [&](const char* title, const std::string& text) {
        if (!text.empty()) out << title << text << "\n";
    };
    // This must return before the lines below, which read the current room without testing it
    // again.
    if (!world.curScene || engine.progress.GameState == Progress::GameStateIntro) {
        line("stage       ", engine.stage.root().label());
        line("windows     ", joined(windowsOf(engine), ", "));
        return out.str();
    }
    out << "room        " << world.curScene->Name;
    if (world.PrevScene) out << ", came from " << world.PrevScene->Name;
    out << ", frame " << engine.progress.NewVersion << "\n";
    line("player      ", blocksOf(engine));
    line("hero        ", heroOf(*world.curScene));
    if (engine.tasks.curFlowFriend) describeFriend(out, "running     ", *engine.tasks.curFlowFriend);
    for (const Friend* record : engine.tasks.FreeFlows) describeFriend(out, "beside it   ", *record);
    // The delay is counted upwards: with 20 in all and 5 passed, the next friend starts in 15
    // frames.
    if (const Friend* next = engine.tasks.FriendToLunch)
        line("next        ",
             next->Name + " in " + frames(scheduler.TotalFramesDelay - scheduler.curFramesDelay));
    line("windows     ", joined(windowsOf(engine), ", "));
    line("flags       ", joined(engine.flags.Actions));
    line("variables   ", joined(variablesOf(engine.variables), ", "));
    line("carries     ", joined(carried(engine.inventory), ", "));
    line("refused     ", lastRefusal(engine));
    return out.str();
}
