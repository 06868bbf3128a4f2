/*
 * Checks the life of effects in EffectModule: how they start, where they lie or fly, and what ends
 * them. Start lays out small files and a table of seven effects, and the tests refer to these by
 * id. Show hands back a number with which Get and Close find the running effect, or -1 if there is
 * nothing to show. Loading and movement go on only while TestGame.Advance runs.
 */
using System.Numerics;
using Brevonet.Tests.Ui;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet.Tests.Effects;

public sealed class EffectTests
{
    private static EffectModule Effects => GameFrameEntry.GetModule<EffectModule>();

    [Fact]
    public void An_effect_ends_after_its_time_or_when_it_is_closed()
    {
        using var game = Start();
        var (brief, lasting) = (Effects.Show(1, null), Effects.Show(2, null));
        TestGame.Advance(0.5);
        Assert.Equal(2, Shown);
        // 1.3 seconds have now passed, more than the duration 1 of the first effect. The second
        // has no duration and stays until it is closed.
        TestGame.Advance(0.8);
        Assert.Null(Effects.Get(brief));
        Assert.Equal(1, Shown);
        Effects.Close(lasting);
        Assert.Equal(0, Shown);
    }

    [Fact]
    public void Missing_effects_and_those_closed_while_loading_never_appear()
    {
        using var game = Start();
        // Closed before any frame has passed, so it must not turn up once its layout is loaded.
        Effects.Close(Effects.Show(2, null));
        Assert.Equal(-1, Effects.Show(99, null));
        // Unlike the unknown id 99, this one is in the table and gets a number, and fails only
        // when its file "none" isn't found. Each of the two leaves one error.
        var lost = Effects.Show(3, null);
        TestGame.Advance(0.5);

        Assert.Equal(0, Shown);
        Assert.Null(Effects.Get(lost));
        Assert.Equal(2, game.TakeErrors().Count);
    }

    [Fact]
    public void An_effect_lies_just_above_its_window()
    {
        using var game = Start();
        var window = new UiNode("window", UiRoot.Of(UiLayer.UIWindow)) { Sort = new UiSort(UiLayer.UIWindow, 13) };
        Effects.Show(2, new UiNode("icon", window));
        // The effect takes the order of the window around its parent plus one, 13 + 1, even though
        // the parent is an icon further down.
        Assert.Equal(new UiSort(UiLayer.UIWindow, 14), ((UiNode)window.Children[0].Children[0]).Sort);

        // Parts with their own order keep it relative to each other.
        Effects.Show(7, window);
        TestGame.Advance(0.1);
        // The box has order 2 in its own layout, which is added to the 14 of the effect. Its layer
        // UIMain gives way to that of the window.
        Assert.Equal(new UiSort(UiLayer.UIWindow, 16), ((UiNode)window.Find("high")!).Sort);
    }

    [Fact]
    public void An_effect_flies_to_its_target_and_ends_there()
    {
        using var game = Start();
        var (start, goal) = (new UiNode { Spot = new(-200, 0) }, new UiNode { Spot = new(200, 0) });
        var flight = Effects.Show(4, default, new Vector3(0, 0, 77), goal.Position, flyTime: 1, start);
        TestGame.Advance(0.1);
        var comet = Effects.Get(flight)!.sceneObject!;
        // The flight goes straight to the right, so the comet is turned to 270 degrees, whatever
        // angle was passed in (77 here).
        Assert.Equal(270, comet.Angles.Z, tolerance: 0.1f);
        TestGame.Advance(0.8);
        Assert.Equal(goal.Position.X, comet.Position.X, tolerance: 0.2f);
        // This makes 1.1 seconds, just past the flyTime of 1. The duration of 9 in the table
        // doesn't keep the comet alive.
        TestGame.Advance(0.2);
        Assert.Null(Effects.Get(flight));
        Assert.False(comet.IsAlive);
    }

