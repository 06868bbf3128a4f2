using System.Text.RegularExpressions;

namespace Workshop.Checks;

internal static partial class UnusedChecks
{
    private static readonly string[] Notes = [".md", ".txt"];

    // "prop_" in the code counts for prop_1, prop_2 …, and "day{id}_fd" for day1_fd.
    public static IEnumerable<Finding> Find(Sources sources) =>
        from inTables in new[] { PictureChecks.InTables(sources).Select(use => $"uiatlas/{use.Path}").ToHashSet() }
        from folder in sources.Content.GroupBy(path => Path.GetDirectoryName(path)!)
        let words = IsOfPictures(folder.Key) ? sources.WordsBeside(Path.GetFileName(folder.Key)) : sources.Words
        from path in folder
        let name = Path.GetFileNameWithoutExtension(path)
        where !Notes.Contains(Path.GetExtension(path)) && !Numbers().Split(name).All(part => part.Length == 0 || words.Contains(part)) && !words.Contains(name)
        where !inTables.Contains(Path.ChangeExtension(path, null))
        select new Finding("content/" + path, "Nothing uses it.");

    // Pictures have common words as names, so they count only in lines that also name their folder.
    private static bool IsOfPictures(string folder) => folder.StartsWith("uiatlas", StringComparison.Ordinal) || folder.StartsWith("textures", StringComparison.Ordinal);

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Numbers();
}
