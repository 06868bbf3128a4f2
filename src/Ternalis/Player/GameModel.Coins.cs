using Brevonet;
using Brevonet.Console;

namespace Ternalis;

/// <summary>Coins, and what they buy.</summary>
public sealed partial class GameModel
{
    public int Coins { get => data.Coin; set => Save(ref data.Coin, value); }

    /// <returns>False when there are too few to spend; then nothing changes.</returns>
    public bool CoinChange(bool add, int amount)
    {
        if (amount < 0 || (!add && Coins < amount))
            return false;

        NLogger.Log($"----------------------加金幣{(add ? amount : -amount)}");
        Coins += add ? amount : -amount;
        if (add)
            ItemReports.Get((int)PropType.Coin, GoldsType.CURRENCY, amount, Coins);
        else
            ItemReports.Cost((int)PropType.Coin, GoldsType.CURRENCY, amount, Coins);
        MsgDispatcher.SendMessage(GameEvent.COIN_CHANGED);
        return true;
    }

    public bool BuyPropByGold(int id) => getPropConfig(id) is { } row && TryBuy(row, 1, row.price);

    public bool TryBuyPropForm_BuyPropUI_Single(PropsConfig row) => TryBuy(row, 1, row.price);

    /// <summary>Buys the pack: several at their own price.</summary>
    public bool TryBuyPropForm_BuyPropUI(PropsConfig row) => row.wholesalePrice is [var count, var price, ..] && TryBuy(row, count, price);

    /// <summary>Gives one of the prop.</summary>
    public void VIPGetProp(int id) => AddProp(id, 1);

    private bool TryBuy(PropsConfig row, int count, int price)
    {
        if (!CoinChange(false, price))
            return false;
        AddProp(row.id, count);
        return true;
    }
}
