using System.Globalization;
using System.Reflection;

namespace Brevonet;

/// <summary>Turns the content of a <see cref="Message{T}"/> into the arguments of a message and back.</summary>
internal static class Arguments<T>
{
    // Only positional records have a method of this name.
    private static readonly ConstructorInfo? Record = typeof(T).GetMethod("Deconstruct") is null ? null : typeof(T).GetConstructors()[0];
    private static readonly bool IsPlain = typeof(T) == typeof(object[]);
    private static readonly ParameterInfo[] Parameters = Record?.GetParameters() ?? [];
    private static readonly PropertyInfo[] Members = [.. Parameters.Select(parameter => typeof(T).GetProperty(parameter.Name!)!)];

    public static object[] Pack(T content) => IsPlain ? (object[])(object)content! : Record is null ? [Plain(content)] : [.. Members.Select(member => Plain(member.GetValue(content)))];

    public static T Unpack(object[] args)
    {
        if (IsPlain)
            return (T)(object)args;
        if (Record is null)
            return args is [{ } only, ..] ? (T)Convert(only, typeof(T)) : default!;
        return (T)Record.Invoke([.. Parameters.Select((parameter, place) => Read(args, place, parameter))]);
    }

    private static object Plain(object? value) => value is Enum named ? System.Convert.ChangeType(named, named.GetTypeCode(), CultureInfo.InvariantCulture) : value!;

    private static object? Read(object[] args, int place, ParameterInfo parameter)
    {
        if (place < args.Length && args[place] is { } value)
            return Convert(value, parameter.ParameterType);
        // For a value type without a default, null becomes its zero.
        return parameter.HasDefaultValue ? parameter.DefaultValue : null;
    }

    /// <summary>Some senders say 1 for true, or the id of a row as text.</summary>
    private static object Convert(object value, Type type)
    {
        if (type.IsInstanceOfType(value))
            return value;
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsEnum)
            return Enum.Parse(type, System.Convert.ToString(value, CultureInfo.InvariantCulture)!);
        return System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture);
    }
}
