namespace Ternalis;

/// <summary>The player's <see cref="PropStock"/>, and what the table says about props.</summary>
public sealed partial class GameModel
{
    private static readonly (string Text, int[] Offers)[] OfferTitles =
    [
        ("Lives Bundle", [101, 802]),
        ("Magnet Bundle", [102, 803, 901, 1001]),
        ("Stopwatch Bundle", [103, 804, 902, 1002]),
        ("Hint Bundle", [104, 805, 903, 1003]),
        ("Undo Bundle", [105, 806, 904, 1004]),
        ("Fan Bundle", [106, 807, 905, 1005]),
        ("Lightning Bundle", [107, 808, 906, 1006]),
        ("Coins Bundle", [801]),
    ];

    private PropStock _props = null!;

    /// <summary>What flies when a prop is given: layouts below "prefabs".</summary>
    public IReadOnlyDictionary<int, string> propDic { get; } = new Dictionary<int, string>
    {
        [2001] = "Fly/Coin",
        [2002] = "Fly/Hp",
        [2004] = "Fly/BuildStar",
        [3001] = "Fly/Magnet",
        [3002] = "Fly/Clock",
        [3003] = "Fly/Ice",
        [3004] = "Fly/Notice",
        [3005] = "Fly/Back",
        [3006] = "Fly/Reform",
        [3007] = "Fly/Thunder",
    };

    /// <summary>The titles of offers: keys of the language table.</summary>
    public IReadOnlyDictionary<int, string> PropTittleDic { get; } =
        OfferTitles.SelectMany(title => title.Offers, (title, offer) => (offer, title.Text)).ToDictionary();

    public PropsConfig? getPropConfig(int id) => PropConfigManager.Instance.GetPropConfigByID(id);

    /// <summary>What one use of it does: seconds, steps, or sets of three.</summary>
    public int StrengthOf(PropType prop) => getPropConfig((int)prop)?.itemvalue ?? 1;

    public int GetPropPrice_OnNum(int count, int id) => count * (getPropConfig(id)?.price ?? 0);

    public IReadOnlyList<PropData> OwnedProps => _props.All;

    public PropData? GetPropData(int id) => _props.Find(id);

    public int GetPropCount(int id) => GetPropData(id)?.Count ?? 0;

    public int GetPropCount(PropType prop) => GetPropCount((int)prop);

    /// <inheritdoc cref="PropStock.Add(PropData, bool)"/>
    public void AddProp(int id, int count, bool noSave = false) => _props.Add(id, count, noSave);

    /// <inheritdoc cref="PropStock.Add(PropData, bool)"/>
    public void AddProp(PropData added, bool noSave = false) => _props.Add(added, noSave);

    /// <inheritdoc cref="PropStock.Use"/>
    public bool UseProp(int id, int count = 1) => _props.Use(id, count);

    public void RemoveProp(int id) => _props.Remove(id);

    /// <summary>The coupon that holds for a product of the store, and how many of it the player has.</summary>
    public (PropsConfig? Coupon, int Count) GetCouponPropCountByProductKey(string key) =>
        PropConfigManager.Instance.GetCouponPropByProductKey(key) is { } coupon ? (coupon, GetPropCount(coupon.id)) : default;
}
