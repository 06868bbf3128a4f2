/*
 * Checks AudioConfig in both directions: a ResPath in a row must be a content file, and each
 * public constant in AudioParams must be the id of a row.
 */
using System.Reflection;
using Ternalis;

namespace Workshop.Checks;

internal static class SoundChecks
{
    public static IEnumerable<Finding> FindMissing(Sources sources)
    {
        // ToDictionary throws if two rows have the same id.
        var rows = sources.Table("AudioConfig").ToDictionary(row => row.Row.GetProperty("id").GetInt32());
        foreach (var (place, row) in rows.Values)
            if (row.GetProperty("ResPath").GetString() is { } clip && !sources.HasContent(clip))
                yield return new Finding(place, $"There is no sound '{clip}'.");
        // IsLiteral keeps the constants and leaves out static readonly fields.
        foreach (var sound in typeof(AudioParams).GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral))
            if (!rows.ContainsKey((int)sound.GetRawConstantValue()!))
                yield return new Finding(nameof(AudioParams), $"{sound.Name} has no row in AudioConfig, which art/tables/looks.py defines.");
    }
}
