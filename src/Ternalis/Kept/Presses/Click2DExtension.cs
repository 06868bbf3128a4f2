using Brevonet;
using Diorama.Inputs;

namespace Ternalis;

/// <summary>Counts clicks, double clicks and long presses of a 3D object with a collider.</summary>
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
