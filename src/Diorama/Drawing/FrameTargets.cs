using Diorama.Drawing.Gpu;

namespace Diorama.Drawing;

/// <summary>The pictures that a frame is put together from.</summary>
internal sealed unsafe class FrameTargets : IDisposable
{
    private static readonly Rgba Backdrop = Rgba.Hex("#1E1450");

    private RenderTarget? _drawn, _world, _finished;
    private QualitySettings? _quality;

    /// <summary>For the 3D picture.</summary>
    public RenderTarget World => _world ?? _drawn!;

    /// <summary>The whole frame, one sample a pixel.</summary>
    public RenderTarget Finished => _finished ?? _drawn!;

    public void Resize(int width, int height, QualitySettings quality)
    {
        if (_drawn?.Width == width && _drawn.Height == height && _quality == quality)
            return;
        Dispose();
        _quality = quality;
        _drawn = new RenderTarget(width, height, Gl.Rgba8, Gl.Depth24, quality.Samples);
        _finished = quality.Samples > 1 ? new RenderTarget(width, height, Gl.Rgba8, 0) : null;
        _world = quality.WorldScale < 1 ? new RenderTarget((int)(width * quality.WorldScale), (int)(height * quality.WorldScale), Gl.Rgba8, Gl.Depth24) : null;
    }

    public void BeginWorld()
    {
        World.Bind();
        Fill(Backdrop);
    }

    public void Fill(Rgba color)
    {
        Gl.ClearColor(color.R, color.G, color.B, 1);
        Gl.Clear(Gl.ColorBufferBit);
    }

    public void EndWorld()
    {
        _world?.CopyTo(_drawn!);
        _drawn!.Bind();
    }

    /// <summary>Puts the frame into the window, between plain stripes where the window is wider.</summary>
    public void Show(Letterbox frame)
    {
        if (_finished != null)
            _drawn!.CopyTo(_finished);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        if (frame.Width < frame.WindowWidth)
            Fill(Backdrop);
        Finished.CopyToWindow(frame.Left, 0);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(0, 0, frame.WindowWidth, frame.WindowHeight);
    }

    public void Dispose()
    {
        _drawn?.Dispose();
        _world?.Dispose();
        _finished?.Dispose();
        (_drawn, _world, _finished) = (null, null, null);
    }
}
