#pragma once

#include <concepts>
#include <functional>
#include <initializer_list>
#include <source_location>
#include <string>
#include <string_view>
#include <vector>

#include "dialogs/block_admin.h"
#include "dialogs/voices.h"
#include "engine/engine.h"
#include "tasks/kinds.h"
#include "world/world.h"

// The words in which rooms are written. A room is one function, from top to bottom: what happens when
// somebody comes, the floor, the things on it and what can be done with them, the ways out.
//
//     Thing door = room.thing("PUERTA", "mcPuerta");
//     door.onTap()
//         .start(walk("CAMINAR").facing("BACK"))
//         .after("CAMINAR",
//             play("PUERTA_GPLAY_ABRIR", "PUERTA", "Abrir"),
//             say("MSJ_CRUJE", ItCreaks).wait(10));
//
// One line is one task. Its first word is its name: others name it to come after it, and saved games know it
// by it, so it never changes. Tasks that come after the same one start together.

// --- texts

// What the player reads. A text in fewer than seven languages does not compile.
struct Words {
    consteval Words(const char* text) : text(*text ? text : throw "a text must not be empty") {}
    const char* text;
};
struct Text {
    Words es, en, pt, fr, de, it, ru;

    List<std::string> all() const { return {es.text, en.text, pt.text, fr.text, de.text, it.text, ru.text}; }
};

// --- tasks

// A name, and the line of the script where it stands.
struct Name {
    Name(const char* name, std::source_location where = std::source_location::current()) : text(name), at(where) {}
    Name(std::string name, std::source_location where = std::source_location::current()) : text(std::move(name)), at(where) {}
    std::string text;
    std::source_location at;
};

// Where figures look: "LEFT", "RIGHT", "FRONT" or "BACK". Another word does not compile.
struct Side {
    consteval Side(const char* side) : text(side) {
        for (const std::string_view known : {"LEFT", "RIGHT", "FRONT", "BACK"})
            if (side == known) return;
        throw "there is no such side";
    }
    const char* text;
};

// One task to be. The functions below make them.
class Step {
public:
    Step(Name name, std::string type, std::string action = "", Value value = "");

    Step& wait(int frames) { return with(&Task::EndDelay, frames); }  // before what comes after it
    Step& facing(Side side) { return with(&Task::Position, side.text); }
    // Somebody else does it. Who speaks or turns is an item, .by("JACK"); who walks is a figure, .by("mcJackC").
    Step& by(const char* who);

    // Of decide(): the first case that holds names the task that comes next. One that doesn't exist ("NADA")
    // means that nothing does.
    Step& when(const char* condition, const char* task);
    Step& otherwise(const char* task) { return when("ELSE", task); }
    // Of menu(): a line, and the task that comes if it is chosen.
    Step& option(const Text& text, const char* task);
    // Of goTo(): one room fades over into the other, or it grows dark in between. How fast: ChangingScene in
    // tasks/kinds.h.
    Step& fading(const char* speed = "NORMAL") { return with(&ChangingScene::Transition, true).with(&ChangingScene::TransitionSpeed, speed); }
    Step& throughDark(const char* speed = "NORMAL") { return fading(speed).with(&ChangingScene::TransitionFade, true); }
    // Of take(): with its little tune.
    Step& heard() { return with(&Carrying::ForceAddSound, true); }

    // Of say(): his face and his pose while he speaks, and the face of the hero who listens; then the usual ones,
    // or others.
    Step& looks(const char* face, const char* then = "Normal");
    Step& poses(const char* label, const char* then = "Normal");
    Step& heroLooks(const char* face, const char* then = "Normal");
    // And where the words stand: at another mark, or so far from where they would.
    Step& over(const char* mark) { return with(&Task::MovieName, mark); }
    Step& aside(int right, int down);
    Step& wider(int by) { return with(&Speaking::PopUpExtraWidth, by); }
    // The hero's own words, though a drawing of the room shows him: in his yellow balloon.
    Step& byHero() { return with(&Speaking::PanelSpeaker, "A"); }
    Step& says(const Text& text);

    // For everything rare: any field of the kind of task that it is, such as &Walking::PathMode.
    template <class Kind, class Field>
    Step& with(Field Kind::*field, std::type_identity_t<Field> value) {
        return change<Kind>([field, value = std::move(value)](Kind& task) { task.*field = value; });
    }

private:
    template <class Kind, class Change>
    Step& change(Change made) {
        changes.push_back([made = std::move(made)](Task& task) {
            if (auto* kind = task.as<Kind>())
                made(*kind);
            else
                refuse(task);
        });
        return *this;
    }
    static void refuse(const Task& task);

