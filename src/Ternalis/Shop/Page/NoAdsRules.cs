using VyrSDK;

namespace Ternalis;

/// <summary>Which rows without ads a shop shows. Each is there twice, at its usual price and reduced for a time, and only one of the two is on offer.</summary>
/// <param name="Kinds">What the game offers at all.</param>
/// <param name="Phase">Whether prices are reduced.</param>
/// <param name="IsOwned">Ads have been removed for good.</param>
/// <param name="IsActive">There are no ads now.</param>
/// <param name="IsPlain">On iOS without the design mode; there all kinds are offered.</param>
/// <param name="AreBreaksOn">Without breaks for advertising there is nothing to remove. Players who have bought that see it all the same.</param>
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
            return new((ADGiftType)player.adGiftType, player.ADSstate, Models.Get<PurchaseModel>().HasRemovedAds, AdsManager.Instance.IsOpenRemoveAds_Override(),
                player.IsIOS, player.IsIOS && !player.GetDesignMode(), MoudleManager.AreBreaksOn);
        }
    }

    private bool IsReduced => Phase == ADS_GiftType.Efficacy && !IsOwned;

    /// <summary>The row's price is a reduced one.</summary>
    public static bool IsReducedRow(ShopMessageConfig row) => row.InMarketing && MarkOf(row) == Reduced;

    /// <param name="inSmallShop">It decides differently for a day on iOS.</param>
    public bool Offers(ShopMessageConfig row, bool inSmallShop) => row.Kind switch
    {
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
