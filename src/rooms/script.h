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

// The functions that rooms are written with. A room is one function, from top to bottom: what happens when the hero
// arrives, the floor, the things on it and what can be done with them, the exits.
//
//     Thing door = room.thing("PUERTA", "mcPuerta");
//     door.onTap()
//         .start(walk("CAMINAR").facing("BACK"))
//         .after("CAMINAR",
//             play("PUERTA_GPLAY_ABRIR", "PUERTA", "Abrir"),
//             say("MSJ_CRUJE", ItCreaks).wait(10));
//
// Each line is one task. Its first argument is its name, by which later tasks and saved games refer to it, so never
// change it. Tasks that follow the same task start together.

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

// Where characters look: "LEFT", "RIGHT", "FRONT" or "BACK". Another word does not compile.
struct Side {
    consteval Side(const char* side) : text(side) {
        for (const std::string_view known : {"LEFT", "RIGHT", "FRONT", "BACK"})
            if (side == known) return;
        throw "there is no such side";
    }
    const char* text;
};

// Describes one task that a script will create. The functions below return these.
class Step {
public:
    Step(Name name, std::string type, std::string action = "", Value value = "");

    Step& wait(int frames) { return with(&Task::EndDelay, frames); }  // after the task, before the next ones start
    Step& facing(Side side) { return with(&Task::Position, side.text); }
    // Another character does it. If it speaks or turns, give its item, .by("JACK"); if it walks, its clip,
    // .by("mcJackC").
    Step& by(const char* who);

    // For decide(): the first condition that holds selects the next task. If that task doesn't exist ("NADA"),
    // nothing follows.
    Step& when(const char* condition, const char* task);
    Step& otherwise(const char* task) { return when("ELSE", task); }
    // For menu(): a line, and the task that starts if the player chooses it.
    Step& option(const Text& text, const char* task);
    // For goTo(): one room fades into the other, or the screen goes dark in between. For the speeds see ChangingScene
    // in tasks/kinds.h.
    Step& fading(const char* speed = "NORMAL") { return with(&ChangingScene::Transition, true).with(&ChangingScene::TransitionSpeed, speed); }
    Step& throughDark(const char* speed = "NORMAL") { return fading(speed).with(&ChangingScene::TransitionFade, true); }
    // For take(): plays its little tune.
    Step& heard() { return with(&Carrying::ForceAddSound, true); }

    // For say(): the speaker's face and pose, and the face of the listening hero, while the text shows; `then` is
    // what they change to afterwards.
    Step& looks(const char* face, const char* then = "Normal");
    Step& poses(const char* label, const char* then = "Normal");
    Step& heroLooks(const char* face, const char* then = "Normal");
    // Where the text stands: at another mark, or moved by this much from its usual place.
    Step& over(const char* mark) { return with(&Task::MovieName, mark); }
    Step& aside(int right, int down);
    Step& wider(int by) { return with(&Speaking::PopUpExtraWidth, by); }
    // The hero speaks while another drawing shows him: uses his yellow balloon.
    Step& byHero() { return with(&Speaking::PanelSpeaker, "A"); }
    Step& says(const Text& text);

    // For rare settings: any field of this kind of task, such as &Walking::PathMode.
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

// What happens on one event: the tasks of one friend, in the order in which they play.
class Script {
public:
    explicit Script(Friend* record) : record(record) {}

