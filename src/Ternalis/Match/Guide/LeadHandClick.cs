/*
 * Animates a tapping hand with two endless swinging tweens, one for the hand's size and one for
 * the opacity of its ring image.
 */
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

public sealed class LeadHandClick : Component
{
    private const float Grown = 1.2f;
    private const float TapTime = 0.5f;

    private bool _isTapping;

    public void Show(bool visible)
    {
        Node.Active = visible;
        if (!visible || _isTapping)
            return;
        // Stays set when the hand is hidden, so showing it again doesn't start a second pair of
        // tweens.
        _isTapping = true;
        Node.Find("handImg")?.Scale(Grown, TapTime).Repeat(-1, Loop.Swing);
        (Node.Find("cycleImg") as UiNode)?.Fade(0, TapTime).Repeat(-1, Loop.Swing);
    }

    protected override void OnAdded() => Show(true);
}
