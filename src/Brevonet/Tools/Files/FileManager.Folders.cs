using Diorama.Storage;

namespace Brevonet;

public sealed partial class FileManager
{
    public bool IsDirectoryExists(string folder) => Directory.Exists(Full(folder));

    public long GetFileSize(string path) =>
        new FileInfo(Full(path)) is { Exists: true } file ? file.Length : ReadFileBytes(path)?.LongLength ?? 0;

    public void CheckDirection(string folder) => Files.Change(folder, full => Directory.CreateDirectory(full));

    /// <summary>Creates the folder of a file if it is missing.</summary>
    public bool CheckFileSavePath(string path, bool removeBlockingFile) => Files.Change(path, full =>
    {
        var folder = Path.GetDirectoryName(full)!;
        if (removeBlockingFile && File.Exists(folder))
            File.Delete(folder);
        Directory.CreateDirectory(folder);
    });

    public void CopyFile(string source, string target)
    {
        if (ReadFileBytes(source) is { } data && MakeRoom(target))
            WriteBytes(target, data);
    }

    public void MoveFile(string source, string target)
    {
        if (Full(source) != Full(target) && ReadFileBytes(source) is { } data && WriteBytes(target, data))
            DelFile(source);
    }

    public void MoveFolder(string source, string target)
    {
        if (!IsDirectoryExists(source))
            return;
        Files.Change(source, from => Files.Change(target, to =>
        {
            // An empty target may exist already. Deleting one with content fails.
            Directory.CreateDirectory(to);
            Directory.Delete(to);
            Directory.Move(from, to);
        }));
    }

    public void DelFolder(string folder) => Files.DeleteFolder(folder);

    /// <summary>Deletes the folder, including read-only files.</summary>
    public void DelDir(string folder)
    {
        if (!IsDirectoryExists(folder))
            return;
        Files.Change(folder, full =>
        {
            foreach (var file in Directory.GetFiles(full, "*", SearchOption.AllDirectories))
                File.SetAttributes(file, FileAttributes.Normal);
            Directory.Delete(full, recursive: true);
        });
    }

    /// <summary>Deletes the folder's contents, but not the folder itself.</summary>
    public void DeletDir(string folder)
    {
        if (!IsDirectoryExists(folder))
            return;
        Files.Change(folder, full =>
        {
            try
            {
                foreach (var inner in Directory.GetDirectories(full))
                    Directory.Delete(inner, recursive: true);
                foreach (var file in Directory.GetFiles(full))
                    File.Delete(file);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                CLog.Error($"删除文件夹发生异常={error.Message}");
            }
        });
    }

    /// <summary>Removes all empty subfolders. True if the folder itself was empty as well and is gone.</summary>
    public bool RemoveEmptyDirectory(string folder)
    {
        if (string.IsNullOrEmpty(folder))
            throw new BrevonetException("Directory name is invalid.");

        if (!IsDirectoryExists(folder))
            return false;

        var isEmpty = false;
        return Files.Change(folder, full => isEmpty = RemoveIfEmpty(full)) && isEmpty;
    }

    public List<string> GetSubFiles(string folder, string extension) => [.. FilesIn(folder).Where(path => Extension(path) == extension)];

    public List<string> GetSubFilesExcept(string folder, string extension) => [.. FilesIn(folder).Where(path => Extension(path) != extension)];

    public List<string>? GetSubFolders(string folder) => IsDirectoryExists(folder) ? [.. FoldersIn(folder)] : null;

    public List<string>? GetAllFiles(string folder, string extension) =>
        FilesBelow(folder, other => extension.Length == 0 || other.Equals(extension, StringComparison.OrdinalIgnoreCase));

    public List<string>? GetAllFilesExcept(string folder, string extension) => FilesBelow(folder, other => other != extension);

    public List<string> GetAllFilesIncludeList(string folder, List<string> extensions) => FilesBelow(folder, extensions, areWanted: true);

    public List<string> GetAllFilesExceptList(string folder, List<string> extensions) => FilesBelow(folder, extensions, areWanted: false);

    internal void SetFolderAside(string folder)
    {
        if (!IsDirectoryExists(folder))
            return;

        var number = 1;
        while (IsDirectoryExists($"{folder}.aside-{number}"))
            number++;
        Files.Change(folder, full => Directory.Move(full, $"{full}.aside-{number}"));
    }

    private static string Extension(string path) => FilePathHelper.GetExName(path) ?? "";

    private static IEnumerable<string> FilesIn(string folder) => Files.List(Full(folder));

    private static IEnumerable<string> FoldersIn(string folder) =>
        Directory.GetDirectories(Full(folder)).Select(StringTools.ChangePathFormat).Order(StringComparer.Ordinal);

    private static IEnumerable<string> FilesBelow(string folder) => [.. FilesIn(folder), .. FoldersIn(folder).SelectMany(FilesBelow)];

    private static bool RemoveIfEmpty(string folder)
    {
        var isEmpty = Directory.GetDirectories(folder).Aggregate(true, (all, inner) => RemoveIfEmpty(inner) && all);
        if (!isEmpty || Directory.GetFiles(folder).Length > 0)
            return false;
        Directory.Delete(folder);
        return true;
    }

    private List<string>? FilesBelow(string folder, Func<string, bool> isWanted) =>
        IsDirectoryExists(folder) ? [.. FilesBelow(folder).Where(path => isWanted(Extension(path)))] : null;

    private List<string> FilesBelow(string folder, List<string> extensions, bool areWanted)
    {
        for (var i = 0; i < extensions.Count; i++)
            extensions[i] = extensions[i].ToLowerInvariant(); // changes the caller's list, too
        return FilesBelow(folder, extension => extensions.Contains(extension.ToLowerInvariant()) == areWanted)
            ?? throw new DirectoryNotFoundException($"'{folder}' is missing.");
    }
}
