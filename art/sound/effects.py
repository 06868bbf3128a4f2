"""All short sounds of the game. Run it to write content/audio/once and to print the measurements.

Most sounds are wooden, with metal for highlights. All tones belong to C major, the key of the level music, so that any
sounds can overlap. Frequent sounds are short, dark and quiet; rare ones may be brighter. Small speakers
lose everything below 300 Hz, so low sounds include their upper octave.
"""
import sys
from pathlib import Path

import numpy as np

import measure
from synth import *

FOLDER = Path(__file__).resolve().parents[2] / "content/audio/once"
COMBO = ["C5", "D5", "E5", "G5", "A5", "C6", "D6", "E6", "G6", "A6"]
STARS = ["C5", "D5", "E5", "F5", "G5", "A5", "B5", "C6"]


def notes(instrument, names, rng, gap, gain=0.0, fall=0.0, spread=0.3, at=0.0, **how):
    """An arpeggio, spread from left to right."""
    pans = np.linspace(-spread, spread, len(names)) if len(names) > 1 else [0]
    return mix(*[(instrument(pitch(n), rng, **how), at + gap * i, gain + fall * i, p) for i, (n, p) in enumerate(zip(names, pans))])


def tick(rng, low=1500, high=4200, seconds=0.012):
    return decay(noise(seconds, low, high, rng), seconds, 0.0006) * 2


def glitter(rng, count, seconds, low="C6", gain=-12.0):
    """Many tiny bells that become fewer towards the end."""
    scale = [pitch(low) * 2 ** (i / 12) for i in (0, 4, 7, 12, 14, 16, 19)]
    times = np.sort(rng.random(count) ** 1.5) * seconds
    return mix(*[(bell(rng.choice(scale), rng, 0.5, 0.35), t, gain + 2 - 8 * t / seconds - 3 * rng.random(), rng.uniform(-0.7, 0.7)) for t in times])


# --- picking an object and merging three -----------------------------------------------------------------------------------

def pick(rng):
    """A knock on wood and a short, rising hollow tone."""
    f = pitch("A5")
    lift = decay(sweep(f * 0.636, f, 0.11, 0.5), 0.105, 0.003) + 0.16 * decay(sweep(f * 1.273, f * 2, 0.11, 0.5), 0.05, 0.003)
    return mix((block(f * 0.864, rng, 0.45, 0.5), 0, -3), (tick(rng), 0, -15), (lift, 0.006, -1), (thump(185, 0.1, t60=0.06), 0, -8))


def merge(rng):
    """Two toys hit the third, a cork pops, and all three ring on as a chord."""
    clack = mix((block(880, rng, 0.6, 0.6), 0, -2, -0.3), (block(1040, rng, 0.6, 0.6), 0.017, -2, 0.3), (tick(rng), 0.017, -10, 0))
    pop = mix((decay(sweep(330, 930, 0.08, 0.55), 0.1, 0.002), 0, 0), (thump(130, 0.2, 7, 0.13), 0, -2))
    chord = mix(*[(kalimba(pitch(n), rng, 0.6, 0.36), 0.024 * i, -1.2 * i, p) for i, (n, p) in enumerate((("C5", -0.25), ("G5", 0.2), ("C6", 0)))])
    air = noise(0.2, 2600, 7500, rng, -3) * hump(0.2, 0.15)
    return mix((clack, 0, 0), (pop, 0.017, 0, 0), (chord, 0.034, -5), (bell(pitch("G6"), rng, 0.8, 0.22), 0.1, -17, 0.1), (air, 0.02, -17, 0))


# --- taps and windows ------------------------------------------------------------------------------------------------------

def click(rng):
    return mix((block(560, rng, 0.3, 0.4), 0, 0), (thump(210, 0.08, 4, 0.05), 0, -5), (tick(rng, 1200, 3000), 0, -20))


def popup(rng):
    """Two soft rising notes with a breath of air."""
    air = noise(0.26, 500, 2600, rng, -3) * hump(0.26, 0.45)
    return mix((marimba(pitch("G4"), rng, 0.25, 0.35), 0.02, 0, -0.1), (marimba(pitch("C5"), rng, 0.25, 0.4), 0.085, 0, 0.1), (air, 0, -10, 0))


