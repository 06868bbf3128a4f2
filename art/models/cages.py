"""Regular meshes for simple solids, with roughly the requested number of triangles: points and triangles."""
from functools import lru_cache

import numpy as np


def grid(rows, columns, close_rows=False, close_columns=True):
    """Triangles between the points of a grid, in row order."""
    i, j = np.meshgrid(np.arange(rows - (not close_rows)), np.arange(columns - (not close_columns)), indexing='ij')
    a, b = i * columns + j, i * columns + (j + 1) % columns
    c, d = (i + 1) % rows * columns + j, (i + 1) % rows * columns + (j + 1) % columns
    return np.concatenate([np.stack([a, b, d], -1).reshape(-1, 3), np.stack([a, d, c], -1).reshape(-1, 3)])


@lru_cache
def ball(fine):
    """20 × fine² equal triangles."""
    g = (1 + 5 ** .5) / 2
    corners = np.array([(-1, g, 0), (1, g, 0), (-1, -g, 0), (1, -g, 0), (0, -1, g), (0, 1, g), (0, -1, -g), (0, 1, -g),
                        (g, 0, -1), (g, 0, 1), (-g, 0, -1), (-g, 0, 1)])
    sides = [(0, 11, 5), (0, 5, 1), (0, 1, 7), (0, 7, 10), (0, 10, 11), (1, 5, 9), (5, 11, 4), (11, 10, 2), (10, 7, 6), (7, 1, 8),
             (3, 9, 4), (3, 4, 2), (3, 2, 6), (3, 6, 8), (3, 8, 9), (4, 9, 5), (2, 4, 11), (6, 2, 10), (8, 6, 7), (9, 8, 1)]
    points, faces = [], []
    for a, b, c in sides:
        at = {}
        for i in range(fine + 1):
            for j in range(fine + 1 - i):
                at[i, j] = len(points)
                points.append((corners[a] * (fine - i - j) + corners[b] * i + corners[c] * j) / fine)
        for i in range(fine):
            for j in range(fine - i):
                faces.append((at[i, j], at[i + 1, j], at[i, j + 1]))
                if i + j < fine - 1:
                    faces.append((at[i + 1, j], at[i + 1, j + 1], at[i, j + 1]))
    points = np.array(points)
    points /= np.linalg.norm(points, axis=1)[:, None]
    return weld(points, np.array(faces))


def weld(points, faces):
    """Joins points that coincide, and drops triangles that collapse."""
    _, pick, place = np.unique(np.round(points, 5) + 0., axis=0, return_index=True, return_inverse=True)
    faces = place.reshape(-1)[faces]
    keep = (faces[:, 0] != faces[:, 1]) & (faces[:, 1] != faces[:, 2]) & (faces[:, 2] != faces[:, 0])
    return points[pick], faces[keep]


def box(half, edge, triangles):
    """half: half the size without the rounded edge."""
    steps = 3 if triangles > 420 else 2 if triangles > 170 else 1
    line = np.tan(np.linspace(0, np.pi / 4, steps + 1))
    line = np.concatenate([-line[::-1], line])
    side = np.concatenate([-np.ones(steps + 1), np.ones(steps + 1)])
    u, v = np.meshgrid(line, line, indexing='ij')
    su, sv = np.meshgrid(side, side, indexing='ij')
    points, faces = [], []
    for axis in range(3):
        for s in -1, 1:
            way, sign = np.zeros((u.size, 3)), np.zeros((u.size, 3))
            way[:, axis], way[:, (axis + 1) % 3], way[:, (axis + 2) % 3] = s, u.ravel(), v.ravel()
            sign[:, axis], sign[:, (axis + 1) % 3], sign[:, (axis + 2) % 3] = s, su.ravel(), sv.ravel()
            faces.append(grid(len(line), len(line), close_columns=False)[:, ::-s] + len(points) * len(line) ** 2)
            points.append(sign * half + way / np.linalg.norm(way, axis=1)[:, None] * edge)
    return weld(np.concatenate(points), np.concatenate(faces))


