"""Draws the white signs of buttons, which the game colours. Writes to content/uiatlas/common.

    /usr/bin/python3 glyphs.py [FOLDER]

Each is drawn in a square from -1 to 1, y down, with rounded bars and shapes.
"""
import os, sys
import numpy as np
from math import pi, sin, cos, radians
from PIL import Image, ImageDraw
from scipy import ndimage
from picture import save

SIZE, FINE = 96, 12                 # final size, and the factor for drawing
N = SIZE * FINE
SIGNS = {}


class Sheet:
    def __init__(self):
        self.ink = np.zeros((N, N), bool)

    def mask(self, draw, r):
        picture = Image.new('1', (N, N))
        draw(ImageDraw.Draw(picture), lambda points: [((x + 1) * N / 2, (y + 1) * N / 2) for x, y in points])
        mask = np.array(picture)
        return ndimage.distance_transform_edt(~mask) <= r * N / 2 if r else mask

    def add(self, mask, cut):
        self.ink = self.ink & ~mask if cut else self.ink | mask
        return self

    def bar(self, *points, r=.13, cut=False):
        return self.add(self.mask(lambda d, at: d.line(at(points), fill=1, width=2), r), cut)

    def patch(self, *points, r=.1, cut=False):
        return self.add(self.mask(lambda d, at: d.polygon(at(points), fill=1), r), cut)

    def dot(self, x, y, r, cut=False):
        return self.bar((x, y), (x + .001, y), r=r, cut=cut)

    def picture(self):
        alpha = self.ink.reshape(SIZE, FINE, SIZE, FINE).mean((1, 3))
        return np.dstack([np.full((SIZE, SIZE, 3), 255, np.uint8), np.round(alpha * 255).astype(np.uint8)])


def sign(draw):
    SIGNS[draw.__name__] = draw
    return draw

def curve(r, a, b, cx=0, cy=0, n=40):
    return [(cx + r * cos(radians(a + (b - a) * i / n)), cy + r * sin(radians(a + (b - a) * i / n))) for i in range(n + 1)]


@sign
def expand(s):
    for x in (-1, 1):
        for y in (-1, 1): s.bar((x * .68, y * .22), (x * .68, y * .62), (x * .28, y * .62), r=.13)
@sign
def sliders(s):
    for y, x in ((-.54, .3), (0, -.34), (.54, .14)):
        s.bar((-.74, y), (.74, y), r=.09).dot(x, y, .29, cut=True).dot(x, y, .2)

@sign
def cross(s): s.bar((-.58, -.58), (.58, .58), r=.2).bar((-.58, .58), (.58, -.58), r=.2)
@sign
def check(s): s.bar((-.66, .06), (-.2, .5), (.66, -.48), r=.2)
@sign
def plus(s): s.bar((-.7, 0), (.7, 0), r=.2).bar((0, -.7), (0, .7), r=.2)
@sign
def minus(s): s.bar((-.7, 0), (.7, 0), r=.2)
@sign
def pause(s): s.bar((-.36, -.6), (-.36, .6), r=.2).bar((.36, -.6), (.36, .6), r=.2)
@sign
def play(s): s.patch((-.4, -.6), (.62, 0), (-.4, .6), r=.2)
@sign
def arrow_left(s): s.bar((.3, -.66), (-.36, 0), (.3, .66), r=.2)
@sign
def arrow_right(s): s.bar((-.3, -.66), (.36, 0), (-.3, .66), r=.2)
@sign
def arrow_up(s): s.bar((-.66, .3), (0, -.36), (.66, .3), r=.2)
@sign
def arrow_down(s): s.bar((-.66, -.3), (0, .36), (.66, -.3), r=.2)

def speaker(s, x=0.): s.patch((-.74 + x, -.22), (-.46 + x, -.22), (-.06 + x, -.58), (-.06 + x, .58), (-.46 + x, .22), (-.74 + x, .22), r=.12)
@sign
def sound_on(s): speaker(s); s.bar(*curve(.34, -52, 52, .1), r=.09).bar(*curve(.7, -52, 52, .1), r=.09)
@sign
def sound_off(s): speaker(s); s.bar((.32, -.28), (.82, .28), r=.1).bar((.32, .28), (.82, -.28), r=.1)
@sign
def music(s):
    s.dot(-.46, .56, .28).dot(.5, .4, .28).bar((-.27, .5), (-.27, -.6), r=.09).bar((.69, .36), (.69, -.76), r=.09)
    s.patch((-.27, -.58), (.69, -.76), (.69, -.5), (-.27, -.32), r=.09)

def struck(s): s.bar((-.78, -.78), (.78, .78), r=.22, cut=True).bar((-.78, -.78), (.78, .78), r=.1)
@sign
def music_off(s): music(s); struck(s)
@sign
def vibrate(s):
    s.patch((-.26, -.66), (.26, -.66), (.26, .66), (-.26, .66), r=.14).patch((-.18, -.46), (.18, -.46), (.18, .38), (-.18, .38), r=.05, cut=True)
    s.dot(0, .61, .07, cut=True)
    for k in (-1, 1): s.bar((k * .6, -.34), (k * .6, .34), r=.07).bar((k * .84, -.16), (k * .84, .16), r=.07)
