/*
 * Gives the advertising calls of a platform SDK harmless defaults, which a platform overrides
 * where it has the service. Without an override a question answers false or 0 and a command does
 * nothing.
 */
namespace VyrSDK;

public abstract partial class ISDK
{
    public virtual bool IsShowVideoStatic() => default;
    public virtual bool IsVideoReadyStatic() => default;
    /// <summary>
    /// Returns no result, so whether the video was watched has to reach the game later by another
    /// way, such as SDKMessage.Send.
    /// </summary>
    public virtual void ShowVideoStatic(int flag) { }
    public virtual int GetVideoStatus() => default;
    public virtual void RequestVideoStatic(int flag) { }
    public virtual bool IsCustomVideoReadyStatic(int flag) => default;
    /// <summary>
    /// The DrawVideo row of OpenFunctions is open on exactly 1, so the default 0 reads as closed.
    /// </summary>
    public virtual int GetDrawVideoButtonStatusStatic() => default;
    public virtual void ShowDrawVideoStatic() { }
    public virtual void ShowInterstitialStatic(string game) { }
    public virtual bool ShowInterstitialResult(string game, string interName, string mtype) => default;
    public virtual bool IsInterstitialReadyStatic(string game, string mtype) => default;
    public virtual bool DelayShowBigAdsStatic() => default;
    public virtual void RequestGameOverBigAdsStatic() { }
    public virtual void ShowBannerStatic(int pos) { }
    /// <summary>
    /// Doesn't call the overload with one parameter, so a platform with banners has to override
    /// both.
    /// </summary>
    public virtual void ShowBannerStatic(int pos, bool filterHighMemorySDK) { }
    public virtual void HideBannerStatic() { }
    public virtual float GetBannerSizeScale(int pos) => default;
    public virtual void SetRemoveAdsStatic() { }
    public virtual int GetRemoveAdsState() => default;
    public virtual bool IsOpenRemoveAds() => default;
    public virtual void SetRestoreAdsStatic() { }
    public virtual int GetAdsStatusStatic(int scene, int id) => default;
    public virtual int ShowAdsStatic(int scene, int id, int[] rootRect, int[] pictureRect, int[] footerRect, int[] titleColor, int[] actionBackgroundColor, int[] actionColor) => default;
    public virtual void RemoveAdsWidgetStatic(int index) { }
    public virtual void SetAdsVisibleStatic(int index, bool visible) { }
}