def error(rng):
    return mix((thump(196, 0.2, 2, 0.14), 0, 0), (thump(165, 0.25, 2, 0.18), 0.11, 0), (block(330, rng, 0.15, 0.5), 0, -6), (block(300, rng, 0.15, 0.5), 0.11, -6),
               (marimba(392, rng, 0.2, 0.2), 0, -1), (marimba(330, rng, 0.2, 0.25), 0.11, 0))


def combo(step):
    """The n-th of ten rising notes: a marimba that becomes brighter and more sparkling each time."""
    def sound(rng):
        f, shine = pitch(COMBO[step]), min(step, 5)
        return mix((marimba(f, rng, 0.45 + 0.06 * shine, 0.55), 0, 0, 0), (kalimba(f, rng, 0.5, 0.5), 0, -7, 0.15),
                   (bell(f * 2, rng, 0.7, 0.4), 0.035, -15 + shine, -0.15), (bell(f * 3, rng, 0.8, 0.3), 0.07, -23 + 1.5 * shine, 0.2),
                   (mallet(rng, 1500), 0, -10, 0))
    return sound


def star(step):
    """The n-th of eight stars: small bells up the scale."""
    def sound(rng):
        f = pitch(STARS[step])
        return mix((bell(f, rng, 0.55, 0.6), 0, 0, 0), (bell(f * 2, rng, 0.7, 0.5), 0.03, -9, -0.2), (marimba(f, rng, 0.3, 0.4), 0, -5, 0),
                   (glitter(rng, 5, 0.3, "G6"), 0.04, -9))
    return sound


# --- the level's end ---------------------------------------------------------------------------------------------------------

def win(rng):
    """A short fanfare of wooden tones."""
    tune = [("G4", 0), ("C5", 0.11), ("E5", 0.22), ("G5", 0.33), ("E5", 0.50), ("G5", 0.61), ("C6", 0.77)]
    lead = mix(*[(marimba(pitch(n), rng, 0.55, 0.7), t, 0 if t < 0.7 else 1.5, 0.1) for n, t in tune],
               *[(kalimba(pitch(n), rng, 0.6, 0.7), t + 0.004, -6, -0.15) for n, t in tune])
    last = mix(*[(marimba(pitch(n), rng, 0.35, 1.1), 0.77 + 0.012 * i, -5, -0.4 + 0.25 * i) for i, n in enumerate(("C3", "G3", "E4", "G4"))],
               *[(bell(pitch(n), rng, 0.6, 0.8), 0.79 + 0.05 * i, -11 - i, 0.3 - 0.2 * i) for i, n in enumerate(("C6", "E6", "G6", "C7"))])
    steps = mix((thump(98, 0.3, 5, 0.2), 0, -6), (thump(98, 0.3, 5, 0.2), 0.33, -6), (thump(82, 0.5, 6, 0.35), 0.77, -2))
    return mix((lead, 0, 0), (last, 0, 0), (steps, 0, 0, 0), (glitter(rng, 16, 1.1), 0.85, -9))


def last_seconds(rng):
    """A slow wooden clock: a reminder without hurry."""
    return mix((marimba(pitch("G3"), rng, 0.2, 0.22), 0, -2), (marimba(pitch("G4"), rng, 0.3, 0.3), 0, 0), (block(420, rng, 0.25, 0.4), 0, -8),
               (thump(140, 0.08, 3, 0.07), 0, -8))


def time_up(rng):
    """A clock that runs down: tick, tock, and two low notes."""
    return mix((block(900, rng, 0.4, 0.5), 0, -7, -0.2), (block(720, rng, 0.4, 0.5), 0.14, -7, 0.2), (marimba(pitch("E4"), rng, 0.35, 0.6), 0.30, 0, -0.1),
               (marimba(pitch("G4"), rng, 0.35, 0.6), 0.30, -5, -0.1), (marimba(pitch("A3"), rng, 0.35, 0.9), 0.52, 1, 0.1),
               (marimba(pitch("C4"), rng, 0.3, 0.9), 0.52, -4, 0.1), (thump(90, 0.4, 4, 0.3), 0.52, -7, 0), (marimba(pitch("A4"), rng, 0.35, 0.7), 0.52, -1, 0.1))


