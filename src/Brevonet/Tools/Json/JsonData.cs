using System.Globalization;

namespace Brevonet;

/// <summary>A node of a JSON tree: a scalar, the members of an object in their order, or the elements of an array.</summary>
public sealed class JsonData
{
    private readonly Dictionary<string, JsonData?> _members = [];
    private readonly List<string> _keys = [];

    /// <summary>A number without a fraction, which a double would round from 16 digits on.</summary>
    private readonly long? _whole;

    public JsonData(string dataType = "") => Type = dataType;

    private JsonData(object value, string dataType) : this(dataType) => Value = value;

    private JsonData(long value) : this((double)value, DataType.NUMBER) => _whole = value;

    /// <summary>One of <see cref="DataType"/>; empty for a new node.</summary>
    public string Type { get; private set; }

    /// <summary>Null for all but scalars.</summary>
    public object? Value { get; }

    public int Count { get; private set; }

    /// <summary>A scalar: a text, a double or a bool.</summary>
    public static JsonData Of(object value) => new(value, TypeTagOf(value));

    /// <exception cref="FormatException">The text is no number.</exception>
    public static JsonData Number(string text) => long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var whole)
        ? new(whole)
        : Of(double.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture));

    public static string TypeTagOf(object value) => value switch
    {
        double => DataType.NUMBER,
        string => DataType.STRING,
        bool => DataType.BOOL,
        _ => DataType.OTHER,
    };

    public void SetValue(object key, JsonData? value)
    {
        var name = key.ToString()!;
        if (!_members.ContainsKey(name))
            _keys.Add(name);
        _members[name] = value;
    }

    /// <summary>Makes the node an array.</summary>
    public void SetValue(IReadOnlyList<JsonData> elements)
    {
        Type = DataType.ARRAY;
        Count = elements.Count;
        _keys.Clear();
        _members.Clear();
        for (var i = 0; i < elements.Count; i++)
            SetValue(i, elements[i]);
    }

    public JsonData? Get(object key) => _members.GetValueOrDefault(key.ToString()!);

    /// <summary>Null for everything but an object.</summary>
    public List<string>? GetKeys() => Type == DataType.OBJECT ? _keys : null;

    /// <summary>Null for everything but an array.</summary>
    public List<JsonData>? GetList() => Type == DataType.ARRAY ? [.. _keys.Select(key => _members[key]).OfType<JsonData>()] : null;

    public override string ToString() => JsonTools.Number(_whole ?? Value ?? "");
}
