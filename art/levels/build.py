"""Draws up the levels and writes their tables: LevelsAConfig, IndentLvConfig, PropCubeConfig and IndentPrefabSizeConfig.

A level wants a few kinds (the targets) out of a heap with fillers. Effort rises slowly; within ten levels it swings: a hard one
is followed by a kind one. One new kind arrives a level, wanted at once, so that the player gets to know it.
`tuning.json` changes single levels, e.g. {"37": {"seconds": 20, "effort": -0.1}}: that is the place for what play has shown.
"""
import hashlib
import json
import random
import sys
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / "tables"))
from table import rows, write  # noqa: E402

LEVELS = 100
KINDS = json.loads((HERE.parent / "models/kinds.json").read_text())
BY_NAME = {kind["name"]: kind for kind in KINDS}
ALIKE = HERE.parent / "models/alike.json"
TUNING = HERE / "tuning.json"
GUIDE = ["food_9", "food_8", "food_1"]                        # the guided first level, from near to far

# The swing within ten levels: 1 to 10, 11 to 20 …; the tenth is the hard one, the first after it a rest.
SWING = [-0.20, -0.06, 0.02, 0.08, 0.20, -0.12, 0.0, 0.08, 0.14, 0.30]

# What prop cubes a level may hold, from the level that unlocks their props.
CUBES = [(5, [3002], [1]), (6, [3004], [1]), (8, [3007], [1]), (9, [3006], [1]), (10, [3002, 3007], [1, 1]), (12, [3003, 3004], [1, 1]),
         (15, [3002, 3004], [1, 1]), (20, [3006, 3007], [1, 1]), (25, [3002, 3003], [2, 1]), (30, [3004, 3007], [1, 2])]


def effort(level, tuning):
    """From 0 (play) to about 1.3 (a real test)."""
    if level <= 10:
        return (level - 1) / 30
    climb = 0.18 + 0.82 * ((level - 10) / 90) ** 0.7
    return max(0.0, climb + SWING[(level - 1) % 10] * min(1, level / 30) + tuning.get("effort", 0))


def newcomers():
    """The kind that is new in each level: popular ones first, neighbours of different outline."""
    first = ["food_10", "toy_1", "animal_1", "toy_3", "vehicle_1", "garden_1", "food_2", "toy_4", "garden_2"]
    rest = [kind["name"] for kind in KINDS if kind["name"] not in first + GUIDE]
    rest.sort(key=lambda name: hashlib.md5(name.encode()).digest())      # mixed, and the same when kinds are added
    order = first[:]
    while rest:
        recent = {BY_NAME[name]["outline"] for name in order[-4:]} | {BY_NAME[name]["family"] for name in order[-1:]}
        fits = [name for name in rest if not recent & {BY_NAME[name]["outline"], BY_NAME[name]["family"]}] or rest
        order.append(fits[0])
        rest.remove(fits[0])
    return order


def clash(a, b, alike):
    """Two toys that one must look at twice: listed as alike, or of one outline and nearly one lightness or colour."""
    a, b = BY_NAME[a], BY_NAME[b]
    if frozenset((a["name"], b["name"])) in alike:
        return True
    return a["outline"] == b["outline"] and (abs(a["lightness"] - b["lightness"]) < 12 or a["color"] == b["color"])


def choose(count, must, known, alike, weight, chance):
    """Adds kinds to those that must be there, at least five outlines, none that clash."""
    chosen = list(must)
    pool = [name for name in known if name not in chosen]
    while len(chosen) < count and pool:
        fits = [name for name in pool if not any(clash(name, other, alike) for other in chosen)]
        if not fits:
            break
        outlines = {BY_NAME[name]["outline"] for name in chosen}
        if len(outlines) < 5:
            fits = [name for name in fits if BY_NAME[name]["outline"] not in outlines] or fits
        name = chance.choices(fits, [weight(BY_NAME[other]) for other in fits])[0]
        chosen.append(name)
        pool.remove(name)
    return chosen


def share(groups, count, chance, most):
    """Spreads groups of three over kinds, evenly enough that none is a chore."""
    parts = [1] * count
    for _ in range(groups - count):
        low = min(parts)
        parts[chance.choice([i for i, n in enumerate(parts) if n <= low + 1 and n < most] or range(count))] += 1
    return parts


