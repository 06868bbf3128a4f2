namespace Ternalis.UI.MineGameMain;

internal sealed class FlipCardGreeting : HomeGreeting
{
    public override int Order => 5;

    public override bool IsDue => MayGive && Player.HasFlipCards;

    // The cards are gone once the player has taken one or closed the window.
    public override bool Open() => FlipCardUI.Open() is not null;
}
