"""The band: its players, how their parts are written, and how the parts become a seamless loop."""

import random
import re
import struct
import subprocess
import tempfile
from pathlib import Path
from typing import NamedTuple

import numpy as np

FONT = "/usr/share/sounds/sf3/MuseScore_General_Lite.sf3"
RATE = 44100

# ---------------------------------------------------------------- players


class Player(NamedTuple):
    bank: int
    program: int  # in the sound font
    side: float  # from -1, left, to 1, right
    level: float  # loudness relative to the tune, in decibels
    held: float  # the part of a note's length for which it sounds
    echo: float
    cents: int = 0  # corrects an instrument that is out of tune; tuning.py measures it


BAND = {
    "clarinet": Player(0, 71, -0.15, 0, 0.85, 0.5),
    "bassoon": Player(0, 70, 0.25, 0, 0.7, 0.5, 9),
    "flute": Player(0, 73, 0.1, -3, 0.9, 1),
    "harp": Player(0, 46, 0.35, -7, 1, 0.8),
    "celesta": Player(0, 8, 0.45, -7, 1, 1),
    "music box": Player(0, 10, 0.35, -6, 1, 0.8),
    "xylophone": Player(0, 13, -0.45, -9, 0.5, 0.6),
    "vibraphone": Player(0, 11, 0.4, -4, 1, 1),
    "ghost": Player(0, 53, -0.35, -5, 1, 1),
    "violas": Player(30, 45, -0.3, -7, 0.5, 0.6, -11),  # plucked, like the next
    "violins": Player(20, 45, 0.3, -7, 0.5, 0.6, -11),
    "cellos": Player(40, 49, 0.2, -9, 1, 0.8, 4),
    "strings": Player(30, 49, -0.2, -11, 1, 0.9, 4),
    "tremolo": Player(30, 44, -0.3, -9, 1, 0.7),
    "bass": Player(0, 32, 0, -5, 0.7, 0.3, -2),
    "tuba": Player(0, 58, 0.1, -6, 0.5, 0.4),
    "drum": Player(8, 116, 0, -13, 0.5, 0.5),
    "clock": Player(0, 115, -0.45, -10, 0.5, 0.8),  # a woodblock
}
WITHOUT_PITCH = {"drum", "clock"}

# ---------------------------------------------------------------- writing parts


def key(note):
    """The MIDI number of a note: "A4" is 69."""
    return 12 * (int(note[-1]) + 1) + "C D EF G A B".index(note[0]) + note.count("#") - note.count("b")


def score(tune):
    """Reads a part: "A4 C5+E5:2 -" is a note of one beat, two notes of two beats, and a rest; "|" is ignored."""
    at = 0
    for word in tune.replace("|", " ").split():
        notes, _, beats = word.partition(":")
        beats = float(beats or 1)
        yield at, [] if notes == "-" else [key(note) for note in notes.split("+")], beats
        at += beats


class Note(NamedTuple):
    start: float  # seconds
    end: float
    key: int
    force: int


class Song:
    """A loop in three-four time. Bars are numbered from 1."""

    def __init__(self, name, bars, beat, loudness, echo=0.22):
        self.bars, self.beat = bars, beat  # the length of a beat in seconds
        self.loudness, self.echo = loudness, echo  # in LUFS; the amount of echo
        self.parts = {}
        self.levels = {}  # changes to the players' usual loudness, in decibels
        self.noises = []  # sounds without a player: functions that make a sound of a given length
        self.chance = random.Random(name)  # gives the same result on every run

    def play(self, player, tune, bar=1, octaves=0, loud=1.0):
        part = self.parts.setdefault(player, [])
        for at, keys, beats in score(tune):
            accent = (1, 0.8, 0.86)[int(at) % 3] if at == int(at) else 0.75
            for key in keys:
                start = (3 * (bar - 1) + at) * self.beat + self.chance.uniform(0, 0.012)  # slightly late
                # Each note ends slightly early, or it would silence the same note played again.
                end = start + beats * self.beat * BAND[player].held - 0.02
                force = 88 * loud * accent * self.chance.uniform(0.94, 1.06)
                part.append(Note(start, end, key + 12 * octaves, min(120, round(force))))

    def waltz(self, chords, bar=1, low="bass", high="violas", loud=1.0):
        """An oom-pah-pah accompaniment, one bar for each chord. A note in place of a chord is played alone.

        As in Viennese waltzes, the second beat comes slightly early.
        """
        for bar, name in enumerate(chords.split(), bar):
            root, *rest = CHORDS.get(name, name).split()
            self.play(low, root, bar, loud=loud)
            if high and rest:
                self.play(high, f"-:.93 {'+'.join(rest)}:1.07 {'+'.join(rest)}", bar, loud=0.8 * loud)


