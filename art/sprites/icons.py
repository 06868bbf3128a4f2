"""Renders the interface's toy icons.

    blender -b --factory-startup -P icons.py                 # all of them, into content/uiatlas
    blender -b --factory-startup -P icons.py -- heart gear   # only these
    DRAFT=1 SAMPLES=32 OUT=/some/folder blender ...          # a preview

One function per icon; PLACES at the end has their atlases, names and sizes.
"""
import os, sys
sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
from plastic import *
from gametoys import kinds, toy
from lettering import glyph
from picture import reduce, save


# ---------------------------------------------------------------- money, lives, stars
def coin():
    disc(1, .34, ORANGE, bevel=.1); ring(.86, .125, LEMON, (0, -.15, 0)); ring(.86, .125, GOLD, (0, .13, 0))
    slab(star_outline(.5, .3), .34, LEMON, .06, .2, at=(0, -.17, 0))

def heart_outline():
    lobe = arc(.42, -38, 180, cx=.42, cz=.36)
    return lobe + [(-x, z) for x, z in lobe[-2::-1]] + [(0, -.7)]

def heart():
    slab(heart_outline(), .95, RED, .18, .6)

def infinity(at=(0, -.62, -.06), k=1., color=WHITE, r=.125):
    loop = [(.52 * k * cos(t) / (1 + sin(t) ** 2), .62 * k * sin(t) * cos(t) / (1 + sin(t) ** 2)) for t in np.linspace(0, 2 * pi, 90)]
    tube([(at[0] + x, at[1], at[2] + z) for x, z in loop], r * k, color)

def heart_infinite():
    heart(); infinity((.13, -.47, .1), 1.06, r=.1)

def heart_broken():
    half = [(0, .34)] + arc(.42, 150, -38, cx=.42, cz=.36) + [(0, -.7), (.16, -.34), (-.1, -.06), (.14, .14)]
    slab(half, .8, RED, .1, .4, at=(.2, 0, 0), turn=(0, 9, 0))
    other = [(0, .34), (.14, .14), (-.1, -.06), (.16, -.34), (0, -.7)] + arc(.42, 218, 30, cx=-.42, cz=.36)
    slab(other, .8, RED, .1, .4, at=(-.2, 0, 0), turn=(0, -9, 0))

def star():
    slab(star_outline(.9, .54), .86, '#FFC922', .17, .5, glow=.2)

def star_empty():
    slab(star_outline(.9, .54), .34, '#5B46BC', .17, .1, glow=.04)
    slab(star_outline(.74, .44), .2, '#46339F', .15, .08, at=(0, -.12, 0), glow=.04)


# ---------------------------------------------------------------- props
def hint():
    lathe([(0, 1), (.42, .95), (.76, .66), (.82, .22), (.62, -.18), (.38, -.45), (.36, -.6), (0, -.6)], LEMON, glow=.35)
    for r, z in ((.44, -.66), (.41, -.84), (.38, -1.02)):
        lathe([(0, z + .1), (r - .06, z + .09), (r, z), (r - .06, z - .09), (0, z - .1)], STEEL)
    ball(.22, INK, (0, 0, -1.12), (1, 1, .6))

def undo():
    outer, inner = arc(.82, -90, 90, cx=.3, cz=-.14), arc(.34, 90, -90, cx=.3, cz=-.14)
    head = [(-.2, .68), (-.2, 1.02), (-1.02, .44), (-.2, -.14), (-.2, .2)]
    slab([(-.5, -.96)] + outer + head + inner + [(-.5, -.48)], .66, ORANGE, .11, .3)

def fan():
    ring(1.02, .105, WHITE, (0, -.1, 0)); ring(1.02, .1, BLUE, (0, .16, 0))
    blade = (.12, 0), (.4, -.62), (.7, -.6), (.84, -.3), (.84, .1), (.7, .3), (.4, .2)
    for a in (.5, 2.07, 3.64, 5.21):
        slab([(r * cos(a + w), r * sin(a + w)) for r, w in blade], .28, TEAL, .06, .16, at=(0, .05, 0))
    ball(.27, LEMON, (0, -.08, 0), (1, .8, 1))
    box((.34, .34, .42), BLUE, (0, .1, -1.2)); box((1.4, .8, .28), BLUE, (0, .1, -1.44), .12)

