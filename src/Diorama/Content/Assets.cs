namespace Diorama.Content;

/// <summary>Loads assets by their path in the content folder. The file extension may be omitted if only one file matches.</summary>
public static class Assets
{
    private static AssetStore Store => Session.Current.Assets;

    public static IReadOnlyCollection<string> All => Store.Index.All;

    /// <summary>A layout needs an atlas that the content lacks. It may be handed over at any time. Without listeners, this is an error.</summary>
    public static event Action<string, Action<Atlas?>>? AtlasRequested { add => Store.Atlases.Requested += value; remove => Store.Atlases.Requested -= value; }

    /// <summary>Shows files in a content folder, where they hide others, until the result is disposed of. Relative paths start at the user's data folder.</summary>
    public static IDisposable AddFolder(string folder, string below = "") => Store.Add(ContentIndex.Scan(Session.Current.Storage.Find(folder), below));

    /// <summary>Each file is read when it is needed, possibly several times and on any thread.</summary>
    public static IDisposable AddFiles(IReadOnlyDictionary<string, Func<byte[]>> files) =>
        Store.Add(files.ToDictionary(static file => ContentIndex.Normal(file.Key), static file => new ContentFile(null, file.Value)));

    public static Task<T?> Load<T>(string path) where T : class
    {
        var answer = new TaskCompletionSource<T?>();
        Store.Ask<T>(path, answer.SetResult);
        return answer.Task;
    }

    public static void Load<T>(string path, Action<T?> done) where T : class => Store.Ask<T>(path, asset => Guard.Run(() => done(asset), path));

    // Blocks the frame until the asset is loaded.
    public static T? Now<T>(string path) where T : class => Store.Get<T>(path);

    public static bool Exists(string path) => Store.Index.Exists(path);

    public static IReadOnlyList<string> List(string folder) => Store.Index.In(folder); // only the files directly in it, sorted

    /// <summary>Frees the data of textures and sounds not used for a minute. It is reloaded when needed.</summary>
    public static void Trim() => Store.Trim();
}
