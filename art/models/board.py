"""The tray with the toys, and the table under it.

The origin is the centre of the tray's floor; lengths are those of the game's world. Trays of other sizes are assembled
from sides and corners: 'side' is one unit long and stretched along x, with its inner edge at z = 0 and its rim towards +z; 'corner' is a
quarter around its origin, and in the game covers +x, +z.
"""
from catalogue import piece
from shapes import *
from toy import *

WIDTH, DEPTH, CORNER = 22.8, 22.4, 2.5
RIM, HEIGHT, ROUND = 1.41, 2.35, .62
CREAM, FLOOR, TABLE, PATTERN = '#F4E3C8', '#B9B1EC', '#4C3F9E', '#5648AC'


def around(width, depth, corner, fine=8):
    """Points and outward directions along a rectangle with round corners, seen from above."""
    points, ways = [], []
    for sx, sz, start in (1, 1, 0), (-1, 1, 90), (-1, -1, 180), (1, -1, 270):
        for a in np.radians(np.linspace(start, start + 90, fine + 1)):
            way = np.array([np.cos(a), np.sin(a)])
            points.append(np.array([sx * (width / 2 - corner), sz * (depth / 2 - corner)]) + way * corner)
            ways.append(way)
    return np.array(points), np.array(ways)


def section(wide, high, edge, low=-.5, fine=5):
    """Half of a rim's cross-section, from its inner foot over the top to its outer foot: (outwards, up)."""
    turn = np.radians(np.linspace(180, 90, fine))
    inner = [(edge + edge * np.cos(a), high - edge + edge * np.sin(a)) for a in turn]
    return np.array([(0, low)] + inner + [(wide - x, y) for x, y in inner[::-1]] + [(wide, low)])


def rim_shape(width, depth, corner, wide, high, edge, low=-.5):
    def distance(p):
        q = np.abs(p[:, [0, 2]]) - (width / 2 - corner, depth / 2 - corner)
        out = length(np.maximum(q, 0)) + np.minimum(q.max(-1), 0) - corner
        s = np.stack([np.abs(out - wide / 2) - wide / 2 + edge, np.maximum(p[:, 1] - high, low - edge - p[:, 1]) + edge], -1)
        return length(np.maximum(s, 0)) + np.minimum(s.max(-1), 0) - edge
    return Shape(distance)


def sweep(points, ways, outline, closed=True):
    """Extrudes a cross-section along a line on the floor."""
    grid = points[:, None] + ways[:, None] * outline[None, :, :1]
    high = np.broadcast_to(outline[None, :, 1], grid.shape[:2])
    corners = np.stack([grid[..., 0], high, grid[..., 1]], -1).reshape(-1, 3)
    return corners, cages.grid(len(points), len(outline), closed, False)[:, ::-1]


def rim(t, width, depth, corner, wide, high, edge, color, low=-.5):
    points, faces = sweep(*around(width, depth, corner), section(wide, high, edge, low))
    t.parts.append(Part(rim_shape(width, depth, corner, wide, high, edge, low), color, points, faces, exact=True))
    return t.parts[-1]


@piece('board/tray', rough=.42)
def tray(t):
    rim(t, WIDTH, DEPTH, CORNER, RIM, HEIGHT, ROUND, CREAM)


@piece('board/floor', rough=.5)
def floor(t):
    line, ways = around(WIDTH + .2, DEPTH + .2, CORNER)
    rings = [line - ways * inset for inset in (0, .25, .6, 1.1, 1.9)]
    points = np.concatenate(rings + [np.zeros((1, 2))])
    n, last = len(line), len(line) * len(rings)
    i = np.arange(n)
    faces = np.concatenate([cages.grid(len(rings), n), np.stack([last - n + i, last - n + (i + 1) % n, np.full(n, last)], -1)])
    part = Part(half_space(0, 1, 0), FLOOR, np.stack([points[:, 0], 0 * points[:, 0], points[:, 1]], -1), faces[:, ::-1], exact=True).plain()
    wall = rim_shape(WIDTH, DEPTH, CORNER, RIM, HEIGHT, ROUND)
    part.wash(lambda p: .5 * np.clip(1 - wall(p) / 1.7, 0, 1) ** 2, '#6A5BB8')
    t.parts.append(part)


