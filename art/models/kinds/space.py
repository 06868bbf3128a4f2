from catalogue import kind
from shapes import *
from toy import *


@kind('rocket', WHITE, 'bottle', wide=3.05, lean=0)
def space_1(t):
    body = lathe([(0, -.95), (.42, -.95), (.66, -.4), (.66, .3), (.4, .95), (0, 1.4)], .03, 5)
    t.add(body, WHITE, 760).paint(beyond(0, 1, 0, .68), RED).paint(beyond(0, -1, 0, .72), RED)
    for side in 1, -1:
        t.add(ring(.26, .09).turn(90, 0, 0).at(0, .2, side * .66), YELLOW, 150)
        t.egg((0, .2, side * .68), (.25, .25, .09), '#4DB5FF', (0, 0, side), 2)
    for i in range(3):
        fin = slab(curve([(.45, -.1), (.95, -.55), (1.05, -1.15), (.55, -.98), (.35, -.8)], 3, True), .2, .09)
        t.add(fin.turn(0, 120 * i + 30, 0), '#2F7BEA', 130)
    t.add(lathe([(0, -1.5), (.3, -1.05), (.3, -.9), (0, -.9)], .04, 3), ORANGE, 130)


@kind('ringed planet', ORANGE, 'ring', wide=3.05, lean=20)
def space_2(t):
    t.add(ball(.96), '#FF9A2E', 620).paint(either(band(.12, .36), band(-.5, -.2)), '#FFD166')
    belt = lathe([(1.14, -.04), (1.46, -.04), (1.46, .04), (1.14, .04)], .08)
    t.add(belt.turn(0, 0, 20), '#FF5C9A', 620, 90)


@kind('flying saucer', SEA, 'cap', wide=2.95, lean=24)
def space_3(t):
    t.add(lathe([(0, -.42), (.5, -.4), (1.2, -.06), (1.22, .06), (.7, .28), (0, .3)], .05, 4), '#28B98A', 620)
    dome = ball(.62, .66, .62).at(0, .24, 0)
    t.add(dome, '#C9F2FF', 330)
    t.eyes(dome, .2, .5, .085, 1.3)
    t.smile(dome, .38, .2, .06, .024)
    for i in range(8):
        a = 2 * np.pi * (i + .5) / 8
        t.egg((1.02 * np.cos(a), .14, 1.02 * np.sin(a)), (.14, .14, .09), (YELLOW, RED)[i % 2], (np.cos(a) * .4, 1, np.sin(a) * .4))
    t.add(rod((0, .85, 0), (0, 1.1, 0), .05), '#28B98A', 30)
    t.egg((0, 1.16, 0), .13, RED)
    for i in range(3):
        a = 2 * np.pi * i / 3 + .5
        t.add(rod((.5 * np.cos(a), -.35, .5 * np.sin(a)), (.66 * np.cos(a), -.72, .66 * np.sin(a)), .1, .15), YELLOW, 50)


@kind('alien', LIME, 'creature', wide=2.85, lean=8)
def space_4(t):
    head = ball(.95, .78, .78).at(0, .42, 0)
    body = head.join(ball(.55, .6, .5).at(0, -.6, 0), .2)
    t.add(body, '#A6DB2E', 820)
    for side in -1, 1:
        t.add(tube([(side * .3, 1.05, 0), (side * .42, 1.35, 0), (side * .6, 1.45, .04)], .06, 3), '#A6DB2E', 40)
        t.egg((side * .64, 1.46, .05), .15, PINK)
        t.add(tube([(side * .42, -.45, 0), (side * .8, -.45, .1), (side * .95, -.1, .16)], [.14, .13, .16], 4), '#A6DB2E', 90)
        t.add(ball(.24, .17, .32).at(side * .28, -1.14, .12), '#7FB31C', 80)
    t.egg((0, .58, .72), (.34, .36, .14), WHITE, level=2)
    t.egg((0, .57, .85), (.19, .22, .06), DARK)
    t.egg((.08, .67, .91), .06, WHITE, level=0)
    t.smile(body, .08, .36, .09, .035, '#4E7310')
    t.cheeks(body, .56, .22, .12)
    t.add(ball(.3, .32, .2).at(0, -.62, .38), '#DDF58C', 80)


@kind('moon', YELLOW, 'arc', wide=2.95, lean=0)
def space_5(t):
    moon = slab(circle(1.3, 44), 1.0, .34).cut(ball(.92, .92, 3).at(.82, .22, 0), .16)
    t.add(moon, '#FFE27A', 900)
    t.stud(moon, front(moon, -.44, .2), DARK, .12, .06, 1, 1.3)
    t.egg(front(moon, -.4, .27) + (0, 0, .06), .045, WHITE, level=0)
    t.stud(moon, front(moon, -.62, -.14), '#FFB03D', .15, .04, 1, .75)
    t.smile(moon, -.2, .26, .09, .035, '#8A5A10', x=-.25)
    for x, y, r in (-.98, .42, .15), (-.22, -.94, .17), (-.92, -.4, .11), (.46, -.98, .1):
        for side in 1, -1:
            t.stud(moon, hit(moon, (x, y, side * 3), (0, 0, -side)), '#F2BE3A', r, .05)
    t.add(lathe([(0, 0), (.46, 0), (.33, .36), (.06, .9), (0, .9)], .06, 3).turn(0, 0, 30).at(-.32, 1.0, 0), BLUE, 230)
    t.add(ring(.46, .15).turn(0, 0, 30).at(-.32, 1.0, 0), WHITE, 200)
    t.egg((-.82, 1.86, 0), .18, WHITE)


@kind('astronaut', WHITE, 'creature', wide=2.9, lean=8)
def space_6(t):
    t.add(ball(.78, .72, .7).at(0, .55, 0), WHITE, 560)
    visor = ball(.62, .5, .5).at(0, .54, .32)
    t.add(visor, '#2B3F8C', 240)
    t.egg((-.26, .74, .74), (.12, .08, .03), '#BFEAFF', (-.35, .4, 1))
    t.add(ring(.56, .13).at(0, .02, 0), ORANGE, 240)
    t.add(ball(.6, .58, .5).at(0, -.46, 0), WHITE, 330)
    t.add(box(1.0, .95, .4, .14).at(0, -.32, -.55), '#FFA04D', 110)
    t.add(box(.5, .34, .16, .06).at(0, -.42, .46), BLUE, 50)
    t.egg((-.1, -.42, .55), .06, RED, level=0)
    t.egg((.1, -.42, .55), .06, YELLOW, level=0)
    for side in -1, 1:
        t.add(tube([(side * .46, -.2, 0), (side * .85, -.35, .1), (side * 1.0, -.02, .2)], [.2, .2, .19], 4), WHITE, 110)
        t.egg((side * 1.02, .08, .22), .2, ORANGE)
        t.add(rod((side * .28, -.85, 0), (side * .32, -1.18, .04), .24), WHITE, 80)
        t.add(ball(.27, .17, .36).at(side * .33, -1.34, .12), ORANGE, 80)
