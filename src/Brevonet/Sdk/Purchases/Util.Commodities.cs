using Brevonet;
using VyrSDK.Iap;

namespace VyrSDK;

public static partial class Util
{
    private static string CommodityFile => $"{GamePath.Instance.UserDataPath}{AppSetting.MineGameName}IapCommodity.txt";

    /// <summary>What the player owns. A damaged file is set aside, and its backup read.</summary>
    public static List<Commodity> ReadCommodityInfo() => StoredRecord<List<Commodity>>.Read(CommodityFile, LocalFileCrypt.DecryptString) ?? [];

    public static void SaveCommodityInfo(List<Commodity> commodities) => LocalFileCrypt.SaveFileByEncrypt(CommodityFile, Json.Instance.ToJson(commodities));

    public static void DeleteCommodityInfo() => FileManager.Instance.DelFile(CommodityFile);

    /// <summary>Forgets what the player owns and who he is.</summary>
    public static void DeleteSDKCashInfo()
    {
        DeleteCommodityInfo();
        DeleteLoginInfo();
    }
}
