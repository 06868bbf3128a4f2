using Brevonet;
using VyrSDK.Iap;

namespace VyrSDK;

/// <summary>The store. It hands what the store answers to the game's purchase procedure.</summary>
public sealed partial class IapManager : SDKManager<IapManager>
{
    private const string PayParameter = "iOSpay";

    private static readonly NativeCalls Native = new(LogTAG.IAP);

    /// <summary>For calls that are noted twice.</summary>
    private static readonly NativeCalls Noted = new(LogTAG.IAP, isOwnNoted: true);

    /// <summary>For questions that are asked all the time.</summary>
    private static readonly NativeCalls Quiet = new(null);

    /// <summary>The game's procedure; null until it knows its products.</summary>
    public IIap? IapProcedure { get; set; }

    /// <summary>For purchase buttons of games with a procedure of the newer kind.</summary>
    public IapNewProcedureBase? IapImp { get; set; }

    /// <summary>For purchase buttons of all other games. It gets the game's key of the product.</summary>
    public Action<string>? BuyByKey { get; set; }

    /// <summary>Purchases may be offered.</summary>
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

    /// <param name="skus">The store's ids with ":" between them.</param>
    public void LoadProductInfoStatic(string skus) => Native.Tell("loadProductInfoStatic", skus);

    /// <summary>A JSON object about one product; empty while the store doesn't know it.</summary>
    public string GetProductInfoStatic(string skus) => Native.Ask<string, string>("getProductInfoStatic", skus);

    /// <summary>What the player has left, in words, where the store keeps an account for him; else empty.</summary>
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

    /// <summary>The game has been left.</summary>
    public void CloseIapProcedure() => IapProcedure = null;

    protected override void OnAdded() => ReceiveAnswers();

    protected override void OnStart() => ActiveIapProduct = AppInfoManager.Instance.GetOnlineConfigParams(PayParameter) != "1";

    protected override void OnFrame(float delta) => IapProcedure?.UpdateIap();
}