def ice():
    """White with a darker edge, because it is shown on blue buttons as well as on cream paper."""
    look = dict(rough=.1, glow=.16)
    def arms(wide=0, back=0):
        def build():
            for k in range(6):
                p = lambda r, w=0: (r * sin(k * pi / 3 + w), back, r * cos(k * pi / 3 + w))
                tube([p(0), p(1)], .17 + wide, FROST)
                for s in (-1, 1):
                    tube([p(.5), p(.9, s * .42)], .14 + wide, FROST)
        return build
    weld(arms(.065, .1), '#1F6BE0', .03, 6, rough=.3)
    weld(arms(), '#DDF3FF', .024, 6, **look)
    slab(star_outline(.34, .3, 6), .56, '#6CC4FF', .08, .2, **look)

def lightning(at=(0, 0, 0), k=1.):
    slab(moved([(.12, 1.1), (-.68, -.14), (-.08, -.14), (-.32, -1.1), (.7, .28), (.12, .28), (.54, 1.1)], k=k), .7 * k, LEMON, .13 * k, .34 * k, at=at)

def clock():
    for s in (-1, 1):
        ball(.36, GOLD, (s * .64, 0, .84), (1, .9, .8)); tube([(s * .5, 0, -.6), (s * .76, 0, -1.04)], .14, INK)
    tube([(0, 0, .9), (0, 0, 1.14)], .09, INK)
    disc(1, .6, CORAL, bevel=.18); disc(.76, .1, WHITE, (0, -.3, 0), bevel=.03)
    tube([(0, -.38, .5), (0, -.38, 0), (-.34, -.38, .16)], .08, INK)

def plus(at=(0, 0, 0), k=1.):
    a, b, r = .2 * k, .84 * k, .16 * k
    quarter = [(-a, b), (a, b), (a, a)]
    slab(quarter + [(z, -x) for x, z in quarter] + [(-x, -z) for x, z in quarter] + [(-z, x) for x, z in quarter],
         .7 * k, GREEN, r, .32 * k, at=at)

def clock_plus():
    clock(); plus((.82, -.5, -.72), .54)

def magnet():
    slab([(-.94, .3)] + arc(.94, 180, 360) + [(.94, .3), (.5, .3)] + arc(.5, 360, 180) + [(-.5, .3)], .66, RED, .1, .26)
    for s in (-1, 1): slab(rounded(.44, .42, .05), .66, WHITE, .1, .26, at=(s * .72, 0, .68))


# ---------------------------------------------------------------- gifts and chests
def gift(body=BLUE, band=LEMON):
    box((1.5, 1.5, 1.25), body, (0, 0, -.25)); box((1.72, 1.72, .42), body, (0, 0, .48), .12)
    for x, y in ((.4, 1.56), (1.56, .4)):
        box((x, y, 1.2), band, (0, 0, -.25), .04); box((x * 1.12, y * 1.12, .46), band, (0, 0, .49), .08)
    for s in (-1, 1): ring(.27, .15, band, (s * .38, 0, .93), (90, s * 28, 0), scale=(1.2, .9, 1))
    ball(.25, GOLD, (0, -.04, .84), (1, 1, .9))

def chest_lid(wood, gold):
    lid = arc(.6, 180, 0)
    slab(lid, 2, wood, .03, .08, turn=(0, 0, 90))
    for x in (-.72, .72): slab(lid, .3, gold, .085, .06, turn=(0, 0, 90), at=(x, 0, .02))
    box((2.1, 1.36, .15), gold, (0, 0, .06), .06)

def chest_base(wood, gold):
    box((2, 1.24, .8), wood, (0, 0, -.45), .08)
    for x in (-.72, .72): box((.3, 1.36, .86), gold, (x, 0, -.45), .06)
    box((2.1, 1.36, .15), gold, (0, 0, -.1), .06)

def lock(gold=LEMON):
    box((.52, .24, .6), gold, (0, -.7, -.08), .11)
    ball(.1, INK, (0, -.82, -.04)); box((.09, .07, .24), INK, (0, -.82, -.15), .02)

