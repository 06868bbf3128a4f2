namespace Diorama.Ui;

/// <summary>One growing picture of distance-field glyphs for all sizes, made on the processor and sent to the GPU when it has changed.</summary>
internal sealed class GlyphAtlas
{
    public const int Width = 2048;

    public int Height { get; private set; }

    /// <summary>One byte a pixel; 128 lies on the edge of the glyph.</summary>
    public byte[] Pixels { get; private set; } = [];

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; }
}
