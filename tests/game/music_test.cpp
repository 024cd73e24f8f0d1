#include "shell/music.h"

#include "game.h"
#include "save/settings.h"

namespace {
struct MusicTest : testing::Test {
    MusicTest() { cell.StartScene(true); }
    LoadedGame game{wendral("CUARTO_INICIO")};
    Music& music = game.engine.music;
    Scene& cell = *game.engine.world.curScene;

    ChannelRef playing() const { return music.SceneMusicChannel; }
};
}  // namespace

TEST_F(MusicTest, GoesOnFromRoomToRoom) {
    ChannelRef before = playing();
    ASSERT_TRUE(before && before->playing());
    game.engine.world.GetScene("CUARTO_CALLE")->StartScene(true);
    EXPECT_EQ(playing(), before) << "the street has the same music";
    game.engine.world.GetScene("CUARTO_NOTAS")->StartScene(true);
    EXPECT_EQ(playing(), before) << "the notes have none";

    cell.PlayMusic("ravida_music_new", true);
    EXPECT_FALSE(before->playing());
    EXPECT_EQ(cell.AmbientalSound, "ravida_music_new");
}

TEST_F(MusicTest, StaysOffOnceStoppedUntilForced) {
    cell.StopSceneMusic();
    cell.PlayMusic();
    EXPECT_FALSE(playing());
    cell.PlayMusic("", false, true);
    EXPECT_TRUE(playing());
}

TEST_F(MusicTest, IsRememberedWhileSwitchedOff) {
    game.engine.settings.MusicEnabled = false;
    cell.PlayMusic("ravida_music_new");
    EXPECT_FALSE(playing());
    EXPECT_TRUE(music.PlayingSceneMusic);
    EXPECT_EQ(music.PrevAmbSound, "ravida_music_new");
}
