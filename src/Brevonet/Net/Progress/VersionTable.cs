using System.Text.Json;

namespace Brevonet;

/// <summary>How often each model's data have changed, as far as this device knows. It lies beside the data of one user.</summary>
internal sealed class VersionTable
{
    private const string FileName = "GameDataVer.txt";

    private readonly Dictionary<string, int> _versions = [];

    /// <summary>The versions that the server and this device last had in common.</summary>
    private readonly Dictionary<string, int> _shared = [];

    private VersionTable(string folder) => Folder = folder;

    public string Folder { get; }

    public IReadOnlyDictionary<string, int> Versions => _versions;

    /// <summary>Nothing has ever changed here.</summary>
    public bool IsUnused => _versions.Values.All(static version => version == -1);

    /// <param name="keys">Of the models that there are now.</param>
    /// <param name="isLost">Whether the data of a key are gone. Then the server's copy counts as newer, whatever the table says.</param>
    public static VersionTable Read(string folder, IEnumerable<string> keys, Func<string, bool> isLost)
    {
        var table = new VersionTable(folder);
        var stored = ReadEntries(folder + FileName);
        foreach (var key in keys)
        {
            var entry = stored.Find(entry => entry.dataKey == key && !isLost(key)) ?? new GameDataVersion();
            (table._versions[key], table._shared[key]) = (entry.versionNumber, entry.sharedNumber);
        }
        return table;
    }

    public VersionTable CopyTo(string folder)
    {
        var copy = new VersionTable(folder);
        foreach (var (key, version) in _versions)
            (copy._versions[key], copy._shared[key]) = (version, SharedOf(key));
        return copy;
    }

    public void Raise(string key) => _versions[key] = _versions.GetValueOrDefault(key, -1) + 1;

    /// <summary>The server has the same data, under this version.</summary>
    public void Share(string key, int version) => _versions[key] = _shared[key] = version;

    /// <summary>
    /// Whether another device has changed the data at least as often as this one. The other device wins a tie, since the change here may just be the
    /// start of a new day.
    /// </summary>
    public bool IsOutdone(string key, int serverVersion) =>
        !_versions.TryGetValue(key, out var version) || serverVersion >= version && serverVersion > SharedOf(key);

    public void Save()
    {
        var entries = _versions.Select(pair => new GameDataVersion { dataKey = pair.Key, versionNumber = pair.Value, sharedNumber = SharedOf(pair.Key) }).ToList();
        LocalFileCrypt.SaveGameData(Folder + FileName, Json.Instance.ToJson(entries));
    }

    private int SharedOf(string key) => _shared.GetValueOrDefault(key, -1);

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
