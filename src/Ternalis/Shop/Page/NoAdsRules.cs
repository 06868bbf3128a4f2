using VyrSDK;

namespace Ternalis;

/// <summary>Decides which ad removals a shop shows. Each is in the table twice, at its full and its reduced price; only one of them is on offer.</summary>
/// <param name="IsOwned">True if ads have been removed forever.</param>
/// <param name="IsActive">True if there are no ads at the moment.</param>
public readonly record struct NoAdsRules(
    ADGiftType Kinds, ADS_GiftType Phase, bool IsOwned, bool IsActive, bool IsIOS = false, bool IsPlain = false, bool AreBreaksOn = true)
{
    private const string Reduced = "0";
    private const string Usual = "1";

    public static NoAdsRules Now
    {
        get
        {
            var player = Player;
            return new((ADGiftType)player.adGiftType, player.ADSstate, Models.Get<PurchaseModel>().HasRemovedAds, AdsManager.Instance.AreAdsRemoved,
                player.IsIOS, player.IsIOS && !player.GetDesignMode(), MoudleManager.AreBreaksOn);
        }
    }

    private bool IsReduced => Phase == ADS_GiftType.Efficacy && !IsOwned;

    public static bool IsReducedRow(ShopMessageConfig row) => row.InMarketing && MarkOf(row) == Reduced;

    public bool Offers(ShopMessageConfig row, bool inSmallShop) => row.Kind switch
    {
        // Players who have bought it still see it.
        _ when (Phase == ADS_GiftType.None || !AreBreaksOn) && !IsOwned => false,
        ShopType.NoAds => (Kinds != ADGiftType.Short || IsPlain) && HasMark(row, IsReduced ? Reduced : Usual),
        ShopType.NoAdsForADay => (Kinds != ADGiftType.Long || IsPlain) && OffersForADay(row, inSmallShop),
        _ => false,
    };

    private static string MarkOf(ShopMessageConfig row) => row.IntervalPart(4);

    private static bool HasMark(ShopMessageConfig row, string mark) => !row.InMarketing || MarkOf(row) == mark;

    private bool OffersForADay(ShopMessageConfig row, bool inSmallShop)
    {
        if (IsActive && !(inSmallShop ? IsPlain : IsIOS))
            return false;
        var isReduced = IsReduced && (inSmallShop || !IsIOS);
        return HasMark(row, isReduced ? Reduced : Usual) || inSmallShop && IsPlain && !isReduced && HasMark(row, Reduced);
    }
}
