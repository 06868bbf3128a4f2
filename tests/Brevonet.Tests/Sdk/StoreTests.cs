/*
 * Drives the purchase procedure through a small Shop subclass, with SDK callbacks sent as JSON
 * messages and no real store behind them. Open starts a game with the product list, routes order
 * confirmations into _confirmed and creates the Shop; Start is also used alone to build a new Shop
 * after a restart. Shop records deliveries, orders for the server and the state of the waiting
 * screen. The tests step the app after sending messages, before they look at the outcome.
 */
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using VyrSDK;
using VyrSDK.Iap;

namespace Brevonet.Tests.Sdk;

public sealed class StoreTests
{
    /// <summary>
    /// The game names products by GameKey and the store by productID, so "coins" is bought but "c"
    /// appears in orders. In these tests type 1 is delivered and used up, type 0 stays owned, and
    /// type 2 is owned until its subscription ends.
    /// </summary>
    private const string Products = """
        <Products ProductKey="shop">
          <Product GameKey="coins" productID="c" productType="1"/>
          <Product GameKey="hat" productID="h" productType="0"/>
          <Product GameKey="pass" productID="p" productType="2"/>
        </Products>
        """;

    /// <summary>
    /// Holds the numbers of confirmed orders, except in the button test, which puts product IDs
    /// here.
    /// </summary>
    private readonly List<string> _confirmed = [];

    [Fact]
    public void Owned_products_survive_a_kill_and_end_with_their_subscription()
    {
        using var game = Open(out var shop);
        // Answers the query at once with an active subscription and returns the product key as the
        // expiry date. Finding "shop" in dataTime later proves that the key from the XML was
        // passed along and that the date was saved.
        AndroidClass.Answer("getSubscriptionResultStatic", (string pProductID, string pProductKey) =>
            SDKMessage.Send("getSubscriptionResultCallBack", $$"""{"pProductID":"{{pProductID}}","iStatue":"1","expiresDate":"{{pProductKey}}"}"""));
        Repair("getFailedOrdersByPlatCallback", ("1", "h", "1", "0"), ("2", "p", "1", "0"));
        App.Step();
        Assert.Equal((true, true), (shop.HaveCommodity("hat"), shop.HaveCommodity("pass")));

        game.Restart();
        // The Shop is a new object, so ownership it reports can't come from fields of the old one.
        shop = Start();
        Assert.True(shop.TryGetCommodity("pass", out var pass));
        Assert.Equal("shop", pass!.dataTime);
        // Status 2 ends the subscription. The hat is no subscription and must not be affected.
        SDKMessage.Send("getSubscriptionResultCallBack", """{"pProductID":"p","iStatue":"2"}""");
        App.Step();
        Assert.Equal((true, false), (shop.HaveCommodity("hat"), shop.HaveCommodity("pass")));

        // A second restart shows that the loss of the pass was saved too, not just applied in
        // memory.
        game.Restart();
        shop = Start();
        Assert.Equal((true, false), (shop.HaveCommodity("hat"), shop.HaveCommodity("pass")));
    }

    // The orders are: paid and new; paid and known; not paid; for an unknown product.
    [Theory]
    [InlineData("getFailedOrdersByPlatCallback")]
    [InlineData("getFixOrdersByPlatCallback")]
    public void Only_paid_orders_are_delivered_and_only_delivered_ones_are_over(string callback)
    {
        using var game = Open(out var shop);
        // Order 1 is delivered and confirmed. Order 2 is confirmed without a second delivery.
        // Order 3 is unpaid and order 4 has no product in the XML, so neither is delivered or
        // confirmed and both stay open.
        Repair(callback, ("1", "c", "1", "0"), ("2", "c", "1", "1"), ("3", "c", "0", "0"), ("4", "x", "1", "0"));
        Assert.Equal(["coins"], shop.Received);
        Assert.Equal(["1", "2"], _confirmed);
    }

    [Fact]
    public void An_order_to_fix_is_over_even_if_the_game_has_delivered_it_before()
    {
        using var game = Open(out var shop);
        // The known order comes alone here, so its confirmation can't be a side effect of another
        // delivery in the same batch.
        Repair("getFixOrdersByPlatCallback", ("1", "c", "1", "1"));
        Assert.Empty(shop.Received);
        Assert.Equal(["1"], _confirmed);
    }

    [Fact]
    public void The_player_waits_half_a_minute_before_he_is_asked()
    {
        using var game = Open(out var shop);
        AndroidClass.Answer("newOrderInfoByGameStatic", (string productID, string ext) => SDKMessage.Send("startNewOrderCallback", """{"orderId":"1"}"""));
        shop.RequestBuyProduct("coins", "", true, false);
        // One second short of the half minute, so the waiting screen must still be up.
        App.Advance(29);
        Assert.True(shop.IsWaiting);
        // Order 0 is not the one in progress, so its failure must leave the waiting screen alone;
        // only the failure of order 1 closes it.
        SDKMessage.Send("payFailedCallback", """{"orderId":"0"}""");
        App.Step();
        Assert.True(shop.IsWaiting);
        SDKMessage.Send("payFailedCallback", """{"orderId":"1"}""");
        App.Step();
        Assert.False(shop.IsWaiting);
    }

