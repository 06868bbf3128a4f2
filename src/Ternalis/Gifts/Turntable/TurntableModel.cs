using Brevonet;

namespace Ternalis;

/// <summary>The wheel: a few spins a day, and a chest that fills with them.</summary>
[ModelRegister("Ternalis")]
public sealed class TurntableModel : SavedModel<TurntableData>
{
    private const int Lots = 1000;
    private const int MostInARow = 2;

    /// <summary>Ends the search for a different award in a table that has only one.</summary>
    private const int MostDraws = 10;

    /// <summary>The last award, and how often in a row it was drawn.</summary>
    public Dictionary<int, int> indexDic { get; } = [];

    public int LastLuckDrawDay { get => data.LastLuckDrawDay; set => Save(ref data.LastLuckDrawDay, value); }
    public int TodayLuckDrawNumber { get => data.TodayLuckDrawNumber; set => Save(ref data.TodayLuckDrawNumber, value); }
    public int OpenBoxNeeded { get => data.openBoxNeeded; set => Save(ref data.openBoxNeeded, value); }
    public int OpenBoxCount { get => data.openBoxCount; set => Save(ref data.openBoxCount, value); }

    public int FreeSpins => Math.Max(0, Settings.TurnTableFree - TodayLuckDrawNumber);

    /// <summary>All that are left today, with those for a video.</summary>
    public int SpinsLeft => Settings.TurnTableVideo < 0 ? int.MaxValue : Math.Max(0, Settings.TurnTableFree + VideoSpins - TodayLuckDrawNumber);

    public bool IsBoxFull => OpenBoxNeeded > 0 && OpenBoxCount >= OpenBoxNeeded;

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    private static int VideoSpins => Player.HideVideoBtn ? 0 : Settings.TurnTableVideo;

    /// <summary>Begins to count anew on another day.</summary>
    public void initTurntableData()
    {
        var today = GameHelper.GetDateTimeTotalDay();
        if (!GameDay.IsNew(today, LastLuckDrawDay))
            return;
        (LastLuckDrawDay, TodayLuckDrawNumber) = (today, 0);
        // A full chest waits for the player.
        if (!IsBoxFull)
            (OpenBoxNeeded, OpenBoxCount) = (Settings.OpenBoxNeeded, 0);
        indexDic.Clear();
    }

    /// <summary>Spins the wheel: the award is the player's at once.</summary>
    /// <returns>Its place in the table.</returns>
    public int Spin()
    {
        var place = Draw();
        TodayLuckDrawNumber++;
        OpenBoxCount++;
        Models.Get<PropModel>().AddPropList(Awards.GetTurntableAward(Awards.GetTurntableAwardConfigByIndex(place)), 1);
        return place;
    }

    /// <summary>Takes the chest's spins; those beyond them go into the next one.</summary>
    /// <returns>What it held: nothing when it isn't full.</returns>
    public List<PropData> OpenBox()
    {
        if (!IsBoxFull)
            return [];
        OpenBoxCount -= OpenBoxNeeded;
        return Player.OpenTurnTableChest();
    }

    protected override void Complete() => initTurntableData();

    protected override void BeginDay(int today) => initTurntableData();

    private static TurntableAwardConfigManager Awards => TurntableAwardConfigManager.Instance;

    /// <summary>The same award never comes three times in a row.</summary>
    private int Draw()
    {
        int place, inARow;
        var draws = 0;
        do
        {
            place = Awards.GetTurntableAwardIndexByProbaly(RandomHelper.Random(1, Lots));
            inARow = indexDic.GetValueOrDefault(place) + 1;
        }
        while (inARow > MostInARow && ++draws < MostDraws);
        indexDic.Clear();
        indexDic[place] = inARow;
        return place;
    }
}
