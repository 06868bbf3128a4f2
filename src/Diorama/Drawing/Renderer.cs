namespace Diorama.Drawing;

/// <summary>Draws a frame: shadow map, cameras by depth, then the UI layers back to front.</summary>
internal sealed class Renderer : IDisposable
{
    public void Draw() { }

    public void Dispose() { }
}
