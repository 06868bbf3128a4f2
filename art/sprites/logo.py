"""Renders the game's name in plastic letters and the program's icon.

    blender -b --factory-startup -P logo.py -- logo icon
"""
import os, sys
here = os.path.dirname(os.path.abspath(__file__))
sys.path.insert(0, here)
from lettering import glyph
from plastic import *
from picture import reduce, save

content = os.environ.get('OUT', f'{here}/../../content')
SAMPLES = int(os.environ.get('SAMPLES', 96))


LETTERS = (('T', '#F5252B'), ('e', '#FF8800'), ('r', '#FFC400'), ('n', '#41BE1F'), ('a', '#00AD94'), ('l', '#1D7CF5'), ('ı', '#FF5A9E'), ('s', '#F5252B'))


def logo():
    k, x, rng = 2.6, 0, np.random.default_rng(2)
    plate = []
    for i, (character, color) in enumerate(LETTERS):
        outlines, width = glyph(character)
        turn, lift = (-4, 3, -2, 4, -3, 3, -4, 4)[i], (.05, -.05, .05, -.04, .05, -.02, -.03, .05)[i]
        middle = np.array((width / 2, .35))
        place = lambda o, grow=1: [((p[0] - middle[0]) * k * cos(radians(turn)) - (p[1] - middle[1]) * k * sin(radians(turn)) + x + width * k / 2,
                                    (p[0] - middle[0]) * k * sin(radians(turn)) + (p[1] - middle[1]) * k * cos(radians(turn)) + lift * k) for p in o]
        shape = [place(o) for o in outlines]
        slab(shape, .62, color, .045, .2, cell=.02, voxel=.02, smooth=10, rough=.22, glow=.12)
        plate += [max(shape, key=lambda o: np.ptp([p[0] for p in o]) * np.ptp([p[1] for p in o]))]
        if character == 'ı':                                                        # the dot is replaced by a star
            at = (x + width * k / 2 - .02, 0, .94)
            dot = moved(star_outline(.3, .18), at[0], at[2], turn=8)
            slab(dot, .7, '#FFC61C', .09, .26, voxel=.02, glow=.15)
            plate += [dot]
        x += width * k * (.985 if character != 'T' else .88)
    for grow, y, color in ((.2, .24, WHITE), (.31, .42, '#4B2FAE')):                  # the layers behind the letters
        for o in plate:
            slab(o, .5, color, grow, .1, cell=.03, voxel=.03, smooth=6, at=(0, y, 0), rough=.35, glow=.1 if grow < .3 else .03)
    studio(1600, 0, -9, SAMPLES, margin=.006)                                       # from below, so that the letters' thickness is visible
    camera = bpy.context.scene.camera
    scene = bpy.context.scene
    scene.render.resolution_x, scene.render.resolution_y = 1600, 520
    seen = seen_points(camera)[:, :2]
    size = np.ptp(seen, 0)
    camera.data.ortho_scale = max(size[0], size[1] * 1600 / 520) * 1.012
    save(reduce(render(), (800, 260)), f'{content}/uiatlas/common/logo.png')

def icon():
    slab(rounded(1.9, 1.9, .42), .5, '#FFE2B8', .14, .2, at=(0, .3, 0))
    slab(rounded(1.62, 1.62, .3), .3, VIOLET, .12, .12, at=(0, .12, 0))
    for i in range(12):                                                             # rays behind the star
        a, w = radians(i * 30 + 15), radians(6.5)
        far = .84 / (abs(cos(a)) ** 6 + abs(sin(a)) ** 6) ** (1 / 6)
        slab([(.3 * cos(a), .3 * sin(a)), (far * cos(a - w), far * sin(a - w)), (far * cos(a + w), far * sin(a + w))], .08, '#9474F7', .01, .03, at=(0, -.03, 0))
    group(star_friend, (0, -.5, -.03), (0, 7, 0), .93)
    studio(1024, 0, 0, SAMPLES, margin=.01)
    save(reduce(render(), (512, 512)), f'{content}/icon.png')


if __name__ == '__main__':
    for name in sys.argv[sys.argv.index('--') + 1:]:
        bpy.ops.wm.read_factory_settings(use_empty=True)
        globals()[name]()
