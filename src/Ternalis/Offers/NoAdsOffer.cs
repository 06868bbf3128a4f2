using Brevonet;
using VyrSDK;

namespace Ternalis;

/// <summary>The offer to remove ads. It opens and closes in turn on the game clock, from the day on which the player can see ads.</summary>
internal static class NoAdsOffer
{
    public static bool IsPhaseOver => TimeUtil.CheckTwo_Time_InThe_Area(Player.ADS_EnterState_Time, (int)TimeUtil.severTime, Phase);

    public static int SecondsLeft => Math.Max(0, Phase + Player.ADS_EnterState_Time - (int)TimeUtil.severTime);

    public static int Phase // seconds
    {
        get
        {
            // The table has minutes for closed and open. On iOS, the offer never opens, but counts down the second.
            var minutes = Player.GetRemoveADSGiftConfig()?.Interval.Split(';') ?? [];
            var place = Player.ADSstate == ADS_GiftType.LostEfficacy && !Player.IsIOS ? 0 : 1;
            return place < minutes.Length && int.TryParse(minutes[place], out var length) ? length * 60 : TimeUtil.SecondsPerDay;
        }
    }

    public static bool IsOpen => Player.ADSstate == ADS_GiftType.Efficacy && MoudleManager.AreBreaksOn && !AdsManager.Instance.AreAdsRemoved;

    public static void Check()
    {
        // There is no reduced price if ads can only be removed forever.
        if (Player.IsIOS && (ADGiftType)Player.adGiftType == ADGiftType.Long)
            Player.ADSstate = ADS_GiftType.LostEfficacy;
        if (!AdsManager.Instance.IsOpenRemoveAds_Override())
            CLog.LogByColor(LogTAG.GameTAG1, "00FF00", IsOpen ? "限时去广告生效" : "限时去广告失效");
    }

    public static void Update()
    {
        if (Player.ADSstate == ADS_GiftType.None && GameControl.I.SceneState == SceneState.Main && MoudleManager.HasBreaks)
            Enter(Player.IsIOS ? ADS_GiftType.LostEfficacy : ADS_GiftType.Efficacy);
        else if (Player.ADSstate == ADS_GiftType.Efficacy && IsPhaseOver)
            Enter(ADS_GiftType.LostEfficacy);
    }

    private static void Enter(ADS_GiftType state)
    {
        Player.ADSstate = state;
        Player.ADS_EnterState_Time = (int)TimeUtil.severTime;
        ShopMessages.NoAdsChanged.Send();
    }
}
