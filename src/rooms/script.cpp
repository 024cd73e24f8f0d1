/*
 * Turns the short phrases of the room files into the engine's items, records and tasks. A step
 * function makes a Step, which holds a task's name, kind and action plus a list of changes; the
 * real task comes into being when Script::add puts the step into a record, and the changes are
 * applied to it then. Tasks are linked by name, so names must agree within a record. Slips such as
 * a missing clip or sound are gathered in world.looseEnds, while a duplicate item or a field of
 * the wrong kind halts the engine.
 */
#include "rooms/script.h"

#include "characters/depth.h"
#include "characters/sort_rule.h"
#include "world/music.h"
#include "world/names.h"

// --- steps and scripts

Step::Step(Name named, std::string kind, std::string does, Value with)
    : name(std::move(named)), type(std::move(kind)), action(std::move(does)), value(std::move(with)) {}

// For a change that addresses a field of another kind of task, such as a zoom's frames on a sound.
// This is a slip in a room's script, so the engine stops and names the task.
void Step::refuse(const Task& task) {
    task.engine.HaltEngine(task.describe() + " sets a field that its kind doesn't have (tasks/kinds.h)");
}

// Clips have names that begin with mc.
Step& Step::by(const char* who) {
    // "mcJackC" goes to CharacterMovieName, while a name without the prefix is taken for an item
    // and goes to ItemName.
    return with(std::string_view(who).starts_with("mc") ? &Task::CharacterMovieName : &Task::ItemName, who);
}
Step& Step::aside(int right, int down) { return with(&ShowingBalloon::DeltaX, right).with(&ShowingBalloon::DeltaY, down); }
// The first face is for the start of the speech and the second for its end; poses and heroLooks
// pair their arguments in the same way.
Step& Step::looks(const char* face, const char* then) {
    return with(&Speaking::SpeakerExpresionStart, face).with(&Speaking::SpeakerExpresionEnd, then);
}
Step& Step::poses(const char* label, const char* then) {
    return with(&Speaking::SpeakerPositionStart, label).with(&Speaking::SpeakerPositionEnd, then);
}
Step& Step::heroLooks(const char* face, const char* then) {
    return with(&Speaking::MainExpresionStart, face).with(&Speaking::MainExpresionEnd, then);
}
Step& Step::says(const Text& text) { return with(&Task::Messages, text.all()); }

Step& Step::when(const char* condition, const char* target) {
    // The task doesn't exist yet, so the branch is kept as a change and added later. The lambda
    // copies the two pointers and not the text, so both must point to strings that last until
    // then, as literals do.
    return change<Branching>([=](Branching& task) { task.Conditions.push_back({condition, target}); });
}

Step& Step::option(const Text& text, const char* target) {
    // Here the whole text is copied into the lambda. Options are added in the order of the calls.
    return change<OfferingOptions>([=](OfferingOptions& task) { task.Options.add({target, text.all()}); });
}

Script& Script::add(const Step& step, std::string_view after, std::source_location afterAt) {
    // A thing whose item could not be made gives a script without a record; the whole chain then
    // does nothing instead of failing.
    if (!record) return *this;
    Task& task = record->AddTask(step.name.text, step.type, step.action, step.value, after, step.name.at);
    // The link keeps the place where the name of the earlier task was written, which may be
    // another line than that of the step itself.
    if (!task.Prev.empty()) task.Prev[0].at = afterAt;
    // Must come after AddTask, since the changes work on the finished task of its own kind.
    for (const auto& change : step.changes) change(task);
    // Between two lines there is a pause, as long as in a conversation.
    Task* before = record->findTask(after);
    // The pause is put on the earlier line, not on the new one, so that line must already be in
    // the record. An end delay that it has already is kept.
    if (before && before->Tipo == "PANEL" && task.Tipo == "PANEL" && before->EndDelay == 0)
        before->EndDelay = Block().AditionalDelay;
    return *this;
}

// Adds a step that hangs on several tasks at once. With `all` it is joined to each by AddAfter,
// otherwise by AddAfterAny, where one of them is enough.
Script& Script::addAfter(const Step& step, std::initializer_list<Name> tasks, bool all) {
    add(step, "");
    if (!record) return *this;
    // The step was just added without a predecessor and is the last in the record; the links are
    // put on it afterwards.
    Task& task = *record->Tasks.back();
    for (const Name& before : tasks)
        all ? task.AddAfter(before.text, before.at) : task.AddAfterAny(before.text, before.at);
    return *this;
}

