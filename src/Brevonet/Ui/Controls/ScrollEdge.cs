using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Shows the upper edge of a list only once rows have vanished behind it. Layouts write <c>&lt;scrolledge of="List"/&gt;</c> inside the edge.</summary>
public sealed class ScrollEdge(ScrollBox list) : Component
{
    /// <summary>How fast it appears: fully after a fortieth of the way.</summary>
    private const float Steepness = 40;

    protected override void OnAdded()
    {
        Show();
        list.Moved += Show;
    }

    protected override void OnRemoved() => list.Moved -= Show;

    private void Show() => ((UiNode)Node).Opacity = Math.Min(1, (1 - list.Scrolled.Y) * Steepness);
}
