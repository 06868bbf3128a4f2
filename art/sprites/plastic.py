"""Plastic toys in Blender: satin plastic, rounded solids, and the same studio light for all pictures.

A solid is built around the origin, facing -Y, Z up. Outlines are lists of (x, z) points.
"""
import bpy, os, tempfile
import numpy as np
from math import pi, sin, cos, radians
from mathutils import Vector
from denoise import denoise

RED, CORAL, ORANGE, GOLD, LEMON = '#F0242F', '#FF6450', '#FF9212', '#FFB916', '#FFD62E'
GREEN, LIME, TEAL, FROST, SKY, BLUE, VIOLET = '#43C324', '#9BDD3A', '#12BFA0', '#8ED8FF', '#46BEFF', '#2480F5', '#7448E8'
PINK, CREAM, WHITE, WOOD, STEEL, INK = '#FF6FA8', '#FFE6BC', '#F1EEFB', '#C7622A', '#9FB0DA', '#33245E'


# ---------------------------------------------------------------- material
def linear(color):
    srgb = [int(color[i:i + 2], 16) / 255 for i in (1, 3, 5)]
    return [c / 12.92 if c < .04 else ((c + .055) / 1.055) ** 2.4 for c in srgb] + [1]

def plastic(color, rough=.26, metal=0., glow=.08, coat=.6, skin=0.):
    """Toy plastic with a thin clear coat. skin: how much light passes through thin parts."""
    name = f'{color} {rough} {metal} {glow} {coat} {skin}'
    m = bpy.data.materials.get(name)
    if m:
        return m
    m = bpy.data.materials.new(name)
    m.use_nodes = True
    values = {'Base Color': linear(color), 'Roughness': rough, 'Metallic': metal, 'Clearcoat': coat, 'Clearcoat Roughness': .1,
              'Emission': linear(color), 'Emission Strength': glow, 'Subsurface': skin, 'Subsurface Color': linear(color)}
    for key, value in values.items():
        m.node_tree.nodes['Principled BSDF'].inputs[key].default_value = value
    return m


# ---------------------------------------------------------------- outlines
def arc(r, a, b, n=40, cx=0, cz=0):
    angles = [radians(a + (b - a) * i / n) for i in range(n + 1)]
    return [(cx + r * cos(t), cz + r * sin(t)) for t in angles]

def star_outline(outer, inner, points=5):
    radius = lambda i: inner if i % 2 else outer
    return [(radius(i) * sin(pi * i / points), radius(i) * cos(pi * i / points)) for i in range(2 * points)]

def rounded(w, h, r, cx=0, cz=0):
    corners = (1, 1, 0), (-1, 1, 90), (-1, -1, 180), (1, -1, 270)
    return [p for sx, sz, a in corners for p in arc(r, a, a + 90, 8, cx + sx * (w / 2 - r), cz + sz * (h / 2 - r))]

def mirrored(half):
    """Completes a symmetrical outline from one half, whose first and last points lie on the axis x = 0."""
    return half + [(-x, z) for x, z in half[-2:0:-1]]

def moved(outline, dx=0, dz=0, k=1., turn=0):
    c, s = cos(radians(turn)) * k, sin(radians(turn)) * k
    return [(x * c - z * s + dx, x * s + z * c + dz) for x, z in outline]


# ---------------------------------------------------------------- solids
def add(data):
    o = bpy.data.objects.new('part', data)
    bpy.context.collection.objects.link(o)
    return o

def modify(o, kind, **settings):
    m = o.modifiers.new(kind, kind)
    for name, value in settings.items():
        setattr(m, name, value)

def finish(o, color, at=(0, 0, 0), turn=(0, 0, 0), **look):
    o.location, o.rotation_euler = at, [radians(a) for a in turn]
    o.data.materials.clear()
    o.data.materials.append(color if isinstance(color, bpy.types.Material) else plastic(color, **look))
    if o.type == 'MESH':
        o.data.polygons.foreach_set('use_smooth', [True] * len(o.data.polygons))
    return o

def mesh(vertices, faces):
    data = bpy.data.meshes.new('mesh')
    data.from_pydata(vertices, [], faces)
    o = add(data)
    modify(o, 'WELD', merge_threshold=1e-4)
    return o