def give_up(rng):
    """Three falling notes, light rather than sad."""
    return mix((marimba(pitch("G4"), rng, 0.25, 0.45), 0, 0, 0.15), (marimba(pitch("E4"), rng, 0.25, 0.45), 0.13, 0, 0), (marimba(pitch("C4"), rng, 0.3, 0.7), 0.27, 1, -0.15),
               (noise(0.3, 250, 900, rng, -4) * hump(0.3, 0.4), 0.24, -14, 0))


# --- gifts and coins -----------------------------------------------------------------------------------------------------------

def reward(rng):
    up = notes(kalimba, ["C5", "E5", "G5", "C6"], rng, 0.06, 0, 0.3, ring=0.7, bright=0.6)
    return mix((up, 0, 0), (marimba(pitch("C4"), rng, 0.3, 0.7), 0, -5, 0), (bell(pitch("E6"), rng, 0.6, 0.7), 0.24, -7, 0.2),
               (bell(pitch("G6"), rng, 0.7, 0.6), 0.29, -11, -0.2), (glitter(rng, 9, 0.5), 0.26, -8))


def coin(rng):
    """Two coins in a wooden bowl."""
    def disc(f, ring):
        return modes(f, [(1, 1, 0.3 * ring), (1.51, 0.55, 0.24 * ring), (2.33, 0.3, 0.14 * ring), (3.1, 0.16, 0.08 * ring)], 0.34, attack=0.0012)
    return mix((disc(1568, 0.8), 0, -3, -0.1), (disc(2093, 1), 0.055, 0, 0.1), (block(520, rng, 0.25, 0.4), 0, -6, 0))


def coins(rng, count, seconds):
    return mix(*[(coin(rng), t, -6 * rng.random()) for t in np.sort(rng.random(count)) * seconds])


def pig_full(rng):
    """The piggy bank is full: a rattle and two cheerful notes."""
    return mix((coins(rng, 5, 0.22), 0, -6), (thump(160, 0.2, 3, 0.14), 0, -5, 0), (marimba(pitch("G4"), rng, 0.4, 0.5), 0.26, 0, -0.15),
               (marimba(pitch("C5"), rng, 0.45, 0.7), 0.38, 0, 0.15), (bell(pitch("C6"), rng, 0.7, 0.5), 0.38, -10, 0))


def pig_open(rng):
    """Clay breaks into a few soft pieces, and coins run out."""
    shards = mix(*[(block(f, rng, 0.6, 0.35), t, -4 - 5 * t, p) for f, t, p in ((420, 0, 0), (980, 0.012, -0.5), (1250, 0.03, 0.5), (760, 0.07, 0.2), (1100, 0.12, -0.3))])
    return mix((thump(120, 0.3, 6, 0.2), 0, 0, 0), (shards, 0, -1), (noise(0.12, 900, 4000, rng, -4) * hump(0.12, 0.05), 0, -12, 0), (coins(rng, 14, 0.8), 0.1, -6))


def chest(rng):
    """The latch, the lid, and a bright shimmer."""
    latch = mix((block(1150, rng, 0.6, 0.35), 0, -5, -0.15), (block(860, rng, 0.5, 0.4), 0.07, -4, 0.1))
    lid = mix((noise(0.3, 180, 900, rng, -3) * hump(0.3, 0.7), 0.08, -11, 0), (thump(105, 0.35, 5, 0.24), 0.36, 0, 0), (block(300, rng, 0.3, 1.0), 0.36, -4, 0))
    light = mix((notes(kalimba, ["G4", "C5", "E5", "G5", "C6"], rng, 0.055, -3, 0.2, ring=0.8), 0.38, 0), (notes(bell, ["E6", "G6", "C7"], rng, 0.07, -10, -1, soft=0.7, ring=0.7), 0.6, 0),
                (glitter(rng, 14, 0.9), 0.5, -8))
    return mix((latch, 0, 0), (lid, 0, 0), (light, 0, 0))


