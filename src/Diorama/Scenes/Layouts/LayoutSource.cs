using System.Xml;
using System.Xml.Linq;
using Diorama.Ui;

namespace Diorama.Scenes;

/// <summary>An element as it stands in the file, with the attributes of its styles.</summary>
internal sealed class LayoutSource
{
    private readonly Dictionary<string, string> _attributes = [];

    /// <param name="user">The "use" element that puts this one in its place. Its attributes come on top.</param>
    public LayoutSource(XElement element, string path, Theme? theme, LayoutSource? user = null)
    {
        Element = element;
        Path = path;
        if (theme != null && element.Attribute("style") is { } styles)
        {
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
        foreach (var (name, value) in user?.Attributes ?? new Dictionary<string, string>())
        {
            if (name is not ("src" or "when"))
                _attributes[name] = value;
        }
    }

    public XElement Element { get; }
    public string Path { get; }
    public string Kind => Element.Name.LocalName;
    public IReadOnlyDictionary<string, string> Attributes => _attributes;

    /// <summary>For messages.</summary>
    public string Place => $"{Path}, line {((IXmlLineInfo)Element).LineNumber}";

    public string? this[string name] => _attributes.GetValueOrDefault(name);

    /// <summary>Whether the attribute stands in the file and not only in a style, which may serve several kinds of elements.</summary>
    public bool IsOwn(string name) => Element.Attribute(name) != null;

    /// <summary>Logs what is wrong here. Reading goes on.</summary>
    public void Complain(string text) => Log.Error($"{Place}: {text}");

    /// <summary>Complains when a value cannot be read.</summary>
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
