using Diorama.Drawing.Gpu;
using Diorama.Drawing.Lean;

namespace Diorama.Drawing;

/// <summary>The render targets that make up a frame.</summary>
internal sealed unsafe class FrameTargets : IDisposable
{
    /// <summary>Background where nothing is drawn.</summary>
    public static readonly Rgba Backdrop = Rgba.Hex("#1E1450");

    private RenderTarget? _world, _frame, _merged;
    private QualitySettings? _quality;

    /// <summary>The 3D picture, kept between frames. Created on first use, since the home screen has no 3D.</summary>
    public RenderTarget World => _world ??= new RenderTarget((int)(_frame!.Width * _quality!.WorldScale), (int)(_frame.Height * _quality.WorldScale), Gl.Rgba8, Gl.Depth24, _quality.Samples);

    /// <summary>Improves the 3D picture at low quality; null at other levels.</summary>
    public StillPainter? Still
    {
        get => _quality is { IsLean: true } ? field : null;
        private set;
    }

    /// <summary>The target for this frame: the UI on top of the 3D picture.</summary>
    public RenderTarget Frame => _frame!;

    /// <summary>Whether the 3D picture has been drawn since the last resize.</summary>
    public bool HasWorld { get; private set; }

    /// <summary>The whole frame without multisampling. Null before the first one.</summary>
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

    /// <summary>Clears the window in the first frames, without waiting for shaders to compile.</summary>
    public static void ShowNothing(Letterbox frame)
    {
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(0, 0, frame.WindowWidth, frame.WindowHeight);
        Fill(Backdrop);
    }

    /// <param name="part">Draws only this part, in fractions of the picture. Null: everything.</param>
    public void BeginWorld(Rgba background, Area? part = null)
    {
        World.Bind(part);
        Fill(background);
        Gl.Clear(Gl.DepthBufferBit);
        HasWorld = true;
    }

    /// <summary>Called when no camera is active.</summary>
    public void ForgetWorld()
    {
        HasWorld = false;
        Still?.Forget();
    }

    /// <summary>Copies the 3D picture into the frame and binds it for the UI.</summary>
    public void BeginUi()
    {
        if (HasWorld && Still is { HasPicture: true } still)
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

    /// <summary>Copies the frame to the window.</summary>
    /// <param name="surroundings">Draws the sides of a wider window.</param>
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
        _frame.Dispose();
        _merged?.Dispose();
        (_world, _frame, _merged) = (null, null, null);
    }
}
