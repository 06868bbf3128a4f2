"""Prices and rewards: props, shop, offers, chests, gifts. README.md explains them."""
from table import gifts, rows

COINS, LIVES, MAGNET, CLOCK, ICE, HINT, UNDO, FAN, THUNDER = 2001, 2002, 3001, 3002, 3003, 3004, 3005, 3006, 3007

# --- props ------------------------------------------------------------------------------------------------------------
# wholesalePrice: pack size, coins for the pack, discount in percent compared with single prices, 1 = also for a video.
# The magnet has no effect; type 1 excludes it from all chests and gifts.

PROP = "id name describe type openType itemvalue propParams unlockedLevel price chestcoins chestItems language wholesalePrice"


def prop(number, name, describe, kind, value, unlocked, price, pack, params=()):
    return (number, name, describe, kind, 0, value, list(params), unlocked, price, [], [], [name], pack)


def chest(number, name, kind, value, coins, items, price=0, params=()):
    return (number, name, "", kind, 0, value, list(params), 0, price, coins, items, [name], [])


PROPS = rows(
    PROP,
    prop(COINS, "Coins", "", 2, 0, 0, 0, []),
    prop(LIVES, "Lives", "", 2, 0, 0, 150, []),
    prop(2004, "Stars", "", 1, 0, 0, 0, []),
    prop(2005, "Firecracker", "", 1, 0, 0, 0, []),
    prop(2007, "Card pack", "", 1, 0, 0, 0, []),
    prop(2009, "Free use", "", 1, 0, 0, 0, []),
    prop(MAGNET, "Magnet", "Use items to eliminate XX models! !", 1, 3, 3, 100, [3, 240, 20, 0]),
    prop(CLOCK, "Stopwatch", "Use items to increase XX seconds!", 3, 30, 5, 75, [3, 180, 20, 1]),
    prop(ICE, "Ice", "Stop the clock for XX seconds", 3, 15, 7, 75, [3, 180, 20, 1]),
    prop(HINT, "Hint", "Move up to XX matching toys to the row", 3, 1, 2, 75, [3, 180, 20, 1]),
    prop(UNDO, "Undo", "Undo the previous step", 3, 1, 4, 50, [3, 120, 20, 1]),
    prop(FAN, "Fan", "Refresh all models", 3, 1, 6, 50, [3, 120, 20, 1]),
    prop(THUNDER, "Lightning", "Clear XX sets of three", 3, 3, 3, 100, [3, 240, 20, 1]),
    # Star chests in order, with the stars needed for each.
    *[chest(4000 + i, "Star chest", 4, stars, [50, 100], ["2-3", "1-2"]) for i, stars in enumerate((20, 30, 40, 50, 60), 1)],
    chest(5001, "Level chest", 5, 10, [100, 200], ["2-3", "1-2"]),
    chest(6001, "Welcome back", 6, 1, [300, 500], ["3-3", "1-2"]),
    chest(7001, "Wheel chest", 7, 1, [100, 200], ["2-3", "1-2"]),
    chest(7002, "Wheel chest", 7, 1, [], ["2-3", "1-1"]),
    # Lucky cards: the contents of the three cards (a row of ActivityRewardConfig), and the coins for turning another one.
    # The first card is free (1), the next costs a video (2), and the last one coins (3).
    *[chest(12000 + i, "Lucky cards", 12, 100 + i, [], [], 30, "123") for i in range(1, 5)],
    # Festival coupons: the percentage of the price that remains to be paid.
    prop(11001, "Coupon", "", 11, 80, 0, 0, [], [f"VEMORA.coins{i}" for i in range(1, 6)]),
    prop(11002, "Coupon", "", 11, 50, 0, 0, [], ["VEMORA.bundle1", "VEMORA.bundle2"]),
)

PROP_MILESTONES = rows("id name count", *[(i, f"{n} props used", n) for i, n in enumerate((1, 5, 10, 20, 50, 100, 200, 500))])

# --- shop ---------------------------------------------------------------------------------------------------------------
# Types: 1 daily bundle, 2 free coins (Interval: minutes), 3 bundle, 4 coin pack, 5 no ads forever, 6 coins for a video,
# 7 only in offer windows, 8 no ads for a day. Interval for 5 and 8: minutes until the offer opens again; minutes it is open;
# full price; coins; 1 regular or 0 discount. Lite 1: in the short list that opens when coins run out.

