using System.Numerics;

namespace Diorama.Ui;

// Position and size. Reading a property updates the layout first, so values are always current.
public partial class UiNode
{
    private Placement _placement = Placement.Default;
    private Area _area;
    private Vector2 _pivot;
    private float _depth;
    private Arrange? _arrange;

    public Sides Anchors // fractions of the parent's size, from its lower left corner
    {
        get => Settled._placement.Anchors;
        set => SetPlacement(_placement with { Anchors = value }, true);
    }

    public Sides Offsets // distances of the edges from their anchors; positive is right and up
    {
        get => Settled._placement.Offsets;
        set => SetPlacement(_placement with { Offsets = value }, true);
    }

    public Vector2 Pivot // the centre of rotation and scaling, as a fraction of the size; changing it doesn't move the node
    {
        get => _placement.Pivot;
        set => SetPlacement(_placement.Pivoted(value), false);
    }

    public Vector2 Spot // the pivot's position relative to the anchors
    {
        get => Settled._placement.Spot;
        set => SetPlacement(_placement.At(value), false);
    }

    public Vector2 Size
    {
        get => Settled.SizeNow;
        set
        {
            var needsParent = _placement.StretchesX || _placement.StretchesY;
            SetPlacement(_placement.Sized(value, needsParent ? Settled.ParentSize : default), true);
        }
    }

    public Area Rect => Settled.RectNow; // with (0, 0) at the pivot
    public Vector3 Middle => ToWorld(new Vector3(Rect.Center, 0)); // of the rectangle, in world space

    public Arrange? Arrange // for the active children
    {
        get => _arrange;
        set
        {
            _arrange = value;
            Invalidate(true);
        }
    }

    public void Stretch(Sides margins = default) => SetPlacement(
        _placement with
        {
            Anchors = Placement.Full.Anchors,
            Offsets = new Sides(margins.Left, -margins.Top, -margins.Right, margins.Bottom),
        },
        true);

    // The position along the edge stays the same. The size is a width at the left and right edge, a height at the top and bottom.
    public void Dock(Edge edge, float inset, float size)
    {
        var (anchors, offsets, pivot) = Settled._placement;
        SetPlacement(
            edge switch
            {
                Edge.Left => new(anchors with { Left = 0, Right = 0 }, offsets with { Left = inset, Right = inset + size }, pivot),
                Edge.Right => new(anchors with { Left = 1, Right = 1 }, offsets with { Left = -inset - size, Right = -inset }, pivot),
                Edge.Bottom => new(anchors with { Bottom = 0, Top = 0 }, offsets with { Bottom = inset, Top = inset + size }, pivot),
                _ => new(anchors with { Bottom = 1, Top = 1 }, offsets with { Bottom = -inset - size, Top = -inset }, pivot),
            },
            true);
    }

    public Vector2 FromScreen(Vector2 screen) // from pixels of the view to the node's coordinates
    {
        var local = ToLocal(UiRoot.ToWorld(screen));
        return new Vector2(local.X, local.Y);
    }

    public Vector2 ToScreen(Vector2 local = default) => UiRoot.ToScreen(ToWorld(new Vector3(local, 0)));

    public override Vector3 LocalPosition
    {
        get => Settled.PlaceNow;
        set
        {
            var way = value - LocalPosition;
            _depth = value.Z;
            SetPlacement(_placement.At(_placement.Spot + new Vector2(way.X, way.Y)), false);
            if (way.Z != 0)
                Invalidate(false);
        }
    }

    // The values of the last layout, without updating it. For code that runs after the layout, like hit tests and painting.

    internal Vector2 SizeNow => new(_area.Width, _area.Height);

    internal Area RectNow => new(-_pivot.X * _area.Width, -_pivot.Y * _area.Height, _area.Width, _area.Height);

    internal bool IsStale { get; set; }

    internal Placement Placement { get => _placement; set => _placement = value; }

    internal virtual (bool X, bool Y) Fits => _arrange is { FitSize: true } ? (true, true) : default; // the axes on which the size follows the content

    internal virtual Vector2 ContentSize(Vector2 size) => Arranger.ContentSize(this, size); // if the node has this size

    internal bool FollowsChildren => _arrange != null || Fits != default; // whose sizes affect its layout

    internal Vector2 ParentSize => (Parent as UiNode)?.SizeNow ?? default;

    internal bool Take(Area area) // true: the children must be updated, too
    {
        var resized = area.Width != _area.Width || area.Height != _area.Height;
        var follow = resized || _pivot != _placement.Pivot;
        _area = area;
        _pivot = _placement.Pivot;
        var place = PlaceNow;
        if (place != base.LocalPosition)
            base.LocalPosition = place;
        if (resized)
            OnResized();
        return follow;
    }

    private protected virtual void OnResized() { } // called during the layout

    // Resized means that the size may have changed, too. This also updates a parent that arranges its children.
    private protected void Invalidate(bool resized)
    {
        if (Tree is not { } tree)
            return;
        tree.Rectangles.Invalidate(this);
        if (resized && Parent is UiNode { FollowsChildren: true } parent)
            parent.Invalidate(parent.Fits != default);
    }

    private UiNode Settled
    {
        get
        {
            Tree?.Rectangles.Settle();
            return this;
        }
    }

    private Vector3 PlaceNow
    {
        get
        {
            var place = new Vector2(_area.X, _area.Y) + _pivot * SizeNow;
            if (Parent is UiNode parent)
                place -= parent._pivot * parent.SizeNow;
            return new Vector3(place, _depth);
        }
    }

    internal void SetPlacement(Placement placement, bool resized)
    {
        if (placement == _placement)
            return;
        _placement = placement;
        Invalidate(resized);
    }
}
