"""A toy: coloured parts, joined into one mesh with few triangles and a colour at every vertex."""
import copy

import numpy as np

import skin
from shapes import Region, Shape, ball, length, rod, rotation, tube

RED, ORANGE, YELLOW, LIME, GREEN, SEA, BLUE, PINK, DOUGH, WHITE = (
    '#ED292E', '#FF801A', '#FFD41A', '#B8DB33', '#40AD59', '#2EC78C', '#408CFA', '#FA73A8', '#EDAD5C', '#FAFAFA')
DARK, LEAF, WOOD, BROWN, SKY, CREAM, STEEL = '#29293A', '#5CBF33', '#8A5530', '#A8612E', '#A5DBFF', '#FFEBC2', '#C9D6E2'


def linear(color):
    c = np.array([int(color[i:i + 2], 16) / 255 for i in (1, 3, 5)])
    return np.where(c < .04045, c / 12.92, ((c + .055) / 1.055) ** 2.4)


def hit(shape, start, toward):
    """The first point of a shape on the line from start."""
    start, toward = np.array(start, float), np.array(toward, float) / np.linalg.norm(toward)
    way = np.linspace(0, 6, 601)
    inside = np.nonzero(shape(start + way[:, None] * toward) < 0)[0]
    assert len(inside), f'nothing on the way from {start} to {toward}'
    return skin.settle(shape, (start + way[inside[0]] * toward)[None])[0]


def front(shape, x, y):
    return hit(shape, (x, y, 3), (0, 0, -1))


def outside(shape, toward, middle=(0, 0, 0)):
    """The outermost point in a direction from the middle."""
    toward = np.array(toward, float) / np.linalg.norm(toward)
    return hit(shape, np.array(middle) + toward * 4, -toward)


class Part:
    def __init__(self, shape, color, points, faces, exact=False):
        self.shape, self.faces = shape, faces
        self.points = points if exact else skin.settle(shape, points)
        self.colors = np.repeat(linear(color)[None], len(self.faces), 0)
        self.washes, self.creases, self.sharp, self.faced = [], True, False, []

    def paint(self, region, color, fine=.16):
        """Colours the region with a clean edge. fine: the maximum triangle length along a curved edge."""
        if isinstance(region, Region):
            for seam in region.seams:
                self._seam(seam, .06)
        else:
            for _ in range(4):
                self._refine(region, fine)
            self._seam(region, fine * .22)
        self.colors[region(self.points[self.faces].mean(1)) < 0] = linear(color)
        return self

    def _seam(self, line, near):
        """Cuts triangles where a function is zero. Points close to this line are moved onto it."""
        move = np.abs(line(self.points)) < near
        for _ in range(3):
            p = self.points[move]
            n, g = skin.normals(self.shape, p), skin.slope(line, p, .004)
            g = g - (g * n).sum(-1)[:, None] * n
            step = line(p)[:, None] * g / np.maximum((g * g).sum(-1), .1)[:, None]
            self.points[move] = skin.settle(self.shape, p - np.clip(step, -.05, .05), 1)
        value = line(self.points)
        value[np.abs(value) < near * .2] = 0
        a, b = self._edges(value[self.faces].min(-1) * value[self.faces].max(-1) < 0).T
        cross = value[a] * value[b] < 0
        a, b = a[cross], b[cross]
        self._split(a, b, value[a] / (value[a] - value[b]))

    def wash(self, amount, color):
        """A gradual tint. amount: a shape or function that returns the share of the colour, 0 to 1, at every point."""
        self.washes.append((amount, linear(color)))
        return self

    def face(self, color, shape):
        """Takes the normals of all surfaces with this colour from another shape, so that an edge between two colours looks sharp."""
        self.faced.append((linear(color), shape))
        return self

    def plain(self):
        """Without darker creases, which would blur over long triangles."""
        self.creases = False
        return self

    def turned(self, x=0, y=0, z=0):
        """A copy, rotated around the origin."""
        other = copy.copy(self)
        other.shape, other.points = self.shape.turn(x, y, z), self.points @ rotation(x, y, z).T
        return other

    def moved(self, x=0, y=0, z=0):
        other = copy.copy(self)
        other.shape, other.points = self.shape.at(x, y, z), self.points + (x, y, z)
        return other

    def _edges(self, faces):
        e = self.faces[faces][:, [0, 1, 1, 2, 2, 0]].reshape(-1, 2)
        return np.unique(np.sort(e, 1), axis=0).reshape(-1, 2)

    def _refine(self, region, fine):
        value = region(self.points)[self.faces]
        corner = self.points[self.faces]
        reach = length(corner - np.roll(corner, 1, 1)).max(-1)
        a, b = self._edges(np.abs(value).min(-1) < reach * .6).T
        long = length(self.points[a] - self.points[b]) > fine
        self._split(a[long], b[long], np.full(long.sum(), .5))

    def _split(self, a, b, t):
        if not len(a):
            return
        count = len(self.points)
        new = self.points[a] + t[:, None] * (self.points[b] - self.points[a])
        self.points = np.concatenate([self.points, skin.settle(self.shape, new, 2)])
        middle = {(int(i), int(j)): count + k for k, (i, j) in enumerate(zip(a, b))}
        self.faces, origin = skin.split(self.faces, middle, count)
        self.colors = self.colors[origin]


