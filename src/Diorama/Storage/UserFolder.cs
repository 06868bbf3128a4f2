using System.Text.RegularExpressions;

namespace Diorama.Storage;

/// <summary>The player's folder, locked while the program runs, and the other places of the session.</summary>
internal sealed partial class UserFolder : IDisposable
{
    private readonly bool _isThrowAway;
    private readonly FileStream? _lock;

    /// <exception cref="AlreadyRunningException"></exception>
    public UserFolder(AppOptions options)
    {
        _isThrowAway = options.DataFolder == null && options.Host == HostKind.Headless;
        User = Path.GetFullPath(options.DataFolder ?? (_isThrowAway ? NewFolder(options.Name) : ApplicationData(options.Name)));
        Temp = Path.Combine(User, "temp");
        Content = ContentOf(options);
        _lock = Lock(options.Name);
        CanSave = _lock != null && FinishSave();
    }

    public string User { get; }
    public string Temp { get; }
    public string Content { get; }

    /// <summary>Names the files that are being replaced together, see <see cref="FileSet"/>.</summary>
    public string SaveList => Path.Combine(User, "saving.txt");

    /// <summary>False when the disk refused to be written to at the start.</summary>
    public bool CanSave { get; }

    public static string ContentOf(AppOptions options) =>
        Path.GetFullPath(string.IsNullOrEmpty(options.ContentFolder) ? "content" : options.ContentFolder, AppContext.BaseDirectory);

    /// <summary>The full path of a file, which is relative to <see cref="User"/> unless it is full already.</summary>
    public string Find(string path) => Path.GetFullPath(path, User);

    public bool IsWritable(string fullPath) => fullPath.StartsWith(User + Path.DirectorySeparatorChar, StringComparison.Ordinal);

    /// <summary>For the log, which players send to others: paths begin in the player's folder, and folders that are named by a number, his id, lose it.</summary>
    public string Mask(string text) => Numbers().Replace(text.Replace(User + Path.DirectorySeparatorChar, "", StringComparison.Ordinal), "***");

    public void Dispose()
    {
        _lock?.Dispose();
        if (_isThrowAway && Directory.Exists(User))
            Directory.Delete(User, recursive: true);
    }

    [GeneratedRegex(@"(?<=[/\\])\d+(?=[/\\])")]
    private static partial Regex Numbers();

    private static string NewFolder(string name) => Directory.CreateTempSubdirectory(name + "-").FullName;

    private static string ApplicationData(string name) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify), name);

    /// <summary>Before anything is read: the last run may have ended in the middle of a save.</summary>
    private bool FinishSave()
    {
        try
        {
            Patience.Try(() => FileSet.Finish(SaveList));
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The last save can't be completed: {Mask(error.Message)}");
            return false;
        }
    }

    private FileStream? Lock(string name)
    {
        var file = Path.Combine(User, "running.lock");
        try
        {
            Directory.CreateDirectory(User);
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException) when (IsHeld(file))
        {
            throw new AlreadyRunningException(name, User);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Nothing can be saved in '{User}': {error.Message}");
            return null;
        }
    }

    /// <summary>By another program, which keeps it from being read, too; on a read-only disk it can be.</summary>
    private static bool IsHeld(string file)
    {
        try
        {
            new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.Read).Dispose();
            return false;
        }
        catch (IOException)
        {
            return File.Exists(file);
        }
    }
}
