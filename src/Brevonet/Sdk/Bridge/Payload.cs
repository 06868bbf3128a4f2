using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace VyrSDK;

/// <summary>An answer from the device's services. Numbers and flags can be read as strings; missing values are empty.</summary>
public readonly partial struct Payload(JsonElement? json)
{
    public bool IsObject => json is { ValueKind: JsonValueKind.Object }; // false for an unreadable answer

    public int Count => json is { ValueKind: JsonValueKind.Object } members ? members.GetPropertyCount() : 0;

    public string this[string name] => json is { ValueKind: JsonValueKind.Object } members && members.TryGetProperty(name, out var value) ? Text(value) : "";

    public int Number(string name) => int.TryParse(this[name], NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    private static string Text(JsonElement value)
    {
        try
        {
            return value.ToString();
        }
        catch (InvalidOperationException)
        {
            // The text contains half of a surrogate pair, written as an escape sequence.
            return JsonElement.Parse(HalfPairs().Replace(value.GetRawText(), "\\uFFFD")).ToString();
        }
    }

    [GeneratedRegex(@"(?<!\\u[dD][89abAB]\w\w)\\u[dD][c-fC-F]\w\w|\\u[dD][89abAB]\w\w(?!\\u[dD][c-fC-F])")]
    private static partial Regex HalfPairs();
}
