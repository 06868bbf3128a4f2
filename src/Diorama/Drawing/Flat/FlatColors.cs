using Diorama.Ui;

namespace Diorama.Drawing.Flat;

/// <summary>The colour changes that a branch of the UI applies to everything in it.</summary>
internal readonly struct FlatColors(float opacity, Look look, float brightness = 1)
{
    public float Opacity { get; } = opacity;
    public float Gleam => look == Look.Flash ? 1 : 0;

    // For pictures, whose colours are computed in the shader.
    public Half4 PictureState => new(look == Look.Grey ? 1 : 0, brightness - 1, Gleam, 0);

    public uint Pack(Rgba color, Rgba tint)
    {
        var (r, g, b) = (color.R * tint.R, color.G * tint.G, color.B * tint.B);
        if (look == Look.Grey)
            r = g = b = 0.3f * r + 0.59f * g + 0.11f * b;
        else
            (r, g, b) = (r * brightness, g * brightness, b * brightness);
        return Bytes(r, g, b, color.A);
    }

    // Premultiplied, with the branch's opacity. What shines is added to the colours behind it.
    public uint PackClear(Rgba color, bool shines = false)
    {
        var alpha = color.A * Opacity;
        var grey = 0.3f * color.R + 0.59f * color.G + 0.11f * color.B;
        var (r, g, b) = look == Look.Grey ? (grey, grey, grey) : (color.R, color.G, color.B);
        return Bytes(r * alpha, g * alpha, b * alpha, shines ? 0 : alpha);
    }

    private static uint Bytes(float r, float g, float b, float a) => Byte(r) | Byte(g) << 8 | Byte(b) << 16 | Byte(a) << 24;
    private static uint Byte(float share) => (uint)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}
