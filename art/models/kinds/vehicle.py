"""Vehicles. They face left and show their side."""
from catalogue import kind
from shapes import *
from toy import *


def wheels(t, x, y, z, radius=.32, wide=.26, hub=WHITE, triangles=200):
    for side in -1, 1:
        for along in z:
            t.add(disc(radius, wide, .09).turn(0, 0, 90).at(side * x, y, along), DARK, triangles)
            t.egg((side * (x + wide * .45), y, along), (radius * .5, radius * .5, .05), hub, (side, 0, 0))


@kind('car', SEA, 'box', wide=2.95, lean=20, yaw=-48)
def vehicle_1(t):
    body = box(1.34, .62, 2.4, .22).at(0, -.24, 0).join(box(1.16, .74, 1.3, .24).taper(1.08, .84, -.4, .4).at(0, .3, -.16), .1)
    t.add(body, SEA, 620)
    t.add(box(.94, .42, 1.36, .1).taper(1.04, .86, -.2, .2).at(0, .32, -.16), '#D5F1FF', 130)
    t.add(box(1.24, .4, .84, .1).taper(1.03, .87, -.2, .2).at(0, .32, -.16), '#D5F1FF', 130)
    wheels(t, .62, -.5, (.68, -.72), .34)
    for side in -1, 1:
        t.egg((side * .42, -.16, 1.19), (.14, .14, .06), '#FFF3A8')
        t.egg((side * .44, -.16, -1.19), (.12, .09, .05), RED, (0, 0, -1))
    t.add(box(1.2, .16, .2, .07).at(0, -.46, 1.15), '#EAF2F5', 60)
    t.add(box(1.2, .16, .2, .07).at(0, -.46, -1.15), '#EAF2F5', 60)


@kind('bus', YELLOW, 'box', wide=3.0, lean=16, yaw=-52)
def vehicle_2(t):
    t.add(box(1.24, 1.4, 2.7, .24).at(0, .12, 0), '#FFC91A', 420).paint(band(-.28, -.1), RED)
    for z in -.9, -.3, .3, .9:
        t.add(box(1.3, .46, .46, .1).at(0, .38, z), '#D5F1FF', 100)
    t.add(box(.96, .54, .1, .05).at(0, .36, 1.33), '#D5F1FF', 60)
    t.add(box(.96, .5, .1, .05).at(0, .36, -1.33), '#D5F1FF', 60)
    wheels(t, .56, -.58, (.8, -.8), .32)
    for side in -1, 1:
        t.egg((side * .4, -.38, 1.34), (.12, .12, .05), WHITE)
        t.egg((side * .42, -.4, -1.34), (.1, .1, .05), RED, (0, 0, -1), 0)


@kind('aeroplane', RED, 'arms', wide=3.05, lean=34, yaw=-40)
def vehicle_3(t):
    body = tube([(0, .06, 1.0), (0, 0, .5), (0, 0, -.3), (0, .12, -1.2)], [.34, .44, .42, .16], 5)
    t.add(body, RED, 560).paint(beyond(0, 0, 1, .82), WHITE)
    t.add(ball(.27, .3, .42).at(0, .36, .22), '#BFEAFF', 120)
    wing = curve([(-1.5, .18), (-1.45, -.26), (0, -.42), (1.45, -.26), (1.5, .18), (0, .42)], 4, True)
    t.add(slab(wing, .2, .09).turn(90, 0, 0).at(0, -.06, .22), WHITE, 330).paint(either(beyond(1, 0, 0, .95), beyond(-1, 0, 0, .95)), RED)
    t.add(slab(curve([(-.62, .14), (-.6, -.18), (.6, -.18), (.62, .14)], 4, True), .16, .07).turn(90, 0, 0).at(0, .14, -1.1), WHITE, 130)
    t.add(slab([(-.2, 0), (.22, 0), (-.12, .6), (-.3, .6)], .16, .07).turn(0, -90, 0).at(0, .16, -1.04), WHITE, 90)
    for i in range(3):
        t.add(ball(.1, .34, .05).at(0, .32, 0).turn(0, 0, 120 * i + 20).at(0, .06, 1.4), YELLOW, 60)
    t.egg((0, .06, 1.4), .13, YELLOW)


@kind('sailing boat', BLUE, 'wedge', wide=3.0, lean=10, yaw=-70)
def vehicle_4(t):
    hull = ball(.62, .66, 1.3).keep(half_space(0, 1, 0), .08).cut(ball(.42, .3, .95).at(0, .06, 0), .06).at(0, -.5, 0)
    t.add(hull, BLUE, 620).paint(band(-.74, -.6), WHITE)
    t.add(rod((0, -.9, .1), (0, 1.5, .1), .07), WOOD, 70)
    t.add(slab([(0, 0), (1.05, .05), (0, 1.75)], .2, .09).turn(0, 90, 0).at(0, -.3, .02), WHITE, 160).paint(either(band(.05, .3), band(.55, .8)), RED)
    t.add(slab([(0, 0), (-.85, .05), (0, 1.25)], .2, .09).turn(0, 90, 0).at(0, -.3, .2), YELLOW, 130)
    t.add(slab([(0, 0), (.42, .13), (0, .27)], .1, .045).turn(0, 90, 0).at(0, 1.3, .1), RED, 60)


