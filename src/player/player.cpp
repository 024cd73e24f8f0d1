#include "player/player.h"

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <ostream>

#include "dialogs/block_admin.h"
#include "engine/document.h"
#include "engine/engine.h"
#include "engine/folders.h"
#include "engine/languages.h"
#include "engine/log.h"
#include "engine/progress.h"
#include "inventory/inventario.h"
#include "player/conditions.h"
#include "player/fidget.h"
#include "player/fight.h"
#include "player/find.h"
#include "player/state.h"
#include "save/saved_games.h"
#include "shell/minigames.h"
#include "shell/pointer.h"
#include "stage/files.h"
#include "task_kinds/scheduler.h"
#include "tasks/kinds.h"
#include "tasks/task_slots.h"
#include "world/friend.h"
#include "world/item.h"
#include "world/variables.h"
#include "world/world.h"

// How to write a play: each line is a step from the table below; the conditions of `until` and `expect` are
// in conditions.cpp. Items, flags and friends have the names that the rooms give them, other clips their own.
//
// A conversation. A choice is given by its number, or by a part of its text.
//     tap ASH
//     until choice within 900
//     choose "Who are you?"
//     until idle within 2000
//
// A carried item. `use` takes it in hand, even if a menu or a comment comes first.
//     assume have OCARINA                          # what other rooms would have brought
//     assume flag CONTO_POKEMON
//     use OCARINA on ASH
//     until idle within 300
//     tap OCARINA                                  # the other lines of its menu
//     choose "Play"
//
// A chase. `idle` holds while the hero may do anything at all, `free` only if he may do everything; an item
// that ignores taps is `untappable`.
//     until visible mcTimer within 900
//     expect idle
//     expect untappable FLECHA_IZQUIERDA_CUARTO_JACK
//     tap FLECHA_DERECHA_CUARTO_JACK               # also while he walks
//     until scene CUARTO_PREVIO_MOUSE within 300
//     until visible mcPerdiste within 1500         # too slow
//     press mcCerrar
//
// The fight with Vude, to its end; without `fight` the hero loses it.
//     tap BOTON_EMPEZAR
//     fight

struct Player::Game {
    Game(Engine::Setup played, int seed, std::string language, bool publishers)
        : stage({.art = artFolder(),
                 .sounds = soundsFolder(),
                 .seed = std::uint64_t(seed),
                 .language = std::move(language)}),
          engine(stage, std::move(played)) {
        engine.document.Morvelte = publishers;
    }

    bool atTitle() { return stage.root().label() == "BeginGame2"; }

    Stage stage;
    Engine engine;
};

const Player::StepWord Player::stepWords[] = {
    // before the game starts
    {"seed", "seed N", 1, 1, &Player::seed, false},
    {"language", "language English", 1, 1, &Player::language, false},
    {"size", "size WIDTH HEIGHT (of pictures)", 2, 2, &Player::size, false},
    {"new", "new game, or: new game in SCENE", 1, 3, &Player::newGame, false},
    // what happened elsewhere
    {"assume", "assume flag NAME, have ITEM, var NAME VALUE, or not", 2, 4, &Player::assume},
    // time
    {"wait", "wait FRAMES", 1, 1, &Player::wait},
    {"until", "until CONDITION within FRAMES", 3, 6, &Player::until},
    // what a player does
    {"tap", "tap ITEM, or: tap X Y", 1, 2, &Player::tap},
    {"press", "press CLIP", 1, 1, &Player::press},
    {"hold", "hold CLIP FRAMES", 2, 2, &Player::hold},
    {"type", "type DIGITS, or: type VARIABLE (on the keypad)", 1, 1, &Player::type},
    {"skip", "skip", 0, 0, &Player::skip},
    {"use", "use ITEM on ITEM", 3, 3, &Player::use},
    {"draw", "draw ITEM to ITEM (out of the bar, in one go)", 3, 3, &Player::draw},
    {"choose", "choose N, or: choose \"part of its text\"", 1, 1, &Player::choose},
    {"fight", "fight", 0, 0, &Player::fight},
    {"fidget", "fidget TAPS (at random, by the seed)", 1, 1, &Player::fidget},
    {"save", "save, or: save FILE (for a test of later versions)", 0, 1, &Player::save},
    {"load", "load (in a new game, as after \"quit\")", 0, 0, &Player::load},
    {"quit", "quit", 0, 0, &Player::quit},
    // what is seen
    {"expect", "expect CONDITION", 1, 4, &Player::expect},
    {"shot", "shot FILE", 1, 1, &Player::shot},
    {"state", "state", 0, 0, &Player::state},
};

