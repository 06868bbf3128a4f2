using System.Numerics;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Seconds that fly to the clock: from a stopwatch chosen before the level, or found on the board.</summary>
internal sealed class TimeGift
{
    private const int FreeSeconds = 10;
    private const float FlyTime = 0.5f;
    private const float ShrinkTime = 1.6f;

    private readonly Countdown _countdown;
    private readonly UiNode _gift;
    private readonly UiNode _clock;

    public TimeGift(GamePlayUI window, Countdown countdown)
    {
        _countdown = countdown;
        _gift = window.Get("GetTime");
        _clock = window.Get("ImgClock");
        _gift.Active = false;
    }

    private static GameModel Player => Models.Get<GameModel>();

    /// <param name="isFree">Else one is taken from the player's stock, if he wants one in each level.</param>
    public void Use(bool isFree)
    {
        if (!Countdown.IsTimed)
            return;
        if (isFree)
            Fly(FreeSeconds);
        else if (Player.USE_CLOCK && (Models.Get<TimeModel>().IsPropInfinite(PropType.CLOCK) || Player.UseProp((int)PropType.CLOCK)))
            Fly(Player.StrengthOf(PropType.CLOCK));
    }

    private void Fly(int seconds)
    {
        _gift.First<Label>()!.Text = $"+{seconds}";
        _gift.Active = true;
        _gift.Spot = default;
        _gift.LocalScale = Vector3.One;
        _gift.Move(_clock.Middle, FlyTime).OwnedBy(GameControl.I.Run).Then(() => _countdown.AddRounded(seconds));
        _gift.Scale(0, ShrinkTime).Then(() => _gift.Active = false);
    }
}
