"""Draws the shade at both sides of a wide level: transparent at its left edge and darker towards the right.

    /usr/bin/python3 dusk.py [CONTENT FOLDER]
"""
import os, sys
import numpy as np
from PIL import Image

content = sys.argv[1] if len(sys.argv) > 1 else os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../content')
way = np.clip(np.linspace(0, 2, 512), 0, 1)           # full darkness from the middle on
dark = way * way * (3 - 2 * way) * 255
# A little noise, as the slow gradient would have visible stripes.
dark = dark + np.random.default_rng(1).uniform(-2, 2, (128, 512)) * np.minimum(dark / 4, 1)
picture = np.full((128, 512, 4), 255, np.uint8)
picture[..., 3] = np.clip(np.round(dark), 0, 255)
Image.fromarray(picture).save(os.path.join(content, 'textures/dusk.png'))