    [Fact]
    public void The_end_of_an_order_comes_too_late_for_the_next_one()
    {
        using var game = Open(out var shop);
        shop.RequestBuyProduct("coins", "", true, false);
        // Nothing answers the request for an order here, so the test sends the callback itself and
        // decides when the order gets its number.
        SDKMessage.Send("startNewOrderCallback", """{"orderId":"1"}""");
        App.Step();
        // The second request has no number yet when the failure of order 1 arrives. Matching that
        // failure to it would close the waiting screen of a purchase still under way.
        shop.RequestBuyProduct("coins", "", true, false);
        SDKMessage.Send("payFailedCallback", """{"orderId":"1"}""");
        App.Step();
        Assert.True(shop.IsWaiting);
    }

    [Fact]
    public void A_button_shows_its_price_and_sells()
    {
        using var game = Open(out var shop);
        var label = new Label();
        var button = new Button { Size = new(100) };
        var sale = button.Add(new IAPButton { GameKey = "hat", PriceText = label, DefaultPrice = "?" });
        App.Step();
        // No price has arrived from the store, so the default is shown.
        Assert.Equal("?", label.Text);

        AndroidClass.Answer("newOrderInfoByGameStatic", (string productID, string ext) => _confirmed.Add(productID));
        // The button was made for the hat. The tap must order "c", which shows that the reset
        // replaced the product and not merely the label.
        sale.ResetIapBtnData("coins", null, 0);
        Pilot.Tap(button);
        App.Advance(0.1);
        Assert.Equal(["c"], _confirmed);
    }

    [Theory]
    [InlineData("0.53", 53)]
    [InlineData("4.20", 420)]
    [InlineData("free", 0)]
    public void Prices_are_counted_in_whole_hundredths(string price, int hundredths)
    {
        using var game = Open(out var shop);
        // With this set, the paid order is expected in SendOrderServer, where Checked collects it.
        shop.IsUserServer = true;
        SDKMessage.Send("startNewOrderCallback", """{"orderId":"1"}""");
        // The "json" field is a string that itself contains JSON, hence the escaped quotes inside.
        SDKMessage.Send("platSucceedCallback", $$"""{"orderId":"1","json":"{\"productPrice\":\"{{price}}\"}"}""");
        App.Step();
        // Text that is no number counts as 0 and doesn't stop the order. Single also checks that
        // the order is sent just once.
        Assert.Equal(hundredths, Assert.Single(shop.Checked).productPrice);
    }

    /// <summary>
    /// Sends all orders in one callback as a JSON array, then steps the app so that they are
    /// handled before the caller looks.
    /// </summary>
    private static void Repair(string callback, params (string Order, string Product, string Paid, string Known)[] orders)
    {
        var list = orders.Select(order => $$"""{"orderNo":"{{order.Order}}","prodId":"{{order.Product}}","platStatus":"{{order.Paid}}","clientStatus":"{{order.Known}}"}""");
        SDKMessage.Send(callback, $"[{string.Join(',', list)}]");
        App.Step();
    }

    private static Shop Start()
    {
        AndroidClass.Answer("isSupportPayStatic", () => true);
        var shop = new Shop();
        shop.InitIap(useCommonLoadingUI: false, reservedFlag: false);
        App.Step();
        return shop;
    }

    /// <summary>
    /// Both ways of confirming an order write to the same list, so one assertion serves either
    /// callback. The caller owns the returned game and must dispose it.
    /// </summary>
    private TestGame Open(out Shop shop)
    {
        var game = new TestGame(("productconfigs.xml", Products));
        AndroidClass.Answer("buySuccessCallBackFormUserStatic", (string orderId) => _confirmed.Add(orderId));
        AndroidClass.Answer("fixOrderResultByPlatStatic", (string orderId, string orderStats, string msg) => _confirmed.Add(orderId));
        shop = Start();
        return game;
    }

    private sealed class Shop : IapNewProcedureBase
    {
        public List<string> Received { get; } = [];
        public List<ServerOrderInfo> Checked { get; } = [];
        public bool IsWaiting { get; private set; }

        /// <summary>
        /// Receives game keys, not store IDs, which is why the tests expect "coins" and not "c".
        /// </summary>
        protected override void ReceiveConsumableCommodity(CommdityChannel channel, string[] gameKeys) => Received.AddRange(gameKeys);

        protected override void ReshNonConsumableState(string GameKey) { }

        protected override void SendOrderServer(ServerOrderInfo[] orders) => Checked.AddRange(orders);

        protected override void ShowUnFinishOrderTips(Action<int> callback) { }

        protected override void ShowWaitLodingUI() => IsWaiting = true;

        protected override void CloseWaitLodingUI() => IsWaiting = false;
    }
}
