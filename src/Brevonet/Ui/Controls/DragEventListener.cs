using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Callbacks for dragging an element and for dropping others on it, one for each event.</summary>
public sealed class DragEventListener : Component
{
    public EventListener.PointerDataDelegate? onDrag { get; set; }
    public EventListener.PointerDataDelegate? onBeginDrag { get; set; }
    public EventListener.PointerDataDelegate? onEndDrag { get; set; }

    /// <summary>Called when another element with such a listener is dropped on this one.</summary>
    public EventListener.PointerDataDelegate? onDrop { get; set; }

    /// <summary>Not called while the element is being dragged.</summary>
    public EventListener.PointerDataDelegate? onClick { get; set; }

    /// <summary>Free for the owner's own data.</summary>
    public object? arg { get; set; }

    public bool isDragging { get; private set; }

    public static DragEventListener Get(UiNode element, object? arg)
    {
        var listener = ((Node)element).Get<DragEventListener>() ?? element.Add(new DragEventListener());
        listener.arg = arg;
        return listener;
    }

    protected override void OnAdded()
    {
        if (Node is not UiNode element)
            return;
        element.DragBegan += Begin;
        element.Dragged += data => onDrag?.Invoke(data);
        element.DragEnded += End;
        element.Clicked += () =>
        {
            if (!isDragging)
                onClick?.Invoke(PointerEvent.Click(element));
        };
    }

    private void Begin(PointerEvent data)
    {
        onBeginDrag?.Invoke(data);
        isDragging = true;
    }

    private void End(PointerEvent data)
    {
        if (Below(data) is { } other)
            other.Take(data);
        onEndDrag?.Invoke(data);
        isDragging = false;
    }

    private void Take(PointerEvent data)
    {
        onDrop?.Invoke(data);
        isDragging = false;
    }

    // The element under the pointer, apart from the dragged one.
    private DragEventListener? Below(PointerEvent data)
    {
        var element = (UiNode)Node;
        var wasTouchable = element.Touchable;
        element.Touchable = false;
        var below = UiRoot.At(data.Position)?.GetAbove<DragEventListener>();
        element.Touchable = wasTouchable;
        return below;
    }
}
