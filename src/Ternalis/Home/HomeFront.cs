using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

// Hides the level number, start button and entries while a window is open, because they would show through its background.
internal sealed class HomeFront : Component
{
    private const float FadeTime = 0.2f;

    // A routine also runs while one of the desktop's own screens pauses the game.
    protected override void OnAdded() => Routine.Run(Follow, this);

    private async Task Follow(CancellationToken stop)
    {
        while (true)
        {
            await Wait.Until(IsCovered, stop, TimeKind.Always);
            Fade(0, Ease.OutQuad);
            await Wait.Until(static () => !IsCovered(), stop, TimeKind.Always);
            // Starts slowly, because another window may follow.
            Fade(1, Ease.InQuad);
        }
    }

    private static bool IsCovered() => App.IsSuspended || UIModule.IsVeiled;

    private void Fade(float opacity, Ease ease) => ((UiNode)Node).Fade(opacity, FadeTime).With(ease).On(TimeKind.Always);
}
