"""Cubes that contain a prop. Its emblem is raised on every side."""
from catalogue import piece
from shapes import *
from toy import *

HALF = 1.12
SIDES = (0, 0), (0, 90), (0, 180), (0, -90), (90, 0), (-90, 0)


def cube(t, color, plate, emblem):
    """emblem: a function that adds its parts to the toy, around the origin, facing z."""
    t.add(box(2 * HALF, 2 * HALF, 2 * HALF, .34), color, 300)
    stamp = Toy()
    stamp.add(box(1.62, 1.62, .14, .06).at(0, 0, -.02), plate, 108)
    emblem(stamp)
    for part in stamp.parts:
        part.points = part.points + (0, 0, HALF)
        part.shape = part.shape.at(0, 0, HALF)
    for x, y in SIDES:
        t.parts += [part.turned(x, y) for part in stamp.parts]


@piece('propcube/3002', 'PropCube', 2.6, 32, -35, rough=.22)
def clock(t):
    def emblem(s):
        s.add(disc(.62, .22, .07).turn(90, 0, 0).at(0, 0, .1), WHITE, 130)
        s.add(ring(.62, .09).turn(90, 0, 0).at(0, 0, .16), '#D42A2A', 150)
        s.add(rod((0, 0, .24), (0, .38, .24), .065), DARK, 40)
        s.add(rod((0, 0, .24), (.25, -.1, .24), .065), DARK, 40)
    cube(t, '#FF5A4E', '#FFD9CE', emblem)


@piece('propcube/3003', 'PropCube', 2.6, 32, -35, rough=.18)
def ice(t):
    def emblem(s):
        for i in range(6):
            arm = lambda x, y: rotation(0, 0, 60 * i + 90) @ (x, y, .13)
            if i < 3:
                s.add(rod(arm(-.62, 0), arm(.62, 0), .095), WHITE, 60)
            for side in -1, 1:
                s.add(rod(arm(.34, 0), arm(.52, .2 * side), .07), WHITE, 30)
    cube(t, '#7FD4F7', '#3DA5E8', emblem)


@piece('propcube/3004', 'PropCube', 2.6, 32, -35, rough=.22)
def hint(t):
    def emblem(s):
        s.add(ball(.46, .46, .2).at(0, .16, .12).join(box(.4, .5, .26, .1).at(0, -.22, .1), .14), YELLOW, 190)
        for y in -.4, -.56:
            s.add(rod((-.17, y, .14), (.17, y, .14), .09), '#8FA3BF', 40)
    cube(t, '#3DBB4F', '#D6F5B8', emblem)


@piece('propcube/3005', 'PropCube', 2.6, 32, -35, rough=.22)
def undo(t):
    def emblem(s):
        a = np.radians(np.linspace(90, -90, 7))
        way = [(-.3, .32, .14)] + [(.18 + .34 * np.cos(v), -.02 + .34 * np.sin(v), .14) for v in a] + [(-.42, -.36, .14)]
        s.add(tube(way, .125, 2), WHITE, 170)
        s.add(slab([(-.22, .62), (-.22, .02), (-.62, .32)], .3, .08).at(0, 0, .12), WHITE, 90)
    cube(t, '#FF8A1F', '#C9540A', emblem)


@piece('propcube/3006', 'PropCube', 2.6, 32, -35, rough=.22)
def fan(t):
    def emblem(s):
        blade = ball(.33, .23, .12).turn(14, 0, 0).at(.36, .05, 0)
        s.add(blade.around(4, 2, 45).at(0, 0, .13), '#18B08A', 170)
        s.egg((0, 0, .18), (.16, .16, .12), YELLOW)
        s.add(ring(.7, .08).turn(90, 0, 0).at(0, 0, .1), '#18B08A', 84)
    cube(t, '#FFE9C9', '#FFFFFF', emblem)


@piece('propcube/3007', 'PropCube', 2.6, 32, -35, rough=.22)
def lightning(t):
    def emblem(s):
        bolt = [(.1, .66), (-.42, -.08), (-.06, -.08), (-.16, -.66), (.42, .12), (.06, .12), (.34, .66)]
        s.add(slab(bolt, .3, .07).at(0, 0, .12), '#F2643A', 190)
    cube(t, '#FFCB2B', '#FFF6D8', emblem)                     # blue with yellow looked like the gift
