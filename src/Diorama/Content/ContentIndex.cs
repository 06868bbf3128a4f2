namespace Diorama.Content;

/// <summary>The files of the content folder by lower-case path.</summary>
internal sealed class ContentIndex
{
    private readonly Dictionary<string, string> _files = [];
    private readonly Dictionary<string, List<string>> _byStem = [];
    private readonly Dictionary<string, List<string>> _byFolder = [];

    public ContentIndex(string root)
    {
        if (!Directory.Exists(root))
            return;
        var files = Directory.GetFiles(root, "*", SearchOption.AllDirectories);
        foreach (var (path, file) in files.Select(file => (Normal(Path.GetRelativePath(root, file)), file)).OrderBy(entry => entry.Item1, StringComparer.Ordinal))
        {
            _files[path] = file;
            Group(_byStem, WithoutEnding(path)).Add(path);
            Group(_byFolder, FolderOf(path)).Add(path);
        }
    }

    public IReadOnlyCollection<string> All => _files.Keys;

    public static string WithoutEnding(string path) => Path.ChangeExtension(path, null);

    public static string FolderOf(string path) => path.Contains('/') ? path[..path.LastIndexOf('/')] : "";

    public static string NameOf(string path) => Path.GetFileNameWithoutExtension(path);

    public string FullPath(string path) => _files[path];

    public bool Exists(string path) => _files.ContainsKey(Normal(path)) || _byStem.ContainsKey(Normal(path)) || _byFolder.ContainsKey(Normal(path));

    public IReadOnlyList<string> In(string folder) => _byFolder.GetValueOrDefault(Normal(folder)) ?? [];

    /// <summary>The files that a path may mean: the very one, or those it names without their ending.</summary>
    public IReadOnlyList<string> Files(string path, string[] endings)
    {
        var normal = Normal(path);
        IReadOnlyList<string> files = _files.ContainsKey(normal) ? [normal] : _byStem.GetValueOrDefault(normal) ?? [];
        return endings.Length == 0 ? files : [.. files.Where(file => endings.Contains(Path.GetExtension(file)))];
    }

    public IReadOnlyList<string> Folder(string path) => _byFolder.ContainsKey(Normal(path)) ? [Normal(path)] : [];

    private static string Normal(string path) => path.ToLowerInvariant().Replace('\\', '/').Trim('/');

    private static List<string> Group(Dictionary<string, List<string>> groups, string key)
    {
        if (!groups.TryGetValue(key, out var group))
            groups[key] = group = [];
        return group;
    }
}
