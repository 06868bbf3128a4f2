using Diorama.Drawing.Gpu;
using Diorama.Drawing.Lean;

namespace Diorama.Drawing;

/// <summary>The render targets that make up a frame.</summary>
internal sealed unsafe class FrameTargets : IDisposable
{
    public static readonly Rgba Backdrop = Rgba.Hex("#1E1450"); // where nothing is drawn

    // Like the quality's WorldScale. With software GL, frames are a third shorter this way.
    private const float CoarseScale = 0.5f;

    private RenderTarget? _world, _coarse, _frame, _merged;
    private QualitySettings? _quality;

    // Kept between frames. Created on first use, since the home screen has no 3D.
    public RenderTarget World => IsCoarse ? _coarse ??= WorldOf(CoarseScale) : _world ??= WorldOf(_quality!.WorldScale);

    public bool IsCoarse { get; set; } // while so much moves that nobody sees it

    public StillPainter? Still // improves the 3D picture at low quality; null at other levels
    {
        get => _quality is { IsLean: true } ? field : null;
        private set;
    }

    public RenderTarget Frame => _frame!; // the UI on top of the 3D picture
    public bool HasWorld { get; private set; } // since the last resize
    public RenderTarget? Finished => _merged ?? _frame; // without multisampling; null before the first frame

    public void Resize(int width, int height, QualitySettings quality)
    {
        if (_frame?.Width == width && _frame.Height == height && _quality == quality)
            return;
        Drop();
        _quality = quality;
        _frame = new RenderTarget(width, height, Gl.Rgba8, Gl.Depth24, quality.Samples);
        _merged = quality.Samples > 1 ? new RenderTarget(width, height, Gl.Rgba8, 0) : null;
        HasWorld = false;
        if (quality.IsLean)
            (Still ??= new StillPainter()).Resize(width, height);
    }

    public static void Fill(Rgba color)
    {
        Gl.ClearColor(color.R, color.G, color.B, 1);
        Gl.Clear(Gl.ColorBufferBit);
    }

    // For the first frames, which don't wait for shaders to compile.
    public static void ShowNothing(Letterbox frame)
    {
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(0, 0, frame.WindowWidth, frame.WindowHeight);
        Fill(Backdrop);
    }

    public void BeginWorld(Rgba background, Area? part = null)
    {
        World.Bind(part);
        Fill(background);
        Gl.Clear(Gl.DepthBufferBit);
        HasWorld = true;
    }

    // No camera is active.
    public void ForgetWorld()
    {
        HasWorld = false;
        Still?.Forget();
    }

    public void BeginUi() // copies the 3D picture into the frame and leaves the frame bound
    {
        if (HasWorld && Still is { IsReady: true } still)
        {
            still.Show(World, _frame!);
            return;
        }
        if (HasWorld)
            World.CopyTo(_frame!);
        _frame!.Bind();
        if (!HasWorld)
            Fill(Backdrop);
    }

    public void Show(Letterbox frame, Surroundings surroundings)
    {
        if (_merged != null)
            _frame!.CopyTo(_merged);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        surroundings.Show(frame);
        Finished!.CopyToWindow(frame.Left, 0);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(0, 0, frame.WindowWidth, frame.WindowHeight);

        // raylib also draws into the window and expects these defaults.
        Gl.BindVertexArray(0);
        Gl.UseProgram(0);
        Gl.ActiveTexture(Gl.Texture0);
        Gl.BlendFunc(Gl.SourceAlpha, Gl.OneMinusSourceAlpha);
    }

    public void Dispose()
    {
        Drop();
        Still?.Dispose();
    }

    private void Drop()
    {
        if (_frame == null)
            return;
        _world?.Dispose();
        _coarse?.Dispose();
        _frame.Dispose();
        _merged?.Dispose();
        (_world, _coarse, _frame, _merged) = (null, null, null, null);
    }

    private RenderTarget WorldOf(float scale) => new((int)(_frame!.Width * scale), (int)(_frame.Height * scale), Gl.Rgba8, Gl.Depth24, _quality!.Samples);
}
