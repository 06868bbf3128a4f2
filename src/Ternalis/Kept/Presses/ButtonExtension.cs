using Brevonet;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Clicks, double clicks and long presses of an element.</summary>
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
