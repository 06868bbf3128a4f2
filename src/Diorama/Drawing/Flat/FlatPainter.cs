/*
 * Draws the canvas's batches with OpenGL, in list order. DrawMasks runs first and renders each
 * mask into its own picture, which Draw then reads for the batches that have a mask. Flat shapes
 * stream their corners into one shared buffer and use fixed indices, while figures go through
 * Crowds with a depth test. Both change GL state and the program, so _current remembers which
 * program has its uniforms set, and null makes the next flat batch set them again.
 */
using System.Numerics;
using Diorama.Drawing.Figures;
using Diorama.Drawing.Gpu;
using Diorama.Tools;
using Diorama.Ui;

namespace Diorama.Drawing.Flat;

internal sealed unsafe class FlatPainter : IDisposable
{
    // The most quads whose corners fit 16-bit indices.
    private const int PiecesAtOnce = 16384;

    /// <summary>
    /// Unit 0 belongs to the picture, so both can be bound at once.
    /// </summary>
    private const int MaskUnit = 1;

    private readonly FlatPrograms _plain, _masked;
    /// <summary>
    /// Found by the mask's index, and kept for later frames.
    /// </summary>
    private readonly List<RenderTarget> _maskMaps = [];
    private readonly GlyphSheet _glyphs = new();
    private readonly GpuBuffer _corners = new(Gl.ArrayBuffer);
    private readonly GpuBuffer _pieces = new(Gl.ElementArrayBuffer);
    private readonly VertexFormat _panelFormat, _pictureFormat;
    private ShaderProgram? _current;

    // Fine pictures are dithered against colour banding. This would cost software GL 5% of its time.
    public FlatPainter(bool isFine)
    {
        (_plain, _masked) = isFine ? (new FlatPrograms("FINE"), new FlatPrograms("MASK", "FINE")) : (new FlatPrograms(), new FlatPrograms("MASK"));
        var pieces = new ushort[PiecesAtOnce * 6];
        for (var i = 0; i < PiecesAtOnce; i++)
        {
            var first = i * 4;
            // Two triangles per quad: the second quad gets 4, 5, 6 and 4, 6, 7. The last corner is
            // 65535, the highest that fits.
            ReadOnlySpan<ushort> two = [(ushort)first, (ushort)(first + 1), (ushort)(first + 2), (ushort)first, (ushort)(first + 2), (ushort)(first + 3)];
            two.CopyTo(pieces.AsSpan(i * 6));
        }

        _pieces.Write<ushort>(pieces, Gl.StaticDraw);
        // A vertex array remembers the corner buffer that is bound when its attributes are set up,
        // so this comes before the formats. It also keeps its own index buffer, which is why the
        // pieces are bound again after each format.
        _corners.Bind();
        _panelFormat = PanelCorner.Format();
        _pieces.Bind();
        _pictureFormat = PictureCorner.Format();
        _pieces.Bind();
        // Otherwise, a later binding of an index buffer would change the picture format.
        Gl.BindVertexArray(0);
    }

    // Must run before the target of Draw is bound.
    public void DrawMasks(FlatCanvas canvas, GlyphAtlas glyphs, LightSet light, Letterbox frame)
    {
        foreach (var mask in canvas.Masks)
        {
            // Indices rise by one from zero, so at most one map is missing here.
            if (_maskMaps.Count == mask.Index)
                _maskMaps.Add(new RenderTarget(frame.Width, frame.Height, Gl.Rgba8, 0));
            if (_maskMaps[mask.Index] is var map && (map.Width != frame.Width || map.Height != frame.Height))
            {
                map.Dispose();
                _maskMaps[mask.Index] = map = new RenderTarget(frame.Width, frame.Height, Gl.Rgba8, 0);
            }
            map.Bind();
            // A mask starts fully transparent, so nothing remains of its last use.
            Gl.ClearColor(0, 0, 0, 0);
            Gl.Clear(Gl.ColorBufferBit);
            Draw(mask.Batches, glyphs, light, frame.UiSize, frame.PixelsPerUnit);
        }
    }

