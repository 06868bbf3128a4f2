/*
 * Runs the store of the desktop game from order to delivery: payments, kills, failed saves,
 * coupons, expiring subscriptions and restores. A test opens a DesktopGame, asks for a product,
 * taps a button of the confirmation box and then advances the app's time by hand, since goods
 * arrive only while time passes. Restart ends one run and begins the next, and its callback can
 * change files between the two. Results are compared with the player's state and with the ledger,
 * the file in which each order has its IsDelivered mark.
 */
using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Storage;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

public sealed class ShopTests
{
    private const string Coins = "VEMORA.coins1";
    private const string NoAdsForADay = "VEMORA.TemporaryRemoveADFull";
    private const string NoAds = "VEMORA.ads";
    private const string Week = "VEMORA.week";
    private const string Month = "VEMORA.month";

    /// <summary>
    /// Looked up at each use, so that after a Restart the tests read the model of the present run
    /// and not one kept from the run before.
    /// </summary>
    private static GameModel Player => Models.Get<GameModel>();

    private static PurchaseModel Shop => Models.Get<PurchaseModel>();

    private static bool IsSubscriber => Player.VIP_Buy_Coin_Mult;

    /// <summary>
    /// Null as long as no temporary removal of ads has been bought.
    /// </summary>
    private static DateTime? AdsReturn => Models.Get<TimeModel>().AdsReturn;

    [Theory]
    [InlineData("BtnBuy", 500)]
    [InlineData("BtnCancel", 0)]
    public void A_product_arrives_when_it_is_paid_for(string button, int gain)
    {
        using var game = Open();
        var before = Player.Coins;
        Order(Coins, button);
        Assert.Equal((before + gain, false), (Player.Coins, App.IsSuspended));
        Assert.Null(GameFrameEntry.GetModule<UIModule>().GetUI<LodingUI>());
    }

    /// <param name="hasArrived">The goods are already saved, but the store doesn't know it yet.</param>
    [Theory]
    [InlineData(Coins, false)]
    [InlineData(Coins, true)]
    [InlineData(NoAdsForADay, false)]
    [InlineData(NoAdsForADay, true)]
    public void A_kill_after_the_payment_brings_the_goods_once(string product, bool hasArrived)
    {
        using var game = Open();
        var start = Player.Coins;
        // The wait decides what the kill interrupts: after a full second the goods are there,
        // after 0.1 seconds they may still be on their way.
        Order(product, "BtnBuy", hasArrived ? 1 : 0.1);
        var bought = (Player.Coins, AdsReturn);
        // Edited between the runs, when no game is there to overwrite the file. The next run then
        // finds a paid order that looks undelivered, even if its goods were saved.
        game.Restart(between: () => File.WriteAllText(game[DesktopGame.Ledger], File.ReadAllText(game[DesktopGame.Ledger]).Replace("\"IsDelivered\":true", "\"IsDelivered\":false")));
        App.Advance(1);
        var arrived = (Player.Coins, AdsReturn);
        // A repeated delivery may neither add coins nor move the end of the time without ads.
        if (hasArrived)
            Assert.Equal(bought, arrived);
        Assert.Equal((start + (product == Coins ? 500 : 0), product == NoAdsForADay), (Player.Coins, AdsReturn is not null));

        // One more run, watched for 11 seconds, must add nothing: a coin order stays at start +
        // 500.
        game.Restart();
        App.Advance(11);
        Assert.Equal(arrived, (Player.Coins, AdsReturn));
    }

    /// <param name="isMended">True: the file becomes writable while the game runs. False: the game is killed before.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Goods_that_cannot_be_saved_now_are_not_lost(bool isMended)
    {
        using var game = Open();
        var before = Player.Coins;
        // A folder takes the name of the player's data file plus ".new". No file can be written
        // under that name while it stands, so saving fails.
        var obstacle = Path.Combine(Folders.User, LocalFileCrypt.DataFile(nameof(GameModel), perUser: true) + ".new");
        Directory.CreateDirectory(obstacle);
        Order(Coins, "BtnBuy");
        App.Advance(11);
        // The player sees the 500 coins at once, but the order must not be marked as delivered
        // before they are saved. Otherwise a kill at this point would lose them.
        Assert.Equal((before + 500, false), (Player.Coins, HasArrived()));
        Assert.NotEmpty(game.TakeErrors());

        if (isMended)
        {
            Directory.Delete(obstacle);
            // Nothing is ordered or tapped here: the game has to repeat the failed save by itself
            // within these 6 seconds.
            App.Advance(6);
            Assert.True(HasArrived());
        }
        // CreateDirectory also accepts a folder that exists, so this one line removes the obstacle
        // in both cases. A plain Delete would throw if the folder is already gone.
        game.Restart(between: () => Directory.CreateDirectory(obstacle).Delete());
        App.Advance(1);
        // The total is the same on both ways: coins that were saved are not given again, and coins
        // lost with the killed run are delivered anew.
        Assert.Equal((before + 500, true), (Player.Coins, HasArrived()));

        bool HasArrived() => File.ReadAllText(game[DesktopGame.Ledger]).Contains("\"IsDelivered\":true");
    }

