"""The two pieces of music. `music.py home` or `music.py level` renders one to content/audio/music and checks its seam.

Both start with an upbeat out of silence and end on a fading chord, which leaves a pause before they repeat.
"""
import subprocess
import sys
from pathlib import Path

from band import *
from measure import TITLE, describe

FOLDER = Path(__file__).resolve().parents[2] / "content/audio/music"


def at(bars, notes, up=0, force=None, only=None):
    """Moves a phrase to its bar, optionally transposed by semitones; `only` keeps the notes within these beats."""
    return [(beat + 4 * bars, number + up, length, *([force] if force else rest))
            for beat, number, length, *rest in notes if only is None or only[0] <= beat < only[1]]


def second_voice(notes, scale, chords):
    """A third below in the key, or the next lower note that fits the chord."""
    steps = sorted(n for n in range(24, 110) if n % 12 in scale)
    out = []
    for beat, number, length, *rest in notes:
        _, root, intervals, *_ = next(c for c in reversed(chords) if c[0] <= beat + 1e-6)
        tones = {(root + i) % 12 for i in intervals}
        top = max(i for i, n in enumerate(steps) if n <= number)
        fits = (n for n in steps[top - 2::-1] if n % 12 in tones or not {(n - 1) % 12} & tones)
        out.append((beat, next(fits), length, *rest))
    return out


def bass_line(chords, low, pattern, rng):
    """Root, fifth, and sometimes a step towards the next root. `pattern`: (beat in the bar, what, length)."""
    out = []
    for i, (beat, root, intervals, bottom, length) in enumerate(chords):
        first = low + (bottom - low) % 12
        fifth = first + 7 if first + 7 <= low + 15 else first - 5
        if 6 in intervals:
            fifth = first + 6
        after = chords[(i + 1) % len(chords)][3]
        following = low + (after - low) % 12
        for when, what, hold in pattern:
            if when < length:
                note = {"1": first, "5": fifth, ">": following + rng.choice([-1, 2, -2]) if rng.random() < 0.45 else None, "8": first + 12}[what]
                if note:
                    out.append((beat + when, note, min(hold, length - when), 0.75 if what == "1" else 0.55))
    return out


def picked(voiced, pattern, rng, strength=0.5, lazy=0.12):
    """A picked chord. `pattern`: (beat in the bar, strings, length). `lazy`: how often a note is left out."""
    out = []
    for beat, notes, _, length in voiced:
        for when, fingers, hold in pattern:
            if when < length and (when == 0 or rng.random() > lazy):
                out += [(beat + when + 0.012 * i, notes[f % len(notes)], hold, strength * (1 if when % 2 == 0 else 0.85)) for i, f in enumerate(fingers)]
    return out


def beats(bars, pattern, rng, sometimes=()):
    """(beat, strength) in every bar, and sometimes additional beats."""
    out = []
    for bar in bars:
        out += [(4 * bar + beat, 0, 0.25, force) for beat, force in pattern]
        out += [(4 * bar + beat, 0, 0.25, force) for beat, force, chance in sometimes if rng.random() < chance]
    return out


# --- home: calm and warm -----------------------------------------------------------------------------------------------------

