"""The ring toss: its board, the rings, and the room around them.

Lengths are those of the game's world. The origin is the centre of the board's floor, and the player stands towards -z. Parts coloured
by the game are white here.
"""
from board import CREAM, around, pattern, plate, rim, rim_shape
from catalogue import piece
from shapes import *
from toy import *

SCALE = 1.2                                # of thrown rings
WIDTH, DEPTH, CORNER, EDGE, DEEP = 18.7, 24.9, 3.4, 1.15, 2.7
PLACES = [(x, z) for row, z in enumerate((-9.2, -4.6, 0, 4.6, 9.2)) for x in ((-2.9, 2.9) if row % 2 == 0 else (-5.8, 0, 5.8))]
LILAC, SPOT, STAR = '#B9B1EC', '#D3CCF8', '#E9E4FF'
WALL, RELIEF, GROUND, SKIRTING, STRIPE = '#6B55C6', '#7863D2', '#4C3BA2', '#F1D6C8', '#F77BAE'
COUNTER = '#F2D3B2'
PENNANTS = RED, YELLOW, '#46BEFF', '#F77BAE', '#57C24A'


@piece('rings/ring', rough=.24)
def hoop(t):
    t.add(ring(2.45 / SCALE, .5 / SCALE), WHITE, 900)


@piece('rings/spare', rough=.24)
def spare(t):
    """A remaining ring on the pole."""
    t.add(ring(1.155, .378), WHITE, 420)


@piece('rings/mark', rough=.5)
def mark(t):
    """Marks where the ring will land."""
    t.add(ring(2.8, .13, .6), WHITE, 420)


@piece('rings/dot', rough=.5)
def dot(t):
    t.add(ball(.2), WHITE, 80)


@piece('rings/lamp', rough=.3)
def lamp(t):
    t.add(ball(.27), WHITE, 80)


@piece('rings/pole', rough=.4)
def pole(t):
    t.add(disc(1.6, .3, .12).at(0, .15, 0), CREAM, 160)
    t.add(rod((0, .2, 0), (0, 5.2, 0), .25), CREAM, 60)
    t.add(ball(.46).at(0, 5.35, 0), RED, 180)


@piece('rings/board', rough=.42)
def stand(t):
    wide, deep, corner = WIDTH - 2 * EDGE, DEPTH - 2 * EDGE, CORNER - EDGE
    rim(t, wide, deep, corner, EDGE, .42, .5, CREAM, -DEEP)
    line, ways = around(wide + .3, deep + .3, corner)
    points = np.concatenate([line, line - ways * .5, line - ways * 1.2, np.zeros((1, 2))])
    n, i = len(line), np.arange(len(line))
    faces = np.concatenate([cages.grid(3, n), np.stack([2 * n + i, 2 * n + (i + 1) % n, np.full(n, 3 * n)], -1)])
    floor = Part(box(wide, .4, deep, .02).at(0, -.2, 0), LILAC, np.stack([points[:, 0], 0 * points[:, 0], points[:, 1]], -1), faces[:, ::-1], exact=True).plain()
    wall = rim_shape(wide, deep, corner, EDGE, .42, .5, -DEEP)
    floor.wash(lambda p: .35 * np.clip(1 - wall(p) / 1.2, 0, 1) ** 2, '#6A5BB8')
    t.parts.append(floor)
    for x, z in PLACES:
        t.parts.append(plate(circle(1.95, 30), .12, .06, SPOT).moved(x, 0, z))
        t.parts.append(plate(curve(star(5, .93, .56, 270), 2, True), .19, .06, STAR).moved(x, 0, z))


def surface(color, high, *corners):
    return Part(half_space(0, 1, 0).at(0, high, 0), color, np.array(corners, float), np.array([(0, 2, 1), (0, 3, 2)]), exact=True)


@piece('rings/room', rough=.5)
def booth(t):
    """Wall, floor, a line of pennants, and the counter where the player stands."""
    t.parts.append(surface(GROUND, -DEEP, (-90, -DEEP, -30), (90, -DEEP, -30), (90, -DEEP, 19), (-90, -DEEP, 19)).plain())
    wall = surface(WALL, 0, (-90, 0, -30), (90, 0, -30), (90, 0, 40), (-90, 0, 40)).plain()
    reliefs = Toy()
    pattern(reliefs, 35, 7, 5.2, RELIEF)
    for part, high in [(wall, 14)] + [(relief, 16.5) for relief in reliefs.parts]:
        t.parts.append(part.turned(-90, 0, 0).moved(0, high, 19))
    t.add(box(180, 1.5, .9, .2).at(0, -DEEP + .75, 18.7), SKIRTING, 60)
    t.add(box(180, 2.2, 14, .4).at(0, -1.25, -22.4), COUNTER, 120)
    t.add(box(180, .5, .7, .1).at(0, -.36, -15.5), STRIPE, 60)

    def height(u):
        return 5.6 - 1.95 * (1 - (2 * u - 1) ** 2)
    # One is inside the normal view, the others are visible in wide windows.
    for x in -78, -39, 0, 39, 78:
        line = [(x + (u - .5) * 39, height(u), 18.2) for u in np.linspace(0, 1, 25)]
        t.add(tube(line, .08, 1), WHITE, 260)
        for i in range(21):
            u = (i + .5) / 21
            slope = np.degrees(np.arctan(1.95 * 4 * (2 * u - 1) / 39))
            flag = t.add(slab([(-.75, 0), (.75, 0), (0, -1.75)], .18, .07).turn(0, 0, slope), PENNANTS[i % 5], 40)
            t.parts[-1] = flag.moved(x + (u - .5) * 39, height(u), 18.1)
