"""Draws the pictures for particles and screen effects.

    /usr/bin/python3 effects.py [CONTENT FOLDER]

Most are white, so that effects can colour them. Small ones go to the atlas effect, large ones to textures.
"""
import os, sys
import numpy as np
from math import pi
from PIL import Image, ImageDraw
from scipy import ndimage
from picture import save

content = sys.argv[1] if len(sys.argv) > 1 else os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../content')
smooth = lambda a, b, x: (lambda t: t * t * (3 - 2 * t))(np.clip((x - a) / (b - a), 0, 1))


def grid(w, h=None):
    """x and y of every pixel's centre, from -1 to 1 across the width."""
    h = h or w
    x, y = np.meshgrid((np.arange(w) + .5) / w * 2 - 1, ((np.arange(h) + .5) / h * 2 - 1) * h / w)
    return x, y

def put(name, alpha, light=None, color=(255, 255, 255), atlas=True):
    """light: brightness of the colour, from 0 to 1."""
    rgb = np.ones(alpha.shape + (3,)) * np.asarray(color, float)
    if light is not None:
        rgb = rgb * light[..., None]
    pixels = np.dstack([np.clip(rgb, 0, 255), np.clip(alpha, 0, 1) * 255]).round().astype(np.uint8)
    save(pixels, f'{content}/uiatlas/effect/{name}.png' if atlas else f'{content}/textures/{name}.png')

def shape(size, points, r, fine=8):
    """Distance to the edge of a polygon with round corners, positive inside. Points are from -1 to 1, the result in the same unit."""
    n = size * fine
    picture = Image.new('1', (n, n))
    ImageDraw.Draw(picture).polygon([((x + 1) * n / 2, (y + 1) * n / 2) for x, y in points], fill=1)
    mask = np.array(picture)
    d = np.where(mask, ndimage.distance_transform_edt(mask), -ndimage.distance_transform_edt(~mask)) * 2 / n + r
    return d.reshape(size, fine, size, fine).mean((1, 3))

def edge(d, size):
    return np.clip(d * size / 2 + .5, 0, 1)

def moulded(name, size, points, r, bulge=.3, low=.72):
    """A flat toy piece with a lit upper left and a shaded lower right."""
    d = shape(size, points, r)
    height = np.sqrt(1 - (1 - np.clip(d / bulge, 0, 1)) ** 2) * bulge
    gy, gx = np.gradient(ndimage.gaussian_filter(height, size / 90), 2 / size)
    light = np.clip(.99 + .2 * (gx * .6 + gy * .8), low, 1)
    put(name, edge(d, size), light)


def glows():
    x, y = grid(128)
    r = np.hypot(x, y)
    put('glow', np.clip(1 - r, 0, 1) ** 2 * (1 + .6 * np.clip(1 - r, 0, 1)) / 1.6)
    put('dot', smooth(.94, .55, r))
    put('ring', np.exp(-((r - .78) / .075) ** 2) * .95 + .35 * smooth(.2, .78, r) * smooth(.84, .78, r))
    put('shadow', smooth(.98, .1, r) * .9, color=(24, 12, 70))
    x, y = grid(256, 8)
    put('sides', smooth(1, .92, np.abs(x)))
    x, y = grid(256)
    r = np.hypot(x, y)
    put('wave', np.exp(-((r - .86) / .03) ** 2) + .4 * smooth(.45, .86, r) * smooth(.9, .86, r))

def sparks():
    x, y = grid(128)
    r = np.hypot(x, y)
    beam = lambda u, v, long, wide: np.exp(-np.abs(v) / (wide * np.clip(1 - np.abs(u) / long, 1e-3, 1) ** 1.4)) * smooth(long, .15, np.abs(u))
    core = np.exp(-(r / .13) ** 2)
    put('spark', core + beam(x, y, .98, .05) + beam(y, x, .98, .05) + .28 * np.clip(1 - r / .7, 0, 1) ** 2)
    u, v = (x + y) / 2 ** .5, (x - y) / 2 ** .5
    put('glint', core + beam(x, y, .98, .035) + beam(y, x, .98, .035) + .6 * (beam(u, v, .6, .035) + beam(v, u, .6, .035)) + .3 * np.clip(1 - r / .8, 0, 1) ** 2)
    x, y = grid(64, 128)
    put('streak', np.exp(-(x / .3) ** 2 * 2) * smooth(-1.95, .9, y) * smooth(1.98, 1.35, y))

def stars():
    point = lambda outer, inner, n: [((inner if i % 2 else outer) * np.sin(pi * i / n), -(inner if i % 2 else outer) * np.cos(pi * i / n)) for i in range(2 * n)]
    moulded('star', 128, point(.78, .42, 5), .15, .5)
    lobe = [(.34 + .34 * np.cos(t), -.26 + .34 * np.sin(t)) for t in np.linspace(pi * 1.02, pi * 2.22, 40)]
    moulded('heart', 128, [(0, .66)] + [(-x, y) for x, y in lobe[::-1]] + lobe, .17, .5)