def wheel(rng):
    """The pointer clicks over the pegs of the wheel, which stops after 3.2 seconds."""
    turn = np.linspace(0, 1, 49)[:-1]
    times = 3.2 * (1 - np.sqrt(1 - turn))            # even braking: the pegs pass more and more slowly
    pegs = [(block(900 + 60 * rng.standard_normal() - 140 * u, rng, 0.35 + 0.1 * rng.random(), 0.35), t, -5 + 4 * u + rng.normal(0, 0.5), 0.25 * np.sin(7 * u))
            for u, t in zip(turn, times)]
    rush = noise(2.0, 300, 1500, rng, -3) * hump(2.0, 0.08)
    return mix(*pegs, (rush, 0, -18, 0))


# --- helpers on the board ------------------------------------------------------------------------------------------------------

def freeze(rng):
    """Frost grows over a window."""
    creak = mix(*[(block(1400 + 1500 * rng.random(), rng, 0.5, 0.2), t, -15 - 4 * rng.random(), rng.uniform(-0.6, 0.6)) for t in np.sort(rng.random(14)) ** 1.3 * 0.7])
    air = noise(1.1, 2200, 8000, rng, -4) * hump(1.1, 0.3, 1.3)
    ice = notes(bell, ["G5", "D6", "E6", "B6"], rng, 0.08, -2, -1.5, soft=0.65, ring=0.8, spread=0.6)
    return mix((ice, 0.04, 0), (creak, 0, 0), (air, 0, -15, 0), (marimba(pitch("C4"), rng, 0.2, 0.6), 0, -5, 0))


def hint(rng):
    """A short, bright signal."""
    return mix((notes(kalimba, ["E5", "A5", "C6"], rng, 0.075, 0, 0, ring=0.6), 0, 0), (bell(pitch("E6"), rng, 0.7, 0.6), 0.15, -9, 0.2), (glitter(rng, 6, 0.35), 0.17, -11))


def magnet(rng):
    """A hum that ends in a clack."""
    t = axis(0.42)
    f = 130 * (2.6 ** (t / 0.42)) * 2 ** (0.35 * np.sin(2 * np.pi * 13 * t) / 12)
    phase = 2 * np.pi * np.cumsum(f) / RATE
    pull = (np.sin(phase) + 0.35 * np.sin(2 * phase) + 0.15 * np.sin(3 * phase)) * hump(0.42, 0.75)
    pull += 0.6 * np.sin(4 * phase) * hump(0.42, 0.75)
    return mix((pull, 0, -3), (block(640, rng, 0.55, 0.7), 0.40, 0), (block(810, rng, 0.5, 0.6), 0.425, -3), (thump(120, 0.2, 6, 0.14), 0.40, -2))


def clock(rng):
    """Tick, tock, and a small bell for the additional seconds."""
    return mix((block(1050, rng, 0.45, 0.4), 0, -3, -0.25), (block(820, rng, 0.45, 0.4), 0.13, -3, 0.25), (bell(pitch("G5"), rng, 0.55, 0.6), 0.27, -1, -0.1),
               (bell(pitch("C6"), rng, 0.55, 0.7), 0.35, -2, 0.1), (marimba(pitch("C5"), rng, 0.3, 0.5), 0.35, -5, 0))


def fan(rng):
    """Four paper blades speed up, and the wind lifts the toys."""
    t = axis(1.15)
    beat = 0.55 + 0.45 * np.sin(2 * np.pi * np.cumsum(8 + 9 * hump(1.15, 0.4)) / RATE)
    low = noise(1.15, 160, 700, rng, -3) * hump(1.15, 0.35)
    high = noise(1.15, 700, 3200, rng, -5) * hump(1.15, 0.4) * beat
    toys = mix(*[(block(500 + 600 * rng.random(), rng, 0.3, 0.4), 0.3 + 0.6 * u, -16 - 3 * rng.random(), rng.uniform(-0.6, 0.6)) for u in np.sort(rng.random(11))])
    return mix((low * (0.8 + 0.2 * beat), 0, 0, -0.15), (high, 0, -3, 0.15), (toys, 0, 0))


