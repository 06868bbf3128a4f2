using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Shows the chain of combos as a bar that empties. When it is empty, the chain is over.</summary>
public sealed class ComboBar
{
    private const float Extra = 0.1f;
    private const float Grown = 1.5f;
    private const float FadeTime = 0.2f;

    /// <summary>Each combo of a chain sounds higher than the one before.</summary>
    private static readonly int[] Notes =
    [
        AudioParams.AUDIO_COMBO_01, AudioParams.AUDIO_COMBO_02, AudioParams.AUDIO_COMBO_03,
        AudioParams.AUDIO_COMBO_04, AudioParams.AUDIO_COMBO_05, AudioParams.AUDIO_COMBO_06,
    ];

    private readonly UiNode _parent;
    private readonly Picture _fill;
    private readonly Label _text;
    private float _fullTime;
    private float _leftTime;
    private bool _isChain;
    private Tween? _drain;

    public ComboBar(UiNode overlay)
    {
        _parent = overlay.Named<UiNode>("ProgressComboParent")!;
        _fill = overlay.Named<Picture>("ProgressCombo")!;
        _text = overlay.Named<Label>("TxtCombo")!;
        Reset();
    }

    public void Place(Vector3 place) => _parent.LocalPosition = place;

    /// <param name="count">The combos of the chain; -1: it is over.</param>
    public void Show(int count)
    {
        _isChain = count > 0;
        if (!_isChain)
        {
            _text.Text = "";
            _parent.Fade(0, FadeTime);
            return;
        }

        if (count > 1)
            UIAudioManager.Instance.Play(AudioCompositeType.Parallel, Notes[Math.Min(count - 2, Notes.Length - 1)]);
        _parent.Fade(1, FadeTime);
        _text.Text = $"x{count}";
        _text.Scale(Grown, 0.2f).Then(() => _text.Scale(1, 0.1f));
        _fullTime = (float)Math.Max(Consts.COMBO_INIT_DURTION - Consts.COMBO_REDUCE_DURTION * count, Consts.COMBO_MIN_DURTION);
        _fill.Fill = 1;
        Drain(_fullTime);
    }

    /// <summary>Another object has come into the row.</summary>
    public void TopUp()
    {
        if (!_isChain)
            return;
        _fill.Fill += Extra;
        Drain(_fullTime * _fill.Fill);
    }

    public void Freeze()
    {
        _leftTime = _fullTime * _fill.Fill;
        _drain?.End();
    }

    public void Release()
    {
        if (_isChain)
            Drain(_leftTime);
    }

    /// <summary>Stands still for some seconds.</summary>
    public void Pause(float seconds)
    {
        if (!_isChain)
            return;
        Freeze();
        Drain(_leftTime, seconds);
    }

    public void Reset()
    {
        _drain?.End();
        _isChain = false;
        _parent.Fade(0, 0);
        _fill.Fill = 0;
        _text.Text = "";
    }

    private void Drain(float seconds, float delay = 0)
    {
        _drain?.End();
        _drain = _fill.Fill(0, seconds).After(delay).Then(End);
    }

    private static void End()
    {
        GameControl.I.OnComboTimeout();
        MsgDispatcher.SendMessage(GameEvent.COMBO_TIMEOUT);
    }
}
