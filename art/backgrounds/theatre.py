"""Renders the toy theatre, which replaces advertisements with a short show: the stage, its curtain, and the valance.

    blender -b --factory-startup -P theatre.py -- theatre curtain valance
    SCALE=0.4 SAMPLES=24 blender ... -- theatre_beside          # four times as wide, with less detail
    DRAFT=1 SCALE=0.25 SAMPLES=16 OUT=/some/folder blender ...  # a preview

One unit is 100 pixels at the front of the theatre (y = 0); its opening reaches from -4.2 to 4.2 and from 3 to 12.
"""
import os, sys
sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
from scenes import *

STAGE, TOP, HALF = 3., 12., 4.2


def scenery():
    """Painted boards behind the dancers: sky, sun, hills and clouds on strings."""
    matt = dict(rough=.6, coat=0, glow=.16)
    box((11.4, .1, TOP - STAGE + 1), '#7FD0FF', (0, 4.7, (TOP + STAGE) / 2 + .5), 0, rough=.8, coat=0, glow=.35)
    slab(star_outline(1.75, 1.3, 14), .2, GOLD, .08, .1, at=(2.3, 4.3, 9.3), **matt)
    disc(1.1, .3, LEMON, (2.3, 4.15, 9.3), **matt)
    for x, y, r, color in ((-2.9, 4., 2.9, '#5CCB4A'), (2.6, 3.8, 3.2, '#49B93D'), (-.3, 3.5, 2.6, '#7BDB55')):
        disc(r, .25, color, (x, y, STAGE - 1.1), bevel=.08, **matt)
    for x, z, k in (-2.7, 9.3, 1.), (-.4, 7.9, .6), (3.3, 7.2, .75):
        for dx, dz, r in (-.75, 0, .42), (-.2, .26, .58), (.42, .12, .5), (.9, -.04, .36):
            disc(r * k, .22, WHITE, (x + dx * k, 3.3, z + dz * k), bevel=.08, **matt)
        tube([(x, 3.3, z), (x, 3.3, 14)], .02, WHITE)

def house():
    """Frame, floor and front."""
    for i in range(9):
        box((1.06, 5.4, .3), '#F2B46E' if i % 2 else '#EBA85E', ((i - 4) * 1.08, 2.2, STAGE - .15), .03, rough=.45)
    box((10.4, 1.2, STAGE - .1), CREAM, (0, .1, (STAGE - .1) / 2), .2)
    slab(rounded(8.9, 1.7, .3), .25, '#4499FF', .08, .1, cell=.04, voxel=.04, at=(0, -.5, 1.45))
    for s in (-1, 1):
        box((1., 1.1, TOP - STAGE + .8), CREAM, (s * (HALF + .5), 0, (TOP + STAGE) / 2 + .3), .2)
        box((1.12, 1.3, .4), GOLD, (s * (HALF + .5), 0, STAGE + .25), .16)
    box((10.5, 1.3, 1.2), CREAM, (0, -.1, TOP + .7), .3)
    slab([(x * 1.02, z) for x, z in arc(2.7, 0, 180, 40)], .8, CREAM, .14, .2, cell=.05, voxel=.05, at=(0, 0, TOP + 1.2))
    slab([(x, z + .22) for x, z in arc(2.05, 0, 180, 40)], .4, '#4499FF', .1, .12, cell=.05, voxel=.05, at=(0, -.4, TOP + 1.2))
    group(star_friend, (0, -1., TOP + 2.1), k=.88)
    for i in range(9):                                          # footlights
        x = (i - 4) * 1.08
        ball(.17, '#FFF3B0', (x, -.42, STAGE - .02), look=dict(glow=1.4))
        disc(.25, .16, GOLD, (x, -.42, STAGE - .16), (0, 0, 0))

def scallops():
    """They cover the upper end of the curtain."""
    for i in range(8):
        x, color = (i - 3.5) * 1.05, '#F0343A' if i % 2 else '#DE2732'
        slab([(-.56, .5), *arc(.56, 180, 360, 20, 0, -.25), (.56, .5)], .42, color, .06, .22, cell=.035, voxel=.035, smooth=6,
             at=(x, -.05 - .06 * (i % 2), TOP - .15), rough=.55, coat=.1)
        ball(.13, GOLD, (x, -.32, TOP - 1.02))

