using Diorama.Motion;

namespace Brevonet;

/// <summary>Keeps count of the changes on this device, in the version table of the user whose progress is in play.</summary>
internal sealed class LocalVersions(Func<VersionTable> read)
{
    /// <summary>Changed after their last upload left.</summary>
    private readonly HashSet<string> _changed = [];

    private VersionTable? _table;
    private bool _isSaveDue;
    private bool _isQuitting;

    /// <summary>Set while data are written to another folder, and are no newer for that.</summary>
    public bool IsPaused { get; set; }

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

    public bool HasChanged(string key) => _changed.Contains(key);

    /// <summary>The present data have left for the server, or come from there.</summary>
    public void Settle(string key) => _changed.Remove(key);

    /// <summary>Another user's data are in play.</summary>
    public void Reset()
    {
        _changed.Clear();
        _table = null;
    }

    public void Raise(string key)
    {
        if (IsPaused)
            return;
        _changed.Add(key);
        Table.Raise(key);
        SaveSoon();
    }

    /// <summary>Many models are often saved in one frame.</summary>
    public void SaveSoon()
    {
        if (_isQuitting)
            Table.Save();
        if (_isQuitting || _isSaveDue)
            return;
        _isSaveDue = true;
        Routine.Run(SaveAtFrameEnd);
    }

    /// <summary>Saves at once from now on, as no further frame will come.</summary>
    public void Quit()
    {
        _isQuitting = true;
        Table.Save();
    }

    /// <summary>With the data, not a frame later: a kill in between would leave progress that counts as old.</summary>
    private async Task SaveAtFrameEnd(CancellationToken stop)
    {
        await Wait.FrameEnd(stop);
        _isSaveDue = false;
        Table.Save();
    }
}
