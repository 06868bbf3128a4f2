using Brevonet;
using VyrSDK;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>Lives, coins and offers for the windows.</summary>
public sealed partial class GameControl
{
    private const int CoinsOfVideo = 8;

    private readonly NoAdsOffer _noAds = new();

    /// <summary>Each prop's and gift's video: rows of <see cref="VideoBtnConfig"/>.</summary>
    public IReadOnlyDictionary<int, int> Prop_videoID_Dic { get; } = new Dictionary<int, int>(
    [
        .. HelperKind.All.Select(static kind => KeyValuePair.Create((int)kind.Prop, kind.Video)),
        .. HelperKind.All.Where(static kind => kind.Gift is not null).Select(static kind => KeyValuePair.Create(kind.GiftKey, kind.Gift!.Value.Video)),
    ])
    {
        [20001] = 1021,
        [20002] = 1022,
    };

    /// <summary>How long the offer stays open, or closed: "01:00:00".</summary>
    public string ADSTime => TimeUtil.GetNormolTimeFormat(GetADSGrftTime());

    /// <summary>The server's time, in seconds.</summary>
    public int Ticks_M => (int)TimeUtil.severTime;

    /// <summary>How long the offer's present phase lasts, in seconds.</summary>
    public int TestTime => NoAdsOffer.Phase;

    /// <summary>Fills all lives up for coins.</summary>
    /// <returns>False when there are too few coins, or nothing is missing.</returns>
    /// <param name="buy">False: only tells whether there is no life left.</param>
    public bool GoldBuyHP(bool buy)
    {
        if (!buy)
            return Player.HpValue <= 0;
        if (Player.HpValue >= Player.MAX_HP() || Player.getPropConfig((int)PropType.HP) is not { } row || !Player.CoinChange(false, row.price))
            return false;

        Player.HpValue = Player.MAX_HP();
        PurseMessages.LivesAdded.Send();
        Player.ReportAddHp();
        return true;
    }

    /// <summary>Unlimited lives.</summary>
    public void ChangeTL(float hours) => Player.AddInfiniteHp(hours * 3600);

    /// <summary>What the next video pays.</summary>
    public int GetLookVideoGetCoin()
    {
        Player.RandomLookVideoGetCoinNum([Settings.VideoCoinMin, Settings.VideoCoinMax]);
        return Player.LookVideoGetCoinNum;
    }

    /// <summary>A video was watched for coins.</summary>
    public void LookVideoGetCoin()
    {
        Player.SetVideoLimit(VideoLimitType.AddCoin, 1, perDay: true);
        var amount = GetLookVideoGetCoin();
        Player.LookVideoGetCoinNum = 0;
        new Reward(PropType.Coin, amount).Give();
        if (!Player.GetVideoLimit(VideoLimitType.AddCoin, perDay: true))
            ShopMessages.VideosUsedUp.Send();
        PlayCoinAni(CoinsOfVideo, amount);
    }

    /// <param name="kind">1 adds, 0 spends.</param>
    public bool ChangeCoin(int kind, int amount) => Player.CoinChange(kind == 1, amount);

    public void AddProp(int id, int count) => new Reward((PropType)id, count).Give();

    /// <summary>The prize was multiplied, and its base is paid already: pays the difference.</summary>
    public void OnRoll(float multiplier, bool won, int coins)
    {
        if (won)
            Player.CoinChange(true, (int)((multiplier - 1) * coins));
    }

    /// <summary>An <see cref="ADS_GiftType"/>.</summary>
    public int GetAdsTypeState() => (int)Player.ADSstate;

    public bool GetADSorPayModel() => Player.GetADSorPayModel();

    /// <summary>The offer's present phase has run out.</summary>
    public bool CheckEfficacyADTime() => TimeUtil.CheckTwo_Time_InThe_Area(Player.ADS_EnterState_Time, Ticks_M, TestTime);

    /// <summary>Seconds left in the present phase.</summary>
    public int GetADSGrftTime() => Math.Max(0, TestTime + Player.ADS_EnterState_Time - Ticks_M);

    /// <summary>Opens the offer anew.</summary>
    public void ResetADEfficacyTime() => Player.ADSstate = ADS_GiftType.None;

    /// <summary>Shows what a streak of wins has paid, once.</summary>
    public void ShowContinuousRewardUI()
    {
        if (!Activities.hasContinuousRewardBox)
            return;
        Activities.hasContinuousRewardBox = false;
        MineReportManager.Instance.ContinuousMsg(ContinuousReportType.ShowUI);
        CommonRewardUI.OpenInTurn(Activities.GetRewardConfig(Activities.ContinuousRewardBoxId).ActivityReward);
    }

    /// <summary>The player has won many levels in a row, or played for hours today.</summary>
    public bool IsRatingDue => HasPlayedLong || Player.EvaluateContinueLevelCount >= Settings.EvaluateContinueLevelCount;

    private static bool HasPlayedLong => !Player.FinishEvaluateGameDuration && Player.TotalGameDuration >= Settings.EvaluateGameDuration * 3600_000L;

    /// <summary>Asks for a rating after hours of play, once a day.</summary>
    public void CheckTotalGameDuration()
    {
        if (!HasPlayedLong)
            return;
        Player.FinishEvaluateGameDuration = true;
        AppUserManager.Instance.ShowEvaluate_M(closed: null);
    }

    /// <summary>After a login.</summary>
    public void LoadUserData(bool flag)
    {
        Player.LoadUserData(flag);
        new Message(GameEvent.Build_SetBuildMap).Send();
        PlayerMessages.Replaced.Send();
    }

    public void Set_RegesterState(bool registered) => Player.IsRegester = registered;

    public bool Get_RegesterState() => Player.IsRegester;

    // Nothing follows from these yet. They are called when windows open and close, and when stars change.
    public void OpenMask() { }
    public void CloseMask() { }
    public void TryGetRankData() { }
    public void CheckMatchFinishActivity() { }
    public void ChangeStarAndSetRankData() { }

    public bool TryShowRegisterUI() => Player.ISShowRegisterTime();

    /// <summary>Asks the store whether the player's subscription still runs.</summary>
    private static void CheckSubscription() => Player.RequestCheckNonComsumerBuyStatus();
}
