using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Tells of presses on an object of the world that has a solid.</summary>
public class ModelClick : Component
{
    public event Action? engineEvent;

    /// <summary>Off: presses that belong to the interface count as well.</summary>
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
