/*
 * Replaces built-in tables with rows parsed from online parameters, whose keys are the game's name
 * plus a suffix. ConfigMgr passes in each table it has just read. Read turns the text into rows,
 * or null if nothing is usable, and Refill then swaps the contents of the same dictionary. The
 * shop may be reordered afterwards.
 */
using Brevonet;
using Brevonet.Console;
using VyrSDK;

namespace Ternalis;

/// <summary>Tables received from outside, which replace the built-in ones. Unreadable text is ignored.</summary>
internal static class OnlineTables
{
    private const int MarketOffer = 4;
    private const int NoAdsForADay = 8;
    private const string Levels = "_level";

    /// <summary>
    /// Checks only that there is text, without parsing it, and fetches it again on every call.
    /// </summary>
    public static bool HasLevels => Fetch(Levels).Length > 0;

    /// <summary>
    /// Only the first row counts. Null doesn't match the list pattern, so the given settings are
    /// kept then.
    /// </summary>
    public static SettingConfig ReplaceSettings(SettingConfig settings) =>
        Read<SettingConfig>("_setting", "qelt_setting 获取配置数据:", "设置表在线参数") is [var online, ..] ? online : settings;

    public static Dictionary<int, IndentLvConfig> ReplaceLevels(Dictionary<int, IndentLvConfig> table) =>
        Refill(table, Read<IndentLvConfig>(Levels, "Quorvane3D_level 获取配置数据:", "关卡表在线参数"), "表[Quorvane3D_level]中有相同键({0})");

    public static Dictionary<int, PropsConfig> ReplaceProps(Dictionary<int, PropsConfig> table) =>
        Refill(table, Read<PropsConfig>("_prop", "qelt_prop 获取配置数据:", "道具表在线参数"), "表[qelt_prop]中有相同键({0})");

    /// <summary>
    /// An empty array is valid here: "[]" clears the built-in ads, whereas for the other tables it
    /// leaves the built-in rows in place.
    /// </summary>
    public static Dictionary<int, BannerMoudleAConfig> ReplaceAds(Dictionary<int, BannerMoudleAConfig> table) =>
        Refill(table, Read<BannerMoudleAConfig>("_ad", "广告表在线参数：", mayBeEmpty: true), "广告表在线参数配置有相同键({0})");

    public static Dictionary<int, ShopMessageConfig> ReplaceShop(Dictionary<int, ShopMessageConfig> table, SettingConfig settings)
    {
        // Null keeps the built-in rows, but the reordering below still applies to them.
        if (Read<ShopMessageConfig>("_shopmessage", "商城表获取配置数据:", "商城表在线参数") is { } rows)
        {
            Refill(table, rows, "商城表[qelt_buildtask]中有相同键({0})");
            NLogger.Log("更改商城表在线参数");
        }
        if (settings.ReverseShop != 0)
            ReverseMarket(table);
        // Comes after the reversal, because it assigns new keys according to the order it finds.
        // It applies on iOS only while the complete game is disabled.
        if (ConfigMgr.Instance.IsIOS && !ConfigMgr.Instance.GetDesignMode())
            PutNoAdsFirst(table);
        return table;
    }

    private static string Fetch(string suffix) => AppInfoManager.Instance.GetOnlineConfigParams(AppSetting.MineGameName + suffix);

    private static List<T>? Read<T>(string suffix, string received, string? name = null, bool mayBeEmpty = false)
    {
        var text = Fetch(suffix);
        NLogger.Log(received + text);
        // A FormatException or OverflowException counts as unreadable text and ends in null; other
        // exceptions reach the caller.
        try
        {
            if (text.Length > 0 && CustomConfigRead.ReadConfig<T>(text) is var rows && (mayBeEmpty || rows.Count > 0))
                return rows;
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
        }
        if (name is not null) // for messages about missing or invalid text
            NLogger.Log(name + (text.Length == 0 ? "为空" : "不对"));
        return null;
    }

    private static Dictionary<int, T> Refill<T>(Dictionary<int, T> table, List<T>? rows, string duplicate) where T : BaseConfig
    {
        // Null means that nothing usable was received, while an empty list goes on and clears the
        // table.
        if (rows is null)
            return table;

        table.Clear();
        // The first row with a key wins, and later ones are logged and dropped. The cast unboxes,
        // so UniqueID must hold exactly an int.
        foreach (var row in rows)
            if (!table.TryAdd((int)row.UniqueID, row))
                NLogger.LogError(string.Format(duplicate, row.UniqueID));
        return table;
    }

    // Reverses the order of the coin packs.
    private static void ReverseMarket(Dictionary<int, ShopMessageConfig> table)
    {
        // The array is a snapshot, so writing to the table can't disturb the source rows. Keys
        // stay and only rows move: offers A, B, C at keys 3, 5, 9 become C, B, A at the same keys.
        var offers = table.Where(row => row.Value.Type == MarketOffer).ToArray();
        for (var i = 0; i < offers.Length; i++)
            table[offers[i].Key] = offers[^(i + 1)].Value;
    }

    private static void PutNoAdsFirst(Dictionary<int, ShopMessageConfig> table)
    {
        // OrderBy is stable, so the other rows keep their order. Types 1, 8, 4 become 8, 1, 4
        // under the new keys 1, 2, 3. Afterwards a key may differ from the id in its row.
        ShopMessageConfig[] rows = [.. table.Values.OrderBy(row => row.Type == NoAdsForADay ? 0 : 1)];
        table.Clear();
        for (var i = 0; i < rows.Length; i++)
            table.Add(i + 1, rows[i]);
    }
}
