"""Reads how the careful hand has fared (played.json) and changes tuning.json by it: first fewer kinds where the row fills up too often, then the clocks."""
import json
import sys

import build
from played import FIRST_GOAL, Result, goal, load, record_of

LEAST, MOST = 60, 300                                         # seconds on a clock
STEP = 5
ROW_SHARE = 0.6                                               # of the losses, that may come from a full row
FOREVER = 10**6


def clock(games, share):
    """Seconds within which so many of a hundred win."""
    won = sorted(time for time in games if time is not None and time >= 0)
    last = won[min(len(won), max(1, round(share / 100 * len(games)))) - 1]
    return min(MOST, max(LEAST, last // STEP * STEP + STEP))


def main():
    tuning = json.loads(build.TUNING.read_text()) if build.TUNING.exists() else {}
    records = load()
    for level in build.draw()[1:]:
        games = [time for time in record_of(level, records)["careful"] if time is not None]
        if not games:
            continue
        change = tuning.setdefault(str(level.number), {})
        rows = Result(games, FOREVER).row
        allowed = ROW_SHARE * (100 - goal(level))
        noise = 100 / len(games)
        if rows > allowed + noise and level.number > 10:
            change["kinds"] = change.get("kinds", 0) - (1 if rows < 2 * allowed + noise else 2)
            print(f"{level.number}: the row has been full in {rows:.0f} of a hundred games; {change['kinds']} kinds")
        change["seconds"] = clock(games, goal(level))
    build.TUNING.write_text("{\n" + ",\n".join(f'"{level}": {json.dumps(change)}' for level, change in sorted(tuning.items(), key=lambda pair: int(pair[0]))) + "\n}\n")
    build.main()


if __name__ == "__main__":
    main()
