using Brevonet;

namespace Ternalis;

public sealed class IapConfig : BaseConfig
{
    public int id;
    public string des = "";
    public int productType; // 0: one-time purchase, 1: consumable, 2: subscription
    public string productID = ""; // the game's own key, not the store's
    public int productParam; // 1: removes ads
    public int ActiveDay; // length of a pass in days

    public bool IsPass => productType == (int)IapConst.IapProductType.nonComsumer;

    public override object UniqueID => id;

    public static IapConfig? Find(string gameKey) => ConfigMgr.Instance.dicIap.Values.FirstOrDefault(row => row.productID == gameKey);
}