def smoke():
    rng = np.random.default_rng(3)
    for k in (1, 2):
        x, y = grid(128)
        height = np.zeros_like(x)
        for i in range(11):
            a, far = i * 2.4 + k, .46 * (i / 11) ** .5
            r = rng.uniform(.3, .42)
            q = 1 - ((x - far * np.cos(a)) ** 2 + (y - far * np.sin(a)) ** 2) / r ** 2
            height = np.maximum(height, np.sqrt(np.clip(q, 0, 1)) * r)
        soft = ndimage.gaussian_filter(height, 3)
        gy, gx = np.gradient(soft, 2 / 128)
        put(f'smoke_{k}', smooth(.02, .3, soft) * .92, np.clip(.97 + .12 * (gx * .6 + gy * .8), .78, 1))

def confetti():
    moulded('confetti_1', 48, [(-.62, -.62), (.62, -.62), (.62, .62), (-.62, .62)], .16, .12)
    moulded('confetti_2', 48, [(.74 * np.cos(t), .74 * np.sin(t)) for t in np.linspace(0, 2 * pi, 60)], .1, .14)
    moulded('confetti_3', 48, [(-.74, -.24), (.74, -.24), (.74, .24), (-.74, .24)], .16, .12)
    wave = [(x, .3 * np.sin(x * 5)) for x in np.linspace(-.72, .72, 60)]
    moulded('confetti_4', 64, wave + [(x, y + .06) for x, y in wave[::-1]], .15, .14)
    moulded('confetti_5', 48, [(0, -.66), (.62, .46), (-.62, .46)], .18, .12)

def ice():
    for k, points in ((1, [(0, -.92), (.36, -.3), (.26, .52), (0, .92), (-.3, .42), (-.34, -.34)]),
                      (2, [(-.2, -.86), (.5, -.42), (.62, .3), (.06, .84), (-.56, .34), (-.52, -.46)])):
        size, fine = 96, 6
        n = size * fine
        picture = Image.new('RGBA', (n, n), (190, 232, 255, 0))
        draw, at = ImageDraw.Draw(picture), lambda p: ((p[0] + 1) * n / 2, (p[1] + 1) * n / 2)
        heart = (-.06, -.08)
        for i, (a, b) in enumerate(zip(points, points[1:] + points[:1])):
            nx, ny = b[1] - a[1], a[0] - b[0]
            lit = .5 - .5 * (-nx * .6 - ny * .8) / np.hypot(nx, ny)
            lit = 1 - lit
            draw.polygon([at(a), at(b), at(heart)], fill=tuple(int(c0 + (c1 - c0) * lit) for c0, c1 in ((104, 255), (186, 255), (250, 255))) + (235,))
        save(np.array(picture.resize((size, size), Image.LANCZOS)), f'{content}/uiatlas/effect/ice_{k}.png')

def rays():
    x, y = grid(128, 512)
    t = (y + 4) / 8                                             # 0 at the top, where the ray starts
    wide = .1 + .84 * t
    put('ray', smooth(1, .25, np.abs(x) / wide) * (1 - t) ** 1.3 * smooth(0, .03, t))
    x, y = grid(1024)
    r, a = np.hypot(x, y), np.arctan2(y, x)
    beams = 16
    wedge = np.abs((a * beams / (2 * pi)) % 1 - .5) * 2         # 0 in the middle of a ray
    sharp = np.clip((.5 - wedge) * r * pi / beams * 512 + .5, 0, 1)
    put('rays', sharp * smooth(1, .12, r) * .5 + .35 * np.clip(1 - r / .5, 0, 1) ** 2, atlas=False)

