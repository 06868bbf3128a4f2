namespace Ternalis;

public sealed class PurchaseData
{
    public Dictionary<string, string> IAppShopDatas = []; // the game's product keys, with the time of purchase in Unix seconds of the game clock
}
