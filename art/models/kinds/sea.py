"""Sea and beach."""
from catalogue import kind
from shapes import *
from toy import *


@kind('clownfish', ORANGE, 'creature', wide=2.95, lean=10, yaw=-70)
def sea_1(t):
    body = ball(.5, .78, 1.08)
    t.add(body, '#FF7A1A', 660).paint(either(band(.16, .46, 2), band(-.56, -.32, 2)), WHITE)
    tail = slab(curve([(-.05, 0), (-.42, .62), (-.72, .5), (-.56, 0), (-.72, -.5), (-.42, -.62)], 4, True), .2, .08).turn(0, -90, 0).at(0, 0, -.82)
    t.add(tail, '#FF9A3D', 200)
    t.add(slab(curve([(.5, 0), (.2, .4), (-.5, .36), (-.62, 0)], 4, True), .18, .08).turn(0, -90, 0).at(0, .64, -.1), '#FF9A3D', 120)
    t.pair(ball(.07, .22, .34).turn(-30, 32, 0).at(.52, -.18, .02), '#FF9A3D', 80)
    for side in -1, 1:
        at = outside(body, (side * .8, .12, .2), (0, .14, .7))
        n = np.array([side, .1, .35])
        t.egg(at, (.19, .19, .08), WHITE, n)
        t.egg(at + n * .05, (.11, .13, .06), DARK, n)
        t.egg(at + n * .09 + (0, .05, .04), .035, WHITE, level=0)
    t.smile(body, -.2, .22, .06, .026, '#A33A08')


@kind('octopus', SEA, 'arms', wide=2.9, lean=18)
def sea_2(t):
    head = ball(.82, .86, .8).at(0, .4, 0)
    body = head
    for i in range(8):
        a = 2 * np.pi * (i + .5) / 8
        x, z = np.cos(a), np.sin(a)
        up = (.1, .3)[i % 2]
        body = body.join(tube([(x * .35, -.2, z * .35), (x * .78, -.72, z * .78), (x * 1.2, -.74, z * 1.2), (x * 1.36, -.74 + up, z * 1.36)], [.28, .24, .2, .17], 4), .08)
    t.add(body, '#25C2A0', 1500, 80)
    t.eyes(head, .28, .42, .13, 1.25)
    t.smile(head, .14, .28, .08, .032, '#0B5C4C')
    t.cheeks(head, .5, .2, .13, '#FF8FA8')
    for x, y, r in (-.3, 1.12, .12), (.05, 1.22, .09), (.34, 1.06, .1):
        t.stud(head, outside(head, (x, y - .4, -.1), (0, .4, 0)), '#B5F5E0', r, .04)


@kind('crab', RED, 'arms', wide=3.05, lean=22)
def sea_3(t):
    body = ball(.98, .62, .72).at(0, -.2, 0)
    t.add(body, '#EE3B36', 600)
    for side in -1, 1:
        t.add(tube([(side * .75, -.1, .2), (side * 1.18, .05, .3), (side * 1.15, .42, .32)], [.16, .15, .16], 4), '#EE3B36', 110)
        claw = ball(.4, .46, .3).cut(slab([(-.14, .7), (0, -.02), (.14, .7)], 1, .02), .06).turn(0, 0, side * 22).at(side * 1.12, .78, .34)
        t.add(claw, '#FF5A4A', 330)
        for z in -.35, .02, .36:
            t.add(tube([(side * .7, -.45, z), (side * 1.1, -.5, z * 1.3), (side * 1.22, -.86, z * 1.4)], [.12, .11, .06], 3), '#D42A2A', 60)
        t.add(rod((side * .28, .2, .3), (side * .3, .55, .38), .08), '#EE3B36', 40)
        t.egg((side * .3, .64, .4), .2, WHITE)
        t.egg((side * .3, .65, .56), (.11, .13, .05), DARK)
        t.egg((side * .3 + .04, .7, .61), .035, WHITE, level=0)
    t.smile(body, -.22, .42, .1, .035, '#7A1216')
    t.cheeks(body, .5, -.2, .13, '#FF9A8C')


