using Brevonet;
using VyrSDK.NewReport.JsonProperties;

namespace VyrSDK.Iap;

public abstract partial class IIap
{
    private const string Fixed = "1";

    public void HandlePlatOrders(bool isFixOrders, List<PlatOrderInfo>? orders)
    {
        orders ??= [];
        if (AppSetting.IsGameColletion)
            LeaveToOtherGames(orders);
        if (orders.Count == 0)
        {
            CLog.IAPLog("IAP:没有需要处理的订单");
            return;
        }

        CLog.IAPLog($"IAP:异常订单处理：isFixOrders={isFixOrders} 订单个数={orders.Count}");
        if (!orders.Exists(order => order.IsPaid && (isFixOrders || order.IsUnconfirmed)))
            CLog.IAPLog("IAP:没有需要处理的正确状态订单");
        else if (!IsUserServer)
            orders.ForEach(order => Repair(isFixOrders, order));
        else if (isFixOrders)
            CLog.IAPLog("内购服务器流程发送完成");
        else
            SendOrderServer([.. orders.Select(ForServer)]);
    }

    public void BeginRestore()
    {
        if (!isSupportPay || !isInited)
            return;
        ReportResumeRequest();
        IapManager.Instance.StartRestoreStatic();
        ShowWaiting();
    }

    public void OnRestoreOrders(List<PlatOrderInfo>? orders)
    {
        CloseWaiting();
        if (orders is not { Count: > 0 })
            return;

        var products = orders.ConvertAll(order => order.productID);
        foreach (var product in products)
            CLog.IAPLog($"IAP: 恢复商品:data=[{product}]");
        ReportResumeSuccess(products);
        DeliverRestoreOrders(products);
        AutoSave.SaveAll();
        SDKToolManager.Instance.ShowToast(BrevonetLang.Get(BrevonetLangKey.IapRestoreSuc));
    }

    public void ReportResumeRequest()
    {
        var report = ReportManager.Instance.GetNewReportJsonData<resume_request>();
        report.sku = "全部非消息型商品";
        ReportManager.Instance.NewReport_resume_request(report);
    }

    public void ReportResumeSuccess(IReadOnlyList<string> productIds)
    {
        var report = ReportManager.Instance.GetNewReportJsonData<resume_success>();
        report.sku = string.Join('~', productIds);
        ReportManager.Instance.NewReport_resume_success(report);
    }

    private static ServerOrderInfo ForServer(PlatOrderInfo order) => new()
    {
        orderNo = order.orderId,
        orderSign = order.orderSign,
        platOrderNo = order.platOrderNo,
        productId = order.productId,
        productPrice = ServerOrderInfo.Hundredths(order.productPrice),
        platCreateTime = order.platCreateTime,
        commdityChannel = (int)CommdityChannel.FailedOrders,
    };

    private void LeaveToOtherGames(List<PlatOrderInfo> orders) => orders.RemoveAll(order =>
    {
        if (FindProductByProductId(order.productID) is not null)
            return false;
        CLog.IAPLog($"IAP:不需要本玩法处理：productID={order.productID} ");
        CLog.IAPLog($"IAP:移除非本玩法处理的订单：productID={order.productID} ");
        return true;
    });

    // Orders that the game has already delivered are only confirmed again.
    private void Repair(bool isFixOrder, PlatOrderInfo order)
    {
        if (!order.IsPaid)
            return;
        if (order.IsUnconfirmed && !Deliver($"{order.orderId} {order.productID}", () => isFixOrder ? DeliverFixOrders([order.productID]) : DeliverFailedOrders([order.productID])))
            return;
        if (isFixOrder)
            IapManager.Instance.FixOrderResultByPlatStatic(order.orderId, Fixed, "");
        else
            IapManager.Instance.BuySuccessCallBackFormUserStatic(order.orderId);
    }
}
