using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>The time that is left for the level. Only seconds of play count, and none while they are frozen.</summary>
internal sealed class Countdown(GamePlayUI window, IceFreeze ice) : Component
{
    private const int FewSeconds = 10;
    private const float BeatSize = 1.08f;
    private const float BeatTime = 0.2f;

    private static readonly Rgba White = new(1, 1, 1);
    private static readonly Rgba Red = Rgba.Hex("#FF8A6B");

    private readonly Label _text = window.Get<Label>("TxtCountDown");
    private readonly Picture _fill = window.Get<Picture>("TimeFill");
    private readonly UiNode _bar = window.Get("TimeFillBg");
    private readonly UiNode _clock = window.Get("ImgClock");
    private int _left;
    private int _untilAd;

    /// <summary>Of the present second.</summary>
    private float _played;

    /// <summary>The first level leaves the player all the time he wants.</summary>
    public static bool IsTimed => Player.CurLeveCfg.duration > 0;

    /// <summary>Others may hold the time alone, without the level.</summary>
    public bool IsRunning { get; set; } = true;

    private static GameModel Player => Models.Get<GameModel>();

    public void Begin()
    {
        var level = GameControl.I.CurIndentLvConfig;
        GameControl.I.GameDuration = level.duration;
        _untilAd = Player.TimeADInterval - 1;
        _clock.Active = _bar.Active = _text.Active = Enabled = IsTimed;
        Set(level.duration);
    }

    public void Add(int seconds)
    {
        Set(_left + seconds);
        _text.Pop();
        _clock.Pop();
    }

    /// <summary>As <see cref="Add"/>, up to the next full ten.</summary>
    public void AddRounded(int seconds) => Add((_left + seconds + 9) / 10 * 10 - _left);

    protected override void OnFrame(float delta)
    {
        var isLow = _left <= FewSeconds;
        _text.Color = isLow ? Red : White;
        _fill.Panel = ice.IsOn ? "fill blue" : isLow ? "fill red" : "fill gold";
        if (GameControl.I.GameState != GameState.Gaming || !IsRunning || window.IsBoardCovered || ice.Melt(delta))
            return;
        _played += delta;
        while (_played >= 1 && GameControl.I.GameState == GameState.Gaming)
        {
            _played--;
            Tick();
        }
    }

    private void Tick()
    {
        Show(_left - 1);
        if (_left <= FewSeconds)
            Beat();
        if (--_untilAd == 0 && Player.IsUseTimeAD)
        {
            _untilAd = Player.TimeADInterval;
            MoudleManager.Instance.CallEvent(NOTFICTION.Level_TimeAD);
        }
        if (_left <= 0)
            GameControl.I.OnGameTimeout();
    }

    private void Set(int seconds)
    {
        _played = 0;
        Show(seconds);
    }

    private void Show(int seconds)
    {
        _left = Math.Max(0, seconds);
        GameControl.I.GameProgressTime = _left;
        _text.Text = $"{_left / 60:00}:{_left % 60:00}";
        _fill.Fill = _left / (float)Math.Max(1, GameControl.I.GameDuration);
    }

    private void Beat() => _text.Scale(BeatSize, BeatTime).Then(() => _text.Scale(1, BeatTime));
}