    Script& start(const Step& step) { return add(step, "START"); }
    // Several start together, after a task "DUMMY".
    template <std::convertible_to<Step>... Steps>
    Script& start(const Step& first, const Step& second, const Steps&... more) {
        return add(Step({"DUMMY", first.name.at}, "DUMMY"), "START").after({"DUMMY", first.name.at}, first, second, more...);
    }
    Script& startInBar(const Step& step) { return add(step, "START_INV"); }  // instead of start() if the thing is carried
    template <std::convertible_to<Step>... Steps>
    Script& after(const Name& task, const Steps&... steps) {
        return (add(steps, task.text, task.at), ...);
    }
    // After all of these tasks, or after any one of them.
    template <std::convertible_to<Step>... Steps>
    Script& afterAll(std::initializer_list<Name> tasks, const Steps&... steps) {
        return (addAfter(steps, tasks, true), ...);
    }
    template <std::convertible_to<Step>... Steps>
    Script& afterAny(std::initializer_list<Name> tasks, const Steps&... steps) {
        return (addAfter(steps, tasks, false), ...);
    }
    // These start only if another task names them: a case of decide(), or a choice.
    template <std::convertible_to<Step>... Steps>
    Script& named(const Steps&... steps) {
        return (add(steps, ""), ...);
    }
    // The hero has reached for a page of notes: the page disappears, he turns, and it counts as found.
    Script& noteFound(const Name& reach, const char* page, const Step& turn);
    // The hero has lost: after the task `caught`, a card says why; `label` is its frame in mcPerdiste. Behind it
    // these tasks put everything back, all at once. When the player closes it, the music returns. Other tasks can
    // follow "REINICIA_JUEGO", as the card appears, and "SCREEN_PERDISTE", when it is closed.
    template <std::convertible_to<Step>... Steps>
    Script& defeat(const Name& caught, const char* label, const Steps&... steps) {
        return defeatAnd(caught, {{"ELSE", label}}, {steps...});
    }
    // The same with several cards, each with its condition: the first one that holds selects the card.
    template <std::convertible_to<Step>... Steps>
    Script& defeat(const Name& caught, std::initializer_list<BranchCase> cards, const Steps&... steps) {
        return defeatAnd(caught, cards, {steps...});
    }
    // Shows an advert, in games that have them. Goes after a task "DUMMY_ANUNCIO", which marks a good moment for it.
    Script& advert();
    template <class Field>
    Script& with(Field Friend::*field, std::type_identity_t<Field> value) {
        if (record) record->*field = std::move(value);
        return *this;
    }

private:
    Script& add(const Step& step, std::string_view after, std::source_location afterAt = {});
    Script& addAfter(const Step& step, std::initializer_list<Name> tasks, bool all);
    Script& defeatAnd(const Name& caught, std::initializer_list<BranchCase> cards, std::initializer_list<Step> steps);

