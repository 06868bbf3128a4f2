/*
 * Reports video and gvideo elements whose id isn't in VideoBtnConfig. The ids are compared as
 * text, so 07 in a layout doesn't match the row 7.
 */
using System.Globalization;

namespace Workshop.Checks;

internal static class VideoChecks
{
    public static IEnumerable<Finding> FindUnknownOffers(Sources sources)
    {
        var offers = sources.Table("VideoBtnConfig").Select(row => row.Row.GetProperty("id").GetInt32().ToString(CultureInfo.InvariantCulture)).ToHashSet();
        return sources.Attributes("id")
            .Where(use => use.Element.Name.LocalName is "video" or "gvideo" && !offers.Contains(use.Value))
            .Select(use => new Finding(use.Place, $"There is no video offer {use.Value}."));
    }
}
