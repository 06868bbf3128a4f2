"""Adjusts tuning.json by the results in played.json: first fewer kinds where the row fills up too often, then the time limits.

tune.py 301,305-310 adjusts only these levels, and others only if hasty players can't win them or three hard ones follow each other.
"""
import json
import math
import sys
from statistics import NormalDist, median

import build
from play import span
from played import FIRST_EVENING, WALL, Result, band, goal, is_hard, load, record_of, results

LEAST, MOST = 60, 300                                         # allowed time limits in seconds
STEP = 5
SPREAD = 0.35                                                 # standard deviation of the logarithm of winning times, in most levels
ROW_SHARE = 0.5                                               # a level gets fewer kinds if more of its losses come from a full row
FEWER_GROUPS = 4                                              # groups removed with each kind
CLOSE = 14                                                    # percent: a time limit this close to its goal is not changed
ENOUGH = 8                                                    # minimum games of each hand before anything but the time limit is changed
CARE = 5                                                      # percent added to the minimum for hasty players, because of chance
PRIOR = 6                                                     # the expected values count as this many games


def paces(levels, records):
    """For each type of level: the share of build.py's time limit in which half of the players have won."""
    shares = {}
    for level in levels:
        expected = build.clock(level.sort, level.steps)
        shares.setdefault(level.sort, []).extend(time / expected for time in record_of(level, records)["careful"] if time is not None and time > 0)
    return {sort: median(times) for sort, times in shares.items()}


def clock(level, games, pace):
    """The time limit for the intended share of winners. With few games, the expected value counts more."""
    won = [math.log(time) for time in games if time > 0]
    middle = (sum(won) + PRIOR * math.log(pace * build.clock(level.sort, level.steps))) / (len(won) + PRIOR)
    spread = math.sqrt((sum((time - middle) ** 2 for time in won) + PRIOR * SPREAD ** 2) / (len(won) + PRIOR))
    losses = (100 - goal(level)) / 100
    row = (len(games) - len(won) + PRIOR * ROW_SHARE * losses) / (len(games) + PRIOR)
    in_time = min(0.95, (1 - losses) / (1 - row))
    seconds = math.exp(NormalDist(middle, spread).inv_cdf(in_time))
    return min(MOST, max(LEAST, round(seconds / STEP) * STEP))


def lighten(tuning, level, kinds, why):
    """Removes kinds and toys from a level."""
    change = tuning.setdefault(str(level.number), {})
    change["kinds"] = change.get("kinds", 0) - kinds
    change["groups"] = change.get("groups", 0) - FEWER_GROUPS * kinds
    print(f"{level.number}: {why}; {change['kinds']} kinds")


def tear_down_walls(tuning, levels, records):
    """Makes levels easier until hasty players can win each one and no three hard levels follow each other. Returns the changed levels."""
    hard, changed = [], set()
    for level in levels:
        if not (both := results(level, records)):
            hard.clear()
            continue
        careful, hasty = both
        if hasty.games < ENOUGH:
            hard.clear()
        elif hasty.won < WALL + CARE:
            lighten(tuning, level, 2 if hasty.won < WALL / 2 else 1, f"a hasty hand wins {hasty.won:.0f} of a hundred")
            changed.add(level.number)
            hard.clear()
        elif is_hard(careful, hasty):
            hard.append((careful.won + hasty.won, level))
            if len(hard) == 3:
                easiest = max(hard, key=lambda one: one[0])[1]
                lighten(tuning, easiest, 1, "three hard ones in a row")
                changed.add(easiest.number)
                hard.clear()
        else:
            hard.clear()
    return changed


def main(which=""):
    tuning = json.loads(build.TUNING.read_text()) if build.TUNING.exists() else {}
    records = load()
    levels = build.draw()[1:]
    pace = {False: paces(levels[:99], records), True: paces(levels[99:], records)}
    changed = tear_down_walls(tuning, levels, records)
    if which:
        levels = [level for level in levels if level.number in set(span(which))]
    for level in levels:
        games = [time for time in record_of(level, records)["careful"] if time is not None]
        if not games:
            continue
        change = tuning.setdefault(str(level.number), {})
        rows = sum(time < 0 for time in games) / len(games)
        allowed = ROW_SHARE * (100 - goal(level)) / 100
        if len(games) >= ENOUGH and level.number > FIRST_EVENING and level.number not in changed and rows - allowed > 2 * math.sqrt(allowed * (1 - allowed) / len(games)):
            change["kinds"] = change.get("kinds", 0) - 1
            print(f"{level.number}: the row fills up in {rows:.0%} of the games; {change['kinds']} kinds")
        if "seconds" in change and abs(Result(games, level.seconds).won - goal(level)) <= CLOSE:
            continue
        change["seconds"] = clock(level, games, pace[level.number > 100][level.sort])
        if level.number <= FIRST_EVENING:                     # beginners get additional time, at first enough for three stars
            change["seconds"] = max(change["seconds"], round(median(games) * max(2, 3.8 - 0.2 * level.number) / STEP) * STEP)
        while len(games) >= ENOUGH and Result(games, change["seconds"]).won > band(level)[1]:
            change["seconds"] -= STEP
    lines = [f'"{level}": {json.dumps(change)}' for level, change in sorted(tuning.items(), key=lambda pair: int(pair[0]))]
    build.TUNING.write_text("{\n" + ",\n".join(lines) + "\n}\n")
    build.main()


if __name__ == "__main__":
    main(*sys.argv[1:])
