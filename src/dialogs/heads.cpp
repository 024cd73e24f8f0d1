#include "dialogs/heads.h"

#include <algorithm>
#include <cmath>

#include "characters/characters.h"
#include "dialogs/balloons.h"
#include "dialogs/block_admin.h"
#include "dialogs/voices.h"
#include "engine/engine.h"
#include "tasks/task_slots.h"
#include "world/world.h"

namespace {

// `face` holds the head, and the expression that tasks gave it last. Poses without a head show nothing.
void showExpression(const Item& item, Clip face) {
    const std::string expression =
        item.LockedExpresion.empty() ? face.get("Expresion").text() : item.LockedExpresion;
    if (!expression.empty()) face.child("mcCabeza").goTo(expression, Then::stop);
}

// Finds visible clips of that name at any depth. On its first frame a mouth is shut and hands rest, on the
// others they speak.
void findParts(std::string_view name, Clip clip, std::vector<Clip>& found) {
    for (const Clip child : clip.children()) {
        if (child.kind() != Clip::Kind::clip || !child.visible()) continue;
        if (child.name() == name)
            found.push_back(child);
        else
            findParts(name, child, found);
    }
}

void findMouths(Clip clip, std::vector<Clip>& found) { findParts("mcBoca", clip, found); }

// A balloon over a mark of the room belongs to the nearest mouth.
Clip mouthUnder(Clip mark, Clip room) {
    constexpr double headAndHair = 125;
    std::vector<Clip> mouths;
    findMouths(room, mouths);
    const Point words = mark.toStage({});
    const auto distance = [&](Clip mouth) {
        const Point lips = mouth.stageBounds().centre();
        return std::hypot(lips.x - words.x, lips.y - words.y);
    };
    const auto reach = [&](Clip mouth) {  // farther for large heads
        const Point here = mouth.toStage({}), there = mouth.toStage({0, 1});
        return headAndHair * std::max(1., std::hypot(there.x - here.x, there.y - here.y));
    };
    const auto nearest = std::ranges::min_element(mouths, {}, distance);
    return nearest != mouths.end() && distance(*nearest) < reach(*nearest) ? *nearest : Clip();
}

}  // namespace

// From a mouth, a face reaches up to the mark for balloons, to include a hat.
std::vector<Rect> Heads::FacesBeside(const Item& speaker) const {
    std::vector<Rect> faces;
    for (const Clip other : engine.world.curScene->Movie.children()) {
        if (other == speaker.mc || !other.visible()) continue;
        std::vector<Clip> heads, mouths;
        findParts("mcCabeza", other, heads);
        findMouths(other, mouths);
        for (const Clip head : heads) faces.push_back(head.stageBounds());
        const Clip mark = other.child("mcPanel");
        for (const Clip mouth : mouths) {
            const Point lips = mouth.stageBounds().centre();
            const double height = std::max(45., mark ? lips.y - mark.toStage({}).y : 0);
            const double half = std::max(25., height * .4);
            faces.push_back({lips.x - half, lips.y - height, lips.x + half, lips.y + 15});
        }
    }
    return faces;
}

void Heads::UpdateTalkingHeads() {
    for (const Item* item : SpeakingItems) showExpression(*item, item->mc.child("mcGraph"));

    const auto showFigure = [](const Scene& scene, const MovieCharacter& figure) {
        const Clip clip = scene.Movie.child(figure.MovieName);
        if (const Item* item = itemShownBy(clip)) showExpression(*item, clip);
    };
    const Scene* here = engine.world.curScene;
    const Scene* left = engine.world.PrevScene;  // still seen while it fades out
    const bool leftIsSeen = left && left != here && left->Movie.visible() && left->Movie.alpha() > 0;
    for (const MovieCharacter* figure : engine.characters.MovieCharacters) {
        // A conversation sets the faces itself.
        if (!engine.tasks.DialogTask && figure->CurrentScene == here) showFigure(*here, *figure);
        if (leftIsSeen) showFigure(*left, *figure);
    }
}

void Heads::MoveMouths() {
    std::vector<Clip> speaking;
    for (const Item* speaker :
         {engine.DialogManager.Speaker(), engine.balloons.Speaker(false), engine.balloons.Speaker(true)})
        if (speaker) {
            findMouths(speaker->mc, speaking);
            findParts("mcManos", speaker->mc, speaking);
        }
    for (const bool freeFlow : {false, true})
        if (const Clip mark = engine.balloons.SpeakerMark(freeFlow))
            if (const Clip mouth = mouthUnder(mark, engine.world.curScene->Movie)) {
                speaking.push_back(mouth);
                if (const Clip hands = mouth.parent().child("mcManos")) speaking.push_back(hands);
            }
    for (const Voice* voice : engine.voices.all)
        if (voice->opensMouth()) findMouths(voice->item.mc, speaking);
    for (Clip part : moving)
        if (std::ranges::find(speaking, part) == speaking.end()) part.goTo(1, Then::stop);
    for (Clip part : speaking) {
        if (part.frame() > 1) continue;
        const int ways = part.frames() - 1;  // frames that show speech; a mouth has one
        part.goTo(ways > 1 ? 2 + gestures++ % ways : 2, Then::stop);
    }
    moving = std::move(speaking);
}