def distances(points, outlines):
    """Signed distance of points to the edge of a shape (positive inside) and the nearest edge point.
    Several outlines cut holes into each other."""
    a = np.concatenate([np.array(o, float) for o in outlines])
    b = np.concatenate([np.roll(np.array(o, float), -1, 0) for o in outlines])
    side = b - a
    length = np.maximum((side ** 2).sum(-1), 1e-12)
    dist, near = np.empty(len(points)), np.empty((len(points), 2))
    for i in range(0, len(points), 20000):
        p = points[i:i + 20000, None]
        t = np.clip(((p - a) * side).sum(-1) / length, 0, 1)
        q = a + t[..., None] * side
        d = np.linalg.norm(p - q, axis=-1)
        pick = np.arange(len(p)), d.argmin(1)
        spans = (a[:, 1] > p[..., 1]) != (b[:, 1] > p[..., 1])
        slope = side[:, 0] / np.where(side[:, 1] == 0, 1, side[:, 1])
        crossings = (spans & (p[..., 0] < a[:, 0] + slope * (p[..., 1] - a[:, 1]))).sum(1)
        near[i:i + 20000] = q[pick]
        dist[i:i + 20000] = np.where(crossings % 2, d[pick], -d[pick])
    return dist, near

def slab(outline, depth, color, radius=.08, dome=.1, cell=.02, voxel=.022, smooth=20, **place):
    """A shape with depth along Y, enlarged by radius so that its corners are round.
    The thickness increases within the distance dome from the edge: .1 makes a tile, .4 a cushion."""
    outlines = outline if isinstance(outline[0], list) else [outline]
    every = np.concatenate([np.array(o, float) for o in outlines])
    low, high = every.min(0) - radius - 2 * cell, every.max(0) + radius + 2 * cell
    nx, nz = (np.ceil((high - low) / cell) + 1).astype(int)
    p = np.stack(np.meshgrid(*(low[i] + cell * np.arange(n) for i, n in enumerate((nx, nz))), indexing='ij'), -1).reshape(-1, 2)
    dist, near = distances(p, outlines)
    inside = radius + dist

    # front and back surface; points just outside are moved onto the edge, where both meet
    onto = near + (p - near) * (radius / np.maximum(np.abs(dist), 1e-9))[:, None]
    p = np.where(inside[:, None] < 0, onto, p)
    y = depth / 2 * np.sqrt(1 - (1 - np.clip(inside / dome, 0, 1)) ** 2)
    i = np.arange(nx * nz).reshape(nx, nz)
    quads = np.stack([i[:-1, :-1], i[1:, :-1], i[1:, 1:], i[:-1, 1:]], -1).reshape(-1, 4)
    quads = quads[(y[quads] > 0).any(1)]
    o = mesh([(x, s * d, z) for s in (-1, 1) for (x, z), d in zip(p.tolist(), y.tolist())],
             quads.tolist() + (quads[:, ::-1] + nx * nz).tolist())
    modify(o, 'REMESH', mode='VOXEL', voxel_size=voxel, use_smooth_shade=True)
    modify(o, 'SMOOTH', factor=.5, iterations=smooth)
    return finish(o, color, **place)

def lathe(profile, color, levels=2, **place):
    """A solid of revolution from [(radius, z), ...] around the Z axis."""
    n, k = len(profile), 72
    turn = [2 * pi * i / k for i in range(k)]
    o = mesh([(r * cos(t), r * sin(t), z) for t in turn for r, z in profile],
             [(i * n + j, (i + 1) % k * n + j, (i + 1) % k * n + j + 1, i * n + j + 1) for i in range(k) for j in range(n - 1)])
    modify(o, 'SUBSURF', levels=levels, render_levels=levels)
    return finish(o, color, **place)

def tube(path, r, color, **look):
    """A round bar along [(x, y, z), ...]."""
    data = bpy.data.curves.new('tube', 'CURVE')
    data.dimensions, data.bevel_depth, data.bevel_resolution = '3D', r, 8
    line = data.splines.new('POLY')
    line.points.add(len(path) - 1)
    line.points.foreach_set('co', [c for p in path for c in (*p, 1)])
    line.use_smooth = True
    for end in path[0], path[-1]:
        ball(r, color, end, look=look)
    return finish(add(data), color, **look)

def primitive(kind, color, at=(0, 0, 0), turn=(0, 0, 0), scale=(1, 1, 1), bevel=0, look={}, **shape):
    getattr(bpy.ops.mesh, f'primitive_{kind}_add')(**shape)
    o = bpy.context.object
    o.scale = scale
    bpy.ops.object.transform_apply(scale=True)
    if bevel:
        modify(o, 'BEVEL', width=bevel, segments=6)
        o.data.use_auto_smooth = True
    return finish(o, color, at, turn, **look)

