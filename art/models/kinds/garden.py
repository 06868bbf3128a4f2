"""Plants and garden objects."""
from catalogue import kind
from shapes import *
from toy import *


@kind('mushroom', RED, 'cap', wide=2.8, lean=8)
def garden_1(t):
    t.add(lathe([(0, -1.05), (.42, -1.05), (.52, -.82), (.36, -.3), (.36, .2), (0, .2)], .03, 4), CREAM, 330)
    cap = lathe([(0, -.08), (.7, -.16), (1.04, 0), (1.0, .42), (.62, .86), (0, 1.02)], .04, 5)
    t.add(cap, '#F02D38', 640).paint(beyond(0, -1, 0, .1), '#FFD9B8')
    for around, up in (75, 34), (20, 14), (130, 12), (185, 32), (240, 12), (300, 34), (0, 78), (345, 8), (90, 2):
        a, u = np.radians((around, up))
        t.stud(cap, outside(cap, (np.cos(u) * np.cos(a), np.sin(u), np.cos(u) * np.sin(a)), (0, .1, 0)), WHITE, .2 if up > 12 else .15, .05, 1)


@kind('cactus', GREEN, 'arms', wide=2.95, lean=8)
def garden_2(t):
    ribs = lambda p: 1 - .07 * np.cos(8 * np.arctan2(p[:, 2], p[:, 0]))
    trunk = ball(.46, .9, .46).warp(lambda p: p * np.stack([ribs(p), 1 + 0 * p[:, 0], ribs(p)], -1)).at(0, .36, 0)
    t.add(trunk.join(tube([(.35, .1, 0), (.78, .14, 0), (.84, .56, 0)], [.17, .19, .2], 4), .08)
          .join(tube([(-.35, .32, 0), (-.72, .38, 0), (-.78, .82, 0)], [.16, .17, .18], 4), .08), '#3FAF55', 950)
    t.add(lathe([(0, -1.3), (.46, -1.3), (.62, -.62), (0, -.62)], .05), '#2F74E0', 180)
    t.add(disc(.76, .28, .09).at(0, -.5, 0), '#5A9DFF', 180)
    for i in range(5):
        a = 2 * np.pi * i / 5
        t.egg((.15 * np.cos(a), 1.29, .15 * np.sin(a)), (.13, .13, .08), PINK, (np.cos(a), .8, np.sin(a)), 1)
    t.egg((0, 1.33, 0), .09, YELLOW)
    for a in range(10):
        d = np.array([np.cos(a * 2.3), 0, np.sin(a * 2.3)])
        t.egg(outside(trunk, d, (0, -.2 + .11 * a, 0)), .04, CREAM, level=0)


@kind('sunflower', YELLOW, 'disc', wide=3.0, lean=0)
def garden_3(t):
    for layer, (turn, reach, color) in enumerate([(0, .96, '#FFB914'), (15, .92, YELLOW)]):
        petal = ball(.3, .16, .13).turn(0, 18, 0).at(reach - .12, 0, 0).around(12, 2, turn).at(0, .38, layer * .15 - .1)
        t.add(petal, color, 560, 80)
    t.add(slab(circle(.6), .74, .3).at(0, .38, .03), '#8A4B2A', 240)
    t.add(ring(.3, .08).turn(90, 0, 0).at(0, .38, .39), '#B5692F', 260)
    t.add(tube([(0, .4, -.1), (.05, -.7, -.06), (0, -1.45, 0)], .15, 4), GREEN, 90)
    t.add(leaf(1.1).turn(0, 0, 20).at(.02, -1.1, -.08), LEAF, 90)
    t.add(leaf(1.0).turn(0, 180, 28).at(.02, -.98, -.08), LEAF, 90)


@kind('tulip', PINK, 'bottle', wide=3.0, lean=10)
def garden_4(t):
    zigzag = Shape(lambda p: p[:, 1] - 1.12 - .24 * np.cos(3 * np.arctan2(p[:, 2], p[:, 0]) + np.pi / 2))
    cup = lathe([(0, .02), (.42, .1), (.7, .45), (.68, .85), (.5, 1.5), (0, 1.6)], .02, 5)
    t.add(cup.keep(zigzag, .08).cut(ball(.5, .8, .5).at(0, 1.2, 0), .08), '#FF6FA8', 1100).wash(lambda p: (p[:, 1] - .75) * 1.1, '#FFB3D2')
    t.add(ball(.34, .4, .34).at(0, .72, 0), YELLOW, 130)
    t.add(rod((0, .2, 0), (0, -1.4, 0), .12), GREEN, 70)
    for side in -1, 1:
        t.add(tube([(0, -1.35, 0), (side * .36, -.85, .05), (side * .5, -.15, .08)], [.15, .2, .05], 4).scale(1, 1, .6), LEAF, 130)


