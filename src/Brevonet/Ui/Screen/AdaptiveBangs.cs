using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Keeps an element clear of the screen's notch. Written in layouts as <c>&lt;notch moves="true"/&gt;</c> inside it.</summary>
public sealed class AdaptiveBangs : Component
{
    private const float LongestPlainScreen = 2;
    private const float NotchHeight = 85;

    public static bool HasNotch { get; set; } // false on desktops, however tall the window is
    public static float currScreenRote { get; private set; } // the long side divided by the short one

    public bool IsNeedAdaptiveBangs { get; init; } // false: only AppSetting.BangsPixel is updated
    public bool IsDoubleEnded { get; init; } // moves the opposite edge as well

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
