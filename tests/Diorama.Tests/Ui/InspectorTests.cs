/*
 * Checks what Pilot tells about the screen: the visible texts, a dump of the tree, and the reason
 * why a button can't be tapped. Both tests build the same small layout from a file that UiFiles
 * provides, then change it step by step.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;

namespace Diorama.Tests.Ui;

public class InspectorTests
{
    private const string Layout = """
        <ui name="Shop">
          <states name="Tab" pages="coins props"/>
          <button name="Buy" at="center" w="300" h="100" text="Buy"/>
          <text name="Price" at="top" w="200" h="50" text="$0.99" when="Tab=props"/>
        </ui>
        """;

    [Fact]
    public void Tells_what_is_on_the_screen()
    {
        using var files = new UiFiles(("ui/shop.xml", Layout));
        var shop = Assets.Now<Template>("ui/shop")!.Create();

        Assert.Equal(["Buy"], Pilot.Texts());
        // Price has the condition Tab=props, so turning the page brings it in.
        shop.State("Tab")!.Page = "props";
        Assert.Equal(["Buy", "$0.99"], Pilot.Texts());
        // Places are lower left corners, counted from the bottom. Buy is centred: (1080 - 300) / 2
        // = 390 and (1920 - 100) / 2 = 910. Price touches the top: 1920 - 50 = 1870.
        Assert.Equal(
            """
            UiNode 'Shop' 0 0 1080 1920 Tab=props
              Button 'Buy' 390 910 300 100
                Label 'Text' 414 914 252 92 "Buy"
              Label 'Price' 440 1870 200 50 "$0.99"

            """,
            Pilot.Dump(shop));
    }

    [Fact]
    public void Says_what_keeps_a_tap_from_a_button()
    {
        using var files = new UiFiles(("ui/shop.xml", Layout));
        var shop = (UiNode)Assets.Now<Template>("ui/shop")!.Create();
        var buy = shop.Named<Button>("Buy")!;
        Assert.Null(Pilot.WhyNotTappable(buy));

        // The popup layer lies above the button, and 500 by 500 in the centre covers its 300 by
        // 100 entirely.
        var mask = new Picture("Mask", UiRoot.Of(UiLayer.UIPopup)) { Hit = true, Size = new Vector2(500) };
        Assert.Equal("'Mask' covers it", Pilot.WhyNotTappable(buy));
        mask.Destroy();
        buy.Spot = new Vector2(2000, 0);
        Assert.Equal("'Buy' is outside the view", Pilot.WhyNotTappable(buy));
        // Buy is still outside the view, but the inactive parent is named first.
        shop.Active = false;
        Assert.Equal("'Shop' is inactive", Pilot.WhyNotTappable(buy));
    }
}
