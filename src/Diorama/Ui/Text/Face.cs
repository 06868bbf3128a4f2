using System.Numerics;
using static StbTrueTypeSharp.StbTrueType;

namespace Diorama.Ui;

/// <summary>A font file. All measures are fractions of the font size, y up from the baseline.</summary>
internal sealed unsafe class Face
{
    private readonly stbtt_fontinfo _font;
    private readonly float _scale;
    private readonly Dictionary<(int, int), float> _kerning = [];

    public Face(byte[] file, string path)
    {
        Path = path;
        _font = CreateFont(file, 0) ?? throw new InvalidDataException("This is no font.");
        _scale = stbtt_ScaleForMappingEmToPixels(_font, 1);
    }

    public string Path { get; }

    /// <returns>0 when the font lacks the character.</returns>
    public int Find(int character) => stbtt_FindGlyphIndex(_font, character);

    public float Advance(int glyph)
    {
        int advance, bearing;
        stbtt_GetGlyphHMetrics(_font, glyph, &advance, &bearing);
        return advance * _scale;
    }

    /// <summary>How much closer, or farther if above 0, two neighbours stand.</summary>
    public float Kerning(int left, int right)
    {
        if (!_kerning.TryGetValue((left, right), out var way))
            _kerning[(left, right)] = way = stbtt_GetGlyphKernAdvance(_font, left, right) * _scale;
        return way;
    }

    /// <summary>The smallest rectangle around a glyph; empty for a space.</summary>
    public Area Box(int glyph)
    {
        int left, bottom, right, top;
        return stbtt_GetGlyphBox(_font, glyph, &left, &bottom, &right, &top) == 0
            ? default
            : new Area(left * _scale, bottom * _scale, (right - left) * _scale, (top - bottom) * _scale);
    }

    /// <summary>The outline of a glyph as straight lines. Works on any thread.</summary>
    /// <param name="size">Font size of the result.</param>
    /// <param name="origin">Where the baseline begins.</param>
    public List<GlyphLine> Outline(int glyph, float size, Vector2 origin)
    {
        var lines = new List<GlyphLine>();
        stbtt_vertex* vertices;
        var count = stbtt_GetGlyphShape(_font, glyph, &vertices);
        var scale = _scale * size;
        var from = Vector2.Zero;
        for (var i = 0; i < count; i++)
        {
            var vertex = vertices[i];
            var to = new Vector2(vertex.x, vertex.y) * scale + origin;
            var bend = new Vector2(vertex.cx, vertex.cy) * scale + origin;
            var secondBend = new Vector2(vertex.cx1, vertex.cy1) * scale + origin;
            switch (vertex.type)
            {
                case STBTT_vline:
                    lines.Add(new GlyphLine(from, to));
                    break;
                case STBTT_vcurve:
                    GlyphLine.Add(lines, from, Vector2.Lerp(from, bend, 2 / 3f), Vector2.Lerp(to, bend, 2 / 3f), to);
                    break;
                case STBTT_vcubic:
                    GlyphLine.Add(lines, from, bend, secondBend, to);
                    break;
            }
            from = to;
        }
        stbtt_FreeShape(_font, vertices);
        return lines;
    }
}
