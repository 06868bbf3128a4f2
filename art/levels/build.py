"""Creates the levels and writes their tables: LevelsAConfig, IndentLvConfig, PropCubeConfig, IndentPrefabSizeConfig, FallLevelConfig and ShelterLevelConfig.

In each level the player collects a few kinds (the targets) from a heap that also contains fillers. plan.py describes the levels; this script picks the toys and their numbers.
`tuning.json` has corrections from test games, e.g. {"37": {"seconds": 180, "groups": -2, "seed": 1}}.
"""
import json
import random
import sys
from dataclasses import dataclass
from pathlib import Path

from plan import LEVELS, THEMES

HERE = Path(__file__).resolve().parent
sys.path.append(str(HERE.parent / "tables"))
from table import rows, write  # noqa: E402

KINDS = json.loads((HERE.parent / "models/kinds.json").read_text())
BY_TITLE = {kind["title"]: kind for kind in KINDS}
ALIKE = {frozenset(pair) for name in ("alike", "apart") for pair in json.loads((HERE.parent / f"models/{name}.json").read_text())}
TUNING = HERE / "tuning.json"
GUIDE = ["pear", "doughnut", "apple"]                         # the tutorial level, from near to far

# For each type of level: groups of three, kinds, wanted kinds, and the share of groups that is wanted. For levels 11 to 100.
SORTS = {
    "easy": ((25, 32), (6, 8), (3, 3), 0.65),
    "plain": ((23, 40), (8, 10), (3, 4), 0.5),
    "rush": ((20, 36), (6, 8), (3, 4), 0.65),
    "market": ((24, 43), (11, 12), (4, 5), 0.45),
    "search": ((24, 34), (9, 10), (2, 2), 0.3),
    "test": ((28, 45), (9, 11), (4, 5), 0.5),
}
# The same from level 101 on, where the difficulty rises again every fifty levels.
LATER = {
    "easy": ((25, 30), (6, 7), (3, 3), 0.65),
    "plain": ((26, 32), (8, 9), (3, 3), 0.5),
    "rush": ((24, 30), (6, 7), (3, 4), 0.65),
    "market": ((27, 32), (10, 10), (4, 4), 0.5),
    "search": ((25, 30), (8, 9), (2, 2), 0.3),
    "test": ((30, 31), (8, 8), (4, 4), 0.55),
}
# The first levels, from the second on: groups, kinds, wanted kinds, wanted groups.
FIRST = [(11, 4, 3, 9), (13, 5, 3, 11), (17, 6, 3, 14), (22, 7, 3, 17), (22, 7, 3, 17), (23, 8, 3, 17), (23, 8, 3, 17), (24, 8, 3, 18), (27, 9, 4, 18)]
RING_LEVELS = 6                                               # rows of LevelsRingConfig
COLOURS = {"yellow", "red", "blue", "green", "white", "orange"}                  # with these themes only the wanted toys have the theme's colour, so that the eye can rest

# Possible contents of prop cubes, with the level from which each row applies: the one that unlocks the prop.
CUBES = [(5, [3002], [1]), (6, [3004], [1]), (8, [3007], [1]), (9, [3006], [1]), (10, [3002, 3007], [1, 1]), (12, [3003, 3004], [1, 1]),
         (15, [3002, 3004], [1, 1]), (20, [3006, 3007], [1, 1]), (25, [3002, 3003], [2, 1]), (30, [3004, 3007], [1, 2])]

# From these levels on, in every tenth level toys fall into the row by themselves, or a cloud covers part of the board. Later levels take longer and so leave more time:
# seconds for each falling toy; when each cloud comes, in seconds since the start of the level, and for how many it stays.
FALLING_FROM, FALLING = 24, [20, 20, 22, 28, 30]
CLOUDS_FROM, CLOUDS = 29, [(["15-20", "45-55"], [10, 10]), (["15-20", "45-55", "80-90"], [12, 12, 12]), (["12-18", "40-48", "68-78", "98-110"], [14, 14, 14, 14])]


