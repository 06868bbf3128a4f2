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

    public IIap? IapProcedure { get; set; } // null until its products are loaded
    public IapNewProcedureBase? IapImp { get; set; } // for purchase buttons, if the game has a procedure of the new type
    public Action<string>? BuyByKey { get; set; } // for purchase buttons in all other games
    public bool ActiveIapProduct { get; private set; } = true; // whether purchases can be offered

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

    public void LoadProductInfoStatic(string skus) => Native.Tell("loadProductInfoStatic", skus); // separated by ":"

    public string GetProductInfoStatic(string skus) => Native.Ask<string, string>("getProductInfoStatic", skus); // JSON; empty until it is loaded

    public string GetBalanceStatic() => Native.Ask<string>("getBalanceStatic"); // empty if the store has no account for the player
    public void ManageAllSubscriptionStatic() => Native.Tell("manageAllSubscriptionStatic");
    public void ManageSubscriptionStatic(string sku) => Native.Tell("manageSubscriptionStatic", sku);

    public void LoadProductInfo_Override(string[]? gameKeys)
    {
        if (gameKeys is null)
            CLog.Warning("查询商品信息错误，ProductKey为null");
        else if (IapProcedure is null)
            CLog.Error("请先初始化内购");
        else
            IapProcedure.LoadProductInfo(gameKeys);
    }

    public (string Sku, string Title, string Description, string Price, string Currency) GetProductInfo_Override(string GameKey)
    {
        if (IapProcedure is not null)
            return IapProcedure.GetProductInfo(GameKey);
        CLog.Error("请先初始化内购");
        return ("", "", "", "", "");
    }

    public void CloseIapProcedure() => IapProcedure = null;

    protected override void OnAdded() => ReceiveAnswers();

    protected override void OnStart() => ActiveIapProduct = AppInfoManager.Instance.GetOnlineConfigParams(PayParameter) != "1";

    protected override void OnFrame(float delta) => IapProcedure?.UpdateIap();
}
