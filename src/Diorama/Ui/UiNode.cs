using Diorama.Drawing;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A rectangle in the UI. Base class of all visible elements.</summary>
public partial class UiNode : Node
{
    private UiSort? _sort;

    public UiNode(string name = "", Node? parent = null) : base(name, parent) { }

    /// <summary>Applies to the whole branch.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>Applies to the whole branch.</summary>
    public Look Look { get; set; }

    /// <summary>Applies only to this node.</summary>
    public Look OwnLook { get; set; }

    /// <summary>Clips the children to the rectangle.</summary>
    public bool Clip { get; set; }

    /// <summary>Inverts the enclosing masks for this node: it is visible only outside them.</summary>
    public bool IsOutside { get; set; }

    /// <summary>Applies only to this node.</summary>
    public Rgba Color { get; set; } = new(1, 1, 1);

    /// <summary>Draws the branch on another layer or in another order. Null: normal tree order.</summary>
    public UiSort? Sort
    {
        get => _sort;
        set
        {
            if (_sort == value)
                return;
            _sort = value;
            Tree?.Order.Changed(this);
        }
    }

    /// <summary>Null for destroyed nodes, so that calls on them do nothing.</summary>
    internal UiTree? Tree => IsAlive ? Session.CurrentOrNull?.Ui : null;

    /// <summary>Draws the node without its children.</summary>
    internal virtual void Paint(Canvas canvas) { }

    /// <summary>The look for drawing the branch.</summary>
    internal virtual Look LookNow => Look;

    /// <summary>The distance by which the content is moved down when drawn, for pressed buttons.</summary>
    internal virtual float Sink => 0;

    /// <summary>The scale for drawing the branch, relative to the node's centre.</summary>
    internal virtual float Squeeze => 1;

    /// <summary>Called in every frame after <see cref="UiTree.Animate"/>, in real time.</summary>
    /// <returns>False when the animation has finished.</returns>
    internal virtual bool Animate(float seconds) => false;

    /// <summary>Called after the node and its children have been built from a layout.</summary>
    internal virtual void OnBuilt() { }

    /// <summary>The parent for child elements in a layout file.</summary>
    internal virtual Node ChildHome => this;

    private protected override void TakeOver(Node original)
    {
        var other = (UiNode)original;
        SetPlacement(other._placement, true);
        (Opacity, Look, OwnLook, Color) = (other.Opacity, other.Look, other.OwnLook, other.Color);
        base.TakeOver(original);
    }

    private protected override Node? DefaultParent => UiRoot.Of(UiLayer.UIMain);

    private protected override void OnParentChanged()
    {
        Invalidate(true);
        Tree?.Order.Changed(this);
    }

    private protected override void OnChildrenChanged()
    {
        if (FollowsChildren)
            Invalidate(true);
        Tree?.Order.Changed(this);
    }
}
