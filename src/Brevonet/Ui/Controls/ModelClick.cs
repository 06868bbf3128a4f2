using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Brevonet;

public class ModelClick : Component
{
    public event Action? engineEvent;

    public bool needCheck { get; init; } = true; // false: presses on the interface in front of the object count as well

    public virtual void OnClick()
    {
        if (!NeedCheck() || !Utils.IsClickOnUI())
            Guard.Raise(engineEvent);
    }

    protected virtual bool NeedCheck() => needCheck;

    protected override void OnAdded()
    {
        var pointer = Node.Get<SolidPointer>() ?? Node.Add(new SolidPointer());
        pointer.HearsThroughUi |= !NeedCheck();
        pointer.Pressed += OnClick;
    }
}
