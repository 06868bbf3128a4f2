using Brevonet;

namespace Ternalis;

public sealed class PropsConfig : BaseConfig
{
    public int id;
    public string name = "";
    public string describe = "";
    public int type; // a GoldsType
    public int openType;
    public int itemvalue; // effect of one use: seconds, steps, sets of three or stars; for coupons, the percentage left to pay
    public string[] propParams = []; // for coupons: the products they are valid for
    public int unlockedLevel;
    public int price; // in coins
    public int[] chestcoins = []; // a fixed number, or minimum and maximum
    public string[] chestItems = []; // "minimum-maximum": the count for a single prop, then the counts for several
    public string[] language = [];
    public int[] wholesalePrice = []; // number of props, coins for all of them, discount in percent

    public override object UniqueID => id;
}
