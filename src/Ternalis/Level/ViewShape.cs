using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI;

/// <summary>Keeps the state "Shape" of a window's layout in step with the view, which is upright or wide while a level is played.</summary>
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
