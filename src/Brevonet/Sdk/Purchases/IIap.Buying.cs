using Brevonet;
using Diorama;

namespace VyrSDK.Iap;

public abstract partial class IIap
{
    private const float Patience = 30; // seconds

    // Delivered orders that have not been saved yet.
    private readonly HashSet<string> _unsaved = [];

    // In real time, which stops while the store's own screen is open. Null if no purchase is waiting.
    private double? _waitsSince;

    // True while the question whether to keep waiting is on the screen.
    private bool _isAsking;

    public void StartBuyProduct(string productId, string productType, string ext, bool first, bool second)
    {
        CLog.IAPLog($"IAP:RequestBuyProduct：productID=[{productId}]");
        if (!isSupportPay)
            return;
        if (!isInited)
        {
            SDKToolManager.Instance.ShowToast(BrevonetLang.Get(BrevonetLangKey.BuyFailed));
            return;
        }

        CLog.IAPLog($"IAP:StartBuyProduct:productID[{productId}]");
        // Later answers to an earlier order don't affect this one.
        (currProductId, currOrderId) = (productId, "");
        IapManager.Instance.HasUnFinishOrderStatic(productId);
        CLog.IAPLog($"IAP:BugProduct:productID[{productId}]");
        if (productId.Length == 0)
            return;
        ShowWaiting();
        IapManager.Instance.NewOrderInfoByGameStatic(productId, ext);
    }

    public void CancelCurrentOrder() => End(false); // the store can't create an order

    public void OnPlatSucceed(string orderId, string json)
    {
        if (orderId.Length == 0 || orderId != currOrderId)
        {
            CLog.Log($"订单号异常:orderId=[{orderId}]  currOrderId=[{currOrderId}]");
            return;
        }

        var order = Util.DataParse(json);
        var productId = order["productId"];
        if (productId.Length > 0 && productId != currProductId)
        {
            CLog.Warning($"商品ID不一致 SDKproductId[{productId}] currProductID[{currProductId}]");
            // Another purchase has been started meanwhile. The player still receives what he has paid for.
            currProductId = productId;
        }
        if (IsUserServer)
        {
            SendOrderServer([new()
            {
                orderNo = orderId,
                orderSign = order["orderSign"],
                platOrderNo = order["pltOrderNum"],
                productId = productId,
                platCreateTime = order["createTime"],
                productPrice = ServerOrderInfo.Hundredths(order["productPrice"]),
                commdityChannel = (int)CommdityChannel.Buy,
            }]);
            return;
        }

        CloseWaiting();
        if (Deliver($"{orderId} {currProductId}", () => DeliverProduct(currProductId)))
            FinishBuySuccess(orderId);
        else
            CLog.Error($"发送道具失败:{currProductId}");
    }

    public void OnPayFailed(string orderId, string errorMsg)
    {
        // An earlier order doesn't affect the current one.
        if (orderId == currOrderId)
            End(false);
    }

    /// <summary>For goods that were lost with a copy of the progress. Takes the <see cref="DeliveringOrder"/> of their delivery.</summary>
    public void DeliverAgain(string order)
    {
        if (order.Split(' ') is [_, var product])
            HandOver(order, () => DeliverProduct(product));
    }

    public void ReceiveServerBuyResult(string orderId, CommdityChannel channel, int result)
    {
        CloseWaiting();
        if (result == 0) // the order is valid
            FinishBuySuccess(orderId);
        else
            CLog.IAPLog("服务器验单失败，道具未发送");
    }

    // The goods are saved before the order is confirmed to the store. If saving fails, the store sends the order again later.
    private bool Deliver(string order, Func<bool> deliver)
    {
        if (!_unsaved.Contains(order) && !HandOver(order, deliver))
            return false;
        if (AutoSave.TrySaveAll())
        {
            _unsaved.Remove(order);
            return true;
        }
        _unsaved.Add(order);
        return false;
    }

    private bool HandOver(string order, Func<bool> deliver)
    {
        DeliveringOrder = order;
        try
        {
            return deliver();
        }
        finally
        {
            DeliveringOrder = "";
        }
    }

    private void FinishBuySuccess(string orderId)
    {
        SDKToolManager.Instance.ShowToast(BrevonetLang.Get(BrevonetLangKey.IapBuySuc));
        IapManager.Instance.BuySuccessCallBackFormUserStatic(orderId);
        currProductId = currOrderId = "";
        ProductBuyOver(true);
    }

    private void End(bool success)
    {
        CloseWaiting();
        currProductId = currOrderId = "";
        ProductBuyOver(success);
    }

    private void ShowWaiting()
    {
        if (useCommonLoadingUI)
            ConfirmTips.ShowLoadingUI();
        else
            ShowWaitLodingUI();
        StartTimeoutCheck();
    }

    private void StartTimeoutCheck()
    {
        (_waitsSince, _isAsking) = (Clock.RealNow, false);
        if (CLog.IsShowLog)
            CLog.Log($"开始检测超时：TrueweekTime：{_waitsSince}");
    }

    private void CloseWaiting()
    {
        if (useCommonLoadingUI)
            ConfirmTips.CloseLoadingUI();
        else
            CloseWaitLodingUI();
        _waitsSince = null;
        if (_isAsking)
            ConfirmTips.CloseConfirm();
        _isAsking = false;
    }

    private void CheckTimeout()
    {
        if (_waitsSince is not { } start || Clock.RealNow - start < Patience)
            return;
        (_waitsSince, _isAsking) = (null, true);
        ConfirmTips.ShowConfirm(BrevonetLang.Get(BrevonetLangKey.TimeOutTipes).Trim(), StartTimeoutCheck, CloseWaiting);
    }
}
