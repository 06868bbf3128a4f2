using Brevonet;
using VyrSDK;

namespace Ternalis;

/// <summary>Finds products in the shop's table, with the prices of the player's country.</summary>
public sealed class ShopConfigManager : BaseInstance<ShopConfigManager>
{
    public ShopMessageConfig? GetShopMessageConfigByProductID(string? productId) =>
        !string.IsNullOrEmpty(productId) && ConfigMgr.Instance.dicShopMessage.Values.FirstOrDefault(row => row.productID == productId) is { } row
            ? UpdateRealTimeShopMessageConfig(row, true)
            : null;

    /// <param name="refresh">Asks the store for its price. The table's own stays while the store tells none.</param>
    public ShopMessageConfig UpdateRealTimeShopMessageConfig(ShopMessageConfig row, bool refresh)
    {
        if (!refresh || IapManager.Instance.IapProcedure is not { isInited: true } store || store.FindProductByGameKey(row.productID) is null)
            return row;

        CLog.IAPLog($"请求实时产品信息 GameKey=[{row.productID}]");
        var info = store.GetProductInfo(row.productID);
        CLog.IAPLog($"请求实时产品信息 GameKey=[{row.productID}] --> [{info}]");
        if (info is { Sku: not "", Price: not "", Currency: not "" })
            (row.Money, row.MonetaryUnit) = (info.Price, info.Currency);
        return row;
    }
}
