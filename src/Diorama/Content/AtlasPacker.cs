namespace Diorama.Content;

internal static class AtlasPacker
{
    // Free pixels around each picture, so that neighbours don't bleed into it. As wide as one pixel of the smallest mipmap.
    public const int Border = 8;

    private const int MaxSide = 4096;

    public readonly record struct Place(Texture Picture, int X, int Y);

    public static IReadOnlyList<IReadOnlyList<Place>> Pack(IEnumerable<Texture> pictures)
    {
        var byHeight = pictures.OrderByDescending(picture => picture.Height).ToList();
        var width = PageWidth(byHeight);
        var pages = new List<List<Place>>();
        var (x, y, rowHeight) = (0, MaxSide, 0);
        foreach (var picture in byHeight)
        {
            if (x + Outer(picture.Width) > width)
                (x, y, rowHeight) = (0, y + rowHeight, 0);
            if (y + Outer(picture.Height) > MaxSide)
            {
                pages.Add([]);
                (x, y, rowHeight) = (0, 0, 0);
            }
            pages[^1].Add(new Place(picture, x + Border, y + Border));
            x += Outer(picture.Width);
            rowHeight = Math.Max(rowHeight, Outer(picture.Height));
        }
        return pages;
    }

    // Rounded up, so that pictures stay aligned in the mipmaps.
    public static int Outer(int length) => (length + 3 * Border - 1) / Border * Border;

    private static int PageWidth(List<Texture> pictures)
    {
        var area = pictures.Sum(picture => (long)Outer(picture.Width) * Outer(picture.Height));
        var width = 1024;
        while (width < MaxSide && (long)width * width < area)
            width *= 2;
        return width;
    }
}
