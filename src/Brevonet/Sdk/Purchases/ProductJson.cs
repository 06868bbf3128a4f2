/*
 * Pairs one product key with its list of product entries.
 */
namespace VyrSDK.Iap;

public sealed class ProductJson
{
    public string productKey = "";
    public List<ProductData> datas = [];
}
