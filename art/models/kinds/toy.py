"""Classic toys."""
from catalogue import kind
from shapes import *
from toy import *


@kind('star', YELLOW, 'spikes', wide=2.95, lean=0)
def toy_1(t):
    body = slab(curve(star(5, 1.36, .82), 4, True), .9, .34)
    t.add(body, YELLOW, 950).wash(lambda p: length(p[:, :2]) - .75, '#FFB414')
    t.eyes(body, .27, .14, .11, 1.4)
    t.smile(body, -.12, .36, .1, .035, '#8A4B10')
    t.cheeks(body, .46, -.08, .12, '#FF9A3D')


@kind('beach ball', WHITE, 'sphere', wide=2.75, lean=28, forms='ball 1')
def toy_2(t):
    cloth = t.add(ball(1), WHITE, 620)
    for i, color in enumerate((RED, BLUE, YELLOW)):
        cloth.paint(wedges(6, 1, phase=110, only=[2 * i]), color)
    for side in 1, -1:
        t.egg((0, side * .965, 0), (.24, .24, .07), ORANGE, (0, side, 0), 2)


@kind('gift', BLUE, 'box', wide=2.8, lean=28, yaw=-28)
def toy_3(t):
    t.add(box(1.5, 1.2, 1.5, .12).at(0, -.2, 0), BLUE, 300)
    t.add(box(1.68, .42, 1.68, .12).at(0, .48, 0), '#5BA3FF', 260)
    for turn in 0, 90:
        t.add(box(.36, 1.24, 1.56, .05).turn(0, turn, 0).at(0, -.2, 0), YELLOW, 90)
        t.add(box(.4, .48, 1.75, .08).turn(0, turn, 0).at(0, .48, 0), YELLOW, 90)
    for side in -1, 1:
        t.add(ring(.24, .11).scale(1.25, 1, .9).turn(90, 0, 0).turn(0, 0, side * 28).at(side * .36, .95, 0), YELLOW, 230)
    t.add(ball(.17).at(0, .78, 0), '#FFB81C', 70)


@kind('teddy bear', DOUGH, 'creature', wide=2.9, lean=12)
def toy_4(t):
    head = ball(.72, .64, .62).at(0, .5, .08)
    for side in -1, 1:
        head = head.join(ball(.27, .27, .18).at(side * .56, 1.02, .02), .06)
        t.egg((side * .56, 1.02, .17), (.16, .16, .06), CREAM)
    body = ball(.68, .66, .58).at(0, -.5, 0)
    t.add(head.join(body, .08), '#D99247', 900)
    t.add(ball(.34, .26, .24).at(0, .34, .58), CREAM, 130)
    t.add(ball(.42, .42, .2).at(0, -.52, .45), CREAM, 120)
    t.egg((0, .44, .82), (.1, .075, .05), '#6B3A1B')
    t.smile(ball(.34, .26, .24).at(0, .34, .58), .29, .18, .05, .022, '#6B3A1B')
    t.eyes(head, .28, .62, .085, 1.25)
    for side in -1, 1:
        t.add(ball(.24, .42, .25).turn(0, 0, side * 42).at(side * .76, -.26, .12), '#D99247', 130)
        t.add(ball(.28, .28, .42).turn(0, side * 18, 0).at(side * .46, -.98, .42), '#D99247', 150)
        t.egg((side * .56, -.98, .81), (.18, .18, .05), CREAM, (side * .3, 0, 1))
        t.add(slab(curve([(0, 0), (.36, .2), (.34, -.18)], 4, True), .2, .07).turn(0, 0, 180 * (side < 0)).at(0, -.06, .58), RED, 90)
    t.egg((0, -.06, .62), .1, '#C01F2B')


@kind('spinning top', SEA, 'cone', wide=2.85, lean=14)
def toy_5(t):
    body = lathe([(0, -1.12), (.07, -1.12), (.12, -.85), (.5, -.5), (1.05, -.02), (1.1, .12), (1.0, .28), (.5, .42), (.22, .5), (0, .5)], .05, 3)
    t.add(body, SEA, 820).paint(wedges(6), WHITE).paint(beyond(0, -1, 0, -.2), SEA).paint(either(band(-.2, .04), beyond(0, -1, 0, .8)), YELLOW)
    t.add(lathe([(0, .4), (.12, .45), (.09, .85), (0, .85)], .04), YELLOW, 100)
    t.add(ball(.21).at(0, 1.02, 0), RED, 130)


