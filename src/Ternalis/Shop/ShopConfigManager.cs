/*
 * Finds the shop row for a product key and, once the store is initialized, writes the store's
 * price into it. The row is the table's own object, so later readers see the new price too.
 */
using Brevonet;
using VyrSDK;

namespace Ternalis;

public sealed class ShopConfigManager : BaseInstance<ShopConfigManager>
{
    /// <summary>
    /// Null for an empty or unknown key. If several rows share a key, the first one counts.
    /// </summary>
    public ShopMessageConfig? GetShopMessageConfigByProductID(string? productId) =>
        !string.IsNullOrEmpty(productId) && ConfigMgr.Instance.dicShopMessage.Values.FirstOrDefault(row => row.productID == productId) is { } row
            ? UpdateRealTimeShopMessageConfig(row, true)
            : null;

    public ShopMessageConfig UpdateRealTimeShopMessageConfig(ShopMessageConfig row, bool refresh)
    {
        if (!refresh || IapManager.Instance.IapProcedure is not { isInited: true } store || store.FindProductByGameKey(row.productID) is null)
            return row;

        CLog.IAPLog($"请求实时产品信息 GameKey=[{row.productID}]");
        // Price and currency are replaced together or not at all.
        var info = store.GetProductInfo(row.productID);
        CLog.IAPLog($"请求实时产品信息 GameKey=[{row.productID}] --> [{info}]");
        // The table's price is used until the store answers.
        if (info is { Sku: not "", Price: not "", Currency: not "" })
            (row.Money, row.MonetaryUnit) = (info.Price, info.Currency);
        return row;
    }
}
