namespace Ternalis;

public sealed partial class GameModel
{
    // All announced toys have appeared in levels, and later levels have new ones.
    public bool HasNewToys =>
        GetNextModelLevel() is >= 0 and var level && level < CurLevel
        && ConfigMgr.Instance.dicLevelsA.Values.Any(row => row.id > level && row.id >= CurLevel && row.unlockedItems.Length > 0);

    public IReadOnlyList<string> TakeNewToys(int most) // paths of their models; they count as announced from now on
    {
        List<string> toys = [];
        while (GetNextModelLevel() is not NoNextLevel and var level)
        {
            var row = GetLevelCfgByID(level + 1);
            if (toys.Count + row.unlockedItems.Length > most)
                break;
            // Skips the toys of levels that the player has already won.
            if (row.id >= CurLevel)
                toys.AddRange(row.unlockedItems);
            LastShowGrifOpenUILeveL = level;
            SetNextModelLevel();
        }
        return toys;
    }
}
