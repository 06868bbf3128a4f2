"""Draws the shade at both sides of a wide level: transparent at its left edge and darker towards the right.

    /usr/bin/python3 dusk.py [CONTENT FOLDER]
"""
import os, sys
import numpy as np
from PIL import Image

content = sys.argv[1] if len(sys.argv) > 1 else os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../content')
way = np.clip(np.linspace(0, 2, 1024), 0, 1)          # full darkness from the middle on
picture = np.full((4, 1024, 4), 255, np.uint8)
picture[..., 3] = np.round(way * way * (3 - 2 * way) * 255)
Image.fromarray(picture).save(os.path.join(content, 'textures/dusk.png'))
