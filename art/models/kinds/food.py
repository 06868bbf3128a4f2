from catalogue import kind
from shapes import *
from toy import *


@kind('apple', RED, 'sphere', wide=2.75)
def food_1(t):
    body = lathe([(0, -.72), (.3, -.8), (.66, -.66), (.93, -.1), (.95, .32), (.7, .7), (.36, .74), (.12, .6), (0, .5)], .04, 4)
    t.add(body, RED, 820).wash(lambda p: (p[:, 1] - .35) * .6, '#FF7A2E')
    t.add(tube([(0, .45, 0), (.02, .8, 0), (.12, 1.08, 0)], [.07, .06, .085]), WOOD, 70)
    t.add(leaf().turn(-35, -15, 20).at(.08, .85, .05), LEAF, 110)


@kind('banana', YELLOW, 'arc', wide=3.05, lean=10)
def food_2(t):
    a = np.radians(np.linspace(195, 350, 7))
    path = np.stack([1.15 * np.cos(a), 1.15 * np.sin(a) + .5, 0 * a], -1)
    path[-1] += (.05, .12, 0)
    body = tube(path, [.13, .28, .36, .38, .35, .24, .1], 5)
    skin_ = t.add(body, YELLOW, 700)
    skin_.paint(ball(.26).at(*path[0]), '#7A4A22').paint(ball(.27).at(*(path[-1] + (0, .06, 0))), '#7A4A22')
    skin_.wash(lambda p: np.where(length(p - path[-1]) > .3, .75 - length(p - path[-1]) * .9, 0), LIME)


@kind('strawberry', RED, 'cone', wide=2.75)
def food_3(t):
    body = lathe([(0, -1.05), (.22, -.98), (.62, -.45), (.88, .12), (.8, .52), (.42, .68), (0, .66)], .05, 4)
    t.add(body, '#FF3B4A', 640)
    for row, (y, count) in enumerate([(-.62, 4), (-.2, 7), (.2, 8)]):
        for i in range(count):
            a = 2 * np.pi * (i + row / 2) / count + .3
            t.stud(body, outside(body, (np.cos(a), 0, np.sin(a)), (0, y, 0)), CREAM, .075, .04, 0, 1.5)
    cap = slab(star(6, .82, .34), .16, .07).warp(lambda p: p + np.stack([0 * p[:, 0], 0 * p[:, 0], .38 * (p[:, 0] ** 2 + p[:, 1] ** 2)], -1))
    t.add(cap.turn(-90, 0, 0).at(0, .82, 0), LEAF, 330)
    t.add(tube([(0, .7, 0), (.03, .95, 0), (.14, 1.12, 0)], [.09, .07, .08]), LEAF, 60)


@kind('watermelon', RED, 'wedge', wide=3.05, lean=5)
def food_4(t):
    half = np.concatenate([circle(1.3, 40)[20:], [(1.3, 0)]])
    piece = slab(half, .74, .09).cut(ball(.27, .27, 2).at(.8, .02, 0).join(ball(.27, .27, 2).at(.42, .04, 0), .02), .05).at(0, .55, 0)
    rim = Shape(lambda p: 1.0 - np.hypot(p[:, 0], p[:, 1] - .55))
    slice_ = t.add(piece, '#FF4655', 800)
    slice_.paint(rim, '#E9F7B0', .34).paint(rim.grow(-.1), '#2F9E4C', .34)
    for x, y in (-.72, .22), (-.3, .28), (-.52, -.1), (0, -.02), (.2, -.36), (-.14, -.3):
        for side in 1, -1:
            t.egg((x, y, side * .36), (.055, .09, .04), DARK, level=0)


@kind('carrot', ORANGE, 'cone', wide=3.05)
def food_5(t):
    body = lathe([(0, -1.25), (.14, -1.2), (.42, -.6), (.64, .05), (.64, .42), (.38, .62), (0, .6)], .05, 4)
    body = body.join(ring(.64, .05).at(0, .12, 0), .1)
    root = t.add(body, ORANGE, 460)
    for y, a in (.3, 90), (-.05, 200), (-.02, 20), (-.35, 110), (-.6, 250), (.2, 300), (-.75, 60):
        direction = np.array([np.cos(np.radians(a)), 0, np.sin(np.radians(a))])
        at, side = outside(body, direction, (0, y, 0)), np.cross(direction, (0, 1, 0))
        t.add(tube([outside(body, direction + side * s, (0, y, 0)) for s in (-.5, 0, .5)], .03, 2), '#E05E0A', 36)
    for x, z, high in (0, .05, 1.25), (.28, -.02, 1.08), (-.3, .02, 1.1), (.05, -.3, 1.05), (0, .3, 1.02):
        t.add(tube([(x * .2, .5, z * .2), (x * .7, .85, z * .7), (x * 1.5, high, z * 1.5)], [.1, .17, .19]), LEAF, 90)


