namespace Ternalis.UI.MineGameMain;

/// <summary>Opens the flip cards after levels that have them in the table.</summary>
internal sealed class FlipCardGreeting : HomeGreeting
{
    public override int Order => 5;

    public override bool IsDue => MayGive && Player.HasFlipCards;

    // The cards are gone once the player has taken one or closed the window.
    public override bool Open() => FlipCardUI.Open() is not null;
}
