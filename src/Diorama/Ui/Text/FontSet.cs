using Diorama.Content;

namespace Diorama.Ui;

/// <summary>The fonts in use. Gives every character a glyph: from the main font, else from the first fallback that has it.</summary>
internal sealed class FontSet
{
    private readonly List<Font> _fonts = [];
    private readonly Dictionary<(int Character, bool Light, bool Number), Glyph> _glyphs = [];
    private readonly HashSet<int> _missing = [];
    private Font? _numbers;
    private bool _isChosen;

    public GlyphAtlas Atlas { get; } = new();

    /// <summary>Grows whenever texts have to be set anew.</summary>
    public int Edition { get; private set; }

    public void Use(params IEnumerable<string> paths)
    {
        var theme = Session.Current.Ui.Theme;
        _isChosen = true;
        _fonts.Clear();
        _fonts.AddRange(paths.Select(path => Load(path, theme)).OfType<Font>());
        _numbers = theme.NumberFont is { } numbers ? Load(numbers, theme) : null;
        _glyphs.Clear();
        Atlas.Clear();
        Edition++;
    }

    /// <param name="light">From the font for running text.</param>
    /// <param name="number">A digit or something between digits: they look the same in all languages.</param>
    public Glyph Find(int character, bool light, bool number)
    {
        if (!_isChosen)
            Use(Session.Current.Ui.Theme.Fonts);
        if (!_glyphs.TryGetValue((character, light, number), out var glyph))
            _glyphs[(character, light, number)] = glyph = Look(character, light, number);
        return glyph;
    }

    /// <summary>Makes room when the atlas is full. To be called between two frames.</summary>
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
        return Glyph.Missing;
    }

    private static Font? Load(string path, Theme theme)
    {
        if (Assets.Now<Face>(path) is not { } face)
            return null;
        var traits = theme.TraitsOf(path);
        return new Font(face, traits.Light == null ? null : Assets.Now<Face>(traits.Light), traits);
    }

    private sealed record Font(Face Face, Face? Light, FontTraits Traits)
    {
        public Glyph? Find(int character, bool light)
        {
            if (light && Light?.Find(character) is > 0 and var thin)
                return new Glyph(Light, thin, Traits);
            return Face.Find(character) is > 0 and var index ? new Glyph(Face, index, Traits) : null;
        }
    }
}
