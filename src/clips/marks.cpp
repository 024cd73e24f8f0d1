/*
 * Splits a mark into its first word and the rest, then obeys it for the clip. Language, layout and
 * variable marks work even while a saved game loads, and return early; the others are skipped
 * then.
 */
#include "clips/marks.h"

#include <string>

#include "engine/document.h"
#include "engine/engine.h"
#include "save/saved_games.h"
#include "tasks/task.h"
#include "world/item.h"
#include "world/music.h"
#include "world/variables.h"

// All rooms exist at once; all but the current one are hidden.
static bool isSeen(Clip clip) {
    for (; clip; clip = clip.parent())
        if (!clip.visible()) return false;
    return true;
}

void ObeyMark(Engine& engine, Clip clip, std::string_view mark) {
    const size_t space = mark.find(' ');
    const std::string_view word = mark.substr(0, space);
    // Without a space the argument must be set to empty here: npos + 1 wraps to 0, and substr(0)
    // would give the whole mark again.
    const std::string argument(space == mark.npos ? "" : mark.substr(space + 1));

    if (word == "language") return engine.document.GotoLanguage(clip);
    if (word == "layout") {
        const std::string& language = engine.document.Language;
        clip.goTo(language == "Spanish" || language == "English" ? 1 : 2, Then::stop);
        return;
    }
    if (word == "variable") return engine.variables.bindClipToVariable(clip, argument);

    // While a saved game restores the frames of clips, the marks below are ignored.
    if (engine.saves.Loading) return;
    if (word == "sound" && isSeen(clip)) engine.music.PlaySound(argument, 1, 0, true);
    Task* task = clip.get("Task").record<Task>();
    // A clip that has a task isn't stopped here; its task hears of the end through a "report"
    // mark.
    if (word == "rest" && !task) clip.stop();
    if (word == "report" && task) task->ClipEnded(clip);
    if (word == "walk")
        if (Item* walker = itemShownBy(clip)) walker->PlayWalk(argument);
}
