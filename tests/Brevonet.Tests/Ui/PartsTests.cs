/*
 * Loads one window full of different elements, adds further ones in code, and lets 1.05 seconds
 * pass before checking them together. The sample pictures lie in an atlas, in the textures folder
 * and in a package, so that each way of setting a picture has something to find. Sticks listens to
 * the transition of the layout and notes what it hears. Two elements lack the service or table
 * they need, and the error count at the end expects that.
 */
using System.Numerics;
using Brevonet.Tests.Resources;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

// Elements that the game's windows don't use at present, in a single window.
public sealed class PartsTests
{
    /// <summary>
    /// The mark "up" lies halfway through the one second of "wave", so it has to be heard before
    /// the end. The price label and the hand are found by the names given in the tags.
    /// </summary>
    private const string Layout = """
        <ui>
          <transition name="wave"><track node="Arm" value="turn" to="90" time="1"/><mark name="up" at="0.5"/></transition>
          <skeleton/>
          <box name="Arm" w="10" h="10" x="-400"/>
          <button name="Buy" w="100" h="100" y="300"><videogate/><iap key="coins" price="Price" default="$0.99"/><longpress clicks="false"/></button><text name="Price" y="400"/>
          <box name="Pictures" w="100" h="100"/>
          <node name="Doll">
            <modeloutlet nodes="Hand"/><solid/><modelclick throughui="true"/><modelvideo id="7"/>
            <node name="Hand" pos="1 0 0"/>
          </node>
          <node name="Eye"><camera/><cameraadjust/><cameracontrol/><screenfitcamera/></node>
        </ui>
        """;

    // A single transparent pixel.
    private const string Glass = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAAC0lEQVR4nGNgAAIAAAUAAXpeqz8AAAAASUVORK5CYII=";

    [Fact]
    public void Elements_that_no_window_uses_work()
    {
        using var game = UiGame.Start(
            ("ui/parts/all.xml", Layout), ("uiatlas/main/coin.png", PackTests.Small), ("textures/sea.png", PackTests.Wide), ("textures/glass.png", Glass), ("toolkit/club/crest.png", PackTests.Wide));
        // The callback fills this in, and the clock has to move before the window is used.
        UiNode? window = null;
        UiGame.Windows.LoadUI("parts/all", "UIPopup", (piece, _) => window = piece);
        TestGame.Advance(0.5);
        window!.Active = true;

        var home = window.Named<UiNode>("Pictures")!;
        Picture[] pictures = [.. Enumerable.Range(0, 4).Select(i => new Picture($"{i}", home))];
        pictures[0].SetTexturesSpriteForAll("textures/sea.png", autoSetSize: true);
        pictures[1].SetUrl("club", "crest");
        pictures[2].SetTextures("sea");
        ResLoadHelper.LoadAsset("UIAtlas/main.spriteatlas", atlas => pictures[3].SetIconWithTeture(atlas, "coin"));
        var figure = new Node("flat").Add(new Figure());
        figure.SetSpriteImage("coin", "main");

        var doll = window.Named<Node>("Doll")!;
        var text = window.Named<Label>("Price")!;
        text.Add(new TextVerticalGradientThreeColor());
        var (turning, rattling) = (new Node("turning"), new UiNode("rattling", home));
        turning.Add(new Rotate());
        rattling.Add(new RedDotRotate());
        // The triangle covers the half of the square where x + y is at most 0.
        var corner = new UIPolygonImage("corner", home) { Size = new(100), HitShape = [new(-50, -50), new(50, -50), new(-50, 50)] };
        var outside = new ReverseMark("outside", home) { Panel = "plain" };
        var figureOfSticks = new Sticks(window.Get<Skeleton>()!);
        figureOfSticks.PlayAnimation("wave", loop: false);
        TestGame.Advance(1.05);

        Assert.Equal(["sea", "crest", "sea", "coin"], pictures.Select(static picture => picture.Sprite!.Name));
        // The size comes from the texture, because autoSetSize was set for this picture.
        Assert.Equal(new Vector2(3, 2), pictures[0].Size);
        Assert.Equal("coin", figure.Material!.Name);
        Assert.Equal("Hand", doll.Get<ModelOutlet>()!.GetNode("Hand")!.Name);
        Assert.True(text.Gradient!.PerLetter);
        // The turn is about 100 degrees a second, so 1.05 seconds give 105.
        Assert.Equal(105, turning.Angles.Y, tolerance: 2f);
        // The pulse is caught somewhere on its way, so a range is checked instead of one value.
        Assert.InRange(rattling.LocalScale.X, 1.001f, 1.2f);
        Assert.True(outside.IsOutside);
        Assert.Equal(["up", "end"], figureOfSticks.Heard);
        // This point has x + y = -80 and lies in the triangle. The next has x + y = 80 and misses
        // it, though it is still inside the square.
        Assert.True(ClickIsOverUI.Instance.IsPointerOverUIObject(home, corner.ToScreen(new Vector2(-40, -40))));
        Assert.False(ClickIsOverUI.Instance.IsPointerOverUIObject(home, corner.ToScreen(new Vector2(40, 40))));

        var buy = window.Named<Button>("Buy")!;
        buy.SetTextures("glass");
        TestGame.Advance(0.1);
        // The transparent picture takes hits over the button's whole area until AlphaUnClick makes
        // the hit test heed its transparency.
        Assert.Same(buy, UiRoot.At(buy.ToScreen(buy.Rect.Center)));
        buy.AlphaUnClick();
        Assert.NotSame(buy, UiRoot.At(buy.ToScreen(buy.Rect.Center)));

        // There is no store and no table of videos, so the price is the layout's default and the doll is hidden.
        Assert.Equal(2, game.TakeErrors().Count);
        Assert.Equal(("$0.99", false), (text.Text, doll.Active));
    }

    private sealed class Sticks(Skeleton skeleton) : SkeletonUtil(skeleton)
    {
        public List<string> Heard { get; } = [];

        /// <summary>
        /// Marks and the end go into one list, so that their order can be checked too.
        /// </summary>
        protected override void OnUserDefinedEvent(SkeletonEntry entry, TransitionMark mark) => Heard.Add(mark.Name);

        protected override void OnSkeletonAnimationComplete(SkeletonEntry entry) => Heard.Add("end");
    }
}
