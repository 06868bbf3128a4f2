using System.Numerics;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Diorama.Ui;

public class Label : UiNode
{
    private const float SmallestShare = 0.5f;

    private readonly TextBlock _block = new();
    private readonly GlyphRun _run = new();
    private string _text = "";
    private float _fontSize = 38;
    private bool _wrap;
    private bool _shrink;
    private float _maxWidth;
    private bool _light;
    private bool _fixedDigits;
    private bool _isVerbatim;
    private (bool X, bool Y) _fits;

    // The input of the last layout.
    private int _edition = -1;
    private Vector2 _room = new(float.NaN);
    private float _sizeNow;
    private int _atlasEdition;
    private (Area, TextAlign, Rgba, Rgba, TextGradient?)? _painted;

    public Label(string name = "", Node? parent = null) : base(name, parent) { }

    // May contain <b>, <size=…> and <color=#…> with closing tags. Colour tags also work with square brackets.
    public string Text { get => _text; set => Change(ref _text, value ?? ""); }

    public float FontSize { get => _fontSize; set => Change(ref _fontSize, Math.Max(1, value)); }

    public TextAlign Align { get; set; } = TextAlign.Center;

    public bool Wrap { get => _wrap; set => Change(ref _wrap, value); }

    public bool Shrink { get => _shrink; set => Change(ref _shrink, value); } // by up to half, until the text fits the rectangle
    public float MaxWidth { get => _maxWidth; set => Change(ref _maxWidth, value); } // if the rectangle follows the text; longer texts shrink, 0: unlimited

    public Rgba ColorBelow { get; set; } // the colour at the baseline, if Color is only that at the top
    public TextGradient? Gradient { get; set; } // with several colours; replaces Color and ColorBelow

    public Rgba OutlineColor { get; set; }
    public float OutlineWidth { get; set; } // outside the letters
    public Rgba ShadowColor { get; set; }
    public Vector2 ShadowOffset { get; set; }

    public Vector2 TextSize // after wrapping and shrinking
    {
        get
        {
            SetLines(Size);
            return _block.Size * _sizeNow;
        }
    }

    internal bool Light { get => _light; set => Change(ref _light, value); } // the font for running text
    internal bool FixedDigits { get => _fixedDigits; set => Change(ref _fixedDigits, value); }

    /// <summary>Shows markup as plain text. Use it for every text written by players or servers.</summary>
    public bool IsVerbatim { get => _isVerbatim; set => Change(ref _isVerbatim, value); }

    internal bool KeepsSpaces { get; init; } // for typed texts; in others, several spaces are as wide as one
    internal bool TakesEdgeColor { get; set; } // that of the panel below, for outline and shadow
    internal (bool X, bool Y) FitsText { get => _fits; set => Change(ref _fits, value); } // the axes on which the rectangle follows the text

    private protected override void TakeOver(Node original)
    {
        Text = ((Label)original).Text;
        base.TakeOver(original);
    }

    internal float WidthOf(string text) // in this label's style
    {
        var letters = new List<Letter>();
        Tree?.TextReader.Read(text, new TextStyle(_fontSize, _light, _fixedDigits, _isVerbatim, KeepsSpaces), letters);
        return letters.Sum(static letter => letter.Advance) * _fontSize;
    }

    internal float LineHeight => _fontSize * TextBlock.LineHeight;

    // This and the next two methods work only for verbatim texts.
    internal int LineOf(int index)
    {
        SetLines(SizeNow);
        var letters = LettersBefore(index);
        return Math.Max(0, _block.Lines.FindLastIndex(line => line.From <= letters));
    }

    internal Vector2 PlaceOf(int index) // the start of a character, at half the height of its line
    {
        var (line, letters) = (LineOf(index), LettersBefore(index));
        var x = 0f;
        for (var i = _block.Lines.Count > 0 ? _block.Lines[line].From : 0; i < letters; i++)
            x += _block.Letters[i].Advance;
        return new Vector2(RectNow.X + x * _sizeNow, RectNow.Y + RectNow.Height - (line + 0.5f) * LineHeight);
    }

