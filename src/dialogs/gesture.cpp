/*
 * Counts down a rest, plays the clip from its first frame and reports when it is back there.
 * Process doesn't begin the next rest: RestFrames stays 0 until Rest is called again.
 */
#include "dialogs/gesture.h"

#include "engine/saved_fields.h"
#include "stage/stage.h"

void Gesture::Start(Stage& stage) {
    Running = true;
    Rest(stage);
}

// The 1 keeps the count above 0, at which Process would wait for ever.
void Gesture::Rest(Stage& stage) { RestFrames = least + 1 + int(stage.chance() * spread); }

// Another pose of the character may show another clip, or none.
bool Gesture::Process(Clip clip) {
    if (!clip) return false;
    if (Moving) {
        if (clip.frame() > 1) return false;
        clip.stop();
        Moving = false;
        return true;
    }
    if (Running && RestFrames > 0 && --RestFrames == 0) {
        clip.goTo(1, Then::play);
        Moving = true;
    }
    return false;
}

void savedFields(const std::string& name, Gesture& gesture, SavedFields& visit) {
    visit(name + "_Running", gesture.Running);
    visit(name + "_Moving", gesture.Moving);
    visit(name + "_RestFrames", gesture.RestFrames);
}
