using Brevonet;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis;

public sealed partial class GameControl
{
    private const int CoinsOfVideo = 8;

    private readonly NoAdsOffer _noAds = new();

    // The keys are props or gifts, the values ids in VideoBtnConfig.
    public IReadOnlyDictionary<int, int> Prop_videoID_Dic { get; } = new Dictionary<int, int>(
    [
        .. HelperKind.All.Select(static kind => KeyValuePair.Create((int)kind.Prop, kind.Video)),
        .. HelperKind.All.Where(static kind => kind.Gift is not null).Select(static kind => KeyValuePair.Create(kind.GiftKey, kind.Gift!.Value.Video)),
    ])
    {
        [20001] = 1021,
        [20002] = 1022,
    };

    public string ADSTime => TimeUtil.GetNormolTimeFormat(GetADSGrftTime()); // until the offer opens or closes, such as "01:00:00"

    public int Ticks_M => (int)TimeUtil.severTime; // seconds of the server's clock

    public int TestTime => NoAdsOffer.Phase; // length of the offer's current phase in seconds

    /// <param name="buy">False buys nothing and only returns whether all lives are gone.</param>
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

    public void ChangeTL(float hours) => Player.AddInfiniteHp(hours * 3600); // of unlimited lives

    public int GetLookVideoGetCoin()
    {
        Player.RandomLookVideoGetCoinNum([Settings.VideoCoinMin, Settings.VideoCoinMax]);
        return Player.LookVideoGetCoinNum;
    }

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

    public void AddProp(int id, int count) => new Reward((PropType)id, count).Give();

    public void OnRoll(float multiplier, bool won, int coins)
    {
        if (won)
            Player.CoinChange(true, (int)((multiplier - 1) * coins)); // the basic prize has already been paid
    }

    public bool GetADSorPayModel() => Player.GetADSorPayModel();

    public int GetADSGrftTime() => Math.Max(0, TestTime + Player.ADS_EnterState_Time - Ticks_M); // seconds left in the current phase

    public void ResetADEfficacyTime() => Player.ADSstate = ADS_GiftType.None; // restarts the offer

    public void ShowContinuousRewardUI()
    {
        if (!Activities.hasContinuousRewardBox)
            return;
        Activities.hasContinuousRewardBox = false;
        MineReportManager.Instance.ContinuousMsg(ContinuousReportType.ShowUI);
        CommonRewardUI.OpenInTurn(Activities.GetRewardConfig(Activities.ContinuousRewardBoxId).ActivityReward);
    }

    public bool IsRatingDue => HasPlayedLong || Player.EvaluateContinueLevelCount >= Settings.EvaluateContinueLevelCount;

    private static bool HasPlayedLong => !Player.FinishEvaluateGameDuration && Player.TotalGameDuration >= Settings.EvaluateGameDuration * 3600_000L;

    /// <summary>Asks for a rating after hours of play, at most once a day.</summary>
    public bool CheckTotalGameDuration()
    {
        if (!HasPlayedLong)
            return false;
        Player.FinishEvaluateGameDuration = true;
        return AppUserManager.Instance.ShowEvaluate_M(closed: null);
    }

    public void LoadUserData(bool flag)
    {
        Player.LoadUserData(flag);
        new Message(GameEvent.Build_SetBuildMap).Send();
        PlayerMessages.Replaced.Send();
    }

    public void Set_RegesterState(bool registered) => Player.IsRegester = registered;

    public bool Get_RegesterState() => Player.IsRegester;

    // Called when windows open or close and when stars change. They don't do anything yet.
    public void OpenMask() { }
    public void CloseMask() { }
    public void ChangeStarAndSetRankData() { }

    private static void CheckSubscription() => Player.RequestCheckNonComsumerBuyStatus();
}
