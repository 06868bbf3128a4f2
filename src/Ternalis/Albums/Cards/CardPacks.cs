/*
 * Turns a pack number into table rows. The first row's Type decides for its whole group: one
 * weighted draw, or all rows in table order.
 */
using Diorama;

namespace Ternalis;

public sealed class CardPacks(IEnumerable<CardRewardConfig> table)
{
    private const int One = 1;
    private const int All = 2;

    private readonly ILookup<int, CardRewardConfig> _packs = table.ToLookup(row => row.Group);

    public IReadOnlyList<CardRewardConfig> Open(int pack) => _packs[pack].ToArray() switch
    {
        [] => throw new ArgumentException($"There is no card pack {pack}."),
        [{ Type: One }, ..] rows => [Draw(rows)],
        [{ Type: All }, ..] rows => rows,
        _ => [],
    };

    private static CardRewardConfig Draw(CardRewardConfig[] rows)
    {
        // With factors 2 and 3, places 0 and 1 take the first row, 2 to 4 the second. If all are
        // 0, the loop finds none and the first row is returned.
        var place = Rng.Game.Next(0, Math.Max(1, rows.Sum(row => row.Factor)));
        foreach (var row in rows)
        {
            if (place < row.Factor)
                return row;
            place -= row.Factor;
        }
        return rows[0];
    }
}
