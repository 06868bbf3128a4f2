"""Results of the workbench's bots. played.json stores the end and the time of each game; played.md is a readable report."""
import hashlib
import json
from pathlib import Path

from build import CLOUDS, FALLING

HERE = Path(__file__).resolve().parent
RECORDS = HERE / "played.json"
HANDS = ["careful", "hasty"]

# The share of careful players who should win, in percent, by type of level.
GOALS = {"guide": 100, "easy": 91, "plain": 84, "search": 82, "rush": 78, "market": 72, "test": 62}
FIRST_EVENING = 12                                            # levels
FIRST_GOAL = 97                                               # until then
FIRST_DAYS, FIRST_DAYS_GOAL = 20, 80                          # early levels must not be too hard
SPAN = 15                                                     # percent by which a level may be easier or harder than its goal
WALL = 100 / 7                                                # minimum share of wins for hasty players
HARD = 60                                                     # a level is hard if both types of players together win less; there are never three in a row


def goal(level):
    least = FIRST_GOAL if level.number <= FIRST_EVENING else FIRST_DAYS_GOAL if level.number <= FIRST_DAYS else 0
    return max(least, GOALS[level.sort])


def band(level):
    """The allowed range for the share of careful winners."""
    return (90, 100) if level.number <= FIRST_EVENING else (goal(level) - SPAN, min(97, goal(level) + SPAN))


def load():
    return {int(level): record for level, record in json.loads(RECORDS.read_text()).items()} if RECORDS.exists() else {}


def save(records):
    lines = [f'"{level}": {json.dumps(records[level], separators=(",", ":"))}' for level in sorted(records)]
    RECORDS.write_text("{\n" + ",\n".join(lines) + "\n}\n")


def record_of(level, records):
    """For each hand and seed: the seconds until the level was won, or negative until the row was full. Empty if this version of the level has not been played."""
    record = records.get(level.number, {})
    special = [FALLING[level.falling - 1]] * (level.falling > 0) + [CLOUDS[level.clouds - 1]] * (level.clouds > 0)
    mark = hashlib.md5(json.dumps([level.steps, level.cubes, *special]).encode()).hexdigest()[:8]
    return record if record.get("level") == mark else {"level": mark} | {hand: [] for hand in HANDS}


class Result:
    """The results of one hand with the current time limit. Shares are in percent."""

    def __init__(self, games, seconds):
        games = [time for time in games if time is not None]
        won = [time for time in games if 0 <= time < seconds]
        self.games = len(games)
        self.won = 100 * len(won) / len(games)
        self.row = 100 * sum(-seconds < time < 0 for time in games) / len(games)
        self.late = 100 * sum(abs(time) >= seconds for time in games) / len(games)
        self.time = sum(won) / max(1, len(won))
        self.stars = sum(1 + (3 * (seconds - time) > seconds) + (3 * (seconds - time) > 2 * seconds) for time in won) / max(1, len(won))


def results(level, records):
    """For the careful and the hasty hand. Empty if one of them has not played this version of the level."""
    record = record_of(level, records)
    return [Result(record[hand], level.seconds) for hand in HANDS] if all(any(record[hand]) for hand in HANDS) else None


def is_hard(careful, hasty):
    return (careful.won + hasty.won) / 2 < HARD


def report(levels):
    """Writes played.md and returns the levels' problems."""
    records = load()
    lines = ["# How the levels play", "",
             "Written by `play.sh`: two hands of the workbench, a careful and a hasty one, have played each level with different heaps. Neither uses helpers. "
             "Planned is how many of a hundred games the careful hand shall win; won, full row and time up are of a hundred, too. An average win takes so long by the level's clock, to which some cubes add, and earns so many stars.", "",
             "| level | about | toys | kinds | clock | planned | careful won | | full row | time up | takes | stars | hasty won | full row | time up | games |",
             "|--:|---|--:|--:|--:|--:|--:|---|--:|--:|--:|--:|--:|--:|--:|--:|"]
    wrong, hard = [], 0
    for level in levels:
        if not (both := results(level, records)):
            wrong.append(f"{level.number} has not been played")
            continue
        careful, hasty = both
        low, high = band(level)
        chance = 50 / careful.games ** 0.5                    # tolerance for a small number of games
        hard = hard + 1 if is_hard(careful, hasty) else 0
        if not low - chance <= careful.won <= high + chance:
            wrong.append(f"{level.number} is won by {careful.won:.0f}, not {low} to {high} of a hundred careful players")
        if hasty.won < WALL:
            wrong.append(f"{level.number} is a wall for hasty players")
        if hard == 3:
            wrong.append(f"{level.number} is the third hard one in a row")
        clock = f"{level.seconds // 60}:{level.seconds % 60:02}" if level.number > 1 else "none"
        stars = f"{careful.stars:.1f}" if level.number > 1 else "3.0"
        lines.append(f"| {level.number} | {level.name}, {level.sort} | {level.objects} | {len(level.steps)} | {clock} "
                     f"| {low}–{high} | {careful.won:.0f} | {'▇' * round(careful.won / 10)} | {careful.row:.0f} | {careful.late:.0f} | {careful.time:.0f} s | {stars} "
                     f"| {hasty.won:.0f} | {hasty.row:.0f} | {hasty.late:.0f} | {careful.games} + {hasty.games} |")
    (HERE / "played.md").write_text("\n".join(lines) + "\n")
    return wrong
