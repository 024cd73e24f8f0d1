"""The game's music: one tune, the villain's waltz, in five versions. Each song has the name of its file.

The tune has a recognisable wrong note, a D sharp that slips back to E. MOCKING is the puppet's reply to it.
"""

import sys

from band import CHORDS, Song, draught, drips

TUNE = """
    A4 C5 E5 | F5:1.5 E5:.5 D#5 | E5:2 -   | -:3     |
    D5 F5 A5 | Bb5:1.5 A5:.5 G#5 | A5 E5 C5 | B4:2 -  |
    A4 C5 E5 | F5:1.5 E5:.5 D#5 | E5 G5 B5 | C6:2 A5 |
    F5 D5 Bb4 | E5 C5 A4 | G#4 Bb4 B4 | A4:2 - |"""
TUNE_CHORDS = "Am G#o Am/G F#o  Dm C#o Am/C E7/B  Am G#o Em/G F  Bb/D Am/E E7 Am"  # the bass moves down step by step
MIDDLE = """
    A3+C4:3 | G#3+B3:3 | A3+C4:3 | A3+C4:3 | A3+D4:3 | C#4+E4:3 | C4+E4:3 | G#3+D4:3 |
    A3+C4:3 | G#3+B3:3 | B3+E4:3 | A3+F4:3 | Bb3+D4:3 | A3+C4:3 | G#3+D4:3 | A3+C4:3 |"""
MOCKING = """
    -:9 | E3 D#3 E3 |
    -:9 | - E3 G#3 |
    -:9 | - A3 C4 |
    -:9 | A3 - E3 |"""

STRUT = """
    C4 - A3 | F3 A3 C4 | Bb3:1.5 A3:.5 G3 | E3:2 - |
    D4 - Bb3 | G3 Bb3 D4 | C#4:1.5 Bb3:.5 A3 | E3:2 - |
    F4 - D4 | A3 D4 F4 | F4:1.5 E4:.5 D4 | F4 D4 B3 |
    C4 A3 E3 | D#4 C4 A3 | E4:2 E4 | F#4 G4 G#4 |"""
STRUT_CHORDS = "F F C7/E C7  Gm Gm A7/E A7  Dm Dm/C Bb Bo  Am/E F7 E7 E2"

SUNNY_TUNE = """
    A4 C#5 E5 | F#5:1.5 E5:.5 D#5 | E5:2 - | -:3 |
    D5 F#5 A5 | B5:1.5 A5:.5 G#5 | A5 E5 C#5 | B4:2 - |
    A4 C#5 E5 | F#5:1.5 E5:.5 D#5 | E5 G#5 B5 | C#6:2 A5 |
    F#5 D5 B4 | E5 C#5 A4 | G#4 Bb4 B4 | A4:2 - |"""
SUNNY_CHORDS = "A E/G# F#m A/E  D E7/D A/C# E  A E/G# E F#m  Bm/D A/E E7 A"
SUNNY_MOCKING = MOCKING.replace("C4", "C#4")

ONE = "C2 - - |"  # the drum


def ravida_music_new():
    """For the title, and wherever Corvask's puppet appears."""
    song = Song("theme", bars=48, beat=60 / 138, loudness=-18)
    # Only the tune and the mocking reply.
    song.waltz(TUNE_CHORDS)
    song.play("clarinet", TUNE)
    song.play("bassoon", MOCKING)
    song.play("celesta", "- D#6 E6", 4)
    song.play("celesta", "A5 C6 E6 | F6:1.5 E6:.5 D#6 | E6:3", 9)
    # The puppet struts.
    song.waltz(STRUT_CHORDS, 17, "tuba", "violins")
    song.play("bassoon", STRUT, 17)
    for bar, bones in ((20, "- E5 G5"), (24, "- C#5 E5"), (28, "- B4 D5"), (31, "- E5 E5")):
        song.play("xylophone", bones, bar)
    song.play("violas", "F#4 G4 G#4", 32)
    # The whole band.
    song.waltz(TUNE_CHORDS, 33, loud=1.1)
    song.play("clarinet", TUNE, 33, loud=1.1)
    song.play("music box", TUNE, 33)
    song.play("bassoon", MOCKING, 33, loud=1.1)
    song.play("cellos", MIDDLE, 33)
    song.play("xylophone", on_two(TUNE_CHORDS), 33, octaves=1, loud=0.8)
    song.play("drum", 16 * ONE, 33)
    return song


