#pragma once

#include <optional>
#include <source_location>
#include <string>
#include <string_view>
#include <vector>

#include "engine/list.h"
#include "stage/clip.h"
#include "tasks/acting.h"

class Engine;
class SavedFields;
struct Item;
struct Conversing;
struct Voice;

// One thing that the player can say.
struct DialogOption {
    List<std::string> Messages;  // one per language
    std::string NextBlock;
    bool OnceOnly = false, Used = false;         // Used: has been chosen
    std::string Condition;                       // flags under which it is offered
    std::string Flag;                            // set when it is chosen
    bool Close = false;                          // ends the conversation
    bool WhenAllHeard = false;                   // offered once all other options on offer have been answered
    std::string EndRedirect, EndRedirectTarget;  // where it leads instead; see EvalRedirect

    // For an option that leads nowhere: the hero's answers, in turn, each in all languages.
    List<List<std::string>> Answers;
    int CurAnswer = 0;

    bool isSpent() const { return OnceOnly && Used; }
};

// One step of a conversation: a line that is spoken ("B"), a choice ("O"), or the end without a word ("A").
struct Block : Acting {
    int Index = 0;
    std::string Name;
    std::source_location at;  // where the room script creates it
    std::string Speaker;      // "MAIN" for the player's character, else an item or a clip of the room
    std::string BlockKind = "B";
    std::optional<std::string> NextBlock;  // unset: back to the last choice
    List<std::string> Messages;            // one per language; none: repeats the choice just made
    List<DialogOption> Options;

    // --- what it does
    // Where the conversation goes instead of this block, and instead of the next one; see EvalRedirect.
    std::string StartRedirect, StartRedirectTarget, EndRedirect, EndRedirectTarget;
    std::string Flag, TaskAtStart, TaskAtEnd;
    std::string VoiceID;  // name of its recorded line; "": the name of the block
    bool Close = false;
    bool LockDialogsAtStart = false, UnlockDialogsAtEnd = false, CancelStopsFriend = false;

    // --- its balloon
    std::string PopUpPosition, SpeakerLetter, PanelSide = "NONE";
    double FontSize = 0, ExtraWidth = 0, DeltaX = 0, DeltaY = 0;
    std::optional<bool> AdjustPanelPosition;
    bool AdjustPanelWidth = true, UsePanelClip = true, Skippable = true, NeverSkip = false;

    // --- its time in frames: before the line, while it shows, and after it
    int InitialDelay = 0, TalkDelay = 0, AditionalDelay = 5;
    int curInitialDelay = 0, curTalkDelay = 0, curAditionalDelay = 0;

    // --- run state
    bool Used = false;
    bool EmptyMessage = false;    // the line is what the player has chosen
    bool OptionsShowed = false;   // of a choice
    std::string MessageSelected;  // text of the option chosen last
    ::Voice* Voice = nullptr;     // says it aloud

    void restart() { curInitialDelay = curTalkDelay = curAditionalDelay = 0; }
};

void savedFields(Block& block, SavedFields& visit);

// Conversations. Room scripts create the blocks; a DIALOG task names the first one and ends with the
// conversation. Only one runs at a time: starting another one ends it.
class BlockAdmin {
public:
    explicit BlockAdmin(Engine& game) : engine(game) {}

    Block* AddBlock(Block block);  // halts the game if there is one of that name
    Block* FindBlock(std::string_view name);

    // --- a conversation from its start to its end (conversation.cpp)
    void StartDialog(Conversing& task);
    void TickDialogTimer();  // each frame, before the tasks
    bool Perform();          // and after them; false: it leads to a block that doesn't exist
    bool AbortDialog();      // from outside; true if its friend is to end as well
    void SkipLine();         // the player has read it
    void EndDialog();        // called when its task has been finished
    void SetDialogsLocked(bool locked);
    Item* Speaker() const;  // of the line that is shown now, unless it is said aloud
    void GoOnAfterLoad();

    // --- the window with the choices (choices.cpp)
    void SetupDialogOptions();
    void ShowOptions();  // of the current block
    void HideOptions();
    void ClickDialogOption(Clip button);
    void ChooseDialogOption(int number);

    Engine& engine;
    Clip DialogWindow;
    Records<Block> Blocks;
    std::string BlockIds = "|";

    std::string BlockName;      // name of the block to perform; "": no conversation
    Block* curBlock = nullptr;  // that block; still the old one until the next frame
    Block* LastOptionBlock = nullptr;
    bool Started = false;      // its first block has been reached
    bool swNextBlock = false;  // another block is to begin
    enum : int { BeforeLine, DuringLine, AfterLine };
    int DialogTimerCurrentType = BeforeLine;
    bool DialogWindowVisible = false, DialogsLocked = false;
    Clip MainMovie;  // the clip of the player's character

private:
    std::vector<int> offered(const Block& choice);
    void perform(Block& block);
    void startLine();
    void endLine();
    void leaveLine();
    void SayNextAnswer(DialogOption& option);
    void endAnswer();
    void showBalloon(const Item* speaker, const std::string& text);
    void translateChoice(Block& choice);
    void GoNextBlock(const std::string& name);
    std::string blockAfter(const Block& line) const;
    std::string EvalRedirect(const std::string& redirect, const std::string& target) const;
    const std::string& textOf(const Block& line) const;
    void ComputeTalkDelay(Block& line);
    Item* leader() const;
    Item* speakerOf(const Block& line) const;
};

void savedFields(BlockAdmin& admin, SavedFields& visit);
