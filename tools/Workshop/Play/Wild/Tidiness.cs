using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Workshop.Play.Wild;

/// <summary>Checks for leaks: after a level, hardly anything may exist besides the home screen.</summary>
internal static class Tidiness
{
    public const string RatingQuestion = "evaluateui";

    // Without a leak there are 30 to 35 nodes, depending on sounds and requests.
    private const int Limit = 40;

    public static void Check()
    {
        var count = Count(Stage.Lasting) + Count(Stage.Scene) + Enum.GetValues<UiLayer>().Sum(layer => Count(UiRoot.Of(layer)));
        if (count > Limit)
            throw new Fault("Home is tidy.", $"There are {count} other nodes.\n{Describe()}");
    }

    // None of these is a leak: home has more entries at some levels, the pool keeps objects for later ones, and the question for a rating is only hidden.
    private static int Count(Node node) => node.Name is nameof(MainMenuUI) or nameof(TagUI) or "ResourcePool" or RatingQuestion ? 0 : 1 + node.Children.Sum(Count);

    private static string Describe() => string.Join('\n', Stage.Lasting.Children.Concat(Enum.GetValues<EUINode>().SelectMany(layer => UIModule.GetUINode(layer).Children))
        .Select(node => $"{node.Name} {Count(node)}"));
}
