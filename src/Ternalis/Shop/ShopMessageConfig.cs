using Brevonet;

namespace Ternalis;

/// <summary>A product of the shop or an offer.</summary>
public sealed class ShopMessageConfig : BaseConfig
{
    public int id;
    public string productInfo = "";
    public string productID = ""; // the game's own key, not the store's
    public int Type; // a ShopType
    public int price;
    public string Money = ""; // price as text; replaced by the store's price once that is known
    public string MonetaryUnit = "";
    public int coinCount;
    public int TL; // hours of unlimited lives
    public List<ListArrayInt> GetProp = [];
    public string Hot = "";
    public int extra;
    public string Title = "";

    // Minutes between two free offers. For "Remove ADS", separated by semicolons: minutes closed, minutes open, full price, coins, mark.
    public string Interval = "";

    public int Lite;
    public string ico = ""; // from the atlas "prop" or "shop", depending on its name
    public bool InMarketing;

    public ShopType Kind => (ShopType)Type;

    public int NoAdsCoins => Kind == ShopType.NoAds && int.TryParse(IntervalPart(3), out var coins) ? coins : 0;

    public IReadOnlyList<Reward> Props => [.. GetProp.Select(static prop => new Reward((PropType)prop.datas[0], prop.datas[1]))];

    public IReadOnlyList<Reward> Goods(int bonus = 0)
    {
        List<Reward> goods = [new(PropType.Coin, coinCount + bonus), new(PropType.HP, 0, TimeSpan.FromHours(TL)), .. Props];
        goods.RemoveAll(static thing => thing.IsNothing);
        return goods;
    }

    public override object UniqueID => id;

    public string IntervalPart(int place) => Interval.Split(';').ElementAtOrDefault(place) ?? "";
}
