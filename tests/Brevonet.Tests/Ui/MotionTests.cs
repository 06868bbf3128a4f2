/*
 * Builds one page whose elements carry motion tags, moves the game clock forward and compares
 * scales, positions and angles with the values expected at that moment. The clock runs on from
 * check to check, at 1.02, 1.10 and 2.02 seconds, so changing one step shifts the later ones. The
 * press on the button comes last and has its own short steps.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class MotionTests
{
    [Fact]
    public void Elements_move_as_their_layout_says()
    {
        using var game = UiGame.Start(("ui/page.xml", """
            <ui>
              <box name="A" x="-100"/><box name="B" x="100"/>
              <box name="Breathing"><cyclescale to="1.5" time="1"/></box>
              <box name="Rattling"><boxrotate/></box>
              <box name="Turning"><autorotation speed="0 0 45"/></box>
              <box name="Going"><domovebetween from="A" to="B" time="1"/></box>
              <box name="Leaving"><delaytodestroy time="1.5"/></box>
              <box name="Pressed" w="100" h="100" hit="true"><buttonscale/></box>
            </ui>
            """));
        var page = (UiNode)Assets.Now<Template>("ui/page")!.Create();
        UiNode Element(string name) => page.Named<UiNode>(name)!;

        TestGame.Advance(1.02);
        Assert.Equal(1.5f, Element("Breathing").LocalScale.X, 0.05f);
        Assert.Equal(100, Element("Going").Spot.X, 5f);
        Assert.Equal(45, Element("Turning").LocalAngles.Z, 2f);
        Assert.True(Element("Leaving").IsAlive);

        // Now at 1.10 seconds. An angle of 345 degrees is a swing of 15 degrees to the negative
        // side.
        TestGame.Advance(0.08);
        Assert.Equal(345, Element("Rattling").LocalAngles.Z, 5f);

        // At 2.02 seconds the scale and the trip have gone out and back, one second each way, and
        // the life of 1.5 seconds is over.
        TestGame.Advance(0.92);
        Assert.Equal(1, Element("Breathing").LocalScale.X, 0.05f);
        Assert.Equal(-100, Element("Going").Spot.X, 20f);
        Assert.False(Element("Leaving").IsAlive);

        Diorama.Tools.Pilot.Press(Element("Pressed").ToScreen(Vector2.Zero));
        TestGame.Advance(0.2);
        Assert.Equal(0.8f, Element("Pressed").LocalScale.X, 0.001f);
        Diorama.Tools.Pilot.Release();
        TestGame.Advance(0.2);
        Assert.Equal(1, Element("Pressed").LocalScale.X, 0.001f);
    }
}
