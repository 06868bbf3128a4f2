namespace Diorama.Content;

/// <summary>What the game shows and plays, by its path in the content folder. The ending may be left out where only one file fits.</summary>
public static class Assets
{
    private static AssetStore Store => Session.Current.Assets;

    /// <summary>The paths of all files.</summary>
    public static IReadOnlyCollection<string> All => Store.Index.All;

    /// <summary>
    /// Tells, in a later frame, that layouts need an atlas which the content lacks: its name, and an action that takes it, whenever it
    /// comes. Its sprites show from then on. Without listeners they are errors.
    /// </summary>
    public static event Action<string, Action<Atlas?>>? AtlasRequested { add => Store.Atlases.Requested += value; remove => Store.Atlases.Requested -= value; }

    /// <summary>Adds a folder of the machine, or one of the player's if its path isn't full. Its files hide those of the same path.</summary>
    /// <param name="below">Where in the content they are found.</param>
    /// <returns>Takes them out again. What has been loaded stays valid.</returns>
    public static IDisposable AddFolder(string folder, string below = "") => Store.Add(ContentIndex.Scan(Session.Current.Storage.Find(folder), below));

    /// <summary>Adds files by their paths in the content. Each is read when it is needed, also again and on any thread.</summary>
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

    /// <summary>For callers that cannot wait: reads on the spot what has not been loaded yet.</summary>
    public static T? Now<T>(string path) where T : class => Store.Get<T>(path);

    public static bool Exists(string path) => Store.Index.Exists(path);

    /// <summary>The paths of the files directly in a folder, in alphabetical order.</summary>
    public static IReadOnlyList<string> List(string folder) => Store.Index.In(folder);

    /// <summary>Frees the heavy data of what has not been drawn or played for a minute. It comes back by itself when it is needed.</summary>
    public static void Trim() => Store.Trim();
}
