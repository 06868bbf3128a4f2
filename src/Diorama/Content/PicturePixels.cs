/*
 * Decodes a whole PNG or JPG file into Pixels. Decode lets raylib unpack it into native memory,
 * Spread brings the result to four bytes per pixel, and the native image is freed. The caller owns
 * the returned Pixels and disposes of them.
 */
using Raylib_cs;

namespace Diorama.Content;

internal static class PicturePixels
{
    static PicturePixels() => Raylib.SetTraceLogLevel(TraceLogLevel.Warning);

    // Works on any thread.
    public static unsafe Pixels Decode(byte[] file)
    {
        // JPG files begin with 0xFF, PNG files with 0x89. The file must not be empty. Literals
        // with u8 are followed by a zero byte, which raylib needs at the end of its string.
        var kind = file[0] == 0xFF ? ".jpg"u8 : ".png"u8;
        fixed (byte* data = file, ending = kind)
        {
            var image = Raylib.LoadImageFromMemory((sbyte*)ending, data, file.Length);
            if (image.Data == null)
                throw new InvalidDataException("The picture cannot be decoded.");
            try
            {
                return Spread(image);
            }
            finally
            {
                // Also runs when Spread refuses the format, since the garbage collector doesn't
                // know of this memory.
                Raylib.UnloadImage(image);
            }
        }
    }

    // raylib's own conversion takes longer than the decoding.
    private static unsafe Pixels Spread(Image image)
    {
        var pixels = new Pixels(image.Width, image.Height);
        var from = (byte*)image.Data;
        var to = pixels.Colors;
        switch (image.Format)
        {
            case PixelFormat.UncompressedR8G8B8A8:
                new ReadOnlySpan<uint>(from, to.Length).CopyTo(to);
                break;
            case PixelFormat.UncompressedR8G8B8:
                // Red must end up in the lowest byte, which comes first in memory: the bytes 0x10,
                // 0x20, 0x30 become 0xFF302010.
                for (var i = 0; i < to.Length; i++, from += 3)
                    to[i] = 0xFF000000 | (uint)(from[2] << 16 | from[1] << 8 | from[0]);
                break;
            case PixelFormat.UncompressedGrayAlpha:
                // The multiplication copies the grey value into three bytes: 0x80 becomes
                // 0x808080. The second byte is the alpha.
                for (var i = 0; i < to.Length; i++, from += 2)
                    to[i] = (uint)(from[1] << 24 | from[0] * 0x010101);
                break;
            case PixelFormat.UncompressedGrayscale:
                for (var i = 0; i < to.Length; i++)
                    to[i] = 0xFF000000 | (uint)(from[i] * 0x010101);
                break;
            default:
                throw new InvalidDataException($"Pictures with pixels of the kind {image.Format} are not supported.");
        }
        return pixels;
    }
}