# Not the symbol of a real currency.
PLAY_MONEY = "¤"
SHOP = []


def sell(key, kind, money, title, coins=0, hours=0, props=(), hot="", interval="", lite=0, icon="", marketing=False, info=""):
    SHOP.append({"id": len(SHOP) + 1, "productInfo": info or title, "productID": key, "Type": kind, "price": round(float(money or 0) * 100),
                 "Money": money, "MonetaryUnit": PLAY_MONEY if money else "", "coinCount": coins, "TL": hours, "GetProp": gifts(*props), "Hot": hot,
                 "extra": 0, "Title": title, "Interval": interval, "Lite": lite, "ico": icon, "InMarketing": marketing})


sell("VEMORA.limitedbundle", 1, "0.99", "Daily Package", 300, 1, [(HINT, 2), (UNDO, 2), (THUNDER, 1)], icon="bundle_day")
sell("", 2, "", "Free", 20, interval="240", lite=1, info="Free coins")
sell("", 6, "", "Free", lite=1, icon="coins_1", info="Coins for a video")
sell("VEMORA.starter", 3, "1.99", "Starter Bundle", 800, 2, [(HINT, 3), (UNDO, 3), (FAN, 3)], hot="Popular", icon="bundle_1", lite=1)
sell("VEMORA.bundle1", 3, "4.99", "Toy Box Bundle", 2200, 6, [(HINT, 5), (UNDO, 5), (FAN, 5), (ICE, 3)], icon="bundle_2")
sell("VEMORA.bundle2", 3, "9.99", "Treasure Bundle", 5000, 24, [(HINT, 10), (CLOCK, 8), (ICE, 8), (UNDO, 10), (FAN, 10), (THUNDER, 8)], hot="Best value", icon="bundle_3")
sell("VEMORA.coins1", 4, "0.99", "Coins", 500, icon="coins_2", lite=1)
sell("VEMORA.coins2", 4, "1.99", "Coins", 1100, icon="coins_3", lite=1)
sell("VEMORA.coins3", 4, "4.99", "Coins", 3000, icon="coins_4")
sell("VEMORA.coins4", 4, "9.99", "Coins", 6500, icon="coins_5")
sell("VEMORA.coins5", 4, "19.99", "Coins", 14000, icon="coins_6")
sell("VEMORA.ads", 5, "4.99", "Remove ADS", interval=f"2880;1440;{PLAY_MONEY} 4.99;1000;1", marketing=True)
sell("VEMORA.ads2", 5, "2.99", "Remove ADS", interval=f"2880;1440;{PLAY_MONEY} 4.99;1000;0", marketing=True)
sell("VEMORA.TemporaryRemoveADFull", 8, "0.99", "Remove ADS Temporarily", interval=f"2880;1440;{PLAY_MONEY} 0.99;0;1", marketing=True)
sell("VEMORA.TemporaryRemoveADDiscount", 8, "0.49", "Remove ADS Temporarily", interval=f"2880;1440;{PLAY_MONEY} 0.99;0;0", marketing=True)
# The magnet's offers contain lightning, which has the effect that a magnet would have.
for key, title, code, coins, hours, props in (
        ("coinvideo", "Coins Bundle", 20001, 40, 0, []), ("livesvideo", "Lives Bundle", 20002, 0, 1, []),
        ("magnetvideo", "Lightning Bundle", 30001, 0, 0, [(THUNDER, 2)]), ("clockvideo", "Stopwatch Bundle", 30002, 0, 0, [(CLOCK, 2)]),
        ("hintvideo", "Hint Bundle", 30004, 0, 0, [(HINT, 2)]), ("undovideo", "Undo Bundle", 30005, 0, 0, [(UNDO, 2)]),
        ("fanvideo", "Fan Bundle", 30006, 0, 0, [(FAN, 2)]), ("thundervideo", "Lightning Bundle", 30007, 0, 0, [(THUNDER, 2)])):
    sell("VEMORA." + key, 7, "0.49", title, coins, hours, props, interval=str(code), icon="coins_1" if coins else "")
