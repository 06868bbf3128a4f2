using System.Globalization;

namespace Brevonet;

public sealed class JsonData
{
    private readonly Dictionary<string, JsonData?> _members = [];
    private readonly List<string> _keys = [];

    // Integers are stored separately, because a double loses digits from 16 on.
    private readonly long? _whole;

    public JsonData(string dataType = "") => Type = dataType;

    private JsonData(object value, string dataType) : this(dataType) => Value = value;

    private JsonData(long value) : this((double)value, DataType.NUMBER) => _whole = value;

    public string Type { get; private set; } // a DataType; empty for a new node
    public object? Value { get; } // only of a scalar

    public int Count { get; private set; }

    public static JsonData Of(object value) => new(value, TypeTagOf(value)); // a string, double or bool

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

    public List<string>? GetKeys() => Type == DataType.OBJECT ? _keys : null;

    public List<JsonData>? GetList() => Type == DataType.ARRAY ? [.. Enumerable.Range(0, Count).Select(place => Get(place)).OfType<JsonData>()] : null;

    public override string ToString() => JsonTools.Number(_whole ?? Value ?? "");
}
