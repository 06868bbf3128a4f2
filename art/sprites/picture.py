"""Postprocessing of rendered and drawn pictures, with Pillow and SciPy."""
import os
import numpy as np
from PIL import Image
from scipy import ndimage

here = os.path.dirname(os.path.abspath(__file__))
game = os.path.normpath(f'{here}/../../content')


def where(path):
    """The path of a picture. Pictures that no window uses yet are read from and written to "later" instead of the content folder."""
    waiting = os.path.join(here, 'later', *path.split('/')[-2:])
    return waiting if os.path.normpath(path).startswith(game) and os.path.exists(waiting) else path

def bleed(pixels):
    """Gives transparent pixels the colour of the nearest visible ones, so that scaled pictures have no dark fringe."""
    clear = pixels[..., 3] < 8
    if clear.any() and not clear.all():
        far, (y, x) = ndimage.distance_transform_edt(clear, return_indices=True)
        filled = pixels[y, x, :3]
        rest = np.round(pixels[~clear][:, :3].mean(0)).astype(np.uint8)
        pixels[..., :3] = np.where((clear & (far < 6))[..., None], filled, np.where(clear[..., None], rest, pixels[..., :3]))
    return pixels

def save(pixels, path):
    path = where(path)
    os.makedirs(os.path.dirname(path), exist_ok=True)
    Image.fromarray(bleed(pixels.copy()) if pixels.shape[2] == 4 else pixels).save(path, optimize=True)

def reduce(picture, size):
    """Scales a rendered picture (floats with premultiplied alpha) and converts it to bytes with straight alpha."""
    parts = [np.array(Image.fromarray(np.ascontiguousarray(picture[..., i]), 'F').resize(size, Image.LANCZOS)) for i in range(picture.shape[2])]
    small = np.clip(np.dstack(parts), 0, 1)
    small[..., :3] = np.clip(small[..., :3] / np.maximum(small[..., 3:], 1e-3), 0, 1)
    return np.round(small * 255).astype(np.uint8)
