using Brevonet;
using static Brevonet.BaseConfig;

namespace Ternalis;

// Coins and treasures to collect on the board, on certain days of the week.
public sealed partial class ActivityModel
{
    private const int LaterCoinRounds = 2;

    public int CoinCollectCount => data.CoinCollectCount;
    public int CoinCollectOldCount => data.CoinCollectOldCount;
    public int ModelCollectCount => data.ModelCollectCount;
    public int ModelCollectOldCount => data.ModelCollectOldCount;
    public int ModelCollectTargetCountIndex => data.ModelCollectTargetCountIndex; // the current stage, counted from 0

    public CoinCollectConfig CoinCollectConfig => CoinRows.GetValueOrDefault(data.CoinCollectType) ?? CoinRows[1];
    public ModelCollectConfig ModelCollectConfig => ModelRows.GetValueOrDefault(data.ModelCollectType) ?? ModelRows[1];

    internal int ModelCollectTarget => ModelCollectConfig.Target[ModelCollectTargetCountIndex];

    internal ListArrayInt ModelCollectGift => ModelCollectConfig.Gift[ModelCollectTargetCountIndex];

    // The gift can still be taken after the round has ended.
    public bool IsCoinCollectFull => CoinCollectCount >= CoinCollectConfig.Target;
    public bool IsModelCollectFull => ModelCollectCount >= ModelCollectTarget;

    private static Dictionary<int, CoinCollectConfig> CoinRows => ConfigMgr.Instance.dicCoinCollect;

    private static Dictionary<int, ModelCollectConfig> ModelRows => ConfigMgr.Instance.dicModelCollect;

    // A round ends a second before midnight. That second belongs to the next day, otherwise the round would begin again.
    private static DateTime Now => TimeUtil.GameNow.AddSeconds(1);

    private static int Today => (int)Now.ToLocalTime().DayOfWeek;

    public bool IsCoinCollectRunning => HasCoinCollect && IsOpen(data.CoinCollectCloseTime, CoinCollectConfig.OpenWeekTime[1] - CoinCollectConfig.OpenWeekTime[0] + 1);
    public bool IsModelCollectRunning => HasModelCollect && IsOpen(data.ModelCollectCloseTime, ModelRows.Values.Max(static row => row.OpenWeekTime[1]));

    private bool HasCoinCollect => CoinCollectConfig is { IsOpen: not 0, OpenWeekTime.Length: > 1 } && Player.CurLevel >= ConfigMgr.Instance.settingConfig.CoinChallengeLv;
    private bool HasModelCollect => ModelCollectConfig.IsOpen != 0 && Player.CurLevel >= ConfigMgr.Instance.settingConfig.CollectionChallengeLv;

    private static ModelCollectConfig? OpeningToday => ModelRows.Values.FirstOrDefault(static row => row.OpenWeekTime[0] == Today);

    public void BeginRounds() // every second, on the way home, and after a full box has been emptied
    {
        IsOpenCoinCollect();
        IsOpenModelCollect();
    }

    /// <summary>True if coins are being collected now. Also starts a new round on an open day.</summary>
    public bool IsOpenCoinCollect()
    {
        if (IsCoinCollectRunning)
            return true;
        // A new round would reset a full box that the player hasn't emptied yet.
        if (!HasCoinCollect || IsCoinCollectFull || CoinCollectConfig.OpenWeekTime is not [var first, var last, ..] || Today < first || Today > last)
            return false;

        data.CoinCollectCloseTime = MidnightIn(last - Today + 1);
        data.CoinCollectCount = data.CoinCollectOldCount = 0;
        data.CoinCollectType = 1;
        SaveSoon();
        return true;
    }

    /// <summary>True if treasures are being collected now. Also starts a new round on an open day.</summary>
    public bool IsOpenModelCollect()
    {
        if (IsModelCollectRunning)
            return true;
        if (!HasModelCollect || IsModelCollectFull || OpeningToday is not { } opening)
            return false;

        data.ModelCollectCloseTime = MidnightIn(opening.OpenWeekTime[1]);
        data.ModelCollectCount = data.ModelCollectOldCount = data.ModelCollectTargetCountIndex = 0;
        data.ModelCollectType = 1;
        SaveSoon();
        return true;
    }

    public string GetCoinCollectLeftTime() => LeftText(data.CoinCollectCloseTime);

    public string GetModelCollectLeftTime() => LeftText(data.ModelCollectCloseTime);

    public int GetCoinCollectCreateNum() => RandomHelper.Random(CoinCollectConfig.ModelRandom[0], CoinCollectConfig.ModelRandom[^1]);

    public int GetModelCollectCreateNum() => RandomHelper.Random(ModelCollectConfig.ModelRandom[0], ModelCollectConfig.ModelRandom[^1]);

    public int GetModelCollectCreateType() => ModelCollectConfig.ModelType; // the number at the end of the model's name, "Collect/Collect"

    public bool ReceiveCoinCollectReward()
    {
        if (!IsCoinCollectFull)
            return false;

        var gifts = CoinCollectConfig.Gift;
        CustomReportManager.Instance.ReportActivityReward("metals", $"{data.CoinCollectType}");
        // Surplus coins and treasures count for the next gift, like stars and levels.
        (data.CoinCollectCount, data.CoinCollectOldCount) = (CoinCollectCount - CoinCollectConfig.Target, 0);
        data.CoinCollectType = LaterCoinRounds;
        AddReward(gifts);
        BeginRounds();
        SaveSoon();
        BoxMessages.CoinHuntChanged.Send();
        BoxMessages.CheckProgress.Send();
        return true;
    }

    public bool GetModelCollectReward()
    {
        var row = ModelCollectConfig;
        if (!IsModelCollectFull)
            return false;

        var gift = ModelCollectGift;
        CustomReportManager.Instance.ReportActivityReward("collect", $"{ModelCollectTargetCountIndex}");
        (data.ModelCollectCount, data.ModelCollectOldCount) = (ModelCollectCount - ModelCollectTarget, 0);
        data.ModelCollectTargetCountIndex++;
        if (ModelCollectTargetCountIndex >= row.Target.Length)
        {
            data.ModelCollectType = AnotherModel();
            data.ModelCollectTargetCountIndex = 0;
        }
        AddReward(gift);
        BeginRounds();
        SaveSoon();
        BoxMessages.ModelCollectChanged.Send();
        BoxMessages.CheckProgress.Send();
        return true;
    }

    // Its length may be a day more, since the end of summer time adds an hour.
    private static bool IsOpen(DateTime end, int days) => Moments.Runs(end, Now, TimeSpan.FromDays(days + 1));

    private static DateTime MidnightIn(int days) => GameDay.MidnightAfter(Now, days);

    private static string LeftText(DateTime time)
    {
        var seconds = (long)(time - TimeUtil.GameNow).TotalSeconds;
        return seconds < 1 ? "00:00:00" : TimeUtil.GetNormolTimeFormat(seconds);
    }

    private int AnotherModel()
    {
        List<int> others = [.. ModelRows.Keys.Where(id => id != data.ModelCollectType)];
        return others.Count > 0 ? RandomHelper.Random(others) : data.ModelCollectType;
    }
}
