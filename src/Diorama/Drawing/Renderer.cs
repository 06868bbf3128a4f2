using System.Diagnostics;
using Diorama.Drawing.Figures;
using Diorama.Drawing.Flat;
using Diorama.Drawing.Gpu;
using Diorama.Drawing.Lean;
using Diorama.Tools;

namespace Diorama.Drawing;

/// <summary>Draws a frame: cameras by depth, then the UI layers back to front.</summary>
internal sealed unsafe class Renderer : IDisposable
{
    // Figures that take up a larger share of the picture's height are drawn in full detail even at low quality.
    private const float LargestSmall = 0.25f;

    // If refining a still picture makes a frame longer than this, in seconds, the next frames do without it for as long. Otherwise taps would be answered late.
    private const double LongFrame = 0.08;

    // A still picture is drawn this many times, since a resized window may show the first frame at its old size.
    private const int FewEqual = 3;

    // Every so many frames it is drawn anyway, in case the system has lost it, and so that its textures still count as used.
    private const int ManyEqual = 300;

    private readonly Session _session = Session.Current;
    private readonly GpuModels _models = new();
    private readonly WorldPainter _world;
    private readonly OutlinePainter _outlines;
    private readonly FlatCanvas _canvas;
    private readonly FlatPainter _flat;
    private readonly FrameTargets _targets = new();
    private readonly Surroundings _surroundings;
    private readonly QualityTuner _tuner;
    private readonly EffectPainter _effects;
    private readonly LinePainter _lines;
    private readonly Dictionary<Camera, SidePicture> _sides = [];
    private WorldState _drawn;
    private int _sum, _changes; // of the last frame
    private int _equal; // frames
    private bool _hasRefined;
    private double _refinesAt;
    private ToyStamps? _stamps;
    private GuiPainter? _gui;

    public Renderer()
    {
        Limits = GpuLimits.Read();
        var quality = QualitySettings.Guess(Limits.Name);
        _flat = new FlatPainter(isFine: quality != QualityLevel.Low);
        _world = new WorldPainter(_models);
        _outlines = new OutlinePainter(_models);
        var rooms = new RoomSides(_session.Scenery);
        _canvas = new FlatCanvas(_models, rooms);
        _surroundings = new Surroundings(_session, _models, _flat, rooms);
        _tuner = new QualityTuner(_session.Scenery);
        _effects = new EffectPainter(_session.Scenery);
        _lines = new LinePainter(_canvas);
        if (!_session.Scenery.IsQualityChosen)
            _session.Scenery.Quality = quality;
    }

    public GraphicsLimits Limits { get; }

    // Returns false if the window shows the same picture already.
    public bool Draw()
    {
        DrawMeter.Calls = 0;
        var start = Stopwatch.GetTimestamp();
        var frame = _session.Window.Frame;
        var quality = QualitySettings.Of(_session.Scenery.Quality);
        CollectUi(frame);
        if (_targets.Finished == null && _session.Scenery.Cameras.Count == 0 && _canvas.Batches.Count == 0 && _session.Gui.Drawn == null)
        {
            FrameTargets.ShowNothing(frame);
            return true;
        }
        _tuner.Begin();
        _targets.Resize(frame.Width, frame.Height, quality);
        _targets.Still?.EndsInWindow = _canvas.EndsInWindow;
        _effects.Prepare();
        DrawSides(quality);
        DrawWorld(quality);
        _surroundings.Prepare(frame, _canvas.Covers, quality);
        var sum = SumOf(frame, quality);
        if (sum != _sum || RenderTarget.Changes != _changes)
            Refresh();
        var isStill = ++_equal > FewEqual && _equal % ManyEqual != 0;
        if (!isStill)
            Show(frame);
        (_sum, _changes) = (sum, RenderTarget.Changes);
        _tuner.End();
        if (DrawMeter.WaitsForGpu)
            Gl.Finish();
        DrawMeter.Milliseconds = (float)Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        return !isStill;
    }

    // Draws the next frames even if nothing has changed, since the window may have lost its picture.
    public void Refresh() => _equal = 0;

    // False if nothing has been drawn yet. The sides are what a wider window shows beside the view.
    public bool Save(string file, bool hasSides = false) =>
        _targets.Finished is { } frame && (hasSides && _surroundings.Save(frame, file) || Screenshot.Save(frame, file));

