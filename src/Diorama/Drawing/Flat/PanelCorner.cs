/*
 * Lays out a panel's vertex in memory and describes the same layout to the GPU. The constructor
 * packs what is equal at all corners of a panel, and PanelPen then copies the value and sets Place
 * and Local for each corner. The order of the fields, Size and the offsets in Format must change
 * together, since nothing checks them against each other.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Diorama.Drawing.Gpu;
using Diorama.Ui;

namespace Diorama.Drawing.Flat;

/// <summary>A vertex of a panel in the GPU's format. Each holds everything that the shader needs to draw the panel.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal struct PanelCorner
{
    /// <summary>
    /// Five vectors of 8 bytes, six colors of 4 and the state of 8.
    /// </summary>
    public const int Size = 72;

    public Vector2 Place, Local;
    private readonly Vector2 _half;
    private readonly Half4 _widths, _more;
    private readonly uint _top, _bottom, _border, _lip, _light, _shadow;
    private readonly Half4 _state;

    public PanelCorner(Vector2 half, PanelLook look, in FlatColors colors, Rgba tint, PictureFill fill)
    {
        _half = half;
        // A corner can't be rounder than half the shorter side: half sizes 50 and 10 turn radius
        // 20 into 10.
        var radius = MathF.Min(look.Radius, MathF.Min(half.X, half.Y));
        _widths = new Half4(radius, look.Border, look.Lip, look.Light);
        _more = new Half4(look.Stroke, look.ShadowDrop, look.ShadowBlur, look.Sheen);
        _top = colors.Pack(look.Top, tint);
        _bottom = colors.Pack(look.Bottom, tint);
        _border = colors.Pack(look.BorderColor, tint);
        _lip = colors.Pack(look.LipColor, tint);
        _light = colors.Pack(look.LightColor, tint);
        // White leaves the shadow's color untinted.
        _shadow = colors.Pack(look.ShadowColor, new Rgba(1, 1, 1));
        var length = fill.Kind == FillKind.None ? 1 : Math.Clamp(fill.Amount, 0, 1);
        // The range runs forward from start, so a counter-clockwise fill begins earlier: start
        // 0.25 and length 0.1 cover 0.15 to 0.25.
        var start = fill.Kind == FillKind.CounterClockwise ? fill.Start - length : fill.Start;
        _state = new Half4(colors.Opacity * tint.A, colors.Gleam, start, length);
    }

    public static VertexFormat Format() => new VertexFormat()
        .Of(0, 2, Gl.Float, false, Size, 0)
        .Of(1, 2, Gl.Float, false, Size, 8)
        .Of(2, 2, Gl.Float, false, Size, 16)
        .Of(3, 4, Gl.HalfFloat, false, Size, 24)
        .Of(4, 4, Gl.HalfFloat, false, Size, 32)
        .Of(5, 4, Gl.UnsignedByte, true, Size, 40)
        .Of(6, 4, Gl.UnsignedByte, true, Size, 44)
        .Of(7, 4, Gl.UnsignedByte, true, Size, 48)
        .Of(8, 4, Gl.UnsignedByte, true, Size, 52)
        .Of(9, 4, Gl.UnsignedByte, true, Size, 56)
        .Of(10, 4, Gl.UnsignedByte, true, Size, 60)
        .Of(11, 4, Gl.HalfFloat, false, Size, 64);
}
