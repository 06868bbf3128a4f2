/*
 * Looks up the layouts named in src attributes and by window classes, then compares the element
 * names in a window's code with the names in its layout.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Workshop.Checks;

internal static partial class LayoutChecks
{
    private static IEnumerable<Type> Windows => WindowClasses.All.Concat(WindowClasses.Packaged);

    public static IEnumerable<Finding> FindMissingLayouts(Sources sources) =>
    [
        .. sources.Attributes("src").Where(use => !sources.HasContent(use.Value)).Select(use => new Finding(use.Place, $"There is no layout '{use.Value}'.")),
        .. from window in Windows
           let path = WindowClasses.LayoutOf(window)
           where sources.Layout(path) is null
           select new Finding(window.Name, $"The window has no layout '{path}'."),
    ];

    /// <summary>
    /// Skips windows without a layout, which FindMissingLayouts reports. Code is searched only in
    /// the file named after the class.
    /// </summary>
    public static IEnumerable<Finding> FindMissingElements(Sources sources) =>
        from window in Windows
        let path = WindowClasses.LayoutOf(window)
        let layout = sources.Layout(path)
        where layout is not null
        let names = layout.DescendantsAndSelf().Attributes("name").Select(name => name.Value).ToHashSet()
        from use in sources.Code(ElementInCode(), window.Name + ".cs")
        where !names.Contains(use.Match.Groups["name"].Value)
        select new Finding(use.Place, $"'{path}' has no element '{use.Match.Groups["name"].Value}'.");

    /// <summary>
    /// The lookbehind leaves out calls on another object: Get("Title") counts, box.Get("Title")
    /// doesn't.
    /// </summary>
    [GeneratedRegex("""(?<![.\w])Get(<\w+>)?\("(?<name>[^"]+)"\)""")]
    private static partial Regex ElementInCode();
}
