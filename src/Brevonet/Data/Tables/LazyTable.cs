namespace Brevonet;

/// <summary>A configuration table with keys. The game can provide its rows; otherwise it is read on first use.</summary>
internal sealed class LazyTable<TKey, TRow>(string name, string reading, string title, Func<TRow, TKey> keyOf, Action<TRow>? finish = null, LogTAG tag = LogTAG.GameTAG1) where TKey : notnull where TRow : class
{
    private Dictionary<TKey, TRow>? _rows;

    public bool IsThere => _rows is not null || ConfigRead.configRes is not null; // false: not provided, and can't be read yet

    public IEnumerable<TRow> All => (_rows ??= Read())?.Values ?? Enumerable.Empty<TRow>();

    public TRow? Find(TKey key) => (_rows ??= Read())?.GetValueOrDefault(key);

    public bool Has(TKey key) => _rows?.ContainsKey(key) == true; // also for a row that is null

    public void Set(Dictionary<TKey, TRow>? rows) => _rows = rows ?? _rows ?? []; // null keeps the current rows and prevents reading the file

    public void Forget() => _rows = null; // the next access reads the table again

    private Dictionary<TKey, TRow>? Read()
    {
        if (ConfigRead.configRes is null)
        {
            CLog.Error($"{reading.Split(':')[0]}:配置文件AB资源为null"); // "who: what"
            return null; // the next access tries again
        }

        CLog.Log(tag, reading);
        var rows = new Dictionary<TKey, TRow>();
        foreach (var row in ConfigRead.ReadTableList<TRow>(name) ?? [])
        {
            finish?.Invoke(row); // into the form in which the game would provide it
            if (!rows.TryAdd(keyOf(row), row))
                CLog.Error($"表[{title}]中有相同键({keyOf(row)})");
        }
        return rows;
    }
}