def chest():
    chest_base(WOOD, GOLD); chest_lid(WOOD, GOLD); lock()

def star_lock():
    slab(star_outline(.36, .22), .3, WHITE, .08, .16, at=(0, -.78, -.04))

def chest_gold(): chest_base(RED, LEMON); chest_lid(RED, LEMON); lock(WHITE)
def chest_silver(): chest_base('#6F86C4', '#DDE6F7'); chest_lid('#6F86C4', '#DDE6F7'); lock(WHITE)
def chest_bronze(): chest_base('#2FA58C', '#F0A870'); chest_lid('#2FA58C', '#F0A870'); lock(WHITE)

def chest_star():
    chest_base(BLUE, GOLD); chest_lid(BLUE, GOLD); box((.76, .2, .76), GOLD, (0, -.66, -.04), .14); star_lock()

def treasure(w, d, h, coins=46, r=.23):
    """A heap of coins, w wide and d deep. Each coin follows the slope."""
    chance = np.random.default_rng(6)
    ball(1, GOLD, scale=(w * .46, d * .46, h * .8))
    for i in range(coins):
        far, a = ((i + .5) / coins) ** .5 * .96, i * 2.39996
        x, y = w / 2 * far * cos(a), d / 2 * far * sin(a)
        z = h * (1 - far ** 2) ** .5
        slope = Vector((x / (w / 2) ** 2, y / (d / 2) ** 2, z / h ** 2 + .35)).normalized() + Vector(chance.normal(0, .16, 3))
        turn = [np.degrees(v) for v in slope.to_track_quat('Z', 'Y').to_euler()]
        disc(r, .1, (GOLD, LEMON, ORANGE)[i % 3], (x, y, z), turn, .035)
        if i % 3:
            ring(r * .78, .026, LEMON, Vector((x, y, z)) + slope.normalized() * .05, turn)

def opened(wood):
    chest_base(wood, GOLD)
    group(lambda: chest_lid(wood, GOLD), (0, .62, .16), (-78, 0, 0))
    group(lambda: treasure(1.72, 1, .42), (0, 0, -.06))

def chest_open(): opened(WOOD); lock()
def chest_star_open(): opened(BLUE); box((.76, .2, .7), GOLD, (0, -.66, -.2), .14); slab(star_outline(.34, .21), .3, WHITE, .08, .16, at=(0, -.78, -.2))

def trophy():
    lathe([(0, -.25), (.2, -.22), (.6, .1), (.8, .6), (.82, 1), (.9, 1.08), (.74, 1.1), (.66, .7), (0, .4)], GOLD)
    lathe([(0, -.2), (.18, -.25), (.16, -.5), (.42, -.66), (.42, -.76), (0, -.76)], GOLD)
    for s in (-1, 1): ring(.34, .12, GOLD, (s * .86, 0, .56))
    box((1.14, .9, .42), VIOLET, (0, 0, -.92), .12)
    slab(star_outline(.34, .2), .22, WHITE, .05, .12, at=(0, -.78, .52), turn=(-14, 0, 0))


# ---------------------------------------------------------------- places and tools
def gear():
    tooth = (.7, -.27), (.98, -.15), (.98, .15), (.7, .27)
    teeth = [(r * cos(k * pi / 4 + w), r * sin(k * pi / 4 + w)) for k in range(8) for r, w in tooth]
    slab(teeth, .6, '#B9C7EA', .08, .2)
    ring(.46, .145, WHITE, (0, -.25, 0)); disc(.42, .2, VIOLET, (0, -.25, 0), bevel=.03)

def house():
    slab([(-.66, -.9), (.66, -.9), (.66, .1), (0, .72), (-.66, .1)], 1.2, '#FFE0A8', .08, .08)
    for s in (-1, 1): box((1.66, 1.66, .32), RED, (s * .52, 0, .46), .13).rotation_euler = (0, radians(s * 43), 0)
    box((.34, .34, .7), '#FFE0A8', (.66, .2, .8), .06); box((.46, .46, .18), RED, (.66, .2, 1.14), .07)
    box((.52, .16, .84), WOOD, (0, -.6, -.56), .07); ball(.075, LEMON, (.15, -.7, -.56))
    disc(.21, .14, WHITE, (0, -.6, .2), bevel=.04); disc(.15, .18, SKY, (0, -.62, .2), bevel=.04)

