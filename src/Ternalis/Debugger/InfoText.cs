using System.Numerics;
using Diorama;

namespace CommonGameModule.Debugger;

public static class InfoText
{
    private const int Step = 1024;

    private static readonly string[] Units = ["KB", "MB", "GB", "TB", "PB", "EB"];

    public static string Of(float value) => $"{value:G7}";

    public static string Of(double value) => $"{value:G15}";

    public static string Of(Vector2 value) => $"({value.X:F1}, {value.Y:F1})";

    public static string Of(Vector3 value) => $"({value.X:F1}, {value.Y:F1}, {value.Z:F1})";

    public static string Of(Area value) => $"(x:{value.X:F2}, y:{value.Y:F2}, width:{value.Width:F2}, height:{value.Height:F2})";

    public static string Bytes(long count)
    {
        if (count < Step)
            return $"{count} Bytes";
        var unit = 0;
        for (var rest = count / Step; rest >= Step; rest /= Step)
            unit++;
        return $"{count / MathF.Pow(Step, unit + 1):F2} {Units[unit]}";
    }
}
