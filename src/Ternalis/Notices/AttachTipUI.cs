using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Pauses the level and explains something that a hand points at.</summary>
public sealed class AttachTipUI : HoldingUI
{
    private const float Margin = 32;
    private const float BelowHand = 340;

    private Action? _tapped;
    private Vector2 _usualBubble;

    public AttachTipUI() => AwaitsRest = true;

    /// <param name="size">Size of the highlight; 1 fits a helper's button.</param>
    /// <param name="area">Size of a highlight around something other than a button. A tap anywhere closes it.</param>
    public static AttachTipUI Open(Vector3 place, string text, Action tapped, float size = 1, Vector2? area = null) =>
        Show<AttachTipUI>(area is null ? [place, size, text, tapped] : [place, size, text, tapped, area.Value]);

    public override void InitializeComponent() => _usualBubble = Get("Bubble").Spot;

    public override void OnInitialized()
    {
        Get<Button>("ClickButton").AddClick(Accept);
        var place = GetArg<Vector3>(0);
        Init(place.X, place.Y, place.Z, GetArg<float>(1), GetArg<string>(2) ?? "", GetArg<Action>(3));
        if (args.Length <= 4)
            return;
        // There is no button to try here, so the player can tap anywhere.
        Get("Shade").Clicked += Accept;
        Surround(GetArg<Vector2>(4));
    }

    public void Init(float x, float y, float z, float size, string text, Action? tapped)
    {
        var highlight = Get("Reverse");
        highlight.Position = Get("hand").Position = new Vector3(x, y, z);
        highlight.LocalScale = new Vector3(size);
        Get<Label>("TipText").Text = text;
        _tapped += tapped; // the former action stays
        if (View.IsWide)
            StandBeside(highlight);
        else
            Get("Bubble").Spot = _usualBubble;
    }

    internal void Surround(Vector2 area) // after Init
    {
        var (highlight, hand, bubble) = (Get("Reverse"), Get("hand"), Get("Bubble"));
        highlight.Size = area + new Vector2(Margin);
        hand.LocalPosition -= Vector3.UnitY * (area.Y / 2 * highlight.LocalScale.Y);
        if (View.IsWide)
            StandBeside(highlight);
        else
            bubble.LocalPosition = hand.LocalPosition with { X = 0 } - Vector3.UnitY * BelowHand;
    }

    // In wide windows, what a tip explains is at the left or right edge, far from the bubble's usual place.
    private void StandBeside(UiNode highlight)
    {
        var bubble = Get("Bubble");
        var away = (highlight.Size.X * highlight.LocalScale.X + bubble.Size.X) / 2 + Margin;
        bubble.LocalPosition = highlight.LocalPosition - new Vector3(MathF.Sign(highlight.LocalPosition.X) * away, bubble.Size.Y / 2, 0);
    }

    private void Accept()
    {
        if (IsClosing)
            return;
        Sounds.Play(AudioParams.AUDIO_BUTTON_CLICK);
        CloseSelf();
        _tapped?.Invoke();
    }
}
