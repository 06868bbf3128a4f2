"""Collectables that hide among the toys."""
from catalogue import piece
from shapes import *
from toy import *


@piece('collect/coin', 'Collect', 2.7, 0, -22, rough=.22)
def coin(t):
    t.add(disc(1.2, .5, .14).turn(90, 0, 0), '#FFB81C', 420)
    for side in 1, -1:
        t.add(ring(1.0, .12).turn(90, 0, 0).at(0, 0, side * .24), '#FFDC55', 330)
        t.add(slab(curve(star(5, .7, .4), 3, True), .3, .08, .9).at(0, 0, side * .2), '#FFE680', 260)


@piece('collect/collect1', 'Collect', 2.7, 40, -30, rough=.24)
def ladybird(t):
    shell = ball(.95, .78, 1.08).keep(half_space(0, -1, 0).at(0, -.12, 0), .1)
    t.add(shell, '#EE2A35', 620).paint(band(-.05, .05, 0), DARK)
    for side in -1, 1:
        for x, z, r in (.42, .52, .17), (.6, -.05, .19), (.36, -.56, .16):
            t.stud(shell, hit(shell, (side * x, 3, z), (0, -1, 0)), DARK, r, .05)
    head = ball(.56, .46, .42).at(0, .1, .98)
    t.add(head, DARK, 240)
    for side in -1, 1:
        t.egg((side * .24, .24, 1.32), (.16, .18, .08), WHITE, (side * .3, .2, 1))
        t.egg((side * .23, .24, 1.4), (.08, .1, .04), DARK, (side * .3, .2, 1))
        t.add(tube([(side * .18, .45, 1.05), (side * .26, .78, 1.22), (side * .42, .86, 1.34)], .05, 3), DARK, 50)
        t.egg((side * .43, .87, 1.35), .1, RED)
        for z in .5, 0, -.5:
            t.add(rod((side * .7, -.1, z), (side * 1.05, -.3, z * 1.2), .1), DARK, 40)


@piece('collect/collect2', 'Collect', 2.7, 0, -15, rough=.24)
def shell(t):
    fan = [(1.15 * np.cos(a) * (1 + .05 * np.cos(a * 14)), 1.2 * np.sin(a) * (1 + .05 * np.cos(a * 14)) - .3) for a in np.radians(np.linspace(-12, 192, 52))] + [(-.3, -1.0), (.3, -1.0)]

    def ribs(p):
        a = np.arctan2(p[:, 1] + 1.05, p[:, 0])
        q = p.copy()
        q[:, 2] *= 1 + .16 * np.cos(a * 16)
        return slab(fan, .95, .1, 1.7)(q) * .8
    t.add(Shape(ribs), '#FF9EC0', 1300, 80).wash(lambda p: (length(p[:, :2] + (0, 1.05)) - 1.2) * .9, '#FFE3CC').wash(lambda p: .75 - length(p[:, :2] + (0, 1.05)) * .8, '#F4518F')
    t.add(ball(.5, .24, .3).at(0, -1.02, 0), '#F4518F', 130)
    t.egg((0, -.62, .5), .2, WHITE, level=2)


@piece('collect/collect3', 'Collect', 2.6, 12, -18, rough=.12)
def gem(t):
    def around(radius, y, phase):
        a = np.radians(45 * np.arange(8) + phase)
        return np.stack([radius * np.cos(a), 0 * a + y, radius * np.sin(a)], -1)
    table, crown, girdle, low = around(.62, .62, 0), around(1.02, .36, 22.5), around(1.22, .02, 0), around(.62, -.6, 22.5)
    points = np.concatenate([table, crown, girdle, low, [(0, .62, 0), (0, -1.15, 0)]])
    i, j = np.arange(8), (np.arange(8) + 1) % 8
    facets = [(32, j, i), (i, j, 8 + i), (8 + i, j, 8 + j), (8 + i, 16 + j, 16 + i), (8 + i, 8 + j, 16 + j), (16 + i, 16 + j, 24 + i), (24 + i, 16 + j, 24 + j), (24 + i, 24 + j, 33)]
    light = (.95, .55, .8, .3, .45, .2, .35, .05)
    faces = np.concatenate([np.stack(np.broadcast_arrays(*f), -1) for f in facets])
    part = Part(ball(1.1), '#19C3A6', points, faces, exact=True)
    corner = points[faces]
    out = (np.cross(corner[:, 1] - corner[:, 0], corner[:, 2] - corner[:, 0]) * corner.mean(1)).sum(-1) > 0
    part.faces = np.where(out[:, None], faces, faces[:, ::-1])
    share = (np.repeat(light, 8) * .75 + .14 * (np.arange(64) % 2))[:, None].clip(0, 1)
    part.colors = linear('#00A38F') * (1 - share) + linear('#7DFFE0') * share
    part.sharp = True
    t.parts.append(part)


@piece('collect/collect4', 'Collect', 2.7, 0, -12, rough=.3)
def clover(t):
    for i in range(4):
        leaf = slab(heart(.62), .42, .13, 1.2).at(0, .62, 0).turn(0, 0, 90 * i + 45)
        t.add(leaf, '#35B52C', 330).wash(lambda p: .8 - length(p) * .95, '#B8F07A')
    t.egg((0, 0, .16), (.15, .15, .1), YELLOW)
    t.egg((0, 0, -.16), (.15, .15, .1), YELLOW, (0, 0, -1))
    t.add(tube([(0, 0, 0), (.1, -.8, 0), (.42, -1.35, 0)], [.09, .1, .13], 4), '#1F8420', 80)


@piece('collect/banger', 'Collect', 2.7, 12, -14, rough=.24)
def firecracker(t):
    """A bundle of three, as on the icon of the festival's currency."""
    for a in 90, 210, 330:
        x, z = .43 * np.cos(np.radians(a)), .43 * np.sin(np.radians(a))
        t.add(disc(.41, 1.6, .09).at(x, -.25, z), '#EE2A35', 260).paint(band(-.98, -.78), '#FFD23C').paint(band(.28, .48), '#FFD23C')
        t.add(tube([(x, .5, z), (x * .8, .76, z * .8), (x * .15, .98, z * .15)], .065, 4), DARK, 60)
    t.add(ring(.84, .09).at(0, -.25, 0), '#FFB81C', 260)
    t.add(slab(curve(star(5, .42, .22), 3, True), .26, .08, .9).at(0, 1.08, 0), '#FF9A1F', 200)
