namespace Diorama.Ui;

/// <summary>How the theme wants a font to be set.</summary>
/// <param name="Scale">Its size in comparison with the other fonts.</param>
/// <param name="Spacing">Room between letters, as a fraction of the font size.</param>
/// <param name="Light">The font for running text, when there is one.</param>
internal sealed record FontTraits(float Scale = 1, float Spacing = 0, string? Light = null)
{
    public static readonly FontTraits Plain = new();
}
