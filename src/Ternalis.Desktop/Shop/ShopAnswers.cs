using System.Globalization;
using System.Text.Json.Nodes;
using Diorama;
using Ternalis.Desktop.Screens;
using VyrSDK;
using VyrSDK.Iap;
using static VyrSDK.AndroidClass;

namespace Ternalis.Desktop.Shop;

/// <summary>A store that accepts pocket money.</summary>
internal static class ShopAnswers
{
    private const string Runs = "1";
    private const string HasEnded = "2";
    private const string NeverBought = "0";

    private static IapControl Game => IapControl.Instance;

    public static void Add(OrderBook orders)
    {
        Answer("isSupportPayStatic", () => true);
        Answer("getBalanceStatic", orders.DescribeMoney);
        Answer("isNeedResotreStatic", () => true);
        Answer("newOrderInfoByGameStatic", (string productID, string ext) => Sell(orders, new Order { Id = $"{Guid.NewGuid():N}", Product = productID, Note = ext }).Watch("purchase"));
        Answer("buySuccessCallBackFormUserStatic", (string orderId) => orders.Deliver(orderId));
        Answer("getFailedOrdersByPlatStatic", () =>
        {
            if (orders.Undelivered.Any())
                SendList("getFailedOrdersByPlatCallback", orders.Undelivered.Select(order => Describe(order.Id, order.Product)));
        });
        Answer("startRestoreStatic", () => Restore([.. orders.Products.Where(product => IsOwned(orders, product))]));
        // There is nothing to cancel, so the end date is shown.
        Answer("manageSubscriptionStatic", (string sku) => TellEnd());
        Answer("manageAllSubscriptionStatic", TellEnd);
        Answer("getSubscriptionResultStatic", (string pProductID, string pProductKey) => TellState(orders, pProductID));
    }

    private static async Task Sell(OrderBook orders, Order order)
    {
        Send("startNewOrderCallback", new() { ["orderId"] = order.Id });
        var (key, coupon) = GameHelper.SplitCouponKey(Game.GetGameKeyOfStoreProduct(order.Product));
        var box = ShopConfigManager.Instance.GetShopMessageConfigByProductID(key) is { } row ? new PurchaseBox(orders, order, row, coupon) : null;
        try
        {
            if (box is not null)
                await SystemScreen.Ask(box);
        }
        finally
        {
            if (box is { IsPaid: true })
                Send("platSucceedCallback", new() { ["orderId"] = order.Id, ["json"] = new JsonObject { ["productId"] = order.Product }.ToJsonString() });
            else
                Send("payFailedCallback", new() { ["orderId"] = order.Id, ["errorMsg"] = box is null ? "unknown product" : "cancelled" });
            App.Post(() => orders.Arrive(order.Id));
        }
    }

    private static void Restore(string[] products)
    {
        SendList("startRestoreStaticCallback", products.Select(product => Describe("", product)));
        if (products.Length == 0)
            DeviceToast.Show(Texts.Get("Shop.NothingToRestore"));
    }

    private static void TellEnd() => DeviceToast.Show(Texts.Get("Pass.Ends"));

    private static void TellState(OrderBook orders, string product)
    {
        var end = EndOf(orders, product);
        var state = end > Clock.Wall ? Runs : end is null ? NeverBought : HasEnded;
        Send("getSubscriptionResultCallBack", new()
        {
            ["pProductID"] = product,
            ["iStatue"] = state,
            ["expiresDate"] = end?.ToString("O", CultureInfo.InvariantCulture) ?? "",
        });
    }

    private static bool IsOwned(OrderBook orders, string product) =>
        Game.FindProductByProductId(product)?.productType == IapDefine.NoConsumable || EndOf(orders, product) > Clock.Wall;

    // Null for a pass that was never bought, and for other products.
    private static DateTimeOffset? EndOf(OrderBook orders, string product) =>
        Game.FindProductByProductId(product) is { productType: IapDefine.subscription } known
        && IapConfig.Find(known.GameKey) is { } row
            ? orders.EndOf(product, row.ActiveDay)
            : null;

    private static JsonObject Describe(string id, string product) => new()
    {
        ["orderNo"] = id,
        ["prodId"] = product,
        ["platStatus"] = "1",
        ["clientStatus"] = "0",
        ["productId"] = product,
    };

    private static void Send(string callback, JsonObject answer) => SDKMessage.Send(callback, answer.ToJsonString());

    private static void SendList(string callback, IEnumerable<JsonObject> orders) => SDKMessage.Send(callback, new JsonArray([.. orders]).ToJsonString());
}