for key, title, hours, props in (
        ("lives", "Lives Bundle", 3, []), ("magnet", "Lightning Bundle", 0, [(THUNDER, 5)]), ("clock", "Stopwatch Bundle", 0, [(CLOCK, 5)]),
        ("hint", "Hint Bundle", 0, [(HINT, 5)]), ("undo", "Undo Bundle", 0, [(UNDO, 5)]), ("fan", "Fan Bundle", 0, [(FAN, 5)]),
        ("thunder", "Lightning Bundle", 0, [(THUNDER, 5)])):
    sell("VEMORA." + key, 7, "0.99", title, 100, hours, props)
sell("VEMORA.coingift1", 7, "1.99", "Coins Bundle", 1500, 1, icon="coins_2")
sell("VEMORA.coingift2", 7, "4.99", "Coins Bundle", 4000, 3, icon="coins_3")
sell("VEMORA.coingift3", 7, "9.99", "Coins Bundle", 8500, 6, icon="coins_4")
sell("VEMORA.pighalf", 7, "0.99", "Coins Bundle", 300, icon="coins_1")
sell("VEMORA.pigfull", 7, "1.99", "Coins Bundle", 600, icon="coins_1")
sell("VEMORA.week", 7, "1.99", "Weekly Pass")
sell("VEMORA.month", 7, "4.99", "Monthly Pass")
sell("VEMORA.year", 7, "29.99", "Yearly Pass")

# All products. productType: 0 one-time purchase, 1 consumable, 2 subscription; productParam 1 removes ads.
# ActiveDay: duration of a subscription in days.
SUBSCRIPTIONS = {"VEMORA.week": (1014, 7), "VEMORA.month": (1015, 30), "VEMORA.year": (1016, 365)}
ONCE = ("VEMORA.ads", "VEMORA.ads2")
PRODUCTS = rows("id des productType productID productParam ActiveDay", *[
    (number, row["productInfo"], 2 if key in SUBSCRIPTIONS else 0 if key in ONCE else 1, key, int(key in ONCE), days)
    for row in SHOP if (key := row["productID"]) for number, days in [SUBSCRIPTIONS.get(key, (row["id"], 0))]])

# The store's products with their ids and types: each product, and an additional entry for each coupon that applies to it.
COUPONS = [(row["itemvalue"], row["propParams"]) for row in PROPS if row["type"] == 11]
STORE = [(key + ending, row["productType"]) for row in PRODUCTS if (key := row["productID"])
         for ending in ["", *(f"_{percent}" for percent, keys in COUPONS if key in keys)]]

# --- offers that open by themselves ---------------------------------------------------------------------------------------
# Level is the priority; 5 and 6 never appear again after a purchase. CountMax: times per day. StartLevel is only read from
# a family's first row. Family 1 is in the gift menu; 6, 7, 10 and 11 open nothing, but their rows must exist, because they are selected as well.

OFFER = "ID Name BundleMainType ProductID Time Info CountMax CountMaxParchased Level StartLevel UsePropCount TotalPropCount Condition version"


def offer(number, name, family, product, hours, a_day, once_bought, priority, level=0):
    return (number, name, family, product and "VEMORA." + product, hours, "", a_day, once_bought, priority, level, 0, 0, "", 1)


