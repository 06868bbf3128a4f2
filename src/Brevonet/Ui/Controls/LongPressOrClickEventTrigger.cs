using Diorama;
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
                if (!IsLong)
                    Guard.Raise(onClick);
            };
    }
}
