/*
 * Gives access to the stored records and saves them on request. The record of a game is chosen by
 * the current game name at each access, so a change of AppSetting.MineGameName switches to another
 * file. Changes to a record stay in memory until the matching save method is called.
 */
using Brevonet;
using Diorama;

namespace VyrSDK;

/// <summary>The bridge's two records: one for each game, one for all games.</summary>
public static class CashDataUtility
{
    /// <summary>
    /// Keyed by game name, so returning to an earlier game finds its record with any unsaved
    /// changes.
    /// </summary>
    private static readonly PerSession<Dictionary<string, StoredRecord<CashData>>> Games = new(() => []);
    private static readonly PerSession<StoredRecord<GlobalCashData>> Global = new(() => new(GamePath.Instance.UserDataPath + "GlobalCashData.txt"));

    public static CashData SDKCashData => Game.Value;

    public static GlobalCashData SDKGlobalCashData => Global.Value.Value;

    private static StoredRecord<CashData> Game
    {
        get
        {
            var name = AppSetting.MineGameName;
            if (!Games.Value.TryGetValue(name, out var record))
                Games.Value.Add(name, record = new($"{GamePath.Instance.UserDataPath}{name}CashData.txt"));
            return record;
        }
    }

    public static void Load()
    {
        Note("读取SDK数据:", SDKCashData);
        Note("读取SDK全局数据:", SDKGlobalCashData);
        // Creates the id only if the record has none: 32 hexadecimal digits followed by a
        // timestamp.
        if (string.IsNullOrEmpty(SDKGlobalCashData.dev_id))
            SDKGlobalCashData.dev_id = $"{Guid.NewGuid():N}{TimeHelper.ToTimestampLong(Clock.Wall.LocalDateTime)}";
    }

    /// <summary>Also records that the event has been reported.</summary>
    internal static bool IsFirstReport(string eventId)
    {
        if (SDKCashData.OnceReportKeys.Contains(eventId))
            return false;
        // Saved before the caller gets true, so a second call with the same id returns false even
        // if the caller's report fails.
        SDKCashData.OnceReportKeys.Add(eventId);
        SaveCashData();
        return true;
    }

    public static void SaveCashData()
    {
        Game.Save();
        Note("缓存SDK数据:", SDKCashData);
    }

    public static void SaveGlobalCashData()
    {
        Global.Value.Save();
        Note("缓存SDK全局数据:", SDKGlobalCashData);
    }

    private static void Note(string what, object record)
    {
        // Checked first, so that the record isn't turned into JSON for a log that isn't written.
        if (CLog.IsWritten(LogTAG.SDK))
            CLog.SDKLog(what + Secrets.Hide(Json.Instance.ToJson(record)));
    }
}
