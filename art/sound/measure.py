"""`measure.py FILE…` prints length, peak, loudness, brightness, attack, decay, and whether the ends are clean.

`measure.py --picture PNG SECONDS FILE…` draws their spectrograms.
"""
import re
import subprocess
import sys
from pathlib import Path

import numpy as np

from synth import RATE, loudness, read

TITLE = f"{'file':<22}{'s':>6}{'peak':>7}{'200ms':>7}{'M max':>7}{'I':>7}{'centre':>7}{'>5k':>6}{'attack':>7}{'-20dB':>7}{'ends':>12}"


def describe(path):
    x = read(path)
    both = x.mean(axis=1)
    power = np.abs(np.fft.rfft(both)) ** 2
    f = np.fft.rfftfreq(len(both), 1 / RATE)
    centre = np.exp((np.log(np.maximum(f, 20)) * power).sum() / power.sum())
    treble = 10 * np.log10(power[f > 5000].sum() / power.sum() + 1e-12)
    block = 88
    curve = np.sqrt((both[:len(both) // block * block].reshape(-1, block) ** 2).mean(axis=1))
    top = curve.argmax()
    after = np.nonzero(curve[top:] > curve[top] / 10)[0]
    meter = subprocess.run(["ffmpeg", "-hide_banner", "-nostats", "-i", str(path), "-af", "apad=pad_dur=0.5,ebur128=framelog=verbose",
                            "-f", "null", "-", "-loglevel", "verbose"], capture_output=True, text=True).stderr
    momentary = [float(m) for m in re.findall(r" M:\s*(-?[\d.]+)", meter)]
    whole = re.findall(r"I:\s*(-?[\d.]+) LUFS", meter)
    return (f"{Path(path).stem:<22}{len(x) / RATE:>6.2f}{20 * np.log10(np.abs(x).max()):>7.1f}{loudness(x):>7.1f}"
            f"{max(momentary, default=-99):>7.1f}{float(whole[-1]) if whole else -99:>7.1f}{centre:>7.0f}{treble:>6.0f}"
            f"{top * block / RATE * 1000:>5.0f}ms{after[-1] * block / RATE * 1000:>5.0f}ms"
            f"{20 * np.log10(np.abs(x[:8]).max() + 1e-6):>6.0f}{20 * np.log10(np.abs(x[-8:]).max() + 1e-6):>6.0f}")


def picture(paths, target, seconds=0.8, width=400, height=300, floor=-75):
    """Spectrograms side by side, 60 Hz to 16 kHz on a logarithmic scale (a line per octave from 125 Hz up), with the level curve below."""
    tiles = []
    for path in paths:
        x = read(path).mean(axis=1)
        x = np.concatenate([np.zeros(1024), x, np.zeros(int(seconds * RATE) + 2048)])
        rows = 60 * (16000 / 60) ** np.linspace(1, 0, height)
        starts = np.linspace(0, seconds * RATE, width).astype(int)
        frames = np.stack([x[i:i + 2048] for i in starts]) * np.hanning(2048)
        level = np.abs(np.fft.rfft(frames, 8192)) / 512
        spectrum = 20 * np.log10(level[:, np.round(rows / RATE * 8192).astype(int)].T + 1e-9)
        tile = np.clip((spectrum - floor) / -floor, 0, 1)
        for octave in range(7):
            tile[int(np.log(16000 / (125 * 2 ** octave)) / np.log(16000 / 60) * (height - 1)), ::6] += 0.12
        curve = 20 * np.log10(np.sqrt((frames ** 2).mean(axis=1)) + 1e-9)
        bars = (np.arange(100)[::-1, None] < (np.clip((curve + 70) / 60, 0, 1) * 100)[None]) * 0.8
        tile = np.concatenate([tile, np.ones((2, width)) * 0.3, bars])
        tile[:, -2:] = 0.3
        tiles.append(tile)
    rows = [np.concatenate(tiles[i:i + 4] + [np.zeros_like(tiles[0])] * (4 - len(tiles[i:i + 4])), axis=1) for i in range(0, len(tiles), 4)]
    v = np.clip(np.concatenate(rows), 0, 1)
    rgb = np.stack([np.clip(v * 2.2 - 0.3, 0, 1), np.clip(v * 2.4 - 1.2, 0, 1), np.clip(0.15 + v * 1.5 - (v > 0.55) * (v - 0.55) * 3, 0, 1)], axis=2)
    subprocess.run(["ffmpeg", "-v", "error", "-y", "-f", "rawvideo", "-pix_fmt", "rgb24", "-s", f"{v.shape[1]}x{v.shape[0]}", "-i", "-",
                    "-frames:v", "1", str(target)], input=(rgb * 255).astype(np.uint8).tobytes(), check=True)


if __name__ == "__main__":
    names = sys.argv[1:]
    if names[0] == "--picture":
        picture(names[3:], names[1], float(names[2]))
    else:
        print(TITLE)
        for name in names:
            print(describe(name))
