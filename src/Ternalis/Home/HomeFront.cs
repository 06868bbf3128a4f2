using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Hides the level number, start button and entries while a window is open, because they would show through its background.</summary>
internal sealed class HomeFront : Component
{
    private const float FadeTime = 0.2f;

    private bool _isHidden;

    protected override void OnFrame(float delta)
    {
        if (UIModule.IsVeiled == _isHidden)
            return;
        _isHidden = !_isHidden;
        // Starts slowly when showing them again, because another window may follow.
        ((UiNode)Node).Fade(_isHidden ? 0 : 1, FadeTime).With(_isHidden ? Ease.OutQuad : Ease.InQuad);
    }
}
