using System.Xml;
using System.Xml.Linq;
using Brevonet;
using VyrSDK.NewReport.JsonProperties;

namespace VyrSDK.Iap;

public abstract partial class IIap
{
    public OrderedDictionary<string, ProductData> dicProductConfigs { get; } = []; // by the game's keys
    public string productKey { get; private set; } = ""; // sent with requests about subscriptions

    public ProductData? FindProductByGameKey(string GameKey) => dicProductConfigs.GetValueOrDefault(GameKey);

    public ProductData? FindProductByProductId(string productId) =>
        dicProductConfigs.Values.FirstOrDefault(product =>
            product.productID == productId && (!AppSetting.IsGameColletion || product.GameName == AppSetting.MineGameName));

    public void LoadProductInfo(string[]? gameKeys)
    {
        if (gameKeys is null)
            CLog.Warning("查询商品信息错误，ProductKey为null");
        else if (!isInited)
            CLog.Error("请先初始化内购");
        else
            IapManager.Instance.LoadProductInfoStatic(string.Join(':', gameKeys.Select(FindProductId)));
    }

    public (string Sku, string Title, string Description, string Price, string Currency) GetProductInfo(string GameKey)
    {
        var nothing = ("", "", "", "", "");
        if (!isInited)
        {
            CLog.Error("请先初始化内购");
            return nothing;
        }
        if (FindProductId(GameKey) is not { Length: > 0 } productId || IapManager.Instance.GetProductInfoStatic(productId) is not { Length: > 0 } text)
            return nothing;

        var info = Util.DataParse(text);
        if (!info.IsObject)
        {
            CLog.Warning("商品信息解析失败");
            return nothing;
        }
        var currency = info["priceCountryApiType"];
        return (info["sku"], info["title"], info["description"], info["price"], currency.Length > 0 ? currency : info["priceCountryApiCode"]);
    }

    public void ReportPayShow(string[]? gameKeys)
    {
        if (gameKeys is null)
        {
            CLog.IAPLog("IAP:Payshow上报时，Gamekey集合为null");
            return;
        }

        var shown = new List<pay_show>();
        foreach (var key in gameKeys)
        {
            CLog.IAPLog($"IAP:PayShow检查Gamekeys[{key}]");
            if (FindProductByGameKey(key) is not { } product)
            {
                CLog.IAPLog($"IAP:Payshow上报时,商品配置表未包含GameKey=[{key}]");
                continue;
            }
            CLog.IAPLog($"IAP:准备上报[{product.productID}]");
            var report = ReportManager.Instance.GetNewReportJsonData<pay_show>(IsNew: true);
            report.sku = product.productID;
            shown.Add(report);
        }
        ReportManager.Instance.NewReportPayShow([.. shown]);
    }

    private string FindProductId(string GameKey)
    {
        if (FindProductByGameKey(GameKey) is { } product)
            return product.productID;
        CLog.Warning($"对应的GameKey[{GameKey}]未找到商品ID");
        return "";
    }

    // Without data the current products are kept.
    private void ReadProducts(byte[]? data)
    {
        if (data is null)
        {
            CLog.Error("本地不存在内购配置文件");
            return;
        }

        dicProductConfigs.Clear();
        if (Parse(data) is not { } file)
        {
            SDKToolManager.Instance.ShowToast("警告：内购配置文件错误");
            return;
        }
        if (file.Name != "Products")
            return;

        if (file.Attribute("ProductKey") is { } key)
            productKey = key.Value;
        else
            CLog.Warning("未找到订阅商品的查询ProductKey");
        CLog.IAPLog($"ProductKey={productKey}");
        foreach (var row in file.Elements())
            AddProduct(row);
    }

    private static XElement? Parse(byte[] data)
    {
        try
        {
            using var stream = new MemoryStream(data);
            return XElement.Load(stream);
        }
        catch (XmlException)
        {
            return null;
        }
    }

    // If two rows have the same key, the first one counts.
    private void AddProduct(XElement row)
    {
        string Cell(string name) => row.Attribute(name)?.Value ?? "";

        var product = new ProductData { GameKey = Cell("GameKey"), productID = Cell("productID"), productType = Cell("productType"), GameName = Cell("GameName") };
        if (!dicProductConfigs.TryAdd(product.GameKey, product))
            CLog.Error($"初始化商品列表错误，存在相同的商品ID[{product.GameKey}]");
    }
}
