using Brevonet;

namespace Ternalis;

/// <summary>A prop, currency, chest or coupon.</summary>
public sealed class PropsConfig : BaseConfig
{
    public int id;
    public string name = "";
    public string describe = "";

    /// <summary>A <see cref="GoldsType"/>.</summary>
    public int type;

    public int openType;

    /// <summary>The strength of one use: seconds, steps, sets of three or stars; for coupons the percentage left to pay.</summary>
    public int itemvalue;

    /// <summary>For coupons: the products that they apply to.</summary>
    public string[] propParams = [];

    public int unlockedLevel;

    /// <summary>Coins.</summary>
    public int price;

    /// <summary>A fixed number, or the lowest and the highest.</summary>
    public int[] chestcoins = [];

    /// <summary>Each "lowest-highest": how many of each prop when one is drawn, and when there are several.</summary>
    public string[] chestItems = [];

    public string[] language = [];

    /// <summary>Number of props, coins for all of them, discount in percent.</summary>
    public int[] wholesalePrice = [];

    public override object UniqueID => id;
}