@kind('brick', RED, 'box', wide=2.9, lean=38, yaw=-25)
def toy_6(t):
    t.add(box(2.3, .85, 1.5, .1).at(0, -.4, 0), RED, 200)
    t.add(box(.76, .7, 1.5, .1).at(.76, .34, 0), YELLOW, 160)
    for x, y in (-.75, .1), (0, .1), (.75, .77):
        for z in -.38, .38:
            t.add(disc(.26, .34, .07).at(x, y, z), RED if y < .5 else YELLOW, 110, 30)


@kind('robot', SEA, 'creature', wide=2.95, lean=12)
def toy_7(t):
    t.add(box(1.45, .98, 1.05, .2).at(0, .58, 0), SEA, 300)
    t.add(box(1.14, .66, .2, .09).at(0, .56, .5), '#173F5F', 120)
    for side in -1, 1:
        t.egg((side * .27, .62, .6), (.13, .17, .04), '#8CF5FF')
        t.add(disc(.2, .2, .06).turn(0, 0, 90).at(side * .78, .56, 0), YELLOW, 80)
        t.add(tube([(side * .52, -.3, 0), (side * .86, -.34, .08), (side * .92, -.64, .2)], .12, 3), '#C9D6E2', 80)
        t.add(ball(.21).at(side * .93, -.72, .22), ORANGE, 90)
        t.add(box(.4, .34, .6, .12).at(side * .32, -1.08, .08), ORANGE, 90)
    t.add(tube([(-.16, .42, .61), (0, .36, .61), (.16, .42, .61)], .03, 3), '#8CF5FF', 36)
    t.add(box(1.08, .86, .82, .18).at(0, -.46, 0), '#1FA878', 220)
    t.add(disc(.22, .14, .05).turn(90, 0, 0).at(-.18, -.4, .42), YELLOW, 170)
    for y in -.3, -.52:
        t.egg((.24, y, .42), .08, RED if y > -.4 else WHITE)
    t.add(rod((0, 1, 0), (0, 1.3, 0), .06), '#C9D6E2', 40)
    t.egg((0, 1.38, 0), .17, RED, level=2)


@kind('dice', WHITE, 'box', wide=2.6, lean=30, yaw=-35, forms='hull')
def toy_8(t):
    cube = box(1.7, 1.7, 1.7, .3)
    t.add(cube, WHITE, 420)
    pips = {1: [(0, 0)], 2: [(-1, -1), (1, 1)], 3: [(-1, -1), (0, 0), (1, 1)], 4: [(-1, -1), (1, 1), (1, -1), (-1, 1)]}
    pips[5], pips[6] = pips[4] + pips[1], pips[4] + [(-1, 0), (1, 0)]
    for n, axis, side, color in (1, 1, 1, RED), (6, 1, -1, RED), (5, 2, 1, BLUE), (2, 2, -1, BLUE), (3, 0, 1, GREEN), (4, 0, -1, GREEN):
        for a, b in pips[n]:
            at, aim = np.zeros(3), np.zeros(3)
            at[axis], at[(axis + 1) % 3], at[(axis + 2) % 3], aim[axis] = side * .85, a * .4, b * .4, side
            t.egg(at, (.17 if n > 1 else .3,) * 2 + (.04,), color, aim, 1 if n > 1 else 2)


@kind('stacking rings', LIME, 'cone', wide=2.9, lean=14)
def toy_9(t):
    for y, r, color in (-.86, .68, RED), (-.42, .58, ORANGE), (-.0, .47, YELLOW), (.4, .36, '#57C24A'), (.76, .26, BLUE):
        t.add(ring(r, .27 - (.9 - r) * .06, .92).at(0, y, 0), color, 330)
    t.add(disc(.3, .6, .1).at(0, -.4, 0), WHITE, 60)
    t.add(ball(.28).at(0, 1.16, 0), RED, 160)


@kind('balloon dog', BLUE, 'arms', wide=2.95, lean=8, yaw=-62)
def toy_10(t):
    def sausage(a, b, r, n=170):
        a, b = np.array(a, float), np.array(b, float)
        t.add(ball(r, r, np.linalg.norm(b - a) / 2 + r * .35).aim(b - a).at(*(a + b) / 2), '#3D8BFF', n)
    sausage((0, -.1, -.72), (0, -.1, .5), .33, 260)
    sausage((0, .1, .62), (0, .72, .86), .22)
    sausage((0, .92, .9), (0, .84, 1.5), .24)
    for side in -1, 1:
        sausage((side * .1, .98, .85), (side * .24, 1.5, .62), .19)
        sausage((side * .2, -.3, .55), (side * .3, -1.1, .62), .22)
        sausage((side * .2, -.3, -.72), (side * .3, -1.1, -.8), .22)
    sausage((0, .05, -.8), (0, .75, -1.12), .16)
    t.egg((0, .84, 1.66), .1, '#1C5FC4')
    t.egg((0, .82, -1.16), .1, '#1C5FC4')
