"""Animals, sitting and facing the viewer."""
from catalogue import kind
from shapes import *
from toy import *


def legs(t, x, y, z, color, radius=.2, long=.26):
    t.pair(ball(radius, radius * .8, long).at(x, y, z), color, 110)


@kind('duck', YELLOW, 'creature', wide=2.95, yaw=-38)
def animal_1(t):
    body = ball(.82, .64, 1.02).at(0, -.42, -.1).join(ball(.3, .2, .5).turn(42, 0, 0).at(0, -.02, -1.0), .35)
    head = ball(.56, .54, .54).at(0, .5, .42)
    duck = body.join(head, .22)
    t.add(duck, YELLOW, 820)
    t.add(ball(.27, .1, .3).at(0, .42, 1.0).join(ball(.2, .07, .22).at(0, .33, .98), .05), ORANGE, 150)
    t.eyes(duck, .24, .64, .095, 1.3)
    t.cheeks(duck, .36, .42, .09, '#FFAA3C')
    # Blue is visible to people with red-green colour blindness, who would otherwise confuse the duck with the pear.
    t.pair(ball(.16, .4, .64).turn(-18, 12, 0).at(.76, -.32, -.18), BLUE, 150)
    t.add(ring(.42, .15).turn(16, 0, 0).at(0, .1, .3), BLUE, 260)
    t.add(ball(.16, .3, .08).turn(-30, 0, 24).at(.34, -.12, .82), BLUE, 60)


@kind('pig', PINK, 'creature', wide=2.75, lean=12)
def animal_2(t):
    body = ball(.98, .88, .9)
    t.add(body, '#FF8DB8', 720)
    t.add(ball(.36, .28, .2).at(0, -.08, .9), '#F45C97', 130)
    for x in -.13, .13:
        t.egg((x, -.08, 1.09), (.055, .09, .03), '#A82C60')
    t.eyes(body, .4, .2, .1)
    t.cheeks(body, .62, -.08, .12, '#F45C97')
    t.pair(rod((0, 0, 0), (0, .3, .1), .24, .09).scale(1, 1, .62).turn(10, 0, -32).at(.52, .72, .2), '#F45C97', 130)
    for z in .38, -.42:
        t.pair(rod((.45, -.7, z), (.48, -.95, z), .2), '#F45C97', 70)
    a = np.linspace(0, 9, 9)
    t.add(tube(np.stack([.13 * np.cos(a), .1 + .13 * np.sin(a), -.86 - a * .035], -1), .05, 3), '#F45C97', 150)


@kind('frog', GREEN, 'creature', wide=2.85, lean=20)
def animal_3(t):
    body = ball(1.02, .72, .85).at(0, -.15, 0)
    for side in -1, 1:
        body = body.join(ball(.34).at(side * .5, .5, .3), .12)
    skin_ = t.add(body, '#3DBB4F', 860)
    skin_.paint(ball(.75, .52, .6).at(0, -.62, .62), '#D3F08A', .22)
    for side in -1, 1:
        t.egg((side * .52, .56, .5), .24, WHITE, level=1)
        t.egg((side * .5, .56, .69), (.13, .15, .06), DARK, (side * -.1, .1, 1))
        t.egg((side * .5 + .05, .62, .75), .04, WHITE, level=0)
    t.smile(body, -.02, .8, .16, .035, '#1E6B2E')
    t.cheeks(body, .66, .02, .11)
    t.pair(ball(.36, .3, .52).turn(0, 20, 0).at(.88, -.52, -.05), '#2F9E43', 150)
    t.pair(ball(.27, .13, .34).at(.56, -.78, .5), '#2F9E43', 90)


