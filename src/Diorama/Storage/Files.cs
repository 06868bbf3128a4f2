using System.Text;

namespace Diorama.Storage;

/// <summary>The player's files. Relative paths lie below <see cref="Folders.User"/>. Nothing here throws: what fails is logged.</summary>
public static class Files
{
    private static UserFolder Folder => Session.Current.Storage;

    public static bool Exists(string path) => SafeFile.Latest(Folder.Find(path)) != null;

    public static string? ReadText(string path) => ReadBytes(path) is { } data ? Encoding.UTF8.GetString(data) : null;

    public static byte[]? ReadBytes(string path)
    {
        byte[]? data = null;
        Try(path, () => data = SafeFile.Latest(Folder.Find(path)) is { } file ? File.ReadAllBytes(file) : null);
        return data;
    }

    /// <summary>Reads a file that may be damaged, which <paramref name="parse"/> tells by null or an exception. Such a file is set aside and its backup is tried.</summary>
    public static T? Read<T>(string path, Func<byte[], T?> parse) where T : class
    {
        T? result = null;
        Try(path, () =>
        {
            while (result == null && SafeFile.Latest(Folder.Find(path)) is { } file)
            {
                result = Parse(file, parse);
                if (result == null)
                    SafeFile.SetAside(file);
            }
        });
        return result;
    }

    public static bool Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static bool Write(string path, byte[] data) => Change(path, file => SafeFile.Write(file, data));

    /// <summary>A file to be written piece by piece, which <see cref="Take"/> puts in its place when it is whole.</summary>
    /// <param name="continues">Goes on behind what it holds already.</param>
    /// <exception cref="IOException">It can't be written.</exception>
    public static Stream Begin(string path, bool continues)
    {
        var full = Folder.Find(path);
        if (Session.Current.IsKilled || !Folder.IsWritable(full))
            throw new IOException($"'{path}' lies outside the player's folder.");
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        return new FileStream(full, continues ? FileMode.Append : FileMode.Create, FileAccess.Write, FileShare.Read);
    }

    /// <summary>Puts a finished file in the place of another, in one step and without a backup.</summary>
    public static bool Take(string finished, string path) => Change(path, full =>
    {
        var file = Folder.Find(finished);
        // Its name must not reach the disk before its content.
        using (var stream = new FileStream(file, FileMode.Open, FileAccess.Write))
            stream.Flush(flushToDisk: true);
        File.Move(file, full, overwrite: true);
    });

    public static bool Delete(string path) => Change(path, SafeFile.Delete);

    /// <summary>The files directly in a folder, as paths for the other methods.</summary>
    public static IReadOnlyList<string> List(string folder)
    {
        var full = Folder.Find(folder);
        IEnumerable<string> files = [];
        if (Directory.Exists(full))
            Try(folder, () => files = SafeFile.In(full));
        return [.. files.Select(file => Path.Combine(folder, Path.GetFileName(file)).Replace('\\', '/')).Order(StringComparer.Ordinal)];
    }

    public static bool DeleteFolder(string folder) => Change(folder, full =>
    {
        if (Directory.Exists(full))
            Directory.Delete(full, recursive: true);
    });

    /// <param name="change">Gets the full path of a file or folder.</param>
    /// <returns>False, with an error in the log, when it failed or the path lies outside the player's folder.</returns>
    public static bool Change(string path, Action<string> change)
    {
        if (Session.Current.IsKilled)
            return false;
        var full = Folder.Find(path);
        if (Folder.IsWritable(full))
            return Try(path, () => change(full));
        Log.Error($"'{path}' lies outside the player's folder and stays as it is.");
        return false;
    }

    private static T? Parse<T>(string file, Func<byte[], T?> parse) where T : class
    {
        var data = File.ReadAllBytes(file);
        try
        {
            if (parse(data) is { } result)
                return result;
            Log.Warn($"'{file}' is damaged and set aside.");
        }
        catch (Exception error)
        {
            Log.Warn($"'{file}' is damaged and set aside: {error.Message}");
        }
        return null;
    }

    private static bool Try(string path, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"'{path}': {error.Message}");
            return false;
        }
    }
}
