/*
 * Merges what applies to one XML element into a single set of attributes. Styles come first, then
 * the element's own attributes, then those of a "use" element, and each step overwrites the one
 * before. Errors found while reading are logged with file and line, so that the rest of the layout
 * can still be read.
 */
using System.Xml;
using System.Xml.Linq;
using Diorama.Ui;

namespace Diorama.Scenes;

/// <summary>An element of a layout file, including the attributes of its styles.</summary>
internal sealed class LayoutSource
{
    private readonly Dictionary<string, string> _attributes = [];

    public LayoutSource(XElement element, string path, Theme? theme, LayoutSource? user = null)
    {
        Element = element;
        Path = path;
        if (theme != null && element.Attribute("style") is { } styles)
        {
            // Later styles win: with "a b", a value in b replaces the same one in a.
            foreach (var style in AttributeText.Words(styles.Value))
            {
                if (theme.Style(style) is { } attributes)
                    Take(attributes);
                else
                    Complain($"There is no style '{style}'.");
            }
        }
        foreach (var attribute in element.Attributes())
            _attributes[attribute.Name.LocalName] = attribute.Value;
        // The attributes of a "use" element have priority over those of the layout that it includes.
        foreach (var (name, value) in user?.Attributes ?? new Dictionary<string, string>())
        {
            // These two concern the "use" element itself, so the included layout keeps its own.
            if (name is not ("src" or "when"))
                _attributes[name] = value;
        }
    }

    public XElement Element { get; }
    public string Path { get; }
    public string Kind => Element.Name.LocalName;
    public IReadOnlyDictionary<string, string> Attributes => _attributes;

    public string Place => $"{Path}, line {((IXmlLineInfo)Element).LineNumber}"; // for error messages

    public string? this[string name] => _attributes.GetValueOrDefault(name);

    // Styles may contain attributes for other elements.
    public bool IsOwn(string name) => Element.Attribute(name) != null;

    public void Complain(string text) => Log.Error($"{Place}: {text}"); // reading continues

    /// <summary>
    /// Only format errors are caught. Whatever the action should have assigned keeps its earlier
    /// value, so callers set a default first.
    /// </summary>
    public void Try(string name, Action read)
    {
        try
        {
            read();
        }
        catch (FormatException error)
        {
            Complain($"{name}: {error.Message}");
        }
    }

    private void Take(IReadOnlyDictionary<string, string> attributes)
    {
        foreach (var (name, value) in attributes)
            _attributes[name] = value;
    }
}
