"""Smooth solids defined by distance: a Shape returns the distance of any point to its surface, negative inside.

Such solids can be blended, carved and bent like clay, and their exact normals keep a mesh of few triangles smooth.
The axes are those of the finished file: x right, y up, z to the viewer. Rotations are degrees about x, then y, then z.
"""
import numpy as np

import cages

TINY = 1e-9


def length(v):
    return np.sqrt((v * v).sum(-1))


def rotation(x, y, z):
    (sx, cx), (sy, cy), (sz, cz) = ((np.sin(a), np.cos(a)) for a in np.radians((x, y, z)))
    return (np.array([[cz, -sz, 0], [sz, cz, 0], [0, 0, 1]])
            @ np.array([[cy, 0, sy], [0, 1, 0], [-sy, 0, cy]])
            @ np.array([[1, 0, 0], [0, cx, -sx], [0, sx, cx]]))


def soft_min(a, b, k):
    if k <= 0:
        return np.minimum(a, b)
    h = np.clip(k - np.abs(a - b), 0, None) / k
    return np.minimum(a, b) - h * h * k / 4


class Shape:
    """cage: a function that creates a regular mesh with roughly the given number of triangles, for solids that have one."""
    def __init__(self, distance, cage=None):
        self.distance, self.cage = distance, cage

    def moved(self, distance, change):
        """The same solid at another place; change moves the points of its mesh."""
        def cage(triangles):
            points, faces = self.cage(triangles)
            return change(points), faces
        return Shape(distance, self.cage and cage)

    def __call__(self, points):
        return self.distance(points)

    # ---- placing
    def at(self, x=0, y=0, z=0):
        offset = np.array([x, y, z], float)
        return self.moved(lambda p: self(p - offset), lambda q: q + offset)

    def turn(self, x=0, y=0, z=0):
        m = rotation(x, y, z)
        return self.moved(lambda p: self(p @ m), lambda q: q @ m.T)

    def aim(self, direction):
        """Turns the z axis into a direction."""
        z = np.array(direction, float) / np.linalg.norm(direction)
        x = np.cross((0, 1, 0) if abs(z[1]) < .95 else (1, 0, 0), z)
        x /= np.linalg.norm(x)
        m = np.column_stack([x, np.cross(z, x), z])
        return self.moved(lambda p: self(p @ m), lambda q: q @ m.T)

    def scale(self, x, y=None, z=None):
        s = np.array([x, x if y is None else y, x if z is None else z], float)
        return self.moved(lambda p: self(p / s) * s.min(), lambda q: q * s)

    def mirror(self, axis=0):
        """The half with positive coordinates, and its mirror image."""
        flip = np.eye(3)[axis].astype(bool)
        return Shape(lambda p: self(np.where(flip, np.abs(p), p)))

    def around(self, count, axis=1, phase=0):
        """Copies of the part along +x (or +z for axis 0), distributed evenly around an axis."""
        a, b = {1: (0, 2), 2: (0, 1), 0: (2, 1)}[axis]

        def distance(p):
            step = 2 * np.pi / count
            angle = np.arctan2(p[:, b], p[:, a]) - np.radians(phase)
            rest = angle - np.round(angle / step) * step
            r = np.hypot(p[:, a], p[:, b])
            q = p.copy()
            q[:, a], q[:, b] = r * np.cos(rest), r * np.sin(rest)
            return self(q)
        return Shape(distance)

    # ---- combining
    def join(self, other, soft=.1):
        return Shape(lambda p: soft_min(self(p), other(p), soft))

    def cut(self, other, soft=.04):
        return Shape(lambda p: -soft_min(-self(p), other(p), soft))

    def keep(self, other, soft=.04):
        return Shape(lambda p: -soft_min(-self(p), -other(p), soft))

    def grow(self, by):
        return Shape(lambda p: self(p) - by)

    def shell(self, thick):
        return Shape(lambda p: np.abs(self(p)) - thick / 2)

    def warp(self, change, ease=.8):
        """change maps points of the result to points of this shape."""
        return Shape(lambda p: self(change(p.copy())) * ease)

    def bend(self, radius):
        """Bends the x axis upwards around a circle with that radius."""
        def change(p):
            x, y = p[:, 0].copy(), radius - p[:, 1]
            angle = np.arctan2(x, y)
            p[:, 0], p[:, 1] = angle * radius, radius - np.hypot(x, y)
            return p
        return self.warp(change)

    def taper(self, low, high, bottom=-1, top=1):
        """Width grows from low at the bottom to high at the top."""
        def change(p):
            t = np.clip((p[:, 1] - bottom) / (top - bottom), 0, 1)
            p[:, [0, 2]] /= (low + (high - low) * t)[:, None]
            return p
        return self.warp(change, min(low, high, 1) * .9)


# ---------------------------------------------------------------- solids
def ball(x, y=None, z=None):
    """A ball, or an egg with three radii."""
    r = np.array([x, x if y is None else y, x if z is None else z], float)

    def cage(triangles):
        points, faces = cages.ball(max(1, round(np.sqrt(triangles / 20))))
        return points * r, faces
    if y is None:
        return Shape(lambda p: length(p) - x, cage)

    def distance(p):
        a, b = length(p / r), length(p / r ** 2)
        return np.where(b < 1e-6, -r.min(), a * (a - 1) / np.maximum(b, TINY))
    return Shape(distance, cage)


