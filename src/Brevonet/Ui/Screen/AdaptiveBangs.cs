using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Keeps an element clear of the screen's notch. Written in layouts as <c>&lt;notch moves="true"/&gt;</c> inside it.</summary>
public sealed class AdaptiveBangs : Component
{
    private const float LongestPlainScreen = 2;
    private const float NotchHeight = 85;

    /// <summary>False on desktops, however tall the window is.</summary>
    public static bool HasNotch { get; set; }

    /// <summary>Ratio of the long to the short side at the last measurement.</summary>
    public static float currScreenRote { get; private set; }

    /// <summary>Moves the element. If false, only <see cref="AppSetting.BangsPixel"/> is updated.</summary>
    public bool IsNeedAdaptiveBangs { get; init; }

    /// <summary>Moves the opposite edge as well.</summary>
    public bool IsDoubleEnded { get; init; }

    protected override void OnStart()
    {
        if (View.Width == 0 || View.Height == 0)
            return;
        currScreenRote = AppSetting.IsPortrait ? (float)View.Height / View.Width : (float)View.Width / View.Height;
        CLog.Log($"宽高比：{currScreenRote}");
        var notch = HasNotch && currScreenRote > LongestPlainScreen ? NotchHeight : 0;
        CLog.Log($"刘海屏适配高度:{notch}");
        (AppSetting.BangsPixel, AppSetting.IsBangs) = (notch, notch != 0);
        if (IsNeedAdaptiveBangs && Node is UiNode element)
            MakeRoom(element, notch);
    }

    private void MakeRoom(UiNode element, float notch)
    {
        var (left, top, right, bottom) = element.Offsets;
        var far = IsDoubleEnded ? notch : 0;
        element.Offsets = AppSetting.IsPortrait ? new Sides(left, top - notch, right, bottom + far) : new Sides(left + notch, top, right - far, bottom);
    }
}
