using Brevonet;
using Diorama;
using Diorama.Motion;

namespace VyrSDK.Iap;

/// <summary>
/// Buying for real money. It knows the products, runs one purchase at a time, and asks the store again and again for orders that were paid
/// and not delivered. A game derives its own control from <see cref="IapProcedureBase"/> or <see cref="IapNewProcedureBase"/>.
/// </summary>
public abstract partial class IIap
{
    private const string ProductFile = "ProductConfigs.xml";

    private double _nextFixOrders;
    private double _nextFailedOrders;

    /// <summary>Seconds of game time between two questions for orders to be repaired.</summary>
    public float UpdateFixOrdersTimes { get; set; } = 30;

    /// <summary>Seconds of game time between two questions for orders that failed.</summary>
    public float UpdateFailedOrdersTimes { get; set; } = 5;

    /// <summary>The game's own server checks each order before it is delivered.</summary>
    public bool IsUserServer { get; set; }

    public bool isSupportPay { get; private set; } = true;

    /// <summary>The products are known.</summary>
    public bool isInited { get; private set; }

    /// <summary>
    /// The order whose goods are being delivered, and its product. A game that notes it together with the goods can't give them twice.
    /// Empty for what is given back or asked for again.
    /// </summary>
    public string DeliveringOrder { get; private set; } = "";

    protected internal string currProductId { get; private set; } = "";

    /// <summary>Set as soon as the store has opened the order.</summary>
    protected internal string currOrderId { get; internal set; } = "";

    protected bool useCommonLoadingUI { get; private set; }

    /// <param name="reservedFlag">Without effect.</param>
    public virtual void InitIap(bool useCommonLoadingUI, bool reservedFlag)
    {
        MsgDispatcher.RemoveEventListener(GlobalEventType.MineGameExitLogic, ResetIap);
        MsgDispatcher.AddEventListener(GlobalEventType.MineGameExitLogic, ResetIap);
        isSupportPay = IapManager.Instance.IsSupportPayStatic();
        this.useCommonLoadingUI = useCommonLoadingUI;
        Routine.Run(LoadProductConfig, IapManager.Instance);
    }

    /// <summary>Call it each frame.</summary>
    public virtual void UpdateIap()
    {
        if (!isSupportPay || !isInited)
            return;
        if (Clock.Now > _nextFixOrders)
        {
            _nextFixOrders = Clock.Now + UpdateFixOrdersTimes;
            IapManager.Instance.GetFixOrdersByPlatStatic();
        }
        if (Clock.Now > _nextFailedOrders)
        {
            _nextFailedOrders = Clock.Now + UpdateFailedOrdersTimes;
            IapManager.Instance.GetFailedOrdersByPlatStatic();
        }
        CheckTimeout();
    }

    /// <summary>The products are known.</summary>
    protected virtual void InitOver() => IapManager.Instance.LoadProductInfoStatic(string.Join(':', dicProductConfigs.Values.Select(product => product.productID)));

    /// <returns>Whether the goods were delivered. Only then the order is over.</returns>
    protected abstract bool DeliverProduct(string productId);

    /// <summary>A purchase has ended, well or not.</summary>
    protected virtual void ProductBuyOver(bool success) { }

    /// <inheritdoc cref="DeliverProduct"/>
    protected virtual bool DeliverFixOrders(IReadOnlyList<string> productIds) => false;

    /// <inheritdoc cref="DeliverProduct"/>
    protected virtual bool DeliverFailedOrders(IReadOnlyList<string> productIds) => false;

    /// <summary>Gives back what the player owns.</summary>
    protected virtual void DeliverRestoreOrders(IReadOnlyList<string> productIds) { }

    /// <param name="state">1 runs, 2 has ended, 0 anything else.</param>
    protected virtual void ApplySubscriptionResult(string productId, int state, string expiresDate) { }

    /// <summary>For games whose own server checks orders. They answer with <see cref="ReceiveServerBuyResult"/>.</summary>
    protected virtual void SendOrderServer(ServerOrderInfo[] orders) { }

    /// <param name="callback">Gets 0 when the player wants to go on with the order.</param>
    protected abstract void ShowUnFinishOrderTips(Action<int> callback);

    /// <summary>Covers the screen while a purchase runs.</summary>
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

        _nextFixOrders = _nextFailedOrders = Clock.Now;
        isInited = true;
        IapManager.Instance.IapProcedure = this;
        CLog.IAPLog("IAP:内购初始化完成");
        InitOver();
    }

    /// <summary>The game is left.</summary>
    private void ResetIap(object[] args)
    {
        isInited = false;
        dicProductConfigs.Clear();
    }
}
