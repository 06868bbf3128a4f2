using Diorama;
using Diorama.Inputs;
using Diorama.Ui;

namespace Brevonet;

public sealed class LongPressOrClickEventTrigger : LongPressEventTrigger
{
    public event Action? onClick;

    protected override void OnAdded()
    {
        base.OnAdded();
        if (Node is UiNode element)
            element.Clicked += () =>
            {
                if (!IsLong || Input.Touches.Count == 0) // clicks by the keyboard have no touch
                    Guard.Raise(onClick);
            };
    }
}
