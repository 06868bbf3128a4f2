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

    public int ActiveDay;

    public override object UniqueID => id;
}
