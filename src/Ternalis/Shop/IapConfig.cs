using Brevonet;

namespace Ternalis;

/// <summary>How the store treats a product.</summary>
public sealed class IapConfig : BaseConfig
{
    public int id;
    public string des = "";

    /// <summary>0 once, 1 consumable, 2 subscription.</summary>
    public int productType;

    /// <summary>The game's own key.</summary>
    public string productID = "";

    /// <summary>1: removes ads.</summary>
    public int productParam;

    /// <summary>Days that a pass lasts.</summary>
    public int ActiveDay;

    public bool IsPass => productType == (int)IapConst.IapProductType.nonComsumer;

    public override object UniqueID => id;

    public static IapConfig? Find(string gameKey) => ConfigMgr.Instance.dicIap.Values.FirstOrDefault(row => row.productID == gameKey);
}