def bag():
    slab([(-.72, .74), (.72, .74), (.8, -.94), (-.8, -.94)], .9, CORAL, .08, .1)
    for y in (-.3, .3): tube([(x * .42, y, .74 + z * .62) for x, z in arc(1, 180, 0)], .085, LEMON)
    slab(star_outline(.44, .27), .28, LEMON, .08, .2, at=(0, -.46, -.12))

def album():
    for turn, x, y, color in ((-16, -.46, .2, SKY), (16, .46, .08, PINK), (0, 0, -.08, VIOLET)):
        slab(rounded(1.24, 1.74, .1), .15, WHITE, .06, .05, at=(x, y, 0), turn=(0, turn, 0))
        slab(rounded(1.0, 1.5, .06), .07, color, .05, .03, at=(x, y - .07, 0), turn=(0, turn, 0))
    slab(star_outline(.44, .27), .3, LEMON, .08, .2, at=(0, -.16, 0))

def shield():
    whole = mirrored([(0, 1), (.3, .9), (.6, .84), (.86, .82), (.88, .4), (.85, .04), (.74, -.32), (.54, -.64), (.28, -.9), (0, -1.08)])
    slab(whole, .5, GOLD, .16, .14)
    slab(moved(whole, k=.76), .4, BLUE, .12, .3, at=(0, -.16, 0))
    slab(star_outline(.42, .26), .28, WHITE, .08, .16, at=(0, -.34, .02))

def padlock():
    tube([(-.48, 0, -.1)] + [(x, 0, .42 + z) for x, z in arc(.48, 180, 0)] + [(.48, 0, -.1)], .165, STEEL)
    slab(rounded(1.5, 1.1, .2), .8, GOLD, .12, .24, at=(0, 0, -.5))
    ball(.19, INK, (0, -.4, -.38), (1, .3, 1)); box((.17, .1, .46), INK, (0, -.4, -.6), .05)

def video():
    slab(rounded(2, 1.5, .3), .56, VIOLET, .12, .3)
    slab([(-.3, .46), (.5, 0), (-.3, -.46)], .36, WHITE, .11, .16, at=(0, -.24, 0))

def no_ads():
    video(); tube([(-1.02, -.55, -.84), (1.02, -.55, .84)], .25, WHITE); tube([(-1.02, -.78, -.84), (1.02, -.78, .84)], .155, RED)

def page(top=CORAL, paper=WHITE):
    """A calendar page with room for a number."""
    slab(rounded(1.7, 1.7, .16), .44, paper, .12, .1, at=(0, 0, -.06))
    slab(rounded(1.76, .42, .1), .56, top, .12, .12, at=(0, 0, .64))
    for x in (-.5, .5): tube([(x, -.27, .62), (x, -.27, 1)], .12, INK)

def page_claimed(): page(GREEN, '#E4F8D4')

def calendar():
    page()
    slab([(-.46, -.3), (-.14, -.62), (.46, -.02), (-.14, -.54)], .24, GREEN, .12, .12, at=(0, -.24, 0))

def crown():
    slab([(-.76, -.6), (-.96, .44), (-.46, .02), (0, .8), (.46, .02), (.96, .44), (.76, -.6)], .6, GOLD, .1, .24)
    for x, z, c in ((-1.02, .62, RED), (0, 1, RED), (1.02, .62, RED)): ball(.2, c, (x, 0, z))
    box((1.9, .7, .34), LEMON, (0, 0, -.62), .12)
    for x, c in ((-.52, SKY), (0, RED), (.52, SKY)): ball(.15, c, (x, -.34, -.62), (1, .5, 1))