@kind('cat', ORANGE, 'creature', wide=2.9, lean=12)
def animal_4(t):
    head = ball(.82, .68, .68).at(0, .42, .12)
    for side in -1, 1:
        head = head.join(slab([(-.26, -.1), (.26, -.1), (.06, .34)], .36, .17).turn(0, 0, -14 * side).scale(1, 1, .9).at(side * .48, .95, .1), .12)
    body = ball(.68, .72, .62).at(0, -.6, -.08)
    cat = head.join(body, .12)
    fur = t.add(cat, ORANGE, 1000)
    for x, long in (0, .5), (.27, .38), (-.27, .38):
        ways = [outside(cat, (x + .1 * x * s, np.cos(s), np.sin(s)), (0, .42, .12)) for s in np.linspace(.75 - long, .8, 4)]
        t.add(tube(ways, [.05, .075, .075, .05], 3), '#C9510A', 70)
    for y in -.3, -.62:
        for side in -1, 1:
            ways = [outside(cat, (side * np.cos(s), 0, np.sin(s)), (0, y, -.08)) for s in np.linspace(-.9, .25, 4)]
            t.add(tube(ways, [.03, .05, .05, .03], 3), '#C9510A', 80)
    fur.paint(either(ball(.42, .28, .5).at(0, .2, .62), ball(.36, .45, .4).at(0, -.62, .5), soft=.1), '#FFF1DC', .18)
    t.egg((0, .34, .82), (.08, .055, .05), PINK)
    t.eyes(cat, .36, .5, .105, 1.3)
    for side in -1, 1:
        t.add(tube([front(cat, 0, .26), front(cat, side * .1, .17), front(cat, side * .2, .22)], .024, 3), '#7A3A12', 40)
    t.pair(ball(.2, .16, .26).at(.3, -1.2, .42), '#FFF1DC', 80)
    t.add(tube([(.3, -1.05, -.5), (.85, -1.0, -.55), (1.02, -.5, -.5), (.86, -.12, -.42)], [.13, .15, .15, .17], 5), ORANGE, 200).paint(ball(.3).at(.86, -.05, -.42), '#FFF1DC', .2)


@kind('rabbit', WHITE, 'creature', wide=3.05, lean=12)
def animal_5(t):
    head = ball(.8, .66, .66).at(0, .12, .1)
    rabbit = head.join(ball(.74, .64, .66).at(0, -.78, -.05), .1)
    for side in -1, 1:
        rabbit = rabbit.join(ball(.23, .58, .16).turn(0, 0, -12 * side).at(side * .36, 1.06, 0), .08)
        t.add(ball(.13, .42, .07).turn(0, 0, -12 * side).at(side * .36, 1.08, .125), PINK, 70)
    t.add(rabbit, WHITE, 1000)
    t.eyes(rabbit, .3, .2, .1, 1.3)
    t.cheeks(rabbit, .46, -.04, .12)
    t.egg((0, .05, .78), (.085, .065, .05), '#F0558F')
    t.smile(rabbit, -.08, .2, .05, .022)
    t.pair(ball(.2, .15, .32).at(.3, -1.28, .42), '#F1EAF5', 80)
    t.pair(rod((.5, -.6, .4), (.22, -.7, .66), .14), WHITE, 60)
    t.egg((0, -.95, -.72), .26, PINK)
    t.add(rod((0, -.62, .74), (0, -1.02, .86), .15, .04), ORANGE, 60)
    t.egg((0, -.48, .7), (.13, .14, .08), LEAF, level=0)


@kind('bee', YELLOW, 'creature', wide=2.85, lean=15, yaw=-32)
def animal_6(t):
    body = ball(.74, .74, 1.02)
    t.add(body, YELLOW, 640).paint(either(band(-.12, .18, 2), band(-.66, -.36, 2)), '#6B3A1B')
    t.add(rod((0, 0, -.9), (0, 0, -1.25), .1, .02), '#6B3A1B', 40)
    t.eyes(body, .3, .16, .12, 1.3)
    t.smile(body, -.12, .3, .08)
    t.cheeks(body, .46, -.08, .1)
    t.pair(ball(.5, .1, .34).turn(0, 22, 38).at(.55, .92, -.1), '#DDF3FF', 160)
    for side in -1, 1:
        t.add(tube([(side * .16, .6, .55), (side * .22, .92, .72), (side * .34, 1.02, .9)], .04, 3), '#6B3A1B', 36)
        t.egg((side * .35, 1.03, .92), .1, '#6B3A1B', level=1)


