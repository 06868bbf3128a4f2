/*
 * Uploads a model's vertices and indices into two buffers once and describes their layout to a
 * vertex format.
 */
using Diorama.Content;

namespace Diorama.Drawing.Gpu;

internal sealed unsafe class GpuModel : IDisposable
{
    private readonly GpuBuffer _corners = new(Gl.ArrayBuffer);
    private readonly GpuBuffer _triangles = new(Gl.ElementArrayBuffer);

    public GpuModel(Model model)
    {
        _corners.Write<ModelVertex>(model.Vertices, Gl.StaticDraw);
        _triangles.Write<int>(model.Triangles, Gl.StaticDraw);
        TriangleCorners = model.Triangles.Length;
    }

    public int TriangleCorners { get; }

    /// <summary>
    /// OpenGL stores the index buffer in the bound vertex array, so that of the format has to be
    /// bound by then.
    /// </summary>
    public void AddTo(VertexFormat format)
    {
        // Bytes per vertex, which must match ModelVertex: 12 + 4 + 8 + 8 = 32, hence the offsets
        // 0, 12, 16 and 24.
        const int size = 32;
        _triangles.Bind();
        _corners.Bind();
        format.Of(0, 3, Gl.Float, false, size, 0)
            .Of(1, 2, Gl.HalfFloat, false, size, 12)
            .Of(2, 4, Gl.Short, true, size, 16)
            .Of(3, 4, Gl.UnsignedShort, true, size, 24);
    }

    public void Dispose()
    {
        _corners.Dispose();
        _triangles.Dispose();
    }
}