def box(size, color, at=(0, 0, 0), bevel=.12, turn=(0, 0, 0), **look):
    return primitive('cube', color, at, turn, scale=size, bevel=bevel, size=1, look=look)

def ball(r, color, at=(0, 0, 0), scale=(1, 1, 1), turn=(0, 0, 0), look={}):
    return primitive('uv_sphere', color, at, turn, scale=scale, look=look, radius=r, segments=48, ring_count=24)

def disc(r, depth, color, at=(0, 0, 0), turn=(90, 0, 0), bevel=.06, **look):
    return primitive('cylinder', color, at, turn, bevel=bevel, radius=r, depth=depth, vertices=96, look=look)

def ring(r, thick, color, at=(0, 0, 0), turn=(90, 0, 0), scale=(1, 1, 1), **look):
    return primitive('torus', color, at, turn, scale, major_radius=r, minor_radius=thick, major_segments=96, minor_segments=24, look=look)

def weld(build, color, voxel=.03, smooth=8, **place):
    """Joins everything that build creates into one surface with soft transitions."""
    before = set(bpy.context.scene.objects)
    build()
    parts = [o for o in set(bpy.context.scene.objects) - before if o.type in ('MESH', 'CURVE')]
    bpy.ops.object.select_all(action='DESELECT')
    for o in parts:
        o.select_set(True)
    bpy.context.view_layer.objects.active = next(o for o in parts if o.type == 'MESH')
    bpy.ops.object.convert(target='MESH')
    bpy.ops.object.join()
    o = bpy.context.object
    bpy.ops.object.transform_apply(location=True, rotation=True, scale=True)
    modify(o, 'REMESH', mode='VOXEL', voxel_size=voxel, use_smooth_shade=True)
    modify(o, 'SMOOTH', factor=.5, iterations=smooth)
    return finish(o, color, **place)

def bent(points, n=24):
    """A smooth path through three or more points (x, y, z)."""
    p = np.array([points[0], *points, points[-1]], float)
    path = []
    for a, b, c, d in zip(p, p[1:], p[2:], p[3:]):
        for t in np.linspace(0, 1, n, endpoint=False):
            path.append(.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t ** 2 + (3 * b - a - 3 * c + d) * t ** 3))
    return [tuple(q) for q in path] + [tuple(p[-1])]

def group(build, at=(0, 0, 0), turn=(0, 0, 0), k=1.):
    """Runs build, then moves, turns and scales everything it has created."""
    before = set(bpy.context.scene.objects)
    build()
    holder = add(None)
    for o in set(bpy.context.scene.objects) - before - {holder}:
        if not o.parent:
            o.parent = holder
    holder.location, holder.rotation_euler, holder.scale = at, [radians(a) for a in turn], (k, k, k)
    return holder


def star_friend():
    """The smiling star."""
    slab(star_outline(.9, .56), .8, '#FFC91F', .2, .5, glow=.12)
    for s in (-1, 1):
        ball(.1, INK, (s * .24, -.44, .12), (.85, .5, 1.25)); ball(.034, WHITE, (s * .24 - .03, -.5, .18), look=dict(glow=.8))
        ball(.1, '#FF8A4A', (s * .46, -.385, -.05), (1, .3, .7))
    tube([(x, -.425 - .02 * cos(x * 8), z) for x, z in arc(.15, 200, 340, cz=.01)], .032, '#8A3A1C')


# ---------------------------------------------------------------- light and view
def area_light(rig, at, power, color, size):
    light = bpy.data.lights.new('light', 'AREA')
    light.size, light.energy, light.color = size, power, linear(color)[:3]
    lamp = add(light)
    lamp.parent, lamp.location = rig, at
    lamp.rotation_euler = (-Vector(at)).to_track_quat('-Z', 'Y').to_euler()
    return lamp

