using System.Globalization;

namespace Brevonet;

/// <summary>A node of a JSON tree: a scalar, an object with ordered members, or an array.</summary>
public sealed class JsonData
{
    private readonly Dictionary<string, JsonData?> _members = [];
    private readonly List<string> _keys = [];

    // Integers are stored separately, because a double loses digits from 16 on.
    private readonly long? _whole;

    public JsonData(string dataType = "") => Type = dataType;

    private JsonData(object value, string dataType) : this(dataType) => Value = value;

    private JsonData(long value) : this((double)value, DataType.NUMBER) => _whole = value;

    /// <summary>A value of <see cref="DataType"/>; empty for a new node.</summary>
    public string Type { get; private set; }

    /// <summary>Null unless the node is a scalar.</summary>
    public object? Value { get; }

    public int Count { get; private set; }

    /// <summary>Creates a scalar from a string, double or bool.</summary>
    public static JsonData Of(object value) => new(value, TypeTagOf(value));

    /// <exception cref="FormatException">The text is not a number.</exception>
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

    /// <summary>Turns the node into an array.</summary>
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

    /// <summary>Null unless the node is an object.</summary>
    public List<string>? GetKeys() => Type == DataType.OBJECT ? _keys : null;

    /// <summary>Null unless the node is an array.</summary>
    public List<JsonData>? GetList() => Type == DataType.ARRAY ? [.. _keys.Select(key => _members[key]).OfType<JsonData>()] : null;

    public override string ToString() => JsonTools.Number(_whole ?? Value ?? "");
}
