/*
 * Builds .NET objects from a JSON tree by reflection, led by the target type and not by the JSON.
 * Get decides whether a node is usable, Make picks the conversion, and GetObject, GetArray,
 * GetList and GetMap call Get again for their children. Null means "no value": each of these
 * parents skips it, so a field keeps the default from its constructor. The place grows with the
 * depth, as in ".items[2].count", and goes into misfits when a member is invalid.
 */
using System.Collections;
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Brevonet;

/// <param name="misfits">Receives the paths of invalid members, which keep their defaults. If it is null, invalid numbers throw.</param>
internal sealed class RecordReader(ICollection<string>? misfits = null)
{
    // Members without a field come from a newer version of the game, and are written back for it.
    private static readonly ConditionalWeakTable<object, List<KeyValuePair<string, JsonData?>>> Unknown = [];

    public static IEnumerable<KeyValuePair<string, JsonData?>> UnknownOf(object record) => Unknown.TryGetValue(record, out var members) ? members : [];

    public object? Get(Type type, JsonData? node, string place = "")
    {
        if (node is null)
            return null;
        if (misfits is null)
            return Make(type, node, place);
        try
        {
            // The kind is checked before converting because some conversions don't fail on a wrong
            // kind: a number read as a bool would just become false.
            if (HasKind(type, node))
                return Make(type, node, place);
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
        }
        misfits.Add(place);
        return null;
    }

    public object? GetObject(Type type, JsonData node, string place = "")
    {
        var fields = JsonTools.FieldsOf(type);
        if (fields.Length == 0)
            return null;

        // A struct is boxed here, and SetValue fills that same box, so structs and classes are
        // read the same way.
        var result = Activator.CreateInstance(type)!;
        foreach (var field in fields)
            if (Get(field.FieldType, node.Get(field.Name), $"{place}.{field.Name}") is { } value)
                field.SetValue(result, value);
        // Structs are left out because the table finds a record by its identity, which a struct
        // loses when it is unboxed.
        if (misfits is not null && !type.IsValueType && node.GetKeys() is { } keys && keys.Exists(IsUnknown))
            Unknown.Add(result, keys.FindAll(IsUnknown).ConvertAll(key => KeyValuePair.Create(key, node.Get(key))));
        return result;

        bool IsUnknown(string key) => !Array.Exists(fields, field => field.Name == key);
    }

    // Whether the node can be converted to the type and back without loss. Numbers and strings are interchangeable.
    private static bool HasKind(Type type, JsonData node) => JsonTools.GetDataType(type) switch
    {
        DataType.NUMBER or DataType.STRING => node.Type is DataType.NUMBER or DataType.STRING,
        DataType.DICTIONARY => node.Type == DataType.OBJECT,
        var kind => node.Type == kind,
    };

    /// <summary>
    /// Whole numbers and enums accept digits with a leading sign, so "1.5" or "1e3" throws
    /// FormatException, and a number out of range throws OverflowException. Get catches both if
    /// misfits are collected.
    /// </summary>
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

    private object? Make(Type type, JsonData node, string place) => JsonTools.GetDataType(type) switch
    {
        DataType.OBJECT => GetObject(type, node, place),
        DataType.ARRAY => type.IsArray ? GetArray(type.GetElementType()!, node, place) : GetList(type, node, place),
        DataType.DICTIONARY => GetMap(type, node, place),
        DataType.BOOL => node.ToString().Equals("true", StringComparison.OrdinalIgnoreCase),
        DataType.STRING => JsonTools.FromText(type, node.ToString()),
        DataType.NUMBER => GetNumber(type, node.ToString()),
        _ => null,
    };

    /// <summary>
    /// An element without a value leaves its slot at the default, so the others keep their index:
    /// [1, "x", 3] read as int[] gives 1, 0, 3.
    /// </summary>
    private Array GetArray(Type element, JsonData node, string place)
    {
        var result = Array.CreateInstance(element, node.Count);
        for (var i = 0; i < node.Count; i++)
            if (Get(element, node.Get(i), $"{place}[{i}]") is { } value)
                result.SetValue(value, i);
        return result;
    }

    /// <summary>
    /// Unlike in an array, an element without a value is dropped and the later ones move up: [1,
    /// "x", 3] gives 1, 3. The reported place is still the index in the JSON.
    /// </summary>
    private IList GetList(Type type, JsonData node, string place)
    {
        var result = (IList)Activator.CreateInstance(type)!;
        for (var i = 0; i < node.Count; i++)
            if (Get(type.GetGenericArguments()[0], node.Get(i), $"{place}[{i}]") is { } value)
                result.Add(value);
        return result;
    }

    /// <summary>
    /// An object without keys gives null, so the field keeps its default. An entry needs both a key
    /// and a value, and of two keys that convert to the same number, such as "1" and "01", the
    /// later one wins.
    /// </summary>
    private IDictionary? GetMap(Type type, JsonData node, string place)
    {
        if (node.GetKeys() is not { Count: > 0 } keys)
            return null;

        var types = type.GetGenericArguments();
        var result = (IDictionary)Activator.CreateInstance(type)!;
        foreach (var key in keys)
            if (GetKey(types[0], key, place) is { } name && Get(types[1], node.Get(key), $"{place}.{key}") is { } value)
                result[name] = value;
        return result;
    }

    /// <summary>
    /// Keys are text in JSON, so other key types are wrapped in a node and parsed like a value.
    /// </summary>
    private object? GetKey(Type type, string key, string place) => type == typeof(string) ? key : Get(type, JsonData.Of(key), $"{place}.{key}");
}
