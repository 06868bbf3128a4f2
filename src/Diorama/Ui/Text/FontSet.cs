using Diorama.Content;

namespace Diorama.Ui;

/// <summary>The active fonts. Finds a glyph for each character: in the main font, or in the first fallback that has it.</summary>
internal sealed class FontSet
{
    private readonly List<Font> _fonts = [];
    private readonly Dictionary<(int Character, bool Light, bool Number), Glyph> _glyphs = [];
    private readonly HashSet<int> _missing = [];
    private Font? _numbers;
    private bool _isChosen;

    public GlyphAtlas Atlas { get; } = new();

    public int Edition { get; private set; } // changes when all texts must be laid out again

    public void Use(params IEnumerable<string> paths)
    {
        var theme = Session.Current.Ui.Theme;
        var hadFonts = _isChosen;
        _isChosen = true;
        _fonts.Clear();
        _fonts.AddRange(paths.Select(path => new Font(path, theme.TraitsOf(path))));
        _numbers = theme.NumberFont is { } numbers ? new Font(numbers, theme.TraitsOf(numbers)) : null;
        _glyphs.Clear();
        Atlas.Clear();
        Edition++;
        if (!hadFonts)
            return;
        // Labels that fit their text have another size now.
        foreach (var layer in Session.Current.Ui.Layers)
            foreach (var label in layer.All<Label>(true))
                label.FollowText();
    }

    // Light is the font for running text. Digits, separators in a number and signs of currencies use the same font in all languages.
    public Glyph Find(int character, bool light, bool number)
    {
        if (!_isChosen)
            Use(Session.Current.Ui.Theme.Fonts);
        if (!_glyphs.TryGetValue((character, light, number), out var glyph))
            _glyphs[(character, light, number)] = glyph = Look(character, light, number);
        return glyph;
    }

    // Must be called between frames.
    public void Tidy()
    {
        if (!Atlas.IsFull)
            return;
        _glyphs.Clear();
        Atlas.Clear();
        Edition++;
    }

    private Glyph Look(int character, bool light, bool number)
    {
        if (number && _numbers?.Find(character, light) is { } digit)
            return digit;
        foreach (var font in _fonts)
        {
            if (font.Find(character, light) is { } glyph)
                return glyph;
        }
        if (_fonts.Count > 0 && _missing.Add(character))
            Log.Warn($"No font has the character '{char.ConvertFromUtf32(character)}' (U+{character:X4}).");
        return new Glyph();
    }

    // The font files are loaded on first use, since most fallbacks are never needed.
    private sealed class Font(string path, FontTraits traits)
    {
        private readonly Lazy<Face?> _bold = new(() => Assets.Now<Face>(path));
        private readonly Lazy<Face?> _light = new(() => traits.Light == null ? null : Assets.Now<Face>(traits.Light));

        public Glyph? Find(int character, bool light) => (light ? Find(_light.Value, character) : null) ?? Find(_bold.Value, character);

        private Glyph? Find(Face? face, int character) => face?.Find(character) is > 0 and var index ? new Glyph(face, index, traits) : null;
    }
}
