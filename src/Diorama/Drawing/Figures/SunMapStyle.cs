namespace Diorama.Drawing.Figures;

internal enum SunMapStyle
{
    /// <summary>Read with a bias of its own.</summary>
    Plain,

    /// <summary>Drawn a little behind the surfaces, so that a single comparison finds no shadow on them.</summary>
    Fine,

    /// <summary>Only the far sides count: right for rough stand-ins, which would darken the figures themselves.</summary>
    Behind,
}