@kind('cheese', YELLOW, 'wedge', wide=2.95, lean=30)
def food_6(t):
    wedge = slab([(-1.25, -.55), (1.0, -.8), (1.1, .15), (1.0, .75)], 1.0, .1).turn(-90, 0, 0)
    holes = spots([(.15, .1, .78), (-.5, -.25, .72), (.75, -.3, .88), (.2, .55, .1), (-.55, .55, .05), (.7, .5, -.35),
                   (1.2, .1, .1), (0, .1, -.7), (.6, -.25, -.85), (.1, -.55, 0)], [.27, .17, .16, .24, .14, .17, .25, .2, .16, .25])
    t.add(wedge.cut(holes, .03), '#FFCB2B', 1100, 80).paint(holes.grow(.012), '#F28C0C', .2).face('#FFCB2B', wedge).face('#F28C0C', Shape(lambda p: -holes(p))).plain()


@kind('burger', DOUGH, 'cap', wide=2.9, lean=20)
def food_7(t):
    t.add(lathe([(0, -.78), (.78, -.78), (.9, -.62), (.9, -.45), (0, -.45)], .06), DOUGH, 330)
    t.add(disc(1.0, .3, .13).at(0, -.27, 0), '#84452A', 330)
    t.add(slab([(-.86, -.86), (.86, -.86), (.86, .86), (-.86, .86)], .1, .05).warp(
        lambda p: p + np.stack([0 * p[:, 0], 0 * p[:, 0], .14 * np.clip(np.hypot(p[:, 0], p[:, 1]) - .8, 0, 1)], -1)).turn(-90, 45, 0).at(0, -.07, 0), YELLOW, 300)
    wave = lathe([(0, -.05), (1.02, -.05), (1.02, .05), (0, .05)], .03).warp(
        lambda p: p - np.stack([0 * p[:, 0], .07 * np.sin(9 * np.arctan2(p[:, 2], p[:, 0])) * np.clip(np.hypot(p[:, 0], p[:, 2]) - .4, 0, 1), 0 * p[:, 0]], -1) * 1.4)
    t.add(wave.at(0, .06, 0), '#7ED321', 620)
    top = lathe([(0, .16), (.86, .16), (.96, .3), (.86, .62), (.5, .88), (0, .97)], .05, 4)
    t.add(top, DOUGH, 560).wash(lambda p: (p[:, 1] - .3) * .8, '#D9822F')
    for a, up in [(i * 137.5, 35 + 50 * (i / 13) ** .8) for i in range(14)]:
        d = np.array([np.cos(np.radians(a)) * np.cos(np.radians(up)), np.sin(np.radians(up)), np.sin(np.radians(a)) * np.cos(np.radians(up))])
        t.stud(top, outside(top, d, (0, .2, 0)), CREAM, .05, .035, 0, 1.6)


@kind('doughnut', PINK, 'ring', wide=2.95, lean=55)
def food_8(t):
    t.add(ring(.68, .36, .86), DOUGH, 420).paint(beyond(0, -1, 0, .13), PINK)  # half of them lie face down
    icing = ring(.68, .4, .86).at(0, .02, 0)
    drip = Shape(lambda p: -.02 + .085 * np.sin(7 * np.arctan2(p[:, 2], p[:, 0])) - p[:, 1])
    t.add(icing.keep(drip, .14), PINK, 850)
    chance = np.random.default_rng(3)
    for i in range(18):
        a, r = i * 2 * np.pi / 18 + chance.uniform(-.1, .1), .68 + (.19, -.15, .03)[i % 3]
        y = .02 + .86 * np.sqrt(.4 ** 2 - (r - .68) ** 2)
        turn = chance.uniform(0, np.pi)
        t.egg((r * np.cos(a), y, r * np.sin(a)), (.045, .045, .12), (WHITE, YELLOW, SKY, RED)[i % 4], (np.cos(turn), 0, np.sin(turn)), 0)


@kind('pear', LIME, 'bottle', wide=3)
def food_9(t):
    body = lathe([(0, -1.02), (.35, -1.06), (.78, -.8), (.88, -.38), (.68, .1), (.46, .5), (.4, .8), (.22, 1), (0, 1.02)], .03, 4)
    t.add(body, LIME, 780).wash(lambda p: (-p[:, 1] - .1) * .35, YELLOW)
    t.add(tube([(0, .95, 0), (0, 1.2, 0), (-.1, 1.4, 0)], [.06, .055, .08]), WOOD, 60)
    t.add(leaf(.9).turn(-30, -10, 15).at(.02, 1.12, .03), LEAF, 110)


