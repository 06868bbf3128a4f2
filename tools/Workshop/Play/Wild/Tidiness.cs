using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;

namespace Workshop.Play.Wild;

/// <summary>Checks for leaks: after a level there must be no more nodes than after the first one. Objects kept for later levels don't count.</summary>
internal sealed class Tidiness
{
    // Toys may still be falling, and the number of lives changes the home screen.
    private const int Tolerance = 20;

    private int? _usual;

    /// <summary>Call it when the player changes to another level, since home then has more or fewer entries.</summary>
    public void Forget() => _usual = null;

    /// <exception cref="Fault"/>
    public void Check()
    {
        var count = Count(Stage.Lasting) + Count(Stage.Scene) + Enum.GetValues<UiLayer>().Sum(layer => Count(UiRoot.Of(layer)));
        _usual ??= count;
        if (count > _usual + Tolerance)
            throw new Fault("Home is as tidy as before.", $"{_usual} nodes became {count}.\n{Describe()}");
    }

    private static int Count(Node node) => node.Name == "ResourcePool" ? 0 : 1 + node.Children.Sum(Count);

    private static string Describe() => string.Join('\n', Stage.Lasting.Children.Concat(Enum.GetValues<EUINode>().SelectMany(layer => UIModule.GetUINode(layer).Children))
        .Select(node => $"{node.Name} {Count(node)}"));
}
