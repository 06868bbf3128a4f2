"""Renders the toy room for the home screen and the loading screen.

    blender -b --factory-startup -P scenes.py -- home home_box loading
    SCALE=0.4 SAMPLES=24 blender ... -- home_beside room_beside loading_beside      # four times as wide, with less detail
    PART=560,1150,1080,1720 blender ... -- home                 # renders only this part of a picture: left, top, right, bottom
    DRAFT=1 SCALE=0.25 SAMPLES=16 OUT=/some/folder blender ...  # a preview

The toys are the game's own, from content/models.
"""
import os, sys
from math import atan, degrees, tan
here = os.path.dirname(os.path.abspath(__file__))
sys.path.insert(0, f'{here}/../sprites')
from plastic import *
from gametoys import content, toy
from picture import reduce, save, where
from PIL import Image, ImageFilter

BOX = (980, 1330), (160, 920)       # rows and columns of the home screen's picture with the toys and the rim
WIDEST = 4880                       # the width of the view on the widest screens
SCALE, SAMPLES = float(os.environ.get('SCALE', 1)), int(os.environ.get('SAMPLES', 64))


# ---------------------------------------------------------------- toys
def standing(name, x, y, turn=0, size=1., lean=0):
    """A toy on the floor."""
    o = toy(name, (0, 0, 0), (lean, 0, turn), size)
    bpy.context.view_layer.update()
    o.location = x, y, -min((o.matrix_world @ v.co).z for v in o.data.vertices)
    return o

def settle(toys, walls, frames=110):
    """Drops toys until they lie still, then fixes them in place."""
    scene = bpy.context.scene
    bpy.ops.rigidbody.world_add()
    scene.rigidbody_world.collection = bpy.data.collections.new('solid')
    scene.rigidbody_world.point_cache.frame_end = frames
    for o in toys + walls:
        scene.rigidbody_world.collection.objects.link(o)
        body = o.rigid_body
        body.type = 'ACTIVE' if o in toys else 'PASSIVE'
        body.collision_shape = 'CONVEX_HULL' if o in toys else 'BOX'
        body.friction, body.restitution, body.use_margin, body.collision_margin = .5, .05, True, .01
        body.linear_damping = body.angular_damping = .2
    for frame in range(1, frames + 1):
        scene.frame_set(frame)
    places = [o.matrix_world.copy() for o in toys]
    bpy.ops.rigidbody.world_remove()
    scene.frame_set(1)
    for o, place in zip(toys, places):
        o.matrix_world = place
    for o in walls:
        bpy.data.objects.remove(o)


# ---------------------------------------------------------------- the room
def room(wall=6., skirting=.5, rows=9, beside=0):
    """beside: additional columns of stars on each side of the wall."""
    matt = dict(rough=.5, coat=.1, glow=.04)
    primitive('plane', '#5846AE', size=80, look=matt)
    primitive('plane', '#7562CC', (0, wall, 0), (90, 0, 0), size=80, look=matt)
    if skirting:
        box((70, .5, 2 * skirting), '#FBE0C8', (0, wall, 0), .12)
    rng = np.random.default_rng(4)
    inner = range(-5, 6)
    outer = [*range(-5 - beside, -5), *range(6, 6 + beside)]
    for row, column in [(r, c) for columns in (inner, outer) for r in range(rows) for c in columns]:
        x, z = (column + .5 * (row % 2)) * 1.95, 2 + row * 1.75
        if column % 2:
            slab(star_outline(.35, .21), .18, '#806ED6', .08, .1, voxel=.03, at=(x, wall, z), turn=(0, rng.uniform(-16, 16), 0), **matt)
        else:
            disc(.24, .16, '#806ED6', (x, wall, z), bevel=.07, **matt)

def rug(r, y):
    disc(r, .12, '#F8DCCB', (0, y, .04), (0, 0, 0), .05, rough=.6, coat=0)
    ring_of = lambda a, b, color, z: lathe([(a, z - .05), (a, z), (b, z), (b, z - .05), (a, z - .05)], color, levels=0, at=(0, y, 0), rough=.6, coat=0)
    ring_of(r * .85, r * .92, '#F77BAE', .115)