def home():
    loop = Loop(bars=52, tempo=92, swing=0.56, seed=4)
    rng = loop.rng
    F = {5, 7, 9, 10, 0, 2, 4}

    song = "Fmaj7 | Dm7 | Gm7 | C7sus C7 | Fmaj7 | Am7 D7 | Gm7 Bbm6 | F/C:1 C7:1 F6:2"
    close = "Fmaj7 | Dm7 | Gm7 | C7sus C7 | Fmaj7 | Am7 D7 | Gm7 C7 | F6"
    bridge = "Bbmaj7 | Am7 | Dm7 | G7 | Gm7 | C7 | Am7 Dm7 | Gm7 C7"
    garden = "Dm7 | Am7 | Bbmaj7 | F/A | Gm7 | Am7 Dm7 | Ebmaj7 | C7sus C7"
    chords = changes(" | ".join(["Fadd9 | C7sus", song, close, bridge, song, garden, close, "F69 | F69"]))

    first = tune("A4:1.5 C5:.5 F5 E5 | D5:2 - A4:.5 C5:.5 | Bb4:1.5 D5:.5 F5 D5 | C5:2.5 -:1.5 |"
                 "A4:1.5 C5:.5 F5 A5 | G5:1.5 E5:.5 D5 C5 | Bb4 D5 Db5:1.5 Bb4:.5 | A4 G4 F4 -")
    second = tune("-:.5 A4:.5 C5:.5 F5 E5:.5 F5 | D5:1.5 E5:.5 F5 A4:.5 C5:.5 | Bb4 D5:.5 F5 G5:.5 F5 | E5 D5:.5 C5:1.5 - |"
                  "A4:1.5 C5:.5 F5 A5 | C6 A5:.5 G5 F#5:.5 D5 | Bb5 G5 F5:.5 E5:.5 G5 | F5:2.5 -:1.5")
    floating = tune("D5:3 C5:.5 D5:.5 | C5:3 A4:.5 C5:.5 | A4 D5 F5 E5 | D5:2 B4:2 | Bb4 D5 F5:1.5 D5:.5 | E5:2 G5 E5 | E5 C5 D5 F5 | D5:1.5 Bb4:.5 C5:2")
    calls = tune("- A5:.5 F5:.5 D5 - | - C5:.5 E5:.5 A5 - | - D6:.5 A5:.5 F5 - | - C6:2 - | - Bb5:.5 G5:.5 D5 - | - C6:.5 A5:.5 F5 - | G5 Bb5 D6 G5 | F5:1.5 -:2.5")
    answers = tune("-:3 D4:.5 F4:.5 | A4 -:2 E4:.5 G4:.5 | F4 -:2 A4:.5 D5:.5 | C5 -:2 A4:.5 C5:.5 | Bb4 -:2 D4:.5 G4:.5 | A4 -:2 F4:.5 A4:.5 | Bb4 -:3 | -:2 E4:.5 G4:.5 Bb4:.5 C5:.5")

    soft, keys = struck(marimba, hard=0.55, ring=0.75), struck(kalimba, bright=0.65, ring=0.9)
    bells = struck(bell, soft=0.75, ring=0.7)

    # A: marimba alone with the guitar; A': kalimba takes over, marimba below; B: ocarina; A'': piano, bells between; garden: bells and marimba talk; last A'.
    loop.play("tune", soft, at(2, first), 0.62, -0.12)
    loop.play("tune", keys, at(10, second), 0.60, 0.12)
    loop.play("under", soft, second_voice(at(10, second, force=0.35), F, chords), pan=-0.3)
    loop.play("wind", ocarina, at(18, floating), 0.5, 0.05, loose=0.012, legato=0.97)
    loop.play("lead", felt_piano, at(26, first), 0.62, -0.15, legato=1.1)
    loop.play("under", soft, second_voice(at(26, first, force=0.3, only=(16, 32)), F, chords), pan=0.25)
    loop.play("bells", bells, at(26, tune("-:4 | -:2 A5:.5 C6:.5 - | -:4 | -:2 G5:.5 Bb5:.5 D6 | -:4 | -:4 | -:3 F5:.5 Bb5:.5 | A5 - C6:2")), 0.45, 0.35)
    loop.play("bells", bells, at(34, calls), 0.5, 0.3)
    loop.play("tune", soft, at(34, answers), 0.58, -0.2)
    loop.play("tune", keys, at(42, second), 0.6, 0.12)
    loop.play("wind", ocarina, second_voice(at(42, second, only=(16, 29)), F, chords), 0.32, -0.15, loose=0.012)
    loop.play("bells", bells, at(50, tune("- A5:.5 C6:.5 F6:2 | -:4")), 0.4, 0.3)
    loop.play("tune", keys, tune("-:2 C5:.5 D5:.5 F5 | G5 -:1 C5:.5 D5:.5 E5:.5 G5:.5"), 0.45, 0.12)

    voiced = voicings(chords, 60)
    rolling = [(0, (0,), 1.4), (0.5, (2,), 1.2), (1, (1, 3), 1.0), (1.5, (2,), 1.2), (2, (0,), 1.4), (2.5, (3,), 1.2), (3, (1, 2), 1.0), (3.5, (3,), 0.8)]
    swaying = [(0, (0,), 1.4), (1, (1, 2, 3), 0.7), (1.5, (2,), 0.9), (2.5, (1, 3), 0.7), (3, (2,), 0.9)]
    calm = [(0, (0, 1, 2, 3), 3.8), (2.5, (3,), 1.2), (3, (2,), 1.0)]
    for span, pattern in (((0, 10), swaying), ((10, 18), rolling), ((26, 34), swaying), ((34, 42), calm), ((42, 50), rolling), ((50, 52), calm)):
        loop.play("guitar", nylon, picked([v for v in voiced if 4 * span[0] <= v[0] < 4 * span[1]], pattern, rng), pan=0.38, legato=1.0)
    # The piano holds the bridge and answers on the off-beats elsewhere.
    loop.play("piano", felt_piano, [(b, n, l, 0.42) for b, notes, _, l in voiced if 4 * 18 <= b < 4 * 26 for n in notes], pan=-0.35)
    loop.play("piano", felt_piano, [(b + 1.5, n, 0.6, 0.34) for b, notes, _, l in voiced if (4 * 10 <= b < 4 * 18 or 4 * 42 <= b < 4 * 50) and l > 2 for n in notes[1:]], pan=-0.35)
    loop.play("strings", strings, [(b, n + 12, l, 0.5) for b, notes, _, l in voiced if 4 * 18 <= b < 4 * 34 or 4 * 46 <= b < 4 * 51 for n in (notes[0], notes[2])], pan=-0.1, loose=0.02)

    walking, resting = [(0, "1", 1.6), (2, "5", 1.2), (3.5, ">", 0.4)], [(0, "1", 1.8), (2, "5", 1.8)]
    loop.play("bass", bass, bass_line([c for c in chords if c[0] < 4 * 10 or 4 * 18 <= c[0] < 4 * 26], 29, resting, rng), legato=0.9)
    loop.play("bass", bass, bass_line([c for c in chords if 4 * 10 <= c[0] < 4 * 18 or 4 * 26 <= c[0] < 4 * 34 or 4 * 42 <= c[0] < 4 * 50], 29, walking, rng), legato=0.9)
    loop.play("bass", bass, bass_line([c for c in chords if 4 * 34 <= c[0] < 4 * 42 or c[0] >= 4 * 50], 29, [(0, "1", 3.2)], rng), legato=0.9)

    full = [*range(3, 34), *range(42, 50)]
    loop.play("shaker", shaker, beats(full, [(i / 2, 0.42 if i % 2 else 0.26) for i in range(8)], rng, [(1.75, 0.2, 0.25), (3.75, 0.25, 0.3)]), pan=-0.45, loose=0.004)
    loop.play("brush", brush, beats([*range(10, 34), *range(42, 50)], [(1, 0.5), (3, 0.55)], rng, [(3.5, 0.25, 0.2)]), pan=0.15)
    loop.play("snap", snap, beats([*range(2, 10), *range(38, 42)], [(1, 0.4), (3, 0.45)], rng), pan=0.2)
    loop.play("drum", drum, beats([*range(6, 34), *range(42, 50)], [(0, 0.8), (2.5, 0.5)], rng, [(2, 0.4, 0.3)]))

    # An almost silent last bar, which leads into the upbeat of the first.
    levels = {"tune": (-20, -11, 120), "lead": (-21, -10, 150), "under": (-29, -10, 120), "wind": (-22, -8, 200), "bells": (-27, -7, 300), "guitar": (-24, -13, 110),
              "piano": (-29, -10, 120), "strings": (-33, -7, 220), "bass": (-25, -22, 38), "shaker": (-40, -14, 2500), "brush": (-39, -12, 500),
              "snap": (-39, -9, 700), "drum": (-33, -20, 45)}
    return loop, levels, room(np.random.default_rng(9), 1.5, 4600, 0.016)