    [Fact]
    public void A_line_reaches_from_its_parent_to_its_target()
    {
        using var game = Start();
        var (from, to) = (new UiNode { Spot = new(-300, 100) }, new UiNode { Spot = new(0, 500) });
        var line = Effects.Show(5, default, default, to.Position, 0, from);
        TestGame.Advance(0.1);
        // The point 256 units up the beam's own axis is its far end. Turned and stretched into the
        // world, it must meet the target.
        var end = Effects.Get(line)!.sceneObject!.ToWorld(new Vector3(0, 256, 0));
        Assert.Equal(to.Position.X, end.X, tolerance: 0.01f);
        Assert.Equal(to.Position.Y, end.Y, tolerance: 0.01f);
        // A line without a target can't be drawn and is refused.
        Assert.Equal(-1, Effects.Show(5, null));
    }

    [Fact]
    public void An_effect_of_the_world_survives_a_change_of_scene_unless_it_belongs_to_something_there()
    {
        using var game = Start();
        // Only the parent differs: the first effect has none, the second hangs on a node that goes
        // away with the scene.
        var (free, owned) = (Effects.Show(6, null), Effects.Show(6, new Node("rock")));
        TestGame.Advance(0.1);
        Stage.Define("next", static _ => { });
        Stage.Open("next");
        TestGame.Advance(0.2);
        Assert.NotNull(Effects.Get(free));
        Assert.Null(Effects.Get(owned));
    }

    [Fact]
    public void A_kind_of_effect_can_wait_for_more_than_its_layout()
    {
        using var game = Start();
        var (ready, calls) = (new TaskCompletionSource(), new List<string>());
        _ = new LateEffect("first", ready.Task, calls);
        var closed = new LateEffect("second", ready.Task, calls) { onComplete = _ => calls.Add("second has ended") };
        TestGame.Advance(0.1);
        closed.Stop();
        // Stopping an effect that still waits reports nothing yet. Its onComplete comes only when
        // the wait is over, and Play is then left out.
        Assert.Empty(calls);

        ready.SetResult();
        TestGame.Advance(0.1);
        Assert.Equal(["first plays", "second has ended"], calls);
    }

    /// <summary>
    /// Counts the nodes named "spark", which come from flash.xml, so only effects 1 and 2 are seen
    /// by it.
    /// </summary>
    private static int Shown => UiGame.Windows.canvas.All<Node>().Count(node => node.Name == "spark");

    private static TestGame Start()
    {
        var game = UiGame.Start(
            ("effect/ui/flash.xml", """<node name="spark"/>"""), ("effect/ui/layers.xml", """<ui><box name="high" sort="UIMain 2"/></ui>"""), ("effect/fly/comet.xml", "<node/>"), ("effect/line/beam.xml", "<node/>"), ("effect/scene/smoke.xml", "<node/>"));
        // The type decides the folder of a file: "ui" if none is given, otherwise "fly", "line" or
        // "scene". Effect 3 names a file that doesn't exist on purpose.
        Effects.SetEffectData(new EffectData[]
        {
            new() { id = 1, res = "flash", duration = 1 },
            new() { id = 2, res = "flash" },
            new() { id = 3, res = "none" },
            new() { id = 4, res = "comet", type = EffectKind.Fly, duration = 9 },
            new() { id = 5, res = "beam", type = EffectKind.Line },
            new() { id = 6, res = "smoke", type = EffectKind.Scene },
            new() { id = 7, res = "layers" },
        }.ToDictionary(effect => effect.id));
        return game;
    }

    /// <summary>
    /// Isn't ready before the given task has ended, however soon its layout is loaded, and notes
    /// when it plays.
    /// </summary>
    private sealed class LateEffect(string name, Task ready, List<string> calls)
        : BaseEffect(new EffectData { res = "flash" }, default, default, UiGame.Windows.canvas, sorts: false)
    {
        public override Task Await() => ready;

        public override void Play() => calls.Add($"{name} plays");
    }
}
