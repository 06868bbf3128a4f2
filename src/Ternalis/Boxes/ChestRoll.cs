/*
 * Rolls the contents of chests as lists of prizes, with coins first and props after them.
 * OfTurntable picks a random chest and may leave out its coins; OfReturn takes the first chest and
 * rounds its coins. Both leave the props to Props. Nothing is given to the player here.
 */
using Brevonet;

namespace Ternalis;

internal static class ChestRoll
{
    private const int LevelChestCoins = 4;

    public static List<PropData> OfTurntable(IReadOnlyList<PropsConfig> chests, IReadOnlyList<PropsConfig> unlocked)
    {
        // Skip chests that would be empty: without an unlocked prop, a chest needs coins.
        PropsConfig[] filled = [.. chests.Where(row => unlocked.Count > 0 || row.chestcoins.Length > 0)];
        if (filled.Length == 0)
            return [];

        var chest = RandomHelper.Random(filled);
        // With at most one unlocked prop there are always coins if the chest has any, so that it
        // isn't left with a single kind or nothing.
        var hasCoins = (GoldsType)chest.type == GoldsType.LEVEL_CHEST
            || unlocked.Count <= 1
            || ((GoldsType)chest.type == GoldsType.STAR_CHEST && RandomHelper.Random(0, LevelChestCoins) == LevelChestCoins); // one star chest in five
        return [.. hasCoins && chest.chestcoins.Length > 0 ? [Coins(RandomHelper.Random(chest.chestcoins[0], chest.chestcoins[^1]))] : Array.Empty<PropData>(), .. Props(chest, unlocked)];
    }

    public static List<PropData> OfReturn(IReadOnlyList<PropsConfig> chests, IReadOnlyList<PropsConfig> props)
    {
        if (chests is not [var chest, ..])
            return [];
        return [.. chest.chestcoins.Length > 0 ? [Coins(RoundCoins(chest.chestcoins))] : Array.Empty<PropData>(), .. Props(chest, props)];
    }

    // Rounded to hundreds.
    private static int RoundCoins(int[] range)
    {
        if (range.Length == 1)
            return range[0];
        // Integer division rounds down: 270 becomes 200. A range of 50 to 90 would round to 0, so
        // it gives 50 + 50 = 100 instead.
        var amount = RandomHelper.Random(range[0], range[^1]) / 100 * 100;
        return amount > 0 ? amount : range[0] + 50;
    }

    private static PropData Coins(int amount) => new() { PropId = (int)PropType.Coin, Count = amount };

    private static IEnumerable<PropData> Props(PropsConfig chest, IReadOnlyList<PropsConfig> props)
    {
        if (props.Count == 0 || chest.chestItems.Length == 0)
            return [];

        var kinds = chest.chestcoins.Length == 0 ? RandomHelper.Random(2, 3) : 2;
        // Draws from a new copy of the list, so the caller's props stay as they are.
        var drawn = RandomHelper.RandomGetNum([.. props], Math.Min(kinds, props.Count), copy: false);
        // The second entry applies if two or more props were drawn and it exists, otherwise the
        // first. "2-4" gives a range of 2 to 4; a plain "3" serves as both ends.
        var range = Array.ConvertAll(chest.chestItems[Math.Min(drawn.Count, chest.chestItems.Length) > 1 ? 1 : 0].Split('-'), int.Parse);
        return drawn.Select(prop => new PropData { PropId = prop.id, Count = RandomHelper.Random(range[0], range[^1]) });
    }
}
