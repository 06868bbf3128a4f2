using Brevonet;

namespace VyrSDK.Iap;

/// <summary>For games that use their own keys for products. Stores in a file what the player owns.</summary>
public abstract class IapNewProcedureBase : IIap
{
    private const int Owned = 2;
    private const int Runs = 1;
    private const int HasEnded = 2;

    private readonly Dictionary<string, Commodity> _owned = [];
    private bool _isRead;
    private bool _skipsOwnedCheck;

    public override void InitIap(bool useCommonLoadingUI, bool reservedFlag)
    {
        base.InitIap(useCommonLoadingUI, reservedFlag);
        _owned.Clear();
        foreach (var commodity in Util.ReadCommodityInfo())
            if (!_owned.TryAdd(commodity.GameKey, commodity))
                CLog.Warning($"IAP:本地非消耗性道具存储异常，重复的商品GameKey：[{commodity.GameKey}]");
        _isRead = true;
        _skipsOwnedCheck = !SDKExtension.IsOpen(SDKOpenFunction.DesignMode);
    }

    public bool HaveCommodity(string GameKey) // call it after InitIap
    {
        if (!_isRead)
            CLog.Warning("IAP:本地非消耗性道具集合为null");
        return _owned.ContainsKey(GameKey);
    }

    public bool TryGetCommodity(string GameKey, out Commodity? commodity) => _owned.TryGetValue(GameKey, out commodity);

    public void RequestBuyProduct(string GameKey, string ext, bool first, bool second)
    {
        if (FindProductByGameKey(GameKey) is not { } product)
        {
            CLog.IAPLog($"IAP:请检查商品配置表，商品配置表未包含GameKey=[{GameKey}]");
            return;
        }
        ReportManager.Instance.NewReoirtPayClick_WebGL(product.productID);
        if (_skipsOwnedCheck || product.productType == IapDefine.Consumable || !HaveCommodity(GameKey))
            StartBuyProduct(product.productID, product.productType, ext, first, false);
        else
            SDKToolManager.Instance.ShowToast(BrevonetLang.Get(GFLangKey.Iap_AlreadyBuy));
    }

    public void RequestRestoreBuy()
    {
        if (_skipsOwnedCheck || dicProductConfigs.Values.Any(IsMissing))
            BeginRestore();
        else
            SDKToolManager.Instance.ShowToast(BrevonetLang.Get(BrevonetLangKey.IapRestoreSuc));
    }

    public void RequestCheckSubscription(string GameKey) => CheckSubscription(GameKey);

    public void RequestCheckAllSubscription()
    {
        foreach (var commodity in _owned.Values.Where(commodity => commodity.productType == IapDefine.subscription).ToArray())
            CheckSubscription(commodity.GameKey);
    }

    protected override void InitOver()
    {
        base.InitOver();
        IapManager.Instance.IapImp = this;
    }

    protected abstract void ReceiveConsumableCommodity(CommdityChannel channel, string[] gameKeys);

    protected abstract void ReshNonConsumableState(string GameKey);

    protected virtual void ReshNonConsumableState(string GameKey, int state) { }

    protected virtual void ReshNonConsumableState(NonConsumableState state) { }

    protected sealed override bool DeliverProduct(string productId) => ReceiveProduct(productId, CommdityChannel.Buy);

    protected sealed override bool DeliverFixOrders(IReadOnlyList<string> productIds) => ReceiveAll(productIds, CommdityChannel.FixOrders);

    protected sealed override bool DeliverFailedOrders(IReadOnlyList<string> productIds) => ReceiveAll(productIds, CommdityChannel.FailedOrders);

    protected sealed override void DeliverRestoreOrders(IReadOnlyList<string> productIds) => ReceiveAll(productIds, CommdityChannel.RestoreOrders);

    protected sealed override void ApplySubscriptionResult(string productId, int state, string expiresDate)
    {
        if (FindProductByProductId(productId) is not { } product)
        {
            CLog.IAPLog($"IAP:订阅查询失败。请检查内购配置表，productID=[{productId}] 未找到相应的Gameky");
            return;
        }
        if (state == Runs)
            Keep(new() { GameKey = product.GameKey, productType = IapDefine.subscription, state = Runs, dataTime = expiresDate });
        else if (state == HasEnded)
            Remove(product.GameKey);
        else
            return;
        TellState(product.GameKey, state, CommdityChannel.Buy);
    }

    private bool IsMissing(ProductData product) =>
        product.productType != IapDefine.Consumable
        && !HaveCommodity(product.GameKey)
        && (!AppSetting.IsGameColletion || product.GameName == AppSetting.MineGameName);

    private bool ReceiveAll(IReadOnlyList<string> productIds, CommdityChannel channel)
    {
        var areReceived = true;
        foreach (var productId in productIds)
            areReceived &= ReceiveProduct(productId, channel);
        return areReceived;
    }

    private bool ReceiveProduct(string productId, CommdityChannel channel)
    {
        if (productId.Length == 0)
        {
            CLog.IAPLog($"IAP:异常。productID为空 commdityChannel=[{channel}]");
            return false;
        }
        if (FindProductByProductId(productId) is not { } product)
        {
            CLog.IAPLog($"IAP:购买失败。请检查内购配置表，productID=[{productId}] 未找到相应的Gameky commdityChannel=[{channel}]");
            return false;
        }

        CLog.IAPLog($"IAP:获得商品,productID=[{productId}] productData=[{product}]");
        CLog.IAPLog($"IAP: productType:{product.productType} GameKey:{product.GameKey}");
        switch (product.productType)
        {
            case IapDefine.Consumable:
                ReceiveConsumableCommodity(channel, [product.GameKey]);
                break;
            case IapDefine.NoConsumable:
                if (!HaveCommodity(product.GameKey))
                {
                    CLog.IAPLog($"IAP:新增非消耗性道具：{product.GameKey}");
                    Keep(new() { GameKey = product.GameKey, productType = IapDefine.NoConsumable, state = Owned });
                }
                TellState(product.GameKey, Runs, channel);
                break;
            case IapDefine.subscription:
                IapManager.Instance.GetSubscriptionResultStatic(product.productID, productKey);
                break;
        }
        return true;
    }

    private void Keep(Commodity commodity)
    {
        _owned[commodity.GameKey] = commodity;
        Util.SaveCommodityInfo([.. _owned.Values]);
    }

    private void Remove(string GameKey)
    {
        if (_owned.Remove(GameKey))
            Util.SaveCommodityInfo([.. _owned.Values]);
    }

    private void TellState(string GameKey, int state, CommdityChannel channel)
    {
        ReshNonConsumableState(GameKey);
        ReshNonConsumableState(GameKey, state);
        ReshNonConsumableState(new NonConsumableState(GameKey, state, channel));
    }
}
