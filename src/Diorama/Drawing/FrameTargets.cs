using Diorama.Drawing.Gpu;
using Diorama.Drawing.Lean;

namespace Diorama.Drawing;

/// <summary>The pictures that a frame is put together from.</summary>
internal sealed unsafe class FrameTargets : IDisposable
{
    /// <summary>What is seen where nothing is drawn.</summary>
    public static readonly Rgba Backdrop = Rgba.Hex("#1E1450");

    private RenderTarget? _world, _frame, _merged;
    private QualitySettings? _quality;

    /// <summary>The 3D picture. It stays from frame to frame. Home does without, so it is made when first asked for.</summary>
    public RenderTarget World => _world ??= new RenderTarget((int)(_frame!.Width * _quality!.WorldScale), (int)(_frame.Height * _quality.WorldScale), Gl.Rgba8, Gl.Depth24, _quality.Samples);

    /// <summary>Refines the 3D picture at low quality.</summary>
    public StillPainter? Still
    {
        get => _quality is { IsLean: true } ? field : null;
        private set;
    }

    /// <summary>What the frame is drawn into, on top of the 3D picture.</summary>
    public RenderTarget Frame => _frame!;

    /// <summary>Whether the 3D picture holds anything since the last change of size.</summary>
    public bool HasWorld { get; private set; }

    /// <summary>The whole frame, one sample a pixel. Null before the first one.</summary>
    public RenderTarget? Finished => _merged ?? _frame;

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

    /// <summary>The very first frames have nothing to show, and wait for no shaders and pictures to put it together from.</summary>
    public static void ShowNothing(Letterbox frame)
    {
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(0, 0, frame.WindowWidth, frame.WindowHeight);
        Fill(Backdrop);
    }

    /// <param name="part">In shares of the picture; null: all of it.</param>
    public void BeginWorld(Rgba background, Area? part = null)
    {
        World.Bind(part);
        Fill(background);
        Gl.Clear(Gl.DepthBufferBit);
        HasWorld = true;
    }

    /// <summary>No camera shows anything.</summary>
    public void ForgetWorld()
    {
        HasWorld = false;
        Still?.Forget();
    }

    /// <summary>Puts the 3D picture into the frame and lets others draw on it.</summary>
    public void BeginUi()
    {
        var isRefined = Still is { HasPicture: true };
        if (HasWorld && !isRefined)
            World.CopyTo(_frame!);
        _frame!.Bind();
        if (!HasWorld)
            Fill(Backdrop);
        else if (isRefined)
            Still!.Show(World);
    }

    /// <summary>Puts the frame into the window.</summary>
    /// <param name="surroundings">For a window that is wider.</param>
    public void Show(Letterbox frame, Surroundings surroundings)
    {
        if (_merged != null)
            _frame!.CopyTo(_merged);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        surroundings.Show(frame);
        Finished!.CopyToWindow(frame.Left, 0);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(0, 0, frame.WindowWidth, frame.WindowHeight);

        // Others who draw into the window expect this.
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
        _frame.Dispose();
        _merged?.Dispose();
        (_world, _frame, _merged) = (null, null, null);
    }
}
