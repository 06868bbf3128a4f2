/*
 * Static helpers for matching, splitting, paths and version numbers; Instance offers the single
 * object of the class but holds no state. Methods that take a pattern treat it as a regular
 * expression and return null, not an empty result, when the text or the pattern is empty. Callers
 * must therefore test for null.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Brevonet;

public sealed partial class StringTools
{
    private StringTools() { }

    public static StringTools Instance { get; } = new();

    /// <summary>
    /// A match without characters counts as none, so "a*" on "b" gives null.
    /// </summary>
    public static string? GetFirstMatch(string text, string pattern) =>
        IsAnyEmpty(text, pattern) || Regex.Match(text, pattern) is not { Length: > 0 } match ? null : match.Value;

    public static string[]? GetAllMatchs(string text, string pattern) => GetAllMatchs2(text, pattern)?.ToArray();

    /// <summary>
    /// Keeps empty matches, unlike GetFirstMatch: "a*" on "b" gives two empty strings.
    /// </summary>
    public static List<string>? GetAllMatchs2(string text, string pattern) =>
        IsAnyEmpty(text, pattern) || Regex.Matches(text, pattern) is not { Count: > 0 } matches ? null : [.. matches.Select(match => match.Value)];

    public static string ChangePathFormat(string path) => path.Replace('\\', '/');

    /// <summary>
    /// Null without a dot or with nothing after the last one: "a.tar.gz" gives "gz", "name." gives
    /// null.
    /// </summary>
    public static string? GetExName(string path) => path.LastIndexOf('.') is >= 0 and var dot && dot + 1 < path.Length ? path[(dot + 1)..] : null;

    /// <summary>
    /// A dot at the very start doesn't count, so ".config" stays whole.
    /// </summary>
    public static string RemoveExName(string path) => path.LastIndexOf('.') is > 0 and var dot ? path[..dot] : path;

    /// <summary>
    /// Empty pieces are kept: "a,,b" gives three.
    /// </summary>
    public static List<string>? SplitStr(string text, char separator) => string.IsNullOrEmpty(text) ? null : [.. text.Split(separator)];

    /// <summary>
    /// Special characters such as the dot must be escaped in the pattern, and text caught by its
    /// groups also appears in the result.
    /// </summary>
    public static string[]? Split(string text, string pattern) => IsAnyEmpty(text, pattern) ? null : Regex.Split(text, pattern);

    public static List<string>? Split2(string text, string pattern) => Split(text, pattern)?.ToList();

    /// <summary>
    /// Takes "-3", "3.5" and "3.", but not "+3", ".5" or "1e3".
    /// </summary>
    public static bool IsNumber(string text) => Number().IsMatch(text);

    /// <summary>
    /// An empty replacement gives null instead of deleting the matches. In the replacement, $1
    /// stands for the first group.
    /// </summary>
    public static string? Replace(string text, string pattern, string replacement) =>
        IsAnyEmpty(text, pattern) || string.IsNullOrEmpty(replacement) ? null : Regex.Replace(text, pattern, replacement);

    public static string RemoveReturn(string text) => text.Replace("\r", "").Replace("\n", "");

    public static string Format(string text, params object[] values)
    {
        // Placeholders without a value stay unchanged.
        var count = Math.Min(Placeholder().Count(text), values.Length);
        // "{0} of {1}" with the single value 5 gives "5 of {1}". Each round works on the result of
        // the one before, so a placeholder inside an inserted value can be filled as well.
        for (var i = 0; i < count; i++)
            text = text.Replace($"{{{i}}}", values[i].ToString());
        return text;
    }

    /// <summary>The text before the given occurrence of the separator, counted from 0, or before the last one if there are fewer.</summary>
    public static string SubstringIndexOf(string text, char separator, int number)
    {
        if (number < 0)
            return text;

        var end = text.Length;
        for (var place = text.IndexOf(separator); place >= 0; place = text.IndexOf(separator, place + 1))
        {
            // Moved before the count is tested, so the last separator found stays in force when
            // there are too few. For "a/b/c" and '/', number 0 gives "a", and both 1 and 5 give
            // "a/b". Without any separator the whole text returns.
            end = place;
            if (number-- == 0)
                break;
        }
        return text[..end];
    }

    /// <summary>Whether version <paramref name="b"/> is missing or older than <paramref name="a"/>.</summary>
    public static bool isNeedUpdata(string a, string b)
    {
        if (string.IsNullOrEmpty(b))
            return true;

        var newer = a.Split('.');
        var older = b.Split('.');
        for (var i = 0; i < Math.Max(newer.Length, older.Length); i++)
        {
            // Pieces are compared as numbers from the left, and the first difference decides:
            // "1.10" is newer than "1.9", because 10 - 9 is positive. A missing piece counts as 0,
            // so "1.2" equals "1.2.0".
            var difference = Piece(newer, i) - Piece(older, i);
            if (difference != 0)
                return difference > 0;
        }
        return false;
    }

    /// <summary>
    /// An empty text gives 0. The number is a UTF-16 unit, so for a character outside the basic
    /// plane it is only the first half.
    /// </summary>
    public static int String2Unicode(string letter) => letter.FirstOrDefault();

    public static int[] String2Unicodes(string text) => [.. text.Select(letter => (int)letter)];

    /// <summary>
    /// A piece that is not a whole number, as in "1.2b", throws.
    /// </summary>
    private static int Piece(string[] version, int place) => place < version.Length ? int.Parse(version[place], CultureInfo.InvariantCulture) : 0;

    private static bool IsAnyEmpty(string text, string pattern) => string.IsNullOrEmpty(text) || string.IsNullOrEmpty(pattern);

    [GeneratedRegex(@"^\-?[0-9]+(\.[0-9]*)?$")]
    private static partial Regex Number();

    [GeneratedRegex(@"\{[0-9]+\}")]
    private static partial Regex Placeholder();
}
