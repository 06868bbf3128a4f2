/*
 * Turns one page of the packer into a texture and its sprites. The constructor sizes the page from
 * its places and makes the sprites at once, but only hands Paint to the texture, so the pictures
 * are decoded when Paint is called. The sprites share the page's texture, each with its own
 * rectangle, and keep their single picture in Alone.
 */
using System.Numerics;

namespace Diorama.Content;

internal sealed class AtlasPage
{
    private readonly IReadOnlyList<AtlasPacker.Place> _places;
    private readonly int _width;
    private readonly int _height;

    public AtlasPage(string name, IReadOnlyList<AtlasPacker.Place> places)
    {
        _places = places;
        // X lies behind the left border, so the border is taken off before the outer width is
        // added: a picture 10 wide at X 8 ends at 8 - 8 + 32 = 32.
        _width = places.Max(place => place.X - AtlasPacker.Border + AtlasPacker.Outer(place.Picture.Width));
        _height = places.Max(place => place.Y - AtlasPacker.Border + AtlasPacker.Outer(place.Picture.Height));
        Texture = new Texture(name, _width, _height, Paint);
        Sprites = [.. places.Select(ToSprite)];
    }

    public Texture Texture { get; }
    public IReadOnlyList<Sprite> Sprites { get; }

    private Sprite ToSprite(AtlasPacker.Place place) =>
        new(Texture, new Area(place.X, place.Y, place.Picture.Width, place.Picture.Height), new Vector2(0.5f)) { Name = place.Picture.Name, Alone = place.Picture };

    private Pixels Paint()
    {
        var page = new Pixels(_width, _height);
        // Needs no lock, since packed places don't overlap, borders included, and no two threads
        // write the same pixels.
        Parallel.ForEach(_places, place =>
        {
            try
            {
                using var picture = place.Picture.ReadPixels();
                Paint(page, place, picture);
            }
            catch (Exception error) when (error is IOException or InvalidDataException)
            {
                // The page is made all the same. A picture that can't be read leaves its place
                // zeroed, thus transparent.
                Log.Error($"The picture '{place.Picture.Name}' of '{Texture.Name}' is damaged: {error.Message}");
            }
        });
        return page;
    }

    // The outermost pixels are repeated across the border, so that edges stay clean when scaled.
    private static void Paint(Pixels page, AtlasPacker.Place place, Pixels picture)
    {
        const int border = AtlasPacker.Border;
        var from = picture.Colors;
        var to = page.Colors;
        var (width, height) = (picture.Width, picture.Height);
        for (var y = -border; y < height + border; y++)
        {
            // Clamping repeats the first and last rows: y from -8 to 0 reads row 0.
            var row = from.Slice(Math.Clamp(y, 0, height - 1) * width, width);
            var target = to.Slice((place.Y + y) * page.Width + place.X - border, width + 2 * border);
            target[..border].Fill(row[0]);
            row.CopyTo(target[border..]);
            target[^border..].Fill(row[^1]);
        }
    }
}
