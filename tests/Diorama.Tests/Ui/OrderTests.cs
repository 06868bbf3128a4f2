using System.Numerics;
using Diorama.Content;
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

        low.Sort = new UiSort(UiLayer.UIMain, 5);
        Assert.Same(low, UiRoot.At(middle));

        var popup = Block("popup", UiRoot.Of(UiLayer.UIPopup));
        Assert.Same(popup, UiRoot.At(middle));
        var lifted = new UiNode("lifted", high) { Sort = new UiSort(UiLayer.Top, 0), Hit = true };
        Assert.Same(lifted, UiRoot.At(middle));

        high.Touchable = false;
        Assert.Same(popup, UiRoot.At(middle));
        popup.LocalScale = Vector3.Zero;
        Assert.Same(low, UiRoot.At(middle));
        low.Opacity = 0;
        Assert.Same(low, UiRoot.At(middle));
        low.Active = false;
        Assert.Null(UiRoot.At(middle));
    }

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

        Assert.Same(button, UiRoot.At(button.ToScreen()));
        Assert.Same(mask, UiRoot.At(button.ToScreen(new Vector2(60, 0))));
    }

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
}