def bolts():
    """Upward lightning, 256 pixels long, with its tip in the middle of the lower edge."""
    for k in (1, 2, 3):
        rng = np.random.default_rng(40 + k)
        w, h, fine = 96, 256, 4
        picture = Image.new('L', (w * fine, h * fine))
        draw = ImageDraw.Draw(picture)
        def flash(points, wide):
            """A zigzag with sharp corners and a pointed end."""
            side = [np.array(points[min(i + 1, len(points) - 1)]) - points[max(i - 1, 0)] for i in range(len(points))]
            side = [np.array((-d[1], d[0])) / np.hypot(*d) * wide / 2 * (1 - i / (len(points) - 1)) ** .6 for i, d in enumerate(side)]
            draw.polygon([tuple((p + q) * fine) for p, q in zip(points, side)] + [tuple((p - q) * fine) for p, q in list(zip(points, side))[::-1]], fill=255)
        turns = 6
        spine = [(w / 2 + (0 if i in (0, turns) else (-1) ** (i + k) * rng.uniform(9, 17)), 4 + (h - 18) * (i + (0 if i in (0, turns) else rng.uniform(-.2, .2))) / turns) for i in range(turns + 1)]
        flash(spine, 13)
        for i in (2, 4, 3)[:k]:
            x, y = spine[i]
            out = 1 if x > w / 2 else -1
            flash([(x, y), (x + out * 9, y + 16), (x + out * 5, y + 24), (np.clip(x + out * 17, 12, w - 12), y + 44)], 7)
        core = np.array(picture.resize((w, h), Image.LANCZOS)) / 255
        halo = ndimage.gaussian_filter(core, 2.5) * .9 + ndimage.gaussian_filter(core, 8) * 1.1
        alpha = np.clip(core + halo * .55, 0, 1)
        rgb = np.array((150, 205, 255)) * (1 - core[..., None]) + 255 * core[..., None]
        fade = lambda n: np.clip(np.minimum(np.arange(n) + .5, n - np.arange(n) - .5) / 12, 0, 1)
        save(np.dstack([rgb, alpha * fade(w)[None] * fade(h)[:, None] * 255]).round().astype(np.uint8), f'{content}/uiatlas/effect/bolt_{k}.png')

def frost(name='frost', w=1080, h=1920):
    """Ice crystals growing from the edges of the screen; clear in the middle."""
    fine = 2
    rng = np.random.default_rng(11)
    shards = []
    around = 2 * (w + h)
    for layer, (count, long, wide, strength) in enumerate(((46, 190, 64, 90), (58, 130, 50, 150), (84, 78, 42, 225))):
        for i in range(count):
            s = (i + rng.uniform(-.35, .35)) / count * around % around
            if s < w: x, y, a = s, 0, pi / 2
            elif s < w + h: x, y, a = w, s - w, pi
            elif s < 2 * w + h: x, y, a = 2 * w + h - s, h, -pi / 2
            else: x, y, a = 0, around - s, 0
            corner = max(0, 1 - np.hypot(min(x, w - x), min(y, h - y)) / 380)
            a += (np.arctan2(h / 2 - y, w / 2 - x) - a + pi) % (2 * pi) * .5 * corner - pi * .5 * corner + rng.uniform(-.42, .42)
            shards.append((layer, x, y, a, long * rng.uniform(.55, 1.15) * (1 + .9 * corner), wide * rng.uniform(.7, 1.2), strength))
    whole = Image.new('RGBA', (w * fine, h * fine), (200, 236, 255, 0))
    for _, x, y, a, long, wide, strength in shards:
        c, s = np.cos(a), np.sin(a)
        at = lambda u, v: ((x + u * c - v * s) * fine, (y + u * s + v * c) * fine)
        tip, left, right, root, spine = (long, 0), (long * .7, -wide / 2), (long * .62, wide / 2), -20, (long * .56, wide * rng.uniform(-.12, .12))
        sides = ([(root, -wide * .42), left, spine, (root, 0)], -1), ([(root, wide * .42), right, spine, (root, 0)], 1), ([left, tip, spine], -.5), ([right, tip, spine], .5)
        draw = ImageDraw.Draw(whole)
        for points, side in sides:
            lit = np.clip(.5 + .5 * side * (s * .6 - c * .8), 0, 1)             # light from the upper left
            rgb = [int(p + (q - p) * lit) for p, q in ((118, 252), (194, 254), (252, 255))]
            draw.polygon([at(*p) for p in points], fill=(*rgb, strength))
    picture = np.array(whole.resize((w, h), Image.LANCZOS)).astype(float)
    x, y = np.meshgrid(np.arange(w) + .5, np.arange(h) + .5)
    near = np.minimum(np.minimum(x, w - x), np.minimum(y, h - y))
    corner = np.hypot(np.clip(260 - np.minimum(x, w - x), 0, None), np.clip(260 - np.minimum(y, h - y), 0, None))
    mist = smooth(210, 0, near - np.clip(corner - 260, 0, None) * 1.2) * .62
    a = picture[..., 3] / 255
    alpha = a + mist * (1 - a)
    rgb = (picture[..., :3] * a[..., None] + np.array((186, 228, 255)) * (mist * (1 - a))[..., None]) / np.maximum(alpha, 1e-3)[..., None]
    save(np.dstack([np.clip(rgb, 0, 255), alpha * 255]).round().astype(np.uint8), f'{content}/textures/{name}.png')

def wide_frost():
    frost('frost_wide', 1920, 1080)


for draw in (glows, sparks, stars, smoke, confetti, ice, rays, bolts, frost, wide_frost):
    draw()
