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

    /// <summary>A round runs, or begins as soon as <see cref="IsOpenCoinCollect"/> is asked.</summary>
    public bool IsCoinCollectDue =>
        CoinCollectConfig is { IsOpen: not 0, OpenWeekTime: [var first, var last, ..] }
        && Player.CurLevel >= ConfigMgr.Instance.settingConfig.CoinChallengeLv
        && (IsCoinRoundOpen || Today >= first && Today <= last);

    /// <inheritdoc cref="IsCoinCollectDue"/>
    public bool IsModelCollectDue =>
        ModelCollectConfig.IsOpen != 0
        && Player.CurLevel >= ConfigMgr.Instance.settingConfig.CollectionChallengeLv
        && (IsModelRoundOpen || OpeningToday is not null);

    private bool IsCoinRoundOpen => IsOpen(data.CoinCollectCloseTime, CoinCollectConfig.OpenWeekTime[1] - CoinCollectConfig.OpenWeekTime[0] + 1);

    private bool IsModelRoundOpen => IsOpen(data.ModelCollectCloseTime, ModelRows.Values.Max(static row => row.OpenWeekTime[1]));

    private static ModelCollectConfig? OpeningToday => ModelRows.Values.FirstOrDefault(static row => row.OpenWeekTime[0] == Today);

    /// <summary>Whether coins are collected now. The first question on an open day begins a new round.</summary>
    public bool IsOpenCoinCollect()
    {
        if (!IsCoinCollectDue)
            return false;
        if (IsCoinRoundOpen)
            return true;
        // A full box waits for the player: a new round would set its count back to 0.
        if (IsCoinCollectFull)
            return false;

        data.CoinCollectCloseTime = MidnightIn(CoinCollectConfig.OpenWeekTime[1] - Today + 1);
        data.CoinCollectCount = data.CoinCollectOldCount = 0;
        data.CoinCollectType = 1;
        SaveSoon();
        return true;
    }

    /// <summary>Whether finds are collected now. The first question on a day of opening begins a new round.</summary>
    public bool IsOpenModelCollect()
    {
        if (!IsModelCollectDue)
            return false;
        if (IsModelRoundOpen)
            return true;
        if (IsModelCollectFull)
            return false;

        data.ModelCollectCloseTime = MidnightIn(OpeningToday!.OpenWeekTime[1]);
        data.ModelCollectCount = data.ModelCollectOldCount = data.ModelCollectTargetCountIndex = 0;
        data.ModelCollectType = 1;
        SaveSoon();
        return true;
    }

    public string GetCoinCollectLeftTime() => LeftText(data.CoinCollectCloseTime);

    public string GetModelCollectLeftTime() => LeftText(data.ModelCollectCloseTime);

    /// <summary>How many coins lie on a level's board.</summary>
    public int GetCoinCollectCreateNum() => RandomHelper.Random(CoinCollectConfig.ModelRandom);

    public int GetModelCollectCreateNum() => RandomHelper.Random(ModelCollectConfig.ModelRandom);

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
        SaveSoon();
        BoxMessages.ModelCollectChanged.Send();
        return true;
    }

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
