/*
 * Watches the clock's gift of seconds and lets a label such as "+20" fly to the clock when a new
 * amount above zero appears.
 */
using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal sealed class TimeGift : Component
{
    private const float ShrinkTime = 1.6f;

    private readonly UiNode _gift;
    private readonly GamePlayUI _window;
    private int _shown;

    public TimeGift(GamePlayUI window)
    {
        _gift = window.Get("GetTime");
        _window = window;
        _gift.Active = false;
    }

    protected override void OnFrame(float delta)
    {
        var seconds = GameControl.I.Run.Rules.Clock.Gift;
        if (seconds != _shown && seconds > 0)
            Fly(seconds);
        // Zero is stored too, so the same amount can fly again: 0, 20, 0, 20 makes two flights.
        _shown = seconds;
    }

    private void Fly(int seconds)
    {
        Sounds.Play(AudioParams.AUDIO_PROP_CLOCK);
        _gift.First<Label>()!.Text = $"+{seconds}";
        _gift.Active = true;
        // The last flight left the label at the clock with a scale of 0, so place and size start
        // afresh.
        _gift.Spot = default;
        _gift.LocalScale = Vector3.One;
        _gift.Move(_window.GetClockPos(), LevelClock.GiftTime).OwnedBy(GameControl.I.Run);
        _gift.Scale(0, ShrinkTime).Then(() => _gift.Active = false);
    }
}
