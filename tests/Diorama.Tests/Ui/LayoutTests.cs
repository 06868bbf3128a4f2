/*
 * Checks how layout files become trees of nodes: sizes, styles, states, lists, transitions,
 * skeletons, copies, 3D objects and the reports of mistakes. A test hands its XML to UiFiles,
 * loads it as a Template by its path without the ending, and calls Create. It then looks up nodes
 * by name, turns state pages or advances the App, and compares the outcome. Elements and
 * attributes added through Markup must be registered before Create, as they are applied while it
 * builds.
 */
using System.Numerics;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Diorama.Tests.Ui;

public class LayoutTests
{
    /// <summary>
    /// The star in a style's name carries over to its panel: "key-green" takes the look "key" with
    /// the tone "green", and the height 132.
    /// </summary>
    private const string Theme = """
        <theme>
          <color name="gold" value="#FFD24A"/>
          <tone name="green" top="#00FF00" bottom="#008800" lip="#004400" edge="#002200"/>
          <look name="key" fill="top bottom" radius="40" border="5 edge" lip="12 lip"/>
          <style name="key-*" panel="key *" h="132"/>
          <style name="title" size="64" color="gold"/>
        </theme>
        """;

    /// <summary>
    /// The names inside the template Row belong to each row made from it and not to the window.
    /// </summary>
    private const string Window = """
        <ui>
          <states name="Reward" pages="waiting ready done"/>
          <panel name="Frame" at="center" w="900" h="1180">
            <text name="Title" style="title" size="70" at="top" y="-40" w="700" h="90" text="Box"/>
            <list name="Rows" fill="40 160 40 240" gap="12">
              <template name="Row" h="140">
                <states name="Taken" pages="no yes"/>
                <panel name="Bar" fill="0"><set when="Taken=yes" look="grey" opacity="0.5"/></panel>
                <text name="TxtCount" at="right" x="-32" w="300" h="80" align="right"/>
              </template>
            </list>
            <button name="BtnClaim" style="key-green" at="bottom" y="48" w="480" text="Claim" when="Reward=ready|done">
              <box name="Arrow" when="Press=off"/>
            </button>
          </panel>
        </ui>
        """;

    [Fact]
    public void A_window_stands_as_its_file_says()
    {
        using var files = new UiFiles(("ui/theme.xml", Theme), ("ui/box.xml", Window));
        var window = (UiNode)Assets.Now<Template>("ui/box")!.Create(UiRoot.Of(UiLayer.UIPopup));

        Assert.Equal(View.UiSize, window.Size);
        var title = window.Named<Label>("Title")!;
        // The element's own size, 70, wins over the 64 of its style, while the colour comes from
        // the style.
        Assert.Equal(("Box", 70f, Rgba.Hex("#FFD24A")), (title.Text, title.FontSize, title.Color));
        // The frame is 1180 high, so its upper edge is 590 above the centre, and 40 less gives
        // 550.
        Assert.Equal(new Vector3(0, 550, 0), title.LocalPosition);
        var claim = window.Named<Button>("BtnClaim")!;
        // The width is the element's own and the height comes from the style.
        Assert.Equal(new Vector2(480, 132), claim.Size);
        Assert.Equal("Claim", claim.Text);
        Assert.Equal(["Arrow", "BtnClaim", "Frame", "Row", "Rows", "Title"], window.Names.Keys.Order());

        // Reward starts on its first page, "waiting", for which the button has no condition.
        Assert.False(claim.Active);
        window.State("Reward")!.Page = "ready";
        Assert.True(claim.Active);
        // The condition holds for both "ready" and "done", so this change of page must not show
        // again what code has hidden.
        claim.Active = false;
        window.State("Reward")!.Page = "done";
        Assert.False(claim.Active);

        Assert.False(window.Named<UiNode>("Arrow")!.Active);
        // A button that can't be used goes to the page "off" of its Press state, which shows the
        // arrow.
        claim.Interactable = false;
        Assert.True(window.Named<UiNode>("Arrow")!.Active);
    }

