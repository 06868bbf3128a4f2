namespace Diorama.Drawing.Gpu;

/// <summary>Draws a triangle over the whole target with the current shader.</summary>
internal static unsafe class FullScreen
{
    private static readonly PerSession<VertexFormat> Nothing = new(static () => new VertexFormat());

    public static void Draw(bool blends = false)
    {
        if (blends)
            Gl.Enable(Gl.Blend);
        else
            Gl.Disable(Gl.Blend);
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFaceTest);
        Nothing.Value.Bind();
        Gl.DrawArrays(Gl.Triangles, 0, 3);
    }
}
