using System.Text;
using Diorama;
using Diorama.Storage;
using VyrSDK;

namespace Brevonet;

/// <summary>
/// Files and folders, with "/" as separator. Relative paths start in the player's folder; nothing outside it can be changed.
/// Missing files are not errors. Writing replaces a file in one step and keeps the previous version as a backup. Write errors are logged
/// and occasionally shown to the player.
/// </summary>
public sealed partial class FileManager
{
    public const string SAVE_PATH = "savePath.txt";

    private const double SecondsBetweenNotices = 3;

    private static readonly PerSession<FileManager> Manager = new(() => new FileManager());

    private Dictionary<string, byte[]>? _together;
    private double _nextNotice;

    private FileManager() { }

    public static FileManager Instance => Manager.Value;

    /// <summary>True after the player's data was deleted, until the program ends. Prevents data that is still in memory from being saved again.</summary>
    public bool IsSavingStopped { get; private set; }

    /// <summary>Number of failed writes in this session.</summary>
    public int Failures { get; private set; }

    /// <summary>Called with the full paths when a <see cref="WriteTogether"/> has failed and none of its files were written.</summary>
    public event Action<IReadOnlyCollection<string>>? Failed;

    public void StopSaving() => IsSavingStopped = true;

    /// <param name="utf8">Not used: text is always written as UTF-8 without a byte order mark.</param>
    /// <returns>False if writing has failed; the file is unchanged then.</returns>
    public bool SaveFile(string path, string text, bool utf8 = true) => WriteBytes(path, Encoding.UTF8.GetBytes(text));

    /// <inheritdoc cref="SaveFile"/>
    public bool WriteBytes(string path, byte[] data)
    {
        if (IsSavingStopped)
            return false;
        if (_together is null)
            return Files.Write(path, data) || Fail();
        _together[Full(path)] = data;
        return true;
    }

    /// <summary>
    /// Writes all files of the action together at its end, either all or none, even if the program is killed. Don't read them back before that.
    /// Nested calls become part of the outer one.
    /// </summary>
    /// <returns>False if writing has failed; all files are unchanged then.</returns>
    public bool WriteTogether(Action write)
    {
        if (_together is not null)
        {
            write();
            return true;
        }

        var files = _together = [];
        Guard.Run(write);
        _together = null;
        if (files.Count == 0 || Files.Write(files))
            return true;
        Guard.Raise(Failed, files.Keys);
        return Fail();
    }

    /// <summary>Writes the encoding's byte order mark, if it has one. Deletes a file that has the folder's name.</summary>
    public bool SaveFileByCode(string path, string text, Encoding encoding) =>
        MakeRoom(path) && WriteBytes(path, [.. encoding.Preamble, .. encoding.GetBytes(text)]);

    /// <inheritdoc cref="SaveFileByCode"/>
    public bool SaveAllLines(string path, IEnumerable<string> lines) =>
        MakeRoom(path) && SaveFile(path, string.Concat(lines.Select(line => line + "\n")));

    /// <summary>Appends a line, for logs. The line may be incomplete if the program is killed.</summary>
    public bool SaveLine(string path, string line) => MakeRoom(path) && Files.Change(path, full => File.AppendAllText(full, line + "\n"));

    /// <summary>Empty if the file doesn't exist.</summary>
    public string ReadFileText(string path, bool utf8 = true) => ReadFileBytes(path) is { } data ? Decode(data) : "";

    public byte[]? ReadFileBytes(string path) => Files.ReadBytes(path);

    public List<string>? ReadAllLines(string path) => ReadFileBytes(path) is { } data ? [.. Lines(Decode(data))] : null;

    public bool IsFileExists(string path) => Files.Exists(path);

    public bool DelFile(string path) => Files.Delete(path);

    public bool DeleteFile(string path) => Files.Delete(path);

    public string ReadWebGLFile(string key)
    {
        var text = VyrSDKManager.Instance.OtherPlatformSdk is { } other ? other.WebGlGetStringSync(key, "") : Prefs.Get(key, "");
        CLog.Log($"调用小游戏读取数据：key[{key}] value[{text.Length}]");
        return text;
    }

    public void SaveWebGLFile(string key, string text)
    {
        CLog.Log($"调用小游戏存储数据：key[{key}] value[{text.Length}]");
        if (IsSavingStopped)
            return;
        if (VyrSDKManager.Instance.OtherPlatformSdk is { } other)
            other.WebGlSetStringSync(key, text);
        else
            Prefs.Set(key, text);
    }

    internal static string Decode(byte[] data)
    {
        using var reader = new StreamReader(new MemoryStream(data), Encoding.UTF8);
        return reader.ReadToEnd();
    }

    private static string Full(string path) => Path.GetFullPath(path, Folders.User);

    private static IEnumerable<string> Lines(string text)
    {
        using var reader = new StringReader(text);
        while (reader.ReadLine() is { } line)
            yield return line;
    }

    private bool MakeRoom(string path) => !IsSavingStopped && CheckFileSavePath(path, removeBlockingFile: true);

    private bool Fail()
    {
        Failures++;
        if (Clock.AlwaysNow >= _nextNotice)
        {
            _nextNotice = Clock.AlwaysNow + SecondsBetweenNotices;
            SDKToolManager.Instance.ShowToast(BrevonetLang.Get(GFLangKey.SaveDataError));
        }
        return false;
    }
}
