namespace Diorama.Drawing.Gpu;

/// <summary>Describes the layout of vertices to the GPU. <see cref="Of"/> refers to the buffer bound at that moment.</summary>
internal sealed unsafe class VertexFormat : IDisposable
{
    private uint _id;

    public VertexFormat()
    {
        uint id;
        Gl.GenVertexArrays(1, &id);
        _id = id;
        Bind();
    }

    public void Bind() => Gl.BindVertexArray(_id);

    // The place is the "location" in the shader. Each is 0 for one value per vertex, 1 for one per instance.
    public VertexFormat Of(uint place, int width, uint type, bool share, int stride, int offset, uint each = 0)
    {
        Gl.EnableVertexAttribArray(place);
        Gl.VertexAttribPointer(place, width, type, (byte)(share ? 1 : 0), stride, (void*)offset);
        if (each != 0)
            Gl.VertexAttribDivisor(place, each);
        return this;
    }

    public void Dispose()
    {
        fixed (uint* id = &_id)
            Gl.DeleteVertexArrays(1, id);
        _id = 0;
    }
}
