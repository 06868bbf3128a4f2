namespace Ternalis;

public sealed partial class GameModel
{
    /// <summary>The player has come to a level with toys that nobody has announced yet. Those behind him don't count.</summary>
    public bool HasNewToys =>
        GetNextModelLevel() is >= 0 and var level && level < CurLevel
        && ConfigMgr.Instance.dicLevelsA.Values.Any(row => row.id > level && row.id >= CurLevel && row.unlockedItems.Length > 0);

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
            // Toys of levels that the player has won are known already.
            if (row.id >= CurLevel)
                toys.AddRange(row.unlockedItems);
            LastShowGrifOpenUILeveL = level;
            SetNextModelLevel();
        }
        return toys;
    }
}
