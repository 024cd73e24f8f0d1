/*
 * Checks when the music of rooms and of the title starts, goes on and stops. The tests compare
 * channels: the same channel means that a piece went on without a new start, and an empty one that
 * nothing plays. What should play is remembered apart from the channel, so that music can return
 * after a pause or when it is switched on again. The master volume is separate from both.
 */
#include "world/music.h"

#include "engine/settings.h"
#include "game.h"
#include "rooms/script.h"

namespace {
struct MusicTest : testing::Test {
    MusicTest() { game.stage.run(1); }  // into play
    // Has to stay before the two references below, which are bound to parts of it. The
    // constructor's body runs after all three exist.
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
    // A room that isn't the current one must have no power over the music.
    game.engine.world.GetScene("CUARTO_CALLE")->StopSceneMusic();
    EXPECT_TRUE(playing()) << "only the current room can stop it";
    cell.StopSceneMusic();
    cell.PlayMusic();
    EXPECT_FALSE(playing());
    // The last argument forces the start; the plain call above respects that the room was
    // silenced.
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

TEST_F(MusicTest, SoundsOfPlacesPlayWithoutIt) {
    game.engine.settings.MusicEnabled = false;
    // Marks this piece as the sound of a place, which the music switch doesn't govern. The other
    // piece, unmarked, falls silent at the end of the test.
    RoomScript(game.engine).soundOfPlace("ravida_music_new");
    cell.PlayMusic("ravida_music_new");
    EXPECT_TRUE(playing());
    music.StopMusic();
    music.StartMusic();
    EXPECT_TRUE(playing()) << "after a pause";
    cell.PlayMusic("fondo_celda");
    EXPECT_FALSE(playing());
}

TEST_F(MusicTest, FollowsTheSwitchAroundPauses) {
    // The switch is changed between stopping and starting, as happens when a player does it during
    // a pause.
    const auto pause = [&](bool musicOn) {
        music.StopMusic();
        game.engine.settings.MusicEnabled = musicOn;
        music.StartMusic();
    };
    const ChannelRef before = playing();
    pause(false);
    EXPECT_FALSE(playing());
    EXPECT_FALSE(before->playing());
    pause(true);
    const ChannelRef after = playing();
    ASSERT_TRUE(after);
    // Starting while the music already plays must keep the channel, or the piece would begin again
    // or sound twice.
    music.StartMusic();
    EXPECT_EQ(playing(), after);
    // The room is silenced on purpose here, so the next pause must not bring its music back
    // although the switch is on.
    cell.StopSceneMusic();
    pause(true);
    EXPECT_FALSE(playing()) << "a silent room stays silent";
}

TEST_F(MusicTest, StopsAndRestartsWithTheSoundButton) {
    const Sounds& sounds = game.stage.sounds();
    music.ToggleAudio();
    EXPECT_EQ(sounds.masterVolume(), 0);
    EXPECT_FALSE(playing());
    music.ToggleAudio();
    EXPECT_EQ(sounds.masterVolume(), 1);
    EXPECT_TRUE(playing());
    // Once the engine has stopped, the button still mutes but leaves the channel alone.
    game.engine.stop();
    music.ToggleAudio();
    EXPECT_EQ(sounds.masterVolume(), 0);
    EXPECT_TRUE(playing()) << "after the end only the volume changes";
}

TEST(TitleMusic, PlaysUntilTheFirstRoomHasItsOwn) {
    Game game;
    Music& music = game.engine.music;
    game.engine.document.DefaultMusicOn = false;
    game.toTitle();
    EXPECT_FALSE(music.TitleMusicChannel);
    game.engine.settings.MusicEnabled = true;
    music.StartMusic();
    const ChannelRef title = music.TitleMusicChannel;
    ASSERT_TRUE(title) << "switched on in the menu over the title";

    game.play();
    // The title's channel outlasts the start of play and gives way only in the first frame, when
    // the room's own music begins.
    EXPECT_EQ(music.TitleMusicChannel, title);
    EXPECT_TRUE(title->playing()) << "while the world is built";
    game.stage.run(1);
    EXPECT_FALSE(title->playing());
    EXPECT_TRUE(music.SceneMusicChannel);
}
