/*
 * Opens the gift windows with rows that PopGiftModel looks up by bundle. Most samples go straight
 * to the generic Open; the discount sample first changes the player's ad phase, and the menu
 * sample first asks the model for several bundles.
 */
using Ternalis;
using Ternalis.UI;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

internal sealed class OfferSamples : SubjectSamples
{
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("VideoGiftUI", static () => Open<VideoGiftUI>(BundleType.VideoProp_Thunder)),
        new("CoinGiftUI", static () => Open<CoinGiftUI>(BundleType.CoinGift_1)),
        new("PropGiftUI", static () => Open<PropGiftUI>(BundleType.HP)),
        new("ADGiftUI", static () => { ReducePrices(); Open<ADGiftUI>(BundleType.AD_Discount); }),
        new("ADGiftUI", static () => Open<ADGiftUI>(BundleType.AD_TemporaryFull)),
        new("DayGiftUI", static () => Open<DayGiftUI>(BundleType.DayGift)),
        new("NormalGiftUI", static () => Open<NormalGiftUI>(BundleType.NormalGift_2)),
        new("AttachGiftUI", static () => Open<AttachGiftUI>(BundleType.NormalGift_1)),
        new("GiftMenuUI", OpenMenu),
    ];

    private static PopGiftModel Offers => Models.Get<PopGiftModel>();

    /// <summary>
    /// Needs a gift row for the bundle and throws if the model returns null.
    /// </summary>
    private static void Open<T>(BundleType bundle) where T : OfferUI, new() => OfferUI.Open<T>(Offers.GetGiftConfig(bundle)!.Value);

    private static void ReducePrices()
    {
        // Phase and start time are set together, so the phase begins now. This changes the
        // player's own state, and nothing here puts it back.
        var player = Player;
        (player.ADSstate, player.ADS_EnterState_Time) = (ADS_GiftType.Efficacy, (int)TimeUtil.severTime);
    }

    private static void OpenMenu()
    {
        // The returned rows are dropped; the menu can gain only from what the lookups do inside
        // the model, so they come before Show.
        foreach (var bundle in new[] { BundleType.NOTICE, BundleType.BACK, BundleType.DayGift })
            Offers.GetGiftConfig(bundle);
        Windows.Show<GiftMenuUI>();
    }
}
