using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A window onto content that is larger than itself. It is dragged, flung, or moved with the wheel.</summary>
public class ScrollBox : UiNode
{
    private const float WheelStep = 180;

    private readonly ScrollMotion _x = new();
    private readonly ScrollMotion _y = new();
    private bool _movesX;
    private bool _movesY = true;
    private bool _fromRight;
    private bool _fromBottom;

    public ScrollBox(string name = "", Node? parent = null) : base(name, parent)
    {
        Hit = true;
        Clip = true;
        Body = new ScrollContent(this);
        Put();
    }

    public event Action? Moved;

    /// <summary>The wheel has turned by some notches, away from the player above 0. Whoever listens decides what happens: the content stays where it is.</summary>
    public event Action<float>? WheelTurned;

    public UiNode Content => Body;

    public bool MovesX { get => _movesX; set => Turn(ref _movesX, value); }
    public bool MovesY { get => _movesY; set => Turn(ref _movesY, value); }

    /// <summary>The content begins at the right edge and goes on to the left. Its anchors tell.</summary>
    public bool FromRight { get => _fromRight; set => Turn(ref _fromRight, value); }

    /// <summary>The content begins at the lower edge and goes on upwards. Its anchors tell.</summary>
    public bool FromBottom { get => _fromBottom; set => Turn(ref _fromBottom, value); }

    /// <summary>How large the content is, for long lists that keep only some of their rows. Counts where the box moves. Null: as far as the children reach.</summary>
    public Vector2? FixedSize
    {
        get => Body.FixedSize;
        set
        {
            Body.FixedSize = value;
            KeepInside();
        }
    }

    /// <summary>0 … 1; x from the left, y 1 = top.</summary>
    public Vector2 Scrolled
    {
        get
        {
            var room = Room;
            return new Vector2(
                room.X > 0 ? Turned(Math.Clamp(_x.Offset / room.X, 0, 1), _fromRight) : 0,
                room.Y > 0 ? Turned(Math.Clamp(_y.Offset / room.Y, 0, 1), !_fromBottom) : 1);
        }
        set => Jump(new Vector2(Turned(value.X, _fromRight), Turned(value.Y, !_fromBottom)) * Room);
    }

    public bool IsDragged { get; private set; }

    /// <summary>The content has been pulled beyond an end, and springs back when it is let go.</summary>
    public bool IsBeyond => Offset != Vector2.Clamp(Offset, Vector2.Zero, Room);

    /// <summary>Somebody else moves the content, page by page.</summary>
    internal bool IsLed => WheelTurned != null;

    internal ScrollContent Body { get; }

    internal override Node ChildHome => Body;

    /// <summary>How far the content has been moved on from its beginning.</summary>
    internal Vector2 Offset => new(_x.Offset, _y.Offset);

    /// <summary>Where moving on takes the content: left and up, unless it begins at the other end.</summary>
    internal Vector2 Onward => new(_fromRight ? 1 : -1, _fromBottom ? -1 : 1);

    /// <summary>How far it can be moved.</summary>
    internal Vector2 Room
    {
        get
        {
            var room = Body.Size - Size;
            return new Vector2(_movesX ? MathF.Max(0, room.X) : 0, _movesY ? MathF.Max(0, room.Y) : 0);
        }
    }

    /// <summary>Scrolls just as far as needed to see a node of the content.</summary>
    public void Show(UiNode row)
    {
        var rect = row.Rect;
        var low = Body.ToLocal(row.ToWorld(new Vector3(rect.X, rect.Y, 0)));
        var high = Body.ToLocal(row.ToWorld(new Vector3(rect.X + rect.Width, rect.Y + rect.Height, 0)));
        Show(new Area(_fromRight ? -high.X : low.X, _fromBottom ? low.Y : -high.Y, high.X - low.X, high.Y - low.Y));
    }

    /// <summary>Ends a fling where it is.</summary>
    public void Stop() => Jump(Vector2.Clamp(Offset, Vector2.Zero, Room));

    /// <summary>The nearest scroll box at or above a node that can move, in a certain direction if one is given.</summary>
    internal static ScrollBox? Above(Node? node, Vector2? way)
    {
        for (; node != null; node = node.Parent)
        {
            if (node is ScrollBox box && (way is { } direction ? box.CanMove(direction) : box.Room != Vector2.Zero))
                return box;
        }
        return null;
    }

    /// <summary>A finger comes down on the content.</summary>
    /// <returns>Whether that stopped a fling, so that it is no press of what lies below.</returns>
    internal bool Hold() => _x.Hold() | _y.Hold();

    /// <summary>The wheel has turned by some notches, up above 0.</summary>
    internal void Roll(float notches)
    {
        if (WheelTurned != null)
        {
            Guard.Raise(WheelTurned, notches);
            return;
        }
        var room = Room;
        if (room.Y > 0)
            _y.Glide(-notches * WheelStep * Onward.Y, room.Y);
        else
            _x.Glide(notches * WheelStep * Onward.X, room.X);
        Tree?.Animate(this);
    }

    internal override bool TakesDrag(Vector2 way) => way.LengthSquared() >= 20 * 20 && CanMove(way);

    internal override void OnDragBegan(PointerEvent pointer)
    {
        IsDragged = true;
        Tree?.Animate(this);
        base.OnDragBegan(pointer);
    }

    internal override void OnDragged(PointerEvent pointer)
    {
        var way = pointer.Delta / View.PixelsPerUnit * Onward;
        var room = Room;
        var size = SizeNow;
        if (room.X > 0)
            _x.Drag(way.X, room.X, size.X);
        if (room.Y > 0)
            _y.Drag(way.Y, room.Y, size.Y);
        Put();
        base.OnDragged(pointer);
    }

    internal override void OnDragEnded(PointerEvent pointer)
    {
        IsDragged = false;
        _x.Release();
        _y.Release();
        base.OnDragEnded(pointer);
    }

    internal override bool Animate(float seconds)
    {
        var room = Room;
        var moves = _x.Advance(seconds, room.X) | _y.Advance(seconds, room.Y);
        Put();
        return moves || IsDragged;
    }

    /// <summary>The content has moved.</summary>
    private protected virtual void OnScrolled() => Guard.Raise(Moved);

    private protected override void OnResized() => Tree?.Animate(this);

    /// <summary>After the content has become smaller.</summary>
    private protected void KeepInside()
    {
        var inside = Vector2.Clamp(Offset, Vector2.Zero, Room);
        if (inside != Offset && !IsDragged)
            Jump(inside);
    }

    /// <param name="area">In the content, measured from where it begins.</param>
    private protected void Show(Area area)
    {
        var size = Size;
        Jump(Vector2.Clamp(new Vector2(Near(_x.Offset, area.X, area.Width, size.X), Near(_y.Offset, area.Y, area.Height, size.Y)), Vector2.Zero, Room));

        static float Near(float offset, float start, float length, float view) =>
            start < offset || length > view ? start : MathF.Max(offset, start + length - view);
    }

    private bool CanMove(Vector2 way)
    {
        var room = Room;
        return MathF.Abs(way.X) > MathF.Abs(way.Y) ? room.X > 0 : room.Y > 0;
    }

    private void Jump(Vector2 offset)
    {
        _x.Jump(offset.X);
        _y.Jump(offset.Y);
        Put();
    }

    private void Turn(ref bool way, bool on)
    {
        way = on;
        Put();
    }

    private static float Turned(float share, bool isTurned) => isTurned ? 1 - share : share;

    private void Put()
    {
        var before = Body.Placement;
        Body.Put(this);
        if (before != Body.Placement)
            OnScrolled();
    }
}
