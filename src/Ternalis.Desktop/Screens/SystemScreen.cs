using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Inputs;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.Desktop.Screens;

/// <summary>A screen of the desktop's own. It lies over everything, and the game usually stands still until the player has answered.</summary>
internal abstract class SystemScreen(string layout) : Component
{
    private const float FadeTime = 0.15f;
    private const float DoubleClickTime = 0.4f;
    private const int OverCover = 10_000;

    private readonly TaskCompletionSource<bool> _answer = new();

    /// <summary>Cleared while there is nothing left to decide.</summary>
    protected bool CanLeave { get; set; } = true;

    /// <summary>A question that comes while one game gives way to another would be lost below the black cover.</summary>
    protected virtual bool LiesOverCover => TransitionAnima.state == TransitionAnimaType.Hide;

    private string Layout { get; } = layout;

    protected UiNode Root => (UiNode)Node;

    /// <returns>The player's answer. When it comes, the game goes on already.</returns>
    /// <param name="stopsGame">Cleared for screens whose effect has to be heard.</param>
    public static async Task<bool> Ask(SystemScreen screen, bool stopsGame = true)
    {
        using var stop = App.Suspend();
        if (await Assets.Load<Template>(screen.Layout) is not { } template)
            return false;
        var view = (UiNode)template.Create(UiRoot.Of(UiLayer.System));
        if (screen.LiesOverCover)
            view.Sort = new UiSort(UiLayer.System, OverCover);
        view.Add(screen);
        screen.IgnoreDoubleClick();
        // The game may stand still before it has shown anything.
        App.Appear();
        // Now it takes all taps.
        if (!stopsGame)
            stop.Dispose();
        var answer = await screen._answer.Task;
        await screen.Root.Fade(0, FadeTime).Ended;
        screen.Node.Destroy();
        return answer;
    }

    protected void Close(bool answer) => _answer.TrySetResult(answer);

    /// <summary>Its first half has opened the screen; the second would answer it.</summary>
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
