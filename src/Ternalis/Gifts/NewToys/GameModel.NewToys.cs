namespace Ternalis;

public sealed partial class GameModel
{
    private const int NoNextLevel = -1;

    // All announced toys have appeared in levels, and later levels have new ones.
    public bool HasNewToys =>
        GetNextModelLevel() is >= 0 and var level && level < CurLevel
        && ConfigMgr.Instance.dicLevelsA.Values.Any(row => row.id > level && row.id >= CurLevel && row.unlockedItems.Length > 0);

    public int GetNextModelLevel() // the level before the next one with new toys; -1: none
    {
        if (data.nextModelLevel == 0)
            SetNextModelLevel();
        return data.nextModelLevel;
    }

    public void SetNextModelLevel()
    {
        var last = Math.Max(data.lastShowGrifOpenUILeveL, data.nextModelLevel) + 1;
        var next = ConfigMgr.Instance.dicLevelsA.Values.FirstOrDefault(level => level.unlockedItems.Length > 0 && level.id != 1 && level.id > last);
        data.nextModelLevel = next?.id - 1 ?? NoNextLevel;
        SaveSoon();
    }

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
