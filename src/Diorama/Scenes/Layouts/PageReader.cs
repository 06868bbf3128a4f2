/*
 * Turns the "when" attribute and the "set" children of an element into page rules. Read first
 * collects the differing attributes by state and page in _changes. AddRules then fills the gaps of
 * each page, parses the values and adds one rule per attribute and state, except that all
 * placement attributes share one rule because the rectangle depends on them together.
 */
using Diorama.Ui;

namespace Diorama.Scenes;

/// <summary>Finds the properties that depend on a state, from the "when" attribute and the "set" elements.</summary>
internal sealed class PageReader(LayoutSource source, ElementKind kind, LayoutSpace space, ElementKind? button, OwnWords words)
{
    /// <summary>
    /// AddRules compares with these two instances to tell the states of a button from those of the
    /// layout.
    /// </summary>
    private static readonly StatePlan Press = new("Press", Button.PressPages);
    private static readonly StatePlan On = new("On", Toggle.OnPages);

    // For each state: the attributes that differ, by page.
    private readonly Dictionary<StatePlan, Dictionary<string, string>[]> _changes = [];

    public void Read(List<PageRule> rules)
    {
        if (source["when"] is { } when && Understand(source, when) is { } shown)
        {
            // With pages a, b and c, "S=b|c" makes "active" false, true, true. A "set" element is
            // read later and can overwrite this.
            foreach (var (index, changes) in Changes(shown.State).Index())
                changes["active"] = shown.Pages.Contains(index) ? source["active"] ?? "true" : "false";
        }
        foreach (var element in source.Element.Elements("set"))
        {
            // No theme is passed, so a "style" in a "set" element isn't expanded.
            var set = new LayoutSource(element, source.Path, null);
            if (Understand(set, set["when"] ?? "") is not { } pages)
                continue;
            foreach (var page in pages.Pages)
                foreach (var (name, value) in set.Attributes)
                    if (name != "when")
                        Changes(pages.State)[page][name] = value;
        }
        foreach (var (state, changes) in _changes)
            AddRules(state, changes, rules);
    }

    private void AddRules(StatePlan state, Dictionary<string, string>[] changes, List<PageRule> rules)
    {
        var names = changes.SelectMany(static page => page.Keys).ToHashSet();
        // Removed from the names as well, so that the loop below doesn't meet them again.
        if (names.RemoveWhere(PlacementReader.Attributes.Contains) > 0)
        {
            // Each page gets a complete placement: if the element has w="100" and a page sets only
            // x="20", that page uses both.
            source.Try("set", () => Add([.. changes.Select(page =>
                PlacementReader.Read(name => page.GetValueOrDefault(name) ?? source[name], PlacementReader.OwnSize(source, kind)))],
                static placement => node => ((UiNode)node).SetPlacement(placement, true)));
        }
        foreach (var name in names)
        {
            // A page without a value falls back to the element's own, then to the default, so
            // leaving a page undoes its change.
            if (kind.Find(name) is { } attribute)
                source.Try(name, () => Add([.. changes.Select(page => page.GetValueOrDefault(name) ?? source[name] ?? attribute.Other)], attribute.Read));
            else if (words.Attributes.TryGetValue(name, out var apply))
                Add([.. changes.Select(page => page.GetValueOrDefault(name) ?? source[name] ?? "")], value => node => apply((Node)node, value));
            else
                source.Complain($"'{source.Kind}' has no attribute '{name}'.");
        }

        void Add<T>(T[] values, Func<T, Action<object>> read) where T : notnull
        {
            // Equal values get the same setter, which is how PageRule.Differs can compare pages.
            // Parsing happens here, before the rule is added, so a bad value leaves no rule
            // behind.
            var setters = values.Distinct().ToDictionary(static value => value, read);
            rules.Add(new PageRule(state.Name, state == Press || state == On, [.. values.Select(value => setters[value])]));
        }
    }

    private Dictionary<string, string>[] Changes(StatePlan state)
    {
        if (!_changes.TryGetValue(state, out var changes))
            _changes[state] = changes = [.. state.Pages.Select(static _ => new Dictionary<string, string>())];
        return changes;
    }

    // Parses "State=page|page".
    private (StatePlan State, int[] Pages)? Understand(LayoutSource place, string when)
    {
        var parts = when.Split('=');
        var name = parts[0].Trim();
        // Outside a button, "Press" is an ordinary name that the layout may declare, as is "On"
        // outside a toggle.
        var state = name == "Press" && button != null ? Press
            : name == "On" && button?.Type == typeof(Toggle) ? On
            : space.FindState(name);
        if (state == null || parts.Length != 2)
        {
            place.Complain($"There is no state '{when}'.");
            return null;
        }
        // One unknown page gives -1 and rejects the whole condition.
        var pages = parts[1].Split('|').Select(page => Array.IndexOf(state.Pages, page.Trim())).ToArray();
        if (!pages.Contains(-1))
            return (state, pages);
        place.Complain($"'{when}' names a page that the state does not have.");
        return null;
    }
}
