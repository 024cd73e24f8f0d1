#include "dialogs/heads.h"

#include "characters/characters.h"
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

}  // namespace

void Heads::UpdateTalkingHeads() {
    for (const Item* item : SpeakingItems) showExpression(*item, item->mc.child("mcGraph"));

    const auto showFigure = [](const Scene& scene, const MovieCharacter& figure) {
        const Clip clip = scene.Movie.child(figure.MovieName);
        if (const Item* item = clip.get("Parent").record<Item>()) showExpression(*item, clip);
    };
    const Scene* here = engine.world.curScene;
    const Scene* left = engine.world.PrevScene;  // still seen while it fades out
    const bool leftIsSeen = left && left != here && left->Movie.visible() && left->Movie.alpha() > 0;
    for (const MovieCharacter* figure : engine.characters.MovieCharacters) {
        // A conversation sees to the faces itself.
        if (!engine.tasks.DialogTask && figure->CurrentScene == here) showFigure(*here, *figure);
        if (leftIsSeen) showFigure(*left, *figure);
    }
}
