using Brevonet;

namespace Ternalis;

// The lucky wheel: a few spins a day, which also fill a chest.
[ModelRegister("Ternalis")]
public sealed class TurntableModel : SavedModel<TurntableData>
{
    private const int Lots = 1000;
    private const int MostInARow = 2;

    public Dictionary<int, int> indexDic { get; } = []; // the last award's index, and how often in a row it was drawn

    public int LastLuckDrawDay { get => data.LastLuckDrawDay; set => Save(ref data.LastLuckDrawDay, value); }
    public int TodayLuckDrawNumber { get => data.TodayLuckDrawNumber; set => Save(ref data.TodayLuckDrawNumber, value); }
    public int OpenBoxNeeded { get => data.openBoxNeeded; set => Save(ref data.openBoxNeeded, value); }
    public int OpenBoxCount { get => data.openBoxCount; set => Save(ref data.openBoxCount, value); }

    public int FreeSpins => Math.Max(0, Settings.TurnTableFree - TodayLuckDrawNumber);

    // Today, including spins for videos.
    public int SpinsLeft => Settings.TurnTableVideo < 0 ? int.MaxValue : Math.Max(0, Settings.TurnTableFree + VideoSpins - TodayLuckDrawNumber);

    public bool IsBoxFull => OpenBoxNeeded > 0 && OpenBoxCount >= OpenBoxNeeded;

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    private static int VideoSpins => Player.HideVideoBtn ? 0 : Settings.TurnTableVideo;

    public void initTurntableData()
    {
        var today = GameHelper.GetDateTimeTotalDay();
        if (!GameDay.IsNew(today, LastLuckDrawDay))
            return;
        (LastLuckDrawDay, TodayLuckDrawNumber) = (today, 0);
        // A full chest is kept until the player opens it.
        if (!IsBoxFull)
            (OpenBoxNeeded, OpenBoxCount) = (Settings.OpenBoxNeeded, 0);
        indexDic.Clear();
    }

    /// <summary>Gives the award immediately, and returns its index in the table.</summary>
    public int Spin()
    {
        var place = Draw();
        TodayLuckDrawNumber++;
        OpenBoxCount++;
        Models.Get<PropModel>().AddPropList(Awards.GetTurntableAward(Awards.GetTurntableAwardConfigByIndex(place)), 1);
        return place;
    }

    public List<PropData> OpenBox() // empty if the chest isn't full; surplus spins count for the next one
    {
        if (!IsBoxFull)
            return [];
        OpenBoxCount -= OpenBoxNeeded;
        return Player.OpenTurnTableChest();
    }

    protected override void Complete() => initTurntableData();

    protected override void BeginDay(int today) => initTurntableData();

    private static TurntableAwardConfigManager Awards => TurntableAwardConfigManager.Instance;

    // Never draws the same award three times in a row, unless the table has only one.
    private int Draw()
    {
        var lots = Enumerable.Range(1, Lots).Select(Awards.GetTurntableAwardIndexByProbaly).ToList();
        var allowed = lots.FindAll(lot => indexDic.GetValueOrDefault(lot) < MostInARow);
        var place = RandomHelper.Random(allowed.Count > 0 ? allowed : lots);
        var inARow = indexDic.GetValueOrDefault(place) + 1;
        indexDic.Clear();
        indexDic[place] = inARow;
        return place;
    }
}
