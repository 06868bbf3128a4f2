"""Icons for the albums and the festival.

    blender -b --factory-startup -P festival_icons.py              # all, into content/uiatlas
    blender -b --factory-startup -P festival_icons.py -- lantern   # only this
"""
import os, sys
sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
import icons
from icons import *


def lantern():
    body = [(.28 + .72 * cos(t) ** .8, .68 * sin(t)) for t in np.linspace(1.52, -1.52, 25)]
    lathe([(0, .68)] + body + [(0, -.68)], RED, levels=1, glow=.22)
    for k in range(12):                                                    # ribs of the paper lantern
        t = 2 * pi * (k + .5) / 12
        tube([(r * cos(t), r * sin(t), z) for r, z in body], .024, '#C9182A')
    for z in (.7, -.7): disc(.4, .17, GOLD, (0, 0, z), (0, 0, 0), .05)
    tube([(.16 * cos(t), 0, .92 + .15 * sin(t)) for t in np.linspace(-.7, pi + .7, 24)], .045, GOLD)
    ball(.12, LEMON, (0, 0, -.88))
    lathe([(0, -.94), (.13, -.96), (.17, -1.16), (.2, -1.42), (0, -1.43)], ORANGE)
    slab(star_outline(.32, .195), .2, LEMON, .07, .16, at=(0, -1.02, 0), turn=(0, 0, 0), glow=.2)

def coupon_blank():
    """The coupon without its discount, which the game writes on the white field."""
    slab(ticket_outline(1.12, .58, .17), .4, CORAL, .08, .12)
    slab(rounded(1.62, .82, .1), .3, WHITE, .04, .05, at=(0, -.08, 0))


icons.PLACES = {
    lantern: (FLAT, 256, 'common/lantern'),
    coupon_blank: (dict(yaw=0, pitch=8), 448, 'common/coupon'),
    house: (SOLID, 448, 'common/house'),                                  # larger than the other icon, for the page of buildings
    **{portrait(f'collect/collect{i}', soft=i != 3): (FRONT, 448, f'common/collect{i}') for i in (1, 2, 3, 4)},
}

if __name__ == '__main__':
    icons.main()
