using Brevonet;
using Diorama;

namespace VyrSDK;

/// <summary>Advertising: removal of ads, interstitials between levels, and rewarded videos.</summary>
public sealed partial class AdsManager : SDKManager<AdsManager>
{
    private const int AdsRemoved = 1;

    private static readonly NativeCalls Native = new(LogTAG.Ads);

    // For calls that are logged twice.
    private static readonly NativeCalls Noted = new(LogTAG.Ads, isOwnNoted: true);

    // For questions that the game asks every second.
    private static readonly NativeCalls Quiet = new(null);

    public string GameName { get; set; } = "SDKTest"; // with its mode, for advertising reports

    public bool IsShowVideoStatic() => Native.Ask<bool>("isShowVideoStatic");
    public bool IsVideoReadyStatic() => Native.Ask<bool>("isVideoReadyStatic");
    public void ShowVideoStatic(int flag) => Native.Tell("showVideoStatic", flag);
    public int GetVideoStatus() => Native.Ask<int>("getVideoStatus");
    public void RequestVideoStatic(int flag) => Noted.Tell("requestVideoStatic", flag);
    public bool IsCustomVideoReadyStatic(int flag) => Noted.Ask<int, bool>("isCustomVideoReadyStatic", flag);
    public int GetDrawVideoButtonStatusStatic() => Noted.Ask<int>("getDrawVideoButtonStatusStatic");
    public void ShowDrawVideoStatic() => Noted.Tell("showDrawVideoStatic");

    public void ShowInterstitialStatic(string game) => Native.Tell("showInterstitialStatic", game);
    public bool ShowInterstitialResult(string game, string interName, string mtype) =>
        Noted.Ask<string, string, string, bool>("showInterstitialResult", game, interName, mtype);
    public bool IsInterstitialReadyStatic(string game, string mtype) => Noted.Ask<string, string, bool>("isInterstitialReadyStatic", game, mtype);
    public bool HasInterstitials => Quiet.Ask<string, string, bool>("isInterstitialReadyStatic", GameName, Plain);
    public bool DelayShowBigAdsStatic() => Native.Ask<bool>("delayShowBigAdsStatic");
    public void RequestGameOverBigAdsStatic() => Native.Tell("requestGameOverBigAdsStatic");

    public void ShowBannerStatic(int pos) => Native.Tell("showBannerStatic", pos);
    public void ShowBannerStatic(int pos, bool filterHighMemorySDK) => Native.Tell("showBannerStatic", pos, filterHighMemorySDK);
    public void HideBannerStatic() => Native.Tell("hideBannerStatic");
    public float GetBannerSizeScale(int pos) => Native.Ask<int, float>("getBannerSizeScale", pos);

    public void SetRemoveAdsStatic() => Native.Tell("setRemoveAdsStatic");
    public int GetRemoveAdsState() => Native.Ask<int>("getRemoveAdsState");
    public bool IsOpenRemoveAds() => Native.Ask<bool>("isOpenRemoveAds");
    public void SetRestoreAdsStatic() => Native.Tell("setRestoreAdsStatic");

    public int GetRemoveAdsState_Override()
    {
        var isDevice = GetRemoveAdsState() == AdsRemoved;
        if (!isDevice && CashDataUtility.SDKCashData.RemoveAdsState != AdsRemoved)
            return 0;
        Log.Info(isDevice ? "SDK去广告值为1" : "框架去广告值为1");
        return AdsRemoved;
    }

    public bool IsOpenRemoveAds_Override() => GetRemoveAdsState_Override() == AdsRemoved;

    /// <summary>Same, but not logged.</summary>
    public bool AreAdsRemoved => Quiet.Ask<int>("getRemoveAdsState") == AdsRemoved || CashDataUtility.SDKCashData.RemoveAdsState == AdsRemoved;

    /// <summary>The end of the ad-free period on this computer, for all players, in Unix seconds.</summary>
    public long RemoveAdsUntil
    {
        get => CashDataUtility.SDKCashData.RemoveAdsUntil;
        set
        {
            if (RemoveAdsUntil == value)
                return;
            CashDataUtility.SDKCashData.RemoveAdsUntil = value;
            CashDataUtility.SaveCashData();
        }
    }

    /// <summary>Turns off interstitials and banners. Rewarded videos stay available.</summary>
    public void SetRemoveAds_M()
    {
        if (CashDataUtility.SDKCashData.RemoveAdsState != AdsRemoved)
        {
            CashDataUtility.SDKCashData.RemoveAdsState = AdsRemoved;
            CashDataUtility.SaveCashData();
        }
        if (GetRemoveAdsState() != AdsRemoved)
            SetRemoveAdsStatic();
        else
            CLog.AdsLog("Ads:已经处于去广告状态了");
    }

    public void SetRestoreAdsStatic_Override()
    {
        SetRestoreAdsStatic();
        var record = CashDataUtility.SDKCashData;
        (record.RemoveAdsState, record.RemoveAdsUntil) = (0, 0);
        // Also saved without a change, because an earlier save may have failed.
        CashDataUtility.SaveCashData();
    }

    public void ShowBanner(int Pos, bool filterHighMemorySDK)
    {
        if (!IsOpenRemoveAds_Override())
            ShowBannerStatic(Pos, filterHighMemorySDK);
    }

    public void HideBanner() => HideBannerStatic();

    protected override void OnAdded()
    {
        SDKMessage.Receive(showInterstitialResult);
        SDKMessage.Receive(showInterstitialClose);
        SDKMessage.Receive(afterVideo);
        SDKMessage.Receive(setVideoButtonStatus);
        SDKMessage.Receive(requestGameOverBigAdsCallback);
        App.FocusChanged += ChangeFocus;
    }

    protected override void OnRemoved() => App.FocusChanged -= ChangeFocus;
}
