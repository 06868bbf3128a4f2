using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Shows the upper edge of a list once it is scrolled down. Written in layouts as <c>&lt;scrolledge of="List"/&gt;</c> inside the edge.</summary>
public sealed class ScrollEdge(ScrollBox list) : Component
{
    // The edge is fully visible after 1/40 of the scroll range.
    private const float Steepness = 40;

    protected override void OnAdded()
    {
        Show();
        list.Moved += Show;
    }

    protected override void OnRemoved() => list.Moved -= Show;

    private void Show() => ((UiNode)Node).Opacity = Math.Min(1, (1 - list.Scrolled.Y) * Steepness);
}
