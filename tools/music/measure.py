#!/usr/bin/python3
"""Measures the songs as they sound in the game, and reports values out of range.

    tools/music/measure.py         all songs, or only those named
"""

import re
import subprocess
import sys
from pathlib import Path

import numpy as np
from scipy.signal import butter, sosfiltfilt

from band import RATE
from songs import asked_for

FOLDER = Path(__file__).resolve().parents[2] / "sounds"


def decibels(power):
    return 10 * np.log10(power + 1e-14)


def decoded(path):
    command = f"ffmpeg -v error -i {path} -ar {RATE} -ac 2 -f f32le -".split()
    raw = subprocess.run(command, capture_output=True, check=True).stdout
    return np.frombuffer(raw, np.float32).reshape(-1, 2).astype(float)


def loudness(path):
    """The loudness of the whole song and of its loudest moment (LUFS), and its highest peak (dB)."""
    told = subprocess.run(f"ffmpeg -nostats -i {path} -af ebur128=peak=true -f null -".split(),
                          capture_output=True, text=True, check=True).stderr
    moments = [float(found) for found in re.findall(r"M:\s*(-?[\d.]+)", told)]
    summary = told[told.rindex("Summary:") :]
    whole, peak = (float(re.search(rf"{what}:\s+(-?[\d.]+)", summary)[1]) for what in ("I", "Peak"))
    return whole, max(moments), peak


def lost_in_mono(sound):
    """The loudness lost on a phone's single speaker, where left and right cancel each other out."""
    return decibels((sound**2).mean()) - decibels((sound.mean(1) ** 2).mean())


def click_at_seam(sound):
    """The level above 9 kHz where the loop restarts, relative to the loop's maximum: a click has a high value."""
    twice = np.tile(sound.mean(1), 2)
    high = sosfiltfilt(butter(6, 9000, "high", fs=RATE, output="sos"), twice) ** 2
    near = int(0.003 * RATE)
    heard = np.convolve(high, np.ones(near) / near, "same")
    seam = len(sound)
    return decibels(heard[seam - near : seam + near].max()) - decibels(heard[near : seam - near].max())


def measure(song):
    """Each value with its limits."""
    path = FOLDER / f"{song.__name__}.ogg"
    sound = decoded(path)
    whole, loudest, peak = loudness(path)
    wanted = song().loudness
    return (
        ("seconds", len(sound) / RATE, 20, 330),  # long enough not to be tiresome, short enough for a small file
        ("LUFS", whole, wanted - 0.5, wanted + 0.5),
        ("peak", peak, -99, -1),
        ("loudest moment above the rest", loudest - whole, 0, 6),
        ("lost in mono", lost_in_mono(sound), -1, 1.5),
        ("click at the seam", click_at_seam(sound), -99, -20),
    )


def report(songs):
    """Returns False if a value is out of range."""
    good = True
    for song in songs:
        print(song.__name__)
        for what, value, least, most in measure(song):
            fits = least <= value <= most
            good &= fits
            print(f"  {what:30} {value:6.1f}" + ("" if fits else f"  should be {least:g} to {most:g}"))
    return good


if __name__ == "__main__":
    sys.exit(not report(asked_for()))
