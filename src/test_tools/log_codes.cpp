/*
 * Packs the starts and ends of friends and tasks into short codes with indexes, and turns lines
 * with such codes back into words. For the way back, a table gives each code its words and a
 * function that looks up the names in the world. Writers and table must agree on the codes and on
 * the order of the numbers, or lines stay unexpanded or name the wrong things.
 */
#include "test_tools/log_codes.h"

#include <algorithm>
#include <sstream>
#include <vector>

#include "engine/document.h"
#include "engine/engine.h"
#include "tasks/task.h"
#include "world/world.h"

// The code comes without its ";", which is added here. Friend 12 acting on item 40 gives
// "SF;12;40", and without an item "SF;12"; friendAndThing() reads the numbers in this order.
std::string friendCode(std::string_view code, const Friend& record) {
    std::string line = std::string(code) + ";" + std::to_string(record.Index);
    if (record.TargetItem) line += ";" + std::to_string(record.TargetItem->Index);
    return line;
}

std::string taskCode(std::string_view code, const Task& task) {
    return std::string(code) + ";" + std::to_string(task.Index);
}

std::string stepCode(const Friend& record, const Task* task, bool starts) {
    const bool free = record.FreeFlow;
    // The first letter tells start or end; the second tells task or friend, and whether the flow
    // is free. Task 412 starting in a free flow gives "SY;412". A task's line doesn't name its
    // friend.
    const std::string code = {starts ? 'S' : 'F', task ? (free ? 'Y' : 'T') : (free ? 'X' : 'F')};
    return task ? taskCode(code, *task) : friendCode(code, record);
}

namespace {

using Numbers = std::vector<int>;

// Each returns "" if the numbers name nothing.

std::string friendAndThing(const World& world, const Numbers& numbers) {
    // numbers[0] is read without a test here and in the functions below: ExpandLogCode() calls
    // them with at least one number.
    if (!world.Friends.has(numbers[0])) return "";
    const std::string& name = world.Friends[numbers[0]]->Name;
    if (numbers.size() < 2) return name;
    // An unknown item drops the friend's name too, so the line stays whole with its numbers
    // instead of half expanded.
    return world.Items.has(numbers[1]) ? name + "-->" + world.Items[numbers[1]]->ID : "";
}

std::string task(const World& world, const Numbers& numbers) {
    return world.Tasks.has(numbers[0]) ? world.Tasks[numbers[0]]->ID : "";
}

std::string taskAndKind(const World& world, const Numbers& numbers) {
    if (!world.Tasks.has(numbers[0])) return "";
    const Task& task = *world.Tasks[numbers[0]];
    return task.ID + " Type: " + task.Tipo + " ... Subtype: " + task.Action;
}

std::string taskAndState(const World& world, const Numbers& numbers) {
    // Needs all three numbers: "TK;412;1;30" becomes the ID of task 412 with state 1 and start
    // frame 30.
    if (!world.Tasks.has(numbers[0]) || numbers.size() < 3) return "";
    return world.Tasks[numbers[0]]->ID + " State: " + std::to_string(numbers[1]) +
           " Startframe: " + std::to_string(numbers[2]);
}

std::string room(const World& world, const Numbers& numbers) {
    return world.Scenes.has(numbers[0]) ? world.Scenes[numbers[0]]->Name : "";
}

// A row without a fourth value uses the same words in both languages. The ";" belongs to the code,
// so an ordinary line that starts with "ST" isn't taken for one.
constexpr struct {
    std::string_view code, words;
    std::string (*names)(const World&, const Numbers&);
    std::string_view english = words;
} codes[] = {
    {"SF;", "%%%%%%%%%%%%%%%%%%%%%%%%%% Empezamos el flujo (friend): ", friendAndThing, "%%% Starts: "},
    {"FF;", "%%%%%%%%%%%%%%%%%%%%%%%%%% TERMINO EL FLUJO: ", friendAndThing, "%%% ENDS: "},
    {"SX;", "========================== Empezamos el FREE Flow (Friend): ", friendAndThing, "=== Starts: "},
    {"FX;", "========================== TERMINO EL FREE FLOW: ", friendAndThing, "=== ENDS: "},
    {"ST;", "---Empezamos la tarea:  ", taskAndKind, "---Task starts: "},
    {"FT;", "---Terminó la tarea: ", task, "---Task ends: "},
    {"SY;", "(FF) ###### Empezamos la tarea:  ", taskAndKind, "(FF) ###### Task starts: "},
    {"FY;", "(FF)###### Terminó la tarea: ", task, "(FF) ###### Task ends: "},
    {"FL;", "FLOW=", friendAndThing},
    {"TK;", "TASK=", taskAndState},
    {"SD;", "SCENE-DOWN: ", room},
};

}  // namespace

std::string ExpandLogCode(const Engine& engine, const std::string& line) {
    const auto found =
        std::ranges::find_if(codes, [&](const auto& known) { return line.starts_with(known.code); });
    if (found == std::end(codes)) return line;
    const size_t start = found->code.size();
    // If the line ends with its numbers, the search returns npos, which min cuts to the length.
    // For "ST;412 abc", start is 3 and end is 6: "412" is looked up and " abc" is kept behind the
    // names.
    const size_t end =
        std::min(line.find_first_not_of("0123456789;", start), line.size());  // the time follows
    std::istringstream pieces(line.substr(start, end - start));
    Numbers numbers;
    // An empty piece between two ";" counts as 0, but a ";" at the end adds no number: "SF;12;"
    // gives just 12.
    for (std::string piece; std::getline(pieces, piece, ';');) numbers.push_back(std::atoi(piece.c_str()));
    const std::string names = numbers.empty() ? "" : found->names(engine.world, numbers);
    if (names.empty()) return line;
    const bool english = engine.document.ProgrammerLanguage == "English";
    return std::string(english ? found->english : found->words) + names + line.substr(end);
}
