/*
 * Defines the calls a mini-game host has to supply for ads, event reports, sharing, online
 * parameters and account data. WXSdkManager holds one implementation and forwards to it, so a new
 * method here also needs a forwarding one there.
 */
namespace VyrSDK;

/// <summary>The SDK of a host for mini-games. Builds for that host provide the implementation.</summary>
public abstract class WXSdkHandler
{
    public abstract void Update(); // each frame
    public abstract void CreateBanner(List<WXCreateBannerAdParam> banners);
    public abstract void CreateInterstitial(List<WXCreateInterstitialAdParam> interstitials);
    public abstract void CreateVideo(List<WXCreateRewardedVideoAdParam> videos);
    public abstract void ShowBanner();
    public abstract void HideBanner();
    public abstract void ShowInterstitial();
    public abstract void ShowVideo(Action<string, bool> done);
    public abstract bool AdsIsReady();
    public abstract void ReportEventNow(string name, string label);
    public abstract void ReportEventCount(string name, string label, int type);
    public abstract void OnNewEvent(string eventId, string jsonProperties);
    public abstract void ShareAppMessage(string title, string imgURL);
    public abstract string GetOnlineConfigParams(string key);
    public abstract void ShowToast(string message);
    public abstract WXAccountInfo GetAccountInfoSync();
    /// <summary>
    /// Optional, unlike the abstract methods: a host that doesn't override it ignores the call, and
    /// done never runs.
    /// </summary>
    public virtual void Login(int inOrOut, Action<int, string> done) { }
}
