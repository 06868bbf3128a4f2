/*
 * Holds the code, layouts and content paths of the source tree, and answers the checks' questions
 * about them. The constructor reads the code and layouts up front, while Table reads its JSON file
 * anew at each call. Places are given as path and line, or as the path alone for table rows. Paths
 * are relative to the root, with forward slashes.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Workshop.Checks;

internal sealed partial class Sources
{
    private readonly string _root;
    private readonly HashSet<string> _paths;
    private readonly List<string[]> _lines;
    private readonly List<(string Path, string[] Lines)> _code;
    private readonly List<(string Path, XElement Root)> _layouts;

    public Sources(string root)
    {
        // Files uses _root, so it must be set first.
        _root = root;
        Content = [.. Files("content", "*").Select(path => path["content/".Length..])];
        // Holds each path with and without its extension, so that HasContent finds both.
        _paths = [.. Content.SelectMany(path => new[] { path, Path.ChangeExtension(path, null) })];
        // Comments are cut out but their lines stay, so that the index still gives the line
        // number.
        _code = [.. Files("src", "*.cs").Select(path => (path, File.ReadLines(Path.Combine(root, path)).Select(line => Comment().Replace(line, "")).ToArray()))];
        _layouts = [.. Files("content", "*.xml").Select(path => (path, XElement.Load(Path.Combine(root, path), LoadOptions.SetLineInfo)))];
        var lines = _code.SelectMany(source => source.Lines).Concat(Files("content", "*.xml").Concat(Files("content", "*.json")).SelectMany(path => File.ReadLines(Path.Combine(_root, path))));
        _lines = [.. lines.Select(line => Word().Matches(line.ToLowerInvariant()).Select(match => match.Value).ToArray())];
        Words = [.. _lines.SelectMany(line => line)];
    }

    public IReadOnlyList<string> Content { get; } // paths in the content folder

    /// <summary>
    /// Only the requested path is put in lower case, so a file with capitals in its name isn't
    /// found.
    /// </summary>
    public bool HasContent(string path) => _paths.Contains(path.ToLowerInvariant()); // the extension is optional

    public HashSet<string> Words { get; } // of code, layouts and tables

    /// <summary>
    /// Compares whole words in lower case: prop doesn't find a line that has only prop_1.
    /// </summary>
    public HashSet<string> WordsBeside(string word) => [.. _lines.Where(line => line.Contains(word)).SelectMany(line => line)];

    /// <summary>
    /// Find returns a default tuple if there is no such layout, so Root is null.
    /// </summary>
    public XElement? Layout(string path) => _layouts.Find(layout => layout.Path == $"content/{path.ToLowerInvariant()}.xml").Root;

    public IEnumerable<(string Place, XElement Element, string Value)> Attributes(string name) =>
        from layout in _layouts
        from element in layout.Root.DescendantsAndSelf()
        where element.Attribute(name) is { Value.Length: > 0 }
        select ($"{layout.Path}:{((IXmlLineInfo)element).LineNumber}", element, element.Attribute(name)!.Value);

    public IEnumerable<(string Place, Match Match)> Code(Regex pattern, string? file = null) =>
        from source in _code
        where file is null || Path.GetFileName(source.Path) == file
        from line in source.Lines.Index()
        from match in pattern.Matches(line.Item)
        select ($"{source.Path}:{line.Index + 1}", match);

    public IEnumerable<(string Place, JsonElement Row)> Table(string name)
    {
        var path = $"content/data/config/{name.ToLowerInvariant()}.json";
        // The rows must be cloned and collected before the document is disposed, or they couldn't
        // be read later.
        using var table = JsonDocument.Parse(File.ReadAllText(Path.Combine(_root, path)));
        // The rows are the root array itself, or the array Datas in a root object.
        var rows = table.RootElement.ValueKind == JsonValueKind.Array ? table.RootElement : table.RootElement.GetProperty("Datas");
        return [.. rows.EnumerateArray().Select(row => (path, row.Clone()))];
    }

    private IEnumerable<string> Files(string folder, string pattern) =>
        Directory.EnumerateFiles(Path.Combine(_root, folder), pattern, SearchOption.AllDirectories).Select(path => Path.GetRelativePath(_root, path).Replace('\\', '/')).Order();

    // The blank in front tells a comment from an address in a text.
    [GeneratedRegex(@"(^|\s)//.*")]
    private static partial Regex Comment();

    [GeneratedRegex("[a-z0-9_-]+")]
    private static partial Regex Word();
}
