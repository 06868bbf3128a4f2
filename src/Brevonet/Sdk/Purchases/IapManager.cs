using Brevonet;
using VyrSDK.Iap;

namespace VyrSDK;

/// <summary>The store. Passes its answers on to the game's purchase procedure.</summary>
public sealed partial class IapManager : SDKManager<IapManager>
{
    private const string PayParameter = "iOSpay";

    private static readonly NativeCalls Native = new(LogTAG.IAP);

    // For calls that are logged twice.
    private static readonly NativeCalls Noted = new(LogTAG.IAP, isOwnNoted: true);

    // For frequent queries, which are not logged.
    private static readonly NativeCalls Quiet = new(null);

    /// <summary>The game's purchase procedure; null until its products are loaded.</summary>
    public IIap? IapProcedure { get; set; }

    /// <summary>Used by purchase buttons if the game has a procedure of the new type.</summary>
    public IapNewProcedureBase? IapImp { get; set; }

    /// <summary>Used by purchase buttons in all other games. Receives the game's key of the product.</summary>
    public Action<string>? BuyByKey { get; set; }

    /// <summary>Whether purchases can be offered.</summary>
    public bool ActiveIapProduct { get; private set; } = true;

    public bool IsSupportPayStatic() =>
        (!VyrSDKManager.IsIgnoreSDK && VyrSDKManager.IsXYXNativeMode && VyrSDKManager.Instance.OtherPlatformSdk is not null) || Native.Ask<bool>("isSupportPayStatic");
    public bool HasUnFinishOrderStatic(string productID) => Noted.Ask<string, bool>("hasUnFinishOrderStatic", productID);
    public void NewOrderInfoByGameStatic(string productID, string ext) => Noted.Tell("newOrderInfoByGameStatic", productID, ext);
    public void BuySuccessCallBackFormUserStatic(string orderId) => Noted.Tell("buySuccessCallBackFormUserStatic", orderId);
    public void GetFailedOrdersByPlatStatic() => Quiet.Tell("getFailedOrdersByPlatStatic");
    public void GetFixOrdersByPlatStatic() => Quiet.Tell("getFixOrdersByPlatStatic");
    public void FixOrderResultByPlatStatic(string orderId, string orderStats, string msg) => Noted.Tell("fixOrderResultByPlatStatic", orderId, orderStats, msg);
    public bool IsNeedResotreStatic() => Noted.Ask<bool>("isNeedResotreStatic");
    public void StartRestoreStatic() => Noted.Tell("startRestoreStatic");
    public int GetZhifuCheckIntervalStatic() => Noted.Ask<int>("getZhifuCheckIntervalStatic");
    public void GetSubscriptionResultStatic(string pProductID, string pProductKey) => Noted.Tell("getSubscriptionResultStatic", pProductID, pProductKey);
    public int GetMarketTypeStatic() => Native.Ask<int>("getMarketTypeStatic");
    public int GetMarketType_Override() => GetMarketTypeStatic();

    /// <param name="skus">The store's ids, separated by ":".</param>
    public void LoadProductInfoStatic(string skus) => Native.Tell("loadProductInfoStatic", skus);

    /// <summary>A JSON object with the product's data; empty until the store has loaded it.</summary>
    public string GetProductInfoStatic(string skus) => Native.Ask<string, string>("getProductInfoStatic", skus);

    /// <summary>The player's balance as text, if the store has an account for him; otherwise empty.</summary>
    public string GetBalanceStatic() => Native.Ask<string>("getBalanceStatic");
    public void ManageAllSubscriptionStatic() => Native.Tell("manageAllSubscriptionStatic");
    public void ManageSubscriptionStatic(string sku) => Native.Tell("manageSubscriptionStatic", sku);

    /// <inheritdoc cref="IIap.LoadProductInfo"/>
    public void LoadProductInfo_Override(string[]? gameKeys)
    {
        if (gameKeys is null)
            CLog.Warning("查询商品信息错误，ProductKey为null");
        else if (IapProcedure is null)
            CLog.Error("请先初始化内购");
        else
            IapProcedure.LoadProductInfo(gameKeys);
    }

    /// <inheritdoc cref="IIap.GetProductInfo"/>
    public (string Sku, string Title, string Description, string Price, string Currency) GetProductInfo_Override(string GameKey)
    {
        if (IapProcedure is not null)
            return IapProcedure.GetProductInfo(GameKey);
        CLog.Error("请先初始化内购");
        return ("", "", "", "", "");
    }

    /// <summary>Called when the player leaves the game.</summary>
    public void CloseIapProcedure() => IapProcedure = null;

    protected override void OnAdded() => ReceiveAnswers();

    protected override void OnStart() => ActiveIapProduct = AppInfoManager.Instance.GetOnlineConfigParams(PayParameter) != "1";

    protected override void OnFrame(float delta) => IapProcedure?.UpdateIap();
}
