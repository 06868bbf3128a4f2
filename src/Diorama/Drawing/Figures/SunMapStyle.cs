namespace Diorama.Drawing.Figures;

internal enum SunMapStyle
{
    /// <summary>The shader adds a bias.</summary>
    Plain,

    /// <summary>Drawn slightly behind the surfaces, so that a single comparison finds no shadow on them.</summary>
    Fine,

    /// <summary>Draws only back faces. Needed for rough stand-ins, which would otherwise darken the figures themselves.</summary>
    Behind,
}