@piece('board/side', rough=.42)
def side(t):
    outline = section(RIM, HEIGHT, ROUND)
    points, faces = sweep(np.array([(.5, 0), (-.5, 0)]), np.array([(0, 1), (0, 1)]), outline, False)
    t.parts.append(Part(rim_shape(60, 60, 1, RIM, HEIGHT, ROUND).at(0, 0, -30), CREAM, points, faces, exact=True))


@piece('board/corner', rough=.42)
def corner(t):
    a = np.radians(np.linspace(90, 180, 9))
    ways = np.stack([np.cos(a), np.sin(a)], -1)
    points, faces = sweep(ways * CORNER, ways, section(RIM, HEIGHT, ROUND), False)
    t.parts.append(Part(rim_shape(2 * CORNER, 2 * CORNER, CORNER, RIM, HEIGHT, ROUND), CREAM, points, faces, exact=True))


def plate(outline, high, edge, color):
    """A raised patch on the floor, with a soft upper edge."""
    outline = np.array(outline, float)
    ahead = np.roll(outline, -1, 0) - np.roll(outline, 1, 0)
    ways = np.stack([-ahead[:, 1], ahead[:, 0]], -1) / length(ahead)[:, None]
    rings = [(0, 0), (0, high - edge), (edge, high)]
    points = np.concatenate([np.column_stack([outline + ways * inset, np.full(len(outline), y)]) for inset, y in rings] + [[(0, 0, high)]])
    n, i = len(outline), np.arange(len(outline))
    top = np.stack([2 * n + i, 2 * n + (i + 1) % n, np.full(n, 3 * n)], -1)
    faces = np.concatenate([cages.grid(3, n), top])
    part = Part(slab(outline, 2 * high, edge / 2), color, points, faces, exact=True).plain()
    return part.turned(-90, 0, 0)


def pattern(t, columns, rows, step, color, size=1.):
    """Alternating raised stars and dots on the plane y = 0."""
    stamps = [plate(curve(star(5, 1.3, .82, 100), 2, True) * size, .26 * size, .16 * size, color), plate(circle(.7 * size, 14), .24 * size, .16 * size, color)]
    for i in range(columns):
        for j in range(rows):
            x, z = (i - (columns - 1) / 2) * step, (j - (rows - 1) / 2 + (i % 2) / 2) * step
            t.parts.append(stamps[(i + j) % 2].moved(x, 0, z))


@piece('board/table', rough=.5)
def table(t):
    """Half a unit below the floor of the tray."""
    t.parts = [part.moved(0, -.5, 0) for part in ground().parts]


def ground():
    t = Toy()
    t.parts.append(Part(half_space(0, 1, 0), TABLE, np.array([(-60, 0, -60), (60, 0, -60), (60, 0, 60), (-60, 0, 60.)]), np.array([(0, 2, 1), (0, 3, 2)]), exact=True).plain())
    pattern(t, 5, 11, 6.4, PATTERN)
    return t


# The row of seven slots. The origin is the centre of the plate's underside; slots are 3.55 apart.
SLOTS, STEP, PLATE, WELL = 7, 3.55, (25.7, 4.2), (3.3, 3.2)
PLATE_ROUND, WELL_ROUND, PLATE_HIGH, WELL_DEEP, PLATE_EDGE = 1.25, .83, 1., .5, .22
LILAC = '#A99CE6'
CUP, CUP_ROUND = (2.45, 2.45), 1.2                 # for the plates of album backgrounds, where toys are smaller


def flat_box(p, size, corner):
    """Distance to a rectangle with round corners, seen from above."""
    q = np.abs(p) - np.array(size) / 2 + corner
    return length(np.maximum(q, 0)) + np.minimum(q.max(-1), 0) - corner