    friend class Script;
    friend class Thing;
    bool hides() const { return action == "VISIBLE" && !value.isTrue(); }

    Name name;
    std::string type, action;
    Value value;
    std::vector<std::function<void(Task&)>> changes;
};

// What happens: the tasks of one friend, in the order in which they play.
class Script {
public:
    explicit Script(Friend* record) : record(record) {}

    Script& start(const Step& step) { return add(step, "START"); }
    // Several start together, after a task "DUMMY".
    template <std::convertible_to<Step>... Steps>
    Script& start(const Step& first, const Step& second, const Steps&... more) {
        return add(Step({"DUMMY", first.name.at}, "DUMMY"), "START").after({"DUMMY", first.name.at}, first, second, more...);
    }
    Script& startInBar(const Step& step) { return add(step, "START_INV"); }  // if the thing is carried by then
    template <std::convertible_to<Step>... Steps>
    Script& after(const Name& task, const Steps&... steps) {
        return (add(steps, task.text, task.at), ...);
    }
    // When all of these are done, or any of them.
    template <std::convertible_to<Step>... Steps>
    Script& afterAll(std::initializer_list<Name> tasks, const Steps&... steps) {
        return (addAfter(steps, tasks, true), ...);
    }
    template <std::convertible_to<Step>... Steps>
    Script& afterAny(std::initializer_list<Name> tasks, const Steps&... steps) {
        return (addAfter(steps, tasks, false), ...);
    }
    // Only when another task names them: a case of decide(), a choice.
    template <std::convertible_to<Step>... Steps>
    Script& named(const Steps&... steps) {
        return (add(steps, ""), ...);
    }
    // He has reached for a page of notes: it goes, he turns, and it is counted among those he has found.
    Script& noteFound(const Name& reach, const char* page, const Step& turn);
    // Only in games that have them. After a task "DUMMY_ANUNCIO", which marks a good moment for it.
    Script& advert();
    template <class Field>
    Script& with(Field Friend::*field, std::type_identity_t<Field> value) {
        if (record) record->*field = std::move(value);
        return *this;
    }

private:
    Script& add(const Step& step, std::string_view after, std::source_location afterAt = {});
    Script& addAfter(const Step& step, std::initializer_list<Name> tasks, bool all);

    Friend* record;  // nothing if the game has been halted
};

// --- the words for tasks

// These are named after what they do: the task of setFlag("KEY") is "ADD_KEY". Where a friend has two of one name,
// the second needs one of its own.
Step setFlag(const Name& flag);     // ADD_
Step clearFlag(const Name& flag);   // DROP_
Step take(const Name& item);        // GANA_
Step lose(const Name& item);        // PIERDE_
Step show(const Name& item);        // MUESTRA_
Step hide(const Name& item);        // OCULTA_
Step showOnMap(const Name& scene);  // SHOW_MAP_
Step enter(const Name& scene, const char* arrival = "");  // A_

// Does nothing. What comes after it starts together.
Step nothing(Name name);
// .when("HAVE@FLAG", "TASK").otherwise("OTHER_TASK")
Step decide(Name name);
// That friend of that delay item starts once this one has ended; or now, beside whatever runs, until it is ended.
Step queue(Name name, const char* delayItem, const char* record);
Step startBeside(Name name, const char* delayItem, const char* record);
Step endBeside(Name name, const char* delayItem, const char* record);

// To another room; the hero arrives at the mark.
Step goTo(Name name, const char* scene, const char* arrival = "");
Step goBack(Name name);  // to the room before
Step showOnMap(Name name, const char* scene);
Step crossOut(Name name, const char* scene);  // on the map: nobody waits there any more

// This figure is played from now on.
Step becomeHero(Name name, const char* movie);
Step face(Name name, Side side);
// To the thing that was tapped, to another one, or to a mark of the room.
Step walk(Name name);
Step walkToThing(Name name, const char* item);
Step walkTo(Name name, const char* mark);
// Up to a figure, as far from it as this mark in it; then they look at each other.
Step walkUpTo(Name name, const char* figure, const char* mark = "mcTarget");
// This figure is in that room from now on. The hero goes there with goTo().
Step moveFigure(Name name, const char* figure, const char* scene);

