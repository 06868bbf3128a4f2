/*
 * Gives orders, restoring and subscriptions empty defaults: no unfinished order, no product
 * information, and requests that end without an answer.
 */
namespace VyrSDK;

// Purchases, which are assumed to be available.
public abstract partial class ISDK
{
    public virtual bool HasUnFinishOrderStatic(string productID) => default;
    public virtual void NewOrderInfoByGameStatic(string productID, string ext) { }
    public virtual void BuySuccessCallBackFormUserStatic(string orderId) { }
    public virtual void GetFailedOrdersByPlatStatic() { }
    public virtual void GetFixOrdersByPlatStatic() { }
    public virtual void FixOrderResultByPlatStatic(string orderId, string orderStats, string msg) { }
    /// <summary>
    /// Decides whether the restore function is open, and StartRestoreStatic is its tap action.
    /// Returning true without overriding that method gives a button that does nothing.
    /// </summary>
    public virtual bool IsNeedResotreStatic() => default;
    public virtual void StartRestoreStatic() { }
    public virtual int GetZhifuCheckIntervalStatic() => default;
    public virtual void GetSubscriptionResultStatic(string pProductID, string pProductKey) { }
    public virtual int GetMarketTypeStatic() => default;
    public virtual void LoadProductInfoStatic(string skus) { }
    /// <summary>
    /// Empty text is the default even after LoadProductInfoStatic, which stores nothing here.
    /// </summary>
    public virtual string GetProductInfoStatic(string skus) => "";
    public virtual void ManageAllSubscriptionStatic() { }
    public virtual void ManageSubscriptionStatic(string sku) { }
}
