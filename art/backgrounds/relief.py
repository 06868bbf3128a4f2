"""Draws the plain backgrounds: raised motifs on coloured plastic, lit from the upper left.

    /usr/bin/python3 relief.py [CONTENT FOLDER]
"""
import os, sys
import numpy as np
from math import pi
from PIL import Image, ImageDraw
from scipy import ndimage
sys.path.insert(0, os.path.join(os.path.dirname(os.path.abspath(__file__)), '../sprites'))
from picture import where

content = sys.argv[1] if len(sys.argv) > 1 else os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../content')


# ---------------------------------------------------------------- motifs: (outline, roundness), one unit is the motif's half width
def polar(radius, n=90):
    return [(radius(t) * np.sin(t), -radius(t) * np.cos(t)) for t in np.linspace(0, 2 * pi, n, endpoint=False)]

def star(points=5, outer=.84, inner=.5):
    return [((inner if i % 2 else outer) * np.sin(pi * i / points), -(inner if i % 2 else outer) * np.cos(pi * i / points)) for i in range(2 * points)], .16

def dot(r=.62): return polar(lambda t: r - .1), .1
def flower(): return polar(lambda t: .6 + .17 * np.cos(5 * t)), .12
def flake(): return polar(lambda t: .26 + .52 * np.abs(np.cos(3 * t)) ** 5, 180), .09
def leaf():
    side = [(.5 * np.sin(pi * t) ** .8, 1.5 * t - .75) for t in np.linspace(0, 1, 30)]
    return side + [(-x, y) for x, y in side[-2:0:-1]], .1
def heart():
    lobe = [(.36 + .36 * np.cos(t), -.26 + .36 * np.sin(t)) for t in np.linspace(pi * 1.02, pi * 2.2, 40)]
    return [(0, .68)] + [(-x, y) for x, y in lobe[::-1]] + lobe, .14
def moon():
    outer = [(.74 * np.cos(t), .74 * np.sin(t)) for t in np.linspace(.55, 2 * pi - .55, 60)]
    inner = [(.3 + .52 * np.cos(t), .52 * np.sin(t)) for t in np.linspace(2 * pi - .85, .85, 40)]
    return outer + inner, .09
def cloud():
    t = np.linspace(0, 1, 24)
    bumps = ((-.5, .18, .3, pi * .5, pi * 1.45), (-.14, -.14, .4, pi * 1.08, pi * 1.8), (.34, -.04, .34, pi * 1.3, pi * 2.02), (.6, .22, .26, pi * 1.5, pi * 2.5))
    return [(x + r * np.cos(a + (b - a) * k), y + r * np.sin(a + (b - a) * k)) for x, y, r, a, b in bumps for k in t], .08
def shell(): return [(.1, .62), (-.1, .62)] + [(r * np.sin(a), .5 - r * np.cos(a)) for a in np.linspace(-1.15, 1.15, 60) for r in [1.1 + .06 * np.cos(a * 2 * pi / .46)]], .1
def crown(): return [(-.66, .52), (-.76, -.42), (-.36, .02), (0, -.66), (.36, .02), (.76, -.42), (.66, .52)], .1
def planet():
    ring = lambda t: .15 / np.hypot(.15 * np.sin(t), .9 * np.cos(t))
    return polar(lambda t: np.maximum(.48, ring(t)), 180), .06
def rocket():
    side = [(0, -.9), (.24, -.52), (.3, -.1), (.28, .22), (.56, .5), (.54, .74), (.2, .56), (.16, .72)]
    return side + [(-x, y) for x, y in side[:0:-1]], .08
def fish():
    body = [(-.1 + .62 * np.cos(t), .38 * np.sin(t)) for t in np.linspace(pi * .16, pi * 1.84, 50)]
    return body + [(.8, -.36), (.68, 0), (.8, .36)], .1


# ---------------------------------------------------------------- plastic
def hexa(color): return np.array([int(color[i:i + 2], 16) for i in (1, 3, 5)], float)

def distance(size, places, fine=2):
    """Distance to the motifs' edges in pixels, positive inside. The tile wraps around. places: (motif, x, y, half width, turn)."""
    w, h = size
    best = np.full((h, w), -1e3)
    for (outline, r), x, y, half, turn in places:
        c, s = np.cos(np.radians(turn)) * half, np.sin(np.radians(turn)) * half
        box = int(half * 1.5) + 4
        picture = Image.new('1', (2 * box * fine, 2 * box * fine))
        ImageDraw.Draw(picture).polygon([((px * c - py * s + box) * fine, (px * s + py * c + box) * fine) for px, py in outline], fill=1)
        mask = np.array(picture)
        d = np.where(mask, ndimage.distance_transform_edt(mask), -ndimage.distance_transform_edt(~mask)) / fine + r * half
        d = d.reshape(2 * box, fine, 2 * box, fine).mean((1, 3))
        rows, columns = (np.arange(2 * box) + round(y) - box) % h, (np.arange(2 * box) + round(x) - box) % w
        best[np.ix_(rows, columns)] = np.maximum(best[np.ix_(rows, columns)], d)
    return best

