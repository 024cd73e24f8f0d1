/*
 * Builds a text report of the log and the state of the game, and reads such a report back. The
 * body is scrambled line by line and framed by two markers, with the release in front and a digest
 * behind. Reading finds the markers, compares the digest and only then unscrambles. Both ways call
 * scrambleLogLine, so applying it twice must give the line back.
 */
#include "test_tools/bug_report.h"

#include <glib.h>

#include <algorithm>
#include <vector>

#include "engine/document.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "tasks/task.h"
#include "tasks/task_slots.h"
#include "tasks/watchers.h"
#include "test_tools/log_codes.h"
#include "world/flags.h"
#include "world/friend.h"
#include "world/input_blocks.h"
#include "world/variables.h"

namespace {

const std::string end = "\r\n", first = "GAME_DATA_START", last = "GAME_DATA_END";

std::string release(const Engine& engine) { return "CURRENT_RELEASE;" + engine.document.VersionRelease; }

// Mail and chat programs change blanks and line ends; that doesn't count as damage.
std::string digest(std::string text) {
    for (const std::string_view blank : {"\r", "\n", "\t", " ", "\u00a0"})
        for (size_t at = 0; (at = text.find(blank, at)) != text.npos;) text.erase(at, blank.size());
    char* sum = g_compute_checksum_for_data(G_CHECKSUM_MD5, reinterpret_cast<const guchar*>(text.data()),
                                            text.size());
    std::string reversed = sum;
    // GLib allocates the string and leaves it to the caller to free.
    g_free(sum);
    std::ranges::reverse(reversed);
    return reversed;
}

std::string flow(const Friend& record) {
    std::string text = friendCode("FL", record) + end + (record.FreeFlow ? "FREE" + end : "") + "-" + end;
    for (const Task* task : record.Tasks)
        if (task->StartFrame > 0 && task->State != Task::Done && task->Tipo != "CHECK_EVENT")
            text += taskCode("TK", *task) + ";" + std::to_string(task->State) + ";" +
                    std::to_string(task->StartFrame) + end;
    return text + "-" + end;
}

std::string dumpFlows(const TaskSlots& tasks) {
    const Friend* main = tasks.curFlowFriend;
    // A main friend with two beside it gives "NUM;3".
    std::string text = "NUM;" + std::to_string(tasks.FreeFlows.count() + (main ? 1 : 0)) + end + "-" + end;
    if (main) text += flow(*main);
    for (const Friend* beside : tasks.FreeFlows) text += flow(*beside);
    return text;
}

void findMasks(Clip clip, std::vector<std::string>& found) {
    if (const Clip mask = clip.mask()) found.push_back(clip.path() + ";" + mask.path());
    for (const Clip child : clip.children()) findMasks(child, found);
}

std::string dumpMasks(Clip root) {
    std::vector<std::string> masks;
    findMasks(root, masks);
    // The number is taken before NO_MASK is added, so a stage without masks reports "Num=0" and
    // then that one line.
    std::string text = "MASK_TIT" + end + "Num=" + std::to_string(masks.size()) + end + "-" + end;
    if (masks.empty()) masks.push_back("NO_MASK");
    for (const std::string& pair : masks) text += pair + end;
    return text + "-" + end;
}

// Accepts any kind of line end.
std::vector<std::string> linesOf(std::string_view text) {
    std::vector<std::string> lines;
    while (!text.empty()) {
        const size_t length = std::min(text.find_first_of("\r\n"), text.size());
        lines.emplace_back(text.substr(0, length));
        // For "a\r\nb" the length is 1 and 3 characters go, which leaves "b". The outer minimum
        // covers a last line without a line end.
        text.remove_prefix(std::min(length + (text.substr(length).starts_with(end) ? 2 : 1), text.size()));
    }
    return lines;
}

}  // namespace

std::string BugReport(const Engine& engine) {
    std::string body = "START_LOG_BUFFER" + end + engine.document.GameId + end;
    for (const std::string& line : engine.log.lines) body += line + end;
    body += "END_LOG_BUFFER" + end;
    body += engine.flags.DumpActions() + engine.variables.DumpVars() + engine.blocks.DescribeMouseState() +
            dumpMasks(engine.stage.root());
    body += "---FLOWS" + end + dumpFlows(engine.tasks) + "---FLOWS" + end + "-----" + end;
    body += std::string("TIMER_RUNNING=") + (engine.watchers.TimerRunning ? "true" : "false") + end;
    std::string sent = release(engine) + end;  // never scrambled
    // The dumps hold many lines each, so the body is split again and each line scrambled by
    // itself.
    for (const std::string& line : linesOf(body)) sent += engine.log.scrambleLogLine(line) + end;
    // The digest covers the release line too, and it is taken of the scrambled text, so it can be
    // checked before anything is unscrambled.
    return first + end + sent + digest(sent) + end + last + end;
}

std::optional<std::string> ReadBugReport(const Engine& engine, std::string_view text) {
    const std::vector<std::string> lines = linesOf(text);
    const auto start = std::ranges::find(lines, first), stop = std::find(start, lines.end(), last);
    // The least that passes is the first marker, the release, the digest and the last marker,
    // where the distance is just 3. This test also keeps the iterators below in range.
    if (stop - start < 3 || stop == lines.end()) return {};
    std::string body;
    // The lines are joined without their ends, which the digest ignores anyway.
    for (auto line = start + 1; line != stop - 1; ++line) body += *line;
    if (digest(body) != *(stop - 1)) return {};

    // In another version of the game the numbers mean something else.
    const bool isOurs = *(start + 1) == release(engine);
    std::string readable;
    for (auto line = lines.begin(); line != lines.end(); ++line) {
        const std::string told =
            line > start + 1 && line < stop - 1 ? engine.log.scrambleLogLine(*line) : *line;
        readable += (isOurs ? ExpandLogCode(engine, told) : told) + end;
    }
    return readable;
}