def audience():
    """Toys in the audience, seen from behind."""
    for name, x, turn, size in (('toy_4', -3.4, 188, 2.3), ('garden_1', -1.35, 0, 1.7), ('animal_1', .9, 195, 2.), ('food_9', 3.1, 150, 1.9)):
        standing(name, x, -3.1, turn, size)

def theatre():
    room(wall=8., skirting=0, rows=13)
    scenery(); house(); scallops(); audience()
    light()
    glow = add(bpy.data.lights.new('stage', 'AREA'))
    glow.data.energy, glow.data.size, glow.data.color = 420, 5, linear('#FFF2DA')[:3]
    glow.location, glow.rotation_euler = (0, 1.2, TOP - .4), (radians(-12), 0, 0)
    level_view()

def theatre_beside():
    """The same room for wide screens. Only the parts beside the theatre are visible."""
    room(wall=8., skirting=0, rows=13, beside=14)
    house(); audience()
    light()
    level_view(WIDEST)
    return lambda picture: meet(picture, 'theatre')

def valance():
    """The scallops alone, as rows 740 to 900 of the picture: they hang in front of the curtain. The pattern repeats after eight scallops."""
    scallops()
    light()
    scene = level_view()
    scene.render.film_transparent, scene.render.image_settings.color_mode = True, 'RGBA'
    scene.render.use_border = scene.render.use_crop_to_border = True
    scene.render.border_min_x, scene.render.border_max_x, scene.render.border_min_y, scene.render.border_max_y = 111 / 1080, 969 / 1080, 1 - 900 / 2600, 1 - 740 / 2600

def curtain():
    """One half, with a gold hem. Both halves are the same."""
    width, tall, folds, n = HALF, TOP - STAGE, 6, 240
    wave = lambda t: .17 * cos(2 * pi * folds * t) + .05 * cos(4 * pi * folds * t + 1)
    columns = [(t * width, wave(t)) for t in (i / n for i in range(n + 1))]
    def sheet(low, high, color, out):
        levels = [low + (high - low) * j / 6 for j in range(7)]
        o = mesh([(x, y - out, z) for x, y in columns for z in levels], [(i * 7 + j, i * 7 + j + 7, i * 7 + j + 8, i * 7 + j + 1) for i in range(n) for j in range(6)])
        return finish(o, color, rough=.5, coat=.1, glow=.06)
    sheet(0, tall, '#E32A36', 0)
    sheet(.18, .55, GOLD, .03)
    sheet(.7, .82, GOLD, .03)
    sun = add(bpy.data.lights.new('sun', 'SUN'))
    sun.data.energy, sun.data.angle, sun.data.color = 2.6, radians(12), linear('#FFF1DC')[:3]
    sun.rotation_euler = Vector((.75, .5, -.4)).to_track_quat('-Z', 'Y').to_euler()
    sky('#8D7BE0', '#E6E0FF', .5)
    scene = renderer(round(width * 100 * SCALE), round(tall * 100 * SCALE), SAMPLES, clear=False)
    scene.camera = camera = add(bpy.data.cameras.new('camera'))
    camera.data.type, camera.data.ortho_scale = 'ORTHO', tall
    camera.location, camera.rotation_euler = (width / 2, -10, tall / 2), (pi / 2, 0, 0)

def level_view(width=1080, height=2600, middle=6.7, eye=12, distance=18):
    """A horizontal camera keeps vertical edges vertical; the picture's centre lies below its height."""
    scene = renderer(round(width * SCALE), round(height * SCALE), SAMPLES, clear=False)
    scene.camera = camera = add(bpy.data.cameras.new('camera'))
    camera.data.sensor_fit, camera.data.angle = 'HORIZONTAL', 2 * np.arctan(width / 200 / distance)
    camera.data.shift_y = (middle - eye) / (width / 100)
    camera.location, camera.rotation_euler = (0, -distance, eye), (pi / 2, 0, 0)
    return scene


if __name__ == '__main__':
    make(theatre, theatre_beside, curtain, valance)
