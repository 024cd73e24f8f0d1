/*
 * Adds and finds the blocks of conversations, and names the fields that saved games keep of each
 * block and of the conversation under way. Blocks are found by name, so AddBlock has to keep names
 * unique: FindBlock returns the first match.
 */
#include "dialogs/block_admin.h"

#include "dialogs/voices.h"
#include "engine/engine.h"
#include "engine/saved_fields.h"
#include "engine/words.h"

Block* BlockAdmin::AddBlock(Block block) {
    if (const Block* first = FindBlock(block.Name)) {
        engine.HaltEngine(PlaceOf(block.at) + ": the line " + block.Name + " needs another name, because " +
                          PlaceOf(first->at) + " uses this one");
        return nullptr;
    }
    Block* added = Blocks.add(std::make_unique<Block>(std::move(block)));
    // Read after the block has been added, so the first one has Index 1. That leaves 0 free to
    // mean no current block in curBlockIndex below.
    added->Index = Blocks.count();
    // Starting from "|", the names ONE and TWO give "|ONE|TWO|", with a bar on either side of each
    // name.
    BlockIds += added->Name + "|";
    return added;
}

Block* BlockAdmin::FindBlock(std::string_view name) {
    for (Block* block : Blocks)
        if (block->Name == name) return block;
    return nullptr;
}

void savedFields(Block& block, SavedFields& visit) {
    visit("TalkDelay", block.TalkDelay);
    visit("OptionsShowed", block.OptionsShowed);
    visit("AditionalDelay", block.AditionalDelay);
    visit("InitialDelay", block.InitialDelay);
    visit("curInitialDelay", block.curInitialDelay);
    visit("EmptyMessage", block.EmptyMessage);
    visit("MessageSelected", block.MessageSelected);
    visit("curAditionalDelay", block.curAditionalDelay);
    visit("curTalkDelay", block.curTalkDelay);
    visit("Used", block.Used);
    visit("Voice", block.Voice);
    // Of the options, only the Used marks are visited, not their texts or targets.
    visit.ofEach("OptionsUsed", block.Options, &DialogOption::Used);
}

void savedFields(BlockAdmin& admin, SavedFields& visit) {
    visit("DialogTimerCurrentType", admin.DialogTimerCurrentType);
    visit("Started", admin.Started);
    visit("swNextBlock", admin.swNextBlock);
    visit("DialogWindowVisible", admin.DialogWindowVisible);
    visit("MainMovie", admin.MainMovie);
    visit("LastOptionBlock", admin.LastOptionBlock);
    visit.constant("prevBlock", 0);
    visit.constant("OptionFrame1", 3);
    visit.constant("OptionFrame2", 4);
    visit.constant("State", "D");
    visit("BlockName", admin.BlockName);
    visit.constant("curBlockIndex", admin.curBlock ? admin.curBlock->Index : 0);
    visit("curBlock", admin.curBlock);
}
