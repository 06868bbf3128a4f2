namespace Ternalis;

/// <summary>What was bought for good, as it is stored.</summary>
public sealed class PurchaseData
{
    /// <summary>When each product arrived, in Unix seconds of the game clock, by the game's keys.</summary>
    public Dictionary<string, string> IAppShopDatas = [];
}