    internal int IndexAt(Vector2 place) // the character with the nearest start
    {
        var (nearest, least) = (0, float.MaxValue);
        for (var i = 0; i <= _text.Length; i++)
        {
            if (i < _text.Length && char.IsLowSurrogate(_text[i]))
                continue;
            var way = PlaceOf(i) - place;
            // The nearest line has priority, then the nearest character in it.
            var distance = MathF.Abs(MathF.Round(way.Y / LineHeight)) * 10_000 + MathF.Abs(way.X);
            if (distance < least)
                (nearest, least) = (i, distance);
        }
        return nearest;
    }

    // Must be called when the text's size has changed.
    internal void FollowText()
    {
        if (_fits != default)
            Invalidate(true);
    }

    internal override (bool X, bool Y) Fits => _fits;

    internal override Vector2 ContentSize(Vector2 size)
    {
        SetLines(new Vector2(_fits.X ? _maxWidth : size.X, 0));
        return _block.Size * _sizeNow;
    }

    internal override void Paint(Canvas canvas)
    {
        if (_text.Length == 0)
            return;
        var area = RectNow;
        SetLines(SizeNow);
        var atlas = Tree!.Glyphs;
        var look = (area, Align, Color, ColorBelow, Gradient);
        if (_painted != look || _atlasEdition != atlas.Edition)
        {
            _painted = look;
            _atlasEdition = atlas.Edition;
            TextSetter.Set(_block, _sizeNow, area, Align, Color, ColorBelow.A > 0 ? ColorBelow : Color, atlas, _run.Glyphs);
            if (Gradient != null)
                GradientSetter.Set(_run.Glyphs, Gradient);
        }
        var edge = TakesEdgeColor ? EdgeColor() : null;
        _run.OutlineColor = edge ?? OutlineColor;
        _run.OutlineWidth = OutlineWidth;
        _run.ShadowColor = edge ?? ShadowColor;
        _run.ShadowOffset = ShadowOffset;
        canvas.Text(_run);
    }

    // Characters outside the basic plane take two chars in the string.
    private int LettersBefore(int index)
    {
        var count = index;
        foreach (var letter in _text.AsSpan(0, index))
            count -= char.IsLowSurrogate(letter) ? 1 : 0;
        return count;
    }

    private void Change<T>(ref T value, T other)
    {
        if (EqualityComparer<T>.Default.Equals(value, other))
            return;
        value = other;
        _edition = -1;
        FollowText();
    }

    private void SetLines(Vector2 room) // 0: unlimited
    {
        if (Tree is not { } tree)
            return;
        var fonts = tree.Fonts;
        if (_edition != fonts.Edition || _edition < 0)
        {
            tree.TextReader.Read(_text, new TextStyle(_fontSize, _light, _fixedDigits, _isVerbatim, KeepsSpaces), _block.Letters);
            _edition = fonts.Edition;
        }
        else if (room == _room)
            return;
        _room = room;
        _painted = null;
        _sizeNow = _fontSize;
        BreakLines(room);
        while (_shrink && !FitsIn(room) && _sizeNow > _fontSize * SmallestShare)
        {
            _sizeNow -= _fontSize * 0.05f;
            BreakLines(room);
        }
    }

    private void BreakLines(Vector2 room) => _block.Break(_wrap ? room.X / _sizeNow : 0, Align is TextAlign.Top or TextAlign.Center or TextAlign.Bottom);

    private bool FitsIn(Vector2 room)
    {
        // The space above the first line and below the last one may overlap the edge.
        var height = (_block.Size.Y - (TextBlock.LineHeight - TextBlock.CapHeight) / 2) * _sizeNow;
        return (room.X <= 0 || _block.Size.X * _sizeNow <= room.X + 0.5f && !_block.CutsWords) && (room.Y <= 0 || height <= room.Y + 0.5f);
    }

    private Rgba? EdgeColor()
    {
        for (var above = Parent; above != null; above = above.Parent)
        {
            if (above is Picture { PanelNow: { } panel })
                return panel.TextEdge;
        }
        return null;
    }
}
