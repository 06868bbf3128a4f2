using System.Text.RegularExpressions;

namespace Brevonet;

/// <summary>Extracts parts of a path; null if there is no match.</summary>
public static partial class FilePathHelper
{
    /// <summary>"txt" for a/b/name.txt.</summary>
    public static string? GetExName(string path) => First(ExName(), path);

    /// <summary>"name.txt" for a/b/name.txt. The path must contain a separator.</summary>
    public static string? GetFileName(string path) => First(FileName(), path);

    /// <summary>Everything before the first dot.</summary>
    public static string RemoveExName(string path) => First(BeforeDot(), path) ?? path;

    /// <summary>The last part of a path with backslashes, if it has no dot.</summary>
    public static string? GetPackName(string path) => First(PackName(), path);

    /// <summary>The file name up to its first dot, for paths with backslashes.</summary>
    public static string? GetTableName(string path) => First(TableName(), path);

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
