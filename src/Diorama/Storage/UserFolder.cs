using System.Text.RegularExpressions;

namespace Diorama.Storage;

/// <summary>The user folder, locked while the program runs, and the other folders of the session.</summary>
internal sealed partial class UserFolder : IDisposable
{
    private readonly bool _isThrowAway;
    private readonly FileStream? _lock;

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

    public string SaveList => Path.Combine(User, "saving.txt"); // files that are being replaced together, see FileSet
    public bool CanSave { get; } // false if the folder wasn't writable at the start

    public static string ContentOf(AppOptions options) =>
        Path.GetFullPath(string.IsNullOrEmpty(options.ContentFolder) ? "content" : options.ContentFolder, AppContext.BaseDirectory);

    public string Find(string path) => Path.GetFullPath(path, User);

    public bool IsWritable(string fullPath) => fullPath.StartsWith(User + Path.DirectorySeparatorChar, StringComparison.Ordinal);

    // Players send logs to others, so private data is removed: the path of the user folder, and folder names that are player ids.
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

    // Other users of the computer can't read a new folder.
    private static void Create(string folder)
    {
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(folder);
        else
            Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    // Runs before anything is read, since the last run may have ended during a save.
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
            Create(User);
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

    // Whether another program has locked the file. On a read-only disk it can still be read.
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
