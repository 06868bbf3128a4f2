/*
 * Checks the tools that describe a running program: the census of loaded things, the data of the
 * machine, and the clocks. The sessions are headless, so time moves only by App.Advance. For the
 * clocks, a Watch component notes the time of its fixed steps until its scene is replaced.
 */
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Tools;
using Testing;

namespace Diorama.Tests.Tools;

public class FiguresTests
{
    [Fact]
    public void The_census_tells_what_is_loaded_and_how_large_it_is()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        // Taken first, so that things the session loads by itself don't matter to the comparison.
        var before = Census.Take().Count;
        var text = Assets.Now<TextFile>("ui/theme.xml")!;
        var model = Assets.Now<Model>("models/food_1")!;
        new Node("cat").Add(new Figure { Model = model });

        var all = Census.Take();

        Assert.True(all.Count >= before + 4);
        Assert.Contains(all, item => item is { Kind: LoadedKind.Text, Name: "ui/theme.xml" } && item.Bytes >= text.Bytes.Length);
        Assert.True(Census.Take(LoadedKind.Model).Single(item => item.Name == "food_1").Bytes > 10_000);
        Assert.Contains(Census.Take(LoadedKind.Component), item => item is { Name: "cat", Type: nameof(Figure), Bytes: > 50 });
    }

    [Fact]
    public void The_hardware_can_be_described()
    {
        using var session = Headless.Start();

        Assert.NotEmpty(Machine.Processor);
        Assert.True(Machine.MemoryBytes > 100_000_000);
        // "and" binds before "or": the level is either -1 or between 0 and 1.
        Assert.True(Machine.BatteryLevel is -1 or >= 0 and <= 1);
        Assert.Contains(Machine.Screen, Machine.ScreenModes);
        Assert.Null(Machine.Graphics);
    }

    [Fact]
    public void Clocks_follow_fixed_steps_and_scenes()
    {
        using var session = Headless.Start();
        var steps = new List<(bool, double)>();
        new Node("watch").Add(new Watch(steps));
        App.Advance(1, frame: 0.05);
        Stage.Define("next", _ => { });
        Stage.Open("next").Watch();
        App.Advance(0.5, frame: 0.05);

        // One second at a step of 0.02 would give 50 steps. The half second in the next scene
        // would add 25, far over the tolerance of 3, so Watch must have ended with its scene.
        Assert.Equal(1 / Clock.FixedStep, steps.Count, 3.0);
        Assert.All(steps, step => Assert.True(step.Item1));
        // Pairs each step with the one after it to compare their distance in time.
        Assert.All(steps.Zip(steps.Skip(1)), pair => Assert.Equal(Clock.FixedStep, pair.Second.Item2 - pair.First.Item2, tolerance: 1e-4));
        Assert.False(Clock.IsInFixedStep);
        // The scene's clock starts over on opening; otherwise it would stand near 1.5.
        Assert.InRange(Clock.SceneNow, 0.4, 0.5);
        Assert.Contains("next", Stage.SceneNames);
        Assert.Equal(0.05f, Clock.SmoothDelta, 0.001f);
    }

    private sealed class Watch(List<(bool, double)> steps) : Component
    {
        protected override void OnFixedStep() => steps.Add((Clock.IsInFixedStep, Clock.FixedNow));
    }
}
