/*
 * Holds the look of the user interface, read once from an XML file and then asked for by name.
 * Load fills the dictionaries in the order of the file's elements, so a colour, tone or base style
 * must stand before the elements that use it while reading. Looks are only stored as elements;
 * Panel combines one with a tone at the first request and keeps the result. Without a readable
 * file, the fonts found in the assets and the plain panel remain.
 */
using System.Xml;
using System.Xml.Linq;
using Diorama.Content;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>The theme from "ui/theme.xml": colours, panels, styles and font settings.</summary>
internal sealed class Theme
{
    public const string Plain = "plain"; // a panel that is just a rectangle

    private const string File = "ui/theme";

    private readonly Dictionary<string, Rgba> _colors = [];
    /// <summary>
    /// The attributes of each tone except its name, handed to PanelReader when a panel is built.
    /// </summary>
    private readonly Dictionary<string, Dictionary<string, string>> _tones = [];
    private readonly Dictionary<string, XElement> _looks = [];
    /// <summary>
    /// Keyed by the full name, so "card" and "card green" are separate entries. Null marks a name
    /// that was asked for without success.
    /// </summary>
    private readonly Dictionary<string, PanelLook?> _panels = [];
    private readonly Dictionary<string, IReadOnlyDictionary<string, string>> _styles = [];
    private readonly Dictionary<string, FontTraits> _fonts = [];

    public IReadOnlyList<string> Fonts { get; private set; } = [];

    public string? NumberFont { get; private set; } // for digits in all languages

    // Without the file there are no styles, but texts are still readable.
    public static Theme Load()
    {
        var theme = new Theme { Fonts = [.. Assets.List("fonts").Where(static path => path.EndsWith(".ttf", StringComparison.Ordinal))] };
        // Set before the file is read, and Panel looks here first, so a look named "plain" in the
        // file has no effect.
        theme._panels[Plain] = new PanelLook { Top = new Rgba(1, 1, 1), Bottom = new Rgba(1, 1, 1) };
        try
        {
            // Parsing ends before Read starts, so damaged XML leaves the defaults above untouched.
            if (Assets.Exists(File + ".xml") && Assets.Now<TextFile>(File + ".xml") is { } file)
                theme.Read(XElement.Parse(file.Text, LoadOptions.SetLineInfo));
        }
        catch (XmlException error)
        {
            Log.Error($"{File}.xml is damaged: {error.Message}");
            // Posted, since the theme may be loaded on another thread.
            App.Post(static () => App.Fail("The game's look is damaged. Please install the game anew."));
        }
        return theme;
    }

    // Only the fonts that every text needs. Works on any thread.
    public void ReadFonts(AssetStore assets)
    {
        // The order of the fonts matters: only the first is fetched here, with its light variant
        // if it has one.
        foreach (var font in Fonts.Take(1))
        {
            assets.Get<Face>(font);
            if (TraitsOf(font).Light is { } light)
                assets.Get<Face>(light);
        }
    }

    public Rgba Color(string text) // "#RRGGBB", "#RRGGBBAA" or a colour's name
    {
        if (text.StartsWith('#'))
            return Rgba.Hex(text);
        return _colors.TryGetValue(text, out var color) ? color : throw new FormatException($"There is no colour '{text}'.");
    }

    public IEnumerable<string> StyleNames => _styles.Keys;

    public IReadOnlyDictionary<string, string>? Style(string name) => _styles.GetValueOrDefault(name);

    public FontTraits TraitsOf(string font) => _fonts.GetValueOrDefault(font) ?? FontTraits.Plain;

    // The name may include a tone: "card", "button-l green".
    public PanelLook? Panel(string name)
    {
        if (_panels.TryGetValue(name, out var known))
            return known;
        _panels[name] = null; // so that a missing panel is reported only once
        var words = AttributeText.Words(name);
        // "button-l green" takes the look "button-l" and the tone "green". A single word gets an
        // empty tone, whereas an unknown tone gives null and fails like a missing look.
        var tone = words.Length > 1 ? _tones.GetValueOrDefault(words[1]) : [];
        if (tone == null || !_looks.TryGetValue(words[0], out var look))
        {
            Log.Error($"The theme has no panel '{name}'.");
            return null;
        }
        return _panels[name] = ReadPanel(look, name, tone);
    }

    private void Read(XElement file)
    {
        Fonts = AttributeText.Words(file.Attribute("fonts")?.Value ?? "");
        NumberFont = file.Attribute("digits")?.Value;
        foreach (var element in file.Elements())
        {
            var source = new LayoutSource(element, File, null);
            source.Try(source.Kind, () => Read(source));
        }
    }

    private void Read(LayoutSource source)
    {
        // Names are unique only within one kind of element; a later element with the same kind and
        // name replaces the earlier one.
        var name = source["name"] ?? throw new FormatException("It needs a name.");
        switch (source.Kind)
        {
            case "color":
                _colors[name] = Color(source["value"] ?? "");
                break;
            case "font":
                _fonts[name] = new FontTraits(
                    AttributeText.Number(source["scale"] ?? "1"),
                    AttributeText.Number(source["spacing"] ?? "0"),
                    source["light"]);
                break;
            case "tone":
                _tones[name] = source.Attributes.Where(static pair => pair.Key != "name").ToDictionary();
                break;
            case "look":
                _looks[name] = source.Element;
                break;
            case "style":
                ReadStyle(name, source);
                break;
            default:
                throw new FormatException("A theme has no such element.");
        }
    }

    // A "*" in the name creates a style for each tone. "is" names a base style.
    private void ReadStyle(string name, LayoutSource source)
    {
        if (!name.Contains('*'))
        {
            AddStyle(name, source, "");
            return;
        }
        // With the tones "green" and "red", "button *" becomes "button green" and "button red".
        // Tones that follow later in the file are not included.
        foreach (var tone in _tones.Keys)
            AddStyle(name.Replace("*", tone), source, tone);
    }

    private void AddStyle(string name, LayoutSource source, string tone)
    {
        var style = new Dictionary<string, string>();
        // The base is copied, so replacing it later doesn't change this style. Its name may
        // contain "*" too, which lets each tone's style build on the base of the same tone.
        if (source["is"]?.Replace("*", tone) is { } basis)
        {
            foreach (var (attribute, value) in Style(basis) ?? throw new FormatException($"There is no style '{basis}' before it."))
                style[attribute] = value;
        }
        // Comes after the base, so that the style's own attributes win. For a style without "*" in
        // its name the tone is empty, which removes any "*" from its values.
        foreach (var (attribute, value) in source.Attributes)
        {
            if (attribute is not ("name" or "is"))
                style[attribute] = value.Replace("*", tone);
        }
        _styles[name] = style;
    }

    private PanelLook ReadPanel(XElement element, string name, Dictionary<string, string> tone)
    {
        // This empty look is the result if the reader fails before it can assign its own, and
        // Panel then keeps it for later requests.
        var look = new PanelLook();
        new LayoutSource(element, File, null).Try(name, () => look = new PanelReader(this, element, tone).Read(name));
        return look;
    }
}
