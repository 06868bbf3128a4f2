"""Draws up the levels and writes their tables: LevelsAConfig, IndentLvConfig, PropCubeConfig and IndentPrefabSizeConfig.

A level wants a few kinds (the targets) out of a heap with fillers. plan.py says what each is about; here it gets its toys and their numbers.
`tuning.json` holds what play has shown, e.g. {"37": {"seconds": 180, "groups": -2, "seed": 1}}.
"""
import json
import random
import sys
from pathlib import Path

from plan import LEVELS, THEMES

HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / "tables"))
from table import rows, write  # noqa: E402

KINDS = json.loads((HERE.parent / "models/kinds.json").read_text())
BY_TITLE = {kind["title"]: kind for kind in KINDS}
ALIKE = {frozenset(pair[:2]) for pair in json.loads((HERE.parent / "models/alike.json").read_text())}
TUNING = HERE / "tuning.json"
GUIDE = ["pear", "doughnut", "apple"]                         # the guided first level, from near to far

# For each sort of level: groups of three, kinds, wanted kinds, and the share of groups that is wanted. From level 11 to 100.
SORTS = {
    "easy": ((18, 28), (7, 11), (3, 3), 0.6),
    "plain": ((22, 42), (9, 16), (3, 5), 0.5),
    "rush": ((20, 36), (6, 8), (3, 4), 0.65),
    "market": ((24, 46), (13, 20), (4, 6), 0.45),
    "search": ((24, 42), (9, 14), (2, 2), 0.28),
    "test": ((28, 48), (11, 18), (4, 6), 0.5),
}
# The first levels, from the second on: groups, kinds, wanted kinds, wanted groups.
FIRST = [(7, 4, 3, 5), (9, 5, 3, 6), (12, 6, 3, 8), (15, 7, 3, 10), (17, 7, 3, 11), (18, 8, 3, 11), (20, 9, 4, 12), (21, 7, 3, 14), (24, 10, 4, 14)]
PURE = {"round", "long", "yellow", "red", "blue", "green"}    # with enough toys these themes mix with nothing else

# What prop cubes a level may hold, from the level that unlocks their props.
CUBES = [(5, [3002], [1]), (6, [3004], [1]), (8, [3007], [1]), (9, [3006], [1]), (10, [3002, 3007], [1, 1]), (12, [3003, 3004], [1, 1]),
         (15, [3002, 3004], [1, 1]), (20, [3006, 3007], [1, 1]), (25, [3002, 3003], [2, 1]), (30, [3004, 3007], [1, 2])]


def clash(a, b):
    """Two toys that one must look at twice."""
    a, b = BY_TITLE[a], BY_TITLE[b]
    return frozenset((a["name"], b["name"])) in ALIKE or a["outline"] == b["outline"] and a["color"] == b["color"]


def choose(count, new, theme, known, chance):
    """The new toys, then those of the theme, then others. None clash, and few share a colour."""
    own = [title for title in known if title in THEMES[theme].split(", ")]
    others = [title for title in known if title not in own]
    chance.shuffle(own)
    chance.shuffle(others)
    is_pure = theme in PURE and len(own) > 5
    most = count if is_pure else (count + 4) // 7              # of one colour
    chosen = []
    for title in new + own + ([] if is_pure else others):
        colours = [BY_TITLE[other]["color"] for other in chosen]
        if (len(chosen) < count and title not in chosen and not any(clash(title, other) for other in chosen)
                and (title in new or colours.count(BY_TITLE[title]["color"]) < most + (title in own))):
            chosen.append(title)
    return chosen


def share(groups, count, chance):
    """Spreads groups of three over kinds, evenly enough that none is a chore."""
    parts = [1] * count
    for _ in range(groups - count):
        low = min(parts)
        parts[chance.choice([i for i, n in enumerate(parts) if n <= low + 1])] += 1
    return parts


