using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Inputs;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.Desktop.Screens;

/// <summary>Base class of the desktop's own screens. They are on top of everything, and usually pause the game until the player has answered.</summary>
internal abstract class SystemScreen(string layout) : Component
{
    private const float FadeTime = 0.15f;
    private const float DoubleClickTime = 0.4f;
    private const int OverCover = 10_000;

    private readonly TaskCompletionSource<bool> _answer = new();

    protected bool CanLeave { get; set; } = true; // false while the screen must not be closed

    // During a change of games, the screen must be above the black cover.
    protected virtual bool LiesOverCover => TransitionAnima.state == TransitionAnimaType.Hide;

    private string Layout { get; } = layout;

    protected UiNode Root => (UiNode)Node;

    public static async Task<bool> Ask(SystemScreen screen, bool stopsGame = true)
    {
        using var stop = App.Suspend();
        if (await Assets.Load<Template>(screen.Layout) is not { } template)
            return false;
        var view = (UiNode)template.Create(UiRoot.Of(UiLayer.System));
        if (screen.LiesOverCover)
            view.Sort = new UiSort(UiLayer.System, OverCover);
        view.Add(screen);
        // A text field that has the focus must take letters at once.
        if (view.First<TextField>() is not { HasFocus: true })
            screen.IgnoreDoubleClick();
        // The game may be paused before it has shown anything.
        App.Appear();
        // From here on the screen blocks all taps, so the game may continue behind it.
        if (!stopsGame) // for changes that must be heard at once
            stop.Dispose();
        var answer = await screen._answer.Task;
        await screen.Root.Fade(0, FadeTime).Ended;
        screen.Node.Destroy();
        return answer;
    }

    protected void Close(bool answer) => _answer.TrySetResult(answer);

    // The first click has opened the screen. The second one must not press a button on it.
    private void IgnoreDoubleClick()
    {
        var cover = new UiNode("Cover", Root) { Hit = true };
        cover.Stretch();
        Routine.Run(async stop =>
        {
            await Wait.Seconds(DoubleClickTime, TimeKind.Always, stop);
            cover.Destroy();
        }, this);
    }

    protected override void OnFrame(float delta)
    {
        if (CanLeave && Input.WentDown(Key.Escape))
            Close(false);
    }
}
