using Diorama.Scenes;

namespace Diorama.Inputs;

/// <summary>Pointer events for the <see cref="Bodies.Solid"/> of this node. Solids in front of it block them.</summary>
public sealed class SolidPointer : Component
{
    public event Action? Pressed;

    /// <summary>Raised after a press on this solid, even if the pointer has moved away.</summary>
    public event Action? Released;

    /// <summary>Raised when the pointer leaves the solid, pressed or not.</summary>
    public event Action? Left;

    /// <summary>Raised when the pointer is released over the solid on which it was pressed. Comes before <see cref="Released"/>.</summary>
    public event Action? Clicked;

    /// <summary>Also receives events when the pointer is over the UI.</summary>
    public bool HearsThroughUi { get; set; }

    internal void Press() => Guard.Raise(Pressed);
    internal void Release() => Guard.Raise(Released);
    internal void Leave() => Guard.Raise(Left);
    internal void Click() => Guard.Raise(Clicked);

    protected override void OnEnabled() => Session.Current.Input.Solids.Listeners++;
    protected override void OnDisabled() => Session.Current.Input.Solids.Listeners--;
}
