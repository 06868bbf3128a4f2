/*
 * Shows the shop and pass windows in several states of ownership and ad phase. The samples change
 * the player's own models: OpenPage sets the ad phase, Buy or GiveBack then sets pass and ad
 * removal, and only after that is the shop shown, so it opens with the new state. HoldPass and
 * LosePass serve the pass window as well.
 */
using Diorama;
using Diorama.Motion;
using Ternalis;
using Ternalis.UI.MainMenu;
using VyrSDK;

namespace CommonGameModule.Debugger;

internal sealed class ShopSamples : SubjectSamples
{
    private const string Pass = "VEMORA.month";

    // If a window has several samples, testers see the last one.
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("ShopUI") { Prepare = static () => OpenPage(ADS_GiftType.LostEfficacy, isOwned: true) },
        new("ShopUI", ShowEnd) { Prepare = static () => OpenPage(ADS_GiftType.LostEfficacy, isOwned: true) },
        new("ShopUI", ShowEnd) { Prepare = static () => OpenPage(ADS_GiftType.LostEfficacy) },
        new("ShopUI", ShowEnd) { Prepare = static () => OpenPage(ADS_GiftType.Efficacy) },
        new("ShopUI") { Prepare = static () => OpenPage(ADS_GiftType.Efficacy) },
        new("ShopUI", ShowEnd) { Prepare = OpenPageWithCoupons },
        new("VIPUI", HoldPass),
        new("VIPUI", LosePass),
        new("Lite_ShopUI"),
        new("UsePropUI", static () => UsePropUI.Open(Exchange(ExchangeProductType.Coupon))),
        new("UsePropUI", static () => UsePropUI.Open(Exchange(ExchangeProductType.Game_Prop))),
        new("BuyPropUI", static () => BuyPropUI.Open(PropType.Thunder, inLevel: false)),
    ];

    public override IReadOnlyList<WindowSample> InLevel =>
    [
        new("Little_ShopUI", static () => Little_ShopUI.Open(static () => { })),
    ];

    /// <summary>
    /// Takes the first row of this kind, whether or not it is on offer, and throws if the table has
    /// none.
    /// </summary>
    private static ExchangeConfig Exchange(ExchangeProductType kind) => ConfigMgr.Instance.dicExchange.Values.First(row => row.Kind == kind);

    /// <summary>
    /// Only sends a message, so the shop must already be open to react; the samples that use this
    /// open it in Prepare.
    /// </summary>
    private static void ShowEnd() => ShopMessages.ShowNoAds.Send();

    private static async Task OpenPage(ADS_GiftType phase, bool isOwned = false) // owned: the player has the pass and has removed the ads
    {
        // Removing ads is only offered if there are any.
        AndroidClass.Answer("isInterstitialReadyStatic", static (string game, string kind) => true);
        (Player.ADSstate, Player.ADS_EnterState_Time) = (phase, (int)TimeUtil.severTime);
        // Both branches write pass and ad removal, so what an earlier sample left there doesn't
        // show up in this one.
        if (isOwned)
            Buy();
        else
            GiveBack();
        await TurnTo(nameof(ShopUI));
        await Windows.Show<ShopUI>().Await();
        // Whoever awaits the preparation goes on a second after the shop is there, not at once.
        await Wait.Seconds(1, TimeKind.Always);
    }

    private static Task OpenPageWithCoupons()
    {
        FestivalSamples.Open();
        // Adds one of each coupon before the shop opens. Nothing takes them back, so each run adds
        // another.
        foreach (var coupon in PropConfigManager.Instance.GetPropListByType(GoldsType.Coupon))
            Player.AddProp(coupon.id, 1);
        return OpenPage(ADS_GiftType.LostEfficacy);
    }

    /// <summary>
    /// Ad removal is written in three places: the time model, the purchases and the ads manager.
    /// GiveBack resets the same three; if one were left out, they would contradict each other.
    /// </summary>
    private static void Buy()
    {
        HoldPass();
        Models.Get<TimeModel>().IsInfiniteRemoveAD = true;
        Models.Get<PurchaseModel>().SetIAppShopDatas(IapConst.RemoveAds, (long)TimeUtil.severTime);
        AdsManager.Instance.SetRemoveAds_M();
    }

    private static void GiveBack()
    {
        LosePass();
        Models.Get<TimeModel>().IsInfiniteRemoveAD = false;
        Models.Get<PurchaseModel>().Forget(IapConst.RemoveAds);
        AdsManager.Instance.SetRestoreAdsStatic_Override();
    }

    private static void HoldPass()
    {
        Models.Get<PurchaseModel>().SetIAppShopDatas(Pass, (long)TimeUtil.severTime);
        // Comes after the purchase is written, here and in LosePass; called earlier, it would run
        // while the old entry still stands.
        Models.Get<PurchaseModel>().FollowPass();
    }

    private static void LosePass()
    {
        Models.Get<PurchaseModel>().Forget(Pass);
        Models.Get<PurchaseModel>().FollowPass();
    }
}