@dataclass
class Level:
    number: int
    name: str
    sort: str
    theme: str
    new: list
    steps: list
    cubes: int
    seconds: int

    @property
    def falling(self):
        return row_of(self.number, FALLING_FROM, FALLING)

    @property
    def clouds(self):
        return row_of(self.number, CLOUDS_FROM, CLOUDS)

    @property
    def objects(self):
        return 3 * sum(step[1] for step in self.steps) + (sum(CUBES[self.cubes - 1][2]) if self.cubes else 0)


def clash(a, b):
    """Whether two toys are easy to confuse."""
    a, b = BY_TITLE[a], BY_TITLE[b]
    return frozenset((a["name"], b["name"])) in ALIKE or a["outline"] == b["outline"] and a["color"] == b["color"]


def choose(count, wanted, named, theme, known, chance):
    """The toys named in the plan, then those of the theme, then others. No two are easy to confuse, and few have the same colour."""
    own = [title for title in known if title in THEMES[theme].split(", ")]
    others = [title for title in known if title not in own]
    chance.shuffle(own)
    chance.shuffle(others)
    most = count if theme in COLOURS else (count + 4) // 7     # with the same colour
    chosen = []
    while len(chosen) < count:
        for title in named + own + others:
            colours = [BY_TITLE[other]["color"] for other in chosen]
            if (len(chosen) < count and title not in chosen and not any(clash(title, other) for other in chosen)
                    and (title in named or colours.count(BY_TITLE[title]["color"]) < most + (title in own))
                    and not (theme in COLOURS and title in own and len(chosen) >= wanted)):
                chosen.append(title)
        most += 1
    return chosen


def share(groups, count, chance):
    """Distributes groups of three evenly over the kinds."""
    parts = [1] * count
    for _ in range(groups - count):
        low = min(parts)
        parts[chance.choice([i for i, n in enumerate(parts) if n <= low + 1])] += 1
    return parts


def size(level, sort):
    """Groups, kinds, wanted kinds and wanted groups."""
    if level <= 10:
        return FIRST[level - 2]
    sizes, climb = (SORTS, ((level - 11) / 89) ** 0.7) if level <= 100 else (LATER, (level - 101) % 50 / 49)
    groups, kinds, wanted = (round(low + (high - low) * climb) for low, high in sizes[sort][:3])
    return groups, kinds, wanted, round(groups * sizes[sort][3])


def toys(level, sort, theme, named, known, tuning):
    """For each kind: its id, groups of three, and how many of them are wanted."""
    chance = random.Random(level * 7919 + tuning.get("seed", 0))
    groups, kinds, wanted, for_wanted = size(level, sort)
    groups += tuning.get("groups", 0)
    chosen = choose(kinds + tuning.get("kinds", 0), wanted, named, theme, known, chance)
    targets, fillers = chosen[:wanted], chosen[wanted:]
    counts = share(max(for_wanted, wanted), wanted, chance) + share(max(groups - for_wanted, len(fillers)), len(fillers), chance)
    return [[BY_TITLE[title]["id"], count, count if title in targets else 0] for title, count in zip(chosen, counts)]


def clock(sort, steps):
    """Seconds in which most players finish. Searching takes longer."""
    return round((35 + sum(1.8 * step[1] + 2.4 * step[2] for step in steps)) * (1.4 if sort == "search" else 1) / 5) * 5


