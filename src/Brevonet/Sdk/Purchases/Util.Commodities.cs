using Brevonet;
using VyrSDK.Iap;

namespace VyrSDK;

public static partial class Util
{
    private static string CommodityFile => $"{GamePath.Instance.UserDataPath}{AppSetting.MineGameName}IapCommodity.txt";

    /// <summary>The products that the player owns. If the file is damaged, its backup is used.</summary>
    public static List<Commodity> ReadCommodityInfo() => StoredRecord<List<Commodity>>.Read(CommodityFile, LocalFileCrypt.DecryptString) ?? [];

    public static void SaveCommodityInfo(List<Commodity> commodities) => LocalFileCrypt.SaveFileByEncrypt(CommodityFile, Json.Instance.ToJson(commodities));

    public static void DeleteCommodityInfo() => FileManager.Instance.DelFile(CommodityFile);

    /// <summary>Deletes the records of purchases and of the user.</summary>
    public static void DeleteSDKCashInfo()
    {
        DeleteCommodityInfo();
        DeleteLoginInfo();
    }
}
