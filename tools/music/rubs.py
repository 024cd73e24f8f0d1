#!/usr/bin/python3
"""Finds clashes: two players holding notes a semitone apart, in any octave.

    tools/music/rubs.py            all songs, or only those named
"""

from itertools import combinations

from band import WITHOUT_PITCH
from songs import asked_for

NAMES = "C C# D D# E F F# G G# A Bb B".split()
HEARD = 0.25  # beats: shorter overlaps don't matter


def name(key):
    return f"{NAMES[key % 12]}{key // 12 - 1}"


def rubs(song):
    notes = [(note, player) for player, part in song.parts.items() for note in part if player not in WITHOUT_PITCH]
    for (one, who), (other, whom) in combinations(notes, 2):
        start, end = max(one.start, other.start), min(one.end, other.end)
        if who != whom and (one.key - other.key) % 12 in (1, 11) and end - start > HEARD * song.beat:
            bar, beat = divmod(round(2 * start / song.beat) / 2, 3)
            yield int(bar) + 1, beat + 1, f"{who} {name(one.key)}, {whom} {name(other.key)}"


for make in asked_for():
    for bar, beat, who in sorted(rubs(make())):
        print(f"{make.__name__}, bar {bar}, beat {beat:g}: {who}")
