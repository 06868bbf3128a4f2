/*
 * Draws panels and pictures on a FlatCanvas and inspects the batches it collects, without a GPU
 * drawing them. Place sets the transform for the calls that follow, the canvas sorts what it gets
 * into batches, and the tests compare either the kinds of these batches or the surface of their
 * pieces. DrawnSurface adds up that surface, so lost and doubled parts both show in the sum. Only
 * the test with the room's sides needs a session, because it loads a picture.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Drawing.Flat;
using Diorama.Drawing.Gpu;
using Diorama.Tests.Content;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Drawing;

public class FlatCanvasTests
{
    private static readonly Sprite Icon = new(new Texture("icon", 8, 8, () => new Pixels(8, 8)), new Area(0, 0, 8, 8), default);
    private static readonly PanelLook Look = new() { Top = new Rgba(1, 1, 1), Bottom = new Rgba(1, 1, 1) };

    private readonly Scenery _scenery = new();
    private readonly FlatCanvas _canvas;

    public FlatCanvasTests() => _canvas = new FlatCanvas(new GpuModels(), new RoomSides(_scenery));

    [Fact]
    public void Rows_beside_each_other_share_their_draw_calls()
    {
        // The rows are 20 apart and 15 high, so none overlaps another. All panels can go first and
        // all pictures after them: two batches instead of a hundred.
        for (var row = 0; row < 50; row++)
        {
            Place(Matrix4x4.CreateTranslation(0, row * 20, 0));
            _canvas.Panel(new Area(0, 0, 100, 15), Look, new Rgba(1, 1, 1), PictureFill.Whole);
            _canvas.Picture(new Area(5, 2, 10, 10), Icon, new Rgba(1, 1, 1), PictureFill.Whole);
        }

        Assert.Equal([FlatKind.Panel, FlatKind.Picture], _canvas.Batches.Select(batch => batch.Kind));
    }

    [Fact]
    public void Elements_are_drawn_after_those_they_cover()
    {
        Place(Matrix4x4.Identity);
        _canvas.Panel(new Area(0, 0, 100, 100), Look, new Rgba(1, 1, 1), PictureFill.Whole);
        _canvas.Picture(new Area(10, 10, 20, 20), Icon, new Rgba(1, 1, 1), PictureFill.Whole);
        // Overlaps the picture between 15 and 30, so joining the first batch of panels would put
        // it underneath.
        _canvas.Panel(new Area(15, 15, 50, 50), Look, new Rgba(1, 1, 1), PictureFill.Whole);

        Assert.Equal([FlatKind.Panel, FlatKind.Picture, FlatKind.Panel], _canvas.Batches.Select(batch => batch.Kind));
    }

    [Fact]
    public void A_veil_over_the_whole_view_takes_the_short_way()
    {
        _canvas.View = new Vector2(100, 200);
        Place(Matrix4x4.Identity);
        // The view reaches from -50 to 50 and from -100 to 100 around its centre, so this panel
        // covers it exactly. The next one leaves a strip of 1 free on both sides and remains a
        // panel.
        _canvas.Panel(new Area(-50, -100, 100, 200), Look, new Rgba(0, 0, 0, 0.5f), PictureFill.Whole);
        _canvas.Panel(new Area(-49, -100, 98, 200), Look, new Rgba(0, 0, 0, 0.5f), PictureFill.Whole);

        Assert.Equal([FlatKind.Plain, FlatKind.Panel], _canvas.Batches.Select(batch => batch.Kind));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    [InlineData(45)]
    public void Clipping_cuts_at_the_edges_of_a_turned_area(float degrees)
    {
        Place(Matrix4x4.CreateRotationZ(float.DegreesToRadians(degrees)));
        _canvas.PushClip(new Area(-5, -5, 10, 10));
        // The clip area must keep the turn it was pushed with, although the place changes before
        // the picture is drawn.
        Place(Matrix4x4.Identity);
        _canvas.Picture(new Area(0, -10, 20, 20), Icon, new Rgba(1, 1, 1), PictureFill.Whole);
        _canvas.PopClip();

        // The picture covers the right half of the clip area, which is 10 × 10.
        Assert.Equal(50, DrawnSurface(), tolerance: 0.01f);
    }

    [Theory]
    [InlineData(FillKind.LeftToRight, 0.25f, 0, 100)]
    [InlineData(FillKind.Clockwise, 0.25f, 0, 100)]
    [InlineData(FillKind.CounterClockwise, 0.5f, 0.3f, 200)]
    [InlineData(FillKind.Clockwise, 0.75f, 0.6f, 300)]
    public void A_filled_picture_shows_its_share(FillKind kind, float amount, float start, float surface)
    {
        Place(Matrix4x4.Identity);
        _canvas.Picture(new Area(0, 0, 20, 20), Icon, new Rgba(1, 1, 1), new PictureFill(kind, amount, start));

        // The whole is 20 × 20 = 400. A quarter turn around the centre takes 100 of it wherever it
        // starts, so the start must not change the result. The last case runs from 0.6 to 1.35,
        // past the full turn.
        Assert.Equal(surface, DrawnSurface(), tolerance: 0.01f);
    }

    [Fact]
    public void Pictures_are_drawn_around_their_hole()
    {
        Place(Matrix4x4.Identity);
        _canvas.Picture(new Area(0, 0, 20, 20), Icon, new Rgba(1, 1, 1), PictureFill.Whole, hole: new Area(5, 5, 10, 100));

        // The hole reaches beyond the upper edge. Only its part inside the picture counts, 10 wide
        // and 15 high.
        Assert.Equal(400 - 150, DrawnSurface(), tolerance: 0.01f);
    }

    [Fact]
    public void A_wide_view_shows_a_room_and_its_sides_without_drawing_anything_twice()
    {
        using var session = Headless.Start();
        using var files = Assets.AddFiles(new Dictionary<string, Func<byte[]>> { ["rooms/beside.png"] = () => AssetsTests.Picture });
        _scenery.Around["icon"] = "rooms/beside";
        _canvas.View = new Vector2(2000, 1000);
        // The first drawing only asks for the picture beside the room. It arrives with the step,
        // and Clear drops the incomplete batches before the room is drawn again.
        DrawRoom();
        App.Step();
        _canvas.Clear();

        DrawRoom();

        // The room is 1080 wide and the sides fill the other 920. An overlap would raise the sum,
        // a gap would lower it.
        Assert.Equal(2000 * 1000, DrawnSurface(), tolerance: 1);

        void DrawRoom()
        {
            Place(Matrix4x4.Identity);
            _canvas.Picture(new Area(-540, -500, 1080, 1000), Icon, new Rgba(1, 1, 1), PictureFill.Whole);
        }
    }

    /// <summary>
    /// Look needs its full name because the field of that name hides the type here.
    /// </summary>
    private void Place(Matrix4x4 place) => _canvas.Place(place, 1, Diorama.Ui.Look.Plain);

    /// <summary>
    /// Adds up the picture batches alone, so panels don't count. A piece has four corners and is
    /// cut into two triangles along the line from 0 to 2, which needs a convex shape. Surfaces that
    /// lie on each other count twice.
    /// </summary>
    private float DrawnSurface()
    {
        var surface = 0f;
        foreach (var batch in _canvas.Batches.Where(batch => batch.Kind == FlatKind.Picture))
        {
            for (var piece = 0; piece < batch.Pieces; piece++)
            {
                var corners = MemoryMarshal.Cast<byte, PictureCorner>(batch.CornersOf(piece, 1));
                surface += Triangle(corners[0].Place, corners[1].Place, corners[2].Place) + Triangle(corners[0].Place, corners[2].Place, corners[3].Place);
            }
        }

        return surface;

        static float Triangle(Vector2 a, Vector2 b, Vector2 c) => MathF.Abs((b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X)) / 2;
    }
}
