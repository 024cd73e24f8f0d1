/*
 * Changes how a character is shown and prepares its walk for saved games. Conditions collected by
 * AddVisibilityCondition take effect when ApplyVisibilityConditions runs, and PlayWalk picks the
 * animation on the current clip. The path lives in WalkPath but is saved as two lists of numbers,
 * so StorePathForSave has to run before savedFields writes, and RestorePathAfterLoad after it has
 * read.
 */
#include "characters/movie_character.h"

#include <cmath>

#include "characters/walker.h"
#include "engine/engine.h"
#include "engine/saved_fields.h"
#include "engine/words.h"
#include "tasks/kinds.h"
#include "world/flags.h"
#include "world/world.h"

MovieCharacter::MovieCharacter(Engine& game, std::string movieName, Scene* scene)
    : engine(game), MovieName(std::move(movieName)) {
    // The scene must not be null. It is counted in here but not kept: CurrentScene stays null
    // until it is set elsewhere.
    ++scene->nVisibleChars;
}

void MovieCharacter::AddVisibilityCondition(std::string path, std::string_view condition) {
    engine.flags.RegisterCharacterVisualRules(this);
    VisibilityConditions.add(VisibilityCondition(DotsToSlashes(path), condition));
}

void MovieCharacter::ApplyVisibilityConditions() {
    if (!CurMovie || VisibilityConditions.empty()) return;
    // During a change of scene, the character's copy in the old scene is still visible.
    Clip twin = engine.world.PrevScene ? engine.world.PrevScene->Movie.child(MovieName) : Clip();
    // Applied in the order in which they were added. The twin is an empty Clip when there is no
    // previous scene.
    for (const VisibilityCondition& condition : VisibilityConditions)
        condition.Apply(engine, {CurMovie, twin}, CurMovie);
}

void MovieCharacter::StopWalks() { engine.walker.StopWalking(this); }

// Uses the variant WalkAlias if this walk has one.
void MovieCharacter::PlayWalk(const std::string& label) {
    // With the label WALK and the alias HAT, WALK@HAT is tried first, and plain WALK if that jump
    // fails.
    if (WalkAlias.empty() || !CurMovie.goTo(label + "@" + WalkAlias, Then::play))
        CurMovie.goTo(label, Then::play);
    // Set whichever label was used; the result of the plain jump is not looked at.
    CurMovie.set("IsPlaying", true);
}

void MovieCharacter::StorePathForSave() {
    // Emptied first, or a second save would append the new path to the old one.
    fPath1.clear();
    fPath2.clear();
    for (Point point : WalkPath) {
        fPath1.push_back(point.x);
        fPath2.push_back(point.y);
    }
}

void MovieCharacter::RestorePathAfterLoad() {
    WalkPath.clear();
    // Stops at the end of the shorter list: three x values and two y values give two points.
    for (size_t i = 0; i < fPath1.size() && i < fPath2.size(); ++i)
        WalkPath.push_back({fPath1[i], fPath2[i]});
}

void mirror(Clip figure, bool mirrored) {
    // Starting from the absolute size makes repeated calls harmless: mirroring a scale of -80
    // gives -80 again, not 80.
    const double size = std::abs(figure.scaleX());
    figure.setScaleX(mirrored ? -size : size);
}

void savedFields(MovieCharacter& character, SavedFields& visit) {
    visit("WalkAlias", character.WalkAlias);
    visit("CurrentScene", character.CurrentScene);
    visit("swWalking", character.swWalking);
    visit("WalkTask", character.WalkTask);
    visit("curWalking", character.curWalking);
    visit("LastWalkMode", character.LastWalkMode);
    visit("curWalkMode", character.curWalkMode);
    visit("VWalkCounter", character.VWalkCounter);
    visit("HWalkCounter", character.HWalkCounter);
    visit("MouseX", character.MouseX);
    visit("MouseY", character.MouseY);
    // WalkPath is not visited; these two lists stand in for it.
    visit("fPath1", character.fPath1);
    visit("fPath2", character.fPath2);
    visit("CurItem", character.CurItem);
    visit("CurMovie", character.CurMovie);
    visit("WalkBlocked", character.WalkBlocked);
    visit("MenuSceneBlocked", character.MenuSceneBlocked);
    visit("InventoryBlocked", character.InventoryBlocked);
    visit("EnabledMenuItems", character.EnabledMenuItems);
    visit("EnabledInventoryItems", character.EnabledInventoryItems);
    visit("DisabledMenuItems", character.DisabledMenuItems);
    visit("DisabledInventoryItems", character.DisabledInventoryItems);
    visit("SceneDragBlocked", character.SceneDragBlocked);
    visit("EnabledSceneDragItems", character.EnabledSceneDragItems);
    visit("DisabledSceneDragItems", character.DisabledSceneDragItems);
    visit("InventoryDragBlocked", character.InventoryDragBlocked);
    visit("EnabledInventoryDragItems", character.EnabledInventoryDragItems);
    visit("DisabledInventoryDragItems", character.DisabledInventoryDragItems);
    visit("ProcessProximity", character.ProcessProximity);
}
