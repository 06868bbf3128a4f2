using Diorama;
using Diorama.Motion;

namespace Brevonet;

/// <summary>Keeps count of the changes on this device, in the version table of the user whose progress is in play.</summary>
internal sealed class LocalVersions(Func<VersionTable> read)
{
    /// <summary>Changed after their last upload left.</summary>
    private readonly HashSet<string> _changed = [];

    private VersionTable? _table;
    private bool _isSaveDue;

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

    /// <summary>The models' next save takes the table along, or else the end of the frame does.</summary>
    public void SaveSoon()
    {
        if (_isSaveDue)
            return;
        _isSaveDue = true;
        Routine.Run(SaveAtFrameEnd);
    }

    public void Save()
    {
        if (!_isSaveDue)
            return;
        _isSaveDue = false;
        Table.Save();
    }

    /// <summary>The table has not reached the disk.</summary>
    public void SaveAgain() => _isSaveDue = true;

    private async Task SaveAtFrameEnd(CancellationToken stop)
    {
        await Wait.FrameEnd(stop, TimeKind.Always);
        Save();
    }
}
