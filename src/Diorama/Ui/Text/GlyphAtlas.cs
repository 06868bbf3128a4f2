using System.Numerics;

namespace Diorama.Ui;

/// <summary>A growing texture of distance-field glyphs for all sizes. It is drawn on the CPU and uploaded after changes.</summary>
internal sealed class GlyphAtlas
{
    public const int Width = 2048;
    // For a pixel value v (0 to 1), the glyph's edge is (v - Edge) × Range atlas pixels away; positive values are inside.
    public const float Range = 14;
    public const float Edge = Reach / Range;

    public static readonly float[] Sizes = [64, 160]; // font sizes; above LargeText, the second one is used
    public const int Reach = 10; // the margin around each glyph, in atlas pixels

    // Space between two cells, so that neighbours don't bleed into each other.
    private const int Gap = 1;

    private const float LargeText = 110;
    private const int MaxHeight = 8192;

    private readonly List<Order> _orders = [];
    private int _x;
    private int _y;
    private int _rowHeight;
    private bool _isFull;

    public int Height { get; private set; }
    public byte[] Pixels { get; private set; } = []; // one byte each
    public int Edition { get; private set; } // changes when the glyphs have lost their places

    // The next Prepare draws the cell. Null for blanks.
    public GlyphCell? Find(Glyph glyph, float fontSize)
    {
        if (glyph.Box.Width == 0)
            return null;
        var kind = fontSize > LargeText ? 1 : 0;
        return glyph.Cells[kind] ??= Add(glyph, Sizes[kind]);
    }

    // Draws the new glyphs, so it must be called after collecting texts and before drawing them. Returns the changed rows; after a change of height,
    // all rows have changed.
    public (int From, int End)? Prepare()
    {
        if (_orders.Count == 0)
            return null;
        var from = _orders.Min(static order => order.Y);
        // The space below belongs to them: after Clear, the texture still has old glyphs there.
        var end = _orders.Max(static order => order.Y + order.Height) + Gap;
        if (_orders.Count > 2)
            Parallel.ForEach(_orders, Draw);
        else
            _orders.ForEach(Draw);
        _orders.Clear();
        return (from, end);
    }

    // Must be called between frames.
    public void Clear()
    {
        _orders.Clear();
        Array.Clear(Pixels);
        _x = _y = _rowHeight = 0;
        _isFull = false;
        Edition++;
    }

    public bool IsFull => _isFull;

    private GlyphCell Add(Glyph glyph, float size)
    {
        var box = glyph.Box;
        var left = (int)MathF.Floor(box.X * size) - Reach;
        var bottom = (int)MathF.Floor(box.Y * size) - Reach;
        var width = (int)MathF.Ceiling((box.X + box.Width) * size) + Reach - left;
        var height = (int)MathF.Ceiling((box.Y + box.Height) * size) + Reach - bottom;
        var (x, y) = Reserve(width, height);
        _orders.Add(new Order(glyph, size, new Vector2(-left, -bottom), x, y, width, height));
        return new GlyphCell(new Area(x, y, width, height), new Area(left / size, bottom / size, width / size, height / size));
    }

    private (int X, int Y) Reserve(int width, int height)
    {
        if (_x + width > Width)
        {
            _x = 0;
            _y += _rowHeight;
            _rowHeight = 0;
        }
        _rowHeight = Math.Max(_rowHeight, height + Gap);
        if (_y + _rowHeight > MaxHeight)
        {
            // The last row is reused, so some glyphs may look wrong until the end of this frame.
            _isFull = true;
            _y = MaxHeight - _rowHeight;
        }
        while (_y + _rowHeight > Height)
            Grow();
        var place = (_x, _y);
        _x += width + Gap;
        return place;
    }

    private void Grow()
    {
        Height = Math.Max(512, Height * 2);
        var pixels = new byte[Width * Height];
        Pixels.CopyTo(pixels, 0);
        Pixels = pixels;
    }

    private void Draw(Order order)
    {
        var pixels = Pixels.AsSpan(order.Y * Width + order.X);
        GlyphField.Draw(order.Outline(), pixels, order.Width, order.Height, Width);
    }

    private readonly record struct Order(Glyph Glyph, float Size, Vector2 Origin, int X, int Y, int Width, int Height)
    {
        public List<GlyphLine> Outline() =>
            Glyph.Face?.Outline(Glyph.Index, Size * Glyph.Scale, Origin) ?? GlyphLine.Frame(Glyph.Box, Size, Origin);
    }
}
