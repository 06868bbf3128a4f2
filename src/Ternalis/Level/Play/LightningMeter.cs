using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>
/// Each match loads the meter; without one it drains after a while. Once full it pays a lightning for the start of a level. While time is frozen it
/// shows for how long still.
/// </summary>
internal sealed class LightningMeter : Component
{
    /// <summary>The share of the picture that counts as full.</summary>
    private const float Full = 0.8f;

    private const float LoadTime = 0.1f;
    private const float PaidTime = 2;
    private const float TipTime = 1;

    private readonly IceFreeze _ice;
    private readonly UiNode _bar;
    private readonly Picture _fill;
    private readonly Label _tip;
    private readonly Pulse _pulse;
    private readonly float _step, _drain, _delay;
    private float _load, _shown, _speed;

    /// <summary>Seconds of play until the meter changes by itself.</summary>
    private float _rest;

    public LightningMeter(GamePlayUI window, IceFreeze ice)
    {
        _ice = ice;
        _bar = window.Get("ThunderFillBg");
        _fill = window.Get<Picture>("ThunderFill");
        _tip = window.Get<Label>("ThunderTip");
        Icon = window.Get("ThunderIcon");
        _pulse = new Pulse(Icon);
        if (Player.comboThunder is [var total, var step, var reduce, var delay])
            (_step, _drain, _delay) = ((float)(step / total) * Full, (float)(reduce / 100) * Full, (float)delay);
    }

    public UiNode Icon { get; }

    private static GameModel Player => Models.Get<GameModel>();

    public void Begin()
    {
        _bar.Active = Player.CurLevel != 1;
        SetPaid(Player.freeThunder);
    }

    /// <summary>Three alike have gone.</summary>
    public void Load()
    {
        if (Player.freeThunder)
            return;
        _load += _step;
        _rest = _delay;
        if (_load < Full - 0.001f)
            return;
        Player.AddProp((int)PropType.Thunder, 1);
        SetPaid(true);
        ShowTip();
    }

    /// <summary>Full and paid, which it shows for a moment, or empty again.</summary>
    public void SetPaid(bool isPaid)
    {
        Player.freeThunder = isPaid;
        _load = isPaid ? Full : 0;
        _rest = isPaid ? PaidTime : 0;
        _pulse.Play(isPaid);
    }

    public void ShowTip()
    {
        _tip.Opacity = 1;
        _tip.Fade(0, TipTime).With(Ease.InCubic);
    }

    protected override void OnFrame(float delta)
    {
        if (GameControl.I.GameState == GameState.Gaming)
            Run(delta);
        _shown = Tweens.Chase(_shown, _load, ref _speed, LoadTime, delta);
        _fill.Fill = _ice.IsOn ? _ice.Share : _shown;
        _fill.Panel = _ice.IsOn ? "fill blue" : "fill gold";
    }

    private void Run(float delta)
    {
        _rest -= delta;
        if (_rest > 0)
            return;
        if (Player.freeThunder)
            SetPaid(false);
        else
            _load = Math.Max(0, _load - _drain * delta);
    }
}
