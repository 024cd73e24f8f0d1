/*
 * Moves the game from one room to another and changes the music of rooms. For a change of rooms,
 * RunScene stops the walks, and ChangeScene finds the target, brings the controlled character
 * along, places it and then starts or skips the transition. The running change is held in the
 * shared slot SceneChangeTask; EndScene empties that slot and completes the transition. PrevScene
 * and curScene must stay the two rooms of that change until then, because EndScene reads them.
 */
#include <cmath>

#include "characters/characters.h"
#include "characters/depth.h"
#include "dialogs/balloons.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "inventory/inventario.h"
#include "task_kinds/handlers.h"
#include "task_kinds/scheduler.h"
#include "task_kinds/transitions.h"
#include "tasks/task_slots.h"
#include "world/flags.h"
#include "world/music.h"
#include "world/names.h"
#include "world/world.h"

// SCENE tasks: from one room to another, and the music of rooms.

namespace {

// --- the target room

Scene* targetOf(ChangingScene& task) {
    World& world = task.engine.world;
    if (!task.Family.empty()) {
        const SceneGroup* group = world.GetSceneGroup(task.engine.names.text(task.Family, &task));
        return group ? world.GetScene(group->CurrentScene) : nullptr;
    }
    // Without an earlier room the target is the current one, which ChangeScene treats as staying.
    if (task.Action == "CHANGE_PREVIOUS") return world.PrevScene ? world.PrevScene : world.curScene;
    if (task.Action == "CHANGE_ACTIVATED") return world.ActivatedScene;
    // A name with a variable in it is looked up again each time.
    if (task.SceneName.text().find_first_of("<*") != std::string::npos)
        task.SceneNameVar = task.SceneName.text();
    // The lookup below writes its result over SceneName, so the name with the variable is put back
    // first.
    if (!task.SceneNameVar.empty()) task.SceneName = task.SceneNameVar;
    task.SceneName = task.engine.names.GetText(task.SceneName, &task);
    return world.GetScene(task.SceneName.text());
}

// --- the character that comes along

// The character that the player controls comes along if the other room has a clip of it. From a room without
// such a character, the last one controlled comes. False: the game has been halted.
bool handOverFigure(ChangingScene& task, Scene& from, Scene& to) {
    Engine& engine = task.engine;
    Characters& characters = engine.characters;
    if (from.CurCharacterItem) characters.LastActiveMovieChar = from.CurCharacterItem->MovieCharacter;
    const MovieCharacter* played = characters.LastActiveMovieChar;
    Clip clip = played ? to.Movie.child(played->MovieName) : Clip();

    if (!clip || !task.MigrateCurChar) {
        // When nobody is to come along, the other room's own character is hidden if it is in a
        // different room at the moment. The change of rooms goes on either way.
        const Item* resident = task.MigrateCurChar ? nullptr : to.CurCharacterItem;
        if (resident && resident->MovieCharacter->CurrentScene != &to) to.Personaje.hide();
        return true;
    }
    const Item* item = itemShownBy(clip);
    if (!item) {
        task.Finish();
        engine.HaltEngine(task.describe() + " brings " + clip.name() + " to " + to.Name +
                          ", where no item has that clip");
        return false;
    }
    to.SetCurrentCharacter(item->ID, false);
    characters.MoveCharacterToScene(clip.name(), &to);
    if (item->SincroSize && from.Personaje && !IsInList(item->SincroSizeFilter, from.Name)) {
        // The size comes from the old room, but the sign from the clip itself, so it keeps its own
        // mirroring: -0.8 there and 1 here give 0.8.
        clip.setScaleX(std::copysign(from.Personaje.scaleX(), clip.scaleX()));
        clip.setScaleY(from.Personaje.scaleY());
    }
    if (task.KeepCharacterAlpha && from.Personaje) clip.setAlpha(from.Personaje.alpha());
    return true;
}

// --- the change of rooms

bool enter(ChangingScene& task, Scene& from, Scene& to) {
    World& world = task.engine.world;
    // The character is handed over first: if that fails, the new room is not shown and curScene
    // still names the old one.
    if (!handOverFigure(task, from, to)) return false;
    to.Movie.show();
    to.Movie.child(to.AnimatedMovieName).goTo(2, Then::stop);
    world.curScene = &to;
    if (task.ShowCurrentCharacter && to.CurCharacterItem &&
        to.CurCharacterItem->MovieCharacter->CurrentScene == &to)
        to.Personaje.show();
    // While a ScreenTask is set, the view of the room is not restored.
    if (!task.engine.tasks.ScreenTask) to.RestoreView();
    return true;
}

// --- how the character stands there

Clip arrivalMark(ChangingScene& task, const Scene& scene) {
    // An item takes precedence over a clip name, and a clip under the root over one inside the
    // room. An empty result leaves the character where it is.
    Engine& engine = task.engine;
    if (!task.ItemName.empty()) {
        const Item* item = engine.world.GetItem(task.ItemName, &task);
        return item ? item->mc.child("mcTarget") : Clip();
    }
    if (task.MovieName.empty()) return {};
    const Clip anywhere = engine.names.clip(engine.stage.root(), task.MovieName);
    return anywhere ? anywhere : engine.names.clip(scene.Movie, task.MovieName);
}

void placeAt(Clip mark, Scene& scene) {
    const Rect at = mark.bounds(scene.Movie);
    // Half the length, rounded to the nearest whole number with .5 going up: a mark 25 wide that
    // begins at 100 puts the character at 113.
    const auto half = [](double length) { return std::floor(length / 2 + 0.5); };
    scene.Personaje.setPlace({at.left + half(at.width()), at.top + half(at.height())});
    scene.CurCharacterItem->ReScanBase = true;
}

void showFace(const ChangingScene& task, const Item& item) {
    Clip clip = item.mc;
    if (!task.Expresion.empty())
        clip.set("Expresion", task.Expresion);
    else if (!clip.get("Expresion").isTrue())
        clip.set("Expresion", item.NormalExpresion);
    clip.child("mcCabeza").goTo(clip.get("Expresion"), Then::stop);
}

void arrive(ChangingScene& task, Scene& scene) {
    if (!scene.CurCharacterItem) return;
    Item& item = *scene.CurCharacterItem;
    if (const Clip mark = arrivalMark(task, scene)) placeAt(mark, scene);
    // This follows the placing, because a character's size depends on how far away it stands.
    task.engine.depth.ProcessProximity(item.mc, true);
    if (!task.Position.empty()) scene.SetPose(task.Position, nullptr, false, "Stand", &task);
    // A frame label is applied after the pose, so the clip ends on that frame when the task gives
    // both.
    if (!task.FrameLabel.empty()) {
        item.mc.goTo(task.engine.names.text(task.FrameLabel, &task), Then::stop);
        item.mc.set("IsPlaying", false);
    }
    if (!task.Orientation.empty()) mirror(item.mc, task.Orientation == "NEGATIVE");
    if (!task.Position.empty() || !task.FrameLabel.empty() || !task.Orientation.empty())
        item.ReScanBase = true;
    showFace(task, item);
}

void ChangeScene(ChangingScene& task) {
    Engine& engine = task.engine;
    World& world = engine.world;
    Scene* to = targetOf(task);
    if (!to) {
        engine.log.Trace(task.describe() + " leads to no room: \"" + task.SceneName.text() + "\"");
        // Without a record this ends all friends, not just the one whose task has failed.
        return engine.scheduler.AbortAll();
    }
    Scene* from = world.curScene;
    const bool stays = to == from;
    if (!stays) {
        // At most two rooms are visible at once, so a change that is still fading ends now.
        if (ChangingScene* other = engine.tasks.SceneChangeTask; other && other->Transition) other->Finish();
        // The slot is taken over only after the other change has finished. EndScene completes a
        // transition only for the task in the slot, so the reverse order would leave the older one
        // incomplete.
        engine.tasks.SceneChangeTask = &task;
    }
    engine.balloons.HidePopUp("ROLLOUT_ITEM");
    // The target has been found by now, so CHANGE_PREVIOUS can go back and forth between two
    // rooms. A change that stays in the room keeps the earlier value: after A to B and then B to
    // B, it is still A.
    if (!stays || !world.PrevScene) world.PrevScene = from;

    if (!stays && !enter(task, *from, *to)) return;
    arrive(task, *to);
    if (!stays && task.PlayMusicNow) to->StartScene(task.StartSceneMusic);
    if (task.sortDepths) engine.depth.CheckVisibilityEnterFrame = true;
    if (stays)
        task.Finish();
    else if (task.Transition && !engine.document.FastTesting)
        BeginTransition(task, *from, *to);
    else
        CompleteTransition(from, *to);  // the next pass ends the task

    engine.flags.RefreshVisibility(true);
    // A change by Family goes to the group's CurrentScene, so the group is told which of its rooms
    // has been entered.
    if (SceneGroup* group = world.FindSceneGroupOfScene(to->Name))
        group->setGroupCurrentScene(engine, to->Name);
    if (engine.inventory.DisplayOwner) engine.inventory.DrawInventory();
}

// --- music

void ChangeMusic(ChangingScene& task) {
    Engine& engine = task.engine;
    const std::string sound = engine.names.text(task.SoundName, &task);
    if (task.RememberAmbience) engine.music.PrevAmbSound = sound;
    const std::string name = engine.names.text(task.SceneName, &task);
    // No name means the current room. The sound is played only there and only with PlayMusicNow;
    // in other cases it is just set for the named room, and a room that isn't found is passed
    // over.
    const bool isHere = name.empty() || name == engine.world.curScene->Name;
    if (isHere && task.PlayMusicNow)
        engine.world.curScene->PlayMusic(sound, task.RememberMusic, true);
    else if (Scene* other = engine.world.GetScene(name))
        other->SetMusic(sound);
    task.Finish();
}

}  // namespace

