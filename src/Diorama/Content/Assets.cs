namespace Diorama.Content;

/// <summary>What the game shows and plays, by its path in the content folder. The ending may be left out where only one file fits.</summary>
public static class Assets
{
    private static AssetStore Store => Session.Current.Assets;

    /// <summary>The paths of all files.</summary>
    public static IReadOnlyCollection<string> All => Store.Index.All;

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
