namespace Ternalis;

public static class HintChoice
{
    // One toy for a pair in the row, otherwise two for a single toy, otherwise three of a new kind. Only the first suitable kind is used,
    // even if the board doesn't have enough of it. Loose toys are those that can be sent to the row.
    public static IReadOnlyList<T> Choose<T>(
        IEnumerable<KeyValuePair<string, int>> row, ILookup<string, T> board, Func<T, bool> isLoose, ICollection<string> excluded)
    {
        foreach (var (inRow, missing) in ((int, int)[])[(LevelRules.GroupSize - 1, 1), (LevelRules.GroupSize - 2, 2)])
        {
            var fits = row.FirstOrDefault(kind => kind.Value == inRow && !excluded.Contains(kind.Key)).Key;
            if (fits is not null)
                return [.. board[fits].Where(isLoose).Take(missing)];
        }
        return [.. board.Where(kind => kind.Count() >= 2 && !excluded.Contains(kind.Key)).Take(1).SelectMany(kind => kind).Where(isLoose).Take(LevelRules.GroupSize)];
    }
}
