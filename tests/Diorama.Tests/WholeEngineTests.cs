/*
 * Runs physics, input, interface, layouts and routines together in one small scene. Build makes
 * the camera, the tray, the toys and the Picker; the tests then advance time, tap through Pilot
 * and read what the Picker has collected. Record plays a longer story and turns it into text, so
 * that two hosts can be compared as strings. A session must be running before Build is called,
 * since the scene belongs to it.
 */
using System.Numerics;
using System.Text;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Inputs;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Tests.Bodies;
using Diorama.Tools;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests;

// A small game that uses everything: objects from layout files fall into a tray, taps remove them, and a button covers them.
public sealed class WholeEngineTests
{
    private const int ItemLayer = 8;

    [Fact]
    public void Objects_fall_into_a_heap_and_are_picked_from_it()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var picker = Build(40);
        App.Advance(10);
        var items = Stage.Scene.All<Solid>().Where(solid => solid.Node.Layer == ItemLayer).ToList();
        // The floor's top is at 0, so a toy far below it has fallen through, and one above 8
        // hasn't come down.
        Assert.All(items, item => Assert.InRange(item.Node.Position.Y, -0.2f, 8));
        Assert.All(items, item => Assert.True(item.IsAsleep));

        var top = items.MaxBy(item => item.Node.Position.Y)!;
        Pilot.Tap(ScreenPlace(top));
        App.Advance(1);

        Assert.Equal([top.Node], picker.Picked);
        // The Picker's move takes half a second, so it is over after the second that has passed.
        Assert.Equal(new Vector3(0, 10, 0), top.Node.Position);
    }

    [Fact]
    public void A_tap_on_the_interface_never_reaches_the_objects_below()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var picker = Build(10);
        // The button covers the screen and destroys itself when clicked. The first tap therefore
        // only removes it, and the second, at the same point, reaches a toy.
        var window = new Button("window") { Size = new Vector2(1080, 1920) };
        window.Clicked += window.Destroy;
        App.Advance(3);
        var place = ScreenPlace(Stage.Scene.All<Solid>()[^1]);

        Pilot.Tap(place);
        App.Advance(1);
        Assert.False(window.IsAlive);
        Assert.Empty(picker.Picked);
        Pilot.Tap(place);
        App.Advance(1);
        Assert.Single(picker.Picked);
    }

    /// <summary>
    /// Both runs share seed, size and content, so any difference in a position, an event's frame or
    /// a random number makes the strings unequal.
    /// </summary>
    [Fact]
    public void The_engine_runs_the_same_with_and_without_a_window() => Assert.Equal(Record(HostKind.Headless), Record(HostKind.Desktop));

    // Describes all positions after some seconds, and the times of all events.
    private static string Record(HostKind host)
    {
        using var folder = new TestFolder();
        // Each run gets an empty data folder, so nothing saved by the first can influence the
        // second.
        using var session = App.Start(new AppOptions { Name = "test", Host = host, ContentFolder = Repository.Content, DataFolder = folder.Path, Width = 360, Height = 640, Seed = 1 }, () => { });
        var story = new StringBuilder();
        Build(20);
        var card = new UiNode("card") { Size = new Vector2(600, 100), Arrange = new Arrange(Flow.Column, FitSize: true) };
        _ = new Label("text", card) { Text = "Many small toys lie heaped in a tray.", Size = new Vector2(400, 200), FontSize = 50, Wrap = true };
        var button = new Button("button", card) { Text = "Start", Size = new Vector2(300, 120) };
        button.Clicked += () => Note("clicked");
        // The card arrives after 1.3 seconds and the routine taps after 2.1, so the button is at
        // rest by then.
        card.MoveSpot(new Vector2(0, 500), 1.3f).With(Ease.OutBack).Then(() => Note("moved"));
        Routine.Run(async stop =>
        {
            await Wait.Seconds(2.1f, stop: stop);
            Note("waited");
            await Pilot.Tap(button);
        });

        App.Advance(3);

        foreach (var solid in Stage.Scene.All<Solid>())
            story.AppendLine($"{solid.Node.Position} {solid.Node.Rotation}");
        return story.AppendLine(card.First<Label>()!.TextSize.ToString()).Append(Pilot.Dump()).ToString();

        // Drawing a number also tells how many were drawn before: one extra draw anywhere earlier
        // changes what is noted here.
        void Note(string what) => story.AppendLine($"{what} in frame {Clock.Frame}, {Rng.Game.Next(0, 1000)}");
    }

    private static Vector2 ScreenPlace(Solid item)
    {
        var place = Stage.First<Camera>()!.ToScreen(item.Bounds.Center);
        return new Vector2(place.X, place.Y);
    }

    private static Picker Build(int count)
    {
        // The camera hangs 20 above the floor and looks straight down, so the highest toy at a
        // place is the one a tap hits.
        var camera = new Node("camera") { LocalPosition = new Vector3(0, 20, 0), LocalAngles = new Vector3(90, 0, 0) };
        camera.Add(new Camera { FieldOfView = 50 });
        Wall.Build(new Vector3(0, -0.5f, 0), new Vector3(10, 1, 10));
        // The walls are 1 thick and centred at 3.5 and 4.5, which leaves a shaft from -3 to 3 in x
        // and -4 to 4 in z.
        foreach (var side in new[] { -1, 1 })
        {
            Wall.Build(new Vector3(side * 3.5f, 20, 0), new Vector3(1, 40, 10));
            Wall.Build(new Vector3(0, 20, side * 4.5f), new Vector3(10, 40, 1));
        }
        var kinds = Assets.List("prefabs").Take(10).Select(path => Assets.Now<Template>(path)!).ToList();
        for (var i = 0; i < count; i++)
        {
            // Created inactive, so that the toy enters the scene only once its place and scale are
            // set.
            var item = kinds[i % kinds.Count].Create(active: false);
            // Toys start in a 3 by 3 grid, each 0.5 higher than the one before: number 5 starts at
            // (1, 3.5, 0). Number 14 shares its column, 4.5 above it.
            item.Position = new Vector3(i % 3 - 1, 1 + i * 0.5f, i / 3 % 3 - 1);
            item.LocalScale = new Vector3(0.5f);
            item.Active = true;
        }
        return new Node("picker").Add(new Picker());
    }

    private sealed class Picker : Component
    {
        public List<Node> Picked { get; } = [];

        protected override void OnFrame(float delta)
        {
            foreach (var touch in Input.Touches)
            {
                var ray = Stage.First<Camera>()!.RayAt(touch.Position);
                // Only a finger lifted now counts, and only if it came down outside the interface.
                // The mask limits the ray to ItemLayer. The cast comes last, so hit is filled
                // whenever the loop goes on.
                if (touch is not { Phase: TouchPhase.Ended, BeganOverUi: false } || !Physics.Cast(ray, 100, 1u << ItemLayer, out var hit))
                    continue;
                // Held before the move, so that the move and not gravity decides where the toy
                // ends; the first test expects the exact place.
                hit.Solid.Kind = SolidKind.Held;
                hit.Node.Move(new Vector3(0, 10, 0), 0.5f);
                Picked.Add(hit.Node);
            }
        }
    }
}
