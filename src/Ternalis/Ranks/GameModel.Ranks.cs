namespace Ternalis;

// Stars for the rank lists, and the awards that have been given for their places.
public sealed partial class GameModel
{
    public int TempRankStartsNumber { get; set; } // won since the game started

    public int STATICSTARS => data.STATICSTARS;

    public int WeekTempSTATICSTARS { get => data.weekTempSTATICSTARS; set => Save(ref data.weekTempSTATICSTARS, value); }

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
}
