using Brevonet;

namespace Ternalis;

public sealed class IapConfig : BaseConfig
{
    public int id;
    public string des = "";

    /// <summary>0: one-time purchase, 1: consumable, 2: subscription.</summary>
    public int productType;

    /// <summary>The game's own product key.</summary>
    public string productID = "";

    /// <summary>1: removes ads.</summary>
    public int productParam;

    /// <summary>Length of a pass in days.</summary>
    public int ActiveDay;

    public bool IsPass => productType == (int)IapConst.IapProductType.nonComsumer;

    public override object UniqueID => id;

    public static IapConfig? Find(string gameKey) => ConfigMgr.Instance.dicIap.Values.FirstOrDefault(row => row.productID == gameKey);
}
