using static Ternalis.BundleType;

namespace Ternalis;

/// <summary>Which offers each moment speaks for.</summary>
public static class OfferMoments
{
    private static readonly PropType[] Helpers = [PropType.MAGNET, PropType.CLOCK, PropType.NOTICE, PropType.BACK, PropType.Fan, PropType.Thunder];

    private static readonly Dictionary<PropType, BundleType> Bundles = Pair(CoinGift_1, HP, MAGNET);
    private static readonly Dictionary<PropType, BundleType> Videos = Pair(VideoCoin, VideoProp_Hp, VideoProp_Magnet);

    private static readonly Dictionary<BundleType, PropType> Props = Bundles.Select(pair => (pair.Value, pair.Key))
        .Concat(Helpers.Select((prop, place) => (BalanceProp_Magnet + place, prop)))
        .Concat(Helpers.Select((prop, place) => (BalanceFix_Magnet + place, prop)))
        .ToDictionary();

    /// <param name="prop">What the moment is about, if it is about a prop.</param>
    /// <param name="isIOS">There, only the way home brings offers.</param>
    public static IReadOnlyList<BundleType> VotesOf(PopMomentType moment, PropType prop, bool isIOS) => moment switch
    {
        PopMomentType.BackHome_Active => [DayGift, NormalGift_1, CoinGift_1, Pig_Half],
        PopMomentType.BackHome_UnActive => [Pig_Half, Pig_Full],
        _ when isIOS => [],
        PopMomentType.Prop_Less => Find(Bundles, prop),
        PopMomentType.VideoGift => Find(Videos, prop),
        PopMomentType.AD_Remove => [AD_Full],
        PopMomentType.Balance => [BalanceFix_Magnet, BalanceProp_Magnet],
        _ => [],
    };

    /// <summary>Coins, if the offer is of no prop.</summary>
    public static PropType PropOf(BundleType bundle) => Props.GetValueOrDefault(bundle, PropType.Coin);

    /// <summary>The offer for when the prop runs short. Null for those that are in no offer.</summary>
    public static BundleType? BundleOf(PropType prop) => Bundles.TryGetValue(prop, out var bundle) ? bundle : null;

    private static BundleType[] Find(Dictionary<PropType, BundleType> offers, PropType prop) => offers.TryGetValue(prop, out var bundle) ? [bundle] : [];

    private static Dictionary<PropType, BundleType> Pair(BundleType coins, BundleType lives, BundleType firstHelper)
    {
        var offers = Helpers.Select((prop, place) => (prop, firstHelper + place)).ToDictionary();
        (offers[PropType.Coin], offers[PropType.HP]) = (coins, lives);
        return offers;
    }
}
