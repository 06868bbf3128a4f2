using System.Numerics;
using Diorama.Drawing.Figures;
using Diorama.Drawing.Flat;
using Diorama.Drawing.Gpu;
using Diorama.Ui;

namespace Diorama.Drawing;

/// <summary>Fills a window that is wider than the view: the room continues on both sides. The picture is redrawn only when something in it changes.</summary>
internal sealed unsafe class Surroundings(Session session, GpuModels models, FlatPainter painter, RoomSides rooms) : IDisposable
{
    // Smaller figures are ignored unless they are near a side of the view, where their shadows may cross it.
    private const float LeastShare = 0.25f;

    // The distance that counts as near, as a share of the view's width.
    private const float Brink = 0.06f;

    // Walls have few edges, and wide windows many pixels.
    private const int MostSamples = 2;

    private static readonly Rgba White = new(1, 1, 1);
    private static readonly PanelLook Plain = new() { Top = White, Bottom = White };

    private readonly FlatCanvas _canvas = new(models, rooms);
    private readonly List<Cover> _drawn = [];
    private WorldPainter? _painter;
    private RenderTarget? _world, _whole;
    private (Viewpoint, int Light, Rgba? Background) _seen;
    private bool _hadWorld;
    private int _roomsVersion;

    // The covers come from back to front.
    public void Prepare(Letterbox frame, List<Cover> covers, QualitySettings quality)
    {
        if (frame.Width >= frame.WindowWidth)
        {
            Drop();
            return;
        }
        // The sides stay unchanged until all new pictures are loaded.
        if (!Choose(covers) && _whole != null)
            return;
        // With several cameras it is unclear which one shows the room.
        var camera = session.Scenery.Cameras is [var only] && !covers.Exists(static cover => cover.IsSolid) ? only : null;
        var hasChanged = Resize(frame, quality);
        hasChanged |= camera != null && DrawWorld(camera, frame, quality);
        if (!hasChanged && _hadWorld == (camera != null) && _roomsVersion == rooms.Version && covers.SequenceEqual(_drawn))
            return;
        (_hadWorld, _roomsVersion) = (camera != null, rooms.Version);
        _drawn.Clear();
        _drawn.AddRange(covers);
        Draw(frame);
        rooms.ReadAhead();
    }

    public void Show(Letterbox frame) => _whole?.CopySidesToWindow(frame.Left, frame.Left + frame.Width);

    public bool Save(RenderTarget view, string file) // false if the window is no wider than the view
    {
        if (_whole == null)
            return false;
        // The middle is never shown, so the view can be copied there.
        view.CopyTo(_whole, (_whole.Width - view.Width) / 2, 0);
        return Screenshot.Save(_whole, file);
    }

    public void Dispose()
    {
        Drop();
        _painter?.Dispose();
        _canvas.Dispose();
    }

    // Keeps only the covers that continue beside the view. Returns whether all their pictures are loaded.
    private bool Choose(List<Cover> covers)
    {
        var isComplete = true;
        for (var i = covers.Count - 1; i >= 0; i--)
        {
            if (covers[i].Picture is not { } picture)
                continue;
            if (rooms.Has(picture, out var around))
                isComplete &= around == null || rooms.Find(around) != null;
            else
                covers.RemoveAt(i);
        }
        return isComplete;
    }

    private bool Resize(Letterbox frame, QualitySettings quality)
    {
        var (width, height) = ((int)(frame.WindowWidth * quality.WorldScale), (int)(frame.Height * quality.WorldScale));
        var samples = Math.Min(quality.Samples, MostSamples);
        if (_whole?.Width == frame.WindowWidth && _whole.Height == frame.Height && _world?.Width == width && _world.Height == height && _world.Samples == samples)
            return false;
        Drop();
        _whole = new RenderTarget(frame.WindowWidth, frame.Height, Gl.Rgba8, 0);
        _world = new RenderTarget(width, height, Gl.Rgba8, Gl.Depth24, samples);
        return true;
    }

    private bool DrawWorld(Camera camera, Letterbox frame, QualitySettings quality) // true if the picture has changed
    {
        _painter ??= new WorldPainter(models);
        var view = camera.Viewpoint;
        var wide = view with { Screen = new Vector2(frame.WindowWidth, frame.Height) };
        _painter.Clear();
        foreach (var figure in session.Scenery.Figures)
            if (figure.IsSeenBy(camera, wide, out var bounds) && (view.ShareOf(bounds) > LeastShare || IsAtSide(view, bounds, session.Scenery.WorldLight.Direction)))
                _painter.Add(figure, figure.Model!, quality.IsLean);
        var seen = (wide, session.Scenery.WorldLight.Version, camera.Background);
        if (seen == _seen && !_painter.Crowds.HaveChanged)
            return false;
        _seen = seen;
        _world!.Bind();
        FrameTargets.Fill(camera.Background ?? FrameTargets.Backdrop);
        Gl.Clear(Gl.DepthBufferBit);
        _painter.Draw(wide, session.Scenery.WorldLight, _world, quality);
        return true;
    }

    // Whether the figure or its shadow on the ground is near a side.
    private static bool IsAtSide(Viewpoint view, Bounds bounds, Vector3 light)
    {
        var frame = view.Frame(bounds);
        if (light.Y < 0 && bounds.Center.Y > 0)
            frame = frame.With(view.Frame(bounds with { Center = bounds.Center - light * (bounds.Center.Y / light.Y) }));
        return frame.Low.X < Brink * view.Screen.X || frame.High.X > (1 - Brink) * view.Screen.X;
    }

    private void Draw(Letterbox frame)
    {
        var size = new Vector2(frame.WindowWidth, frame.Height) / frame.PixelsPerUnit;
        var window = new Area(-size.X / 2, -size.Y / 2, size.X, size.Y);
        _canvas.Clear();
        foreach (var cover in _drawn)
        {
            _canvas.Place(cover.Picture == null ? Matrix4x4.Identity : cover.Place, 1, Look.Plain);
            if (cover.Picture == null)
                _canvas.Panel(window, Plain, cover.Color, PictureFill.Whole);
            else if (rooms.Has(cover.Picture, out var path) && path != null && rooms.Find(path) is { } around)
                RoomSides.Draw(_canvas, around, cover.Area, cover.Color, size.X);
            else
                _canvas.Picture(cover.Area, cover.Picture, cover.Color, PictureFill.Whole);
        }
        _canvas.Place(Matrix4x4.Identity, 1, Look.Plain);
        RoomSides.Shade(_canvas, size);

        if (_hadWorld)
            _world!.CopyTo(_whole!);
        _whole!.Bind();
        if (!_hadWorld)
            FrameTargets.Fill(FrameTargets.Backdrop);
        painter.Draw(_canvas.Batches, session.Ui.Glyphs, session.Scenery.UiLight, size, frame.PixelsPerUnit);
    }

    private void Drop()
    {
        _world?.Dispose();
        _whole?.Dispose();
        (_world, _whole, _seen) = (null, null, default);
    }
}
