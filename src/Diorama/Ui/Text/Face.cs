using System.Numerics;
using Diorama.Tools;

namespace Diorama.Ui;

/// <summary>A TrueType font. Measures are fractions of the font size, y up from the baseline.</summary>
internal sealed class Face : ILoaded
{
    private readonly CharacterMap _characters;
    private readonly OutlineTable _outlines;
    private readonly KerningTable? _pairs;
    private readonly Dictionary<(int, int), float> _kerning = [];
    private readonly FontData _widths;
    private readonly int _widthCount;
    private readonly float _scale;
    private readonly int _length;

    public Face(byte[] file, string path)
    {
        Path = path;
        _length = file.Length;
        var tables = FontData.Tables(file);
        if (!tables.TryGetValue("glyf", out var shapes))
            throw new InvalidDataException("This is no TrueType font.");
        var head = tables["head"];
        _scale = 1f / head.Word(18); // font units per font size
        _characters = new CharacterMap(tables["cmap"]);
        _outlines = new OutlineTable(shapes, tables["loca"], longPlaces: head.Word(50) == 1);
        _widths = tables["hmtx"];
        _widthCount = tables["hhea"].Word(34);
        if (tables.TryGetValue("GPOS", out var positions))
            _pairs = new KerningTable(positions);
    }

    public string Path { get; }

    LoadedObject ILoaded.Describe() => new(LoadedKind.Font, Path, nameof(Face), _length);

    public int Find(int character) => _characters.Find(character); // 0 if the font lacks it

    public float Advance(int glyph) => _widths.Word(4 * Math.Min(glyph, _widthCount - 1)) * _scale;

    public float Kerning(int left, int right) // the extra distance, usually negative
    {
        if (_pairs == null)
            return 0;
        if (!_kerning.TryGetValue((left, right), out var way))
            _kerning[(left, right)] = way = _pairs.Find(left, right) * _scale;
        return way;
    }

    public Area Box(int glyph) // empty for a space
    {
        if (_outlines.Find(glyph) is not { } shape)
            return default;
        var (left, bottom) = (shape.Short(2), shape.Short(4));
        return new Area(left * _scale, bottom * _scale, (shape.Short(6) - left) * _scale, (shape.Short(8) - bottom) * _scale);
    }

    // As straight lines, from the start of the baseline. Works on any thread.
    public List<GlyphLine> Outline(int glyph, float size, Vector2 origin)
    {
        var lines = new List<GlyphLine>();
        _outlines.Trace(glyph, Matrix3x2.CreateScale(_scale * size) * Matrix3x2.CreateTranslation(origin), lines);
        return lines;
    }
}
