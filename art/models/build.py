"""Builds all models and writes meshes, templates and the list of kinds.

    blender -b --factory-startup -P build.py                  # everything
    blender -b --factory-startup -P build.py -- food_1 toy    # these models and families
"""
import importlib
import json
import os
import sys
import traceback

here = os.path.dirname(os.path.abspath(__file__))
sys.path.insert(0, here)
import numpy as np

import glb
import solids
from catalogue import FAMILIES, KINDS, OTHERS, PIECES
from shapes import length, rotation
from small import small
from toy import Toy

content = os.path.join(here, '..', '..', 'content')


def build(entry):
    toy = Toy()
    entry.model(toy)
    points, normals, colors, faces = toy.mesh()
    shift, size, yaw = np.zeros(3), 1, rotation(0, entry.yaw, 0)
    if entry.wide:                                          # around the centre of mass, unless that looks off-centre in a slot
        middle = (points.min(0) + points.max(0)) / 2
        shift = middle + np.clip(toy.centre() - middle, -.15, .15)
        points, normals = (points - shift) @ yaw.T, normals @ yaw.T
        size = entry.wide / np.ptp(points, axis=0).max()
        points *= size
    glb.write(place('models', entry, '.glb'), entry.name.split('/')[-1], points, normals, colors, faces, entry.rough, small(points, normals, colors, faces))

    full = 1
    if entry.tag:
        forms = entry.forms
        if forms:
            forms = ' '.join([forms.split()[0]] + [f'{float(v) * size:.3g}' for v in forms.split()[1:]])
        else:
            forms, full = solids.fit(points, lambda p: toy.distance(p / size @ yaw + shift) * size)
        name = f' name="{entry.name.split("/")[-1]}"' if entry.family == 'propcube' else ''
        with open(place('prefabs', entry, '.xml'), 'w') as file:
            file.write(f'<node{name} tag="{entry.tag}" layer="8" turn="{entry.lean - 90} 180 0">'
                       f'<figure model="models/{entry.name}"/><solid forms="{forms}" kind="free"/></node>\n')
    print(f'{entry.name:14} {entry.title:16} {len(faces):5} triangles {len(points):5} points', '' if full == 1 else f'{full:.0%} of its hull, {forms.count("ball")} balls', flush=True)


def place(folder, entry, ending):
    path = os.path.join(content, folder, entry.name + ending)
    os.makedirs(os.path.dirname(path), exist_ok=True)
    return path


def lightness(colors, weights):
    """L* of the average colour, 0 to 100."""
    y = (.2126, .7152, .0722) @ colors @ weights / weights.sum()
    return 116 * np.cbrt(y) - 16 if y > .0089 else 903.3 * y


def line(number, kind):
    """The data about a kind for tables and levels."""
    points, _, colors, faces = glb.read(place('models', kind, '.glb'))
    corner = points[faces]
    area = length(np.cross(corner[:, 1] - corner[:, 0], corner[:, 2] - corner[:, 0]))
    wide, high, _ = np.ptp(points @ rotation(kind.lean, 0, 0).T, axis=0)
    icon = min(100 / wide, 104 / high) / 70                 # leaves room for the number on the card of a wanted object; 70 is the common scale
    return {'id': number, 'name': kind.name, 'title': kind.title, 'family': kind.family, 'color': kind.color, 'outline': kind.outline,
            'lightness': round(float(lightness(colors[faces].mean(1).T, area))), 'rotateX': kind.lean - 90, 'rotateY': 180,
            'frontX': kind.lean, 'frontY': 180, 'height': round(float(icon), 2), 'size': [round(float(s), 2) for s in np.ptp(points, axis=0)],
            'triangles': len(faces)}


def main():
    wanted = sys.argv[sys.argv.index('--') + 1:] if '--' in sys.argv else []
    for family in FAMILIES:
        importlib.import_module('kinds.' + family)
    for family in OTHERS:
        importlib.import_module(family)
    listed = os.path.join(here, 'kinds.json')
    with open(listed) as file:
        numbers = {kind['name']: kind['id'] for kind in json.load(file)}
    KINDS.sort(key=lambda kind: numbers.get(kind.name, len(numbers) + 1))     # new kinds come last, because levels refer to the others by their number
    failed = False
    for entry in KINDS + PIECES:
        if not wanted or entry.name in wanted or entry.family in wanted:
            try:
                build(entry)
            except Exception:
                failed = True
                print(entry.name, 'failed\n', traceback.format_exc(limit=-3), flush=True)
    if not failed:
        lines = [json.dumps(line(i + 1, kind)) for i, kind in enumerate(KINDS)]
        with open(listed, 'w') as file:
            file.write('[\n' + ',\n'.join(lines) + '\n]\n')
    sys.exit(failed)


main()
