using System.Numerics;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing.Lean;

/// <summary>Notes in which parts of the view figures have moved, come or gone.</summary>
internal sealed unsafe class ChangeMap : IDisposable
{
    private const int Columns = 27, Rows = 48;

    private readonly Dictionary<Figure, Trace> _traces = [];
    private readonly List<Figure> _gone = [];
    private readonly byte[] _cells = new byte[Columns * Rows];
    private uint _texture;
    private long _frame;
    private bool _isNew = true;

    public void Begin() => _frame++;

    /// <param name="sun">The way its light goes, down to the ground at height 0. The shadow of what flies lies far away from it.</param>
    public void See(Figure figure, Viewpoint viewpoint, Bounds bounds, Vector3 sun)
    {
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        viewpoint.Frame(bounds, ref low, ref high);
        var height = bounds.Center.Y + bounds.Size.Y / 2;
        if (figure.CastsShadow && height > 0)
            viewpoint.Frame(bounds with { Center = bounds.Center + sun * (height / -sun.Y) }, ref low, ref high);
        low /= viewpoint.Screen;
        high /= viewpoint.Screen;
        var trace = new Trace(_frame, figure.Node.PoseVersion, figure.Model, figure.Tint, (int?)figure.Shading ?? -1, low, high);
        if (_traces.TryGetValue(figure, out var before) && before with { Frame = _frame } == trace)
        {
            _traces[figure] = trace;
            return;
        }

        _traces[figure] = trace;
        Mark(low, high);
        if (before.Frame != 0)
            Mark(before.Low, before.High);
    }

    public void End()
    {
        foreach (var (figure, trace) in _traces)
        {
            if (trace.Frame == _frame)
                continue;
            Mark(trace.Low, trace.High);
            _gone.Add(figure);
        }

        foreach (var figure in _gone)
            _traces.Remove(figure);
        _gone.Clear();
    }

    public void Clear()
    {
        Array.Clear(_cells);
        _isNew = true;
    }

    public void Bind(uint unit)
    {
        Gl.ActiveTexture(Gl.Texture0 + unit);
        if (_texture == 0)
            _texture = GpuTexture.MakeSmooth();
        Gl.BindTexture(Gl.Texture2D, _texture);
        if (!_isNew)
            return;
        _isNew = false;
        Gl.PixelStorei(Gl.UnpackAlignment, 1);
        fixed (byte* cells = _cells)
            Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Red8, Columns, Rows, 0, Gl.Red, Gl.UnsignedByte, cells);
    }

    public void Dispose()
    {
        fixed (uint* texture = &_texture)
            Gl.DeleteTextures(1, texture);
    }

    /// <summary>A little more, for shadows are soft.</summary>
    private void Mark(Vector2 low, Vector2 high)
    {
        var margin = (high - low) * 0.3f + new Vector2(0.5f / Columns, 0.5f / Rows);
        var (left, right) = (Column(low.X - margin.X), Column(high.X + margin.X));
        var (bottom, top) = (Row(low.Y - margin.Y), Row(high.Y + margin.Y));
        for (var y = bottom; y <= top; y++)
            _cells.AsSpan(y * Columns + left, right - left + 1).Fill(255);
        _isNew = true;

        static int Column(float share) => Math.Clamp((int)(share * Columns), 0, Columns - 1);
        static int Row(float share) => Math.Clamp((int)(share * Rows), 0, Rows - 1);
    }

    private readonly record struct Trace(long Frame, int Pose, Content.Model? Model, Rgba Tint, int Shading, Vector2 Low, Vector2 High);
}
