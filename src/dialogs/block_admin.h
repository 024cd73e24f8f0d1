#pragma once

#include <optional>
#include <source_location>
#include <string>
#include <string_view>

#include "stage/clip.h"
#include "world/list.h"

class Engine;
class SavedFields;

// One thing that the player can say.
struct DialogOption {
    List<std::string> Messages;  // one a language
    std::string NextBlock;
    bool OnceOnly = false, Used = false;
    std::string Condition;  // flags under which it is offered
    std::string Flag;       // set when it is chosen
    bool Close = false;     // ends the conversation
    std::string EndRedirect, EndRedirectTarget;
    List<std::string> Answers;
    int CurAnswer = 0;
};

// One step of a conversation: a line that is spoken ("B"), or a choice ("O").
struct Block {
    int Index = 0;
    std::string Name;
    std::source_location at;  // where the room script makes it
    std::string Speaker;      // "MAIN" for the figure that is played, else an item
    std::string BlockKind = "B";
    std::optional<std::string> NextBlock;  // unset: back to the last choice
    List<std::string> Messages;            // one a language; none: the choice just made is said
    List<DialogOption> Options;

    // --- faces and poses, when the line starts and when it ends
    std::string MainExpresionStart, MainExpresionEnd, MainPositionStart, MainPositionEnd;
    std::string SpeakerExpresionStart, SpeakerExpresionEnd, SpeakerPositionStart, SpeakerPositionEnd;

    // --- what it does
    std::string StartRedirect, StartRedirectTarget, EndRedirect, EndRedirectTarget;
    std::string Flag, TaskAtStart, TaskAtEnd;
    bool Close = false;
    bool LockDialogsAtStart = false, UnlockDialogsAtEnd = false, CancelStopsFriend = false;

    // --- its balloon
    std::string PopUpPosition, SpeakerLetter, PanelSide = "NONE";
    double FontSize = 0, ExtraWidth = 0, DeltaX = 0, DeltaY = 0;
    std::optional<bool> AdjustPanelPosition;
    bool AdjustPanelWidth = true, UsePanelClip = true, Skippable = true, NeverSkip = false;

    // --- run state
    int TalkDelay = 0, InitialDelay = 0, AditionalDelay = 5;
    int curTalkDelay = 0, curInitialDelay = 0, curAditionalDelay = 0;
    bool OptionsShowed = false, EmptyMessage = false, Used = false;
    std::string MessageSelected;
};

void savedFields(Block& block, SavedFields& visit);

// Conversations.
class BlockAdmin {
public:
    explicit BlockAdmin(Engine& game) : engine(game) {}

    Block* AddBlock(Block block);  // halts the game if there is one of that name
    Block* FindBlock(std::string_view name);
    void SetupDialogOptions();  // hides the window and its lines

    void Perform();  // the work of one frame
    void TickDialogTimer();
    void AbortDialog();
    void ClickDialogOption(Clip option);
    void SetDialogsLocked(bool locked);

    Engine& engine;
    Clip DialogWindow;
    Records<Block> Blocks;
    std::string BlockIds = "|";

    std::string BlockName;  // the step to come; "": no conversation
    int curBlockIndex = 0, prevBlock = 0;
    Block* curBlock = nullptr;
    Block* LastOptionBlock = nullptr;
    bool Started = false, swNextBlock = false;
    int DialogTimerCurrentType = 0;  // 0 before the line, 1 while it shows, 2 after it
    bool DialogWindowVisible = false, DialogsLocked = false;
    Clip MainMovie;  // the figure that leads the conversation
    std::optional<bool> AdjustPanelPosition;
};

void savedFields(BlockAdmin& admin, SavedFields& visit);
