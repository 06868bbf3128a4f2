namespace Diorama.Drawing.Gpu;

/// <summary>Tells the GPU how the corners in a buffer are laid out. <see cref="Of"/> reads from the buffer bound at that moment.</summary>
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

    /// <param name="place">The number after 'location' in the shader.</param>
    /// <param name="each">Zero: a value for each corner; one: for each instance.</param>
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