def on_two(chords):
    """The highest note of each chord, on the second beat."""
    return "|".join(f"- {CHORDS[chord].split()[-1]} -" if chord in CHORDS else "-:3" for chord in chords.split())


def fondo_celda():
    """For nearly every room. Players hear it for hours, so it lasts five minutes.

    It restarts after each defeat and pause, so the first minute is heard most and has no tune.
    """
    song = Song("cell", bars=144, beat=60 / 84, loudness=-23, echo=0.35)
    song.levels = {
        "clarinet": -6, "bassoon": -6, "vibraphone": -9, "celesta": -4, "ghost": -9, "strings": 2, "bass": -3,
        "flute": -7, "harp": -4, "cellos": -3, "music box": -4, "xylophone": -6,
    }
    song.noises = [drips, draught]
    cell_stairs(song, 1)
    cell_lullaby(song, 17)
    cell_hints(song, 65)
    cell_tiptoe(song, 113)
    return song


def cell_stairs(song, bar):
    """Four descending chords, then near silence."""
    song.play("ghost", "E4:6 | D4:6 | C4:6 | B3:6 | -:6 | E4:3 | D#4:3 | E4:6", bar)
    song.play("harp", "A2 E3 A3 | C4:3 | G2 D3 G3 | B3:3 | F2 C3 F3 | A3:3 | E2 B2 E3 | G#3:3", bar)
    song.play("celesta", "- - E6 | -:6 | - - D#6 | E6:3", bar + 8, loud=0.6)
    song.play("bass", "A2 - - | -:9 | E2 - - | -:6 | - - G#2", bar + 8)
    song.play("cellos", "A2:12 | E3:12", bar + 8)


def cell_hints(song, bar):
    """Calm at first, then the tune once, then fragments of it, each by a different player."""
    song.play("bass", """
        A2:2 E3 | A2 - - | G#2:2 E3 | G#2 - - | G2:2 E3 | G2 - - | F#2:2 C3 | F#2 - - |
        F2:2 C3 | F2 - - | E2:2 B2 | E2 - - | A2:2 C3 | A2 - - | A2 - E3 | G2 - F#2 |
        D3:2 A2 | D3 - - | C#3:2 A2 | C#3 - - | C3:2 A2 | C3 - - | B2:2 G#2 | B2 - - |
        F2:2 C3 | F2 - - | D3:2 A2 | D3 - - | Bb2:2 F3 | Bb2 - - | B2:2 F#3 | E2 - - |
        A2 - - | -:3 | G#2 - - | -:3 | G2 - - | -:3 | F#2 - - | F#2 - - |
        E2 - E2 | F2 - E2 | E2 - E2 | D#2 - E2 | E2 F2 F#2 | G2 G#2 - | E2 - - | - - G#2 |""", bar)
    song.play("strings", """
        A3+C4:6 | G#3+B3:6 | G3+C4:6 | F#3+C4:6 | -:6 | G#3+B3:6 | A3+C4:6 | A3+C4:6 |
        F3+D4:6 | E3+A3:6 | E3+C4:6 | G#3+D4:6 | -:6 | F3+D4:6 | Bb3+D4:6 | F#3+A3:3 | G#3+B3:3 |
        -:12 | G3+C4:6 | F#3+C4:6 | -:18 | G#3+B3:6 |""", bar)
    song.play("clarinet", "A3 C4 E4 | F4:1.5 E4:.5 D#4 | E4:3", bar + 4)
    song.play("vibraphone", "- D#5 E5", bar + 7, loud=0.8)
    song.play("celesta", "A5:3 | - - G#5 | -:6 | E5 - D#5 | E5:3", bar + 8, loud=0.7)
    song.play("bassoon", "D3 F3 A3 | Bb3:1.5 A3:.5 G#3 | A3:3", bar + 16)
    song.play("violins", "- A4 - | - G#4 - | - E4 D4 | B3 - -", bar + 20)
    song.play("vibraphone", "C5:3 | - A4 F4 | D5:3 | - Bb4 F4 | F5:3 | E5 D5:2 | D#5:3 | E5:3", bar + 24, loud=0.8)
    song.play("ghost", "E4:6 | F4:6 | E4:3 | D#4:3 | E4:6", bar + 32)
    song.play("celesta", "- - E6 | -:9 | - C6 - | -:6 | - D#6 E6", bar + 33, loud=0.6)
    song.play("violas", "- B3 - | - C4 - | - D4 - | - C4 - | B3 C4 C#4 | D4 D#4 - | E4 - -", bar + 40)  # on tiptoe
    song.play("clarinet", "- E3 D#3 | E3:3", bar + 46)


