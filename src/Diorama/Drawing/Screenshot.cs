/*
 * Writes a render target to disk as an opaque PNG. The pixels are read back, copied into a second
 * array with the rows reversed, packed by raylib in memory and then written through .NET.
 */
using Diorama.Drawing.Gpu;
using Raylib_cs;

namespace Diorama.Drawing;

internal static unsafe class Screenshot
{
    public static bool Save(RenderTarget picture, string file)
    {
        var pixels = picture.ReadPixels();
        var row = picture.Width * 4;
        var upright = new byte[pixels.Length];
        // The first row becomes the last: with a height of 3, rows 0, 1, 2 land at 2, 1, 0.
        for (var y = 0; y < picture.Height; y++)
            pixels.AsSpan(y * row, row).CopyTo(upright.AsSpan((picture.Height - 1 - y) * row));
        // Alpha is every fourth byte; transparency left over from drawing would otherwise end up
        // in the PNG.
        for (var i = 3; i < upright.Length; i += 4)
            upright[i] = 255;

        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        fixed (byte* first = upright)
        {
            var image = new Image { Data = first, Width = picture.Width, Height = picture.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
            var size = 0;
            // raylib can't open paths with characters outside the system's code page.
            fixed (byte* ending = ".png"u8)
            {
                var packed = Raylib.ExportImageToMemory(image, (sbyte*)ending, &size);
                // The folder exists by now, but no file has been created or overwritten.
                if (packed == null)
                    return false;
                using (var stream = File.Create(file))
                    stream.Write(new ReadOnlySpan<byte>(packed, size));
                Raylib.MemFree(packed);
            }
            return true;
        }
    }
}
