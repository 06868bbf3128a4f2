/*
 * Builds objects from parsed JSON by reflection, guided by the type of the field being filled. The
 * private Read converts simple values itself and passes arrays, maps, lists and objects to a
 * helper, which calls Read again for each value inside. The column name travels along only to make
 * error messages useful. Wrong kinds of values surface as JsonException, which ConfigRead catches
 * to report the table.
 */
using System.Collections;
using System.Reflection;
using System.Text.Json;

namespace Brevonet;

/// <summary>Fills objects with public fields from JSON. A serialiser takes longer to analyse forty types of rows than this to read them.</summary>
public static class RowReader
{
    private static readonly JsonDocumentOptions Options = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    /// <exception cref="JsonException">The text is damaged, or a value has the wrong type.</exception>
    public static T Read<T>(ReadOnlyMemory<char> text) where T : class
    {
        // The elements are views into this document, so everything must be built before it is
        // disposed.
        using var document = JsonDocument.Parse(text, Options);
        try
        {
            return (T)Read(typeof(T), document.RootElement, "")!;
        }
        catch (Exception error) when (error is InvalidOperationException or FormatException)
        {
            // For example an object in place of an array.
            throw new JsonException(error.Message, error);
        }
    }

    private static object? Read(Type type, JsonElement value, string column)
    {
        try
        {
            // The caller gives null its meaning: a field keeps its initial value, a map leaves the
            // key out, and an array element becomes its type's default.
            if (value.ValueKind == JsonValueKind.Null)
                return null;
            // A text column accepts any value: the number 5 becomes "5", and an object becomes its
            // own JSON text.
            if (type == typeof(string))
                return value.ValueKind == JsonValueKind.String ? value.GetString() : value.GetRawText();
            if (type == typeof(int))
                return value.GetInt32();
            if (type == typeof(float))
                return value.GetSingle();
            if (type == typeof(double))
                return value.GetDouble();
            if (type == typeof(long))
                return value.GetInt64();
            if (type == typeof(bool))
                return value.GetBoolean();
        }
        catch (Exception error) when (error is FormatException or InvalidOperationException)
        {
            // A value of 1.5 in an int column "speed" gives "speed: 1.5 is no Int32."
            throw new JsonException($"{column}: {value.GetRawText()} is no {type.Name}.");
        }

        // Enums are read from integers only, and a number without a named member is accepted.
        if (type.IsEnum)
            return Enum.ToObject(type, value.GetInt32());
        // Must come before the IList test, because arrays implement IList too but can't be created
        // without a length.
        if (type.IsArray)
            return ReadArray(type.GetElementType()!, value, column);
        if (typeof(IDictionary).IsAssignableFrom(type))
            return ReadMap(type, value);
        // A type with no branch above, such as short, ends in ReadObject, where a number fails
        // because it has no properties.
        return typeof(IList).IsAssignableFrom(type) ? ReadList(type, value, column) : ReadObject(type, value);
    }

    private static Array ReadArray(Type element, JsonElement value, string column)
    {
        var result = Array.CreateInstance(element, value.GetArrayLength());
        for (var i = 0; i < result.Length; i++)
            result.SetValue(Read(element, value[i], column), i);
        return result;
    }

    /// <summary>
    /// The element type is the first generic argument, so the type itself must be generic, like
    /// List&lt;int&gt;.
    /// </summary>
    private static IList ReadList(Type type, JsonElement value, string column)
    {
        var result = (IList)Activator.CreateInstance(type)!;
        foreach (var element in value.EnumerateArray())
            result.Add(Read(type.GetGenericArguments()[0], element, column));
        return result;
    }

    // The keys are strings.
    private static IDictionary ReadMap(Type type, JsonElement value)
    {
        var result = (IDictionary)Activator.CreateInstance(type)!;
        // If a name occurs twice, its last value that isn't null wins.
        foreach (var property in value.EnumerateObject())
            if (Read(type.GetGenericArguments()[1], property.Value, property.Name) is { } cell)
                result[property.Name] = cell;
        return result;
    }

    private static object ReadObject(Type type, JsonElement value)
    {
        var result = Activator.CreateInstance(type)!;
        // Names must match the field exactly, including case. Unknown columns are ignored, and
        // fields without a column keep their initial value, such as the empty array in
        // ListArrayInt.
        foreach (var property in value.EnumerateObject())
            if (type.GetField(property.Name, BindingFlags.Public | BindingFlags.Instance) is { } field && Read(field.FieldType, property.Value, property.Name) is { } cell)
                field.SetValue(result, cell);
        return result;
    }
}