@kind('whale', BLUE, 'creature', wide=2.95, lean=14, yaw=-52)
def sea_4(t):
    body = ball(.86, .78, 1.0).at(0, -.15, .3).join(tube([(0, -.1, -.4), (0, .05, -1.0), (0, .55, -1.35)], [.5, .27, .15], 5), .3)
    t.add(body, '#3D8BFF', 820).paint(Shape(lambda p: p[:, 1] + .42 + .1 * p[:, 2]), '#EAF6FF', .4)
    fluke = curve([(0, -.1), (.5, .06), (.72, .42), (.28, .34), (0, .18), (-.28, .34), (-.72, .42), (-.5, .06)], 3, True)
    t.add(slab(fluke, .2, .09).turn(-35, 0, 0).at(0, .62, -1.38), '#3D8BFF', 200)
    t.pair(ball(.34, .08, .22).turn(0, -25, -28).at(.92, -.42, .35), '#2467CC', 90)
    t.eyes(body, .56, .0, .09, 1.3)
    t.smile(body, -.18, .6, .1, .03, '#174A94')
    t.cheeks(body, .66, -.2, .08)
    for side in -1, 1:
        t.add(tube([(0, .55, .35), (side * .05, .95, .35), (side * .3, 1.12, .35), (side * .4, .92, .35)], [.06, .08, .1, .1], 4), '#BFEAFF', 80)


@kind('starfish', PINK, 'spikes', wide=2.9, lean=0)
def sea_5(t):
    body = either(*[rod((0, 0, 0), (1.12 * np.cos(a), 1.12 * np.sin(a), .06), .5, .24) for a in np.radians(90 + 72 * np.arange(5) + 8)], soft=.25).scale(1, 1, .72)
    t.add(body, '#FF8A5C', 820)
    for i in range(5):
        a = np.radians(98 + 72 * i)
        for r, size in (.62, .12), (.92, .1), (1.17, .07):
            for side in 1, -1:
                t.stud(body, hit(body, (r * np.cos(a), r * np.sin(a), side * 3), (0, 0, -side)), '#FFE0B3', size, .05, 0 if size < .11 else 1)
    t.eyes(body, .2, .1, .1, 1.3)
    t.smile(body, -.1, .26, .08, .032, '#9C3A14')


@kind('anchor', BLUE, 'arms', wide=2.95, lean=0)
def sea_6(t):
    t.add(rod((0, 1.0, 0), (0, -1.1, 0), .24, .27), '#2F6FD6', 100)
    a = np.radians(np.linspace(205, 335, 7))
    t.add(tube(np.stack([1.08 * np.cos(a), 1.08 * np.sin(a) - .1, 0 * a], -1), [.18, .24, .28, .3, .28, .24, .18], 4), '#2F6FD6', 260)
    for side in -1, 1:
        t.add(slab([(-.36, -.18), (.36, -.18), (0, .42)], .5, .14).turn(0, 0, side * -20).at(side * 1.02, -.48, 0), '#2F6FD6', 90)
    t.add(rod((-.62, .56, 0), (.62, .56, 0), .2), YELLOW, 80)
    t.add(ring(.27, .15).turn(90, 0, 0).at(0, 1.26, 0), YELLOW, 190)
    t.add(tube([(-.12, 1.02, .24), (.38, .74, .26), (-.34, .18, .32), (.36, -.3, .34), (.0, -.66, .34)], .1, 5), WHITE, 300)


@kind('lifebuoy', WHITE, 'ring', wide=2.95, lean=0)
def sea_7(t):
    t.add(ring(.88, .36, .9).turn(90, 0, 0), WHITE, 900).paint(wedges(4, .42, 2, 45), '#F03A2E')
    rope = np.radians(np.arange(0, 361, 15))
    out = 1.24 + .09 * np.abs(np.sin(rope * 2))
    t.add(tube(np.stack([out * np.cos(rope), out * np.sin(rope), 0 * rope], -1), .06, 1), '#FFC91A', 330)


@kind('lighthouse', WHITE, 'bottle', wide=3.05, lean=10)
def sea_8(t):
    tower = lathe([(0, -1.15), (.62, -1.15), (.42, .42), (0, .42)], .05)
    t.add(tower, WHITE, 260).paint(either(band(-.84, -.42), band(0, .42)), '#EE3338')
    t.add(ball(.92, .34, .86).at(0, -1.3, 0), '#57B85A', 240)
    t.add(disc(.58, .16, .06).at(0, .52, 0), '#2F6FD6', 150)
    t.add(disc(.33, .44, .05).at(0, .78, 0), '#FFE45C', 110)
    t.add(lathe([(0, 0), (.48, 0), (.1, .42), (0, .42)], .05).at(0, 1.02, 0), '#EE3338', 170)
    t.egg((0, 1.54, 0), .1, YELLOW)
    t.add(box(.34, .5, .2, .08).at(0, -.92, .56), '#8A4B2A', 60)
