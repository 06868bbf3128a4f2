"""Models every kind of object and writes its mesh, its template and its line in the list of kinds.

    blender -b --factory-startup -P build.py                  # all of them
    blender -b --factory-startup -P build.py -- food_1 toy    # these kinds and families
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
from catalogue import FAMILIES, KINDS
from shapes import length, rotation
from toy import Toy, linear

content = os.path.join(here, '..', '..', 'content')


def lightness(colors, weights):
    """L* of the average colour, 0 to 100."""
    y = (.2126, .7152, .0722) @ colors @ weights / weights.sum()
    return 116 * np.cbrt(y) - 16 if y > .0089 else 903.3 * y


def build(kind):
    toy = Toy()
    kind.model(toy)
    points, normals, colors, faces = toy.mesh()
    yaw = rotation(0, kind.yaw, 0).T
    middle = (points.min(0) + points.max(0)) / 2            # the centre of mass, unless that looks out of place in a slot
    points, normals = (points - middle - np.clip(toy.centre() - middle, -.15, .15)) @ yaw, normals @ yaw
    size = kind.wide / np.ptp(points, axis=0).max()
    points *= size
    glb.write(os.path.join(content, 'models', kind.name + '.glb'), kind.name, points, normals, colors, faces, kind.rough)

    forms = '; '.join(' '.join([form.split()[0]] + [f'{float(v) * size:.3g}' for v in form.split()[1:]]) for form in kind.forms.split(';'))
    with open(os.path.join(content, 'prefabs', kind.name + '.xml'), 'w') as file:
        file.write(f'<node tag="Item" layer="8" turn="{kind.lean - 90} 180 0"><figure model="models/{kind.name}"/><solid forms="{forms}" kind="free"/></node>\n')

    print(f'{kind.name:10} {kind.title:14} {len(faces):5} triangles  {len(points):5} points', flush=True)


def line(number, kind, path):
    """What others need to know about a kind."""
    points, _, colors, faces = glb.read(path)
    corner = points[faces]
    area = length(np.cross(corner[:, 1] - corner[:, 0], corner[:, 2] - corner[:, 0]))
    return {'id': number, 'name': kind.name, 'title': kind.title, 'family': kind.family, 'color': kind.color, 'outline': kind.outline,
            'lightness': round(float(lightness(colors[faces].mean(1).T, area))), 'rotateX': kind.lean - 90, 'rotateY': 180,
            'frontX': kind.lean, 'frontY': 180, 'height': 1.0, 'size': [round(float(s), 2) for s in np.ptp(points, axis=0)],
            'triangles': len(faces)}


def main():
    wanted = sys.argv[sys.argv.index('--') + 1:] if '--' in sys.argv else []
    for family in FAMILIES:
        importlib.import_module('kinds.' + family)
    for folder in 'models', 'prefabs':
        os.makedirs(os.path.join(content, folder), exist_ok=True)

    failed = False
    for kind in KINDS:
        if not wanted or kind.name in wanted or kind.family in wanted:
            try:
                build(kind)
            except Exception:
                failed = True
                print(kind.name, 'failed\n', traceback.format_exc(limit=-3), flush=True)
    model = lambda kind: os.path.join(content, 'models', kind.name + '.glb')
    rows = [json.dumps(line(i + 1, kind, model(kind))) for i, kind in enumerate(KINDS) if os.path.exists(model(kind))]
    with open(os.path.join(here, 'kinds.json'), 'w') as file:
        file.write('[\n' + ',\n'.join(rows) + '\n]\n')
    sys.exit(failed)


main()
