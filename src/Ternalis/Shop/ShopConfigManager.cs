using Brevonet;

namespace Ternalis;

/// <summary>Finds products in the shop's table, with the prices of the player's country.</summary>
public sealed class ShopConfigManager : BaseInstance<ShopConfigManager>
{
    public ShopMessageConfig? GetShopMessageConfigByProductID(string? productId) =>
        !string.IsNullOrEmpty(productId) && ConfigMgr.Instance.dicShopMessage.Values.FirstOrDefault(row => row.productID == productId) is { } row
            ? UpdateRealTimeShopMessageConfig(row, true)
            : null;

    /// <param name="refresh">Asks the store for its price.</param>
    public ShopMessageConfig UpdateRealTimeShopMessageConfig(ShopMessageConfig row, bool refresh)
    {
        if (refresh && DeviceServices.GetStorePrice(row.productID) is { } price)
            (row.Money, row.MonetaryUnit) = price;
        return row;
    }
}
