using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Seconds that stand still, under a rim of frost.</summary>
/// <param name="rim">Where the frost is seen.</param>
internal sealed class IceFreeze(UiNode rim)
{
    private const int Frost = 2;
    private const int None = -1;
    private const float FadeTime = 0.4f;

    private float _length = 1;
    private float _left;
    private int _effect = None;

    public bool IsOn => _left > 0;

    /// <summary>How much of it is left, from 1 to 0.</summary>
    public float Share => _left / _length;

    private static EffectModule Effects => GameFrameEntry.GetModule<EffectModule>();

    /// <summary>Another one during a freeze takes its place.</summary>
    public void Begin()
    {
        if (!Countdown.IsTimed)
            return;
        End();
        _left = _length = Models.Get<GameModel>().StrengthOf(PropType.ICE);
        _effect = Effects.Show(Frost, new Vector3(0, rim.Size.Y / 2, 0), rim);
        rim.Opacity = 0;
        rim.Fade(1, FadeTime);
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_PROP_FREEZE);
        CustomReportManager.Instance.ReporrtItemCost((int)PropType.ICE);
    }

    /// <summary>Takes time of play away from the freeze.</summary>
    /// <returns>Whether there was any.</returns>
    public bool Melt(float seconds)
    {
        if (!IsOn)
            return false;
        _left -= seconds;
        if (!IsOn)
            Thaw(_effect);
        return true;
    }

    /// <summary>At once, for another attempt.</summary>
    public void End()
    {
        _left = 0;
        Effects.Close(_effect);
        _effect = None;
    }

    private void Thaw(int effect) => rim.Fade(0, FadeTime).Then(() => Effects.Close(effect));
}
