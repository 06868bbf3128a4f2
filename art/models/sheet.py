"""A contact sheet of finished models, lit like the game.

    blender -b --factory-startup -P sheet.py -- out.png [names, families or folders …]

SIZE: pixels of a cell (200). VIEW: front (as in a slot), back, side, top, under, or heap (turned at random).
"""
import glob
import json
import os
import sys

here = os.path.dirname(os.path.abspath(__file__))
sys.path.insert(0, here)
import bpy
import numpy as np

import glb
from shapes import rotation

VIEWS = {'front': None, 'back': (15, 180, 0), 'side': (10, 90, 0), 'top': (90, 0, 0), 'under': (-90, 0, 0), 'turned': (20, -40, 0)}


def material(color=None):
    m = bpy.data.materials.new('plastic')
    m.use_nodes = True
    nodes, surface = m.node_tree.nodes, m.node_tree.nodes['Principled BSDF']
    for name, value in {'Roughness': .36, 'Clearcoat': .35, 'Clearcoat Roughness': .15, 'Emission Strength': .1}.items():
        surface.inputs[name].default_value = value
    for target in 'Base Color', 'Emission':
        if color:
            surface.inputs[target].default_value = color
        else:
            source = nodes.new('ShaderNodeAttribute')
            source.attribute_name = 'tint'
            m.node_tree.links.new(source.outputs[0], surface.inputs[target])
    return m


def show(path, turn, at, paint):
    points, normals, colors, faces = glb.read(path)
    spin = rotation(*turn)
    mesh = bpy.data.meshes.new('model')
    mesh.from_pydata((points @ spin.T).tolist(), [], faces.tolist())
    mesh.color_attributes.new('tint', 'FLOAT_COLOR', 'POINT').data.foreach_set('color', np.column_stack([colors, np.ones(len(colors))]).ravel())
    mesh.polygons.foreach_set('use_smooth', [True] * len(faces))
    mesh.use_auto_smooth = True
    mesh.normals_split_custom_set_from_vertices((normals @ spin.T).tolist())
    mesh.materials.append(paint)
    o = bpy.data.objects.new('model', mesh)
    o.location = at
    bpy.context.collection.objects.link(o)


def studio(width, height, across, samples=24):
    scene = bpy.context.scene
    scene.render.engine = 'CYCLES'
    scene.cycles.samples, scene.cycles.use_denoising, scene.cycles.max_bounces = samples, False, 3
    scene.render.threads_mode, scene.render.threads = 'FIXED', 3
    scene.render.resolution_x, scene.render.resolution_y = width, height
    scene.view_settings.view_transform = 'Standard'
    world = scene.world = bpy.data.worlds.new('sky')
    world.use_nodes = True
    world.node_tree.nodes['Background'].inputs[0].default_value = (.70, .67, 1, 1)
    world.node_tree.nodes['Background'].inputs[1].default_value = .72
    sun = bpy.data.objects.new('sun', bpy.data.lights.new('sun', 'SUN'))
    sun.data.energy, sun.data.angle, sun.data.color = .99 * np.pi, .16, (1, .88, .72)
    from mathutils import Vector
    sun.rotation_euler = Vector((.38, -.5, -.78)).to_track_quat('-Z', 'Y').to_euler()
    camera = scene.camera = bpy.data.objects.new('camera', bpy.data.cameras.new('camera'))
    camera.data.type, camera.data.ortho_scale, camera.location = 'ORTHO', across, (0, 0, 50)
    for o in sun, camera:
        bpy.context.collection.objects.link(o)


def floor(size, z=-1.55, color=(.485, .440, .838, 1)):
    mesh = bpy.data.meshes.new('floor')
    mesh.from_pydata([(x * size, y * size, z) for x, y in ((-1, -1), (1, -1), (1, 1), (-1, 1))], [], [(0, 1, 2, 3)])
    mesh.materials.append(material(color))
    bpy.context.collection.objects.link(bpy.data.objects.new('floor', mesh))


def find(wanted):
    """Model files in the order of the list of kinds. Names with a slash are paths below the models folder."""
    folder = os.path.join(here, '..', '..', 'content', 'models')
    kinds = json.load(open(os.path.join(here, 'kinds.json')))
    found = [(os.path.join(folder, k['name'] + '.glb'), k) for k in kinds
             if not wanted or k['name'] in wanted or k['family'] in wanted]
    found += [(path, {}) for name in wanted for path in sorted(glob.glob(os.path.join(folder, name, '*.glb')) + glob.glob(os.path.join(folder, name + '.glb')))
              if '/' in name or os.path.isdir(os.path.join(folder, name))]
    return [(path, kind) for path, kind in found if os.path.exists(path)]


def main():
    out, *wanted = sys.argv[sys.argv.index('--') + 1:]
    cell, view = int(os.environ.get('SIZE', 200)), os.environ.get('VIEW', 'front')
    found = find(wanted)
    columns = int(os.environ.get('COLUMNS', max(1, round(np.sqrt(len(found) * 1.2)))))
    rows = -(-len(found) // columns)
    bpy.ops.wm.read_factory_settings(use_empty=True)
    pitch = 3.5
    studio(columns * cell, rows * cell, max(columns, rows) * pitch, int(os.environ.get('SAMPLES', 24)))
    floor(columns * pitch + rows * pitch)
    paint, chance = material(), np.random.default_rng(5)
    for i, (path, kind) in enumerate(found):
        turn = VIEWS.get(view) or ((kind.get('rotateX', -75) + 90, 0, 0) if view == 'front' else tuple(chance.uniform(-180, 180, 3)))
        at = (i % columns - (columns - 1) / 2) * pitch, ((rows - 1) / 2 - i // columns) * pitch, 0
        show(path, turn, at, paint)
    bpy.context.scene.render.filepath = os.path.abspath(out)
    bpy.ops.render.render(write_still=True)


if __name__ == '__main__':
    main()
