using Brevonet;
using VyrSDK.Iap;

namespace VyrSDK;

public sealed partial class IapManager
{
    public static List<PlatOrderInfo>? DataParesOrders(string data)
    {
        if (Util.DataParses(data) is { } orders)
            return [.. orders.Where(order => order.IsObject).Select(PlatOrderInfo.From)];
        CLog.Log($"解析订单信息错误====={Secrets.Hide(data)}");
        return null;
    }

    public void startNewOrderCallback(string data)
    {
        var orderId = Util.DataParse(data)["orderId"];
        CLog.Log($"SDK回调startNewOrderCallback orderId[{orderId}]");
        if (orderId.Length == 0) // the store has refused it
        {
            CLog.Log("订单为空");
            IapProcedure?.CancelCurrentOrder();
        }
        else if (IapProcedure is not null)
        {
            IapProcedure.currOrderId = orderId;
        }
    }

    public void platSucceedCallback(string data)
    {
        var payload = Util.DataParse(data);
        var orderId = payload["orderId"];
        CLog.Log($"解析SDK回调信息[{payload.Count}]");
        CLog.Log($"SDK回调platSucceedCallback orderId[{orderId}]");
        IapProcedure?.OnPlatSucceed(orderId, payload["json"]);
    }

    public void payFailedCallback(string data)
    {
        var payload = Util.DataParse(data);
        var (orderId, errorMsg) = (payload["orderId"], payload["errorMsg"]);
        CLog.Log($"SDK回调payFailedCallback orderId[{orderId}] errorMsg[{errorMsg}]");
        IapProcedure?.OnPayFailed(orderId, errorMsg);
    }

    public void getFixOrdersByPlatCallback(string data)
    {
        CLog.Log($"SDK回调getFixOrdersByPlatCallback[{Secrets.Hide(data)}]");
        IapProcedure?.HandlePlatOrders(true, DataParesOrders(data));
    }

    public void getFailedOrdersByPlatCallback(string data)
    {
        CLog.Log($"SDK回调getFailedOrdersByPlatCallback[{Secrets.Hide(data)}]");
        IapProcedure?.HandlePlatOrders(false, DataParesOrders(data));
    }

    public void startRestoreStaticCallback(string data)
    {
        CLog.Log($"IAP: 恢复购买的回调:data=[{Secrets.Hide(data)}]");
        IapProcedure?.OnRestoreOrders(DataParesOrders(data));
    }

    public void getSubscriptionResultCallBack(string data)
    {
        CLog.Log($"IAP: getSubscriptionResultCallBack:data=[{Secrets.Hide(data)}]");
        var payload = Util.DataParse(data);
        var (productId, state, expires) = (payload["pProductID"], payload["iStatue"], payload["expiresDate"]);
        CLog.Log($"SDK回调getSubscriptionResultCallBack pProductID[{productId}] iStatue[{state}]  expiresDate[{expires}]");
        IapProcedure?.OnSubscriptionResult(productId, state, expires);
    }

    private void ReceiveAnswers()
    {
        SDKMessage.Receive(startNewOrderCallback);
        SDKMessage.Receive(platSucceedCallback);
        SDKMessage.Receive(payFailedCallback);
        SDKMessage.Receive(getFixOrdersByPlatCallback);
        SDKMessage.Receive(getFailedOrdersByPlatCallback);
        SDKMessage.Receive(startRestoreStaticCallback);
        SDKMessage.Receive(getSubscriptionResultCallBack);
    }
}
