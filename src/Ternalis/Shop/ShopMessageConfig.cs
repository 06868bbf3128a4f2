using Brevonet;

namespace Ternalis;

/// <summary>Something that the shop or an offer sells.</summary>
public sealed class ShopMessageConfig : BaseConfig
{
    public int id;
    public string productInfo = "";

    /// <summary>The game's own key.</summary>
    public string productID = "";

    /// <summary>A <see cref="ShopType"/>.</summary>
    public int Type;

    public int price;

    /// <summary>The price as text; the store's own once it is known.</summary>
    public string Money = "";

    public string MonetaryUnit = "";
    public int coinCount;

    /// <summary>Hours of unlimited lives.</summary>
    public int TL;

    public List<ListArrayInt> GetProp = [];
    public string Hot = "";
    public int extra;
    public string Title = "";

    /// <summary>Minutes between two free offers. For "Remove ADS": minutes closed; minutes open; full price; coins; mark.</summary>
    public string Interval = "";

    public int Lite;

    /// <summary>From the atlas "prop" when its name says so, else from "shop".</summary>
    public string ico = "";

    public bool InMarketing;

    public ShopType Kind => (ShopType)Type;

    /// <summary>Coins that come with the end of all ads.</summary>
    public int NoAdsCoins => Kind == ShopType.NoAds && int.TryParse(IntervalPart(3), out var coins) ? coins : 0;

    /// <summary>Helpers and other things of <see cref="GetProp"/>.</summary>
    public IReadOnlyList<Reward> Props => [.. GetProp.Select(static prop => new Reward((PropType)prop.datas[0], prop.datas[1]))];

    /// <summary>All that it brings.</summary>
    /// <param name="bonus">Coins beyond its own.</param>
    public IEnumerable<Reward> Goods(int bonus = 0) =>
    [
        new(PropType.Coin, coinCount + bonus),
        .. Props,
        new(PropType.HP, 0, TimeSpan.FromHours(TL)),
    ];

    public override object UniqueID => id;

    /// <summary>One of the parts of <see cref="Interval"/>, from 0; empty when it has none.</summary>
    public string IntervalPart(int place) => Interval.Split(';').ElementAtOrDefault(place) ?? "";
}
