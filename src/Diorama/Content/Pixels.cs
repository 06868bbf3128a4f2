using System.Runtime.InteropServices;

namespace Diorama.Content;

/// <summary>Four bytes per pixel (red, green, blue, alpha), top row first. The memory is unmanaged, so that megabytes are freed at once.</summary>
internal sealed unsafe class Pixels : IDisposable
{
    private byte* _first;

    public Pixels(int width, int height)
    {
        (Width, Height) = (width, height);
        _first = (byte*)NativeMemory.AllocZeroed((nuint)Length);
    }

    ~Pixels() => Free();

    public int Width { get; }
    public int Height { get; }

    public Span<byte> Bytes => new(_first, _first == null ? 0 : Length);
    public Span<uint> Colors => MemoryMarshal.Cast<byte, uint>(Bytes);

    private int Length => Width * Height * 4;

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    private void Free()
    {
        NativeMemory.Free(_first);
        _first = null;
    }
}
