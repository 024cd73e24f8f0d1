/*
 * Hands the fields of a task to a visitor, one name and one value at a time. The names and their
 * order are the same for every task, whatever its kind. For each entry, Fields looks up the part
 * of the task that owns the member and passes its value, or an empty one if the task has no such
 * part. Names without a live member behind them go out as constants.
 */
#include "engine/saved_fields.h"
#include "tasks/kinds.h"
#include "world/item.h"
#include "world/scene.h"

namespace {

// Saved games list the fields of all kinds for every task. Fields that a task doesn't have stay empty.
struct Fields {
    Task& task;
    SavedFields& visit;

    // Owner is deduced from the member pointer and is the class that declares the member, so as()
    // is asked for exactly that part. A walking task, for example, passes its own
    // ReleaseNearBases, but 0 for DeltaAlpha if it has no Fading part.
    template <class Owner, class Field>
    void operator()(std::string_view name, Field Owner::*field) {
        // Value-initialised: numbers are 0, flags false and pointers null, even where the owner
        // declares another initial value.
        Field none{};
        Owner* owner = task.as<Owner>();
        // Both branches are lvalues of the same type, so the visitor gets the member itself and no
        // copy. Anything it writes for a missing part lands in the local and is lost.
        visit(name, owner ? owner->*field : none);
    }
    // Keeps a name in the list with the same value for every task.
    void constant(std::string_view name, Value always = {}) { visit.constant(name, std::move(always)); }
};

}  // namespace

// The text is the saved name. Renaming a member in the code must leave the text as it is, and a
// new member isn't saved until it has a line here.
void savedFields(Task& task, SavedFields& visit) {
    Fields field{task, visit};
    field("ReleaseNearBases", &Walking::ReleaseNearBases);
    field("FreeTargetPointIfBlocked", &Walking::FreeTargetPointIfBlocked);
    field("HasEnableAction", &Watching::HasEnableAction);
    field.constant("HasDisableAction", false);  // disarming takes effect at once
    field("mcTarget", &ChangingItem::mcTarget);
    field("State", &Task::State);
    field("val", &Task::val);
    field("DeltaAlpha", &Fading::DeltaAlpha);
    field("DeltaRotate", &ChangingClip::DeltaRotate);
    field.constant("InitialRotation", 0);
    field("CurRotation", &ChangingClip::CurRotation);
    field("FinalRotation", &ChangingClip::FinalRotation);
    field("curWaitFramesAtEnd", &Task::curWaitFramesAtEnd);
    field("mcMenuInv", &OfferingOptions::mcMenuInv);
    field("mcMenuScene", &OfferingVerbs::mcMenuScene);
    field("CurrentMovie", &Fading::CurrentMovie);
    field("Waiting", &Watching::Waiting);
    field("CheckCode", &Watching::CheckCode);
    field("AniMovieTarget", &Task::AniMovieTarget);
    field("FriendToLunch", &Launching::FriendToLunch);
    field("PlayingSound", &PlayingSounds::PlayingSound);
    field.constant("PlayingSoundID", "");
    field("PlayingSoundPosition", &PlayingSounds::PlayingSoundPosition);
    field("ItemName", &Task::ItemName);
    field("Item", &Task::Item);
    field.constant("AsyncItem");
    field("Position", &Task::Position);
    field("SceneName", &NamingScene::SceneName);
    field("SceneNameVar", &ChangingScene::SceneNameVar);
    field("Scene", &Zooming::Scene);
    field("TextoXFilesCurDelay", &Typewriter::TextoXFilesCurDelay);
    field("pRefreshTerrain", &Task::pRefreshTerrain);
    field.constant("RefreshTerrainState", 1);
    field("WaitTerrainUntilFinish", &Task::WaitTerrainUntilFinish);
    field("MovingClip", &Sliding::MovingClip);
    field("DistanceX", &Moving::DistanceX);
    field("DistanceY", &Moving::DistanceY);
    field("TargetX", &Sliding::TargetX);
    field("TargetY", &Sliding::TargetY);
    field("DeltaX", &Sliding::DeltaX);
    field("DeltaY", &Sliding::DeltaY);
    field("CurrentX", &Sliding::CurrentX);
    field("CurrentY", &Sliding::CurrentY);
    field("TargetMovie", &Moving::TargetMovie);
    field("Expresion", &Task::Expresion);
    field("CurScreenDelay", &CoveringScreen::CurScreenDelay);
    field("curCharXFiles", &Typewriter::curCharXFiles);
    field("CharXFileDelay", &Typewriter::CharXFileDelay);
    field("CharXFileCurDelay", &Typewriter::CharXFileCurDelay);
    field("TimerState", &Countdown::TimerState);
    field("TimerCounter", &Countdown::TimerCounter);
    field("TimerFrameCounter", &Countdown::TimerFrameCounter);
    field("ItemCharacter", &Task::ItemCharacter);
    field("CharacterName", &Task::CharacterName);
    field("CharacterMovieName", &Task::CharacterMovieName);
    field.constant("TargetCharacterMovieName", "");
    field("TargetMovieCharacter", &Approaching::TargetMovieCharacter);
    field("TargetCharMovie", &Walking::TargetCharMovie);
    field("StartFrame", &Task::StartFrame);
    field("DeltaXScale", &Zooming::DeltaXScale);
    field("DeltaYScale", &Zooming::DeltaYScale);
    field("TargetXScale", &Zooming::TargetXScale);
    field("TargetYScale", &Zooming::TargetYScale);
    // These four hold their places with 0, even for a zooming task; its progress is in the scale
    // fields above.
    field.constant("TargetWidth", 0);
    field.constant("TargetHeight", 0);
    field.constant("DeltaWidth", 0);
    field.constant("DeltaHeight", 0);
    field("CurWaitForActionFrames", &AwaitingFlag::CurWaitForActionFrames);
    field("CurZoomFrame", &Zooming::CurZoomFrame);
    field("ZoomFrames", &Zooming::ZoomFrames);
    // Turning::PositionType is not read here; every task passes the default Value.
    field.constant("PositionType");
    field("Action", &Task::Action);
    field("WaitFramesAtEnd", &Task::WaitFramesAtEnd);
}