def sky(low, high, strength):
    """Light from all sides, brighter from above."""
    scene = bpy.context.scene
    scene.world = bpy.data.worlds.new('sky')
    scene.world.use_nodes = True
    nodes, links = scene.world.node_tree.nodes, scene.world.node_tree.links
    place, split, blend = nodes.new('ShaderNodeTexCoord'), nodes.new('ShaderNodeSeparateXYZ'), nodes.new('ShaderNodeValToRGB')
    links.new(place.outputs['Generated'], split.inputs[0])
    shift = nodes.new('ShaderNodeMath')
    shift.operation, shift.inputs[1].default_value, shift.inputs[2].default_value = 'MULTIPLY_ADD', .5, .5
    links.new(split.outputs['Z'], shift.inputs[0])
    links.new(shift.outputs[0], blend.inputs[0])
    blend.color_ramp.elements[0].color, blend.color_ramp.elements[1].color = linear(low), linear(high)
    links.new(blend.outputs[0], nodes['Background'].inputs['Color'])
    nodes['Background'].inputs['Strength'].default_value = strength

def renderer(width, height, samples, clear=True):
    scene = bpy.context.scene
    scene.render.engine, scene.cycles.samples, scene.cycles.use_denoising = 'CYCLES', samples, False
    scene.cycles.use_adaptive_sampling, scene.cycles.adaptive_threshold = True, .01
    scene.render.resolution_x, scene.render.resolution_y = width, height
    scene.render.film_transparent, scene.view_settings.view_transform = clear, 'Standard'
    scene.render.image_settings.color_mode = 'RGBA' if clear else 'RGB'
    scene.cycles.sample_clamp_indirect, scene.cycles.max_bounces = 4, 6
    scene.cycles.caustics_reflective = scene.cycles.caustics_refractive = False
    return scene

def render():
    """Renders the scene without noise: floats from 0 to 1 in screen colours with premultiplied alpha.
    DRAFT=1 skips the removal of noise, which is much faster."""
    scene, twice = bpy.context.scene, []
    scene.render.image_settings.file_format, scene.render.image_settings.color_depth = 'PNG', '16'
    with tempfile.TemporaryDirectory() as work:
        for seed in (1,) if os.environ.get('DRAFT') else (1, 2):
            scene.cycles.seed, scene.render.filepath = seed, f'{work}/{seed}.png'
            bpy.ops.render.render(write_still=True)
            image = bpy.data.images.load(scene.render.filepath)
            image.colorspace_settings.name, image.alpha_mode = 'Non-Color', 'CHANNEL_PACKED'
            pixels = np.empty(image.size[0] * image.size[1] * 4, np.float32)
            image.pixels.foreach_get(pixels)
            pixels = pixels.reshape(image.size[1], image.size[0], 4)[::-1].copy()
            pixels[..., :3] *= pixels[..., 3:]
            twice.append(pixels)
            bpy.data.images.remove(image)
    return np.clip(denoise(*twice) if len(twice) > 1 else twice[0], 0, 1)

def seen_points(camera):
    bpy.context.view_layer.update()
    view, shapes = camera.matrix_world.inverted(), bpy.context.evaluated_depsgraph_get()
    points = []
    for o in bpy.context.scene.objects:
        if o.type in ('MESH', 'CURVE') and not o.hide_render:
            m = o.evaluated_get(shapes).to_mesh()
            co = np.empty(len(m.vertices) * 3)
            m.vertices.foreach_get('co', co)
            matrix = np.array(view @ o.matrix_world)
            points.append(co.reshape(-1, 3) @ matrix[:3, :3].T + matrix[:3, 3])
    return np.concatenate(points)

def studio(size, yaw, pitch, samples, margin=.04):
    """Fits the camera to all objects. Camera and lights turn together, so that the light always comes from the picture's upper left."""
    scene = renderer(size, size, samples)
    rig = add(None)
    rig.rotation_euler = radians(-pitch), 0, radians(yaw)
    area_light(rig, (-3.2, -4, 4.4), 430, '#FFF4E2', 2.6)       # key, warm
    area_light(rig, (4.5, -3, .5), 110, '#DDE4FF', 4)           # fill, cool
    area_light(rig, (2, 4, 3.5), 300, '#FFFFFF', 3)             # rim, from behind
    sky('#A99BEC', '#EAE5FF', .78)

    scene.camera = camera = add(bpy.data.cameras.new('camera'))
    camera.parent, camera.location, camera.rotation_euler = rig, (0, -12, 0), (pi / 2, 0, 0)
    camera.data.type = 'ORTHO'
    seen = seen_points(camera)[:, :2]
    low, high = seen.min(0), seen.max(0)
    x, y = (low + high) / 2
    camera.location = x, -12, y
    camera.data.ortho_scale = (high - low).max() * (1 + 2 * margin)
