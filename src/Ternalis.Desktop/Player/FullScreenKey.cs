/*
 * Switches between window and full screen on F11 or Alt+Enter, from a component that Listen adds
 * to the system layer.
 */
using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.Desktop.Player;

internal sealed class FullScreenKey : Component
{
    public static void Listen() => UiRoot.Of(UiLayer.System).Add(new FullScreenKey());

    protected override void OnFrame(float delta)
    {
        // Only the frame in which the key goes down counts, so holding it does not flip the mode
        // again and again.
        if (Input.WentDown(Key.F11) || Input.IsHeld(Key.Alt) && Input.WentDown(Key.Enter))
            View.FullScreen = !View.FullScreen;
    }
}
