/*
 * Checks in headless sessions that the census lists loaded content and components with plausible
 * sizes, and that the machine can be described without a graphics device.
 */
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Tools;
using Testing;

namespace Diorama.Tests.Tools;

public class MachineTests
{
    [Fact]
    public void The_census_tells_what_is_loaded_and_how_large_it_is()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        // The count before loading is the base, as the session may already hold content of its
        // own.
        var before = Census.Take().Count;
        var text = Assets.Now<TextFile>("ui/theme.xml")!;
        var model = Assets.Now<Model>("models/food_1")!;
        new Node("cat").Add(new Figure { Model = model });

        var all = Census.Take();

        Assert.True(all.Count >= before + 4);
        Assert.Contains(all, item => item is { Kind: LoadedKind.Text, Name: "ui/theme.xml" } && item.Bytes >= text.Bytes.Length);
        // The model is listed without its folder, and Single also fails if it is listed twice.
        Assert.True(Census.Take(LoadedKind.Model).Single(item => item.Name == "food_1").Bytes > 10_000);
        Assert.Contains(Census.Take(LoadedKind.Component), item => item is { Name: "cat", Type: nameof(Figure), Bytes: > 50 });
    }

    [Fact]
    public void The_hardware_can_be_described()
    {
        using var session = Headless.Start();

        Assert.NotEmpty(Machine.Processor);
        Assert.True(Machine.MemoryBytes > 100_000_000);
        // Accepts -1 or a share from 0 to 1, since "and" binds before "or".
        Assert.True(Machine.BatteryLevel is -1 or >= 0 and <= 1);
        Assert.Contains(Machine.Screen, Machine.ScreenModes);
        Assert.Null(Machine.Graphics);
    }
}
