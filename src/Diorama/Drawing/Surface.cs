using System.Numerics;
using Diorama.Content;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing;

/// <summary>A picture that cameras and filters draw into. Reuse it while its size fits, since creating one is slow. Headless it stays empty.</summary>
public sealed class Surface : IDisposable
{
    private readonly Texture _texture;
    private RenderTarget? _target;

    public Surface(int width, int height)
    {
        (Width, Height) = (Math.Max(1, width), Math.Max(1, height));
        _texture = new Texture(nameof(Surface), Width, Height, static () => new Pixels(1, 1));
        // The GPU stores the bottom row first.
        Sprite = new Sprite(_texture, new Area(0, Height, Width, -Height), new Vector2(0.5f));
    }

    public int Width { get; }
    public int Height { get; }
    public Sprite Sprite { get; } // shows the surface in the UI

    internal RenderTarget Target
    {
        get
        {
            if (_target != null)
                return _target;
            _target = new RenderTarget(Width, Height, Gl.Rgba8, Gl.Depth24);
            _texture.Uploaded?.Dispose();
            _texture.Uploaded = GpuTexture.Of(_target);
            return _target;
        }
    }

    public void CopyTo(Surface other) // scaled to its size
    {
        if (Session.Current.Renderer != null)
            Target.CopyTo(other.Target);
    }

    public void Dispose()
    {
        if (_target == null)
            return;
        _texture.Uploaded = null;
        _target.Dispose();
        _target = null;
    }
}
