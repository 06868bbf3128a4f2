using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;

namespace Workshop.Play.Wild;

/// <summary>Checks for leaks: after a level there must be no more nodes than after the first one.</summary>
internal sealed class Tidiness
{
    public const string RatingQuestion = "evaluateui";

    // Toys may still be falling, and the number of lives changes the home screen.
    private const int Tolerance = 20;

    private int? _usual;

    public void Forget() => _usual = null; // home has more or fewer entries at another level

    public void Check()
    {
        var count = Count(Stage.Lasting) + Count(Stage.Scene) + Enum.GetValues<UiLayer>().Sum(layer => Count(UiRoot.Of(layer)));
        _usual ??= count;
        if (count > _usual + Tolerance)
            throw new Fault("Home is as tidy as before.", $"{_usual} nodes became {count}.\n{Describe()}");
    }

    // Neither is a leak: the pool keeps objects for later levels, and the question for a rating is hidden after the answer.
    private static int Count(Node node) => node.Name is "ResourcePool" or RatingQuestion ? 0 : 1 + node.Children.Sum(Count);

    private static string Describe() => string.Join('\n', Stage.Lasting.Children.Concat(Enum.GetValues<EUINode>().SelectMany(layer => UIModule.GetUINode(layer).Children))
        .Select(node => $"{node.Name} {Count(node)}"));
}