// Ends the finding of a note: the page vanishes and the hero turns once `reach` is done, and after
// the turn the intro of CUARTO_NOTAS is queued. DELAY_CUARTO_NOTAS is the item that the RoomScript
// of that room makes for its queued records.
Script& Script::noteFound(const Name& reach, const char* page, const Step& turn) {
    // A copy, because wait changes the step and the caller's is constant.
    Step turned = turn;
    return after(reach, hide({std::string("OCULTA_") + page, reach.at}, page), turned.wait(8))
        .after(turn.name, queue({"DELAY_INTRO", reach.at}, "DELAY_CUARTO_NOTAS", "DELAY_CUARTO_NOTAS_INTRO"));
}

// What follows when the hero is caught. The caller's steps hang on REINICIA_JUEGO, as the picture
// does, so they run beside the picture and don't wait for it; the music alone waits until the
// picture is done.
Script& Script::defeatAnd(const Name& caught, std::initializer_list<BranchCase> cards, std::initializer_list<Step> steps) {
    const Name restart{"REINICIA_JUEGO", caught.at}, picture{"SCREEN_PERDISTE", caught.at};
    after(caught, nothing(restart))
        .after(restart, task(picture, "SCREEN").with(&Task::MovieName, "mcPerdiste").with(&CoveringScreen::Frames, cards));
    for (const Step& step : steps) after(restart, step);
    return after(picture, musicAgain({"REACTIVA_SONIDO", caught.at}));
}

// Hangs on a task DUMMY_ANUNCIO, which the script must have of its own. MUESTRA_ANUNCIO is under
// named(), so that it runs only if the decision picks it.
Script& Script::advert() {
    return after("DUMMY_ANUNCIO", task("REQUEST_AD", "REQUEST_AD"))
        .after("REQUEST_AD", decide("DECIDE_ADS_RETURNED").when("HAVE@ADS_RETURNED", "MUESTRA_ANUNCIO").otherwise("NADA"))
        .named(task("MUESTRA_ANUNCIO", "SHOW_AD"));
}

// --- functions that make tasks

Step task(Name name, const char* type, const char* action, Value value) {
    return Step(std::move(name), type, action, std::move(value));
}

// Builds the name of a task from what it works on and keeps the place in the source.
// hide("FLECHA_IZQUIERDA_CUARTO_ZORRITO") is thus called OCULTA_FLECHA_IZQUIERDA_CUARTO_ZORRITO,
// and rooms write that name out in after and when. Changing a prefix breaks those links. If a
// record needs the same step twice, use the form that takes a name, so that the two differ.
static Name named(const char* prefix, const Name& what) { return {prefix + what.text, what.at}; }
Step setFlag(const Name& flag) { return setFlag(named("ADD_", flag), flag.text.c_str()); }
Step clearFlag(const Name& flag) { return clearFlag(named("DROP_", flag), flag.text.c_str()); }
Step take(const Name& item) { return take(named("GANA_", item), item.text.c_str()); }
Step lose(const Name& item) { return lose(named("PIERDE_", item), item.text.c_str()); }
Step show(const Name& item) { return show(named("MUESTRA_", item), item.text.c_str()); }
Step hide(const Name& item) { return hide(named("OCULTA_", item), item.text.c_str()); }
Step showOnMap(const Name& scene) { return showOnMap(named("SHOW_MAP_", scene), scene.text.c_str()); }
Step enter(const Name& scene, const char* arrival) {
    return goTo(named("A_", scene), scene.text.c_str(), arrival);
}

