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

    /// <summary>Stars collected for the next star chest.</summary>
    public int Stars
    {
        get => data.Stars;
        set
        {
            TempRankStartsNumber += value - data.Stars;
            Save(ref data.Stars, value);
        }
    }

    /// <summary>Stars won since the game started.</summary>
    public int TempRankStartsNumber { get; set; }

    public int STATICSTARS => data.STATICSTARS;

    public int WeekTempSTATICSTARS { get => data.weekTempSTATICSTARS; set => Save(ref data.weekTempSTATICSTARS, value); }

    public int StarBoxLevel { get => data.starBoxLevel; set => Save(ref data.starBoxLevel, value); }

    public int StarBoxCount => starChestList.Count;

    /// <summary>Stars needed for all chests together.</summary>
    public int StepStar => StarsUpTo(StarBoxCount);

    /// <summary>Total stars needed for the current chest, and for the chests before it.</summary>
    public int TargetStar => StarsUpTo(StarBoxLevel + 1);
    public int CostStar => StarsUpTo(StarBoxLevel);

    public PropsConfig GetStarChestConfig => GetStarChestConfigByID(StarBoxLevel);

    /// <summary>Consecutive wins that add cubes to the board, at most 3.</summary>
    public int MagicBoxLevel { get => data.magicBoxLevel; set => Save(ref data.magicBoxLevel, Math.Clamp(value, 0, MostMagicBoxLevel)); }

    /// <summary>Counts gifts from flip cards. After the last one it continues with the second, because the first is only given once.</summary>
    public int FlipLevel
    {
        get => data.flipLevel != 0 && data.flipLevel % flipGiftList.Count == 0 ? data.flipLevel + 1 : data.flipLevel;
        set => Save(ref data.flipLevel, value);
    }

    public GetRankResponseData Last_WEEKLYRankResponseData { get => data._Last_WEEKLYRankResponseData; set => Save(ref data._Last_WEEKLYRankResponseData, value); }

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

    /// <summary>Does nothing, because the rank lists read the stars themselves.</summary>
    public void SetRankStars_Info() { }

    public PropsConfig GetStarChestConfigByID(int step) => starChestList[step % StarBoxCount];

    /// <summary>The first chest follows the last one.</summary>
    public void CheckStarBoxLevel()
    {
        if (StarBoxLevel < StarBoxCount)
            return;
        Stars -= StepStar;
        StarBoxLevel = 0;
    }

    public PropsConfig GetFlipGiftConfig() => flipGiftList[FlipLevel % flipGiftList.Count];

    /// <summary>The level before the next one with new toys; -1 if there is none.</summary>
    public int GetNextModelLevel()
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

    /// <summary>Contents of the wheel's chest. May be empty.</summary>
    public List<PropData> OpenTurnTableChest() => ChestRoll.OfTurntable(turntableChestList, UnlockedPropList);

    /// <summary>Contents of the chest for returning players. May be empty.</summary>
    public List<PropData> OpenReturnChest() => ChestRoll.OfReturn(returnChestList, allPropList);

    /// <summary>Also adds places that are new in the table.</summary>
    public void InitRankAwardRecord()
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
