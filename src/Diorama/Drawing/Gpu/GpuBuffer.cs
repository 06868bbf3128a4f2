namespace Diorama.Drawing.Gpu;

/// <summary>GPU memory for vertices, indices or instances.</summary>
internal sealed unsafe class GpuBuffer(uint kind) : IDisposable
{
    private uint _id = Create();

    public void Bind() => Gl.BindBuffer(kind, _id);

    // The driver allocates new memory if the old one is still in use.
    public void Write<T>(ReadOnlySpan<T> items, uint usage) where T : unmanaged
    {
        // Every buffer can be written through this target. The index target would need a bound vertex array.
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
