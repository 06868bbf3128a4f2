using System.Collections;
using System.Globalization;
using System.Text;

namespace Brevonet;

/// <summary>The framework's own JSON: small records with public fields, and trees of <see cref="JsonData"/>.</summary>
public sealed class Json
{
    private Json() { }

    public static Json Instance { get; } = new();

    /// <summary>Null when the text can't be read.</summary>
    public JsonData? ToObject(string text) => Read(text, JsonHelper.GetJsonData);

    /// <summary>Null when the text can't be read. Members that it lacks keep the values that the constructor gave them.</summary>
    /// <exception cref="FormatException">A number doesn't fit its field.</exception>
    /// <exception cref="NotSupportedException">A field of the record can't be stored.</exception>
    public T? ToObject<T>(string text) where T : class => Map<T>(ToObject(text));

    /// <summary>As <see cref="ToObject{T}"/>, but null for a text that was cut off.</summary>
    internal T? ToWholeObject<T>(string text) where T : class => Map<T>(Read(text, JsonHelper.GetWhole));

    /// <exception cref="NotSupportedException">A value of the record has no place in JSON.</exception>
    public string ToJson(object value)
    {
        var result = new StringBuilder();
        if (value is JsonData node)
            Write(result, node);
        else
            WriteValue(result, value);
        return result.ToString();
    }

    /// <summary>A value of the wanted type made from the node, or null.</summary>
    public object? GetT(Type type, JsonData? node)
    {
        if (node is null)
            return null;

        return JsonTools.GetDataType(type) switch
        {
            DataType.OBJECT => GetObjT(type, node),
            DataType.ARRAY => type.IsArray ? GetArray(type.GetElementType()!, node) : GetList(type, node),
            DataType.DICTIONARY => GetMap(type, node),
            DataType.BOOL => node.ToString().Equals("true", StringComparison.OrdinalIgnoreCase),
            DataType.STRING => JsonTools.FromText(type, node.ToString()),
            DataType.NUMBER => GetNumber(type, node.ToString()),
            _ => null,
        };
    }

    public object? GetObjT(Type type, JsonData node)
    {
        var fields = JsonTools.FieldsOf(type);
        if (fields.Length == 0)
            return null;

        var result = Activator.CreateInstance(type);
        foreach (var field in fields)
            if (GetT(field.FieldType, node.Get(field.Name)) is { } value)
                field.SetValue(result, value);
        return result;
    }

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

    private T? Map<T>(JsonData? node) where T : class
    {
        RecordType.Check(typeof(T));
        return (T?)GetT(typeof(T), node);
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
                WriteAll(result, '{', JsonTools.FieldsOf(value.GetType()), field => WritePair(result, field.Name, field.GetValue(value)), '}');
                break;
            default:
                throw new NotSupportedException($"'{value}' can't be written: it is a {value.GetType()}.");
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

    private static object GetNumber(Type type, string text)
    {
        var culture = CultureInfo.InvariantCulture;
        if (type == typeof(int))
            return int.Parse(text, NumberStyles.AllowLeadingSign, culture);
        if (type.IsEnum)
            return Enum.ToObject(type, long.Parse(text, NumberStyles.AllowLeadingSign, culture));
        if (type == typeof(long))
            return long.Parse(text, NumberStyles.AllowLeadingSign, culture);
        var real = double.Parse(text, NumberStyles.Float, culture);
        return type == typeof(float) ? (object)(float)real : real;
    }

    private Array GetArray(Type element, JsonData node)
    {
        var result = Array.CreateInstance(element, node.Count);
        for (var i = 0; i < node.Count; i++)
            if (GetT(element, node.Get(i)) is { } value)
                result.SetValue(value, i);
        return result;
    }

    private IList GetList(Type type, JsonData node)
    {
        var result = (IList)Activator.CreateInstance(type)!;
        for (var i = 0; i < node.Count; i++)
            if (GetT(type.GetGenericArguments()[0], node.Get(i)) is { } value)
                result.Add(value);
        return result;
    }

    private IDictionary? GetMap(Type type, JsonData node)
    {
        if (node.GetKeys() is not { Count: > 0 } keys)
            return null;

        var types = type.GetGenericArguments();
        var result = (IDictionary)Activator.CreateInstance(type)!;
        foreach (var key in keys)
            if (GetT(types[1], node.Get(key)) is { } value)
                result.Add(types[0] == typeof(string) ? key : GetNumber(types[0], key), value);
        return result;
    }
}
