namespace Ternalis;

public static class ThunderChoice
{
    // Complete groups of kinds that aren't needed. The board contains no cubes or collectible objects, and the count is a multiple of the group size.
    public static IReadOnlyList<T> Choose<T>(ILookup<string, T> board, ICollection<string> wanted, int count) =>
        [.. board.Where(kind => kind.Count() % LevelRules.GroupSize == 0 && !wanted.Contains(kind.Key)).SelectMany(kind => kind).Take(count)];
}
