/*
 * Draws each distinct outline in three passes: its figures into a mask, the mask into an
 * intermediate picture, and from that the blended line onto the target. Figures with an equal
 * outline go into the same mask, which is why no line separates them where they touch. The last
 * two passes are limited to the rectangle around the figures. The intermediate targets are kept
 * between calls and replaced when the target's size or sample count changes.
 */
using System.Numerics;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing.Figures;

/// <summary>Draws outlines around figures, also through things in front of them. Touching figures with the same outline share one line.</summary>
internal sealed unsafe class OutlinePainter(GpuModels models) : IDisposable
{
    private readonly ShaderProgram _mask = new("figure.vert", "mask.frag");
    private readonly ShaderProgram _reach = new("screen.vert", "reach.frag");
    private readonly ShaderProgram _line = new("screen.vert", "outline.frag");
    private readonly Crowds _crowds = new(models);
    private readonly List<Figure> _figures = [];
    /// <summary>
    /// The mask, its copy with one sample per pixel (null if the mask is already like that), and
    /// the result of the reach pass.
    /// </summary>
    private RenderTarget? _covered, _merged, _rows;

    // The scale is in target pixels per UI unit, so that lines are equally thick in every window.
    public void Draw(List<Figure> figures, Camera camera, RenderTarget target, float scale)
    {
        _figures.Clear();
        foreach (var figure in figures)
        {
            if (figure is { Outline: not null, Model: not null } && camera.Shows(figure.Node))
                _figures.Add(figure);
        }

        // Each round draws the outline of the last figure and removes all figures that share it,
        // so the list shrinks until it is empty.
        while (_figures.Count > 0)
        {
            var outline = _figures[^1].Outline!;
            Draw(outline, camera.Viewpoint, target, scale);
            _figures.RemoveAll(figure => figure.Outline == outline);
        }
    }

    public void Dispose()
    {
        _mask.Dispose();
        _reach.Dispose();
        _line.Dispose();
        _crowds.Dispose();
        DropTargets();
    }

    private void Draw(Outline outline, Viewpoint viewpoint, RenderTarget target, float scale)
    {
        // At least one pixel, so that lines don't fade away in small windows: 2 × 0.4 = 0.8
        // becomes 1.
        var width = MathF.Max(outline.Pixels * scale, 1);
        // How far the line and its glow extend, plus a spare pixel: a width of 3 and a scaled glow
        // of 6 give 10.
        var reach = (int)MathF.Ceiling(width + outline.Glow * scale) + 1;
        _crowds.Clear();
        var frame = Box.Nothing;
        foreach (var figure in _figures)
        {
            if (figure.Outline != outline)
                continue;
            // Only the covered area matters, so material and shading are omitted. The opaque tint
            // and the missing shadow put all these figures into SolidWithoutShadow, the one kind
            // that DrawMask draws.
            _crowds.Add(figure.Model!, null, figure.Node.World, new Rgba(1, 1, 1), null, castsShadow: false);
            frame = frame.With(viewpoint.Frame(figure.Bounds));
        }

        var size = new Vector2(target.Width, target.Height);
        // Widened by the reach, cut to the target and converted to shares of it: 100 to 300 of
        // 1000 pixels with a reach of 10 become 0.09 to 0.31.
        var low = Vector2.Clamp(frame.Low - new Vector2(reach), Vector2.Zero, size) / size;
        var high = Vector2.Clamp(frame.High + new Vector2(reach), Vector2.Zero, size) / size;
        // Nothing is left if the figures and their lines lie outside the target.
        if (low.X >= high.X || low.Y >= high.Y)
            return;

        Resize(target);
        Clear(_covered!, 0);
        // The reach pass writes only the part around the figures, so the rest keeps this 1.
        Clear(_rows!, 1);
        DrawMask(viewpoint);
        DrawLine(outline, width, reach, scale, target, new Area(low.X, low.Y, high.X - low.X, high.Y - low.Y));
        // Otherwise the clearing for the next outline would be confined to this one's part.
        Gl.Disable(Gl.ScissorTest);
    }

    private void DrawMask(Viewpoint viewpoint)
    {
        _covered!.Bind();
        // Without depth test and culling, every triangle marks its pixels, whatever is in front of
        // it and whichever way it faces.
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFaceTest);
        Gl.Disable(Gl.Blend);
        _mask.Use();
        _mask.Set("toScreen", viewpoint.ToGpu());
        _crowds.Upload();
        _crowds.Draw(CrowdKind.SolidWithoutShadow);
        // The reach pass reads an ordinary texture, so several samples must be merged first.
        if (_merged != null)
            _covered.CopyTo(_merged);
    }

    private void DrawLine(Outline outline, float width, int reach, float scale, RenderTarget target, Area part)
    {
        _rows!.Bind(part);
        _reach.Use();
        _reach.SetTexture("mask", 0, (_merged ?? _covered)!.Color);
        _reach.Set("reach", reach);
        FullScreen.Draw();

        target.Bind(part);
        Gl.BlendFunc(Gl.One, Gl.OneMinusSourceAlpha);
        var color = outline.Color.Fade(outline.Strength);
        _line.Use();
        _line.SetTexture("rows", 0, _rows.Color);
        _line.Set("reach", reach);
        _line.Set("width", width);
        _line.Set("glow", outline.Glow * scale);
        // The blending adds the colour without multiplying it by alpha, so that is done here: a
        // red of 1 at alpha 0.5 is sent as 0.5.
        _line.Set("color", new Vector4(color.R * color.A, color.G * color.A, color.B * color.A, color.A));
        FullScreen.Draw(blends: true);
    }

    private static void Clear(RenderTarget target, float distance)
    {
        target.Bind();
        Gl.ClearColor(distance, 0, 0, 0);
        Gl.Clear(Gl.ColorBufferBit);
    }

    private void Resize(RenderTarget target)
    {
        // Also continues if there are no targets yet, since null equals no width.
        if (_covered?.Width == target.Width && _covered.Height == target.Height && _covered.Samples == target.Samples)
            return;
        DropTargets();
        _covered = new RenderTarget(target.Width, target.Height, Gl.Red8, 0, target.Samples);
        _merged = target.Samples > 1 ? new RenderTarget(target.Width, target.Height, Gl.Red8, 0) : null;
        _rows = new RenderTarget(target.Width, target.Height, Gl.RedGreen16, 0);
    }

    private void DropTargets()
    {
        _covered?.Dispose();
        _merged?.Dispose();
        _rows?.Dispose();
        (_covered, _merged, _rows) = (null, null, null);
    }
}
