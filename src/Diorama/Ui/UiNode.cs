using Diorama.Drawing;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A rectangle of the user interface. Elements that show something derive from it.</summary>
public partial class UiNode : Node
{
    private UiSort? _sort;

    public UiNode(string name = "", Node? parent = null) : base(name, parent) { }

    /// <summary>Of the whole branch.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>Of the whole branch.</summary>
    public Look Look { get; set; }

    /// <summary>Of this node alone.</summary>
    public Look OwnLook { get; set; }

    /// <summary>Whether children are cut off at the edges.</summary>
    public bool Clip { get; set; }

    /// <summary>The node itself shows only where the masks around it hide everything else.</summary>
    public bool IsOutside { get; set; }

    /// <summary>Of this node alone.</summary>
    public Rgba Color { get; set; } = new(1, 1, 1);

    /// <summary>Lifts the branch out of the order of the tree. Null: it lies where its parent lies.</summary>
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

    /// <summary>Null for dead nodes, so that calls on them do nothing.</summary>
    internal UiTree? Tree => IsAlive ? Session.CurrentOrNull?.Ui : null;

    /// <summary>Draws the node itself. Its children follow.</summary>
    internal virtual void Paint(Canvas canvas) { }

    /// <summary>The look that the branch is drawn with.</summary>
    internal virtual Look LookNow => Look;

    /// <summary>How far the content is drawn below its place: a pressed button goes down.</summary>
    internal virtual float Sink => 0;

    /// <summary>The scale at which the branch is drawn, about the node's middle.</summary>
    internal virtual float Squeeze => 1;

    /// <summary>Called every frame after <see cref="UiTree.Animate"/>, in real time.</summary>
    /// <returns>False when all has come to rest.</returns>
    internal virtual bool Animate(float seconds) => false;

    /// <summary>The node and all below it have been made from their layout.</summary>
    internal virtual void OnBuilt() { }

    /// <summary>Where the children of a layout file go.</summary>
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
