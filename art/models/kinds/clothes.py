"""Clothes and bags."""
from catalogue import kind
from shapes import *
from toy import *


@kind('trainer', RED, 'shoe', wide=2.95, lean=14, yaw=-62)
def clothes_1(t):
    upper = tube([(0, -.32, 1.05), (0, -.25, .45), (0, -.05, -.2), (0, .05, -.8)], [.42, .5, .56, .5], 5).join(disc(.5, .9, .2).at(0, .35, -.55), .25)
    upper = upper.keep(half_space(0, -1, 0).at(0, -.5, 0), .05).cut(ball(.36, .7, .46).at(0, .95, -.55), .08)
    t.add(upper, '#EE3338', 860)
    sole = slab(curve([(.5, 1.3), (.58, .5), (.5, -.4), (.52, -1.05), (0, -1.3), (-.52, -1.05), (-.5, -.4), (-.58, .5), (-.5, 1.3), (0, 1.55)], 3, True), .34, .13).turn(90, 0, 0)
    t.add(sole.at(0, -.64, .06), WHITE, 330)
    t.add(ball(.47, .3, .4).at(0, -.4, 1.18), WHITE, 130)
    for z, y in (.55, .28), (.28, .38), (.02, .52):
        t.add(tube([(-.3, y - .09, z), (0, y, z), (.3, y - .09, z)], .06, 3), WHITE, 50)
    for side in -1, 1:
        t.add(slab(curve(star(5, .26, .15), 2, True), .16, .05).turn(0, 90, 0).at(side * .54, -.06, -.3), YELLOW, 90)


@kind('sock', SEA, 'arc', wide=2.9, lean=0)
def clothes_2(t):
    sock = tube([(.3, 1.0, 0), (.3, .1, 0), (.22, -.5, 0), (-.35, -.78, 0), (-.85, -.82, 0)], [.44, .44, .48, .45, .42], 6).keep(half_space(0, 1, 0).at(0, 1.0, 0), .06).scale(1, 1, .82)
    cloth = t.add(sock, '#2EC78C', 760)
    cloth.paint(either(band(.02, .26), band(.46, .7)), WHITE)
    cloth.paint(beyond(-.85, -.4, 0, 1.04), RED).paint(beyond(.75, -.66, 0, .6), RED)
    t.add(disc(.52, .36, .12).at(.3, 1.0, 0).scale(1, 1, .85), RED, 220)
    t.add(disc(.36, .1, .03).at(.3, 1.18, 0).scale(1, 1, .85), '#8A1F2B', 60)


@kind('bobble hat', BLUE, 'cap', wide=2.8, lean=8)
def clothes_3(t):
    knit = Shape(lambda p: ball(.92, .95, .88)(p) - .035 * np.cos(14 * np.arctan2(p[:, 2], p[:, 0])) * np.clip(np.hypot(p[:, 0], p[:, 2]), 0, 1))
    t.add(knit.keep(half_space(0, -1, 0).at(0, -.1, 0), .05), '#3E8DF5', 1100, 80).paint(band(.22, .46), WHITE)
    rib = ring(.88, .24, 1.1).warp(lambda p: p * (1 + .025 * np.cos(20 * np.arctan2(p[:, 2], p[:, 0])))[:, None])
    t.add(rib.at(0, -.2, 0), '#FFF1DC', 620, 70)
    for i in range(26):
        y = 1 - 2 * (i + .5) / 26
        a = i * 2.39996
        d = np.array([np.sqrt(1 - y * y) * np.cos(a), y, np.sqrt(1 - y * y) * np.sin(a)])
        if y > -.8:
            t.egg(d * .2 + (0, 1.12, 0), .14, RED, level=0)
    t.egg((0, 1.12, 0), .25, RED)


@kind('rain boot', YELLOW, 'shoe', wide=2.8, lean=10, yaw=-65)
def clothes_4(t):
    boot = tube([(0, 1.1, -.4), (0, 0, -.4), (0, -.5, -.3), (0, -.62, .35), (0, -.66, .72)], [.5, .46, .5, .46, .45], 6)
    boot = boot.keep(half_space(0, 1, 0).at(0, 1.0, 0), .05).keep(half_space(0, -1, 0).at(0, -.92, 0), .05).cut(rod((0, 1.5, -.4), (0, .6, -.4), .38), .06)
    t.add(boot, '#FFC91A', 900)
    t.add(ring(.47, .09).at(0, 1.0, -.4), '#F29A0C', 190)
    sole = slab(curve([(.46, .7), (.46, 0), (.42, -.8), (0, -1.0), (-.42, -.8), (-.46, 0), (-.46, .7), (0, 1.2)], 3, True), .22, .09).turn(90, 0, 0)
    t.add(sole.at(0, -1.0, .05), '#2F7BEA', 240)
    t.add(box(.3, .18, .36, .07).at(0, -1.08, -.55), '#2F7BEA', 50)
    for side in -1, 1:
        for y, z in (.55, -.34), (.02, -.5), (-.42, .12):
            t.stud(boot, hit(boot, (side * 3, y, z), (-side, 0, 0)), WHITE, .15, .04)