KINDS = (("Magnet", "magnet"), ("Stopwatch", "clock"), ("Hint", "hint"), ("Undo", "undo"), ("Fan", "fan"), ("Lightning", "thunder"))
OFFERS = rows(
    OFFER,
    offer(101, "Lives", 1, "lives", 24, 1, 1, 0),
    *[offer(102 + i, name, 1, key, 24, 1, 1, 0) for i, (name, key) in enumerate(KINDS)],
    offer(201, "No ads", 2, "ads", 24, 1, 0, 1),
    offer(202, "No ads, reduced", 2, "ads2", 24, 1, 0, 1),
    offer(203, "No ads today", 2, "TemporaryRemoveADFull", 24, 1, 1, 1),
    offer(204, "No ads today, reduced", 2, "TemporaryRemoveADDiscount", 24, 1, 1, 1),
    offer(301, "Daily package", 3, "limitedbundle", 24, 1, 0, 2, 15),
    offer(401, "Starter bundle", 4, "starter", 24, 1, 0, 3, 25),
    offer(402, "Toy box bundle", 4, "bundle1", 24, 1, 0, 3, 25),
    offer(501, "Coins, small", 5, "coingift1", 24, 1, 0, 4, 35),
    offer(502, "Coins, medium", 5, "coingift2", 24, 1, 0, 4, 35),
    offer(503, "Coins, large", 5, "coingift3", 24, 1, 0, 4, 35),
    offer(601, "Piggy bank, half", 6, "pighalf", 24, 1, 1, 5),
    offer(602, "Piggy bank, full", 7, "pigfull", 24, 1, 1, 5),
    # Gifts for signing in, ranks and coming back, which have their own windows.
    *[offer(701 + i, name, 8, "", 24, 1, 1, 7) for i, name in enumerate(("Signing in", "Ranks", "Coming back"))],
    offer(801, "Video: coins", 9, "coinvideo", 24, 2, 2, 0),
    offer(802, "Video: lives", 9, "livesvideo", 24, 2, 2, 0),
    *[offer(803 + i, "Video: " + name, 9, key + "video", 24, 2, 2, 0) for i, (name, key) in enumerate(KINDS)],
    *[offer(901 + i, "After a win: " + name, 10, key, 24, 1, 1, 6) for i, (name, key) in enumerate(KINDS)],
    *[offer(1001 + i, "After a win: " + name, 11, key, 24, 1, 1, 6) for i, (name, key) in enumerate(KINDS)],
)

# --- gifts ------------------------------------------------------------------------------------------------------------------

# The daily gifts grow towards day 7. Lives would count as hours of unlimited lives here.
SIGN_IN = rows("id AwardID Count", *[(i, str(what), str(count)) for i, (what, count) in enumerate(
    ((COINS, 30), (UNDO, 1), (COINS, 40), (HINT, 1), (COINS, 50), (THUNDER, 1), (COINS, 120)), 1)])

# In the next tables lives count as minutes of unlimited lives.
# The boxes contain the helpers in turn, so that all appear.
HELPERS = (HINT, UNDO, FAN, CLOCK, ICE, THUNDER)

STAR_BOXES = rows("ID Star Gift", *[(i + 1, stars, gifts((COINS, 30), (HELPERS[i % len(HELPERS)], 1)))
                                    for i, stars in enumerate((10, 15, 20, 25, 30, 35, 40, 40, 40))])

# The first box is especially generous.
LEVEL_BOXES = rows("ID Lv Gift", (1, 10, gifts((COINS, 100), (HINT, 1), (UNDO, 1))),
                   *[(i + 2, 10, gifts((COINS, 60), (HELPERS[(i + 2) % len(HELPERS)], 1))) for i in range(9)])

# Probabilities in thousandths; lives are minutes. The wheel has eight sectors, with small and large prizes side by side.
WHEEL = rows("tableID coinAward propID awardProbaly", *[(i, count, what, share) for i, (count, what, share) in enumerate((
    (20, 0, [1, 220]), (1, HINT, [221, 380]), (30, LIVES, [381, 520]), (1, THUNDER, [521, 620]),
    (40, 0, [621, 780]), (1, CLOCK, [781, 890]), (150, 0, [891, 920]), (1, FAN, [921, 1000])), 1)])

# Reward bundles used by other tables: 1 to 9 for winning streaks, 21 and up for the album, 101 and up for lucky cards.
BUNDLES = rows("Id ActivityReward", *[(number, gifts(*gift)) for number, gift in (
    (1, [(COINS, 20), (2007, 1)]), (2, [(HINT, 1), (2007, 1)]), (3, [(COINS, 20), (2007, 1)]), (4, [(UNDO, 1), (2007, 1)]),
    (21, [(COINS, 30)]), (22, [(HINT, 1)]), (23, [(UNDO, 1)]), (24, [(FAN, 1)]), (25, [(COINS, 60)]), (26, [(CLOCK, 1)]),
    (31, [(COINS, 300)]), (32, [(COINS, 400)]), (33, [(COINS, 500)]),
    (101, [(COINS, 60), (2007, 1), (HINT, 1)]), (102, [(COINS, 80), (2007, 2), (UNDO, 1)]),
    (103, [(COINS, 100), (2007, 1), (FAN, 1)]), (104, [(COINS, 120), (2007, 2), (CLOCK, 1)]))])