// Does no work of its own. It serves as a pause with wait, or as a point on which several steps
// can hang.
Step nothing(Name name) { return task(name, "DUMMY"); }
Step decide(Name name) { return task(name, "CONDITIONAL"); }
// A record is found by two names, the item that owns it and its own. For records made with queued,
// the item is DELAY_ plus the name of the scene.
Step queue(Name name, const char* delayItem, const char* record) {
    return task(name, "DELAY", "", "0").with(&Task::ItemName, delayItem).with(&Launching::FriendToLunch, record);
}
// Its partner is endBeside with the same item and record; the two differ only in START and END.
Step startBeside(Name name, const char* delayItem, const char* record) {
    return task(name, "FREE_FLOW", "START").with(&Task::ItemName, delayItem).with(&Launching::FriendToLunch, record);
}
Step endBeside(Name name, const char* delayItem, const char* record) {
    return task(name, "FREE_FLOW", "END").with(&Task::ItemName, delayItem).with(&Launching::FriendToLunch, record);
}
// Goes on in a record of another item, at the task `from`. The fox's room uses it to enter the
// menu of the remote control at DECIDE_CUARTO_ZORRITO and so needs no second copy of those steps.
Step jump(Name name, const char* item, const char* record, const char* from) {
    return task(name, "JUMP_FRIEND")
        .with(&Jumping::JumpItemName, item)
        .with(&Jumping::JumpFriendName, record)
        .with(&Jumping::JumpStartTask, from);
}

Step goTo(Name name, const char* scene, const char* arrival) {
    return task(name, "SCENE", "CHANGE", scene).with(&Task::MovieName, arrival);
}
Step goBack(Name name) { return task(name, "SCENE", "CHANGE_PREVIOUS"); }
Step showOnMap(Name name, const char* scene) { return task(name, "MAP", "SHOW", scene); }
Step crossOut(Name name, const char* scene) { return task(name, "MAP", "SHOW_X", scene); }

Step becomeHero(Name name, const char* movie) { return task(name, "CHARACTER", "ACTIVATE", movie); }
Step face(Name name, Side side) { return task(name, "POSITION", "", side.text); }
Step lookAt(Name name, const char* item) { return task(name, "WATCH", "ITEM").with(&Task::ItemName, item); }
Step heroLooks(Name name, const char* face) { return task(name, "EXPRESION", "", face); }
Step walk(Name name) { return task(name, "WALK", "TARGET"); }
Step walkToThing(Name name, const char* item) { return task(name, "WALK", "ITEM").with(&Task::ItemName, item); }
Step walkTo(Name name, const char* mark) { return task(name, "WALK", "MOVIE").with(&Task::MovieName, mark); }
Step walkUpTo(Name name, const char* movie, const char* mark) {
    return task(name, "WALK", "CHARACTER").with(&Walking::TargetMovieCharacter, movie).with(&Task::MovieName, mark);
}
Step moveCharacter(Name name, const char* movie, const char* scene) {
    return task(name, "CHARACTER", "CHANGE_SCENE", scene).with(&Task::CharacterMovieName, movie);
}

