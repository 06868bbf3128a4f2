using Brevonet;

namespace VyrSDK.Iap;

public abstract partial class IIap
{
    private const string Runs = "1";
    private const string HasEnded = "2";

    public void CheckSubscription(string GameKey)
    {
        if (!isInited)
            return;
        CLog.IAPLog($"IAP:发起订阅商品查询：GameKey=[{GameKey}]");
        if (FindSubscription(GameKey, "IAP") is { } product)
            IapManager.Instance.GetSubscriptionResultStatic(product.productID, productKey); // OnSubscriptionResult receives the answer
    }

    public void OnSubscriptionResult(string productId, string iStatue, string expiresDate) =>
        ApplySubscriptionResult(productId, iStatue == Runs ? 1 : iStatue == HasEnded ? 2 : 0, expiresDate);

    public void ManageSubscription(string GameKey)
    {
        if (!isInited)
            return;
        CLog.IAPLog($"IAP:管理订阅商品查询：GameKey=[{GameKey}]");
        if (FindSubscription(GameKey, "管理") is { } product)
            IapManager.Instance.ManageSubscriptionStatic(product.productID);
    }

    public void ManageAllSubscription() => IapManager.Instance.ManageAllSubscriptionStatic();

    private ProductData? FindSubscription(string GameKey, string place)
    {
        if (FindProductByGameKey(GameKey) is not { } product)
            CLog.IAPLog($"{place}:未找到对应商品配置：GameKey=[{GameKey}]");
        else if (product.productType != IapDefine.subscription)
            CLog.IAPLog($"{place}:该商品不是订阅类型：GameKey=[{GameKey}]");
        else
            return product;
        return null;
    }
}