Player::Player(std::ostream& told, GameFrom game) : out(told), played(game) {}
Player::~Player() = default;

// --- the text

namespace {

// Words, and texts between quotes. What follows a # is a remark.
std::vector<std::string> wordsOf(std::string_view line) {
    std::vector<std::string> words;
    for (size_t at = 0; (at = line.find_first_not_of(" \t\r", at)) != line.npos && line[at] != '#';) {
        const bool quoted = line[at] == '"';
        const size_t start = at + quoted;
        const size_t end = std::min(line.find_first_of(quoted ? "\"" : " \t\r", start), line.size());
        words.emplace_back(line.substr(start, end - start));
        at = std::min(end + quoted, line.size());
    }
    return words;
}

int numberIn(const std::string& word) { return int(readNumber(word).value_or(0)); }

}  // namespace

Player::Failure Player::check(Step& step) {
    const std::span<const std::string> words = step.words, given = words.subspan(1);
    const auto known = std::ranges::find(stepWords, words[0], &StepWord::word);
    if (known == std::end(stepWords)) return "there is no step \"" + words[0] + "\"";
    step.word = known;
    const std::string form = "this step reads: " + std::string(known->form);
    if (given.size() < known->fewest || given.size() > known->most) return form;
    if (words[0] == "expect" || words[0] == "assume") return Condition::check(given);
    if (words[0] != "until") return "";
    if (given[given.size() - 2] != "within" || numberIn(given.back()) <= 0) return form;
    return Condition::check(given.first(given.size() - 2));
}

bool Player::play(std::string_view text, std::string_view name) {
    const auto fail = [&](const Step& step, const Failure& failure) {
        out << name << ":" << step.line << ":";
        for (const std::string& word : step.words) out << " " << word;
        out << "\n  " << failure << "\n";
        return false;
    };
    std::vector<Step> steps;
    bool readable = true;
    for (int line = 1; !text.empty(); ++line) {
        const size_t end = std::min(text.find('\n'), text.size());
        Step step{line, wordsOf(text.substr(0, end)), nullptr};
        text.remove_prefix(std::min(end + 1, text.size()));
        if (step.words.empty()) continue;
        if (const Failure failure = check(step); !failure.empty()) readable = fail(step, failure);
        steps.push_back(std::move(step));
    }
    if (!readable) return false;

    for (const Step& step : steps) {
        if (!game && step.word->needsGame) open("");
        const Failure failure = (this->*step.word->run)(Words(step.words).subspan(1));
        if (failure.empty()) continue;
        fail(step, failure);
        if (game) out << "\n" << describeState(game->engine) << lastLogLines();
        return false;
    }
    return true;
}

// Rooms often fail because a name doesn't exist, and the log tells which.
std::string Player::lastLogLines() const {
    constexpr size_t shown = 5;
    const std::vector<std::string>& lines = game->engine.log.lines;
    std::string all;
    for (size_t i = lines.size() - std::min(lines.size(), shown); i < lines.size(); ++i)
        all += (all.empty() ? "log         " : "            ") + lines[i] + "\n";
    return all;
}

// --- before the game starts

Player::Failure Player::seed(Words given) {
    if (game) return "the game has begun already";
    chosenSeed = numberIn(given[0]);
    return "";
}

Player::Failure Player::language(Words given) {
    if (game) return "the game has begun already";
    const LanguageRecord* language = Languages::FindLanguage(given[0]);
    if (!language) return "there is no such language; they are called Spanish, English, Aleman ...";
    chosenLanguage = language->Code;
    return "";
}

Player::Failure Player::size(Words given) {
    pictureWidth = numberIn(given[0]);
    pictureHeight = numberIn(given[1]);
    return pictureWidth > 0 && pictureHeight > 0 ? "" : "a picture needs a width and a height";
}

void Player::open(const std::string& startScene) {
    game = nullptr;
    beginsIn = startScene;
    game = std::make_unique<Game>(played(beginsIn), chosenSeed, chosenLanguage, publishers);
    for (int frame = 0; frame < 100 && !game->atTitle(); ++frame) game->stage.run(1);
}

