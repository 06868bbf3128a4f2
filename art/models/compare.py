"""Finds kinds that players could confuse, and writes their names to alike.json.

    blender -b --factory-startup -P compare.py [-- sheet.png]

Every kind is drawn from six sides at 60 pixels on the floor's colour. Each view of one kind is compared with each view of the other,
rotated in eight steps, for normal, red-blind and green-blind eyes. Narrow sides are left out, because toys rarely lie on their edge.

The same is done with one half of each toy, as if it were half hidden in a heap. This list is too long for alike.json and is only printed: check its first pairs after
a change, and add those that you would confuse yourself to apart.json by hand.
"""
import json
import os
import sys
import tempfile

here = os.path.dirname(os.path.abspath(__file__))
sys.path.insert(0, here)
import bpy
import numpy as np

import sheet

SIZE, TURNS = 60, 8
SIDES = (0, 0, 0), (0, 180, 0), (0, 90, 0), (0, -90, 0), (90, 0, 0), (-90, 0, 0)
FLOOR = np.array([.485, .440, .838])
LISTED = 40
LEAST = 8000                                                  # minimum contrast for a half with a visible part of the toy
LIMIT = 18.5                                                  # mean difference in lightness and colour below which two kinds are alike

# converts linear RGB to the colours seen by red-blind and green-blind people (Machado, Oliveira and Fernandes, full loss)
EYES = {
    'all': np.eye(3),
    'red-blind': np.array([[.152286, 1.052583, -.204868], [.114503, .786281, .099216], [-.003882, -.048116, 1.051998]]),
    'green-blind': np.array([[.367322, .860646, -.227968], [.280085, .672501, .047413], [-.011820, .042940, .968881]])}


