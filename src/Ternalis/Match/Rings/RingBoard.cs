using System.Numerics;
using Diorama;

namespace Ternalis;

/// <summary>Positions of the toys: rows of two and three, nearest first.</summary>
public static class RingBoard
{
    /// <summary>Distance from the middle to the outer toys.</summary>
    public const float Beside = 5.8f;

    private const float Depth = 4.6f;
    private const int Rows = 5;

    private static readonly Vector3[] Spots = [.. Enumerable.Range(0, Rows).SelectMany(SpotsOf)];

    /// <summary>Distributes the level's toys at random, with equal numbers of each kind if possible.</summary>
    public static List<RingPlace> Fill(LevelsRingConfig level, Rng chance)
    {
        var kinds = level.unlockedItems;
        var toys = Enumerable.Range(0, Math.Clamp(level.itemCount, 1, Spots.Length)).Select(toy => kinds[toy % kinds.Length]).ToList();
        chance.Shuffle(toys);
        return [.. toys.Select(static (kind, i) => new RingPlace(Spots[i], kind))];
    }

    private static IEnumerable<Vector3> SpotsOf(int row)
    {
        var z = (row - Rows / 2) * Depth;
        float[] places = row % 2 == 0 ? [-Beside / 2, Beside / 2] : [-Beside, 0, Beside];
        return places.Select(x => new Vector3(x, 0, z));
    }
}
