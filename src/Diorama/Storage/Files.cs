using System.Text;

namespace Diorama.Storage;

/// <summary>The player's files. Relative paths lie below <see cref="Folders.User"/>. Nothing here throws: what fails is logged.</summary>
public static class Files
{
    private static UserFolder Folder => Session.Current.Storage;

    /// <summary>False when the player's folder could not be written to at the start.</summary>
    public static bool CanSave => Folder.CanSave;

    public static bool Exists(string path) => SafeFile.Latest(Folder.Find(path)) != null;

    public static string? ReadText(string path) => ReadBytes(path) is { } data ? Encoding.UTF8.GetString(data) : null;

    public static byte[]? ReadBytes(string path)
    {
        byte[]? data = null;
        Try(path, () => data = SafeFile.Latest(Folder.Find(path)) is { } file ? Patience.Read(file) : null);
        return data;
    }

    /// <summary>
    /// Reads a file that may be damaged, which <paramref name="parse"/> tells by null or an exception. Such a file is set aside, and its backup read instead.
    /// The same happens to a file that can't be read at all, if its backup can.
    /// </summary>
    /// <returns>Null also for a file that is still there, but can't be read: it may be sound, so don't write over it.</returns>
    public static T? Read<T>(string path, Func<byte[], T?> parse) where T : class
    {
        T? result = null;
        Try(path, () => result = ReadLatest(Folder.Find(path), parse));
        return result;
    }

    public static bool Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static bool Write(string path, byte[] data) => Change(path, file => SafeFile.Write(file, data));

    /// <summary>Writes several files of which, whatever happens, either all are new afterwards or none.</summary>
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
        return Try(string.Join("', '", files.Keys), () => FileSet.Write(Folder.SaveList, all));
    }

    /// <summary>A file to be written piece by piece, which <see cref="Take"/> puts in its place when it is whole.</summary>
    /// <exception cref="IOException">It can't be written.</exception>
    public static Stream Begin(string path)
    {
        var full = Folder.Find(path);
        if (Session.Current.IsKilled || !Folder.IsWritable(full))
            throw new IOException($"'{path}' lies outside the player's folder.");
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        return new FileStream(full, FileMode.Create, FileAccess.Write, FileShare.Read);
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

    /// <summary>For a file whose older version must not come back.</summary>
    public static bool RenewBackup(string path) => Change(path, SafeFile.RenewBackup);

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
