using System.Runtime.InteropServices;
using Diorama.Drawing.Flat;
using Diorama.Drawing.Gpu;
using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Draws a frame: cameras by depth, then the UI layers back to front.</summary>
internal sealed unsafe class Renderer : IDisposable
{
    private readonly Session _session = Session.Current;
    private readonly GpuModels _models = new();
    private readonly WorldPainter _world;
    private readonly FlatCanvas _canvas;
    private readonly FlatPainter _flat = new();
    private readonly FrameTargets _targets = new();

    public Renderer()
    {
        _world = new WorldPainter(_models);
        _canvas = new FlatCanvas(_models);
        _session.Scenery.Quality = QualitySettings.Guess(Marshal.PtrToStringUTF8((nint)Gl.GetString(Gl.RendererName)) ?? "");
    }

    public void Draw()
    {
        DrawCalls.Count = 0;
        var frame = _session.Window.Frame;
        var quality = QualitySettings.Of(_session.Scenery.Quality);
        _targets.Resize(frame.Width, frame.Height, quality);
        DrawWorld(quality);
        DrawUi(frame);
        _targets.Show(frame);
    }

    /// <summary>Writes the last frame as a PNG file.</summary>
    public bool Save(string file) => Screenshot.Save(_targets.Finished, file);

    public void Dispose()
    {
        _targets.Dispose();
        _flat.Dispose();
        _canvas.Dispose();
        _world.Dispose();
        _models.Dispose();
    }

    private void DrawWorld(QualitySettings quality)
    {
        var cameras = _session.Scenery.Cameras;
        cameras.Sort(static (one, other) => one.Depth.CompareTo(other.Depth));
        _targets.BeginWorld();
        foreach (var camera in cameras)
        {
            if (camera.Background is { } color)
                _targets.Fill(color);
            Gl.Clear(Gl.DepthBufferBit);
            Gather(camera, quality);
            _world.Draw(camera.Viewpoint, _session.Scenery.WorldLight, _targets.World, quality);
        }

        _targets.EndWorld();
    }

    private void Gather(Camera camera, QualitySettings quality)
    {
        _world.Crowds.Clear();
        _world.Blobs.Clear();
        var viewpoint = camera.Viewpoint;
        foreach (var figure in _session.Scenery.Figures)
        {
            var node = figure.Node;
            if (figure.Model is not { } model || node.Realm != Realm.World || (camera.Layers >> node.Layer & 1) == 0)
                continue;
            ref readonly var place = ref node.World;
            if (!viewpoint.Sees(Placing.Around(model.Bounds, place)))
                continue;
            _world.Crowds.Add(model, figure.Material, place, figure.Tint, figure.Shading, figure.CastsShadow);
            if (quality.ShadeScale > 0 || !figure.CastsShadow)
                continue;
            var blob = Blob.Of(model);
            _world.Blobs.Add(blob.Model, null, blob.Place * place, new Rgba(1, 1, 1), null, castsShadow: true);
        }
    }

    private void DrawUi(Letterbox frame)
    {
        _canvas.Clear();
        _session.Ui.Paint(_canvas);
        _flat.Draw(_canvas.Batches, _session.Ui.Glyphs, _session.Scenery.UiLight, frame.UiSize, frame.PixelsPerUnit);
    }
}
