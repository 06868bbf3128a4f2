from catalogue import kind
from shapes import *
from toy import *


@kind('football', WHITE, 'sphere', wide=2.75, lean=20, forms='ball 1')
def sport_1(t):
    g = (1 + 5 ** .5) / 2
    corners = np.array([(0, s, u * g) for s in (-1, 1) for u in (-1, 1)])
    corners = np.concatenate([np.roll(corners, i, 1) for i in range(3)]) / np.hypot(1, g)

    def patches(p):
        """Pentagons around the corners of an icosahedron."""
        near = (p @ corners.T).argmax(1)
        best = np.full(len(p), -9.)
        for i, c in enumerate(corners):
            others = corners[(corners @ c > .4) & (corners @ c < .9)]
            here = near == i
            for o in others:
                side = o - c * (o @ c)
                side /= np.linalg.norm(side)
                best[here] = np.maximum(best[here], p[here] @ side - .27)
        return best
    t.add(ball(1), WHITE, 700).paint(Shape(patches), '#2B3F8C', .2)


@kind('basketball', ORANGE, 'sphere', wide=2.75, lean=15, forms='ball 1')
def sport_2(t):
    t.add(ball(1), '#F47B20', 720)
    turn = np.linspace(0, 2 * np.pi, 25)
    ways = [np.stack([0 * turn, np.cos(turn), np.sin(turn)], -1), np.stack([np.cos(turn), 0 * turn, np.sin(turn)], -1)]
    ways += [np.stack([.74 * np.cos(turn), .74 * np.sin(turn), 0 * turn + s * .67], -1) for s in (-1, 1)]
    for way in ways:
        t.add(tube(way, .05, 1), '#5A2A14', 288)


@kind('tennis ball', LIME, 'sphere', wide=2.6, lean=10, forms='ball 1')
def sport_3(t):
    t.add(ball(1), '#C8E62E', 480)
    s = np.linspace(0, 2 * np.pi, 33)
    way = np.stack([.75 * np.cos(s) + .25 * np.cos(3 * s), .75 * np.sin(s) - .25 * np.sin(3 * s), 2 * np.sqrt(.75 * .25) * np.sin(2 * s)], -1)
    t.add(tube(way / length(way)[:, None] * .99, .08, 1).turn(30, 30, 0), WHITE, 440)


@kind('bowling pin', WHITE, 'bottle', wide=3.05, lean=0)
def sport_4(t):
    body = lathe([(0, -1.45), (.36, -1.45), (.52, -1.0), (.6, -.5), (.44, .15), (.25, .62), (.28, .92), (.33, 1.18), (.22, 1.42), (0, 1.5)], .03, 4)
    t.add(body.scale(1.18, 1, 1.18), WHITE, 760).paint(either(band(.36, .52), band(.64, .8)), RED)


@kind('boxing glove', RED, 'cap', wide=2.85, lean=0, yaw=0)
def sport_5(t):
    fist = ball(.82, .8, .66).at(0, .42, 0).join(ball(.6, .5, .5).at(.02, -.2, 0), .3)
    t.add(fist, RED, 620)
    t.add(tube([(-.45, -.3, .34), (-.88, .05, .36), (-.7, .52, .42)], [.25, .28, .25], 4), '#FF4A44', 220)
    t.add(disc(.6, .6, .12, .56).at(.03, -.86, 0), WHITE, 240).paint(band(-.96, -.78), BLUE)
    t.add(slab(curve(star(5, .3, .18), 2, True), .2, .06).turn(-6, 0, 0).at(.16, .5, .64), WHITE, 110)


@kind('dumbbell', BLUE, 'rod', wide=3.05, lean=16, yaw=-24)
def sport_6(t):
    t.add(rod((-1, 0, 0), (1, 0, 0), .17), '#C9D6E2', 90)
    for side in -1, 1:
        t.add(disc(.78, .36, .12).turn(0, 0, 90).at(side * .78, 0, 0), '#2F7BEA', 330)
        t.add(disc(.56, .32, .11).turn(0, 0, 90).at(side * 1.1, 0, 0), '#6FB1FF', 260)
        t.egg((side * 1.28, 0, 0), (.2, .2, .1), YELLOW, (side, 0, 0))


@kind('trophy', YELLOW, 'arms', wide=2.95, lean=10)
def sport_7(t):
    cup = lathe([(0, -.35), (.16, -.3), (.5, 0), (.74, .5), (.78, 1.05), (0, 1.05)], .05, 4).cut(ball(.66, .7, .66).at(0, 1.15, 0), .06)
    t.add(cup, '#FFC91A', 720)
    t.add(lathe([(0, -.95), (.42, -.95), (.16, -.68), (.13, -.3), (0, -.3)], .05, 3), '#FFC91A', 200)
    t.add(disc(.6, .42, .1).at(0, -1.1, 0), '#B5392E', 180)
    for side in -1, 1:
        t.add(tube([(side * .66, .84, 0), (side * 1.18, .86, 0), (side * 1.12, .32, 0), (side * .52, .08, 0)], .1, 5), '#F5A800', 190)
        t.add(slab(curve(star(5, .34, .2), 2, True), .2, .05).turn(side * 16, 0, 0).at(0, .58, side * .78), RED, 130)


@kind('skateboard', PINK, 'flat', wide=3.05, lean=30, yaw=-28)
def sport_8(t):
    outline = curve([(1.35, 0), (1.15, .42), (0, .46), (-1.15, .42), (-1.35, 0), (-1.15, -.42), (0, -.46), (1.15, -.42)], 4, True)
    kick = lambda p: p - np.stack([0 * p[:, 0], .55 * np.clip(np.abs(p[:, 0]) - .8, 0, 1) ** 1.5, 0 * p[:, 0]], -1)
    board = slab(outline, .2, .09).turn(90, 0, 0).warp(kick)
    t.add(board, '#FF5C9A', 560, 90).paint(either(band(-.44, -.16, 0), band(.16, .44, 0)), YELLOW)
    for x in -.8, .8:
        t.add(box(.3, .2, .6, .07).at(x, -.2, 0), '#C9D6E2', 60)
        for side in -1, 1:
            t.add(disc(.25, .26, .09).turn(90, 0, 0).at(x, -.36, side * .42), SEA, 130)
            t.egg((x, -.36, side * .55), (.1, .1, .04), WHITE, (0, 0, side), 1)
