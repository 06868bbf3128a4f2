namespace Ternalis;

/// <summary>Permanent purchases.</summary>
public sealed class PurchaseData
{
    /// <summary>Time of each purchase in Unix seconds of the game clock. Keys are the game's product keys.</summary>
    public Dictionary<string, string> IAppShopDatas = [];
}
