namespace VyrSDK.Iap;

/// <summary>The products in a form that can be saved.</summary>
public sealed class ProductJson
{
    public string productKey = "";
    public List<ProductData> datas = [];
}
