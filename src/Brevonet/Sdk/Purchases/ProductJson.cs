namespace VyrSDK.Iap;

/// <summary>The products as a record that can be written.</summary>
public sealed class ProductJson
{
    public string productKey = "";
    public List<ProductData> datas = [];
}
