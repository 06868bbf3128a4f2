using System.Numerics;

namespace Diorama.Ui;

// Keyboard events. Only one node has the focus.
public partial class UiNode
{
    public event Action? FocusGained, FocusLost;

    /// <summary>Raised when an arrow key is pressed while the node has the focus: right is (1, 0), up is (0, 1).</summary>
    public event Action<Vector2>? ArrowPressed;

    /// <summary>Raised after a click by Enter or Space, even if a <see cref="ClickGate"/> has rejected it.</summary>
    public event Action? KeyPressed;

    public bool HasFocus
    {
        get => Tree?.Focus == this;
        set
        {
            if (Tree is { } tree && value != HasFocus)
                tree.Focus = value ? this : null;
        }
    }

    /// <summary>Whether Tab and the arrows can focus the node. By default true for buttons, sliders and text fields.</summary>
    public bool TakesFocus { get; set; }

    /// <summary>Whether the node is enabled.</summary>
    internal virtual bool IsOn => true;

    internal void PressByKey()
    {
        Click();
        Guard.Raise(KeyPressed);
    }

    internal virtual void OnFocusChanged(bool on) => Guard.Raise(on ? FocusGained : FocusLost);

    /// <returns>True if the node has used the arrow key. The focus then doesn't move.</returns>
    internal virtual bool OnArrow(Vector2 way)
    {
        Guard.Raise(ArrowPressed, way);
        return false;
    }

    /// <summary>Called when the key that presses the node goes down or up.</summary>
    internal virtual void OnHeld(bool on) { }
}
