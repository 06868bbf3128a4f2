namespace Ternalis;

public sealed partial class GameModel
{
    private const int MostMagicBoxLevel = 3;
    private const int NoNextLevel = -1;

    public IReadOnlyList<PropsConfig> allPropList => RowsOf(GoldsType.PROP);
    public IReadOnlyList<PropsConfig> starChestList => RowsOf(GoldsType.STAR_CHEST);
    public IReadOnlyList<PropsConfig> returnChestList => RowsOf(GoldsType.ReturnGift);
    public IReadOnlyList<PropsConfig> turntableChestList => RowsOf(GoldsType.TurnTableGift);
    public IReadOnlyList<PropsConfig> flipGiftList => RowsOf(GoldsType.flip);

    public IReadOnlyList<PropsConfig> UnlockedPropList => [.. allPropList.Where(row => row.unlockedLevel < CurLevel)];

    public int Stars // collected for the next star chest
    {
        get => data.Stars;
        set
        {
            TempRankStartsNumber += value - data.Stars;
            Save(ref data.Stars, value);
        }
    }

    public int TempRankStartsNumber { get; set; } // won since the game started

    public int STATICSTARS => data.STATICSTARS;

    public int WeekTempSTATICSTARS { get => data.weekTempSTATICSTARS; set => Save(ref data.weekTempSTATICSTARS, value); }

    public int StarBoxLevel { get => data.starBoxLevel; set => Save(ref data.starBoxLevel, value); }

    public int StarBoxCount => starChestList.Count;

    public int StepStar => StarsUpTo(StarBoxCount); // needed for all chests together

    // Consecutive wins, which add cubes to the board.
    public int MagicBoxLevel { get => data.magicBoxLevel; set => Save(ref data.magicBoxLevel, Math.Clamp(value, 0, MostMagicBoxLevel)); }

    public int FlipLevel
    {
        // After the last gift it continues with the second, because the first is only given once.
        get => data.flipLevel != 0 && data.flipLevel % flipGiftList.Count == 0 ? data.flipLevel + 1 : data.flipLevel;
        set => Save(ref data.flipLevel, value);
    }

    /// <summary>Counts stars for the rank lists. <see cref="Stars"/> counts those for the next chest.</summary>
    public void GetStars(int count)
    {
        if (count < 0)
            return;
        data.STATICSTARS += count;
        data.weekTempSTATICSTARS += count;
        SaveSoon();
        GameControl.I.ChangeStarAndSetRankData();
    }

    public PropsConfig GetStarChestConfigByID(int step) => starChestList[step % StarBoxCount];

    public PropsConfig GetFlipGiftConfig() => flipGiftList[FlipLevel % flipGiftList.Count];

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

    public List<PropData> OpenTurnTableChest() => ChestRoll.OfTurntable(turntableChestList, UnlockedPropList);
    public List<PropData> OpenReturnChest() => ChestRoll.OfReturn(returnChestList, allPropList);

    public void InitRankAwardRecord() // also adds places that are new in the table
    {
        var former = data.RankAwardList ?? [];
        data.RankAwardList = [.. Enumerable.Range(0, ConfigMgr.Instance.dicRankAward.Count).Select(former.ElementAtOrDefault)];
    }

    public List<int>? GetRankRecord() => data.RankAwardList;

    public void SetRankRecord(int place, int stage)
    {
        data.RankAwardList![place - 1] = stage;
        SaveSoon();
    }

    private static List<PropsConfig> RowsOf(GoldsType type) => PropConfigManager.Instance.GetPropListByType(type);

    private int StarsUpTo(int chests)
    {
        var rows = starChestList;
        return Enumerable.Range(0, chests).Sum(step => rows[step % rows.Count].itemvalue);
    }
}