def build(level, known, new, alike, tuning):
    if level == 1:
        return [[BY_NAME[name]["id"], 1, 1] for name in GUIDE], 180, 0
    chance = random.Random(level * 7919 + tuning.get("seed", 0))
    e = effort(level, tuning)
    if level <= 10:
        groups = [0, 6, 8, 10, 13, 15, 17, 20, 21, 22][level - 1]
        kinds = [0, 4, 5, 6, 7, 7, 8, 9, 9, 10][level - 1]
        wanted = [0, 2, 2, 3, 3, 3, 3, 4, 3, 4][level - 1]
    else:
        groups = round(20 + 27 * min(e, 1.1))                  # 60 to 150 objects
        kinds = round(9 + 9 * min(e, 1.2))
        wanted = 3 + (e > 0.35) + (e > 0.7) + (e > 1.05 and level % 10 == 0)
    theme = chance.choice([kind["family"] for kind in KINDS])
    must = ([new] if new else []) + (GUIDE[:2] if level == 2 else [])
    chosen = choose(kinds, must, known, alike, lambda kind: 3 if kind["family"] == theme else 1, chance)
    targets = chosen[:wanted]
    for_targets = min(round(groups * (0.5 if level > 10 else 0.55)), wanted * 6)
    counts = share(for_targets, len(targets), chance, 6) + share(max(groups - for_targets, len(chosen) - len(targets)), len(chosen) - len(targets), chance, 5)
    steps = [[BY_NAME[name]["id"], n, n if name in targets else 0] for name, n in zip(chosen, counts)]

    fit = [i for i, (start, *_) in enumerate(CUBES, 1) if start <= level]
    cubes = 0
    if fit and (level % 10 in (1, 6) or level % 5 == 0 or level % 3 == 0):
        cubes = chance.choice(fit[-5:])
    taps = 3 * sum(step[2] for step in steps)
    seconds = 70 + 2.2 * taps + 0.4 * 3 * sum(step[1] for step in steps) - 25 * max(0, e - 0.8)
    return steps, max(120, min(300, round(seconds / 10) * 10)) + tuning.get("seconds", 0), cubes


def main():
    alike = {frozenset(pair[:2]) for pair in json.loads(ALIKE.read_text())} if ALIKE.exists() else set()
    tuning = json.loads(TUNING.read_text()) if TUNING.exists() else {}
    known, arriving = list(GUIDE), newcomers()
    levels, boards = [], []
    for level in range(1, LEVELS + 1):
        new = []
        if level > 1:
            new = [arriving.pop(0) for _ in range(2 if level <= 3 else 1) if arriving]
            known += new
        steps, seconds, cubes = build(level, known, new[0] if new else None, alike, tuning.get(str(level), {}))
        count = 3 * sum(step[1] for step in steps) + (sum(CUBES[cubes - 1][2]) if cubes else 0)
        hard = int(level % 10 == 0)
        boards.append((level, seconds, steps, 0, len(steps), cubes))
        levels.append((level, 0 if level == 1 else seconds, count, len(steps), new, 0, coins(level), 0, 0, [], cubes, hard, 0, 0, 0, hard, 0))
    write("IndentLvConfig", rows("id duration stepInfo collect species PropCubeLevel", *boards))
    write("LevelsAConfig", rows("id duration itemCount itemTypeCount unlockedItems buildStar coin PigCionCount flipCard Riddles PropCubeLevel Hard "
                                "FallLevel ShelterLevel Ballon HardUI RingLevel", *levels))
    write("PropCubeConfig", rows("id itemList countList", *[(i, props, counts) for i, (_, props, counts) in enumerate(CUBES, 1)]))
    write("IndentPrefabSizeConfig", rows("id name height rotateX rotateY", *[tuple(kind[c] for c in ("id", "name", "height", "frontX", "frontY")) for kind in KINDS]))
    for (level, seconds, steps, *_), row in zip(boards, levels):
        print(f"{level:>3}  {row[2]:>3} objects  {len(steps):>2} kinds  {sum(s[2] > 0 for s in steps)} wanted ({3 * sum(s[2] for s in steps):>2})  "
              f"{seconds} s  {row[6]:>2} coins  cubes {row[10]:>2}  {' '.join(BY_NAME[n]['title'] for n in row[4])}")


def coins(level):
    """Twenty for a level, a little more later on, half as much again at half-time, twice as much for the hard one."""
    base = 20 + 5 * (level > 30) + 5 * (level > 60)
    return base * 2 if level % 10 == 0 else round(base * 1.5 / 5) * 5 if level % 5 == 0 else base


if __name__ == "__main__":
    main()
