/*
 * Adds up the sizes of a type's instance fields by reflection and keeps the sum for each type.
 * References count as one pointer, and padding between fields isn't counted.
 */
using System.Reflection;

namespace Diorama.Tools;

/// <summary>Calculates the size of an object, without the objects it refers to.</summary>
internal static class ObjectSize
{
    private static readonly Dictionary<Type, long> Known = [];

    public static long Of(Type type)
    {
        // In a 64-bit process, a class with an int and a string gives 16 + 4 + 8 = 28.
        if (!Known.TryGetValue(type, out var size))
            Known[type] = size = 2 * nint.Size + Fields(type).Sum(static field => SizeOf(field.FieldType)); // with the object's header
        return size;
    }

    /// <summary>
    /// Reflection doesn't return the private fields of base classes, so each level is asked for its
    /// own.
    /// </summary>
    private static IEnumerable<FieldInfo> Fields(Type? type) => type == null ? []
        : type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly).Concat(Fields(type.BaseType));

    private static long SizeOf(Type type) =>
        !type.IsValueType || type.IsPointer || type == typeof(nint) || type == typeof(nuint) ? nint.Size
        : type.IsEnum ? SizeOf(type.GetEnumUnderlyingType())
        : Type.GetTypeCode(type) switch
        {
            TypeCode.Boolean or TypeCode.Byte or TypeCode.SByte => 1,
            TypeCode.Char or TypeCode.Int16 or TypeCode.UInt16 => 2,
            TypeCode.Int32 or TypeCode.UInt32 or TypeCode.Single => 4,
            TypeCode.Int64 or TypeCode.UInt64 or TypeCode.Double => 8,
            _ => Fields(type).Sum(static field => SizeOf(field.FieldType)),
        };
}
