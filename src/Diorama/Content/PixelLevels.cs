namespace Diorama.Content;

/// <summary>Makes what the GPU needs of a picture beside the main thread: premultiplied colours and ever smaller copies, so that small icons stay smooth.</summary>
internal static class PixelLevels
{
    /// <summary>Pictures in an atlas bleed into each other when it gets much smaller than they are drawn.</summary>
    private const int MaxLevels = 4;

    /// <param name="pixels">Are changed and become the first level.</param>
    public static byte[][] From(byte[] pixels, int width, int height)
    {
        Premultiply(pixels);
        var levels = new List<byte[]> { pixels };
        while (levels.Count < MaxLevels && width > 1 && height > 1)
        {
            levels.Add(Halve(levels[^1], width, height));
            (width, height) = (width / 2, height / 2);
        }

        return [.. levels];
    }

    private static void Premultiply(Span<byte> pixels)
    {
        for (var i = 0; i + 3 < pixels.Length; i += 4)
        {
            int alpha = pixels[i + 3];
            if (alpha == 255)
                continue;
            pixels[i] = (byte)((pixels[i] * alpha + 127) / 255);
            pixels[i + 1] = (byte)((pixels[i + 1] * alpha + 127) / 255);
            pixels[i + 2] = (byte)((pixels[i + 2] * alpha + 127) / 255);
        }
    }

    private static byte[] Halve(byte[] pixels, int width, int height)
    {
        var (halfWidth, halfHeight) = (width / 2, height / 2);
        var result = GC.AllocateUninitializedArray<byte>(halfWidth * halfHeight * 4);
        for (var y = 0; y < halfHeight; y++)
        {
            var above = y * 2 * width * 4;
            var below = above + width * 4;
            var to = y * halfWidth * 4;
            for (var x = 0; x < halfWidth * 4; x++)
            {
                var from = (x >> 2) * 8 + (x & 3);
                result[to + x] = (byte)((pixels[above + from] + pixels[above + from + 4] + pixels[below + from] + pixels[below + from + 4] + 2) >> 2);
            }
        }

        return result;
    }
}
