"""Writes content/data/config. Levels and texts have separate scripts: art/levels/build.py and art/texts/build.py."""
from economy import *
from looks import *
from rules import SETTINGS
from table import rows, write, write_products, write_record

CHANNEL = "id LevelconfigMode rangePointMode levelInsertAdMode StartBlockMode CollectionMode CountRestrict OverLineIsEnd IsHaveStartTool CoinType whitegive whitemagnet reverseLittleShop"

# Short breaks for advertising: above level 20, each sixth time the player leaves a level, but not when he restarts or continues it.
BREAK, NONE = "[3;20;6]", "-1"
MOMENTS = (("next level after a win", BREAK), ("home after a win", BREAK), ("restart after a loss", NONE), ("home after a loss", BREAK), ("home from pause", BREAK),
           ("pause closed", NONE), ("pause continued", NONE), ("restart from pause", NONE), ("time", NONE))

# The toys on the board of each ring level, which must fit into a ring.
RING_LEVELS = (
    "toy_4 animal_7 animal_5 animal_1",         # bear, penguin, rabbit, duck
    "toy_7 animal_4 sea_8 food_11",             # robot, cat, lighthouse, cupcake
    "space_6 space_4 space_1 toy_9",            # astronaut, alien, rocket, stacking rings
    "animal_11 garden_2 kitchen_4 animal_2",    # cow, cactus, honey jar, pig
    "sport_4 kitchen_5 food_10 food_16",        # bowling pin, milk carton, ice cream, pineapple
    "animal_5 toy_4 space_6 animal_4")          # rabbit, bear, astronaut, cat

TABLES = {
    "PropsConfig": PROPS, "PropUseCountConfig": PROP_MILESTONES, "ShopMessageConfig": SHOP, "IapConfig": PRODUCTS, "PopBundleConfig": OFFERS,
    "SignConfigConfig": SIGN_IN, "StarBoxConfig": STAR_BOXES, "LevelBoxConfig": LEVEL_BOXES, "TurntableAwardConfig": WHEEL,
    "ActivityRewardConfig": BUNDLES, "RankAwardConfig": RANK_GIFTS, "GuildRankConfig": GUILD_RANKS, "CoinCollectConfig": COIN_EVENT,
    "ModelCollectConfig": COLLECT_EVENT, "ActivityTimeConfig": EVENT_TIMES, "ActivityConfig": FESTIVAL, "ExchangeConfig": EXCHANGE,
    "AudioConfig": SOUNDS, "EffectConfig": EFFECTS, "VideoBtnConfig": VIDEO_BUTTONS, "VideoLimitConfig": VIDEO_LIMITS,
    "BgConfig": BACKGROUNDS, "CardConfig": CARDS, "CardRewardConfig": CARD_PACKS,

    # All players get the same procedure: every release platform (0 to 6) uses procedure 1, as do old installations; 3 is for stores that review the game.
    "ChannelConfig": rows("id noAB channelA channelB channelC", *[(i, 1, 1, 1, 1) for i in range(7)]),
    "ChannelProcedureConfig": rows(CHANNEL, *[(i, 1, 1, 0, 1, 2, 0, 0, 1, 0, 1, 1, 0) for i in (1, 2, 3)]),

    "BannerMoudleAConfig": rows("id eventID eventInfo moudle condition isPause", *[(i, i, info, 1, condition, 0) for i, (info, condition) in enumerate(MOMENTS, 1)]),

    "LevelsRingConfig": rows("id duration itemCount itemTypeCount unlockedItems buildStar coinRange PigCionCount Riddles Hard Special RingCount",
                             *[(i, 60, 12, 4, toys.split(), 0, [50 + 10 * i, 100 + 10 * i], 0, [], 0, 1, 15 - i // 3) for i, toys in enumerate(RING_LEVELS, 1)]),

    # Modes that can't be reached, and tables that are loaded but not used.
    **{name: [] for name in ("RiddlesConfig", "DeleGoodsConfig", "NicknameConfig", "LevelsBConfig", "LevelsCConfig", "MLanguageImageConfig",
                             "BannerMoudleBConfig", "BannerMoudleCConfig", "BuildTaskConfig", "BuildMapConfig")},
}

for name, content in TABLES.items():
    write(name, content)
write_record("SettingConfig", SETTINGS)
write_products(STORE)
print(len(TABLES), "tables and the settings")
