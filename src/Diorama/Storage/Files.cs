using System.Text;

namespace Diorama.Storage;

/// <summary>The player's files. Relative paths start at <see cref="Folders.User"/>. Errors are logged, not thrown.</summary>
public static class Files
{
    private static UserFolder Folder => Session.Current.Storage;

    public static bool CanSave => Folder.CanSave; // false if the user folder wasn't writable at the start

    public static bool Exists(string path) => SafeFile.Latest(Folder.Find(path)) != null;

    public static string? ReadText(string path) => ReadBytes(path) is { } data ? Encoding.UTF8.GetString(data) : null;

    public static byte[]? ReadBytes(string path)
    {
        byte[]? data = null;
        Try(path, () => data = SafeFile.Latest(Folder.Find(path)) is { } file ? Patience.Read(file) : null);
        return data;
    }

    /// <summary>Reads the backup if <paramref name="parse"/> returns null or throws. Null may mean a locked, but intact file: don't overwrite it.</summary>
    public static T? Read<T>(string path, Func<byte[], T?> parse) where T : class
    {
        T? result = null;
        Try(path, () => result = ReadLatest(Folder.Find(path), parse));
        return result;
    }

    public static bool Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static bool Write(string path, byte[] data) => Change(path, file => Patience.Try(() => SafeFile.Write(file, data)));

    // Even after a crash, either all of them are new or none.
    public static bool Write(IReadOnlyDictionary<string, byte[]> files)
    {
        if (Session.Current.IsKilled)
            return false;
        var all = files.Select(static file => (Path: Folder.Find(file.Key), Data: file.Value)).ToList();
        if (all.Find(static file => !Folder.IsWritable(file.Path)) is { Path: { } foreign })
        {
            Log.Error(Folder.Mask($"'{foreign}' lies outside the player's folder and stays as it is."));
            return false;
        }
        return Try(string.Join("', '", files.Keys), () => Patience.Try(() => FileSet.Write(Folder.SaveList, all)));
    }

    /// <summary>Opens a file to write it in pieces and check it, until <see cref="Take"/> moves it to its final path. Throws on errors, unlike the others.</summary>
    public static Stream Begin(string path)
    {
        var full = Folder.Find(path);
        if (Session.Current.IsKilled || !Folder.IsWritable(full))
            throw new IOException($"'{path}' lies outside the player's folder.");
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        // Without a buffer a full disk is noticed when writing, and not only when closing the file.
        return new FileStream(full, FileMode.Create, FileAccess.ReadWrite, FileShare.Read, bufferSize: 0);
    }

    /// <summary>Replaces a file by a finished one, in one step and without a backup.</summary>
    public static bool Take(string finished, string path) => Change(path, full => Patience.Try(() =>
    {
        var file = Folder.Find(finished);
        // The content must be on disk before the file gets its new name.
        using (var stream = new FileStream(file, FileMode.Open, FileAccess.Write))
            stream.Flush(flushToDisk: true);
        File.Move(file, full, overwrite: true);
    }));

    // The backup becomes a copy of the file, so that an older version can't return.
    public static bool RenewBackup(string path) => Change(path, SafeFile.RenewBackup);

    public static bool Delete(string path) => Change(path, SafeFile.Delete);

    public static IReadOnlyList<string> List(string folder) // only the files directly in it, as paths for the other methods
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

    // The action receives the full path.
    public static bool Change(string path, Action<string> change)
    {
        if (Session.Current.IsKilled)
            return false;
        var full = Folder.Find(path);
        if (Folder.IsWritable(full))
            return Try(path, () => change(full));
        Log.Error(Folder.Mask($"'{path}' lies outside the player's folder and stays as it is."));
        return false;
    }

    private static T? ReadLatest<T>(string file, Func<byte[], T?> parse) where T : class
    {
        var backup = SafeFile.BackupOf(file);
        if (File.Exists(file))
        {
            try
            {
                if (Parse(file, parse) is { } latest)
                    return latest;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException && backup != null)
            {
                Log.Warn(Folder.Mask($"'{file}' can't be read: {error.Message}"));
                if (Parse(backup, parse) is not { } older)
                    throw;
                SafeFile.SetAside(file);
                return older;
            }
            SafeFile.SetAside(file);
        }
        if (backup == null)
            return null;
        if (Parse(backup, parse) is { } previous)
            return previous;
        SafeFile.SetAside(backup);
        return null;
    }

    private static T? Parse<T>(string file, Func<byte[], T?> parse) where T : class
    {
        var data = Patience.Read(file);
        try
        {
            if (parse(data) is { } result)
                return result;
            Log.Warn(Folder.Mask($"'{file}' is damaged and set aside."));
        }
        catch (Exception error)
        {
            Log.Warn(Folder.Mask($"'{file}' is damaged and set aside: {error.Message}"));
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
            Log.Error(Folder.Mask($"'{path}': {error.Message}"));
            return false;
        }
    }
}
