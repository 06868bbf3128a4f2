using System.Text.RegularExpressions;

namespace Brevonet;

public static partial class FilePathHelper
{
    public static string? GetExName(string path) => First(ExName(), path); // "txt" for a/b/name.txt

    public static string? GetFileName(string path) => First(FileName(), path); // "name.txt" for a/b/name.txt

    public static string RemoveExName(string path) => First(BeforeDot(), path) ?? path; // up to the first dot

    public static string? GetPackName(string path) => First(PackName(), path); // the last part of a path with backslashes, if it has no dot

    public static string? GetTableName(string path) => First(TableName(), path); // the file's name up to its first dot, in a path with backslashes

    private static string? First(Regex pattern, string path) => pattern.Match(path ?? "") is { Success: true } match ? match.Value : null;

    [GeneratedRegex(@"(?<=\\[^\\]+.)[^\\.]+$|(?<=/[^/]+.)[^/.]+$")]
    private static partial Regex ExName();

    [GeneratedRegex(@"(?<=\\)[^\\]+$|(?<=/)[^/]+$")]
    private static partial Regex FileName();

    [GeneratedRegex(@"[^\.]+(?=\.)")]
    private static partial Regex BeforeDot();

    [GeneratedRegex(@"(?<=\\)[^\\\.]+$")]
    private static partial Regex PackName();

    [GeneratedRegex(@"(?<=\\)[^\\\.]+(?=\.)")]
    private static partial Regex TableName();
}
