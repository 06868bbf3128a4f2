/*
 * Passes coins and purchases on to the purse, which Complete creates anew for newly loaded data.
 */
namespace Ternalis;

public sealed partial class GameModel
{
    private Purse _purse = null!;

    public int Coins { get => _purse.Coins; set => _purse.Coins = value; }

    public bool CoinChange(bool add, int amount) => _purse.Change(add, amount);

    public bool TryBuyPropForm_BuyPropUI(PropsConfig row) => _purse.BuyPack(row);
}
