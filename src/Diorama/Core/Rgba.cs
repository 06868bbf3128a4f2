/*
 * Holds a colour as four float channels and derives others from hex text, an alpha factor or a mix
 * of two colours.
 */
using System.Globalization;

namespace Diorama;

public readonly record struct Rgba(float R, float G, float B, float A = 1) // 0 to 1
{
    public static Rgba Hex(string text)
    {
        var digits = text.AsSpan().TrimStart('#');
        if (digits.Length is not (6 or 8) || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
            throw new FormatException($"'{text}' is no colour. Write #RRGGBB or #RRGGBBAA.");
        // Six digits carry no alpha, so they move up one byte and FF fills the gap: #FF8000
        // becomes 0xFF8000FF, which is opaque.
        if (digits.Length == 6)
            value = value << 8 | 0xFF;
        return new Rgba((value >> 24) / 255f, (value >> 16 & 0xFF) / 255f, (value >> 8 & 0xFF) / 255f, (value & 0xFF) / 255f);
    }

    public Rgba Fade(float alpha) => this with { A = A * alpha };

    public static Rgba Blend(Rgba from, Rgba to, float share) => new(
        float.Lerp(from.R, to.R, share),
        float.Lerp(from.G, to.G, share),
        float.Lerp(from.B, to.B, share),
        float.Lerp(from.A, to.A, share));
}
