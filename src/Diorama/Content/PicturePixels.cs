using Raylib_cs;

namespace Diorama.Content;

/// <summary>Decodes PNG and JPG files; works on any thread.</summary>
internal static class PicturePixels
{
    static PicturePixels() => Raylib.SetTraceLogLevel(TraceLogLevel.Warning);

    /// <summary>Four bytes a pixel (red, green, blue, alpha), the first row on top.</summary>
    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public static unsafe byte[] Decode(byte[] file)
    {
        var kind = file[0] == 0xFF ? ".jpg"u8 : ".png"u8;
        fixed (byte* data = file, ending = kind)
        {
            var image = Raylib.LoadImageFromMemory((sbyte*)ending, data, file.Length);
            if (image.Data == null)
                throw new InvalidDataException("The picture cannot be decoded.");
            Raylib.ImageFormat(&image, PixelFormat.UncompressedR8G8B8A8);
            var pixels = new ReadOnlySpan<byte>(image.Data, image.Width * image.Height * 4).ToArray();
            Raylib.UnloadImage(image);
            return pixels;
        }
    }
}
