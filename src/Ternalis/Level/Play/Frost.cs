/*
 * Frames the screen with frost while the clock is frozen. OnFrame compares the clock with _isThere
 * and calls Appear or Thaw once per change. A resize goes through Fit, which stretches the rim
 * again and replaces the effect if needed. End closes a present effect at once, without the fade.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal sealed class Frost(UiNode rim) : Component
{
    private const int Narrow = 2, Wide = 3;
    private const float FadeTime = 0.4f;
    private const float WideWidth = 3413; // of the picture for wide windows, in UI units

    private readonly Vector3 _scale = rim.LocalScale;

    private bool _isThere;
    private int _effect;
    private (int Picture, float Height) _shown;

    private (int Picture, float Height) Fitting => (View.IsWide || View.WindowSize.X > View.Width ? Wide : Narrow, rim.Size.Y);

    private static EffectModule Effects => GameFrameEntry.GetModule<EffectModule>();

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
        Stretch();
        // If only the width has changed and the picture still suits it, the stretch is enough.
        if (_shown == Fitting)
            return;
        Effects.Close(_effect);
        Draw();
    }

    private void Appear()
    {
        Stretch();
        Draw();
        rim.Opacity = 0;
        rim.Fade(1, FadeTime);
    }

    /// <summary>
    /// Starts from the stored scale, so repeated resizes don't add up. A wide view of 2560 units
    /// gives 2560 / 3413, about 0.75 of it.
    /// </summary>
    private void Stretch() => rim.LocalScale = _scale with { X = _scale.X * (View.IsWide ? View.UiSize.X / WideWidth : 1) };

    private void Draw()
    {
        _shown = Fitting;
        _effect = Effects.Show(_shown.Picture, new Vector3(0, _shown.Height / 2, 0), rim);
    }

    private void Thaw()
    {
        // Keep the number in a local: a new freeze during the fade overwrites _effect, and the
        // callback would close the new effect instead.
        var effect = _effect;
        rim.Fade(0, FadeTime).Then(() => Effects.Close(effect));
    }
}
