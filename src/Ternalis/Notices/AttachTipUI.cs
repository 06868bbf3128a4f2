using System.Numerics;
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>
/// Explains something that a hand points at, while the level waits. Opened with its place, the size of the highlight, a text, and what a tap on it does.
/// </summary>
public sealed class AttachTipUI : HoldingUI
{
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
