#include <string>

#include "clips/clips.h"
#include "engine/engine.h"
#include "task_kinds/scheduler.h"
#include "world/flags.h"
#include "world/item.h"
#include "world/variables.h"
#include "world/world.h"

// The school yard with its six places for six numbered blocks. A picture shows the number k on frame k + 1,
// and none on frame 8. The flag BLOQUE3_CUBO_5 means that block 3 was the last one put on place 5.

namespace {

constexpr int places = 6, emptyFrame = 8;

class Yard {
public:
    Yard(Engine& game, Clip clip) : engine(game), room(clip) {}

    // The hero takes back the block that was put there, with the number that it shows.
    void GanarBloque() {
        const int place = numberIn("BLOQUE", "");
        Clip there = picture("mcCubo", place);
        if (!place || there.frame() == emptyFrame) return engine.variables.SetVar("GANA_BLOQUE", "0");
        const int shown = there.frame();
        there.goTo(emptyFrame, Then::stop);
        for (int block = 1; block <= places; ++block) {
            if (!engine.flags.HasFlag(lastPut(block, place))) continue;
            picture("mcCuboInv", block).goTo(shown, Then::stop);
            engine.variables.SetVar("GANA_BLOQUE", std::to_string(block));
        }
    }

    void ColocarBloque() {
        const int block = numberIn("DRAGGED_ITEM", "CUBO_INV"), place = numberIn("BLOQUE_RECIBE", "CUBO");
        if (!block || !place) return start("NOBLOQUE");
        if (picture("mcCubo", place).frame() != emptyFrame) return start("OCUPADO");
        engine.flags.SetFlag("BLOQUE_ACTUAL" + std::to_string(place));
        engine.variables.SetVar("FRAME_ACTUAL", std::to_string(picture("mcCuboInv", block).frame() - 1));
        engine.variables.SetVar("TARGET_ACTUAL", std::to_string(place));
        engine.variables.SetVar("BLOQUE_ACTUAL", std::to_string(block));
        for (int before = 1; before <= places; ++before) engine.flags.ClearFlag(lastPut(before, place));
        engine.flags.SetFlag(lastPut(block, place));
        start("COLOCA_BLOQUE");
    }

    // Nothing happens while a place is empty.
    void Validacion() {
        bool right = true;
        for (int place = 1; place <= places; ++place) {
            const int shown = picture("mcCubo", place).frame();
            if (shown == emptyFrame) return;
            right &= shown == place + 1;
        }
        start(right ? "DESAPARECE" : "CUENTA_MAL");
    }

private:
    Clip picture(const char* kind, int number) const {
        return room.child(kind + std::to_string(number)).child("mcGraph");
    }
    static std::string lastPut(int block, int place) {
        return "BLOQUE" + std::to_string(block) + "_CUBO_" + std::to_string(place);
    }
    // The number at the end of the variable's text, such as "CUBO3"; 0 if there is no such place. The text
    // may come from a saved game, so it may be anything.
    int numberIn(const char* variable, std::string_view before) const {
        const std::string text = engine.variables.GetVar(variable).value_or("");
        if (!text.starts_with(before) || text.size() != before.size() + 1) return 0;
        const int number = text.back() - '0';
        return number >= 1 && number <= places ? number : 0;
    }
    // Aborts the friend that has called this, and starts another one.
    void start(const std::string& outcome) {
        Item* delays = engine.world.GetItem("DELAY_CUARTO_HEROBRINE");
        engine.scheduler.AbortAll();
        engine.scheduler.Start(delays->FindFriend("DELAY_CUARTO_HEROBRINE_" + outcome));
    }

    Engine& engine;
    Clip room;
};

}  // namespace

ClipClass CuartoHerobrineClip(Engine& engine, Clip room) {
    ClipClass rules;
    rules.functions["GanarBloque"] = [&engine, room] { Yard(engine, room).GanarBloque(); };
    rules.functions["ColocarBloque"] = [&engine, room] { Yard(engine, room).ColocarBloque(); };
    rules.functions["Validacion"] = [&engine, room] { Yard(engine, room).Validacion(); };
    return rules;
}