// Common ground of the steps that act on an item. The value means something different for each
// action: a bool for VISIBLE, an end value for ALPHA, a text for INFO.
static Step onItem(Name name, const char* action, const char* item, Value value = "") {
    return task(name, "ITEM", action, std::move(value)).with(&Task::ItemName, item);
}
Step show(Name name, const char* item) { return onItem(name, "VISIBLE", item, true); }
Step hide(Name name, const char* item) { return onItem(name, "VISIBLE", item, false); }
Step pose(Name name, const char* item, const char* label) {
    return onItem(name, "GOTOANDSTOP", item).with(&Task::FrameLabel, label);
}
Step play(Name name, const char* item, const char* label) {
    return onItem(name, "GOTOANDPLAY", item).with(&Task::FrameLabel, label).with(&Task::SyncMode, "SYNC");
}
Step put(Name name, const char* item, const char* mark) {
    return task(name, "MOVE", "ITEM").with(&Task::ItemName, item).with(&Moving::TargetMovieName, mark);
}
// The same task as put, which then gets a mode and a number of frames to make it a gradual move.
Step slide(Name name, const char* item, const char* mark, int frames) {
    return put(name, item, mark).with(&Moving::MoveMode, "TWEEN").with(&Moving::TweenFrames, frames);
}
// The end value goes in twice, as the value of the task and as AlphaTo, and the two must agree.
// fadeOut runs from 100 to 0 and fadeIn from 0 to 100.
static Step fade(Name name, const char* item, int from, int to, int frames) {
    return onItem(name, "ALPHA", item, to)
        .with(&ChangingItem::AlphaMode, "TWEEN")
        .with(&ChangingItem::AlphaFrom, from)
        .with(&ChangingItem::AlphaTo, to)
        .with(&ChangingItem::TweenFrames, frames);
}
Step fadeOut(Name name, const char* item, int frames) { return fade(name, item, 100, 0, frames); }
Step fadeIn(Name name, const char* item, int frames) { return fade(name, item, 0, 100, frames); }
Step bringForward(Name name, const char* item) { return onItem(name, "BRING_FORWARD", item); }
// The hero has an item in each room, so he needs a task for characters.
static Step keepDrawn(Name name, const char* item, bool on, const std::string& where) {
    // For the hero, START and END take the place of the bool, because the task for characters is
    // written that way.
    return std::string_view(item) == "CURRENT_CHARACTER" ? Step(name, "CHARACTER", where, on ? "START" : "END")
                                                         : Step(name, "ITEM", where, on).with(&Task::ItemName, item);
}
Step keepInFront(Name name, const char* item, bool on) { return keepDrawn(name, item, on, "ALWAYS_FORWARD"); }
Step keepBehind(Name name, const char* item, bool on) { return keepDrawn(name, item, on, "ALWAYS_BACKWARD"); }
Step freeFloor(Name name, const char* item) { return onItem(name, "FREE_BASE", item); }
Step blockFloor(Name name, const char* item) { return onItem(name, "BLOCK_BASE", item); }
// The item travels in the value here, but in ItemName in answerTaps; the two are not built alike.
Step ignoreTaps(Name name, const char* item) { return task(name, "DESTROY_EVENTS", "", item); }
Step answerTaps(Name name, const char* item) { return task(name, "ENABLE_EVENTS").with(&Task::ItemName, item); }
Step describe(Name name, const char* item, const Text& text) {
    // The value carries the `es` text alone, while says adds the full set. `say` below does the
    // same.
    return onItem(name, "INFO", item, text.es.text).says(text);
}
Step changeLook(Name name, const char* item, const char* label) { return onItem(name, "GRAPH_FRAME", item, label); }

Step showClip(Name name, const char* movie) { return task(name, "MOVIE", "VISIBLE", true).with(&Task::MovieName, movie); }
Step hideClip(Name name, const char* movie) { return task(name, "MOVIE", "VISIBLE", false).with(&Task::MovieName, movie); }
Step poseClip(Name name, const char* movie, const char* label) {
    return task(name, "MOVIE", "GOTOANDSTOP").with(&Task::MovieName, movie).with(&Task::FrameLabel, label);
}
Step playClip(Name name, const char* movie, const char* label) {
    return task(name, "MOVIE", "GOTOANDPLAY")
        .with(&Task::MovieName, movie)
        .with(&Task::FrameLabel, label)
        .with(&Task::SyncMode, "SYNC");
}
Step stopClip(Name name, const char* movie) { return task(name, "MOVIE", "STOP").with(&Task::MovieName, movie); }
Step call(Name name, const char* function) {
    return task(name, "FUNCTION", "CUSTOM").with(&CallingFunction::FunctionPath, function);
}

Step zoomTo(Name name, const char* frame, int frames) {
    // With 0 frames the zoom is immediate, otherwise gradual; zoomBack makes the same choice
    // between RESET and TWEEN_RESET.
    return task(name, "ZOOM", frames ? "TWEEN" : "DIRECT").with(&Task::MovieName, frame).with(&Zooming::ZoomFrames, frames);
}
Step zoomBack(Name name, int frames) {
    return task(name, "ZOOM", frames ? "TWEEN_RESET" : "RESET").with(&Zooming::ZoomFrames, frames);
}

Step take(Name name, const char* item) {
    return task(name, "INVENTORY", "ITEM", "ADD").with(&Task::ItemName, item).with(&Carrying::MoveFirst, false);
}
Step holdUp(Name name, const char* item) {
    // Shares kind and action with take and lose and differs in the value alone. pickUpAnd relies
    // on that value to tell a real gain from a mere gesture.
    return task(name, "INVENTORY", "ITEM", "HOLD_UP").with(&Task::ItemName, item);
}
Step lose(Name name, const char* item) {
    return task(name, "INVENTORY", "ITEM", "DROP").with(&Task::ItemName, item);
}
Step menu(Name name) { return task(name, "MENU_INVENTORY"); }
Step takeInHand(Name name) { return task(name, "INV_DRAG"); }
Step showInventory(Name name) { return task(name, "INVENTORY", "VISIBLE", true); }
Step hideInventory(Name name) { return task(name, "INVENTORY", "VISIBLE", false); }