@kind('penguin', BLUE, 'creature', wide=2.9, lean=10)
def animal_7(t):
    body = lathe([(0, -1.15), (.55, -1.12), (.88, -.6), (.8, 0), (.68, .45), (.54, .84), (.28, 1.06), (0, 1.13)], .02, 5)
    face = either(ball(.34, .38, .8).at(.24, .44, .6), ball(.34, .38, .8).at(-.24, .44, .6), ball(.62, .62, .7).at(0, -.5, .6), soft=.12)
    t.add(body, '#2F7BEA', 760).paint(face, WHITE, .17)
    t.eyes(body, .25, .5, .09, 1.3)
    t.add(ball(.17, .1, .22).at(0, .3, .68), ORANGE, 80)
    t.cheeks(body, .4, .28, .09)
    t.pair(ball(.12, .5, .26).turn(0, 0, 26).at(.95, -.22, 0), '#2467CC', 130)
    t.pair(ball(.28, .12, .36).at(.34, -1.14, .3), ORANGE, 90)
    t.add(ring(.77, .14, 1.1).at(0, .02, 0), RED, 300)
    t.add(box(.26, .5, .14, .06).turn(-12, 0, 8).at(.36, -.26, .86), RED, 70)


@kind('elephant', SKY, 'creature', wide=3.05, lean=14, yaw=-28)
def animal_8(t):
    head = ball(.72, .68, .66).at(0, .36, .2)
    trunk = tube([(0, .25, .75), (0, -.02, 1.05), (.04, -.1, 1.35), (.1, .14, 1.52), (.1, .34, 1.46)], [.27, .22, .18, .15, .15], 5)
    body = ball(.8, .7, .85).at(0, -.55, -.25)
    whole = head.join(body, .16).join(trunk, .14)
    t.add(whole, '#8FC6F5', 1000)
    for side in -1, 1:
        ear = ball(.52, .58, .12).turn(0, side * -22, side * 8)
        t.add(ear.at(side * .98, .45, .0), '#7AB4EA', 220)
        t.add(ear.scale(.66, .66, .7).at(side * .98, .44, .07), '#FF9DBF', 100)
    t.eyes(head, .3, .56, .09, 1.3)
    t.cheeks(head, .46, .32, .1)
    for z in .2, -.7:
        t.pair(rod((.42, -.9, z), (.44, -1.16, z), .24), '#7AB4EA', 80)
    t.add(tube([(0, -.35, -1.0), (0, -.5, -1.25), (.06, -.72, -1.3)], [.06, .05, .1], 3), '#7AB4EA', 40)


@kind('snail', LIME, 'creature', wide=2.95, lean=10, yaw=-62)
def animal_9(t):
    foot = tube([(0, -.88, -1.3), (0, -.82, -.5), (0, -.8, .5), (0, -.55, 1.0), (0, -.1, 1.2)], [.1, .26, .3, .28, .3], 5)
    t.add(foot, '#C5E04A', 420)
    shell = ball(.46, .94, .94).at(0, .02, -.28)
    swirl = Shape(lambda p: (np.abs((np.arctan2(p[:, 1] - .02, p[:, 2] + .28) + 5.6 * np.hypot(p[:, 1] - .02, p[:, 2] + .28)) % (2 * np.pi) - np.pi) - np.pi * .62) * .17)
    t.add(shell, '#F4518F', 620).paint(swirl, '#FFC3D9', .16)
    for side in -1, 1:
        t.add(rod((side * .12, .1, 1.25), (side * .24, .52, 1.38), .06), '#C5E04A', 40)
        t.egg((side * .25, .58, 1.4), .15, WHITE)
        t.egg((side * .26, .59, 1.52), (.08, .09, .04), DARK)
    t.smile(foot, -.12, .24, .07, .025)
    t.cheeks(foot, .19, -.06, .06)


