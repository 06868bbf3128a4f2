using System.Globalization;
using System.Reflection;
using System.Text;
using System.Text.RegularExpressions;

namespace Brevonet;

public static partial class JsonTools
{
    private const BindingFlags Fields = BindingFlags.Public | BindingFlags.Instance;

    public static string GetDataType(Type type)
    {
        if (type == typeof(int) || type == typeof(long) || type == typeof(float) || type == typeof(double) || type.IsEnum)
            return DataType.NUMBER;
        if (type == typeof(string) || type == typeof(DateTime))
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
        // JSON can't represent these values.
        float and (float.NaN or float.PositiveInfinity or float.NegativeInfinity) => "0",
        double and (double.NaN or double.PositiveInfinity or double.NegativeInfinity) => "0",
        float real => real.ToString("G7", CultureInfo.InvariantCulture),
        double real => real.ToString("G15", CultureInfo.InvariantCulture),
        Enum choice => choice.ToString("D"),
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => value.ToString() ?? "",
    };

    internal static string Text(object value) => value is DateTime time ? time.ToString("O", CultureInfo.InvariantCulture) : (string)value;

    internal static object FromText(Type type, string text) =>
        type == typeof(DateTime) ? DateTime.Parse(text, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal) : text;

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

    // Names may be cut within an emoji. Its half can't be decoded, and would make all the rest unreadable.
    internal static string ReplaceHalfEmoji(string? json) => HalfEmoji().Replace(json ?? "", @"\uFFFD");

    // Backslashes are doubled in JSON that is a string itself.
    [GeneratedRegex(@"(?<!\\ud[89ab]\w\w\\*)\\ud[c-f]\w\w|\\ud[89ab]\w\w(?!\\+ud[c-f])", RegexOptions.IgnoreCase)]
    private static partial Regex HalfEmoji();
}