    public void Dispose()
    {
        _tuner.Dispose();
        _effects.Dispose();
        foreach (var side in _sides.Values)
            side.Dispose();
        _targets.Dispose();
        _surroundings.Dispose();
        _flat.Dispose();
        _canvas.Dispose();
        _stamps?.Dispose();
        _gui?.Dispose();
        _world.Dispose();
        _outlines.Dispose();
        _models.Dispose();
    }

    // Of all that is drawn on the 3D picture. What moves by itself adds the time, so that no two frames are equal.
    private int SumOf(Letterbox frame, QualitySettings quality)
    {
        var scenery = _session.Scenery;
        var sum = new HashCode();
        sum.Add((frame, quality, scenery.UiLight.Version, _targets.HasWorld));
        _canvas.AddTo(ref sum);
        foreach (var figure in scenery.Figures)
            sum.Add((figure.Outline, figure.Outline?.Strength));
        if (scenery.Effects.Count > 0 || _session.Gui.Drawn != null)
            sum.Add(_session.Time.AlwaysNow);
        return sum.ToHashCode();
    }

    private void Show(Letterbox frame)
    {
        _flat.DrawMasks(_canvas, _session.Ui.Glyphs, _session.Scenery.UiLight, frame);
        _targets.BeginUi();
        // The 3D picture may be reused for many frames, so effects work on a copy. With several cameras they have already run.
        if (_session.Scenery.Cameras is [var only])
            _effects.Apply(only, _targets.Frame);
        foreach (var camera in _session.Scenery.Cameras)
            _outlines.Draw(_session.Scenery.Figures, camera, _targets.Frame, frame.PixelsPerUnit);
        _flat.Draw(_canvas.Batches, _session.Ui.Glyphs, _session.Scenery.UiLight, frame.UiSize, frame.PixelsPerUnit);
        if (_session.Gui.Drawn is { } gui)
            (_gui ??= new GuiPainter()).Draw(gui, frame.Height, _session.Gui.Scale);
        _targets.Show(frame, _surroundings);
    }

    // Reuses the last 3D picture while nothing moves.
    private void DrawWorld(QualitySettings quality)
    {
        PaceRefining();
        var cameras = _session.Scenery.Cameras;
        cameras.Sort(static (one, other) => one.Depth.CompareTo(other.Depth));
        if (cameras.Count == 0)
            _targets.ForgetWorld();
        else if (cameras.Count == 1)
            DrawWorld(cameras[0], quality);
        else
            DrawWorld(cameras, quality);
    }

    private void DrawWorld(Camera camera, QualitySettings quality)
    {
        var (light, still) = (_session.Scenery.WorldLight, _targets.Still);
        Gather(camera, quality);
        var background = camera.Background ?? FrameTargets.Backdrop;
        var state = new WorldState(camera.Viewpoint, camera.Background, light.Version, quality, _canvas.EndsInWindow);
        var isOther = !_targets.HasWorld || state != _drawn;
        if (isOther)
        {
            _drawn = state;
            still?.Forget();
        }

        var isCoarse = still is { Changes.IsTumbling: true };
        if (isCoarse != _targets.IsCoarse)
        {
            _targets.IsCoarse = isCoarse;
            still?.Forget();
        }
        else if (!isOther && !_world.Crowds.HaveChanged)
        {
            Refine(camera, light, background);
            return;
        }

        var isCalm = !isOther && !isCoarse && still is { Changes.IsCalm: true };
        var part = still?.Changes.Latest;
        // Toys that come to rest creep on invisibly for a while.
        if (part is { Width: 0 })
            _world.Crowds.Upload();
        else
        {
            _targets.BeginWorld(background, part);
            _world.Draw(camera.Viewpoint, light, _targets.World, quality, part);
        }
        if (!isCalm)
            still?.Disturb();
        // Refines only in every second frame, to keep the game fluent.
        else if (_session.Time.Frame % 2 == 0)
            Refine(camera, light, background);
        // Runs with the second picture of a scene, so that the first one isn't delayed.
        if (!isOther && _world.Crowds.Bounds.Count > 0)
            still?.WarmUp(_world.Crowds, _world.Fine, camera.Viewpoint, light, background);
    }

