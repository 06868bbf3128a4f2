"""Tools."""
from catalogue import kind
from shapes import *
from toy import *


@kind('hammer', RED, 'arms', wide=3.05, lean=0)
def tools_1(t):
    t.add(lathe([(0, -1.4), (.28, -1.4), (.36, -1.1), (.28, -.45), (.23, .6), (0, .6)], .06, 3), '#F2C078', 240).paint(beyond(0, -1, 0, .5), RED)
    t.add(box(1.0, .66, .74, .18).at(.05, .82, 0), '#5E7FA8', 130)
    t.add(disc(.5, .4, .13).turn(0, 0, 90).at(.74, .82, 0), '#8FB0D6', 190)
    t.add(slab([(-.4, -.26), (-.4, .32), (-1.02, -.04), (-1.06, -.24)], .66, .1).at(0, .84, 0), '#8FB0D6', 110)


@kind('magnet', RED, 'arc', wide=2.85, lean=0)
def tools_2(t):
    a = np.radians(np.linspace(0, 180, 9))
    way = [(-.72, -1.0, 0)] + [(-.72 * np.cos(s), .72 * np.sin(s) + .12, 0) for s in a] + [(.72, -1.0, 0)]
    bar = tube(way, .36, 3).keep(half_space(0, -1, 0).at(0, -1.0, 0), .07)
    t.add(bar, '#EE2A35', 760).paint(beyond(0, -1, 0, .5), '#E4ECF5')


@kind('spanner', BLUE, 'rod', wide=3.05, lean=0)
def tools_3(t):
    head = slab(circle(.84, 24), .8, .2)
    jaw = box(.58, .9, 2, .08)
    body = slab([(-.36, -.95), (.36, -.95), (.36, .8), (-.36, .8)], .66, .18).join(head.at(0, .8, 0), .12).join(slab(circle(.7, 24), .8, .2).at(0, -.9, 0), .12)
    body = body.cut(jaw.at(0, 1.3, 0), .05).cut(disc(.3, 2, .02).turn(90, 0, 0).at(0, -.9, 0), .05)
    t.add(body, '#3E8DF5', 1100, 90)
    for side in -1, 1:
        t.add(box(.3, .74, .12, .06).at(0, -.04, side * .34), '#BFDCFF', 50)


@kind('paintbrush', ORANGE, 'rod', wide=3.05, lean=0)
def tools_4(t):
    t.add(lathe([(0, -1.45), (.18, -1.42), (.32, -1.0), (.26, -.45), (.46, .1), (0, .1)], .04, 4), '#FF8A1F', 300)
    t.add(box(1.3, .5, .62, .13).at(0, .2, 0), '#C9D6E2', 120)
    hair = slab([(-.56, .35), (.56, .35), (.64, 1.1), (.28, 1.3), (-.05, 1.2), (-.4, 1.36), (-.64, 1.1)], .52, .14)
    t.add(hair, '#F7D9A0', 300).paint(Shape(lambda p: .86 + .08 * np.sin(p[:, 0] * 9) - p[:, 1]), '#2EC78C', .2)


@kind('paint bucket', GREEN, 'cylinder', wide=2.8, lean=22)
def tools_5(t):
    t.add(disc(.72, 1.3, .08, .82).at(0, -.25, 0), '#E4ECF5', 330)
    t.add(ring(.84, .1).at(0, .4, 0), '#A9BCD0', 260)
    t.add(disc(.8, .16, .05).at(0, .42, 0), '#57C23A', 160)
    for a, long in (90, .62), (62, .34), (118, .42), (150, .7), (30, .52), (270, .6), (240, .36), (305, .44):
        x, z = np.cos(np.radians(a)), np.sin(np.radians(a))
        t.add(rod((x * .86, .42, z * .86), (x * .86, .42 - long, z * .86), .15, .15), '#57C23A', 70)
    t.add(tube([(-.95, .2, 0), (-.9, .95, -.1), (0, 1.35, -.15), (.9, .95, -.1), (.95, .2, 0)], .06, 5), '#5E7FA8', 150)
    t.add(rod((-.25, 1.33, -.15), (.25, 1.33, -.15), .13), RED, 60)


@kind('key', YELLOW, 'rod', wide=3.0, lean=0)
def tools_6(t):
    bow = slab(heart(1.08), .74, .24).cut(slab(heart(.44), 2, .05), .06)
    t.add(bow.at(0, .72, 0), '#FFC21F', 720, 80)
    t.add(rod((0, 0, 0), (0, -1.3, 0), .27), '#FFC21F', 90)
    t.add(ring(.27, .14).at(0, -.2, 0), '#F29A0C', 100)
    for y, long in (-1.24, .74), (-.78, .58):
        t.add(box(long, .32, .42, .12).at(long / 2, y, 0), '#FFC21F', 60)
