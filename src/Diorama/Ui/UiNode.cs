using Diorama.Drawing;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A rectangle in the UI. Base class of all visible elements.</summary>
public partial class UiNode : Node
{
    private UiSort? _sort;

    public UiNode(string name = "", Node? parent = null) : base(name, parent) { }

    public float Opacity { get; set; } = 1; // of the whole branch
    public Look Look { get; set; } // of the whole branch
    public Look OwnLook { get; set; } // of this node alone
    public bool Clip { get; set; } // cuts the children off at the rectangle
    public bool IsOutside { get; set; } // visible only outside the enclosing masks, instead of inside
    public Rgba Color { get; set; } = new(1, 1, 1); // of this node alone

    public UiSort? Sort // draws the branch on another layer or in another order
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

    internal UiTree? Tree => IsAlive ? Session.CurrentOrNull?.Ui : null; // null for destroyed nodes, so that calls on them do nothing

    internal virtual void Paint(Canvas canvas) { } // without the children
    internal virtual Look LookNow => Look; // for drawing the branch
    internal virtual float Sink => 0; // how far down the content is drawn, for pressed buttons
    internal virtual float Squeeze => 1; // the scale for drawing the branch, around the node's centre

    // After UiTree.Animate, this is called in every frame until it returns false.
    internal virtual bool Animate(float seconds) => false;

    internal virtual void OnBuilt() { } // from a layout, with all children
    internal virtual Node ChildHome => this; // the parent for child elements in a layout file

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
