/*
 * Opens screens that cover the room, closes them in different ways, and checks what remains
 * visible and what becomes of the task behind them. Such a task stays Processed while its screen
 * is up and turns Done when the screen goes, whoever closes it. The tests set up the task, start
 * its friend and then call the screens' own closing and keypad methods, as the buttons would.
 */
#include "dialogs/screens.h"

#include "cell.h"
#include "inventory/inventario.h"
#include "tasks/task_slots.h"
#include "world/music.h"
#include "world/variables.h"

namespace {

struct ScreenGame : Cell {
    Task& open(const char* screen, const char* label, int timeout = 0) {
        // The fields have to be filled in before `Start`, because the screen shows within that
        // call, before another frame runs.
        auto& shown = task<CoveringScreen>("SCREEN", "START");
        shown.MovieName = screen;
        shown.FrameLabel = label;
        shown.ScreenTimeout = timeout;
        engine.scheduler.Start(shown.Friend);
        return shown;
    }
    // What the player sees: the screen, the dark behind it, and the bar.
    std::string seen() {
        // Each clip adds a blank after its name and the bar adds none, so a text that ends in a
        // blank means that the bar is hidden.
        std::string names;
        for (const char* name : {"mcFondo", "mcScreen", "mcIngresoCodigo", "mcPerdiste"})
            if (root.child(name).visible()) names += std::string(name) + " ";
        return names + (engine.inventory.Visible ? "bar" : "");
    }
};

TEST(Screens, CoverTheRoomUntilTheyAreClosed) {
    const struct {
        const char* what;
        void (*close)(ScreenGame&);
    } cases[] = {
        {"by its button", [](ScreenGame& game) { game.engine.screens.CloseScreen(); }},
        {"by another task",
         [](ScreenGame& game) {
             Task& end = game.task("SCREEN", "END");
             game.engine.scheduler.StartFreeFlow(end.Friend);
         }},
        {"because all friends are aborted", [](ScreenGame& game) { game.engine.scheduler.AbortAll(); }},
        {"after its timeout", [](ScreenGame& game) { game.stage.run(1); }},
    };
    for (const auto& c : cases) {
        ScreenGame game;
        // A timeout of 10 still holds after ten frames and ends the screen on the eleventh. The
        // other ways of closing must work without another frame.
        const Task& task = game.open("mcScreen", "Minnie", 10);
        EXPECT_EQ(game.seen(), "mcFondo mcScreen ");
        game.stage.run(10);
        EXPECT_EQ(task.State, Task::Processed) << c.what;
        c.close(game);
        EXPECT_EQ(task.State, Task::Done) << c.what;
        EXPECT_EQ(game.seen(), "bar") << c.what;
        EXPECT_FALSE(game.engine.tasks.ScreenTask) << c.what;
    }
}

TEST(Screens, TheNextOneEndsTheOneBefore) {
    ScreenGame game;
    const Task& first = game.open("mcScreen", "Minnie");
    // A second task of the same kind, apart from the first: one has to be Done while the other is
    // still showing.
    Task& second = game.task("SCREEN", "START");
    second.MovieName = "mcPerdiste";
    second.FrameLabel = "Circo";
    game.engine.scheduler.StartFreeFlow(second.Friend);
    EXPECT_EQ(first.State, Task::Done);
    EXPECT_EQ(game.seen(), "mcFondo mcPerdiste ");
    EXPECT_EQ(game.root.child("mcPerdiste").label(), "Circo");
    game.engine.screens.CloseLoseScreen();
    EXPECT_EQ(second.State, Task::Done);
    EXPECT_EQ(game.seen(), "bar");
}

TEST(Screens, DefeatIsHeardUntilItIsClosed) {
    ScreenGame game;
    game.open("mcPerdiste", "Circo");
    EXPECT_GT(game.stage.sounds().untilNextEnd(), 0);  // all else has been stopped
    game.engine.screens.CloseLoseScreen();
    // A negative value means that no sound is left playing.
    EXPECT_LT(game.stage.sounds().untilNextEnd(), 0);
}

TEST(Screens, TheKeypadHandsOverTheCode) {
    const struct {
        // A fifth digit is dropped, and after C only the digits that follow count. The code stays
        // UNDEFINED until E hands it over, and E without digits hands over an empty one.
        const char *typed, *shown, *code;  // C clears, E enters, X closes
    } cases[] = {
        {"12345", "1234", "UNDEFINED"}, {"12C07", "07", "UNDEFINED"},
        {"1234E", "1234", "1234"},      {"E", "", ""},
        {"99X", "99", "UNDEFINED"},
    };
    // One game serves all rows, so they also show that nothing is left over: E finds no trace of
    // the 1234 before it, and 99X finds UNDEFINED again after an empty code.
    ScreenGame game;
    const Clip keypad = game.root.child("mcIngresoCodigo");
    Screens& screens = game.engine.screens;
    for (const auto& c : cases) {
        const Task& task = game.open("mcIngresoCodigo", "Teclado");
        for (const char key : std::string(c.typed)) {
            if (key == 'C') screens.ClearKeypad();
            if (key == 'E') screens.AcceptKeypad();
            if (key == 'X') screens.CloseKeypad();
            if (key >= '0' && key <= '9') screens.PressKeypadDigit(keypad.child(std::string("btnNum") + key));
        }
        EXPECT_EQ(keypad.child("txtCodigo").text(), c.shown) << c.typed;
        EXPECT_EQ(game.engine.variables.GetVar("CLAVE_INGRESADA"), c.code) << c.typed;
        // Typing and clearing leave the screen open; only E and X end its task.
        EXPECT_EQ(task.State == Task::Done, std::string(c.typed).find_first_of("EX") != std::string::npos);
        game.engine.scheduler.AbortAll();
    }
}

}  // namespace
