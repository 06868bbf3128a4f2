namespace Ternalis;

public sealed partial class GameModel
{
    /// <summary>The toys that the next levels bring. The next call begins after them.</summary>
    /// <returns>Paths of their models.</returns>
    public IReadOnlyList<string> TakeNewToys(int most)
    {
        List<string> toys = [];
        while (GetNextModelLevel() is not NoNextLevel and var level)
        {
            var row = GetLevelCfgByID(level + 1);
            if (toys.Count + row.unlockedItems.Length > most)
                break;
            // The player knows those of the levels behind him.
            if (row.id >= CurLevel)
                toys.AddRange(row.unlockedItems);
            LastShowGrifOpenUILeveL = level;
            SetNextModelLevel();
        }
        return toys;
    }
}
