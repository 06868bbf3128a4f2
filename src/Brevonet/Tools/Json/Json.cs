using System.Collections;
using System.Text;

namespace Brevonet;

/// <summary>The framework's JSON format for small records with public fields and for trees of <see cref="JsonData"/>.</summary>
public sealed class Json
{
    private Json() { }

    public static Json Instance { get; } = new();

    public JsonData? ToObject(string text) => Read(text, JsonHelper.GetJsonData);

    /// <exception cref="FormatException">A number doesn't fit its field.</exception>
    public T? ToObject<T>(string text) where T : class
    {
        RecordType.Check(typeof(T));
        return (T?)GetT(typeof(T), ToObject(text));
    }

    /// <summary>Reads a player's record. Invalid values become defaults, unknown members are kept. Null if the text is incomplete.</summary>
    /// <param name="misfits">Receives the paths of invalid values, such as ".Props[3].Count".</param>
    public T? ToRecord<T>(string text, ICollection<string> misfits) where T : class
    {
        RecordType.Check(typeof(T));
        return (T?)new RecordReader(misfits).Get(typeof(T), Read(text, JsonHelper.GetWhole));
    }

    public string ToJson(object value)
    {
        var result = new StringBuilder();
        if (value is JsonData node)
            Write(result, node);
        else
            WriteValue(result, value);
        return result.ToString();
    }

    public object? GetT(Type type, JsonData? node) => new RecordReader().Get(type, node);

    public object? GetObjT(Type type, JsonData node) => new RecordReader().GetObject(type, node);

    private static JsonData? Read(string text, Func<string, JsonData?> read)
    {
        try
        {
            return read(text.Replace("\r ", "").Replace("\n ", "").Replace("\r", "").Replace("\n", ""));
        }
        catch (FormatException)
        {
            return null;
        }
    }

    private static void Write(StringBuilder result, JsonData node)
    {
        switch (node.Type)
        {
            case DataType.NUMBER:
                result.Append(node);
                break;
            case DataType.STRING:
                JsonTools.WriteString(result, node.ToString());
                break;
            case DataType.BOOL:
                result.Append(node.ToString().ToLowerInvariant());
                break;
            case DataType.ARRAY:
                WriteAll(result, '[', node.GetList()!, element => Write(result, element), ']');
                break;
            case DataType.OBJECT:
                WriteAll(result, '{', node.GetKeys()!, key => WriteMember(result, key, node.Get(key)), '}');
                break;
        }
    }

    private static void WriteMember(StringBuilder result, string key, JsonData? value)
    {
        JsonTools.WriteString(result, key);
        result.Append(':');
        if (value is null)
            result.Append("null");
        else
            Write(result, value);
    }

    private static void WriteValue(StringBuilder result, object? value)
    {
        if (value is null)
        {
            result.Append("null");
            return;
        }

        switch (JsonTools.GetDataType(value.GetType()))
        {
            case DataType.NUMBER:
                result.Append(JsonTools.Number(value));
                break;
            case DataType.STRING:
                JsonTools.WriteString(result, JsonTools.Text(value));
                break;
            case DataType.BOOL:
                result.Append((bool)value ? "true" : "false");
                break;
            case DataType.DICTIONARY:
                var map = (IDictionary)value;
                WriteAll(result, '{', map.Keys.Cast<object>().Where(key => map[key] is not null), key => WritePair(result, key, map[key]), '}');
                break;
            case DataType.ARRAY:
                WriteAll(result, '[', ((IEnumerable)value).Cast<object?>(), element => WriteValue(result, element), ']');
                break;
            case DataType.OBJECT:
                WriteRecord(result, value);
                break;
            default:
                throw new NotSupportedException($"'{value}' can't be written: it is a {value.GetType()}.");
        }
    }

    private static void WriteRecord(StringBuilder result, object value)
    {
        WriteAll(result, '{', JsonTools.FieldsOf(value.GetType()), field => WritePair(result, field.Name, field.GetValue(value)), '}');
        foreach (var (name, member) in RecordReader.UnknownOf(value))
        {
            result[^1] = ',';
            WriteMember(result, name, member);
            result.Append('}');
        }
    }

    private static void WritePair(StringBuilder result, object key, object? value)
    {
        WriteValue(result, key);
        result.Append(':');
        WriteValue(result, value);
    }

    private static void WriteAll<T>(StringBuilder result, char open, IEnumerable<T> items, Action<T> write, char close)
    {
        result.Append(open);
        var isFirst = true;
        foreach (var item in items)
        {
            if (!isFirst)
                result.Append(',');
            isFirst = false;
            write(item);
        }
        result.Append(close);
    }
}
