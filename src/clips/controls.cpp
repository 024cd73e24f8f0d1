/*
 * Records keys, mouse and touches through listeners on the root of the stage, for holds to compare
 * with a button. A release only marks the press as over, so a short tap still counts until
 * forgetTaps removes it. listen must run before holds can ask for the pointer.
 */
#include "clips/controls.h"

#include <algorithm>

static constexpr int mouse = -1;  // its number among the fingers

void Controls::listen(Stage& stage) {
    heard = &stage;
    Clip root = stage.root();
    const auto on = [&](On event, auto hear) { root.listen(event, "controls", hear); };
    on(On::keyDown, [this](const Event& event) { keys[event.key] = {}; });
    on(On::keyUp, [this](const Event& event) { end(keys, event.key); });
    on(On::pointerDown, [this](const Event& event) { fingers[mouse] = {event.point}; });
    on(On::pointerUp, [this](const Event&) { end(fingers, mouse); });
    on(On::touchBegin, [this](const Event& event) { fingers[event.touch] = {event.point}; });
    on(On::touchMove, [this](const Event& event) { move(fingers, event.touch, event.point); });
    on(On::touchEnd, [this](const Event& event) { end(fingers, event.touch); });
}

bool Controls::holds(Clip button, std::initializer_list<int> keysForIt) const {
    if (std::ranges::any_of(keysForIt, [&](int key) { return keys.contains(key); })) return true;
    return button.visible() && std::ranges::any_of(fingers, [&](const auto& finger) {
               const auto& [which, press] = finger;
               // A held mouse is looked up where it is now, since no listener updates its point.
               // Fingers and finished clicks use the stored one.
               return button.shapeContains(which == mouse && !press.isOver ? heard->pointer() : press.at);
           });
}

void Controls::forgetTaps() {
    for (Presses* presses : {&keys, &fingers})
        std::erase_if(*presses, [](const auto& press) { return press.second.isOver; });
}

void Controls::forgetAll() {
    keys.clear();
    fingers.clear();
}

void Controls::move(Presses& presses, int which, Point to) {
    // Unknown numbers are ignored, so a finger dropped by forgetAll doesn't return just by moving.
    if (const auto found = presses.find(which); found != presses.end()) found->second.at = to;
}

void Controls::end(Presses& presses, int which) {
    if (const auto found = presses.find(which); found != presses.end()) found->second.isOver = true;
}