    [Fact]
    public void A_purchase_button_sells_through_the_game_s_own_store()
    {
        using var game = Open();
        var before = Player.Coins;
        var button = new Button("buy", UIModule.GetUINode(EUINode.UIMessage)) { Size = new(200) };
        button.Add(new IAPButton { GameKey = Coins });
        App.Step();
        Pilot.Tap(button);
        App.Advance(1);
        Answer("BtnBuy", 1);
        Assert.Equal(before + 500, Player.Coins);
    }

    // A repeated order must deliver nothing and use no second coupon.
    [Fact]
    public void The_newer_kind_of_purchase_delivers_once_as_well()
    {
        using var game = Open();
        var coupon = PropConfigManager.Instance.GetCouponPropByProductKey(Coins)!;
        // Two coupons, so that a wrong second use would show: one must be left at the end.
        Player.AddProp(coupon.id, 2);
        var before = Player.Coins;
        IapNewControl.Instance.InitIap(useCommonLoadingUI: false, reservedFlag: true);
        App.Advance(0.1);
        for (var i = 0; i < 2; i++)
        {
            // Both rounds send the same order number. The product ID carries the coupon's value
            // after an underscore, which ties the order to the coupon.
            SDKMessage.Send("getFailedOrdersByPlatCallback", $$"""[{"orderNo":"1","prodId":"{{Coins}}_{{coupon.itemvalue}}","platStatus":"1","clientStatus":"0"}]""");
            App.Step();
        }
        Assert.Equal((before + 500, 1), (Player.Coins, Player.GetPropCount(coupon.id)));

        IapNewControl.Instance.RequestBuyProduct(NoAds, "", first: true, second: false);
        App.Advance(1);
        Answer("BtnBuy", 1);
        Assert.True(AdsManager.Instance.IsOpenRemoveAds_Override());
        Assert.True(IapNewControl.Instance.HaveCommodity(NoAds));
    }

    [Fact]
    public void The_end_of_an_earlier_order_leaves_the_present_one_alone()
    {
        using var game = Open();
        var before = Player.Coins;
        Shop.RequestBuyProduct(Coins, "", true, false);
        App.Advance(1);
        // Arrives while the box of the present order is open. If it closed that box, Answer would
        // find no button to tap and throw.
        SDKMessage.Send("payFailedCallback", """{"orderId":"long ago"}""");
        App.Step();
        Answer("BtnBuy", 1);
        Assert.Equal(before + 500, Player.Coins);
    }

    [Fact]
    public void The_end_of_an_order_leaves_other_questions_open()
    {
        using var game = Open();
        // Asked before the order, so that it is already open when the order ends and its own box
        // goes away.
        ConfirmTips.ShowConfirm("Take your progress along?", onTrue: null, onFalse: null);
        Order(Coins, "BtnBuy");
        Assert.Contains("Take your progress along?", Pilot.Texts());
    }

    [Fact]
    public void A_subscription_ends_by_itself_and_only_with_the_last_one()
    {
        using var game = Open();
        Order(Week, "BtnBuy");
        Order(Month, "BtnBuy");
        Assert.True(IsSubscriber);

        // The days add up, so the checks fall on days 6, 9, 29 and 31. On day 9 the week is over
        // and only the month still runs; by day 31 that has ended too.
        foreach (var (days, runs) in ((int, bool)[])[(6, true), (3, true), (20, true), (2, false)])
        {
            game.Restart(TimeSpan.FromDays(days));
            App.Advance(0.1);
            ShopMessages.CheckSubscription.Send();
            App.Advance(0.1);
            Assert.Equal(runs, IsSubscriber);
        }
        // An expired subscription must be for sale again.
        Assert.True(Shop.PruductCanBuy(Month));
    }

    [Fact]
    public void Permanent_purchases_return_after_the_loss_of_all_progress()
    {
        using var game = Open();
        Order(NoAds, "BtnBuy");
        Order(Coins, "BtnBuy");
        game.Restart(between: () =>
        {
            // Wipes the progress but spares "Services", because a restore can only bring back
            // orders that outlive the progress.
            foreach (var folder in Directory.GetDirectories(game[""]).Where(folder => Path.GetFileName(folder) != "Services"))
                Directory.Delete(folder, recursive: true);
        });
        App.Advance(0.1);
        Assert.True(Shop.NoADSPruductCanBuy(NoAds));
        // Read after the loss, so the coins bought before it are not part of this figure.
        var before = Player.Coins;

        for (var i = 0; i < 2; i++)
        {
            Shop.RequestRestore();
            App.Advance(1);
            // The second round expects the same total as the first: a repeated restore must not
            // pay the 1000 coins again.
            Assert.Equal((false, true, before + 1000), (Shop.NoADSPruductCanBuy(NoAds), Models.Get<TimeModel>().IsInfiniteRemoveAD, Player.Coins));
        }
    }