def reach(middle, ways, distance, far=30.):
    """The distance from a point inside an outline to the outline, in each direction."""
    near, far = np.zeros(len(ways)), np.full(len(ways), far)
    for _ in range(40):
        half = (near + far) / 2
        inside = distance(middle + ways * half[:, None]) < 0
        near, far = np.where(inside, half, near), np.where(inside, far, half)
    return near


@piece('board/slots', rough=.42)
def slots(t): plate_with(t, WELL, WELL_ROUND)

@piece('board/cups', rough=.42)
def cups(t): plate_with(t, CUP, CUP_ROUND)

def plate_with(t, hole, hole_round):
    middles = [np.array([(i - (SLOTS - 1) / 2) * STEP, 0]) for i in range(SLOTS)]

    def distance(p):
        high, edge = PLATE_HIGH, PLATE_EDGE
        flat, up = p[:, [0, 2]], p[:, 1]
        s = np.stack([flat_box(flat, PLATE, PLATE_ROUND) + edge, up - high + edge], -1)
        plate = length(np.maximum(s, 0)) + np.minimum(s.max(-1), 0) - edge
        x = flat[:, 0] - np.clip(np.round(flat[:, 0] / STEP), -(SLOTS // 2), SLOTS // 2) * STEP
        well = np.maximum(flat_box(np.stack([x, flat[:, 1]], -1), hole, hole_round), high - WELL_DEEP - up)
        return -soft_min(-plate, well, .16)

    shape = Shape(distance)
    for i, middle in enumerate(middles):
        ends = [(sx * (STEP / 2 if 0 < i < SLOTS - 1 or (sx > 0) == (i == 0) else (PLATE[0] - (SLOTS - 1) * STEP) / 2 - .2), sz * (PLATE[1] / 2 - .2))
                for sx in (-1, 1) for sz in (-1, 1)]
        line, _ = around(*hole, hole_round, 6)
        angles = np.sort(np.concatenate([np.arctan2(line[:, 1], line[:, 0]), [np.arctan2(z, x) for x, z in ends]]))
        ways = np.stack([np.cos(angles), np.sin(angles)], -1)

        def cell(p):
            strip = np.abs(p[:, 0] - middle[0]) - STEP / 2
            strip[(p[:, 0] < middle[0]) if i == 0 else (p[:, 0] > middle[0]) if i == SLOTS - 1 else np.zeros(len(p), bool)] = -1
            return np.maximum(strip, flat_box(p, np.array(PLATE) - .4, PLATE_ROUND - .2))

        def ring(grow, high):
            far = reach(middle, ways, lambda p: flat_box(p - middle, np.array(hole) + 2 * grow, hole_round + grow))
            return middle + ways * far[:, None], high
        floor_high, top = PLATE_HIGH - WELL_DEEP, PLATE_HIGH
        rings = [ring(-.5, floor_high), ring(-.02, floor_high), ring(0, top - .1), ring(.03, top - .03), ring(.1, top),
                 (middle + ways * reach(middle, ways, cell)[:, None], top)]
        points = np.concatenate([np.column_stack([p[:, 0], np.full(len(p), y), p[:, 1]]) for p, y in rings] + [[(middle[0], floor_high, 0)]])
        n, j = len(ways), np.arange(len(ways))
        faces = np.concatenate([cages.grid(len(rings), n), np.stack([np.full(n, n * len(rings)), (j + 1) % n, j], -1)])
        part = Part(shape, CREAM, points, faces, exact=True)
        part.colors[part.points[part.faces].mean(1)[:, 1] < top - .04] = linear(LILAC)
        t.parts.append(part)

    line, ways = around(*PLATE, PLATE_ROUND)
    turn = np.radians(np.linspace(90, 0, 5))
    outline = np.array([(-.3, PLATE_HIGH)] + [(PLATE_EDGE * (np.cos(a) - 1), PLATE_HIGH + PLATE_EDGE * (np.sin(a) - 1)) for a in turn] + [(0, -.5)])
    points, faces = sweep(line, ways, outline)
    t.parts.append(Part(shape, CREAM, points, faces, exact=True))