// Blocks walking and the menu of the scene and leaves only the things listed, separated by
// semicolons. It holds until another step changes it, so a script that uses it needs an allowAll
// on each way out.
Step allowOnly(Name name, const char* things, const char* carried) {
    // "ANY" is a word of this function and no item: the inventory is then left open and the list
    // empty. With "COLITAS;CONTROL_COLITAS" the inventory is blocked except for those two.
    const bool any = std::string_view(carried) == "ANY";
    return task(name, "MOUSE_STATE", "DISABLED")
        .with(&AllowingInput::WalkBlocked, true)
        .with(&AllowingInput::MenuSceneBlocked, true)
        .with(&AllowingInput::EnabledMenuItems, things)
        .with(&AllowingInput::InventoryBlocked, !any)
        .with(&AllowingInput::EnabledInventoryItems, any ? "" : carried);
}
Step allowAll(Name name) { return task(name, "MOUSE_STATE", "ENABLED"); }

Step setFlag(Name name, const char* flag) { return task(name, "ACTION", "ADD", flag); }
Step clearFlag(Name name, const char* flag) { return task(name, "ACTION", "DROP", flag); }
Step setVariable(Name name, const char* variable, Value value) {
    return task(name, "VAR", "SET", variable).with(&Calculating::VarValue, std::move(value));
}

Step say(Name name, const Text& text) { return task(name, "PANEL", "0", text.es.text).says(text); }
Step converse(Name name, const char* block) {
    return task(name, "DIALOG", "", block).with(&Conversing::HideDialogHelp, true);
}

Step sound(Name name, const char* sound) { return task(name, "SOUND", "ASINCRONO").with(&PlayingSounds::SoundName, sound); }
Step stopSound(Name name, const char* sound) { return task(name, "SOUND", "STOP").with(&PlayingSounds::SoundName, sound); }
Step music(Name name, const char* sound) {
    // The tune belongs to the scene, so this is ChangingScene::SoundName and not the field of the
    // same name in PlayingSounds, which sound and stopSound fill.
    return task(name, "SCENE", "CHANGE_MUSIC").with(&ChangingScene::SoundName, sound);
}
Step musicAgain(Name name) { return task(name, "SCENE", "RESUME_MUSIC"); }

Step showHintButton(Name name) { return task(name, "HINT_BUTTON", "SHOW"); }
Step skipHintsBefore(Name name, const char* hint) { return task(name, "ADD_PREVIOUS_HINT_ACTIONS", "", hint); }

// --- conversations

static Spoken spoken(const Name& name, const char* speaker) {
    // The base of every spoken block: the hero's face is Normal at both ends until heroLooks, or
    // looks on a line of his own, changes it.
    Block block;
    block.Name = name.text;
    block.at = name.at;
    block.Speaker = speaker;
    block.MainExpresionStart = block.MainExpresionEnd = "Normal";
    return Spoken(std::move(block));
}

Spoken line(Name name, const char* speaker, const Text& text) {
    return spoken(name, speaker).with(&Block::Messages, text.all());
}
Spoken choice(Name name) { return spoken(name, "MAIN").with(&Block::BlockKind, "O"); }
// Like choice it belongs to the hero, but BlockKind keeps its default.
Spoken repeatChoice(Name name) { return spoken(name, "MAIN"); }

Spoken& Spoken::then(const char* next) { return with(&Block::NextBlock, next); }

// Options stay in the order of the calls. The new one becomes the last, and that is the one which
// answer and leave then work on.
Spoken& Spoken::option(const Text& text, const char* next, const char* condition) {
    DialogOption added;
    added.Messages = text.all();
    added.NextBlock = next;
    added.Condition = condition;
    block.Options.add(std::move(added));
    return *this;
}

// An option that leads to no further block and closes the conversation.
Spoken& Spoken::leave(const Text& text) {
    option(text, "");
    block.Options.last().Close = block.Options.last().WhenAllHeard = true;
    return *this;
}

