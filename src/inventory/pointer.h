#pragma once

#include "stage/clip.h"

class Engine;

// Presses and releases of mouse and finger: what was meant by them.
class Pointer {
public:
    explicit Pointer(Engine& game) : engine(game) {}

    void InstallPointerDown();
    void RemovePointerDown();
    void InstallPointerUp();
    void OnPointerDown(const Event& event);
    void OnPointerUp(const Event& event);
    void ChooseMenuOption(Clip option);  // of the menu of a carried thing

    Engine& engine;
    static constexpr bool TouchDevice = true;     // hidden touch areas stay in place, unseen
    double MouseX = 0, MouseY = 0;                // of the last press
    double ReleaseXMouse = 0, ReleaseYMouse = 0;  // of the release that started the last friend
    bool swDrag = false;
    bool PointerIsDown = false;
};
