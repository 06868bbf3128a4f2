/*
 * Drives the bar that fills with lightning and shows the remaining frost while the clock is
 * frozen. OnFrame reads the level's rules and compares them with the frame before, so sound and
 * tip come once, when lightning becomes paid. Begin stores the state at the start of an attempt
 * for this comparison.
 */
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal sealed class LightningMeter : Component
{
    private const float Full = 0.8f; // the bar's fill that looks full
    private const float LoadTime = 0.1f;
    private const float TipRise = 0.2f;
    private const float TipTime = 1;

    private readonly UiNode _bar;
    private readonly Picture _fill;
    private readonly Label _tip;
    private readonly Pulse _pulse;
    private readonly StateSet _meaning;
    private bool _wasPaid;
    private float _shown, _speed;

    public LightningMeter(GamePlayUI window)
    {
        _bar = window.Get("ThunderFillBg");
        _fill = window.Get<Picture>("ThunderFill");
        _tip = window.Get<Label>("ThunderTip");
        Icon = window.Get("ThunderIcon");
        _meaning = window.sceneObject.State("Bar")!;
        _pulse = Icon.Add(new Pulse());
    }

    public UiNode Icon { get; }

    private static LevelRules Rules => GameControl.I.Run.Rules;

    public void Begin()
    {
        _bar.Active = Player.CurLevel != 1;
        // Without this, an attempt could announce lightning just because the last one ended
        // unpaid.
        _wasPaid = Rules.Lightning.IsPaid;
    }

    public void ShowTip() => _tip.Fade(1, TipRise).Then(() => _tip.Fade(0, TipTime).With(Ease.InCubic));

    protected override void OnFrame(float delta)
    {
        var isPaid = Rules.Lightning.IsPaid;
        if (isPaid && !_wasPaid)
        {
            Sounds.Play(AudioParams.AUDIO_BuildStar);
            ShowTip();
        }
        _wasPaid = isPaid;
        _pulse.Play(isPaid);

        // Keeps following the charge during a freeze too, so the bar is up to date when the frost
        // is gone. A share of 0.5 aims at a fill of 0.4.
        _shown = Tweens.Chase(_shown, Rules.Lightning.Share * Full, ref _speed, LoadTime, delta);
        _fill.Fill = Rules.Clock.IsFrozen ? Rules.Clock.Frost : _shown;
        _meaning.Page = Rules.Clock.IsFrozen ? "frost" : "lightning";
    }
}
