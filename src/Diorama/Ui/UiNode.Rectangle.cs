using System.Numerics;

namespace Diorama.Ui;

// Where the node is. Every reading lays out first, so that no value is ever stale.
public partial class UiNode
{
    private Placement _placement = Placement.Default;
    private Area _area;
    private Vector2 _pivot;
    private float _depth;
    private Arrange? _arrange;

    /// <summary>Fractions of the parent from its lower left corner, one for each edge.</summary>
    public Sides Anchors
    {
        get => Settled._placement.Anchors;
        set => SetPlacement(_placement with { Anchors = value }, true);
    }

    /// <summary>Distances of the edges from their anchors, to the right and up.</summary>
    public Sides Offsets
    {
        get => Settled._placement.Offsets;
        set => SetPlacement(_placement with { Offsets = value }, true);
    }

    /// <summary>The point that the node turns and grows about, as a fraction of its size. Changing it moves nothing.</summary>
    public Vector2 Pivot
    {
        get => _placement.Pivot;
        set => SetPlacement(_placement.Pivoted(value), false);
    }

    /// <summary>The pivot's place, measured from the anchors.</summary>
    public Vector2 Spot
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

    /// <summary>The node's rectangle, (0, 0) at its pivot.</summary>
    public Area Rect => Settled.RectNow;

    /// <summary>The middle of the rectangle, wherever the pivot is, in world values.</summary>
    public Vector3 Middle => ToWorld(new Vector3(Rect.Center, 0));

    /// <summary>Places the active children in a row, a column or a grid.</summary>
    public Arrange? Arrange
    {
        get => _arrange;
        set
        {
            _arrange = value;
            Invalidate(true);
        }
    }

    /// <summary>Fills the parent, up to some margins.</summary>
    public void Stretch(Sides margins = default) => SetPlacement(
        _placement with
        {
            Anchors = Placement.Full.Anchors,
            Offsets = new Sides(margins.Left, -margins.Top, -margins.Right, margins.Bottom),
        },
        true);

    /// <summary>Fixes the node at an edge of its parent; along the edge it keeps its place.</summary>
    /// <param name="inset">Distance between the two edges.</param>
    /// <param name="size">Width at the left and right edge, height at the upper and lower one.</param>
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

    /// <summary>From pixels of the view to the measures of this node.</summary>
    public Vector2 FromScreen(Vector2 screen)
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

    // The values as the last layout left them, for those who run after it: layout, hit test and painting.

    internal Vector2 SizeNow => new(_area.Width, _area.Height);

    internal Area RectNow => new(-_pivot.X * _area.Width, -_pivot.Y * _area.Height, _area.Width, _area.Height);

    /// <summary>Whether the layout has yet to bring this node up to date.</summary>
    internal bool IsStale { get; set; }

    internal Placement Placement { get => _placement; set => _placement = value; }

    /// <summary>As large as its content: on which axes a layout sizes the node itself.</summary>
    internal virtual (bool X, bool Y) Fits => _arrange is { FitSize: true } ? (true, true) : default;

    /// <summary>How large the content is if the node is as large as given.</summary>
    internal virtual Vector2 ContentSize(Vector2 size) => Arranger.ContentSize(this, size);

    /// <summary>Whether the sizes of the children matter to this node.</summary>
    internal bool FollowsChildren => _arrange != null || Fits != default;

    internal Vector2 ParentSize => (Parent as UiNode)?.SizeNow ?? default;

    /// <returns>Whether the children have to follow.</returns>
    internal bool Take(Area area)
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

    /// <summary>Within the layout: the size has changed.</summary>
    private protected virtual void OnResized() { }

    /// <param name="resized">Whether the node's size may change too, which concerns a parent that arranges its children.</param>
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
