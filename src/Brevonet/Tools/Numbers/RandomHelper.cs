/*
 * Draws random numbers, list elements and weighted items from the shared generator Rng.Game. The
 * methods differ in their bounds and in whether they change or return the caller's list, so check
 * both before swapping one for another.
 */
using Diorama;

namespace Brevonet;

public static class RandomHelper
{
    public static int Random(int min, int max) => Rng.Game.Next(min, max + 1); // with both bounds

    /// <summary>A number from a table's range. <see cref="Random{T}"/> picks an element of the array instead.</summary>
    public static int Random(int[] range) => range.Length > 1 ? Random(range[0], range[1]) : range[0];

    public static T Random<T>(IReadOnlyList<T> items) => Rng.Game.Pick(items);

    /// <summary>
    /// The draw is from 0 to 99, so 0 percent never succeeds and 100 always does.
    /// </summary>
    public static bool RandomPercent(int percent) => Rng.Game.Next(0, 100) < percent;

    public static T RandomEnum<T>() where T : struct, Enum => Random<T>(Enum.GetValues<T>());

    /// <summary>
    /// Draws different numbers from min up to max - 1; unlike in Random, max itself is left out.
    /// Returns null if the range holds fewer than count numbers.
    /// </summary>
    public static int[]? Randoms(int count, int min, int max)
    {
        if (max - min < count)
        {
            CLog.DefaultLog($"随机次数[{count}]大于区间值[{max - min}]");
            return null;
        }
        if (max < min)
        {
            CLog.DefaultLog($"随机区间值错误[{max}]小于[{min}]");
            return null;
        }
        return [.. RandomGetNum([.. Enumerable.Range(min, max - min)], count, copy: false)];
    }

    public static T? GetRandomWeight<T>(IReadOnlyList<T>? items) where T : RandomObject
    {
        if (items is null)
        {
            CLog.Error("权重随机集合不能为空");
            return null;
        }

        // Each item covers a stretch as long as its weight. With weights 2, 3 and 5, a draw of 4
        // leaves 2 after the first item and -1 after the second, which is returned.
        var left = Rng.Game.Next(0, items.Sum(item => item.Weight));
        foreach (var item in items)
        {
            left -= item.Weight;
            if (left < 0)
                return item;
        }
        return items[0]; // all weights are 0
    }

    /// <summary>
    /// Draws different items by sorting them by weight plus a random number. A higher weight
    /// improves the chance, but not in proportion. If count equals the size, the caller's own list
    /// is returned and not a copy.
    /// </summary>
    public static List<T>? GetRandomWeight<T>(List<T>? items, int count) where T : RandomObject
    {
        if (items is null || count <= 0 || count > items.Count)
            return null;
        if (count == items.Count)
            return items;

        // The added 1 per item keeps the random range above zero when all weights are 0.
        var total = items.Sum(item => item.Weight + 1);
        return [.. items.Select(item => (item, key: item.Weight + Rng.Game.Next(0, total) + 1)).OrderByDescending(pair => pair.key).Take(count).Select(pair => pair.item)];
    }

    public static List<T> RandomGetNum<T>(List<T> items, int count, bool copy)
    {
        var rest = copy ? [.. items] : items; // without a copy the caller's list is overwritten
        var drawn = new List<T>();
        for (var last = rest.Count - 1; last >= 0 && drawn.Count < count; last--)
        {
            var place = Random(0, last);
            drawn.Add(rest[place]);
            // The last candidate fills the gap and the range shrinks by one, so nothing is drawn
            // twice: after A is drawn from A, B, C, the next draw is from C, B.
            rest[place] = rest[last];
        }
        return drawn;
    }

    public static void Shuffle<T>(IList<T> items)
    {
        for (var i = items.Count - 1; i > 1; i--) // a list of two stays unchanged
        {
            // An element is swapped with an earlier one and never with itself, so in a list of
            // three or more the last element always changes its place.
            var other = Random(0, i - 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }
}
