/*
 * Masks sensitive values in text and recognises their names; both use the list in Names, so an
 * addition there affects both.
 */
using System.Text.RegularExpressions;

namespace VyrSDK;

internal static partial class Secrets
{
    public const string Mask = "***";

    /// <summary>
    /// Keeps the name and replaces the value with its quotes: "token":"abc" becomes "token":***.
    /// </summary>
    public static string Hide(string text) => Pattern().Replace(text, $"$1{Mask}");

    public static bool IsSecret(string name) => Name().IsMatch(name);

    private const string Names = """
        \w*(?:password|token)\w*|user_?id|login_(?:uid|lastuid|usreid)|engine_data_info|(?:open|union|device)_?id|dev_id|phone|email|(?:user|nick)_?name
        """;

    // The backslashes belong to JSON that is nested in a JSON string.
    [GeneratedRegex($"""((?<!\w)(?:{Names})\\*"?\s*[:=]\s*)(?:(\\*")(?:(?!\2).)*\2|[^,\u007d\]"\r\n]+(?=[,\u007d])|[^\s,\u007d\]"]+)""", RegexOptions.IgnoreCase | RegexOptions.Singleline)]
    private static partial Regex Pattern();

    /// <summary>
    /// The whole name must match, so user_id does but my_user_id doesn't.
    /// </summary>
    [GeneratedRegex($"^(?:{Names})$", RegexOptions.IgnoreCase)]
    private static partial Regex Name();
}
