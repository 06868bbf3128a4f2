using System.Globalization;
using System.Text.Json;

namespace VyrSDK;

/// <summary>An answer of the device's services. Numbers and flags are read like texts; what is missing is empty.</summary>
public readonly struct Payload(JsonElement? json)
{
    /// <summary>False for an answer that can't be read, which otherwise looks like an empty one.</summary>
    public bool IsObject => json is { ValueKind: JsonValueKind.Object };

    public int Count => json is { ValueKind: JsonValueKind.Object } members ? members.GetPropertyCount() : 0;

    public string this[string name] => json is { ValueKind: JsonValueKind.Object } members && members.TryGetProperty(name, out var value) ? value.ToString() : "";

    /// <summary>0 for what is no number.</summary>
    public int Number(string name) => int.TryParse(this[name], NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