Spoken& Spoken::answer(const Text& text) {
    // Belongs to the option added just before, so at least one option must come first. Several
    // calls give that option several answers.
    block.Options.last().Answers.add(text.all());
    return *this;
}

Spoken& Spoken::looks(const char* face, const char* then) {
    // When the hero is the speaker, his face is kept in the Main fields; the fields of the speaker
    // are for the others.
    if (block.Speaker == "MAIN") return heroLooks(face, then);
    return with(&Block::SpeakerExpresionStart, face).with(&Block::SpeakerExpresionEnd, then);
}
Spoken& Spoken::poses(const char* label, const char* then) {
    return with(&Block::SpeakerPositionStart, label).with(&Block::SpeakerPositionEnd, then);
}
Spoken& Spoken::heroLooks(const char* face, const char* then) {
    return with(&Block::MainExpresionStart, face).with(&Block::MainExpresionEnd, then);
}

Spoken& Spoken::sets(const char* flag) { return with(&Block::Flag, flag); }
// If the flag is set when the conversation comes to this block, it goes to `next` instead.
Spoken& Spoken::unless(const char* flag, const char* next) {
    return with(&Block::StartRedirect, flag).with(&Block::StartRedirectTarget, next);
}

// No next block and Close together, so that the conversation ends here.
Spoken& Spoken::ends() { return then("").with(&Block::Close, true); }

// --- things

Script Thing::onTap() { return Script(item ? item->AddFriend("MOUSE") : nullptr); }
Script Thing::onTapInBar() { return Script(item ? item->AddFriend("INVENTORY") : nullptr); }
// The record is named after the carried item, as "MOUSE" and "INVENTORY" name those for taps.
// Without an item the script is empty and ignores its steps.
Script Thing::onUse(const char* carried) { return Script(item ? item->AddFriend(carried) : nullptr); }

Thing& Thing::ignoresTaps() {
    if (item) item->DisableEvents();
    return *this;
}

Thing& Thing::remark(const Text& text, std::source_location where) {
    if (!item) return *this;
    // Both tasks get the place of the call of remark, so that a message about them leads to the
    // room's file and not to this one.
    const Name look{"MIRA", where};
    onTap()
        .start(lookAt(look, item->ID.c_str()).wait(10))
        .after(look, say({"MSJ_WENDRALMAN", where}, text).facing("FRONT"));
    return *this;
}

// The plain case of taking a thing: besides the movement from pickUpAnd, the item gets its new
// description, goes into the inventory, and the hero turns to the front again.
Thing& Thing::pickUp(const Name& reach, const char* label, Side side, const Text& description) {
    if (!item) return *this;
    // Gives the derived names the place of `reach`, which is where the room's author wrote the
    // call.
    auto name = [&](const char* prefix, const std::string& what) { return Name(prefix + what, reach.at); };
    const char* id = item->ID.c_str();
    pickUp(reach, label, side,
        describe(name("CAMBIA_INFO_", item->ID), id, description),
        take(name("GANA_", item->ID), id),
        face(name("CHAR_", side.text), "FRONT"));
    return *this;
}

// The hero walks to the thing, reaches out, grasps it and holds it up; the caller's steps are
// fitted in between. For an item KEY the tasks are CAMINAR, `reach`, then TOMA_KEY and EN_MANO_KEY
// side by side.
Script Thing::pickUpAnd(const Name& reach, const char* label, Side side, std::initializer_list<Step> steps) {
    Script script = onTap();
    // After a halt nothing more is built. The search for the EN_MANO_ task at the end counts on
    // the chain having been added.
    if (!item || item->engine.GameOver) return script;
    const Name come{"CAMINAR", reach.at}, grasp{"TOMA_" + item->ID, reach.at}, inHand{"EN_MANO_" + item->ID, reach.at};
    script.start(walk(come).facing(side))
        .after(come, pose(reach, "CURRENT_CHARACTER", label).wait(10))
        .after(reach,
            pose(grasp, "CURRENT_CHARACTER", side.text == std::string_view("BACK") ? "TomaEspalda" : "TomaPerfil"),
            holdUp(inHand, item->ID.c_str()).wait(12));
    // A step that hides something runs as soon as the hand arrives, so that the thing is gone from
    // the room while the hero holds it up. The others wait until he has shown it.
    for (const Step& step : steps) script.after(step.hides() ? reach : inHand, step);

    // The hero holds up the item that he takes: this thing, or the one it stands for. Only one tune plays.
    Friend& record = *item->Friends.back();
    // Looks through the finished record for the gain to celebrate, so it has to follow the loop
    // that adds the steps.
    Carrying* taken = nullptr;
    for (Task* task : record.Tasks) {
        auto* taking = task->as<Carrying>();
        // Holding up and dropping are Carrying tasks too; only ADD is a gain.
        if (!taking || taking->val != "ADD") continue;
        taking->PlayAddSound = false;
        // The first gain counts until one for this very thing turns up. With gains A, B, C on
        // thing B the choice is B; on a thing D it is A.
        if (!taken || taking->ItemName == item->ID) taken = taking;
    }
    // All gains were silenced above, and the chosen one gets its sound back by ForceAddSound.
    // EN_MANO_ then shows that item. Without any gain the hero holds up the thing itself.
    if (taken) {
        taken->ForceAddSound = true;
        record.findTask(inHand.text)->ItemName = taken->ItemName;
    }
    return script;
}

