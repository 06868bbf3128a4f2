/*
 * Finds content files by full path, by path without ending and by folder. The constructor merges
 * the given file tables and builds both groupings once; the lookups then pass their argument
 * through Normal, so case, backslashes and outer slashes don't matter. The keys handed to the
 * constructor must already be in that form, as those from Scan are.
 */
namespace Diorama.Content;

internal sealed class ContentIndex
{
    private readonly Dictionary<string, ContentFile> _files; // by lower-case path
    private readonly Dictionary<string, List<string>> _byStem = [];
    private readonly Dictionary<string, List<string>> _byFolder = [];

    public ContentIndex(params IEnumerable<IReadOnlyDictionary<string, ContentFile>> additions)
    {
        _files = [];
        // Later files hide earlier ones with the same path.
        foreach (var (path, file) in additions.SelectMany(static files => files))
            _files[path] = file;
        // Sorted first, so that each group lists its files in a fixed order: "car.jpg" comes
        // before "car.png".
        foreach (var path in _files.Keys.Order(StringComparer.Ordinal))
        {
            Group(_byStem, WithoutEnding(path)).Add(path);
            Group(_byFolder, FolderOf(path)).Add(path);
        }
    }

    public IReadOnlyCollection<string> All => _files.Keys;

    /// <summary>
    /// The prefix in below is put before each path relative to root. Two files whose paths differ
    /// only in case would get the same key, on which ToDictionary throws.
    /// </summary>
    public static IReadOnlyDictionary<string, ContentFile> Scan(string root, string below = "") =>
        !Directory.Exists(root) ? new Dictionary<string, ContentFile>()
        : Directory.GetFiles(root, "*", SearchOption.AllDirectories).ToDictionary(file => Normal($"{below}/{Path.GetRelativePath(root, file)}"), static file => new ContentFile(file, null));

    public static string WithoutEnding(string path) => Path.ChangeExtension(path, null);

    public static string FolderOf(string path) => path.Contains('/') ? path[..path.LastIndexOf('/')] : "";

    public static string NameOf(string path) => Path.GetFileNameWithoutExtension(path);

    /// <summary>
    /// Takes a path as the index lists it; it is not normalised here, and an unknown one throws.
    /// </summary>
    public ContentFile File(string path) => _files[path];

    public bool Exists(string path) => _files.ContainsKey(Normal(path)) || _byStem.ContainsKey(Normal(path)) || _byFolder.ContainsKey(Normal(path));

    public IReadOnlyList<string> In(string folder) => _byFolder.GetValueOrDefault(Normal(folder)) ?? [];

    public IReadOnlyList<string> Files(string path, string[] endings)
    {
        var normal = Normal(path);
        // A full path wins over a stem: "toys/car.png" gives that one file, "toys/car" gives the
        // files of that name with whatever ending.
        IReadOnlyList<string> files = _files.ContainsKey(normal) ? [normal] : _byStem.GetValueOrDefault(normal) ?? [];
        return endings.Length == 0 ? files : [.. files.Where(file => endings.Contains(Path.GetExtension(file)))];
    }

    /// <summary>
    /// Gives the normalised folder, or an empty list if no file lies directly in it.
    /// </summary>
    public IReadOnlyList<string> Folder(string path) => _byFolder.ContainsKey(Normal(path)) ? [Normal(path)] : [];

    public static string Normal(string path) => path.ToLowerInvariant().Replace('\\', '/').Trim('/');

    private static List<string> Group(Dictionary<string, List<string>> groups, string key)
    {
        if (!groups.TryGetValue(key, out var group))
            groups[key] = group = [];
        return group;
    }
}
