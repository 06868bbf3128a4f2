"""Converts shapes to meshes with few triangles: a fine mesh around the surface is simplified and then moved onto the exact surface."""
import bpy
import numpy as np

from shapes import length

CORNERS = np.array([(i >> 2 & 1, i >> 1 & 1, i & 1) for i in range(8)])
EDGES = [(a, b) for a in range(8) for b in range(a + 1, 8) if bin(a ^ b).count('1') == 1]


def slope(shape, points, step):
    """The gradient of the distance, from four samples per point."""
    k = np.array([(1, -1, -1), (-1, -1, 1), (-1, 1, -1), (1, 1, 1)], float)
    samples = shape((points[:, None] + step * k).reshape(-1, 3)).reshape(-1, 4)
    return samples @ k / (4 * step)


def normals(shape, points, step=.012):
    g = slope(shape, points, step)
    return g / np.maximum(length(g), 1e-9)[:, None]


def settle(shape, points, rounds=3):
    """Moves points onto the surface."""
    for _ in range(rounds):
        g = slope(shape, points, .004)
        move = shape(points)[:, None] * g / np.maximum((g * g).sum(-1), .05)[:, None]
        points = points - np.clip(move, -.05, .05)
    return points


def extent(shape):
    """The bounding box of a shape within three units of the origin."""
    axis = np.linspace(-3, 3, 49)
    grid = np.stack(np.meshgrid(axis, axis, axis, indexing='ij'), -1).reshape(-1, 3)
    d = shape(grid)
    near = grid[d < max(.11, d.min() + .05)]
    low, high = near.min(0) - .13, near.max(0) + .13
    for _ in range(2):                                      # repeated with a smaller step, to find small parts
        steps = [np.linspace(a, b, 25) for a, b in zip(low, high)]
        cell = max(s[1] - s[0] for s in steps)
        grid = np.stack(np.meshgrid(*steps, indexing='ij'), -1).reshape(-1, 3)
        near = grid[shape(grid) < cell * .9]
        low, high = near.min(0) - cell, near.max(0) + cell
    return low, high


def sample(shape, low, cell, count):
    """Distances on a grid, computed only near the surface."""
    stride = 4
    blocks = -(-count // stride)
    middle = np.stack(np.meshgrid(*(np.arange(n) for n in blocks), indexing='ij'), -1).reshape(-1, 3) * stride + (stride - 1) / 2
    rough = shape(low + middle * cell)
    near = np.abs(rough) < cell * stride * 2.2
    inner = np.stack(np.meshgrid(*[np.arange(stride)] * 3, indexing='ij'), -1).reshape(-1, 3)
    grid = np.repeat(rough, stride ** 3).reshape(-1, stride ** 3)
    points = middle[near][:, None] - (stride - 1) / 2 + inner
    grid[near] = shape(low + points.reshape(-1, 3) * cell).reshape(-1, stride ** 3)
    return grid.reshape(*blocks, stride, stride, stride).transpose(0, 3, 1, 4, 2, 5).reshape(blocks * stride)


def net(shape, cells):
    """Vertices and quads of a fine mesh around the surface."""
    low, high = extent(shape)
    cell = (high - low).max() / cells
    low = low - 2 * cell
    d = sample(shape, low, cell, (np.ceil((high - low) / cell) + 3).astype(int))

    views = [d[i:d.shape[0] - 1 + i, j:d.shape[1] - 1 + j, k:d.shape[2] - 1 + k] for i, j, k in CORNERS]
    corner = np.stack(views, -1)
    active = (corner.min(-1) < 0) & (corner.max(-1) >= 0)
    index = np.full(active.shape, -1)
    index[active] = np.arange(active.sum())
    values, total, hits = corner[active], np.zeros((active.sum(), 3)), np.zeros(active.sum())
    for a, b in EDGES:
        va, vb = values[:, a], values[:, b]
        cross = (va < 0) != (vb < 0)
        t = np.where(cross, va / np.where(cross, va - vb, 1), 0)
        total += np.where(cross[:, None], CORNERS[a] + t[:, None] * (CORNERS[b] - CORNERS[a]), 0)
        hits += cross
    points = low + (np.argwhere(active) + total / hits[:, None]) * cell

    quads = []
    for axis in range(3):
        u, v = (axis + 1) % 3, (axis + 2) % 3
        one = np.moveaxis(d, (axis, u, v), (0, 1, 2))
        ids = np.moveaxis(index, (axis, u, v), (0, 1, 2))
        a, b = one[:-1, 1:-1, 1:-1], one[1:, 1:-1, 1:-1]
        for inside, order in (((a < 0) & (b >= 0)), (0, 1, 2, 3)), (((a >= 0) & (b < 0)), (3, 2, 1, 0)):
            i, j, k = np.nonzero(inside)
            around = np.stack([ids[i, j, k], ids[i, j + 1, k], ids[i, j + 1, k + 1], ids[i, j, k + 1]], -1)
            quads.append(around[:, order])
    return points, np.concatenate(quads)


def thin(points, faces, triangles):
    """Simplifies a mesh with Blender's collapse, which keeps curved parts."""
    mesh = bpy.data.meshes.new('skin')
    mesh.from_pydata(points.tolist(), [], faces.tolist())
    o = bpy.data.objects.new('skin', mesh)
    bpy.context.collection.objects.link(o)
    weld = o.modifiers.new('thin', 'DECIMATE')
    weld.ratio, weld.use_collapse_triangulate = min(1, triangles / (2 * len(faces))), True
    done = o.evaluated_get(bpy.context.evaluated_depsgraph_get()).to_mesh()
    done.calc_loop_triangles()
    points, corners = np.empty(3 * len(done.vertices)), np.empty(3 * len(done.loop_triangles), int)
    done.vertices.foreach_get('co', points)
    done.loop_triangles.foreach_get('vertices', corners)
    bpy.data.objects.remove(o)
    bpy.data.meshes.remove(mesh)
    return points.reshape(-1, 3), corners.reshape(-1, 3)


def split(faces, middle, count):
    """Cuts triangles at new points on their edges. middle maps an edge (low, high) to its new point."""
    if not middle:
        return faces, np.arange(len(faces))
    keys = np.array(sorted(middle))
    values = np.array([middle[tuple(k)] for k in keys])
    code = keys[:, 0] * count + keys[:, 1]
    new = []
    for a, b in (0, 1), (1, 2), (2, 0):
        e = np.sort(faces[:, [a, b]], 1)
        c = e[:, 0] * count + e[:, 1]
        i = np.minimum(np.searchsorted(code, c), len(code) - 1)
        new.append(np.where(code[i] == c, values[i], -1))
    result, origin = [], []
    for f, (face, cuts) in enumerate(zip(faces.tolist(), np.stack(new, -1).tolist())):
        found = [i for i in range(3) if cuts[i] >= 0]
        if not found:
            parts = [face]
        else:
            turn = found[0] if len(found) == 1 else next((i for i in found if (i + 1) % 3 in found), found[0])
            a, b, c = (face[(turn + i) % 3] for i in range(3))
            ab, bc, ca = (cuts[(turn + i) % 3] for i in range(3))
            if len(found) == 1:
                parts = [(a, ab, c), (ab, b, c)]
            elif len(found) == 2:                           # ab and bc
                parts = [(ab, b, bc), (a, ab, bc), (a, bc, c)]
            else:
                parts = [(a, ab, ca), (ab, b, bc), (ca, bc, c), (ab, bc, ca)]
        result += parts
        origin += [f] * len(parts)
    return np.array(result), np.array(origin)
