/*
 * Turns the text files of the pack in configRes into rows, lists or dictionaries. A reader fetches
 * a table's text, skips to its opening bracket and lets RowReader build the objects; readConfigB
 * instead cuts the text itself. The pack must be set first, since without it nothing can be read.
 * The pack and two counters live in one state object per session, and waitLoadComplate compares
 * the counters. Damaged JSON is logged and ends in App.Fail.
 */
using System.Text.Json;
using Diorama;
using Diorama.Content;
using Diorama.Motion;

namespace Brevonet;

/// <summary>Reads configuration tables from the pack in <see cref="configRes"/>. Each has a text file named after its row class.</summary>
public static class ConfigRead
{
    private static readonly PerSession<State> Now = new(() => new State());

    public static string configAssetbundle => AppSetting.ConfigBundleDir.TrimEnd('/');

    public static ResourcesInfo? configRes { get => Now.Value.Pack; set => Now.Value.Pack = value; } // must be set before tables are read
    public static bool IsUserJsonUtility { get => Now.Value.HasWrapper; set => Now.Value.HasWrapper = value; } // not used: the format is detected

    /// <summary>
    /// Expects an object whose Datas field holds the rows, whereas readConfig expects a bare array.
    /// Neither looks at the text to choose.
    /// </summary>
    public static void readConfigByEngineJson<TKey, T>(Dictionary<TKey, T> table) where TKey : notnull where T : BaseConfig => AddCounted(table, ReadWrapped<T>);

    public static void readConfig<TKey, T>(Dictionary<TKey, T> table) where TKey : notnull where T : BaseConfig => AddCounted(table, ReadArray<T>);

    public static void ReloadConfig<TKey, T>(Dictionary<TKey, T> table) where TKey : notnull where T : BaseConfig
    {
        // The text is fetched before the table is cleared, so a missing file leaves the old rows
        // in place.
        if (FindText(typeof(T).Name) is not { } text)
            return;
        table.Clear();
        Add(table, ReadArray<T>(typeof(T).Name, text));
    }

    public static List<T>? readConfig<T>() => FindText(typeof(T).Name) is { } text ? ReadArray<T>(typeof(T).Name, text) : null;

    /// <summary>
    /// Gives the first row, or null if the file is missing or has no rows.
    /// </summary>
    public static T? readConfigV<T>() where T : class => readConfig<T>()?.FirstOrDefault();

    public static T? readConfigVByEngineJson<T>() where T : class => FindText(typeof(T).Name) is { } text ? Read<T>(typeof(T).Name, text, '{') : null;

    public static List<T>? ReadTableList<T>(string tableName)
    {
        // Unlike FindText, this returns null without logging when the pack or the file is missing,
        // so the caller decides what that means.
        if (configRes?.LoadAsset<TextFile>(tableName)?.Text is not { } text)
            return null;
        return IsWrapped(text) ? ReadWrapped<T>(tableName, text) : ReadArray<T>(tableName, text);
    }

    /// <summary>
    /// Keeps each record as raw text under its key, without parsing it as JSON. Records end with
    /// '^', so the piece after the last '^' is dropped, and a text without any '^' gives no
    /// records.
    /// </summary>
    public static Dictionary<string, string>? readConfigB<T>()
    {
        if (FindText(typeof(T).Name) is not { } text)
            return null;

        var records = new Dictionary<string, string>();
        // The key of a record is the text between the first ":" and the next ",".
        foreach (var record in text.Split('^')[..^1].Where(record => record.Length > 0))
        {
            // For {"id":"7","n":1} the text between the first ':' and the next ',' is "7" in
            // quotes, and trimming them gives the key 7. A record with no comma after its first
            // value is reported and left out.
            var start = record.IndexOf(':') + 1;
            var end = start > 0 ? record.IndexOf(',', start) : -1;
            if (end < 0 || record[start..end].Trim('"') is not { Length: > 0 } key)
                CLog.Error($"配置文件{typeof(T).Name} 中数据[{record}]不合法");
            else if (!records.TryAdd(key, record))
                CLog.Error($"表[{typeof(T).Name}]中有相同键({key})");
        }
        return records;
    }

    /// <summary>
    /// Also complete when no read has started, as both counters are then 0.
    /// </summary>
    public static Task waitLoadComplate() => IsComplete() ? Task.CompletedTask : Wait.Until(IsComplete);

    /// <summary>
    /// Whichever bracket comes first decides: '{' means an object with Datas, '[' an array, even
    /// though its rows contain '{' too. Without any bracket the text goes to ReadArray, which
    /// reports it as damaged.
    /// </summary>
    private static bool IsWrapped(string text) => text.AsSpan().IndexOfAny('{', '[') is >= 0 and var start && text[start] == '{';

    private static bool IsComplete() => Now.Value.Finished == Now.Value.Started;

    private static void AddCounted<TKey, T>(Dictionary<TKey, T> table, Func<string, string, List<T>> read) where TKey : notnull where T : BaseConfig
    {
        if (configRes is null)
        {
            CLog.Error("ResourcesInfo为NULL");
            return;
        }

        Now.Value.Started++;
        try
        {
            if (FindText(typeof(T).Name) is { } text)
                Add(table, read(typeof(T).Name, text));
        }
        finally
        {
            // Counted even if reading throws; otherwise the counters would stay unequal and
            // waitLoadComplate would never finish.
            Now.Value.Finished++;
        }
    }

    /// <summary>
    /// The row that came first keeps a key, including rows that were in the table before the call.
    /// The cast unboxes UniqueID, so for a number TKey must be exactly its type: an int key doesn't
    /// fit a long TKey.
    /// </summary>
    private static void Add<TKey, T>(Dictionary<TKey, T> table, List<T> rows) where TKey : notnull where T : BaseConfig
    {
        foreach (var row in rows)
            if (!table.TryAdd((TKey)row.UniqueID, row))
                CLog.Error($"表[{typeof(T).Name}]中有相同键({row.UniqueID})");
    }

    private static string? FindText(string tableName)
    {
        if (configRes is null)
        {
            CLog.Error("ResourcesInfo为NULL");
            return null;
        }
        if (!configRes.isReady)
            App.Fail("The game's tables are missing. Please install the game anew.");
        if (configRes.LoadAsset<TextFile>(tableName) is { } file)
            return file.Text;
        CLog.Error($"配置文件不存在{tableName}");
        return null;
    }

    /// <summary>
    /// An object without Datas counts as an empty table, not as a damaged one.
    /// </summary>
    private static List<T> ReadWrapped<T>(string tableName, string text) => Read<UnSerialization<T>>(tableName, text, '{')?.Datas ?? [];

    private static List<T> ReadArray<T>(string tableName, string text) => Read<List<T>>(tableName, text, '[') ?? [];

    // Text before the first bracket is skipped.
    private static T? Read<T>(string tableName, string text, char bracket) where T : class
    {
        try
        {
            var start = text.IndexOf(bracket);
            return start < 0 ? throw new JsonException($"It has no '{bracket}'.") : RowReader.Read<T>(text.AsMemory(start));
        }
        catch (JsonException error)
        {
            CLog.Error($"The table '{tableName}' is damaged: {error.Message}");
            // The game can't be played without its rules.
            App.Fail($"The game's table '{tableName}' is damaged. Please install the game anew.");
            return null;
        }
    }

    private sealed class State
    {
        public ResourcesInfo? Pack;
        public bool HasWrapper;
        public int Started;
        public int Finished;
    }
}
