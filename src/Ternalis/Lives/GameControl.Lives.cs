namespace Ternalis;

public sealed partial class GameControl
{
    /// <param name="buy">False buys nothing and only returns whether all lives are gone.</param>
    public bool GoldBuyHP(bool buy)
    {
        if (!buy)
            return Player.HpValue <= 0;
        if (Player.HpValue >= Player.MAX_HP() || Player.getPropConfig((int)PropType.HP) is not { } row || !Player.CoinChange(false, row.price))
            return false;

        Player.HpValue = Player.MAX_HP();
        PurseMessages.LivesAdded.Send();
        Player.ReportAddHp();
        return true;
    }
}
