namespace Ternalis.UI.MineGameMain;

/// <summary>After levels whose row says so.</summary>
internal sealed class FlipCardGreeting : HomeGreeting
{
    public override int Order => 5;

    public override bool IsDue => MayGive && Player.HasFlipCards;

    /// <summary>They are over with the first card, or when the player leaves them.</summary>
    public override bool Open() => FlipCardUI.Open() is not null;
}