Thing& Thing::description(const Text& text) { return with(&Item::Messages, text.all()); }

// Gives the item a voice and checks what it needs. The ID of each line is also the name of its
// sound; whatever is missing is noted at the place of the item, and building goes on.
Thing& Thing::voice(const VoiceClips& clips, const std::vector<Dialog>& lines) {
    if (!item) return *this;
    Engine& engine = item->engine;
    engine.voices.CreateVoice(*item, clips, lines);
    for (const Dialog& line : lines)
        if (!engine.stage.sounds().exists(line.ID)) engine.world.looseEnds.push_back({item->at, "there is no sound " + line.ID});
    // A part may be left empty. One that is named counts as present if the clip draws it or if the
    // engine's names lead to it.
    for (const std::string& clip : {clips.eyes, clips.rightArm, clips.leftArm, clips.extra})
        if (!clip.empty() && !item->mc.draws(clip) && !engine.names.clip(item->mc, clip))
            engine.world.looseEnds.push_back({item->at, item->ID + " has no part " + clip});
    return *this;
}

Thing& Thing::sizedBy(const char* marks) {
    if (item) item->engine.depth.AddProximityMovies(*item, marks);
    return *this;
}

// Ties a part of the clip to a flag, as SetUpCharacters does for characters. The condition is
// added even if the part can't be found, which is then noted.
Thing& Thing::showsPart(const Name& path, const std::string& flag) {
    if (!item) return *this;
    item->AddVisibilityCondition(path.text, flag);
    if (!item->mc.draws(path.text))
        item->engine.world.looseEnds.push_back({path.at, item->ID + " has no part " + path.text});
    return *this;
}

// --- the room

RoomScript::RoomScript(Engine& game)
    : engine(game),
      scene(*game.world.curScene),
      start(add("STARTGAME", "S")),
      delays(add({"DELAY_" + scene.Name, {}}, "D")) {}

// All items of a room pass through here, including STARTGAME and the one for delays that the
// constructor makes. A null from AddItem means that the name or the clip is taken already.
Item* RoomScript::add(const Name& name, const char* kind, const std::string& movie) {
    Item* item = engine.world.AddItem(movie, name.text, kind, "", name.at);
    if (!item)
        engine.HaltEngine(PlaceOf(name.at) + ": " + scene.Name + " has two items " + name.text + ", or two on the clip " + movie);
    return item;
}

Script RoomScript::newGame() { return Script(start->AddFriend("STARTGAME")); }
// Records that are started by name and not by a tap. They sit on the item DELAY_ plus the scene's
// name, and queue must be given that same item to find them.
Script RoomScript::queued(const char* name) { return Script(delays->AddFriend(name)); }