def relief(size, places, ground, raised, bevel=9., depth=1.):
    """Lights motifs that stand slightly above the ground."""
    d = distance(size, places)
    blur = lambda a, r: ndimage.gaussian_filter(a, r, mode='wrap')
    mask = np.clip(d + .5, 0, 1)
    height = np.sqrt(1 - (1 - np.clip(d / bevel, 0, 1)) ** 2) * bevel * .6
    height = blur(height, 1.2)
    gy = (np.roll(height, -1, 0) - np.roll(height, 1, 0)) / 2
    gx = (np.roll(height, -1, 1) - np.roll(height, 1, 1)) / 2
    slope = (gx * .55 + gy * .83) / np.sqrt(1 + gx ** 2 + gy ** 2)          # positive: facing the light
    shadow = np.roll(blur(mask, 5), (9, 6), (0, 1)) * (1 - mask)
    rgb = hexa(ground) * (1 - mask[..., None]) + hexa(raised) * mask[..., None]
    rgb = rgb * (1 - .2 * depth * shadow - .16 * depth * np.clip(-slope, 0, 1))[..., None]
    return rgb + (np.clip(slope, 0, 1) * 34 * depth)[..., None] * np.array((1, .96, 1.04))

def scatter(tile, step, large, small, half, sway=16, seed=1):
    """Alternates large and small motifs in offset rows. The tile must hold an even number of steps in each direction."""
    rng, places = np.random.default_rng(seed), []
    for row in range(tile[1] // step[1]):
        for column in range(tile[0] // step[0]):
            motif, k = large[(column // 2 + row) % len(large)] if column % 2 else small[row % len(small)]
            x, y = (column + .5 * (row % 2)) * step[0] + step[0] / 4, (row + .5) * step[1]
            places.append((motif, x, y, half * k, rng.uniform(-sway, sway)))
    return places

def spread(tile, w, h, top, low, corner):
    """Repeats a tile over a picture and adds soft light: brighter at the top, darker at the bottom and in the corners."""
    th, tw = tile.shape[:2]
    picture = np.tile(tile, (-(-h // th), -(-w // tw), 1))[:h, :w]
    y, x = np.mgrid[0:h, 0:w]
    u, v = (x + .5) / w * 2 - 1, (y + .5) / h * 2 - 1
    light = top + (low - top) * (v + 1) / 2 - corner * np.clip(np.hypot(u, v) - .55, 0, None) ** 2
    return picture * light[..., None]

def save(rgb, path, colors=None):
    """Saves a picture with ordered noise, which hides the steps of soft gradients."""
    path = where(path)
    os.makedirs(os.path.dirname(path), exist_ok=True)
    grain = np.random.default_rng(0).uniform(-.5, .5, rgb.shape[:2])[..., None]
    picture = Image.fromarray(np.clip(np.round(rgb + grain), 0, 255).astype(np.uint8))
    if path.endswith('.jpg'):
        picture.save(path, quality=95, subsampling=2, optimize=True)    # the game reads JPEG five times as fast
    else:
        (picture.quantize(colors, method=Image.Quantize.MEDIANCUT, dither=Image.Dither.FLOYDSTEINBERG) if colors else picture).save(path, optimize=True)


def main():
    tile, step = (720, 600), (180, 150)
    stars = [(star(), 1)], [(dot(), .55)], 42
    save(spread(relief(tile, scatter(tile, step, *stars), '#6E59CC', '#7A66D6'), 1080, 2600, 1.08, .9, .08), f'{content}/textures/room.jpg')

    grounds = {                                                             # board backgrounds of the album
        0: ('#4C3F9E', '#5849AE', *stars),                                                                      # playroom
        1: ('#2F7A5C', '#3A8A6A', [(flower(), 1), (leaf(), .95)], [(dot(), .42)], 44),                          # meadow
        2: ('#1F6F96', '#2A7FA6', [(fish(), 1.05), (shell(), .95)], [(dot(), .4), (dot(), .62)], 44),           # seaside
        3: ('#8A5A3C', '#996848', [(star(8, .82, .64), .95), (heart(), .9)], [(dot(), .45)], 44),               # bakery
        4: ('#27407F', '#324E92', [(moon(), 1), (cloud(), 1.15)], [(star(), .5), (dot(), .3)], 46),             # night sky
        5: ('#5B8DBA', '#6C9DC8', [(flake(), 1.05)], [(dot(), .5), (dot(), .34)], 46),                          # snow
        6: ('#8E2F55', '#9E3C63', [(crown(), 1), (heart(), .9)], [(star(), .5), (dot(), .36)], 46),             # castle
        7: ('#2C2A63', '#3A3878', [(planet(), 1.1), (rocket(), 1.05)], [(star(), .5), (dot(), .3)], 46),        # space
    }
    for number, (ground, raised, *motifs) in grounds.items():
        one = relief(tile, scatter(tile, step, *motifs, seed=number), ground, raised)
        save(spread(one, 1080, 1920, 1.1, .92, .12), f'{content}/textures/bg/bg_{number}.png', 256)


main()