@kind('locomotive', RED, 'box', wide=2.95, lean=15, yaw=-55)
def vehicle_5(t):
    t.add(disc(.5, 1.5, .1).turn(90, 0, 0).at(0, .02, .5), RED, 330).paint(either(band(.86, 1.0, 2), band(.18, .32, 2)), YELLOW)
    t.add(box(1.2, 1.3, .95, .12).at(0, .26, -.72), '#2F9E5B', 200)
    t.add(box(1.42, .2, 1.2, .09).at(0, .98, -.72), RED, 110)
    t.add(box(1.26, .44, .5, .08).at(0, .42, -.72), '#D5F1FF', 90)
    t.add(box(1.1, .28, 2.5, .1).at(0, -.5, 0), '#2B3F6B', 130)
    t.add(lathe([(0, .3), (.16, .3), (.16, .82), (.27, 1.04), (.27, 1.1), (0, 1.1)], .04).at(0, 0, .85), YELLOW, 160)
    t.add(ball(.2).at(0, .54, .28), YELLOW, 90)
    wheels(t, .54, -.66, (.85, .2, -.72), .3, .2, YELLOW, 130)
    t.egg((0, .08, 1.28), (.24, .24, .08), '#FFF3A8')
    t.add(slab([(-.5, 0), (.5, 0), (.34, .3), (-.34, .3)], .3, .08).at(0, -.86, 1.22), YELLOW, 80)


@kind('helicopter', ORANGE, 'arms', wide=3.05, lean=18, yaw=-55)
def vehicle_6(t):
    cabin = ball(.68, .66, .84).at(0, -.12, .35)
    t.add(cabin.join(rod((0, .08, -.3), (0, .25, -1.5), .26, .12), .2), ORANGE, 620).paint(either(ball(.62, .42, .7).at(0, .02, .82)), '#CDEFFF', .2)
    t.add(rod((0, .4, .25), (0, .78, .25), .09), '#C9D6E2', 50)
    for turn in 45, 135:
        t.add(box(2.7, .1, .28, .05).turn(0, turn, 0).at(0, .82, .25), WHITE, 80).paint(Shape(lambda p: 1.02 - np.hypot(p[:, 0], p[:, 2] - .25)), RED, .9)
    t.egg((0, .86, .25), .16, RED)
    t.add(slab([(-.12, 0), (.2, 0), (.06, .62), (-.2, .62)], .14, .06).turn(0, -90, 0).at(0, .2, -1.42), RED, 80)
    for side in -1, 1:
        t.add(tube([(side * .46, -.95, 1.0), (side * .46, -1.0, .8), (side * .46, -1.0, -.35)], .08, 3), '#6C8094', 60)
        for z in .65, .05:
            t.add(rod((side * .3, -.6, z), (side * .46, -1.0, z), .06), '#6C8094', 30)


@kind('hot-air balloon', PINK, 'sphere', wide=3.05, lean=10)
def vehicle_7(t):
    bag = lathe([(0, -.62), (.3, -.6), (.66, -.2), (.98, .35), (.98, .8), (.66, 1.2), (0, 1.36)], .02, 5)
    t.add(bag, '#FF5C9A', 720).paint(wedges(6), WHITE)
    t.add(ring(.34, .07).at(0, -.6, 0), YELLOW, 130)
    for x in -.27, .27:
        for z in -.27, .27:
            t.add(rod((x, -.6, z), (x * .95, -1.1, z * .95), .035), WOOD, 20)
    t.add(box(.66, .5, .66, .12).at(0, -1.25, 0), '#C98542', 150)
    t.add(box(.76, .14, .76, .07).at(0, -1.04, 0), '#E8B26A', 90)


@kind('tractor', GREEN, 'box', wide=2.9, lean=14, yaw=-60)
def vehicle_8(t):
    t.add(box(.74, .62, 1.3, .16).at(0, -.1, .62), '#34A84C', 200)
    t.add(box(.96, .5, .9, .14).at(0, -.2, -.5), '#34A84C', 130)
    t.add(box(.9, .9, .82, .1).at(0, .5, -.5), '#D5F1FF', 130)
    for x in -.42, .42:
        for z in -.86, -.14:
            t.add(rod((x, 0, z), (x, 1, z), .07), '#34A84C', 36)
    t.add(box(1.14, .18, 1.08, .08).at(0, 1.02, -.5), YELLOW, 90)
    for side in -1, 1:
        for z, y, r, w in (-.52, -.42, .62, .36), (.82, -.66, .37, .28):
            t.add(disc(r, w, .11).turn(0, 0, 90).at(side * .64, y, z), DARK, 270)
            t.add(disc(r * .55, w + .06, .05).turn(0, 0, 90).at(side * .64, y, z), YELLOW, 100)
        t.egg((side * .2, -.02, 1.27), (.1, .1, .04), '#FFF3A8')
    t.add(rod((.2, .1, .75), (.2, .72, .75), .08), '#C9D6E2', 50)
