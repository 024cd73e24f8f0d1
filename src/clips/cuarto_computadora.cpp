#include <string>

#include "clips/clips.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "save/saved_games.h"
#include "world/variables.h"

// The door of the computer's room opens with one of four codes, chosen at random in each game. A variable
// tells which frame shows the code on the screen.

namespace {

constexpr const char* codes[] = {"4806", "3958", "2408", "9263"};
constexpr int count = std::size(codes);
constexpr std::string_view divider = "#@&";

struct DoorCode {
    DoorCode(Engine& game, Clip clip) : engine(game), room(clip) {}

    void choose(int number) {
        index = number;
        const std::string code = codes[index - 1];
        room.set("mcSolucionComputadora", code);
        engine.variables.SetVar("COMPUTADORA_COMPUTADORA_SOLUTION_INDEX", std::to_string(index));
        engine.variables.SetVar("COMPUTADORA_COMPUTADORA_CODE", code);
        engine.variables.SetVar("COMPUTADORA_COMPUTADORA_NUM_DIGITS", std::to_string(code.size()));
    }

    std::string save() const { return record(index); }

    // If the record is damaged, the code chosen in this game stays.
    void load(const std::string& saved) {
        for (int number = 1; number <= count; ++number)
            if (saved == record(number)) return choose(number);
        engine.log.Trace("the code of the computer's door can't be read: " + saved);
    }

private:
    static std::string record(int number) {
        return std::to_string(number) + std::string(divider) + codes[number - 1];
    }

    Engine& engine;
    Clip room;
    int index = 1;
};

}  // namespace

ClipClass CuartoComputadoraClip(Engine& engine, Clip room) {
    const auto code = std::make_shared<DoorCode>(engine, room);
    if (SaveHook* hook = engine.saves.AddSaveHook("CLAVE_COMPUTADORA_COMPUTADORA")) {
        hook->Save = [code] { return code->save(); };
        hook->Load = [code](const std::string& record) { code->load(record); };
    }
    ClipClass rules;
    rules.frames["1"] = [&engine, code] { code->choose(1 + int(engine.stage.chance() * count)); };
    return rules;
}
