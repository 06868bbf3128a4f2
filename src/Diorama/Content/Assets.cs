namespace Diorama.Content;

/// <summary>Loads assets by their path in the content folder. The file extension may be omitted if only one file matches.</summary>
public static class Assets
{
    private static AssetStore Store => Session.Current.Assets;

    public static IReadOnlyCollection<string> All => Store.Index.All;

    /// <summary>
    /// Raised in a later frame when a layout needs an atlas that the content lacks: its name, and a callback that takes the atlas, at any
    /// later time. Its sprites appear then. Without listeners, missing sprites are logged as errors.
    /// </summary>
    public static event Action<string, Action<Atlas?>>? AtlasRequested { add => Store.Atlases.Requested += value; remove => Store.Atlases.Requested -= value; }

    /// <summary>Adds a folder. Relative paths are below the user's data folder. Its files hide existing ones with the same path.</summary>
    /// <param name="below">The content folder in which the files appear.</param>
    /// <returns>Removes the folder again. Assets that are already loaded stay valid.</returns>
    public static IDisposable AddFolder(string folder, string below = "") => Store.Add(ContentIndex.Scan(Session.Current.Storage.Find(folder), below));

    /// <summary>Adds files by their content paths. Each is read when it is needed, possibly several times and on any thread.</summary>
    /// <inheritdoc cref="AddFolder" path="/returns"/>
    public static IDisposable AddFiles(IReadOnlyDictionary<string, Func<byte[]>> files) =>
        Store.Add(files.ToDictionary(static file => ContentIndex.Normal(file.Key), static file => new ContentFile(null, file.Value)));

    public static Task<T?> Load<T>(string path) where T : class
    {
        var answer = new TaskCompletionSource<T?>();
        Store.Ask<T>(path, answer.SetResult);
        return answer.Task;
    }

    public static void Load<T>(string path, Action<T?> done) where T : class => Store.Ask<T>(path, asset => Guard.Run(() => done(asset), path));

    /// <summary>For callers that can't await: blocks until the asset is loaded.</summary>
    public static T? Now<T>(string path) where T : class => Store.Get<T>(path);

    public static bool Exists(string path) => Store.Index.Exists(path);

    /// <summary>The paths of the files directly in a folder, sorted.</summary>
    public static IReadOnlyList<string> List(string folder) => Store.Index.In(folder);

    /// <summary>Frees the data of textures and sounds not used for a minute. It is reloaded when needed.</summary>
    public static void Trim() => Store.Trim();
}
