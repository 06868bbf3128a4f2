/*
 * Creates the shader programs for flat drawing together, with the same switches, and picks one by
 * the kind of a batch. Plain areas, pictures and texts share a vertex shader and thus a vertex
 * format, while panels have their own.
 */
using Diorama.Drawing.Figures;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing.Flat;

internal sealed class FlatPrograms(params string[] switches) : IDisposable
{
    private readonly ShaderProgram _panels = new("panel.vert", "panel.frag", switches);
    private readonly ShaderProgram _plain = new("picture.vert", "plain.frag", switches);
    private readonly ShaderProgram _pictures = new("picture.vert", "picture.frag", switches);
    private readonly ShaderProgram _texts = new("picture.vert", "text.frag", switches);

    public FigureProgram Figures { get; } = new("figure.frag", switches);

    /// <summary>
    /// A kind without its own arm here is drawn as a picture.
    /// </summary>
    public ShaderProgram Of(FlatKind kind) => kind switch { FlatKind.Panel => _panels, FlatKind.Plain => _plain, FlatKind.Text => _texts, _ => _pictures };

    public void Dispose()
    {
        _panels.Dispose();
        _plain.Dispose();
        _pictures.Dispose();
        _texts.Dispose();
        Figures.Dispose();
    }
}
