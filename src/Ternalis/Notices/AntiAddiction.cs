/*
 * Runs a bar with a scrolling health notice, at most once per session. Create builds it hidden,
 * InitAntiAddiction places it and notes the width, ShowAntiAddiction fills in the text and starts
 * the movement, and CloseAntiAddiction hides it again; they have to be called in this order. While
 * the bar is active, OnFrame sets its opacity from the screen the player is on.
 */
using System.Numerics;
using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis;

/// <summary>Reminds players in mainland China of healthy play, with a line of text that scrolls once through a bar.</summary>
public sealed class AntiAddiction : Component, IAntiAddiction
{
    private const string Layout = "ui/antiaddiction";
    private const float BarHeight = 50;
    private const float PassTime = 20;
    private const string ForEveryAge = "本游戏适合8周岁(含)以上的用户使用，为了您的健康，请合理控制游戏时间。";

    /// <summary>
    /// Both flags are static, so they outlast the component: a second bar in the same session is
    /// neither placed nor shown.
    /// </summary>
    private static readonly PerSession<bool> HasShown = new(() => false);
    private static readonly PerSession<bool> HasClosed = new(() => false);

    private float _width;
    private Tween? _scroll;

    private UiNode Bar => (UiNode)Node;

    private static string Notice => BrevonetLang.Get(BrevonetLangKey.AntiAddictionTips) + (AppUserManager.Instance.GetUnderAgeLimitLevelStatic() == 0 ? ForEveryAge : "");

    public static IAntiAddiction? Create()
    {
        // Callers get null if the phone isn't a Chinese one or the layout isn't loaded at this
        // moment.
        if (!LangModule.CheckIsChinaPhone() || Assets.Now<Template>(Layout) is not { } template)
            return null;
        var bar = template.Create(UIModule.GetUINode(EUINode.UIMessage));
        bar.Active = false;
        return bar.Add(new AntiAddiction());
    }

    public void InitAntiAddiction(UiNode parent, Area UIrect, bool isTop, float OffsetY)
    {
        if (HasShown.Value)
            return;
        // ShowAntiAddiction scrolls to minus this width, so without this step the text would stop
        // at 0.
        _width = UIrect.Width;
        Bar.SetParent(parent);
        Bar.Dock(isTop ? Edge.Top : Edge.Bottom, -OffsetY, BarHeight);
    }

    public void ShowAntiAddiction(string ContentCorlor, string txtContent)
    {
        if (HasShown.Value)
        {
            NLogger.Log("已经显示过防沉迷提示了");
            return;
        }
        HasShown.Value = true;
        var line = Bar.Named<Label>("AntiAddictionTxt")!;
        line.Text = txtContent.Length > 0 ? txtContent : Notice;
        line.Color = ColorOf(ContentCorlor);
        Bar.Active = true;
        // Scrolls in from the right and out on the left.
        line.Spot = new Vector2(line.Size.X, 0);
        // The time is fixed, so longer texts move faster: a text of 1000 in an area of 600 covers
        // 1600 units in 20 seconds, or 80 per second.
        _scroll = line.MoveSpot(new Vector2(-_width, 0), PassTime).With(Ease.Linear).Repeat(-1);
    }

    // Visible only on the home screen. Elsewhere it would cover buttons.
    protected override void OnFrame(float delta) =>
        Bar.Opacity = !UIModule.IsVeiled && Windows.GetUI<UI.MainMenu.TagUI>() is { IsAtHome: true } ? 1 : 0;

    public void CloseAntiAddiction()
    {
        if (!HasShown.Value || HasClosed.Value)
            return;
        // The flag in HasShown can outlive the bar. In that case HasClosed stays false.
        if (!IsAlive)
        {
            CLog.Warning("CloseAntiAddiction, this = null");
            return;
        }
        HasClosed.Value = true; // until the game restarts
        Bar.Active = false;
        _scroll?.End();
    }

    // Returns white for an invalid colour.
    private static Rgba ColorOf(string text)
    {
        try
        {
            return Rgba.Hex(text);
        }
        catch (FormatException)
        {
            return Rgba.Hex("#FFFFFF");
        }
    }
}