    Friend* record;  // null if the game has been halted
};

// --- functions that make tasks

// These tasks name themselves: setFlag("KEY") makes the task "ADD_KEY". If a friend would have two tasks of the same
// name, give the second one its own.
Step setFlag(const Name& flag);     // ADD_
Step clearFlag(const Name& flag);   // DROP_
Step take(const Name& item);        // GANA_
Step lose(const Name& item);        // PIERDE_
Step show(const Name& item);        // MUESTRA_
Step hide(const Name& item);        // OCULTA_
Step showOnMap(const Name& scene);  // SHOW_MAP_
Step enter(const Name& scene, const char* arrival = "");  // A_

// Does nothing. The tasks after it start together.
Step nothing(Name name);
// .when("HAVE@FLAG", "TASK").otherwise("OTHER_TASK")
Step decide(Name name);
// Starts this friend of this delay item: once the current friend has ended; or now, beside it, until endBeside().
Step queue(Name name, const char* delayItem, const char* record);
Step startBeside(Name name, const char* delayItem, const char* record);
Step endBeside(Name name, const char* delayItem, const char* record);
// Leaves the current friend for one of another item, from that task on: what a choice in the item's menu would do.
Step jump(Name name, const char* item, const char* record, const char* from);

// The hero goes to another room, and arrives at the mark.
Step goTo(Name name, const char* scene, const char* arrival = "");
Step goBack(Name name);  // to the previous room
Step showOnMap(Name name, const char* scene);
Step crossOut(Name name, const char* scene);  // on the map: the monster of this room is gone

// The player controls this character from now on.
Step becomeHero(Name name, const char* movie);
Step face(Name name, Side side);
Step lookAt(Name name, const char* item);     // turns towards it
Step heroLooks(Name name, const char* face);  // until something changes his face again
// Walks to the thing that was tapped, to another thing, or to a mark of the room.
Step walk(Name name);
Step walkToThing(Name name, const char* item);
Step walkTo(Name name, const char* mark);
// Walks up to a character, to the distance of this mark in it; then the two look at each other.
Step walkUpTo(Name name, const char* movie, const char* mark = "mcTarget");
// Moves this character to that room. The hero changes rooms with goTo().
Step moveCharacter(Name name, const char* movie, const char* scene);

// Things are items of any room; "CURRENT_CHARACTER" is the hero.
Step show(Name name, const char* item);
Step hide(Name name, const char* item);
Step pose(Name name, const char* item, const char* label);
Step play(Name name, const char* item, const char* label);  // done at the end of the animation
Step put(Name name, const char* item, const char* mark);    // moves it there at once
Step slide(Name name, const char* item, const char* mark, int frames);
Step fadeOut(Name name, const char* item, int frames);
Step fadeIn(Name name, const char* item, int frames);
Step bringForward(Name name, const char* item);                 // once; characters that move are sorted again
Step keepInFront(Name name, const char* item, bool on = true);  // in front of all others, wherever they stand
Step keepBehind(Name name, const char* item, bool on = true);
Step freeFloor(Name name, const char* item);   // characters may walk where it stands
Step blockFloor(Name name, const char* item);  // and may not any more
Step ignoreTaps(Name name, const char* item);  // from now on; items can still be used on it
Step answerTaps(Name name, const char* item);  // again
Step describe(Name name, const char* item, const Text& text);
Step changeLook(Name name, const char* item, const char* label);  // also in the bar

// Clips that are not items: by their path in the room, or by their full path from "Main.Root." on.
Step showClip(Name name, const char* movie);
Step hideClip(Name name, const char* movie);
Step poseClip(Name name, const char* movie, const char* label);
Step playClip(Name name, const char* movie, const char* label);
Step stopClip(Name name, const char* movie);
Step call(Name name, const char* function);  // of a drawing that has code of its own

// Zooms until this clip of the room fills the stage, at once or over so many frames; and back again.
Step zoomTo(Name name, const char* frame, int frames = 0);
Step zoomBack(Name name, int frames = 0);

// What the hero carries. He can hold a thing up before he takes it, in a pose that has a hand for it.
Step holdUp(Name name, const char* item);
Step take(Name name, const char* item);  // a thing that he had before returns to its old place in the bar
Step lose(Name name, const char* item);
// Asks what to do with it: .option(Eat, "EAT").option(Take, "DRAG_ACTION"), which takes it in hand. Up to four lines.
Step menu(Name name);
Step takeInHand(Name name);  // the thing that was tapped in the bar, without a menu
Step showInventory(Name name);
Step hideInventory(Name name);

// allowOnly(): the player can only tap these things of the room and use these carried ones (joined by ";", or "ANY").
// allowAll(): he can do everything again.
Step allowOnly(Name name, const char* things = "", const char* carried = "");
Step allowAll(Name name);

// Flags record what has happened, variables hold values: <VARIABLE> in a name or text stands for its value.
Step setFlag(Name name, const char* flag);
Step clearFlag(Name name, const char* flag);
Step setVariable(Name name, const char* variable, Value value);

// The hero speaks, or another character: .by("HIS_ITEM"). Between two lines there is a short pause.
Step say(Name name, const Text& text);
Step converse(Name name, const char* firstLine);

Step sound(Name name, const char* sound);
Step stopSound(Name name, const char* sound);
Step music(Name name, const char* sound);  // of this room from now on
Step musicAgain(Name name);                // after something has silenced it

Step showHintButton(Name name);
Step skipHintsBefore(Name name, const char* hint);  // for a new game that begins in a later room

// Everything else: the kind of task, its action and its value.
Step task(Name name, const char* type, const char* action = "", Value value = "");

// --- conversations

// One step of a conversation.
class Spoken {
public:
    explicit Spoken(Block block) : block(std::move(block)) {}

