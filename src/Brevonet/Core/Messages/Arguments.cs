/*
 * Converts typed message content to the object array that MsgDispatcher carries, and back.
 * Message<T> packs once per send and unpacks for each listener. Arrays can also come from direct
 * calls to the dispatcher, so Unpack accepts missing and differently typed arguments. A value that
 * cannot be converted throws, and the dispatcher logs it.
 */
using System.Globalization;
using System.Reflection;

namespace Brevonet;

internal static class Arguments<T>
{
    // Only positional records have this method.
    private static readonly ConstructorInfo? Record = typeof(T).GetMethod("Deconstruct") is null ? null : typeof(T).GetConstructors()[0];
    private static readonly bool IsPlain = typeof(T) == typeof(object[]);
    private static readonly ParameterInfo[] Parameters = Record?.GetParameters() ?? [];
    /// <summary>
    /// Follows the constructor's parameter order, which Unpack relies on. Static fields are
    /// initialized from top to bottom, so Record and Parameters must stay above.
    /// </summary>
    private static readonly PropertyInfo[] Members = [.. Parameters.Select(parameter => typeof(T).GetProperty(parameter.Name!)!)];

    public static object[] Pack(T content) => IsPlain ? (object[])(object)content! : Record is null ? [Plain(content)] : [.. Members.Select(member => Plain(member.GetValue(content)))];

    public static T Unpack(object[] args)
    {
        if (IsPlain)
            return (T)(object)args;
        // Takes the first argument and ignores the rest; an empty array or a null gives
        // default(T).
        if (Record is null)
            return args is [{ } only, ..] ? (T)Convert(only, typeof(T)) : default!;
        return (T)Record.Invoke([.. Parameters.Select((parameter, place) => Read(args, place, parameter))]);
    }

    /// <summary>
    /// Enums travel as numbers: PauseSource.AppPause arrives as 1.
    /// </summary>
    private static object Plain(object? value) => value is Enum named ? System.Convert.ChangeType(named, named.GetTypeCode(), CultureInfo.InvariantCulture) : value!;

    private static object? Read(object[] args, int place, ParameterInfo parameter)
    {
        // Some senders leave out the last arguments.
        if (place < args.Length && args[place] is { } value)
            return Convert(value, parameter.ParameterType);
        // Null becomes the zero value of a value type.
        return parameter.HasDefaultValue ? parameter.DefaultValue : null;
    }

    // Some senders pass 1 for true, or a row's id as a string.
    private static object Convert(object value, Type type)
    {
        if (type.IsInstanceOfType(value))
            return value;
        // ChangeType cannot target a nullable type, so int? is converted as int.
        type = Nullable.GetUnderlyingType(type) ?? type;
        // Parse accepts numbers and names alike, so 1, "1" and a member's name all work.
        if (type.IsEnum)
            return Enum.Parse(type, System.Convert.ToString(value, CultureInfo.InvariantCulture)!);
        return System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture);
    }
}