def cubes(level):
    """A row of CUBES. The first rows hold the props that were introduced most recently."""
    fit = [i for i, (start, *_) in enumerate(CUBES, 1) if start <= level]
    if level <= 10:
        return fit[-1] if fit else 0
    return fit[-5:][level // 3 % 5] if level % 10 in (1, 6) or level % 5 == 0 or level % 3 == 0 else 0


def row_of(level, start, rows):
    """The row for a level: each of the rows is used equally often in the first hundred levels, and the last one for all later levels. 0 if the level is of another type."""
    return min(len(rows), 1 + (level - start) // 10 * len(rows) // 8) if level >= start and (level - start) % 10 == 0 else 0


def coins(level):
    """50 % more for every fifth level, and twice as much for the hard tenth one."""
    return 40 if level % 10 == 0 else 30 if level % 5 == 0 else 20


def lucky_cards(level):
    """Lucky cards follow the level before each fifth one, from level 18 on."""
    return int(level > 10 and level % 10 == 8)


def rings(level):
    """The ring level opened by winning this level, in order, or none."""
    return (level // 15 - 1) % RING_LEVELS + 1 if level % 15 == 0 else 0


def draw():
    """Creates all levels."""
    tuning = json.loads(TUNING.read_text()) if TUNING.exists() else {}
    known = list(GUIDE)
    levels = [Level(1, "Guide", "guide", "fruit", [], [[BY_TITLE[title]["id"], 1, 1] for title in GUIDE], 0, 180)]
    for number, line in enumerate(LEVELS.strip().splitlines(), 2):
        sort, theme, name, *named = (part.strip() for part in line.split("|"))
        named = named[0].split(", ") if named else []
        new = [title for title in named if title not in known]
        steps = toys(number, sort, theme, named, known, tuning.get(str(number), {}))
        known += new
        levels.append(Level(number, name, sort, theme, new, steps, cubes(number), tuning.get(str(number), {}).get("seconds", clock(sort, steps))))
    missing = BY_TITLE.keys() - known
    assert not missing, f"plan.py: no level introduces {', '.join(sorted(missing))}"
    return levels


def check():
    """Stops at mistakes that the levels wouldn't show."""
    lists = [*THEMES.values(), *(line.split("|")[3] for line in LEVELS.splitlines() if line.count("|") == 3)]
    unknown = {title.strip() for titles in lists for title in titles.split(",")} - BY_TITLE.keys()
    assert not unknown, f"plan.py: no toy is called {', '.join(sorted(unknown))}"
    # A cloud that is due before the last one has left never comes, and neither do those after it.
    for ranges, stays in CLOUDS:
        for before, stay, after in zip(ranges, stays, ranges[1:]):
            assert int(before.split("-")[1]) + stay <= int(after.split("-")[0]), f"the cloud of {before} is still there at {after}"


def main():
    check()
    levels = draw()
    write("IndentLvConfig", rows("id duration stepInfo collect species PropCubeLevel", *[
        (level.number, level.seconds, level.steps, 0, len(level.steps), level.cubes) for level in levels]))
    write("LevelsAConfig", rows(
        "id duration itemCount itemTypeCount unlockedItems buildStar coin PigCionCount flipCard Riddles PropCubeLevel Hard FallLevel ShelterLevel Ballon HardUI RingLevel", *[
            (level.number, level.seconds if level.number > 1 else 0, level.objects, len(level.steps), [BY_TITLE[title]["name"] for title in level.new], 0,
             coins(level.number), 0, lucky_cards(level.number), [], level.cubes, int(level.sort == "test"),
             level.falling, level.clouds, 0, int(level.sort == "test"), rings(level.number)) for level in levels]))
    write("FallLevelConfig", rows("id fallTime", *enumerate(FALLING, 1)))
    write("ShelterLevelConfig", rows("id timeRange duration", *[(i, *times) for i, times in enumerate(CLOUDS, 1)]))
    write("PropCubeConfig", rows("id itemList countList", *[(i, props, counts) for i, (_, props, counts) in enumerate(CUBES, 1)]))
    write("IndentPrefabSizeConfig", rows("id name height rotateX rotateY", *[tuple(kind[c] for c in ("id", "name", "height", "frontX", "frontY")) for kind in KINDS]))
    for level in levels:
        wanted = [step[2] for step in level.steps if step[2]]
        print(f"{level.number:>3}  {level.name:<18}  {level.objects:>3} objects  {len(level.steps):>2} kinds  {len(wanted)} wanted ({3 * sum(wanted):>2})  "
              f"{level.seconds:>3} s  {coins(level.number):>2} coins  cubes {level.cubes:>2}  {', '.join(KINDS[step[0] - 1]['title'] for step in level.steps)}")


if __name__ == "__main__":
    main()