CHORDS = {
    "Am": "A2 C4 E4",
    "Am/C": "C3 A3 E4",
    "Am/E": "E2 A3 C4",
    "Am/G": "G2 C4 E4",
    "A": "A2 C#4 E4",
    "A/C#": "C#3 A3 E4",
    "A/E": "E2 A3 C#4",
    "A7": "A2 G3 C#4",
    "A7/E": "E2 G3 C#4",
    "Bb": "Bb2 F3 D4",
    "Bb/D": "D3 Bb3 F4",
    "Bm/D": "D3 B3 F#4",
    "Bo": "B2 F3 D4",
    "C7": "C3 G3 Bb3",
    "C7/E": "E2 G3 Bb3",
    "C#o": "C#3 Bb3 E4",
    "D": "D3 A3 F#4",
    "Dm": "D3 A3 F4",
    "Dm/C": "C3 A3 D4",
    "E": "E2 G#3 B3",
    "E/G#": "G#2 G#3 B3",
    "E7": "E2 G#3 D4",
    "E7/B": "B2 G#3 D4",
    "E7/D": "D3 G#3 E4",
    "Em/G": "G2 B3 E4",
    "F": "F2 A3 C4",
    "F7": "F2 A3 D#4",
    "F#m": "F#2 A3 C#4",
    "F#o": "F#2 A3 C4",
    "Gm": "G2 Bb3 D4",
    "G#o": "G#2 B3 F4",
}

# ---------------------------------------------------------------- from parts to sound

# A sound is an array with a row for each sample: the left and the right channel.


def render(song):
    """Generates the whole loop."""
    # A length with small factors makes the echo fast to calculate.
    length = round(3 * song.bars * song.beat * RATE / 1024) * 1024
    dry, echoing = np.zeros((length, 2)), np.zeros((length, 2))
    for name, notes in song.parts.items():
        player = BAND[name]
        sound = placed(evened(around(played(notes, player, length / RATE), length)), player.side)
        sound *= decibels(-23 + player.level + song.levels.get(name, 0) - loudness(sound))
        dry += sound
        echoing += player.echo * sound
    for noise in song.noises:
        dry += noise(length)
    sound = cleared(dry + song.echo * cellar(echoing))
    for _ in range(2):  # softening the peaks slightly reduces the loudness
        sound = bent(sound * decibels(song.loudness - loudness(sound)))
    # The loop starts at a nearly silent moment just before the first note, so it doesn't click.
    earliest, latest, moment = RATE // 50, RATE // 200, 32
    heard = np.abs(sound[-earliest:-latest]).max(1)
    silent = np.convolve(heard, np.ones(moment), "valid").argmin() + moment // 2
    return np.roll(sound, earliest - silent, axis=0)


def played(notes, player, seconds):
    """The synthesiser's sound for a part, without echo."""
    with tempfile.TemporaryDirectory() as folder:
        score, sound = Path(folder, "part.mid"), Path(folder, "part.raw")
        score.write_bytes(midi(notes, player, seconds + 3))  # time for the last notes to fade
        settings = "-niq -o synth.dynamic-sample-loading=1 -R 0 -C 0 -g 0.6 -T raw -O float -r".split() + [str(RATE)]
        subprocess.run(["fluidsynth", *settings, "-F", sound, FONT, score], check=True, capture_output=True)
        return np.fromfile(sound, np.float32).reshape(-1, 2).astype(float)


def midi(notes, player, seconds):
    """The part as a MIDI file, with a thousand ticks per second."""
    events = [(seconds, 2, b"\xff\x2f\x00")]
    for note in notes:
        events.append((note.start, 1, bytes((0x90, note.key, note.force))))
        events.append((note.end, 0, bytes((0x80, note.key, 0))))  # comes before notes that start at the same moment
    bend = 8192 + round(player.cents / 200 * 8192)
    track = bytes((0, 0xB0, 0, player.bank, 0, 0xC0, player.program, 0, 0xE0, bend & 127, bend >> 7))
    now = 0
    for at, _, event in sorted(events):
        tick = round(at * 1000)
        track += variable_length(tick - now) + event
        now = tick
    ticks_a_beat = 500  # a beat lasts half a second, the default
    return (b"MThd" + struct.pack(">IHHH", 6, 0, 1, ticks_a_beat) + b"MTrk" + struct.pack(">I", len(track)) + track)


def variable_length(number):
    """A number as seven bits per byte; all bytes but the last have the eighth bit set."""
    out = [number & 127]
    while number := number >> 7:
        out.insert(0, number & 127 | 128)
    return bytes(out)


def around(sound, length):
    """Adds the sound after the loop's end to its start, so that the loop is seamless."""
    out = np.zeros((length, 2))
    for at in range(0, len(sound), length):
        piece = sound[at : at + length]
        out[: len(piece)] += piece
    return out


