/*
 * Collects picture paths from sprite attributes, from literals in the code and from two tables,
 * and reports those that exist neither as written nor below uiatlas.
 */
using System.Text.RegularExpressions;

namespace Workshop.Checks;

internal static partial class PictureChecks
{
    public static IEnumerable<Finding> FindMissing(Sources sources)
    {
        var used = new[]
        {
            from use in sources.Attributes("sprite")
            from sprite in use.Value.Split(' ')
            select (use.Place, Path: sprite),
            from use in sources.Code(SpriteInCode())
            select (use.Place, Path: $"{use.Match.Groups["atlas"].Value}/{use.Match.Groups["name"].Value}"),
            InTables(sources),
        };
        // A path may leave out its first folder: shop/coin is also tried as uiatlas/shop/coin.
        return used.SelectMany(uses => uses)
            .Where(use => !sources.HasContent(use.Path) && !sources.HasContent("uiatlas/" + use.Path))
            .Select(use => new Finding(use.Place, $"There is no picture '{use.Path}'."));
    }

    /// <summary>
    /// UnusedChecks also calls this, to know which pictures the tables use. An ico with "prop" in
    /// its name belongs to the folder prop, others to shop: prop_3 gives prop/prop_3. Rows with an
    /// empty ico are left out.
    /// </summary>
    public static IEnumerable<(string Place, string Path)> InTables(Sources sources) =>
    [
        .. from row in sources.Table("ShopMessageConfig")
           let picture = row.Row.GetProperty("ico").GetString()!
           where picture.Length > 0
           select (row.Place, $"{(picture.Contains("prop") ? "prop" : "shop")}/{picture}"),
        .. from row in sources.Table("CardConfig")
           from rarity in row.Row.GetProperty("LevelList").EnumerateArray()
           select (row.Place, $"cardalbum/{rarity}"),
    ];

    // The second form is the icon of a home button.
    [GeneratedRegex("""SetSprite\((\w+, )?"(?<name>[^"]+)", "(?<atlas>[^"]+)"|Icon => "(?<atlas>[^"]+)/(?<name>[^"]+)""")]
    private static partial Regex SpriteInCode();
}
