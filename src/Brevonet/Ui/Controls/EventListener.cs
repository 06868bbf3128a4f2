using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>One listener for each thing that a pointer does to an element: a new one takes the place of the old.</summary>
public sealed class EventListener : Component
{
    public Action? onEnter { get; set; }
    public Action? onExit { get; set; }
    public Action? onDown { get; set; }
    public Action? onUp { get; set; }

    public static EventListener Get(UiNode element) => ((Node)element).Get<EventListener>() ?? element.Add(new EventListener());

    protected override void OnAdded()
    {
        if (Node is not UiNode element)
            return;
        element.Entered += _ => onEnter?.Invoke();
        element.Exited += _ => onExit?.Invoke();
        element.Pressed += _ => onDown?.Invoke();
        element.Released += _ => onUp?.Invoke();
    }
}
