using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Reports presses on a 3D object with a collider.</summary>
public class ModelClick : Component
{
    public event Action? engineEvent;

    /// <summary>If false, presses on the interface in front of the object count as well.</summary>
    public bool needCheck { get; init; } = true;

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