def hand():
    """A gloved hand with its fingertip at the upper left."""
    def glove():
        slab(rounded(1.1, 1.04, .3), .78, WHITE, .12, .36, at=(.12, 0, -.22))                               # palm
        tube(bent([(-.28, .04, -.2), (-.3, -.02, .5), (-.3, -.06, 1.12)]), .235, WHITE)                      # pointing finger
        for x, top in ((.1, .38), (.46, .32), (.78, .16)):                                                  # folded fingers
            tube(bent([(x, .08, top - .3), (x, -.2, top), (x, -.46, top - .1), (x, -.48, top - .36)]), .185, WHITE)
        tube(bent([(-.2, -.1, -.66), (-.62, -.22, -.46), (-.84, -.26, -.08), (-.82, -.24, .16)]), .2, WHITE)  # thumb
    def all():
        weld(glove, '#F4F0FF', .026, 5, rough=.34, glow=.1)
        slab(rounded(1.3, .32, .1), 1, CORAL, .1, .3, at=(.14, 0, -1.02))                                   # cuff
    group(all, turn=(0, -28, 0))


# ---------------------------------------------------------------- tickets, packs, badges
def ticket_outline(w=.98, h=.62, bite=.2):
    side = [(w + bite * .0 - bite * cos(t), bite * sin(t)) for t in np.linspace(pi / 2, -pi / 2, 16)]
    right = [(w, h)] + side + [(w, -h)]
    return right + [(-x, -z) for x, z in right]

def ticket(color=GOLD, badge=None):
    slab(ticket_outline(), .4, color, .08, .12)
    slab(rounded(1.2, .86, .08), .3, WHITE, .04, .05, at=(0, -.08, 0))
    (badge or (lambda: slab(star_outline(.3, .18), .24, GOLD, .06, .14, at=(0, -.26, 0))))()

def free_use(): group(lambda: ticket(GREEN), turn=(0, -14, 0))

def coupon(color=CORAL):
    def percent():
        for s in (-1, 1): ring(.13, .055, color, (s * .28, -.26, s * -.17))
        tube([(-.22, -.26, -.28), (.22, -.26, .28)], .055, color)
    group(lambda: ticket(color, percent), turn=(0, -14, 0))

def coupon_half(): coupon(BLUE)

def card_pack():
    def pack():
        slab([(-.72, -1), (.72, -1), (.72, 1), (-.72, 1)], .5, PINK, .05, .5)
        for z in (-1, 1):
            slab(rounded(1.52, .2, .02), .12, '#FF9CC4', .03, .04, at=(0, 0, z))
            for x in np.linspace(-.66, .66, 10): tube([(x, -.07, z - .07), (x, -.07, z + .07)], .022, PINK)
        disc(.52, .16, WHITE, (0, -.24, 0), bevel=.05); slab(star_outline(.34, .21), .24, GOLD, .07, .16, at=(0, -.34, 0))
    group(pack, turn=(0, -10, 0))

def firecracker():
    for i, (x, y, z) in enumerate(((-.44, .1, -.06), (.44, .1, -.06), (0, -.2, 0))):
        disc(.36, 1.6, RED, (x, y, z), (0, 0, 0), .08)
        for k in (-.62, .62): disc(.375, .16, LEMON, (x, y, z + k), (0, 0, 0), .04)
        tube(bent([(x, y, z + .7), (x * .7, y, z + 1.06), (x * .2 + .1, 0, 1.26)]), .05, INK)
    slab(star_outline(.2, .09, 6), .2, ORANGE, .05, .1, at=(.1, -.06, 1.34), glow=.6)
    ring(.66, .07, GOLD, (0, -.03, 0), (0, 0, 0), (1.24, .92, 1))

def badge(color, stars):
    """The rarity of an album card."""
    def build():
        slab(rounded(1.62, .62, .3), .36, color, .1, .2)
        for i in range(stars):
            slab(star_outline(.19, .115), .2, WHITE, .05, .1, at=((i - (stars - 1) / 2) * .5, -.2, 0))
    build.__name__ = f'badge_{stars}'
    return build

