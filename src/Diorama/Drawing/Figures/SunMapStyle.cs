namespace Diorama.Drawing.Figures;

internal enum SunMapStyle
{
    Plain, // the shader adds a bias
    Fine, // slightly behind the surfaces, so that a single comparison finds no shadow on them
    Behind, // only back faces, for rough stand-ins, which would otherwise darken the figures themselves
}