def cell_lullaby(song, bar):
    """Near silence, then a lullaby, then a cheerful passage."""
    song.play("bass", "A2:3 | -:6 | A2 - - | D3:3 | -:6 | D3 - A2", bar)
    song.play("harp", "A2 E3 B3 | -:9 | D3 A3 E4", bar, loud=0.7)
    song.play("cellos", "A2:12 | D3:12", bar)
    song.play("vibraphone", "-:6 | E5:3 | D#5:3 | E5:3 | -:3 | G#5:3 | A5:3", bar, loud=0.7)

    song.play("flute", """
        F5:2 E5 | D5:3 | A5:2 G5 | F5:3 | Bb5:2 A5 | G5:2 F5 | E5:2 G5 | C#5:3 |
        F5:2 E5 | D5:2 A5 | D6:2 C6 | Bb5:3 | A5:2 G5 | F5:2 E5 | D5:2 C#5 | D5:3 |""", bar + 8)
    song.play("harp", """
        D3 A3 D4 | Bb2 F3 D4 | F2 C4 A4 | F2 A3 C4 | G2 D4 G4 | Bb2 D4 G4 | A2 E4 G4 | A2 C#4 E4 |
        D3 A3 D4 | C3 A3 D4 | Bb2 F3 D4 | G2 D4 G4 | A2 F4 D4 | A2 D4 A4 | A2 E4 G4 | D3 A3 D4 |""", bar + 8)

    # The bassoon plays most of the tune.
    song.play("bassoon", "D3 F3 A3 | Bb3:1.5 A3:.5 G#3 | -:6 | - - G#3 | -:3 | - G#3 G#3 | A3:3", bar + 24)
    song.play("bass", "D3:2 A2 | C#3 - - | -:15 | A2 - -", bar + 24)

    song.play("clarinet", """
        F4 A4 C5 | D5:1.5 C5:.5 B4 | C5:3 | -:3 | Bb4 D5 F5 | G5:1.5 F5:.5 E5 | F5 C5 A4 | G4:3 |
        F4 A4 C5 | D5:1.5 C5:.5 B4 | C5:3 | A4:3 | Bb4:2 F4 | B4:2 F4 | G#4:3 | E4:3 |""", bar + 32)
    song.play("harp", """
        F2 C4 F4 | E2 C4 G4 | D3 A3 F4 | C3 A3 F4 | Bb2 F3 D4 | C3 G3 E4 | A2 C4 F4 | C3 E4 Bb4 |
        F2 C4 F4 | E2 C4 G4 | D3 A3 F4 | C3 A3 E4 | Bb2 F3 D4 | B2 F3 D4 | E2 B3 D4 | E2 B3 G#4 |""", bar + 32)
    song.play("strings", "-:36 | F3+D4:6 | G#3+D4:6", bar + 32)


def cell_tiptoe(song, bar):
    """Like footsteps following the player, which stop when he stops. At the end there is only a music box."""
    song.play("bass", """
        A2 - E2 | A2 - - | D3 - A2 | D3 - - | E2 - B2 | E2 - - | A2 - E2 | A2 - - |
        F2 - C3 | F2 - - | E2 - C3 | C3 - - | D3 - A2 | B2 - - | E2 - B2 | -:3 |""", bar)
    song.play("violas", """
        - C4 - | - E4 - | - D4 - | - F4 - | - D4 - | - B3 - | - C4 - | - - - |
        - A3 - | - C4 - | - Bb3 - | - G3 - | - F3 - | - F3 - | - G#3 - | -:3 |""", bar)
    song.play("violins", "-:3 | - - A4 | -:3 | - - A4 | -:3 | - - G#4 | -:3 | - - A4", bar)
    song.play("bassoon", "C4 - A3 | F3 A3 C4 | Bb3:1.5 A3:.5 G3 | E3:2 -", bar + 8)
    song.play("xylophone", "- E5 G5 | -:9 | - - E5", bar + 11, loud=0.7)

    # The second half of the tune, slowly, as if turned by hand.
    song.play("music box", """
        A4:2 C5 | E5:3 | F5:2 E5 | D#5:3 | E5:2 G5 | B5:3 | C6:3 | A5:3 |
        F5:2 D5 | Bb4:3 | E5:2 C5 | A4:3 | G#4:2 Bb4 | B4:3 | A4:3 | -:3 |""", bar + 16)
    song.play("strings", """
        A3+E4:6 | G#3+D4:3 | -:3 | B3+E4:6 | A3+F4:6 |
        Bb3+F4:6 | A3+E4:6 | G#3+D4:6 | A3+C4:6 |""", bar + 16)
    song.play("bass", "A2:6 | G#2:6 | G2:6 | F2:6 | D3:6 | E2:6 | E2:6 | A2:6", bar + 16, loud=0.8)


