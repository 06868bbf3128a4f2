/*
 * Turns the XML of a layout into a tree of LayoutElement, from which nodes are built later. The
 * public Read opens a LayoutSpace, and the private one then handles an element's attributes, rules
 * and children, calling itself through ReadChild. The space gathers the names, states and
 * transitions of one layout or one template element. A "use" element starts another reader that
 * points back to this one, which is how circular use is noticed.
 */
using System.Xml.Linq;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Ui;

namespace Diorama.Scenes;

/// <summary>Parses a layout file. Unknown elements and attributes are logged with file and line, and skipped.</summary>
internal sealed class TemplateReader(string path, TemplateReader? user = null)
{
    private readonly OwnWords _words = Session.Current.Words;
    private readonly Theme _theme = Session.Current.Ui.Theme;

    // Creates the element definitions in advance. Works on any thread.
    public static void Prepare() => _ = UiWords.All.Count + SceneWords.All.Count;

    /// <summary>
    /// An unknown root throws, while an unknown child is only reported and skipped. The "use"
    /// source reaches only the root, since SourceOf passes none to the elements below.
    /// </summary>
    public LayoutElement Read(XElement root, LayoutSource? use = null)
    {
        var source = new LayoutSource(root, path, _theme, use);
        return Read(source, KindOf(source) ?? throw new FormatException($"A layout cannot begin with '{source.Kind}'."), OpenSpace(root, null), null, true);
    }

    /// <summary>
    /// The button is the kind of the nearest enclosing Button, or of the element itself if it is
    /// one, and is handed down to all children. Only the root of a layout and template elements
    /// open a space.
    /// </summary>
    private LayoutElement Read(LayoutSource source, ElementKind kind, LayoutSpace space, ElementKind? button, bool opensSpace)
    {
        if (kind.Type.IsAssignableTo(typeof(Button)))
            button = kind;
        // A layout's root without a name is called after its file, so the path "ui/shop.xml" gives
        // "shop". Other elements, and templates, get an empty name.
        var element = new LayoutElement
        {
            Name = source["name"] ?? (opensSpace && source.Kind != "template" ? Path.GetFileNameWithoutExtension(path) : ""),
            Kind = kind,
            IsComponent = kind.Type.IsAssignableTo(typeof(Component)),
            IsTemplate = source.Kind == "template",
            Space = opensSpace ? space : null,
        };
        ReadAttributes(source, kind, element);
        new PageReader(source, kind, space, button, _words).Read(element.Rules);
        foreach (var child in source.Element.Elements())
            ReadChild(SourceOf(child), element, space, button);
        return element;
    }

    private void ReadAttributes(LayoutSource source, ElementKind kind, LayoutElement element)
    {
        if (kind.Type.IsAssignableTo(typeof(UiNode)))
            element.Setters.AddRange(PlacementReader.Setters(source, kind));

        // Setters follow the Order of the kind's attributes, not the order in the file. Attributes
        // with equal Order keep their sequence, since OrderBy is stable.
        var known = source.Attributes
            .Select(pair => (Kind: kind.Find(pair.Key), pair.Key, pair.Value))
            .Where(item => item.Kind != null)
            .OrderBy(item => item.Kind!.Order);
        foreach (var (attribute, name, value) in known)
            source.Try(name, () => element.Setters.Add(attribute!.Read(value)));

        foreach (var (name, value) in source.Attributes)
        {
            // Unlike the kind's attributes, whose values are read now, a word of the game gets its
            // text each time the setter runs on a node. A name known to both adds both setters,
            // this one later.
            if (_words.Attributes.TryGetValue(name, out var apply))
                element.Setters.Add(node => Guard.Run(() => apply((Node)node, value), source.Place));
            else if (kind.Find(name) == null && !ElementKind.IsGeneral(name) && source.IsOwn(name))
                source.Complain($"'{source.Kind}' has no attribute '{name}'.");
        }
    }

    private void ReadChild(LayoutSource source, LayoutElement parent, LayoutSpace space, ElementKind? button)
    {
        switch (source.Kind)
        {
            // OpenSpace has already collected the states, and neither element becomes a child.
            case "states" or "set":
                return;
            case "transition":
                // An exception in a track or mark comes before Add, so the whole transition is
                // left out, not just the faulty part.
                source.Try("transition", () => space.Transitions.Add(ReadTransition(source)));
                return;
            case "use":
                ReadUse(source, parent, space, button);
                return;
        }
        // Built-in kinds win over the game's own elements of the same name.
        if (KindOf(source) is { } kind)
        {
            var isTemplate = source.Kind == "template";
            // A template's content gets a space of its own inside the outer one, but the
            // template's own name is entered in the outer space below.
            parent.Children.Add(Read(source, kind, isTemplate ? OpenSpace(source.Element, space) : space, button, isTemplate));
        }
        else if (_words.Elements.TryGetValue(source.Kind, out var add))
            parent.Additions.Add((add, source));
        else
        {
            source.Complain($"There is no element '{source.Kind}'.");
            return;
        }
        AddName(source, parent, space);
    }