def medal(color, low, place):
    def build():
        for s in (-1, 1): slab([(-.2, 0), (.2, 0), (.2, 1), (-.2, 1)], .12, BLUE if s > 0 else '#1C63CC', .03, .05, at=(s * .3, .1 + s * .05, .3), turn=(0, s * 24, 0))
        group(lambda: (disc(.82, .3, low, bevel=.1), ring(.7, .11, color, (0, -.13, 0)), digit(place)), (0, 0, -.42))
    build.__name__ = f'medal_{place}'
    return build

def digit(n, k=1.25):
    outlines, width = glyph(str(n))
    for o in outlines: slab(moved(o, -width * k / 2, -.35 * k, k), .24, WHITE, .02, .08, cell=.015, voxel=.016, smooth=8, at=(0, -.16, 0))


# ---------------------------------------------------------------- piles of coins
def stack(*piles, front=()):
    """Coin stacks [(x, y, count), ...] and coins leaning in front of them [(x, y), ...]."""
    for x, y, n in piles:
        for i in range(n):
            dx, dy = x + .05 * sin(i * 2.4 + x), y + .05 * cos(i * 1.7)
            disc(.5, .2, GOLD if i % 2 else ORANGE, (dx, dy, i * .21), (0, 0, 0), .06)
        ring(.4, .055, LEMON, (dx, dy, n * .21 - .11), (0, 0, 0))
    for x, y in front:
        disc(.5, .2, ORANGE, (x, y, .38), (68, 0, 0), .05)
        ring(.42, .075, LEMON, (x, y - .09, .42), (68, 0, 0))
        slab(star_outline(.25, .15), .2, LEMON, .04, .1, at=(x, y - .1, .42), turn=(-22, 0, 0))

def coins_1(): stack((0, 0, 3), front=[(.5, -.75)])
def coins_2(): stack((-.4, 0, 5), (.7, .1, 3), front=[(.3, -.85)])
def coins_3(): stack((-.9, .1, 4), (.1, .3, 7), (1.1, .1, 3), front=[(-.4, -.8), (.7, -.8)])
def coins_4(): stack((-1.2, 0, 5), (-.2, .4, 9), (.85, .4, 7), (1.6, -.3, 3), front=[(-.7, -.9), (.4, -.9)])
def coins_5():
    group(chest, (.5, .4, .8), (0, 0, -14), 1.05); stack((-1.15, -.5, 3), front=[(-.35, -1.25)])
def coins_6():
    group(chest_open, (0, .7, .95), (0, 0, -8), 1.25); stack((-1.7, -.3, 4), (1.6, -.35, 5), (1, -.9, 2), front=[(-1, -1.25), (.1, -1.4)])


# ---------------------------------------------------------------- the game's own toys
def portrait(model, soft=True):
    """A toy as shown in lists and counters."""
    def build(): toy(model, turn=(kinds().get(model, {}).get('frontX', 0), 0, 0), soft=soft)
    build.__name__ = model.split('/')[-1]
    return build

FACES = ('animal_1', 'animal_2', 'animal_3', 'animal_4', 'animal_5', 'animal_6', 'animal_7', 'animal_8', 'animal_11', 'animal_12',
         'toy_1', 'toy_4', 'toy_7', 'sea_2', 'space_4', 'space_6')


# ---------------------------------------------------------------- where they go
FLAT = dict(yaw=16, pitch=10)      # almost from the front, for a clear outline
SOLID = dict(yaw=26, pitch=18)     # boxes: three sides visible
PILE = dict(yaw=0, pitch=26)       # things lying on a table
FRONT = dict(yaw=0, pitch=0)       # for things that rotate in the picture's plane

