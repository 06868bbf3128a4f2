namespace Diorama.Ui;

/// <summary>One growing picture of distance-field glyphs for all sizes, made on the processor and sent to the GPU when it has changed.</summary>
/// <remarks>A pixel value v (0 … 1) says that the edge of the glyph is (v - <see cref="Edge"/>) × <see cref="Range"/> atlas pixels away, inwards above 0.</remarks>
internal sealed class GlyphAtlas
{
    public const int Width = 2048;
    public const float Range = 14;
    public const float Edge = 10 / Range;

    public int Height { get; private set; }

    /// <summary>One byte a pixel.</summary>
    public byte[] Pixels { get; private set; } = [];

    /// <summary>Draws the glyphs asked for since the last call. To be called before the texture is brought up to date.</summary>
    /// <returns>The rows that have changed, or null. A new <see cref="Height"/> changes them all.</returns>
    public (int From, int End)? Prepare() => null;
}
