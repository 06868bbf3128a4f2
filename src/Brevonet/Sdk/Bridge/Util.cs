using System.Text;
using System.Text.Json;
using Diorama;

namespace VyrSDK;

/// <summary>Reads what the device's services send.</summary>
public static partial class Util
{
    /// <summary>The members of a JSON object as texts. Anything else has none.</summary>
    public static Payload DataParse(string? data)
    {
        Log.Info($"get callback data: {Secrets.Hide(data ?? "")}");
        return new Payload(Read(data));
    }

    /// <summary>The elements of a JSON array; null for anything else.</summary>
    public static List<Payload>? DataParses(string? data)
    {
        Log.Info($"DataParses:get callback data: {Secrets.Hide(data ?? "")}");
        return Read(data) is { ValueKind: JsonValueKind.Array } list ? [.. list.EnumerateArray().Select(element => new Payload(element))] : null;
    }

    private static JsonElement? Read(string? data)
    {
        try
        {
            // As bytes: half an emoji, which a cut name may end in, is then a sign of its own and no error.
            return JsonElement.Parse(Encoding.UTF8.GetBytes(data ?? ""));
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
