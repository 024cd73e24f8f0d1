#pragma once

#include <iosfwd>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "rooms/rooms.h"
#include "stage/clip.h"

struct Item;

// Plays the game from a text with one step a line: the real game without a window, with its own pointer,
// clock and frame loop. The same text always gives the same game. For tests, and for people who write rooms.
//
//     new game                                     # through the title, to the first frame of play
//     until text "Where am I?" within 900
//     expect scene CUARTO_INICIO
//     shot cell.png
//
// The top of player.cpp explains how to write one; the conditions are in conditions.cpp.
class Player {
public:
    using GameFrom = Engine::Setup (*)(std::string startScene);
    explicit Player(std::ostream& out, GameFrom played = wendral);
    ~Player();

    // Plays until a step fails, then prints its line, the reason and the state of the game. A text with a
    // mistake isn't played at all. `name` of the text is printed before the line number.
    bool play(std::string_view text, std::string_view name);

    // Every so many frames the game is saved and a new one loads it, which must make no difference.
    int reloadEvery = 0;
    bool publishers = false;  // plays the edition of the publisher

private:
    using Words = std::span<const std::string>;
    using Failure = std::string;  // what was wrong; "" if nothing was

    // --- steps; each gets the words after its first one
    Failure seed(Words);
    Failure language(Words);
    Failure size(Words);
    Failure newGame(Words);
    Failure assume(Words);
    Failure wait(Words);
    Failure until(Words);
    Failure expect(Words);
    Failure tap(Words);
    Failure press(Words);
    Failure use(Words);
    Failure draw(Words);
    Failure choose(Words);
    Failure hold(Words);
    Failure type(Words);
    Failure fidget(Words);
    Failure fight(Words);
    Failure skip(Words);
    Failure shot(Words);
    Failure state(Words);
    Failure save(Words);
    Failure load(Words);
    Failure quit(Words);

    struct StepWord {
        std::string_view word, form;
        size_t fewest, most;  // words after it
        Failure (Player::*run)(Words);
        bool needsGame = true;  // starts the program if it isn't running yet
    };
    static const StepWord stepWords[];
    struct Step {
        int line;
        std::vector<std::string> words;
        const StepWord* word;
    };
    static Failure check(Step& step);

    // --- the game
    void open(const std::string& startScene);  // as far as its title
    bool inPlay() const;
    Failure toPlay();  // from the title on
    Failure checkFloor() const;
    bool halted() const;
    std::string lastLogLines() const;
    Failure run(int frames);
    Failure reloadIfDue();
    Failure pressInMenu(const std::string& button);
    Failure pressClip(const std::string& name);
    Failure tapItem(const std::string& name);
    Failure tapBoxOf(const Item& item);
    Failure takeInHand(const std::string& name);
    Failure putBack();
    Failure tapAt(Point point);

    std::ostream& out;
    const GameFrom played;
    struct Game;
    std::unique_ptr<Game> game;
    int framesSinceLoad = 0;
    std::string beginsIn;  // scene; "": where a new game begins
    int chosenSeed = 1;
    std::string chosenLanguage = "en";
    int pictureWidth = 800, pictureHeight = 500;
};