def thunder(rng):
    """A short crackle, then distant rolling thunder."""
    crackle = sum(add(np.zeros(int(0.2 * RATE)), decay(noise(0.03, 700, 4500, rng, -3), 0.03, 0.0015), at)[:int(0.2 * RATE)] * g
                  for at, g in ((0, 1), (0.028, 0.7), (0.05, 0.85), (0.095, 0.4)))
    clap = noise(0.7, 320, 1300, rng, -3) * np.exp(-axis(0.7) * 6) * rise(axis(0.7), 0.01)
    roll = noise(1.3, 60, 420, rng, -4, 1.2) * np.exp(-axis(1.3) * 3.4) * (0.75 + 0.25 * np.sin(2 * np.pi * 6.5 * axis(1.3) + 1)) * rise(axis(1.3), 0.02)
    return mix((crackle, 0, -6, 0.15), (decay(sweep(1500, 220, 0.16, 0.5), 0.16, 0.002), 0, -10, 0), (roll, 0.03, 2, -0.1), (thump(72, 0.5, 8, 0.35), 0.035, 0, 0),
               (clap, 0.03, 3, 0.1))


def bomb(rng):
    """A soft, dull burst, more flour than gunpowder."""
    return mix((thump(68, 0.6, 14, 0.4), 0, 0), (noise(0.5, 120, 1800, rng, -5) * np.exp(-axis(0.5) * 9) * rise(axis(0.5), 0.004), 0, 1), (block(240, rng, 0.3, 1.1), 0, -6), (block(480, rng, 0.3, 0.9), 0, -3))


def build(rng):
    """Three taps of a wooden hammer."""
    return mix(*[(add(block(f, rng, 0.5, 0.8), thump(150, 0.15, 4, 0.09), 0, 0.6), t, g, p) for f, t, g, p in ((470, 0, -3, -0.15), (470, 0.15, -2, 0), (560, 0.30, 0, 0.15))])


def build_star(rng):
    """A star flies in and lands on the roof."""
    return mix((notes(bell, ["G5", "C6", "E6", "G6"], rng, 0.05, -4, 0.5, soft=0.7, ring=0.6), 0, 0), (marimba(pitch("C5"), rng, 0.45, 0.6), 0.2, 0, 0), (glitter(rng, 8, 0.5), 0.2, -9))


# --- the ring toss ---------------------------------------------------------------------------------------------------------

def ring_throw(rng):
    """A soft, falling whoosh while the ring flies."""
    t = axis(1.15)
    turn = 0.8 + 0.2 * np.sin(2 * np.pi * 4 * t)
    parts = [(noise(1.15, low, high, rng, -4) * hump(1.15, peak, 1.6) * turn, 0, gain, pan)
             for low, high, peak, gain, pan in ((900, 2600, 0.12, 0, -0.1), (500, 1500, 0.35, -1, 0.1), (260, 800, 0.6, -1, 0))]
    return mix(*parts)


def ring_hit(rng):
    """Wood on wood, a short rattle, and the toy's happy squeak."""
    rattle = mix(*[(block(620 + 40 * (i % 2), rng, 0.5, 0.5), t, -2 - 3.2 * i, 0.2 * (-1) ** i) for i, t in enumerate((0, 0.055, 0.1, 0.138, 0.17))])
    squeak = decay(sweep(900, 1750, 0.09, 0.5), 0.11, 0.006) + 0.25 * decay(sweep(1800, 3500, 0.09, 0.5), 0.07, 0.006)
    return mix((rattle, 0, 0), (thump(150, 0.15, 6, 0.1), 0, -3, 0), (squeak, 0.1, -13, 0))


def ring_miss(rng):
    """A soft clack, then the ring rolls away."""
    return mix(*[(block(430 - 12 * i, rng, 0.25, 0.45), t, -4 * i, 0.15 * (-1) ** i) for i, t in enumerate((0, 0.13, 0.22, 0.29))])


