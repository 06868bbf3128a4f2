using System.Numerics;

namespace Diorama.Drawing.Flat;

// The area is in the node's coordinates; the source is the same area in pixels of the texture, from its upper left corner.
internal readonly struct PicturePen(Area area, Area source, uint top, uint bottom, Half4 state) : IPen<PictureCorner>
{
    public PictureCorner At(FlatPoint point)
    {
        var share = new Vector2((point.Local.X - area.X) / area.Width, 1 - (point.Local.Y - area.Y) / area.Height);
        var uv = new Vector2(source.X, source.Y) + share * new Vector2(source.Width, source.Height);
        return new PictureCorner(point.Place, uv, top == bottom ? top : Mix(share.Y), state);
    }

    private uint Mix(float share)
    {
        uint result = 0;
        for (var shift = 0; shift < 32; shift += 8)
            result |= (uint)((top >> shift & 255) * (1 - share) + (bottom >> shift & 255) * share + 0.5f) << shift;
        return result;
    }
}