def toy_box(w, d, h, rim=.46):
    """Open at the top, with rounded corners."""
    wall = rounded(w, d, .5)
    inner = rounded(w - .5, d - .5, .36)
    def lay(outlines, depth, color, z, radius=.04, dome=.05, **look):                 # outlines seen from above: (x, y)
        o = slab(outlines, depth, color, radius, dome, cell=.04, voxel=.035, smooth=8, turn=(90, 0, 0), at=(0, 0, z), **look)
        return o
    lay([wall, inner], h, '#4499FF', h / 2 + .1)
    lay([rounded(w + .12, d + .12, .55)], .5, '#FBDDB8', .25, .06, .12)
    lay([rounded(w + .3, d + .3, .65), rounded(w - .62, d - .62, .4)], .62, '#FADBCB', h + .1, .08, .3)
    box((w - .4, d - .4, .1), '#2F5FB0', (0, 0, .6), .02)
    group(star_friend, (0, -d / 2 - .06, h * .52 + .1), k=.84)

def light():
    sun = add(bpy.data.lights.new('sun', 'SUN'))
    sun.data.energy, sun.data.angle, sun.data.color = 2.5, radians(9), linear('#FFF1DC')[:3]
    sun.rotation_euler = Vector((.52, .5, -.82)).to_track_quat('-Z', 'Y').to_euler()
    lamp = add(bpy.data.lights.new('lamp', 'SPOT'))             # a soft pool of light around the middle
    lamp.data.energy, lamp.data.spot_size, lamp.data.spot_blend, lamp.data.shadow_soft_size = 2600, radians(62), 1, 3
    lamp.data.color, lamp.location = linear('#FFEEDD')[:3], (-4, -14, 13)
    lamp.rotation_euler = (Vector((0, 2, 3)) - lamp.location).to_track_quat('-Z', 'Y').to_euler()
    sky('#8D7BE0', '#E6E0FF', .66)

def view(width, height, wide, pitch, distance, target, clear=False):
    scene = renderer(round(width * SCALE), round(height * SCALE), SAMPLES, clear)
    scene.camera = camera = add(bpy.data.cameras.new('camera'))
    camera.data.sensor_fit, camera.data.angle = 'HORIZONTAL', radians(wide)
    p = radians(pitch)
    camera.location = Vector(target) + distance * Vector((0, -cos(p), sin(p)))
    camera.rotation_euler = pi / 2 - p, 0, 0

def across(width):
    """The camera angle at which a wider picture has the same scale as one of 1080 pixels."""
    return degrees(2 * atan(width / 1080 * tan(radians(29 / 2))))

def shelf(x, wall, z, width, toys):
    """A board on the wall with toys on it."""
    box((width, 2.2, .4), '#FBE0C8', (x, wall - 1.1, z), .12)
    for i, name in enumerate(toys):
        o = standing(name, x + (i - (len(toys) - 1) / 2) * width / len(toys), wall - 1.2, 12 * (1 - i), 2.2)
        o.location.z += z + .2

def full_box():
    toy_box(6.3, 3.6, 2.7)
    heap = (('food_9', (-2.15, .3, 3.35), (-6, 24, 20), 2), ('food_8', (-1.2, .85, 4.05), (66, -14, 14), 2), ('toy_1', (-1.25, -.75, 3.35), (-14, -16, 8), 1.75),
            ('toy_4', (.05, .75, 4.2), (-10, 4, 6), 2.35), ('toy_2', (.2, -.85, 3.1), (20, 20, 30), 1.9), ('food_1', (1.55, -.1, 3.9), (-6, 14, 0), 2.05),
            ('toy_3', (1.5, -.9, 3.1), (-8, 12, 24), 1.8), ('food_1', (2.35, .15, 3.2), (0, 30, 60), 1.9), ('space_1', (2.0, .95, 4.25), (-8, 30, 0), 2.3),
            ('sport_2', (-2.3, -.85, 2.7), (0, 0, 0), 1.7), ('food_17', (-.55, 0, 2.9), (0, 0, 0), 1.7),
            ('food_9', (.9, 1.1, 3.1), (0, 0, 0), 1.7), ('sport_3', (2.45, -.9, 2.6), (0, 0, 0), 1.5), ('toy_2', (-1.9, 1, 2.8), (0, 0, 0), 1.8))
    for name, at, turn, size in heap:
        toy(name, at, turn, size)

