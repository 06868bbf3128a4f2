using System.Text;
using Diorama;
using Diorama.Storage;

namespace Brevonet;

/// <summary>
/// Files and folders, with "/" between the parts of a path. A missing file is no error. Writing replaces the file in one step and keeps the previous
/// one as a backup; what can't be written is logged, and shown to the player once in a while.
/// </summary>
public sealed partial class FileManager
{
    private const double SecondsBetweenNotices = 3;

    private static readonly PerSession<FileManager> Manager = new(() => new FileManager());

    private double _nextNotice;

    private FileManager() { }

    public static FileManager Instance => Manager.Value;

    /// <param name="utf8">Every text is written as UTF-8 without a mark.</param>
    /// <returns>False: the file is as it was before.</returns>
    public bool SaveFile(string path, string text, bool utf8 = true) => WriteBytes(path, Encoding.UTF8.GetBytes(text));

    /// <inheritdoc cref="SaveFile"/>
    public bool WriteBytes(string path, byte[] data)
    {
        if (Files.Write(path, data))
            return true;
        ShowSaveError();
        return false;
    }

    /// <summary>Begins with the encoding's mark, if it has one. A file that bears the folder's name gives way.</summary>
    public bool SaveFileByCode(string path, string text, Encoding encoding) =>
        TryMakeFolder(path) && WriteBytes(path, [.. encoding.Preamble, .. encoding.GetBytes(text)]);

    /// <inheritdoc cref="SaveFileByCode"/>
    public bool SaveAllLines(string path, IEnumerable<string> lines) =>
        TryMakeFolder(path) && SaveFile(path, string.Concat(lines.Select(line => line + "\n")));

    /// <summary>Appends a line, for logs: a kill may cut it off.</summary>
    public bool SaveLine(string path, string line) => TryMakeFolder(path) && Try(path, () => File.AppendAllText(path, line + "\n"));

    /// <summary>Empty when the file is missing.</summary>
    public string ReadFileText(string path, bool utf8 = true) => ReadFileBytes(path) is { } data ? Decode(data) : "";

    public byte[]? ReadFileBytes(string path) => Files.ReadBytes(path);

    public List<string>? ReadAllLines(string path) => ReadFileBytes(path) is { } data ? [.. Lines(Decode(data))] : null;

    public bool IsFileExists(string path) => Files.Exists(path);

    public bool DelFile(string path) => Files.Delete(path);

    public bool DeleteFile(string path) => Files.Delete(path);

    internal static string Decode(byte[] data)
    {
        using var reader = new StreamReader(new MemoryStream(data), Encoding.UTF8);
        return reader.ReadToEnd();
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
            CLog.Error($"'{path}': {error.Message}");
            return false;
        }
    }

    private static IEnumerable<string> Lines(string text)
    {
        using var reader = new StringReader(text);
        while (reader.ReadLine() is { } line)
            yield return line;
    }

    private bool TryMakeFolder(string path) => Try(path, () => CheckFileSavePath(path, removeBlockingFile: true));

    private void ShowSaveError()
    {
        if (Clock.Now < _nextNotice)
            return;
        _nextNotice = Clock.Now + SecondsBetweenNotices;
        HostServices.Current.ShowSaveError();
    }
}