@sign
def vibrate_off(s): vibrate(s); struck(s)

@sign
def home(s):
    s.bar((-.78, .02), (0, -.66), (.78, .02), r=.14).patch((-.5, -.02), (0, -.44), (.5, -.02), (.5, .64), (-.5, .64), r=.12)
    s.patch((-.12, .28), (.12, .28), (.12, .9), (-.12, .9), r=.05, cut=True)
@sign
def restart(s):
    s.bar(*curve(.58, -20, 262, 0, .06), r=.14).patch((-.08, -.86), (.36, -.53), (-.08, -.2), r=.09)
@sign
def info(s): s.bar((0, -.08), (0, .62), r=.2).dot(0, -.66, .22)
@sign
def question(s): s.bar(*curve(.38, -180, 35, 0, -.4), (.04, .16), r=.17).dot(0, .66, .2)
@sign
def exclaim(s): s.bar((0, -.66), (0, .14), r=.2).dot(0, .66, .22)
@sign
def infinite(s):
    t = np.linspace(0, 2 * pi, 100)
    s.bar(*zip(.76 * np.cos(t) / (1 + np.sin(t) ** 2), .98 * np.sin(t) * np.cos(t) / (1 + np.sin(t) ** 2)), r=.15)
@sign
def search(s): s.bar(*curve(.46, 0, 360, -.16, -.16), r=.14).bar((.3, .3), (.7, .7), r=.18)
@sign
def chat(s):
    s.patch((-.62, -.5), (.62, -.5), (.62, .22), (-.1, .22), (-.42, .6), (-.42, .22), (-.62, .22), r=.2)
    for x in (-.4, 0, .4): s.dot(x, -.14, .11, cut=True)
@sign
def people(s):
    s.dot(.44, -.3, .26).patch((.2, .5), (.76, .5), (.66, .2), (.3, .16), r=.14)
    s.dot(-.2, -.36, .42, cut=True).patch((-.72, .62), (.34, .62), (.2, .2), (-.58, .2), r=.24, cut=True)
    s.dot(-.2, -.36, .32).patch((-.72, .62), (.32, .62), (.16, .24), (-.56, .24), r=.14)
@sign
def mail(s):
    s.patch((-.7, -.46), (.7, -.46), (.7, .46), (-.7, .46), r=.16).bar((-.8, -.44), (0, .12), (.8, -.44), r=.07, cut=True)
@sign
def share(s):
    s.bar((.46, -.54), (-.5, 0), (.46, .54), r=.09)
    for x, y in ((.46, -.54), (-.5, 0), (.46, .54)): s.dot(x, y, .27)
@sign
def globe(s):
    s.dot(0, 0, .86).dot(0, 0, .7, cut=True)
    s.bar((-.78, 0), (.78, 0), r=.075).bar((0, -.78), (0, .78), r=.075)
    t = np.linspace(0, 2 * pi, 80)
    s.bar(*zip(.4 * np.cos(t), .78 * np.sin(t)), r=.075)
@sign
def pencil(s):
    s.patch((-.56, .28), (.34, -.62), (.62, -.34), (-.28, .56), r=.09).patch((-.76, .76), (-.66, .44), (-.44, .66), r=.06)
    s.bar((.06, -.6), (.6, -.06), r=.05, cut=True)
@sign
def lock(s):
    s.patch((-.5, 0), (.5, 0), (.5, .64), (-.5, .64), r=.16).bar((-.36, -.1), (-.36, -.36), *curve(.36, 180, 360, 0, -.36), (.36, -.1), r=.11)
    s.dot(0, .24, .13, cut=True).bar((0, .24), (0, .46), r=.07, cut=True)
@sign
def timer(s): s.dot(0, .08, .76).bar((0, .1), (0, -.3), r=.09, cut=True).bar((0, .1), (.24, .1), r=.09, cut=True).bar((-.2, -.88), (.2, -.88), r=.09)
@sign
def tail(s): s.patch((-.66, -.9), (.66, -.9), (0, .52), r=.12)


def circles(size=304):
    """The track of progress rings (shown at half its size) and the arc that rotates while the game loads."""
    x, y = np.meshgrid(*[(np.arange(size) + .5) / size * 2 - 1] * 2)
    r, turn = np.hypot(x, y), (np.arctan2(x, -y) / (2 * pi)) % 1                    # clockwise from the top
    cover = lambda d: np.clip(d * size / 2 + .5, 0, 1)
    band = lambda middle, half: cover(half - np.abs(r - middle))
    yield 'progress_ring', band(1 - 14 / 152, 14 / 152)
    head = cover(.13 - np.hypot(x, y + .85))
    yield 'spinner', np.maximum(band(.85, .13) * turn ** 1.3, head)


folder = sys.argv[1] if len(sys.argv) > 1 else os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../content/uiatlas/common')
for name, draw in SIGNS.items():
    sheet = Sheet()
    draw(sheet)
    save(sheet.picture(), f'{folder}/{name}.png')
    if name == 'plus':
        save(sheet.picture(), f'{folder}/../main/{name}.png')
for name, alpha in circles():
    save(np.dstack([np.full(alpha.shape + (3,), 255, np.uint8), np.round(alpha * 255).astype(np.uint8)]), f'{folder}/{name}.png')
