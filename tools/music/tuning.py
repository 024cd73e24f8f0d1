#!/usr/bin/python3
"""Shows how far each player of the band is out of tune, in cents. Correct large values with `cents` in band.py."""

import numpy as np

from band import BAND, RATE, WITHOUT_PITCH, Note, played

KEYS = {"bass": (40, 45, 50), "tuba": (40, 45, 50), "bassoon": (45, 52, 57, 64)}
USUAL_KEYS = (57, 64, 69, 76)


def cents_off(player, key):
    """The pitch shift that best matches six overtones of the sound."""
    sound = played([Note(0, 0.9, key, 88)], player, 1).mean(1)
    steady = sound[int(0.03 * RATE) : int(0.45 * RATE)]
    size = 1 << 19
    heard = np.log(np.abs(np.fft.rfft(steady * np.hanning(len(steady)), size)) + 1e-3)
    pitch = 440 * 2 ** ((key - 69) / 12)

    def fit(cents):
        return sum(heard[round(k * pitch * 2 ** (cents / 1200) * size / RATE)] for k in range(1, 7))

    return max(range(-70, 71), key=fit)


for name, player in BAND.items():
    if name not in WITHOUT_PITCH:
        print(f"{name:12}", *(f"{cents_off(player, key):+4}" for key in KEYS.get(name, USUAL_KEYS)))
