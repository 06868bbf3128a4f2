using Brevonet;

namespace Ternalis;

/// <summary>Something that the shop or an offer sells.</summary>
public sealed class ShopMessageConfig : BaseConfig
{
    public int id;
    public string productInfo = "";

    /// <summary>The game's own key.</summary>
    public string productID = "";

    /// <summary>1 daily bundle, 2 free coins, 3 bundle, 4 coins, 5 and 8 no ads, 6 coins for a video.</summary>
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

    public override object UniqueID => id;
}
