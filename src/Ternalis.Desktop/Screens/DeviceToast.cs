/*
 * Shows one message at a time on the system layer. Show returns at once; Open loads the layout,
 * replaces the toast before it and lets the new one fade in and out.
 */
using Diorama;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.Desktop.Screens;

/// <summary>A short message on top of everything, even while the game is paused.</summary>
internal static class DeviceToast
{
    private const string Layout = "ui/desktop/toast";
    private const float MoveTime = 0.25f;
    private const float StayTime = 2;

    private static readonly PerSession<UiNode?> Shown = new(() => null);

    public static void Show(string text) => Open(text).Watch("toast");

    private static async Task Open(string text)
    {
        if (await Assets.Load<Template>(Layout) is not { } template)
            return;
        // Done after the loading, with no await before the new toast is stored, so two toasts
        // never stay side by side.
        Shown.Value.OrNull()?.Destroy();
        var toast = Shown.Value = (UiNode)template.Create(UiRoot.Of(UiLayer.System));
        toast.Named<Label>("Text")!.Text = text;
        toast.Fade(0, MoveTime).From();
        // The fade-out starts after 2.25 seconds and ends at 2.5, when the toast destroys itself.
        toast.Fade(0, MoveTime).After(MoveTime + StayTime).Then(toast.Destroy);
    }
}