class Toy:
    """Parts share the triangles by size, unless they request a number of their own."""
    def __init__(self):
        self.parts = []

    def add(self, shape, color, triangles=None, cells=None):
        if triangles is None:
            low, high = skin.extent(shape)
            size = np.sort(high - low)
            triangles = int(30 + 310 * size[2] * (.3 + .7 * size[1] / size[2]))
        if shape.cage and not cells:
            points, faces = shape.cage(triangles)
        else:
            points, quads = skin.net(shape, cells or (26 if triangles < 80 else 44 if triangles < 300 else 64))
            points, faces = skin.thin(skin.settle(shape, points, 2), quads, triangles)
        self.parts.append(Part(shape, color, points, faces))
        return self.parts[-1]

    def egg(self, at, radii, color, aim=(0, 0, 1), level=1):
        """A small ball or egg, cheaper than a shape. Its third radius points in the direction aim."""
        radii = [radii] * 3 if np.isscalar(radii) else radii
        self.add(ball(*radii).aim(aim).at(*at), color, (20, 80, 320)[level])
        return self.parts[-1]

    def stud(self, shape, at, color, radius, thick=.05, level=1, tall=1.):
        """A flat dot on the surface of a shape."""
        return self.egg(at, (radius, radius * tall, thick), color, skin.normals(shape, np.array([at]), .03)[0], level)

    def spike(self, at, aim, radius, long, color, tip=None, sides=6):
        """A low cone with a rounded tip."""
        aim = np.array(aim, float) / np.linalg.norm(aim)
        x = np.cross((0, 1, 0) if abs(aim[1]) < .95 else (1, 0, 0), aim)
        x /= np.linalg.norm(x)
        y, a = np.cross(aim, x), 2 * np.pi * np.arange(sides) / sides
        circle = np.cos(a)[:, None] * x + np.sin(a)[:, None] * y
        points = np.concatenate([circle * radius, circle * radius * .3 + aim * long * .8, [aim * long]]) + at
        i, j = np.arange(sides), (np.arange(sides) + 1) % sides
        faces = np.concatenate([np.stack([i, j, j + sides], -1), np.stack([i, j + sides, i + sides], -1),
                                np.stack([i + sides, j + sides, np.full(sides, 2 * sides)], -1)])
        shape = rod(at, np.array(at) + aim * long * .94, radius, radius * .2)
        part = Part(shape, color, points, faces, exact=True)
        if tip:
            part.colors[2 * sides:] = linear(tip)
        self.parts.append(part)
        return part

    def eyes(self, shape, x, y, radius=.12, tall=1.2, glint=True):
        for side in -1, 1:
            at = front(shape, side * x, y)
            self.stud(shape, at, DARK, radius, radius * .55, 1, tall)
            if glint:
                n = skin.normals(shape, at[None], .03)[0]
                self.egg(at + n * radius * .45 + np.array([.3, .42 * tall, 0]) * radius, radius * .3, WHITE, n, 0)

    def cheeks(self, shape, x, y, radius=.13, color='#FF7F94'):
        for side in -1, 1:
            self.stud(shape, front(shape, side * x, y), color, radius, .03, 1, .75)

    def smile(self, shape, y, width=.3, depth=.1, thick=.03, color=DARK, x=0):
        path = [front(shape, x + width / 2 * s, y + depth * (s * s - 1)) for s in (-1, -.55, 0, .55, 1)]
        self.add(tube(path, thick, 2), color, 110)

    def pair(self, shape, color, triangles=None, **rest):
        """A part on the right, and its mirror image on the left."""
        flip = np.array([-1, 1, 1])
        right = self.add(shape, color, triangles, **rest)
        self.parts.append(Part(Shape(lambda p: shape(p * flip)), color, right.points * flip, right.faces[:, ::-1], exact=True))
        return self.parts[-2:]

    def distance(self, points):
        return np.min([part.shape(points) for part in self.parts], 0)

    def centre(self):
        """The centre of mass."""
        axis = np.linspace(-2.6, 2.6, 66)
        grid = np.stack(np.meshgrid(axis, axis, axis, indexing='ij'), -1).reshape(-1, 3)
        return grid[self.distance(grid) < 0].mean(0)

    def mesh(self):
        """Points, normals, linear colours and triangles of all visible parts."""
        points, directions, colors, faces, first = [], [], [], [], 0
        for part in self.parts:
            seen = np.ones(len(part.faces), bool)
            for other in self.parts:
                if other is not part:
                    seen &= ~(other.shape(part.points) < -.02)[part.faces].all(-1)
            face, color = part.faces[seen], part.colors[seen]
            if part.sharp:                                  # every face has its own vertices and a single normal
                p = part.points[face]
                n = np.cross(p[:, 1] - p[:, 0], p[:, 2] - p[:, 0])
                points.append(p.reshape(-1, 3))
                directions.append(np.repeat(n / length(n)[:, None], 3, 0))
                colors.append(np.repeat(color, 3, 0))
                faces.append(np.arange(3 * len(face)).reshape(-1, 3) + first)
                first += 3 * len(face)
                continue
            # a vertex is duplicated where two colours meet
            key = np.column_stack([face.reshape(-1, 1), np.repeat(np.round(color * 4096), 3, 0)]).astype(int)
            unique, pick, corner = np.unique(key, axis=0, return_index=True, return_inverse=True)
            p, c = part.points[unique[:, 0]], np.repeat(color, 3, 0)[pick]
            for amount, tint in part.washes:
                share = np.clip(amount(p), 0, 1)[:, None]
                c = c * (1 - share) + tint * share
            n = skin.normals(part.shape, p)
            for tint, shape in part.faced:
                own = np.abs(np.repeat(color, 3, 0)[pick] - tint).max(1) < 1e-6
                n[own] = skin.normals(shape, p[own])
            points.append(p)
            directions.append(n)
            colors.append(c * self.shade(p, n)[:, None] if part.creases else c)
            faces.append(corner.reshape(-1, 3) + first)
            first += len(p)
        return tuple(np.concatenate(a) for a in (points, directions, colors, faces))

    def shade(self, points, directions):
        """Makes creases slightly darker, as if less light reached them."""
        dark = np.zeros(len(points))
        for reach in .12, .3:
            open_ = np.clip(self.distance(points + directions * reach) / reach, 0, 1)
            dark += (1 - open_) / 2
        return 1 - .38 * dark
