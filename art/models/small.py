"""Simplified meshes for distant models, for machines without a graphics card: the same vertices, but fewer triangles.

    python3 small.py    # updates them in all models; the full meshes stay unchanged

Vertices are merged with a neighbour, starting in flat areas. Borders between colours are kept.
"""
import glob
import heapq
import os
from collections import defaultdict

import numpy as np

import glb

MOVE = .01          # maximum change of the surface, relative to the model's size
FEWEST = 200


def small(points, normals, colors, faces):
    """Simplified triangles with the same vertices. None for models that already have few."""
    return Merging(points, normals, colors, faces).run() if len(faces) >= FEWEST else None


class Merging:
    def __init__(self, points, normals, colors, faces):
        self.normals, self.colors = normals, colors
        self.places, self.place = np.unique(points.astype('f4'), axis=0, return_inverse=True)
        self.places = self.places.astype(float)
        self.limit = MOVE * np.linalg.norm(np.ptp(self.places, axis=0))
        self.triangles = [list(map(int, face)) for face in faces]
        self.gone = [False] * len(faces)
        self.around = defaultdict(set)
        self.version = [0] * len(self.places)
        self.flatness = np.zeros((len(self.places), 5, 5))
        self.offers = []
        for number, triangle in enumerate(self.triangles):
            corners = [int(self.place[corner]) for corner in triangle]
            for place in corners:
                self.flatness[place] += plane(*self.places[corners])
                self.around[place].add(number)
        self.hold_borders()

    def run(self):
        for place in range(len(self.places)):
            self.offer(place)
        while self.offers:
            cost, source, target, versions = heapq.heappop(self.offers)
            if cost > self.limit:
                break
            if versions == self.version[source] + self.version[target] and self.can_merge(source, target):
                self.merge(source, target)
        return np.array([triangle for triangle, gone in zip(self.triangles, self.gone) if not gone])

    def hold_borders(self):
        """Raises the cost of moving a border between colours or the edge of a surface, with a perpendicular plane through it."""
        edges = {}
        for a, b, c in self.triangles:
            for start, end in ((a, b), (b, c), (c, a)):
                other = edges.pop((self.place[end], self.place[start]), None)
                if other is None:
                    edges[self.place[start], self.place[end]] = start, end
                elif ((self.colors[start] + self.colors[end] - self.colors[other[0]] - self.colors[other[1]]) ** 2).sum() > .002:
                    self.add_wall(start, end)
        for start, end in edges.values():
            self.add_wall(start, end)

    def add_wall(self, start, end):
        a, b = self.places[self.place[start]], self.places[self.place[end]]
        wall = plane(a, b, a + self.normals[start] * np.linalg.norm(b - a)) * 3
        self.flatness[self.place[start]] += wall
        self.flatness[self.place[end]] += wall

    def offer(self, source):
        """Calculates the cost of merging a point into each neighbour."""
        for target in {int(self.place[corner]) for number in self.around[source] for corner in self.triangles[number]} - {source}:
            point = np.append(self.places[target], 1)
            flatness = self.flatness[source] + self.flatness[target]
            cost = (max(0, point @ flatness[:4, :4] @ point) / (flatness[4, 4] or 1)) ** .5
            heapq.heappush(self.offers, (cost, source, target, self.version[source] + self.version[target]))

    def can_merge(self, source, target):
        shared = 0
        for number in self.around[source]:
            if self.corner(number, target) is not None:
                shared += 1
            elif self.turns(number, source, target) or self.partner(number, source, target) is None:
                return False
        return shared >= 2                                  # an edge with only one triangle is the border of the surface and must stay

    def merge(self, source, target):
        folded = {number for number in self.around[source] if self.corner(number, target) is not None}
        for number in self.around[source] - folded:
            self.triangles[number][self.corner(number, source)] = self.partner(number, source, target)
            self.around[target].add(number)
        self.around[source] = set()
        for number in folded:                               # done last, because the others copied their vertices from these
            self.gone[number] = True
            for corner in self.triangles[number]:
                self.around[int(self.place[corner])].discard(number)
        self.flatness[target] += self.flatness[source]
        self.version[source] += 1
        self.version[target] += 1
        self.offer(target)

    def corner(self, number, place):
        return next((i for i, corner in enumerate(self.triangles[number]) if self.place[corner] == place), None)

    def turns(self, number, source, target):
        """Whether the triangle would face the other way."""
        corners = self.places[[self.place[corner] for corner in self.triangles[number]]]
        before = np.cross(corners[1] - corners[0], corners[2] - corners[0])
        corners[self.corner(number, source)] = self.places[target]
        after = np.cross(corners[1] - corners[0], corners[2] - corners[0])
        return before @ after <= .3 * np.linalg.norm(before) * np.linalg.norm(after)

    def partner(self, number, source, target):
        """The vertex at the new place that continues the triangle's surface: same colour and most similar normal."""
        own = self.triangles[number][self.corner(number, source)]
        best, likeness = None, .2
        for near in self.around[target]:
            corner = self.triangles[near][self.corner(near, target)]
            alike = self.normals[corner] @ self.normals[own]
            if alike > likeness and ((self.colors[corner] - self.colors[own]) ** 2).sum() < .0005:
                best, likeness = corner, alike
        return best


def plane(a, b, c):
    """The squared distance to the plane through three points as a matrix, weighted with the triangle's area, which is the last element."""
    normal = np.cross(b - a, c - a)
    size = np.linalg.norm(normal)
    result = np.zeros((5, 5))
    if size > 0:
        flat = np.append(normal, -normal @ a) / size
        result[:4, :4] = np.outer(flat, flat) * size
        result[4, 4] = size
    return result


if __name__ == '__main__':
    here = os.path.dirname(os.path.abspath(__file__))
    for path in sorted(glob.glob(os.path.join(here, '../../content/models/**/*.glb'), recursive=True)):
        mesh = glb.read(path)
        fewer = small(*mesh)
        glb.write(path, os.path.basename(path)[:-4], *mesh, glb.roughness(path), fewer)
        print(f'{os.path.basename(path)[:-4]:14} {len(mesh[3]):5} triangles, {"-" if fewer is None else len(fewer):>5} from afar', flush=True)