    Spoken& then(const char* next);  // the next step; without it, the last choice comes back
    // An option, offered while the condition holds: "HAVE@FLAG;DONTHAVE@OTHER".
    Spoken& option(const Text& text, const char* next, const char* condition = "");
    // One more option, which ends the talk. It is offered once all the others have been heard.
    Spoken& leave(const Text& text);
    // For an option that leads nowhere (next ""): what the hero says about it. Several answers take turns.
    Spoken& answer(const Text& text);
    // As for say(). meanwhile() and afterwards() start a task of the friend that holds the conversation, written with
    // named().
    Spoken& looks(const char* face, const char* then = "Normal");
    Spoken& poses(const char* label, const char* then = "Normal");
    Spoken& heroLooks(const char* face, const char* then = "Normal");
    Spoken& meanwhile(const char* task) { return with(&Block::TaskAtStart, task); }
    Spoken& afterwards(const char* task) { return with(&Block::TaskAtEnd, task); }
    Spoken& aside(int right, int down) { return with(&Block::DeltaX, right).with(&Block::DeltaY, down); }
    Spoken& wider(int by) { return with(&Block::ExtraWidth, by); }

    Spoken& sets(const char* flag);                      // once it has been said
    Spoken& unless(const char* flag, const char* next);  // if the flag is set, `next` comes instead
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

// Their names must differ from those in all other rooms.
Spoken line(Name name, const char* speaker, const Text& text);
Spoken choice(Name name);        // .option(...); three show at a time
Spoken repeatChoice(Name name);  // the hero says what was just chosen

// --- the room

// A thing of the room.
class Thing {
public:
    explicit Thing(Item* item) : item(item) {}

    Script onTap();
    Script onTapInBar();                // without this, a tap there takes the thing in hand
    Script onUse(const char* carried);  // "ANY" for whatever else is used on it
    // Ignores taps until answerTaps(). Items can still be used on it.
    Thing& ignoresTaps();
    // For a thing without a use: the hero looks at it, and says what he thinks of it.
    Thing& remark(const Text& text, std::source_location where = std::source_location::current());
    // The hero walks there, reaches for the thing in this pose, holds it up, and turns to the player.
    Thing& pickUp(const Name& reach, const char* label, Side side, const Text& description);
    // The same, with other tasks. They start when he has the thing in his hand; but those that hide something start
    // as he grasps it.
    template <std::convertible_to<Step>... Steps>
    Script pickUp(const Name& reach, const char* label, Side side, const Steps&... steps) {
        return pickUpAnd(reach, label, side, {steps...});
    }
    // Shows this clip of the thing only while the flag is set.
    Thing& showsPart(const Name& path, const std::string& flag);
    // Sizes a character by these clips instead of the lines of the room. They are joined by ";", the nearest first;
    // between two of them its size changes evenly.
    Thing& sizedBy(const char* marks);
    Thing& description(const Text& text);
    // The character speaks aloud in conversations that ask for it: converse(...).with(&Conversing::UseVoices, true). Each
    // recorded line belongs to the line() of the same name.
    Thing& voice(const VoiceClips& clips, const std::vector<Dialog>& lines);
    template <class Field>
    Thing& with(Field Item::*field, std::type_identity_t<Field> value) {
        if (item) item->*field = std::move(value);
        return *this;
    }

private:
    Script pickUpAnd(const Name& reach, const char* label, Side side, std::initializer_list<Step> steps);

    Item* item;  // null if the game has been halted
};

class RoomScript {
public:
    explicit RoomScript(Engine& engine);

    // What happens when a new game begins here, instead of in the street.
    Script newGame();
    // Tasks that others start by this name, with queue() or startBeside().
    Script queued(const char* name);
    // Once the flag ACTIVA_TIMER_GHOST is set, the flag DESACTIVA_TIMER_GHOST must be set within so many seconds,
    // wherever the hero is. Otherwise everything that runs is stopped, and DELAY_ATRAPA_GHOST starts.
    void chase(const std::string& ghost, int seconds);
    // The hero walks to where the player taps the floor. Call this before adding the things in the room.
    void floor();
    // A tap on the hero does nothing.
    Thing hero(std::source_location where = std::source_location::current());
    Thing thing(const Name& name, const std::string& movie);
    // The arrow at that side: "DERECHA", "IZQUIERDA", "ARRIBA" or "ABAJO". The hero walks there; then these tasks
    // start.
    template <std::convertible_to<Step>... Steps>
    Script exit(const Name& side, const Steps&... steps) {
        return walkOut(side).after("CAMINAR", steps...);
    }

    // These items keep their drawing order, the frontmost first, whichever character walks between them.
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