def ring_bell(rng):
    return mix((bell(pitch("C6"), rng, 0.6, 0.9), 0, 0, -0.1), (bell(pitch("G6"), rng, 0.7, 0.7), 0.07, -5, 0.15))


def ring_aim(rng):
    """The marker jumps to a toy."""
    return mix((tick(rng, 1800, 4800), 0, -4), (block(1250, rng, 0.3, 0.2), 0, 0))


# --- falling toys and clouds -------------------------------------------------------------------------------------------------

def tick_tock(rng):
    """The last seconds before a toy falls: a fingernail on the rim of the tray."""
    return mix((block(1180, rng, 0.4, 0.35), 0, 0, 0.1), (tick(rng, 1800, 4200), 0, -16, 0.1))


def cloud(rng):
    """A cloud puffs up: soft air and two giggling wooden tones."""
    air = noise(0.8, 250, 1500, rng, -4) * hump(0.8, 0.45)
    giggle = mix(*[(decay(sweep(low, high, 0.09, 0.5), 0.09, 0.008), at, 0, pan) for low, high, at, pan in ((523, 659, 0.34, -0.15), (587, 784, 0.46, 0.15))])
    return mix((air, 0, -2), (giggle, 0, -8), (marimba(pitch("G4"), rng, 0.2, 0.5), 0.34, -9, -0.1), (marimba(pitch("C5"), rng, 0.2, 0.6), 0.46, -9, 0.1))


# Each row: file, function, loudness of the loudest fifth of a second, length and level of the reverb.
# The more often a sound is heard, the quieter it is. Add new rows at the end: the number of a row is the seed of its sound.
SOUNDS = [
    ("click", click, -23, 0.25, -20), ("popup", popup, -23, 0.4, -16), ("merge", merge, -20, 0.45, -14), ("error", error, -19, 0.3, -18),
    *[(f"combo_{i + 1}", combo(i), -22, 0.6, -13) for i in range(6)],
    ("win", win, -15, 1.2, -11), ("time_up", time_up, -16, 0.8, -13), ("reward", reward, -17, 0.9, -12), ("coin", coin, -23, 0.4, -16),
    ("freeze", freeze, -18, 1.0, -11), ("hint", hint, -19, 0.7, -13), ("magnet", magnet, -18, 0.5, -14), ("clock", clock, -18, 0.7, -13),
    ("pig_full", pig_full, -17, 0.6, -13), ("give_up", give_up, -18, 0.7, -13), ("pick", pick, -21, 0.3, -18), ("pig_open", pig_open, -17, 0.8, -13),
    ("chest", chest, -16, 1.1, -11), *[(f"star_{i + 1}", star(i), -18, 0.9, -12) for i in range(8)],
    ("wheel", wheel, -20, 0.4, -16), ("bomb", bomb, -18, 0.7, -14), ("build", build, -19, 0.4, -15), ("build_star", build_star, -17, 0.9, -12),
    ("fan", fan, -18, 0.5, -15), ("thunder", thunder, -17, 1.0, -13),
    ("last_seconds", last_seconds, -21, 0.4, -16),
    ("ring_throw", ring_throw, -24, 0.4, -18), ("ring_hit", ring_hit, -18, 0.45, -14), ("ring_miss", ring_miss, -22, 0.35, -17),
    ("ring_bell", ring_bell, -22, 0.9, -12), ("ring_aim", ring_aim, -26, 0.2, -20),
    ("tick", tick_tock, -22, 0.25, -20), ("cloud", cloud, -21, 0.7, -13),
    *[(f"combo_{i + 1}", combo(i), -22, 0.6, -13) for i in range(6, 10)],
]


def main(only):
    FOLDER.mkdir(parents=True, exist_ok=True)
    print(measure.TITLE)
    for number, (name, make, target, length, wet) in enumerate(SOUNDS):
        if only and name not in only:
            continue
        rng = np.random.default_rng(1000 + number)
        sound = saturate(reverb(make(rng), room(rng, length), wet), 0.5)
        write(FOLDER / f"{name}.wav", finish(sound, target, -4), rng)
        print(measure.describe(FOLDER / f"{name}.wav"))


if __name__ == "__main__":
    main(set(sys.argv[1:]))
