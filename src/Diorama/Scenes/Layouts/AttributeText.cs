using System.Globalization;
using System.Numerics;

namespace Diorama.Scenes;

/// <summary>Parses attribute values. Invalid values throw a <see cref="FormatException"/>.</summary>
internal static class AttributeText
{
    public static float Number(ReadOnlySpan<char> text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"'{text}' is no number.");

    public static bool Flag(string text) => text switch
    {
        "true" or "yes" or "1" => true,
        "false" or "no" or "0" => false,
        _ => throw new FormatException($"'{text}' is neither true nor false."),
    };

    public static float[] Numbers(string text, params ReadOnlySpan<int> counts)
    {
        var numbers = Words(text).Select(word => Number(word)).ToArray();
        return counts.Contains(numbers.Length)
            ? numbers
            : throw new FormatException($"'{text}' should be {string.Join(" or ", counts.ToArray())} numbers.");
    }

    public static Vector2 Pair(string text) // a single number counts for both
    {
        var numbers = Numbers(text, 1, 2);
        return new Vector2(numbers[0], numbers[^1]);
    }

    // Alternating x and y.
    public static Vector2[] Points(string text) => [.. Words(text).Select(word => Number(word)).Chunk(2).Select(pair => new Vector2(pair[0], pair[^1]))];

    public static Vector3 Triple(string text) // a single number counts for all three
    {
        var numbers = Numbers(text, 1, 2, 3);
        return numbers.Length == 1 ? new Vector3(numbers[0]) : new Vector3(numbers[0], numbers[1], numbers.Length > 2 ? numbers[2] : 0);
    }

    // Left, top, right and bottom; or horizontal and vertical; or one for all sides.
    public static Ui.Sides Sides(string text)
    {
        var numbers = Numbers(text, 1, 2, 4);
        return numbers.Length == 4 ? new(numbers[0], numbers[1], numbers[2], numbers[3]) : new(numbers[0], numbers[^1], numbers[0], numbers[^1]);
    }

    public static Rgba Color(string text) => Session.Current.Ui.Theme.Color(text); // "#RRGGBB", "#RRGGBBAA" or a name from the theme

    public static T Choice<T>(string text) where T : struct, Enum =>
        Enum.TryParse<T>(text, true, out var choice) && Enum.IsDefined(choice)
            ? choice
            : throw new FormatException($"'{text}' is none of {string.Join(", ", Enum.GetNames<T>())}.");

    public static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