    // Random purchases, cancellations, restores, pauses and kills.
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Goods_match_the_store_s_ledger_after_random_purchases(int seed)
    {
        using var game = Open();
        var start = (Player.Coins, DesktopGame.Helpers);
        BuyAtRandom(game, seed, hours: 48, row => row.productType == 1);

        var paid = game.Paid;
        Assert.NotEmpty(paid);
        // BuyAtRandom ends with a restart and a second of play, so no paid order may still be open
        // here.
        Assert.All(paid, order => Assert.True((bool)order!["IsDelivered"]!));
        ShopMessageConfig[] rows = [.. paid.Select(order => ShopConfigManager.Instance.GetShopMessageConfigByProductID((string?)order!["Product"])!)];
        // A row appears once for each paid order, so a product bought three times counts three
        // times.
        Assert.Equal(
            (start.Coins + rows.Sum(row => row.coinCount), start.Helpers + rows.Sum(row => row.GetProp.Sum(prop => prop.datas[1]))),
            (Player.Coins, DesktopGame.Helpers));
    }

    // The same with subscriptions, many of which expire during the test, and with permanent products.
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Subscriptions_match_the_store_s_ledger_after_random_purchases(int seed)
    {
        using var game = Open();
        BuyAtRandom(game, seed, hours: 300, row => row.productType != 1);
        // Subscriptions may have run out since the last check, so one is requested before the
        // states are compared.
        ShopMessages.CheckSubscription.Send();
        App.Advance(0.1);

        var paid = game.Paid.ToLookup(order => (string?)order!["Product"], order => (long)order!["PaidAt"]!);
        // A product that was never paid for yields an empty group, whose end is
        // DateTimeOffset.MinValue and so never lies ahead. For 7 days paid on days 0 and 3 the end
        // is day 14; paid on days 0 and 10 it is day 17, as the gap is not made up.
        Assert.Equal(
            (paid.Contains(NoAds) || paid.Contains("VEMORA.ads2"), ConfigMgr.Instance.dicIap.Values.Any(row => row.ActiveDay > 0 && EndOf(paid[row.productID], row.ActiveDay) > Clock.Wall)),
            (Shop.HasRemovedAds, IsSubscriber));
    }

    // Buying a subscription while it runs extends it.
    private static DateTimeOffset EndOf(IEnumerable<long> payments, int days) => payments.Select(DateTimeOffset.FromUnixTimeMilliseconds)
        .Aggregate(DateTimeOffset.MinValue, (end, paid) => (end > paid ? end : paid).AddDays(days));

    /// <param name="hours">The longest time between two runs.</param>
    private static void BuyAtRandom(DesktopGame game, int seed, int hours, Func<IapConfig, bool> isWanted)
    {
        // The seed fixes the random numbers, so a failing case can be run again.
        var random = new Random(seed);
        string[] products = [.. ConfigMgr.Instance.dicIap.Values.Where(isWanted).Select(row => row.productID)];
        for (var i = 0; i < 40; i++)
        {
            if (random.Next(4) == 0)
                Shop.RequestRestore();
            else
                Shop.RequestBuyProduct(products[random.Next(products.Length)], "", true, false);
            // Less than a second, so the box may not be open yet. Answer throws without a button,
            // hence the test of IsSuspended before acting.
            App.Advance(random.NextDouble());
            if (App.IsSuspended)
                Act(random);
            App.Advance(random.NextDouble());
            if (random.Next(3) == 0)
            {
                // Whole hours from 0 to hours - 1. The restart can hit an order at any stage, also
                // one just paid.
                game.Restart(TimeSpan.FromHours(random.Next(hours)));
                App.Advance(0.1);
            }
        }
        // Gives orders that the last round left unfinished the chance to be delivered before the
        // caller compares.
        game.Restart();
        App.Advance(1);
    }

    // Starts the game and opens the store.
    private static DesktopGame Open()
    {
        var game = new DesktopGame(money: 1_000_000);
        App.Advance(0.1);
        return game;
    }

    /// <summary>
    /// Escape comes in 1 of 4 cases, cancelling in 3 of 16 and paying in 9 of 16.
    /// </summary>
    private static void Act(Random random)
    {
        if (random.Next(4) == 0)
            Pilot.Hit(Key.Escape);
        else
            Answer(random.Next(4) == 0 ? "BtnCancel" : "BtnBuy", random.NextDouble());
    }

    /// <summary>
    /// The second before the answer lets the box appear. The wait after it is how long the game
    /// runs on once the button is tapped.
    /// </summary>
    private static void Order(string product, string button, double wait = 1)
    {
        Shop.RequestBuyProduct(product, "", true, false);
        App.Advance(1);
        Answer(button, wait);
    }

    /// <summary>
    /// A button of this name must be on the system layer, or Last throws.
    /// </summary>
    private static void Answer(string button, double wait)
    {
        // The box may be covered by a message, so the topmost button is tapped.
        Pilot.Tap(UiRoot.Of(UiLayer.System).All<Button>().Last(shown => shown.Name == button));
        App.Advance(wait);
    }
}
