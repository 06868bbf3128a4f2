using Brevonet;

namespace Ternalis;

/// <summary>A product of the shop or an offer.</summary>
public sealed class ShopMessageConfig : BaseConfig
{
    public int id;
    public string productInfo = "";

    /// <summary>The game's own product key.</summary>
    public string productID = "";

    /// <summary>A <see cref="ShopType"/>.</summary>
    public int Type;

    public int price;

    /// <summary>Price as text. Replaced by the store's price once that is known.</summary>
    public string Money = "";

    public string MonetaryUnit = "";
    public int coinCount;

    /// <summary>Hours of unlimited lives.</summary>
    public int TL;

    public List<ListArrayInt> GetProp = [];
    public string Hot = "";
    public int extra;
    public string Title = "";

    /// <summary>
    /// Minutes between two free offers. For "Remove ADS", separated by semicolons: minutes closed, minutes open, full price, coins, mark.
    /// </summary>
    public string Interval = "";

    public int Lite;

    /// <summary>A sprite of the atlas "prop" or "shop", depending on its name.</summary>
    public string ico = "";

    public bool InMarketing;

    public ShopType Kind => (ShopType)Type;

    /// <summary>Coins included in the permanent ad removal.</summary>
    public int NoAdsCoins => Kind == ShopType.NoAds && int.TryParse(IntervalPart(3), out var coins) ? coins : 0;

    /// <summary>The props in <see cref="GetProp"/>.</summary>
    public IReadOnlyList<Reward> Props => [.. GetProp.Select(static prop => new Reward((PropType)prop.datas[0], prop.datas[1]))];

    /// <summary>Everything that the product contains.</summary>
    /// <param name="bonus">Additional coins.</param>
    public IReadOnlyList<Reward> Goods(int bonus = 0)
    {
        List<Reward> goods = [new(PropType.Coin, coinCount + bonus), new(PropType.HP, 0, TimeSpan.FromHours(TL)), .. Props];
        goods.RemoveAll(static thing => thing.IsNothing);
        return goods;
    }

    public override object UniqueID => id;

    /// <summary>Part of <see cref="Interval"/>, counted from 0. Empty if missing.</summary>
    public string IntervalPart(int place) => Interval.Split(';').ElementAtOrDefault(place) ?? "";
}
