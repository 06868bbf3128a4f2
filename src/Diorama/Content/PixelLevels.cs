/*
 * Builds the mipmaps of a picture, each half as wide and high as the one before. From multiplies
 * the colours by their alpha first, because Halve averages each channel by itself and hidden
 * colours of transparent pixels would otherwise tint the edges.
 */
namespace Diorama.Content;

internal static class PixelLevels
{
    // With more levels, the pictures of an atlas would bleed into each other.
    private const int MaxLevels = 4;

    // The picture is modified and becomes the first level.
    public static Pixels[] From(Pixels picture)
    {
        Premultiply(picture.Bytes);
        var levels = new List<Pixels> { picture };
        // Stops early once a side is 1 pixel long: 64 × 2 gives only 64 × 2 and 32 × 1.
        while (levels.Count < MaxLevels && levels[^1] is { Width: > 1, Height: > 1 })
            levels.Add(Halve(levels[^1]));
        return [.. levels];
    }

    private static void Premultiply(Span<byte> pixels)
    {
        for (var i = 0; i + 3 < pixels.Length; i += 4)
        {
            int alpha = pixels[i + 3];
            if (alpha == 255)
                continue;
            // Adding 127 rounds to the nearest value: 100 at alpha 128 gives 12927 / 255 = 50.
            pixels[i] = (byte)((pixels[i] * alpha + 127) / 255);
            pixels[i + 1] = (byte)((pixels[i + 1] * alpha + 127) / 255);
            pixels[i + 2] = (byte)((pixels[i + 2] * alpha + 127) / 255);
        }
    }

    private static Pixels Halve(Pixels picture)
    {
        // Odd sides are rounded down, so the last column or row is left out: 5 becomes 2.
        var result = new Pixels(picture.Width / 2, picture.Height / 2);
        var from = picture.Bytes;
        var to = result.Bytes;
        for (var y = 0; y < result.Height; y++)
        {
            var above = from.Slice(y * 2 * picture.Width * 4, picture.Width * 4);
            var below = from.Slice((y * 2 + 1) * picture.Width * 4, picture.Width * 4);
            var row = to.Slice(y * result.Width * 4, result.Width * 4);
            for (var x = 0; x < row.Length; x++)
            {
                // x counts bytes, so it is split into pixel and channel: x = 5 is green of pixel 1
                // and reads bytes 9 and 13 of both rows.
                var left = (x >> 2) * 8 + (x & 3);
                row[x] = (byte)((above[left] + above[left + 4] + below[left] + below[left + 4] + 2) >> 2);
            }
        }

        return result;
    }
}