    [Fact]
    public void A_list_makes_only_rows_in_view_and_uses_them_again()
    {
        using var files = new UiFiles(("ui/theme.xml", Theme), ("ui/box.xml", Window));
        var list = Assets.Now<Template>("ui/box")!.Create().Named<RowList>("Rows")!;
        var made = new HashSet<UiNode>();
        list.Render = (index, row) =>
        {
            // A set counts a row that is used again just once, so its size is the number of rows
            // really made.
            made.Add(row);
            row.Named<Label>("TxtCount")!.Text = $"{index}";
            // Both pages are set because rows are used again: one that showed "yes" would
            // otherwise keep it under an odd index.
            row.State("Taken")!.Page = index % 2 == 0 ? "yes" : "no";
        };

        list.Count = 100;
        Assert.Equal("0", list.Row(0)!.Named<Label>("TxtCount")!.Text);
        Assert.Equal(Look.Grey, list.Row(0)!.Named<Picture>("Bar")!.Look);
        Assert.Equal(Look.Plain, list.Row(1)!.Named<Picture>("Bar")!.Look);
        // The frame's 900 less the margin of 40 on both sides.
        Assert.Equal(new Vector2(820, 140), list.Row(1)!.Size);
        Assert.Null(list.Row(50));

        // Zero is the end of the list, so the last row comes into view.
        list.Scrolled = Vector2.Zero;
        Assert.Equal("99", list.Row(99)!.Named<Label>("TxtCount")!.Text);
        Assert.Null(list.Row(0));
        // The list is 1180 - 160 - 240 = 780 high and a row takes 140 + 12 = 152, so about five
        // fit, plus those cut at the edges. A hundred rows need no more than nine nodes.
        Assert.InRange(made.Count, 6, 9);

        // Shrinks the list while it shows its end. Row 0 must come back, and the other rows are
        // switched off.
        list.Count = 1;
        Assert.Equal("0", list.Row(0)!.Named<Label>("TxtCount")!.Text);
        Assert.Equal(1, list.Content.Children.Count(row => row.Active));

        var first = list.Row(0);
        list.Refresh();
        Assert.Same(first, list.Row(0));
    }

    [Fact]
    public void A_transition_starts_over_and_ends_with_its_layout()
    {
        using var files = new UiFiles(("ui/t.xml", """
            <ui>
              <box name="Frame" w="100" h="100" at="top" y="-40"/>
              <transition name="open">
                <track node="Frame" value="scale" from="0" to="1" time="0.5"/>
                <track node="Frame" value="y" from="-140" to="-40" at="0.5" time="0.5"/>
              </transition>
            </ui>
            """));
        var window = Assets.Now<Template>("ui/t")!.Create();
        var frame = window.Named<UiNode>("Frame")!;
        var open = window.Transition("open")!;
        var ends = new List<string>();

        open.Play(() => ends.Add("first"));
        App.Advance(0.3);
        open.Play(() => ends.Add("second"));
        // Playing again sets the start values at once, even for the y track, which begins to move
        // after half a second.
        Assert.Equal((0f, -140f), (frame.LocalScale.X, frame.Spot.Y));
        // After 0.7 seconds the scale has ended at 0.5, while y runs on until 1.
        App.Advance(0.7);
        Assert.True(open.IsPlaying);
        Assert.Equal(1, frame.LocalScale.X);
        App.Advance(0.4);

        // Starting over has dropped the first callback, so it is never called.
        Assert.Equal(["second"], ends);
        Assert.Equal(-40, frame.Spot.Y, 0.01f);
        Assert.Equal((1f, false), (open.Length, open.IsPlaying));

        open.Play(() => ends.Add("third"));
        // Destroying the window in the middle of the third run must keep its callback from being
        // called.
        window.Destroy();
        App.Advance(2);
        Assert.Equal(["second"], ends);
    }

