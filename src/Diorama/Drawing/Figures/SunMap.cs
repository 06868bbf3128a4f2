/*
 * Renders the depths of shadow casters, seen from the sun, into a square texture. Draw first lets
 * Fit lay a box along the sun's direction around the visible scene, which sets ToMap and the other
 * measurements, and then draws the crowds' Solid figures into it. ShadeMap and FigureProgram read
 * these results, which hold until the next Draw. The crowds must be uploaded beforehand.
 */
using System.Numerics;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing.Figures;

/// <summary>A depth map of the scene from the sun's direction, for shadows.</summary>
internal sealed unsafe class SunMap : IDisposable
{
    private readonly ShaderProgram _program = new("figure.vert", "depth.frag");
    private readonly uint _tester = MakeTester();
    private RenderTarget? _target;

    public Matrix4x4 ToMap { get; private set; } // from world space to the map, which runs from 0 to 1 on all axes
    public float Span { get; private set; } // width in world units
    public float Length { get; private set; } // depth in world units
    public Vector3 Way { get; private set; } // towards the sun
    public Vector3 Middle { get; private set; } // in world space
    public uint Depth => _target!.Depth;
    public uint Tester => _tester; // a sampler that returns smoothed comparisons instead of depths

    public void Draw(Crowds crowds, List<Bounds> seen, Viewpoint viewpoint, Vector3 direction, int size, SunMapStyle style)
    {
        Fit(seen, viewpoint, direction, size);
        // The map is square, so the width is enough to compare. A missing target differs as well.
        if (_target?.Width != size)
        {
            _target?.Dispose();
            _target = new RenderTarget(size, size, 0, Gl.Depth24);
        }

        _target.Bind();
        Gl.Enable(Gl.DepthClamp); // keeps the shadows of figures between the sun and the map
        if (style == SunMapStyle.Behind)
            Gl.CullFace(Gl.Front);
        else
            Gl.Disable(Gl.CullFaceTest);
        if (style == SunMapStyle.Fine)
            Gl.Enable(Gl.PolygonOffsetFill);
        // Has an effect only for Fine, the one style that enables the offset.
        Gl.PolygonOffset(2.5f, 8);
        Gl.Clear(Gl.DepthBufferBit);
        _program.Use();
        // The map runs from 0 to 1, but the GPU expects -1 to 1: 0.75 becomes 0.5.
        _program.Set("toScreen", ToMap * Matrix4x4.CreateScale(2) * Matrix4x4.CreateTranslation(-1, -1, -1));
        crowds.Draw(CrowdKind.Solid);
        // Returns to the state that the painters' next passes expect.
        Gl.Enable(Gl.CullFaceTest);
        Gl.CullFace(Gl.Back);
        Gl.Disable(Gl.PolygonOffsetFill);
        Gl.Disable(Gl.DepthClamp);
    }

    public void Dispose()
    {
        _target?.Dispose();
        _program.Dispose();
        fixed (uint* tester = &_tester)
            Gl.DeleteSamplers(1, tester);
    }

    // Covers the visible part of all figures. Size and position change in steps, so that shadows don't flicker when a figure moves.
    private void Fit(List<Bounds> figures, Viewpoint viewpoint, Vector3 direction, int size)
    {
        // The direction must not be zero, or all measurements would become NaN.
        var forward = Vector3.Normalize(direction);
        Way = -forward;
        // The helper axis must not be nearly parallel to the light, or the cross product would be
        // close to zero. For light straight down, Z serves, and gives X as side and Z as up.
        var side = Vector3.Normalize(Vector3.Cross(MathF.Abs(forward.Z) > 0.9f ? Vector3.UnitY : Vector3.UnitZ, forward));
        var up = Vector3.Cross(forward, side);
        // Start reversed, so that the first spot replaces both.
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var figure in figures)
        {
            for (var corner = 0; corner < 8; corner++)
            {
                var seen = viewpoint.ToScreen(figure.Corner(corner));
                // Corners outside the view are pulled to its edge, so that a huge floor doesn't
                // waste the map on parts that nobody sees.
                seen.X = Math.Clamp(seen.X, 0, viewpoint.Screen.X);
                seen.Y = Math.Clamp(seen.Y, 0, viewpoint.Screen.Y);
                seen.Z = Math.Clamp(seen.Z, viewpoint.Near, viewpoint.Far);
                var place = viewpoint.ToWorld(seen);
                // The position measured along the map's own axes.
                var spot = new Vector3(Vector3.Dot(place, side), Vector3.Dot(place, up), Vector3.Dot(place, forward));
                low = Vector3.Min(low, spot);
                high = Vector3.Max(high, spot);
            }
        }

        // Without figures, the reversed limits would remain, so a box of one unit takes their
        // place.
        if (figures.Count == 0)
            (low, high) = (Vector3.Zero, Vector3.One);
        // The larger side counts, as the map is square, with a margin of 4 percent.
        Span = InSteps(MathF.Max(high.X - low.X, high.Y - low.Y) * 1.04f);
        Length = InSteps(high.Z - low.Z + Span * 0.1f);
        var pixel = Span / size;
        var middle = (low + high) / 2;
        // The middle is rounded to whole map pixels, so that shadow edges don't crawl as the view
        // moves. With a span of 8 and 1024 pixels, a pixel is 0.0078125, and 1.003 becomes 128
        // pixels, which is 1.
        var corner0 = new Vector3(MathF.Round(middle.X / pixel) * pixel, MathF.Round(middle.Y / pixel) * pixel, middle.Z) - new Vector3(Span, Span, Length) / 2;
        Middle = side * middle.X + up * middle.Y + forward * middle.Z;
        // Measures a world point along each axis from the box's corner and divides by the box's
        // size, so the corner becomes 0 and the opposite one 1.
        ToMap = new Matrix4x4(
            side.X / Span, up.X / Span, forward.X / Length, 0,
            side.Y / Span, up.Y / Span, forward.Y / Length, 0,
            side.Z / Span, up.Z / Span, forward.Z / Length, 0,
            -corner0.X / Span, -corner0.Y / Span, -corner0.Z / Length, 1);
    }

    private static uint MakeTester()
    {
        uint id;
        Gl.GenSamplers(1, &id);
        Gl.SamplerParameteri(id, Gl.CompareMode, (int)Gl.CompareToTexture);
        // A depth passes if it is at most the stored one; linear filtering then blends
        // neighbouring results into a soft edge.
        Gl.SamplerParameteri(id, Gl.CompareFunction, (int)Gl.LessOrEqual);
        Gl.SamplerParameteri(id, Gl.MinFilter, (int)Gl.Linear);
        Gl.SamplerParameteri(id, Gl.MagFilter, (int)Gl.Linear);
        Gl.SamplerParameteri(id, Gl.WrapS, (int)Gl.ClampToEdge);
        Gl.SamplerParameteri(id, Gl.WrapT, (int)Gl.ClampToEdge);
        return id;
    }

    private static float InSteps(float length)
    {
        // A step is an eighth of the largest power of two within the length: 10.3 has steps of 8 /
        // 8 = 1 and becomes 11, 20.5 has steps of 2 and becomes 22. Small changes therefore mostly
        // keep the same result.
        var step = MathF.Pow(2, MathF.Floor(MathF.Log2(MathF.Max(length, 0.01f)))) / 8;
        return MathF.Ceiling(length / step) * step;
    }
}
