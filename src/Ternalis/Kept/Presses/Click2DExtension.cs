using Brevonet;
using Diorama.Inputs;

namespace Ternalis;

/// <summary>Clicks, double clicks and long presses of an object of the world that has a solid.</summary>
public sealed class Click2DExtension : PressCounter
{
    protected override void OnAdded()
    {
        var pointer = Node.Get<SolidPointer>() ?? Node.Add(new SolidPointer());
        pointer.Pressed += Press;
        pointer.Released += Leave;
        pointer.Left += Leave;
        pointer.Clicked += Click;
    }
}
