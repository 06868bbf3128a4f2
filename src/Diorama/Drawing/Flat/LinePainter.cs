/*
 * Turns each segment of a line into a flat four-cornered piece that faces the camera. Draw brings
 * the points into world space, See cuts a segment at the near plane and projects it, and End
 * widens both ends according to their distance. The length walked so far runs through the whole
 * loop, so that the texture continues from one segment to the next. The list of points is shared
 * by Draw and WayAt and holds only the current line.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Ui;

namespace Diorama.Drawing.Flat;

/// <summary>Draws <see cref="Line"/>s as a camera sees them, below the UI.</summary>
internal sealed class LinePainter(FlatCanvas canvas)
{
    /// <summary>
    /// In UI units at any distance, for lines whose width is zero or less.
    /// </summary>
    private const float ThinLine = 3;

    // Transparent at both edges, which makes lines smooth without multisampling.
    private readonly Texture _plain = new("line", 1, 8, static () =>
    {
        var pixels = new Pixels(1, 8);
        pixels.Colors[1..^1].Fill(uint.MaxValue);
        return pixels;
    });

    private readonly List<Vector3> _points = [];

    public void Draw(Line line, Viewpoint viewpoint, Letterbox frame)
    {
        _points.Clear();
        for (var i = 0; i < line.Points.Count; i++)
            _points.Add(line.IsLocal ? line.Node.ToWorld(line.Points[i]) : line.Points[i]);

        var style = StyleOf(line);
        var along = 0f;
        // Pairs are separate segments (0-1, 2-3), otherwise each point also starts the next one
        // (0-1, 1-2). A last point without a partner is left out.
        for (var i = 0; i + 1 < _points.Count; i += line.IsPairs ? 2 : 1)
        {
            var length = Vector3.Distance(_points[i], _points[i + 1]);
            if (length > 0 && See(_points[i], _points[i + 1], viewpoint, frame) is var (from, to))
            {
                var way = Way(from, to);
                // Free ends and pairs pass their own direction as the neighbour's, which gives a
                // straight end instead of a mitre.
                var before = line.IsPairs || i == 0 ? way : WayAt(i - 1, way, viewpoint, frame);
                var after = line.IsPairs || i + 2 >= _points.Count ? way : WayAt(i + 1, way, viewpoint, frame);
                AddPiece(End(from, way, before, line.Width, viewpoint, frame), End(to, way, after, line.Width, viewpoint, frame), along, along + length, style);
            }
            // Hidden segments count too, otherwise the texture would slide along the line as parts
            // of it leave the view.
            along += length;
        }
    }

    private Style StyleOf(Line line)
    {
        var (color, texture, tiling, offset) = (line.Color, _plain, Vector2.One, Vector2.Zero);
        if (line.Material is { } material)
        {
            color = new Rgba(color.R * material.Color.R, color.G * material.Color.G, color.B * material.Color.B, color.A * material.Color.A);
            (texture, tiling, offset) = (material.Texture ?? _plain, material.Tiling, material.Offset);
        }
        // The world length of one repeat, which keeps the texture's proportions: width 0.5 with 64
        // x 32 pixels gives 1 unit. The lower limit avoids a division by zero for thin lines.
        var repeat = MathF.Max(line.Width, 0.01f) * texture.Width / texture.Height;
        return new Style(texture, new FlatColors(1, Look.Plain).PackClear(color), tiling.X / repeat, offset.X);
    }

    private void AddPiece(in (Vector2 Left, Vector2 Right) from, in (Vector2 Left, Vector2 Right) to, float start, float end, in Style style)
    {
        var (width, height) = (style.Texture.Width, style.Texture.Height);
        // In pixels of the texture, as the vertex format wants: start 2, 0.5 repeats per unit,
        // offset 0.25 and 64 pixels give 80.
        var (low, high) = ((start * style.Repeats + style.Offset) * width, (end * style.Repeats + style.Offset) * width);
        canvas.Piece(style.Texture, [
            new PictureCorner(from.Left, new Vector2(low, 0), style.Color, default),
            new PictureCorner(from.Right, new Vector2(low, height), style.Color, default),
            new PictureCorner(to.Right, new Vector2(high, height), style.Color, default),
            new PictureCorner(to.Left, new Vector2(high, 0), style.Color, default),
        ]);
    }

    // The two corners at an end of a segment, mitred so that the next one fits.
    private static (Vector2 Left, Vector2 Right) End(Vector3 seen, Vector2 way, Vector2 neighbour, float width, Viewpoint viewpoint, Letterbox frame)
    {
        // World width becomes UI units at this distance: width 0.1, a UI height of 1000 and a view
        // height of 10 give 10. At least 1 keeps distant lines visible.
        var thickness = width <= 0 ? ThinLine : MathF.Max(width * frame.UiSize.Y / viewpoint.HeightAt(seen.Z), 1);
        // If the line turns straight back, the sum would be zero and could not be normalized. The
        // factor leaves a small rest along the segment's own way.
        var middle = Vector2.Normalize(way + neighbour * 0.999f);
        // A slanted end must be longer to keep the segment's thickness: at a right angle the dot
        // product is 0.71, so the side grows by 1.41. The limit of 0.5 stops sharp bends at twice
        // the length.
        var side = new Vector2(-middle.Y, middle.X) * (thickness / 2 / MathF.Max(Vector2.Dot(middle, way), 0.5f));
        var place = new Vector2(seen.X, seen.Y);
        return (place + side, place - side);
    }

    // Projects the part in front of the camera: x and y in UI units from the middle of the view, z is the distance.
    private static (Vector3 From, Vector3 To)? See(Vector3 from, Vector3 to, Viewpoint viewpoint, Letterbox frame)
    {
        var (near, far) = (viewpoint.ToScreen(from).Z, viewpoint.ToScreen(to).Z);
        var limit = viewpoint.Near;
        if (near < limit && far < limit)
            return null;
        // The share at which the distance reaches the limit: from -1 to 3 with limit 1 it is 0.5.
        // The ends lie on different sides of the limit here, so the divisor is not zero.
        var start = near < limit ? Vector3.Lerp(from, to, (limit - near) / (far - near)) : from;
        var end = far < limit ? Vector3.Lerp(from, to, (limit - near) / (far - near)) : to;
        return (ToUi(viewpoint.ToScreen(start), frame), ToUi(viewpoint.ToScreen(end), frame));
    }

    /// <summary>
    /// Uses the segment's own direction if the neighbour is entirely nearer than the limit.
    /// </summary>
    private Vector2 WayAt(int index, Vector2 other, Viewpoint viewpoint, Letterbox frame) =>
        See(_points[index], _points[index + 1], viewpoint, frame) is var (from, to) ? Way(from, to) : other;

    private static Vector2 Way(Vector3 from, Vector3 to)
    {
        var way = new Vector2(to.X - from.X, to.Y - from.Y);
        // A segment seen exactly end-on has no direction on the screen, and normalizing zero would
        // give NaN.
        return way == Vector2.Zero ? Vector2.UnitX : Vector2.Normalize(way);
    }

    private static Vector3 ToUi(Vector3 screen, Letterbox frame) => new(frame.ToUi(new Vector2(screen.X, screen.Y)), screen.Z);

    private readonly record struct Style(Texture Texture, uint Color, float Repeats, float Offset); // repeats per world unit
}
