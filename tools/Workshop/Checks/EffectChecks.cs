/*
 * Builds a path from each EffectConfig row, with the number in type turned into its EffectKind
 * name, and reports those that the content folder lacks.
 */
using Brevonet;

namespace Workshop.Checks;

internal static class EffectChecks
{
    public static IEnumerable<Finding> FindMissing(Sources sources) =>
        from row in sources.Table("EffectConfig")
        let path = $"effect/{(EffectKind)row.Row.GetProperty("type").GetInt32()}/{row.Row.GetProperty("res").GetString()}"
        where !sources.HasContent(path)
        select new Finding(row.Place, $"There is no effect '{path.ToLowerInvariant()}'.");
}