    // The view is in UI units, the scale in target pixels per UI unit.
    public void Draw(List<FlatBatch> batches, GlyphAtlas glyphs, LightSet light, Vector2 view, float scale)
    {
        Gl.Enable(Gl.Blend);
        // Colours are premultiplied. One with alpha 0 is therefore added to what lies behind it.
        Gl.BlendFunc(Gl.One, Gl.OneMinusSourceAlpha);
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFaceTest);
        // View and scale may differ from the last call, for example after a mask, so the uniforms
        // must be set again.
        _current = null;
        foreach (var batch in batches)
        {
            if (batch.Kind == FlatKind.Figures)
                DrawFigures(batch, light, view, scale);
            else
                DrawFlat(batch, glyphs, view, scale);
        }
    }

    public void Dispose()
    {
        _plain.Dispose();
        _masked.Dispose();
        _maskMaps.ForEach(static map => map.Dispose());
        _glyphs.Dispose();
        _corners.Dispose();
        _pieces.Dispose();
        _panelFormat.Dispose();
        _pictureFormat.Dispose();
    }

    private void DrawFlat(FlatBatch batch, GlyphAtlas glyphs, Vector2 view, float scale)
    {
        var program = (batch.Side.Mask == null ? _plain : _masked).Of(batch.Kind);
        if (program != _current)
            Begin(program, view, scale);
        if (batch.Side.Mask is { } mask)
        {
            // This is set for each batch, as the mask can change while the program stays the same.
            program.SetTexture("maskMap", MaskUnit, _maskMaps[mask.Index].Color);
            program.Set("isOutside", batch.Side.IsOutside ? 1 : 0);
        }
        if (batch.Kind == FlatKind.Text)
        {
            _glyphs.Bind(glyphs);
            program.Set("sheet", _glyphs.Size);
            program.Set("range", GlyphAtlas.Range);
        }
        else if (batch.Texture is { } texture)
        {
            GpuTexture.Bind(texture, 0, repeats: batch.Kind == FlatKind.Line);
            program.Set("sheet", new Vector2(texture.Width, texture.Height));
        }

        (batch.Kind == FlatKind.Panel ? _panelFormat : _pictureFormat).Bind();
        // 40000 quads take three calls, with 16384, 16384 and 7232. Each part is written to the
        // buffer anew, so the indices start at 0 again.
        for (var first = 0; first < batch.Pieces; first += PiecesAtOnce)
        {
            var count = Math.Min(batch.Pieces - first, PiecesAtOnce);
            _corners.Write(batch.CornersOf(first, count), Gl.StreamDraw);
            Gl.DrawElements(Gl.Triangles, count * 6, Gl.UnsignedShort, null);
            DrawMeter.Calls++;
        }
    }

    private void Begin(ShaderProgram program, Vector2 view, float scale)
    {
        const float seconds = 2.4f, width = 110;
        program.Use();
        program.Set("view", view / 2);
        // The gleam runs from one view width left of the start to two widths, in target pixels.
        // After 1.2 of the 2.4 seconds, it is at half the width.
        program.Set("gleam", new Vector2((float)(Clock.AlwaysNow % seconds / seconds) * view.X * 3 - view.X, width) * scale);
        program.Set("picture", 0);
        _current = program;
    }

    // The depth test works only within a batch.
    private void DrawFigures(FlatBatch batch, LightSet light, Vector2 view, float scale)
    {
        const float depth = 4000;
        Gl.Enable(Gl.DepthTest);
        Gl.Enable(Gl.CullFaceTest);
        Gl.FrontFace(Gl.Clockwise);
        if (!batch.Cut.IsEmpty)
        {
            // From units around the middle to pixels from the lower left corner: with a view of
            // 1000 x 600 and a scale of 2, (-100, -50) becomes (800, 500).
            var low = (batch.Cut.Low + view / 2) * scale;
            var size = (batch.Cut.High - batch.Cut.Low) * scale;
            Gl.Enable(Gl.ScissorTest);
            Gl.Scissor((int)MathF.Round(low.X), (int)MathF.Round(low.Y), (int)MathF.Round(size.X), (int)MathF.Round(size.Y));
        }

        // Without this, figures of earlier batches could hide those of this one, although they lie
        // behind it.
        Gl.Clear(Gl.DepthBufferBit);
        var toScreen = Matrix4x4.CreateScale(2 / view.X, 2 / view.Y, 1 / depth);
        var (mask, isOutside) = batch.Side;
        var figures = (mask == null ? _plain : _masked).Figures;
        figures.Begin(new FigureScene(toScreen, new Vector3(0, 0, -depth * 10), light) { MaskMap = mask == null ? 0 : _maskMaps[mask.Index].Color, IsOutside = isOutside });
        batch.Crowds!.Upload();
        // Solid figures come first, so that see-through ones blend with them.
        batch.Crowds.Draw(CrowdKind.SolidWithoutShadow, figures.Prepare);
        batch.Crowds.Draw(CrowdKind.SeeThrough, figures.Prepare);

        // Flat batches rely on these being off, and the figures have used other programs.
        Gl.Disable(Gl.ScissorTest);
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFaceTest);
        _current = null;
    }
}
