/*
 * Changes the player's coins and sells props for them. Both ways of buying end in Buy, which adds
 * the props only after Change has taken the coins. Change also reports and announces, while
 * setting Coins only saves.
 */
using Brevonet.Console;

namespace Ternalis;

public sealed class Purse(GameData record, PropStock props, Action save) : RecordPart(record, save)
{
    public int Coins { get => Record.Coin; set => Save(ref Record.Coin, value); }

    public bool Change(bool add, int amount)
    {
        // A negative amount is refused both ways, so adding can't take coins.
        if (amount < 0 || (!add && Coins < amount))
            return false;

        NLogger.Log($"----------------------加金幣{(add ? amount : -amount)}");
        Coins += add ? amount : -amount;
        if (add)
            ItemReports.Get((int)PropType.Coin, GoldsType.CURRENCY, amount, Coins);
        else
            ItemReports.Cost((int)PropType.Coin, GoldsType.CURRENCY, amount, Coins);
        PurseMessages.CoinsChanged.Send();
        return true;
    }

    public bool BuyOne(PropsConfig? row) => row is not null && Buy(row, 1, row.price);

    /// <summary>
    /// A row with 3, 250, 10 sells 3 props for 250 coins. With fewer than two numbers there is no
    /// pack.
    /// </summary>
    public bool BuyPack(PropsConfig row) => row.wholesalePrice is [var count, var price, ..] && Buy(row, count, price);

    private bool Buy(PropsConfig row, int count, int price)
    {
        if (!Change(false, price))
            return false;
        props.Add(row.id, count);
        return true;
    }
}