# --- level: playful, with pauses between the phrases. Five minutes, so that it is longer than any level. -------------------------

def level():
    loop = Loop(bars=136, tempo=108, swing=0.53, seed=8)
    rng = loop.rng
    C, F = {0, 2, 4, 5, 7, 9, 11}, {5, 7, 9, 10, 0, 2, 4}

    # Starts in C, moves to F in bar 58, and returns in bar 106.
    meadow = "C69 | Am7 | Fmaj7 | G7sus | C69 | Em7 | Dm7 | G7sus"
    stairs = "Fmaj7 | Em7 | Dm7 | C69 | Fmaj7 | Em7 | Am7 D9 | G7sus"
    shade = "Am7 | Em7 | Fmaj7 | C/E | Dm7 | Am7 | Bbmaj7 | G7sus"
    pond = "Fmaj7 | Dm7 | Gm7 | C7sus | Fmaj7 | Am7 | Bbmaj7 | C7sus"
    hill = "Bbmaj7 | Am7 | Gm7 | F69 | Bbmaj7 | Am7 | Dm7 G9 | C7sus"
    night = "Dm7 | Am7 | Bbmaj7 | F/A | Gm7 | Dm7 | Bbmaj7 | C7sus"
    chords = changes(" | ".join(["C69 | G7sus", meadow, meadow, stairs, meadow, shade, stairs, meadow, "C69 | Am7 | Gm7 | C7sus",
                                 pond, hill, pond, hill, night, "Fmaj7 | Dm7 | G7sus | G7sus", meadow, stairs, meadow, "Fmaj7 | G7sus | C69 | Am7 | C69 | C69"]))
    voiced = voicings(chords, 64)

    # Short phrases that come and go; none is repeated soon.
    one = tune("E5:.5 G5:.5 - C6 - | -:4 | A5:.5 G5:.5 - E5 - | -:2 D5:.5 G5:1.5 | -:4 | B5:.5 G5:.5 - E5 - | -:2 F5:.5 A5:.5 C6 | -:4")
    two = tune("-:2 G5:.5 A5:.5 C6 | E6 - -:2 | -:2 A5:.5 G5:.5 E5 | D5 - -:2 | -:2 E5:.5 G5:.5 C6 | B5 - G5 - | A5:.5 F5:.5 D5 -:2 | -:4")
    three = tune("C5 E5 A5 - | G5:1.5 -:2.5 | A4 D5 F5 - | E5:1.5 -:2.5 | C5 E5 A5 C6 | B5:1.5 -:2.5 | A5 G5 F#5 E5 | D5:2 -:2")
    four = tune("A4:2 C5 E5 | G5:3 - | F5:2 E5 C5 | G4:3 - | A4:2 D5 F5 | E5:3 - | D5:2 F5 A5 | G5:3 -")
    five = tune("- E6:.5 D6:.5 C6 - | -:4 | - A5:.5 C6:.5 D6 - | -:4 | -:4 | - G5:.5 B5:.5 E6 - | -:4 | - D6 G5 -")
    six = tune("- A5:.5 C6:.5 F5 - | D5:1.5 -:2.5 | - Bb5:.5 A5:.5 G5 - | C5:1.5 -:2.5 | - C6:.5 A5:.5 G5 E5 | - G5:.5 E5:.5 C5 - | D5:.5 F5:.5 A5 Bb5:.5 A5:.5 F5 | G5:2 -:2")
    seven = tune("A4:2 C5 F5 | A5:3 G5:.5 F5:.5 | G5:2 Bb4 D5 | F5:2 G5:2 | E5:2 F5 A5 | C6:3 A5:.5 G5:.5 | A5:1.5 F5:.5 D5 F5 | G5:3 -")
    eight = tune("D6 Bb5:.5 A5:.5 F5 - | -:2 E5:.5 G5:.5 C6 | Bb5 G5:.5 F5:.5 D5 - | -:2 C5:.5 F5:.5 A5 | F5 A5:.5 Bb5:.5 D6 - | C6 A5:.5 G5:.5 E5 - | F5 A5 B5 A5 | G5:1.5 F5:.5 G5 -")
    nine = tune("F5:3 E5:.5 F5:.5 | E5:3 - | D5:2 F5 A5 | C5:3 - | D5:2 G5 Bb5 | A5:3 G5:.5 F5:.5 | F5:1.5 D5:.5 C5 D5 | G5:3 -")
    ten = tune("G5 E5:.5 D5:.5 C5 - | - A4:.5 C5:.5 E5 - | - A5:.5 G5:.5 F5 C5 | D5:2 -:2 | G5 A5:.5 G5:.5 E5 - | - B5:.5 G5:.5 D5 - | F5 A5:.5 C6:.5 A5 F5 | G5:2 -:2")
    stars = tune("-:4 | -:2 A5:.5 C6:.5 E6 | -:4 | -:2 F5:.5 A5:.5 C6 | -:4 | -:2 D6:.5 A5:.5 F5 | -:4 | -:2 C6:.5 F6:1.5")

    wooden, keys = struck(marimba, hard=0.6, ring=0.55), struck(kalimba, bright=0.7, ring=0.75)
    low_wood, bells = struck(marimba, hard=0.45, ring=0.45), struck(bell, soft=0.7, ring=0.6)

    loop.play("tune", keys, at(2, one), 0.55, 0.15)
    loop.play("tune", keys, at(10, two), 0.55, 0.15)
    loop.play("reply", wooden, at(10, one, up=-12, only=(8, 32)), 0.4, -0.35)
    loop.play("tune", wooden, at(18, three), 0.58, -0.1)
    loop.play("bells", bells, at(26, five), 0.45, 0.35)
    loop.play("tune", keys, at(26, two, up=-12), 0.5, 0.1)
    loop.play("wind", ocarina, at(34, four), 0.45, 0.0, loose=0.012)
    loop.play("tune", keys, at(42, three), 0.55, 0.15)
    loop.play("reply", wooden, second_voice(at(42, three, only=(16, 32)), C, chords), 0.42, -0.3)
    loop.play("tune", keys, at(50, one), 0.55, 0.15)
    loop.play("bells", bells, at(50, five, only=(8, 32)), 0.38, 0.35)
    loop.play("bells", bells, at(58, tune("G5:.5 C6:.5 E6:2 - | -:4 | -:2 Bb5:.5 D6:.5 - | -:4")), 0.4, 0.3)

    loop.play("tune", keys, at(62, six), 0.55, 0.15)
    loop.play("tune", wooden, at(70, eight), 0.56, -0.1)
    loop.play("lead", felt_piano, at(78, seven), 0.55, 0.1, legato=1.1)
    loop.play("reply", wooden, at(78, six, up=-12, only=(4, 16)), 0.36, -0.35)
    loop.play("tune", keys, at(86, eight), 0.55, 0.15)
    loop.play("reply", wooden, second_voice(at(86, eight, only=(16, 32)), F, chords), 0.42, -0.3)
    loop.play("wind", ocarina, at(94, nine, up=-12), 0.4, 0.0, loose=0.012)
    loop.play("bells", bells, at(94, stars), 0.36, 0.35)

    loop.play("tune", keys, at(104, tune("-:4 | -:2 D5:.5 G5:.5 A5")), 0.42, 0.15)
    loop.play("tune", keys, at(106, ten), 0.55, 0.15)
    loop.play("lead", felt_piano, at(114, three), 0.55, -0.1, legato=1.1)
    loop.play("tune", wooden, at(122, ten), 0.55, -0.1)
    loop.play("reply", keys, second_voice(at(122, ten, only=(12, 32)), C, chords), 0.4, 0.3)
    loop.play("bells", bells, at(122, five, only=(20, 32)), 0.36, 0.35)
    loop.play("bells", bells, at(130, tune("-:4 | -:4 | G5:.5 C6:.5 E6:2 - | -:4 | - G5:.5 D6:.5 C6:2 | -:4")), 0.4, 0.3)

    # The accompaniment: two marimbas alternate, with small variations.
    def running(span, strength):
        out = []
        for beat, notes, _, length in voiced:
            if 4 * span[0] <= beat < 4 * span[1]:
                shape_ = [(0, 0), (0.5, 2), (1.5, 1), (2, 3), (3, 2), (3.5, 1)] if int(beat / 4) % 2 else [(0, 0), (1, 2), (1.5, 3), (2.5, 1), (3, 3)]
                out += [(beat + when, notes[(finger + (rng.random() < 0.18)) % len(notes)], 0.5, strength * (1 if when % 1 == 0 else 0.78)) for when, finger in shape_ if when < length]
        return out

    def within(*spans):
        return lambda beat: any(4 * first <= beat < 4 * last for first, last in spans)

    for span, strength in (((0, 2), 0.36), ((2, 18), 0.5), ((18, 34), 0.55), ((42, 58), 0.55), ((58, 70), 0.42), ((70, 78), 0.55), ((86, 94), 0.55),
                           ((102, 106), 0.36), ((106, 114), 0.5), ((122, 130), 0.55), ((130, 132), 0.4)):
        loop.play("engine", low_wood, running(span, strength), pan=-0.28)
    loop.play("tune", keys, tune("-:2 G5:.5 A5:.5 C6 | -:2 D5:.5 G5:.5 A5"), 0.42, 0.15)
    plucked = within((18, 26), (42, 58), (66, 70), (78, 94), (114, 130))
    loop.play("pluck", pizzicato, [(b + w, n, 0.3, 0.45) for b, notes, _, l in voiced if plucked(b) for w in (0.5, 2.5) if w < l for n in notes[1:3]], pan=0.4)
    held = within((34, 42), (58, 62), (94, 104), (130, 136))
    loop.play("piano", felt_piano, [(b, n, l, 0.4) for b, notes, _, l in voiced if held(b) for n in notes], pan=-0.3)
    bowed = within((26, 46), (74, 86), (94, 104), (118, 130))
    loop.play("strings", strings, [(b, n + 12, l, 0.5) for b, notes, _, l in voiced if bowed(b) for n in (notes[0], notes[2])], loose=0.02)

    hop, lean = [(0, "1", 0.8), (1.5, "5", 0.5), (2.5, "1", 0.5), (3.5, ">", 0.4)], [(0, "1", 1.6), (2.5, "5", 1.0)]
    hopping, leaning, calm = within((2, 34), (42, 58), (70, 78), (86, 94), (106, 114), (122, 130)), within((62, 70), (78, 86), (114, 122)), within((34, 42), (58, 62), (94, 106), (130, 136))
    loop.play("bass", bass, bass_line([c for c in chords if hopping(c[0])], 31, hop, rng), legato=0.85)
    loop.play("bass", bass, bass_line([c for c in chords if leaning(c[0])], 31, lean, rng), legato=0.9)
    loop.play("bass", bass, bass_line([c for c in chords if calm(c[0])], 31, [(0, "1", 3.0)], rng), legato=0.9)

    full = [*range(4, 34), *range(42, 60), *range(66, 94), *range(106, 130)]
    loop.play("shaker", shaker, beats(full, [(i / 2, 0.40 if i % 2 else 0.22) for i in range(8)], rng, [(0.75, 0.18, 0.2), (2.75, 0.2, 0.3)]), pan=0.42, loose=0.004)
    loop.play("snap", snap, beats([*range(10, 34), *range(42, 58), *range(70, 78), *range(86, 94), *range(110, 114), *range(122, 130)], [(1, 0.36), (3, 0.4)], rng), pan=-0.15)
    loop.play("drum", drum, beats([*range(6, 34), *range(44, 58), *range(70, 94), *range(108, 130)], [(0, 0.7), (2, 0.45)], rng, [(3.5, 0.35, 0.25)]))
    loop.play("wood", wood, [(4 * bar + beat, 83 + 5 * (i % 2), 0.25, 0.4) for bar in (9, 17, 25, 33, 49, 57, 77, 93, 113, 129) for i, beat in enumerate((2, 2.5, 3))], pan=0.5)

    levels = {"tune": (-21, -11, 200), "lead": (-22, -10, 150), "reply": (-28, -10, 150), "bells": (-27, -7, 300), "wind": (-26, -8, 200), "engine": (-27, -14, 130),
              "pluck": (-29, -11, 200), "piano": (-29, -9, 120), "strings": (-33, -7, 220), "bass": (-27, -22, 40), "shaker": (-41, -14, 2500), "snap": (-41, -9, 700),
              "drum": (-35, -20, 45), "wood": (-40, -9, 500)}
    return loop, levels, room(np.random.default_rng(10), 1.2, 4800, 0.012)


