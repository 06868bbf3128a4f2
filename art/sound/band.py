"""Instruments that play from notation into a seamless loop: notes that ring on at the end continue at the beginning.

Notation: "A4:1.5 C5:.5 F5 | D5:2 - E5+G5" – pitch, length in beats after a colon (1 if left out), '-' rests, '+' joins, '|' checks bars.
Chords: "Fmaj7 | Am7:2 D7:2 | …".
"""
import numpy as np

from synth import *

CHORDS = {"": (0, 4, 7), "m": (0, 3, 7), "6": (0, 4, 7, 9), "m6": (0, 3, 7, 9), "7": (0, 4, 7, 10), "maj7": (0, 4, 7, 11), "m7": (0, 3, 7, 10),
          "7sus": (0, 5, 7, 10), "add9": (0, 2, 4, 7), "maj9": (0, 4, 11, 14), "69": (0, 4, 9, 14), "9": (0, 4, 10, 14), "m9": (0, 3, 10, 14),
          "dim7": (0, 3, 6, 9), "sus": (0, 5, 7)}


def midi(name):
    return 12 * (int(name[-1]) + 1) + NAMES[name[0]] + name.count("#") - name[1:].count("b")


def hertz(number):
    return 440 * 2 ** ((number - 69) / 12)


def tune(notation, start=0.0, bar=4):
    """(beat, midi number, length) for each note."""
    out, beat = [], start
    for number, part in enumerate(notation.split("|")):
        begin = beat
        for word in part.split():
            name, _, length = word.partition(":")
            length = float(length or 1)
            if name != "-":
                out += [(beat, midi(n), length) for n in name.split("+")]
            beat += length
        assert abs(beat - begin - bar) < 1e-6, f"bar {number + 1} of '{notation[:40]}' has {beat - begin} beats"
    return out


def changes(notation, start=0.0, bar=4):
    """(beat, root 0–11, intervals, bass 0–11, length) for each chord."""
    out, beat = [], start
    for part in notation.split("|"):
        words = part.split()
        for word in words:
            name, _, length = word.partition(":")
            length = float(length or bar / len(words))
            name, _, over = name.partition("/")
            cut = 2 if name[1:2] in ("#", "b") else 1
            root = midi(name[:cut] + "4") % 12
            out.append((beat, root, CHORDS[name[cut:]], midi(over + "4") % 12 if over else root, length))
            beat += length
    return out


def voicings(chords, centre=62, voices=4):
    """(beat, notes, bass, length): close voicings with the smallest possible movement between chords."""
    out, last = [], None
    for beat, root, intervals, low, length in chords:
        best = None
        classes = [(root + i) % 12 for i in intervals]
        for turn in range(len(classes)):
            for octave in range(3, 6):
                notes, floor = [], 12 * octave
                for pc in classes[turn:] + classes[:turn]:
                    notes.append(floor + (pc - floor) % 12)
                    floor = notes[-1] + 1
                notes = notes[:voices]
                cost = abs(np.mean(notes) - centre) + (sum(abs(a - b) for a, b in zip(notes, last)) if last else 0)
                if best is None or cost < best[0]:
                    best = (cost, notes)
        last = best[1]
        out.append((beat, last, low, length))
    return out


# --- instruments for a line: (hertz, seconds held, strength 0…1, rng) → signal ----------------------------------------------

def damped(x, held, release=0.09):
    """Ends the note after its length."""
    t = np.arange(len(x)) / RATE
    return (x * np.where(t < held, 1.0, np.exp(-6.91 * (t - held) / release)))[:int((held + release) * RATE)]


def felt_piano(f0, held, force, rng):
    """A piano with felt between hammers and strings, and a closed lid."""
    seconds = min(held + 0.35, 5)
    t = axis(seconds)
    out = np.zeros_like(t)
    for n in range(1, 11):
        f = n * f0 * np.sqrt(1 + 0.00035 * n * n)
        if f > 7000:
            break
        level = n ** -1.25 * np.exp(-f / (1100 + 2200 * force))
        quick, slow = 1.3 / (1 + 0.3 * n) * (261 / f0) ** 0.3, 5.5 / (1 + 0.35 * n) * (261 / f0) ** 0.4
        for detune in (-0.35, 0.4):
            turn = rng.random() * 0.6
            out += level * 0.5 * np.sin(2 * np.pi * f * 2 ** (detune / 1200) * t + turn) * (0.6 * np.exp(-6.91 * t / quick) + 0.4 * np.exp(-6.91 * t / slow))
    out *= rise(t, 0.005)
    return damped(add(out, mallet(rng, 500, 0.06), 0, 0.10 * (0.4 + force)), held, 0.22) * (0.35 + 0.65 * force)