@kind('sunglasses', PINK, 'flat', wide=3.0, lean=12, yaw=-18)
def clothes_5(t):
    for side in -1, 1:
        lens = slab(heart(.86), .5, .17).at(side * .82, -.05, .4)
        t.add(lens, '#F4478E', 330)
        t.add(slab(heart(.6), .55, .08).at(side * .82, -.03, .4), '#27466E', 200)
        t.egg((side * .82 - .22, .19, .675), (.13, .07, .02), '#BFEAFF', (0, 0, 1), 0)
        t.add(tube([(side * 1.46, .12, .36), (side * 1.5, .12, -.5), (side * 1.44, -.2, -.95)], [.17, .16, .18], 5), '#F4478E', 120)
    t.add(tube([(-.3, .08, .42), (0, .2, .46), (.3, .08, .42)], .14, 3), YELLOW, 70)


@kind('crown', YELLOW, 'spikes', wide=2.8, lean=18)
def clothes_6(t):
    zigzag = Shape(lambda p: p[:, 1] - .22 - .48 * np.abs(((np.arctan2(p[:, 2], p[:, 0]) - np.pi / 2) / (2 * np.pi / 5) + .5) % 1 * 2 - 1) * 1.2)
    wall = lathe([(.82, -.7), (.98, .9), (1.0, .9), (.84, -.7)], .1)
    t.add(wall.keep(zigzag, .06), '#FFC91A', 1300, 90).plain()
    t.add(ring(.86, .14).at(0, -.68, 0), '#F29A0C', 330)
    for i in range(5):
        a = np.pi / 2 + 2 * np.pi * (i + .5) / 5
        b = a + np.pi / 5
        t.egg((1.0 * np.cos(a), .86, 1.0 * np.sin(a)), .16, RED)
        t.egg((.98 * np.cos(b), -.2, .98 * np.sin(b)), (.15, .2, .09), (BLUE, SEA)[i % 2], (np.cos(b), 0, np.sin(b)))


@kind('handbag', PINK, 'box', wide=2.8, lean=12, yaw=-18)
def clothes_7(t):
    bag = slab(curve([(-.9, .3), (-1.05, -.7), (-.8, -.95), (.8, -.95), (1.05, -.7), (.9, .3), (0, .4)], 4, True), .95, .2)
    t.add(bag, '#E0307A', 460)
    flap = slab(curve([(-.95, .42), (-.85, -.1), (0, -.42), (.85, -.1), (.95, .42), (0, .5)], 4, True), 1.08, .14)
    t.add(flap, '#FFB3D2', 330)
    t.egg((0, -.3, .55), (.17, .17, .08), YELLOW)
    t.egg((0, -.3, -.55), (.17, .17, .08), YELLOW, (0, 0, -1))
    t.add(tube([(-.62, .4, 0), (-.56, 1.05, 0), (0, 1.3, 0), (.56, 1.05, 0), (.62, .4, 0)], .11, 5), YELLOW, 200)


@kind('umbrella', SEA, 'cap', wide=3.0, lean=16)
def clothes_8(t):
    canopy = lathe([(0, .8), (.6, .66), (1.0, .34), (1.24, -.1), (1.36, -.12), (1.12, .4), (.68, .82), (0, 1.02)], .035, 4)
    t.add(canopy, '#20B88A', 1100).paint(wedges(8, 1, only=[0, 2, 4, 6], phase=22.5), YELLOW)
    for i in range(8):
        a = np.radians(45 * i)
        t.egg((1.33 * np.cos(a), -.14, 1.33 * np.sin(a)), .09, RED, level=0)
    t.add(tube([(0, 1.2, 0), (0, -.2, 0), (0, -1.05, 0), (.12, -1.32, 0), (.36, -1.32, 0), (.46, -1.1, 0)], [.07, .07, .08, .1, .1, .1], 4), RED, 150)
