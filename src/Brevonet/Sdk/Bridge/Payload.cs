using System.Globalization;
using System.Text.Json;

namespace VyrSDK;

/// <summary>An answer from the device's services. Numbers and flags can be read as strings; missing values are empty.</summary>
public readonly struct Payload(JsonElement? json)
{
    public bool IsObject => json is { ValueKind: JsonValueKind.Object }; // false for an unreadable answer

    public int Count => json is { ValueKind: JsonValueKind.Object } members ? members.GetPropertyCount() : 0;

    public string this[string name] => json is { ValueKind: JsonValueKind.Object } members && members.TryGetProperty(name, out var value) ? value.ToString() : "";

    public int Number(string name) => int.TryParse(this[name], NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
