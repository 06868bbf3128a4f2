/*
 * Reads the helper table out of the source text of HelperKind.cs with a regular expression, then
 * looks up what each row captured: the prop in PropsConfig, its picture and flight layout among
 * the content, and its videos in VideoBtnConfig.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Ternalis;

namespace Workshop.Checks;

/// <summary>Everything that a helper's row in `HelperKind` refers to. In the game, a missing piece only makes an offer disappear.</summary>
internal static partial class HelperChecks
{
    public static IEnumerable<Finding> FindIncomplete(Sources sources)
    {
        var (props, videos) = (Ids("PropsConfig"), Ids("VideoBtnConfig"));
        foreach (var (place, row) in sources.Code(Row(), "HelperKind.cs"))
        {
            // Enum.Parse throws on a name that PropType lacks, which ends the whole check.
            var prop = (int)Enum.Parse<PropType>(row.Groups["prop"].Value);
            if (!props.Contains(prop))
                yield return new Finding(place, $"PropsConfig has no row {prop}.");
            if (!sources.HasContent($"uiatlas/prop/prop_{prop}"))
                yield return new Finding(place, $"There is no picture 'prop/prop_{prop}'.");
            if (!sources.HasContent($"prefabs/{row.Groups["flight"].Value}"))
                yield return new Finding(place, $"There is no layout 'prefabs/{row.Groups["flight"].Value}'.");
            // The pattern fills the group video once or twice per row, and Value would give only
            // the last, so the loop goes through Captures.
            foreach (Capture video in row.Groups["video"].Captures)
                if (!videos.Contains(int.Parse(video.Value, CultureInfo.InvariantCulture)))
                    yield return new Finding(place, $"There is no video offer {video.Value}.");
        }

        HashSet<int> Ids(string table) => [.. sources.Table(table).Select(row => row.Row.GetProperty("id").GetInt32())];
    }

    [GeneratedRegex("""new\(PropType\.(?<prop>\w+), "(?<flight>[^"]+)", (?<video>\d+)(.*\((?<video>\d+), )?""")]
    private static partial Regex Row();
}
