/*
 * Gives keyboard shortcuts for testing a level, checked each frame and ignored unless IsTest is
 * set.
 */
using Diorama.Inputs;
using Diorama.Scenes;

namespace Ternalis;

internal sealed class TestKeys : Component
{
    private const int Hints = 200;
    private const int FewSeconds = 3;

    protected override void OnFrame(float delta)
    {
        if (!MineGameConst.Instance.IsTest)
            return;
        // Sent as free, so that the 200 hints of one key press leave the player's stock alone.
        if (Input.WentDown(Key.Space))
            for (var i = 0; i < Hints; i++)
                PropMessages.UseHint.Send(new PropWish(IsFree: true));
        if (Input.WentDown(Key.O))
            GameControl.I.GameProgressTime = FewSeconds;
        if (Input.WentDown(Key.V))
            GameControl.I.OnGameSuccess();
    }
}