@kind('turtle', GREEN, 'creature', wide=2.95, lean=32, yaw=-25)
def animal_10(t):
    shell = ball(.98, .72, 1.05).at(0, -.15, -.12).keep(half_space(0, -1, 0).at(0, -.3, 0), .1)
    hexes = [(0, .6, -.12)] + [(np.cos(a) * .72, .24, np.sin(a) * .78 - .12) for a in np.radians(np.arange(6) * 60 + 30)]
    t.add(shell, '#1F9E5A', 620).paint(spots(hexes, [.34] + [.27] * 6), '#7FDC5B', .17)
    t.add(ring(.95, .12, .9).scale(1, 1, 1.07).at(0, -.32, -.12), '#FFD166', 300)
    head = ball(.42, .42, .42).at(0, .06, 1.22)
    t.add(head.join(rod((0, -.25, .7), (0, 0, 1.1), .22), .1), '#A6E05A', 330)
    t.eyes(head, .19, .14, .08, 1.3)
    t.smile(head, -.04, .22, .05, .022)
    for z in .6, -.8:
        t.pair(ball(.24, .17, .32).turn(0, 35 if z > 0 else 140, 0).at(.82, -.5, z), '#A6E05A', 90)
    t.add(rod((0, -.42, -1.0), (0, -.42, -1.35), .12, .03), '#A6E05A', 40)


@kind('cow', WHITE, 'creature', wide=2.9, lean=12)
def animal_11(t):
    head = ball(.68, .62, .6).at(0, .4, .25)
    body = ball(.78, .72, .85).at(0, -.5, -.2)
    cow = head.join(body, .14)
    hide = t.add(cow, WHITE, 900)
    hide.paint(spots([(.5, .72, .35), (-.75, -.3, .2), (.55, -.3, -.75), (-.3, .1, -.85), (.7, -.85, .35), (-.55, -.85, -.6)], [.36, .36, .42, .33, .27, .3]), '#8A4B2A', .18)
    t.add(ball(.5, .3, .3).at(0, .14, .72), '#FF9DBF', 170)
    for side in -1, 1:
        t.egg((side * .18, .2, 1.0), (.055, .075, .03), '#B5436F')
        t.add(ball(.3, .15, .1).turn(0, 0, side * -14).at(side * .82, .5, .12), '#8A4B2A' if side < 0 else WHITE, 80)
        t.add(tube([(side * .3, .85, .15), (side * .46, 1.05, .15), (side * .42, 1.28, .18)], [.13, .11, .04], 4), '#FFD98A', 70)
    t.eyes(head, .28, .56, .09, 1.35)
    for z in .25, -.62:
        t.pair(rod((.42, -.9, z), (.44, -1.14, z), .2), '#8A4B2A', 70)


@kind('hedgehog', BROWN, 'spikes', wide=2.85, lean=12, yaw=-20)
def animal_12(t):
    face = ball(.66, .58, .6).at(0, -.25, .48).join(rod((0, -.25, .9), (0, -.2, 1.2), .2, .12), .22)
    t.add(face, '#FFE0B3', 420)
    t.add(ball(.88, .82, .82).at(0, 0, -.2), '#8A5530', 330)
    count = 74
    for i in range(count):
        y = 1 - 2 * (i + .5) / count
        a = i * 2.39996
        d = np.array([np.sqrt(1 - y * y) * np.cos(a), y, np.sqrt(1 - y * y) * np.sin(a)])
        if d[2] < .42 + .5 * d[1] and y > -.75:
            base = d * (.84, .78, .78) + (0, 0, -.2)
            t.spike(base, d + (0, .12, -.2), .2, .42, '#A8683A', '#F7CF9B', 5)
    t.egg((0, -.17, 1.3), .12, DARK)
    t.eyes(face, .27, .0, .085, 1.3)
    t.cheeks(face, .42, -.24, .1)
    t.pair(ball(.17, .1, .22).at(.32, -.82, .5), '#F2B980', 60)