    private void Refine(Camera camera, LightSet light, Rgba background)
    {
        if (_targets.Still is not { } still || _session.Time.AlwaysNow < _refinesAt)
            return;
        still.Refine(_world.Crowds, _world.Fine, camera.Viewpoint, light, background, _targets.World);
        _hasRefined = true;
    }

    // The length of a frame is only known in the next one.
    private void PaceRefining()
    {
        if (_hasRefined && _session.Time.AlwaysDelta > LongFrame)
            _refinesAt = _session.Time.AlwaysNow + _session.Time.AlwaysDelta;
        _hasRefined = false;
    }

    private void DrawWorld(List<Camera> cameras, QualitySettings quality)
    {
        (_targets.IsCoarse, _drawn) = (false, default);
        _targets.BeginWorld(FrameTargets.Backdrop);
        foreach (var camera in cameras)
        {
            if (camera.Background is { } color)
                FrameTargets.Fill(color);
            Gl.Clear(Gl.DepthBufferBit);
            Gather(camera, quality);
            _world.Draw(camera.Viewpoint, _session.Scenery.WorldLight, _targets.World, quality);
            _effects.Apply(camera, _targets.World);
        }
        // Comes last, since gathering the figures limits the changes to where they have moved.
        _targets.Still?.Forget();
    }

    private void DrawSides(QualitySettings quality)
    {
        foreach (var (camera, side) in _sides)
        {
            if (camera is { IsAlive: true, Surface: not null })
                continue;
            side.Dispose();
            _sides.Remove(camera);
        }
        foreach (var camera in _session.Scenery.SideCameras)
        {
            if (!_sides.TryGetValue(camera, out var side))
                _sides[camera] = side = new SidePicture(_models);
            side.Draw(camera, camera.Surface!, _session.Scenery, quality);
        }
    }

    private void Gather(Camera camera, QualitySettings quality)
    {
        _world.Clear();
        var viewpoint = camera.Viewpoint;
        var changes = _targets.Still?.Changes;
        changes?.Begin();
        foreach (var figure in _session.Scenery.Figures)
        {
            if (!figure.IsSeenBy(camera, viewpoint, out var bounds))
                continue;
            var mark = changes?.See(figure, viewpoint, bounds, _session.Scenery.WorldLight.Direction) ?? 1;
            var model = figure.Model!;
            if (quality.IsLean)
            {
                _world.Fine.Add(figure, model);
                if (viewpoint.ShareOf(bounds) < LargestSmall)
                    model = model.Small ?? model;
            }
            _world.Add(figure, model, quality.IsLean, mark);
        }

        changes?.End();
    }

    private void CollectUi(Letterbox frame)
    {
        _canvas.Clear();
        _canvas.View = frame.UiSize;
        _canvas.EndsInWindow = frame.WindowWidth > frame.Width;
        _canvas.Brightness = _session.Ui.Brightness;
        PrepareStamps(frame);
        foreach (var camera in _session.Scenery.Cameras)
            DrawEffects(camera, frame);
        _session.Ui.Paint(_canvas);
    }

    private void PrepareStamps(Letterbox frame)
    {
        if (!QualitySettings.Of(_session.Scenery.Quality).IsLean)
        {
            _canvas.Stamps = null;
            return;
        }

        _canvas.Stamps = _stamps ??= new ToyStamps(_models);
        (_stamps.Scale, _stamps.Light) = (frame.PixelsPerUnit, _session.Scenery.UiLight);
        _stamps.Begin();
    }

    private void DrawEffects(Camera camera, Letterbox frame)
    {
        foreach (var line in _session.Scenery.Lines)
        {
            if (camera.Shows(line.Node))
                _lines.Draw(line, camera.Viewpoint, frame);
        }
        foreach (var effect in _session.Particles.Playing)
        {
            if (camera.Shows(effect.Node))
                ParticlePainter.Draw(_canvas, effect, camera.Viewpoint, frame);
        }
    }

    // Everything except figures that influences the 3D picture.
    private readonly record struct WorldState(Viewpoint Viewpoint, Rgba? Background, int Light, QualitySettings Quality, bool EndsInWindow);
}
