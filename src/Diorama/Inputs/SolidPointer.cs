using Diorama.Scenes;

namespace Diorama.Inputs;

/// <summary>Pointer events for the <see cref="Bodies.Solid"/> of this node. Solids in front of it block them.</summary>
public sealed class SolidPointer : Component
{
    public event Action? Pressed;
    public event Action? Released; // after a press on this solid, even if the pointer has moved away
    public event Action? Left; // pressed or not
    public event Action? Clicked; // released over the solid on which it was pressed; comes before Released

    public bool HearsThroughUi { get; set; } // receives events even when the pointer is over the UI

    internal void Press() => Guard.Raise(Pressed);
    internal void Release() => Guard.Raise(Released);
    internal void Leave() => Guard.Raise(Left);
    internal void Click() => Guard.Raise(Clicked);

    protected override void OnEnabled() => Session.Current.Input.Solids.Listeners++;
    protected override void OnDisabled() => Session.Current.Input.Solids.Listeners--;
}
