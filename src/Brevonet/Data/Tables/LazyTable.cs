namespace Brevonet;

/// <summary>A configuration table by its keys. The game may hand it over; else it is read when it is first needed.</summary>
/// <param name="reading">What the log says of the reading: who reads, a colon, and what.</param>
/// <param name="title">What the log calls the table.</param>
/// <param name="finish">Brings a row that was read from the file into the form in which the game hands it over.</param>
internal sealed class LazyTable<TKey, TRow>(string name, string reading, string title, Func<TRow, TKey> keyOf, Action<TRow>? finish = null, LogTAG tag = LogTAG.GameTAG1) where TKey : notnull where TRow : class
{
    private Dictionary<TKey, TRow>? _rows;

    /// <summary>False while it has neither been handed over nor can be read yet.</summary>
    public bool IsThere => _rows is not null || ConfigRead.configRes is not null;

    public IEnumerable<TRow> All => (_rows ??= Read())?.Values ?? Enumerable.Empty<TRow>();

    public TRow? Find(TKey key) => (_rows ??= Read())?.GetValueOrDefault(key);

    /// <summary>Whether there is a place for the key, be it empty.</summary>
    public bool Has(TKey key) => _rows?.ContainsKey(key) == true;

    /// <param name="rows">Null: what is there stays, and nothing more is read.</param>
    public void Set(Dictionary<TKey, TRow>? rows) => _rows = rows ?? _rows ?? [];

    /// <summary>The next question reads the table anew.</summary>
    public void Forget() => _rows = null;

    /// <returns>Null while the configuration has not been loaded, so that the next question tries again.</returns>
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