    [Fact]
    public void A_skeleton_plays_the_animations_of_its_layout()
    {
        using var files = new UiFiles(("ui/cloud.xml", """
            <ui>
              <skeleton animation="drift"/>
              <states name="Skin" pages="magnet clock"/>
              <box name="Body"><box name="Wing" turn="10" w="10" h="10"/><box name="Clock" when="Skin=clock"/></box>
              <transition name="drift">
                <track node="Wing" value="turn" to="50" time="0.5" ease="Linear"/>
                <track node="Wing" value="turn" to="10" at="0.5" time="0.5" ease="Linear"/>
                <mark name="flap" at="0.5"/>
              </transition>
              <transition name="wave"><track node="Body" value="scaley" from="0.5" to="2" time="0.2"/></transition>
            </ui>
            """));
        var cloud = Assets.Now<Template>("ui/cloud")!.Create();
        var (skeleton, wing, body) = (cloud.Get<Skeleton>()!, cloud.Named<Node>("Wing")!, cloud.Named<Node>("Body")!);
        var heard = new List<string>();
        skeleton.Events.Started += entry => heard.Add("start " + entry.Animation);
        skeleton.Events.Marked += (_, mark) => heard.Add(mark.Name);
        skeleton.Events.Completed += entry => heard.Add("complete " + entry.Animation);
        skeleton.Events.Interrupted += entry => heard.Add("interrupt " + entry.Animation);
        skeleton.Events.Ended += entry => heard.Add("end " + entry.Animation);

        // The wing turns from 10 to 50 in half a second: 10 + 40 * 0.27 / 0.5 is about 32.
        App.Advance(0.27);
        Assert.InRange(wing.LocalAngles.Z, 25, 35);
        // 1.77 seconds in all is 0.77 into the second round, on the way back: 50 - 40 * 0.27 / 0.5
        // is about 28.
        App.Advance(1.5);
        Assert.InRange(wing.LocalAngles.Z, 25, 35);
        // The mark is passed at 0.5 and 1.5, with the end of the first round between them.
        Assert.Equal(["start drift", "flap", "complete drift", "flap"], heard);

        heard.Clear();
        var wave = skeleton.Play("wave")!;
        // Added after Play, yet in time: the start is announced with the next frame and not within
        // Play.
        wave.Events.Started += _ => heard.Add("own start");
        // The new animation shows its first values at once, and the wing, which it doesn't move,
        // returns to the 10 of its layout.
        Assert.Equal((10f, 0.5f), (MathF.Round(wing.LocalAngles.Z), body.LocalScale.Y));
        App.Advance(0.5);
        Assert.Equal(["interrupt drift", "end drift", "own start", "start wave", "complete wave"], heard);
        // Unlike "drift", "wave" is played once and then holds its last value.
        Assert.Equal(2, body.LocalScale.Y);

        skeleton.Skin = "clock";
        Assert.True(cloud.Named<Node>("Clock")!.Active);
        // The mark belongs to "drift" and is found although "wave" was played last.
        Assert.Equal(0.5f, skeleton.FindMark("flap")!.At);
    }

    [Fact]
    public void A_duplicate_has_the_source_s_values_and_names_of_its_own()
    {
        using var files = new UiFiles(("ui/a.xml", """<ui><box name="Item" w="10" h="20" tag="x"><text name="Txt" text="old"/></box></ui>"""));
        var window = Assets.Now<Template>("ui/a")!.Create();
        var item = window.Named<UiNode>("Item")!;
        item.Tag = "changed";
        window.Named<Label>("Txt")!.Text = "new";

        // Builds the item again from its layout, so the changes made above are missing in the
        // copy. Copy, in the next test, takes them over.
        var copy = item.Duplicate();

        Assert.Same(item.Parent, copy.Parent);
        Assert.Equal(("Item", "x", "old"), (copy.Name, copy.Tag, copy.Named<Label>("Txt")!.Text));
        // A node made by code has no layout to be built from again.
        Assert.Throws<InvalidOperationException>(() => new UiNode("code").Duplicate());
    }

