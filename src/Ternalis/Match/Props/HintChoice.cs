namespace Ternalis;

/// <summary>Finds the objects on the board that complete what lies in the row.</summary>
public static class HintChoice
{
    /// <summary>
    /// One object for a pair in the row, else two for a single one, else three of a new kind. Only the first kind that fits is looked at:
    /// when the board has too few of it, fewer are chosen.
    /// </summary>
    /// <param name="row">The kinds in the row and how many there are of each.</param>
    /// <param name="board">All objects on the board by kind.</param>
    /// <param name="isLoose">Whether an object can be sent to the row.</param>
    /// <param name="excluded">Kinds that are not to be chosen.</param>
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
