using System.Globalization;
using System.Reflection;
using System.Text;

namespace Brevonet;

public static class JsonTools
{
    private const BindingFlags Fields = BindingFlags.Public | BindingFlags.Instance;

    /// <summary>The <see cref="DataType"/> by which a value of this type is written and read.</summary>
    public static string GetDataType(Type type)
    {
        if (type == typeof(int) || type == typeof(long) || type == typeof(float) || type == typeof(double))
            return DataType.NUMBER;
        if (type == typeof(string))
            return DataType.STRING;
        if (type == typeof(bool))
            return DataType.BOOL;
        if (type.IsGenericType)
            return type.GetGenericArguments().Length > 1 ? DataType.DICTIONARY : DataType.ARRAY;
        if (type.IsArray)
            return DataType.ARRAY;
        return type.IsClass || FieldsOf(type).Length > 0 ? DataType.OBJECT : DataType.OTHER;
    }

    internal static FieldInfo[] FieldsOf(Type type) => type.GetFields(Fields);

    internal static string Number(object value) => value switch
    {
        float real => real.ToString("G7", CultureInfo.InvariantCulture),
        double real => real.ToString("G15", CultureInfo.InvariantCulture),
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => value.ToString() ?? "",
    };

    internal static void WriteString(StringBuilder result, string text)
    {
        result.Append('"');
        foreach (var letter in text)
        {
            _ = letter switch
            {
                '"' => result.Append("\\\""),
                '\\' => result.Append("\\\\"),
                '\n' => result.Append("\\n"),
                '\r' => result.Append("\\r"),
                '\t' => result.Append("\\t"),
                < ' ' => result.Append($"\\u{(int)letter:x4}"),
                _ => result.Append(letter),
            };
        }
        result.Append('"');
    }
}
