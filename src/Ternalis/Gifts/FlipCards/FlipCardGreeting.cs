namespace Ternalis.UI.MineGameMain;

/// <summary>After levels whose row says so.</summary>
internal sealed class FlipCardGreeting : HomeGreeting
{
    public override int Order => 5;

    public override bool IsDue => Player.HasPlayedGame && Player.HasFlipCards;

    private static GameModel Player => Models.Get<GameModel>();

    public override void Open()
    {
        Player.HasFlipCards = false;
        FlipCardUI.Open();
    }
}
