using System.Text;
using Diorama;
using Diorama.Storage;
using VyrSDK;

namespace Brevonet;

/// <summary>
/// Files and folders, with "/" between the parts of a path. Relative paths lie in the player's folder, and only there is anything changed.
/// A missing file is no error. Writing replaces the file in one step and keeps the previous one as a backup; what can't be written is logged,
/// and shown to the player once in a while.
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

    /// <summary>Set for the rest of the run when the player's data have been wiped: nothing that is still in memory may bring them back.</summary>
    public bool IsSavingStopped { get; private set; }

    /// <summary>How many files couldn't be written in this run.</summary>
    public int Failures { get; private set; }

    /// <summary>A <see cref="WriteTogether"/> has failed: what was written in it is not on the disk.</summary>
    public event Action? Failed;

    public void StopSaving() => IsSavingStopped = true;

    /// <param name="utf8">Every text is written as UTF-8 without a mark.</param>
    /// <returns>False: the file is as it was before.</returns>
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
    /// What is written meanwhile reaches the disk at the end, all or nothing, also if the program is killed. Don't read it back before.
    /// Inside another call it becomes a part of that.
    /// </summary>
    /// <returns>False: all files are as they were before.</returns>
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
        Guard.Raise(Failed);
        return Fail();
    }

    /// <summary>Begins with the encoding's mark, if it has one. A file that bears the folder's name gives way.</summary>
    public bool SaveFileByCode(string path, string text, Encoding encoding) =>
        MakeRoom(path) && WriteBytes(path, [.. encoding.Preamble, .. encoding.GetBytes(text)]);

    /// <inheritdoc cref="SaveFileByCode"/>
    public bool SaveAllLines(string path, IEnumerable<string> lines) =>
        MakeRoom(path) && SaveFile(path, string.Concat(lines.Select(line => line + "\n")));

    /// <summary>Appends a line, for logs: a kill may cut it off.</summary>
    public bool SaveLine(string path, string line) => MakeRoom(path) && Files.Change(path, full => File.AppendAllText(full, line + "\n"));

    /// <summary>Empty when the file is missing.</summary>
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
