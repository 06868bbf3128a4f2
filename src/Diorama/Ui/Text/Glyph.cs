namespace Diorama.Ui;

/// <summary>A character of a font. Measures are fractions of the font size.</summary>
internal sealed class Glyph
{
    public Glyph(Face face, int index, FontTraits traits)
    {
        Face = face;
        Index = index;
        Scale = traits.Scale;
        Advance = face.Advance(index) * Scale + traits.Spacing;
        var box = face.Box(index);
        Box = new Area(box.X * Scale, box.Y * Scale, box.Width * Scale, box.Height * Scale);
    }

    public Glyph() // an empty box, for characters that no font has
    {
        Scale = 1;
        Advance = 0.6f;
        Box = new Area(0.05f, 0, 0.5f, 0.7f);
    }

    public Face? Face { get; } // null for the empty box
    public int Index { get; }
    public float Scale { get; }
    public float Advance { get; }
    public Area Box { get; }
    public GlyphCell?[] Cells { get; } = new GlyphCell?[GlyphAtlas.Sizes.Length]; // in the atlas, for small and for large text
}
