/*
 * Checks the text keys used in layouts and code against the ids of the language tables, and the
 * main table for empty cells. The attribute gfkey belongs to GFLanguageConfig; the attribute key
 * and the keys in code belong to LanguageConfig.
 */
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Workshop.Checks;

internal static partial class TextChecks
{
    private const string Texts = "LanguageConfig";

    public static IEnumerable<Finding> FindUnknownKeys(Sources sources)
    {
        var known = Keys(sources, Texts);
        var own = Keys(sources, "GFLanguageConfig");
        // Only keys written as plain literals in the code are compared. One put together as in
        // Show($"day{n}") doesn't match, since the pattern wants the quote right after the
        // bracket.
        return
        [
            .. sources.Attributes("key").Where(use => !known.Contains(use.Value)).Select(use => Unknown(use.Place, use.Value)),
            .. sources.Attributes("gfkey").Where(use => !own.Contains(use.Value)).Select(use => Unknown(use.Place, use.Value)),
            .. sources.Code(KeyInCode()).Select(use => (use.Place, Key: use.Match.Groups["key"].Value)).Where(use => !known.Contains(use.Key)).Select(use => Unknown(use.Place, use.Key)),
        ];
    }

    /// <summary>
    /// A language that a row leaves out isn't reported, only a cell with an empty string.
    /// </summary>
    public static IEnumerable<Finding> FindUntranslated(Sources sources) =>
        from row in sources.Table(Texts)
        from cell in row.Row.EnumerateObject()
        where cell.Value.ValueKind == JsonValueKind.String && cell.Value.GetString()!.Length == 0
        select new Finding(row.Place, $"'{row.Row.GetProperty("id")}' has no text in '{cell.Name}'.");

    /// <summary>
    /// The ids must be strings here, since GetString throws for a number.
    /// </summary>
    private static HashSet<string> Keys(Sources sources, string table) => [.. sources.Table(table).Select(row => row.Row.GetProperty("id").GetString()!)];

    private static Finding Unknown(string place, string key) => new(place, $"There is no text '{key}'.");

    // Text keys in toasts, lookups and text elements.
    [GeneratedRegex("""(Toast\.Instance\.Show|(LangModule>\(\)|\bTexts)\.Get|\.GetFormat|UILangText\.Of\([^)]*\)\.Show)\("(?<key>[^"]+)"|\.Key = "(?<key>[^"]+)"|Get<UILangText>\("\w+"\)\.Show\("(?<key>[^"]+)""")]
    private static partial Regex KeyInCode();
}