// Presses whatever buttons the title shows on the way.
Player::Failure Player::newGame(Words given) {
    const bool inScene = given.size() == 3 && given[1] == "in";
    if (given[0] != "game" || (given.size() > 1 && !inScene)) return "this step reads: new game in SCENE";
    if (inScene || !game || !game->atTitle()) open(inScene ? given[2] : "");

    const bool saved = isSeen(findClip(game->engine, "btnMainNuevoJuego"));
    for (const char* button :
         {saved ? "btnMainNuevoJuego" : "btnMainJugar", "mcConfirmacionSI", "btnVolverIntro"})
        if (isSeen(findClip(game->engine, button)))
            if (const Failure failure = pressClip(button); !failure.empty()) return failure;

    const Failure failure = toPlay();
    return failure.empty() && inScene ? checkFloor() : failure;
}

// Some rooms are only pictures between others, or over one: a game that begins there can't leave them.
Player::Failure Player::checkFloor() const {
    const Scene& scene = *game->engine.world.curScene;
    const Clip floor = scene.Movie.child("mcWalkRange");
    return floor && floor.stageBounds().right > 0 ? "" : "the hero can't walk in " + scene.Name;
}

bool Player::inPlay() const {
    return game && !game->engine.GameOver && !game->stage.exitCode() &&
           game->engine.progress.GameState == Progress::GameStatePlaying;
}

Player::Failure Player::toPlay() {
    constexpr int longEnough = 1000;
    for (int frame = 0; frame < longEnough; ++frame) {
        if (inPlay()) return "";
        if (const Failure failure = run(1); !failure.empty()) return failure;
    }
    return "the game doesn't begin; the title shows " + game->stage.root().child("mcPresentation").label();
}

Player::Failure Player::assume(Words given) {
    if (!inPlay()) return "the game hasn't begun";
    return Condition(given).bringAbout(game->engine);
}

// --- time

// Halted by an error, not by the end of the story.
bool Player::halted() const {
    return game->engine.GameOver && game->stage.root().section() != game->engine.progress.EndSceneName;
}

// Frames in which the game saves itself don't count: no play can know when that will be.
Player::Failure Player::run(int frames) {
    const Clip saving = game->stage.root().child("mcExit").child("mcSaving");
    const auto saves = [&] { return isSeen(saving) && !game->stage.exitCode(); };
    for (; frames > 0 && !halted(); ++framesSinceLoad) {
        const bool wasSaving = saves();
        game->stage.run(1);
        if (!wasSaving && !saves()) --frames;
    }
    return halted() ? "the game was halted by an error: " + game->engine.log.lines.back() : "";
}

Player::Failure Player::reloadIfDue() {
    if (!reloadEvery || !inPlay() || framesSinceLoad < reloadEvery) return "";
    const bool fights = game->engine.minigames.IsPlayed();
    if (const Failure failure = save({}); !failure.empty()) return failure;
    if (const Failure failure = load({}); !failure.empty()) return failure;
    if (fights) game->stage.key(' ');  // the fight waits for a key
    return "";
}

Player::Failure Player::wait(Words given) {
    for (int frames = numberIn(given[0]); frames > 0; --frames) {
        if (const Failure failure = run(1); !failure.empty()) return failure;
        if (const Failure failure = reloadIfDue(); !failure.empty()) return failure;
    }
    return "";
}

Player::Failure Player::until(Words given) {
    const Condition condition(given.first(given.size() - 2));
    for (int frames = numberIn(given.back()); frames > 0; --frames) {
        if (condition.holds(game->engine)) return "";
        if (const Failure failure = run(1); !failure.empty()) return failure;
        if (const Failure failure = reloadIfDue(); !failure.empty()) return failure;
    }
    return condition.holds(game->engine) ? "" : "this hasn't happened within " + given.back() + " frames";
}

// --- what a player does

// The game gets a tap before the next frame begins. Waits first, so that it isn't taken for a double tap.
Player::Failure Player::tapAt(Point point) {
    Pointer& pointer = game->engine.pointer;
    while (pointer.repeatsWayOut(point) || !pointer.windowHears(game->stage.now(), point))
        if (const Failure failure = run(1); !failure.empty()) return failure;
    game->stage.tap(point.x, point.y);
    return run(1);
}

// A tap without any effect is a mistake in the play. (For one on purpose: tap X Y.)
Player::Failure Player::tapItem(const std::string& name) {
    Engine& engine = game->engine;
    const Friend* main = engine.tasks.curFlowFriend;
    const bool onlyWalks = main && main->TargetItem && main->TargetItem->isFloor();
    if (main && !onlyWalks) return "the player has to wait for " + main->Name + " before he can tap " + name;
    const Item* item = findItem(engine, name);
    if (!item) return "there is no item " + name;
    if (!item->InInventory && !isSeen(item->mc)) return name + " isn't visible";
    if (!answersTaps(engine, *item)) return name + " ignores taps";
    if (const Failure failure = putBack(); !failure.empty()) return failure;
    if (item->InInventory) return tapBoxOf(*item);
    const std::optional<Point> point = freePoint(engine, *item);
    return point ? tapAt(*point) : "something covers " + name;
}

