/*
 * Gives access to the player's props, their rows in the table, and the layouts and titles that go
 * with them. Counts and changes go to the stock in _props. Complete creates it for the loaded
 * data, so methods on owned props work only after that. Prices and strengths come from the table
 * alone and don't depend on the stock.
 */
namespace Ternalis;

public sealed partial class GameModel
{
    // The first offer of each kind for a single helper.
    private static readonly BundleType[] OffersOfHelpers = [BundleType.MAGNET, BundleType.VideoProp_Magnet, BundleType.BalanceProp_Magnet, BundleType.BalanceFix_Magnet];

    private PropStock _props = null!;

    // Layouts below "prefabs" for props that fly to their counter.
    public IReadOnlyDictionary<int, string> propDic { get; } = new Dictionary<int, string>(HelperKind.All.Select(static kind => KeyValuePair.Create((int)kind.Prop, kind.Flight)))
    {
        [(int)PropType.Coin] = GameControl.CoinPath,
        [(int)PropType.HP] = "Fly/Hp",
        [2004] = "Fly/BuildStar",
    };

    // Titles of offers, as keys of the language table.
    public IReadOnlyDictionary<int, string> PropTittleDic { get; } = new Dictionary<int, string>(
        from kind in HelperKind.All from first in OffersOfHelpers where kind.Offer is not null select KeyValuePair.Create((int)kind.OfferFrom(first)!, kind.Title))
    {
        // The constructor throws on a duplicate key, while these entries would replace one. ICE
        // has no offer, so no title comes from it.
        [(int)BundleType.HP] = "Lives Bundle",
        [(int)BundleType.VideoProp_Hp] = "Lives Bundle",
        [(int)BundleType.VideoCoin] = "Coins Bundle",
    };

    public PropsConfig? getPropConfig(int id) => PropConfigManager.Instance.GetPropConfigByID(id);

    /// <summary>
    /// 1 when the id has no row.
    /// </summary>
    public int StrengthOf(PropType prop) => getPropConfig((int)prop)?.itemvalue ?? 1; // of one use: seconds, steps or sets of three

    /// <summary>
    /// Uses the price for single props, without the wholesale discount: 3 at 50 coins cost 150. An
    /// id without a row gives 0.
    /// </summary>
    public int GetPropPrice_OnNum(int count, int id) => count * (getPropConfig(id)?.price ?? 0);

    public IReadOnlyList<PropData> OwnedProps => _props.All;

    public PropData? GetPropData(int id) => _props.Find(id);

    public int GetPropCount(int id) => GetPropData(id)?.Count ?? 0;

    public int GetPropCount(PropType prop) => GetPropCount((int)prop);

    public void AddProp(int id, int count, bool noSave = false) => _props.Add(id, count, noSave);

    public void AddProp(PropData added, bool noSave = false) => _props.Add(added, noSave);

    public bool UseProp(int id, int count = 1) => _props.Use(id, count);

    /// <summary>
    /// A coupon the player doesn't own is still returned, with count 0. Only when no coupon fits
    /// the product is the row null.
    /// </summary>
    public (PropsConfig? Coupon, int Count) GetCouponPropCountByProductKey(string key) =>
        PropConfigManager.Instance.GetCouponPropByProductKey(key) is { } coupon ? (coupon, GetPropCount(coupon.id)) : default;
}
