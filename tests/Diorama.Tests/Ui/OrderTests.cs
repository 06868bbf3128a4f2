/*
 * Checks which UI node UiRoot.At returns for a point on the screen, given layers, sorting,
 * nesting, clipping, holes and hit shapes. The hand-built cases change one property at a time and
 * ask again. The random case paints the same tree into a canvas that stands for a single point,
 * and expects the last tile painted there to be the node that takes the tap. Each test opens a
 * session or a set of UI files before it creates nodes.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Ui;

public class OrderTests
{
    [Fact]
    public void Taps_find_the_topmost_node_that_takes_them()
    {
        using var session = Headless.Start();
        var middle = new Vector2(View.Width, View.Height) / 2;
        var low = Block("low", null);
        var high = Block("high", null);
        Assert.Same(high, UiRoot.At(middle));

        // Both blocks share a layer, where high was in front as the later one; a higher sort
        // outweighs that order.
        low.Sort = new UiSort(UiLayer.UIMain, 5);
        Assert.Same(low, UiRoot.At(middle));

        var popup = Block("popup", UiRoot.Of(UiLayer.UIPopup));
        Assert.Same(popup, UiRoot.At(middle));
        var lifted = new UiNode("lifted", high) { Sort = new UiSort(UiLayer.Top, 0), Hit = true };
        Assert.Same(lifted, UiRoot.At(middle));

        // This also takes out lifted, the child of high, although its own sort raises it into
        // another layer.
        high.Touchable = false;
        Assert.Same(popup, UiRoot.At(middle));
        // Zero scale removes a node from the search, but zero opacity does not: low still answers
        // until it is inactive.
        popup.LocalScale = Vector3.Zero;
        Assert.Same(low, UiRoot.At(middle));
        low.Opacity = 0;
        Assert.Same(low, UiRoot.At(middle));
        low.Active = false;
        Assert.Null(UiRoot.At(middle));
    }

    // Random nodes that are nested, rotated, overlapping, clipped and raised.
    [Fact]
    public void A_tap_hits_what_is_drawn_on_top()
    {
        using var session = Headless.Start();
        // The fixed seed keeps the tree and the taps the same from run to run, so a failure can be
        // repeated.
        var random = new Random(1);
        var nodes = new List<UiNode> { UiRoot.Of(UiLayer.UIMain) };
        for (var i = 0; i < 60; i++)
        {
            // Choosing the parent among all nodes so far, the layer root included, yields both
            // flat and deeply nested tiles.
            nodes.Add(new Tile($"tile {i}", nodes[random.Next(nodes.Count)])
            {
                Spot = new Vector2(random.Next(-400, 400), random.Next(-600, 600)),
                Size = new Vector2(random.Next(100, 900), random.Next(100, 900)),
                LocalAngles = new Vector3(0, 0, random.Next(4) * 25),
                LocalScale = new Vector3(random.Next(6) == 0 ? 0 : 0.8f),
                Clip = random.Next(5) == 0,
                Active = random.Next(10) != 0,
                Sort = random.Next(5) == 0 ? new UiSort((UiLayer)random.Next(3), random.Next(-1, 2)) : null,
                Hit = true,
            });
        }

        var hits = new HashSet<UiNode?>();
        for (var i = 0; i < 500; i++)
        {
            var tap = new Vector2(random.Next(View.Width), random.Next(View.Height));
            // Tiles are compared in the units of painting, so the tap goes from pixels to world
            // places and then to UI units.
            var seen = new TopmostTile(UiRoot.ToWorld(tap) * LayerRoot.UnitsPerWorld);
            Session.Current.Ui.Paint(seen);
            Assert.Same(seen.Tile, UiRoot.At(tap));
            hits.Add(seen.Tile);
        }
        // Null counts as one result, for taps that hit nothing. With fewer than 15 different
        // results the scene would be too plain to prove much.
        Assert.InRange(hits.Count, 15, 60);
    }

    /// <summary>
    /// The window reaches 50 units from its middle, so x = 60 is on wide, which reaches 200, but
    /// clipped. Turned by 90 degrees, wide reaches 200 up and down but only 10 sideways.
    /// </summary>
    [Fact]
    public void Clipping_parents_cut_off_taps_and_turned_nodes_are_hit_as_they_stand()
    {
        using var session = Headless.Start();
        var window = new UiNode("window") { Size = new Vector2(100), Clip = true };
        var wide = new UiNode("wide", window) { Size = new Vector2(400, 20), Hit = true };

        Assert.Same(wide, UiRoot.At(wide.ToScreen(new Vector2(40, 0))));
        Assert.Null(UiRoot.At(wide.ToScreen(new Vector2(60, 0))));

        window.Clip = false;
        wide.LocalAngles = new Vector3(0, 0, 90);
        Assert.Same(wide, UiRoot.At(window.ToScreen(new Vector2(0, 190))));
        Assert.Null(UiRoot.At(window.ToScreen(new Vector2(190, 0))));
    }

    [Fact]
    public void A_picture_lets_taps_through_its_hole()
    {
        using var session = Headless.Start();
        var button = new Button("button") { Size = new Vector2(100) };
        var mask = new Picture("mask") { Hit = true, Hole = button };
        mask.Stretch();

        // The mask lies in front as the later node. Its hole spans 50 units each way, so 60 is
        // back on the mask.
        Assert.Same(button, UiRoot.At(button.ToScreen()));
        Assert.Same(mask, UiRoot.At(button.ToScreen(new Vector2(60, 0))));
    }

    /// <summary>
    /// The shape is the triangle where y is at least x. The point (80, -80) lies within the box of
    /// 200 by 200, but below that diagonal.
    /// </summary>
    [Theory]
    [InlineData(-50, 50, true)]
    [InlineData(-90, -80, true)]
    [InlineData(80, -80, false)]
    public void Only_the_given_shape_takes_pointers(float x, float y, bool takes)
    {
        using var files = new UiFiles(("ui/corner.xml", """<ui><box name="Corner" w="200" h="200" hit="true" hitshape="-100 -100 -100 100 100 100"/></ui>"""));
        var corner = Assets.Now<Template>("ui/corner")!.Create().Named<UiNode>("Corner")!;
        Assert.Equal(takes ? corner : null, UiRoot.At(corner.ToScreen(new Vector2(x, y))));
    }

    private static UiNode Block(string name, UiNode? parent)
    {
        var node = new UiNode(name, parent) { Hit = true };
        node.Stretch();
        return node;
    }

    private sealed class Tile(string name, UiNode parent) : UiNode(name, parent)
    {
        internal override void Paint(Canvas canvas) => ((TopmostTile)canvas).See(this);
    }

    // Covers a single point, and stores the last tile drawn there.
    private sealed class TopmostTile(Vector3 point) : Canvas
    {
        /// <summary>
        /// One entry per open clip, above a base of false. An entry stays true inside a clip that
        /// already excludes the point, so an inner clip cannot bring it back.
        /// </summary>
        private readonly Stack<bool> _isCut = new([false]);
        private Matrix4x4 _place;

        public Tile? Tile { get; private set; }

        /// <summary>
        /// Relies on Place having been called for this tile. Later tiles overwrite earlier ones,
        /// which leaves the topmost.
        /// </summary>
        public void See(Tile tile)
        {
            if (!_isCut.Peek() && IsIn(tile.Rect))
                Tile = tile;
        }

        public override void Place(in Matrix4x4 place, float opacity, Look look) => _place = place;
        public override void PushClip(Area area) => _isCut.Push(_isCut.Peek() || !IsIn(area));
        public override void PopClip() => _isCut.Pop();
        public override void Panel(Area area, PanelLook look, Rgba tint, PictureFill fill, Area? hole = null) { }
        public override void Picture(Area area, Sprite sprite, Rgba tint, PictureFill fill, Area? hole = null) { }
        public override void Text(GlyphRun run) { }
        public override void Nodes(Node branch) { }
        public override void BeginMask() { }
        public override void EndMask() { }
        public override void PopMask() { }
        public override bool IsOutside { set { } }

        /// <summary>
        /// Takes the point back into the node's own space, where the area is upright even if the
        /// node is turned.
        /// </summary>
        private bool IsIn(Area area)
        {
            Matrix4x4.Invert(_place, out var back);
            var local = Vector3.Transform(point, back);
            return area.Contains(new Vector2(local.X, local.Y));
        }
    }
}
