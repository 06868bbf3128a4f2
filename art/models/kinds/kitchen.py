"""Kitchen objects."""
from catalogue import kind
from shapes import *
from toy import *


@kind('teapot', WHITE, 'arms', wide=3.0, lean=16)
def kitchen_1(t):
    body = ball(.95, .8, .95).keep(half_space(0, -1, 0).at(0, -.68, 0), .1).at(0, -.15, 0)
    t.add(body, '#FFF9F0', 640)
    t.add(tube([(.62, -.35, 0), (1.05, -.2, 0), (1.2, .22, 0), (1.48, .42, 0)], [.26, .2, .14, .13], 5), '#FFF9F0', 220)
    t.add(tube([(-.72, .3, 0), (-1.3, .38, 0), (-1.38, -.2, 0), (-.8, -.5, 0)], .12, 5), '#FF5A4E', 200)
    t.add(ball(.6, .24, .6).at(0, .56, 0), '#FF5A4E', 240)
    t.egg((0, .88, 0), .17, YELLOW, level=2)
    for a, y in (90, -.1), (40, .18), (140, .18), (60, -.45), (120, -.45), (270, -.1), (220, .18), (320, .18), (240, -.45), (300, -.45):
        a = np.radians(a)
        t.stud(body, outside(body, (np.cos(a), 0, np.sin(a)), (0, y, 0)), '#FF5A4E', .15, .04)


@kind('mug', RED, 'cylinder', wide=2.75, lean=25, yaw=-15)
def kitchen_2(t):
    t.add(disc(.8, 1.5, .14).cut(disc(.64, 1.4, .1).at(0, .25, 0), .07), '#E8323A', 640)
    t.add(disc(.68, .2, .04).at(0, .4, 0), '#7B4526', 130)
    t.add(tube([(.7, .42, 0), (1.28, .38, 0), (1.28, -.35, 0), (.7, -.42, 0)], .14, 5), '#E8323A', 220)
    t.add(slab(heart(.36), .3, .07).at(0, -.12, .74), WHITE, 170)
    t.add(slab(heart(.36), .3, .07).at(0, -.12, -.74), WHITE, 170)
    for x, z in (-.2, .1), (.18, -.1), (.12, .26):
        t.add(box(.24, .18, .24, .07).turn(0, x * 200, 8).at(x, .53, z), WHITE if x > 0 else '#FFD0DF', 50)


@kind('rolling pin', DOUGH, 'rod', wide=3.05, lean=0, yaw=0)
def kitchen_3(t):
    t.add(disc(.46, 1.75, .16).turn(0, 0, 62), '#EDB568', 420)
    for side in -1, 1:
        grip = lathe([(0, 0), (.1, 0), (.13, .12), (.22, .3), (.2, .56), (0, .64)], .04, 3)
        t.add(grip.at(0, .86, 0).turn(0, 0, 62 + 180 * (side < 0)), RED, 190)


@kind('honey jar', YELLOW, 'cylinder', wide=2.75, lean=16)
def kitchen_4(t):
    jar = lathe([(0, -1), (.66, -1), (.94, -.6), (.94, .1), (.66, .5), (0, .5)], .05, 4)
    label = Region(lambda p: np.maximum.reduce([np.abs(p[:, 0]) - .5, np.abs(p[:, 1] + .25) - .34, -p[:, 2]]),
                   [plane((1, 0, 0), -.5), plane((1, 0, 0), .5), plane((0, 1, 0), .09), plane((0, 1, 0), -.59)])
    t.add(jar, '#FFB51A', 560).paint(label, WHITE)
    t.add(disc(.78, .34, .1).at(0, .68, 0), '#FFF1DC', 220)
    drip = disc(.68, .2, .08).at(0, .9, 0)
    t.add(drip, '#F59A12', 150)
    for x, long in (-.42, .42), (-.02, .7), (.36, .34):
        z = np.sqrt(.76 ** 2 - x * x)
        t.add(rod((x, .86, z * .94), (x, .86 - long, z * 1.1), .12, .14), '#F59A12', 70)
    t.add(ball(.2, .17, .1).at(0, -.28, .98), YELLOW, 130).paint(either(band(-.13, -.05, 0), band(.04, .12, 0)), '#6B3A1B')
    for side in -1, 1:
        t.egg((side * .07, -.08, 1.0), (.08, .11, .04), SKY, level=0)
    t.add(rod((.2, .9, 0), (.62, 1.62, -.1), .08), '#B5713A', 50)
    t.add(ball(.2).at(.62, 1.62, -.1), '#B5713A', 80)


@kind('milk carton', WHITE, 'box', wide=2.95, lean=14, yaw=-28)
def kitchen_5(t):
    t.add(box(1.3, 1.6, 1.3, .1).at(0, -.45, 0), WHITE, 200).paint(beyond(0, -1, 0, .5), '#3E8DF5')
    roof = slab([(-.65, 0), (.65, 0), (.1, .62), (-.1, .62)], 1.3, .08).at(0, .3, 0)
    t.add(roof, '#3E8DF5', 160)
    t.add(box(.18, .4, 1.3, .07).at(0, 1.02, 0), WHITE, 80)
    t.add(disc(.2, .2, .06).turn(0, 0, -42).at(.42, .66, 0), RED, 90)
    for side in 1, -1:
        t.add(slab(curve([(0, .34), (.24, 0), (.17, -.24), (0, -.3), (-.17, -.24), (-.24, 0)], 3, True), .14, .05).at(0, -.22, side * .64), '#3E8DF5', 90)


@kind('toaster', PINK, 'box', wide=2.85, lean=18, yaw=-22)
def kitchen_6(t):
    body = box(2.0, 1.2, 1.15, .32).at(0, -.3, 0)
    t.add(body, '#FF86B3', 400)
    for z in -.24, .24:
        t.add(box(1.5, .16, .26, .05).at(0, .26, z), '#8A3B5B', 50)
        toast = slab([(-.5, -.5), (.5, -.5), (.5, .24), (.58, .42), (.4, .6), (-.4, .6), (-.58, .42), (-.5, .24)], .24, .09).at(0, .4, z)
        t.add(toast, '#C47A34', 220)
        t.add(slab([(-.38, -.4), (.38, -.4), (.38, .46), (-.38, .46)], .27, .05).at(0, .38, z), '#FFDf9e', 90)
    t.add(box(1.8, .24, 1.0, .1).at(0, -.9, 0), WHITE, 90)
    t.add(box(.2, .18, .4, .07).at(1.06, -.08, 0), WHITE, 60)
    t.eyes(body, .34, -.22, .1)
    t.smile(body, -.4, .26, .07, .028)
    t.cheeks(body, .58, -.42, .11, '#F45C97')


@kind('cooking pot', ORANGE, 'cylinder', wide=2.95, lean=24)
def kitchen_7(t):
    t.add(disc(.95, .95, .16).at(0, -.3, 0), '#F9741A', 420).paint(band(-.46, -.3), WHITE)
    t.add(ring(.95, .09).at(0, .18, 0), '#D9560A', 260)
    t.add(ball(.93, .42, .93).keep(half_space(0, -1, 0), .05).at(0, .2, 0), '#FFA04D', 360)
    t.egg((0, .74, 0), .2, WHITE, level=2)
    for side in -1, 1:
        t.add(tube([(side * .85, .0, -.24), (side * 1.3, .05, -.18), (side * 1.3, .05, .18), (side * .85, .0, .24)], .11, 4), WHITE, 150)
