using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Callbacks for an element's events. Each event has one; setting it replaces the previous one.</summary>
public sealed class EventListener : Component
{
    public delegate void PointerDataDelegate(PointerEvent data);

    public delegate void BaseDataDelegate(UiNode element);

    public delegate void AxisDataDelegate(Vector2 way);

    public PointerDataDelegate? onClick { get; set; }
    public PointerDataDelegate? onEnter { get; set; }
    public PointerDataDelegate? onExit { get; set; }
    public PointerDataDelegate? onDown { get; set; }
    public PointerDataDelegate? onUp { get; set; }
    public BaseDataDelegate? onSelect { get; set; } // the element has received the keyboard focus
    public BaseDataDelegate? onUpdateSelect { get; set; } // every frame while the element is selected
    public AxisDataDelegate? onMove { get; set; } // an arrow key was pressed while the element is selected

    public static EventListener Get(UiNode element) => ((Node)element).Get<EventListener>() ?? element.Add(new EventListener());

    public static EventListener Get(Component component) => Get((UiNode)component.Node);

    protected override void OnAdded()
    {
        // Updates are needed only while the element is selected.
        Enabled = false;
        if (Node is not UiNode element)
            return;
        element.Clicked += () => onClick?.Invoke(PointerEvent.Click(element));
        element.Entered += data => onEnter?.Invoke(data);
        element.Exited += data => onExit?.Invoke(data);
        element.Pressed += data => onDown?.Invoke(data);
        element.Released += data => onUp?.Invoke(data);
        element.FocusGained += () =>
        {
            Enabled = true;
            onSelect?.Invoke(element);
        };
        element.FocusLost += () => Enabled = false;
        element.ArrowPressed += way => onMove?.Invoke(way);
    }

    protected override void OnFrame(float delta) => onUpdateSelect?.Invoke((UiNode)Node);
}
