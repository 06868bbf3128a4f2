using Diorama.Scenes;

namespace Diorama.Inputs;

/// <summary>Tells what pointers do to the <see cref="Bodies.Solid"/> of its node, as the cameras show it. What lies before it takes them instead.</summary>
public sealed class SolidPointer : Component
{
    public event Action? Pressed;

    /// <summary>After a press of this solid, wherever the pointer is by then.</summary>
    public event Action? Released;

    /// <summary>The pointer, pressed or not, has gone elsewhere.</summary>
    public event Action? Left;

    /// <summary>Released over the solid that was pressed. Comes before <see cref="Released"/>.</summary>
    public event Action? Clicked;

    /// <summary>Whether it also hears of pointers that lie over the interface.</summary>
    public bool HearsThroughUi { get; set; }

    internal void Press() => Guard.Raise(Pressed);
    internal void Release() => Guard.Raise(Released);
    internal void Leave() => Guard.Raise(Left);
    internal void Click() => Guard.Raise(Clicked);

    protected override void OnEnabled() => Session.Current.Input.Solids.Listeners++;
    protected override void OnDisabled() => Session.Current.Input.Solids.Listeners--;
}
