/*
 * Keeps the settings in memory and writes them to disk as one JSON object. The first access loads
 * them, Set notes the time of a change, and Update, which must be called regularly, saves once the
 * delay has passed.
 */
using System.Text.Json;

namespace Diorama.Storage;

internal sealed class PrefsFile
{
    private const string FileName = "prefs.json";
    private const double SaveDelay = 1; // seconds
    private const double RetryDelay = 30; // seconds

    private Dictionary<string, string>? _values;
    private double? _changedAt;

    private Dictionary<string, string> Values => _values ??= Files.Read(FileName, Parse) ?? [];

    public string? Get(string key) => Values.GetValueOrDefault(key);

    public void Set(string key, string? value)
    {
        if (Get(key) == value)
            return;
        if (value == null)
            Values.Remove(key);
        else
            Values[key] = value;
        // Keeps the time of the first unsaved change, so that steady changes can't postpone the
        // save: after changes at 10.0 and 10.9 it is due at 11.0.
        _changedAt ??= Clock.AlwaysNow;
    }

    public void Update()
    {
        // After a short delay, so that several changes are written together.
        if (Clock.AlwaysNow - _changedAt >= SaveDelay)
            Save();
    }

    public void Save()
    {
        if (_changedAt == null)
            return;
        _changedAt = null;
        // A failed save puts the time into the future: at 100 it becomes 130, so Update tries
        // again at 131.
        if (!Files.Write(FileName, Format(Values)))
            _changedAt = Clock.AlwaysNow + RetryDelay;
    }

    private static Dictionary<string, string> Parse(byte[] data)
    {
        using var document = JsonDocument.Parse(data);
        // Duplicate keys and values such as numbers throw here, which makes Files.Read turn to the
        // backup.
        return document.RootElement.EnumerateObject().ToDictionary(entry => entry.Name, entry => entry.Value.GetString()!);
    }

    private static byte[] Format(Dictionary<string, string> values)
    {
        using var stream = new MemoryStream();
        // The writer must be disposed before ToArray, since this flushes its buffer into the
        // stream.
        using (var writer = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = true }))
        {
            writer.WriteStartObject();
            foreach (var (key, value) in values.OrderBy(entry => entry.Key, StringComparer.Ordinal))
                writer.WriteString(key, value);
            writer.WriteEndObject();
        }
        return stream.ToArray();
    }
}
