using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace VyrSDK;

/// <summary>An answer of the device's services. Numbers and flags are read like texts; what is missing is empty.</summary>
public readonly partial struct Payload(JsonElement? json)
{
    /// <summary>False for an answer that can't be read, which otherwise looks like an empty one.</summary>
    public bool IsObject => json is { ValueKind: JsonValueKind.Object };

    public int Count => json is { ValueKind: JsonValueKind.Object } members ? members.GetPropertyCount() : 0;

    public string this[string name] => json is { ValueKind: JsonValueKind.Object } members && members.TryGetProperty(name, out var value) ? Text(value) : "";

    /// <summary>0 if it isn't a number.</summary>
    public int Number(string name) => int.TryParse(this[name], NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    private static string Text(JsonElement value)
    {
        try
        {
            return value.ToString();
        }
        catch (InvalidOperationException)
        {
            // Half an emoji, written as an escape.
            return JsonElement.Parse(HalfPairs().Replace(value.GetRawText(), "\\uFFFD")).ToString();
        }
    }

    [GeneratedRegex(@"(?<!\\u[dD][89abAB]\w\w)\\u[dD][c-fC-F]\w\w|\\u[dD][89abAB]\w\w(?!\\u[dD][c-fC-F])")]
    private static partial Regex HalfPairs();
}
