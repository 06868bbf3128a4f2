using Brevonet;

namespace Ternalis;

/// <summary>Reads rows from a text that came from outside.</summary>
public static class CustomConfigRead
{
    /// <param name="text">A JSON array; what stands before it is passed over.</param>
    /// <exception cref="FormatException">It isn't one.</exception>
    public static List<T> ReadConfig<T>(string text)
    {
        var start = text.IndexOf('[');
        return start >= 0 && Json.Instance.ToObject<List<T>>(text[start..]) is { } rows && rows.TrueForAll(static row => row is not null) ? rows : throw new FormatException("There are no rows.");
    }
}