def nylon(f0, held, force, rng):
    """A plucked nylon string over a small box."""
    seconds = min(held + 0.3, 3.2)
    t = axis(seconds)
    out = np.zeros_like(t)
    spot = 0.17 + 0.05 * rng.random()
    for n in range(1, 15):
        f = n * f0 * np.sqrt(1 + 0.00008 * n * n)
        if f > 6500:
            break
        level = abs(np.sin(np.pi * n * spot)) * n ** -1.15 * np.exp(-f / (1800 + 2800 * force))
        out += level * np.sin(2 * np.pi * f * t + rng.random() * 0.4) * np.exp(-6.91 * t / (3.0 / (1 + 0.28 * n) * (196 / f0) ** 0.35))
    out *= rise(t, 0.0025)
    box = modes(118, [(1, 0.10, 0.12), (1.9, 0.07, 0.08)], 0.15)
    return damped(add(add(out, box, 0, force), mallet(rng, 2200, 0.02), 0, 0.05), held, 0.12) * (0.4 + 0.6 * force)


def bass(f0, held, force, rng):
    """An upright bass, plucked with the side of the finger."""
    seconds = min(held + 0.25, 2.4)
    t = axis(seconds)
    out = np.zeros_like(t)
    for n, level in enumerate((1, 0.62, 0.34, 0.17, 0.09, 0.05), 1):
        out += level * np.sin(2 * np.pi * n * f0 * (t + 0.00022 * np.exp(-t / 0.03))) * np.exp(-6.91 * t / (2.3 / n ** 0.75))
    return damped(add(out * rise(t, 0.006), mallet(rng, 600, 0.04), 0, 0.12), held, 0.1) * (0.5 + 0.5 * force)


def ocarina(f0, held, force, rng):
    """A clay flute with a little breath noise and late vibrato."""
    seconds = held + 0.16
    t = axis(seconds)
    late = np.clip((t - 0.28) / 0.4, 0, 1)
    cents = 9 * late * np.sin(2 * np.pi * 4.9 * t + rng.random()) - 45 * np.exp(-t / 0.028)
    phase = 2 * np.pi * np.cumsum(f0 * 2 ** (cents / 1200)) / RATE
    body = np.sin(phase) + 0.10 * np.sin(2 * phase) + 0.07 * np.sin(3 * phase) + 0.012 * np.sin(5 * phase)
    air = noise(seconds, f0 * 1.5, min(f0 * 5, 6000), rng, -3) * 0.05 * (0.5 + np.exp(-t / 0.05))
    swell = rise(t, 0.055) * (1 + 0.10 * late * np.sin(2 * np.pi * 4.9 * t))
    fall = np.where(t < held - 0.03, 1, 0.5 + 0.5 * np.cos(np.pi * np.clip((t - held + 0.03) / 0.17, 0, 1)))
    return (body + air) * swell * fall * (0.5 + 0.5 * force)


def strings(f0, held, force, rng):
    """Three players at the back of the room."""
    seconds = held + 0.9
    t = axis(seconds)
    out = np.zeros_like(t)
    for _ in range(3):
        drift = 1 + 0.0016 * np.sin(2 * np.pi * (0.3 + 0.5 * rng.random()) * t + 6 * rng.random()) + 0.0012 * rng.standard_normal()
        phase = 2 * np.pi * np.cumsum(f0 * drift) / RATE + 6.28 * rng.random()
        for n in range(1, 9):
            if n * f0 < 3500:
                out += n ** -1.3 * np.exp(-n * f0 / 1300) * np.sin(n * phase + 6.28 * rng.random())
    return out * np.clip(t / 0.5, 0, 1) ** 1.2 * np.where(t < held, 1, np.cos(np.pi / 2 * np.clip((t - held) / 0.9, 0, 1)) ** 1.5) * force


def struck(instrument, **how):
    """Lets marimba, kalimba and bell ring out."""
    colour = {marimba: "hard", kalimba: "bright"}.get(instrument)

    def play(f0, held, force, rng):
        extra = {colour: how.get(colour, 0.5) * (0.45 + 0.75 * force)} if colour else {}
        return instrument(f0, rng, **{**how, **extra}) * (0.35 + 0.65 * force)
    return play


def pizzicato(f0, held, force, rng):
    return damped(nylon(f0, 0.5, force, rng), 0.10, 0.28)


def shaker(f0, held, force, rng):
    """A shaker: a soft start, then the grains hit."""
    return noise(0.09, 3400, 8200, rng, -2) * hump(0.09, 0.35, 1.2) * force


def brush(f0, held, force, rng):
    return noise(0.35, 900, 5200, rng, -4) * np.exp(-axis(0.35) * 22) * rise(axis(0.35), 0.006) * force


def snap(f0, held, force, rng):
    first = decay(noise(0.05, 1300, 3600, rng, -2), 0.045, 0.0008)
    return add(first * 0.6, first, 0.011) * force


def drum(f0, held, force, rng):
    return thump(f0 or 64, 0.3, 9, 0.2) * force


def wood(f0, held, force, rng):
    return block(f0, rng, 0.4, 0.5) * force


# --- the loop ---------------------------------------------------------------------------------------------------------------

