using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Shows frost around the screen while the time is frozen.</summary>
/// <param name="rim">The element that is covered with frost.</param>
internal sealed class Frost(UiNode rim) : Component
{
    private const int Narrow = 2, Wide = 3;
    private const float FadeTime = 0.4f;

    // Width of the picture for wide windows, in UI units.
    private const float WideWidth = 3413;

    private readonly Vector3 _scale = rim.LocalScale;

    private bool _isThere;
    private int _effect;

    private static EffectModule Effects => GameFrameEntry.GetModule<EffectModule>();

    /// <summary>Removes the frost immediately for a new attempt.</summary>
    public void End()
    {
        if (_isThere)
            Effects.Close(_effect);
        _isThere = false;
    }

    protected override void OnAdded() => View.Resized += Fit;

    protected override void OnFrame(float delta)
    {
        var isFrozen = GameControl.I.Run.Rules.Clock.IsFrozen;
        if (isFrozen == _isThere)
            return;
        _isThere = isFrozen;
        if (isFrozen)
            Appear();
        else
            Thaw();
    }

    protected override void OnRemoved()
    {
        View.Resized -= Fit;
        End();
    }

    private void Fit()
    {
        if (!_isThere)
            return;
        Effects.Close(_effect);
        Draw();
    }

    private void Appear()
    {
        Draw();
        rim.Opacity = 0;
        rim.Fade(1, FadeTime);
    }

    private void Draw()
    {
        _effect = Effects.Show(View.IsWide || View.WindowSize.X > View.Width ? Wide : Narrow, new Vector3(0, rim.Size.Y / 2, 0), rim);
        rim.LocalScale = _scale with { X = _scale.X * (View.IsWide ? View.UiSize.X / WideWidth : 1) };
    }

    private void Thaw()
    {
        var effect = _effect;
        rim.Fade(0, FadeTime).Then(() => Effects.Close(effect));
    }
}