def size(level, sort):
    """Groups, kinds, wanted kinds and wanted groups."""
    if level <= 10:
        return FIRST[level - 2]
    climb = ((level - 11) / 89) ** 0.7
    groups, kinds, wanted = (round(low + (high - low) * climb) for low, high in SORTS[sort][:3])
    return groups, kinds, wanted, round(groups * SORTS[sort][3])


def build(level, sort, theme, new, known, tuning):
    chance = random.Random(level * 7919 + tuning.get("seed", 0))
    groups, kinds, wanted, for_wanted = size(level, sort)
    groups += tuning.get("groups", 0)
    chosen = choose(kinds + tuning.get("kinds", 0), new, theme, known, chance)
    targets, fillers = chosen[:wanted], chosen[wanted:]
    counts = share(max(for_wanted, wanted), wanted, chance) + share(max(groups - for_wanted, len(fillers)), len(fillers), chance)
    steps = [[BY_TITLE[title]["id"], count, count if title in targets else 0] for title, count in zip(chosen, counts)]

    cubes = 0
    fit = [i for i, (start, *_) in enumerate(CUBES, 1) if start <= level]
    if fit and (level <= 10 or level % 10 in (1, 6) or level % 5 == 0 or level % 3 == 0):
        cubes = chance.choice(fit[-5:]) if level > 10 else fit[-1]
    seconds = 60 + 1.2 * 3 * for_wanted + 0.4 * 3 * groups
    return steps, tuning.get("seconds", max(60, round(seconds / 10) * 10)), cubes


def coins(level):
    """Twenty for a level, a little more later on, half as much again at half-time, twice as much for the hard one."""
    base = 20 + 5 * (level > 30) + 5 * (level > 60)
    return base * 2 if level % 10 == 0 else round(base * 1.5 / 5) * 5 if level % 5 == 0 else base


def main():
    tuning = json.loads(TUNING.read_text()) if TUNING.exists() else {}
    plan = [[part.strip() for part in line.split("|")] for line in LEVELS.strip().splitlines()]
    known = list(GUIDE)
    boards = [(1, 180, [[BY_TITLE[title]["id"], 1, 1] for title in GUIDE], 0, 3, 0)]
    levels = [(1, 0, 9, 3, [], 0, coins(1), 0, 0, [], 0, 0, 0, 0, 0, 0, 0)]
    for level, (sort, theme, name, arriving) in enumerate(plan, 2):
        new = arriving.split(", ")
        steps, seconds, cubes = build(level, sort, theme, new, known, tuning.get(str(level), {}))
        known += new
        count = 3 * sum(step[1] for step in steps) + (sum(CUBES[cubes - 1][2]) if cubes else 0)
        hard = int(sort == "test")
        boards.append((level, seconds, steps, 0, len(steps), cubes))
        levels.append((level, seconds, count, len(steps), [BY_TITLE[title]["name"] for title in new], 0, coins(level), 0, 0, [], cubes, hard, 0, 0, 0, hard, 0))
        print(f"{level:>3}  {name:<18}  {count:>3} objects  {len(steps):>2} kinds  {sum(s[2] > 0 for s in steps)} wanted ({3 * sum(s[2] for s in steps):>2})  "
              f"{seconds:>3} s  {coins(level):>2} coins  cubes {cubes:>2}  {', '.join(KINDS[s[0] - 1]['title'] for s in steps)}")
    assert not set(BY_TITLE) - set(known), "toys that no level brings"
    write("IndentLvConfig", rows("id duration stepInfo collect species PropCubeLevel", *boards))
    write("LevelsAConfig", rows("id duration itemCount itemTypeCount unlockedItems buildStar coin PigCionCount flipCard Riddles PropCubeLevel Hard "
                                "FallLevel ShelterLevel Ballon HardUI RingLevel", *levels))
    write("PropCubeConfig", rows("id itemList countList", *[(i, props, counts) for i, (_, props, counts) in enumerate(CUBES, 1)]))
    write("IndentPrefabSizeConfig", rows("id name height rotateX rotateY", *[tuple(kind[c] for c in ("id", "name", "height", "frontX", "frontY")) for kind in KINDS]))


if __name__ == "__main__":
    main()
