using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A scrollable area. It can be dragged, flung and moved with the wheel.</summary>
public class ScrollBox : UiNode
{
    private const float WheelStep = 180; // UI units per notch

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

    // Positive is away from the player. If there is a listener, the content doesn't scroll by itself.
    public event Action<float>? WheelTurned;

    public UiNode Content => Body;

    public bool MovesX { get => _movesX; set => Turn(ref _movesX, value); }
    public bool MovesY { get => _movesY; set => Turn(ref _movesY, value); }

    // Lists may start at the right or lower edge. The content's anchors follow from this.
    public bool FromRight { get => _fromRight; set => Turn(ref _fromRight, value); }
    public bool FromBottom { get => _fromBottom; set => Turn(ref _fromBottom, value); }

    // Along the scroll direction, for long lists that create only some rows. Null: determined by the children.
    public Vector2? FixedSize
    {
        get => Body.FixedSize;
        set
        {
            Body.FixedSize = value;
            KeepInside();
        }
    }

    public Vector2 Scrolled // 0 to 1; x from the left, y = 1 at the top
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

    public bool IsBeyond => Offset != Vector2.Clamp(Offset, Vector2.Zero, Room); // pulled beyond an end; springs back when released

    internal bool IsLed => WheelTurned != null; // other code scrolls the content, for example page by page

    internal ScrollContent Body { get; }

    internal override Node ChildHome => Body;

    internal Vector2 Offset => new(_x.Offset, _y.Offset); // scrolled from the start
    internal Vector2 Onward => new(_fromRight ? 1 : -1, _fromBottom ? -1 : 1); // where the content moves when it is scrolled forward

    internal Vector2 Room // the maximum scroll distance
    {
        get
        {
            var room = Body.Size - Size;
            return new Vector2(_movesX ? MathF.Max(0, room.X) : 0, _movesY ? MathF.Max(0, room.Y) : 0);
        }
    }

    public void Show(UiNode row, float around = 0) // scrolls just far enough; around is a share of the box
    {
        var rect = row.Rect;
        var low = Body.ToLocal(row.ToWorld(new Vector3(rect.X, rect.Y, 0)));
        var high = Body.ToLocal(row.ToWorld(new Vector3(rect.X + rect.Width, rect.Y + rect.Height, 0)));
        var more = around * Size;
        Show(new Area((_fromRight ? -high.X : low.X) - more.X, (_fromBottom ? low.Y : -high.Y) - more.Y, high.X - low.X + 2 * more.X, high.Y - low.Y + 2 * more.Y));
    }

    public void Stop() => Jump(Vector2.Clamp(Offset, Vector2.Zero, Room));

    // The nearest one at or above a node that can be scrolled.
    internal static ScrollBox? Above(Node? node)
    {
        for (; node != null; node = node.Parent)
        {
            if (node is ScrollBox box && box.Room != Vector2.Zero)
                return box;
        }
        return null;
    }

    // True if the finger has stopped a fling. Then it doesn't press the element below.
    internal bool Hold() => _x.Hold() | _y.Hold();

    internal void Roll(float notches) // positive is up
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

    private protected virtual void OnScrolled() => Guard.Raise(Moved);

    private protected override void OnResized() => Tree?.Animate(this);

    // Must be called after the content has become smaller.
    private protected void KeepInside()
    {
        var inside = Vector2.Clamp(Offset, Vector2.Zero, Room);
        if (inside != Offset && !IsDragged)
            Jump(inside);
    }

    private protected void Show(Area area) // measured from the start of the content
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