// Things are items of any room; "CURRENT_CHARACTER" is the hero.
Step show(Name name, const char* item);
Step hide(Name name, const char* item);
Step pose(Name name, const char* item, const char* label);
Step play(Name name, const char* item, const char* label);  // done at the end of the animation
Step put(Name name, const char* item, const char* mark);    // there at once
Step slide(Name name, const char* item, const char* mark, int frames);
Step fadeOut(Name name, const char* item, int frames);
Step fadeIn(Name name, const char* item, int frames);
Step bringForward(Name name, const char* item);                 // now; who moves is put in order anew
Step keepInFront(Name name, const char* item, bool on = true);  // of all others, wherever they stand
Step keepBehind(Name name, const char* item, bool on = true);
Step freeFloor(Name name, const char* item);   // one may walk where it stands
Step blockFloor(Name name, const char* item);  // and no longer
Step deafen(Name name, const char* item);      // to taps, from now on; things can still be used on it
Step wake(Name name, const char* item);        // it hears them again
Step describe(Name name, const char* item, const Text& text);
Step changeLook(Name name, const char* item, const char* label);  // also in the bar

// Clips that are no items: by their path in the room, or from "Main.Root." on.
Step showClip(Name name, const char* movie);
Step hideClip(Name name, const char* movie);
Step poseClip(Name name, const char* movie, const char* label);
Step playClip(Name name, const char* movie, const char* label);
Step stopClip(Name name, const char* movie);
Step call(Name name, const char* function);  // of a drawing with rules of its own

// That frame of the room fills the stage, at once or after so many frames; and back.
Step zoomTo(Name name, const char* frame, int frames = 0);
Step zoomBack(Name name, int frames = 0);

// What the hero carries. Before he takes a thing he may hold it up, in a pose with a hand for it.
Step holdUp(Name name, const char* item);
Step take(Name name, const char* item);  // what he has had before lies in its old place again
Step lose(Name name, const char* item);
// What to do with it: .option(Eat, "EAT").option(Take, "DRAG_ACTION"), which takes it in hand. Up to four lines.
Step menu(Name name);
Step takeInHand(Name name);  // what was tapped in the bar, without asking
Step showInventory(Name name);
Step hideInventory(Name name);

// What the player may do: nothing but tap these things of the room and use these carried ones (joined by ";",
// or "ANY"); everything.
Step allowOnly(Name name, const char* things = "", const char* carried = "");
Step allowAll(Name name);

// What has happened so far, and what the game is to remember: <VARIABLE> in a name or text is its value.
Step setFlag(Name name, const char* flag);
Step clearFlag(Name name, const char* flag);
Step setVariable(Name name, const char* variable, Value value);

// The hero speaks; or somebody else: .by("HIS_ITEM").
Step say(Name name, const Text& text);
Step converse(Name name, const char* firstLine);

Step sound(Name name, const char* sound);
Step stopSound(Name name, const char* sound);
Step music(Name name, const char* sound);  // of this room from now on
Step musicAgain(Name name);                // after something has silenced it

Step showHintButton(Name name);
Step skipHintsBefore(Name name, const char* hint);  // for a new game that begins further on

// The player has lost, and is told why; done when he closes the picture.
Step defeat(Name name, const char* label);

// Everything else: the kind of task, its action and its value.
Step task(Name name, const char* type, const char* action = "", Value value = "");

// --- conversations

// One step of a conversation.
class Spoken {
public:
    explicit Spoken(Block block) : block(std::move(block)) {}

    Spoken& then(const char* next);  // what is said next; otherwise the last choice comes back
    // What can be chosen, as long as the condition holds: "HAVE@FLAG;DONTHAVE@OTHER".
    Spoken& option(const Text& text, const char* next, const char* condition = "");
    // One more, which ends the talk. It comes when all that is offered has been heard.
    Spoken& leave(const Text& text);
    // Of an option that leads nowhere (next ""): what the hero says to that. Several take turns.
    Spoken& answer(const Text& text);
    // As of say(). What others do while it is said, or then, are tasks of the friend that converses, written with
    // named().
    Spoken& looks(const char* face, const char* then = "Normal");
    Spoken& poses(const char* label, const char* then = "Normal");
    Spoken& heroLooks(const char* face, const char* then = "Normal");
    Spoken& meanwhile(const char* task) { return with(&Block::TaskAtStart, task); }
    Spoken& afterwards(const char* task) { return with(&Block::TaskAtEnd, task); }
    Spoken& aside(int right, int down) { return with(&Block::DeltaX, right).with(&Block::DeltaY, down); }
    Spoken& wider(int by) { return with(&Block::ExtraWidth, by); }

