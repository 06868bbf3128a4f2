namespace Diorama.Ui;

// From the theme. The scale is relative to other fonts, the spacing a fraction of the font size, and light the font for running text.
internal sealed record FontTraits(float Scale = 1, float Spacing = 0, string? Light = null)
{
    public static readonly FontTraits Plain = new();
}
