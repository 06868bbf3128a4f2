using Brevonet;

namespace Ternalis;

public static class CustomConfigRead
{
    /// <exception cref="FormatException">The text is not a JSON array.</exception>
    public static List<T> ReadConfig<T>(string text)
    {
        var start = text.IndexOf('['); // anything before the array is skipped
        return start >= 0 && Json.Instance.ToObject<List<T>>(text[start..]) is { } rows && rows.TrueForAll(static row => row is not null) ? rows : throw new FormatException("There are no rows.");
    }

    public static void ReadConfig<T>(string text, List<T> rows) => rows.AddRange(ReadConfig<T>(text));
}