def ring(radius, thick, flat, triangles):
    around = int(np.clip(np.sqrt(triangles / 2 * min(radius / thick, 4)), 10, 44))
    across = max(5, round(triangles / 2 / around))
    a, b = np.meshgrid(2 * np.pi * np.arange(around) / around, 2 * np.pi * np.arange(across) / across, indexing='ij')
    r = radius + thick * np.cos(b)
    return np.stack([r * np.cos(a), thick * flat * np.sin(b), r * np.sin(a)], -1).reshape(-1, 3), grid(around, across, True)


def turned(line, triangles):
    """Around the upright axis; line: (radius, height) points from the lower pole to the upper one."""
    line = simplest(line, triangles // 20 + 2, .0009 * np.ptp(line, axis=0).max() ** 2)
    around = int(np.clip(triangles / 2 / (len(line) - 2), 8, 32))
    a = 2 * np.pi * np.arange(around) / around
    points = np.stack([line[:, :1] * np.cos(a), np.repeat(line[:, 1:], around, 1), line[:, :1] * np.sin(a)], -1).reshape(-1, 3)
    return weld(points, grid(len(line), around)[:, ::-1])


def simplest(line, most, matter):
    """Removes the least important points one after another, while there are too many or a point's triangle is tiny."""
    line = [tuple(p) for p in line]
    while len(line) > 4:
        p = np.array(line)
        a, b, c = p[:-2], p[1:-1], p[2:]
        area = np.abs((b - a)[:, 0] * (c - a)[:, 1] - (b - a)[:, 1] * (c - a)[:, 0])
        if len(line) <= most and area.min() > matter:
            break
        del line[1 + int(area.argmin())]
    return np.array(line)


def bar(points, radii, triangles):
    """Along a path, with round ends. A path that ends at its start is closed."""
    closed = len(points) > 3 and np.allclose(points[0], points[-1], atol=1e-6)
    if closed:
        points, radii = points[:-1], radii[:-1]
    count = len(points)
    ahead = np.roll(points, -1, 0) - np.roll(points, 1, 0) if closed else np.gradient(points, axis=0)
    ahead /= np.linalg.norm(ahead, axis=1)[:, None]
    x = np.cross(ahead[0], (0, 1, 0) if abs(ahead[0][1]) < .9 else (1, 0, 0))
    sides = []
    for t in ahead:                                         # rotates the cross-section as little as possible
        x = x - t * (x @ t)
        x /= np.linalg.norm(x)
        sides.append(x)
    sides = np.array(sides)
    if closed:                                              # corrects it so that the ends match
        back = sides[-1] - ahead[0] * (sides[-1] @ ahead[0])
        off = np.arctan2(np.cross(sides[0], back) @ ahead[0], sides[0] @ back)
        turn = -off * np.arange(count) / count
        other = np.cross(ahead, sides)
        sides = sides * np.cos(turn)[:, None] + other * np.sin(turn)[:, None]
    other = np.cross(ahead, sides)
    rings = [(points[i], radii[i], i) for i in range(count)]
    if not closed:
        tip = lambda i, way, up: (points[i] + ahead[i] * way * radii[i] * np.sin(up), radii[i] * np.cos(up), i)
        soft = [.75] if triangles > 40 else []
        rings = [tip(0, -1, up) for up in [np.pi / 2] + soft] + rings + [tip(-1, 1, up) for up in soft + [np.pi / 2]]
    across = int(np.clip(round(triangles / 2 / len(rings)), 5, 16))
    a = 2 * np.pi * np.arange(across) / across
    result = np.concatenate([at + r * (np.cos(a)[:, None] * sides[i] + np.sin(a)[:, None] * other[i]) for at, r, i in rings])
    return weld(result, grid(len(rings), across, closed))