@kind('ice cream', PINK, 'cone', wide=3.05)
def food_10(t):
    cone = lathe([(0, -1.35), (.1, -1.35), (.68, -.12), (.68, 0), (0, 0)], .06)
    t.add(cone, '#E8A852', 260)
    for lean in -1, 1:
        for i in range(5):
            a = 2 * np.pi * i / 5 + .3 * lean
            way = [outside(cone, (np.cos(a + lean * s * .5), 0, np.sin(a + lean * s * .5)), (0, -.1 - .38 * s, 0)) for s in np.linspace(-.1, 3, 7)]
            t.add(tube(way, .06, 1), '#C77B35', 90)
    scoop = ball(.88).at(0, .45, 0).join(ring(.76, .17).warp(lambda p: p + np.stack([0 * p[:, 0], .06 * np.sin(8 * np.arctan2(p[:, 2], p[:, 0])), 0 * p[:, 0]], -1)).at(0, .04, 0), .12)
    t.add(scoop, PINK, 700)
    sauce = ball(.94).at(0, .45, 0).keep(Shape(lambda p: .82 + .18 * np.sin(5 * np.arctan2(p[:, 2], p[:, 0])) - p[:, 1]), .1)
    t.add(sauce, '#7B3F22', 400)
    t.egg((0, 1.46, 0), .22, RED, level=2)


