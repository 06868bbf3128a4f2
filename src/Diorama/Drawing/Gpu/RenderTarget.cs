/*
 * Owns a framebuffer with an optional colour and depth attachment: textures for one sample,
 * renderbuffers for more. The constructor creates and checks everything, Bind directs drawing
 * here, and the copies move the colours to another target or the window. These calls change the
 * context's framebuffer bindings and don't restore them, so the next drawing has to bind its own
 * target. Living.OnGpu lists the target from construction to Dispose.
 */
using Diorama.Tools;

namespace Diorama.Drawing.Gpu;

/// <summary>A picture that the GPU draws into. Multisampled targets can't be used as textures; copying resolves them.</summary>
internal sealed unsafe class RenderTarget : IDisposable, ILoaded
{
    private uint _frame, _color, _depth;

    // Color and depth are formats. 0: none.
    public RenderTarget(int width, int height, uint color, uint depth, int samples = 1)
    {
        (Width, Height, Samples) = (width, height, samples);
        // Dispose takes it out again, also when the check below fails.
        Living.OnGpu.Add(this);
        uint frame;
        Gl.GenFramebuffers(1, &frame);
        _frame = frame;
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        _color = color == 0 ? 0 : Attach(Gl.ColorAttachment, color);
        _depth = depth == 0 ? 0 : Attach(Gl.DepthAttachment, depth);
        // A target with depth alone has to say that it neither writes nor reads colours, since the
        // default names a colour attachment that doesn't exist.
        if (color == 0)
        {
            uint none = 0;
            Gl.DrawBuffers(1, &none);
            Gl.ReadBuffer(0);
        }

        var status = Gl.CheckFramebufferStatus(Gl.Framebuffer);
        if (status == Gl.FramebufferComplete)
            return;
        // The caller never receives the object after the exception, so it has to free its GPU
        // objects here.
        Dispose();
        Quality.Level = QualityLevel.Low; // the next frame needs less of the GPU
        throw new InvalidOperationException($"The GPU refuses a target of {width} × {height} with {samples} samples ({status:x}).");
    }

    /// <summary>
    /// Counts the calls of Bind, including the one in MakeOpaque, and of the CopyTo that fills the
    /// whole other target. Copies to a position or to the window and ReadPixels don't count.
    /// </summary>
    public static int Changes { get; private set; } // of all targets

    public int Width { get; }
    public int Height { get; }
    public int Samples { get; }

    public uint Color => _color;
    public uint Depth => _depth;

    // The part is in fractions of the picture. Null: everything.
    public void Bind(Area? part = null)
    {
        Changes++;
        Gl.BindFramebuffer(Gl.Framebuffer, _frame);
        Gl.Viewport(0, 0, Width, Height);
        if (part is not { } area)
        {
            Gl.Disable(Gl.ScissorTest);
            return;
        }

        // The scissor limits clears and copies into a target as well, until a Bind without a part
        // turns it off.
        Gl.Enable(Gl.ScissorTest);
        // The corner is rounded down and the size up. For a width of 101, X = 0.5 and Width = 0.5
        // give 50 and 51, so the columns 50 to 100.
        Gl.Scissor((int)(area.X * Width), (int)(area.Y * Height), (int)MathF.Ceiling(area.Width * Width), (int)MathF.Ceiling(area.Height * Height));
    }

    /// <summary>
    /// Sets alpha to 1 everywhere and keeps the colours, because the mask lets the clear write only
    /// alpha.
    /// </summary>
    public void MakeOpaque()
    {
        Bind();
        Gl.ColorMask(0, 0, 0, 1);
        Gl.ClearColor(0, 0, 0, 1);
        Gl.Clear(Gl.ColorBufferBit);
        // The mask would otherwise hold for all later drawing.
        Gl.ColorMask(1, 1, 1, 1);
    }

