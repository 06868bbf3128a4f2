"""The instruments: struck wood and metal, plucked tines, breath, noise, reverb, and the finishing of a sound.

A signal is a float array with one column for mono or two for stereo. Times are in seconds, pitches in hertz, levels in decibels.
Random numbers come from a generator with a seed from the caller, so that each run writes the same files.
"""
import subprocess
import wave

import numpy as np

RATE = 44100
NAMES = {"C": 0, "D": 2, "E": 4, "F": 5, "G": 7, "A": 9, "B": 11}


def pitch(name):
    """'A4' is 440 Hz; 'Bb3' and 'F#5' work too."""
    half = NAMES[name[0]] + name.count("#") - name[1:].count("b")
    return 440.0 * 2 ** ((half - 9) / 12 + int(name[-1]) - 4)


def db(level):
    return 10 ** (level / 20)


def axis(seconds):
    return np.arange(int(round(seconds * RATE))) / RATE


# --- sources ---------------------------------------------------------------------------------------------------------

def modes(f0, table, seconds, attack=0.0015, bend=0.0, bend_time=0.03):
    """A struck body: each row of the table is (frequency ratio, level, time to fall by 60 dB). `bend`: semitones above the pitch at the start."""
    t = axis(seconds)
    glide = bend * np.exp(-t / bend_time)
    phase = np.cumsum(2 ** (glide / 12)) / RATE if bend else t
    out = np.zeros_like(t)
    for ratio, level, t60 in table:
        f = f0 * ratio
        if f < RATE * 0.42:
            out += level * np.sin(2 * np.pi * f * phase) * np.exp(-6.91 * t / t60)
    return out * rise(t, attack)


def rise(t, attack):
    return np.where(t < attack, 0.5 - 0.5 * np.cos(np.pi * np.minimum(t / max(attack, 1e-6), 1)), 1.0)