# Rank lists give a better reward the second and third time.
RANK_GIFTS = rows("id name reward_1 reward_2 reward_3", *[(i, f"Place {i}", *([f"{COINS}-{c * step}", f"{HINT}-{p + step}", f"{UNDO}-{step}"] for step in (1, 2, 3)))
                  for i, (c, p) in enumerate(((300, 2), (200, 1), (150, 1), (100, 0), (50, 0)), 1)])

# places: above the first number, up to the second; reward_item: the number of each prop.
GUILD_RANKS = rows("id places reward_item reward_coin", *[(i, places, props, coins) for i, (places, props, coins) in enumerate(
    (([0, 1], 3, 500), ([1, 2], 2, 400), ([2, 3], 2, 300), ([3, 10], 1, 200), ([10, 20], 1, 150), ([20, 50], 0, 100)), 1)])

# --- events -----------------------------------------------------------------------------------------------------------------
# Weekdays: 0 is Sunday. Coins are on the board from Monday to Thursday, collectables from Friday to Sunday.
# OpenWeekTime of a collecting event: its first weekday and its length in days. Players who start on Saturday or Sunday get a shorter event.

COIN_EVENT = rows("ID IsOpen OpenWeekTime ModelRandom Gift Target",
                  (1, 1, [1, 4], [3, 5], gifts((COINS, 60), (HINT, 1)), 30),
                  (2, 1, [1, 4], [3, 5], gifts((COINS, 60), (FAN, 1)), 60))

TIERS = [(COINS, 50), (UNDO, 1), (LIVES, 30), (HINT, 2), (COINS, 250)]
TIERS_2 = [(COINS, 60), (FAN, 1), (LIVES, 30), (CLOCK, 2), (COINS, 300)]
COLLECT_EVENT = rows("ID IsOpen OpenWeekTime ModelRandom Gift Target ModelType", *[
    (i, 1, days, [3, 5], gifts(*tiers), [6, 8, 12, 16, 20], i)
    for i, (days, tiers) in enumerate((([5, 3], TIERS), ([6, 2], TIERS_2), ([0, 1], TIERS), ([5, 3], TIERS_2)), 1)])

EVENT_TIMES = rows("Id Name SystemId TimeType OpenWeekTime StartTime EndTime ActivityReward",
                   (1, "Events", 1, 1, [1, 0], [0, 0], [23, 59], [1]),
                   (2, "Win streak", 2, 1, [1, 0], [0, 0], [23, 59], [1, 2, 3, 4]))

# The festival lasts for a week from the 10th of each month on; the game moves its two times (Unix seconds) to the current month, so it has to
# end in the month in which it starts.
FESTIVAL = rows("ActivityID ActicityName OpenStatus StartTimeStamp EndTimeStamp ActivityDescribe EveryMonth",
                (1001, "Spring Festival", 1, 1799539200, 1800143999, "Festival.Rules", 1))

EXCHANGE = rows("ExchangeID ExchangeName ExchangeType ExchangeProductSort ExchangeProductState ExchangeChannel ExchangeMax ExchangeProductImg "
                "CostPropID CostPropCount AwardPropID AwardPropCount AwardPropDescribe", *[
                    (i, name, kind, i, 1, channel, most, f"prop_{what}", 2005, cost, what, count, describe)
                    for i, (name, kind, channel, most, cost, what, count, describe) in enumerate((
                        ("Hint", 1, 2, 5, 10, HINT, 1, ""), ("Undo", 1, 2, 5, 8, UNDO, 1, ""), ("Lives", 1, 2, 3, 15, LIVES, 3600, ""),
                        ("Lightning", 1, 2, 3, 20, THUNDER, 1, ""), ("Coupon", 2, 2, 1, 25, 11001, 1, "Festival.Coupon"),
                        ("Coupon", 2, 2, 1, 40, 11002, 1, "Festival.Coupon"), ("Fan", 1, 2, 5, 8, FAN, 1, ""), ("Ice", 1, 2, 3, 12, ICE, 1, ""),
                        ("Stopwatch", 1, 2, 3, 12, CLOCK, 1, ""), ("Firecracker", 3, 1, 10, 0, 2005, 5, "")), 1)], *[
                    # Firecrackers in exchange for coins.
                    (i, "Firecracker", 3, i, 1, 2, most, "prop_2005", COINS, cost, 2005, count, "")
                    for i, (most, cost, count) in enumerate(((10, 60, 5), (5, 120, 12), (3, 250, 30)), 21)])
