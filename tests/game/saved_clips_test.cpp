/*
 * Saves a one-room game after a script has changed its bag, then loads the files into a second
 * game and checks the label and positions that come back. Both games are built with addBag, so the
 * saved values find the same clips.
 */
#include "save/saved_clips.h"

#include "one_room.h"
#include "save/slot_file.h"

namespace {

constexpr const char* slot = "wendral_guy_corvask/Player1/slot1.txt";

Clip bag(OneRoom& game) { return game.room().child("mcBag"); }

void addBag(RoomScript& room) { OneRoom::add(room, "bag", "mcBag", {100, 350}).child("mcGraph").setX(7); }

}  // namespace

// A clip that changes to another drawing starts afresh, even the parts that were placed with the world.
TEST(SavedClips, KeepTheirPlaceInAClipThatHasChangedItsFrame) {
    OneRoom game("Spanish", addBag);
    bag(game).goTo("Open", Then::stop);
    // The 7 from addBag is gone after goTo. A load that placed the part before changing the frame
    // would therefore end at 0 too.
    EXPECT_EQ(bag(game).child("mcGraph").x(), 0);
    bag(game).child("mcGraph").setX(7);
    game.save();
    OneRoom loaded("Spanish", addBag, &game.stage.files());
    EXPECT_EQ(bag(loaded).label(), "Open");
    EXPECT_EQ(bag(loaded).child("mcGraph").x(), 7);
}

TEST(SavedClips, IgnoreSurplusNumbersInADamagedFile) {
    OneRoom game("Spanish", addBag);
    bag(game).setX(120);
    game.save();
    std::string text = *game.stage.files().read(slot);
    const std::string place = "mcBag@:place_%A_%N_&120";
    const size_t at = text.find(place);
    ASSERT_NE(at, text.npos);
    std::string more;
    for (int i = 0; i < 100; ++i) more += "_#N_&5";
    text.insert(text.find('|', at), more);
    // The last 8 characters are the old checksum. It must go before a new one is computed, or the
    // load would fail for another reason.
    text.resize(text.size() - 8);
    game.stage.files().write(slot, text + SlotFile::checksumOf(text));
    OneRoom loaded("Spanish", addBag, &game.stage.files());
    EXPECT_EQ(bag(loaded).x(), 120);
}
