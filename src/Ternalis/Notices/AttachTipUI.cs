using System.Numerics;
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Pauses the level and explains something that a hand points at.</summary>
public sealed class AttachTipUI : HoldingUI
{
    private Action? _tapped;

    /// <param name="size">Size of the highlight; 1 fits a helper's button.</param>
    /// <param name="tapped">Runs when the player taps the highlighted thing.</param>
    public static AttachTipUI Open(Vector3 place, string text, Action tapped, float size = 1) => Show<AttachTipUI>([place, size, text, tapped]);

    public override void OnInitialized()
    {
        Get<Button>("ClickButton").AddClick(() =>
        {
            if (IsClosing)
                return;
            CloseSelf();
            _tapped?.Invoke();
        });
        var place = GetArg<Vector3>(0);
        Init(place.X, place.Y, place.Z, GetArg<float>(1), GetArg<string>(2) ?? "", GetArg<Action>(3));
    }

    /// <summary>Points at something else. The former tap action stays.</summary>
    /// <inheritdoc cref="Open"/>
    public void Init(float x, float y, float z, float size, string text, Action? tapped)
    {
        var highlight = Get("Reverse");
        highlight.Position = Get("hand").Position = new Vector3(x, y, z);
        highlight.LocalScale = new Vector3(size);
        Get<Label>("TipText").Text = text;
        _tapped += tapped;
    }
}
