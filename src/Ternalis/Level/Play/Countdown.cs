/*
 * Mirrors the level clock as text and a bar. Begin sets what is visible and shows the first value;
 * from then on OnFrame compares the clock with _shown and rewrites the time only on a change.
 * Without a time limit, Begin disables the component along with its parts.
 */
using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

// A full bar stands for this many seconds; null: the length of the level.
internal sealed class Countdown(BaseUI window, int? fullBar = null) : Component
{
    private const int FewSeconds = 10;
    private const float BeatSize = 1.08f;
    private const float BeatTime = 0.2f;

    private static readonly Rgba White = new(1, 1, 1);
    private static readonly Rgba Red = Rgba.Hex("#FF8A6B");

    private readonly Label _text = window.Get<Label>("TxtCountDown");
    private readonly Picture _fill = window.Get<Picture>("TimeFill");
    private readonly UiNode _bar = window.Get("TimeFillBg");
    private readonly UiNode _icon = window.Get("ImgClock");
    private int _shown;

    private static LevelClock Clock => GameControl.I.Run.Rules.Clock;

    public void Begin()
    {
        _icon.Active = _bar.Active = _text.Active = Enabled = Clock.IsTimed;
        // Storing the value here keeps the next frame from taking a new level's longer time for
        // time gained.
        Show(Clock.Left);
        NLogger.Log($"[ onGameRestart 553 _gameCountDown] {Clock.Left}");
    }

    protected override void OnFrame(float delta)
    {
        var left = Clock.Left;
        if (left > _shown)
        {
            _text.Pop();
            _icon.Pop();
        }
        else if (left < _shown && left <= FewSeconds)
        {
            _text.Scale(BeatSize, BeatTime).Then(() => _text.Scale(1, BeatTime));
        }
        if (left != _shown)
            Show(left);

        var isLow = left <= FewSeconds;
        _text.Color = isLow ? Red : White;
        // Frozen wins over low: at 5 seconds the bar turns blue while the text stays red.
        _fill.Panel = Clock.IsFrozen ? "fill blue" : isLow ? "fill red" : "fill gold";
    }

    private void Show(int seconds)
    {
        _shown = seconds;
        _text.Text = $"{seconds / 60:00}:{seconds % 60:00}";
        // With 90 of 120 seconds left the bar is at 0.75. The minimum of 1 avoids dividing by a
        // duration of zero.
        _fill.Fill = seconds / (float)(fullBar ?? Math.Max(1, Clock.Duration));
    }
}
