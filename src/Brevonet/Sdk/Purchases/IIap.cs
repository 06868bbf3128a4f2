using Brevonet;
using Diorama;
using Diorama.Motion;

namespace VyrSDK.Iap;

/// <summary>Real-money purchases, one at a time. Games derive from <see cref="IapProcedureBase"/> or <see cref="IapNewProcedureBase"/>.</summary>
public abstract partial class IIap
{
    private const string ProductFile = "ProductConfigs.xml";

    private double _lastFixOrders;
    private double _lastFailedOrders;

    public float UpdateFixOrdersTimes { get; set; } = 30; // seconds between two checks for orders to repair
    public float UpdateFailedOrdersTimes { get; set; } = 5; // seconds between two checks for failed orders

    public bool IsUserServer { get; set; } // the game's own server checks each order before its delivery

    public bool isSupportPay { get; private set; } = true;

    public bool isInited { get; private set; } // the products are loaded

    /// <summary>The order that is being delivered, and its product. If the game saves it with the goods, they can't be delivered twice.</summary>
    public string DeliveringOrder { get; private set; } = "";

    protected internal string currProductId { get; private set; } = "";

    protected internal string currOrderId { get; internal set; } = ""; // the store has created the order

    protected bool useCommonLoadingUI { get; private set; }

    public virtual void InitIap(bool useCommonLoadingUI, bool reservedFlag)
    {
        MsgDispatcher.RemoveEventListener(GlobalEventType.MineGameExitLogic, ResetIap);
        MsgDispatcher.AddEventListener(GlobalEventType.MineGameExitLogic, ResetIap);
        isSupportPay = IapManager.Instance.IsSupportPayStatic();
        this.useCommonLoadingUI = useCommonLoadingUI;
        Routine.Run(LoadProductConfig, IapManager.Instance);
    }

    public virtual void UpdateIap()
    {
        if (!isSupportPay || !isInited)
            return;
        if (Clock.Now - _lastFixOrders > UpdateFixOrdersTimes)
        {
            _lastFixOrders = Clock.Now;
            IapManager.Instance.GetFixOrdersByPlatStatic();
        }
        if (Clock.Now - _lastFailedOrders > UpdateFailedOrdersTimes)
        {
            _lastFailedOrders = Clock.Now;
            IapManager.Instance.GetFailedOrdersByPlatStatic();
        }
        CheckTimeout();
    }

    protected virtual void InitOver() => IapManager.Instance.LoadProductInfoStatic(string.Join(':', dicProductConfigs.Values.Select(product => product.productID)));

    protected abstract bool DeliverProduct(string productId); // false: the order stays open

    protected virtual void ProductBuyOver(bool success) { } // also after a failed purchase

    protected virtual bool DeliverFixOrders(IReadOnlyList<string> productIds) => false;

    protected virtual bool DeliverFailedOrders(IReadOnlyList<string> productIds) => false;

    protected virtual void DeliverRestoreOrders(IReadOnlyList<string> productIds) { } // what the player already owns

    protected virtual void ApplySubscriptionResult(string productId, int state, string expiresDate) { } // 1: active; 2: expired; 0: anything else

    protected virtual void SendOrderServer(ServerOrderInfo[] orders) { } // ReceiveServerBuyResult takes the answer

    protected abstract void ShowUnFinishOrderTips(Action<int> callback); // 0 continues the order

    protected abstract void ShowWaitLodingUI();

    protected abstract void CloseWaitLodingUI();

    private async Task LoadProductConfig(CancellationToken stop)
    {
        CLog.IAPLog($"加载商品配置表={AppSetting.StreamingAssetsPath}{ProductFile}");
        var data = await PackagedFile.Read(ProductFile);
        ReadProducts(data);
        if (data is null)
        {
            CLog.Error($"加载商品配置表发生错误={ProductFile}");
            SDKToolManager.Instance.ShowToast("商品表读取错误，请添加正确的商品表");
        }

        // Both checks are due at once.
        (_lastFixOrders, _lastFailedOrders) = (Clock.Now - UpdateFixOrdersTimes, Clock.Now - UpdateFailedOrdersTimes);
        isInited = true;
        IapManager.Instance.IapProcedure = this;
        CLog.IAPLog("IAP:内购初始化完成");
        InitOver();
    }

    // Called when the player leaves the game.
    private void ResetIap(object[] args)
    {
        isInited = false;
        dicProductConfigs.Clear();
    }
}
