using Diorama.Content;

namespace Diorama.Drawing.Gpu;

/// <summary>A picture as the GPU keeps it. It stays with its <see cref="Texture"/> and goes when that is trimmed.</summary>
internal sealed unsafe class GpuTexture : IDisposable
{
    private uint _id;

    private GpuTexture(uint id) => _id = id;

    private GpuTexture(Texture texture)
    {
        _id = MakeSmooth();
        Gl.PixelStorei(Gl.UnpackAlignment, 1);
        var levels = texture.TakeLevels();
        // Set before the first level is sent, so that the driver makes room for all of them at once.
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, levels.Length - 1);
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, (int)Gl.LinearMipmapLinear);
        for (var level = 0; level < levels.Length; level++)
        {
            using var picture = levels[level];
            fixed (byte* pixels = picture.Bytes)
                Gl.TexImage2D(Gl.Texture2D, level, (int)Gl.Rgba8, picture.Width, picture.Height, 0, Gl.Rgba, Gl.UnsignedByte, pixels);
        }
    }

    /// <summary>What has been drawn, as a picture to draw with.</summary>
    public static GpuTexture Of(RenderTarget target) => new(target.Color);

    public static void Bind(Texture texture, uint unit, bool repeats = false)
    {
        Gl.ActiveTexture(Gl.Texture0 + unit);
        texture.FollowWindow();
        var uploaded = (GpuTexture?)texture.Uploaded;
        if (uploaded == null)
            texture.Uploaded = uploaded = new GpuTexture(texture);
        texture.UsedAt = Clock.AlwaysNow;
        Gl.BindTexture(Gl.Texture2D, uploaded._id);
        var edge = (int)(repeats ? Gl.Repeat : Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, edge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, edge);
    }

    /// <summary>An empty texture, which is bound now: smooth when stretched, and its edge goes on for ever.</summary>
    public static uint MakeSmooth()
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
