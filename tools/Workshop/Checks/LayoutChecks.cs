using System.Text.RegularExpressions;
using System.Xml.Linq;
using Brevonet;

namespace Workshop.Checks;

internal static partial class LayoutChecks
{
    public static IEnumerable<Finding> FindMissingLayouts(Sources sources) =>
    [
        .. sources.Attributes("src").Where(use => !sources.HasContent(use.Value)).Select(use => new Finding(use.Place, $"There is no layout '{use.Value}'.")),
        .. WindowClasses.All.Where(window => sources.Layout(PathOf(window)) is null).Select(window => new Finding(window.Name, $"The window has no layout '{PathOf(window)}'.")),
    ];

    /// <summary>Elements that windows fetch by name.</summary>
    public static IEnumerable<Finding> FindMissingElements(Sources sources) =>
        from window in WindowClasses.All
        let layout = sources.Layout(PathOf(window))
        where layout is not null
        let names = layout.DescendantsAndSelf().Attributes("name").Select(name => name.Value).ToHashSet()
        from use in sources.Code(ElementInCode(), window.Name + ".cs")
        where !names.Contains(use.Match.Groups["name"].Value)
        select new Finding(use.Place, $"'{PathOf(window)}' has no element '{use.Match.Groups["name"].Value}'.");

    private static string PathOf(Type window) => "ui/" + ((BaseUI)Activator.CreateInstance(window)!).UIPath.ToLowerInvariant();

    [GeneratedRegex("""(?<![.\w])Get(<\w+>)?\("(?<name>[^"]+)"\)""")]
    private static partial Regex ElementInCode();
}
