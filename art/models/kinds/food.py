from catalogue import kind
from shapes import *
from toy import *


@kind('apple', RED, 'sphere', wide=2.75)
def food_1(t):
    body = lathe([(0, -.72), (.3, -.8), (.66, -.66), (.93, -.1), (.95, .32), (.7, .7), (.36, .74), (.12, .6), (0, .5)], .04, 4)
    t.add(body, RED, 620).wash(lambda p: (p[:, 1] - .35) * .7, '#FF7A2E')
    t.add(tube([(0, .45, 0), (.02, .8, 0), (.12, 1.08, 0)], [.07, .06, .085]), WOOD, 70)
    t.add(slab(curve([(0, 0), (.3, .2), (.72, .1), (.35, -.17)], 5, True), .13, .05).turn(-35, -15, 20).at(.08, .85, .05), LEAF, 110)


@kind('doughnut', PINK, 'ring', wide=2.95, lean=55)
def food_8(t):
    t.add(ring(.68, .36, .86), DOUGH, 420)
    icing = ring(.68, .4, .86).at(0, .02, 0)
    drip = Shape(lambda p: -.02 + .075 * np.sin(7 * np.arctan2(p[:, 2], p[:, 0])) - p[:, 1])
    t.add(icing.keep(drip, .14), PINK, 700)
    chance = np.random.default_rng(3)
    for i in range(16):
        a, r = i * 2 * np.pi / 16 + chance.uniform(-.1, .1), .68 + (.17, -.14)[i % 2]
        y = .02 + .86 * np.sqrt(.4 ** 2 - (r - .68) ** 2)
        t.add(rod((-.07, 0, 0), (.07, 0, 0), .04).turn(0, chance.uniform(0, 180), 0).at(r * np.cos(a), y, r * np.sin(a)),
              (WHITE, YELLOW, SKY, RED)[i % 4], 20)


@kind('pear', LIME, 'bottle', wide=3)
def food_9(t):
    body = lathe([(0, -1.02), (.35, -1.06), (.78, -.8), (.88, -.38), (.68, .1), (.46, .5), (.4, .8), (.22, 1), (0, 1.02)], .03, 4)
    t.add(body, LIME, 560).wash(lambda p: (-p[:, 1] - .1) * .35, YELLOW)
    t.add(tube([(0, .95, 0), (0, 1.2, 0), (-.1, 1.4, 0)], [.06, .055, .08]), WOOD, 60)
    t.add(slab(curve([(0, 0), (.26, .17), (.62, .08), (.3, -.15)], 5, True), .13, .05).turn(-30, -10, 15).at(.02, 1.12, .03), LEAF, 110)