def playroom(beside=0):
    room(beside=beside); rug(5.6, -1)
    full_box()
    standing('food_9', -4.15, -.9, 20, 2); standing('animal_1', -3.4, -2.5, 35, 2)
    standing('garden_1', 4.5, -.7, -20, 1.9); standing('vehicle_1', 3.3, -2.5, -35, 2.2); standing('toy_6', 1.6, -3.1, 28, 1.25)
    light()

def home():
    playroom()
    view(1080, 2600, 29, 17, 18.2, (0, -1.6, 3.2))
    return wall_light

def beside_home():
    """The toys at both sides of the toy box."""
    for side, toys in ((-1, ('music_1', 'food_10', 'toy_8')), (1, ('space_1', 'toy_1', 'kitchen_2'))):
        shelf(side * 13, 6, 7.2, 7.5, toys)
    standing('toy_4', -11.4, 2.6, 24, 5.2); standing('sport_2', -8.3, .6, 0, 2.3); standing('vehicle_2', -13.2, -1.4, 40, 3)
    standing('music_1', 11.2, 2.6, -20, 3.6); standing('animal_2', 8.4, .4, -30, 2.4); standing('toy_3', 13.4, -1.2, -10, 2.4)

def home_beside():
    """The same room for wide screens. Only the parts beside the home screen are visible."""
    playroom(beside=12)
    beside_home()
    view(WIDEST, 2600, across(WIDEST), 17, 18.2, (0, -1.6, 3.2))
    return lambda picture: (wall_light(picture), meet(picture, 'home'))

def room_beside():
    """The room as background of shop, albums, guild and ranks: darker and slightly out of focus."""
    room(beside=12)
    beside_home()
    light()
    view(WIDEST, 2600, across(WIDEST), 17, 18.2, (0, -1.6, 3.2))
    return calm

def home_box():
    """The front of the toy box, cut out of the home screen's picture. Toys that fall into the box disappear behind it."""
    full_box()
    view(1080, 2600, 29, 17, 18.2, (0, -1.6, 3.2), clear=True)


