"""A toy: coloured parts, put together into one lean mesh with a colour at every corner."""
import numpy as np

import skin
from shapes import Shape, length

RED, ORANGE, YELLOW, LIME, GREEN, SEA, BLUE, PINK, DOUGH, WHITE = (
    '#ED292E', '#FF801A', '#FFD41A', '#B8DB33', '#40AD59', '#2EC78C', '#408CFA', '#FA73A8', '#EDAD5C', '#FAFAFA')
DARK, LEAF, WOOD, BROWN, SKY, CREAM, STEEL = '#29293A', '#5CBF33', '#8A5530', '#A8612E', '#A5DBFF', '#FFEBC2', '#C9D6E2'


def linear(color):
    c = np.array([int(color[i:i + 2], 16) / 255 for i in (1, 3, 5)])
    return np.where(c < .04045, c / 12.92, ((c + .055) / 1.055) ** 2.4)


class Part:
    def __init__(self, shape, color, triangles, cells):
        self.shape = shape
        points, quads = skin.net(shape, cells)
        points, self.faces = skin.thin(skin.settle(shape, points, 2), quads, triangles)
        self.points = skin.settle(shape, points)
        self.colors = np.repeat(linear(color)[None], len(self.faces), 0)
        self.washes = []

    def paint(self, region, color, fine=.16):
        """Colours what lies within the region, with a clean edge. fine: the longest triangle side along that edge."""
        for _ in range(4):
            self._refine(region, fine)
        value = region(self.points)
        near = np.abs(value) < fine * .22                   # points almost on the line move onto it
        for _ in range(3):
            p = self.points[near]
            n, g = skin.normals(self.shape, p), skin.slope(region, p, .004)
            g = g - (g * n).sum(-1)[:, None] * n
            move = region(p)[:, None] * g / np.maximum((g * g).sum(-1), .1)[:, None]
            self.points[near] = skin.settle(self.shape, p - np.clip(move, -.05, .05), 1)
        value = region(self.points)
        value[np.abs(value) < fine * .04] = 0

        a, b = self._edges(value[self.faces].min(-1) * value[self.faces].max(-1) < 0).T
        cross = value[a] * value[b] < 0
        a, b = a[cross], b[cross]
        t = value[a] / (value[a] - value[b])
        self._split(a, b, t, region)
        value = np.concatenate([value, np.zeros(len(a))])
        inside = value[self.faces].sum(-1) < 0
        self.colors[inside] = linear(color)
        return self

    def wash(self, amount, color):
        """A soft tint: amount is a shape or function that gives the share of the colour, 0 to 1, at every point."""
        self.washes.append((amount, linear(color)))
        return self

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

    def _split(self, a, b, t, region=None):
        if not len(a):
            return
        count = len(self.points)
        new = self.points[a] + t[:, None] * (self.points[b] - self.points[a])
        self.points = np.concatenate([self.points, skin.settle(self.shape, new, 2)])
        middle = {(int(i), int(j)): count + k for k, (i, j) in enumerate(zip(a, b))}
        self.faces, origin = skin.split(self.faces, middle, count)
        self.colors = self.colors[origin]


class Toy:
    """triangles: of the whole; parts share them by size, unless they ask for a number of their own."""
    def __init__(self):
        self.parts = []

    def add(self, shape, color, triangles=None, cells=None):
        if triangles is None:
            low, high = skin.extent(shape)
            size = np.sort(high - low)
            triangles = int(30 + 210 * size[2] * (.4 + .6 * size[1] / size[2]))
        part = Part(shape, color, triangles, cells or (26 if triangles < 80 else 44 if triangles < 300 else 64))
        self.parts.append(part)
        return part

    def pair(self, shape, color, triangles=None, **rest):
        """A part on the right, and its image on the left."""
        flip = np.array([-1, 1, 1])
        return [self.add(shape, color, triangles, **rest), self.add(Shape(lambda p: shape(p * flip)), color, triangles, **rest)]

    def distance(self, points):
        return np.min([part.shape(points) for part in self.parts], 0)

    def centre(self):
        """Of its mass."""
        axis = np.linspace(-2.6, 2.6, 66)
        grid = np.stack(np.meshgrid(axis, axis, axis, indexing='ij'), -1).reshape(-1, 3)
        return grid[self.distance(grid) < 0].mean(0)

    def mesh(self):
        """Points, normals, linear colours and triangles of all that can be seen."""
        points, directions, colors, faces, first = [], [], [], [], 0
        for part in self.parts:
            seen = np.ones(len(part.faces), bool)
            for other in self.parts:
                if other is not part:
                    seen &= ~(other.shape(part.points) < -.02)[part.faces].all(-1)
            face, color = part.faces[seen], part.colors[seen]
            # a point is doubled where two colours meet
            key = np.column_stack([face.reshape(-1, 1), np.repeat(np.round(color * 4096), 3, 0)]).astype(int)
            unique, pick, corner = np.unique(key, axis=0, return_index=True, return_inverse=True)
            p, c = part.points[unique[:, 0]], np.repeat(color, 3, 0)[pick]
            for amount, tint in part.washes:
                share = np.clip(amount(p), 0, 1)[:, None]
                c = c * (1 - share) + tint * share
            n = skin.normals(part.shape, p)
            points.append(p)
            directions.append(n)
            colors.append(c * self.shade(p, n)[:, None])
            faces.append(corner.reshape(-1, 3) + first)
            first += len(p)
        return tuple(np.concatenate(a) for a in (points, directions, colors, faces))

    def shade(self, points, directions):
        """Creases are a little darker, as if light hardly reached them."""
        dark = np.zeros(len(points))
        for reach in .12, .3:
            open_ = np.clip(self.distance(points + directions * reach) / reach, 0, 1)
            dark += (1 - open_) / 2
        return 1 - .38 * dark
