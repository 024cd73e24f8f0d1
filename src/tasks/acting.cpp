#include "tasks/acting.h"

#include "engine/engine.h"
#include "world/flags.h"
#include "world/world.h"

static void takePose(Item& who, const std::string& pose) {
    if (!who.IsCharacter) {
        (who.mc.hasLabel(pose) ? who.mc : who.mc.child("mcGraph")).goTo(pose, Then::stop);
        return;
    }
    // As it stood before.
    const bool asBefore = pose == "Normal" && !who.mc.hasLabel(pose);
    who.Scene->SetPose(asBefore ? who.mc.get("LastOrientation").text() : pose, &who);
}

Clip ownerOfHead(Clip who) {
    const Clip picture = who.child("mcGraph");
    return !who.child("mcCabeza") && picture.child("mcCabeza") ? picture : who;
}

// What a pose without a face should show is kept for the next one.
static void showFace(Item& who, const std::string& wished, bool keep) {
    const bool locked = !who.LockedExpresion.empty();
    const std::string& face = locked ? who.LockedExpresion : wished;
    Clip owner = ownerOfHead(who.mc);
    owner.child("mcCabeza").goTo(face, Then::stop);
    if (keep || locked) owner.set("Expresion", face);
    if (who.IsCharacter) who.engine.flags.RefreshVisibility(who.MovieCharacter);
}

void act(Item* who, const std::string& pose, const std::string& face, bool keep) {
    if (who && !pose.empty()) takePose(*who, pose);
    if (who && !face.empty()) showFace(*who, face, keep);
}
