"""Plays the levels for play.sh. Skips games that were already played."""
import json
import os
import subprocess
import sys
import threading
import time
from pathlib import Path
from queue import Empty, Queue

import build
from played import HANDS, load, record_of, report, save

WORKSHOP = Path(__file__).resolve().parents[2] / "artifacts/bin/Workshop/release/Workshop"
SPEED = {"DOTNET_TieredCompilation": "0", "DOTNET_GCgen0size": "0x4000000"}
FULL_ROW, FAULT = 1, 3                                        # the workbench's numbers for results
SAVING = 60                                                   # seconds


def span(text):
    """The numbers in a text like 1-10,20."""
    for part in text.split(","):
        first, _, last = part.partition("-")
        yield from range(int(first), int(last or first) + 1)


def play(games, note):
    """Plays (level, hand, seed) games one after the other in a single process of the workbench."""
    with subprocess.Popen([WORKSHOP, "play", "--serve"], stdin=subprocess.PIPE, stdout=subprocess.PIPE, text=True, env=os.environ | SPEED) as player:
        while True:
            try:
                game = games.get_nowait()
            except Empty:
                return player.stdin.close()
            print(json.dumps(dict(zip(["Level", "Hand", "Seed"], game))), file=player.stdin, flush=True)
            outcome = json.loads(player.stdout.readline())
            if outcome["Ending"] == FAULT:
                raise RuntimeError(f"The game has failed: {outcome}")
            note(*game, -outcome["Seconds"] if outcome["Ending"] == FULL_ROW else outcome["Seconds"])


def main(which="1-300", games="100", hands=",".join(HANDS)):
    levels = [level for level in build.draw() if level.number in set(span(which))]
    records = load()
    records |= {level.number: record_of(level, records) for level in levels}
    queue, lock, saved = Queue(), threading.Lock(), time.time()
    for seed in range(1, int(games) + 1):
        for level in levels:
            for hand in hands.split(","):
                played = records[level.number][hand]
                played += [None] * (seed - len(played))
                if played[seed - 1] is None:
                    queue.put((level.number, hand, seed))

    def note(level, hand, seed, seconds):
        nonlocal saved
        with lock:
            records[level][hand][seed - 1] = seconds
            if time.time() > saved + SAVING:
                saved = time.time()
                save(records)
                print(f"{queue.qsize()} games are left.", flush=True)

    players = [threading.Thread(target=play, args=(queue, note)) for _ in range(int(os.environ.get("PROCESSES", os.cpu_count() // 2)))]
    for player in players:
        player.start()
    for player in players:
        player.join()
    save(records)
    if wrong := report(build.draw()):
        sys.exit("\n".join(wrong))


if __name__ == "__main__":
    main(*sys.argv[1:])
