using Brevonet;

namespace Ternalis;

public sealed class PropsConfig : BaseConfig
{
    public int id;
    public string name = "";
    public string describe = "";

    /// <summary>A <see cref="GoldsType"/>.</summary>
    public int type;

    public int openType;

    /// <summary>Effect of one use: seconds, steps, sets of three or stars. For coupons, the percentage left to pay.</summary>
    public int itemvalue;

    /// <summary>For coupons: the products they are valid for.</summary>
    public string[] propParams = [];

    public int unlockedLevel;

    /// <summary>Coins.</summary>
    public int price;

    /// <summary>A fixed number, or minimum and maximum.</summary>
    public int[] chestcoins = [];

    /// <summary>Entries are "minimum-maximum": the count for a single prop, then the counts for several.</summary>
    public string[] chestItems = [];

    public string[] language = [];

    /// <summary>Number of props, coins for all of them, discount in percent.</summary>
    public int[] wholesalePrice = [];

    public override object UniqueID => id;
}
