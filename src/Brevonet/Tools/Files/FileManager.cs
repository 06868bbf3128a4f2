using System.Text;
using Diorama;
using Diorama.Storage;
using VyrSDK;

namespace Brevonet;

/// <summary>Relative paths start in the player's folder, and nothing outside it can be changed. Writing keeps the last version as a backup.</summary>
public sealed partial class FileManager
{
    public const string SAVE_PATH = "savePath.txt";

    private const double SecondsBetweenNotices = 3;

    private static readonly PerSession<FileManager> Manager = new(() => new FileManager());

    private Dictionary<string, byte[]>? _together;
    private double _nextNotice;

    private FileManager() { }

    public static FileManager Instance => Manager.Value;

    public bool IsSavingStopped { get; private set; } // after the player's data was deleted: what is still in memory must not be saved
    public int Failures { get; private set; } // failed writes in this session

    public event Action<IReadOnlyCollection<string>>? Failed; // with the full paths; none of the files were written

    public void StopSaving() => IsSavingStopped = true;

    public bool SaveFile(string path, string text, bool utf8 = true) => WriteBytes(path, Encoding.UTF8.GetBytes(text));

    public bool WriteBytes(string path, byte[] data)
    {
        if (IsSavingStopped)
            return false;
        if (_together is null)
            return Files.Write(path, data) || Fail();
        _together[Full(path)] = data;
        return true;
    }

    /// <summary>Writes all files of the action at its end, either all or none, even if the program is killed. Don't read them before that.</summary>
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

    public bool SaveFileByCode(string path, string text, Encoding encoding) =>
        MakeRoom(path) && WriteBytes(path, [.. encoding.Preamble, .. encoding.GetBytes(text)]);

    public bool SaveAllLines(string path, IEnumerable<string> lines) =>
        MakeRoom(path) && SaveFile(path, string.Concat(lines.Select(line => line + "\n")));

    /// <summary>Appends a line, which may be incomplete if the program is killed.</summary>
    public bool SaveLine(string path, string line) => MakeRoom(path) && Files.Change(path, full => File.AppendAllText(full, line + "\n"));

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
