using System.Numerics;

namespace Diorama.Ui;

// What keys do to the node. One node at a time has the focus.
public partial class UiNode
{
    public event Action? FocusGained, FocusLost;

    /// <summary>An arrow key was pressed while the node had the focus: one step to the right is (1, 0), up is (0, 1).</summary>
    public event Action<Vector2>? ArrowPressed;

    /// <summary>Enter or Space has pressed it. Follows the click, whatever became of that.</summary>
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

    /// <summary>Whether Tab and arrows lead here. Buttons, sliders and fields take the focus unless told otherwise.</summary>
    public bool TakesFocus { get; set; }

    /// <summary>Whether it can be used at present.</summary>
    internal virtual bool IsOn => true;

    internal void PressByKey()
    {
        Click();
        Guard.Raise(KeyPressed);
    }

    internal virtual void OnFocusChanged(bool on) => Guard.Raise(on ? FocusGained : FocusLost);

    /// <returns>Whether the node has used the arrow itself, so that the focus stays.</returns>
    internal virtual bool OnArrow(Vector2 way)
    {
        Guard.Raise(ArrowPressed, way);
        return false;
    }

    /// <summary>The key that presses the node has gone down, or up again.</summary>
    internal virtual void OnHeld(bool on) { }
}
