namespace Brevonet;

/// <summary>Counts changes on this device in the version table of the current user.</summary>
internal sealed class LocalVersions(Func<VersionTable> read)
{
    // Keys changed since their last upload.
    private readonly HashSet<string> _unsent = [];

    private VersionTable? _table;

    public bool IsPaused { get; set; } // while data is copied to another folder, which is not a change

    public VersionTable Table
    {
        get
        {
            if (_table?.Folder != GamePath.Instance.MineGameDataPath)
                _table = read();
            return _table;
        }
        set => _table = value;
    }

    public bool IsUnsent(string key) => _unsent.Contains(key);

    public void Settle(string key) => _unsent.Remove(key); // sent to the server, or received from it

    public void Reset()
    {
        _unsent.Clear();
        _table = null;
    }

    public void Raise(string key)
    {
        if (IsPaused)
            return;
        _unsent.Add(key);
        Table.Raise(key);
        DataManagerPool.Instance.SaveSoon();
    }
}
