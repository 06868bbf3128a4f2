using Brevonet;
using Diorama.Scenes;

namespace VyrSDK;

// What some countries want players to be told about healthy play.
public sealed partial class AppUserManager
{
    /// <summary>The device shows a page of its own instead.</summary>
    private const int OwnPage = 2;

    private IAntiAddiction? _notice;

    /// <summary>Makes the game's notice.</summary>
    public Func<IAntiAddiction?>? AntiAddiction { get; set; }

    /// <summary>From which age on the game may be played: 12, 16; 0: there is no limit.</summary>
    public int GetUnderAgeLimitLevelStatic() => Native.Ask<int>("getUnderAgeLimitLevelStatic");
    public void ShowEligibleAgeAlertStatic() => Native.Tell("showEligibleAgeAlertStatic");

    /// <inheritdoc cref="IAntiAddiction.InitAntiAddiction"/>
    /// <inheritdoc cref="IAntiAddiction.ShowAntiAddiction"/>
    public void ShowAntiAddiction(bool IsTop, float OffsetY, string ContentCorlor, string txtContent)
    {
        if (SDKToolManager.Instance.GetAppInfoPageVersion() == OwnPage)
        {
            CLog.SDKLog("显示防沉迷失败----启用公共信息页");
            return;
        }
        LoadAntiAddiction();
        var layer = UIModule.GetUINode(EUINode.UIMessage);
        _notice?.InitAntiAddiction(layer, layer.Rect, IsTop, OffsetY);
        _notice?.ShowAntiAddiction(ContentCorlor, txtContent);
    }

    public void CloseAntiAddiction()
    {
        if (SDKToolManager.Instance.GetAppInfoPageVersion() != OwnPage)
            _notice?.CloseAntiAddiction();
    }

    /// <summary>The end of a game takes the notice with it; the next one has its own.</summary>
    private void LoadAntiAddiction()
    {
        if (_notice is null or IAlive { IsAlive: false })
            _notice = AntiAddiction?.Invoke();
    }
}
