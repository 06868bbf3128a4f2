"""Sounds, effects, video buttons and their limits, backgrounds, and the album."""
import json
from pathlib import Path

from table import rows

# VoiceType 1 music, 2 sound; Ptype 1 once, 2 loop; Vol in percent: the level music is quieter than the toys.
SOUND_FILES = {
    2001: "click", 2002: "popup", 2003: "merge", 2004: "error", 2005: "combo_1", 2006: "combo_2", 2007: "combo_3", 2008: "win",
    2009: "time_up", 2040: "last_seconds", 2010: "reward", 2011: "coin", 2012: "freeze", 2013: "hint", 2014: "magnet", 2015: "clock", 2016: "pig_full",
    2017: "give_up", 2018: "pick", 2019: "combo_4", 2020: "combo_5", 2021: "combo_6", 2022: "pig_open", 2023: "chest",
    **{2023 + i: f"star_{i}" for i in range(1, 9)}, 2032: "wheel", 2033: "bomb", 2036: "build", 2037: "build_star", 2038: "fan", 2039: "thunder",
    2051: "ring_throw", 2052: "ring_hit", 2053: "ring_miss", 2054: "ring_bell", 2055: "ring_aim", 2050: "tick", 2056: "cloud",
    **{2050 + i: f"combo_{i}" for i in range(7, 11)}}
SOUNDS = rows("id VoiceType Atype Ptype StartTime EndTime Vol ResPath",
              *sorted([(i, 2, 1, 1, 0, 0, 100, f"audio/once/{name}.wav") for i, name in SOUND_FILES.items()]
                      + [(2034, 1, 1, 2, 0, 0, 80, "audio/music/home.ogg"), (2035, 1, 1, 2, 0, 0, 75, "audio/music/level.ogg")]))

# Templates are in effect/ui; effects with duration 0 stay until they are closed.
EFFECTS = rows("id type res duration", (1, 0, "bought", 1.0), (2, 0, "freeze", 0.0), (3, 0, "freeze_wide", 0.0), (5, 0, "merge", 1.0),
               (9, 0, "sign_button", 0.0), (10, 0, "sign_icon", 0.0), (15, 0, "thunder", 0.8))

# showType: 1 once, 2 repeatedly. Buttons refer to a row by its id; a button without a row is hidden.
VIDEO_BUTTONS = rows("id VideFlag showType AudioId ReportLable videoParam1 videoParam2", *[(i, 0, kind, 2001, label, "", "") for i, kind, label in (
    (1001, 2, "shop_coins"), (1002, 2, "background"), (1003, 1, "double_reward"), (1004, 2, "festival"), (1005, 1, "clock"), (1006, 1, "magnet"),
    (1007, 1, "hint"), (1008, 1, "ice"), (1009, 2, "wheel"), (1010, 1, "return_gift"), (1011, 1, "lucky_card"), (1012, 1, "undo"),
    (1013, 1, "ring_level"), (1014, 1, "ring_fail"), (1015, 1, "ring_win"), (1016, 1, "level_chest"), (1017, 1, "star_chest"),
    (1018, 1, "free_coins"), (1019, 1, "fan"), (1020, 1, "thunder"), (1021, 1, "gift_coins"), (1022, 1, "gift_lives"), (1023, 1, "gift_magnet"),
    (1024, 1, "gift_clock"), (1025, 1, "gift_hint"), (1026, 1, "gift_undo"), (1027, 1, "gift_fan"), (1028, 1, "gift_thunder"))])

VIDEO_LIMITS = rows("id Describe DayLimit LevelLimit", *[(1001 + i, *limit) for i, limit in enumerate((
    ("Piggy bank", 3, -1), ("Hint", 1, 1), ("Undo", 1, 1), ("Stopwatch", 1, 1), ("Magnet", 5, 1), ("Fan", 1, 1), ("Lightning", 1, 1),
    ("More stars", 3, 1), ("More time", 5, 1), ("Lives", 5, -1), ("Coins", 5, -1), ("Level chest", 3, -1), ("Star chest", 3, -1),
    ("Gift: coins", 2, -1), ("Gift: lives", 2, -1), ("Gift: magnet", 2, -1), ("Gift: stopwatch", 2, -1), ("Gift: hint", 2, -1),
    ("Gift: undo", 2, -1), ("Gift: fan", 2, -1), ("Gift: lightning", 2, -1), ("Building stars", 0, 0)))])

