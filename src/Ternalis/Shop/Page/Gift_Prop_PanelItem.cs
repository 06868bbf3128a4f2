/*
 * Shows a shop row of props, bundles or ad removal. SetData chooses one of two faces in the
 * layout: the plain one for ad removal at its usual price, the bundle one for the rest, with slots
 * for the contents and, if the offer ends, a clock. Purchases run through the base class, which
 * calls ShowDelivery when a pending row is delivered. The daily bundle also listens for its own
 * message and then asks the list to remove it.
 */
using Brevonet;
using Brevonet.Console;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.UI.MainMenu;

public sealed class Gift_Prop_PanelItem : SoldItem
{
    private const int FlyingCoins = 2;

    // A larger number is split into two lines.
    private const int LongestLine = 5;

    private const float RoomForThings = 482;
    private const float SlotStep = 98;

    /// <summary>
    /// Set by SetData. BuyButton looks inside it, so the price can't be refreshed or the button
    /// used before that.
    /// </summary>
    private UiNode _face = null!;

    public Action<BaseItem>? Taken { get; init; } // called after the daily bundle, when the row should disappear

    protected override Button BuyButton => _face.Named<Button>("Buy_Btn")!;

    private bool IsNoAds => shopconfig.Kind is ShopType.NoAds or ShopType.NoAdsForADay;

    // True if the offer ends with the day or with its reduced price.
    private bool HasEnd => IsNoAds || shopconfig.Kind == ShopType.DailyBundle;

    public override void SetData(ShopMessageConfig row, int type)
    {
        // Has to come first: it stores the row in shopconfig, which IsNoAds and the methods below
        // read.
        base.SetData(row, type);
        var isPlain = IsNoAds && !NoAdsRules.IsReducedRow(row);
        sceneObject.State("Kind")!.Page = isPlain ? "ads" : "bundle";
        _face = Get(isPlain ? "NoADS" : "Bundle");
        ProductPicture.Show(_face.Named<Picture>("Icon")!, row);
        _face.Named<Label>("Title")!.Text = Texts.Get(row.Title);
        if (isPlain)
            ShowNoAds();
        else
            ShowBundle();

        RefreshLastPrice();
        BuyButton.AddClick(() => Buy(row.Kind == ShopType.DailyBundle ? $"{row.id}" : ""));
        if (row.Kind == ShopType.DailyBundle)
            Listen(ShopMessages.DailyBundleSold, OnFestGiftClosed);
    }

    protected override void ShowDelivery()
    {
        NLogger.Log($"58商品名字{shopconfig.productInfo}商品类型:{shopconfig.Type}");
        Celebrate(FlyingCoins);
    }

    private void ShowNoAds()
    {
        Describe();
        _face.Named<Label>("CoinCount")!.Text = Texts.Number(shopconfig.NoAdsCoins);
        // For a removal that lasts a day, having no ads now is enough; the permanent one also
        // needs IsInfiniteRemoveAD. With a day's removal running, the first shows "owned" and the
        // second stays "open".
        var isOwned = AdsManager.Instance.IsOpenRemoveAds_Override() && (shopconfig.Kind == ShopType.NoAdsForADay || Models.Get<TimeModel>().IsInfiniteRemoveAD);
        _face.State("Offer")!.Page = isOwned ? "owned" : "open";
        _face.Named<UiNode>("Coins")!.Active = !isOwned && shopconfig.NoAdsCoins > 0;
    }

    private void Describe() => _face.Named<Label>("Describe_AD")!.Text = Texts.Get(shopconfig.Kind == ShopType.NoAds ? "No More ADS" : "No More ADS For 24H");

    private void ShowBundle()
    {
        _face.Named<UiNode>("Hot")!.Active = shopconfig.Hot.Length > 0;
        _face.Named<Label>("Hot_Text")!.Text = Texts.Get(shopconfig.Hot);
        ShowContents();
        _face.Named<UiNode>("Clock")!.Active = HasEnd;
        if (!HasEnd)
            return;
        ShowTimeLeft();
        EverySecond(ShowTimeLeft);
    }

    /// <summary>
    /// Adds a copy of the template for each thing and removes none, so it should run once per row.
    /// ShopRows keeps to this by making new rows for each rebuild.
    /// </summary>
    private void ShowContents()
    {
        var things = shopconfig.Goods(shopconfig.NoAdsCoins);
        var template = _face.Named<UiNode>(things.Count > LongestLine ? "SmallSlot" : "Slot")!;
        foreach (var thing in things)
        {
            var slot = (UiNode)template.Duplicate(template.Parent);
            slot.Active = true;
            ProductPicture.Show(slot.Named<Picture>("Thing")!, thing);
            slot.Named<Label>("Count")!.Text = thing.Prop == PropType.Coin ? Texts.Number(thing.Count) : GiftText.Goods(thing);
        }

        if (!IsNoAds)
            return;
        Describe();
        var words = _face.Named<Label>("Describe_AD")!;
        words.Active = true;
        // The text gets the width that the slots leave: with three things, 482 - 3 * 98 = 188.
        words.Size = words.Size with { X = RoomForThings - things.Count * SlotStep };
        words.Index = words.Parent!.Children.Count - 1;
    }

    private void ShowTimeLeft() => _face.Named<Label>("CountDown")!.Text = IsNoAds ? GameControl.I.ADSTime : TimeUtil.ToDayCountDown();

    // This message arrives before the one about the delivery, which the row then misses.
    private void OnFestGiftClosed()
    {
        NLogger.Log($"onClosefestGrft  {shopconfig.id}");
        // Celebrates only if the purchase was started from this row; the row disappears in either
        // case.
        OnProductDelivered(shopconfig.productID);
        Taken?.Invoke(this);
    }
}