void RunScene(ChangingScene& task) {
    Engine& engine = task.engine;
    if (task.Action.starts_with("CHANGE") && task.Action != "CHANGE_MUSIC") {
        // The player won't see these characters arrive.
        for (MovieCharacter* character : engine.characters.MovieCharacters)
            if (character->swWalking) character->StopWalks();
        return ChangeScene(task);
    }
    if (task.Action == "CHANGE_MUSIC") return ChangeMusic(task);
    if (task.Action == "RESUME_MUSIC") engine.world.curScene->PlayMusic({}, false, true);
    if (task.Action == "CANCEL_FAMILY_CURRENT_SCENE_CALL_INTRO")
        if (SceneGroup* group = engine.world.GetSceneGroup(engine.names.text(task.Family, &task)))
            group->CancelDelayIntro(engine.names.text(task.SceneName, &task));
    if (task.Action == "STOP_MUSIC") engine.world.curScene->StopSceneMusic();
    task.Finish();
}

void EndScene(ChangingScene& task) {
    task.engine.flags.RefreshVisibility(true);
    if (task.sortDepths) task.engine.depth.CheckVisibilityEnterFrame = true;
    // A task that stayed in its room, or changed only music, never took the slot and has no
    // transition to complete. The slot is emptied before the transition is completed.
    if (task.engine.tasks.SceneChangeTask != &task) return;
    task.engine.tasks.SceneChangeTask = nullptr;
    const World& world = task.engine.world;
    if (task.Transition) CompleteTransition(world.PrevScene, *world.curScene);
}
