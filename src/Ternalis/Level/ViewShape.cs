/*
 * Switches the "Shape" state of its node between "wide" and "upright" whenever the view is
 * resized, and once when added. The node must be a UiNode with that state.
 */
using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI;

internal sealed class ViewShape : Component
{
    protected override void OnAdded()
    {
        Follow();
        View.Resized += Follow;
    }

    protected override void OnRemoved() => View.Resized -= Follow;

    private void Follow() => ((UiNode)Node).State("Shape")!.Page = View.IsWide ? "wide" : "upright";
}
