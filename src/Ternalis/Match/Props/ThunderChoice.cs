namespace Ternalis;

/// <summary>Finds what the thunder destroys: whole groups of kinds that the level does not ask for.</summary>
public static class ThunderChoice
{
    /// <param name="board">The objects on the board by kind, without cubes and finds.</param>
    /// <param name="wanted">Kinds that the level still asks for.</param>
    /// <param name="count">How many at most, a multiple of the group size.</param>
    public static IReadOnlyList<T> Choose<T>(ILookup<string, T> board, ICollection<string> wanted, int count) =>
        [.. board.Where(kind => kind.Count() % LevelRules.GroupSize == 0 && !wanted.Contains(kind.Key)).SelectMany(kind => kind).Take(count)];
}
