"""The game's own toys, from content/models, as parts of a picture."""
import json, os
from plastic import *

np.bool = bool                                                  # Blender's importer needs the old name
content = os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../content')


def kinds():
    """The entries of the list of toys."""
    with open(f'{content}/../art/models/kinds.json') as file:
        return {kind['name']: kind for kind in json.load(file)}

def painted():
    """Plastic with the colours of the mesh."""
    m = bpy.data.materials.get('painted')
    if not m:
        m = plastic(WHITE, rough=.3, glow=.1).copy()
        m.name = 'painted'
        surface = m.node_tree.nodes['Principled BSDF'].inputs
        color = m.node_tree.nodes.new('ShaderNodeVertexColor')
        color.layer_name = 'Col'
        for name in 'Base Color', 'Emission':
            m.node_tree.links.new(color.outputs['Color'], surface[name])
    return m

def toy(name, at=(0, 0, 0), turn=(0, 0, 0), size=1., soft=True):
    """One of the game's toys, about size wide, centred at at."""
    before = set(bpy.data.objects)
    bpy.ops.import_scene.gltf(filepath=f'{content}/models/{name}.glb')
    made = [o for o in set(bpy.data.objects) - before]
    o = next(o for o in made if o.type == 'MESH')
    world = o.matrix_world.copy()
    o.parent = None
    o.data.transform(world)
    for other in made:
        if other is not o:
            bpy.data.objects.remove(other)
    o.matrix_world.identity()
    co = np.array([v.co for v in o.data.vertices])
    middle = (co.min(0) + co.max(0)) / 2
    for v in o.data.vertices:
        v.co = (Vector(v.co) - Vector(middle)) * (size / 3)
    o.data.materials.clear()
    o.data.materials.append(painted())
    if soft:                                                       # smoother than in the game, because it is shown larger
        modify(o, 'SUBSURF', levels=1, render_levels=1)
    o.location, o.rotation_mode, o.rotation_euler = at, 'XYZ', [radians(a) for a in turn]
    return o
