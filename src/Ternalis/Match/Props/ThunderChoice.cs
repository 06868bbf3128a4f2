namespace Ternalis;

/// <summary>Finds the toys for the lightning: complete groups of kinds that aren't needed.</summary>
public static class ThunderChoice
{
    /// <param name="board">Toys on the board by kind, without cubes and collectible objects.</param>
    /// <param name="wanted">Kinds that are still needed.</param>
    /// <param name="count">Maximum number, a multiple of the group size.</param>
    public static IReadOnlyList<T> Choose<T>(ILookup<string, T> board, ICollection<string> wanted, int count) =>
        [.. board.Where(kind => kind.Count() % LevelRules.GroupSize == 0 && !wanted.Contains(kind.Key)).SelectMany(kind => kind).Take(count)];
}
