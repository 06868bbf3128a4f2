/*
 * Turns the pointer events of one UI element into replaceable callbacks and adds dropping one such
 * element on another. Begin and End frame a drag and keep isDragging, which also holds back
 * clicks. At the end the listener below the pointer gets onDrop first, and then the dragged one
 * gets onEndDrag.
 */
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

public sealed class DragEventListener : Component
{
    public EventListener.PointerDataDelegate? onDrag { get; set; }
    public EventListener.PointerDataDelegate? onBeginDrag { get; set; }
    public EventListener.PointerDataDelegate? onEndDrag { get; set; }
    public EventListener.PointerDataDelegate? onDrop { get; set; } // another element with such a listener was dropped on this one
    public EventListener.PointerDataDelegate? onClick { get; set; } // not while the element is being dragged
    public object? arg { get; set; } // free for the owner

    public bool isDragging { get; private set; }

    public static DragEventListener Get(UiNode element, object? arg)
    {
        // An element keeps a single listener: a second call returns the same one with its arg
        // replaced and its callbacks kept.
        var listener = ((Node)element).Get<DragEventListener>() ?? element.Add(new DragEventListener());
        listener.arg = arg;
        return listener;
    }

    protected override void OnAdded()
    {
        // On a node that is not a UI element nothing is subscribed, so the callbacks stay silent.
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
        // Set after the callback, so onBeginDrag still sees false.
        isDragging = true;
    }

    private void End(PointerEvent data)
    {
        if (Below(data) is { } other)
            other.Take(data);
        onEndDrag?.Invoke(data);
        // Cleared last, so onDrop and onEndDrag can still see that this element is being dragged.
        isDragging = false;
    }

    private void Take(PointerEvent data)
    {
        onDrop?.Invoke(data);
        // Resets the flag of the element that was dropped on, not of the dragged one.
        isDragging = false;
    }

    // The element under the pointer, apart from the dragged one.
    private DragEventListener? Below(PointerEvent data)
    {
        var element = (UiNode)Node;
        var wasTouchable = element.Touchable;
        // The dragged element is usually under the pointer itself and would be hit first, so it is
        // left out of the search for a moment. Its earlier value is put back, because it may have
        // been off before.
        element.Touchable = false;
        var below = UiRoot.At(data.Position)?.GetAbove<DragEventListener>();
        element.Touchable = wasTouchable;
        return below;
    }
}
