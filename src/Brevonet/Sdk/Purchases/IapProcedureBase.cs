using Brevonet;

namespace VyrSDK.Iap;

/// <summary>For games that use the store's product ids and store themselves what the player owns.</summary>
public abstract class IapProcedureBase : IIap
{
    public void RequestBuyProduct(string productId, bool isSubscription, string ext, bool first, bool second) =>
        StartBuyProduct(productId, isSubscription ? IapDefine.subscription : IapDefine.Consumable, ext, first, second);

    public void RequestRestore() => BeginRestore();

    public void CheckSubscriptionResult(string GameKey) => CheckSubscription(GameKey);

    public bool CheckProductId(string GameKey, string productId)
    {
        if (FindProductByGameKey(GameKey) is { } product)
            return product.productID == productId;
        CLog.IAPLog($"CheckProductId错误,未找到GameKey[{GameKey}]");
        return false;
    }

    public virtual string GetCurrProductId(string GameKey)
    {
        if (FindProductByGameKey(GameKey) is { } product)
            return product.productID;
        CLog.IAPLog($"GetCurrProductId错误,未找到GameKey[{GameKey}]");
        return "";
    }

    protected abstract bool SendProduct(string productId); // true: the goods were delivered

    protected abstract void SubscriptionResult(string productId, int state, string expiresDate); // 1: active; 2: expired; 0: anything else

    protected abstract void SendRestoreOrdersProduct(IReadOnlyList<string> productIds);

    protected abstract bool SendFixOrdersProduct(IReadOnlyList<string> productIds);

    protected abstract bool SendFailedOrdersProduct(IReadOnlyList<string> productIds);

    protected sealed override bool DeliverProduct(string productId) => SendProduct(productId);

    protected sealed override bool DeliverFixOrders(IReadOnlyList<string> productIds) => SendFixOrdersProduct(productIds);

    protected sealed override bool DeliverFailedOrders(IReadOnlyList<string> productIds) => SendFailedOrdersProduct(productIds);

    protected sealed override void DeliverRestoreOrders(IReadOnlyList<string> productIds) => SendRestoreOrdersProduct(productIds);

    protected sealed override void ApplySubscriptionResult(string productId, int state, string expiresDate) => SubscriptionResult(productId, state, expiresDate);
}
