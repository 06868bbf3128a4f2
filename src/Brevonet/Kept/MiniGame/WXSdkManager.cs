/*
 * Stands between the game and the mini-game host, so callers needn't know whether a host SDK
 * exists. Init supplies the handler; until then the forwarding methods do nothing and the ones
 * with a result return null or false. AdsIsReady and OnNewEventOnlyOnce add a little logic of
 * their own.
 */
using Brevonet;
using Diorama;

namespace VyrSDK;

public sealed class WXSdkManager
{
    private WXSdkHandler? _handler;

    /// <summary>
    /// A later call replaces the handler.
    /// </summary>
    public void Init(WXSdkHandler handler) => _handler = handler;

    public void Update() => _handler?.Update();
    public void CreateBanner(List<WXCreateBannerAdParam> banners) => _handler?.CreateBanner(banners);
    public void CreateInterstitial(List<WXCreateInterstitialAdParam> interstitials) => _handler?.CreateInterstitial(interstitials);
    public void CreateVideo(List<WXCreateRewardedVideoAdParam> videos) => _handler?.CreateVideo(videos);
    public void ShowBanner() => _handler?.ShowBanner();
    public void HideBanner() => _handler?.HideBanner();
    public void ShowInterstitial() => _handler?.ShowInterstitial();
    /// <summary>
    /// Without a handler done is never called, so a caller must not wait for it alone.
    /// </summary>
    public void ShowVideo(Action<string, bool> done) => _handler?.ShowVideo(done);
    public void ReportEventNow(string name, string label) => _handler?.ReportEventNow(name, label);
    public void ReportEventCount(string name, string label, int type) => _handler?.ReportEventCount(name, label, type);
    public void OnNewEvent(string eventId, string jsonProperties) => _handler?.OnNewEvent(eventId, jsonProperties);
    public void ShareAppMessage(string title, string imgURL) => _handler?.ShareAppMessage(title, imgURL);
    /// <summary>
    /// Null means that there is no handler to ask.
    /// </summary>
    public string? GetOnlineConfigParams(string key) => _handler?.GetOnlineConfigParams(key);
    public void ShowToast(string message) => _handler?.ShowToast(message);
    public WXAccountInfo? GetAccountInfoSync() => _handler?.GetAccountInfoSync();
    public void Login(int inOrOut, Action<int, string> done) => _handler?.Login(inOrOut, done);

    public bool AdsIsReady()
    {
        if (_handler is not null)
            return _handler.AdsIsReady();
        // The only call that logs the missing handler; the others skip it silently.
        Log.Warn("微信广告实例未初始化");
        return false;
    }

    public void OnNewEventOnlyOnce(string eventId, string jsonProperties)
    {
        // The check sees only the id, so different properties don't make it a new event.
        if (CashDataUtility.IsFirstReport(eventId))
            OnNewEvent(eventId, jsonProperties);
        else
            CLog.SDKLog($"WX：单次上报事件[{eventId}]已经上报过");
    }
}
