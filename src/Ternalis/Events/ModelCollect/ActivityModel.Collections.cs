using Brevonet;
using static Brevonet.BaseConfig;

namespace Ternalis;

/// <summary>Coins and other finds that lie on the board on some days of the week.</summary>
public sealed partial class ActivityModel
{
    private const int LaterCoinRounds = 2;

    public int CoinCollectCount => data.CoinCollectCount;
    public int CoinCollectOldCount => data.CoinCollectOldCount;
    public int ModelCollectCount => data.ModelCollectCount;
    public int ModelCollectOldCount => data.ModelCollectOldCount;

    /// <summary>The stage, from 0.</summary>
    public int ModelCollectTargetCountIndex => data.ModelCollectTargetCountIndex;

    /// <summary>The rows in use.</summary>
    public CoinCollectConfig CoinCollectConfig => ConfigMgr.Instance.dicCoinCollect[data.CoinCollectType];
    public ModelCollectConfig ModelCollectConfig => ModelRows.GetValueOrDefault(data.ModelCollectType) ?? ModelRows[1];

    /// <summary>That of the present stage.</summary>
    internal ListArrayInt ModelCollectGift => ModelCollectConfig.Gift[ModelCollectTargetCountIndex];

    /// <summary>The goal is reached, and its gift not taken yet. It waits for the player, also when the round is over.</summary>
    public bool IsCoinCollectFull => CoinCollectCount >= CoinCollectConfig.Target;
    public bool IsModelCollectFull => ModelCollectCount >= ModelCollectConfig.Target[ModelCollectTargetCountIndex];

    private static Dictionary<int, ModelCollectConfig> ModelRows => ConfigMgr.Instance.dicModelCollect;

    private static int Today => TimeUtil.CaculateWeekDay(0);

    public bool IsCoinCollectRunning => HasCoinCollect && IsOpen(data.CoinCollectCloseTime, CoinCollectConfig.OpenWeekTime[1] - CoinCollectConfig.OpenWeekTime[0] + 1);
    public bool IsModelCollectRunning => HasModelCollect && IsOpen(data.ModelCollectCloseTime, ModelRows.Values.Max(static row => row.OpenWeekTime[1]));

    private bool HasCoinCollect => CoinCollectConfig is { IsOpen: not 0, OpenWeekTime.Length: > 1 } && Player.CurLevel >= ConfigMgr.Instance.settingConfig.CoinChallengeLv;
    private bool HasModelCollect => ModelCollectConfig.IsOpen != 0 && Player.CurLevel >= ConfigMgr.Instance.settingConfig.CollectionChallengeLv;

    private static ModelCollectConfig? OpeningToday => ModelRows.Values.FirstOrDefault(static row => row.OpenWeekTime[0] == Today);

    /// <summary>Begins the rounds that are due: with the day, on the way home, and when a full box has been emptied.</summary>
    public void BeginRounds()
    {
        IsOpenCoinCollect();
        IsOpenModelCollect();
    }

    /// <summary>Whether coins are collected now. The first question on an open day begins a new round.</summary>
    public bool IsOpenCoinCollect()
    {
        if (IsCoinCollectRunning)
            return true;
        // A full box waits for the player: a new round would set its count back to 0.
        if (!HasCoinCollect || IsCoinCollectFull || CoinCollectConfig.OpenWeekTime is not [var first, var last, ..] || Today < first || Today > last)
            return false;

        data.CoinCollectCloseTime = MidnightIn(last - Today + 1);
        data.CoinCollectCount = data.CoinCollectOldCount = 0;
        data.CoinCollectType = 1;
        SaveSoon();
        return true;
    }

    /// <summary>Whether finds are collected now. The first question on a day of opening begins a new round.</summary>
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

    /// <summary>How many coins lie on a level's board.</summary>
    public int GetCoinCollectCreateNum() => RandomHelper.Random(CoinCollectConfig.ModelRandom[0], CoinCollectConfig.ModelRandom[^1]);

    public int GetModelCollectCreateNum() => RandomHelper.Random(ModelCollectConfig.ModelRandom[0], ModelCollectConfig.ModelRandom[^1]);

    /// <summary>Names the model: "Collect/Collect" and this number.</summary>
    public int GetModelCollectCreateType() => ModelCollectConfig.ModelType;

    /// <summary>Pays the coins' reward, if it is due.</summary>
    public bool ReceiveCoinCollectReward()
    {
        if (!IsCoinCollectFull)
            return false;

        var gifts = CoinCollectConfig.Gift;
        CustomReportManager.Instance.ReportActivityReward("metals", $"{data.CoinCollectType}");
        data.CoinCollectCount = data.CoinCollectOldCount = 0;
        data.CoinCollectType = LaterCoinRounds;
        AddReward(gifts);
        BeginRounds();
        SaveSoon();
        BoxMessages.CoinHuntChanged.Send();
        BoxMessages.CheckProgress.Send();
        return true;
    }

    /// <summary>Pays the stage's reward, if it is due. After the last stage other things are to be found.</summary>
    public bool GetModelCollectReward()
    {
        var row = ModelCollectConfig;
        if (!IsModelCollectFull)
            return false;

        var gift = ModelCollectGift;
        CustomReportManager.Instance.ReportActivityReward("collect", $"{ModelCollectTargetCountIndex}");
        data.ModelCollectCount = data.ModelCollectOldCount = 0;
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
        return true;
    }

    protected override void BeginDay(int today) => BeginRounds();

    /// <summary>The last second counts as over.</summary>
    /// <param name="days">The longest round. The end of summer time makes it an hour longer.</param>
    private static bool IsOpen(DateTime end, int days) => Moments.Runs(end.AddSeconds(-1), TimeUtil.GameNow, TimeSpan.FromDays(days + 1));

    private static DateTime MidnightIn(int days) => GameDay.MidnightAfter(TimeUtil.GameNow, days);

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
