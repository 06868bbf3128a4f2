using System.Text;
using System.Text.Json;
using Diorama;

namespace VyrSDK;

/// <summary>Parses data from the device's services.</summary>
public static partial class Util
{
    /// <summary>The members of a JSON object; empty for any other text.</summary>
    public static Payload DataParse(string? data)
    {
        Log.Info($"get callback data: {Secrets.Hide(data ?? "")}");
        return new Payload(Read(data));
    }

    /// <summary>The elements of a JSON array; null for any other text.</summary>
    public static List<Payload>? DataParses(string? data)
    {
        Log.Info($"DataParses:get callback data: {Secrets.Hide(data ?? "")}");
        return Read(data) is { ValueKind: JsonValueKind.Array } list ? [.. list.EnumerateArray().Select(element => new Payload(element))] : null;
    }

    private static JsonElement? Read(string? data)
    {
        try
        {
            // Parsed as UTF-8, so that half a surrogate pair, as in a truncated name, becomes a replacement character instead of an error.
            return JsonElement.Parse(Encoding.UTF8.GetBytes(data ?? ""));
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
