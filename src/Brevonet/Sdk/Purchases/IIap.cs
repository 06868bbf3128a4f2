using Brevonet;
using Diorama;
using Diorama.Motion;

namespace VyrSDK.Iap;

/// <summary>
/// Real-money purchases. Knows the products, handles one purchase at a time, and regularly asks the store for orders that were paid
/// but not delivered. Games derive their control from <see cref="IapProcedureBase"/> or <see cref="IapNewProcedureBase"/>.
/// </summary>
public abstract partial class IIap
{
    private const string ProductFile = "ProductConfigs.xml";

    private double _nextFixOrders;
    private double _nextFailedOrders;

    /// <summary>Seconds of game time between two checks for orders to repair.</summary>
    public float UpdateFixOrdersTimes { get; set; } = 30;

    /// <summary>Seconds of game time between two checks for failed orders.</summary>
    public float UpdateFailedOrdersTimes { get; set; } = 5;

    /// <summary>Lets the game's own server check each order before its delivery.</summary>
    public bool IsUserServer { get; set; }

    public bool isSupportPay { get; private set; } = true;

    /// <summary>True when the products are loaded.</summary>
    public bool isInited { get; private set; }

    /// <summary>
    /// The order that is being delivered, and its product. If the game saves it together with the goods, they can't be delivered twice.
    /// Empty for restored products and repeated requests.
    /// </summary>
    public string DeliveringOrder { get; private set; } = "";

    protected internal string currProductId { get; private set; } = "";

    /// <summary>Set when the store has created the order.</summary>
    protected internal string currOrderId { get; internal set; } = "";

    protected bool useCommonLoadingUI { get; private set; }

    /// <param name="reservedFlag">Not used.</param>
    public virtual void InitIap(bool useCommonLoadingUI, bool reservedFlag)
    {
        MsgDispatcher.RemoveEventListener(GlobalEventType.MineGameExitLogic, ResetIap);
        MsgDispatcher.AddEventListener(GlobalEventType.MineGameExitLogic, ResetIap);
        isSupportPay = IapManager.Instance.IsSupportPayStatic();
        this.useCommonLoadingUI = useCommonLoadingUI;
        Routine.Run(LoadProductConfig, IapManager.Instance);
    }

    /// <summary>Must be called every frame.</summary>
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

    /// <summary>Called when the products are loaded.</summary>
    protected virtual void InitOver() => IapManager.Instance.LoadProductInfoStatic(string.Join(':', dicProductConfigs.Values.Select(product => product.productID)));

    /// <returns>True if the goods were delivered. Otherwise the order stays open.</returns>
    protected abstract bool DeliverProduct(string productId);

    /// <summary>Called at the end of a purchase, successful or not.</summary>
    protected virtual void ProductBuyOver(bool success) { }

    /// <inheritdoc cref="DeliverProduct"/>
    protected virtual bool DeliverFixOrders(IReadOnlyList<string> productIds) => false;

    /// <inheritdoc cref="DeliverProduct"/>
    protected virtual bool DeliverFailedOrders(IReadOnlyList<string> productIds) => false;

    /// <summary>Delivers the products that the player already owns.</summary>
    protected virtual void DeliverRestoreOrders(IReadOnlyList<string> productIds) { }

    /// <param name="state">1: active; 2: expired; 0: anything else.</param>
    protected virtual void ApplySubscriptionResult(string productId, int state, string expiresDate) { }

    /// <summary>For games whose own server checks orders. Answer with <see cref="ReceiveServerBuyResult"/>.</summary>
    protected virtual void SendOrderServer(ServerOrderInfo[] orders) { }

    /// <param name="callback">Must be called with 0 to continue the order.</param>
    protected abstract void ShowUnFinishOrderTips(Action<int> callback);

    /// <summary>Covers the screen during a purchase.</summary>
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

    // Called when the player leaves the game.
    private void ResetIap(object[] args)
    {
        isInited = false;
        dicProductConfigs.Clear();
    }
}
