"""Musical instruments."""
from catalogue import kind
from shapes import *
from toy import *


@kind('drum', RED, 'cylinder', wide=2.8, lean=32)
def music_1(t):
    t.add(disc(.98, 1.15, .06).at(0, -.1, 0), RED, 300)
    for y in -.66, .46:
        t.add(ring(.98, .13, 1.1).at(0, y, 0), YELLOW, 330)
    t.add(disc(.92, .2, .06).at(0, .46, 0), '#FFF6E6', 150)
    for i in range(8):
        a, b = 2 * np.pi * i / 8, 2 * np.pi * (i + .5) / 8
        t.add(rod((1.0 * np.cos(a), .4, 1.0 * np.sin(a)), (1.0 * np.cos(b), -.6, 1.0 * np.sin(b)), .045), WHITE, 24)
        t.add(rod((1.0 * np.cos(a), .4, 1.0 * np.sin(a)), (1.0 * np.cos(b - np.pi / 4), -.6, 1.0 * np.sin(b - np.pi / 4)), .045), WHITE, 24)
    for side in -1, 1:
        t.add(rod((side * .62, .66, .5), (side * -.4, .7, -.55), .07), '#E0A050', 50)
        t.egg((side * .64, .68, .53), .15, '#C77B35')


@kind('guitar', ORANGE, 'bottle', wide=3.05, lean=0)
def music_2(t):
    outline = curve([(0, .3), (.42, .28), (.56, 0), (.4, -.3), (.72, -.72), (.5, -1.2), (0, -1.32), (-.5, -1.2), (-.72, -.72), (-.4, -.3), (-.56, 0), (-.42, .28)], 4, True)
    t.add(slab(outline * (1.26, 1.04), .6, .12), '#F58220', 560).wash(lambda p: (length(p[:, :2] + (0, .55)) - .55) * .9, '#C24E12')
    t.add(disc(.28, .1, .03).turn(90, 0, 0).at(0, -.34, .29), '#4A2A18', 90)
    t.add(box(.28, 1.1, .22, .07).at(0, .58, .2), '#8A4B2A', 80)
    t.add(box(.54, .46, .26, .1).at(0, 1.22, .16), '#F58220', 90)
    t.add(box(.6, .16, .12, .05).at(0, -.86, .31), '#8A4B2A', 60)
    for side in -1, 1:
        t.add(rod((side * .05, -.86, .38), (side * .06, 1.2, .33), .035), WHITE, 20)
        for y in 1.12, 1.32:
            t.egg((side * .33, y, .16), .1, WHITE, level=0)


@kind('trumpet', YELLOW, 'arms', wide=3.05, lean=16, yaw=12)
def music_3(t):
    bell = lathe([(0, -.05), (.86, -.02), (.74, .12), (.4, .38), (.23, .7), (.17, 1.0), (0, 1)], .04, 4).cut(ball(.6, .36, .6).at(0, -.1, 0), .05)
    t.add(bell.turn(0, 0, 90).at(1.4, .12, 0), '#FFC21F', 620)
    t.add(rod((.5, .12, 0), (-1.4, .12, 0), .16), '#FFC21F', 90)
    t.add(lathe([(0, 0), (.16, 0), (.3, .22), (0, .22)], .04).turn(0, 0, 90).at(-1.34, .12, 0), '#FFE58A', 110)
    t.add(tube([(.55, .12, 0), (.78, -.2, 0), (.5, -.55, 0), (-.6, -.55, 0), (-.86, -.2, 0), (-.62, .12, 0)], .155, 5), '#F5A800', 260)
    for x in -.36, 0, .36:
        t.add(rod((x, -.6, 0), (x, .36, 0), .175), '#FFD84A', 80)
        t.add(rod((x, .34, 0), (x, .64, 0), .08), WHITE, 30)
        t.egg((x, .7, 0), (.16, .16, .09), RED, (0, 1, 0))


@kind('maraca', PINK, 'bottle', wide=3.0, lean=0)
def music_4(t):
    head = ball(.78, .9, .78).at(0, .55, 0)
    t.add(head, '#F4478E', 560).paint(band(.36, .78), YELLOW)
    for a in 2 * np.pi * np.arange(9) / 9:
        t.stud(head, outside(head, (np.cos(a), 0, np.sin(a)), (0, .57, 0)), SEA, .13, .05)
    t.add(lathe([(0, -1.5), (.16, -1.5), (.2, -1.3), (.13, -.9), (.16, -.3), (0, -.2)], .05, 3), '#E8A852', 190)
    t.add(ring(.2, .08).at(0, -.32, 0), WHITE, 110)


@kind('bell', YELLOW, 'cap', wide=2.8, lean=8)
def music_5(t):
    body = lathe([(0, -.6), (.98, -.72), (1.06, -.6), (.82, -.3), (.7, .2), (.5, .66), (0, .82)], .05, 4)
    t.add(body, '#FFC91A', 760).paint(band(-.24, -.08), '#F29A0C')
    t.add(ball(.25).at(0, -.84, 0), '#D9820A', 130)
    t.add(ring(.2, .09).turn(90, 0, 0).at(0, .98, 0), '#F29A0C', 150)
    for side in -1, 1:
        t.add(slab(curve([(0, 0), (.52, .3), (.5, -.26)], 5, True), .26, .1).turn(0, 0, 180 * (side < 0) - side * 8).at(0, .66, .52), RED, 110)
        t.add(rod((side * .05, .6, .54), (side * .24, .14, .82), .1, .13), RED, 50)
    t.egg((0, .66, .58), .15, '#C01F2B')


@kind('xylophone', BLUE, 'flat', wide=3.05, lean=-8)
def music_6(t):
    for i, color in enumerate((RED, ORANGE, YELLOW, '#57C24A', '#3FA9F5', PINK)):
        x = (i - 2.5) * .47
        high = 1.95 - i * .2
        t.add(box(.39, high, .24, .09).at(x, 0, .16), color, 110)
        for side in -1, 1:
            t.egg((x, side * (high / 2 - .2), .28), (.065, .065, .04), WHITE, level=0)
    for side in -1, 1:
        t.add(rod((-1.45, side * .68, -.06), (1.45, side * .36, -.06), .13), '#B5713A', 60)
    t.add(rod((-.9, -1.0, .42), (.75, .4, .44), .06), '#E8A852', 50)
    t.egg((.82, .46, .46), .18, '#2467CC')
