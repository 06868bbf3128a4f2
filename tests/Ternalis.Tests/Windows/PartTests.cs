using Diorama.Content;
using Diorama.Scenes;

namespace Ternalis.Tests.Windows;

public class PartTests
{
    // Mistakes in the files are logged as errors, and these fail the test when the game ends.
    [Fact]
    public void Every_part_of_the_layouts_can_be_created()
    {
        using var game = new Game();
        foreach (var part in Assets.List("ui/parts"))
            Assert.NotNull(Assets.Now<Template>(part)!.Create());
    }
}