Player::Failure Player::tap(Words given) {
    if (given.size() == 1) return tapItem(given[0]);
    return tapAt({double(numberIn(given[0])), double(numberIn(given[1]))});
}

Player::Failure Player::tapBoxOf(const Item& item) {
    const Inventario& bar = game->engine.inventory;
    if (item.BoxIndex < 0 || !bar.Visible) return item.ID + " is carried, but the bar doesn't show it";
    return tapAt(bar.Boxes.at(item.BoxIndex).clip.child("mcFondo").stageBounds().centre());
}

// An item left in hand would be used on whatever is tapped next.
Player::Failure Player::putBack() {
    const Inventario& bar = game->engine.inventory;
    return bar.keepsInHand() && bar.Dragging ? tapBoxOf(*bar.ItemDragged) : "";
}

// Some items get a comment first, others have a menu with a line for this.
Player::Failure Player::takeInHand(const std::string& name) {
    if (const Failure failure = tapItem(name); !failure.empty()) return failure;
    const TaskSlots& tasks = game->engine.tasks;
    constexpr int longEnough = 1000;
    for (int frame = 0; frame < longEnough && (tasks.curFlowFriend || tasks.FriendToLunch); ++frame) {
        Failure failure;
        if (const OfferingOptions* menu = tasks.MenuInvTask) {
            const auto takes = std::ranges::find(menu->Options, "DRAG_ACTION", &MenuOption::Target);
            if (takes == menu->Options.end()) return "no line of its menu takes " + name + " in hand";
            failure = choose(std::vector{std::to_string(takes - menu->Options.begin() + 1)});
        } else {
            failure = run(1);
        }
        if (!failure.empty()) return failure;
    }
    const Inventario& bar = game->engine.inventory;
    return bar.Dragging && bar.ItemDragged->ID == findItem(game->engine, name)->ID
               ? ""
               : name + " can't be taken in hand";
}

// The target may ignore taps and still accept items.
Player::Failure Player::use(Words given) {
    if (given[1] != "on") return "this step reads: use ITEM on ITEM";
    if (const Failure failure = takeInHand(given[0]); !failure.empty()) return failure;
    const Item* target = findItem(game->engine, given[2]);
    if (!target) return "there is no item " + given[2];
    if (target->InInventory) return tapBoxOf(*target);
    if (!isSeen(target->mc)) return given[2] + " isn't visible";
    const Clip area = target->mc.child("mcDrag");
    return tapAt((area ? area : target->mc).stageBounds().centre());
}

// Works for all items, even if a tap on their box brings a comment or a menu.
Player::Failure Player::draw(Words given) {
    if (given[1] != "to") return "this step reads: draw ITEM to ITEM";
    const Item *thing = findItem(game->engine, given[0]), *target = findItem(game->engine, given[2]);
    if (!thing || thing->BoxIndex < 0) return "the bar doesn't show " + given[0];
    if (!target || !isSeen(target->mc)) return given[2] + " isn't visible";
    const Clip area = target->mc.child("mcDrag"), box = game->engine.inventory.Boxes.at(thing->BoxIndex).clip;
    const Point from = box.stageBounds().centre(), to = (area ? area : target->mc).stageBounds().centre();
    game->stage.press(from.x, from.y);
    if (const Failure failure = run(3); !failure.empty()) return failure;
    game->stage.release(to.x, to.y);
    return run(1);
}

// Chooses what to say, or what to do with a carried item.
Player::Failure Player::choose(Words given) {
    Engine& engine = game->engine;
    const bool talks = engine.DialogManager.DialogWindowVisible;
    const OfferingOptions* menu = engine.tasks.MenuInvTask;
    if (!talks && !menu) return "there is nothing to choose";
    const Clip window = talks ? engine.DialogManager.DialogWindow : menu->mcMenuInv;
    for (int number = 1;; ++number) {
        const Clip line = window.child((talks ? "mcOption" : "mcOpcion") + std::to_string(number));
        if (!isSeen(line)) return "there is no such choice";
        const bool meant = readNumber(given[0])
                               ? numberIn(given[0]) == number
                               : line.child("txtOpcion").text().find(given[0]) != std::string::npos;
        if (!meant) continue;
        return line.alpha() < 1 ? "that can be said only once" : tapAt(line.stageBounds().centre());
    }
}

