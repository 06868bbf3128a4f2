"""Removes noise from renders by comparing small patches of two renders of the same scene with different noise."""
import numpy as np
from scipy import ndimage


def denoise(a, b, reach=6, patch=3, strength=.55):
    """a, b: float pictures of equal size with any number of channels. Each is averaged with weights from the other."""
    a, b = a.astype(np.float32), b.astype(np.float32)
    h, w, _ = a.shape
    box = lambda x, r: ndimage.uniform_filter(x, 2 * r + 1, mode='nearest')
    noise = box(((a - b) ** 2).mean(-1) / 2, 4) + 1e-7                  # the difference caused by noise alone
    totals = [np.zeros_like(a), np.zeros_like(b)]
    sums = [np.zeros((h, w), np.float32), np.zeros((h, w), np.float32)]
    pad = lambda x: np.pad(x, ((reach, reach), (reach, reach)) + ((0, 0),) * (x.ndim - 2), mode='edge')
    wide, wide_noise = (pad(a), pad(b)), pad(noise)
    for dy in range(-reach, reach + 1):
        for dx in range(-reach, reach + 1):
            if dx * dx + dy * dy > reach * reach:
                continue
            view = lambda x: x[reach + dy:reach + dy + h, reach + dx:reach + dx + w]
            other = view(wide_noise)
            both = noise + other
            for i, guide in enumerate((b, a)):
                gap = ((guide - view(wide[1 - i])) ** 2).mean(-1) - (noise + np.minimum(noise, other))
                weight = np.exp(-np.maximum(0, box(gap / (1e-6 + strength ** 2 * both), patch)))
                totals[i] += view(wide[i]) * weight[..., None]
                sums[i] += weight
    return (totals[0] / sums[0][..., None] + totals[1] / sums[1][..., None]) / 2
