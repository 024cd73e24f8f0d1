#pragma once

#include <span>
#include <string>
#include <string_view>

#include "stage/clip.h"
#include "test_tools/page.h"

class Engine;
struct Scene;
struct Watching;

// Buttons over the game for its developers: its speed, what a room hides, what is going on, bug reports.
// `./play --test` creates them before the first frame; the game itself doesn't depend on them. They are drawn
// in art/windows/mcTestTools.svg.
class TestTools {
public:
    explicit TestTools(Engine& game);
    ~TestTools();
    TestTools(const TestTools&) = delete;

    Engine& engine;

private:
    void follow();   // the game, at each frame
    void refresh();  // what the buttons and the page show
    void showCountdown();
    void onPress();
    void onRelease();

    using Text = std::string (*)(const TestTools&);
    template <Text text>
    static void toggle(TestTools& tools) {
        tools.open == text ? tools.close() : tools.read(text);
    }
    template <Text text>
    static bool shows(const TestTools& tools) {
        return tools.open == text;
    }
    void read(Text text);
    void tell(std::string words);
    void close();
    void writeReport();
    void readReport();

    // A button is lit while what it switches is on.
    struct Button {
        std::string_view name;
        void (*press)(TestTools&);
        bool (*isOn)(const TestTools&) = nullptr;
    };
    static std::span<const Button> buttons();  // buttons.cpp
    Clip clipOf(const Button& button) const;

    Clip tools;                   // all of them
    const Scene* room = nullptr;  // the current one
    bool seesAreas = false;
    Watching* TimerTask = nullptr;  // the countdown of a chase, also if it is paused
    Page page;
    Text open = nullptr;  // what the page shows; it stays up to date
    std::string message;
};
