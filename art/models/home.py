"""The home screen: a toy box on a rug, before a wall. Everything stands on y = 0 and faces +z."""
from board import CREAM, pattern, plate, rim
from catalogue import piece
from shapes import *
from toy import *

WIDE, DEEP, HIGH = 17.6, 10.6, 8.2


@piece('home/toybox', rough=.38)
def toybox(t):
    """Inside it is 15.6 × 8.6, its inner floor lies at y = 4."""
    wide, deep = WIDE - 2, DEEP - 2
    rim(t, wide, deep, .9, 1, HIGH - .4, .3, BLUE, 0).plain()
    rim(t, wide, deep, .9, 1.3, 1.3, .4, CREAM, 0)
    t.parts.append(rim(Toy(), wide, deep, .9, 1.55, 2.1, .75, CREAM, .1).moved(0, HIGH - 2.1, 0))
    t.add(box(WIDE - 1, .4, DEEP - 1, .1).at(0, 3.8, 0), '#2467CC', 108).plain()
    t.parts.append(plate(curve(star(5, 2.3, 1.42), 4, True), .6, .2, '#FFC02E').turned(90, 0, 0).moved(0, 4.2, DEEP / 2 - .05))


@piece('home/rug', rough=.6)
def rug(t):
    for radius, high, color in (17, .3, '#FBE6D4'), (15.1, .38, '#FF86B3'), (13.4, .46, '#FBE6D4'):
        t.parts.append(plate(circle(radius, 48), high, .12, color))


@piece('home/wall', rough=.55)
def wall(t):
    """70 × 46 with its skirting; its lower edge lies on y = 0."""
    t.parts.append(Part(half_space(0, 0, 1), '#6E59CC', np.array([(-35, 0, 0), (35, 0, 0), (35, 46, 0), (-35, 46, 0.)]), np.array([(0, 1, 2), (0, 2, 3)]), exact=True).plain())
    raised = Toy()
    pattern(raised, 9, 6, 7.6, '#7A66D6', 1.15)
    t.parts += [part.turned(90, 0, 0).moved(0, 25, 0) for part in raised.parts]
    t.add(box(72, 2.4, 1, .35).at(0, 1.2, .2), '#F4E3C8', 108).plain()


@piece('home/floor', rough=.5)
def floor(t):
    t.parts.append(Part(half_space(0, 1, 0), '#5A46B4', np.array([(-60, 0, -60), (60, 0, -60), (60, 0, 60), (-60, 0, 60.)]), np.array([(0, 2, 1), (0, 3, 2)]), exact=True).plain())
