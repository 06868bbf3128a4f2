"""Candidates for the two most frequent sounds: picking an object and merging three.

`auditions.py FOLDER` writes all of them with their measurements; the chosen ones come last in each group. A sound with a single character becomes annoying
after fifty taps: the bubble is only tone, and the block is only a knock. The chosen pick combines both, short
and dark. The chosen merge follows the action (two hit the third, pop, all ring) within a tenth of a second.
"""
import sys
from pathlib import Path

import numpy as np

from effects import merge, pick
from measure import TITLE, describe
from synth import *


def pick_block(rng):
    """A small wooden toy tapped with a fingertip."""
    return mix((block(620, rng, 0.35), 0, 0), (thump(150, 0.1, t60=0.08), 0, -9))


def pick_bubble(rng):
    """A round, rising blip."""
    return decay(sweep(360, 760, 0.11, 0.7), 0.13, 0.004)


def pick_tine(rng):
    """A damped kalimba tine."""
    return mix((kalimba(pitch("E5"), rng, 0.5, 0.14), 0, 0), (thump(170, 0.1, t60=0.07), 0, -10))


def pick_both(rng):
    """Wood and tone, as in the game."""
    return pick(rng)


def merge_chord(rng):
    """Three marimba notes at once."""
    return mix(*[(marimba(pitch(n), rng, 0.5, 0.5), 0.012 * i, -i) for i, n in enumerate(("C5", "E5", "G5"))])


def merge_pop(rng):
    """Cork out of a bottle, then a little glitter."""
    pop = mix((decay(sweep(260, 980, 0.07, 0.6), 0.09, 0.002), 0, 0), (mallet(rng, 1500), 0, -6))
    glitter = mix(*[(bell(pitch(n), rng, 0.7, 0.3), 0.05 + 0.045 * i, -12 - i) for i, n in enumerate(("G6", "C7", "E7"))])
    return mix((pop, 0, 0), (glitter, 0, 0))


PICKS = [pick_block, pick_bubble, pick_tine, pick_both]
MERGES = [merge_chord, merge_pop, merge]

if __name__ == "__main__":
    folder = Path(sys.argv[1])
    folder.mkdir(parents=True, exist_ok=True)
    print(TITLE)
    for candidate in PICKS + MERGES:
        rng = np.random.default_rng(7)
        sound = reverb(candidate(rng), room(rng, 0.35), -17 if candidate in PICKS else -13)
        path = folder / f"{candidate.__name__}.wav"
        write(path, finish(sound, -21 if candidate in PICKS else -17, -4), rng)
        print(describe(path))
