using Diorama;
using Diorama.Storage;

namespace Brevonet;

/// <summary>Folders, copies and lists.</summary>
public sealed partial class FileManager
{
    public bool IsDirectoryExists(string folder) => Directory.Exists(folder);

    public long GetFileSize(string path) => File.Exists(path) ? new FileInfo(path).Length : 0;

    public void CheckDirection(string folder) => Directory.CreateDirectory(folder);

    /// <summary>Makes sure that the folder of a file exists.</summary>
    /// <param name="removeBlockingFile">A file that bears the folder's name gives way.</param>
    public void CheckFileSavePath(string path, bool removeBlockingFile)
    {
        var end = path.LastIndexOf('/');
        if (end < 0)
            end = path.LastIndexOf('\\');
        if (end <= 0)
            return;

        var folder = path[..end];
        if (removeBlockingFile && File.Exists(folder))
            File.Delete(folder);
        Directory.CreateDirectory(folder);
    }

    public void CopyFile(string source, string target)
    {
        if (ReadFileBytes(source) is { } data && TryMakeFolder(target))
            WriteBytes(target, data);
    }

    public void MoveFile(string source, string target)
    {
        if (ReadFileBytes(source) is { } data && WriteBytes(target, data))
            DelFile(source);
    }

    /// <summary>The target may exist, but has to be empty.</summary>
    public void MoveFolder(string source, string target)
    {
        if (!Directory.Exists(source))
            return;
        Directory.CreateDirectory(target);
        Directory.Delete(target);
        Directory.Move(source, target);
    }

    public void DelFolder(string folder) => Files.DeleteFolder(folder);

    public void DelDir(string folder) => Files.DeleteFolder(folder);

    /// <summary>Deletes what is in the folder and keeps the folder.</summary>
    public void DeletDir(string folder)
    {
        if (Directory.Exists(folder) && Files.DeleteFolder(folder))
            Directory.CreateDirectory(folder);
    }

    /// <summary>Removes empty folders from the leaves up.</summary>
    /// <returns>Whether nothing was left of the folder.</returns>
    public bool RemoveEmptyDirectory(string folder)
    {
        if (string.IsNullOrEmpty(folder))
            throw new BrevonetException("Directory name is invalid.");

        try
        {
            if (!Directory.Exists(folder))
                return false;
            var isEmpty = Directory.GetDirectories(folder).Aggregate(true, (all, inner) => RemoveEmptyDirectory(inner) && all);
            if (!isEmpty || Directory.GetFiles(folder).Length > 0)
                return false;
            Directory.Delete(folder);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Files directly in the folder; the case of the extension counts.</summary>
    public List<string> GetSubFiles(string folder, string extension) => FilesIn(folder, SearchOption.TopDirectoryOnly, other => other == extension) ?? [];

    public List<string> GetSubFilesExcept(string folder, string extension) => FilesIn(folder, SearchOption.TopDirectoryOnly, other => other != extension) ?? [];

    public List<string>? GetSubFolders(string folder) => Directory.Exists(folder) ? [.. Directory.GetDirectories(folder).Select(StringTools.ChangePathFormat)] : null;

    /// <summary>Files of the whole tree; an empty extension takes all.</summary>
    public List<string>? GetAllFiles(string folder, string extension) =>
        FilesIn(folder, SearchOption.AllDirectories, other => extension.Length == 0 || other.Equals(extension, StringComparison.OrdinalIgnoreCase));

    public List<string>? GetAllFilesExcept(string folder, string extension) => FilesIn(folder, SearchOption.AllDirectories, other => other != extension);

    public List<string>? GetAllFilesIncludeList(string folder, IReadOnlyCollection<string> extensions) =>
        FilesIn(folder, SearchOption.AllDirectories, other => extensions.Contains(other, StringComparer.OrdinalIgnoreCase));

    public List<string>? GetAllFilesExceptList(string folder, IReadOnlyCollection<string> extensions) =>
        FilesIn(folder, SearchOption.AllDirectories, other => !extensions.Contains(other, StringComparer.OrdinalIgnoreCase));

    /// <summary>Gives a folder another name, so that nothing in it is lost and the next one begins empty.</summary>
    internal void SetFolderAside(string folder)
    {
        if (!Directory.Exists(folder))
            return;

        var number = 1;
        while (Directory.Exists($"{folder}.aside-{number}"))
            number++;
        Guard.Run(() => Directory.Move(folder, $"{folder}.aside-{number}"), "删除文件夹发生异常");
    }

    private static List<string>? FilesIn(string folder, SearchOption depth, Func<string, bool> isWanted)
    {
        if (!Directory.Exists(folder))
            return null;

        return [.. Directory.GetFiles(folder, "*", depth).Select(StringTools.ChangePathFormat).Where(path => isWanted(FilePathHelper.GetExName(path) ?? ""))];
    }
}
