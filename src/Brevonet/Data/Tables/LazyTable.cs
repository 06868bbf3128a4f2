namespace Brevonet;

/// <summary>A configuration table with keys. The game can provide its rows; otherwise it is read on first use.</summary>
/// <param name="reading">For the log: who reads, a colon, and what.</param>
/// <param name="title">The table's name in the log.</param>
/// <param name="finish">Converts a row read from the file to the form that the game would provide.</param>
internal sealed class LazyTable<TKey, TRow>(string name, string reading, string title, Func<TRow, TKey> keyOf, Action<TRow>? finish = null, LogTAG tag = LogTAG.GameTAG1) where TKey : notnull where TRow : class
{
    private Dictionary<TKey, TRow>? _rows;

    /// <summary>False if the rows were not provided and can't be read yet.</summary>
    public bool IsThere => _rows is not null || ConfigRead.configRes is not null;

    public IEnumerable<TRow> All => (_rows ??= Read())?.Values ?? Enumerable.Empty<TRow>();

    public TRow? Find(TKey key) => (_rows ??= Read())?.GetValueOrDefault(key);

    /// <summary>Whether the key exists, even if its row is null.</summary>
    public bool Has(TKey key) => _rows?.ContainsKey(key) == true;

    /// <param name="rows">Null keeps the current rows and prevents reading the file.</param>
    public void Set(Dictionary<TKey, TRow>? rows) => _rows = rows ?? _rows ?? [];

    /// <summary>Reloads the table on the next access.</summary>
    public void Forget() => _rows = null;

    /// <returns>Null until the configuration is loaded; the next access tries again.</returns>
    private Dictionary<TKey, TRow>? Read()
    {
        if (ConfigRead.configRes is null)
        {
            CLog.Error($"{reading.Split(':')[0]}:配置文件AB资源为null");
            return null;
        }

        CLog.Log(tag, reading);
        var rows = new Dictionary<TKey, TRow>();
        foreach (var row in ConfigRead.ReadTableList<TRow>(name) ?? [])
        {
            finish?.Invoke(row);
            if (!rows.TryAdd(keyOf(row), row))
                CLog.Error($"表[{title}]中有相同键({keyOf(row)})");
        }
        return rows;
    }
}
