/*
 * Walks through a record type and the types of its fields, and throws NotSupportedException at the
 * first one that could not be stored and read back. The public Check starts the walk, PartsOf
 * judges one type and returns the types it contains, and the private Check repeats this for them.
 * Types that passed are remembered for the whole process.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Brevonet;

/// <summary>Checks that <see cref="Json"/> can write and read a record completely, so that unsupported fields are found before a player loses data.</summary>
public static class RecordType
{
    private static readonly ConcurrentDictionary<Type, bool> Checked = [];

    public static void Check(Type type)
    {
        if (Checked.ContainsKey(type))
            return;

        // The results are stored after the walk has succeeded, so a type that fails, or that
        // contains one that fails, throws again at the next check.
        var found = new HashSet<Type>();
        Check(type, type.Name, found);
        foreach (var good in found)
            Checked.TryAdd(good, true);
    }

    private static void Check(Type type, string place, HashSet<Type> found)
    {
        // A type is marked before its parts are visited, so a record that contains itself, such as
        // a tree node, doesn't recurse forever.
        if (!found.Add(type))
            return;
        foreach (var part in PartsOf(type, place))
            Check(part.Type, part.Place, found);
    }

    private static IEnumerable<(Type Type, string Place)> PartsOf(Type type, string place)
    {
        switch (JsonTools.GetDataType(type))
        {
            case DataType.NUMBER or DataType.STRING or DataType.BOOL:
                return [];
            case DataType.ARRAY when type.IsArray:
                return [(type.GetElementType()!, place)];
            case DataType.ARRAY when IsMade(type) && type.IsAssignableTo(typeof(IList)):
                return [(type.GetGenericArguments()[0], place)];
            case DataType.DICTIONARY when IsMade(type) && type.IsAssignableTo(typeof(IDictionary)) && IsKey(type.GetGenericArguments()[0]):
                return [(type.GetGenericArguments()[1], place)];
            case DataType.OBJECT when IsMade(type) && JsonTools.FieldsOf(type) is { Length: > 0 } fields:
                if (type.GetProperties(BindingFlags.Public | BindingFlags.Instance).FirstOrDefault(property => property.SetMethod is { IsPublic: true }) is { } property)
                    throw new NotSupportedException($"'{type.Name}.{property.Name}' is a property and would not be stored. Make it a field.");
                return fields.Select(field => (field.FieldType, $"{type.Name}.{field.Name}"));
            default:
                throw new NotSupportedException($"'{place}' would not be read back: it can't hold a {type}.");
        }
    }

    /// <summary>
    /// Matches how RecordReader reads keys: strings are used as they are, and others are parsed as
    /// numbers.
    /// </summary>
    private static bool IsKey(Type type) => JsonTools.GetDataType(type) == DataType.NUMBER || type == typeof(string);

    /// <summary>
    /// Activator.CreateInstance needs a public constructor without parameters, except for structs.
    /// Interfaces count as abstract, so a field of type IList&lt;int&gt; is refused.
    /// </summary>
    private static bool IsMade(Type type) => !type.IsAbstract && (type.IsValueType || type.GetConstructor(Type.EmptyTypes) is not null);
}
