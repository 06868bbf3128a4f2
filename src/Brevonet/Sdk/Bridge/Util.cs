using System.Text;
using System.Text.Json;
using Brevonet;
using Diorama;

namespace VyrSDK;

public static partial class Util
{
    public static Payload DataParse(string? data)
    {
        Log.Info($"get callback data: {Secrets.Hide(data ?? "")}");
        return new Payload(Read(data));
    }

    public static List<Payload>? DataParses(string? data)
    {
        Log.Info($"DataParses:get callback data: {Secrets.Hide(data ?? "")}");
        return Read(data) is { ValueKind: JsonValueKind.Array } list ? [.. list.EnumerateArray().Select(element => new Payload(element))] : null;
    }

    private static JsonElement? Read(string? data)
    {
        try
        {
            // Parsed as UTF-8, so that half an emoji that isn't escaped becomes a replacement character instead of an error.
            return JsonElement.Parse(Encoding.UTF8.GetBytes(JsonTools.ReplaceHalfEmoji(data)));
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
