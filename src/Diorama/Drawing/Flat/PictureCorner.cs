using System.Numerics;
using System.Runtime.InteropServices;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing.Flat;

/// <summary>A vertex of a picture or letter in the GPU's format.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal readonly struct PictureCorner(Vector2 place, Vector2 uv, uint color, Half4 state)
{
    public const int Size = 28;

    public readonly Vector2 Place = place;
    private readonly Vector2 _uv = uv; // in pixels of the texture
    private readonly uint _color = color;
    private readonly Half4 _state = state;

    public static VertexFormat Format() => new VertexFormat()
        .Of(0, 2, Gl.Float, false, Size, 0)
        .Of(1, 2, Gl.Float, false, Size, 8)
        .Of(2, 4, Gl.UnsignedByte, true, Size, 16)
        .Of(3, 4, Gl.HalfFloat, false, Size, 20);
}