# Type 0 is the plain background, 1 the picture textures/bg/bg_<ResName>.png. GetType 0 free, 1 for three videos, 2 with the pass, 3 not available yet.
# Size x Size pieces cover a picture. A panelId also changes the row. Players' choices are stored by id, so add new backgrounds at the end, with a new Version.
BACKGROUNDS = rows("Id Name ResName Size Type panelId GetType PassShow Version", *[(i, *row, 2) for i, row in enumerate((
    ("Stars", 0, 2, 1, 0, 0, 0), ("Sea", 2, 2, 1, 0, 0, 0), ("Garden", 1, 3, 1, 0, 1, 0), ("Night", 4, 3, 1, 0, 1, 0), ("Snow", 5, 2, 1, 0, 1, 0),
    ("Biscuits", 3, 2, 1, 0, 1, 0), ("Plain", 0, 2, 0, 0, 0, 0), ("Castle", 6, 2, 1, 0, 2, 1), ("Space", 7, 3, 1, 1, 3, 0)))])

# --- the card album ----------------------------------------------------------------------------------------------------------
# The last toy of a page is rare, the two before it uncommon. A full bar of duplicates gives a reward (bundles 21 to 26), and so does each complete page, once (31 to 33).

KINDS = {kind["name"] for kind in json.loads((Path(__file__).resolve().parents[1] / "models/kinds.json").read_text())}
PAGES = [
    ("Album.Breakfast", 31, "food_1 food_14 food_12 kitchen_2 kitchen_4 kitchen_6"),                  # apple, croissant, fried egg, mug, honey jar, toaster
    ("Album.Farm", 31, "animal_1 animal_2 animal_11 vehicle_8 garden_6 animal_5"),                    # duck, pig, cow, tractor, pumpkin, rabbit
    ("Album.Toybox", 31, "toy_8 toy_6 toy_2 toy_4 toy_5 toy_7"),                                      # dice, brick, beach ball, teddy bear, spinning top, robot
    ("Album.Travel", 32, "vehicle_1 vehicle_2 vehicle_4 vehicle_3 vehicle_5 vehicle_7"),              # car, bus, sailing boat, aeroplane, locomotive, hot-air balloon
    ("Album.Seaside", 32, "sea_1 sea_5 sea_3 sea_7 sea_4 sea_8"),                                     # clownfish, starfish, crab, lifebuoy, whale, lighthouse
    ("Album.Music", 32, "music_1 music_4 music_5 music_2 music_3 music_6"),                           # drum, maraca, bell, guitar, trumpet, xylophone
    ("Album.Garden", 33, "garden_1 garden_4 animal_9 garden_2 animal_6 garden_5"),                    # mushroom, tulip, snail, cactus, bee, watering can
    ("Album.Space", 33, "space_5 space_2 space_1 space_3 space_4 space_6"),                           # moon, ringed planet, rocket, flying saucer, alien, astronaut
]
CARDS = []
for page, (name, full, toys) in enumerate(PAGES):
    toys = toys.split()
    assert KINDS.issuperset(toys), f"{name}: no such model as {set(toys) - KINDS}"
    common = len(toys) - 3
    CARDS.append((page, name, 0, len(toys), toys, ["level_1"] * common + ["level_2"] * 2 + ["level_3"], [5] * common + [3, 3, 2],
                  [21, 22, 23][:common] + [25, 24, 26], full, 1))
CARDS = rows("Id Name RiddlesID itemNum ItemList LevelList NumList RewardList FullReward Version", *CARDS)

# Packs: 1 draws one card, rarely a rare one; 2 draws from the uncommon and rare ones.
CARD_PACKS = []
for pack, weights in ((1, {"level_1": 30, "level_2": 12, "level_3": 4}), (2, {"level_2": 20, "level_3": 10})):
    for page in CARDS:
        for card, level in enumerate(page["LevelList"]):
            if level in weights:
                CARD_PACKS.append((len(CARD_PACKS) + 1, pack, 1, page["Id"], card, 1, weights[level]))
CARD_PACKS = rows("Id Group Type SystemID ItemID ItemNum Factor", *CARD_PACKS)
