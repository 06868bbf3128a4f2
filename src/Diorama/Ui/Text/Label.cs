using System.Numerics;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A text.</summary>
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

    // What the letters, the lines and the run were made from.
    private int _edition = -1;
    private Vector2 _room = new(float.NaN);
    private float _sizeNow;
    private int _atlasEdition;
    private (Area, TextAlign, Rgba, Rgba, TextGradient?)? _painted;

    public Label(string name = "", Node? parent = null) : base(name, parent) { }

    /// <summary>May contain <c>&lt;b&gt;</c>, <c>&lt;size=…&gt;</c> and <c>&lt;color=#…&gt;</c> with their ends, the last also in square brackets.</summary>
    public string Text { get => _text; set => Change(ref _text, value ?? ""); }

    public float FontSize { get => _fontSize; set => Change(ref _fontSize, Math.Max(1, value)); }

    public TextAlign Align { get; set; } = TextAlign.Center;

    /// <summary>Breaks lines that are too long for the rectangle.</summary>
    public bool Wrap { get => _wrap; set => Change(ref _wrap, value); }

    /// <summary>Sets the text smaller, down to half, until it fits the rectangle.</summary>
    public bool Shrink { get => _shrink; set => Change(ref _shrink, value); }

    /// <summary>Where a rectangle that follows its text stops growing, so that the text shrinks. 0: never.</summary>
    public float MaxWidth { get => _maxWidth; set => Change(ref _maxWidth, value); }

    /// <summary>The colour at the baseline, for a gradient from <see cref="UiNode.Color"/> above. Transparent: no gradient.</summary>
    public Rgba ColorBelow { get; set; }

    /// <summary>Several colours above each other, instead of <see cref="UiNode.Color"/> and <see cref="ColorBelow"/>.</summary>
    public TextGradient? Gradient { get; set; }

    public Rgba OutlineColor { get; set; }

    /// <summary>Lies outside the letters.</summary>
    public float OutlineWidth { get; set; }

    public Rgba ShadowColor { get; set; }
    public Vector2 ShadowOffset { get; set; }

    /// <summary>What the text takes up in its rectangle, as it is set there.</summary>
    public Vector2 TextSize
    {
        get
        {
            SetLines(Size);
            return _block.Size * _sizeNow;
        }
    }

    /// <summary>For running text: the lighter font, when the main one has such a companion.</summary>
    internal bool Light { get => _light; set => Change(ref _light, value); }

    /// <summary>All digits get the same width.</summary>
    internal bool FixedDigits { get => _fixedDigits; set => Change(ref _fixedDigits, value); }

    /// <summary>Prints markup as it stands. For every text that players or servers have written.</summary>
    public bool IsVerbatim { get => _isVerbatim; set => Change(ref _isVerbatim, value); }

    /// <summary>Outline and drop take the edge colour of the panel that the text stands on.</summary>
    internal bool TakesEdgeColor { get; set; }

    /// <summary>On which axes the rectangle follows the text.</summary>
    internal (bool X, bool Y) FitsText { get => _fits; set => Change(ref _fits, value); }

    private protected override void TakeOver(Node original)
    {
        Text = ((Label)original).Text;
        base.TakeOver(original);
    }

    /// <summary>How wide a text would be in this label's style.</summary>
    internal float WidthOf(string text)
    {
        var letters = new List<Letter>();
        Tree?.TextReader.Read(text, new TextStyle(_fontSize, _light, _fixedDigits, _isVerbatim), letters);
        return letters.Sum(static letter => letter.Advance) * _fontSize;
    }

    internal float LineHeight => _fontSize * TextBlock.LineHeight;

    /// <summary>The line of a letter, in a text that is set as it stands.</summary>
    internal int LineOf(int index)
    {
        SetLines(SizeNow);
        return Math.Max(0, _block.Lines.FindLastIndex(line => line.From <= LettersBefore(index)));
    }

    /// <summary>Where a letter of such a text begins, in the middle of its line.</summary>
    internal Vector2 PlaceOf(int index)
    {
        var line = LineOf(index);
        var x = 0f;
        for (var i = _block.Lines.Count > 0 ? _block.Lines[line].From : 0; i < LettersBefore(index); i++)
            x += _block.Letters[i].Advance;
        return new Vector2(RectNow.X + x * _sizeNow, RectNow.Y + RectNow.Height - (line + 0.5f) * LineHeight);
    }

    /// <summary>The letter of such a text that begins next to a place.</summary>
    internal int IndexAt(Vector2 place)
    {
        var (nearest, least) = (0, float.MaxValue);
        for (var i = 0; i <= _text.Length; i++)
        {
            if (i < _text.Length && char.IsLowSurrogate(_text[i]))
                continue;
            var way = PlaceOf(i) - place;
            // The nearest line decides first, then the nearest letter in it.
            var distance = MathF.Abs(MathF.Round(way.Y / LineHeight)) * 10_000 + MathF.Abs(way.X);
            if (distance < least)
                (nearest, least) = (i, distance);
        }
        return nearest;
    }

    /// <summary>The text takes up another size than before.</summary>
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

    /// <summary>Letters beyond the basic plane take two places in the text.</summary>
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

    /// <param name="room">0: as wide or high as the text likes.</param>
    private void SetLines(Vector2 room)
    {
        if (Tree is not { } tree)
            return;
        var fonts = tree.Fonts;
        if (_edition != fonts.Edition || _edition < 0)
        {
            tree.TextReader.Read(_text, new TextStyle(_fontSize, _light, _fixedDigits, _isVerbatim), _block.Letters);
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
        // The space above the first and below the last line may stick out.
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
