using Brevonet;

namespace Ternalis;

/// <summary>Reads table rows received from outside.</summary>
public static class CustomConfigRead
{
    /// <param name="text">A JSON array. Anything before it is skipped.</param>
    /// <exception cref="FormatException">The text is not a JSON array.</exception>
    public static List<T> ReadConfig<T>(string text)
    {
        var start = text.IndexOf('[');
        return start >= 0 && Json.Instance.ToObject<List<T>>(text[start..]) is { } rows && rows.TrueForAll(static row => row is not null) ? rows : throw new FormatException("There are no rows.");
    }
}