class Loop:
    """Tracks of equal length, each a closed loop. Beats may swing, and notes vary slightly in time."""

    def __init__(self, bars, tempo, swing=0.5, seed=1, bar=4):
        beats = bars * bar
        self.length = smooth(int(beats * 60 / tempo * RATE))
        self.beat = self.length / beats / RATE
        self.swing = swing
        self.rng = np.random.default_rng(seed)
        self.tracks = {}
        self.takes = {}

    def seconds(self, beat):
        whole, part = divmod(beat, 1)
        part = part * self.swing * 2 if part < 0.5 else self.swing + (part - 0.5) * (1 - self.swing) * 2
        return (whole + part) * self.beat

    def play(self, track, instrument, notes, force=0.6, pan=0.0, loose=0.006, legato=0.95):
        """Notes are (beat, midi number, length[, strength]). The number 0 plays percussion at its own pitch."""
        out = self.tracks.setdefault(track, np.zeros((self.length, 2), np.float32))
        for beat, number, length, *own in notes:
            strength = (own[0] if own else force) * (1 + 0.07 * self.rng.standard_normal())
            if number:
                strength *= phrase(beat)
            strength = float(np.clip(strength, 0.05, 1))
            held = (self.seconds(beat + length) - self.seconds(beat)) * legato
            sound = place(self.take(instrument, number, held, strength), pan)
            start = int((self.seconds(beat) + loose * self.rng.standard_normal()) * RATE)
            while len(sound):
                start %= self.length
                part = sound[:self.length - start]
                out[start:start + len(part)] += part
                sound, start = sound[len(part):], start + len(part)

    def take(self, instrument, number, held, strength):
        """One of three versions of a note, so that repetitions sound natural."""
        takes = self.takes.setdefault((instrument, number, round(held, 1), round(strength * 7)), [])
        if len(takes) < 3:
            takes.append(instrument(hertz(number) if number else 0, held, strength, self.rng).astype(np.float32))
            return takes[-1]
        return takes[self.rng.integers(3)]

    def mix(self, levels, answer, target):
        """`levels`: track → (relative loudness in dB, reverb in dB, lowest frequency)."""
        dry, wet = np.zeros((self.length, 2)), np.zeros((self.length, 2))
        for name in list(self.tracks):
            track = self.tracks.pop(name)
            level, send, low = levels[name]
            track = ring(track, lambda f: 1 / np.sqrt(1 + (low / np.maximum(f, 0.1)) ** 4))
            track *= db(level - steady_loudness(track))
            dry += track
            wet += track * db(send)
        room_ring = np.concatenate([answer, np.zeros((self.length - len(answer), 2))])
        out = dry + np.fft.irfft(np.fft.rfft(wet, axis=0) * np.fft.rfft(room_ring, axis=0), self.length, axis=0)
        air = lambda f: 1 + (db(8) - 1) / (1 + (1400 / np.maximum(f, 0.1)) ** 2)
        out = ring(out, lambda f: air(f) / np.sqrt(1 + (32 / np.maximum(f, 0.1)) ** 6))
        out = hold_together(out * db(-16 - steady_loudness(out)))
        out = saturate(out, 0.9)
        return out * db(target - steady_loudness(out))


def phrase(beat):
    """Accents the first beat, softens notes between the beats, and swells over four bars."""
    accent = 1.08 if beat % 4 < 0.01 else 1.0 if beat % 1 < 0.01 else 0.90
    return accent * (0.94 + 0.14 * np.sin(np.pi * (beat % 16) / 16))


def ring(x, curve):
    """Filters a closed loop."""
    return np.fft.irfft(np.fft.rfft(x, axis=0) * curve(np.fft.rfftfreq(len(x), 1 / RATE))[:, None], len(x), axis=0)


def hold_together(x, threshold=-15.0, ratio=2.0, window=0.12):
    """Compresses peaks gently, looking ahead and back around the loop."""
    f = np.fft.rfftfreq(len(x), 1 / RATE)
    power = np.fft.irfft(np.fft.rfft((x ** 2).mean(axis=1)) * np.exp(-(f * window) ** 2 * 2), len(x))
    over = np.maximum(10 * np.log10(np.maximum(power, 1e-9)) + 3 - threshold, 0)
    return x * db(-over * (1 - 1 / ratio))[:, None]


def steady_loudness(x):
    """Programme loudness as in EBU R 128: blocks of 0.4 s, without the quiet ones."""
    power = (ring(x, weigh) ** 2).sum(axis=1)
    n = int(0.1 * RATE)
    steps = power[:len(power) // n * n].reshape(-1, n).mean(axis=1)
    blocks = np.convolve(np.concatenate([steps, steps[:3]]), np.ones(4) / 4, "valid")
    loud = blocks[blocks > 10 ** ((-70 + 0.691) / 10)]
    loud = loud[loud > loud.mean() / 10]
    return -0.691 + 10 * np.log10(loud.mean())


def smooth(n):
    """The next length that is fast for the Fourier transform."""
    while True:
        rest = n
        for prime in (2, 3, 5, 7):
            while rest % prime == 0:
                rest //= prime
        if rest == 1:
            return n
        n += 1