def sign(picture):
    """Puts the game's name above the toys."""
    logo = Image.open(where(f'{content}/uiatlas/common/logo.png'))
    logo = logo.resize((round(960 * SCALE), round(312 * SCALE)), Image.LANCZOS)
    at = (picture.width - logo.width) // 2, round(760 * SCALE)
    shade = Image.new('L', picture.size)
    shade.paste(logo.getchannel('A').point(lambda a: a * 2 // 5), (at[0] + round(6 * SCALE), at[1] + round(22 * SCALE)))
    picture.paste((24, 12, 70), (0, 0), shade.filter(ImageFilter.GaussianBlur(16 * SCALE)))
    picture.paste(logo, at, logo)

def calm(picture):
    """Softens and darkens the room, and adds shadows beside the bright page in front of it."""
    pixels = np.array(picture.filter(ImageFilter.GaussianBlur(4 * SCALE)), float)
    grey = pixels.mean(2, keepdims=True)
    beside = np.abs(np.arange(picture.width) - picture.width / 2) - 540 * SCALE
    shade = .7 * (1 - .4 * np.exp(-(beside.clip(0) / (70 * SCALE)) ** 2))
    pixels = (grey + .9 * (pixels - grey)) * shade[None, :, None]
    picture.paste(Image.fromarray(np.round(pixels).astype(np.uint8)))

def meet(picture, middle):
    """Matches the borders to the main picture: shadows that its toys cast to the sides fade out here, so that there is no visible seam."""
    view = Image.open(f'{content}/textures/{middle}.jpg')
    view = view.resize((round(view.width * picture.height / view.height), picture.height), Image.LANCZOS)
    pixels, inner = np.array(picture, float), np.array(view, float)
    left, brink = (picture.width - view.width) // 2, 6
    for beside, within in ((pixels, inner), (pixels[:, ::-1], inner[:, ::-1])):
        change = (within[:, :brink] - beside[:, left:left + brink]).mean(1)
        shadow = np.abs(change).max(1, keepdims=True) > 14      # shadows of toys on toys end soon, but the wall's fade slowly
        for part, reach in ((change * ~shadow, view.width // 2), (change * shadow, view.width // 16)):
            part = np.stack([np.convolve(np.pad(c, 4, 'edge'), np.ones(9) / 9, 'valid') for c in part.T], 1)
            ramp = np.linspace(0, 1, reach)[None, :, None]
            beside[:, left - reach:left] += part[:, None] * ramp ** 2 * (3 - 2 * ramp)
    picture.paste(Image.fromarray(np.round(pixels.clip(0, 255)).astype(np.uint8)))
    picture.paste(view, (left, 0))

def moulded(name):
    """One of many toys in the bin. Toys of a kind share a mesh, because separate meshes with modifiers would use too much memory."""
    shape = bpy.data.meshes.get(f'moulded {name}')
    if not shape:
        first = toy(name, size=2)
        shape = bpy.data.meshes.new_from_object(first.evaluated_get(bpy.context.evaluated_depsgraph_get()))
        shape.name = f'moulded {name}'
        bpy.data.objects.remove(first)
    return add(shape)

def fill_bin(path):
    """Drops toys into a glass bin and stores their positions. Walls at both sides of the view keep toys from crossing its border."""
    names = ['food_1', 'food_8', 'food_9', 'food_10', 'food_17', 'toy_1', 'toy_2', 'toy_3', 'toy_8', 'animal_1', 'animal_2', 'animal_4', 'animal_7', 'vehicle_1',
             'vehicle_2', 'garden_1', 'garden_2', 'garden_6', 'music_1', 'music_5', 'sport_2', 'sport_3', 'kitchen_2', 'sea_1', 'space_1', 'space_2', 'clothes_3', 'clothes_6']
    rng = np.random.default_rng(int(os.environ.get('SEED', 1)))
    deep, lines = 2.7, []
    for part, middle, width in ('view', 0, 12.2), ('beside', -16.6, 21), ('beside', 16.6, 21):
        order, columns = [names[i % len(names)] for i in range(round(6.7 * width))], int(width / 2)
        rng.shuffle(order)
        toys = [moulded(name) for name in order]
        for i, o in enumerate(toys):
            o.location = middle + (i % columns - (columns - 1) / 2) * 2, -.5 + .5 * (i % 2), 1.2 + i // columns * 2
            o.rotation_euler = [radians(a) for a in rng.uniform(0, 360, 3)]
        walls = [box((width + 2, deep + 2, .4), BLUE, (middle, 0, -.2), 0)]
        walls += [box((.4, deep + 2, 90), BLUE, (middle + s * (width / 2 + .2), 0, 45), 0) for s in (-1, 1)]
        walls += [box((width + 2, .4, 90), BLUE, (middle, s * (deep / 2 + .2), 45), 0) for s in (-1, 1)]
        settle(toys, walls, 330)
        for name, o in zip(order, toys):
            lines.append(' '.join([part, name, *(f'{n:.4f}' for n in (*o.location, *o.rotation_euler))]) + '\n')
            bpy.data.objects.remove(o)
    with open(path, 'w') as file:
        file.writelines(lines)

def full_bin(*parts):
    """Toys in a glass bin, at the positions stored in bin.txt. Dropping them again after a change of a model would give other positions, and the two pictures
    would no longer match. To drop them again, delete the file and render both pictures."""
    path = f'{here}/bin.txt'
    if not os.path.exists(path):
        fill_bin(path)
    with open(path) as file:
        for part, name, *place in map(str.split, file):
            if part in parts:
                o = moulded(name)
                o.location, o.rotation_euler = np.array(place, float).reshape(2, 3)

def loading():
    """A glass bin full of toys from the front, with the name above."""
    room(wall=1.6, skirting=0, rows=15)
    full_bin('view')
    light()
    view(1080, 2600, 29, 4, 19.4, (0, -1.4, 14.3))
    return sign

def loading_beside():
    """The same bin for wide screens."""
    room(wall=1.6, skirting=0, rows=15, beside=10)
    full_bin('view', 'beside')
    light()
    view(WIDEST, 2600, across(WIDEST), 4, 19.4, (0, -1.4, 14.3))
    return lambda picture: meet(picture, 'loading')


def choose_part(settings):
    """Limits rendering to PART, in pixels of the finished picture."""
    if 'PART' not in os.environ:
        return None
    left, top, right, bottom = part = [round(int(n) * SCALE) for n in os.environ['PART'].split(',')]
    settings.use_border, settings.use_crop_to_border = True, False
    settings.border_min_x, settings.border_max_x = left / settings.resolution_x, right / settings.resolution_x
    settings.border_min_y, settings.border_max_y = 1 - bottom / settings.resolution_y, 1 - top / settings.resolution_y
    return part

def wall_light(picture):
    """Adds light behind the level number. As part of the picture it costs no time in the game."""
    glow = Image.open(where(f'{content}/uiatlas/effect/glow.png')).getchannel('A').resize((round(1700 * SCALE), round(1000 * SCALE)), Image.BICUBIC)
    mask = Image.new('L', picture.size)
    mask.paste(glow.point(lambda a: a // 2), ((picture.width - glow.width) // 2, round(870 * SCALE) - glow.height // 2))
    picture.paste(Image.new('RGB', picture.size, '#B79BFF'), (0, 0), mask)

def patch(picture, new, part):
    """Inserts the new part into the picture with soft edges."""
    part, soft = [round(n * picture.width / new.width) for n in part], round(16 * SCALE)
    mask = Image.new('L', picture.size)
    mask.paste(255, [part[0] + soft, part[1] + soft, part[2] - soft if part[2] < picture.width else part[2], part[3] - soft])
    picture.paste(new.resize(picture.size), (0, 0), mask.filter(ImageFilter.GaussianBlur(soft / 3)))
    return picture

def make(*scenes):
    """Renders the scenes named on the command line. A scene may return a function that draws on the finished picture."""
    out = os.environ.get('OUT', f'{content}/textures')
    for name in sys.argv[sys.argv.index('--') + 1:]:
        bpy.ops.wm.read_factory_settings(use_empty=True)
        touch_up = next(scene for scene in scenes if scene.__name__ == name)()
        part = choose_part(bpy.context.scene.render)
        pixels = render()
        if bpy.context.scene.render.film_transparent:
            picture = reduce(pixels, pixels.shape[1::-1])
            if name == 'home_box':
                picture[..., :3] = np.array(Image.open(f'{out}/home.jpg').resize(picture.shape[1::-1]))
                picture = picture[tuple(slice(round(a * SCALE), round(b * SCALE)) for a, b in BOX)]
            save(picture, f'{out}/{name}.png')
        else:
            picture = Image.fromarray(np.round(pixels[..., :3] * 255).astype(np.uint8))
            if touch_up:
                touch_up(picture)
            if part:
                picture = patch(Image.open(f'{content}/textures/{name}.jpg').convert('RGB'), picture, part)
            picture.save(f'{out}/{name}.jpg', quality=95, subsampling=2, optimize=True)    # the game reads JPEG five times as fast


if __name__ == '__main__':
    make(home, home_box, home_beside, room_beside, loading, loading_beside)
