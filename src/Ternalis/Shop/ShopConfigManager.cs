using Brevonet;
using VyrSDK;

namespace Ternalis;

/// <summary>Finds products in the shop's table, with prices for the player's country.</summary>
public sealed class ShopConfigManager : BaseInstance<ShopConfigManager>
{
    public ShopMessageConfig? GetShopMessageConfigByProductID(string? productId) =>
        !string.IsNullOrEmpty(productId) && ConfigMgr.Instance.dicShopMessage.Values.FirstOrDefault(row => row.productID == productId) is { } row
            ? UpdateRealTimeShopMessageConfig(row, true)
            : null;

    /// <param name="refresh">True asks the store for the price. The table's price is used until it answers.</param>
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