// Sets up the countdown of a pursuer, steered by flags alone. For a ghost "X" they are
// ACTIVA_TIMER_X, DESACTIVA_TIMER_X and PAUSA_TIMER_X, and the record to launch is DELAY_ATRAPA_X,
// which has to be written separately. EventSceneOnly is off, so the watch is not tied to this
// scene, and the clock is a clip of the whole stage.
void RoomScript::chase(const std::string& ghost, int seconds) {
    queued(("TIMER_" + ghost).c_str())
        .named(task("TIMER_TASK", "CHECK_EVENT", "TIMER")
                   .with(&Watching::EventSceneOnly, false)
                   .with(&Watching::EventFlag, "ACTIVA_TIMER_" + ghost)
                   .with(&Watching::DisableEventFlag, "DESACTIVA_TIMER_" + ghost)
                   .with(&Watching::TimerPauseFlag, "PAUSA_TIMER_" + ghost)
                   .with(&Watching::TimerSeconds, seconds)
                   .with(&Watching::mcTimer, engine.stage.root().child("mcTimer"))
                   .with(&Launching::FriendToLunch, "DELAY_ATRAPA_" + ghost));
}

// Gives the room its three basic items and makes a tap on the ground a walk to the pointer. Call
// it once per room, as a second call would add the same names and halt the engine.
void RoomScript::floor() {
    // Joins the words of the name: CUARTO_SONIC becomes CuartoSonic, and the first item
    // InventoryCuartoSonic.
    const std::string room = CapitalizeWords(scene.Name);
    add({"Inventory" + room, {}}, "I");
    add({"Mouse" + room, {}}, "M");
    Thing(add({"Terreno" + room, {}}, "T", "mcWalkRange")).onTap().start(task("CAMINAR", "WALK", "MOUSE"));
}

Thing RoomScript::hero(std::source_location where) {
    // The name differs per room, so a script must use the right one: the intro of the fox's room
    // hides WENDRALMAN_CUARTO_ZORRITO.
    return thing({"WENDRALMAN_" + scene.Name, where}, "mcWendralman");
}

Thing RoomScript::thing(const Name& name, const std::string& movie) {
    Item* item = add(name, "W", movie);
    // An absent clip is only noted. The item still exists, so scripts that name it keep working.
    if (item && !item->mc) engine.world.looseEnds.push_back({name.at, "there is no clip " + movie + " for " + name.text});
    return Thing(item);
}

Script RoomScript::walkOut(const Name& side) {
    // The side is given in Spanish. Whatever is not DERECHA, IZQUIERDA or ARRIBA faces the FRONT,
    // so a misspelled side shows up only by its missing arrow clip.
    const Side facing = side.text == "DERECHA" ? Side("RIGHT") : side.text == "IZQUIERDA" ? Side("LEFT")
                                                             : side.text == "ARRIBA"      ? Side("BACK")
                                                                                          : Side("FRONT");
    // In CUARTO_SONIC, "DERECHA" gives the item FLECHA_DERECHA_CUARTO_SONIC on the clip
    // mcFlechaDerecha. The script holds only the walk; the room must go on after CAMINAR with what
    // lies beyond.
    return thing({"FLECHA_" + side.text + "_" + scene.Name, side.at}, "mcFlecha" + CapitalizeWords(side.text))
        .onTap()
        .start(walk("CAMINAR").facing(facing));
}

// Call it after the items are made: one that is not in the scene yet goes into the rule all the
// same, but is noted as missing.
void RoomScript::frontToBack(const char* name, std::initializer_list<Name> items) {
    SortRule* rule = scene.AddSortRule(name);
    for (const Name& item : items) {
        rule->AddItem(item.text);
        if (!scene.GetItem(item.text)) engine.world.looseEnds.push_back({item.at, "there is no item " + item.text});
    }
}

void RoomScript::hideAtFirst(std::initializer_list<Name> clips) {
    for (const Name& name : clips) {
        // Looks among the children of this scene's clip, so the names are those of clips and not
        // of items.
        Clip clip = scene.Movie.child(name.text);
        clip.hide();
        if (!clip) engine.world.looseEnds.push_back({name.at, "there is no clip " + name.text});
    }
}

void RoomScript::soundOfPlace(const Name& music) {
    // The name is registered before the check, so a missing sound is noted and doesn't keep the
    // room from being built.
    engine.music.AddSoundName(music.text);
    if (!engine.stage.sounds().exists(music.text))
        engine.world.looseEnds.push_back({music.at, "there is no sound " + music.text});
}

// The line comes complete with its options and faces, since the chained calls have run before it
// is passed on.
void RoomScript::speak(const Spoken& line) { engine.DialogManager.AddBlock(line.block); }
