/*
 * Turns JSON whose inner objects arrive as escaped strings into ordinary nested JSON. Unwrap finds
 * the outer object with FindObject, and Write copies it, putting the parsed object in place of
 * each string that contains one. Text without such an object comes back unchanged. Read unwraps
 * its text first and then deserializes it, with null for anything that isn't a readable object.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Brevonet;

namespace Ternalis;

/// <summary>Reads JSON objects that guild servers send as strings inside other objects.</summary>
internal static class NestedJson
{
    private static readonly JsonWriterOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Unwrap(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return "";
        // The usual case: nothing is nested.
        if (text[0] == '{' && !text.Contains('\\') && !text.Contains("\"ext\""))
            return text;
        // Some senders escape the whole object again.
        if (!text.Contains('{') || (FindObject(text) ?? FindObject($"\"{text}\"")) is not { } found)
            return text;
        using var result = new MemoryStream();
        // The writer must be disposed before the stream is read, because that flushes the last
        // buffered bytes.
        using (var writer = new Utf8JsonWriter(result, Plain))
            Write(writer, found);
        return Encoding.UTF8.GetString(result.ToArray());
    }

    public static T? Read<T>(string? text) where T : class
    {
        var json = Unwrap(text);
        if (!json.StartsWith('{'))
            return null; // for example a name
        try
        {
            return RowReader.Read<T>(json.AsMemory());
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>
    /// Opens strings repeatedly until an object appears, so several layers of escaping are no
    /// problem. Text like {\"a\":1} isn't valid by itself, but Unwrap tries it again in quotes;
    /// then it is a JSON string that contains {"a":1}. Returns null for other values and for
    /// invalid JSON.
    /// </summary>
    private static JsonElement? FindObject(string text)
    {
        try
        {
            using var document = JsonDocument.Parse(text);
            var value = document.RootElement;
            // The document is disposed on return and its elements become invalid with it, so the
            // result has to be a clone.
            return value.ValueKind switch
            {
                JsonValueKind.Object => value.Clone(),
                JsonValueKind.String when value.GetString()!.StartsWith('{') => FindObject(value.GetString()!),
                _ => null,
            };
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static void Write(Utf8JsonWriter writer, JsonElement value)
    {
        switch (value.ValueKind)
        {
            case JsonValueKind.Object:
                writer.WriteStartObject();
                foreach (var member in value.EnumerateObject())
                {
                    // Only an empty string is left out; an ext with content is written like any
                    // other member.
                    if (member.Name == "ext" && member.Value.ValueKind == JsonValueKind.String && member.Value.GetString()!.Length == 0)
                        continue;
                    writer.WritePropertyName(member.Name);
                    Write(writer, member.Value);
                }
                writer.WriteEndObject();
                break;
            case JsonValueKind.Array:
                writer.WriteStartArray();
                foreach (var item in value.EnumerateArray())
                    Write(writer, item);
                writer.WriteEndArray();
                break;
            // For example, {"a":"{\"b\":1}"} becomes {"a":{"b":1}}, and the recursive call treats
            // deeper levels alike. A string that merely starts with a brace and can't be parsed
            // falls through to the default and stays a string.
            case JsonValueKind.String when value.GetString()!.StartsWith('{') && FindObject(value.GetString()!) is { } nested:
                Write(writer, nested);
                break;
            default:
                value.WriteTo(writer);
                break;
        }
    }
}