def intro_shooter():
    """Before the fight: a clock, the descending bass, and the tune sung by a ghost."""
    song = Song("duel", bars=32, beat=0.5, loudness=-19, echo=0.3)
    song.levels = {"celesta": 4, "bassoon": -3}  # the celesta plays the tune, the bassoon mocks it
    for bar, chord in enumerate(2 * TUNE_CHORDS.split(), 1):
        low = CHORDS[chord].split()[0]
        song.play("bass", f"{low} - {low}" if bar % 4 == 0 else f"{low} {low} {low}", bar)
    song.play("clock", 16 * "E5 - A4 | - E5 - |", loud=0.6)
    song.play("ghost", TUNE)
    song.play("celesta", "- D#6 E6", 4)
    song.play("celesta", TUNE, 17)
    song.play("bassoon", MOCKING, 17)
    for bar, notes in enumerate(MIDDLE.replace("|", "").split(), 17):  # gradually louder
        song.play("tremolo", notes, bar, loud=0.7 + 0.02 * bar)
    return song


def loop_action_fight():
    """The fight: the waltz, very fast. The tune keeps moving to another player."""
    song = Song("fight", bars=96, beat=0.2, loudness=-18, echo=0.15)
    song.levels = {"xylophone": 6}  # it plays the tune here
    song.waltz(TUNE_CHORDS, 1)
    song.play("xylophone", TUNE, 1)
    song.waltz(STRUT_CHORDS, 17, "tuba")
    song.play("bassoon", STRUT, 17)
    song.waltz(TUNE_CHORDS, 33)
    song.play("clarinet", TUNE, 33)
    song.play("bassoon", MOCKING, 33)
    song.waltz(TUNE_CHORDS, 49, high=None)
    song.play("bassoon", TUNE, 49, octaves=-1)
    song.waltz(STRUT_CHORDS, 65, "tuba")
    song.play("clarinet", STRUT, 65, octaves=1)
    song.play("xylophone", on_two(STRUT_CHORDS), 65, octaves=1, loud=0.7)
    song.waltz(TUNE_CHORDS, 81, "tuba")
    song.play("xylophone", TUNE, 81)
    song.play("clarinet", TUNE, 81)
    song.play("drum", 96 * ONE)
    return song


def gana_sc():
    """Victory: the same tune in a major key."""
    song = Song("won", bars=32, beat=0.4, loudness=-18)
    song.waltz(SUNNY_CHORDS)
    song.play("clarinet", SUNNY_TUNE)
    song.play("bassoon", SUNNY_MOCKING)
    song.play("celesta", "- - E6 | A6 - -", 4)
    song.waltz(SUNNY_CHORDS, 17, "tuba", "violins")
    song.play("clarinet", SUNNY_TUNE, 17)
    song.play("music box", SUNNY_TUNE, 17)
    song.play("celesta", "- - E6 | A6 - -", 20)
    song.play("drum", 16 * ONE, 17)
    return song


SONGS = {song.__name__: song for song in (ravida_music_new, fondo_celda, intro_shooter, loop_action_fight, gana_sc)}


def asked_for():
    """The songs named on the command line, or all."""
    for name in sys.argv[1:]:
        if name not in SONGS:
            sys.exit(f"no song is called {name}; there are {', '.join(SONGS)}")
    return [SONGS[name] for name in sys.argv[1:] or SONGS]
