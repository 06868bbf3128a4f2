using System.Numerics;

namespace Diorama.Ui;

// Keyboard events. Only one node has the focus.
public partial class UiNode
{
    public event Action? FocusGained, FocusLost;

    public event Action<Vector2>? ArrowPressed; // while the node has the focus: right is (1, 0), up is (0, 1)
    public event Action? KeyPressed; // after a click by Enter or Space, even if a ClickGate has rejected it

    public bool HasFocus
    {
        get => Tree?.Focus == this;
        set
        {
            if (Tree is { } tree && value != HasFocus)
                tree.Focus = value ? this : null;
        }
    }

    public bool TakesFocus { get; set; } // by Tab and the arrows; buttons, sliders and text fields do by default

    internal virtual bool IsOn => true; // enabled

    internal void PressByKey()
    {
        Click();
        Guard.Raise(KeyPressed);
    }

    internal virtual void OnFocusChanged(bool on) => Guard.Raise(on ? FocusGained : FocusLost);

    internal virtual bool OnArrow(Vector2 way) // true: the focus doesn't move
    {
        Guard.Raise(ArrowPressed, way);
        return false;
    }

    internal virtual void OnHeld(bool on) { } // the key that presses the node went down or up
}