# --- out ------------------------------------------------------------------------------------------------------------------------

def encode(sound, path):
    raw = (np.clip(sound, -1, 1)).astype("<f4").tobytes()
    subprocess.run(["ffmpeg", "-v", "error", "-y", "-f", "f32le", "-ar", str(RATE), "-ac", "2", "-i", "-", "-c:a", "libvorbis", "-q:a", "6", "-map_metadata", "-1",
                    "-fflags", "+bitexact", "-flags", "+bitexact", str(path)], input=raw, check=True)


def check_seam(path, sound):
    """Checks that encoding has lost no sample, and that the seam of the loop is as accurate as the rest."""
    heard = read(path)
    assert len(heard) == len(sound), f"{len(heard)} samples came back for {len(sound)}"
    wrong = np.abs(np.roll(heard - sound, 512, axis=0)).max(axis=1)
    blocks = wrong[:len(wrong) // 1024 * 1024].reshape(-1, 1024).max(axis=1)
    print(f"coding error at the seam {blocks[0]:.5f}, elsewhere {np.median(blocks):.5f} (up to {blocks.max():.5f}); level there {np.abs(sound[:512]).max():.4f}")


if __name__ == "__main__":
    FOLDER.mkdir(parents=True, exist_ok=True)
    for name in sys.argv[1:] or ("home", "level"):
        loop, levels, answer = {"home": home, "level": level}[name]()
        # The file starts slightly before the first beat, so that no attack lies on the seam.
        sound = np.roll(loop.mix(levels, answer, -21), int(0.04 * RATE), axis=0)
        path = FOLDER / f"{name}.ogg"
        encode(sound, path)
        print(TITLE + "\n" + describe(path))
        check_seam(path, sound)
