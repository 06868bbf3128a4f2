using System.Text.Json;

namespace Brevonet;

/// <summary>The number of changes of each model, as known on this device. Stored next to the user's data.</summary>
internal sealed class VersionTable
{
    private const string FileName = "GameDataVer.txt";

    private readonly Dictionary<string, GameDataVersion> _entries = [];

    private VersionTable(string folder) => Folder = folder;

    public string Folder { get; }

    public IReadOnlyDictionary<string, int> Versions => _entries.ToDictionary(static pair => pair.Key, static pair => pair.Value.versionNumber);

    public bool IsUnused => _entries.Values.All(static entry => entry.versionNumber == -1); // nothing has ever changed here

    public static VersionTable Read(string folder, IEnumerable<string> keys, Func<string, bool> isLost)
    {
        var table = new VersionTable(folder);
        var stored = ReadEntries(folder + FileName);
        foreach (var key in keys)
            // If the data of a key is missing, the server's copy counts as newer, whatever the table says.
            table._entries[key] = stored.Find(entry => entry.dataKey == key && !isLost(key)) ?? new GameDataVersion { dataKey = key };
        return table;
    }

    public VersionTable CopyTo(string folder)
    {
        var copy = new VersionTable(folder);
        foreach (var (key, entry) in _entries)
            copy._entries[key] = entry with { };
        return copy;
    }

    public void Raise(string key) => EntryOf(key).versionNumber++;

    public void Share(string key, int version) => EntryOf(key).versionNumber = EntryOf(key).sharedNumber = version; // the server has the same data

    public void Send(string key, string text) => EntryOf(key).sentMD5 = MD5Utils.MD5(text);

    // A change on the server may turn out to be an upload from here when its copy arrives.
    public ModelState StateOf(string key, int? serverVersion) =>
        new(IsChanged(key, serverVersion), serverVersion is not null && serverVersion != EntryOf(key).sharedNumber);

    public ModelState StateOf(string key, string localMD5, GameDataItem arrived)
    {
        var arrivedMD5 = MD5Utils.MD5(arrived.JsonData);
        // The server also counts repeated uploads and those whose answers were lost. These don't make its copy newer than progress made here since.
        return EntryOf(key).sentMD5 == arrivedMD5 ? new(localMD5 != arrivedMD5, false) : new(IsChanged(key, arrived.versionNumber), true);
    }

    public bool IsOutdone(string key, int serverVersion) => serverVersion >= EntryOf(key).versionNumber; // another device has changed it as often

    public void Save() => LocalFileCrypt.SaveGameData(Folder + FileName, Json.Instance.ToJson(_entries.Values.ToList()));

    // Data that was never the same as the server's doesn't count as changed, for instance after local data was lost.
    // If the server was restored from a backup, what it had before counts as a change made here.
    private bool IsChanged(string key, int? serverVersion) =>
        EntryOf(key) is { sharedNumber: >= 0 } entry && (entry.versionNumber > entry.sharedNumber || serverVersion < entry.sharedNumber);

    private GameDataVersion EntryOf(string key)
    {
        if (!_entries.TryGetValue(key, out var entry))
            _entries.Add(key, entry = new GameDataVersion { dataKey = key });
        return entry;
    }

    private static List<GameDataVersion> ReadEntries(string path)
    {
        try
        {
            var text = LocalFileCrypt.ReadGameData(path);
            return text.Length == 0 ? [] : RowReader.Read<List<GameDataVersion>>(text.AsMemory());
        }
        catch (Exception error) when (error is IOException or JsonException)
        {
            CLog.Warning($"GameData:{error.Message}");
            return [];
        }
    }
}
