using Diorama;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Passes presses, releases and clicks on to all elements below this one.</summary>
public sealed class ClickThroughUI_Origin : Component
{
    // Shared by all instances, so that two overlapping ones don't pass the same event on twice.
    private static readonly PerSession<bool> IsPassing = new(() => false);

    private IReadOnlyList<UiNode> _pressed = [];

    protected override void OnAdded()
    {
        if (Node is not UiNode element)
            return;
        element.Pressed += data => PassEvent(data, _pressed = UiRoot.AllAt(data.Position));
        // The release goes to the elements that were pressed, wherever the pointer is now.
        element.Released += data => PassEvent(data, _pressed);
        element.Clicked += () => PassEvent(PointerEvent.Click(element));
    }

    public void PassEvent(PointerEvent data) => PassEvent(data, UiRoot.AllAt(data.Position));

    private void PassEvent(PointerEvent data, IReadOnlyList<UiNode> elements)
    {
        if (IsPassing.Value)
            return;
        IsPassing.Value = true;
        foreach (var element in elements)
            if (element != Node)
                data.PassTo(element);
        IsPassing.Value = false;
    }
}