def evened(sound):
    """Evens out the notes of a part: in the font, notes of one instrument differ by up to 8 dB."""
    power = (sound**2).mean(1)
    near = int(0.2 * RATE)
    total = np.cumsum(np.concatenate((power[-near:], power, power[:near])))
    level = np.sqrt(np.maximum(total[2 * near :] - total[: -2 * near], 0) / (2 * near))[: len(power)]
    usual = np.sqrt((level[level > level.max() / 10] ** 2).mean())
    gain = (np.maximum(level, usual / 10) / usual) ** -0.7
    return sound * np.minimum(1.2, gain)[:, None]


def placed(sound, side):
    """Places a sound between left (-1) and right (1)."""
    angle = (side + 1) * np.pi / 4
    return sound.mean(1)[:, None] * (np.cos(angle), np.sin(angle))


def cellar(sound):
    """The echo of stone walls, from noise that fades and grows duller, like the echo of a clap."""
    noise = np.random.default_rng(1).standard_normal((int(1.8 * RATE), 3))
    noise = noise[:, :2] + noise[:, 2:]  # half of it is the same in both channels
    time = np.arange(len(noise))[:, None] / RATE
    dull = np.apply_along_axis(lambda ear: np.convolve(ear, np.ones(12) / 12, "same"), 0, noise)
    clap = (0.35 * noise * np.exp(-14 * time) + dull * np.exp(-4.6 * time)) * (time > 0.012)
    clap *= 2.2 / np.sqrt((clap**2).sum(0))
    # Calculated in a circle, so the end echoes at the start.
    spectrum = np.fft.rfft(sound, axis=0) * np.fft.rfft(clap, len(sound), axis=0)
    return np.fft.irfft(spectrum, len(sound), axis=0)


def cleared(sound):
    """Fewer low middle frequencies, more high ones: the font's instruments are dull when played softly."""
    pitch = np.fft.rfftfreq(len(sound), 1 / RATE)
    octaves = np.log2(np.maximum(pitch, 1))
    mud = -2.5 * np.exp(-(((octaves - np.log2(240)) / 0.7) ** 2))
    air = 6 / (1 + np.exp(-3 * (octaves - np.log2(2500))))
    gain = decibels(mud + air) * (pitch > 25)
    return np.fft.irfft(np.fft.rfft(sound, axis=0) * gain[:, None], len(sound), axis=0)


def draught(length):
    """The background noise of a cellar, rising and falling every half minute, so that rests aren't silent."""
    pitch = np.fft.rfftfreq(length, 1 / RATE)
    colour = np.exp(-((np.log2(np.maximum(pitch, 1) / 320) / 0.9) ** 2))
    noise = np.random.default_rng(2).standard_normal((length, 2))
    air = np.fft.irfft(np.fft.rfft(noise, axis=0) * colour[:, None], length, axis=0)
    breaths = round(length / (30 * RATE))
    swell = 0.7 - 0.3 * np.cos(2 * np.pi * breaths * np.arange(length) / length)
    return 0.0045 * swell[:, None] * air / air.std()


def drips(length):
    """Water occasionally drips from the ceiling."""
    chance = random.Random("drips")
    out = np.zeros((length, 2))
    time = np.arange(int(0.09 * RATE)) / RATE
    for _ in range(length // (6 * RATE)):
        pitch = chance.uniform(900, 1500)
        drop = np.sin(2 * np.pi * pitch * (time + 5 * time**2)) * np.exp(-60 * time) * np.minimum(1, time / 0.002)
        at, left = chance.randrange(length), chance.uniform(0.2, 0.8)
        moments = (at + np.arange(len(time))) % length
        out[moments] += chance.uniform(0.02, 0.05) * drop[:, None] * (left, 1 - left)
    return out


def bent(sound, straight=0.45, top=0.7):
    """Softens peaks rather than cutting them off."""
    rest = top - straight
    over = np.maximum(np.abs(sound) - straight, 0)
    return np.sign(sound) * (np.minimum(np.abs(sound), straight) + rest * np.tanh(over / rest))


def decibels(change):
    return 10 ** (change / 20)


def loudness(sound):
    """The loudness in LUFS, the broadcasting standard, which ignores near silence."""
    with tempfile.NamedTemporaryFile(suffix=".raw") as file:
        sound.astype(np.float32).tofile(file.name)
        source = f"-f f32le -ar {RATE} -ac 2 -i {file.name}".split()
        told = subprocess.run(["ffmpeg", "-nostats", *source, "-af", "ebur128", "-f", "null", "-"],
                              capture_output=True, text=True, check=True).stderr
    return float(re.findall(r"I:\s+(-?[\d.]+) LUFS", told)[-1])
