/*
 * Uploads a Texture with its mipmaps when it is first bound and keeps the result in
 * Texture.Uploaded, where later calls of Bind find it. It also wraps the colour texture of a
 * render target, and MakeSmooth creates the empty textures for both.
 */
using Diorama.Content;

namespace Diorama.Drawing.Gpu;

/// <summary>A texture on the GPU. It is freed when its <see cref="Texture"/> is trimmed.</summary>
internal sealed unsafe class GpuTexture : IDisposable
{
    private uint _id;

    private GpuTexture(uint id) => _id = id;

    private GpuTexture(Texture texture)
    {
        // Also leaves the new texture bound, which the calls below rely on.
        _id = MakeSmooth();
        Gl.PixelStorei(Gl.UnpackAlignment, 1);
        var levels = texture.TakeLevels();
        // Set before the first upload, so that the driver allocates all levels at once.
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, levels.Length - 1);
        // Replaces the plain linear filter from MakeSmooth, which would ignore the smaller levels.
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)Gl.LinearMipmapLinear);
        for (var level = 0; level < levels.Length; level++)
        {
            // Each level is disposed right after its upload.
            using var picture = levels[level];
            fixed (byte* pixels = picture.Bytes)
                Gl.TexImage2D(Gl.Texture2D, level, (int)Gl.Rgba8, picture.Width, picture.Height, 0, Gl.Rgba, Gl.UnsignedByte, pixels);
        }
    }

    /// <summary>
    /// Shares the target's texture without a copy. The target must not be multisampled, because its
    /// Color then names a renderbuffer.
    /// </summary>
    public static GpuTexture Of(RenderTarget target) => new(target.Color);

    public static void Bind(Texture texture, uint unit, bool repeats = false)
    {
        // Comes before the upload too, which binds the new texture to the active unit.
        Gl.ActiveTexture(Gl.Texture0 + unit);
        texture.FollowWindow();
        var uploaded = (GpuTexture?)texture.Uploaded;
        if (uploaded == null)
            texture.Uploaded = uploaded = new GpuTexture(texture);
        texture.UsedAt = Clock.AlwaysNow;
        Gl.BindTexture(Gl.Texture2D, uploaded._id);
        // Wrapping is stored in the texture, so it is set at each bind; one texture may be drawn
        // both repeated and clamped.
        var edge = (int)(repeats ? Gl.Repeat : Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, edge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, edge);
    }

    public static uint MakeSmooth() // bound, but still empty
    {
        uint id;
        Gl.GenTextures(1, &id);
        Gl.BindTexture(Gl.Texture2D, id);
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, (int)Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, (int)Gl.ClampToEdge);
        return id;
    }

    public void Dispose()
    {
        fixed (uint* id = &_id)
            Gl.DeleteTextures(1, id);
        _id = 0;
    }
}
