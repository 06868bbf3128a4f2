/*
 * Keeps the commodity list in an encrypted file whose path contains the game's name; reading,
 * saving and deleting share that path.
 */
using Brevonet;
using VyrSDK.Iap;

namespace VyrSDK;

public static partial class Util
{
    private static string CommodityFile => $"{GamePath.Instance.UserDataPath}{AppSetting.MineGameName}IapCommodity.txt";

    /// <summary>
    /// A record that reads as null becomes an empty list, so callers can enumerate the result
    /// directly.
    /// </summary>
    public static List<Commodity> ReadCommodityInfo() => StoredRecord<List<Commodity>>.Read(CommodityFile, LocalFileCrypt.DecryptString) ?? [];

    public static void SaveCommodityInfo(List<Commodity> commodities) => LocalFileCrypt.SaveFileByEncrypt(CommodityFile, Json.Instance.ToJson(commodities));

    public static void DeleteCommodityInfo() => FileManager.Instance.DelFile(CommodityFile);

    public static void DeleteSDKCashInfo()
    {
        DeleteCommodityInfo();
        DeleteLoginInfo();
    }
}
