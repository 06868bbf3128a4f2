namespace Ternalis;

/// <summary>Finds the toys on the board that complete a group in the slot row.</summary>
public static class HintChoice
{
    /// <summary>
    /// Returns one toy for a pair in the row, otherwise two for a single toy, otherwise three of a new kind. Only the first suitable kind is used, even if
    /// the board doesn't have enough of it.
    /// </summary>
    /// <param name="row">Number of toys in the row by kind.</param>
    /// <param name="board">Toys on the board by kind.</param>
    /// <param name="isLoose">Whether a toy can be sent to the row.</param>
    /// <param name="excluded">Kinds to skip.</param>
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