@kind('cupcake', SEA, 'cap', wide=2.8, lean=20)
def food_11(t):
    cup = lathe([(0, -1), (.56, -1), (.82, -.08), (0, -.08)], .05).warp(
        lambda p: p * (1 + .05 * np.cos(14 * np.arctan2(p[:, 2], p[:, 0])))[:, None] * (1, 0, 1) + p * (0, 1, 0))
    t.add(cup, SEA, 700, 80)
    swirl = lathe([(0, -.2), (.86, -.12), (.98, .08), (.8, .28), (.7, .3), (.76, .46), (.56, .64), (.46, .66), (.48, .8), (.2, 1.02), (0, 1.1)], .02, 3)
    t.add(swirl, CREAM, 800)
    for i in range(16):
        a = i * 2 * np.pi / 8 + .4 * (i % 3)
        at = outside(swirl, (np.cos(a), .25, np.sin(a)), (0, (-.05, .3)[i // 8] + .1 * (i % 2), 0))
        t.egg(at, (.045, .045, .1), (PINK, BLUE, ORANGE, RED)[i % 4], (np.sin(a), .6, -np.cos(a)), 0)
    t.egg((0, 1.2, 0), .2, RED, level=2)


@kind('fried egg', WHITE, 'flat', wide=3.05, lean=-10)
def food_12(t):
    blob = curve([(1.1, .1), (.85, .75), (.2, .82), (-.45, 1.08), (-1.05, .55), (-1.0, -.25), (-.72, -.85), (0, -.82), (.6, -1.02), (1.0, -.55)], 5, True)
    t.add(slab(blob, .5, .2), WHITE, 620).wash(lambda p: (length(p[:, :2]) - .95) * .9, '#F4E3C8')
    for side in 1, -1:
        t.add(ball(.52, .52, .4).at(-.05, 0, side * .2), '#FFB310', 320)
        t.egg((-.22, .2, side * .54), (.11, .07, .02), '#FFF3C4', (-.35, .4, side), 0)


@kind('pizza', YELLOW, 'wedge', wide=3.0, lean=-5)
def food_13(t):
    t.add(slab([(-.98, .7), (0, -1.35), (.98, .7), (.5, .86), (0, .9), (-.5, .86)], .36, .12), '#E8A04C', 260)
    cheese = slab([(-.86, .62), (0, -1.2), (.86, .62)], .44, .08)
    t.add(cheese, '#FFD447', 260)
    t.add(tube([(-1.02, .74, 0), (-.5, .95, 0), (0, 1.0, 0), (.5, .95, 0), (1.02, .74, 0)], [.2, .24, .24, .24, .2], 4), '#DE9440', 360)
    for x, y, r in (-.36, .34, .25), (.36, .22, .26), (-.02, -.42, .23):
        t.add(disc(r, .6, .07).turn(90, 0, 0).at(x, y, 0), '#E5372B', 190)
    for x, y, a in (.02, .5, 20), (.2, -.18, 100), (-.24, -.12, 200):
        t.add(leaf(.36).turn(0, 0, a).at(x, y, .24), GREEN, 50)
        t.add(leaf(.36).turn(0, 0, a).at(x, y, -.24), GREEN, 50)


@kind('croissant', DOUGH, 'arc', wide=3.0, lean=10)
def food_14(t):
    parts = []
    for i, (a, r) in enumerate(zip(np.radians([168, 142, 116, 90, 64, 38, 12]), (.2, .33, .45, .52, .45, .33, .2))):
        parts.append(ball(.3 if i in (0, 6) else .27, r, r).turn(0, 0, np.degrees(a) - 90).at(1.05 * np.cos(a), 1.05 * np.sin(a) - .6, 0))
    t.add(either(*parts, soft=.06), '#E9A04A', 1300, 90).wash(lambda p: .55 - 3 * np.abs(np.sin((np.arctan2(p[:, 1] + .6, p[:, 0]) * 180 / np.pi - 90) / 26 * np.pi)) * .25, '#B5651E')


@kind('lollipop', BLUE, 'disc', wide=3.05, lean=0)
def food_15(t):
    sweet = slab(circle(1.06, 32), .84, .34).at(0, .55, 0)
    swirl = Shape(lambda p: np.hypot(p[:, 0], p[:, 1] - .55) * (np.abs((np.arctan2(p[:, 1] - .55, p[:, 0]) + np.hypot(p[:, 0], p[:, 1] - .55) * 2.8) % (2 * np.pi / 3) - np.pi / 3) - np.pi / 6))
    t.add(sweet, BLUE, 420).paint(swirl, WHITE, .22)
    t.add(rod((0, -1.4, 0), (0, 0, 0), .14), WHITE, 80)
    for side in -1, 1:
        t.add(slab(curve([(0, 0), (.42, .24), (.4, -.2)], 5, True), .16, .06).turn(0, 0, 180 * (side < 0)).at(0, -.68, .16), RED, 90)
    t.egg((0, -.68, .18), .13, '#C01F2B')


@kind('pineapple', YELLOW, 'spikes', wide=3.05)
def food_16(t):
    def bumps(p):
        a = np.arctan2(p[:, 2], p[:, 0])
        return ball(.74, .95, .74)(p) - .07 * np.abs(np.cos(a * 4 + p[:, 1] * 4.2) * np.cos(a * 4 - p[:, 1] * 4.2)) ** .7
    t.add(Shape(bumps).at(0, -.5, 0), '#FFC21F', 1500, 80).wash(lambda p: .75 - (np.hypot(p[:, 0], p[:, 2]) / np.sqrt(np.clip(1 - ((p[:, 1] + .5) / .95) ** 2, .05, 1)) - .74) * 16, '#E07B12')
    for count, reach, high, low in (5, .62, .95, .3), (4, .36, 1.3, .3):
        for i in range(count):
            a = 2 * np.pi * (i + reach) / count
            x, z = np.cos(a), np.sin(a)
            t.add(tube([(x * .1, low, z * .1), (x * reach * .6, high * .75, z * reach * .6), (x * reach, high, z * reach)], [.16, .15, .04], 3), GREEN if count == 5 else LEAF, 60)


@kind('avocado', GREEN, 'bottle', wide=3.0, lean=0)
def food_17(t):
    outline = curve([(0, 1.2), (.36, 1.02), (.5, .5), (.82, -.1), (.85, -.6), (.5, -1.08), (0, -1.2), (-.5, -1.08), (-.85, -.6), (-.82, -.1), (-.5, .5), (-.36, 1.02)], 3, True)
    body = lathe([(0, -1.2), (.5, -1.08), (.85, -.6), (.82, -.1), (.5, .5), (.36, 1.02), (0, 1.2)], .02, 4).keep(half_space(0, 0, 1).at(0, 0, .2), .1)
    t.add(body, '#2F7D3B', 620)
    flesh = t.add(slab(curve(outline * (.84, .87), 2, True), .3, .08).at(0, 0, .11), '#DDEB6E', 460).plain()
    flesh.wash(lambda p: (flat_distance(p[:, :2], outline) + .34) * 2.5, '#A8D04A')
    t.egg((0, -.48, .2), (.42, .42, .36), '#95562A', level=2)


@kind('cherries', RED, 'arms', wide=2.9, lean=5)
def food_18(t):
    for x, y in (-.62, -.55), (.6, -.72):
        fruit = lathe([(0, -.54), (.34, -.46), (.56, 0), (.42, .4), (.14, .42), (0, .36)], .02, 4).at(x, y, 0)
        t.add(fruit, '#E01F3D', 400)
        t.add(tube([(x, y + .3, 0), (x * .75, .35, 0), (.12, 1.1, 0)], .055, 4), GREEN, 90)
    t.egg((.12, 1.12, 0), .12, WOOD)
    t.add(leaf(1.2).turn(0, -10, -20).at(.1, 1.08, 0), LEAF, 130)
