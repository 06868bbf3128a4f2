using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;

namespace Workshop.Play.Wild;

/// <summary>After a level and home again, there is no more than after the first one. What is kept for later levels isn't counted.</summary>
internal sealed class Tidiness
{
    /// <summary>Toys may still be falling, and lives may be full or not.</summary>
    private const int Tolerance = 20;

    private int? _usual;

    /// <summary>The player is at another level, where home has more or fewer entries.</summary>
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
