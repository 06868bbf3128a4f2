using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Hides the level number, the start button and the entries of home while a window lies over them: they would show through its veil.</summary>
internal sealed class HomeFront : Component
{
    private const float FadeTime = 0.2f;

    private bool _isHidden;

    protected override void OnFrame(float delta)
    {
        if (UIModule.IsVeiled == _isHidden)
            return;
        _isHidden = !_isHidden;
        // Another window may follow, so they come back slowly at first.
        ((UiNode)Node).Fade(_isHidden ? 0 : 1, FadeTime).With(_isHidden ? Ease.OutQuad : Ease.InQuad);
    }
}
