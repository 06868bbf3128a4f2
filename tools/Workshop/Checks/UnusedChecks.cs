namespace Workshop.Checks;

internal static class UnusedChecks
{
    private static readonly string[] Notes = [".md", ".txt"];

    /// <summary>Assets whose names stand nowhere in code, layouts and tables. "prop_" there stands for all of prop_1, prop_2 …</summary>
    public static IEnumerable<Finding> Find(Sources sources) =>
        from path in sources.Content
        let name = Path.GetFileNameWithoutExtension(path)
        where !Notes.Contains(Path.GetExtension(path)) && !sources.Mentions(name) && !sources.Mentions(name.TrimEnd("0123456789".ToCharArray()))
        select new Finding("content/" + path, "Nothing uses it.");
}
