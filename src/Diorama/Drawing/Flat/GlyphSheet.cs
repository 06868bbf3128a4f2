/*
 * Keeps a one-channel texture in step with the glyph atlas in memory. Bind lets the atlas prepare,
 * creates the texture on first use, binds it and uploads what differs. Size uses the height of the
 * last upload, so it is zero high until Bind has uploaded something.
 */
using System.Numerics;
using Diorama.Drawing.Gpu;
using Diorama.Ui;

namespace Diorama.Drawing.Flat;

/// <summary>The GPU's copy of the glyph atlas.</summary>
internal sealed unsafe class GlyphSheet : IDisposable
{
    private uint _id;
    private int _height;

    public Vector2 Size => new(GlyphAtlas.Width, _height);

    public void Bind(GlyphAtlas atlas)
    {
        var changed = atlas.Prepare();
        Gl.ActiveTexture(Gl.Texture0);
        if (_id == 0)
            _id = GpuTexture.MakeSmooth();
        Gl.BindTexture(Gl.Texture2D, _id);
        if (atlas.Height == 0 || (changed == null && _height == atlas.Height))
            return;

        // Rows follow each other without padding, but GL expects them to start at multiples of
        // four bytes by default.
        Gl.PixelStorei(Gl.UnpackAlignment, 1);
        fixed (byte* pixels = atlas.Pixels)
        {
            // A new height needs new storage and a full upload. Otherwise only the changed rows
            // are sent: from 10 and end 14 send four rows.
            if (_height != atlas.Height)
                Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.Red8, GlyphAtlas.Width, atlas.Height, 0, Gl.Red, Gl.UnsignedByte, pixels);
            else if (changed is var (from, end))
                Gl.TexSubImage2D(Gl.Texture2D, 0, 0, from, GlyphAtlas.Width, end - from, Gl.Red, Gl.UnsignedByte, pixels + from * GlyphAtlas.Width);
        }

        _height = atlas.Height;
    }

    public void Dispose()
    {
        fixed (uint* id = &_id)
            Gl.DeleteTextures(1, id);
    }
}
