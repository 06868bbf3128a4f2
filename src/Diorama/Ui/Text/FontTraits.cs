namespace Diorama.Ui;

/// <summary>Font settings from the theme.</summary>
/// <param name="Scale">Size relative to the other fonts.</param>
/// <param name="Spacing">Additional space between letters, as a fraction of the font size.</param>
/// <param name="Light">The font for running text, if any.</param>
internal sealed record FontTraits(float Scale = 1, float Spacing = 0, string? Light = null)
{
    public static readonly FontTraits Plain = new();
}