    [Fact]
    public void Duplicates_copy_the_current_state()
    {
        using var files = new UiFiles(("ui/a.xml", """<ui><box name="Item" w="10" h="20"><text name="Txt" text="old"/><box name="Gone"/></box></ui>"""));
        var item = Assets.Now<Template>("ui/a")!.Create().Named<UiNode>("Item")!;
        (item.Tag, item.Size, item.LocalScale) = ("changed", new Vector2(30, 40), new Vector3(2));
        var text = item.Children.OfType<Label>().Single();
        text.Text = "new";
        // The copy must leave out a child that the layout still has, and must include the one
        // added by code below.
        item.Children[1].Destroy();
        new UiNode("Added", item) { Spot = new Vector2(5, 0), Active = false };

        var copy = (UiNode)item.Copy();

        Assert.Equal(("changed", new Vector2(30, 40), 2f), (copy.Tag, copy.Size, copy.LocalScale.X));
        Assert.Equal(["Txt", "Added"], copy.Children.Select(child => child.Name));
        Assert.Equal("new", ((Label)copy.Children[0]).Text);
        Assert.Equal((new Vector2(5, 0), false), (((UiNode)copy.Children[1]).Spot, copy.Children[1].Active));
        var made = new Node("made") { LocalPosition = Vector3.One };
        Assert.Equal(Vector3.One, made.Copy().LocalPosition);
        // A plain node made by code can be copied, but a UI element needs a layout.
        Assert.Throws<InvalidOperationException>(() => new Label("code").Copy());
    }

    [Fact]
    public void A_3D_object_is_whole_before_its_components_hear_of_it()
    {
        using var files = new UiFiles(("prefabs/toy.xml", """
            <node tag="Item" layer="8" pos="1 2 3">
              <states name="Lid" pages="shut open"/>
              <solid kind="held" forms="ball 1; box 1 2 3 0 1 0"/>
              <counting/>
              <node name="Top" turn="0 90 0"><set when="Lid=open" pos="0 5 0"/></node>
            </node>
            """));
        Markup.Element("counting", (node, _) => node.Add(new Counting()));

        var toy = Assets.Now<Template>("prefabs/toy")!.Create();

        // The file gives no name, so the object is named after the file.
        Assert.Equal(("toy", "Item", new Vector3(1, 2, 3)), (toy.Name, toy.Tag, toy.LocalPosition));
        Assert.Equal([new Form.Ball(1), new Form.Box(new Vector3(1, 2, 3), Vector3.UnitY)], toy.Get<Solid>()!.Forms);
        // Top stands after <counting/> in the file, yet it was counted, so components are told
        // once the children exist. Top also takes over its parent's layer.
        Assert.Equal((1, 8), (toy.Get<Counting>()!.Seen, toy.Named<Node>("Top")!.Layer));
        // Reaches the states by their number, "0", instead of by the name "Lid".
        toy.State("0")!.Page = "open";
        Assert.Equal(new Vector3(0, 5, 0), toy.Named<Node>("Top")!.LocalPosition);
    }

    [Fact]
    public void Mistakes_name_their_line_and_the_rest_is_built()
    {
        using var files = new UiFiles(("ui/bad.xml", """
            <ui>
              <box name="A" opacity="much"/>
              <bux name="B"/>
              <box name="C" colour="#FFFFFF"/>
              <box name="A" when="Gone=yes"/>
            </ui>
            """));
        // C is built although it has an unknown attribute and stands after an unknown element.
        Assert.NotNull(Assets.Now<Template>("ui/bad")!.Create().Named<UiNode>("C"));

        var errors = files.TakeErrors();
        Assert.Equal(["line 2", "line 3", "line 4", "line 5", "line 5"], errors.Select(error => error.Split(", ")[1].Split(':')[0]));
    }

    [Fact]
    public void The_game_s_own_words_see_the_finished_layout()
    {
        using var files = new UiFiles(("ui/own.xml", """<ui><text name="Txt" key="Hello"><sound on="Later" volume="0.5"/></text><box name="Later"/></ui>"""));
        Markup.Attribute("key", (node, key) => ((Label)node).Text = $"<{key}>");
        var heard = "";
        // Looks up "Later", which the file declares after the sound, so this must run when all
        // nodes exist.
        Markup.Element("sound", (node, attributes) => heard = $"{node.Name} {attributes.Node("on")!.Name} {attributes.Number("volume")}");

        var window = Assets.Now<Template>("ui/own")!.Create();

        Assert.Equal("<Hello>", window.Named<Label>("Txt")!.Text);
        Assert.Equal("Txt Later 0.5", heard);
    }

    private sealed class Counting : Component
    {
        public int Seen { get; private set; }

        /// <summary>
        /// Notes how many children there are when the component is told of its node; 0 would mean
        /// that it was told too early.
        /// </summary>
        protected override void OnAdded() => Seen = Node.Children.Count;
    }
}
