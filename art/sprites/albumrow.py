"""Extracts the row with a background's own plate from a picture of its board. The album shows it over the usual row.

Temporarily make this background the first one (ResName, panelId), run "Workshop boards 12 --to FOLDER", then:

    /usr/bin/python3 albumrow.py FOLDER/012.png PANEL_ID
"""
import os, sys
import numpy as np
from PIL import Image
from picture import game, save

ROW = 22, 807, 818, 937                            # in albumboard.png
TOP, SCALE = 362, 1080 / 840                       # position of albumboard.png on the screen

board = Image.open(f'{game}/textures/albumboard.png').convert('RGBA').crop(ROW)
row = Image.open(sys.argv[1]).convert('RGB').crop([round(v * SCALE + (TOP if i % 2 else 0)) for i, v in enumerate(ROW)]).resize(board.size, Image.LANCZOS)
row.putalpha(board.getchannel('A').point(lambda a: 255 if a > 250 else 0))        # without the shadow, which albumboard.png already contains
save(np.array(row.resize((664, 108), Image.LANCZOS)), f'{game}/uiatlas/gameplayhard/panel_{sys.argv[2]}.png')
