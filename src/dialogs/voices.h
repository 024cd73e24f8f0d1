#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "dialogs/gesture.h"
#include "engine/list.h"
#include "stage/sound.h"

class Engine;
class SavedFields;
struct Item;
struct Task;

// A recorded line: the sound of that name.
struct Dialog {
    std::string ID;
    // Milliseconds. The mouth moves up to the first mark, is shut up to the second, moves up to the third ...
    std::vector<double> LipMarks;
    bool Expression = true;  // the arms move meanwhile
};

// Clips that move by themselves, as paths from the character's clip: the eyes always, the others while it
// speaks. Mouths need no path; see Heads.
struct VoiceClips {
    std::string eyes, rightArm, leftArm, extra;
};

// Plays the recorded lines of one character or item, and moves it.
struct Voice {
    Voice(Item& item, VoiceClips clips, std::vector<Dialog> lines);

    // False if it can't be heard. `task` is finished `endDelay` frames after the end of the line.
    bool PlayDialog(std::string_view line, int endDelay = 0, ::Task* task = nullptr);
    void AbortDialog();  // in the middle of a line
    bool speaks() const { return !CurDialog.empty(); }
    bool opensMouth() const;  // now

    void Process();  // once a frame
    void Pause();
    void Resume();

    Item& item;
    const VoiceClips Clips;
    const std::vector<Dialog> Dialogs;
    int Index = 0;  // in the list of all voices

    // --- the line that it says
    std::string CurDialog;
    bool PlayingSound = false;  // otherwise it is over, and the end delay runs
    ChannelRef Channel;         // null while paused
    double SoundPosition = 0;
    int StallFrames = 0;
    int EndDelay = 0, CurEndDelay = 0;
    ::Task* Task = nullptr;

    // --- what moves
    Gesture Eyes{10, 70}, RightArm{20, 80}, LeftArm{25, 70}, Extra{40, 40};
    int ArmMoves = 0;        // since the line began, or since both moved together
    bool ArmsWait = false;   // for each other
    int ArmsRestFrames = 0;  // of both

private:
    const Dialog* FindDialog(std::string_view line) const;
    void play(double from);
    void endSound();
    void endLine();
    bool move(Gesture& part, const std::string& path);  // true if it has just come to rest
    void moveArms();
};

void savedFields(Voice& voice, SavedFields& visit);

// All characters and items that speak aloud.
class Voices {
public:
    explicit Voices(Engine& game) : engine(game) {}

    Voice& CreateVoice(Item& item, VoiceClips clips, std::vector<Dialog> lines);
    Voice* PlayDialog(const Item* speaker, std::string_view line);  // null if it can't be heard
    void Process();
    void Pause();
    void Resume();
    std::string Ids() const;  // NAME|NAME|

    Engine& engine;
    Records<Voice> all;
};