Player::Failure Player::fidget(Words given) {
    constexpr int together = 50;
    const int taps = numberIn(given[0]);
    for (int done = 0; done < taps; done += together) {
        // A second `fidget` in the same play taps elsewhere.
        const unsigned seed = chosenSeed + game->engine.progress.NewVersion;
        Fidget player(game->engine, seed, [this](int frames) { return run(frames); });
        if (const Failure failure = player.play(std::min(together, taps - done)); !failure.empty())
            return failure;
        if (const Failure failure = reloadIfDue(); !failure.empty()) return failure;
    }
    return "";
}

Player::Failure Player::fight(Words) {
    return fightVude(game->engine, [this](int frames) { return run(frames); });
}

Player::Failure Player::pressClip(const std::string& name) {
    const Clip clip = findClip(game->engine, name);
    if (!clip) return "there is no clip " + name;
    if (!isSeen(clip)) return name + " isn't visible";
    return tapAt(clip.stageBounds().centre());
}

Player::Failure Player::press(Words given) { return pressClip(given[0]); }

Player::Failure Player::hold(Words given) {
    const Clip clip = findClip(game->engine, given[0]);
    if (!isSeen(clip)) return given[0] + " isn't visible";
    const Point point = clip.stageBounds().centre();
    game->stage.press(point.x, point.y);
    const Failure failure = run(numberIn(given[1]));
    game->stage.release(point.x, point.y);
    return failure;
}

// Some codes differ from game to game, and are kept in a variable.
Player::Failure Player::type(Words given) {
    for (const char digit : game->engine.variables.GetVar(given[0]).value_or(given[0]))
        if (const Failure failure = pressClip(std::string("btnNum") + digit); !failure.empty())
            return failure;
    return pressClip("btnAceptarTablero");
}

Player::Failure Player::skip(Words) {
    game->engine.scheduler.SkipIntro();
    return run(1);
}

// --- saved games

// The back key opens the menu without touching anything else.
Player::Failure Player::pressInMenu(const std::string& button) {
    if (!inPlay()) return "the menu opens only during play";
    const Point finger = game->stage.pointer();
    game->stage.key(Stage::escapeKey);
    const Failure failure = pressClip("mcExit." + button);
    game->stage.pointerMoved(finger);
    return failure;
}

Player::Failure Player::save(Words given) {
    if (const Failure failure = pressInMenu("mcSave"); !failure.empty()) return failure;
    constexpr int longEnough = 30;
    for (int frame = 0; frame < longEnough && !inPlay(); ++frame) game->stage.run(1);
    if (!inPlay()) return "the game can't be saved";
    if (given.empty()) return "";
    std::ofstream file(given[0], std::ios::binary);
    file << game->engine.saves.slot.SlotText();
    return file ? "" : "the file can't be written";
}

Player::Failure Player::quit(Words) {
    if (const Failure failure = pressInMenu("mcExit"); !failure.empty()) return failure;
    constexpr int longEnough = 30;
    game->stage.run(longEnough);
    return game->stage.exitCode() == 0 ? "" : "the game doesn't end";
}

// The new game gets the files that the player has saved.
Player::Failure Player::load(Words) {
    auto next = std::make_unique<Game>(played(beginsIn), chosenSeed, chosenLanguage, publishers);
    next->stage.files() = game->stage.files();
    next->stage.pointerMoved(game->stage.pointer());
    game = std::move(next);
    framesSinceLoad = 0;
    while (!game->atTitle()) game->stage.run(1);
    if (!isSeen(findClip(game->engine, "mcTextoBotonContinuarJuego"))) return "there is no saved game";
    if (const Failure failure = pressClip("btnMainJugar"); !failure.empty()) return failure;
    return toPlay();
}

// --- what is seen

Player::Failure Player::expect(Words given) {
    return Condition(given).holds(game->engine) ? "" : "this isn't the case";
}

Player::Failure Player::shot(Words given) {
    const std::filesystem::path file = given[0];
    if (file.has_parent_path()) std::filesystem::create_directories(file.parent_path());
    game->stage.picture(file, pictureWidth, pictureHeight);
    return std::filesystem::exists(file) ? "" : "the picture can't be written";
}

Player::Failure Player::state(Words) {
    out << describeState(game->engine) << "\n";
    return "";
}
