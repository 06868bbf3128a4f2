/*
 * Maps moments of the game and props to offers, and offers back to props. PopGiftModel asks
 * VotesOf which bundles get a vote when a moment is announced; PropOf and BundleOf convert one
 * value. The maps are built once, with the helpers' offers derived from the magnet's.
 */
using static Ternalis.BundleType;

namespace Ternalis;

public static class OfferMoments
{
    private static readonly Dictionary<PropType, BundleType> Bundles = Pair(CoinGift_1, HP, MAGNET);
    private static readonly Dictionary<PropType, BundleType> Videos = Pair(VideoCoin, VideoProp_Hp, VideoProp_Magnet);

    /// <summary>
    /// Must stay below Bundles, because static fields are initialised in the order of the text.
    /// Videos are left out, so PropOf gives Coin for them. A bundle listed twice would make
    /// ToDictionary throw.
    /// </summary>
    private static readonly Dictionary<BundleType, PropType> Props = Bundles.Select(pair => (pair.Value, pair.Key))
        .Concat(Helpers(BalanceProp_Magnet).Select(static offer => (offer.Bundle, offer.Prop)))
        .Concat(Helpers(BalanceFix_Magnet).Select(static offer => (offer.Bundle, offer.Prop)))
        .ToDictionary();

    /// <summary>
    /// Arms are tried from the top, so the two home moments must stay above the isIOS arm to work
    /// there.
    /// </summary>
    public static IReadOnlyList<BundleType> VotesOf(PopMomentType moment, PropType prop, bool isIOS) => moment switch
    {
        PopMomentType.BackHome_Active => [DayGift, NormalGift_1, CoinGift_1, Pig_Half],
        PopMomentType.BackHome_UnActive => [Pig_Half, Pig_Full],
        _ when isIOS => [], // there, only returning home suggests offers
        PopMomentType.Prop_Less => Find(Bundles, prop),
        PopMomentType.VideoGift => Find(Videos, prop),
        PopMomentType.AD_Remove => [AD_Full],
        PopMomentType.Balance => [BalanceFix_Magnet, BalanceProp_Magnet],
        _ => [],
    };

    /// <summary>
    /// Bundles without a prop, such as DayGift, also give Coin.
    /// </summary>
    public static PropType PropOf(BundleType bundle) => Props.GetValueOrDefault(bundle, PropType.Coin);

    public static BundleType? BundleOf(PropType prop) => Bundles.TryGetValue(prop, out var bundle) ? bundle : null;

    private static BundleType[] Find(Dictionary<PropType, BundleType> offers, PropType prop) => offers.TryGetValue(prop, out var bundle) ? [bundle] : [];

    private static Dictionary<PropType, BundleType> Pair(BundleType coins, BundleType lives, BundleType firstHelper)
    {
        var offers = Helpers(firstHelper).ToDictionary();
        (offers[PropType.Coin], offers[PropType.HP]) = (coins, lives);
        return offers;
    }

    private static IEnumerable<(PropType Prop, BundleType Bundle)> Helpers(BundleType first) => // first is the magnet's offer
        from kind in HelperKind.All where kind.Offer is not null select (kind.Prop, kind.OfferFrom(first)!.Value);
}
