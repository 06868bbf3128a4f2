using Brevonet;
using Diorama.Scenes;

namespace Ternalis;

internal sealed class ClockAction : Component
{
    private const int FreeSeconds = 10; // for a stopwatch found on the board

    protected override void OnAdded() => this.Listen(PropMessages.UseClock, wish => Use(wish.IsFree));

    private static void Use(bool isFree)
    {
        var clock = GameControl.I.Run.Rules.Clock;
        if (!clock.IsTimed)
            return;
        if (isFree)
            clock.Give(FreeSeconds);
        // The player's choice applies to every level while he has stopwatches.
        else if (Player.USE_CLOCK && PropUse.Pay(PropType.CLOCK, Models.Get<TimeModel>().IsPropInfinite(PropType.CLOCK)))
            clock.Give(Player.StrengthOf(PropType.CLOCK));
    }
}
