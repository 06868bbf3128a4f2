using Brevonet;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Counts clicks, double clicks and long presses of a UI element.</summary>
public sealed class ButtonExtension : PressCounter
{
    protected override void OnAdded()
    {
        if (Node is not UiNode element)
            return;
        element.Pressed += _ => Press();
        element.Released += _ => Release();
        element.Exited += _ => Leave();
        element.Clicked += Click;
    }
}
