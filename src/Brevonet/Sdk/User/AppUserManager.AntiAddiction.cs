using Brevonet;
using Diorama.Scenes;

namespace VyrSDK;

// The notices about healthy gaming that some countries require.
public sealed partial class AppUserManager
{
    // The device shows its own page instead.
    private const int OwnPage = 2;

    private IAntiAddiction? _notice;

    public Func<IAntiAddiction?>? AntiAddiction { get; set; } // creates the game's notice

    public int GetUnderAgeLimitLevelStatic() => Native.Ask<int>("getUnderAgeLimitLevelStatic"); // 12 or 16; 0: no limit
    public void ShowEligibleAgeAlertStatic() => Native.Tell("showEligibleAgeAlertStatic");

    // The notice is removed at the end of a game; the next game creates its own.
    public void LoadAntiAddiction()
    {
        if (_notice is null or IAlive { IsAlive: false })
            _notice = AntiAddiction?.Invoke();
    }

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
}
