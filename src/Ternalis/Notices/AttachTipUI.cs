using System.Numerics;
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Explains something that a hand points at, while the level waits.</summary>
public sealed class AttachTipUI : HoldingUI
{
    /// <param name="size">Of the highlight; 1 fits a helper's button.</param>
    /// <param name="tapped">Runs when the player taps what is explained.</param>
    public static AttachTipUI Open(Vector3 place, string text, Action tapped, float size = 1) => Show<AttachTipUI>([place, size, text, tapped]);

    public override void OnInitialized()
    {
        var (place, highlight) = (GetArg<Vector3>(0), Get("Reverse"));
        highlight.Position = Get("hand").Position = place;
        highlight.LocalScale = new Vector3(GetArg<float>(1));
        Get<Label>("TipText").Text = GetArg<string>(2) ?? "";
        Get<Button>("ClickButton").AddClick(() =>
        {
            if (IsClosing)
                return;
            CloseSelf();
            GetArg<Action>(3)?.Invoke();
        });
    }
}