def noise(seconds, low, high, rng, slope=0.0, edge=0.35):
    """Noise between two pitches with soft edges (in octaves); `slope` in dB per octave."""
    n = int(round(seconds * RATE))
    raw = rng.standard_normal(max(n, RATE // 4) + 2048)
    out = shape(raw, lambda f: band(f, low, high, edge) * (np.maximum(f, 20) / low) ** (slope / 6.02))[1024:-1024]
    return out[:n] * (0.3 / out.std())


def band(f, low, high, edge=0.35):
    octave = np.log2(np.maximum(f, 1))
    up = 1 / (1 + np.exp(-(octave - np.log2(low)) / edge * 4))
    down = 1 / (1 + np.exp((octave - np.log2(high)) / edge * 4))
    return up * down


def sweep(start, end, seconds, curve=1.0):
    """A sine that glides from one pitch to the other."""
    t = axis(seconds)
    f = start * (end / start) ** ((t / seconds) ** curve)
    return np.sin(2 * np.pi * np.cumsum(f) / RATE)


def decay(x, t60, attack=0.001):
    t = np.arange(len(x)) / RATE
    return x * np.exp(-6.91 * t / t60) * rise(t, attack)


def hump(seconds, peak=0.3, power=1.5):
    """A soft rise and fall: 0 at both ends, 1 at the share `peak` of the time."""
    u = axis(seconds) / seconds
    up = np.sin(np.pi / 2 * np.minimum(u / peak, 1)) ** power
    down = np.cos(np.pi / 2 * np.clip((u - peak) / (1 - peak), 0, 1)) ** power
    return up * down


# --- instruments -------------------------------------------------------------------------------------------------------

def marimba(f0, rng, hard=0.4, ring=1.0, seconds=None):
    """A wooden bar with a resonator: round fundamental, a short overtone, and some mallet noise."""
    t60 = ring * 1.9 * (220 / f0) ** 0.55
    seconds = seconds or min(t60 * 1.15, 3.0)
    wobble = 1 + 0.002 * rng.standard_normal(3)
    bar = modes(f0, [(1, 1, t60), (3.93 * wobble[0], 0.36 * hard, t60 * 0.22), (9.4 * wobble[1], 0.22 * hard ** 1.6, t60 * 0.07),
                     (2.0, 0.03, t60 * 0.5), (0.998, 0.12, t60 * 1.3)], seconds, attack=0.0022)
    return add(bar, 0.25 * hard * mallet(rng, 900 + 900 * hard))


def kalimba(f0, rng, bright=0.5, ring=1.0, seconds=None):
    """A steel tine on a wooden box: a pure tone, a short glassy overtone, and the noise of thumb and box."""
    t60 = ring * 1.6 * (440 / f0) ** 0.45
    seconds = seconds or min(t60 * 1.1, 2.6)
    tine = modes(f0, [(1, 1, t60), (2.0, 0.10, t60 * 0.45), (3.0, 0.035, t60 * 0.3), (5.42, 0.11 * bright, t60 * 0.13),
                      (6.3, 0.05 * bright, t60 * 0.09)], seconds, attack=0.0018, bend=0.18, bend_time=0.02)
    box = modes(165, [(1, 0.16, 0.09), (1.9, 0.07, 0.05)], 0.14)
    return add(add(tine, box), 0.05 * bright * mallet(rng, 2600))


def bell(f0, rng, soft=0.6, ring=1.0, seconds=None):
    """A small celesta plate under a felt hammer."""
    t60 = ring * 2.3 * (880 / f0) ** 0.5
    seconds = seconds or min(t60 * 1.1, 3.4)
    upper = 1 - soft
    return modes(f0, [(1, 1, t60), (1.003, 0.25, t60 * 0.9), (2.0, 0.10, t60 * 0.4), (2.756, 0.20 * upper + 0.03, t60 * 0.3),
                      (5.404, 0.16 * upper, t60 * 0.12)], seconds, attack=0.002 + 0.003 * soft)


def block(f0, rng, hard=0.5, ring=1.0):
    """A hollow piece of wood, knocked."""
    t60 = 0.12 * ring
    body = modes(f0, [(1, 1, t60), (1.47, 0.34, t60 * 0.7), (2.09, 0.3 * hard, t60 * 0.5), (2.92, 0.2 * hard, t60 * 0.35),
                      (4.2, 0.12 * hard, t60 * 0.22)], max(0.16, t60 * 1.3), attack=0.0008, bend=0.5, bend_time=0.008)
    return add(body, 0.3 * hard * mallet(rng, 1800))


def mallet(rng, colour, seconds=0.03):
    """The attack: a few milliseconds of muffled noise."""
    return decay(noise(seconds, 90, colour, rng), seconds * 0.6, attack=0.0012) * 2.2


def thump(f0, seconds=0.2, drop=5.0, t60=0.16):
    """A low, dull drum."""
    return modes(f0, [(1, 1, t60), (1.6, 0.2, t60 * 0.5)], seconds, attack=0.003, bend=drop, bend_time=0.018)


# --- putting together ----------------------------------------------------------------------------------------------------

def add(a, b, at=0.0, gain=1.0):
    """Mixes b into a from `at` seconds on. The result is as long as necessary, and stereo if one of them is."""
    i = int(round(at * RATE))
    if a.ndim != b.ndim:
        a, b = wide(a), wide(b)
    size = max(len(a), i + len(b))
    out = np.zeros((size,) + a.shape[1:])
    out[:len(a)] += a
    out[i:i + len(b)] += gain * b
    return out


def mix(*parts):
    """Parts are (signal, start, gain in dB) or (signal, start, gain, pan −1…1)."""
    out = np.zeros(1)
    for signal, at, gain, *pan in parts:
        out = add(out, place(signal, pan[0]) if pan else signal, at, db(gain))
    return out


def wide(x):
    return x if x.ndim == 2 else np.stack([x, x], axis=1)


def place(x, pan):
    angle = (pan + 1) * np.pi / 4
    return np.stack([x * np.cos(angle), x * np.sin(angle)], axis=1) * np.sqrt(2)


def shape(x, curve):
    """Filters with a gain curve over frequency, without phase shift. The ends are padded, so that nothing wraps around."""
    n = len(x)
    size = 1 << int(np.ceil(np.log2(n + 4096)))
    spectrum = np.fft.rfft(x, size, axis=0)
    gain = curve(np.fft.rfftfreq(size, 1 / RATE))
    return np.fft.irfft(spectrum * (gain if x.ndim == 1 else gain[:, None]), size, axis=0)[:n]


def lowpass(x, f, order=2):
    return shape(x, lambda q: 1 / np.sqrt(1 + (q / f) ** (2 * order)))


def highpass(x, f, order=2):
    return shape(x, lambda q: 1 / np.sqrt(1 + (f / np.maximum(q, 0.1)) ** (2 * order)))


def saturate(x, drive=1.0):
    """Rounds off peaks like tape saturation; quiet parts stay unchanged."""
    return np.tanh(x * drive) / drive


def room(rng, seconds=1.1, damp=4200.0, early=0.012):
    """The impulse response of a small wooden room, one column per ear: a few early reflections, then a tail that loses its treble first."""
    t = axis(seconds * 1.15)
    out = np.zeros((len(t), 2))
    for side in range(2):
        for low, high, share in ((90, 500, 1.0), (500, 2000, 0.85), (2000, damp, 0.55), (damp, damp * 2, 0.3)):
            tail = noise(len(t) / RATE, low, high, rng) * np.exp(-6.91 * t / (seconds * share))
            out[:, side] += tail * (1 if high <= 2000 else 0.5)
        out[:, side] *= np.clip((t - early) / 0.02, 0, 1)
        for _ in range(7):
            i = int((0.004 + 0.03 * rng.random()) * RATE)
            out[i, side] += 5 * rng.choice([-1, 1]) * (1 - i / RATE / 0.05)
    out = highpass(out, 200)                       # low frequencies in the reverb would make the music muddy
    return out / np.sqrt((out ** 2).sum(axis=0))


def reverb(x, answer, wet):
    """Adds reverb, `wet` in dB relative to the dry sound."""
    x = wide(x)
    n = len(x) + len(answer)
    size = 1 << int(np.ceil(np.log2(n)))
    tail = np.fft.irfft(np.fft.rfft(x, size, axis=0) * np.fft.rfft(answer, size, axis=0), size, axis=0)[:n]
    return add(x, tail, 0, db(wet))


# --- measuring and writing -----------------------------------------------------------------------------------------------

def weigh(f):
    """The ear's sensitivity to a frequency, as in ITU-R BS.1770: less bass, a little more treble."""
    low = 1 / np.sqrt(1 + (38.0 / np.maximum(f, 0.1)) ** 4)
    return low * (1 + (db(4.0) - 1) / (1 + (1500.0 / np.maximum(f, 0.1)) ** 2.6))


def loudness(x, window=0.2):
    """The loudness of the loudest `window` seconds, in LUFS. The ear judges short sounds over about a fifth of a second."""
    x = wide(x)
    power = (shape(np.concatenate([x, np.zeros((int(window * RATE), 2))]), weigh) ** 2).sum(axis=1)
    total = np.concatenate([[0], np.cumsum(power)])
    n = int(window * RATE)
    return -0.691 + 10 * np.log10(max((total[n:] - total[:-n]).max() / n, 1e-12))


def finish(x, target, peak=-3.0, fade=0.012, floor=-66.0):
    """Trims and fades the ends, sets the loudness, and rounds off peaks above `peak`."""
    x = highpass(x, 45)
    x = x * db(target - loudness(x))
    top = np.abs(x).max()
    if top > db(peak):
        knee = db(peak) * 0.7
        over = np.abs(x) > knee
        room_left = db(peak) - knee
        x = np.where(over, np.sign(x) * (knee + room_left * np.tanh((np.abs(x) - knee) / room_left)), x)
    loud = np.nonzero((np.abs(x) if x.ndim == 1 else np.abs(x).max(axis=1)) > db(floor))[0]
    x = x[:min(len(x), loud[-1] + int(fade * RATE))]
    n = int(fade * RATE)
    out = 0.5 + 0.5 * np.cos(np.linspace(0, np.pi, n))
    start = 0.5 - 0.5 * np.cos(np.linspace(0, np.pi, 24))
    x[-n:] *= out if x.ndim == 1 else out[:, None]
    x[:24] *= start if x.ndim == 1 else start[:, None]
    return x


def write(path, x, rng):
    """16 bits with a little dither, which keeps long tails smooth."""
    channels = 1 if x.ndim == 1 else 2
    steps = x * 32767 + (rng.random(x.shape) - rng.random(x.shape)) * 0.5
    steps[0] = steps[-1] = 0
    with wave.open(str(path), "wb") as file:
        file.setnchannels(channels)
        file.setsampwidth(2)
        file.setframerate(RATE)
        file.writeframes(np.clip(np.round(steps), -32768, 32767).astype("<i2").tobytes())


def read(path):
    """Reads any sound file as the player hears it."""
    raw = subprocess.run(["ffmpeg", "-v", "error", "-i", str(path), "-f", "f32le", "-ac", "2", "-ar", str(RATE), "-"],
                         check=True, capture_output=True).stdout
    return np.frombuffer(raw, "<f4").reshape(-1, 2).astype(float)
