"""Models every kind of object and writes its mesh, its template and its line in the list of kinds.

    blender -b --factory-startup -P build.py                  # all of them
    blender -b --factory-startup -P build.py -- food_1 toy    # these kinds and families
"""
import importlib
import json
import os
import sys

here = os.path.dirname(os.path.abspath(__file__))
sys.path.insert(0, here)
import numpy as np

import glb
from catalogue import FAMILIES, KINDS
from shapes import length
from toy import Toy, linear

content = os.path.join(here, '..', '..', 'content')


def lightness(colors, weights):
    """L* of the average colour, 0 to 100."""
    y = (colors @ (.2126, .7152, .0722)) @ weights / weights.sum()
    return 116 * np.cbrt(y) - 16 if y > .0089 else 903.3 * y


def build(kind):
    toy = Toy()
    kind.model(toy)
    points, normals, colors, faces = toy.mesh()
    points = points - toy.centre()
    size = kind.wide / np.ptp(points, axis=0).max()
    points *= size
    glb.write(os.path.join(content, 'models', kind.name + '.glb'), kind.name, points, normals, colors, faces, kind.rough)

    forms = '; '.join(' '.join([form.split()[0]] + [f'{float(v) * size:.3g}' for v in form.split()[1:]]) for form in kind.forms.split(';'))
    with open(os.path.join(content, 'prefabs', kind.name + '.xml'), 'w') as file:
        file.write(f'<node tag="Item" layer="8" turn="{kind.lean - 90} 180 0"><figure model="models/{kind.name}"/><solid forms="{forms}" kind="free"/></node>\n')

    corner = points[faces]
    area = length(np.cross(corner[:, 1] - corner[:, 0], corner[:, 2] - corner[:, 0]))
    light = lightness(colors[faces].mean(1), area)
    print(f'{kind.name:10} {kind.title:14} {len(faces):5} triangles  {len(points):5} points  L* {light:.0f}', flush=True)
    return {'lightness': round(float(light)), 'height': 1.0, 'size': [round(float(s), 2) for s in np.ptp(points, axis=0)]}


def main():
    wanted = sys.argv[sys.argv.index('--') + 1:] if '--' in sys.argv else []
    for family in FAMILIES:
        importlib.import_module('kinds.' + family)
    for folder in 'models', 'prefabs':
        os.makedirs(os.path.join(content, folder), exist_ok=True)

    path = os.path.join(here, 'kinds.json')
    measured = {k['name']: k for k in json.load(open(path))} if os.path.exists(path) else {}
    for kind in KINDS:
        if not wanted or kind.name in wanted or kind.family in wanted:
            measured[kind.name] = build(kind)
    rows = []
    for i, kind in enumerate(KINDS):
        known = measured.get(kind.name, {})
        rows.append({'id': i + 1, 'name': kind.name, 'title': kind.title, 'family': kind.family, 'color': kind.color,
                     'outline': kind.outline, 'rotateX': kind.lean - 90, 'rotateY': 180, 'frontX': -kind.lean, 'frontY': 180,
                     **{k: known[k] for k in ('lightness', 'height', 'size') if k in known}})
    with open(path, 'w') as file:
        file.write('[\n' + ',\n'.join(json.dumps(row) for row in rows) + '\n]\n')


main()