def box(w, h, d, edge=.1):
    half = np.array([w, h, d]) / 2 - edge

    def distance(p):
        q = np.abs(p) - half
        return length(np.maximum(q, 0)) + np.minimum(q.max(-1), 0) - edge
    return Shape(distance, lambda triangles: cages.box(half, edge, triangles))


def disc(radius, height, edge=.08, top=None):
    """An upright cylinder, or a truncated cone if top is given: its upper radius."""
    low, high = radius - edge, (radius if top is None else top) - edge
    return lathe([(0, -height / 2 + edge), (low, -height / 2 + edge), (high, height / 2 - edge), (0, height / 2 - edge)], edge)


def rod(a, b, ra, rb=None):
    """A round bar between two points."""
    return tube([a, b], [ra, ra if rb is None else rb], 1)


def tube(path, radius, fine=6):
    """A round bar along a smooth path. radius: one number, or one for each point."""
    points = np.array(path, float)
    radii = np.full(len(points), radius, float) if np.isscalar(radius) else np.array(radius, float)
    if fine > 1:
        line = curve(np.column_stack([points, radii]), fine)
        points, radii = line[:, :3], line[:, 3]

    def distance(p):
        best = np.full(len(p), 1e9)
        for a, b, ra, rb in zip(points, points[1:], radii, radii[1:]):
            ab = b - a
            t = np.clip((p - a) @ ab / max(ab @ ab, TINY), 0, 1)
            best = np.minimum(best, length(p - a - t[:, None] * ab) - ra - (rb - ra) * t)
        return best

    def cage(triangles):
        line = points
        if len(line) > 4 and triangles < len(line) * 12:    # for few triangles the path gets fewer points
            line = line[np.unique(np.round(np.linspace(0, len(line) - 1, max(9 if np.allclose(line[0], line[-1]) else 3, triangles // 12))).astype(int))]
        pick = [int(np.abs(points - p).sum(1).argmin()) for p in line[:-1]] + [len(points) - 1]
        return cages.bar(points[pick], radii[pick], triangles)
    return Shape(distance, cage)


def ring(radius, thick, flat=1.):
    """A ring lying on the floor; flat < 1 flattens it."""
    def distance(p):
        q = np.stack([np.hypot(p[:, 0], p[:, 2]) - radius, p[:, 1] / flat], -1)
        return (length(q) - thick) * min(flat, 1)
    return Shape(distance, lambda triangles: cages.ring(radius, thick, flat, triangles))


def lathe(profile, edge=0., smooth=0):
    """A solid of revolution around the upright axis from (radius, height) points, bottom to top, enlarged by edge."""
    points = np.array(profile, float)
    if smooth:
        points = curve(points, smooth)
    both = np.concatenate([points, points[::-1] * (-1, 1)])

    def cage(triangles):
        return cages.turned(outer_line(points, both, edge), triangles)
    solid = abs(points[0][0]) < 1e-6 and abs(points[-1][0]) < 1e-6
    return Shape(lambda p: flat_distance(np.stack([np.hypot(p[:, 0], p[:, 2]), p[:, 1]], -1), both) - edge, cage if solid else None)


def outer_line(points, outline, edge):
    """The line outside a profile at the distance edge, with round corners."""
    points = points[np.append(True, np.hypot(*np.diff(points, axis=0).T) > 1e-6)]
    line = []
    for i, p in enumerate(points):
        before = points[i] - points[i - 1] if i else np.array([1., 0])
        after = points[i + 1] - points[i] if i + 1 < len(points) else np.array([-1., 0])
        a, b = (np.arctan2(-d[0], d[1]) for d in (before, after))
        turn = (b - a + np.pi) % (2 * np.pi) - np.pi
        for t in np.linspace(0, 1, max(2, int(abs(turn) / .2) + 1)) if turn > .01 and edge else (.5,):
            line.append(p + edge * np.array([np.cos(a + turn * t), np.sin(a + turn * t)]))
    line = np.array(line)
    line = line[(flat_distance(line, outline) > edge - .004) & (line[:, 0] > -1e-6)]
    line[0, 0] = line[-1, 0] = 0
    return line


def slab(outline, depth, edge=.08, dome=0.):
    """An outline in x and y, with depth along z. edge rounds its rim; dome, a large radius, makes it a cushion."""
    outline = np.array(outline, float)

    def distance(p):
        d = flat_distance(p[:, :2], outline) + edge
        z = np.abs(p[:, 2])
        if dome:
            h = depth / 2 - edge
            z = np.sqrt(z * z + 1e-4)
            return np.hypot(np.maximum(d + np.sqrt(dome ** 2 - (dome - h) ** 2), 0), z + dome - h) - dome - edge
        q = np.stack([d, z - depth / 2 + edge], -1)
        return length(np.maximum(q, 0)) + np.minimum(q.max(-1), 0) - edge
    return Shape(distance)


def leaf(size=1.):
    """Grows from the origin towards +x."""
    return slab(curve([(0, 0), (.3, .2), (.72, .1), (.35, -.17)], 5, True) * size, .13, .05)


def half_space(x=0, y=0, z=0):
    """Everything behind a plane through the origin. The vector is the plane's outward normal."""
    n = np.array([x, y, z], float)
    n /= np.sqrt(n @ n)
    return Shape(lambda p: p @ n)


# ---------------------------------------------------------------- regions, for painting
class Region(Shape):
    """A region bounded by planes. The mesh is cut exactly along these, however coarse it is."""
    def __init__(self, distance, seams):
        super().__init__(distance)
        self.seams = seams


def plane(normal, offset=0.):
    normal = np.array(normal, float)
    return Shape(lambda p: p @ normal - offset)


def beyond(x=0, y=0, z=0, offset=0.):
    """All points further along a direction than offset."""
    side = plane((x, y, z), offset)
    return Region(lambda p: -side(p), [side])


def band(low, high, axis=1):
    middle, half, normal = (low + high) / 2, (high - low) / 2, np.eye(3)[axis]
    return Region(lambda p: np.abs(p[:, axis] - middle) - half, [plane(normal, low), plane(normal, high)])


def wedges(count, share=.5, axis=1, phase=0., only=None):
    """Sectors around an axis, as on a beach ball. only: the numbers of the selected sectors."""
    a, b = {1: (0, 2), 2: (0, 1), 0: (2, 1)}[axis]
    step, seams = 2 * np.pi / count, {}
    for i in only if only is not None else range(count):
        for side in -1, 1:
            angle = (np.radians(phase) + step * (i + side * share / 2)) % np.pi
            normal = np.zeros(3)
            normal[a], normal[b] = -np.sin(angle), np.cos(angle)
            seams[round(angle, 4) % 3.1416] = plane(normal)

    def distance(p):
        turn = (np.arctan2(p[:, b], p[:, a]) - np.radians(phase)) / step
        away = np.abs(turn - np.round(turn)) - share / 2
        if only is not None:
            away = np.where(np.isin(np.round(turn) % count, only), away, 1)
        return np.hypot(p[:, a], p[:, b]) * away
    return Region(distance, list(seams.values()))


def spots(centres, radius):
    """Balls at the given places. radius: one number, or one for each."""
    radii = np.full(len(centres), radius, float) if np.isscalar(radius) else radius
    return Shape(lambda p: np.min([length(p - np.array(c, float)) - r for c, r in zip(centres, radii)], 0))


def either(*shapes, soft=0.):
    def distance(p):
        best = shapes[0](p)
        for s in shapes[1:]:
            best = soft_min(best, s(p), soft)
        return best
    if all(isinstance(s, Region) for s in shapes):
        return Region(distance, [seam for s in shapes for seam in s.seams])
    return Shape(distance)


# ---------------------------------------------------------------- outlines: lists of points
def curve(points, fine=6, closed=False):
    """A smooth line through the points."""
    p = np.array(points, float)
    n = len(p)
    ends = (p[-1:], p[:2]) if closed else (2 * p[:1] - p[1:2], 2 * p[-1:] - p[-2:-1])
    q = np.concatenate([ends[0], p, ends[1]])
    t = np.linspace(0, 1, fine, endpoint=False)[:, None]
    line = [.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t ** 2 + (3 * b - a - 3 * c + d) * t ** 3)
            for a, b, c, d in (q[i:i + 4] for i in range(n if closed else n - 1))]
    return np.concatenate(line + ([] if closed else [p[-1:]]))


def star(points, outer, inner, phase=90.):
    a = np.radians(phase) + np.pi * np.arange(2 * points) / points
    r = np.where(np.arange(2 * points) % 2, inner, outer)
    return np.stack([r * np.cos(a), r * np.sin(a)], -1)


def circle(radius, count=24, squash=1.):
    a = 2 * np.pi * np.arange(count) / count
    return np.stack([radius * np.cos(a), radius * squash * np.sin(a)], -1)


def heart(size=1.):
    t = np.linspace(0, 2 * np.pi, 40, endpoint=False)
    x, y = 16 * np.sin(t) ** 3, 13 * np.cos(t) - 5 * np.cos(2 * t) - 2 * np.cos(3 * t) - np.cos(4 * t)
    return np.stack([x, y + 2], -1) * size / 16


def flat_distance(p, outline):
    """Signed distance of points in the plane to a closed outline."""
    best, inside = np.full(len(p), 1e9), np.zeros(len(p), bool)
    for a, b in zip(outline, np.roll(outline, -1, 0)):
        side, to = b - a, p - a
        t = np.clip(to @ side / max(side @ side, TINY), 0, 1)
        best = np.minimum(best, ((to - t[:, None] * side) ** 2).sum(-1))
        if a[1] != b[1]:
            inside ^= ((a[1] > p[:, 1]) != (b[1] > p[:, 1])) & (to[:, 0] < side[0] * to[:, 1] / side[1])
    return np.sqrt(best) * np.where(inside, -1, 1)