# icon: (view, size, atlas/name, ...)
PLACES = {
    coin: (FLAT, 256, 'common/coin', 'prop/prop_2001', 'main/coin'),
    heart: (FLAT, 256, 'common/heart', 'main/hp'),
    heart_infinite: (FLAT, 256, 'common/heart_infinite', 'prop/prop_2002'),
    heart_broken: (FLAT, 256, 'common/heart_broken'),
    star: (FLAT, 448, 'common/star', 'prop/prop_2004'),
    star_empty: (FLAT, 448, 'common/star_empty'),
    magnet: (FLAT, 256, 'prop/prop_3001'),
    clock: (FLAT, 256, 'common/clock'),
    clock_plus: (FLAT, 256, 'prop/prop_3002'),
    ice: (FLAT, 256, 'prop/prop_3003'),
    hint: (FLAT, 256, 'prop/prop_3004'),
    undo: (FLAT, 256, 'prop/prop_3005'),
    fan: (FLAT, 256, 'prop/prop_3006'),
    lightning: (FLAT, 256, 'prop/prop_3007'),
    plus: (FLAT, 256, 'common/plus_green'),
    gift: (SOLID, 448, 'common/gift'),
    chest: (SOLID, 448, 'common/chest', 'rank/normal_box'),
    chest_star: (SOLID, 448, 'common/chest_star'),
    chest_open: (SOLID, 448, 'common/chest_open'),
    chest_star_open: (SOLID, 448, 'common/chest_star_open'),
    trophy: (FLAT, 256, 'common/trophy'),
    gear: (FLAT, 256, 'common/gear', 'main/gear'),
    house: (SOLID, 256, 'mainicon/home'),
    bag: (SOLID, 256, 'common/bag', 'mainicon/shop'),
    album: (FLAT, 256, 'common/album', 'mainicon/album'),
    shield: (FLAT, 256, 'common/shield', 'mainicon/guild'),
    padlock: (FLAT, 256, 'common/padlock'),
    video: (FLAT, 256, 'common/video'),
    no_ads: (FLAT, 448, 'common/no_ads'),
    calendar: (FLAT, 256, 'common/calendar'),
    crown: (FLAT, 256, 'common/crown'),
    hand: (dict(yaw=12, pitch=14), 256, 'common/hand'),
    firecracker: (FLAT, 256, 'prop/prop_2005'),
    card_pack: (FLAT, 256, 'prop/prop_2007'),
    free_use: (FLAT, 256, 'prop/prop_2009'),
    coupon: (FLAT, 256, 'prop/prop_11001'),
    coupon_half: (FLAT, 256, 'prop/prop_11002'),
    badge('#35B52C', 1): (FRONT, 128, 'cardalbum/level_1'),
    badge(BLUE, 2): (FRONT, 128, 'cardalbum/level_2'),
    badge(ORANGE, 3): (FRONT, 128, 'cardalbum/level_3'),
    medal(LEMON, ORANGE, 1): (FLAT, 256, 'rank/no_1'),
    medal('#DDE6F7', '#9AA9C9', 2): (FLAT, 256, 'rank/no_2'),
    medal('#F0A870', '#B8663A', 3): (FLAT, 256, 'rank/no_3'),
    chest_gold: (SOLID, 192, 'rank/no_1_box'),
    chest_silver: (SOLID, 192, 'rank/no_2_box'),
    chest_bronze: (SOLID, 192, 'rank/no_3_box'),
    page: (FLAT, 192, 'sevendays/calendar'),
    page_claimed: (FLAT, 192, 'sevendays/calendar_high'),
    coins_1: (PILE, 256, 'shop/coins_1'),
    coins_2: (PILE, 256, 'shop/coins_2'),
    coins_3: (PILE, 256, 'shop/coins_3'),
    coins_4: (PILE, 256, 'shop/coins_4'),
    coins_5: (PILE, 256, 'shop/coins_5'),
    coins_6: (PILE, 256, 'shop/coins_6'),
    **{portrait(model): (FRONT, 128, f'avatar/avatar_{i}') for i, model in enumerate(FACES, 1)},
}

def main():
    wanted = sys.argv[sys.argv.index('--') + 1:] if '--' in sys.argv else []
    here = os.path.dirname(os.path.abspath(__file__))
    folder, samples = os.environ.get('OUT', f'{here}/../../content/uiatlas'), int(os.environ.get('SAMPLES', 32))
    for icon, (view, size, *names) in PLACES.items():
        if wanted and icon.__name__ not in wanted:
            continue
        bpy.ops.wm.read_factory_settings(use_empty=True)
        icon()
        studio(2 * size if size < 300 else size * 3 // 2 if size < 600 else size, samples=samples, **view)
        picture = reduce(render(), (size, size))
        for name in names:
            save(picture, f'{folder}/{name}.png')

if __name__ == '__main__':
    main()