    Spoken& sets(const char* flag);                      // once it has been said
    Spoken& unless(const char* flag, const char* next);  // that is set: then this comes instead
    Spoken& ends();
    template <class Owner, class Field>
    Spoken& with(Field Owner::*field, std::type_identity_t<Field> value) {
        block.*field = std::move(value);
        return *this;
    }

private:
    friend class RoomScript;
    Block block;
};

Spoken line(Name name, const char* speaker, const Text& text);
Spoken choice(Name name);        // .option(...); three show at a time
Spoken repeatChoice(Name name);  // the hero says what was just chosen

// --- the room

// A thing of the room.
class Thing {
public:
    explicit Thing(Item* item) : item(item) {}

    Script onTap();
    Script onTapInBar();                // without one, a tap there takes it in hand
    Script onUse(const char* carried);  // "ANY" for whatever else is used on it
    // To taps, until wake(). Things can still be used on it.
    Thing& deaf();
    // There is nothing to do with it: he looks there, and tells us what he thinks of it.
    Thing& remark(const Text& text, std::source_location where = std::source_location::current());
    // The hero walks there, reaches for it in this pose, looks at what he has, and turns to us.
    Thing& pickUp(const Name& reach, const char* label, Side side, const Text& description);
    // The same for things that come with more than that. These tasks follow when he has it in his hand; but what
    // they hide goes as he grasps it.
    template <std::convertible_to<Step>... Steps>
    Script pickUp(const Name& reach, const char* label, Side side, const Steps&... steps) {
        return pickUpAnd(reach, label, side, {steps...});
    }
    // A clip in it that is seen only while the flag is set.
    Thing& showsPart(const Name& path, const std::string& flag);
    // A figure that doesn't shrink between the lines of the room: it is as large as these clips, joined by ";", the
    // nearest first, and changes from one to the next.
    Thing& sizedBy(const char* marks);
    Thing& description(const Text& text);
    // He speaks aloud in conversations that want it: converse(...).with(&Conversing::UseVoices, true). Each recorded line
    // belongs to the line() of that name.
    Thing& voice(const VoiceClips& clips, const std::vector<Dialog>& lines);
    template <class Field>
    Thing& with(Field Item::*field, std::type_identity_t<Field> value) {
        if (item) item->*field = std::move(value);
        return *this;
    }

private:
    Script pickUpAnd(const Name& reach, const char* label, Side side, std::initializer_list<Step> steps);

    Item* item;  // nothing if the game has been halted
};

class RoomScript {
public:
    explicit RoomScript(Engine& engine);

    // What happens when a new game begins here, instead of in the street.
    Script newGame();
    // What others start by its name, with queue().
    Script queued(const char* name);
    // Once the flag ACTIVA_TIMER_GHOST is set, the hero has so many seconds, wherever he is, to get
    // DESACTIVA_TIMER_GHOST set. Otherwise all that goes on is broken off, and DELAY_ATRAPA_GHOST catches him.
    void chase(const std::string& ghost, int seconds);
    // A tap on the floor walks there. It comes before everything that stands on it.
    void floor();
    Thing hero(std::source_location where = std::source_location::current());
    Thing thing(const Name& name, const std::string& movie);
    // The arrow at that side: "DERECHA", "IZQUIERDA", "ARRIBA" or "ABAJO". The hero walks there; then this
    // happens.
    template <std::convertible_to<Step>... Steps>
    Script exit(const Name& side, const Steps&... steps) {
        return walkOut(side).after("CAMINAR", steps...);
    }

    // These keep their order among themselves, the frontmost first, whoever walks between them.
    void frontToBack(const char* rule, std::initializer_list<Name> items);
    void hideAtFirst(std::initializer_list<Name> clips);
    // Not music, but a sound of the place, such as rain: players hear it with the music switched off as well.
    void soundOfPlace(const Name& music);
    template <std::convertible_to<Spoken>... Lines>
    void conversation(const Lines&... lines) {
        (speak(lines), ...);
    }
    template <class Field>
    RoomScript& with(Field Scene::*field, std::type_identity_t<Field> value) {
        scene.*field = std::move(value);
        return *this;
    }

    Engine& engine;

private:
    Item* add(const Name& name, const char* kind, const std::string& movie = {});
    Script walkOut(const Name& side);
    void speak(const Spoken& line);

    Scene& scene;
    Item* start;   // holds what a new game begins with
    Item* delays;  // holds the friends that others queue
};