    // Copies the colours. It either resolves multisampling or scales to the other's size; the GPU can't do both at once.
    public void CopyTo(RenderTarget other)
    {
        Changes++;
        Gl.BindFramebuffer(Gl.ReadFramebuffer, _frame);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, other._frame);
        // Equal widths need no filter, and resolving needs equal sizes.
        Gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, other.Width, other.Height, Gl.ColorBufferBit, Width == other.Width ? Gl.Nearest : Gl.Linear);
    }

    // x and y are the lower left corner.
    public void CopyTo(RenderTarget other, int x, int y) => CopyTo(other._frame, x, y);

    public void CopyToWindow(int x, int y) => CopyTo(0, x, y);

    /// <summary>
    /// With a width of 1920, left = 300 and right = 1620, it copies the columns 0 to 299 and 1620
    /// to 1919.
    /// </summary>
    public void CopySidesToWindow(int left, int right) // without the columns between the two
    {
        Gl.BindFramebuffer(Gl.ReadFramebuffer, _frame);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, 0);
        Gl.BlitFramebuffer(0, 0, left, Height, 0, 0, left, Height, Gl.ColorBufferBit, Gl.Nearest);
        Gl.BlitFramebuffer(right, 0, Width, Height, right, 0, Width, Height, Gl.ColorBufferBit, Gl.Nearest);
    }

    /// <summary>
    /// Waits for the GPU. The target must have one sample, as OpenGL doesn't read multisampled
    /// framebuffers directly.
    /// </summary>
    public byte[] ReadPixels() // four bytes per pixel, bottom row first
    {
        var pixels = new byte[Width * Height * 4];
        Gl.BindFramebuffer(Gl.Framebuffer, _frame);
        // Keeps the rows free of padding, as the array's size assumes.
        Gl.PixelStorei(Gl.PackAlignment, 1);
        fixed (byte* first = pixels)
            Gl.ReadPixels(0, 0, Width, Height, Gl.Rgba, Gl.UnsignedByte, first);
        return pixels;
    }

    /// <summary>
    /// An estimate of 4 bytes per sample and attachment: 1920 × 1080 with 4 samples, colour and
    /// depth counts as 66,355,200 bytes.
    /// </summary>
    LoadedObject ILoaded.Describe() =>
        new(LoadedKind.Texture, $"{Width} x {Height}", nameof(RenderTarget), Width * Height * Samples * 4L * ((_color != 0 ? 1 : 0) + (_depth != 0 ? 1 : 0)));

    /// <summary>
    /// Can be called twice, since the names become 0 and deleting 0 does nothing.
    /// </summary>
    public void Dispose()
    {
        Living.OnGpu.Remove(this);
        fixed (uint* frame = &_frame)
            Gl.DeleteFramebuffers(1, frame);
        Release(_color);
        Release(_depth);
        (_frame, _color, _depth) = (0, 0, 0);
    }

    /// <summary>
    /// Keeps the size and only moves the picture. The frame 0 is the window.
    /// </summary>
    private void CopyTo(uint frame, int x, int y)
    {
        Gl.BindFramebuffer(Gl.ReadFramebuffer, _frame);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, frame);
        Gl.BlitFramebuffer(0, 0, Width, Height, x, y, x + Width, y + Height, Gl.ColorBufferBit, Gl.Nearest);
    }

    /// <summary>
    /// Needs Width, Height and Samples to be set and the framebuffer to be bound. Release must
    /// choose between renderbuffer and texture by the same test of Samples.
    /// </summary>
    private uint Attach(uint place, uint format)
    {
        uint id;
        if (Samples > 1)
        {
            Gl.GenRenderbuffers(1, &id);
            Gl.BindRenderbuffer(Gl.Renderbuffer, id);
            Gl.RenderbufferStorageMultisample(Gl.Renderbuffer, Samples, format, Width, Height);
            Gl.FramebufferRenderbuffer(Gl.Framebuffer, place, Gl.Renderbuffer, id);
            return id;
        }

        id = GpuTexture.MakeSmooth();
        var pixel = place == Gl.DepthAttachment ? Gl.DepthComponent : Gl.Rgba;
        // No pixels are passed, but their described layout still has to suit the storage format,
        // so depth needs its own.
        Gl.TexImage2D(Gl.Texture2D, 0, (int)format, Width, Height, 0, pixel, place == Gl.DepthAttachment ? Gl.Float : Gl.UnsignedByte, null);
        Gl.FramebufferTexture2D(Gl.Framebuffer, place, Gl.Texture2D, id, 0);
        return id;
    }

    private void Release(uint id)
    {
        if (id == 0)
            return;
        if (Samples > 1)
            Gl.DeleteRenderbuffers(1, &id);
        else
            Gl.DeleteTextures(1, &id);
    }
}
