/*
 * Typed access to the session's settings, which PrefsFile keeps as strings. Numbers are written
 * and parsed with the invariant culture, so a saved "0.5" reads the same under every system
 * language.
 */
using System.Globalization;

namespace Diorama.Storage;

/// <summary>Small settings. They are saved automatically.</summary>
public static class Prefs
{
    private static PrefsFile File => Session.Current.Preferences;

    /// <summary>
    /// A missing key and unreadable text both give the fallback: "0.5", stored as a float, isn't an
    /// integer and returns other.
    /// </summary>
    public static int Get(string key, int other) =>
        int.TryParse(File.Get(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : other;

    public static float Get(string key, float other) =>
        float.TryParse(File.Get(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : other;

    public static string Get(string key, string other) => File.Get(key) ?? other;

    public static void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Set(string key, float value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Set(string key, string value) => File.Set(key, value);

    public static bool Has(string key) => File.Get(key) != null;

    public static void Remove(string key) => File.Set(key, null);

    public static void Save() => File.Save();
}
