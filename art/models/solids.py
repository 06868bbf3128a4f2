"""Selects simple solids that approximate a model for the physics."""
import bmesh
import numpy as np

from shapes import length


def hull_volume(points):
    mesh = bmesh.new()
    for p in points:
        mesh.verts.new(p)
    bmesh.ops.convex_hull(mesh, input=mesh.verts)
    bmesh.ops.delete(mesh, geom=[v for v in mesh.verts if not v.link_faces], context='VERTS')
    volume = abs(mesh.calc_volume(signed=True))
    mesh.free()
    return volume


def fit(points, distance, most=9):
    """A convex hull, or several balls if a hull would fill a large hollow, so that curved objects lie close together.

    Templates use the axes of the game, where x is mirrored.
    """
    low, high = points.min(0), points.max(0)
    step = (high - low).max() / 44
    grid = np.stack(np.meshgrid(*(np.arange(a + step / 2, b, step) for a, b in zip(low, high)), indexing='ij'), -1).reshape(-1, 3)
    depth = -distance(grid)
    grid, depth = grid[depth > 0], depth[depth > 0]
    full = len(grid) * step ** 3 / hull_volume(points)
    if full > .5:
        return 'hull', full
    left, balls = np.ones(len(grid), bool), []
    seeds = np.argsort(-depth)[:4000:4] if len(grid) > 4000 else np.arange(len(grid))
    seeds = np.unique(np.concatenate([seeds, np.random.default_rng(1).integers(0, len(grid), 900)]))
    while len(balls) < most and left.mean() > .1:
        gain = [(length(grid[left] - grid[s]) < depth[s] * 1.08).sum() for s in seeds]
        best = seeds[int(np.argmax(gain))]
        balls.append((depth[best] * 1.04, *(grid[best] * (-1, 1, 1))))
        left &= length(grid - grid[best]) > depth[best] * 1.2
    if left.mean() > .15:
        return 'hull', full
    return '; '.join('ball ' + ' '.join(f'{v:.2f}' for v in ball) for ball in balls), full