    // Replaces a "use" element by another layout.
    private void ReadUse(LayoutSource source, LayoutElement parent, LayoutSpace space, ElementKind? button)
    {
        if (Assets.Now<Template>(source["src"] ?? "") is not { } used)
        {
            source.Complain($"There is no layout '{source["src"]}' to use.");
            return;
        }
        // Must come before the used file is read, or the recursion would not end. If A uses B and
        // B uses A, the reader of B asks its user, the reader of A, and gets true.
        if (IsReading(used.Path))
        {
            source.Complain("The layout uses itself.");
            return;
        }
        // Reads the file anew instead of taking used.Root, because the result depends on this
        // "use" element. The used layout gets neither the outer space nor the enclosing button.
        var element = new TemplateReader(used.Path, this).Read(used.File, source);
        // Adds the rules of the "use" element itself to those of the used root. These are read
        // with the user's space and button.
        new PageReader(source, element.Kind, space, button, _words).Read(element.Rules);
        parent.Children.Add(element);
        AddName(source, parent, space);
    }

    // The user is the reader of the layout that includes this one.
    private bool IsReading(string layout) => path == layout || user?.IsReading(layout) == true;

    /// <summary>
    /// A repeated name is only reported, since the element is already in the parent. Names that
    /// ShareBar counts as parts of the parent's type are not entered, so they may repeat within a
    /// space.
    /// </summary>
    private static void AddName(LayoutSource source, LayoutElement parent, LayoutSpace space)
    {
        if (source["name"] is { } name && !ShareBar.IsPart(parent.Kind.Type, name) && !space.Names.Add(name))
            source.Complain($"There are two elements '{name}'.");
    }

    private static TransitionPlan ReadTransition(LayoutSource source) => new(
        source["name"] ?? "",
        [.. source.Element.Elements("track").Select(track => ReadTrack(new LayoutSource(track, source.Path, null)))],
        [.. source.Element.Elements("mark").Select(mark => ReadMark(new LayoutSource(mark, source.Path, null)))],
        AttributeText.Flag(source["loop"] ?? "false"));

    private static TransitionMark ReadMark(LayoutSource source) => new(source["name"] ?? "", AttributeText.Number(source["at"] ?? "0"), source["text"] ?? "");

    private static TrackPlan ReadTrack(LayoutSource source)
    {
        // Holds a count and optionally a Loop, so "2" alone means 2 with Loop.Restart. The cast
        // below drops any fraction of the count.
        var repeat = AttributeText.Words(source["repeat"] ?? "1");
        var value = source["value"] ?? "";
        // A missing "from" stays null instead of becoming 0, whereas a missing "to" or an unlisted
        // "value" throws.
        return new TrackPlan(
            source["node"] ?? "",
            TrackPlan.Values.Contains(value) ? value : throw new FormatException($"'{value}' is none of {string.Join(", ", TrackPlan.Values)}."),
            source["from"] is { } from ? TrackPlan.Number(from) : null,
            TrackPlan.Number(source["to"] ?? throw new FormatException("A track needs 'to'.")),
            AttributeText.Number(source["at"] ?? "0"),
            AttributeText.Number(source["time"] ?? "0"),
            AttributeText.Choice<Ease>(source["ease"] ?? "OutQuad"),
            (int)AttributeText.Number(repeat[0]),
            repeat.Length > 1 ? AttributeText.Choice<Loop>(repeat[1]) : Loop.Restart);
    }

    private LayoutSource SourceOf(XElement element) => new(element, path, _theme);

    private static ElementKind? KindOf(LayoutSource source) => UiWords.All.GetValueOrDefault(source.Kind) ?? SceneWords.All.GetValueOrDefault(source.Kind);

    // Collects the states first, since elements may refer to states declared after them.
    private LayoutSpace OpenSpace(XElement root, LayoutSpace? outer)
    {
        var space = new LayoutSpace(outer);
        Collect(root);
        return space;

        // Looks at all depths, so states declared inside a nested element belong to the whole
        // space. It stops at templates, whose states are collected when ReadChild opens their own
        // space.
        void Collect(XElement element)
        {
            foreach (var child in element.Elements())
            {
                if (child.Name.LocalName == "states")
                    space.States.Add(new StatePlan(child.Attribute("name")?.Value ?? "", AttributeText.Words(child.Attribute("pages")?.Value ?? "")));
                else if (child.Name.LocalName != "template")
                    Collect(child);
            }
        }
    }
}