@kind('watering can', BLUE, 'arms', wide=3.0, lean=14, yaw=18)
def garden_5(t):
    can = disc(.74, 1.25, .14, .66).at(.15, -.25, 0)
    t.add(can, '#3E8DF5', 420).paint(band(-.52, -.3), YELLOW)
    t.add(ring(.62, .09).at(.15, .37, 0), '#2667C9', 190)
    t.add(disc(.56, .1, .03).at(.15, .36, 0), '#1D4E9E', 60)
    t.add(tube([(-.4, -.45, 0), (-.85, -.05, 0), (-1.18, .5, 0)], [.2, .15, .12], 4), '#3E8DF5', 160)
    t.add(lathe([(0, -.1), (.12, -.1), (.34, .12), (0, .16)], .04).turn(0, 0, 33).at(-1.2, .54, 0), YELLOW, 160)
    t.add(tube([(.75, -.6, 0), (1.3, -.4, 0), (1.28, .35, 0), (.7, .32, 0)], .11, 5), YELLOW, 190)
    t.add(tube([(-.4, .34, 0), (-.2, .95, 0), (.5, .95, 0), (.7, .34, 0)], .1, 5), YELLOW, 190)


@kind('pumpkin', ORANGE, 'sphere', wide=2.85, lean=20)
def garden_6(t):
    lobes = ball(.52, .76, .42).at(.56, 0, 0).around(8)
    t.add(lobes.join(ball(.6, .5, .6), .1), '#FF8A1F', 1300, 80).wash(lambda p: (.52 + .5 * np.abs(p[:, 1]) ** 2 + .42 - np.hypot(p[:, 0], p[:, 2])) * 2.6, '#D9560A')
    t.add(tube([(0, .4, 0), (.02, .8, 0), (.2, 1.08, .05)], [.2, .14, .15], 4), '#4C8A34', 100)
    a = np.linspace(0, 9, 14)
    t.add(tube(np.stack([.22 + a * .075, .8 + .13 * np.cos(a) - a * .012, .2 + .13 * np.sin(a)], -1), .045, 2), LEAF, 280)


@kind('acorn', DOUGH, 'sphere', wide=2.7, lean=0)
def garden_7(t):
    nut = lathe([(0, -1.2), (.1, -1.12), (.52, -.82), (.78, -.2), (.76, .3), (0, .3)], .02, 4)
    t.add(nut, '#E8A04C', 460).wash(lambda p: -.3 - p[:, 1], '#F7C987')

    cap = ball(.95, .72, .95).keep(half_space(0, -1, 0).at(0, -.04, 0), .12).at(0, .22, 0)
    t.add(cap, '#46261A', 420)
    for row, (up, count) in enumerate([(8, 11), (34, 9), (62, 5)]):
        for i in range(count):
            a, u = 2 * np.pi * (i + row / 2) / count, np.radians(up)
            t.stud(cap, outside(cap, (np.cos(u) * np.cos(a), np.sin(u), np.cos(u) * np.sin(a)), (0, .22, 0)), '#6B4230', .2, .07, 1, .85)
    t.add(tube([(0, .85, 0), (.03, 1.1, 0), (.14, 1.28, 0)], [.11, .09, .11], 3), WOOD, 60)
    t.add(leaf(1.1).turn(-20, -20, 15).at(.08, 1.02, .05), LEAF, 110)


@kind('birdhouse', WHITE, 'box', wide=2.95, lean=10, yaw=-25)
def garden_8(t):
    t.add(slab([(-.68, -1), (.68, -1), (.68, .25), (0, .95), (-.68, .25)], 1.3, .08), '#FFF6E6', 260)
    for side in -1, 1:
        t.add(box(1.42, .2, 1.7, .08).turn(0, 0, side * -45).at(side * .46, .72, 0), '#E5383B', 130)
    t.add(disc(.36, .12, .04).turn(90, 0, 0).at(0, .02, .64), SEA, 150)
    t.add(disc(.26, .14, .03).turn(90, 0, 0).at(0, .02, .65), '#4A2A18', 90)
    t.add(rod((0, -.46, .6), (0, -.46, .98), .07), WOOD, 50)
    t.add(box(1.6, .18, 1.5, .08).at(0, -1.05, 0), SEA, 110)
    t.add(ball(.2, .2, .24).at(0, -.22, .92).join(ball(.14).at(0, 0, 1.0), .05), YELLOW, 130)
    t.spike(np.array((0, 0, 1.12)), (0, -.1, 1), .05, .12, ORANGE, sides=5)
    for side in -1, 1:
        t.egg((side * .07, .04, 1.12), .028, DARK, level=0)
