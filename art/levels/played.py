"""What the workbench's hands have shown: played.json keeps how each of their games ended and when, played.md is the same to read."""
import hashlib
import json
from pathlib import Path

from build import CLOUDS, FALLING

HERE = Path(__file__).resolve().parent
RECORDS = HERE / "played.json"
HANDS = ["careful", "hasty"]

# How many of a hundred careful players win, by the sort of level: waves, not a wall.
GOALS = {"guide": 100, "easy": 91, "plain": 84, "search": 82, "rush": 78, "market": 72, "test": 62}
FIRST_EVENING = 12                                            # levels
FIRST_GOAL = 97                                               # until then


def goal(level):
    return max(FIRST_GOAL, GOALS[level.sort]) if level.number <= FIRST_EVENING else GOALS[level.sort]


def band(level):
    """Within which the share of careful winners may lie."""
    return (90, 100) if level.number <= FIRST_EVENING else (50, 95)


def load():
    return {int(level): record for level, record in json.loads(RECORDS.read_text()).items()} if RECORDS.exists() else {}


def save(records):
    lines = [f'"{level}": {json.dumps(records[level], separators=(",", ":"))}' for level in sorted(records)]
    RECORDS.write_text("{\n" + ",\n".join(lines) + "\n}\n")


def record_of(level, records):
    """For each hand and heap: seconds after which it had won; below zero, after which the row was full. Nothing when this very level has not been played."""
    record = records.get(level.number, {})
    special = [FALLING[level.falling - 1]] * (level.falling > 0) + [CLOUDS[level.clouds - 1]] * (level.clouds > 0)
    mark = hashlib.md5(json.dumps([level.steps, level.cubes, *special]).encode()).hexdigest()[:8]
    return record if record.get("level") == mark else {"level": mark} | {hand: [] for hand in HANDS}


class Result:
    """What the games of one hand come to with the present clock. Shares are of a hundred."""

    def __init__(self, games, seconds):
        games = [time for time in games if time is not None]
        won = [time for time in games if 0 <= time < seconds]
        self.games = len(games)
        self.won = 100 * len(won) / len(games)
        self.row = 100 * sum(-seconds < time < 0 for time in games) / len(games)
        self.late = 100 * sum(abs(time) >= seconds for time in games) / len(games)
        self.time = sum(won) / max(1, len(won))
        self.stars = sum(1 + (3 * (seconds - time) > seconds) + (3 * (seconds - time) > 2 * seconds) for time in won) / max(1, len(won))


def report(levels):
    """Writes played.md. Returns the levels that are outside their bands."""
    records = load()
    lines = ["# How the levels play", "",
             "Written by `play.sh`: two hands of the workbench, a careful and a hasty one, have played each level with different heaps. Neither uses helpers. "
             "Won, full row and time up are of a hundred games. An average win takes so long by the level's clock, to which some cubes add, and earns so many stars.", "",
             "| level | about | toys | kinds | clock | careful won | | full row | time up | takes | stars | hasty won | full row | time up | games |",
             "|--:|---|--:|--:|--:|--:|---|--:|--:|--:|--:|--:|--:|--:|--:|"]
    outside = []
    for level in levels:
        record = record_of(level, records)
        if not all(any(record[hand]) for hand in HANDS):
            continue
        careful, hasty = (Result(record[hand], level.seconds) for hand in HANDS)
        low, high = band(level)
        if not low <= careful.won <= high:
            outside.append(level.number)
        clock = f"{level.seconds // 60}:{level.seconds % 60:02}" if level.number > 1 else "none"
        stars = f"{careful.stars:.1f}" if level.number > 1 else "3.0"
        lines.append(f"| {level.number} | {level.name}, {level.sort} | {level.objects} | {len(level.steps)} | {clock} "
                     f"| {careful.won:.0f} | {'▇' * round(careful.won / 10)} | {careful.row:.0f} | {careful.late:.0f} | {careful.time:.0f} s | {stars} "
                     f"| {hasty.won:.0f} | {hasty.row:.0f} | {hasty.late:.0f} | {careful.games} + {hasty.games} |")
    (HERE / "played.md").write_text("\n".join(lines) + "\n")
    return outside
