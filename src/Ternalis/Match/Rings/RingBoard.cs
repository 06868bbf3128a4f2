using System.Numerics;
using Diorama;

namespace Ternalis;

// Rows of two and three toys, nearest first.
public static class RingBoard
{
    public const float Beside = 5.8f; // from the middle to the outer toys

    private const float Depth = 4.6f;
    private const int Rows = 5;

    private static readonly Vector3[] Spots = [.. Enumerable.Range(0, Rows).SelectMany(SpotsOf)];

    public static List<RingPlace> Fill(LevelsRingConfig level, Rng chance) // at random, with equal numbers of each kind if possible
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