def draw(found, path):
    """One picture with a row of six views for each model."""
    bpy.ops.wm.read_factory_settings(use_empty=True)
    columns = 4 * len(SIDES)
    rows = -(-len(found) // 4)
    pitch = 3.3
    sheet.studio(columns * SIZE, rows * SIZE, columns * pitch, 16)
    bpy.context.scene.camera.data.sensor_fit = 'HORIZONTAL'
    bpy.context.scene.render.film_transparent = True
    paint = sheet.material()
    for i, (model, kind) in enumerate(found):
        for j, turn in enumerate(SIDES):
            column = i % 4 * len(SIDES) + j
            sheet.show(model, turn, ((column - (columns - 1) / 2) * pitch, ((rows - 1) / 2 - i // 4) * pitch, 0), paint)
    bpy.context.scene.render.filepath = path
    bpy.ops.render.render(write_still=True)
    image = bpy.data.images.load(path)
    pixels = np.array(image.pixels[:]).reshape(rows * SIZE, columns * SIZE, 4)[::-1]
    return [np.stack([pixels[i // 4 * SIZE:][:SIZE, (i % 4 * len(SIDES) + j) * SIZE:][:, :SIZE] for j in range(len(SIDES))]) for i in range(len(found))]


def lab(rgb):
    xyz = rgb.clip(0, 1) @ np.array([[.4124, .2126, .0193], [.3576, .7152, .1192], [.1805, .0722, .9505]]) / (.9505, 1, 1.089)
    f = np.where(xyz > .008856, np.cbrt(xyz), 7.787 * xyz + 16 / 116)
    return np.stack([116 * f[..., 1] - 16, 500 * (f[..., 0] - f[..., 1]), 200 * (f[..., 1] - f[..., 2])], -1)


def turned(views):
    """The views rotated in eight steps, reduced to 20 × 20 pixels."""
    centre = (SIZE - 1) / 2
    y, x = np.mgrid[:SIZE, :SIZE] - centre
    result = []
    for k in range(TURNS):
        a = 2 * np.pi * k / TURNS
        u = np.clip(np.round(np.cos(a) * x - np.sin(a) * y + centre), 0, SIZE - 1).astype(int)
        v = np.clip(np.round(np.sin(a) * x + np.cos(a) * y + centre), 0, SIZE - 1).astype(int)
        result.append(views[:, v, u].reshape(len(views), 20, 3, 20, 3, -1).mean((2, 4)))
    return np.concatenate(result).reshape(len(result) * len(views), -1)


def half_hidden(seen, owner):
    """For each pair the difference of one half, in percent of everything visible there: the mean of all halves and sides, each at the best matching rotation."""
    y, x = np.mgrid[:20, :20] - 9.5
    halves = [np.repeat((np.cos(a) * x + np.sin(a) * y > 0).ravel(), 3) for a in np.arange(8) * np.pi / 4]
    straight = np.concatenate([turned(v)[:len(v)] for v in seen])
    result = np.zeros((len(seen), len(seen)))
    for half in halves:
        other = straight * half
        others = (other ** 2).sum(1)
        for i, views in enumerate(seen):
            own = turned(views) * half
            all_ = (own ** 2).sum(1)[:, None] + others
            fits = np.sqrt(np.maximum(all_ - 2 * own @ other.T, 0) / np.maximum(all_, LEAST)).reshape(TURNS, len(views), -1).min(0)
            result[i] += [100 * fits[:, owner == j].min(1).mean() / len(halves) for j in range(len(seen))]
    return (result + result.T) / 2


def known_pairs():
    return {frozenset(pair) for name in ('alike', 'apart') for pair in json.load(open(os.path.join(here, name + '.json')))}


def main():
    out = sys.argv[sys.argv.index('--') + 1:] if '--' in sys.argv else []
    found = sheet.find([])
    names = [kind['name'] for _, kind in found]
    views = draw(found, out[0] if out else os.path.join(tempfile.gettempdir(), 'compare.png'))
    masks = [v[..., 3:] for v in views]
    # only broad sides
    broad = [np.nonzero(m.sum((1, 2, 3)) > .6 * m.sum((1, 2, 3)).max())[0] for m in masks]
    views, masks = [v[b] for v, b in zip(views, broad)], [m[b] for m, b in zip(masks, broad)]
    owner = np.repeat(np.arange(len(names)), [len(b) for b in broad])
    still = np.concatenate([turned(m)[:len(m)] for m in masks])
    spun = [turned(m) for m in masks]
    worst, hidden = np.full((len(names), len(names)), 1e9), {}
    for name, eye in EYES.items():
        seen = []
        for v in views:
            light = np.where(v < .04045, v / 12.92, ((v + .055) / 1.055) ** 2.4)[..., :3] @ eye.T
            seen.append(lab(light))
            seen[-1] = (seen[-1] - lab(FLOOR @ eye.T)) * v[..., 3:]
        hidden[name] = half_hidden(seen, owner)
        straight = np.concatenate([turned(v)[:len(v)] for v in seen])
        for i in range(len(names)):
            every = turned(seen[i])
            square = np.maximum((every ** 2).sum(1)[:, None] + (straight ** 2).sum(1) - 2 * every @ straight.T, 0)
            union = spun[i].sum(1)[:, None] + still.sum(1) - np.minimum(spun[i][:, None], still).sum(-1)
            best = np.sqrt(square / union).min(0)
            for j in range(len(names)):
                sides = np.sort(best[owner == j])[:2]        # two sides must match, because a single one is soon turned away
                worst[i, j] = min(worst[i, j], sides.mean())
    worst = np.minimum(worst, worst.T)
    pairs = sorted((worst[i, j], names[i], names[j]) for i in range(len(names)) for j in range(i))
    title = {kind['name']: kind['title'] for _, kind in found}
    for difference, a, b in pairs[:90]:
        print(f'{difference:5.1f}  {title[a]} – {title[b]}')
    alike = [[a, b] for difference, a, b in pairs if difference < LIMIT]
    with open(os.path.join(here, 'alike.json'), 'w') as file:
        file.write('[\n' + ',\n'.join(json.dumps(pair) for pair in alike) + '\n]\n')
    print(len(alike), 'pairs of', len(pairs))

    known = known_pairs()
    pairs = sorted((hidden[eye][i, j], names[i], names[j], eye) for i in range(len(names)) for j in range(i) for eye in [min(hidden, key=lambda eye: hidden[eye][i, j])])
    print('\nHalf hidden, and in neither file yet:')
    for difference, a, b, eye in [pair for pair in pairs if frozenset(pair[1:3]) not in known][:LISTED]:
        print(f'{difference:5.1f}  {title[a]} – {title[b]}, {eye} eyes')


main()
