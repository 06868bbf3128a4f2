using System.Text.Json;

namespace Brevonet;

/// <summary>How often each model's data have changed, as far as this device knows. It lies beside the data of one user.</summary>
internal sealed class VersionTable
{
    private const string FileName = "GameDataVer.txt";

    private readonly Dictionary<string, int> _versions = [];

    private VersionTable(string folder) => Folder = folder;

    public string Folder { get; }

    public IReadOnlyDictionary<string, int> Versions => _versions;

    /// <summary>Nothing has ever changed here.</summary>
    public bool IsUnused => _versions.Values.All(static version => version == -1);

    /// <summary>Of the models that there are now.</summary>
    public static VersionTable Read(string folder, IEnumerable<string> keys)
    {
        var table = new VersionTable(folder);
        var stored = ReadEntries(folder + FileName);
        foreach (var key in keys)
            table._versions[key] = (stored.Find(entry => entry.dataKey == key) ?? new GameDataVersion()).versionNumber;
        return table;
    }

    public VersionTable CopyTo(string folder)
    {
        var copy = new VersionTable(folder);
        foreach (var (key, version) in _versions)
            copy._versions[key] = version;
        return copy;
    }

    public void Raise(string key) => _versions[key] = _versions.GetValueOrDefault(key, -1) + 1;

    public void Set(string key, int version) => _versions[key] = version;

    public void Save()
    {
        var entries = _versions.Select(pair => new GameDataVersion { dataKey = pair.Key, versionNumber = pair.Value }).ToList();
        LocalFileCrypt.SaveGameData(Folder + FileName, Json.Instance.ToJson(entries));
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
