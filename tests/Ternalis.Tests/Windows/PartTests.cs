using Diorama.Content;
using Diorama.Scenes;

namespace Ternalis.Tests.Windows;

public class PartTests
{
    /// <summary>What is wrong in the files is logged as an error, on which the end of the game fails.</summary>
    [Fact]
    public void Every_part_stands()
    {
        using var game = new Game();
        foreach (var part in Assets.List("ui/parts"))
            Assert.NotNull(Assets.Now<Template>(part)!.Create());
    }
}
