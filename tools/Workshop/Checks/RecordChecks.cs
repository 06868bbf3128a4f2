/*
 * Fills one instance of each saved record type, writes it as JSON, reads it back and writes it
 * again. RecordTypes finds the types through the models that derive from SavedModel, and Filled
 * builds the values by recursion over fields, elements and type arguments. Because the values
 * aren't the defaults, a field that gets lost in reading changes the second text.
 */
using System.Collections;
using System.Reflection;
using Brevonet;
using Diorama;
using Ternalis;

namespace Workshop.Checks;

/// <summary>Checks that everything in a player's records can be saved and read back.</summary>
internal static class RecordChecks
{
    public static IEnumerable<Finding> FindUnreadable(Sources sources)
    {
        // New records read the clock, which needs a session.
        using var session = App.Start(new AppOptions { Name = "workshop", Host = HostKind.Headless }, static () => { });
        foreach (var type in RecordTypes())
        {
            var written = Json.Instance.ToJson(Filled(type)!);
            var read = Json.Instance.GetT(type, Json.Instance.ToObject(written));
            // A field that is null both times would leave the two texts equal, so the word null
            // alone is a finding too.
            if (written.Contains("null", StringComparison.Ordinal) || Json.Instance.ToJson(read!) != written)
                yield return new Finding(type.Name, $"The saved record isn't read back as it was written: {written}");
        }
    }

    /// <summary>
    /// Only exported models that derive directly from SavedModel count; its first type argument is
    /// the record.
    /// </summary>
    private static IEnumerable<Type> RecordTypes() =>
        from model in typeof(MineGameMain).Assembly.GetExportedTypes()
        let saved = model.BaseType
        where saved is { IsGenericType: true } && saved.GetGenericTypeDefinition() == typeof(SavedModel<>)
        select saved.GetGenericArguments()[0];

    // Returns a value that differs from the default.
    private static object? Filled(Type type)
    {
        if (type == typeof(string))
            return "a \"text\"";
        if (type == typeof(bool))
            return true;
        if (type == typeof(DateTime))
            return new DateTime(2031, 2, 3, 4, 5, 6, 789, DateTimeKind.Utc);
        if (type.IsEnum)
            return Enum.ToObject(type, Enum.GetValuesAsUnderlyingType(type).Cast<object>().Last());
        // ChangeType throws for types too small for 1,234,567, such as byte or short.
        if (type.IsPrimitive)
            return Convert.ChangeType(type == typeof(long) ? 638_712_345_678_901_234 : 1_234_567, type);
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 2);
            array.SetValue(Filled(type.GetElementType()!), 0);
            array.SetValue(Filled(type.GetElementType()!), 1);
            return array;
        }

        // Needs a parameterless constructor in a class, and a type that doesn't contain itself, or
        // the recursion wouldn't end.
        var result = Activator.CreateInstance(type)!;
        // Collections get one entry. In other types, a bool that starts as true becomes false, so
        // that it differs too.
        if (result is IDictionary map)
            map.Add(Filled(type.GetGenericArguments()[0])!, Filled(type.GetGenericArguments()[1]));
        else if (result is IList list)
            list.Add(Filled(type.GetGenericArguments()[0]));
        else
            foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
                field.SetValue(result, field.GetValue(result) is bool other ? !other : Filled(field.FieldType));
        return result;
    }
}
