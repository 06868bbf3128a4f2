"""Pictures composed of finished icons, and the few flat plates that the game needs.

    /usr/bin/python3 composed.py [CONTENT FOLDER]          run after icons.py
"""
import os, sys
import numpy as np
from PIL import Image, ImageDraw, ImageFilter
from picture import save, where

content = sys.argv[1] if len(sys.argv) > 1 else os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../content')
atlas = lambda path: where(f'{content}/uiatlas/{path}.png')


def plate(w, h, r, top, low, lip, edge, border=5, drop=12, light=5, sheen=.17, fine=4):
    """A button as the interface draws it: edge, lip, gradient, light, gloss."""
    size = (w + 2 * border) * fine, (h + drop + 2 * border) * fine
    def mask(inset, down, height=h, radius=r):
        m = Image.new('L', size)
        x, y = (border + inset) * fine, (border + inset + down) * fine
        ImageDraw.Draw(m).rounded_rectangle([x, y, size[0] - x - 1, y + (height - 2 * inset) * fine - 1], max(0, radius - inset) * fine, fill=255)
        return m
    color = lambda c: tuple(int(c[i:i + 2], 16) for i in (1, 3, 5))
    picture = Image.new('RGBA', size)
    def lay(m, fill): picture.paste(fill, (0, 0), m) if isinstance(fill, Image.Image) else picture.paste(Image.new('RGBA', size, fill), (0, 0), m)
    for down in range(0, drop + 1): lay(mask(-border, down), (*color(edge), 255))
    for down in range(1, drop + 1): lay(mask(0, down), (*color(lip), 255))
    ramp = np.clip((np.arange(size[1]) / fine - border) / h, 0, 1)[:, None, None]
    shade = np.array(color(top)) * (1 - ramp) + np.array(color(low)) * ramp
    face = Image.fromarray(np.dstack([np.broadcast_to(shade, (size[1], size[0], 3)), np.full((size[1], size[0]), 255)]).astype(np.uint8))
    lay(mask(0, 0), face)
    def over(m, strength):
        white = Image.new('RGBA', size, (255, 255, 255, 255))
        blend = Image.blend(picture, white, strength)
        picture.paste(blend, (0, 0), m)
    inner, moved = np.array(mask(0, 0)), np.array(mask(0, light))
    over(Image.fromarray(np.minimum(inner, 255 - moved)), .5)
    over(mask(10, 0, int(h * .42) + 20, r), sheen)
    alpha = np.maximum(np.array(mask(-border, 0)), np.array(mask(-border, drop)))
    return np.array(picture.resize((size[0] // fine, size[1] // fine), Image.LANCZOS))

def arrange(size, *parts):
    """Overlapping icons, each (name, x, y, width, turn) relative to the picture's size, with soft shadows between them."""
    n = size * 2
    board = Image.new('RGBA', (n, n))
    for name, x, y, k, turn in parts:
        part = Image.open(atlas(name)).convert('RGBA').resize((round(n * k),) * 2, Image.LANCZOS).rotate(turn, Image.BICUBIC, expand=True)
        layer = Image.new('RGBA', board.size)
        layer.paste(part, (round(x * n - part.width / 2), round(y * n - part.height / 2)))
        alpha = np.array(layer.getchannel('A').transform(board.size, Image.AFFINE, (1, 0, -5, 0, 1, -10)).filter(ImageFilter.GaussianBlur(7))) * .4
        shade = Image.new('RGBA', board.size, (30, 14, 80, 255))
        shade.putalpha(Image.fromarray(np.minimum(alpha, np.array(board.getchannel('A'))).astype(np.uint8)))                # the shadow falls only on other icons
        board.alpha_composite(shade)
        board.alpha_composite(layer)
    board = board.crop(board.getbbox())
    k = size * .96 / max(board.size)
    board = board.resize((round(board.width * k), round(board.height * k)), Image.LANCZOS)
    whole = Image.new('RGBA', (size, size))
    whole.paste(board, ((size - board.width) // 2, (size - board.height) // 2))
    return np.array(whole)

def trio(name):
    return arrange(320, (name, .29, .4, .56, 12), (name, .71, .4, .56, -12), (name, .5, .58, .78, 0))


GREEN, GOLD, VIOLET = ('#86E34B', '#35B52C', '#1F8420', '#14601B'), ('#FFDF57', '#FFAE1C', '#D47A0C', '#8F4A08'), ('#9A7BFA', '#6C48DE', '#4B2FAE', '#34208A')
TODAY, FIELD = ('#FFF3B8', '#FFDD73', '#E79A16', '#E79A16'), ('#EFDCBC', '#F5E6CB', '#E0C497', '#E0C497')
flat = dict(light=0, sheen=0)

for name, top, low in ('gameplay/propgressbg', '#3A2A8C', '#2A1C70'), ('gameplayhard/propgressbg', '#8C2A4E', '#701C3C'), ('gameplayhard/propgressbg_1', '#A34A1E', '#7E3412'):
    save(plate(640, 56, 28, low, top, top, '#1B1050', border=3, drop=0, **flat), atlas(name))

save(plate(856, 116, 38, *TODAY, border=4, drop=8, **flat), atlas('rank/other'))
save(plate(400, 78, 30, *FIELD, border=0, drop=0, **flat), atlas('rank/rank_btn_1'))
save(plate(390, 70, 28, *VIOLET, border=4, drop=8), atlas('rank/rank_btn_2'))

def mark(name, sign, colors):
    """A white sign on a round button."""
    disc = Image.fromarray(plate(84, 84, 42, *colors, border=5, drop=6, light=4, sheen=0))
    white = Image.open(atlas(f'common/{sign}')).resize((56, 56), Image.LANCZOS)
    disc.alpha_composite(white, ((disc.width - 56) // 2, 19))
    save(np.array(disc), atlas(name))

mark('sevendays/received', 'check', GREEN)
# Tomorrow's gift can't be taken yet, so its mark doesn't look like a button.
save(np.pad(arrange(94, ('common/clock', .5, .5, 1, 0)), ((3, 3), (0, 0), (0, 0))), atlas('sevendays/next'))

def tilted(name):
    return arrange(256, (name, .5, .5, .8, 14))

for prop in 2001, 2002, 3001, 3002, 3003, 3004, 3005, 3006, 3007:
    save(trio(f'prop/prop_{prop}'), atlas(f'popbundle/bundleicon_{prop}'))
    save(tilted(f'prop/prop_{prop}'), atlas(f'popbundle/hand_{prop}'))

coins, hint, undo, fan, ice, flash, clock = (f'prop/prop_{n}' for n in (2001, 3004, 3005, 3006, 3003, 3007, 3002))
save(arrange(448, ('common/gift', .5, .36, .62, 0), (undo, .2, .62, .36, 8), (fan, .82, .6, .38, -6), (hint, .4, .74, .42, 8), (coins, .66, .8, .32, 0)), atlas('shop/bundle_1'))
save(arrange(448, ('common/chest', .5, .4, .84, 0), (ice, .84, .66, .36, 0), (hint, .2, .66, .4, 10), (coins, .44, .78, .36, 0), (coins, .66, .84, .28, 0)), atlas('shop/bundle_2'))
save(arrange(448, ('common/chest_open', .5, .38, .9, 0), (clock, .15, .62, .36, 8), (flash, .88, .6, .38, -8), (undo, .74, .76, .34, -4), (hint, .34, .76, .4, 6), (coins, .55, .82, .32, 0)), atlas('shop/bundle_3'))

# parts of the alternative home screen: background, plates, bars with their fills, buttons, signs
SHADE = '#3A2A8C', '#2A1C70', '#2A1C70', '#1B1050'
for name, face in dict(
        bg=plate(240, 320, 28, *VIOLET, drop=0, **flat), db_d=plate(640, 120, 32, *VIOLET), xz_d=plate(140, 140, 32, *TODAY, drop=8, **flat), bx_d=plate(140, 140, 70, *SHADE, drop=8),
        jdt_d=plate(400, 40, 20, *SHADE, border=3, drop=0, **flat), jdt=plate(388, 28, 14, *GREEN, border=0, drop=0),
        bxjdt_d=plate(260, 40, 20, *SHADE, border=3, drop=0, **flat), bxjdt_gk=plate(248, 28, 14, *GOLD, border=0, drop=0),
        anniu_ks=plate(360, 110, 40, *GREEN), anniu_gm=plate(220, 84, 34, *GOLD)).items():
    save(face, atlas(f'skin/{name}'))
for name, icon in dict(jt='common/arrow_right', sz='main/gear', tl='main/hp', jb='main/coin').items():
    save(np.array(Image.open(atlas(icon)).convert('RGBA').resize((96, 96), Image.LANCZOS)), atlas(f'skin/{name}'))
