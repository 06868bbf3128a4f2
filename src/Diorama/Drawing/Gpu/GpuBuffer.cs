namespace Diorama.Drawing.Gpu;

/// <summary>Memory on the GPU for corners, triangles or what differs between figures.</summary>
internal sealed unsafe class GpuBuffer(uint kind) : IDisposable
{
    private uint _id = Create();

    public void Bind() => Gl.BindBuffer(kind, _id);

    /// <summary>Replaces the whole content. The driver gives fresh memory when the old one is still being drawn from.</summary>
    public void Write<T>(ReadOnlySpan<T> items, uint usage) where T : unmanaged
    {
        // Any buffer may be written as this kind; triangles could otherwise only be written while a format is bound.
        Gl.BindBuffer(Gl.ArrayBuffer, _id);
        fixed (T* first = items)
            Gl.BufferData(Gl.ArrayBuffer, (nint)items.Length * sizeof(T), first, usage);
    }

    public void Dispose()
    {
        fixed (uint* id = &_id)
            Gl.DeleteBuffers(1, id);
        _id = 0;
    }

    private static uint Create()
    {
        uint id;
        Gl.GenBuffers(1, &id);
        return id;
    }
}
